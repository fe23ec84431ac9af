/*
 * Carries one season's status, times and texts from whoever builds it to whoever shows the
 * ranking. The values come in through the constructor and are only read afterwards, through the
 * getters of ILeaderboardData_core.
 */
using Movra.Online.Support;

namespace Movra.Online.Data.Leaderboards;

public enum SeasonStatus { Invalid = 0, Previous = 1, Current = 2, Next = 3 }

/// <summary>A season as its ranking shows it. Its times are milliseconds since 1970.</summary>
public interface ILeaderboardData_core : IGetCopy_core<ILeaderboardData_core>
{
    SeasonStatus GetSeasonStatus();
    long GetStartDate();
    long GetEndDate();
    LeaderboardCustomData_core? GetLeaderboardCustomData();
    string? GetSeasonLKey();
}

/// <summary>A game adds its own to this.</summary>
public class LeaderboardCustomData_core;

public class LeaderboardData_core(
    SeasonStatus seasonStatus, long startDate, long endDate, LeaderboardCustomData_core? leaderboardCustomData, string? seasonLKey)
    : ILeaderboardData_core
{
    public SeasonStatus GetSeasonStatus() => seasonStatus;
    public long GetStartDate() => startDate;
    public long GetEndDate() => endDate;
    public LeaderboardCustomData_core? GetLeaderboardCustomData() => leaderboardCustomData;
    public string? GetSeasonLKey() => seasonLKey;
    /// <summary>
    /// A shallow copy: the numbers and the status are its own, but the LeaderboardCustomData_core
    /// object is the same one, so a change inside it shows in both.
    /// </summary>
    public ILeaderboardData_core GetCopy() => (ILeaderboardData_core)MemberwiseClone();
}
