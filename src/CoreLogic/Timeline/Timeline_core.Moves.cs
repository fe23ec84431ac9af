using Movra.Platform;

namespace Movra.Logic.ObjectCore;

// An element goes from expected to current to done, and back again when it is taken back.
public partial class Timeline_core
{
    /// <summary>Makes the element that the action answers the current one. A refusal leaves the timeline as it was.</summary>
    public ActionStatus_core MoveExpectedActionToCurrent(PerformedActionData_core? performed)
    {
        if (performed == null)
        {
            DebugLogger_core.LogError("Podano nulla jako PerformedActionData_core");
            return ActionStatus_core.NoCurrentActionOnTimeline;
        }
        var element = getExpectedTimelineElementFromExpectedAction(performed.OwnerPlayerId);
        if (element == null && performed.HasComponentOfType<AlwaysLegalTag_core>())
            element = GetFirstExpectedTimelineElement();
        if (element == null)
        {
            DevConsole.LogError("MoveExpectedActionToCurrent null");
            return ActionStatus_core.NoCurrentActionOnTimeline;
        }
        ExpectedActions.List.Remove(element);
        CurrentAction = new(element.Id, element.EAD, performed);
        return ActionStatus_core.Ok;
    }

    public void MoveCurrentActionToDone()
    {
        if (CurrentAction != null)
            DoneActions.List.Add(CurrentAction);
        CurrentAction = null;
    }

    /// <summary>Makes the element current in any case; the status tells whether it was done before.</summary>
    public ActionStatus_core MoveActionFromDoneToCurrent(TimelineElement_core? element)
    {
        if (element == null)
            return ActionStatus_core.UnknownError;
        CurrentAction = element;
        return removeFromDone(element.Id);
    }

    public ActionStatus_core MoveLastDoneActionToCurrent(int playerId) =>
        MoveActionFromDoneToCurrent(GetLastDoneTimelineElementFromDoneActions(playerId, includeControllerActions: true));

    public void MoveCurrentActionToExpected()
    {
        if (CurrentAction == null)
            return;
        CurrentAction.PAD = null;
        ExpectedActions.List.Insert(0, CurrentAction);
        CurrentAction = null;
    }

    public void AddActionsToDone(List<TimelineElement_core> elements) => DoneActions.List.AddRange(elements);

    public void MoveExpectedActionsToDone<T>(int playerId) where T : ExpectedActionData_core
    {
        AddActionsToDone(GetExpectedTimelineElementOfExpectedType<T>(playerId));
        RemoveExpectedActions<T>(playerId);
    }

    public void RemoveExpectedActions<T>(int playerId) where T : ExpectedActionData_core =>
        ExpectedActions.List.RemoveAll(element => IsExpected<T>(element, playerId));
}
