/*
 * Turns the authored steps of one chapter into the entries that TutorialController_core puts into
 * the game's timeline. The controller finds a chapter by its arc and chapter number and calls
 * GetPreparedTimeline when it loads it, which runs Prepare on each step in list order. The
 * delegates in an entry stay bound to the authored step they came from.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.ControllersAndViews;

/// <summary>A part of a tutorial that is loaded at once.</summary>
public class ScriptableTutorialChapter_core
{
    public int tutorialArc, tutorialChapter;
    public List<ScriptableTutorialElement_core> tutorialElements = [];

    public int TutorialArc => tutorialArc;
    public int TutorialChapter => tutorialChapter;

    public List<TutorialElementData_core> GetPreparedTimeline()
    {
        // The place in the list becomes stepInChapter, counted from 0: the third step gets 2.
        List<TutorialElementData_core> timeline = [.. tutorialElements.Select(Prepare)];
        DebugLogger_core.Log(
            $"Tutorial Chapter {tutorialArc}_{tutorialChapter} Timeline prepared! Elements count: {timeline.Count}");
        return timeline;
    }

    static TutorialElementData_core Prepare(ScriptableTutorialElement_core element, int index)
    {
        var expected = element.GetEAD();
        // An automatic type is only reported; the step still enters the timeline with its EAD as
        // it is.
        if (expected.AutomationType is AutomationType_core.StaticAutomatic or AutomationType_core.DynamicAutomatic)
            DebugLogger_core.LogError($"In Tutorial You have to use AutomationType.Never in scriptable {element.Name}! "
                + "If EAD have another auomation type by default, create new constructor and use AutomationType.Never");
        return new()
        {
            EAD = expected,
            PAD = element.GetPAD(),
            executionType = element.GetExecutionType(),
            viewChangesOnAutomaticAction = element.GetViewChangesOnAutomaticAction(),
            viewChangesOnAutomaticUndo = element.GetViewChangesOnAutomaticUndo(),
            postActionAnimation = element.GetPostActionAnimation(),
            elementName = element.Name,
            stepInChapter = index,
        };
    }
}
