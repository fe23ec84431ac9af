namespace Movra.Logic.ObjectCore;

/// <summary>A tutorial step without any effect on the game.</summary>
public class TutorialDummyEAD_core : ExpectedActionData_core
{
    public TutorialDummyEAD_core(int ownerId, UndoStateType_core canBeUndo) : base(
        ownerId, SkipStateType_core.CanNotBeSkipped, canBeUndo, IsExpectedVirtual_core.False, AutomationType_core.Never) { }

    public TutorialDummyEAD_core(TutorialDummyEAD_core objectToCopy) : base(objectToCopy) { }

    public override ExpectedActionData_core GetCopy() => new TutorialDummyEAD_core(this);
}

public class TutorialDummyPAD_core : PerformedActionData_core
{
    public TutorialDummyPAD_core(int ownerId) : base(ownerId) { }
    public TutorialDummyPAD_core(TutorialDummyPAD_core objectToCopy) : base(objectToCopy) { }
    public override PerformedActionData_core GetCopy() => new TutorialDummyPAD_core(this);
}

public class TutorialDummyEADSystem_core(GameModel_core model) : TutorialStepEADSystem_core(model);

public class TutorialDummyPADSystem_core(Type expectedActionType, GameModel_core model)
    : TutorialStepPADSystem_core(expectedActionType, typeof(TutorialDummyPAD_core), model)
{
    public override PerformedActionData_core GetAutomaticAction(ExpectedActionData_core expected) =>
        new TutorialDummyPAD_core(expected.OwnerPlayerId);
}
