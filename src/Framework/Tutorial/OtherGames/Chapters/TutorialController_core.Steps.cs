/*
 * Performs tutorial steps and takes them back. PerformAutomaticAction and PerformNextAction look
 * up the first expected step and hand it to Perform, which runs its view changes, passes its PAD
 * to the gameplay controller and reports the result. OnTutorialUndo reverses the view changes of a
 * step and may then undo further or perform a step again. Both directions rely on
 * lastManualAutomaticAction and on the tutorialTimeline that loading fills.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;

namespace Movra.ControllersAndViews;

// Doing the steps, and taking them back.
public abstract partial class TutorialController_core
{
    /// <summary>Does the first expected step if the tutorial itself has to.</summary>
    /// <param name="force">Does it in any case, without showing how.</param>
    /// <returns>Unknown when the step is left to the player.</returns>
    public virtual ActionStatus_core PerformAutomaticAction(bool force)
    {
        var id = FirstExpectedId;
        if (GetTutorialData(id) is not { } element)
            return ActionStatus_core.Unknown;
        var type = element.executionType;
        // OnTutorialUndo compares this id to choose between going further back and performing
        // again. A forced replay leaves it alone.
        if (!force && type is TutorialElementExecutionType.WaitForClick or TutorialElementExecutionType.HalfAutomatic)
            lastManualAutomaticAction = id;
        // The brackets matter: without them "not" would cover Automatic alone, and HalfAutomatic
        // would be left to the player too.
        if (!force && type is not (TutorialElementExecutionType.Automatic or TutorialElementExecutionType.HalfAutomatic))
        {
            refreshTutorialCrashliticsKeys();
            return ActionStatus_core.Unknown;
        }
        var countsAsManual = !force && type == TutorialElementExecutionType.HalfAutomatic;
        return Perform(element, countsAsManual ? PerformType_Core.Manually : PerformType_Core.Automatically, animated: !force,
            "Tutorial automatic action");
    }

    /// <summary>Does the first expected step, whoever it was left to.</summary>
    public virtual ActionStatus_core PerformNextAction(PerformType_Core performType) =>
        GetTutorialData(FirstExpectedId) is { } element
            ? Perform(element, performType, animated: true, "Tutorial action")
            : ActionStatus_core.Unknown;

    /// <summary>Whether the player has done anything since the beginning that may be taken back.</summary>
    public UndoStateType_core CanBeUndone()
    {
        // Walks back from the latest action. With first, Custom, Automatic done, it passes the
        // Automatic step and answers CanBeUndo at Custom; with first, Automatic done, it stops at
        // the first and answers CanNotBeUndo.
        var done = gameModel.Timeline.DoneActions;
        for (var i = done.Count - 1; i >= 0; i--)
        {
            var element = done[i];
            if (!tutorialTimeline.TryGetValue(element.Id, out var step))
                continue;
            // Comes before the check of the type, so a barred step or the first one ends the
            // search even if the player did it.
            if (element.EAD?.CanBeUndo == UndoStateType_core.CanNotBeUndo || element.Id == firstElementId)
                break;
            if (step.executionType != TutorialElementExecutionType.Automatic && element.Id != FirstExpectedId)
                return UndoStateType_core.CanBeUndo;
        }
        return UndoStateType_core.CanNotBeUndo;
    }

    public virtual void OnTutorialUndo(TimelineElement_core lastDoneElement)
    {
        refreshTutorialCrashliticsKeys();
        var id = lastDoneElement.Id;
        if (!tutorialTimeline.TryGetValue(id, out var element))
        {
            DebugLogger_core.LogError($"Nie znaleziono akcji o ID: {id} EAD: {lastDoneElement.EAD?.GetType().Name}");
            return;
        }
        element.viewChangesOnAutomaticUndo?.Invoke(this, false);
        if (!lastDoneElement.WasDoneManually || element.executionType != TutorialElementExecutionType.HalfAutomatic)
            return;
        // With lastManualAutomaticAction at 7, undoing 7 goes back once more. Undoing 5 calls
        // PerformAutomaticAction instead, which records the step then expected if it is
        // WaitForClick or HalfAutomatic.
        if (id == lastManualAutomaticAction)
            UndoInGameplay();
        else
            PerformAutomaticAction(force: false);
    }

    public virtual void OnDefaultUndoClick() => OnDefaultUndoClickAction?.Invoke();

    protected abstract ActionStatus_core performAutomaticActionOnGameplayController(
        PerformedActionData_core action, PerformType_Core performType);

    protected abstract void UndoInGameplay();

    ActionStatus_core Perform(TutorialElementData_core element, PerformType_Core performType, bool animated, string title)
    {
        // A chapter goes to the head of the timeline: the step that loads it has to be done by then, or it isn't expected any more.
        var loadsChapter = element.EAD is TutorialLoadChapterEAD_core;
        if (!loadsChapter)
            element.viewChangesOnAutomaticAction?.Invoke(this, animated);
        // Has to be read before the action: afterwards another step may be the first, and
        // analytics would get the wrong id.
        var id = FirstExpectedId;
        var status = performAutomaticActionOnGameplayController(element.PAD, performType);
        if (loadsChapter)
            element.viewChangesOnAutomaticAction?.Invoke(this, animated);

        var text = $"{title} - Name: {element.elementName} PAD: {element.PAD.GetType().FullName}";
        // A status other than Ok is logged and returned, but view changes that ran aren't taken
        // back.
        if (status == ActionStatus_core.Ok)
        {
            AnalyticsHelper_core.Instance.LogTutorialStep(id);
            DebugLogger_core.Log($"{text}: Success");
        }
        else
            DebugLogger_core.LogError($"{text}: Error Code: {status}");
        refreshTutorialCrashliticsKeys();
        return status;
    }

    /// <summary>Reports say how far the player has come.</summary>
    protected virtual void refreshTutorialCrashliticsKeys()
    {
        // Also covers a call before InitializeTutorial, when gameModel is still null;
        // IsTutorialEnabled would fail on that, so it comes second.
        if (gameModel is not { TutorialData: { } data } || !IsTutorialEnabled())
            return;
        var place = "Complete";
        // Looks up without GetTutorialData, which would log an error: an id that has no entry
        // counts as the end of the tutorial here.
        if (tutorialTimeline.TryGetValue(FirstExpectedId, out var element))
            place = $"Arc: {data.Arc} Chapter: {data.Chapter} Element: {element.stepInChapter} ({element.elementName})";
        else
            AnalyticsHelper_core.Instance.LogTutorialComplete();
        AnalyticsHelper_core.Instance.SetCrashlyticsKeys(new Dictionary<string, string> { ["Tutorial Data"] = place });
    }
}
