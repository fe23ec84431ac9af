/*
 * Reads an achievement's state by its id and stores a given one.
 */
namespace Movra.AchievementsAndStatistics;

public interface IAchievementStorage_core
{
    IAchievementUnlockState_core GetAchievementState(int achievementId);
    void SetAchievementState(IAchievementUnlockState_core? state);
}
