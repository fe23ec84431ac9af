/*
 * Plays through the life of a room with one to three players against the server: opening,
 * entering, sitting down, starting, leaving, coming back, inviting and matchmaking. The helpers
 * build on each other: Open creates a room without entering it, Enter joins it, Sit takes a seat,
 * and LeaveOwnGame goes through all of these, starts a game and leaves. An OnlinePlayer gathers in
 * Seen short words for what it has heard, and the tests wait for these with Until and compare
 * them. Where an answer has to be late or lost, a Cable, a server of its own or a fake socket
 * takes part.
 */
using System.Text.Json;
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Online.Nakama.Messages;
using Movra.Online.Nakama.V1.Lobby;
using Movra.Online.Sample;
using Movra.Server;
using Nakama;

namespace Movra.Tests;

/// <summary>Several players of this program and the server's own module.</summary>
public sealed class RoomTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    OnlinePlayer SignIn(string name) => new(Register(name));

    static string Open(OnlinePlayer player, RoomCreationData wishes)
    {
        Assert.True(player.Lobby.RequestCreateRoom(wishes, null));
        // The wait ends as soon as CreatedRoom holds an id, so one from an earlier room would end
        // it at once. No test here opens two rooms for the same player.
        Until(() => player.CreatedRoom != "");
        return player.CreatedRoom;
    }

    static void Enter(OnlinePlayer player, string room, string? password = null)
    {
        // An "arrived" from an earlier room would end the wait below too soon. Words that a test
        // still needs must therefore be checked before Enter is called.
        player.Seen.Clear();
        player.Lobby.JoinToRoom(room, password, RoomCreationType.CreatedByUser);
        Until(() => player.Seen.Contains("arrived"));
    }

    /// <summary>
    /// Needs a player who has entered the room. It relies on Enter having cleared Seen, since an
    /// older "seated" would end the wait at once.
    /// </summary>
    static void Sit(OnlinePlayer player)
    {
        Assert.True(player.Room.JoinGame(null, new ActorCustomData_Core()));
        Until(() => player.Seen.Contains("seated"));
    }

    /// <summary>One that the player has just begun alone.</summary>
    string LeaveOwnGame(OnlinePlayer player)
    {
        var room = Open(player, new() { maxPlayers = 2 });
        Enter(player, room);
        Sit(player);
        player.Room.StartGameInCurrentRoom(Pack("game"), new() { [0] = 0 }, [], null);
        Until(() => player.Seen.Contains("started"));
        // Nobody else has entered, so the room stands empty afterwards but keeps its save. The
        // tests that move the server's clock by an hour start from there.
        player.Lobby.LeaveRoom(room);
        Until(() => player.Seen.Contains("left"));
        return room;
    }

    /// <summary>
    /// Saves travel as Base64 of the zipped text, while GetRemoteSave gives back the plain text.
    /// </summary>
    static string Pack(string game) => Convert.ToBase64String(StringZipper_core.Zip(game));

    [Fact]
    public void A_room_is_found_entered_and_left()
    {
        var guest = NewName("Ben");
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(guest));
        var room = Open(anna, new() { displayName = "Camp", maxPlayers = 2, passwordProtected = true, password = "ember" });
        Enter(anna, room, "ember");
        // Ben can't find the room in his list before somebody sits in it.
        Sit(anna);
        // The list is asked for again in each round, until the room is there with its name and its
        // lock.
        Until(() =>
        {
            ben.Lobby.RefreshLobbyLoop();
            return ben.Lobby.DoesRoomWithIdExistAndIsOpenGame(room, out var label) && label.GetRoomName() == "Camp" && label.IsPasswordProtected();
        });

        // One's own games stand in a list of their own, whichever list comes first.
        anna.Lobby.RefreshLobbyLoop();
        Until(() => anna.Lobby.IsRoomWithIdUserRoom(room, out _));
        Assert.False(anna.Lobby.DoesRoomWithIdExistAndIsOpenGame(room, out _));

        ben.Lobby.JoinToRoom(room, "wrong", RoomCreationType.CreatedByUser);
        // The refusal arrives as the key of a text, not as the text itself.
        Until(() => ben.Seen.Contains("refused LKey_Core_Incorrect_Password"));
        Assert.False(ben.Lobby.IsInRoom);
        Enter(ben, room, "ember");
        Until(() => anna.Seen.Contains($"{guest} came"));

        ben.Lobby.LeaveRoom(room);
        Until(() => ben.Seen.Contains("left") && anna.Seen.Contains($"{guest} went"));
        Assert.Single(anna.Room.RoomState!.presences);
        // Outside a room the count is -1, which tells no room from an empty one.
        Assert.Equal(-1, ben.Room.GetNumberOfPlayersInRoom());
    }

    [Fact]
    public void Whoever_is_invited_needs_no_password()
    {
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")));
        var room = Open(anna, new() { maxPlayers = 2, passwordProtected = true, password = "ember" });
        Enter(anna, room, "ember");
        var invitations = anna.Device.InvitationsSystem!;
        var benId = ben.Device.AuthorizationSystem!.UserID;
        Assert.True(invitations.RequestInvitePlayerToCurrentRoom(benId));
        Until(() => invitations.WasPlayerInvitedToCurrentRoom(benId));
        // Anna's side knows of the invitation first. Ben's device has to hear of it too before he
        // enters, or he would be asked for the password.
        Until(() =>
        {
            ben.Lobby.RefreshLobbyLoop();
            return ben.Device.InvitationsSystem!.IsLocalPlayerInvitedToRoom(room);
        });
        Enter(ben, room);
    }

    [Fact]
    public void A_game_starts_for_all_with_the_same_save_and_goes_on_for_who_comes_back()
    {
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")));
        var room = Open(anna, new() { maxPlayers = 2 });
        Enter(anna, room);
        Enter(ben, room);
        Sit(anna);
        Sit(ben);
        // Anna has to know of both seats before she starts, because the start hands out the places
        // in the game to both.
        Until(() => anna.Room.GetNumberOfHumanPlayersInRoom() == 2);
        // Ben already has his seat, so asking again gives an error and no second seat.
        ben.Room.JoinGame("Ben", new ActorCustomData_Core());
        Until(() => ben.Seen.Contains("error LKey_AlreadInGame"));

        // It doesn't get smaller by packing, and so comes in parts.
        var random = new Random(1);
        var game = new string([.. Enumerable.Range(0, 150_000).Select(_ => (char)random.Next('!', 'z'))]);
        anna.Room.StartGameInCurrentRoom(Pack(game), new() { [0] = 1, [1] = 0 }, [], null);
        Until(() => anna.Seen.Contains("started") && ben.Seen.Contains("started"));
        Assert.Equal(game, ben.Room.GetRemoteSave());
        // The start swapped the two, 0 to 1 and 1 to 0. Ids handed out simply in order would not
        // pass.
        Assert.Equal([1, 0], ben.Room.GetInGameActorsIdsFromRoomProperties().Values);

        anna.Lobby.LeaveRoom(room);
        // Ben sends the next save as master client, a role that falls to him once Anna has gone.
        Until(() => ben.Room.IsLocalPlayerMasterClient() && anna.Seen.Contains("left"));
        ben.Room.SendNewSaveToServer(Pack("later"), null);
        // Ben leaves without waiting for the save to arrive. Anna then enters an empty room and
        // must still find "later", so the save has to be handled before he is gone.
        ben.Lobby.LeaveRoom(room);
        Until(() => ben.Seen.Contains("left"));
        Enter(anna, room);
        Assert.Equal("later", anna.Room.GetRemoteSave());
        Assert.True(anna.Room.IsGameStartedInRoomProps());
    }

    [Fact]
    public void Shows_a_players_games_also_when_there_are_more_than_are_read_at_once()
    {
        var anna = SignIn(NewName("Anna"));
        // Writes the entries straight to the server, without creating eleven rooms through the
        // lobby.
        var client = new Client("http", "127.0.0.1", Server.Port, Server.ServerKey);
        // The number has to exceed what one read brings, or the test no longer shows that the
        // reading goes on.
        for (var i = 0; i < 11; i++)
        {
            var game = JsonSerializer.Serialize(new
            {
                matchId = $"{i}", userId = anna.Device.AuthorizationSystem!.UserID, stringified_matchDataInUserGames = """{"label":{"name":"Camp"}}""",
                a_dev = ServerFixture.PassPhrase,
            });
            // Runs on the thread pool, so that blocking here can't hold up a continuation that
            // needs this thread.
            Task.Run(() => client.RpcAsync(Server.HttpKey, "add_room_to_user_list", game)).Wait();
        }
        anna.Lobby.RefreshLobbyLoop();
        Until(() => anna.Lobby.GetUserRoomsCount() == 11);
    }

    [Fact]
    public void A_game_that_slept_goes_on_under_its_new_id()
    {
        var anna = SignIn(NewName("Anna"));
        var room = LeaveOwnGame(anna);
        Server.Advance(TimeSpan.FromHours(1));

        Enter(anna, room);
        // The player enters by the old id, and the lobby must then hold the one that the server
        // gave the room on waking.
        Assert.NotEqual(room, anna.Lobby.CurrentRoomID);
        Assert.Equal("game", anna.Room.GetRemoteSave());
        Until(() => anna.Room.IsLocalPlayerMasterClient());
        // This text is neither Base64 nor zipped. Entering again must still work, and the save is
        // then read as empty.
        anna.Room.SendNewSaveToServer("this was never packed", null);
        // Enter has left an "arrived" behind, which would end the next wait before the player has
        // entered again.
        anna.Seen.Clear();
        ((Online.Nakama.V1.Lobby.LobbySystem_core)anna.Lobby).EnterCurrentRoomAgain();
        Until(() => anna.Seen.Contains("arrived"));
        // Entering the current room again is told as an arrival, without a departure before it.
        Assert.DoesNotContain("left", anna.Seen);
        Assert.Equal("", anna.Room.GetRemoteSave());
    }

    [Fact]
    public void A_player_goes_from_a_game_into_another_room()
    {
        // The scene loader runs for real here, so it needs graphics and a main menu scene that do
        // nothing.
        Devices.Graphics = new NoGraphics(1280, 720);
        Scenes.Register(PlatformSceneManager_core.DefaultMainMenuSceneName, () => { });
        var windows = new List<int>();
        PlatformSceneManager_core.MenuReady += windows.Add;
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")));
        Enter(anna, Open(anna, new() { maxPlayers = 2 }));
        var room = Open(ben, new() { maxPlayers = 2 });
        Enter(ben, room);
        Sit(ben);
        // The loop below goes to this room by its id, so Anna's lobby has to list it first.
        Until(() =>
        {
            anna.Lobby.RefreshLobbyLoop();
            return anna.Lobby.DoesRoomWithIdExistAndIsOpenGame(room, out _);
        });

        // Nobody sits in this one yet, so it isn't listed.
        var cara = SignIn(NewName("Cara"));
        var invitation = Open(cara, new() { maxPlayers = 2 });
        Enter(cara, invitation);
        Assert.True(cara.Device.InvitationsSystem!.RequestInvitePlayerToCurrentRoom(anna.Device.AuthorizationSystem!.UserID));
        Until(() => anna.Device.InvitationsSystem!.IsLocalPlayerInvitedToRoom(invitation));
        // Makes sure that Anna can know the third room just from the invitation, not from the
        // list.
        Assert.False(anna.Lobby.DoesRoomWithIdExistAndIsOpenGame(invitation, out _));

        // An unknown id leads to the lobby, and a listed room or one she is invited to leads to
        // the room's window. Anna is in a room all along, at first her own, and isn't told to
        // leave it.
        foreach (var wanted in new[] { "no room", room, invitation })
        {
            windows.Clear();
            SceneLoader_core.Instance.LoadMultiplayerIntermediaryScene(false, new Dictionary<string, object> { ["RoomId"] = wanted }, anna.Device);
            // Waits for the loading screen to go as well, so that the next round doesn't begin in
            // the middle of this one.
            Until(() => windows.Count == 1 && !SceneLoader_core.Instance.IsLoadingScreenVisible);
            Assert.Equal(wanted == "no room" ? WindowToLoad.Lobby : WindowToLoad.OnlineRoomWindow, (WindowToLoad)windows[0]);
        }
        // The event is static and would keep the handler beyond this test. Naming the same method
        // of the same list again is enough to remove it.
        PlatformSceneManager_core.MenuReady -= windows.Add;
        Assert.Equal(invitation, anna.Lobby.CurrentRoomID);
    }

    [Fact]
    public void The_rooms_are_listed_as_soon_as_the_player_is_connected()
    {
        var lobby = SignIn(NewName("Anna")).Lobby;
        var connectedAt = Time.Now;
        // RefreshLobbyLoop isn't called here, so both lists have to come by themselves after the
        // connection.
        Until(() => lobby.IsInitialBroadcastCompleted() && lobby.IsUserRoomsInitialBroadcastCompleted());
        Assert.InRange(Time.Now - connectedAt, 0, 6);
    }

    [Fact]
    public void A_room_under_its_new_id_hears_a_player_who_has_not_had_the_answer_yet()
    {
        RoomMessageTypes.Register<Board>();
        // Has a server of its own because the clock is moved and Late is set, which would disturb
        // other tests on the shared one.
        var server = LocalServer.Start(options: new() { Late = 500 });
        var anna = new OnlinePlayer(Register(NewName("Anna"), server.Port));
        var room = LeaveOwnGame(anna);
        server.Advance(TimeSpan.FromHours(1));

        // As after a lost connection.
        ((LobbySystem_core)anna.Lobby).SetRoomID(room);
        // The board is written from inside the handler, while the answer with the new id may still
        // be on its way. It has to reach the room all the same.
        anna.Room.OnGameSaveReceived += _ => anna.Room.UpdateRoomPublicCustomData(new Board { Seed = 7 });
        anna.Lobby.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        Until(() => anna.Room.GetRoomPublicCustomData() is Board);
        Task.Run(async () => await server.DisposeAsync()).Wait();
    }

    /// <summary>
    /// The faked tasks are cancelled from the start, so everything runs to its end inside the
    /// calls, and the counts can be checked without Until.
    /// </summary>
    [Fact]
    public void An_answer_that_is_lost_keeps_nobody_in_a_room()
    {
        var (leaves, left, errors) = (0, new List<string>(), new List<string>());
        var lobby = new LobbySystem_core();
        lobby.initSocket(Fake.Of<ISocket>(
            (nameof(ISocket.IsConnected), () => true),
            (nameof(ISocket.JoinMatchAsync), () => Task.FromCanceled<IMatch>(new CancellationToken(canceled: true))),
            (nameof(ISocket.LeaveMatchAsync), Leave)));
        lobby.OnRoomLeft += left.Add;
        lobby.OnJoinedError += errors.Add;
        lobby.SetRoomID("here");
        lobby.EnterCurrentRoomAgain();
        // The server may have let the player in although the answer was lost, so a failed entry is
        // followed by a leave: one error, one leave.
        Assert.Equal((1, 1), (errors.Count, leaves));
        lobby.LeaveRoom("here");
        // The leave was cancelled too, which makes the second one, and still the room counts as
        // left.
        Assert.Equal(["here"], left);
        lobby.JoinToRoom("there", null, RoomCreationType.CreatedByUser);
        // The third leave again follows a failed entry, this time into the other room.
        Assert.Equal((2, 3), (errors.Count, leaves));

        Task Leave()
        {
            leaves++;
            return Task.FromCanceled(new CancellationToken(canceled: true));
        }
    }

    /// <summary>What a game may write on the door of its room.</summary>
    public class Board : RoomPublicCustomData_Core
    {
        public long Seed;
    }

    /// <summary>
    /// A double holds whole numbers exactly up to 2^53. If one carried the second seed on its way,
    /// 1234567890123456789 would arrive as 1234567890123456768. The first seed is the lower end of
    /// what a long can hold.
    /// </summary>
    [Theory]
    [InlineData(long.MinValue)]
    [InlineData(1234567890123456789)]
    public void All_in_a_room_know_the_same_number_however_long(long seed)
    {
        // Both players live in this process, so one registration lets Anna write the class and Ben
        // read it.
        RoomMessageTypes.Register<Board>();
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")));
        var room = Open(anna, new() { maxPlayers = 2 });
        Enter(anna, room);
        anna.Room.UpdateRoomPublicCustomData(new Board { Seed = seed });
        Enter(ben, room);
        Until(() => ben.Room.GetRoomPublicCustomData() is Board);
        Assert.Equal(seed, ((Board)ben.Room.GetRoomPublicCustomData()!).Seed);
    }

    [Fact]
    public void Whoever_enters_another_room_is_gone_from_the_one_before()
    {
        var guest = NewName("Ben");
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(guest));
        var first = Open(anna, new() { maxPlayers = 2 });
        Enter(anna, first);
        Enter(ben, first);
        Until(() => anna.Seen.Contains($"{guest} came"));

        var second = Open(ben, new() { maxPlayers = 2 });
        // Ben goes over without a call to LeaveRoom. The lobby has to take him out of the first
        // room, which Anna then hears.
        Enter(ben, second);
        Until(() => anna.Seen.Contains($"{guest} went"));
        Assert.Equal(second, ben.Lobby.CurrentRoomID);
        // For Ben himself the change isn't told as leaving, which a game might take as a reason to
        // go back to its lobby.
        Assert.DoesNotContain("left", ben.Seen);
    }

    [Fact]
    public void Whoever_goes_on_at_another_device_has_left_at_the_first()
    {
        var name = NewName("Anna");
        // The first device registers the account. The second starts without one and signs in to
        // the same account below.
        var (first, second) = (SignIn(name), new OnlinePlayer(NewDevice()));
        var room = Open(first, new() { maxPlayers = 2 });
        Enter(first, room);
        second.Device.AuthorizationSystem!.SignIn(EmailOf(name), Password, "");
        // SignIn just starts the process, and the room can't be entered before the connection
        // stands.
        Until(() => second.Device.AuthorizationSystem.IsConnectedAndSignedIn);
        Enter(second, room);
        Until(() => first.Seen.Contains("left"));
        // The same user is now there through the second device, and the role of master client has
        // to go along.
        Assert.True(second.Room.IsLocalPlayerMasterClient());
    }

    [Fact]
    public void Whoever_makes_a_room_while_another_opens_isnt_in_that_one()
    {
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")));
        var room = Open(anna, new() { maxPlayers = 2 });
        // The answer isn't awaited, so the entry is still under way when Ben makes a room of his
        // own.
        ben.Lobby.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        var own = Open(ben, new() { maxPlayers = 2 });
        Assert.False(ben.Lobby.IsInRoom);
        Enter(ben, own);
        // Enter has cleared the list, so a late arrival in Anna's room would stand here as a
        // second "arrived".
        Assert.Equal(["arrived"], ben.Seen);
    }

    [Fact]
    public void A_seat_can_be_asked_for_again_while_the_room_is_slow_to_answer()
    {
        var anna = SignIn(NewName("Anna"));
        Enter(anna, Open(anna, new() { maxPlayers = 2 }));
        // The first request isn't awaited. Sit asks again at once, and its request must be
        // accepted as well.
        anna.Room.JoinGame(null, new ActorCustomData_Core());
        Sit(anna);
        // Until then the room has answered everything.
        var isHeard = false;
        anna.Device.ChatSystem!.OnRoomChatMessageArrived += _ => isHeard = true;
        anna.Device.ChatSystem.RequestSendRoomChatMessage("Here I am");
        Until(() => isHeard);
        // One "seated" and no error: a request repeated before the answer counts as the same one.
        // Once seated, as in the test of a game with two players, it is an error.
        Assert.Equal(["arrived", "seated"], anna.Seen);
    }

    [Fact]
    public void Whoever_leaves_while_the_room_is_told_anew_is_gone()
    {
        var anna = SignIn(NewName("Anna"));
        var room = Open(anna, new() { maxPlayers = 2 });
        Enter(anna, room);
        ((Online.Nakama.V1.Lobby.LobbySystem_core)anna.Lobby).EnterCurrentRoomAgain();
        // The lobby is still entering the room again when it is told to leave.
        anna.Lobby.LeaveRoom(room);
        Until(() => anna.Seen.Contains("left"));
        // An answer to the entry could come after "left" and put the player back into the room, so
        // some more frames run before the check.
        Frames(50);
        Assert.False(anna.Lobby.IsInRoom);
    }

    [Fact]
    public void Whoever_leaves_a_room_can_enter_the_next_one_at_once()
    {
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")));
        var (first, second) = (Open(anna, new() { maxPlayers = 2 }), Open(ben, new() { maxPlayers = 2 }));
        Enter(anna, first);
        anna.Lobby.LeaveRoom(first);
        Enter(anna, second);
        // Enter cleared the list after the leave was asked for, so "left" was heard during Enter
        // and before "arrived". The leave must not undo the entry that follows it.
        Assert.Equal(["left", "arrived"], anna.Seen);
        Assert.Equal(second, anna.Lobby.CurrentRoomID);
    }

    /// <summary>
    /// The third value is what both must hear exactly once after the votes, the fourth the last
    /// word to wait for. After an approval the game still has to start, while a rejection ends the
    /// matter.
    /// </summary>
    [Theory]
    [InlineData(DecisionVoteType.Approve, "agreed", "started")]
    [InlineData(DecisionVoteType.Reject, "disagreed", "disagreed")]
    public void Matched_players_play_when_all_agree(DecisionVoteType vote, string outcome, string end)
    {
        OnlinePlayer[] players = [SignIn(NewName("Anna")), SignIn(NewName("Ben"))];
        foreach (var player in players)
            Assert.True(player.Device.MatchmakingSystem!.RequestCreateMatchmakingTicket(new SampleWishes(players.Length)));
        // "asked" tells that the vote is open. A vote sent earlier would have no decision to go
        // to.
        Until(() => players.All(player => player.Seen.Contains("asked")));

        players[0].Room.RequestSendVoteForDecisionOfId(0, new() { voteType = DecisionVoteType.Approve });
        players[1].Room.RequestSendVoteForDecisionOfId(0, new() { voteType = vote });
        Until(() => players.All(player => player.Seen.Contains(end)));
        Assert.All(players, player => Assert.Single(player.Seen, outcome));
        Assert.Equal(outcome == "agreed", players[0].Room.IsGameStartedInRoomProps());
    }

    [Fact]
    public void Matched_players_play_also_when_the_master_client_has_missed_the_last_vote()
    {
        using Cable one = new(Server.Port), two = new(Server.Port);
        // Keeps the cable beside its player, because it shows just later which of the two is the
        // master client and has to lose the connection.
        var players = new[] { one, two }.ToDictionary(cable => new OnlinePlayer(Register(NewName("Anna"), cable.Port)));
        foreach (var player in players.Keys)
            player.Device.MatchmakingSystem!.RequestCreateMatchmakingTicket(new SampleWishes(players.Count));
        Until(() => players.Keys.All(player => player.Seen.Contains("asked")));
        var (master, cable) = players.Single(player => player.Key.Room.IsLocalPlayerMasterClient());
        var other = players.Keys.Single(player => player != master);
        Approve(master);
        // The first vote must have been counted before the answers are held, so that the second
        // one completes the agreement.
        Until(() => other.Room.GetCurrentDecisionData()!.votes.Count > 0);
        // From here on the master client hears nothing, neither the last vote nor the agreement
        // that the other player gets.
        cable.HoldAnswers();
        Approve(other);
        Until(() => other.Seen.Contains("agreed"));
        cable.IsLossNoticed = false;
        cable.PullOut();
        cable.PlugIn();
        // The game starts for both, so after the interruption the master client has to find out
        // about the agreement it missed.
        Until(() => players.Keys.All(player => player.Seen.Contains("started")));

        static void Approve(OnlinePlayer player) =>
            player.Room.RequestSendVoteForDecisionOfId(0, new() { voteType = DecisionVoteType.Approve });
    }

    [Fact]
    public void Whoever_signs_in_after_a_matched_player_isnt_sent_to_their_opponents()
    {
        var cara = NewName("Cara");
        // Creates the account on another device, so that Cara can later sign in at Anna's.
        Register(cara);
        OnlinePlayer[] players = [SignIn(NewName("Anna")), SignIn(NewName("Ben"))];
        foreach (var player in players)
            player.Device.MatchmakingSystem!.RequestCreateMatchmakingTicket(new SampleWishes(players.Length));
        var (lobby, authorization) = (players[0].Lobby, players[0].Device.AuthorizationSystem!);
        var isMatched = false;
        // Both players write to the same log, so the user id at the end of the line picks out
        // Anna's. The value is gathered with |=, so later lines can't reset it.
        void Listen(Platform.LogLevel level, string line) => isMatched |= line.StartsWith("Attempt to join match") && line.EndsWith(authorization.UserID);
        Platform.DevConsole.Logged += Listen;
        Until(() => isMatched);
        Platform.DevConsole.Logged -= Listen;
        // Signs out right after the attempt to join has been logged, while it may still be under
        // way.
        authorization.SignOut();
        Until(() => authorization.UserID == "");
        var sent = 0;
        // Listens just after the sign-out, so that the end of Anna's own attempt isn't counted.
        // What comes now would reach Cara.
        lobby.OnMatchmakingJoinedError += (_, _) => sent++;
        authorization.SignIn(EmailOf(cara), Password, "");
        Until(() => authorization.IsConnectedAndSignedIn);
        Frames(50);
        Assert.Equal(0, sent);
    }

    [Fact]
    public void Whoever_has_changed_their_mind_is_not_matched()
    {
        var (anna, ben, cara) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")), SignIn(NewName("Cara")));
        var wishes = anna.Device.MatchmakingSystem!;
        IMatchmakingTicketHook_core? ticket = null;
        wishes.OnMatchmakingTicketCreated += created => ticket = created;
        wishes.RequestCreateMatchmakingTicket(new SampleWishes(players: 2));
        Until(() => ticket != null);
        Assert.True(wishes.RequestCancelMatchmakingTicket(ticket));
        // The others ask for a match after the cancellation is confirmed. Before that, Anna's
        // ticket could still be paired with one of theirs.
        Until(() => ticket!.TicketStatus == MatchmakingTicketStatus_core.Cancelled);

        foreach (var player in (OnlinePlayer[])[ben, cara])
            player.Device.MatchmakingSystem!.RequestCreateMatchmakingTicket(new SampleWishes(players: 2));
        Until(() => ben.Seen.Contains("asked") && cara.Seen.Contains("asked"));
        // Two tickets make a full match, so Ben and Cara are asked, and Anna must hear nothing of
        // it.
        Assert.Empty(anna.Seen);
    }

    [Fact]
    public void A_room_whose_owner_stays_away_belongs_to_who_is_there()
    {
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")));
        var room = Open(anna, new() { maxPlayers = 2 });
        Enter(anna, room);
        Enter(ben, room);
        Assert.Equal(anna.Device.AuthorizationSystem!.UserID, ben.Room.RoomState!.roomOwner);
        var owner = "";
        ben.Room.OnRoomOwnerChanged += user => owner = user;
        anna.Lobby.LeaveRoom(room);
        Until(() => anna.Seen.Contains("left"));
        // The room doesn't change hands at once when its owner leaves, so the clock is moved on to
        // make the absence long enough.
        Server.Advance(TimeSpan.FromMinutes(1));
        Until(() => owner == ben.Device.AuthorizationSystem!.UserID);
        // The new owner must stand in the state of the room too, not just in the event.
        Assert.Equal(owner, ben.Room.RoomState!.roomOwner);
    }

    [Fact]
    public void Nobody_can_spoil_a_room_for_others()
    {
        var (anna, ben) = (SignIn(NewName("Anna")), SignIn(NewName("Ben")));
        var room = Open(anna, new() { maxPlayers = 4 });
        Enter(anna, room);
        // Eve talks to the server through a bare socket and can so send what this program wouldn't
        // write.
        var eve = Intrude(NewName("Eve"), room);
        eve.SendMatchStateAsync(room, (long)RoomOpCode.JOIN_GAME,
            """{"actorName":"Eve","actorCustomData":{"$type":"System.IO.FileInfo, System.Private.CoreLib","fileName":"x"}}""");
        Until(() => anna.Room.RoomState!.presences.Count == 2);
        Sit(anna);
        Enter(ben, room);
        // Three are present, but two have a seat, Eve and Anna. Ben's coming in shows that Eve's
        // data doesn't keep others from reading the room.
        Until(() => ben.Room.GetNumberOfPlayersInRoom() == 2);
        // Eve keeps her seat and her name, and just the data with the unregistered class is
        // dropped.
        Assert.Null(ben.Room.RoomState!.actorsData.actors.Values.Single(actor => actor.actorName == "Eve").actorCustomData);
        // Keeps Eve's socket from being collected while the others still need her in the room.
        GC.KeepAlive(eve);
    }
}
