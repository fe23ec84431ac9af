/*
 * Looks up achievements by id, key or statistic, while derived classes read and write the records.
 * Unlocking by id resolves the key first and then takes the same path as unlocking by key. The
 * achievement objects only cache a status and date, which the refresh methods copy from the
 * records. The manager listens to OnAchievementUnlocked to pass an unlock on.
 */
using Movra.Logic;

namespace Movra.Managers;

/// <summary>Finds achievements and unlocks them. How they are recorded is the game's own matter.</summary>
public abstract class AchievementController_core(PlayerStatisticsAndAchievementsManager_core manager)
{
    /// <summary>When a locked achievement was unlocked.</summary>
    public const long NoDate = -1;

    /// <summary>
    /// Taken once on construction, so the manager must have its list before it creates the
    /// controller.
    /// </summary>
    protected readonly IReadOnlyList<Achievement_core> achievementsList = manager.AchievementsList;

    /// <summary>Tells the key of an achievement that was locked until now.</summary>
    public event Action<string>? OnAchievementUnlocked;

    /// <summary>In milliseconds since 1970, or <see cref="NoDate"/>.</summary>
    public abstract long GetAchievementUnlockDate(string key);

    public abstract bool IsAchievementUnlockedInData(string key);

    public abstract void UnlockAchievementWithKeyName(string key);

    public abstract void ResetAllAchievements(bool resetCheck);

    /// <summary>Writes the record and tells nobody.</summary>
    public abstract bool SetAchievement(string key, bool unlocked, long unlockDate);

    /// <summary>
    /// Copies dates and statuses only; unlike GetRefreshedAchievementList, it doesn't run
    /// RefreshAchievementStatus.
    /// </summary>
    public virtual void RefreshUnlockDatesAndStatusesOfAchievements()
    {
        foreach (var achievement in achievementsList)
            achievement.UpdateUnlockDateAndTime(this);
    }

    public virtual bool DoesAchievementWithIDExists(int id) => achievementsList.Any(achievement => achievement.achievementID == id);

    public virtual bool DoesAchievementWithKeyExists(string key) => GetAchievementByKeyName(key) != null;

    /// <summary>Empty when there is none.</summary>
    public virtual string GetAchievementKeyName(int id)
    {
        var achievement = achievementsList.FirstOrDefault(achievement => achievement.achievementID == id);
        if (achievement == null)
            DebugLogger_core.LogWarning("Achievement with given ID does not exists!");
        return achievement?.achievementKeyName ?? "";
    }

    public virtual IReadOnlyList<Achievement_core> GetRefreshedAchievementList()
    {
        foreach (var achievement in achievementsList)
        {
            achievement.RefreshAchievementStatus(manager);
            // Runs last, so the status that remains is the one that follows from the recorded
            // date.
            achievement.UpdateUnlockDateAndTime(this);
        }
        return achievementsList;
    }

    public virtual List<Achievement_core> GetAchievementsBasedOnStatName(string statKey) =>
        [.. achievementsList.Where(achievement => achievement.isStatBased && achievement.relatedStatKeyName == statKey)];

    public virtual Achievement_core? GetAchievementByKeyName(string key) =>
        achievementsList.FirstOrDefault(achievement => achievement.achievementKeyName == key);

    public virtual void UnlockAchievementWithID(int id)
    {
        // An unknown id yields an empty key: a warning is logged and nothing is unlocked.
        if (GetAchievementKeyName(id) is { Length: > 0 } key)
            UnlockAchievementWithKeyName(key);
    }

    /// <summary>
    /// To be called after the record is written: the manager's handler reads the date again, and
    /// without one the achievement would still count as Locked.
    /// </summary>
    protected void invokeUnlockAchievementWithKeyName(string key) => OnAchievementUnlocked?.Invoke(key);
}
