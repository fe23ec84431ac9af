/*
 * Stores the unlock time of each achievement under a key made from its id, such as A_7 for 7.
 * Locked is worked out on reading and not stored as such: it is the answer when the preferences
 * don't report the key as unlocked.
 */
using Movra.Logic;

namespace Movra.AchievementsAndStatistics;

/// <summary>Keeps achievements in the preferences, each with a digest.</summary>
public sealed class SaveDataHandlerAchievementsStorage_core : IAchievementStorage_core
{
    const string achievFormat = "A_{0}";
    const long invalidDate = -1;

    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    public IAchievementUnlockState_core GetAchievementState(int achievementId)
    {
        var key = string.Format(achievFormat, achievementId);
        // The date alone decides the state below: -1 stands for locked, so a stored time of -1
        // would read as locked too.
        var date = Prefs.IsAchievementUnlocked(key) ? Prefs.GetAchievementUnlockTime(key) : invalidDate;
        return new AchievementState_core(
            achievementId, date == invalidDate ? IAchievementUnlockStateType_core.Locked : IAchievementUnlockStateType_core.Unlocked, date);
    }

    public void SetAchievementState(IAchievementUnlockState_core? state)
    {
        if (state != null)
            Prefs.SaveAchievement(string.Format(achievFormat, state.achievementId), state.unlockDate);
    }
}
