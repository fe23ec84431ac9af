/*
 * Puts a card where the hand wants it, at once through SetTransformData or over time through
 * AnimateTransformData, and passes pointer input on as events that carry this holder. The holder
 * takes the place along the row while rotatedContent takes the lowering and the tilt, so both have
 * to be driven together. Two flags say what is under way: one for the move to a place, set and
 * cleared here, and one for a slide, which a derived class has to set, since SlideIn and SlideOut
 * do nothing here. A new move replaces a running one, unless a slide runs as well.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Holds one card of a hand, moves it to its place, and tells what the player does with it.</summary>
public class PlayerCardsScrollCardContainer_core : Component, IPointerEnter, IPointerExit, IPointerClick
{
    /// <summary>
    /// The holder's own move. It is started through Routines and not through Run, so it is kept
    /// here to be stopped on its own, beside StopRoutines.
    /// </summary>
    Routine? _way;

    public delegate void OnCardAnimationFinishedDelegate(PlayerCardsScrollCardContainer_core container);
    public delegate void OnCardContainerClickedEventHandler(PlayerCardsScrollCardContainer_core container);

    public event OnCardAnimationFinishedDelegate? OnCardAnimationFinished;
    public event OnCardAnimationFinishedDelegate? OnSlideAnimationFinished;
    public event OnCardAnimationFinishedDelegate? OnSlideInStarted;
    public event OnCardAnimationFinishedDelegate? OnSlideOutStarted;
    public event OnCardContainerClickedEventHandler? OnCardContainerPointerEnter;
    public event OnCardContainerClickedEventHandler? OnCardContainerPointerExit;
    public event OnCardContainerClickedEventHandler? OnCardContainerLMBClicked;
    public event OnCardContainerClickedEventHandler? OnCardContainerRMBClicked;

    /// <summary>Clicked by a finger.</summary>
    public event OnCardContainerClickedEventHandler? OnCardContainerTap;

    /// <summary>What is seen of the card: it is lowered and tilted, the holder only moves to the side.</summary>
    public RectTransform? rotatedContent { get; set; }
    public RectTransform? RoatetedContent => rotatedContent;

    /// <summary>
    /// Only cleared in this class. A derived class that sets it has to end with
    /// onSlideAnimationFinished or CancelAllAnimations, or else AnimateTransformData goes on
    /// refusing to replace a running move.
    /// </summary>
    public bool IsSlideAnimating { get; protected set; }
    public bool IsAnimatingTransformData { get; private set; }
    public bool IsAnimating => IsSlideAnimating || IsAnimatingTransformData;
    public bool IsPointerInside { get; private set; }

    /// <summary>
    /// Doesn't stop a running move, which could then overwrite the place; SetCardsTransformData
    /// stops it first for that reason. Null changes nothing.
    /// </summary>
    public void SetTransformData(PlayersCardsScroll_core.CardTransformData? data, float y)
    {
        if (data == null)
            return;
        Rect.AnchoredPosition = new Vector2(data.XAnchoredPos, y);
        rotatedContent?.LocalPosition = new Vector3(0, data.YLocalPos, 0);
        rotatedContent?.LocalEuler = new Vector3(0, 0, data.Rotation);
    }

    /// <summary>Goes on from where an earlier animation was. Without a place it only ends that.</summary>
    public void AnimateTransformData(
        PlayersCardsScroll_core.CardTransformData? data, float y, float duration, bool allowBounceInDiscarded, float delay)
    {
        if (!Owner.ActiveInHierarchy)
            return;
        // Both must run for a refusal: beside a slide alone a move may start, and a move alone is
        // replaced below.
        if (IsAnimatingTransformData && IsSlideAnimating)
        {
            DebugLogger_core.Log("Uwaga, karta juz sie animuje");
            return;
        }
        if (IsAnimatingTransformData)
            StopAnimatingTransformData();
        // Checked after the stop, so that a call with null still ends a running move.
        if (data == null)
            return;
        setIsAnimatingTransformData(true);
        var ease = allowBounceInDiscarded && isBounceForCardAllowed() ? Eases.InOutBack : Eases.InOutCubic;
        // It also arrives while it is hidden.
        _way = Routines.Run(iTweenUI.MoveRectTransformToAnchoredPosition(
            this, new(data.XAnchoredPos, y), duration, ease, delay, onAnimateTransformDataFninished));
        var content = rotatedContent?.Owner.GetOrAdd<iTweenUIPositionAnimator>();
        Run(iTweenUI.MoveRectTransformToLocalPosition(content, new(0, data.YLocalPos, 0), duration, delay: delay));
        Run(iTweenUI.RotateTransform(content, new(0, 0, data.Rotation), duration, delay: delay));
    }

    /// <summary>
    /// Ends a slide without OnSlideAnimationFinished, so whoever waits for that event has to be
    /// told in another way.
    /// </summary>
    public virtual void CancelAllAnimations()
    {
        StopAnimatingTransformData();
        IsSlideAnimating = false;
    }

    public virtual void StopAnimatingTransformData()
    {
        foreach (var thing in (SceneObject?[])[Owner, rotatedContent?.Owner])
            foreach (var animator in thing?.Components.OfType<iTweenUIAnimator>() ?? [])
                Tweens.Kill(animator);
        StopRoutines();
        _way?.Stop();
        setIsAnimatingTransformData(false);
    }

    /// <summary>For kinds of cards that come from somewhere, and go somewhere.</summary>
    public virtual void SlideIn() { }

    /// <inheritdoc cref="SlideIn"/>
    public virtual void SlideOut() { }

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        IsPointerInside = true;
        invokeOnPointerEnter();
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        IsPointerInside = false;
        OnCardContainerPointerExit?.Invoke(this);
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        // A touch has an id of zero or more and is sorted out first, whatever its Button says.
        // Other mouse buttons than left and right raise nothing.
        if (pointer.Id >= 0)
            InvokeTap();
        else if (pointer.Button == MouseButton.Left)
            InvokeLMBClick();
        else if (pointer.Button == MouseButton.Right)
            InvokeRMBClick();
    }

    public void InvokeTap() => OnCardContainerTap?.Invoke(this);
    public void InvokeLMBClick() => OnCardContainerLMBClicked?.Invoke(this);
    public void InvokeRMBClick() => OnCardContainerRMBClicked?.Invoke(this);

    /// <summary>Nobody tells that the pointer has left what is gone.</summary>
    protected override void OnDisabled()
    {
        // OnPointerExit clears the flag, so a second disabling raises no second exit. Overrides
        // get an empty event here and can't read a place from it.
        if (IsPointerInside)
            OnPointerExit(new PointerEvent());
    }

    protected virtual void setIsAnimatingTransformData(bool value) => IsAnimatingTransformData = value;
    protected virtual bool isBounceForCardAllowed() => false;

    protected void invokeOnPointerEnter() => OnCardContainerPointerEnter?.Invoke(this);
    protected void invokeOnCardAnimationFinished() => OnCardAnimationFinished?.Invoke(this);
    protected void invokeOnSlideInStarted() => OnSlideInStarted?.Invoke(this);
    protected void invokeOnSlideOutStarted() => OnSlideOutStarted?.Invoke(this);

    protected void onSlideAnimationFinished()
    {
        IsSlideAnimating = false;
        OnSlideAnimationFinished?.Invoke(this);
    }

    void onAnimateTransformDataFninished()
    {
        // The move isn't tied to this component, so it may arrive after the card is gone.
        if (Destroyed)
            return;
        // Cleared before the event, so that a listener finds the card at rest and can start its
        // next move.
        setIsAnimatingTransformData(false);
        invokeOnCardAnimationFinished();
    }
}
