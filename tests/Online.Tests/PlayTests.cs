/*
 * Plays the sample game on several devices against one server and checks that moves, seats, order
 * and statistics agree between them. Begin opens a room for two, seats both and returns when both
 * know that the game has started. Move then sends one action from a device, and GameOf reads the
 * model there, so tests ask for it again in every Until. Where a move must get past the checks of
 * SendMoveInfo, it goes out through SendMoveInfoToServer. The last test does without devices and
 * feeds messages into a gameplay system made of the small classes at the end.
 */
using Movra.AchievementsAndStatistics;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Online.Nakama.Messages;
using Movra.Online.Nakama.V1.Gameplay;
using Movra.Online.Nakama.V1.Lobby;
using Movra.Online.Nakama.V1.Room;
using Movra.Online.Sample;
using Movra.Online.Statistics;

namespace Movra.Tests;

/// <summary>Several people play the sample game, each with a model of their own.</summary>
public sealed class PlayTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    /// <summary>
    /// GameOf casts to SampleGameModel, so the devices here need the installer of the sample game.
    /// </summary>
    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new SampleSystemsInstaller(settings);

    [Fact]
    public void A_move_reaches_the_others_but_nobody_moves_for_somebody_else()
    {
        var (anna, ben) = Begin();
        // As a changed program would send it, past the checks of this one.
        var forged = new MoveInfo_core { PlayerID = 0, Actions = [new ChooseWoodPAD(playerId: 0, Wood.Twig)] };
        ((RoomSystem_core)ben.RoomSystem!).SendMoveInfoToServer(SaveDataHandler_core.SerializeToString(forged), null, null);
        // Ben's honest move follows the forged one. By the time it shows at Anna's, the forged one
        // has had its chance to do harm.
        Assert.True(Move(ben, new ChooseWoodPAD(playerId: 1, Wood.Log)));
        Until(() => GameOf(anna).Hand(1).Wood == Wood.Log);

        // Were the forged Twig in force, seat 0 would have chosen already; Anna's own choice must
        // be accepted and be the one that is revealed.
        Assert.True(Move(anna, new ChooseWoodPAD(playerId: 0, Wood.Branch)));
        Until(() => GameOf(anna).IsWoodRevealed);
        Assert.Equal(Wood.Branch, GameOf(anna).Hand(0).Wood);
    }

    [Fact]
    public void Nothing_stays_of_a_move_whose_last_action_is_refused()
    {
        var (anna, ben) = Begin();
        var isRefused = false;
        anna.RoomSystem!.GameplaySystem!.OnlineGameModelManager.OnPerformActionFailed += () => isRefused = true;
        // The choice alone would be fine, but the throw comes too early, since Anna hasn't chosen
        // yet. Both are in one move, so the choice has to go with the throw.
        var move = new MoveInfo_core { PlayerID = 1, Actions = [new ChooseWoodPAD(playerId: 1, Wood.Twig), new ThrowDicePAD(playerId: 1)] };
        ((RoomSystem_core)ben.RoomSystem!).SendMoveInfoToServer(SaveDataHandler_core.SerializeToString(move), null, null);
        Until(() => isRefused);
        Assert.Equal(Wood.None, GameOf(anna).Hand(1).Wood);

        // The refused move must not block the seat: a proper choice from Ben still arrives.
        Move(ben, new ChooseWoodPAD(playerId: 1, Wood.Log));
        Until(() => GameOf(anna).Hand(1).Wood == Wood.Log);
    }

    [Fact]
    public void What_a_game_stumbles_over_when_others_move_is_told()
    {
        var (anna, ben) = Begin();
        anna.RoomSystem!.GameplaySystem!.OnOtherPlayerMadeMove += (_, _) => throw new NotImplementedException();
        Move(ben, new ChooseWoodPAD(playerId: 1, Wood.Log));
        // The condition is never true, so the frames just run on; the test passes only if the
        // handler's exception comes out of them instead of being swallowed.
        Assert.Throws<NotImplementedException>(() => FramesUntil(() => false));
    }

    [Fact]
    public void Who_comes_back_gets_the_game_as_it_stands()
    {
        var (anna, ben) = Begin();
        var roomId = ben.LobbySystem!.CurrentRoomID;
        ben.LobbySystem.LeaveRoom(roomId);
        Until(() => !ben.LobbySystem.IsInRoom);
        // Made while Ben is out, so he can know of it only from the state he gets on coming back.
        Move(anna, new ChooseWoodPAD(playerId: 0, Wood.Log));

        ben.LobbySystem.JoinToRoom(roomId, null, RoomCreationType.CreatedByUser);
        Until(() => ben.LobbySystem.IsInRoom && GameOf(ben).Hand(0).Wood == Wood.Log);
        Move(ben, new ChooseWoodPAD(playerId: 1, Wood.Log));
        Until(() => GameOf(anna).IsWoodRevealed);
        Move(anna, new ThrowDicePAD(playerId: 0));
        Until(() => GameOf(ben).Hand(0).Dice.Count > 0);
        // The dice fall on Anna's device, and Ben must see the same ones rather than throw his
        // own.
        Assert.Equal(GameOf(anna).Hand(0).Dice, GameOf(ben).Hand(0).Dice);
    }

    [Fact]
    public void Who_has_just_got_the_game_anew_doesnt_get_it_once_more()
    {
        var (anna, ben) = Begin();
        var (hasArrived, departures) = (false, 0);
        ben.RoomSystem!.OnJoinedToRoom += _ => hasArrived = true;
        anna.RoomSystem!.OnOtherUserLeft += _ => departures++;
        // Time stands still from the refused throw until Ben is back in the room. The hundred
        // frames afterwards give anything that was put off the chance to run.
        Time.Scale = 0;
        // Nobody has chosen wood yet, so a throw is refused on Ben's own device.
        Assert.False(Move(ben, new ThrowDicePAD(playerId: 1)));
        ((LobbySystem_core)ben.LobbySystem!).EnterCurrentRoomAgain();
        Until(() => hasArrived);
        Time.Scale = 1;
        Frames(100);
        Move(ben, new ChooseWoodPAD(playerId: 1, Wood.Log));
        // Once this move is at Anna's, she has also heard of Ben's departures before it. One
        // belongs to the re-entry above; a second would mean that he fetched the game again.
        Until(() => GameOf(anna).Hand(1).Wood == Wood.Log);
        Assert.Equal(1, departures);
    }

    [Fact]
    public void Whoever_comes_back_to_the_end_as_master_client_has_nothing_left_to_do()
    {
        var (anna, ben) = Begin();
        var (room, refusals) = (anna.LobbySystem!.CurrentRoomID, 0);
        ((RoomSystem_core)anna.RoomSystem!).SendGameEndedEvent([], null);
        Until(() => anna.RoomSystem!.GetRoomLabel()?.GetLobbyState() == RoomLobbyState.GameEnded);
        // Both go, so the room is empty when Anna returns, and she becomes the master client of a
        // game that has ended.
        foreach (var player in new[] { ben, anna })
        {
            player.LobbySystem!.LeaveRoom(room);
            Until(() => !player.LobbySystem.IsInRoom);
        }
        anna.RoomSystem!.OnErrorOccured += _ => refusals++;
        anna.LobbySystem.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        Until(() => anna.RoomSystem.IsLocalPlayerMasterClient());
        anna.RoomSystem.GameplaySystem!.MakeAllCachedMoveInfosIfNeeded();
        // A refusal would come back from the server a little later, so frames are played before
        // counting.
        Frames(50);
        Assert.Equal(0, refusals);
    }

    [Fact]
    public void The_time_for_the_first_move_runs_also_when_the_host_was_away()
    {
        var (anna, ben) = (new OnlinePlayer(Register(NewName("anna"))), new OnlinePlayer(Register(NewName("ben"))));
        // Three places: two for people and one for the computer, which is added below to fill the
        // room.
        anna.Lobby.RequestCreateRoom(new() { displayName = "Camp", maxPlayers = 3, timeLimit = TimeLimit.OneDay }, null);
        Until(() => anna.CreatedRoom != "");
        // Who is there first is the master client.
        foreach (var player in new[] { ben, anna })
        {
            // Subscribed before joining, as the seat is taken from within the arrival event.
            player.Room.OnJoinedToRoom += _ => player.Room.JoinGame(null, new SampleActorCustomData { isReady = true });
            player.Lobby.JoinToRoom(anna.CreatedRoom, null, RoomCreationType.CreatedByUser);
            Until(() => player.Seen.Contains("seated"));
        }
        anna.Room.ActorsSystem.AddAIPlayerToRoom(PlayerType.AIEasy, "Computer", new SampleActorCustomData());
        Until(anna.Room.CanGameBeStarted);
        // Anna made the room but came second, so the start is asked for by somebody who isn't the
        // master client.
        anna.Room.GameplaySystem.StartGameInCurrentRoom();
        Until(() => anna.Room.GetLastDoneMoveTimestamp() > 0);
        // The whole list is compared, so an error or a second start would fail the test as well.
        Assert.Equal(["arrived", "seated", "started"], anna.Seen);
    }

    [Fact]
    public void Who_sits_down_after_a_seat_was_given_up_comes_after_those_who_sit_already()
    {
        var anna = new OnlinePlayer(Register(NewName("anna")));
        anna.Lobby.RequestCreateRoom(new() { displayName = "Camp", maxPlayers = 3 }, null);
        Until(() => anna.CreatedRoom != "");
        anna.Lobby.JoinToRoom(anna.CreatedRoom, null, RoomCreationType.CreatedByUser);
        Until(() => anna.Seen.Contains("arrived"));
        var seats = anna.Room.ActorsSystem;
        Add("Ben");
        Add("Cora");
        // Ben sits first, so his seat is the one that falls free. If Dina simply took it, the
        // order would be Dina, Cora.
        seats.DeleteAIPlayer(seats.GetActorsDataList()[0].ActorID);
        Until(() => seats.GetActorsDataList().Count == 1);
        Add("Dina");
        Assert.Equal(["Cora", "Dina"], seats.GetActorsDataList().Select(actor => actor.ActorName));

        void Add(string name)
        {
            seats.AddAIPlayerToRoom(PlayerType.AIEasy, name, new SampleActorCustomData());
            // Waits until the new one is listed, so that the seats are given one after another.
            Until(() => seats.GetActorsDataList().Exists(actor => actor.ActorName == name));
        }
    }

    [Fact]
    public void The_computer_takes_the_seat_of_who_gives_up()
    {
        var (anna, ben) = Begin();
        ben.LobbySystem!.AbandonRoom(ben.LobbySystem.CurrentRoomID);
        Until(() => GameOf(anna).GetPlayerType(1) == PlayerType.AIHard);
        // Only humans are listed, so Anna is left alone in the order although seat 1 is still
        // played.
        Assert.Equal([(0, 0)], OrderOf(anna));
    }

    /// <summary>
    /// Each pair is a player's id and their place. At first both may choose, so both have place 0.
    /// After Anna's choice Ben is still at 0, while her next action has to wait at 1.
    /// </summary>
    [Fact]
    public void Players_who_choose_together_share_a_place_in_the_order()
    {
        var (anna, _) = Begin();
        Assert.Equal([(0, 0), (1, 0)], OrderOf(anna));
        Move(anna, new ChooseWoodPAD(playerId: 0, Wood.Log));
        Assert.Equal([(1, 0), (0, 1)], OrderOf(anna));
    }

    [Fact]
    public void A_round_counts_for_the_player_here_and_on_the_server()
    {
        var (anna, ben) = Begin();
        // Made before the first move, so that it can count from the beginning of the round.
        var honours = new SampleHonours(anna);
        foreach (var (player, id) in new[] { (anna, 0), (ben, 1) })
            Move(player, new ChooseWoodPAD(id, Wood.Twig));
        foreach (var (player, id) in new[] { (anna, 0), (ben, 1) })
        {
            // A throw is accepted only after both choices are known on that player's device, so
            // each device is asked by itself.
            Until(() => GameOf(player).GetExpected(id) is ThrowDiceEAD);
            Assert.True(Move(player, new ThrowDicePAD(id)));
        }
        Until(() => GameOf(anna).CurrentRoundNumber == 2);
        var embers = GameOf(anna).Hand(0).Embers;
        Assert.True(embers > 0);
        Assert.Equal(embers, honours.Total(Statistic.Embers));
        // The server's count arrives later than the local one, so it is fetched again until it
        // shows the same number.
        Until(() => Counted(anna).Contains($"\"embers\":{embers}"));
    }

    [Fact]
    public void What_was_never_stored_with_a_game_counts_for_nobody_in_the_next_room()
    {
        var (anna, _) = Begin();
        var sent = 0;
        var changes = new List<IStatChange_core> { new StatChange_core(statId: 1, ownerId: 0, deltaValue: 1) };
        // The sender only counts its calls in sent, and the checker reports the same single change
        // whenever it is asked.
        var statistics = new OnlineGameServerStatsManager_core(
            Fake.Of<IStatsSender_core>((nameof(IStatsSender_core.SendStats), () => (StatSendResult_core)(++sent))),
            Fake.Of<IStatsChecker_core>((nameof(IStatsChecker_core.GetStatsChanges), () => changes)));
        statistics.Setup(anna);
        statistics.OnGameStarted(GameOf(anna));
        // Anna leaves without any sign that the game was stored, so the change must be dropped
        // with the room.
        anna.LobbySystem!.LeaveRoom(anna.LobbySystem.CurrentRoomID);
        Until(() => !anna.LobbySystem.IsInRoom);

        anna.LobbySystem.OnRoomCreated += id => anna.LobbySystem.JoinToRoom(id, null, RoomCreationType.CreatedByUser);
        anna.LobbySystem.RequestCreateRoom(new() { displayName = "Next", maxPlayers = 2 }, null);
        // The signal below has to arrive when Anna is settled in the next room and is its master
        // client, or nothing would be shown about that room.
        Until(anna.RoomSystem!.IsLocalPlayerMasterClient);
        ((GameplaySystem_core)anna.RoomSystem.GameplaySystem!).OnMatchStateReceived((long)RoomOpCode.SAVE_GAME, "");
        // A change carried over from the first room would have been sent by now, making this 1.
        Assert.Equal(0, sent);
    }

    /// <summary>
    /// Reads the stored statistics as the player, through a client of its own. It runs on the
    /// thread pool because the caller blocks on Result, and a continuation that needed the caller's
    /// thread would never get it.
    /// </summary>
    string Counted(ISystemsProvider_core player) => Task.Run(async () =>
    {
        var client = new Nakama.Client("http", "127.0.0.1", Server.Port, Server.ServerKey);
        var session = await client.AuthenticateEmailAsync(EmailOf(player.AuthorizationSystem!.GetLocalUsername()!), Password, create: false);
        var found = await client.ReadStorageObjectsAsync(
            session, [new Nakama.StorageObjectId { Collection = "UserData", Key = "OnlineStatistics", UserId = session.UserId }]);
        // With nothing stored yet this gives "", so a caller's Until just tries again.
        return found.Objects.FirstOrDefault()?.Value ?? "";
    }).Result;

    static IEnumerable<(int, int)> OrderOf(ISystemsProvider_core player) =>
        player.RoomSystem!.GameplaySystem!.OnlineGameModelManager.GetPlayersIDInMoveOrder(getHumansOnly: true).Select(entry => (entry.PlayerID, entry.Order));

    /// <summary>The first is the master client.</summary>
    (ISystemsProvider_core, ISystemsProvider_core) Begin()
    {
        // Anna joins and sits down first, which makes her master client and player 0; Ben becomes
        // player 1. The tests count on these ids.
        var (anna, ben) = (Register(NewName("anna")), Register(NewName("ben")));
        var roomId = "";
        anna.LobbySystem!.OnRoomCreated += id => roomId = id;
        anna.LobbySystem.RequestCreateRoom(new() { displayName = "Camp", maxPlayers = 2 }, null);
        Until(() => roomId != "");
        foreach (var player in new[] { anna, ben })
        {
            var isIn = false;
            player.RoomSystem!.OnJoinedToRoom += _ => isIn = true;
            // Moves of others are made while somebody looks on.
            player.RoomSystem.GameplaySystem!.OnOtherPlayerMadeMove += (_, _) => { };
            player.LobbySystem!.JoinToRoom(roomId, null, RoomCreationType.CreatedByUser);
            // One is seated before the next comes in, or the seats could be swapped.
            Until(() => isIn);
            player.RoomSystem.JoinGame(null, new SampleActorCustomData { isReady = true });
            Until(() => player.RoomSystem.ActorsSystem!.GetLocalPlayerActorData() != null);
        }
        // Nobody starts the game here: it begins once both seats are taken by players who are
        // ready. Each device learns of it separately, so both are waited for.
        Until(() => anna.RoomSystem!.IsGameStartedInRoomProps() && ben.RoomSystem!.IsGameStartedInRoomProps());
        return (anna, ben);
    }

    /// <summary>
    /// Takes the player's id from the action, so the two can't disagree. False means that the
    /// device itself refused the move, as with a throw before the wood is chosen.
    /// </summary>
    static bool Move(ISystemsProvider_core player, PerformedActionData_core action) =>
        player.RoomSystem!.GameplaySystem!.SendMoveInfo(new MoveInfo_core { PlayerID = action.OwnerPlayerId, Actions = [action] });

    static SampleGameModel GameOf(ISystemsProvider_core player) =>
        (SampleGameModel)player.RoomSystem!.GameplaySystem!.OnlineGameModelManager.GetOnlineGameModelCopy()!;

    [Fact]
    public void Moves_wait_for_a_game_that_isnt_ready_yet()
    {
        var gameplay = new SlowGameplay();
        gameplay.Setup(new PlainRoom { RoomState = new() }, Fake.Of<IActorsSystem_core>());
        var game = new SampleGameModel(new() { PlayersData = [new("Anna", PlayerType.Human), new("Ben", PlayerType.Human)] });
        game.StartGame();
        gameplay.OnlineGameModelManager.SetGameModel(game);
        gameplay.OnOtherPlayerMadeMove += (_, _) => { };
        // Comes while the model isn't ready, so it has to be kept and not lost.
        Receive(new ChooseWoodPAD(playerId: 0, Wood.Twig));
        // This only sets a field and tells nobody; the next message is what gets the waiting move
        // made, before its own.
        gameplay.Games.IsReady = true;
        Receive(new ChooseWoodPAD(playerId: 1, Wood.Log));
        Assert.Equal((Wood.Twig, Wood.Log), (game.Hand(0).Wood, game.Hand(1).Wood));

        void Receive(PerformedActionData_core action)
        {
            var move = SaveDataHandler_core.SerializeToString(new MoveInfo_core { PlayerID = action.OwnerPlayerId, Actions = [action] });
            gameplay.OnMatchStateReceived((long)RoomOpCode.MOVE_INFO, $$"""{"move":"{{move}}","byMasterClient":true}""");
        }
    }

    /// <summary>
    /// Reports its model as ready only when the test says so.
    /// </summary>
    sealed class SlowGames : ObjectGameModelManager_core
    {
        public bool IsReady;
        protected override bool isGameModelInitialized => IsReady;
        protected override bool AutomaticActionsMadeInModel => true;
        public override bool IsGameEndedInGameModel() => false;
        public override List<Online.Data.EndGamePlacesData_core> GetEndGamePlaces() => [];
    }

    sealed class SlowGameplay : GameplaySystem_core
    {
        /// <summary>
        /// C# runs this initializer before the base constructor, so the override below has an
        /// object to return even if it is called from there.
        /// </summary>
        public SlowGames Games { get; } = new();
        protected override OnlineGameModelManager_core createOnlineGameModelManager() => Games;
        protected override NewGameData_core getNewGameDataFromRoomProperties() => new();
        protected override GameModelBase_core createNewGameModel(NewGameData_core newGameData) => new SampleGameModel(newGameData);
        protected override bool moveInfoContainsEndGameAction(object moveInfo) => false;
    }

    /// <summary>
    /// Allows everything, so that only the waiting of the moves is under test.
    /// </summary>
    sealed class PlainRoom : RoomSystem_core
    {
        public override bool CheckIfActorCustomDataIsLegalToJoin(ActorCustomData_Core actorCustomData) => true;
        public override bool UpdateRoomPublicCustomData() => true;
    }
}
