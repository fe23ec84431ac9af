/*
 * Holds the state that the timeline's queries and moves work on, and the operations that add and
 * remove elements. Every insertion ends in InsertEAD, which takes an id, puts the element in and
 * records the insertion on the current element if there is one. UndoAddEAD reverses this by id and
 * hands the id back to TakeId. Index 0 of ExpectedActions comes next, and the end of DoneActions
 * is the newest.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>The agenda and the history of a game: what is expected, what is being performed, what is done.</summary>
public partial class Timeline_core : Entity_core
{
    [Saved] public MovraList_core<TimelineElement_core> ExpectedActions { get; private set; }
    [Saved] public MovraList_core<TimelineElement_core> DoneActions { get; private set; }
    [Saved] public TimelineElement_core? CurrentAction { get; private set; }
    [Saved] public TurnType_core CurrentTurnType { get; internal set; }

    [Saved] int lastUsedId;
    /// <summary>
    /// Ids of insertions that were undone; TakeId uses these up before it raises lastUsedId.
    /// </summary>
    [Saved] readonly List<int> idsToReuse;
    [Saved] readonly bool alwaysAddCopyOfEad;

    public Timeline_core(bool alwaysAddCopyOfEad)
    {
        this.alwaysAddCopyOfEad = alwaysAddCopyOfEad;
        idsToReuse = [];
        ExpectedActions = new();
        DoneActions = new();
        CurrentTurnType = TurnType_core.InSeries;
    }

    public Timeline_core(Timeline_core objectToCopy) : base(objectToCopy)
    {
        alwaysAddCopyOfEad = objectToCopy.alwaysAddCopyOfEad;
        lastUsedId = objectToCopy.lastUsedId;
        idsToReuse = [.. objectToCopy.idsToReuse];
        ExpectedActions = new(objectToCopy.ExpectedActions);
        DoneActions = new(objectToCopy.DoneActions);
        CurrentAction = objectToCopy.CurrentAction?.GetCopy();
        CurrentTurnType = objectToCopy.CurrentTurnType;
    }

    public virtual Timeline_core GetCopy() => new(this);

    /// <summary>Puts an expected action first.</summary>
    public virtual void AddEAD(ExpectedActionData_core expected) => InsertEAD(expected, 0);

    /// <summary>An action added while another is performed is recorded there, so that an undo finds it.</summary>
    public virtual void InsertEAD(ExpectedActionData_core expected, int index)
    {
        var id = TakeId();
        // With the flag set the timeline keeps its own copy, so the caller may go on changing or
        // reusing the action it passed in.
        ExpectedActions.List.Insert(index, new(id, alwaysAddCopyOfEad ? expected.GetCopy() : expected));
        CurrentAction?.AddResult(new ActionInsertedToTimelineRAD_core(id, expected.GetType()));
    }

    /// <summary>Puts the actions first, in the order of the list.</summary>
    public void AddListOfEAD(IReadOnlyList<ExpectedActionData_core> expectedActions)
    {
        // Runs backwards because AddEAD inserts at the front: for A, B it inserts B, then A, which
        // leaves A before B.
        for (var i = expectedActions.Count - 1; i >= 0; i--)
            AddEAD(expectedActions[i]);
    }

    /// <summary>Inserts behind the element, or second when there is no such element.</summary>
    public void InsertEADAfterTimelineElementOfId(ExpectedActionData_core expected, int elementId) =>
        InsertEAD(expected, IndexAfter(elementId));

    public void InsertListOfEADAfterTimelineElementOfId(IReadOnlyList<ExpectedActionData_core> expectedActions, int elementId)
    {
        // Looked up once and then counted up, so that the actions keep their order; a fresh
        // look-up for each would reverse them.
        var index = IndexAfter(elementId);
        foreach (var expected in expectedActions)
            InsertEAD(expected, index++);
    }

    public bool AddEADAfterFirstOccurenceOfExpectedAction<T>(ExpectedActionData_core expected) where T : ExpectedActionData_core =>
        InsertAtFirst<T>(expected, offset: 1);

    public bool AddEADBeforeFirstOccurenceOfExpectedAction<T>(ExpectedActionData_core expected) where T : ExpectedActionData_core =>
        InsertAtFirst<T>(expected, offset: 0);

    public ActionStatus_core UndoAddEAD(int elementId)
    {
        var status = removeFromExpected(elementId);
        // The id is freed after a successful removal alone; otherwise an id still in use could be
        // given out twice.
        if (status == ActionStatus_core.Ok)
            idsToReuse.Add(elementId);
        return status;
    }

    public ActionStatus_core AddRADToCurrentAction(ResultActionData_core? result)
    {
        if (CurrentAction == null)
            return ActionStatus_core.NoCurrentActionOnTimeline;
        CurrentAction.AddResult(result);
        return ActionStatus_core.Ok;
    }

    public ActionStatus_core removeFromExpected(int id) =>
        Remove(ExpectedActions.List, ExpectedActions.List.FindIndex(element => element.Id == id));

    /// <summary>
    /// Searches from the newest end, so if an id occurs more than once the latest element goes.
    /// </summary>
    public ActionStatus_core removeFromDone(int id) =>
        Remove(DoneActions.List, DoneActions.List.FindLastIndex(element => element?.Id == id));

    static ActionStatus_core Remove(List<TimelineElement_core> elements, int index)
    {
        if (index < 0)
            return ActionStatus_core.Unknown;
        elements.RemoveAt(index);
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// The id freed last is reused first. If 4 and 5 are undone as 5, then 4, the next two
    /// insertions get 4 and 5 again. The first new id is 1.
    /// </summary>
    int TakeId()
    {
        if (idsToReuse.Count == 0)
            return ++lastUsedId;
        var id = idsToReuse[^1];
        idsToReuse.RemoveAt(idsToReuse.Count - 1);
        return id;
    }

    /// <summary>
    /// The limit keeps the index valid for Insert: with no such element it is 1, but 0 when nothing
    /// is expected. For the last of three elements it is 3, which appends.
    /// </summary>
    int IndexAfter(int elementId)
    {
        var found = ExpectedActions.List.FindIndex(element => element.Id == elementId);
        return Math.Min(found < 0 ? 1 : found + 1, ExpectedActions.Count);
    }

    bool InsertAtFirst<T>(ExpectedActionData_core expected, int offset) where T : ExpectedActionData_core
    {
        // Looks at elements of any owner; without a T nothing is inserted, no id is used and the
        // caller gets false.
        var index = GetIndexOfFistEADOfType<T>(AnyOwner);
        if (index < 0)
            return false;
        InsertEAD(expected, index + offset);
        return true;
    }
}
