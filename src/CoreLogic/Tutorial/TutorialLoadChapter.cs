/*
 * Describes a tutorial step that names the arc and chapter to go on with. Nothing is loaded here:
 * the numbers only travel with the expected action, and the systems accept the performed action
 * without changing the game.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>The tutorial goes on with another chapter.</summary>
public class TutorialLoadChapterEAD_core(int ownerId, int arc, int chapter, bool setAsCurrentChapter) : ExpectedActionData_core(
    ownerId, SkipStateType_core.CanNotBeSkipped, UndoStateType_core.CanBeUndo, IsExpectedVirtual_core.False, AutomationType_core.Never)
{
    [Saved] public int Arc { get; private set; } = arc;
    [Saved] public int Chapter { get; private set; } = chapter;
    [Saved] public bool SetAsCurrentChapter { get; private set; } = setAsCurrentChapter;
}

/// <summary>
/// Carries only the player, so the chapter has to be read from the expected action.
/// </summary>
public class TutorialLoadChapterPAD_core(int ownerId) : PerformedActionData_core(ownerId);

public class TutorialLoadChapterEADSystem_core(GameModel_core model) : TutorialStepEADSystem_core(model);

public class TutorialLoadChapterPADSystem_core(Type expectedActionType, GameModel_core model)
    : TutorialStepPADSystem_core(expectedActionType, typeof(TutorialLoadChapterPAD_core), model);
