namespace Movra.Managers;

/// <summary>Named texts for a web server, in the order in which they are sent.</summary>
public sealed class WebForm : List<KeyValuePair<string, string>>
{
    public void Add(string name, string text) => Add(new(name, text));
}
