namespace Movra.AchievementsAndStatistics;

/// <summary>Keeps changes until they have been sent.</summary>
public interface IStatsCache_core
{
    void Add(List<IStatChange_core>? changes);
    List<IStatChange_core> Get();
    void Clear();
}
