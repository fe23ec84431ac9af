/*
 * Makes the loading of a chapter a step of its own, either to move on to that chapter or to replay
 * it whole. The type of its EAD makes Perform run the view change after the action, so the new
 * steps reach the head of the timeline only then.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.ControllersAndViews;

/// <summary>The tutorial goes on with another chapter, or does all of one at once.</summary>
public class ScriptableTutorialLoadChapter_core : ScriptableTutorialElement_core
{
    public bool setAsCurrentChapter;
    public int arc, chapter;

    public override ExpectedActionData_core GetEAD() =>
        new TutorialLoadChapterEAD_core(LogicConsts_core.ControllerActionPlayerID, arc, chapter, setAsCurrentChapter);

    public override PerformedActionData_core GetPAD() => new TutorialLoadChapterPAD_core(LogicConsts_core.ControllerActionPlayerID);

    protected override void viewChangesOnAutomaticAction(TutorialController_core controller, bool animated)
    {
        if (setAsCurrentChapter)
        {
            controller.LoadNextChapter(arc, chapter);
            return;
        }
        // Replays without animation, whatever animated says, and doesn't itself move TutorialData
        // to that chapter.
        controller.LoadChapterAndPerformAutomaticActions(arc, chapter);
        controller.RefreshAfterGameLoaded();
    }
}
