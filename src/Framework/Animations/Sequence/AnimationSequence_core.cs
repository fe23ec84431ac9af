/*
 * Holds the elements of a sequence and the rules by which they follow each other. The constructors
 * put in element 0, which needs no trigger; the public Add methods for elements end in Add, which
 * appends one and records the event of an earlier element that plays it. Elements are referred to
 * by their index in the list, and the event definitions, start conditions and overlap definition
 * all use that id. The playing half of the class reads these collections during a run.
 */
using Movra.Logic;

namespace Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;

/// <summary>Chains animations by their events. It is an element itself, so sequences nest to any depth.</summary>
public partial class AnimationSequence_core : IAnimationSequence_core, IAnimationSequenceElement_core
{
    /// <summary>Which element an event of an earlier one plays.</summary>
    readonly record struct EventDefinition(EventType EventType, int IDToAttachTo, int IDToPlay, float Delay);

    /// <summary>
    /// The index is the id that the additions return. Nothing is removed or reordered, so ids stay
    /// valid. The handlers find an element with IndexOf, which gives its first place, so an
    /// instance has to stand here only once to be told apart.
    /// </summary>
    readonly List<IAnimationSequenceElement_core> sequenceElements = [];
    readonly List<IAnimationSequenceElement_core> finishedAnimating = [], currentRunning = [];
    readonly List<EventDefinition> eventDefinitions = [];
    readonly Dictionary<int, StartConditionDelegate_core> startConditionDelegates = [];
    OnOverlapAllowedDefinition_core? onOverlapAllowedTriggerDefinition;
    IDelay_core? onOverlapAllowedDelay;
    float loopDelay;

    /// <summary>
    /// Play starts with element 0 and additions need an earlier element to attach to, so the list
    /// must not begin empty.
    /// </summary>
    public AnimationSequence_core() => Append(new EmptyASE_core());

    public AnimationSequence_core(IAnimationSequenceElement_core? firstElement)
    {
        if (firstElement == null)
            DebugLogger_core.LogWarning(
                "First animation in sequence is null, if it's intentional, use AnimationSequence_core() instead");
        Append(firstElement ?? new EmptyASE_core());
    }

    public event AnimationSequenceDelegate? OnAnimationSequenceFinished;
    public event AnimationSequenceDelegate? OnAnimationSequenceOverlapAllowed;
    public event AnimationSequenceElementDelegate? OnASEStart;
    public event AnimationSequenceElementDelegate? OnASEFinished;
    public event AnimationSequenceElementDelegate? OnASEOverlapAllowed;

    /// <summary>Plays it again after each complete run.</summary>
    public bool IsLooping { get; set; }

    public string Name { get; set; } = "";
    /// <summary>
    /// A finished element is not taken out of currentRunning, so this does not drop to false
    /// between one element and the next.
    /// </summary>
    public bool IsAnimating => currentRunning.Count > 0;
    /// <summary>
    /// An outer sequence asks this while it is being built, so the definition must be in place
    /// before anything is attached to the overlap of this sequence.
    /// </summary>
    public bool IsOverlapAllowedEventDefined => onOverlapAllowedTriggerDefinition != null;
    public AnimationScaleType AnimationScaleType => AnimationScaleType.DefaultScale;

    public int AddAfterPreviousASEOnFinished(IAnimationSequenceElement_core? element, float delay = 0) =>
        AddAfterPreviousASEOnFinished(sequenceElements.Count - 1, element, delay);

    public int AddAfterPreviousASEOnOverlapAllowed(IAnimationSequenceElement_core? element, float delay = 0) =>
        AddAfterPreviousASEOnOverlapAllowed(sequenceElements.Count - 1, element, delay);

    public int AddAfterPreviousASEOnAnimationStart(IAnimationSequenceElement_core? element, float delay = 0) =>
        AddAfterPreviousASEOnAnimationStart(sequenceElements.Count - 1, element, delay);

    public int AddAfterPreviousASEOnFinished(int previousAnimID, IAnimationSequenceElement_core? element, float delay = 0) =>
        Add(EventType.OnFinished, previousAnimID, element, delay);

    public int AddAfterPreviousASEOnOverlapAllowed(int previousAnimID, IAnimationSequenceElement_core? element, float delay = 0) =>
        Add(EventType.OnOverlapAllowed, previousAnimID, element, delay);

    public int AddAfterPreviousASEOnAnimationStart(int previousAnimID, IAnimationSequenceElement_core? element, float delay = 0) =>
        Add(EventType.OnStart, previousAnimID, element, delay);

    /// <summary>
    /// The id is not checked against the list. Id 0 belongs to the element from the constructor,
    /// which no addition returns.
    /// </summary>
    public void AddStartCondition(int animationId, StartConditionDelegate_core? condition)
    {
        if (condition != null && !startConditionDelegates.TryAdd(animationId, condition))
            DebugLogger_core.LogError($"Start condition delegate for animation with id {animationId} already exists");
    }

    public void AddOnOverlapAllowedDefinition(OnOverlapAllowedDefinition_core? definition)
    {
        if (definition == null)
            return;
        // Also stops a timer of the old definition, which would otherwise still call the old
        // handler.
        ClearOverlapAllowedDefinition();
        onOverlapAllowedTriggerDefinition = definition;
    }

    public void ClearOverlapAllowedDefinition()
    {
        onOverlapAllowedTriggerDefinition = null;
        onOverlapAllowedDelay?.Kill();
        onOverlapAllowedDelay = null;
    }

    int Add(EventType type, int previous, IAnimationSequenceElement_core? element, float delay)
    {
        // The -1 of a refused addition is refused here in turn, so what is chained to it by id
        // stays out as well. With two elements in the list, 0 and 1 are accepted.
        if (element == null || previous < 0 || previous >= sequenceElements.Count)
            return -1;
        if (type == EventType.OnOverlapAllowed && !sequenceElements[previous].IsOverlapAllowedEventDefined)
        {
            DebugLogger_core.LogError("Poprzednia animacja nie posiada zdefiniowanego eventu OnOverlapAllowed");
            return -1;
        }
        // Appended only after the checks: an element without an event to play it would not finish,
        // and the run would not reach its full count.
        var id = Append(element);
        eventDefinitions.Add(new EventDefinition(type, previous, id, delay));
        return id;
    }

    int Append(IAnimationSequenceElement_core element)
    {
        // Taken before adding, so it equals the new index: with two elements in the list the next
        // gets id 2 and, if it has no name, the name ASE_2.
        var id = sequenceElements.Count;
        sequenceElements.Add(element);
        if (string.IsNullOrEmpty(element.Name))
            element.Name = $"ASE_{id}";
        return id;
    }
}
