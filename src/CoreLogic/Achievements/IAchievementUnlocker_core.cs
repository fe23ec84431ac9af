namespace Movra.AchievementsAndStatistics;

/// <summary>For what is achieved without a move.</summary>
public interface IAchievementUnlocker_core
{
    void UnlockAchievement(int id);
}
