/*
 * Checks how lists of stat changes become offline or online submissions, and when a submission is
 * held back. `Desk` plays the match stats system and keeps the latest data handed to it. The faked
 * systems read `_isSignedIn` and `_isMaster` when they are asked, so a test changes the conditions
 * for a sender that already exists by assigning the fields between two sends. xUnit makes a new
 * instance for each test, so the fields start afresh, while `Keys` and `Changes` are shared and
 * only read. The last test also covers the cache that lies between collecting changes and sending
 * them.
 */
using Movra.AchievementsAndStatistics;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Events;
using Movra.Online.Nakama.Messages;
using Movra.Online.Sample;
using Movra.Online.Statistics;

namespace Movra.Tests;

public sealed class StatisticsTests
{
    const int Embers = 1, Games = 2, Finished = 3, Secret = 4;

    /// <summary>Notes what is handed in.</summary>
    sealed class Desk : IMatchStatsSystem_core
    {
        public event SimpleOnlineEvent_core? OnSumbitLocalStatisticsFailed;
        public event SimpleOnlineEvent_core? OnSumbitLocalStatisticsSuccesfullyFinished;

        public SubmitStatisticsOpData? Online { get; private set; }
        public CustomLocalGameStatistics? Offline { get; private set; }

        public object? GetLocalPlayerSeasonalGameStats() => null;
        /// <summary>
        /// Only the latest submission is kept, so a test must look before the next one replaces it.
        /// `done` isn't called; the outcome is reported through `Answer` alone.
        /// </summary>
        public void SubmitOnlineGameStatistics(ISubmitStatisticsOpData? data, Action? done = null) => Online = (SubmitStatisticsOpData?)data;
        public void SubmitOfflineGameStatistics(CustomLocalGameStatistics? data) => Offline = data;

        public void Answer(bool success) => (success ? OnSumbitLocalStatisticsSuccesfullyFinished : OnSumbitLocalStatisticsFailed)?.Invoke();
    }

    /// <summary>
    /// Two of the four ids have a server key. `Secret` has a change for owner 0 and no key, which
    /// is why that player's online statistics end up with "embers" alone.
    /// </summary>
    static readonly StatIdToServerKeyConverter_core Keys = new(new() { [Embers] = "embers", [Games] = "games" });

    /// <summary>
    /// The arguments are stat id, owner and value. Owner 0 is the player who is sent for, 1 another
    /// player and 9999 the game itself. The two values for `Embers` and owner 0 show that changes
    /// are listed in order as [5, 7] and not added up to 12.
    /// </summary>
    static readonly List<IStatChange_core> Changes =
    [
        new StatChange_core(Embers, 0, 5), new StatChange_core(Embers, 1, 2), new StatChange_core(Embers, 0, 7), new StatChange_core(Secret, 0, 9),
        new StatChange_core(Games, 9999, 1), new StatChange_core(Finished, -1, 2),
    ];

    readonly Desk _desk = new();
    bool _isSignedIn = true, _isMaster = true;

    /// <summary>
    /// Each read builds new fakes, but they all answer from the same fields.
    /// `GetActorIdForInGameId` gives 41 for whatever id it is asked, so a 41 in the result proves
    /// that the in-game id 0 was translated.
    /// </summary>
    ISystemsProvider_core Online => Fake.Of<ISystemsProvider_core>(
        ("MatchStatsSystem", () => _desk),
        ("AuthorizationSystem", () => Fake.Of<IAuthorizationSystem_core>(("IsConnectedAndSignedIn", () => _isSignedIn))),
        ("ClientStateSystem", () => Fake.Of<IClientStateSystem_core>(("IsConnectedAndInRoom", () => _isSignedIn))),
        ("RoomSystem", () => Fake.Of<IRoomSystem_core>(
            ("IsLocalPlayerMasterClient", () => _isMaster),
            ("ActorsSystem", () => Fake.Of<IActorsSystem_core>(("GetActorIdForInGameId", () => 41))))));

    [Fact]
    public void Games_on_this_device_are_sent_for_their_one_player()
    {
        var sender = new LocalGameStatsSender_core(Online, Keys, new(Games, GamesAbandonedID: 8, Finished));
        // The sender exists already, so this shows that it asks for the connection at each send
        // and not when it is made.
        _isSignedIn = false;
        Assert.Equal(StatSendResult_core.Fail, sender.SendStats(Changes));
        Assert.Null(_desk.Offline);

        _isSignedIn = true;
        Assert.Equal(StatSendResult_core.Success, sender.SendStats(Changes));
        // The 2 that belongs to owner 1 is left out.
        Assert.Equal([5, 7], _desk.Offline!.customStatistics!.stats!["embers"]);
        // The change of 1 for `Games` becomes `gamesPlayed`. No change has the id 8, so
        // `gamesAbandoned` stays 0.
        Assert.Equal((1, 0), (_desk.Offline.gamesPlayed, _desk.Offline.gamesAbandoned));
        Assert.Equal([2], _desk.Offline.gamesFinished);
        // The refused send before didn't count. A failure and then a success bring the counter
        // back to 0 and not below it.
        Assert.Equal(1, sender.sendingStatsCounter);
        _desk.Answer(success: false);
        _desk.Answer(success: true);
        Assert.Equal(0, sender.sendingStatsCounter);
    }

    [Fact]
    public void One_player_of_a_room_sends_for_all()
    {
        var sender = new OnlineGameStatsSender_core(Online, Keys);
        // Being in the room isn't enough: a player who isn't the master client sends nothing.
        _isMaster = false;
        Assert.Equal(StatSendResult_core.Fail, sender.SendStats(Changes));
        _isMaster = true;
        Assert.Equal(StatSendResult_core.Success, sender.SendStats(Changes));
        // Owner 9999 leads to the statistics of the game, owner 0 to those of an actor.
        Assert.Equal([1], _desk.Online!.gameStatistics!["games"]);
        Assert.Equal([5, 7], _desk.Online.actorsStatistics![41]["embers"]);
        Assert.Equal(["embers"], _desk.Online.actorsStatistics[41].Keys);
    }

    [Fact]
    public void The_players_own_records_wait_for_a_room_and_there_only_one_sends_them()
    {
        var sender = new StandardStatisticsAndAchievementsSender_core(Online);
        (_isSignedIn, _isMaster) = (false, false);
        // Nobody is signed in during these three calls, so nothing may reach the desk yet.
        Send(GameNetworkMode.Local, embers: 5.9f, owner: 0);
        Send(GameNetworkMode.Local, embers: 2, owner: 9999);
        Send(GameNetworkMode.Online, embers: 3, owner: 0);
        Assert.Null(_desk.Online);

        _isSignedIn = true;
        sender.TryToSendCachedStats();
        // 5.9 arrives as 5, so an `Int` stat is cut off and not rounded. The 3 from the online
        // game isn't there, because this player wasn't the master client, while local games need
        // no master.
        Assert.Equal([5], _desk.Online!.actorsStatistics![41]["embers"]);
        Assert.Equal([2], _desk.Online.gameStatistics!["embers"]);
        Assert.False(sender.AreAnyStatsToSend);

        _isMaster = true;
        // Signed in and master now, so the record goes out at once, without
        // `TryToSendCachedStats`.
        Send(GameNetworkMode.Online, embers: 7, owner: 0);
        Assert.Equal([7], _desk.Online.actorsStatistics[41]["embers"]);

        void Send(GameNetworkMode mode, float embers, int owner) => sender.SendStatsWhenPossible(
            new SampleGameModel(new() { GameNetworkMode = mode, PlayersData = [new NewPlayerData_core("Anna", PlayerType.Human)] }),
            [new StatToSend(new(Embers, "embers", ValueBaseType_core.Int, StatVariabilityConditions.OnlyIncrease), embers, owner)]);
    }

    [Fact]
    public void What_nobody_took_is_sent_with_the_next_game_also_after_a_new_start()
    {
        using var files = new PlayerFiles();
        _isSignedIn = false;
        // The sender fails without a connection, so the changes have to stay in the cache.
        Start().CollectAndSendStats();
        Assert.Null(_desk.Offline);

        _isSignedIn = true;
        var manager = Start();
        Assert.True(manager.AreAnyStatsInCache);
        manager.CollectAndSendStats();
        // One 5 and 7 come from the cache and one from the new collection, since the faked checker
        // hands out the same list each time.
        Assert.Equal([5, 7, 5, 7], _desk.Offline!.customStatistics!.stats!["embers"]);
        // Asking a further manager as well shows that the stored cache was emptied, not just the
        // one in memory.
        Assert.False(manager.AreAnyStatsInCache || Start().AreAnyStatsInCache);

        // Every call makes a new sender and a new cache object, as a new start of the game would.
        LocalGameServerStatsManager_core Start() => new(
            new LocalGameStatsSender_core(Online, Keys, new(Games, GamesAbandonedID: 8, Finished)),
            Fake.Of<IStatsChecker_core>((nameof(IStatsChecker_core.GetStatsChanges), () => Changes)), new SaveDataHandlerStatsCache_core());
    }
}
