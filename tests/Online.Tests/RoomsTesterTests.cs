/*
 * Checks that a game running on one server can be copied to a second one and shown there while its
 * players stay where they are, and that a connection can be signed out and opened again at once.
 * The first test starts a game between two players on the fixture's server, loads the tester's
 * scene with an account for either server, and reads the outcome from the RoomsTester_core it
 * finds there.
 */
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Online.Nakama.Testing;
using Movra.Online.Sample;
using Movra.Server;

namespace Movra.Tests;

/// <summary>A developer looks at the games of others on a server of his own.</summary>
public sealed class RoomsTesterTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new SampleSystemsInstaller(settings);

    [Theory]
    [InlineData("")]
    [InlineData("something else")]
    public void Plays_running_games_again_and_only_with_the_pass_phrase(string passPhrase)
    {
        using var other = new ServerFixture();
        var (anna, ben) = (Register(NewName("Anna")), Register(NewName("Ben")));
        var room = OpenRoom(anna);
        ben.LobbySystem!.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        Until(() => ben.RoomSystem!.GetRoomLabel() != null);
        foreach (var player in new[] { anna, ben })
            player.RoomSystem!.JoinGame(null, new SampleActorCustomData { isReady = true });
        Until(() => anna.RoomSystem!.IsGameStartedInRoomProps() && ben.RoomSystem!.IsGameStartedInRoomProps());

        Services.Bind(NewDevice(other.Server.Port));
        SampleScenes.Register();
        // The settings are registered before the scene that needs them is loaded. An empty phrase
        // in the test data stands for the fixture's own, so that case has to reach Done, while
        // "something else" goes in as it is and has to end in Error.
        RoomsTester_core.Register(new()
        {
            Main = Account(Server), Test = Account(other.Server), PassPhrase = passPhrase == "" ? ServerFixture.PassPhrase : passPhrase,
        });
        Scenes.LoadAlone("RoomsTester");
        Until(() => Tester != null);
        EventSystem.Submit(Tester!.Owner.GetAllInChildren<Button>()[0].Owner);
        Until(() => Tester is { CurrentState: RoomTestingState_core.Done or RoomTestingState_core.Error });
        if (passPhrase != "")
        {
            Assert.Equal(RoomTestingState_core.Error, Tester!.CurrentState);
            return;
        }
        var tested = Tester!.Rooms.Single(tested => tested.OryginalRoomID == room);
        Assert.Equal((false, "The game is shown."), (tested.ErrorDuringTesting, string.Join('\n', tested.Messages)));
        Assert.NotEqual(room, tested.CopiedRoomID);
        // Those who play there notice nothing.
        Assert.Equal(2, anna.RoomSystem!.ActorsSystem!.GetActorsDataList().Count(actor => anna.RoomSystem.ActorsSystem.IsActorInRoom(actor.ActorID)));
    }

    [Fact]
    public void A_new_connection_doesnt_end_with_the_one_before()
    {
        var connection = new ServerConnectionData_core(Account(Server));
        Finish(connection.Initialize());
        // Neither task is awaited before the other begins, so the old connection's end overlaps
        // the new one's start. The user ID checked afterwards must survive that.
        var (end, beginning) = (connection.SignOut(), connection.Initialize());
        Finish(Task.WhenAll(end, beginning));
        Assert.NotEmpty(connection.GetUserID());

        static void Finish(Task task)
        {
            Until(() => task.IsCompleted);
            // The task is complete by now, so this doesn't block. It rethrows a failure, which
            // IsCompleted alone would hide.
            task.GetAwaiter().GetResult();
        }
    }

    static RoomsTester_core? Tester => Scenes.FindAll<RoomsTester_core>().FirstOrDefault();

    static RoomsTesterSettings.Server Account(LocalServer server) => new()
    {
        Scheme = "http", Host = "127.0.0.1", Port = server.Port, ServerKey = server.ServerKey, HttpKey = server.HttpKey,
        Email = "tester@example.com", Password = Password,
    };
}
