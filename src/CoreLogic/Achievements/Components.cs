using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.AchievementsAndStatistics;

// What a move earned is attached to it, and travels with it to other players and into saves.

public sealed class AchievementUnlockedComponent_core(IAchievementUnlocked_core unlocked) : AchievementOrStatChanged_core
{
    [Saved] public IAchievementUnlocked_core AchievementUnlocked { get; private set; } = unlocked.GetCopy();

    public override Component_core GetCopy() => new AchievementUnlockedComponent_core(AchievementUnlocked);
}

public sealed class StatisticsChangeComponent_core(IStatChange_core change) : AchievementOrStatChanged_core
{
    [Saved] public IStatChange_core StatChange { get; private set; } = change.GetCopy();

    public override Component_core GetCopy() => new StatisticsChangeComponent_core(StatChange);
}
