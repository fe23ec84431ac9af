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

    public void increaseAchievementCounterByValue(int value, string counterKey)
    {
        var sum = getValueOfAchievementCounter(counterKey) + value;
        saveInt(counterKey, sum);
        saveString(counterKey + CheckSuffix, GetHash($"{counterKey}{sum}", isAchievement: true));
    }

    public void UnlockAchievement(string achievementId)
    {
        saveString(achievementId, GetHash(achievementId, isAchievement: true));
        saveString(achievementId + DateSuffix, $"{GlobalConsts_core.NowTimeInMilliseconds}");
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
