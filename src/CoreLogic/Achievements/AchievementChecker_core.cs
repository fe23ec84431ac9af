using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <summary>Looks at a finished move. It wants to know the game, the move, and who the player is.</summary>
public abstract class AchievementChecker_core : IAchievementsChecker_core
{
    public List<IAchievementUnlocked_core> GetUnlockedAchievements(params object?[] args) =>
        args is [GameModelBase_core model, TimelineElement_core { PAD: not null, EAD: not null } element, int localPlayerId]
            ? getUnlockedAchievements(model, element, localPlayerId)
            : [];

    protected abstract List<IAchievementUnlocked_core> getUnlockedAchievements(
        GameModelBase_core model, TimelineElement_core element, int localPlayerId);
}
