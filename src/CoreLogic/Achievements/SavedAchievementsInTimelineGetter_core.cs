using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <summary>Reads what the last moves carry. It wants to know the game and its last move.</summary>
public sealed class SavedAchievementsInTimelineGetter_core : IAchievementsChecker_core
{
    public List<IAchievementUnlocked_core> GetUnlockedAchievements(params object?[] args) =>
        args is [GameModel_core model, PerformedActionData_core last]
            ? [.. LastMoves.Since(model, last)
                .SelectMany(element => element.PAD!.GetComponentsOfType<AchievementUnlockedComponent_core>())
                .Select(component => component.AchievementUnlocked.GetCopy())]
            : [];
}
