using Movra.Logic;

namespace Movra.AchievementsAndStatistics;

/// <summary>Keeps statistics in the preferences, each with a digest. An edited one is 0.</summary>
public sealed class SaveDataHandlerStatsStorage_core : IStatsStorage_core
{
    const string statFormat = "S_{0}", checkSuffix = "_Check";

    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    public float GetStatValue(int statId)
    {
        var key = string.Format(statFormat, statId);
        var value = SaveDataHandler_core.GetFloat(key);
        return Prefs.IsGuarded(key, value, checkSuffix) ? value : 0;
    }

    public void SaveStatValue(int statId, float value) => Prefs.SaveGuarded(string.Format(statFormat, statId), value, checkSuffix);
}
