using Movra.AchievementsAndStatistics;
using Movra.Online.Statistics;

namespace Movra.Online.Sample;

/// <summary>
/// Counts what happens in the games of the rooms: for the player on this device, and through the master client for everybody on the
/// server. There is one for the whole program, however many games are played.
/// </summary>
public sealed class SampleHonours
{
    const float EmbersOfFireKeeper = 200;

    static readonly StatIdToServerKeyConverter_core serverKeys = new(new()
    {
        [(int)Statistic.GamesBegun] = "gamesBegun", [(int)Statistic.GamesWon] = "gamesWon", [(int)Statistic.Embers] = "embers",
    });

    readonly IRoomSystem_core _room;
    readonly SaveDataHandlerStatsStorage_core _values = new();
    readonly LocalAchievementsManager_core _achievements;
    readonly LocalStatsManager_core _statistics;

    public SampleHonours(ISystemsProvider_core online)
    {
        _room = online.RoomSystem!;
        _achievements = new(new RoundHonours(), new SavedAchievementsInTimelineGetter_core(), new SaveDataHandlerAchievementsStorage_core(),
            new AchievementsRelatedToStatsManager_core(
                new() { [(int)Statistic.Embers] = [(int)Honour.FireKeeper] }, new() { [(int)Honour.FireKeeper] = EmbersOfFireKeeper }));
        _achievements.OnAchievementUnlocked += unlocked => New.Add((Honour)unlocked.achievementId);
        _statistics = new(new RoundStatistics(), new SavedStatsInTimelineGetter_core(), _values, null, _achievements);

        var forEverybody = new OnlineGameServerStatsManager_core(new OnlineGameStatsSender_core(online, serverKeys), new RoundStatistics());
        forEverybody.Setup(online);
        var games = _room.GameplaySystem!.OnlineGameModelManager;
        games.OnPerformedAction += gameAndAction => Count((SampleGameModel)gameAndAction[0]!);
        _room.OnGameHasStarted += () =>
        {
            New.Clear();
            forEverybody.OnGameStarted((SampleGameModel)games.GetOnlineGameModelCopy()!);
        };
    }

    /// <summary>What the player has achieved for the first time in this game.</summary>
    public List<Honour> New { get; } = [];

    public int Total(Statistic statistic) => (int)_values.GetStatValue((int)statistic);

    void Count(SampleGameModel game)
    {
        if (game.Timeline.GetLastDoneTimelineElement() is not { } round)
            return;
        var player = _room.ActorsSystem!.GetLocalPlayerInGameId();
        _achievements.AddComponents(game, round, player);
        _statistics.AddComponents(game, round, player);
        _achievements.UnlockAchievementsBasedOnComponentsInGameModel(game, round, player);
        _statistics.ChangeStatsBasedOnComponentsInGameModel(game, round, player);
    }
}
