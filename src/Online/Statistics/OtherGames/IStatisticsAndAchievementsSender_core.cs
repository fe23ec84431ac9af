using Movra.Logic;

namespace Movra.Online.Statistics;

/// <summary>For games that count in the player's own records, not with their moves.</summary>
public interface IStatisticsAndAchievementsSender_core
{
    bool AreAnyStatsToSend { get; }

    /// <summary>In a room only the master client sends. What was played on this device waits until it can be sent.</summary>
    void SendStatsWhenPossible(GameModelBase_core model, List<IStatToSend>? statsToSend);

    void TryToSendCachedStats();
}
