using Movra.Online.Data.Leaderboards;

namespace Movra.Online.Nakama;

/// <summary>Makes the records of the rankings of what the server tells.</summary>
public interface ILeaderboardDataProvider_core
{
    /// <summary>The season counts as the current one.</summary>
    ILeaderboardData_core GetLeaderboardData(SeasonData seasonData);

    ILeaderboardRecord_core GetLeaderboardRecordFromIApiElement(IApiLeaderboardRecord apiRecord);

    /// <summary>A copy.</summary>
    ILifetimePlayerRankedStatistics_core GetPlayerLifetimeLeaderboardDataStats(LifetimePlayerRankedStatistics_core stats);
}
