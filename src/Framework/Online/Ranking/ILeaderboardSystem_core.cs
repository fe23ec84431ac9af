using Movra.Online.Data.Leaderboards;
using Movra.Online.Events;
using Movra.Online.Events.Leaderboards;

namespace Movra.Online;

public enum ExpectedSeason
{
    Invalid = 0, Current = 1, Previous = 2, CertainDepthRange = 3, CertainDepthExcludingCurrent = 4, AllSeasons = 5,
    AllExcludingCurrent = 6,
}

/// <summary>The rankings of this season and of those before, and what each player has reached in all of them.</summary>
public interface ILeaderboardSystem_core
{
    event SimpleOnlineEvent_core? OnSystemInitialized;
    event OnPlayerLifetimeLeaderboardStatsEvent_core? OnPlayersLifetimeLeaderboardStatsRefreshed;

    /// <param name="rangeDepth">How many past seasons were later than the one wanted.</param>
    /// <returns>Always one entry, which is null when there is no such season (yet).</returns>
    List<ILeaderboardController_core?> GetLeaderboardController(ExpectedSeason expectedSeason, int rangeDepth);

    Dictionary<string, ILifetimePlayerRankedStatistics_core> GetCachedLifetimeLeaderboardStatsForPlayersOfIds(List<string> playerIds);

    /// <returns>Whether the request was started.</returns>
    bool RequestRefreshLifetimeLeaderboardStatsForPlayersOfIds(List<string>? playerIds);

    bool IsInitialized { get; }
    bool DoPastSeasonsExist { get; }
}
