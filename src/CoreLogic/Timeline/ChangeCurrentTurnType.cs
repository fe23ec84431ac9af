/*
 * Changes the timeline's turn type as an ordinary action that can be undone. The expected action
 * carries the type to change to, and its system answers it with a performed action of the same
 * owner. Performing stores the old type in a result and sets the new one; undoing that result puts
 * the old type back.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>Switches the timeline between turns in series and in parallel as soon as it comes first.</summary>
public class ChangeCurrentTurnTypeEAD_core(int ownerPlayerId, TurnType_core turnType) : ExpectedActionData_core(
    ownerPlayerId, SkipStateType_core.CanNotBeSkipped, UndoStateType_core.CanBeUndo,
    IsExpectedVirtual_core.False, AutomationType_core.StaticAutomatic)
{
    [Saved] public TurnType_core TurnTypeToChangeTo { get; private set; } = turnType;
}

public class ChangeCurrentTurnTypePAD_core(int ownerPlayerId) : PerformedActionData_core(ownerPlayerId);

public class CurrentTurnTypeChangedRAD_core(TurnType_core previousTurnType) : ResultActionData_core
{
    [Saved] public TurnType_core PreviousTurnType { get; private set; } = previousTurnType;
}

public class ChangeCurrentTurnTypeEADSystem_core : ExpectedActionsSystem_core
{
    public ChangeCurrentTurnTypeEADSystem_core(GameModel_core model) : base(model) =>
        setUpdateBehaviour(ExpectedActionListUpdatingBehaviour_core.NeverUpdates);

    public override Boolean_core UpdateExpectedActionsList(List<ExpectedActionData_core> expectedActions) => Boolean_core.False;
}

public class ChangeCurrentTurnTypePADSystem_core(Type expectedActionType, GameModel_core model)
    : PerformedActionsSystem_core(expectedActionType, typeof(ChangeCurrentTurnTypePAD_core), model)
{
    public override ActionStatus_core IsActionLegal(PerformedActionData_core action) => ActionStatus_core.Ok;

    /// <summary>
    /// Taking over the expected owner lets MoveExpectedActionToCurrent match the two by player id
    /// when this action is first.
    /// </summary>
    public override PerformedActionData_core GetAutomaticAction(ExpectedActionData_core expected) =>
        new ChangeCurrentTurnTypePAD_core(expected.OwnerPlayerId);

    public override ActionStatus_core PerformAction(PerformedActionData_core action)
    {
        var timeline = gameModel.Timeline;
        // Has to come before the assignment, or the result would store the new type. Going from
        // InSeries to Parallel, it stores InSeries, which the undo then restores.
        timeline.AddRADToCurrentAction(new CurrentTurnTypeChangedRAD_core(timeline.CurrentTurnType));
        // The new type is read from the current element, so the action must have been moved to
        // current before this call.
        timeline.CurrentTurnType = ((ChangeCurrentTurnTypeEAD_core)timeline.CurrentAction!.EAD!).TurnTypeToChangeTo;
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// Nothing to revert here, as the turn type is restored when
    /// CurrentTurnTypeChangedRADSystem_core undoes the result.
    /// </summary>
    public override ActionStatus_core UndoPerformAction(PerformedActionData_core action) => ActionStatus_core.Ok;

    public override ActionStatus_core CanActionBeUndo(PerformedActionData_core action) => ActionStatus_core.Ok;
}

public class CurrentTurnTypeChangedRADSystem_core(GameModel_core model)
    : ResultActionsSystem_core(typeof(CurrentTurnTypeChangedRAD_core), model)
{
    public override ActionStatus_core UndoResult(ResultActionData_core result)
    {
        gameModel.Timeline.CurrentTurnType = ((CurrentTurnTypeChangedRAD_core)result).PreviousTurnType;
        return ActionStatus_core.Ok;
    }
}
