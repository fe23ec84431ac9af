/*
 * Checks the untyped arguments for subclasses, so that getStatsChanges gets a model, an element
 * with both its actions and a player id, in this order. Anything else, such as a null or a missing
 * argument, gives an empty list.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <inheritdoc cref="AchievementChecker_core"/>
public abstract class StatsChecker_core : IStatsChecker_core
{
    public List<IStatChange_core> GetStatsChanges(params object?[] args) =>
        args is [GameModelBase_core model, TimelineElement_core { PAD: not null, EAD: not null } element, int localPlayerId]
            ? getStatsChanges(model, element, localPlayerId)
            : [];

    protected abstract List<IStatChange_core> getStatsChanges(GameModelBase_core model, TimelineElement_core element, int localPlayerId);
}
