namespace Movra.AchievementsAndStatistics;

/// <summary>Finds what else changes with a statistic.</summary>
public interface IStatsDependentOnOtherStatsManager_core
{
    List<int> GetStatsDependentOnStat(int statId);
    List<IStatChange_core> GetDependendendStatChanges(IStatChange_core change, float newValue);
}
