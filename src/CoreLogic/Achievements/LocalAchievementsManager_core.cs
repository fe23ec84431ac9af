/*
 * Turns finished moves and new statistic values into unlocked achievements for the local player.
 * AddComponents writes what the checker finds onto the move's performed action.
 * UnlockAchievementsBasedOnComponentsInGameModel asks the getter with that action and keeps what
 * belongs to the local player or to the game. This path, direct requests by id and new statistic
 * values all end in Unlock, which stores the new ones and raises the event.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <summary>Attaches achievements to the moves that earned them, and unlocks those that moves carry or statistics reach.</summary>
public sealed class LocalAchievementsManager_core(
    IAchievementsChecker_core checker, IAchievementsChecker_core getter, IAchievementStorage_core storage,
    IAchievementsRelatedToStatsManager_core relatedToStats) : ILocalAchievementsManager_core, IAchievementUnlocker_core, IStatsReceiver_core
{
    public event Action<IAchievementUnlockState_core>? OnAchievementUnlocked;

    public void AddComponents(GameModel_core model, TimelineElement_core doneElement, int localPlayerId) =>
        model.AddStatOrAchievementComponentToPAD(doneElement.PAD, checker.GetUnlockedAchievements(model, doneElement, localPlayerId)
            .ConvertAll(Component_core (unlocked) => new AchievementUnlockedComponent_core(unlocked)));

    public void UnlockAchievementsBasedOnComponentsInGameModel(GameModel_core model, TimelineElement_core doneElement, int localPlayerId) =>
        Unlock(getter.GetUnlockedAchievements(model, doneElement.PAD)
            .Where(unlocked => Owner.IsMine(unlocked.ownerId, localPlayerId)).Select(unlocked => unlocked.achievementId));

    public void UnlockAchievement(int id) => Unlock([id]);

    public void ReceiveNewStatValues(List<IStatValue_core> values) =>
        Unlock(values.SelectMany(value => relatedToStats.GetAchievementsRelatedToStat(value.id)
            .Where(achievement => relatedToStats.ShouldAchievementBeUnlocked(achievement, value.value))));

    /// <summary>All at the same time, and only then is anybody told.</summary>
    void Unlock(IEnumerable<int> achievements)
    {
        var now = GlobalConsts_core.NowTimeInMilliseconds;
        // ToList runs the query here, while storage still holds the old states; a lazy query would
        // check them during the storing. Distinct keeps a repeated id from being announced twice:
        // 5, 5 and 7, with 7 already unlocked, leave only 5.
        var unlocked = achievements.Distinct()
            .Where(id => storage.GetAchievementState(id).state != IAchievementUnlockStateType_core.Unlocked)
            .Select(id => new AchievementState_core(id, IAchievementUnlockStateType_core.Unlocked, now)).ToList();
        unlocked.ForEach(storage.SetAchievementState);
        unlocked.ForEach(state => OnAchievementUnlocked?.Invoke(state));
    }
}
