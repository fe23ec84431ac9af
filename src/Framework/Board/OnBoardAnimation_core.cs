/*
 * Holds the kind, type and state of a board animation and its completion event, and leaves the
 * playing to subclasses. They set the state themselves and report an end through
 * RaiseMainAnimationCompleted.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>What the animations of the board have in common.</summary>
public abstract class OnBoardAnimation_core : Component, IBoardAnimation
{
    protected static readonly Random random = new();

    public event OnBoardAnimationEventHandler? OnMainAnimationCompleted;

    /// <summary>
    /// Left unset it is InvalidType, which BoardAnimationManager_core matches with any mask.
    /// </summary>
    public BoardAnimationType boardAnimationType;
    public AnimationType animationType = AnimationType.Looped;
    protected AnimationState mainAnimationState = AnimationState.Absence;

    public virtual AnimationState GetMainAnimationActiveState() => mainAnimationState;
    public virtual AnimationType GetMainAnimationType() => animationType;
    public virtual BoardAnimationType GetBoardAnimationType() => boardAnimationType;
    public virtual string GetName() => Owner.Name;

    /// <summary>Called once, before anything is played.</summary>
    public abstract void Setup();
    public abstract void SwitchMainAnimationToState(AnimationState state);
    public abstract void PlayMainAnimationFromRandomMoment();

    /// <summary>
    /// Subclasses need this, since C# lets only the declaring class raise an event.
    /// </summary>
    protected void RaiseMainAnimationCompleted() => OnMainAnimationCompleted?.Invoke(this);
}
