/*
 * Base for the states that a gameplay controller moves through, with default answers about
 * windows, buttons, undo and the camera. The controller creates a state, calls SetReferences,
 * subscribes to OnDecideNewState and then calls Enter; before the next state it calls Exit. In
 * between, the state listens for close requests from the view registry and calls decideNextState
 * when its moment is over, which makes the controller choose again. The refresh and undo helpers
 * pass straight on to the controller.
 */
using System.Collections;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// NOT_IMPLEMENTED is the default answer of a state, so a caller can tell a state without an
/// opinion from one that says no.
/// </summary>
public enum ButtonInteractableResult { NOT_IMPLEMENTED, TRUE, FALSE }

/// <summary>One kind of moment in which the game waits for the player. It lives from its entry to its exit and is never used again.</summary>
public abstract class GameplayControllerState_core<T, VC> : ICameraLockerForGameplayControllerState_core, ICameraLocker_core
    where T : GameModelBase_core
    where VC : ViewControllersManager_core
{
    /// <summary>
    /// These three stay null until SetReferences has run, so a constructor or field initializer of
    /// a state can't use them.
    /// </summary>
    protected ViewControllersManager_core viewControllersManager_core = null!;
    protected GameplayController_core<T, VC> parentBase = null!;
    protected GameModelBase_core gameModel_core = null!;

    public delegate void OnDecideNewStateEventHandler();

    /// <summary>Asks for the next state.</summary>
    public event OnDecideNewStateEventHandler? OnDecideNewState;

    /// <summary>
    /// The cast happens on each use, so a registry of another type fails here and not in
    /// SetReferences.
    /// </summary>
    protected VC viewControllersManager => (VC)viewControllersManager_core;
    protected T gameModel => (T)gameModel_core;

    public virtual void OnUpdate() { }
    public virtual void OnLateUpdate() { }

    /// <summary>
    /// Called when the controller is destroyed, in place of Exit: the subscription is dropped, but
    /// onExit doesn't run.
    /// </summary>
    public virtual void CleanUpOnDestroy() => viewControllersManager_core.OnViewControllerCloseRequested -= OnViewControllerClosed;

    public virtual void SetReferences(
        GameplayController_core<T, VC> parent, ViewControllersManager_core viewControllersManager_core, GameModelBase_core gameModelBase)
    {
        (parentBase, this.viewControllersManager_core, gameModel_core) = (parent, viewControllersManager_core, gameModelBase);
        // Comes after the fields are set, so overrides can already use them.
        SetReferencesToViewControllers(viewControllersManager_core);
    }

    protected virtual void SetReferencesToViewControllers(ViewControllersManager_core viewControllersManager_core) { }

    public void Enter()
    {
        // Subscribed before onEnter, so a close request raised during the entry is heard as well.
        // The handler is OnViewControllerClosed, not the method below that is named like the
        // event.
        viewControllersManager_core.OnViewControllerCloseRequested += OnViewControllerClosed;
        onEnter();
        // Logged after onEnter. If that already leads to another state, the later state appears
        // first in the log.
        DebugLogger_core.Log($"Enter: {GetType().Name}");
        AnalyticsHelper_core.Instance.SetCrashlyticsLog($"Enter: {GetType().Name}");
    }

    public void Exit()
    {
        // Unsubscribed before onExit, so windows that onExit closes don't call back into this
        // state.
        viewControllersManager_core.OnViewControllerCloseRequested -= OnViewControllerClosed;
        onExit();
    }

    /// <summary>
    /// The controller detaches its handler when it leaves the state, so a late call no longer moves
    /// it on.
    /// </summary>
    protected virtual void decideNextState() => OnDecideNewState?.Invoke();

    protected virtual void refreshVisibleViews() => parentBase.RefreshVisibleViews();
    protected virtual void refreshBackAndConfirmButtonsInteractability() => parentBase.RefreshBackAndConfirmButtonsInteractability();
    protected virtual void refreshConfirmButtonIconType() => parentBase.RefreshConfirmButtonIconType();
    protected void refreshMainButtons() => parentBase.RefreshMainButtons();
    protected bool undoMoveInGameModel(int playerId) => parentBase.UndoMoveInGameModel(playerId);

    /// <summary>Is called instead of a new entry when the same kind of moment comes again.</summary>
    public virtual bool RefreshState() => true;

    public virtual void ViewControllerOpenRequest(ViewController viewController) { }
    public virtual void OnViewControllerClosed(ViewController viewController) { }
    protected abstract void onEnter();
    protected virtual void onExit() { }
    public virtual bool ShouldCameraBeLocked() => false;
    public virtual bool OnViewControllerStartedClosing(ViewController viewController) => false;
    public virtual bool OnViewControllerStartedOpening(ViewController viewController) => false;

    /// <param name="previousClosed">Whether another window had to make room.</param>
    /// <returns>Whether the window opens.</returns>
    public virtual bool OnViewControllerOpenRequested(ViewController viewController, out bool previousClosed)
    {
        previousClosed = false;
        var current = viewControllersManager_core.CurrentActiveViewController;
        if (viewController != current)
        {
            // Only a window that is fully OPENED is closed here. One in any other state is left as
            // it is, and previousClosed stays false.
            if (current.Exists() && current.State == ViewState.OPENED)
            {
                current.Close(true);
                previousClosed = true;
            }
            viewController.RequestOpening(true);
            return true;
        }
        // The window is already the current one: nothing to do if it is open, otherwise it is
        // opened directly.
        if (viewController.State == ViewState.OPENED)
            return false;
        viewController.Open(true);
        return true;
    }

    public virtual bool OnViewControllerCloseRequested(ViewController viewController)
    {
        viewController.Close(true);
        // Asked after the close. By default no window is expected, so closing any window asks for
        // the next state; an override that returns this window keeps the present one.
        if (viewController != WhichViewControllerShouldBeActiveNow())
            decideNextState();
        return true;
    }

    public virtual ButtonInteractableResult ShouldConfirmButtonBeInteractable() => ButtonInteractableResult.NOT_IMPLEMENTED;
    public virtual ButtonInteractableResult ShouldSkipButtonBeVisible() => ButtonInteractableResult.NOT_IMPLEMENTED;
    public virtual ViewController? WhichViewControllerShouldBeActiveNow() => null;
    public virtual bool Undo() => false;
    public virtual bool OnUndoMoveInGameModelFinished(ActionStatus_core undoResult) => true;
    public virtual void OnConfirmButtonClicked() { }
    public virtual void OnSkipButtonClicked() { }
    public virtual ButtonInteractableResult ShouldBackButtonBeInteractable() => ButtonInteractableResult.NOT_IMPLEMENTED;

    /// <summary>A routine that asks for the next state once a window has settled.</summary>
    protected IEnumerator waitForViewControllerAndProceed(ViewController viewController, bool waitForController)
    {
        // Two frames pass in either case, so an animation requested just before has time to begin
        // before IsAnimating is checked.
        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        if (waitForController)
            yield return Wait.While(() => viewController.IsAnimating());
        decideNextState();
    }
}
