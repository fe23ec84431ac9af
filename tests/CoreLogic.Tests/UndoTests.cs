using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class UndoTests
{
    const AutomationType_core Automatic = AutomationType_core.StaticAutomatic;

    [Fact]
    public void The_whole_last_move_is_taken_back()
    {
        var model = new StepModel(
            new Step("a")
            {
                Effect = m =>
                {
                    m.Change(1);
                    m.Timeline.AddEAD(new Step("c", automation: Automatic));
                    m.Timeline.AddEAD(new Step("b", automation: Automatic) { Effect = n => n.Change(10) });
                    m.Change(100);
                },
            },
            new Step("d"));
        model.Do("a");
        Assert.Equal((111, "d"), (model.Value, model.Expected));

        Assert.Equal(ActionStatus_core.Ok, model.UndoAllLastDoneActions(0));

        Assert.Equal((0, "a d", ""), (model.Value, model.Expected, model.Done));
        var element = model.GetFirstExpectedTimelineElement()!;
        Assert.Null(element.PAD);
        Assert.Empty(element.Results);
        Assert.Empty(element.Components);

        model.Do("a");
        Assert.Equal((111, "d", "a b c"), (model.Value, model.Expected, model.Done));
        Assert.Equal(4, model.Timeline.DoneActions.Max(done => done.Id));
    }

    [Fact]
    public void A_skip_can_be_taken_back()
    {
        var model = new StepModel(new Step("a"), new Step("b"));
        model.PerformAction(new SkipPAD_Core(0));
        Assert.Equal(ActionStatus_core.Ok, model.UndoAction(0));
        Assert.Equal(("a b", ""), (model.Expected, model.Done));
    }

    [Fact]
    public void What_may_not_be_undone_stays_done_unless_forced()
    {
        var model = new StepModel(new Step("a") { Undo = UndoStateType_core.CanNotBeUndo }, new Step("b"));
        model.Do();
        Assert.Equal(ActionStatus_core.ActionCannotBeUndo, model.UndoAction(0));
        Assert.Equal(ActionStatus_core.UnknownError, model.UndoAllLastDoneActions(0));
        Assert.Equal("a", model.Done);
        Assert.Equal(ActionStatus_core.Ok, model.ForceUndoAction(0));
        Assert.Equal("a b", model.Expected);
        Assert.Equal(ActionStatus_core.UnknownError, model.UndoAction(0));
    }

    [Theory]
    [InlineData(UndoStateType_core.CanBeUndo, true)]
    [InlineData(UndoStateType_core.ItDepends, false)]
    public void The_system_is_asked_only_when_it_depends(UndoStateType_core state, bool canBeUndone)
    {
        var model = new StepModel(new Step("a") { Undo = state });
        model.Do("final");
        Assert.Equal(canBeUndone, model.CanUndoLastDoneAction(0, false) == ActionStatus_core.Ok);
    }

    /// <summary>Nothing may stay between expected and done, and no action may be reverted by half.</summary>
    [Fact]
    public void An_undo_that_fails_leaves_the_element_done()
    {
        var model = new StepModel(new Step("a")
        {
            Effect = m =>
            {
                m.Change(1);
                m.Timeline.AddRADToCurrentAction(new UnknownRAD());
                m.Change(10);
            },
        });
        model.Do();

        Assert.Equal(ActionStatus_core.NoResponsibleSystem, model.UndoAction(0));

        Assert.Null(model.Timeline.CurrentAction);
        Assert.Equal(("a", 11, 3), (model.Done, model.Value, model.Timeline.DoneActions[0].Results.Count));

        model = new StepModel(new Step("a") { UndoAnswer = ActionStatus_core.NullValue });
        model.Do();
        Assert.Equal(ActionStatus_core.NullValue, model.ForceUndoAction(0));
        Assert.Equal("a", model.Done);
    }

    [Fact]
    public void What_others_have_answered_can_not_be_taken_back()
    {
        var model = new StepModel(new Step("a")
        {
            Effect = m =>
            {
                m.Change(1);
                m.Timeline.AddEAD(new Step("b", owner: 1));
                m.Change(10);
            },
        });
        model.Do("a");
        model.Do("b", owner: 1);
        Assert.Equal(ActionStatus_core.ActionCannotBeUndo, model.UndoAction(0));
        Assert.Equal(11, model.Value);
    }

    [Fact]
    public void An_undo_can_put_back_what_was_expected()
    {
        var model = new ForgetfulModel(
            new Step("a")
            {
                Effect = m =>
                {
                    m.Change(1);
                    m.Timeline.RemoveExpectedActions<Step>(1);
                    m.Timeline.AddRADToCurrentAction(new ForgottenRAD());
                },
            },
            new Step("b", owner: 1), new Step("c"));
        model.Do();
        Assert.Equal((1, "c"), (model.Value, model.Expected));
        Assert.Equal(ActionStatus_core.Ok, model.UndoAction(0));
        Assert.Equal((0, "a b c"), (model.Value, model.Expected));
        Assert.Empty(model.GetFirstExpectedTimelineElement()!.Results);
    }

    class UnknownRAD : ResultActionData_core;

    class ForgottenRAD : ResultActionData_core;

    class ForgetfulModel(params ExpectedActionData_core[] steps) : StepModel(steps)
    {
        protected override void initActionSystems()
        {
            base.initActionSystems();
            actionSystems.AddResultSystem(new ForgottenRADSystem(this));
        }
    }

    class ForgottenRADSystem(GameModel_core model) : ResultActionsSystem_core(typeof(ForgottenRAD), model)
    {
        public override ActionStatus_core UndoResult(ResultActionData_core result)
        {
            gameModel.Timeline.AddEAD(new Step("b", owner: 1));
            return ActionStatus_core.Ok;
        }
    }
}
