/*
 * These contracts carry statistics and achievements between checkers, managers and storage. A
 * change holds a delta and its owner, while a value holds the resulting total and no owner. An
 * unlock is an event with an owner; an unlock state is what storage reports for an id.
 */
namespace Movra.AchievementsAndStatistics;

public enum IAchievementUnlockStateType_core { Invalid = 0, Unlocked = 1, Locked = 2 }

public interface IStatChange_core
{
    int statId { get; }

    /// <summary>The player's id in the game; -1 and 9999 are the game itself.</summary>
    int ownerId { get; }
    float deltaValue { get; }
    IStatChange_core GetCopy();
}

public interface IAchievementUnlocked_core
{
    int achievementId { get; }
    int ownerId { get; }
    IAchievementUnlocked_core GetCopy();
}

public interface IStatValue_core
{
    int id { get; }
    float value { get; }
}

public interface IAchievementUnlockState_core
{
    int achievementId { get; }
    IAchievementUnlockStateType_core state { get; }
    long unlockDate { get; }
}
