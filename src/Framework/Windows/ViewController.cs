/*
 * Stands between a window's view and whatever manages the windows. A press in the view comes in as
 * an event and goes out as a request; nothing opens or closes until a subscriber answers by
 * calling Open, Close or Minimise. Those announce the start, pass the order to the view and move
 * the focus, and the view's own events later become OnOpened and OnClosed. The view is followed
 * only while the component is enabled, and _isListening keeps that true when the view is
 * exchanged.
 */
using Movra.Managers;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// MINIMISED doesn't count as open: the window's button opens it from there, and closing it from
/// there is not announced.
/// </summary>
public enum ViewState { CLOSED, OPENED, MINIMISED }

public delegate void OnViewControllerEventHandler(ViewController viewController);

/// <summary>Drives one window of the game: it turns what the player presses into requests to the scene's view manager.</summary>
public abstract class ViewController : Component
{
    public delegate void OnViewControllerRequestedOpenHelpWindowEventHandler(string localizationKey);
    /// <summary>
    /// Null means that the game wants no window just now.
    /// </summary>
    public delegate ViewController? ViewControllerThatShouldBeActiveNowEventHandler();

    bool _isListening;
    /// <summary>
    /// What had the focus outside the window before it opened; null once it has been given back.
    /// </summary>
    SelectableComponent? _focusedBefore;

    public event OnViewControllerEventHandler? OpenedRequested;
    public event OnViewControllerEventHandler? ClosedRequested;
    public event OnViewControllerEventHandler? MinimisedRequested;
    public event OnViewControllerEventHandler? OnOpened;

    /// <summary>Raised when the window has been closed or made small.</summary>
    public event OnViewControllerEventHandler? OnClosed;

    /// <summary>
    /// These two come before the view gets its order, OnOpened and OnClosed when the view reports
    /// back.
    /// </summary>
    public event OnViewControllerEventHandler? OnStartedOpening;
    public event OnViewControllerEventHandler? OnStartedClosing;
    public event OnViewControllerRequestedOpenHelpWindowEventHandler? OnOpenHelpWindowRequested;

    /// <summary>Asks which window the game wants to be open.</summary>
    public ViewControllerThatShouldBeActiveNowEventHandler? GetViewControllerThatShouldBeActiveNow { get; set; }

    /// <summary>Taken from the same object when it is not given. The window only hears the view that it shows.</summary>
    public BaseMinimizedView? view
    {
        get;
        set
        {
            // The old view is let go first, or its presses would still steer this window. While
            // not listening, the new one is only stored, and OnEnabled follows it.
            Unfollow(field);
            field = value;
            if (_isListening)
                Follow(field);
        }
    }

    /// <summary>Gets the focus when the window opens.</summary>
    public SelectableComponent? defaultSelectable { get; set; }

    /// <summary>The rule that the help button explains.</summary>
    public string viewSpecificRuleLocalizationKey { get; set; } = "";
    public bool backgroundVisible { get; set; }

    /// <summary>Whether it opens and closes without a sound.</summary>
    public bool silentView { get; set; }

    /// <summary>Whether another window pushed it aside. It comes back when that one is closed.</summary>
    public bool forceMinimised { get; set; }

    /// <summary>
    /// Without a view the window counts as CLOSED, so Open announces itself on each call and
    /// StartClosing does nothing.
    /// </summary>
    public virtual ViewState State => view?.ViewState ?? ViewState.CLOSED;
    public bool IsChangingState => IsAnimating();
    public virtual bool IsAnimating() => view?.IsViewAnimating ?? false;
    public bool HasCloseButton() => view?.HasCloseButton ?? false;
    public virtual bool IsBackgroundVisible() => backgroundVisible;

    public virtual void RequestOpening(bool animating) => OpenedRequested?.Invoke(this);
    public virtual void RequestClosing(bool animating) => ClosedRequested?.Invoke(this);
    public virtual void RequestMinimising(bool animating) => MinimisedRequested?.Invoke(this);

    public virtual void SelectDefaultSelectable() => defaultSelectable?.Enter(NavigationDirection.RIGHT, animating: true);

    public virtual void Open(bool animating)
    {
        Owner.SetActive(true);
        // With nobody to ask, the icon stays as it is.
        if (GetViewControllerThatShouldBeActiveNow != null)
            view?.SetMinimizedIcon(GetViewControllerThatShouldBeActiveNow() == this);
        // State must be read before the view is told to open. A window that is already OPENED
        // makes no sound and no announcement, but still goes on to the view and the focus.
        if (OnStartedOpening != null && State != ViewState.OPENED)
        {
            if (!silentView)
                FxSingleton_core.Instance.PlayWindowOpenFx();
            OnStartedOpening(this);
        }
        view?.Open(animating);
        // Remembered before the default takes the focus. A component inside the window is passed
        // over, since giving the focus back to it would lead into a closed window.
        if (RewiredMovraInputManager.Instance.CurrentSelectedComponent is { } focused && !Shown.Contains(focused.Owner))
            _focusedBefore = focused;
        SelectDefaultSelectable();
    }

    public virtual void Close(bool animating)
    {
        // Comes before the view's order, because StartClosing only acts while State is still
        // OPENED.
        StartClosing(isSilent: silentView);
        view?.Close(animating);
        GiveFocusBack();
    }

    public virtual void Minimise(bool forceMinimised, bool animating)
    {
        // Stored before the announcement, so that its listeners already see whether the window was
        // pushed aside or made small by the player.
        this.forceMinimised = forceMinimised;
        StartClosing(isSilent: false);
        view?.Minimise(animating);
        GiveFocusBack();
    }

    /// <summary>Brings what the window shows up to date.</summary>
    public abstract void Refresh(bool animating);

    public void CallOnOpenHelpWindowRequestedEvent(string localizationKeyToSendInEvent) =>
        OnOpenHelpWindowRequested?.Invoke(localizationKeyToSendInEvent);

    protected override void OnCreated()
    {
        // A view that was given beforehand is kept.
        view ??= Owner.Get<BaseMinimizedView>();
        if (view == null)
            DevConsole.LogError($"Uwaga w obiekcie {Owner.Name} brakuje skryptu BaseMinimizedWindo");
    }

    protected override void OnEnabled()
    {
        _isListening = true;
        Follow(view);
        // Paired with the removal in OnDisabled; without it a disabled window would go on hearing
        // the buttons.
        RewiredMovraInputManager.Instance.OnButtonDown += onControllerButtonDown;
    }

    protected override void OnDisabled()
    {
        _isListening = false;
        Unfollow(view);
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            RewiredMovraInputManager.Instance.OnButtonDown -= onControllerButtonDown;
    }

    protected virtual void OnHelpInfoRequested(BaseMinimizedView view) => CallOnOpenHelpWindowRequestedEvent(viewSpecificRuleLocalizationKey);
    protected virtual void OnViewOpened(BaseMinimizedView view) => OnOpened?.Invoke(this);
    protected virtual void OnViewClosed(BaseMinimizedView view) => OnClosed?.Invoke(this);

    /// <summary>The window's own button, or its backdrop, was pressed.</summary>
    protected virtual void OnViewChangeStateRequested(BaseMinimizedView view)
    {
        // The view's state decides: CLOSED or MINIMISED asks to open, OPENED asks to minimise if
        // the view wants that, and otherwise to close.
        if (view.ViewState != ViewState.OPENED)
            RequestOpening(animating: true);
        else if (view.requestedMinimise)
            RequestMinimising(animating: true);
        else
            RequestClosing(animating: true);
    }

    /// <summary>
    /// Does nothing here; a window that answers to controller buttons overrides it.
    /// </summary>
    protected virtual void onControllerButtonDown(ActionType button, int controllerId) { }

    /// <summary>
    /// The view may sit on another object than this component, and the focus has to be judged by
    /// the one on show.
    /// </summary>
    SceneObject Shown => view.Exists() ? view.Owner : Owner;

    void Follow(BaseMinimizedView? view)
    {
        view?.OnViewClosed += OnViewClosed;
        view?.OnViewOpened += OnViewOpened;
        view?.OnHelpRequested += OnHelpInfoRequested;
        view?.OnViewChangeStateRequested += OnViewChangeStateRequested;
    }

    /// <summary>
    /// Must mirror Follow line by line, or a handler stays behind on the old view.
    /// </summary>
    void Unfollow(BaseMinimizedView? view)
    {
        view?.OnViewClosed -= OnViewClosed;
        view?.OnViewOpened -= OnViewOpened;
        view?.OnHelpRequested -= OnHelpInfoRequested;
        view?.OnViewChangeStateRequested -= OnViewChangeStateRequested;
    }

    void GiveFocusBack()
    {
        Focus.GiveBack(Shown, _focusedBefore);
        // Forgotten at once, so that a second Close doesn't move the focus to something out of
        // date.
        _focusedBefore = null;
    }

    /// <summary>
    /// The sound is tied to the announcement: with no listener, or from MINIMISED, neither happens,
    /// though the caller still passes its order to the view.
    /// </summary>
    void StartClosing(bool isSilent)
    {
        if (OnStartedClosing == null || State != ViewState.OPENED)
            return;
        if (!isSilent)
            FxSingleton_core.Instance.PlayWindowCloseFx();
        OnStartedClosing(this);
    }
}
