/*
 * Gives steps without a game action a dummy EAD and PAD, so that they pass through the same
 * timeline as the others.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.ControllersAndViews;

/// <summary>A step that only changes what is seen.</summary>
public abstract class ScriptableTutorialViewElement_core : ScriptableTutorialElement_core
{
    /// <summary>
    /// Can be undone, so CanBeUndone looks past such a step to earlier ones.
    /// </summary>
    public override ExpectedActionData_core GetEAD() =>
        new TutorialDummyEAD_core(LogicConsts_core.ControllerActionPlayerID, UndoStateType_core.CanBeUndo);

    public override PerformedActionData_core GetPAD() => new TutorialDummyPAD_core(LogicConsts_core.ControllerActionPlayerID);
}
