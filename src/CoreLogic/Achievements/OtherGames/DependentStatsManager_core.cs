/*
 * Finds the statistics that depend on a changed one by searching the registered entries, then asks
 * each for its own delta. The dependent change keeps the owner of its cause. A delta of 0 is
 * dropped, which lets a caller that follows the chain come to an end.
 */
namespace Movra.AchievementsAndStatistics;

/// <summary>Asks each statistic that follows from others.</summary>
public sealed class DependentStatsManager_core(Dictionary<int, IStatisticDependentOnOtherStatsistics_core> dependentStats)
    : IStatsDependentOnOtherStatsManager_core
{
    /// <summary>
    /// A copy, so entries added to the caller's dictionary later have no effect here.
    /// </summary>
    readonly Dictionary<int, IStatisticDependentOnOtherStatsistics_core> _dependentStats = new(dependentStats);

    public List<int> GetStatsDependentOnStat(int statId) =>
        [.. _dependentStats.Where(entry => entry.Value.GetDependencies().Contains(statId)).Select(entry => entry.Key)];

    public List<IStatChange_core> GetDependendendStatChanges(IStatChange_core change, float newValue) =>
        [.. GetStatsDependentOnStat(change.statId)
            .Select(id => new StatChange_core(id, change.ownerId, _dependentStats[id].GetStaisticValueChange(newValue, change.deltaValue)))
            .Where(dependent => dependent.deltaValue != 0)];
}
