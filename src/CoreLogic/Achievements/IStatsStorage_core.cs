/*
 * Reads and overwrites one total per statistic id; the caller does the adding.
 */
namespace Movra.AchievementsAndStatistics;

public interface IStatsStorage_core
{
    float GetStatValue(int statId);
    void SaveStatValue(int statId, float value);
}
