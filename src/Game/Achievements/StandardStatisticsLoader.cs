using Movra.Managers;
using Movra.Platform;

namespace Movra.Game;

public sealed class StandardStatisticsLoader : IStatisticsLoader
{
    const string statsPath = "Scriptables/Statistics/";
    const string statisticsCollectionName = "StatisticsCollection";

    public List<StatisticStruct> GetStatisticStructs() =>
        [.. (Assets.Load<ScriptableStatisticsCollection>(statsPath + statisticsCollectionName)?.scriptableStatistics ?? [])
            .Select(entry => new StatisticStruct(entry.statID, entry.statKeyName, entry.valueBaseType, entry.statVariabilityConditions))];
}
