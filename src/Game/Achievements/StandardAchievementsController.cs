using Movra.Logic;
using Movra.Managers;

namespace Movra.Game;

/// <summary>Keeps achievements in the preferences, each with a digest.</summary>
public sealed class StandardAchievementsController(PlayerStatisticsAndAchievementsManager_core manager) : AchievementController_core(manager)
{
    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    public override long GetAchievementUnlockDate(string key) => Prefs.GetAchievementUnlockTime(key);

    public override bool IsAchievementUnlockedInData(string key) =>
        Prefs.IsAchievementUnlocked(key) && GetAchievementUnlockDate(key) != NoDate;

    public override void UnlockAchievementWithKeyName(string key)
    {
        if (!IsKnown(key))
            return;
        if (IsAchievementUnlockedInData(key))
        {
            DebugLogger_core.LogWarning("Achievement already unlocked!");
            return;
        }
        Prefs.UnlockAchievement(key);
        invokeUnlockAchievementWithKeyName(key);
    }

    public override bool SetAchievement(string key, bool unlocked, long unlockDate)
    {
        if (!IsKnown(key))
            return false;
        Prefs.SaveAchievement(key, unlocked ? unlockDate : NoDate);
        return true;
    }

    /// <summary>What was achieved goes with all other preferences only.</summary>
    public override void ResetAllAchievements(bool resetCheck) { }

    bool IsKnown(string key)
    {
        var isKnown = DoesAchievementWithKeyExists(key);
        if (!isKnown)
            DebugLogger_core.LogWarning("Achievement does not exist!");
        return isKnown;
    }
}
