/*
 * Holds the plain values that describe changed statistics and unlocked achievements. The two
 * changes are classes with a GetCopy that builds a new object from the same values, while the two
 * states are records.
 */
using Movra.Platform;

namespace Movra.AchievementsAndStatistics;

/// <summary>By how much a statistic changes for a player, or for the game itself.</summary>
public sealed class StatChange_core(int statId, int ownerId, float deltaValue) : IStatChange_core
{
    [Saved] public int statId { get; private set; } = statId;
    [Saved] public int ownerId { get; private set; } = ownerId;
    [Saved] public float deltaValue { get; private set; } = deltaValue;

    public IStatChange_core GetCopy() => new StatChange_core(statId, ownerId, deltaValue);
}

/// <summary>
/// Compared by reference, so a copy doesn't equal the one it was made from.
/// </summary>
public sealed class AchievementUnlocked_core(int achievementId, int ownerId) : IAchievementUnlocked_core
{
    [Saved] public int achievementId { get; private set; } = achievementId;
    [Saved] public int ownerId { get; private set; } = ownerId;

    public IAchievementUnlocked_core GetCopy() => new AchievementUnlocked_core(achievementId, ownerId);
}

/// <summary>
/// A record, so two with the same id and value are equal.
/// </summary>
public sealed record StatValue_core(int id, float value) : IStatValue_core;

/// <param name="unlockDate">In milliseconds since 1970, -1 for none.</param>
public sealed record AchievementState_core(int achievementId, IAchievementUnlockStateType_core state, long unlockDate) : IAchievementUnlockState_core;
