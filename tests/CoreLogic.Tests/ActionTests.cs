/*
 * Plays short timelines of Step elements through StepModel and checks which actions are accepted,
 * what runs along with them and what stays expected. A test builds the model, sends actions with
 * Do or PerformAction and compares the status. It then reads Done and Expected, which join step
 * names with spaces, or Performed, which lists the steps that ran. Player 0 is the default owner,
 * and 9999 acts as the system.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class ActionTests
{
    const AutomationType_core Automatic = AutomationType_core.StaticAutomatic;
    const AutomationType_core ByReference = AutomationType_core.DynamicAutomatic;

    [Fact]
    public void One_action_brings_all_automatic_ones_that_follow()
    {
        // The effect of a puts b and c in front of d while a is being performed. Both are
        // automatic, so a single Do runs all three and stops at d, which waits for its player.
        var model = new StepModel(
            new Step("a")
            {
                Effect = m => m.Timeline.AddListOfEAD([new Step("b", automation: Automatic), new Step("c", automation: Automatic)]),
            },
            new Step("d"));

        Assert.Equal(ActionStatus_core.Ok, model.Do("a"));

        Assert.Equal(["a", "b", "c"], model.Performed);
        Assert.Equal("d", model.Expected);
        Assert.Equal("a b c", string.Join(" ", model.AllLastDoneTimelineElements.Select(element => ((Step)element.EAD!).Name)));
        Assert.Equal([true, false, false], model.Timeline.DoneActions.Select(element => element.WasDoneManually));
        Assert.Null(model.Timeline.CurrentAction);

        model.Do("d");
        Assert.Single(model.AllLastDoneTimelineElements);
    }

    [Fact]
    public void Refusals_change_nothing()
    {
        // Step a can't be skipped and b belongs to player 1, so the calls below can be turned down
        // for their name, owner, kind or skip state.
        var model = new StepModel(new Step("a") { Skip = SkipStateType_core.CanNotBeSkipped }, new Step("b", owner: 1));

        Assert.Equal(ActionStatus_core.InvalidEnumValue, model.Do("illegal"));
        Assert.Equal(ActionStatus_core.ActionNotExpected, model.Do(owner: 1));
        Assert.Equal(ActionStatus_core.ActionNotExpected, model.PerformAction(new TutorialDummyPAD_core(0)));
        Assert.Equal(ActionStatus_core.ActionCannotBeSkipped, model.PerformAction(new SkipPAD_Core(0)));
        Assert.Equal(ActionStatus_core.NoCurrentActionOnTimeline, model.PerformAction(new SkipPAD_Core(1)));
        Assert.Equal(ActionStatus_core.ActionNotExpected, model.PerformAction(new CancelPAD_Core(0)));
        Assert.Equal("a b", model.Expected);
        Assert.Equal("", model.Done);
    }

    [Fact]
    public void A_cancel_with_nothing_expected_is_refused()
    {
        var model = new StepModel(NewTutorial());
        Assert.Equal(ActionStatus_core.NoCurrentActionOnTimeline, model.PerformAction(new CancelPAD_Core(0)));
        Assert.Equal("", model.Done);
    }

    [Fact]
    public void Without_legal_checks_any_action_answers_the_current_element()
    {
        var model = new StepModel(new Step("a"));
        model.SetSafetyLevel(GameModelSafetyLevel_core.DisableLegalChecks);
        // The wrong name passes, yet Done shows a, because it lists the element that was answered.
        // The second Do still fails, as nothing is left to answer.
        Assert.Equal(ActionStatus_core.Ok, model.Do("illegal"));
        Assert.Equal(ActionStatus_core.NoCurrentActionOnTimeline, model.Do());
        Assert.Equal("a", model.Done);
    }

    [Fact]
    public void A_refusal_while_performing_still_closes_the_element_and_ends_the_move()
    {
        // The status from performing a goes back to the caller, but a counts as done. The
        // automatic b would otherwise follow at once; here it stays expected because the move has
        // ended.
        var model = new StepModel(new Step("a") { Answer = ActionStatus_core.NullValue }, new Step("b", automation: Automatic));
        Assert.Equal(ActionStatus_core.NullValue, model.Do());
        Assert.Equal("a", model.Done);
        Assert.Equal("b", model.Expected);
    }

    [Fact]
    public void A_skip_reaches_everything_that_refers_to_the_skipped_element()
    {
        // The first action of a list gets the last id.
        var model = new StepModel(
            new Step("a"),
            new Step("refers to a", automation: ByReference).With(new ReferencedTimelineElementID_core(4)),
            new Step("refers to that", automation: ByReference).With(new ReferencedTimelineElementID_core(3)),
            new Step("refers to nothing", automation: ByReference).With(new ReferencedTimelineElementID_core(99)));

        // With four elements, a has id 4 and the following ones 3, 2 and 1. Skipping 4 takes along
        // the element that refers to 4, which is 3, and then the one that refers to 3. Id 99
        // matches nothing, so the last step stays.
        Assert.Equal(ActionStatus_core.Ok, model.PerformAction(new SkipPAD_Core(0)));

        Assert.Equal("refers to nothing", model.Expected);
        Assert.All(model.Timeline.DoneActions, element => Assert.IsType<SkipPAD_Core>(element.PAD));
    }

    [Fact]
    public void What_a_player_leaves_to_the_computer_can_still_be_skipped_with_all_that_refers_to_it()
    {
        var model = new StepModel(
            new Step("a"), new Step("refers to a", automation: ByReference).With(new ReferencedTimelineElementID_core(2)));
        model.PerformAction(new ChangePlayerTypePAD_core(0, PlayerType.AIEasy));
        // The skip comes after player 0 has become a computer player and must still close both
        // steps; with two elements, a has the id 2.
        model.PerformAction(new SkipPAD_Core(0));
        Assert.Equal("", model.Expected);
    }

    [Fact]
    public void Cancelled_elements_and_those_with_unmet_conditions_are_closed_in_one_sweep()
    {
        // The sweep after a closes b as cancelled and c for its false condition, then stops at d,
        // whose condition holds. Step e is cancelled too but stays open, because it stands behind
        // d.
        var model = new StepModel(
            new Step("a"),
            new Step("b").With(new CancelledTag_Core()),
            new Step("c").With(new Condition(false)),
            new Step("d").With(new Condition(true)),
            new Step("e").With(new CancelledTag_Core()));

        Assert.Equal(ActionStatus_core.Ok, model.Do("a"));

        Assert.Equal("a b c", model.Done);
        Assert.Equal("d e", model.Expected);
        Assert.Equal([typeof(StepPAD), typeof(CancelPAD_Core), typeof(ConditionNotFullfilledPAD_Core)],
            model.Timeline.DoneActions.Select(element => element.PAD!.GetType()));
    }

    [Fact]
    public void Cancelled_and_conditional_actions_tell_why_they_are_refused()
    {
        var condition = new Condition(false);
        var model = new StepModel(new Step("a").With(condition));
        Assert.Equal(ActionStatus_core.NotAllConditionWereFullfilled, model.IsActionLegal(new StepPAD(0)));
        // The check leaves a mark on the element. The mark must not block the action once the
        // condition turns true, so the condition has to be asked anew.
        Assert.True(model.GetFirstExpected()!.HasComponentOfType<ConditionNotFullfilled_Core>());

        condition.IsFulfilled = true;
        Assert.Equal(ActionStatus_core.Ok, model.IsActionLegal(new StepPAD(0)));

        model = new StepModel(new Step("a").With(new CancelledTag_Core()));
        Assert.Equal(ActionStatus_core.ActionCancelled, model.IsActionLegal(new StepPAD(0)));
    }

    [Fact]
    public void A_virtual_action_offers_concrete_ones_and_remembers_the_choice()
    {
        var choice = new Step("choice") { Virtual = true };
        var concrete = new Step("concrete");
        var model = new StepModel(choice);
        // The callback is run again until it answers False, so it may answer True only when it has
        // changed the list. The first pass adds concrete; the second finds it there and stops.
        model.UpdateExpected = list =>
        {
            if (list.Contains(concrete) || !list.Contains(choice))
                return Boolean_core.False;
            list.Add(concrete);
            return Boolean_core.True;
        };

        Assert.Equal([concrete], model.GenerateExpectedActionsList(0));
        Assert.Equal(ActionStatus_core.Ok, model.Do());
        // The timeline records the virtual choice itself. The concrete option is kept in a
        // component on it, which the undo has to take off again.
        Assert.Equal("choice", model.Done);
        Assert.Same(concrete, choice.GetFirstComponentOfType<ConcreteExpected_core>()!.Expected);

        Assert.Equal(ActionStatus_core.Ok, model.UndoAction(0));
        Assert.Null(choice.GetFirstComponentOfType<ConcreteExpected_core>());
    }

    [Fact]
    public void A_choice_without_options_is_looked_at_again()
    {
        var model = new StepModel(new Step("choice") { Virtual = true });
        // This empty answer must not be remembered: the second request runs the new callback,
        // which sees one entry, adds the concrete step, then sees two and stops.
        Assert.Empty(model.GenerateExpectedActionsList(0));
        model.UpdateExpected = list =>
        {
            if (list.Count > 1)
                return Boolean_core.False;
            list.Add(new Step("concrete"));
            return Boolean_core.True;
        };
        Assert.Single(model.GenerateExpectedActionsList(0));
    }

    [Fact]
    public void A_list_that_never_settles_is_given_up()
    {
        var passes = 0;
        // This callback claims a change on every pass, so the loop would run forever without a
        // limit. The 1001st pass is the last; then an error is logged and the list still comes
        // back with its one step.
        var model = new StepModel(new Step("a")) { UpdateExpected = _ => ++passes > 0 ? Boolean_core.True : Boolean_core.False };
        var errors = DeveloperLog.During(() => Assert.Single(model.GenerateExpectedActionsList(0)));
        Assert.Equal(1001, passes);
        Assert.Equal(["Infinity loop, źle napisane UpdateExpectedActionList"], errors);
    }

    [Fact]
    public void The_callers_list_is_its_own()
    {
        var model = new StepModel(new Step("a"));
        // Clearing the result must not empty what the next call returns, so a caller may alter its
        // list.
        model.GenerateExpectedActionsList(0).Clear();
        Assert.Single(model.GenerateExpectedActionsList(0));
    }

    [Fact]
    public void Parallel_turns_let_everyone_act_and_the_system_first()
    {
        // Between the two turn changes each owner has a queue of its own. The system step runs
        // first although it stands behind the others, and an automatic step waits only for earlier
        // steps of its owner. So two brings two automatic, while one automatic waits for one.
        var model = new StepModel(
            new Step("start"),
            new ChangeCurrentTurnTypeEAD_core(9999, TurnType_core.Parallel),
            new Step("one", owner: 1),
            new Step("two", owner: 2),
            new Step("two automatic", owner: 2, automation: Automatic),
            new Step("one automatic", owner: 1, automation: Automatic),
            new Step("system", owner: 9999, automation: Automatic),
            new ChangeCurrentTurnTypeEAD_core(9999, TurnType_core.InSeries),
            new Step("end"));

        model.Do("start");
        Assert.Equal(["start", "system"], model.Performed);
        model.Do("two", owner: 2);
        Assert.Equal(["start", "system", "two", "two automatic"], model.Performed);
        // Player 1 still has a step open in the parallel part, and end lies behind the change back
        // to serial turns.
        Assert.Equal(ActionStatus_core.ActionNotExpected, model.Do("end"));
        model.Do("one", owner: 1);
        Assert.Equal("end", model.Expected);
        Assert.Equal(TurnType_core.InSeries, model.Timeline.CurrentTurnType);
    }

    [Fact]
    public void What_is_cancelled_for_one_player_keeps_nothing_from_happening_for_the_others()
    {
        // The cancelled step belongs to player 0 and stands before the automatic step of player 1.
        // It must not hold that one up, and neither may the open step of player 2.
        var model = new StepModel(
            new Step("start"),
            new ChangeCurrentTurnTypeEAD_core(9999, TurnType_core.Parallel),
            new Step("two", owner: 2),
            new Step("cancelled", automation: Automatic).With(new CancelledTag_Core()),
            new Step("one", owner: 1, automation: Automatic));
        Assert.Equal(ActionStatus_core.Ok, model.Do("start"));
        Assert.Equal(["start", "one"], model.Performed);
    }

    [Fact]
    public void A_players_type_changes_without_disturbing_what_is_expected()
    {
        var model = new StepModel(new Step("a", owner: 1));
        var change = new ChangePlayerTypePAD_core(1, PlayerType.Human);

        // Player 1 starts as AIEasy. The unknown player 7 counts as Invalid, so asking for Invalid
        // is refused as no change, and a different type gets InvalidPlayerID.
        Assert.Equal(ActionStatus_core.PlayerIsAlreadyOfType, model.PerformAction(new ChangePlayerTypePAD_core(1, PlayerType.AIEasy)));
        Assert.Equal(ActionStatus_core.PlayerIsAlreadyOfType, model.PerformAction(new ChangePlayerTypePAD_core(7, PlayerType.Invalid)));
        Assert.Equal(ActionStatus_core.InvalidPlayerID, model.PerformAction(new ChangePlayerTypePAD_core(7, PlayerType.Human)));
        Assert.Equal(ActionStatus_core.Ok, model.PerformAction(change));
        Assert.Equal(PlayerType.Human, model.GetPlayerType(1));
        Assert.Equal("a", model.Expected);
        Assert.False(model.IsGameSinglePlayer());

        Assert.Equal(ActionStatus_core.Ok, model.ForceUndoAction(1));
        Assert.Equal(PlayerType.AIEasy, model.GetPlayerType(1));
        Assert.Equal("a", model.Expected);
    }

    [Fact]
    public void A_copy_plays_on_by_itself()
    {
        var model = new StepModel(new Step("a"), new Step("b"), new Step("c"));
        model.Do("a");
        var copy = (StepModel)model.GetCopy();
        // The copy is made ready as after loading before it plays. Its move must not reach the
        // original, which still expects b.
        copy.InitializeAfterLoadFromSave();

        Assert.Equal(ActionStatus_core.Ok, copy.Do("b"));

        Assert.Equal(("a b", "c"), (copy.Done, copy.Expected));
        Assert.Equal(("a", "b c"), (model.Done, model.Expected));
        Assert.Equal(model.Randomizer.TimeSeed, copy.Randomizer.TimeSeed);
        Assert.Equal(3, copy.Players.Count);
    }

    [Fact]
    public void A_tutorial_waits_for_the_click_it_names()
    {
        var model = new StepModel(NewTutorial());
        model.FeedTimelineWithPreparedTimeline(
            [new TutorialClickVisualElementEAD_core(0, "dice"), new TutorialDummyEAD_core(9999, UndoStateType_core.CanBeUndo)]);

        // A click on another element is refused and leaves the step waiting, so the right click
        // still works afterwards.
        Assert.Equal(ActionStatus_core.UnknownError, model.PerformAction(new TutorialClickVisualElementPAD_core(0, "fire")));
        Assert.Equal(ActionStatus_core.Ok, model.PerformAction(new TutorialClickVisualElementPAD_core(0, "dice")));
        Assert.Equal(ActionStatus_core.Ok, model.PerformAction(new TutorialDummyPAD_core(9999)));
        Assert.Empty(model.GenerateExpectedActionsList(9999));
    }

    static NewGameData_core NewTutorial() => new() { TutorialData = new() { TutorialMode = TutorialMode.Enabled } };

    [Fact]
    public void A_step_whose_rule_fails_is_still_expected()
    {
        // The exception reaches the caller, but a is expected again and nothing remains as current
        // or done, so the model isn't stuck halfway through a move.
        var model = new StepModel(new Step("a") { Effect = _ => throw new InvalidOperationException() }, new Step("b"));
        Assert.Throws<InvalidOperationException>(() => model.Do());
        Assert.Equal(("a b", "", null), (model.Expected, model.Done, model.Timeline.CurrentAction));
    }
}
