/*
 * Disables the element of a given name when the step is done and enables it on undo; a name that
 * isn't found changes nothing.
 */
namespace Movra.ControllersAndViews;

public class ScriptableTutorialDisableElement_core : ScriptableTutorialViewElement_core
{
    public string ObjectToDisableID = "";
    /// <summary>
    /// Can only hold an animation back: a forced step passes animated as false, and true here
    /// doesn't override that.
    /// </summary>
    public bool Animated = true;

    protected override void viewChangesOnAutomaticAction(TutorialController_core controller, bool animated) =>
        TutorialID_core.Find(ObjectToDisableID)?.Disable(animated && Animated);

    protected override void viewChangesOnAutomaticUndo(TutorialController_core controller, bool animated) =>
        TutorialID_core.Find(ObjectToDisableID)?.Enable(animated && Animated);
}
