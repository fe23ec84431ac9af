using System.Security.Cryptography;
using System.Text;
using Movra.Platform;

namespace Movra.Logic;

// Counters and unlock marks stand in the store with a digest that tells when somebody has edited them.
public sealed partial class GlobalPrefs_core
{
    const string CheckSuffix = "Check";
    const string DateSuffix = "_DATE";

    public static bool areAchivementsCounterOnCurrentPlatformSecured => false;

    public int getValueOfAchievementCounter(string counterKey) => Math.Max(0, getInt(counterKey, 0));

    public void increaseAchievementCounterByValue(int value, string counterKey) =>
        SaveGuarded(counterKey, getValueOfAchievementCounter(counterKey) + value);

    public void SaveGuarded(string key, int value)
    {
        saveInt(key, value);
        saveString(key + CheckSuffix, GetHash($"{key}{value}", isAchievement: true));
    }

    public void SaveGuarded(string key, float value, string checkSuffix = CheckSuffix)
    {
        saveFloat(key, value);
        saveString(key + checkSuffix, GetHash(FormattableString.Invariant($"{key}{value}"), isAchievement: true));
    }

    /// <summary>Whether a number from the store is the one that the program wrote.</summary>
    public bool IsGuarded(string key, float value, string checkSuffix = CheckSuffix) =>
        VerifyHash(FormattableString.Invariant($"{key}{value}"), getString(key + checkSuffix, ""), isAchievement: true);

    /// <inheritdoc cref="IsGuarded(string, float, string)"/>
    public bool IsGuarded(string key, int value) => VerifyHash($"{key}{value}", getString(key + CheckSuffix, ""), isAchievement: true);

    public void UnlockAchievement(string achievementId) => SaveAchievement(achievementId, GlobalConsts_core.NowTimeInMilliseconds);

    /// <param name="unlockTime">-1 for one that is still locked.</param>
    public void SaveAchievement(string achievementId, long unlockTime)
    {
        saveString(achievementId, GetHash(achievementId, isAchievement: true));
        saveString(achievementId + DateSuffix, $"{unlockTime}");
    }

    public bool IsAchievementUnlocked(string achievementId) =>
        VerifyHash(achievementId, getString(achievementId, ""), isAchievement: true);

    /// <summary>-1 for one that was never unlocked.</summary>
    public long GetAchievementUnlockTime(string achievementId) => getLong(achievementId + DateSuffix, -1);

    /// <summary>The digest of an achievement's record, or of a statistic's, which counts on this device only.</summary>
    public string GetHash(string input, bool isAchievement)
    {
        var text = isAchievement
            ? BuildSettings.Get("AchievementMixStart") + input + BuildSettings.Get("AchievementMixEnd")
            : input + Device.UniqueId + BuildSettings.Get("StatisticMixEnd");
        return Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
    }

    public bool VerifyHash(string input, string digest, bool isAchievement) =>
        GetHash(input, isAchievement).Equals(digest, StringComparison.OrdinalIgnoreCase);
}
