/*
 * Sends statistics to the match of the room the player is in. Those of an online game go out at
 * once or not at all, while others are first put into a list in memory. That list is sent as a
 * whole when a room can take it, which is tried after each addition and whenever
 * TryToSendCachedStats is called.
 */
using Movra.AchievementsAndStatistics;
using Movra.Logic;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Statistics;

public sealed class StandardStatisticsAndAchievementsSender_core(ISystemsProvider_core? online) : IStatisticsAndAchievementsSender_core
{
    readonly List<IStatToSend> statsToSendCached = [];

    public bool AreAnyStatsToSend => statsToSendCached.Count > 0;

    public void SendStatsWhenPossible(GameModelBase_core model, List<IStatToSend>? statsToSend)
    {
        if (statsToSend == null)
            return;
        if (model.GameNetworkMode != GameNetworkMode.Online)
        {
            statsToSendCached.AddRange(statsToSend);
            TryToSendCachedStats();
        }
        else if (online?.RoomSystem?.IsLocalPlayerMasterClient() == true)
            online.MatchStatsSystem?.SubmitOnlineGameStatistics(DataOf(statsToSend));
    }

    public void TryToSendCachedStats()
    {
        // Only a room takes them.
        if (!AreAnyStatsToSend || online is not { MatchStatsSystem: { } system, ClientStateSystem: { } client }
            || !client.IsConnectedAndInRoom())
            return;
        system.SubmitOnlineGameStatistics(DataOf(statsToSendCached));
        // DataOf has copied the values into new lists, so clearing this one leaves the submitted
        // data whole.
        statsToSendCached.Clear();
    }

    /// <summary>
    /// Both callers come here only after online has proved not null. A player's change is left out
    /// if there is no room or actors system to name the actor.
    /// </summary>
    SubmitStatisticsOpData DataOf(List<IStatToSend> stats)
    {
        var data = new SubmitStatisticsOpData { gameStatistics = [], actorsStatistics = [] };
        foreach (var stat in stats)
            if (Owner.IsGame(stat.InGamePlayerOwnerID))
                SendersUtils_core.Add(data.gameStatistics, stat.StatID, stat.ValueDelta);
            else if (online!.RoomSystem?.ActorsSystem?.GetActorIdForInGameId(stat.InGamePlayerOwnerID) is { } actor)
            {
                // Does nothing for an actor already there, so deltas of 2 and 3 for one statistic
                // end up as [2, 3].
                data.actorsStatistics.TryAdd(actor, []);
                SendersUtils_core.Add(data.actorsStatistics[actor], stat.StatID, stat.ValueDelta);
            }
        return data;
    }
}
