using System.Text.Json;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Server;
using Nakama;

namespace Movra.Tests;

/// <summary>People at their devices, and a running game server.</summary>
public abstract class OnlineTest : InterfaceTest, IClassFixture<OnlineTest.ServerFixture>
{
    protected const string Password = "a good password";

    static int _names;

    readonly ServerFixture _server;
    readonly PlayerFiles _files = new(withContent: true);

    protected OnlineTest(ServerFixture server) => _server = server;

    private protected LocalServer Server => _server.Server;

    public override void Dispose()
    {
        _files.Dispose();
        base.Dispose();
    }

    protected ISystemsProvider_core NewDevice(int? port = null)
    {
        // Not before the test has begun: until then the thread is that of the test runner, which waits for it.
        MainThread.Enter();
        return NewGame(new ScriptableConnectionData(new ScriptableConnectionData(), "http", "127.0.0.1", port ?? Server.Port)).Install();
    }

    private protected virtual OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new TestGame(settings);

    protected static string NewName(string name) => $"{name}{++_names}";
    protected static string EmailOf(string name) => $"{name}@example.com";

    /// <summary>Somebody new, with an account and a connection.</summary>
    protected ISystemsProvider_core Register(string name, int? port = null)
    {
        var device = NewDevice(port);
        var isConnected = false;
        device.AuthorizationSystem!.OnEstablishConnection += () => isConnected = true;
        device.AuthorizationSystem.CreateAccount(EmailOf(name), Password, name, $"{name} the Bold");
        Until(() => isConnected);
        return device;
    }

    /// <returns>The id of the room, in which the player is then.</returns>
    protected static string OpenRoom(ISystemsProvider_core device, string password = "")
    {
        var lobby = device.LobbySystem!;
        var isIn = false;
        device.RoomSystem!.OnJoinedToRoom += _ => isIn = true;
        lobby.OnRoomCreated += id => lobby.JoinToRoom(id, password, RoomCreationType.CreatedByUser);
        lobby.RequestCreateRoom(
            new RoomCreationData { displayName = "Camp", maxPlayers = 2, passwordProtected = password != "", password = password }, null);
        Until(() => isIn);
        return lobby.CurrentRoomID;
    }

    /// <summary>Somebody whose program isn't ours, and who may send whatever they like.</summary>
    /// <returns>Keep it: a connection that nobody holds any more may end at any time.</returns>
    protected ISocket Intrude(string name, string room) => Task.Run(async () =>
    {
        var client = new Client("http", "127.0.0.1", Server.Port, Server.ServerKey) { Timeout = 60 };
        var socket = Socket.From(client);
        await socket.ConnectAsync(await client.AuthenticateEmailAsync(EmailOf(name), Password, name));
        await socket.JoinMatchAsync(room);
        return socket;
    }).Result;

    /// <summary>Gives strangers their places in a season. The best has 1300 points, the next one a step less, and so on.</summary>
    private protected void Rank(string season, int players, string last, LocalServer? server = null, int step = 10)
    {
        server ??= Server;
        var client = new Client("http", "127.0.0.1", server.Port, server.ServerKey);
        for (var i = 0; i < players; i++)
        {
            var score = new
            {
                leaderboardId = season, userId = i == players - 1 ? last : Stranger(i), username = $"Player {i}", score = 1300 - step * i,
                a_dev = ServerFixture.PassPhrase,
            };
            Task.Run(() => client.RpcAsync(server.HttpKey, "submit_test_score", JsonSerializer.Serialize(score))).Wait();
        }
    }

    /// <summary>The id of who has that place, counted from 0.</summary>
    private protected static string Stranger(int place) => $"{new Guid(place + 1, 0, 0, new byte[8])}";

    /// <summary>Plays frames until it is so, and fails when it never is.</summary>
    protected static void Until(Func<bool> done)
    {
        FramesUntil(done);
        Assert.True(done());
    }

    public sealed class ServerFixture : IDisposable
    {
        internal const string PassPhrase = "for tests";

        internal LocalServer Server { get; } =
            LocalServer.Start(environment: new Dictionary<string, string> { ["DEV_PASS_PHRASE"] = PassPhrase });

        public void Dispose() => Task.Run(async () => await Server.DisposeAsync()).Wait();
    }
}
