using Movra.Platform;

namespace Movra.Logic.ObjectCore;

// From a player's action to the next choice of a player.
public abstract partial class GameModel_core
{
    /// <summary>The last move, oldest first: the last action performed by hand and every automatic one that followed.</summary>
    public List<TimelineElement_core> AllLastDoneTimelineElements =>
        lastDoneTimelineListElementCached ??= Timeline.GetAllLastDoneTimelineElements(ignoreParallelTurns: false);

    /// <summary>Performs a player's action and then everything that follows by itself.</summary>
    public ActionStatus_core PerformAction(PerformedActionData_core action)
    {
        var status = PerformAction(action, PerformType_Core.Manually);
        if (status != ActionStatus_core.Ok)
            return status;
        bool wasPerformed;
        do
            status = PerformNextAutomaticAction(out wasPerformed);
        while (wasPerformed);
        lastDoneTimelineListElementCached = null;
        return status;
    }

    /// <summary>Performs one action, without what follows.</summary>
    public virtual ActionStatus_core PerformAction(PerformedActionData_core action, PerformType_Core performType)
    {
        var status = CheckBeforePerforming(action);
        if (status != ActionStatus_core.Ok)
            return status;
        var system = actionSystems.GetResponsibleActionSystem(action);
        var moved = Timeline.MoveExpectedActionToCurrent(action);
        if (moved != ActionStatus_core.Ok)
            return moved;
        if (system != null)
        {
            try
            {
                status = system.PerformAction(action);
                onPADPerformed(system, action, status);
            }
            catch
            {
                // The choice is still open, also in a save that is written after this.
                Timeline.MoveCurrentActionToExpected();
                ClearExpectedActionsCache();
                throw;
            }
        }
        ClearExpectedActionsCache();
        if (performType == PerformType_Core.Automatically)
            Timeline.CurrentAction?.AddComponent(new DoneAutomaticallyTag_Core());
        Timeline.MoveCurrentActionToDone();
        performAutomaticAction();
        lastDoneTimelineListElementCached = null;
        return status;
    }

    /// <summary>Called after a system has performed an action.</summary>
    protected virtual void onPADPerformed(
        PerformedActionsSystem_core system, PerformedActionData_core action, ActionStatus_core status)
    { }

    /// <summary>Closes the first element by itself when all that could answer it is cancelled or has unmet conditions.</summary>
    protected virtual ActionStatus_core performAutomaticAction()
    {
        var list = ExpectedActionsOf(GetFirstExpectedOwnerId());
        if (list.Count == 0 || !list.TrueForAll(IsSettled))
            return ActionStatus_core.Ok;
        var owner = list[0].OwnerPlayerId;
        return PerformAction(
            list[0].HasComponentOfType<CancelledTag_Core>() ? new CancelPAD_Core(owner) : new ConditionNotFullfilledPAD_Core(owner),
            PerformType_Core.Automatically);
    }

    public ActionStatus_core IsActionLegal(PerformedActionData_core action)
    {
        if (SafetyLevel >= GameModelSafetyLevel_core.DisableLegalChecks)
            return ActionStatus_core.Ok;
        var status = IsActionExpected(action, out var expected);
        if (status != ActionStatus_core.Ok)
            return status;
        if (expected!.HasComponentOfType<CancelledTag_Core>())
            return ActionStatus_core.ActionCancelled;
        if (!expected.AllConditionFullfield(this))
            return ActionStatus_core.NotAllConditionWereFullfilled;
        MarkVirtualElement(action.OwnerPlayerId, expected);
        return actionSystems.GetResponsibleActionSystem(action)!.IsActionLegal(action);
    }

    public ActionStatus_core IsActionExpected(PerformedActionData_core action) => IsActionExpected(action, out _);

    public virtual ActionStatus_core IsActionExpected(PerformedActionData_core action, out ExpectedActionData_core? expected)
    {
        expected = null;
        if (actionSystems.GetResponsibleActionSystem(action) is not { } system)
            return ActionStatus_core.ActionNotExpected;
        foreach (var candidate in ExpectedActionsOf(action.OwnerPlayerId))
            if (candidate.GetType() == system.ExpectedActionType)
            {
                expected = candidate;
                return ActionStatus_core.Ok;
            }
        return ActionStatus_core.ActionNotExpected;
    }

    public ActionStatus_core IsCurrentActionSkippable() => IsCurrentActionSkippable(TurnOwnerPlayerId);

    public ActionStatus_core IsCurrentActionSkippable(int playerId) => GetExpected(playerId)?.CanBeSkipped switch
    {
        null => ActionStatus_core.NoCurrentActionOnTimeline,
        SkipStateType_core.CanBeSkipped => ActionStatus_core.Ok,
        _ => ActionStatus_core.ActionCannotBeSkipped,
    };

    ActionStatus_core CheckBeforePerforming(PerformedActionData_core action)
    {
        var type = action.GetType();
        if (type == typeof(SkipPAD_Core))
            return IsCurrentActionSkippable(action.OwnerPlayerId);
        if (type == typeof(CancelPAD_Core))
            return AreAllExpectedMarked<CancelledTag_Core>(action.OwnerPlayerId);
        if (type == typeof(ConditionNotFullfilledPAD_Core))
            return AreAllExpectedMarked<ConditionNotFullfilled_Core>(action.OwnerPlayerId);
        var status = IsActionLegal(action);
        if (status != ActionStatus_core.Ok)
            DevConsole.LogError($"Action is not legal: {status} .{action.ToDebugString()}. {GetFirstExpected()?.ToDebugString()}");
        return status;
    }

    ActionStatus_core AreAllExpectedMarked<T>(int playerId) where T : Component_core =>
        ExpectedActionsOf(playerId).TrueForAll(expected => expected.HasComponentOfType<T>())
            ? ActionStatus_core.Ok
            : ActionStatus_core.ActionNotExpected;

    static bool IsSettled(ExpectedActionData_core expected) =>
        !CanBeAnswered(expected) || expected.HasComponentOfType<AlwaysLegalTag_core>();

    static bool CanBeAnswered(ExpectedActionData_core expected) =>
        !expected.HasComponentOfType<CancelledTag_Core>() && !expected.HasComponentOfType<ConditionNotFullfilled_Core>();

    /// <summary>The element that stays in the history holds the virtual action; it remembers which concrete one was chosen.</summary>
    void MarkVirtualElement(int playerId, ExpectedActionData_core concrete)
    {
        if (GetExpected(playerId) is not { IsVirtual: IsExpectedVirtual_core.True } choice)
            return;
        if (choice.GetFirstComponentOfType<ConcreteExpected_core>() is { } mark)
            mark.Expected = concrete;
        else
            choice.AddComponent(new ConcreteExpected_core(concrete));
    }

    /// <summary>In parallel turns the system's own actions go before those of the players.</summary>
    ActionStatus_core PerformNextAutomaticAction(out bool wasPerformed)
    {
        if (Timeline.CurrentTurnType != TurnType_core.Parallel)
            return PerformFirstAutomatic(ExpectedActionsFor(GetFirstExpected()), out wasPerformed);
        var status = PerformFirstAutomatic(ExpectedActionsOf(LogicConsts_core.ControllerActionPlayerID), out wasPerformed);
        for (var i = 0; i < Players.Count && status == ActionStatus_core.Ok && !wasPerformed; i++)
            status = PerformFirstAutomatic(ExpectedActionsOf(Players[i].Id), out wasPerformed);
        return status;
    }

    ActionStatus_core PerformFirstAutomatic(List<ExpectedActionData_core> expectedActions, out bool wasPerformed)
    {
        wasPerformed = false;
        foreach (var expected in expectedActions)
        {
            if (actionSystems.GetResponsibleActionSystem(expected) is not { } system)
            {
                DebugLogger_core.LogError(ActionStatus_core.NoResponsibleSystem.ToString());
                continue;
            }
            if (!CanBeAnswered(expected) || system.IsActionAutomaticNow(expected) != Boolean_core.True)
                continue;
            if (system.GetAutomaticAction(expected) is not { } action)
            {
                DebugLogger_core.LogError(ActionStatus_core.NoAutomaticAction.ToString());
                return ActionStatus_core.NoAutomaticAction;
            }
            var status = PerformAction(action, PerformType_Core.Automatically);
            wasPerformed = status == ActionStatus_core.Ok;
            return status;
        }
        return ActionStatus_core.Ok;
    }
}
