using Movra.Managers;

namespace Movra.Game;

/// <summary>The data asset that names the statistics.</summary>
public sealed class ScriptableStatisticsCollection
{
    public List<ScriptableStatistic> scriptableStatistics { get; init; } = [];
}

public sealed class ScriptableStatistic
{
    public int statID { get; init; } = -1;
    public string statKeyName { get; init; } = "";
    public ValueBaseType_core valueBaseType { get; init; }
    public StatVariabilityConditions statVariabilityConditions { get; init; }
}
