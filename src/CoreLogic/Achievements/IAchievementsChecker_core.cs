namespace Movra.AchievementsAndStatistics;

/// <summary>Finds what was achieved. What it needs to know for that is its own matter.</summary>
public interface IAchievementsChecker_core
{
    List<IAchievementUnlocked_core> GetUnlockedAchievements(params object?[] args);
}
