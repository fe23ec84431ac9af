/*
 * Runs the sequence that the other half of the class has built. Play starts element 0, and from
 * then on the events of the elements drive everything: each handler lets PlayNext look up the
 * followers attached to that event, and PlayElement subscribes to them and starts them. Once as
 * many elements have finished as the sequence holds, EndRun reports the end and repeats the run if
 * it loops. Kill returns the shared lists and subscriptions to their state before a run.
 */
namespace Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;

public partial class AnimationSequence_core
{
    public void Play(float delay = 0)
    {
        // Without this, handlers would be attached a second time to elements still running, and
        // elements already finished would count for the new run.
        Kill();
        LogStart();
        PlayElement(sequenceElements[0], delay);
        if (delay == 0)
            RaiseStart();
        else
            new MecDelay_core(delay, AnimationScaleType).Start(RaiseStart);
    }

    /// <summary>
    /// The delay holds for the first run only. EndRun repeats with loopDelay, which is 0 until the
    /// other overload sets it and which Kill leaves as it is.
    /// </summary>
    public void PlayInLoop(float delay = 0)
    {
        Play(delay);
        // Has to follow Play, because the Kill in there switches looping off.
        IsLooping = true;
    }

    /// <param name="loopDelay">The pause before each repetition.</param>
    public void PlayInLoop(float initialDelay, float loopDelay)
    {
        Play(initialDelay);
        this.loopDelay = loopDelay;
        IsLooping = true;
    }

    /// <summary>Stops at once without raising events. It can be played again.</summary>
    public void Kill()
    {
        IsLooping = false;
        foreach (var element in sequenceElements)
            element.Kill();
        onOverlapAllowedDelay?.Kill();
        finishedAnimating.Clear();
        currentRunning.Clear();
        foreach (var element in sequenceElements)
            StopListening(element);
    }

    public void Finish()
    {
        IsLooping = false;
        if (onOverlapAllowedTriggerDefinition is { } definition)
            RaiseOverlapAllowed(definition.OnOverlapAllowed);
        RaiseFinished();
        Kill();
    }

    /// <summary>Whoever listened to an element before it plays here is called before the sequence goes on.</summary>
    void PlayElement(IAnimationSequenceElement_core element, float delay)
    {
        var id = sequenceElements.IndexOf(element);
        if (startConditionDelegates.TryGetValue(id, out var mayStart) && !mayStart(this))
        {
            // The handlers are called directly, without a subscription, so the followers still get
            // their turn and the element counts towards the end of the run. Its own delay is
            // dropped.
            OnElementStarted(element);
            OnElementOverlapAllowed(element);
            OnElementFinished(element);
            return;
        }
        // Subscribed before Play, because an element may raise its events inside that call, as
        // EmptyASE_core does without a delay.
        element.OnASEStart += OnElementStarted;
        element.OnASEFinished += OnElementFinished;
        element.OnASEOverlapAllowed += OnElementOverlapAllowed;
        element.Play(delay);
        currentRunning.Add(element);
        LogPlayed(element);
    }

    void StopListening(IAnimationSequenceElement_core element)
    {
        element.OnASEStart -= OnElementStarted;
        element.OnASEFinished -= OnElementFinished;
        element.OnASEOverlapAllowed -= OnElementOverlapAllowed;
    }

    void OnElementStarted(IAnimationSequenceElement_core element)
    {
        PlayNext(EventType.OnStart, element);
        element.OnASEStart -= OnElementStarted;
        AllowOverlapIfDue(EventType.OnStart, element);
    }

    void OnElementOverlapAllowed(IAnimationSequenceElement_core element)
    {
        PlayNext(EventType.OnOverlapAllowed, element);
        element.OnASEOverlapAllowed -= OnElementOverlapAllowed;
        AllowOverlapIfDue(EventType.OnOverlapAllowed, element);
    }

    void OnElementFinished(IAnimationSequenceElement_core element)
    {
        LogFinished(element.Name, " element finished.");
        // Followers are played before this element is counted. With three EmptyASE_core chained on
        // finish without delays the calls nest: the third is counted first, then the second, then
        // the first, which brings the count to 3 and ends the run.
        PlayNext(EventType.OnFinished, element);
        element.OnASEFinished -= OnElementFinished;
        finishedAnimating.Add(element);
        AllowOverlapIfDue(EventType.OnFinished, element);
        if (finishedAnimating.Count == sequenceElements.Count)
            EndRun();
    }

    /// <summary>What is played may add elements and call back at once, so the list can grow meanwhile.</summary>
    void PlayNext(EventType type, IAnimationSequenceElement_core element)
    {
        var id = sequenceElements.IndexOf(element);
        for (var i = 0; i < eventDefinitions.Count; i++)
            if (eventDefinitions[i] is var next && next.EventType == type && next.IDToAttachTo == id)
                PlayElement(sequenceElements[next.IDToPlay], next.Delay);
    }

    void AllowOverlapIfDue(EventType type, IAnimationSequenceElement_core element)
    {
        if (onOverlapAllowedTriggerDefinition is not { } definition || definition.Type != type
            || definition.AnimationId != sequenceElements.IndexOf(element))
            return;
        if (definition.Delay <= 0)
        {
            RaiseOverlapAllowed(definition.OnOverlapAllowed);
            return;
        }
        // Kept in the field so that Kill and ClearOverlapAllowedDefinition can stop it.
        onOverlapAllowedDelay = new MecDelay_core(definition.Delay, AnimationScaleType);
        onOverlapAllowedDelay.Start(() => RaiseOverlapAllowed(definition.OnOverlapAllowed));
    }

    void EndRun()
    {
        LogFinished(Name, " Finished animating");
        // Emptied before the event is raised, so that a listener that plays the sequence again
        // does not lose the state of its new run. IsLooping is read after the event, so a listener
        // can still prevent the repetition with Kill.
        finishedAnimating.Clear();
        currentRunning.Clear();
        RaiseFinished();
        if (IsLooping)
            PlayInLoop(loopDelay);
    }

    void RaiseStart()
    {
        if (OnASEStart == null)
            return;
        OnASEStart(this);
        LogStartRaised();
    }

    void RaiseFinished()
    {
        // The element event comes first, so an outer sequence goes on before the listeners of
        // OnAnimationSequenceFinished are called.
        OnASEFinished?.Invoke(this);
        OnAnimationSequenceFinished?.Invoke(this);
    }

    void RaiseOverlapAllowed(AnimationSequenceDelegate? handler)
    {
        handler?.Invoke(this);
        OnAnimationSequenceOverlapAllowed?.Invoke(this);
        OnASEOverlapAllowed?.Invoke(this);
    }
}
