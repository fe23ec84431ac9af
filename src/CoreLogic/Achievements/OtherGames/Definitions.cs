namespace Movra.AchievementsAndStatistics;

// The data assets in which a game can name what it counts with its moves.

public enum StatisticType_core { Invalid = 0, AchievementStat = 1, ServerStat = 2 }

public sealed record AchievementDefinition_core(int id, string description);

/// <param name="serverKey">What the server calls it, if it counts it.</param>
public sealed record StatDefinition_core(int id, string description, StatisticType_core statisticType, string serverKey = "");

public sealed record AchievementsDefinitionsCollection_core(List<AchievementDefinition_core> definitions);
public sealed record StatDefinitionsCollection_core(List<StatDefinition_core> definitions);
