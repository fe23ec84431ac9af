namespace Movra.Managers;

public enum AchievementStatusType { Invalid = 0, Unlocked = 1, Locked = 2 }

/// <summary>One achievement as the game defines it, and whether the player has it.</summary>
public abstract class Achievement_core
{
    const string achievementTitleLocalizationFormat = "LKey_Achievement Title {0:00}";
    const string achievementDescriptionLocalizationFormat = "LKey_Achievement Description {0:00}";

    public int achievementID { get; protected init; }
    public string achievementKeyName { get; protected init; } = "";

    /// <summary>Whether a statistic unlocks it on reaching a value, and which.</summary>
    public bool isStatBased { get; protected init; }
    public string relatedStatKeyName { get; protected init; } = "";
    public float upperStatTreshold { get; protected init; } = -1;

    // What the records said when they were last looked at.
    public AchievementStatusType achievementStatus { get; protected set; }
    public long unlockDate { get; private set; } = AchievementController_core.NoDate;

    public virtual string GetLocalizedTitle() => LanguageManager.GetLocalized(string.Format(achievementTitleLocalizationFormat, achievementID));

    public virtual string GetLocalizedDescription() =>
        LanguageManager.GetLocalized(string.Format(achievementDescriptionLocalizationFormat, achievementID));

    public virtual void UpdateUnlockDateAndTime(AchievementController_core records)
    {
        unlockDate = records.GetAchievementUnlockDate(achievementKeyName);
        achievementStatus = unlockDate == AchievementController_core.NoDate ? AchievementStatusType.Locked : AchievementStatusType.Unlocked;
    }

    public bool IsStatisticReached(StatisticsController_core statistics) =>
        statistics.HasStatReachedCertainValue(relatedStatKeyName, upperStatTreshold, statistics.GetStatBaseValueType(relatedStatKeyName),
            EvaluatingCondition.EqualOrHigher) == PlayerStatisticsAndAchievementsManager_core.ConditionCheckResult.ConditionsFullfiled;

    /// <summary>Returns whether the player has it since the last look.</summary>
    public abstract bool RefreshAchievementStatus(PlayerStatisticsAndAchievementsManager_core manager);

    /// <summary>The path of its picture.</summary>
    public abstract string? GetUnlockedSprite();
    public abstract string? GetLockedSprite();
}
