/*
 * Answers the requests of the windows in viewControllers and settles what happens to the one
 * already open. Follow subscribes to each window when the manager is enabled, and Unfollow undoes
 * it when it is disabled. If the window that the game wants is open when another is requested, it
 * is only pushed aside, and it returns once the other is closed or made small.
 * CurrentActiveViewController is set by the announcement in ViewController.Open, not by the
 * request itself.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Keeps the windows of a scene in order: one of them is open at a time.</summary>
public class ViewControllersManager_core : Component
{
    /// <summary>Raised after a request has been followed.</summary>
    public event OnViewControllerEventHandler? OnViewControllerOpenedRequested;
    public event OnViewControllerEventHandler? OnViewControllerCloseRequested;
    public event OnViewControllerEventHandler? OnViewControllerMinimiseRequested;
    public event ViewController.OnViewControllerRequestedOpenHelpWindowEventHandler? OnOpenHelpWindowRequested;

    /// <summary>Answers which window the game wants to be open; without an answer it is none.</summary>
    public ViewController.ViewControllerThatShouldBeActiveNowEventHandler? GetViewControllerThatShouldBeActiveNow { get; set; }

    /// <summary>
    /// Fill it before the manager is enabled: a window added later is not followed until the next
    /// enabling. Entries may be null or destroyed, which Existing leaves out.
    /// </summary>
    public List<ViewController?> viewControllers { get; } = [];

    /// <summary>The window that began to open last. It may be closed by now.</summary>
    public ViewController? CurrentActiveViewController { get; protected set; }

    public BoardLoader_core? BoardLoader_core { get; set; }
    public CameraControllerBase_core? CameraControllerBase { get; set; }

    IEnumerable<ViewController> Existing => viewControllers.Where(window => window.Exists())!;

    /// <summary>
    /// The first match in list order, where a derived type counts too; null if there is none.
    /// </summary>
    public T? GetControllerOfType<T>() where T : ViewController => Existing.OfType<T>().FirstOrDefault();

    /// <summary>
    /// True for an empty list as well.
    /// </summary>
    public bool CheckIfAllViewControllersAreNotNull() => viewControllers.TrueForAll(window => window.Exists());

    /// <summary>Windows without a button to close them stay.</summary>
    public virtual void CloseAllWindows()
    {
        // Works on a copy, since closing raises events, and a listener that changed the list would
        // break the loop.
        foreach (var window in Existing.ToArray())
            if (window.State != ViewState.CLOSED && window.HasCloseButton())
                onViewControllerCloseRequested(window);
    }

    public virtual void KillAllRoutines()
    {
        StopRoutines();
        BoardLoader_core?.StopRoutines();
        CameraControllerBase?.StopRoutines();
        foreach (var window in Existing)
            window.StopRoutines();
    }

    protected override void OnEnabled()
    {
        // Goes through the raw list rather than Existing, so that a missing window is logged
        // instead of silently skipped.
        foreach (var window in viewControllers)
            if (window.Exists())
                Follow(window);
            else
                DebugLogger_core.LogError("Brak podpiętej referencji do okna");
    }

    protected override void OnDisabled()
    {
        foreach (var window in Existing)
            Unfollow(window);
    }

    protected virtual void onViewControllerOpenedRequested(ViewController viewController)
    {
        if (CurrentActiveViewController is { State: ViewState.OPENED } current && current.Exists())
        {
            // Three cases. The window that the game wants is made small and marked to come back;
            // another one is closed; a window that asks again for itself, and isn't the wanted
            // one, is left open. Close and Minimise are called directly here, because the request
            // handlers would bring the pushed-aside window back before the requested one opens.
            if (current == getViewControllerThatShouldBeActiveNow())
                current.Minimise(forceMinimised: true, animating: true);
            else if (viewController != current)
                current.Close(animating: true);
            OnViewControllerMinimiseRequested?.Invoke(current);
        }
        viewController.Open(animating: true);
        OnViewControllerOpenedRequested?.Invoke(viewController);
    }

    protected virtual void onViewControllerCloseRequested(ViewController viewController)
    {
        viewController.Close(animating: true);
        OnViewControllerCloseRequested?.Invoke(viewController);
        // Comes last, so listeners hear of the closing before another window opens.
        BringBackWhatWasPushedAside(viewController);
    }

    protected virtual void onViewControllerMinimiseRequested(ViewController viewController)
    {
        // False marks the player's own choice, so this window won't come back by itself when
        // another is closed.
        viewController.Minimise(forceMinimised: false, animating: true);
        OnViewControllerMinimiseRequested?.Invoke(viewController);
        BringBackWhatWasPushedAside(viewController);
    }

    protected virtual void onViewControllerOpenHelpWindowRequested(string localizationKey) =>
        OnOpenHelpWindowRequested?.Invoke(localizationKey);

    /// <summary>
    /// Closing doesn't reset it, which is why the open handler checks State before it touches the
    /// current window.
    /// </summary>
    protected virtual void onViewControllerStartedOpening(ViewController viewController) => CurrentActiveViewController = viewController;
    /// <summary>
    /// Does nothing here; it is a place for a derived manager to step in.
    /// </summary>
    protected virtual void onViewControllerStartedClosing(ViewController viewController) { }

    protected ViewController? getViewControllerThatShouldBeActiveNow() => GetViewControllerThatShouldBeActiveNow?.Invoke();

    void BringBackWhatWasPushedAside(ViewController left)
    {
        // Say the game wants A and the player opens B: A is made small with forceMinimised true,
        // and leaving B opens A again. Had the player made A small, the flag would be false and A
        // would stay so. The check against the window just left keeps A from reopening the moment
        // it is closed itself.
        if (getViewControllerThatShouldBeActiveNow() is { forceMinimised: true } wanted && wanted != left)
            onViewControllerOpenedRequested(wanted);
    }

    void Follow(ViewController window)
    {
        window.OpenedRequested += onViewControllerOpenedRequested;
        window.ClosedRequested += onViewControllerCloseRequested;
        window.MinimisedRequested += onViewControllerMinimiseRequested;
        window.OnOpenHelpWindowRequested += onViewControllerOpenHelpWindowRequested;
        window.OnStartedOpening += onViewControllerStartedOpening;
        window.OnStartedClosing += onViewControllerStartedClosing;
        // The window gets the manager's method, not the delegate behind it, so an answer that is
        // set or exchanged later still reaches it.
        window.GetViewControllerThatShouldBeActiveNow = getViewControllerThatShouldBeActiveNow;
    }

    /// <summary>
    /// Must undo all that Follow does; a handler left behind would run twice after the next
    /// enabling.
    /// </summary>
    void Unfollow(ViewController window)
    {
        window.OpenedRequested -= onViewControllerOpenedRequested;
        window.ClosedRequested -= onViewControllerCloseRequested;
        window.MinimisedRequested -= onViewControllerMinimiseRequested;
        window.OnOpenHelpWindowRequested -= onViewControllerOpenHelpWindowRequested;
        window.OnStartedOpening -= onViewControllerStartedOpening;
        window.OnStartedClosing -= onViewControllerStartedClosing;
        window.GetViewControllerThatShouldBeActiveNow = null;
    }
}
