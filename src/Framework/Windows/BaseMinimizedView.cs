using System.Collections;
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The moving part of a window: it grows to its place when it opens, and shrinks to a corner when it doesn't.</summary>
/// <remarks>It only tells what is pressed; its controller decides what happens.</remarks>
public class BaseMinimizedView : Component
{
    const float SmallScale = 0.25f;

    bool _isPlaced;

    public delegate void ViewEventCopletedHandler(BaseMinimizedView view);
    public delegate void ViewEventRequestedHandler(BaseMinimizedView view);

    public event ViewEventCopletedHandler? OnViewOpened;

    /// <summary>Raised when the window has been closed or made small.</summary>
    public event ViewEventCopletedHandler? OnViewClosed;

    public event ViewEventRequestedHandler? OnHelpRequested;
    public event ViewEventRequestedHandler? OnViewChangeStateRequested;

    public ButtonWithGraphicsContent? helpButton { get; set; }
    public RectTransform? mainWindowAnimatedLayout { get; set; }

    /// <summary>The layer over the whole screen that holds the window.</summary>
    public CanvasGroup? overlayAnimatedLayout { get; set; }

    /// <summary>Where the window stands in each state.</summary>
    public RectTransform? openedWindowTargetAnimatedLayout { get; set; }
    public RectTransform? closedWindowTargetAnimatedLayout { get; set; }
    public RectTransform? minimisedWindowTargetAnimatedLayout { get; set; }

    public WindowBackground? windowBackground { get; set; }
    public CloseOrMinimizeButton? closeButton { get; set; }
    public BoundsManager? boundsManager { get; set; }
    public float minWindowWidth { get; set; } = 800;
    public float maxWindowWidth { get; set; } = 1600;

    /// <summary>Whether the object sleeps while the window isn't open.</summary>
    public bool deactivateObject { get; set; } = true;

    /// <summary>Whether the last press asked for a small window, and not for a closed one.</summary>
    public bool requestedMinimise { get; set; }

    /// <summary>Where the window is, or is on its way to.</summary>
    public ViewState ViewState { get; private set; }

    public virtual bool IsViewAnimating => Tweens.IsPlaying(this);
    public bool HasCloseButton => closeButton != null;

    public void Open(bool animating) => proceedChangeState(ViewState.OPENED, animating);
    public void Close(bool animating) => proceedChangeState(ViewState.CLOSED, animating);
    public void Minimise(bool animating) => proceedChangeState(ViewState.MINIMISED, animating);

    public void SetMinimizedIcon(bool minimized)
    {
        if (minimized)
            closeButton?.SetAsMinimize();
        else
            closeButton?.SetAsClose();
    }

    public void InvokeOnViewClosed() => OnViewClosed?.Invoke(this);

    public void ClickOnCloseButton()
    {
        if (closeButton != null)
            EventSystem.Submit(closeButton.Button.Owner);
    }

    protected override void OnCreated()
    {
        // Its builder may have opened it.
        if (!_isPlaced)
            setClosedState();
    }

    protected override void OnStarted()
    {
        closeButton?.Button.Clicked.Add(onCloseButtonClicked);
        windowBackground?.OnBackgroundClicked += _ => onCloseButtonClicked();
        helpButton?.Clicked.Add(onHelpButtonClicked);
        requestedMinimise = false;
    }

    protected virtual void changeState(ViewState newState, bool animating)
    {
        Tweens.Kill(this);
        windowBackground?.Refresh();
        switch (newState)
        {
            case ViewState.OPENED:
                Owner.SetActive(true);
                setWidth();
                Change(setOpenedState, onOpenedCompleted, animating);
                break;
            case ViewState.CLOSED:
                Change(setClosedState, onClosedCompleted, animating);
                break;
            case ViewState.MINIMISED:
                Change(setMinimisedState, onMinimisedCompleted, animating);
                break;
        }
    }

    protected virtual void setClosedState() => Shrink(closedWindowTargetAnimatedLayout);
    protected virtual void setMinimisedState() => Shrink(minimisedWindowTargetAnimatedLayout);
    protected virtual void setOpenedState() => Set(openedWindowTargetAnimatedLayout, scale: 1, isOpen: true);

    protected virtual void onOpenedCompleted()
    {
        Owner.SetActive(true);
        OnViewOpened?.Invoke(this);
    }

    protected virtual void onClosedCompleted()
    {
        InvokeOnViewClosed();
        if (deactivateObject)
            Owner.SetActive(false);
    }

    protected virtual void onMinimisedCompleted()
    {
        // Whoever lies on the same object falls asleep with it, and hears it all the same.
        var told = OnViewClosed;
        if (deactivateObject)
            Owner.SetActive(false);
        told?.Invoke(this);
        requestedMinimise = false;
    }

    /// <summary>A window that was just filled is laid out first.</summary>
    void proceedChangeState(ViewState newState, bool animating)
    {
        ViewState = newState;
        if (Owner.ActiveInHierarchy)
            Routines.Run(waitForLayoutersAndChangeState(newState, animating)); // also when it is hidden meanwhile
        else
            changeState(newState, animating);
    }

    IEnumerator waitForLayoutersAndChangeState(ViewState newState, bool animating)
    {
        yield return Wait.EndOfFrame;
        // Somebody may have changed his mind in the same frame.
        if (this.Exists() && ViewState == newState)
            changeState(newState, animating);
    }

    /// <summary>Brings the window to where the setter puts it, at once or from where it is now.</summary>
    void Change(Action setter, Action completed, bool animating)
    {
        _isPlaced = true;
        if (!animating)
        {
            setter();
            completed();
            return;
        }
        if (overlayAnimatedLayout is not { } overlay)
            return;
        var from = Place();
        setter();
        var to = Place();
        Show(0);
        Tween.Play(ViewConsts.WindowChangeStateAnimationDuration, Show, this).OnComplete(completed).Real = true;

        // Measured from its anchors: the player may resize the game meanwhile.
        (Vector2 Position, Vector3 Scale, float Alpha) Place() =>
            (mainWindowAnimatedLayout?.AnchoredPosition ?? default, mainWindowAnimatedLayout?.LocalScale ?? default, overlay.Alpha);

        void Show(float share)
        {
            mainWindowAnimatedLayout?.AnchoredPosition = Vector2.Lerp(from.Position, to.Position, share);
            mainWindowAnimatedLayout?.LocalScale = Vector3.Lerp(from.Scale, to.Scale, share);
            overlay.Alpha = from.Alpha + (to.Alpha - from.Alpha) * share;
        }
    }

    void Shrink(RectTransform? target) => Set(target, SmallScale, isOpen: false);

    void Set(RectTransform? target, float scale, bool isOpen)
    {
        if (overlayAnimatedLayout is not { } overlay)
            return;
        if (isOpen || target != null)
            mainWindowAnimatedLayout?.LocalScale = new Vector3(scale);
        if (mainWindowAnimatedLayout is { } window && target != null)
            window.Position += target.ToWorld(0.5f, 0.5f) - window.ToWorld(0.5f, 0.5f);
        (overlay.Alpha, overlay.BlocksPointer, overlay.Interactable) = (isOpen ? 1 : 0, isOpen, isOpen);
    }

    /// <summary>As wide as the free part of the screen, within limits.</summary>
    void setWidth()
    {
        if (boundsManager != null)
            mainWindowAnimatedLayout?.SetSize(Axis.Horizontal, Math.Clamp(boundsManager.SafeArea.Z, minWindowWidth, maxWindowWidth));
    }

    void onCloseButtonClicked()
    {
        requestedMinimise |= closeButton is { buttonState: CloseOrMinimizeButtonState.Minimize };
        OnViewChangeStateRequested?.Invoke(this);
    }

    void onHelpButtonClicked() => OnHelpRequested?.Invoke(this);
}
