using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <summary>Gives the player on this device what the moves have earned.</summary>
public interface ILocalAchievementsManager_core
{
    event Action<IAchievementUnlockState_core>? OnAchievementUnlocked;

    void AddComponents(GameModel_core model, TimelineElement_core doneElement, int localPlayerId);
    void UnlockAchievementsBasedOnComponentsInGameModel(GameModel_core model, TimelineElement_core doneElement, int localPlayerId);
}
