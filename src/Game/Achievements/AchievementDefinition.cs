using Movra.Managers;

namespace Movra.Game;

public sealed class AchievementDefinition : Achievement_core
{
    readonly ScriptableAchievement scriptableAchievement;

    public AchievementDefinition(ScriptableAchievement entry)
    {
        scriptableAchievement = entry;
        (achievementID, achievementKeyName, isStatBased) = (entry.iD, entry.iDKeyName, entry.basedOnStat);
        if (isStatBased)
            (relatedStatKeyName, upperStatTreshold) = (entry.statKeyName, entry.upperTresholdValue);
    }

    public override bool RefreshAchievementStatus(PlayerStatisticsAndAchievementsManager_core manager)
    {
        if (achievementStatus != AchievementStatusType.Locked
            || !manager.AchievementsController.IsAchievementUnlockedInData(achievementKeyName)
            || isStatBased && !IsStatisticReached(manager.StatisticsController))
            return false;
        achievementStatus = AchievementStatusType.Unlocked;
        return true;
    }

    public override string GetUnlockedSprite() => scriptableAchievement.achievementUnlockedSprite;
    public override string GetLockedSprite() => scriptableAchievement.achievementLockedSprite;
}
