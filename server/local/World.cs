using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Movra.Server;

/// <summary>Everything that the server holds. Only one call at a time works on it; see <see cref="LocalServer"/>.</summary>
public sealed class World
{
    // Without this, every "+" of a save's Base64 text would travel as six letters.
    static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public World(IReadOnlyDictionary<string, string> environment, ServerOptions options)
    {
        Options = options;
        Chance = new Random(options.Seed);
        Accounts = new Accounts(TimeSpan.FromSeconds(options.Token));
        Matchmaker = new Matchmaker(this);
        Module = new ModuleHost(this, environment);
    }

    public ServerOptions Options { get; }
    public Random Chance { get; }
    public Accounts Accounts { get; }
    public Storage Storage { get; } = new();
    public Leaderboards Leaderboards { get; } = new();
    public Chat Chat { get; } = new();
    public Matchmaker Matchmaker { get; }
    public ModuleHost Module { get; }
    public List<Connection> Connections { get; } = [];
    public Dictionary<string, Match> Matches { get; } = [];

    /// <summary>Meanwhile the module can't read or write what would be kept there.</summary>
    public bool IsDatabaseAway { get; set; }

    /// <summary>What rooms will read at their next tick.</summary>
    public Queue<Action> Unread { get; } = [];

    public bool IsOnline(string userId) => Connections.Any(connection => connection.User.Id == userId && connection.Status is not null);

    public void ReadMessages()
    {
        while (Unread.TryDequeue(out var read))
            read();
    }

    public static string Text(JsonNode node) => node.ToJsonString(Plain);

    public static void Send(IEnumerable<Connection> receivers, string kind, JsonObject message)
    {
        var text = Text(new JsonObject { [kind] = message });
        foreach (var receiver in receivers.ToList())
            receiver.Send(text);
    }
}
