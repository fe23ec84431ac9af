namespace Movra.AchievementsAndStatistics;

/// <summary>A statistic that follows from others.</summary>
public interface IStatisticDependentOnOtherStatsistics_core
{
    /// <summary>The ids of the others.</summary>
    List<int> GetDependencies();

    /// <summary>By how much it changes when one of them does; 0 for not at all.</summary>
    float GetStaisticValueChange(float newValue, float delta);
}
