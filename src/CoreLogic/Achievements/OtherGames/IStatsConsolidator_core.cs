namespace Movra.AchievementsAndStatistics;

/// <summary>Makes many changes into fewer.</summary>
public interface IStatsConsolidator_core
{
    void ConsolidateStats(List<IStatChange_core> changes);
}
