/*
 * Enables the element of a given name when the step is done and disables it on undo, with the
 * caller's animated passed straight on; a name that isn't found changes nothing.
 */
namespace Movra.ControllersAndViews;

public class ScriptableTutorialEnableElement_core : ScriptableTutorialViewElement_core
{
    public string ObjectToEnableID = "";

    protected override void viewChangesOnAutomaticAction(TutorialController_core controller, bool animated) =>
        TutorialID_core.Find(ObjectToEnableID)?.Enable(animated);

    protected override void viewChangesOnAutomaticUndo(TutorialController_core controller, bool animated) =>
        TutorialID_core.Find(ObjectToEnableID)?.Disable(animated);
}
