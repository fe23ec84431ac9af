namespace Movra.Logic.ObjectCore;

// What can be answered now.
public abstract partial class GameModel_core
{
    const int MaxUpdatePasses = 1001;

    public ExpectedActionData_core? GetExpected(int playerId) => Timeline.getExpectedAction(playerId);

    public ExpectedActionData_core? GetFirstExpected() => Timeline.GetFirstExpected();

    public TimelineElement_core? GetFirstExpectedTimelineElement() => Timeline.GetFirstExpectedTimelineElement();

    public int GetFirstExpectedOwnerId() => GetFirstExpected()?.OwnerPlayerId ?? LogicConsts_core.InvalidId;

    /// <summary>The id of what caused the expected action, -1 when it carries none.</summary>
    public int GetSourceTypeId(ExpectedActionData_core? expected) =>
        expected?.GetFirstComponentOfType<ExpectedActionDataSource_core>()?.SourceTypeId ?? LogicConsts_core.InvalidId;

    /// <summary>Everything that the player may choose from now.</summary>
    public List<ExpectedActionData_core> GenerateExpectedActionsList(int playerId) => [.. ExpectedActionsOf(playerId)];

    /// <summary>The list itself: it is good until the next action is performed or taken back.</summary>
    List<ExpectedActionData_core> ExpectedActionsOf(int playerId) => ExpectedActionsFor(GetExpected(playerId));

    List<ExpectedActionData_core> ExpectedActionsFor(ExpectedActionData_core? expected) =>
        expected != null && expected == cachedExpectedActionsListSource && cachedExpectedActionsList.Count > 0
            ? cachedExpectedActionsList
            : generateNewExpectedActionsListForExpected(expected);

    protected virtual List<ExpectedActionData_core> generateNewExpectedActionsListForExpected(ExpectedActionData_core? expected)
    {
        ClearExpectedActionsCache();
        cachedExpectedActionsListSource = expected;
        var list = cachedExpectedActionsList;
        if (expected != null)
            list.Add(expected);
        LetSystemsUpdate(list);
        list.RemoveAll(action => action.IsVirtual == IsExpectedVirtual_core.True);
        foreach (var action in list)
            MarkUnfulfilledConditions(action);
        return list;
    }

    /// <summary>Asks every system again until none has anything to change.</summary>
    void LetSystemsUpdate(List<ExpectedActionData_core> list)
    {
        var hasChanged = true;
        for (var pass = 0; hasChanged; pass++)
        {
            if (pass == MaxUpdatePasses)
            {
                DebugLogger_core.LogError("Infinity loop, źle napisane UpdateExpectedActionList");
                return;
            }
            hasChanged = false;
            actionSystems.ForEachExpectedActionsSystem(system =>
            {
                var answer = system.UpdateExpectedActionsList(list);
                hasChanged |= answer == Boolean_core.True;
                if (answer == Boolean_core.Invalid)
                    DebugLogger_core.LogError($"Not implemented EAD system {system.GetType().FullName}");
            });
        }
    }

    void MarkUnfulfilledConditions(ExpectedActionData_core expected)
    {
        var mark = expected.GetFirstComponentOfType<ConditionNotFullfilled_Core>();
        if (expected.AllConditionFullfield(this))
            expected.RemoveComponent(mark);
        else if (mark == null)
            expected.AddComponent(new ConditionNotFullfilled_Core());
    }

    /// <summary>Starts a new list instead of emptying the old one, which a caller may still be reading.</summary>
    void ClearExpectedActionsCache()
    {
        cachedExpectedActionsList = [];
        cachedExpectedActionsListSource = null;
    }
}
