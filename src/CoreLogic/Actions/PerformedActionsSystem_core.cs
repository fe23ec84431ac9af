namespace Movra.Logic.ObjectCore;

/// <summary>Checks, performs and takes back one kind of performed action, and says when the game performs it by itself.</summary>
public abstract class PerformedActionsSystem_core(Type expectedActionType, Type performedActionType, GameModel_core model) : Entity_core
{
    public readonly Type ExpectedActionType = expectedActionType;
    public readonly Type PerformedActionType = performedActionType;
    protected readonly GameModel_core gameModel = model;

    public abstract ActionStatus_core IsActionLegal(PerformedActionData_core action);

    public abstract ActionStatus_core PerformAction(PerformedActionData_core action);

    /// <summary>Takes back what performing changed beyond its recorded results.</summary>
    public abstract ActionStatus_core UndoPerformAction(PerformedActionData_core action);

    public abstract ActionStatus_core CanActionBeUndo(PerformedActionData_core action);

    public virtual Boolean_core IsActionAutomaticNow(ExpectedActionData_core? expected)
    {
        switch (expected?.AutomationType)
        {
            case AutomationType_core.StaticAutomatic:
                return Boolean_core.True;
            case AutomationType_core.Never:
                return Boolean_core.False;
            case AutomationType_core.DynamicAutomatic:
                if (RefersToSkippedElement(expected))
                    return Boolean_core.True;
                DebugLogger_core.LogError(
                    "Akcja ma wpisane DynamicAutomatic jako AutomationType - ta metoda powinna być przeciążona i uzupełniona");
                return Boolean_core.Invalid;
            case AutomationType_core.Invalid:
                DebugLogger_core.LogError($"Akcja ma wpisane Invalid jako AutomationType. EAD: {expected.GetType().FullName}");
                return Boolean_core.Invalid;
            default:
                return Boolean_core.Invalid;
        }
    }

    public virtual PerformedActionData_core? GetAutomaticAction(ExpectedActionData_core expected) =>
        RefersToSkippedElement(expected) ? new SkipPAD_Core(expected.OwnerPlayerId) : null;

    /// <summary>Whether the action refers, directly or through other references, to a done element that was skipped.</summary>
    protected bool RefersToSkippedElement(ExpectedActionData_core? expected)
    {
        TimelineElement_core? element = null;
        while (expected?.GetFirstComponentOfType<ReferencedTimelineElementID_core>() is { } reference)
        {
            element = FindDone(reference.ReferencedTimelineElementId);
            expected = element?.EAD;
        }
        return element?.PAD is SkipPAD_Core;
    }

    /// <summary>An element that a player's new type took the place of goes on as a copy.</summary>
    TimelineElement_core? FindDone(int id)
    {
        var element = gameModel.Timeline.GetDoneTimelineListElementWithId(id);
        return element?.PAD is ChangePlayerTypePAD_core && element.GetFirstResultOfType<ActionInsertedToTimelineRAD_core>() is { } copy
            ? FindDone(copy.ElementId)
            : element;
    }
}
