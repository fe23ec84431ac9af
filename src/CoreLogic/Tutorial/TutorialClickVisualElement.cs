using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>The player has to click the element of the screen that has this id.</summary>
public class TutorialClickVisualElementEAD_core : ExpectedActionData_core
{
    public TutorialClickVisualElementEAD_core(int ownerId, string? visualElementId) : base(
        ownerId, SkipStateType_core.CanNotBeSkipped, UndoStateType_core.CanBeUndo,
        IsExpectedVirtual_core.False, AutomationType_core.Never) => VisualElementId = visualElementId;

    public TutorialClickVisualElementEAD_core(TutorialClickVisualElementEAD_core objectToCopy) : base(objectToCopy) =>
        VisualElementId = objectToCopy.VisualElementId;

    [Saved] public string? VisualElementId { get; private set; }

    public override ExpectedActionData_core GetCopy() => new TutorialClickVisualElementEAD_core(this);
}

public class TutorialClickVisualElementPAD_core : PerformedActionData_core
{
    public TutorialClickVisualElementPAD_core(int ownerId, string? clickedVisualElementId) : base(ownerId) =>
        ClickedVisualElementId = clickedVisualElementId;

    public TutorialClickVisualElementPAD_core(TutorialClickVisualElementPAD_core objectToCopy) : base(objectToCopy) =>
        ClickedVisualElementId = objectToCopy.ClickedVisualElementId;

    [Saved] public string? ClickedVisualElementId { get; private set; }

    public override PerformedActionData_core GetCopy() => new TutorialClickVisualElementPAD_core(this);
}

public class TutorialClickVisualElementEADSystem_core(GameModel_core model) : ExpectedActionsSystem_core(model)
{
    public override Boolean_core UpdateExpectedActionsList(List<ExpectedActionData_core> expectedActions) => Boolean_core.False;
}

public class TutorialClickVisualElementPADSystem_core(Type expectedActionType, GameModel_core model)
    : TutorialStepPADSystem_core(expectedActionType, typeof(TutorialClickVisualElementPAD_core), model)
{
    public override ActionStatus_core IsActionLegal(PerformedActionData_core action)
    {
        var clickedId = ((TutorialClickVisualElementPAD_core)action).ClickedVisualElementId;
        return gameModel.GetExpected(action.OwnerPlayerId) is TutorialClickVisualElementEAD_core expected
            && expected.VisualElementId == clickedId
            ? ActionStatus_core.Ok
            : ActionStatus_core.UnknownError;
    }

    public override PerformedActionData_core GetAutomaticAction(ExpectedActionData_core expected) =>
        new TutorialClickVisualElementPAD_core(
            expected.OwnerPlayerId, ((TutorialClickVisualElementEAD_core)expected).VisualElementId);
}
