/*
 * Wraps a tween, given ready-made or made by a delegate at each Play, as an element of a sequence.
 * SetTween ties the tween's completion to the finished event and stops it; Play then sets speed
 * and delay and restarts it. Kill stops the tween together with the delays for start and overlap.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

/// <summary>Makes a tween when it is played, from what holds then.</summary>
public delegate Tween? DOTweenASEDelegate();

/// <summary>Plays a tween.</summary>
public class DOTweenASE_core : AnimationElement
{
    readonly DOTweenASEDelegate? tweenerDelegate;
    Tween? tweener;
    IDelay_core? onStartDelay;

    public DOTweenASE_core(Tween? tween) => SetTween(tween);

    public DOTweenASE_core(Tween? tween, float onOverlapAllowedDelay, AnimationScaleType scale) : base(onOverlapAllowedDelay, scale) =>
        SetTween(tween);

    public DOTweenASE_core(DOTweenASEDelegate maker) => tweenerDelegate = maker;

    public DOTweenASE_core(DOTweenASEDelegate maker, float onOverlapAllowedDelay, AnimationScaleType scale)
        : base(onOverlapAllowedDelay, scale) => tweenerDelegate = maker;

    public override bool IsAnimating => tweener?.IsPlaying == true;

    public override void Play(float delay)
    {
        if (tweenerDelegate != null)
            SetTween(tweenerDelegate());
        if (tweener == null)
        {
            DebugLogger_core.LogError(MissingMessage);
            return;
        }
        // Read at each Play, so a changed animation speed counts from the next one.
        tweener.Speed = AnimationScaleType.Speed();
        tweener.Delay(delay).Restart();
        // The overlap delay counts from the call of Play, not from the end of the delay given to
        // it.
        overlapDelay?.Start(RaiseOverlapAllowed);
        onStartDelay = RaiseStartAfter(delay);
    }

    public override void Kill()
    {
        tweener?.Kill();
        onStartDelay?.Kill();
        overlapDelay?.Kill();
    }

    public override void Finish()
    {
        // The events come first, so listeners are called while the tween has not yet been killed.
        base.Finish();
        Kill();
    }

    protected virtual string MissingMessage => "Tweener ktory probujesz odpalic jest nullem";

    /// <summary>The tween waits until it is played here.</summary>
    void SetTween(Tween? tween)
    {
        tweener = tween;
        if (tween == null)
            DebugLogger_core.LogError("Podano pusty tweener");
        else
            tween.OnComplete(RaiseFinished).Kill();
    }
}
