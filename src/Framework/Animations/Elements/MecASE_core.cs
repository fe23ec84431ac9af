/*
 * Runs a routine as an element of a sequence. Play waits if asked to, then Begin starts the
 * routine and a second one, the watchdog, that waits for its end and raises the finished event.
 * The flag isAnimating covers the whole span, the delay included.
 */
using System.Collections;
using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

/// <summary>Makes a routine when it is played.</summary>
public delegate IEnumerator EnumeratorDelegate();

/// <summary>Plays a routine and has finished when that ends.</summary>
public class MecASE_core : AnimationElement
{
    readonly EnumeratorDelegate enumeratorDelegate;
    /// <summary>
    /// The first holds the waiting routine during the delay and the real one after it, so Kill
    /// stops whichever is running.
    /// </summary>
    Routine? mainCoroutine, onFinishedWatchdogCoroutine;
    bool isAnimating;

    public MecASE_core(EnumeratorDelegate maker, AnimationScaleType scale = AnimationScaleType.DefaultScale) : base(scale) =>
        enumeratorDelegate = maker;

    public MecASE_core(EnumeratorDelegate maker, float onOverlapAllowedDelay, AnimationScaleType scale)
        : base(onOverlapAllowedDelay, scale) => enumeratorDelegate = maker;

    public override bool IsAnimating => isAnimating;

    /// <param name="delay">In plain seconds, whatever the speed of animations.</param>
    public override void Play(float delay)
    {
        // Playing again must end the earlier run first, or two routines would work on the same
        // things.
        Kill();
        isAnimating = true;
        overlapDelay?.Start(RaiseOverlapAllowed);
        if (delay > 0)
            mainCoroutine = Routines.After(delay, Begin, linkedTo: MecDelay_core.GetAnimationContainer_core());
        else
            Begin();
    }

    public override void Kill()
    {
        mainCoroutine?.Stop();
        // Without its watchdog a killed run ends without the finished event.
        onFinishedWatchdogCoroutine?.Stop();
        isAnimating = false;
    }

    void Begin()
    {
        var container = MecDelay_core.GetAnimationContainer_core();
        mainCoroutine = Routines.Run(enumeratorDelegate(), linkedTo: container);
        RaiseStart();
        // A listener may have killed the element while the start was raised; then no watchdog may
        // follow.
        if (isAnimating)
            onFinishedWatchdogCoroutine = Routines.Run(FinishAfter(mainCoroutine), linkedTo: container);
    }

    IEnumerator FinishAfter(Routine routine)
    {
        yield return routine;
        // Cleared before the event, so listeners already see the element at rest and can play it
        // again.
        isAnimating = false;
        RaiseFinished();
    }
}
