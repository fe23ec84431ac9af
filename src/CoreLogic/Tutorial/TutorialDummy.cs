/*
 * Defines a tutorial step that holds nothing but its player and whether it can be undone. Both
 * systems take their behaviour from the shared tutorial step bases, so the action is accepted and
 * leaves the game as it was.
 */
namespace Movra.Logic.ObjectCore;

/// <summary>A tutorial step without any effect on the game.</summary>
public class TutorialDummyEAD_core(int ownerId, UndoStateType_core canBeUndo) : ExpectedActionData_core(
    ownerId, SkipStateType_core.CanNotBeSkipped, canBeUndo, IsExpectedVirtual_core.False, AutomationType_core.Never);

public class TutorialDummyPAD_core(int ownerId) : PerformedActionData_core(ownerId);

public class TutorialDummyEADSystem_core(GameModel_core model) : TutorialStepEADSystem_core(model);

public class TutorialDummyPADSystem_core(Type expectedActionType, GameModel_core model)
    : TutorialStepPADSystem_core(expectedActionType, typeof(TutorialDummyPAD_core), model)
{
    public override PerformedActionData_core GetAutomaticAction(ExpectedActionData_core expected) =>
        new TutorialDummyPAD_core(expected.OwnerPlayerId);
}
