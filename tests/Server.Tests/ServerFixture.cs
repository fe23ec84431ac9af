using Movra.Server;
using Nakama;

namespace Movra.Tests;

/// <summary>A running server, and people who are already where a test begins.</summary>
public sealed class ServerFixture : IAsyncDisposable
{
    int names;

    public ServerFixture() : this(new()) { }

    internal ServerFixture(ServerOptions options) => Server = LocalServer.Start(options: options);

    public LocalServer Server { get; }

    internal IClient NewClient() => new Client("http", "127.0.0.1", Server.Port, Server.ServerKey);

    internal Task<Player> Register(string name = "Player") => Player.Register(NewClient(), name + ++names);

    internal async Task<Player[]> InRoom(int count, Dictionary<string, string>? settings = null)
    {
        var players = new List<Player>();
        var room = "";
        while (players.Count < count)
        {
            var player = await Register();
            room = room == "" ? await player.Call("create_match", settings ?? new() { ["name"] = player.Session.Username }) : room;
            await player.Join(room, settings?.GetValueOrDefault("password"));
            players.Add(player);
        }
        return [.. players];
    }

    /// <summary>Everybody sits, in this order, and the first one, who is the master client, has started.</summary>
    internal async Task<Player[]> InGame(int count, Dictionary<string, string>? settings = null, string save = "start")
    {
        var players = await InRoom(count, settings);
        await Begin(players, save);
        return players;
    }

    internal static async Task Begin(Player[] players, string save = "start")
    {
        foreach (var player in players)
        {
            await player.Send(RoomOp.JoinGame, Seat(player.Session.Username));
            await players[^1].Receive(RoomOp.JoinGame);
        }
        await players[0].Send(RoomOp.StartGame, new { save, actorsInGameId = Enumerable.Range(0, players.Length).ToDictionary(i => i.ToString()) });
        foreach (var player in players)
            await player.Receive(RoomOp.StartGame);
    }

    /// <param name="adventurer">Which each room has only once.</param>
    internal static object Seat(string name, int? adventurer = null) =>
        new { actorName = name, actorUniques = adventurer is null ? [] : new Dictionary<string, int> { ["1"] = adventurer.Value } };

    public async ValueTask DisposeAsync() => await Server.DisposeAsync();
}
