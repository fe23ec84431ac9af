using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>The tutorial goes on with another chapter.</summary>
public class TutorialLoadChapterEAD_core : ExpectedActionData_core
{
    public TutorialLoadChapterEAD_core(int ownerId, int arc, int chapter, bool setAsCurrentChapter) : base(
        ownerId, SkipStateType_core.CanNotBeSkipped, UndoStateType_core.CanBeUndo,
        IsExpectedVirtual_core.False, AutomationType_core.Never)
    {
        Arc = arc;
        Chapter = chapter;
        SetAsCurrentChapter = setAsCurrentChapter;
    }

    public TutorialLoadChapterEAD_core(TutorialLoadChapterEAD_core objectToCopy) : base(objectToCopy)
    {
        Arc = objectToCopy.Arc;
        Chapter = objectToCopy.Chapter;
        SetAsCurrentChapter = objectToCopy.SetAsCurrentChapter;
    }

    [Saved] public int Arc { get; private set; }
    [Saved] public int Chapter { get; private set; }
    [Saved] public bool SetAsCurrentChapter { get; private set; }

    public override ExpectedActionData_core GetCopy() => new TutorialLoadChapterEAD_core(this);
}

public class TutorialLoadChapterPAD_core : PerformedActionData_core
{
    public TutorialLoadChapterPAD_core(int ownerId) : base(ownerId) { }
    public TutorialLoadChapterPAD_core(TutorialLoadChapterPAD_core objectToCopy) : base(objectToCopy) { }
    public override PerformedActionData_core GetCopy() => new TutorialLoadChapterPAD_core(this);
}

public class TutorialLoadChapterEADSystem_core(GameModel_core model) : TutorialStepEADSystem_core(model);

public class TutorialLoadChapterPADSystem_core(Type expectedActionType, GameModel_core model)
    : TutorialStepPADSystem_core(expectedActionType, typeof(TutorialLoadChapterPAD_core), model);
