/*
 * Gathers a player's totals and best results over the seasons, with each best result in an object
 * that also names its season and time. Code fills the public fields, and readers use the getters
 * of the interfaces. Those getters return the stored objects, so whoever needs a state that no
 * longer changes takes GetCopy first.
 */
namespace Movra.Online.Data.Leaderboards;

/// <summary>What a player has reached in all seasons together.</summary>
public interface ILifetimePlayerRankedStatistics_core
{
    int GetGamesPlayed();
    int GetGamesWon();
    int GetGamesFinished();
    int GetGamesAbandoned();
    /// <summary>
    /// Null when no such record is stored; the same holds for the score and the league.
    /// </summary>
    ILifetimeSingleValueData_core? GetBestRank();
    ILifetimeSingleValueData_core? GetBestScore();
    ILifetimeSingleValueData_core? GetBestLeague();
    PlayerLifetimeLeaderboardCustomStats_core? GetCustomStats();
}

/// <summary>A record, and when it was set.</summary>
public interface ILifetimeSingleValueData_core
{
    int GetValue();
    string? GetSeasonId();
    long GetLastUpdateTimestamp();
}

public class LifetimePlayerRankedStatistics_core : ILifetimePlayerRankedStatistics_core
{
    public int gamesPlayed;
    public int gamesWon;
    public int gamesFinished;
    public int gamesAbandoned;
    public LifetimeSingleValueData_core? bestRank;
    public LifetimeSingleValueData_core? bestScore;
    public LifetimeSingleValueData_core? bestLeague;
    public PlayerLifetimeLeaderboardCustomStats_core? customStatistics;

    public int GetGamesPlayed() => gamesPlayed;
    public int GetGamesWon() => gamesWon;
    public int GetGamesFinished() => gamesFinished;
    public int GetGamesAbandoned() => gamesAbandoned;
    public ILifetimeSingleValueData_core? GetBestRank() => bestRank;
    public ILifetimeSingleValueData_core? GetBestScore() => bestScore;
    public ILifetimeSingleValueData_core? GetBestLeague() => bestLeague;
    public PlayerLifetimeLeaderboardCustomStats_core? GetCustomStats() => customStatistics;

    public LifetimePlayerRankedStatistics_core GetCopy()
    {
        // Must come first: it copies the numbers but only the references to the records, which the
        // next line replaces with copies. Without that line, setting copy.bestRank.value from 5 to
        // 3 would change the original to 3 as well. The customStatistics object stays shared.
        var copy = (LifetimePlayerRankedStatistics_core)MemberwiseClone();
        (copy.bestRank, copy.bestScore, copy.bestLeague) = (bestRank?.GetCopy(), bestScore?.GetCopy(), bestLeague?.GetCopy());
        return copy;
    }
}

public class LifetimeSingleValueData_core : ILifetimeSingleValueData_core
{
    public int value;
    public string? seasonId;
    public long lastUpdateTimestamp;

    public int GetValue() => value;
    public string? GetSeasonId() => seasonId;
    public long GetLastUpdateTimestamp() => lastUpdateTimestamp;
    /// <summary>
    /// Enough for a full copy, since the fields are numbers and a string, which can't be changed in
    /// place.
    /// </summary>
    public LifetimeSingleValueData_core GetCopy() => (LifetimeSingleValueData_core)MemberwiseClone();
}

/// <summary>A game adds its own to this.</summary>
public class PlayerLifetimeLeaderboardCustomStats_core;
