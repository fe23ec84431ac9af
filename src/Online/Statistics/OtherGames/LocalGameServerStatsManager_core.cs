using Movra.AchievementsAndStatistics;
using Movra.Logic;

namespace Movra.Online.Statistics;

/// <summary>Sends what games on this device have changed, and keeps it for later while nobody takes it.</summary>
public sealed class LocalGameServerStatsManager_core(IStatsSender_core statsSender, IStatsChecker_core statsGetter, IStatsCache_core statsCache)
    : ILocalGameServerStatsManager_core
{
    public bool AreAnyStatsInCache => statsCache.Get().Count > 0;

    /// <param name="args">What the getter wants to know.</param>
    public void CollectAndSendStats(params object?[] args)
    {
        if (statsGetter.GetStatsChanges(args) is not { Count: > 0 } changes)
            return;
        statsCache.Add(changes);
        SendCachedStats();
    }

    public void SendCachedStats()
    {
        var result = statsSender.SendStats(statsCache.Get());
        if (result == StatSendResult_core.Success)
            statsCache.Clear();
        DebugLogger_core.Log($"SendCachedStats: {result}", DebugLogType.OnlineLogic);
    }
}
