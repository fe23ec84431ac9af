namespace Movra.Logic.ObjectCore;

// Look-ups by the class of the actions. A class also stands for those derived from it, unless a query says otherwise.
public partial class Timeline_core
{
    public List<TimelineElement_core> GetExpectedTimelineElementOfExpectedType<T>(int owner) where T : ExpectedActionData_core =>
        ExpectedActions.List.FindAll(element => IsExpected<T>(element, owner));

    /// <summary>The elements of type T up to the first of type U, that one included when it is a T too.</summary>
    public List<TimelineElement_core> GetExpectedTimelineElementOfExpectedTypeUntilU<T, U>(int owner)
        where T : ExpectedActionData_core where U : ExpectedActionData_core
    {
        var found = new List<TimelineElement_core>();
        foreach (var element in ExpectedActions.List)
        {
            if (IsExpected<T>(element, owner))
                found.Add(element);
            if (element.EAD is U)
                break;
        }
        return found;
    }

    public int GetIndexOfFistEADOfType<T>(int owner) where T : ExpectedActionData_core
    {
        for (var i = 0; i < ExpectedActions.Count; i++)
            if (IsExpected<T>(ExpectedActions[i], owner))
                return i;
        return -1;
    }

    // All that follow look at the done elements, the newest first.

    public List<TimelineElement_core> GetDoneTimelineElementOfExpectedType<T>(int owner) where T : ExpectedActionData_core =>
        [.. NewestFirst().Where(element => IsExpected<T>(element, owner))];

    /// <summary>The unbroken run of matching elements at the end.</summary>
    public List<TimelineElement_core> GetDoneTimelineElementOfExpectedTypeUntilOtherAction<T>(int owner)
        where T : ExpectedActionData_core =>
        [.. NewestFirst().Where(element => element.EAD != null).TakeWhile(element => IsExpected<T>(element, owner))];

    /// <summary>Everything performed since the last T of the owner, and that T.</summary>
    public List<TimelineElement_core> GetAllDoneActionsUntilTIncludingT<T>(int owner) where T : PerformedActionData_core
    {
        var found = new List<TimelineElement_core>();
        foreach (var element in NewestFirst().Where(element => element.PAD != null))
        {
            found.Add(element);
            if (IsPerformed<T>(element, owner))
                break;
        }
        return found;
    }

    /// <summary>The elements that a T answered since the last U.</summary>
    public List<TimelineElement_core> GetGetDoneActionOfTypeExpectedTypeTUntilU<T, U>(int owner)
        where T : PerformedActionData_core where U : PerformedActionData_core =>
        [.. NewestFirst()
            .TakeWhile(element => IsPerformed<T>(element, owner) || element.PAD is not U)
            .Where(element => IsPerformed<T>(element, owner))];

    /// <summary>The owner's T elements since their last U. In series another owner's T ends the search, in parallel it doesn't.</summary>
    public List<TimelineElement_core> GetGetDoneTimelineElementOfTypeExpectedTypeTUntilU<T, U>(int owner)
        where T : ExpectedActionData_core where U : ExpectedActionData_core
    {
        var found = new List<TimelineElement_core>();
        var isParallel = CurrentTurnType == TurnType_core.Parallel;
        foreach (var element in NewestFirst().Where(element => element.EAD != null))
        {
            if (element.EAD is ChangeCurrentTurnTypeEAD_core)
                isParallel = !isParallel;
            else if (IsExpected<ExpectedActionData_core>(element, owner))
            {
                if (element.EAD is T)
                    found.Add(element);
                if (element.EAD is U)
                    break;
            }
            else if (!isParallel && element.EAD is T)
                break;
        }
        return found;
    }

    /// <summary>The last T, unless a G came after it.</summary>
    public TimelineElement_core? GetLastDoneTimelineElementWithEADOfTypeTBeforeTypeG<T, G>()
        where T : ExpectedActionData_core where G : ExpectedActionData_core =>
        NewestDone(element => element.EAD is T or G) is { EAD: T } found ? found : null;

    /// <summary>The last element that an action of exactly the class T answered.</summary>
    public TimelineElement_core? GetLastDoneOfType<T>(int owner) where T : PerformedActionData_core =>
        NewestDone(element => element.PAD?.GetType() == typeof(T) && IsPerformed<T>(element, owner));

    /// <summary>As <see cref="GetLastDoneOfType{T}"/>, but -1 is an owner like any other.</summary>
    public TimelineElement_core? GetLastDoneOfTypeForPlayer<T>(int owner) where T : PerformedActionData_core =>
        NewestDone(element => element.PAD?.GetType() == typeof(T) && element.PAD.OwnerPlayerId == owner);

    public TimelineElement_core? GetLastDoneActionWithCertainPAD(PerformedActionData_core performed) =>
        NewestDone(element => element.PAD?.GetType() == performed.GetType());

    /// <summary>How many matching elements stand side by side around this moment, done and expected together.</summary>
    public int GetSoroundingActionsOfTypeCount<T>(int owner) where T : ExpectedActionData_core =>
        GetDoneTimelineElementOfExpectedTypeUntilOtherAction<T>(owner).Count
        + ExpectedActions.List.Where(element => element.EAD != null).TakeWhile(element => IsExpected<T>(element, owner)).Count();

    IEnumerable<TimelineElement_core> NewestFirst()
    {
        for (var i = DoneActions.Count - 1; i >= 0; i--)
            if (DoneActions[i] is { } element)
                yield return element;
    }

    static bool IsExpected<T>(TimelineElement_core element, int owner) where T : ExpectedActionData_core =>
        element.EAD is T expected && (owner == AnyOwner || expected.OwnerPlayerId == owner);

    static bool IsPerformed<T>(TimelineElement_core element, int owner) where T : PerformedActionData_core =>
        element.PAD is T performed && (owner == AnyOwner || performed.OwnerPlayerId == owner);
}
