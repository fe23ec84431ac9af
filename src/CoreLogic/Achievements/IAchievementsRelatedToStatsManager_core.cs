namespace Movra.AchievementsAndStatistics;

/// <summary>Knows which achievements a statistic unlocks, and when.</summary>
public interface IAchievementsRelatedToStatsManager_core
{
    List<int> GetAchievementsRelatedToStat(int statId);
    bool ShouldAchievementBeUnlocked(int achievementId, float statValue);
}
