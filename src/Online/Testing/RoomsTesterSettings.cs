using System.Text.Json;

namespace Movra.Online.Nakama.Testing;

/// <summary>Which servers the rooms tester uses, and as whom. It stands in a file of the developer's own, never beside the game.</summary>
public sealed record RoomsTesterSettings
{
    /// <summary>Where people play.</summary>
    public required Server Main { get; init; }

    /// <summary>Where copies of their games are played.</summary>
    public required Server Test { get; init; }

    /// <summary>Without it the servers refuse what only developers may ask.</summary>
    public required string PassPhrase { get; init; }

    public int MostRooms { get; init; } = 10;

    public sealed record Server
    {
        public required string Host { get; init; }
        public string Scheme { get; init; } = "https";
        public int Port { get; init; } = 443;
        public required string ServerKey { get; init; }
        public required string HttpKey { get; init; }
        public required string Email { get; init; }
        public required string Password { get; init; }
    }

    public static RoomsTesterSettings Load(string file) =>
        JsonSerializer.Deserialize<RoomsTesterSettings>(File.ReadAllText(file), JsonSerializerOptions.Web)
            ?? throw new JsonException($"{file} is empty");
}
