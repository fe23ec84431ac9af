/*
 * Carries one step of the game through the timeline's lists under one id. An element starts with
 * its expected action; the performed action is added when it becomes current, and results are
 * collected while it is carried out. The results are what an undo works from, and the tag
 * component tells automatic steps from manual ones.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>An expected action, the performed action that answered it and what came of it.</summary>
public class TimelineElement_core : Entity_core
{
    public TimelineElement_core(int id, ExpectedActionData_core? expected, PerformedActionData_core? performed = null)
    {
        Id = id;
        EAD = expected;
        PAD = performed;
        Results = new();
    }

    public TimelineElement_core(TimelineElement_core objectToCopy) : base(objectToCopy)
    {
        Id = objectToCopy.Id;
        EAD = objectToCopy.EAD?.GetCopy();
        PAD = objectToCopy.PAD?.GetCopy();
        Results = new(objectToCopy.Results);
    }

    [Saved] public int Id { get; private set; }
    [Saved] public ExpectedActionData_core? EAD { get; private set; }
    /// <summary>
    /// Cleared by the timeline when the element goes back from current to expected.
    /// </summary>
    [Saved] public PerformedActionData_core? PAD { get; internal set; }
    [Saved] public MovraList_core<ResultActionData_core> Results { get; private set; }

    /// <summary>
    /// Without a performed action both this and WasDoneAutomatical are false, so one is not the
    /// negation of the other.
    /// </summary>
    public bool WasDoneManually => PAD != null && !HasComponentOfType<DoneAutomaticallyTag_Core>();
    public bool WasDoneAutomatical => PAD != null && HasComponentOfType<DoneAutomaticallyTag_Core>();

    public TimelineElement_core GetCopy() => new(this);

    public void AddResult(ResultActionData_core? result)
    {
        // A null result is ignored, so callers can pass on whatever they got without a check.
        if (result != null)
            (Results ??= new()).List.Add(result);
    }

    public void AddResults(List<ResultActionData_core>? results)
    {
        if (results != null)
            (Results ??= new()).List.AddRange(results);
    }

    public void ClearResults() => Results?.List.Clear();

    /// <summary>The first result whose class is exactly T.</summary>
    public T? GetFirstResultOfType<T>() where T : ResultActionData_core
    {
        foreach (var result in Results.List)
            if (result.GetType() == typeof(T))
                return (T)result;
        return null;
    }
}
