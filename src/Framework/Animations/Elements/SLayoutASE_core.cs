/*
 * Animates a LayoutAnimation as an element of a sequence. The constructor checks its input and
 * fixes the duration, Play starts the glide through the virtual animate method, and the layout
 * calls RaiseFinished at the end. The subclass swaps only that method, to receive the progress
 * instead of setting a final state.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

/// <summary>Lets a flat thing glide to how an action leaves it.</summary>
public class SLayoutASE_core : AnimationElement
{
    readonly Action? animAction;

    /// <summary>Without it, or without anything to do, the element plays nothing.</summary>
    protected readonly LayoutAnimation? sLayout;
    protected readonly float animationDuration;

    public SLayoutASE_core(LayoutAnimation? sLayout, Action? animAction, float duration, float onOverlapAllowedDelay = 0,
        AnimationScaleType scale = AnimationScaleType.DefaultScale) : base(onOverlapAllowedDelay, scale)
    {
        // Leaving early keeps sLayout null, and the Exists checks below then make the element do
        // nothing instead of failing.
        if (sLayout == null || animAction == null)
        {
            DebugLogger_core.LogError("Podany SLayout albo animacja są nullem!");
            return;
        }
        (this.sLayout, this.animAction, animationDuration) = (sLayout, animAction, duration / scale.Speed());
    }

    /// <summary>
    /// Exists comes first, so a missing layout counts as not animating.
    /// </summary>
    public override bool IsAnimating => sLayout.Exists() && sLayout.IsAnimating;

    public override void Play(float delay)
    {
        if (!sLayout.Exists())
            return;
        animate(delay);
        overlapDelay?.Start(RaiseOverlapAllowed);
        RaiseStartAfter(delay);
    }

    public override void Kill()
    {
        if (sLayout.Exists())
            sLayout.Cancel();
        overlapDelay?.Kill();
    }

    /// <summary>
    /// Called only after Play has found the layout, which the constructor stores together with the
    /// action; that is why neither is checked again.
    /// </summary>
    protected virtual void animate(float delay) => sLayout!.Animate(animationDuration, delay, animAction!, RaiseFinished);
}

/// <summary>Calls an action with the progress, from 0 to 1.</summary>
public sealed class CustomSLayoutASE_core(
    LayoutAnimation? sLayout, Action<float>? customAnimAction, float duration, float onOverlapAllowedDelay = 0,
    AnimationScaleType scale = AnimationScaleType.DefaultScale)
    : SLayoutASE_core(sLayout, customAnimAction == null ? null : () => { }, duration, onOverlapAllowedDelay, scale)
{
    // The base gets an empty action just to pass its check. If customAnimAction is null, the base
    // gets null as well, keeps no layout, and Play returns before coming here.
    protected override void animate(float delay) => sLayout!.Animate(animationDuration, delay, customAnimAction!, RaiseFinished);
}
