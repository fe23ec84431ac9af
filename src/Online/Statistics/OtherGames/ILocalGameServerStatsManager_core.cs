namespace Movra.Online.Statistics;

/// <summary>Has the server count what happens in games on this device.</summary>
public interface ILocalGameServerStatsManager_core
{
    bool AreAnyStatsInCache { get; }

    void CollectAndSendStats(params object?[] args);
    void SendCachedStats();
}
