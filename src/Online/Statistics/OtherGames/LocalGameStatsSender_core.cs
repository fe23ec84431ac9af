/*
 * Packs the changes of a local game into one submission: the player's own statistics by server
 * key, and three game counters picked out by the ids in the config. SendStats answers as soon as
 * the data is handed over. The server's answer comes later through the two events of the match
 * statistics system, which bring the counter of open submissions down again.
 */
using Movra.AchievementsAndStatistics;
using Movra.Logic;

namespace Movra.Online.Statistics;

/// <summary>For games that were played on this device, by its one player.</summary>
public sealed class LocalGameStatsSender_core : IStatsSender_core
{
    const int Player = 0;

    readonly ISystemsProvider_core _online;
    readonly IStatIdToServerKeyConverter_core _keys;
    readonly CustomLocalGameStatisticsConfig_core _config;

    public LocalGameStatsSender_core(
        ISystemsProvider_core online, IStatIdToServerKeyConverter_core keys, CustomLocalGameStatisticsConfig_core config)
    {
        (_online, _keys, _config) = (online, keys, config);
        if (online.MatchStatsSystem is not { } system)
            return;
        system.OnSumbitLocalStatisticsSuccesfullyFinished += () => NoteEnd("onSumbitLocalStatisticsSuccesfullyFinished");
        system.OnSumbitLocalStatisticsFailed += () => NoteEnd("onSumbitLocalStatisticsFailed");
    }

    /// <summary>How many submissions the server has not answered yet.</summary>
    public int sendingStatsCounter { get; private set; }

    public StatSendResult_core SendStats(List<IStatChange_core>? changes)
    {
        // On Fail, LocalGameServerStatsManager_core keeps its cache, so changes made while signed
        // out stay there for a later try.
        if (changes is not { Count: > 0 } || _online is not { MatchStatsSystem: { } system, AuthorizationSystem.IsConnectedAndSignedIn: true })
            return StatSendResult_core.Fail;
        var players = SendersUtils_core.GetPlayersStats(changes, _keys.GetServerKey);
        // Played and abandoned games are summed, finished ones stay a list: two changes of 1 give
        // gamesPlayed = 2, but gamesFinished = [1, 1].
        var data = new CustomLocalGameStatistics
        {
            customStatistics = new() { stats = players.GetValueOrDefault(Player) },
            gamesPlayed = (int)Sum(_config.GamesPlayedID),
            gamesAbandoned = (int)Sum(_config.GamesAbandonedID),
            gamesFinished = changes.FindAll(change => change.statId == _config.GamesFinished).ConvertAll(change => (int)change.deltaValue),
        };
        // Changes of player 1 alone end here, as nothing is found for player 0. Changes of the
        // game alone leave players empty and pass.
        if (players.Count > 0 && data.customStatistics.stats == null)
            return StatSendResult_core.Fail;
        // Counted before the call, so that an answer during it finds its submission.
        sendingStatsCounter++;
        system.SubmitOfflineGameStatistics(data);
        return StatSendResult_core.Success;

        float Sum(int statId) => changes.Where(change => change.statId == statId).Sum(change => change.deltaValue);
    }

    void NoteEnd(string message)
    {
        // An answer that wasn't counted here can't push the number below zero.
        sendingStatsCounter = Math.Max(0, sendingStatsCounter - 1);
        DebugLogger_core.Log(message, DebugLogType.OnlineLogic);
    }
}
