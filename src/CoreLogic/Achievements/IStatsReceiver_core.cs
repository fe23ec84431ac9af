namespace Movra.AchievementsAndStatistics;

/// <summary>Hears the new values of statistics.</summary>
public interface IStatsReceiver_core
{
    void ReceiveNewStatValues(List<IStatValue_core> values);
}
