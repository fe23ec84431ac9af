/*
 * Plain holders for season data: the span of a season, its points economy, and its league and
 * statistic definitions. LeaderboardDataProvider_core.Read fills SeasonData and LifetimeStatsProxy
 * by matching JSON properties to the public fields by name, so a renamed field would stay at its
 * default without an error.
 */
using Movra.Online.Data.Leaderboards;

namespace Movra.Online.Nakama;

// What the server stores and answers about seasons.

/// <summary>Its times are milliseconds since 1970.</summary>
public class SeasonData
{
    /// <summary>
    /// Compared with a controller's leaderboard id to find the controller that already exists for
    /// this season.
    /// </summary>
    public string? seasonId;
    public string? seasonNameLKey;
    /// <summary>
    /// Past seasons are sorted by this, the largest first.
    /// </summary>
    public long startTimestamp;
    public long endTimestamp;
}

public class SeasonPointsEconomy
{
    public PointsEconomyDefinition? currentSeasonPointsEconomyDefinition;
    public int currentNumberOfPlayers;
    public long currentPointsOwnedByPlayers;
}

public class PointsEconomyDefinition : ISeasonBasicEconomyInfo_core
{
    public int minEloScore;
    public int startEloScore;
    public int minEloScoreToBeDecayed;
    public int targetAveragePointsPerPlayer;
    public PoolPointsDistributionDefinition? pointsDistributionDefinition;

    public int GetMinEloScore() => minEloScore;
    public int GetStartEloScore() => startEloScore;
    public int GetMinEloScoreToBeDecayed() => minEloScoreToBeDecayed;
}

public class PoolPointsDistributionDefinition
{
    public int maxScoreTierForAdditionalDistribution;
    public int minScoreTierForAdditionalDistribution;
    public int maxAdditionalPointsDistribution;
    public BasePointDistributionTier[]? basePointDistributionTiers;
}

public class BasePointDistributionTier
{
    public int averagePointPerPlayer;
    public int basePointsDistributionValue;
}

public class SeasonLeaderboardMetadata_core
{
    /// <summary>
    /// JSON property names are text, so the serializer turns a key such as "3" into the number 3; a
    /// key that isn't a number makes the reading fail.
    /// </summary>
    public Dictionary<int, LeagueDefinition_core>? leagueDefinitions;
    public Dictionary<string, StatisticDefinition_core>? statisticDefinitions;
    public LeagueMinScoreMap_core? leagueMinScoreMap;
}

public class StatisticDefinition_core
{
    public StatOperationType type;
    public StatTrackingRange target;
}

/// <summary>
/// Zero is Invalid, so a type missing from the JSON doesn't pass for a real operation. The numbers
/// may stand in stored data, so keep them when adding a value.
/// </summary>
public enum StatOperationType { Invalid = 0, BestMax = 1, BestMin = 2, Average = 3, MostPopular = 4, Increment = 5 }
public enum StatTrackingRange { Invalid = 0, Personal = 1, Global = 2, PersonalLifetime = 4 }

public class LeagueMinScoreMap_core
{
    public LeagueMinScore_core[]? minScoreMap;
}

public class LeagueMinScore_core
{
    public int minScore;
    public int bitmaskId;
}

/// <summary>
/// The JSON has the statistics one level down, under this field's name. LeaderboardSystem_core
/// unwraps them and caches null when they are missing.
/// </summary>
public class LifetimeStatsProxy
{
    public LifetimePlayerRankedStatistics_core? lifetimePlayerRankedStatistics;
}
