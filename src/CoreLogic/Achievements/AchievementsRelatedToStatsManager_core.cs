/*
 * Answers from two tables, copied when it is made, which achievements hang on a statistic and
 * whether a value reaches their threshold.
 */
namespace Movra.AchievementsAndStatistics;

/// <summary>Unlocks achievements from a threshold on.</summary>
public sealed class AchievementsRelatedToStatsManager_core(Dictionary<int, List<int>> achievementsOfStats, Dictionary<int, float> thresholds)
    : IAchievementsRelatedToStatsManager_core
{
    /// <summary>
    /// The inner lists are copied too, so later changes by the caller don't get in.
    /// </summary>
    readonly Dictionary<int, List<int>> _achievementsOfStats = achievementsOfStats.ToDictionary(entry => entry.Key, entry => entry.Value.ToList());
    readonly Dictionary<int, float> _thresholds = new(thresholds);

    public List<int> GetAchievementsRelatedToStat(int statId) => [.. _achievementsOfStats.GetValueOrDefault(statId) ?? []];

    /// <summary>
    /// Reaching the threshold exactly is enough; without a threshold it is never unlocked.
    /// </summary>
    public bool ShouldAchievementBeUnlocked(int achievementId, float statValue) =>
        _thresholds.TryGetValue(achievementId, out var threshold) && statValue >= threshold;
}
