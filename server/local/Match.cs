namespace Movra.Server;

/// <summary>Who is in a match, and what the lobby shows of it. What happens in it is the module's matter.</summary>
public sealed class Match(string id)
{
    public string Id => id;
    public string Label { get; set; } = "";
    public List<Connection> Members { get; } = [];
}
