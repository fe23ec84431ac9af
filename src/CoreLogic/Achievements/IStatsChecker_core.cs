namespace Movra.AchievementsAndStatistics;

/// <summary>Finds which statistics have changed. What it needs to know for that is its own matter.</summary>
public interface IStatsChecker_core
{
    List<IStatChange_core> GetStatsChanges(params object?[] args);
}
