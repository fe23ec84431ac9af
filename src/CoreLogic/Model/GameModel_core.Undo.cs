namespace Movra.Logic.ObjectCore;

// Taking actions back: the newest results first, then the element returns to the head of what is expected.
public abstract partial class GameModel_core
{
    public ActionStatus_core CanActionBeUndo(TimelineElement_core? element)
    {
        if (element is not { EAD: { } expected, PAD: { } performed })
            return ActionStatus_core.ActionCannotBeUndo;
        var isOrdinaryAnswer =
            actionSystems.GetResponsibleActionSystem(performed) == actionSystems.GetResponsibleActionSystem(expected);
        var canBeUndone = isOrdinaryAnswer && expected.CanBeUndo != UndoStateType_core.ItDepends
            ? expected.CanBeUndo != UndoStateType_core.CanNotBeUndo
            : CanActionBeUndo(performed) == ActionStatus_core.Ok;
        return canBeUndone ? ActionStatus_core.Ok : ActionStatus_core.ActionCannotBeUndo;
    }

    public ActionStatus_core CanActionBeUndo(PerformedActionData_core performed) =>
        actionSystems.GetResponsibleActionSystem(performed)?.CanActionBeUndo(performed)
        ?? (IsSpecial(performed) ? ActionStatus_core.Ok : ActionStatus_core.UnknownError);

    public virtual ActionStatus_core CanUndoLastDoneAction(int playerId, bool includeControllerActions) =>
        CanActionBeUndo(Timeline.GetLastDoneTimelineElementFromDoneActions(playerId, includeControllerActions));

    /// <summary>Takes back the player's newest action, or a newer one of the system.</summary>
    public ActionStatus_core UndoAction(int playerId) => UndoNewest(playerId, isForced: false);

    /// <summary>The forced forms don't ask whether the actions may be taken back.</summary>
    public ActionStatus_core ForceUndoAction(int playerId) => UndoNewest(playerId, isForced: true);

    /// <summary>Takes back the whole last move.</summary>
    public ActionStatus_core UndoAllLastDoneActions(int playerId) => UndoLastMove(playerId, isForced: false);

    public ActionStatus_core ForceUndoAllLastDoneActions(int playerId) => UndoLastMove(playerId, isForced: true);

    ActionStatus_core UndoNewest(int playerId, bool isForced)
    {
        var status = Timeline.MoveLastDoneActionToCurrent(playerId);
        ClearExpectedActionsCache();
        return status == ActionStatus_core.Ok ? UndoCurrent(isForced) : status;
    }

    ActionStatus_core UndoLastMove(int playerId, bool isForced)
    {
        var elements = Timeline.GetAllLastDoneTimelineElements(ignoreParallelTurns: true);
        if (elements.Count == 0)
            return UndoNewest(playerId, isForced);
        if (!isForced && elements.Exists(element => CanActionBeUndo(element) != ActionStatus_core.Ok))
            return ActionStatus_core.UnknownError;
        if (elements.Exists(IsForGood))
            return ActionStatus_core.NoResponsibleSystem;
        ClearExpectedActionsCache();
        var status = ActionStatus_core.Ok;
        for (var i = elements.Count - 1; i >= 0 && status == ActionStatus_core.Ok; i--)
        {
            status = Timeline.MoveActionFromDoneToCurrent(elements[i]);
            if (status == ActionStatus_core.Ok)
                status = UndoCurrent(isForced);
        }
        return status;
    }

    /// <summary>An element that can't be taken back, or not completely, is done again.</summary>
    ActionStatus_core UndoCurrent(bool isForced)
    {
        var status = RevertCurrent(isForced);
        if (status == ActionStatus_core.Ok)
        {
            RemoveAdditionalCoreComponents(Timeline.CurrentAction!);
            Timeline.MoveCurrentActionToExpected();
        }
        else
            Timeline.MoveCurrentActionToDone();
        ClearExpectedActionsCache();
        lastDoneTimelineListElementCached = null;
        return status;
    }

    ActionStatus_core RevertCurrent(bool isForced)
    {
        if (Timeline.CurrentAction is not { PAD: { } performed } element)
            return ActionStatus_core.UnknownError;
        if (actionSystems.GetResponsibleActionSystem(performed) is not { } system)
        {
            if (!IsSpecial(performed))
                return ActionStatus_core.NoActionToUndoFotThisPlayer;
            element.ClearResults();
            return ActionStatus_core.Ok;
        }
        var status = isForced ? ActionStatus_core.Ok : CanActionBeUndo(element);
        if (status == ActionStatus_core.Ok && IsForGood(element))
            status = ActionStatus_core.NoResponsibleSystem;
        if (status == ActionStatus_core.Ok && WasFollowedUp(element))
            status = ActionStatus_core.ActionCannotBeUndo;
        var results = element.Results.Count;
        if (status == ActionStatus_core.Ok)
            status = system.UndoPerformAction(performed);
        return status == ActionStatus_core.Ok ? RevertResults(element, results) : status;
    }

    /// <summary>Results that aren't reverted stay on the element. What an undo adds to them isn't part of the move.</summary>
    ActionStatus_core RevertResults(TimelineElement_core element, int count)
    {
        var results = element.Results.List;
        for (; count > 0; count--)
        {
            results.RemoveRange(count, results.Count - count);
            var status = actionSystems.GetResponsibleResultSystem(results[^1])!.UndoResult(results[^1]);
            if (status != ActionStatus_core.Ok)
                return status;
        }
        element.ClearResults();
        return ActionStatus_core.Ok;
    }

    /// <summary>Whether a result can't be reverted. Then none is: a game that is taken back by half may not go on.</summary>
    bool IsForGood(TimelineElement_core element) =>
        element.Results.List.Exists(result => actionSystems.GetResponsibleResultSystem(result) == null);

    /// <summary>Whether something that the action added isn't expected any more, because somebody has answered it.</summary>
    bool WasFollowedUp(TimelineElement_core element) => element.Results.List.OfType<ActionInsertedToTimelineRAD_core>()
        .Any(inserted => !Timeline.ExpectedActions.List.Exists(expected => expected.Id == inserted.ElementId));

    static void RemoveAdditionalCoreComponents(TimelineElement_core element)
    {
        element.RemoveComponent(element.GetFirstComponentOfType<DoneAutomaticallyTag_Core>());
        element.EAD?.RemoveComponent(element.EAD.GetFirstComponentOfType<ConcreteExpected_core>());
        element.EAD?.RemoveComponent(element.EAD.GetFirstComponentOfType<ConditionNotFullfilled_Core>());
    }

    static bool IsSpecial(PerformedActionData_core performed) =>
        performed is SkipPAD_Core or ConditionNotFullfilledPAD_Core or CancelPAD_Core;
}
