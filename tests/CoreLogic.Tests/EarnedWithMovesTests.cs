/*
 * Plays moves on a StepModel and checks that what they earn is stored in the moves and counted
 * from there once. AddComponents first attaches the earnings to a move; the methods that work from
 * components then read them back from a model, which may be a copy, and update the storage. The
 * small checkers decide what a move earns. The statistics manager also gets the achievements
 * manager, since a statistic can unlock an achievement. The last tests use the storage and the
 * cache alone.
 */
using Movra.AchievementsAndStatistics;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>Achievements and statistics that travel with the moves which earned them.</summary>
public sealed class EarnedWithMovesTests : IDisposable
{
    const int Steps = 1, Doubled = 2, Letter = 3, Walker = 7, Other = 1;

    /// <summary>Every move is a step of its player.</summary>
    sealed class StepCounter : StatsChecker_core
    {
        /// <summary>
        /// The step goes to the owner of the move and not to the local player, so moves of Other
        /// leave the tested total alone.
        /// </summary>
        protected override List<IStatChange_core> getStatsChanges(GameModelBase_core model, TimelineElement_core element, int localPlayerId) =>
            [new StatChange_core(Steps, element.PAD!.OwnerPlayerId, 1)];
    }

    /// <summary>Only moves with a name are worth something.</summary>
    sealed class Letters : StatsChecker_core
    {
        /// <summary>
        /// The gain is the length of the name, so "one" is worth 3 and "three" is worth 5; an empty
        /// name earns nothing.
        /// </summary>
        protected override List<IStatChange_core> getStatsChanges(GameModelBase_core model, TimelineElement_core move, int localPlayerId) =>
            move.PAD is StepPAD { Name.Length: > 0 and var letters } ? [new StatChange_core(Letter, StepModel.Player, letters)] : [];
    }

    sealed class Jump : AchievementChecker_core
    {
        protected override List<IAchievementUnlocked_core> getUnlockedAchievements(
            GameModelBase_core model, TimelineElement_core element, int localPlayerId) =>
            element.PAD is StepPAD { Name: "jump" } ? [new AchievementUnlocked_core(3, element.PAD.OwnerPlayerId)] : [];
    }

    sealed class Twice : IStatisticDependentOnOtherStatsistics_core
    {
        public List<int> GetDependencies() => [Steps];
        public float GetStaisticValueChange(float newValue, float delta) => 2 * delta;
    }

    readonly PlayerFiles _files = new();
    readonly SaveDataHandlerStatsStorage_core _values = new();
    readonly SaveDataHandlerAchievementsStorage_core _achieved = new();
    readonly List<int> _told = [];
    readonly LocalAchievementsManager_core _achievements;
    readonly LocalStatsManager_core _statistics;

    public EarnedWithMovesTests()
    {
        // Doubled unlocks Walker once it reaches 6, which takes three steps of the player at 2
        // each.
        _achievements = new(new Jump(), new SavedAchievementsInTimelineGetter_core(), _achieved,
            new AchievementsRelatedToStatsManager_core(new() { [Doubled] = [Walker] }, new() { [Walker] = 6 }));
        _achievements.OnAchievementUnlocked += state => _told.Add(state.achievementId);
        _statistics = new(new StepCounter(), new SavedStatsInTimelineGetter_core(), _values,
            new DependentStatsManager_core(new() { [Doubled] = new Twice() }), _achievements);
    }

    public void Dispose() => _files.Dispose();

    [Fact]
    public void Each_move_counts_once_for_who_made_it_however_often_it_can_still_be_undone()
    {
        var model = new StepModel([.. Enumerable.Range(0, 6).Select(step => new Step($"{step}", step == 4 ? Other : StepModel.Player))]);
        // The last number is the player's step total after the move. It stays at 4 when Other
        // jumps.
        foreach (var (name, owner, steps) in new[] { ("", 0, 1), ("jump", 0, 2), ("", 0, 3), ("", 0, 4), ("jump", Other, 4), ("", 0, 5) })
        {
            Assert.Equal(ActionStatus_core.Ok, model.Do(name, owner));
            var move = model.Timeline.GetLastDoneTimelineElement()!;
            _achievements.AddComponents(model, move, StepModel.Player);
            _statistics.AddComponents(model, move, StepModel.Player);
            // The second look finds the same move in a new copy and must add nothing.
            for (var look = 0; look < 2; look++)
            {
                // The game may have come as a copy from somebody else.
                var seen = (StepModel)model.GetCopy();
                seen.InitializeAfterLoadFromSave();
                _achievements.UnlockAchievementsBasedOnComponentsInGameModel(seen, seen.Timeline.GetLastDoneTimelineElement()!, StepModel.Player);
                _statistics.ChangeStatsBasedOnComponentsInGameModel(seen, seen.Timeline.GetLastDoneTimelineElement()!, StepModel.Player);
            }
            Assert.Equal((steps, 2 * steps), (_values.GetStatValue(Steps), _values.GetStatValue(Doubled)));
        }
        // The jump in the second move brings 3, and the third step lifts Doubled to 6 and brings
        // Walker. The jump made by Other is not reported.
        Assert.Equal([3, Walker], _told);
        Assert.Equal(IAchievementUnlockStateType_core.Unlocked, _achieved.GetAchievementState(Walker).state);
    }

    [Fact]
    public void What_replaces_an_undone_move_counts_and_nothing_counts_again_after_a_restart()
    {
        var model = new StepModel(new Step("a"), new Step("b"), new Step("c"));
        var statistics = Start();
        Do("one");
        Do("");
        // The undone move was worth nothing, and "three" takes its place in the timeline: 3 + 5 =
        // 8.
        model.UndoAction(StepModel.Player);
        Do("three");
        Assert.Equal(8, _values.GetStatValue(Letter));
        // A new manager on the same storage plays the part of a restart. It may add only the 3
        // letters of "two", giving 11.
        statistics = Start();
        Do("two");
        Assert.Equal(11, _values.GetStatValue(Letter));

        LocalStatsManager_core Start() => new(new Letters(), new SavedStatsInTimelineGetter_core(), _values);

        void Do(string name)
        {
            model.Do(name);
            var move = model.Timeline.GetLastDoneTimelineElement()!;
            statistics.AddComponents(model, move, StepModel.Player);
            statistics.ChangeStatsBasedOnComponentsInGameModel(model, move, StepModel.Player);
        }
    }

    [Fact]
    public void An_edited_statistic_is_worth_nothing()
    {
        _values.SaveStatValue(Steps, 0.5f);
        Assert.Equal(0.5f, _values.GetStatValue(Steps));
        // This writes the preference directly instead of through SaveStatValue; such a value reads
        // as 0 and not as 500.
        Preferences.SetFloat("S_1", 500);
        Assert.Equal(0, _values.GetStatValue(Steps));
    }

    [Fact]
    public void What_waits_to_be_sent_outlives_the_program()
    {
        new SaveDataHandlerStatsCache_core().Add([new StatChange_core(Steps, 0, 2.5f), new StatChange_core(Doubled, 9999, -1)]);
        // A new object stands for the next start, so the changes have to come from what was saved.
        var cache = new SaveDataHandlerStatsCache_core();
        Assert.Equal([(Steps, 0, 2.5f), (Doubled, 9999, -1)], cache.Get().Select(change => (change.statId, change.ownerId, change.deltaValue)));
        cache.Clear();
        Assert.Empty(new SaveDataHandlerStatsCache_core().Get());
        // Content that can't be read as changes counts as an empty cache and raises no error.
        File.WriteAllText(DataFolder.File("statsCache"), "no statistics");
        Assert.Empty(new SaveDataHandlerStatsCache_core().Get());
    }
}
