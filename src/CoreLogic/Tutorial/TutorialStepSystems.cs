/*
 * Gives tutorial steps their common behaviour on both sides of the action system. The expected
 * side is set to never update its list, and the performed side answers Ok to checking, performing
 * and undoing without touching the model.
 */
namespace Movra.Logic.ObjectCore;

/// <summary>Tutorial steps change nothing in the game: the tutorial itself acts on them when they are done.</summary>
public abstract class TutorialStepEADSystem_core : ExpectedActionsSystem_core
{
    protected TutorialStepEADSystem_core(GameModel_core model) : base(model) =>
        setUpdateBehaviour(ExpectedActionListUpdatingBehaviour_core.NeverUpdates);

    public override Boolean_core UpdateExpectedActionsList(List<ExpectedActionData_core> expectedActions) => Boolean_core.False;
}

/// <inheritdoc cref="TutorialStepEADSystem_core"/>
public abstract class TutorialStepPADSystem_core(Type expectedActionType, Type performedActionType, GameModel_core model)
    : PerformedActionsSystem_core(expectedActionType, performedActionType, model)
{
    /// <summary>
    /// Accepts an action without looking at its type, player or content. A step with a condition
    /// has to override this, as the click on a visual element does.
    /// </summary>
    public override ActionStatus_core IsActionLegal(PerformedActionData_core action) => ActionStatus_core.Ok;
    public override ActionStatus_core PerformAction(PerformedActionData_core action) => ActionStatus_core.Ok;
    public override ActionStatus_core UndoPerformAction(PerformedActionData_core action) => ActionStatus_core.Ok;
    public override ActionStatus_core CanActionBeUndo(PerformedActionData_core action) => ActionStatus_core.Ok;
}
