/*
 * Lets a tutorial step wait until the player clicks one particular element of the screen. The
 * expected action holds the wanted id, the performed action holds the id that was clicked, and
 * IsActionLegal compares the two. Performing and undoing come from TutorialStepPADSystem_core,
 * which leaves the game as it is.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>The player has to click the element of the screen that has this id.</summary>
public class TutorialClickVisualElementEAD_core(int ownerId, string? visualElementId) : ExpectedActionData_core(
    ownerId, SkipStateType_core.CanNotBeSkipped, UndoStateType_core.CanBeUndo, IsExpectedVirtual_core.False, AutomationType_core.Never)
{
    [Saved] public string? VisualElementId { get; private set; } = visualElementId;
}

public class TutorialClickVisualElementPAD_core(int ownerId, string? clickedVisualElementId) : PerformedActionData_core(ownerId)
{
    [Saved] public string? ClickedVisualElementId { get; private set; } = clickedVisualElementId;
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
        // The type pattern also covers a player who expects nothing or another kind of step: the
        // click is then refused and no cast fails. Ids are compared with case, and two null ids
        // count as equal.
        return gameModel.GetExpected(action.OwnerPlayerId) is TutorialClickVisualElementEAD_core expected
            && expected.VisualElementId == clickedId
            ? ActionStatus_core.Ok
            : ActionStatus_core.UnknownError;
    }

    /// <summary>
    /// Copies the id from the step itself, so the action passes IsActionLegal while that step is
    /// still the expected one.
    /// </summary>
    public override PerformedActionData_core GetAutomaticAction(ExpectedActionData_core expected) =>
        new TutorialClickVisualElementPAD_core(
            expected.OwnerPlayerId, ((TutorialClickVisualElementEAD_core)expected).VisualElementId);
}
