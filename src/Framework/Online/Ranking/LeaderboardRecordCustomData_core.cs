/*
 * Holds a player's decay and season statistics in classes with public fields, and shows them to
 * readers through interfaces that have getters only. LeaderboardRecordCustomData_core is the root
 * and refers to the other two, either of which may be missing. The getters read the fields anew at
 * each call and copy nothing, so a later write to a field is seen by whoever already holds the
 * interface.
 */
namespace Movra.Online.Data.Leaderboards;

/// <summary>What the server keeps with a player's place: how the season went so far.</summary>
public interface ILeaderboardCustomData_core
{
    IPlayerDecayData_core? PlayerDecayData { get; }
    IPlayerSeasonalStatistics_core? PlayerSeasonalStatistics { get; }
    void Print();
}

/// <summary>Scores of players who stay away melt.</summary>
public interface IPlayerDecayData_core
{
    int DecayCount { get; }
    long DecayTimestamp { get; }
    int TotalDecayCount { get; }
    int DecayWarningNotificationState { get; }
}

public interface IPlayerSeasonalStatistics_core
{
    int GamesPlayed { get; }
    int GamesWon { get; }
    int BestWinstreak { get; }
    int GamesFinished { get; }
    int GamesAbandoned { get; }
    int CurrentWinstreak { get; }
    CustomStatistics? CustomStatistics { get; }
}

/// <summary>
/// Implements the two properties explicitly: they can be reached only through
/// ILeaderboardCustomData_core, while code that holds the class itself uses the fields.
/// </summary>
public class LeaderboardRecordCustomData_core : ILeaderboardCustomData_core
{
    public PlayerDecayData? playerDecayData;
    public SeasonPlayerStatistics? seasonPlayerStatistics;

    /// <summary>
    /// Hands out the stored object itself, or null when there is none, so readers have to check
    /// before they ask for a count.
    /// </summary>
    IPlayerDecayData_core? ILeaderboardCustomData_core.PlayerDecayData => playerDecayData;
    IPlayerSeasonalStatistics_core? ILeaderboardCustomData_core.PlayerSeasonalStatistics => seasonPlayerStatistics;

    public void Print() { }
}

public class PlayerDecayData : IPlayerDecayData_core
{
    public int decayCount;
    public long decayTimestamp;
    public int totalDecayCount;
    public int decayWarningNotificationState;

    int IPlayerDecayData_core.DecayCount => decayCount;
    long IPlayerDecayData_core.DecayTimestamp => decayTimestamp;
    int IPlayerDecayData_core.TotalDecayCount => totalDecayCount;
    int IPlayerDecayData_core.DecayWarningNotificationState => decayWarningNotificationState;
}

public class SeasonPlayerStatistics : IPlayerSeasonalStatistics_core
{
    public int gamesPlayed;
    public int gamesWon;
    public int bestWinstreak;
    public int gamesFinished;
    public int gamesAbandoned;
    public int currentWinstreak;
    /// <summary>
    /// Null until somebody sets it, unlike the counts above, which start at 0.
    /// </summary>
    public CustomStatistics? customStatistics;

    int IPlayerSeasonalStatistics_core.GamesPlayed => gamesPlayed;
    int IPlayerSeasonalStatistics_core.GamesWon => gamesWon;
    int IPlayerSeasonalStatistics_core.BestWinstreak => bestWinstreak;
    int IPlayerSeasonalStatistics_core.GamesFinished => gamesFinished;
    int IPlayerSeasonalStatistics_core.GamesAbandoned => gamesAbandoned;
    int IPlayerSeasonalStatistics_core.CurrentWinstreak => currentWinstreak;
    CustomStatistics? IPlayerSeasonalStatistics_core.CustomStatistics => customStatistics;
}

/// <summary>A game adds its own to this.</summary>
public class CustomStatistics;
