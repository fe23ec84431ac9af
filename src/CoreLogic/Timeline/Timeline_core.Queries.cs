/*
 * Answers what can be done next, read from the front of ExpectedActions, and what was done last,
 * read from the end of DoneActions. Nothing here changes the timeline. Most look-ups in the
 * history go through NewestDone, which takes a condition and returns the first match from the
 * newest end, or null. CurrentTurnType decides whether a player may answer an element that isn't
 * first.
 */
using System.Text;

namespace Movra.Logic.ObjectCore;

// What comes next and what came last. An owner of -1 stands for any owner.
public partial class Timeline_core
{
    const int AnyOwner = -1;

    /// <summary>The element that the player can answer now.</summary>
    public TimelineElement_core? getExpectedTimelineElementFromExpectedAction(int playerId)
    {
        var head = GetFirstExpectedTimelineElement();
        if (head?.EAD?.OwnerPlayerId == playerId)
            return head;
        if (CurrentTurnType != TurnType_core.Parallel)
            return null;
        // In parallel a player may answer an element behind those of others, but not beyond a
        // waiting change of turn type. With owners 1, 2, then a change, then 3, player 2 gets the
        // second element and player 3 gets null.
        foreach (var element in ExpectedActions.List)
        {
            if (element.EAD is ChangeCurrentTurnTypeEAD_core)
                return null;
            if (element.EAD?.OwnerPlayerId == playerId)
                return element;
        }
        return null;
    }

    public ExpectedActionData_core? getExpectedAction(int playerId) => getExpectedTimelineElementFromExpectedAction(playerId)?.EAD;

    public TimelineElement_core? GetFirstExpectedTimelineElement() => ExpectedActions.Count > 0 ? ExpectedActions[0] : null;

    public ExpectedActionData_core? GetFirstExpected() => GetFirstExpectedTimelineElement()?.EAD;

    public TimelineElement_core? GetLastDoneTimelineElement() => DoneActions.Count > 0 ? DoneActions[^1] : null;

    /// <summary>The player's newest done element but <paramref name="offset"/>.</summary>
    public TimelineElement_core? GetLastDoneTimelineElement(int playerId, int offset)
    {
        if (offset < 0 || offset >= DoneActions.Count)
            return null;
        if (playerId == AnyOwner)
            return DoneActions[DoneActions.Count - 1 - offset];
        // The offset is counted down at matching elements alone, since && skips the decrement for
        // other owners. For owners 1, 2, 1 and offset 1, player 1 gets the oldest element.
        for (var i = DoneActions.Count - 1; i >= 0; i--)
            if (DoneActions[i]?.EAD?.OwnerPlayerId == playerId && offset-- == 0)
                return DoneActions[i];
        return null;
    }

    public PerformedActionData_core? GetLastPerformedAction() => GetLastDoneTimelineElement()?.PAD;

    public PerformedActionData_core? GetLastPerformedAction(int offset) => GetLastDoneTimelineElement(AnyOwner, offset)?.PAD;

    public TimelineElement_core? GetLastDoneNotAutomaticTimelineElement(int playerId) =>
        NewestDone(element => IsExpected<ExpectedActionData_core>(element, playerId) && element.WasDoneManually);

    public TimelineElement_core? GetLastDoneTimelineElementFromDoneActions(int playerId, bool includeControllerActions) =>
        NewestDone(element => IsExpected<ExpectedActionData_core>(element, playerId)
            || includeControllerActions && element.EAD?.OwnerPlayerId == LogicConsts_core.ControllerActionPlayerID);

    public TimelineElement_core? GetDoneTimelineListElementWithId(int id) => NewestDone(element => element.Id == id);

    /// <summary>The last move, oldest first: what was performed by hand last, and everything automatic after it.</summary>
    public List<TimelineElement_core> GetAllLastDoneTimelineElements(bool ignoreParallelTurns)
    {
        // Starts as the type in force now and is wound back during the walk, because older
        // elements may have been done under another type.
        var turnType = CurrentTurnType;
        var first = DoneActions.Count;
        while (--first >= 0)
        {
            var element = DoneActions[first];
            // This comes before the test below, so the change itself and everything older are
            // judged by the type that held before it.
            if (element.PAD?.GetType() == typeof(ChangeCurrentTurnTypePAD_core))
                turnType = element.GetFirstResultOfType<CurrentTurnTypeChangedRAD_core>()?.PreviousTurnType ?? turnType;
            var isPartOfParallelTurn = !ignoreParallelTurns && turnType == TurnType_core.Parallel;
            // Elements of a parallel turn don't end the move even when done by hand. After a
            // manual M in series, an automatic change to Parallel and manual X and Y, the walk
            // passes Y, X and the change, stops at M and returns all four.
            if (!element.HasComponentOfType<DoneAutomaticallyTag_Core>() && !isPartOfParallelTurn)
                break;
        }
        // When nothing stopped the walk, first is -1 and the whole history is returned; an empty
        // history gives an empty list.
        return DoneActions.List[Math.Max(first, 0)..];
    }

    public void DebugLogExpected()
    {
        var text = new StringBuilder();
        foreach (var element in ExpectedActions.List)
            text.Append($"{element.EAD?.GetType().FullName} : {element.EAD?.OwnerPlayerId}, ");
        DebugLogger_core.Log(text, DebugLogType.Untyped);
    }

    /// <summary>Logs the newest done actions, all of them for -1.</summary>
    public void DebugLastDone(int count)
    {
        var text = new StringBuilder();
        // A count above the number of done elements makes the argument negative, and Skip then
        // leaves out nothing.
        foreach (var element in DoneActions.List.Skip(count < 0 ? 0 : DoneActions.Count - count))
            text.Append($"{element.PAD?.GetType().FullName} : {element.PAD?.OwnerPlayerId}, ");
        DebugLogger_core.Log(text, DebugLogType.Untyped);
    }

    TimelineElement_core? NewestDone(Predicate<TimelineElement_core> isMatch)
    {
        for (var i = DoneActions.Count - 1; i >= 0; i--)
            if (DoneActions[i] is { } element && isMatch(element))
                return element;
        return null;
    }
}
