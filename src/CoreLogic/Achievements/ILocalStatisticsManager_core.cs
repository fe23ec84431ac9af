using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <summary>Counts the moves of the player on this device.</summary>
public interface ILocalStatisticsManager_core
{
    void AddComponents(GameModel_core model, TimelineElement_core doneElement, int localPlayerId);
    void ChangeStatsBasedOnComponentsInGameModel(GameModel_core model, TimelineElement_core lastDoneElement, int localPlayerId);
}
