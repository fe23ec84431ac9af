using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A note beside a control. It waits, fades in, follows the control, stays in the window and fades out.</summary>
public abstract class TooltipBase : Component
{
    public enum TooltipState { None, Waiting, FadeingIn, FullVisible, Dismissing }

    const float FadeSeconds = AnimationsConsts_core.QuickFadeAnimationDuration;

    /// <summary>How far it keeps from the window's edges, in pixels.</summary>
    const int screenOffset = 5;

    Vector2 prevPosition;
    float timeCounterToShow;

    /// <summary>Lets the pointer through, since the window's edge may push the tooltip over its own control.</summary>
    public CanvasGroup tooltipCanvasGroup { get; set; } = null!;
    public ChangeTooltipWidth? changeTooltipWidth { get; set; }
    public TooltipState State { get; private set; }

    /// <summary>The control that it belongs to.</summary>
    public Transform? ParentObjectTransform { get; private set; }

    protected abstract float DelayBeforeShowDefaultConst { get; }

    /// <param name="position">The pixel where the tooltip is held, by the point of it that the pivot names.</param>
    /// <param name="parentObjectTransform">What it follows and goes with, if anything.</param>
    /// <param name="delay">Below 0 the usual one.</param>
    public void Show(Vector2 position, Vector2 transformPivot, Transform? parentObjectTransform, float delay)
    {
        if (RewiredMovraInputManager.Instance.TooltipsAlwaysVisible)
            delay = 0;
        Rect.Pivot = transformPivot;
        Transform.Position = new Vector3(position, 0);
        (ParentObjectTransform, prevPosition) = (parentObjectTransform, parentObjectTransform?.ToScreen() ?? default);
        if (State is TooltipState.None or TooltipState.Waiting)
            (State, timeCounterToShow) = (TooltipState.Waiting, delay < 0 ? DelayBeforeShowDefaultConst : delay);
        else if (State == TooltipState.Dismissing)
            State = TooltipState.FadeingIn;
        FitText();
    }

    public void Dismiss()
    {
        if (State == TooltipState.Waiting)
            State = TooltipState.None;
        else if (State is TooltipState.FadeingIn or TooltipState.FullVisible)
            State = TooltipState.Dismissing;
    }

    protected override void OnUpdate()
    {
        // Nobody tells that the pointer has left what is gone.
        if (ParentObjectTransform is { Owner: { Destroyed: true } or { ActiveInHierarchy: false } })
            Dismiss();
        updatePosition();
        updateState();
    }

    protected virtual void updatePosition()
    {
        if (ParentObjectTransform is not { Owner.Destroyed: false } control || State == TooltipState.None)
            return;
        var position = control.ToScreen();
        Transform.Position += new Vector3(position - prevPosition, 0);
        prevPosition = position;
    }

    protected virtual void updateState()
    {
        switch (State)
        {
            case TooltipState.Waiting:
                timeCounterToShow -= Time.RealDelta;
                if (timeCounterToShow > 0)
                    break;
                State = TooltipState.FadeingIn;
                EventSystem.ForgetTouch();
                break;
            case TooltipState.FadeingIn:
                Fade(1, TooltipState.FullVisible);
                break;
            case TooltipState.Dismissing:
                Fade(-1, TooltipState.None);
                break;
        }
    }

    protected void FitText()
    {
        changeTooltipWidth?.ChangeWidthIfNeeded();
        Run(KeepInWindow());
    }

    void Fade(int way, TooltipState end)
    {
        tooltipCanvasGroup.Alpha = Math.Clamp(tooltipCanvasGroup.Alpha + way * Time.RealDelta / FadeSeconds, 0, 1);
        if (tooltipCanvasGroup.Alpha == (way > 0 ? 1 : 0))
            State = end;
    }

    /// <summary>When it is larger than the window, its lower left corner is seen.</summary>
    IEnumerator KeepInWindow()
    {
        yield return Wait.EndOfFrame;
        if (State == TooltipState.None || Canvas.Of(Transform)?.Root.Rect is not { } window)
            yield break;
        Layout.RebuildNow(Rect); // it has just got its width
        var (tooltipMin, tooltipMax) = (Rect.ToScreen(0, 0), Rect.ToScreen(1, 1));
        var (min, max) = (window.ToScreen(0, 0) + new Vector2(screenOffset), window.ToScreen(1, 1) - new Vector2(screenOffset));
        var inside = Vector2.Max(min, tooltipMin + Vector2.Min(Vector2.Zero, max - tooltipMax));
        Transform.Position += new Vector3(inside - tooltipMin, 0);
    }
}
