using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The component that drives a game: it holds the model and the state that answers what the game expects now.</summary>
/// <typeparam name="T">The game's model.</typeparam>
/// <typeparam name="VC">The registry of the scene's views.</typeparam>
public abstract partial class GameplayController_core<T, VC> : Component, ICameraLocker_core
    where T : GameModelBase_core
    where VC : ViewControllersManager_core
{
    protected GameplayControllerState_core<T, VC>? currentStateBase;
    protected GameModelBase_core? gameModel_core;

    public ViewControllersManager_core? viewControllersManager_core { get; set; }

    /// <summary>Asks this controller before the player moves it. Not every game has one.</summary>
    public CameraControllerBase_core? cameraController { get; set; }

    public virtual bool AIOrNotLocalPlayerProceedingItsTurn { get; set; }

    protected VC? viewControllersManager => (VC?)viewControllersManager_core;
    protected T? gameModel => (T?)gameModel_core;

    public virtual bool ShouldCameraBeLocked() => currentStateBase?.ShouldCameraBeLocked() ?? false;

    protected override void OnCreated()
    {
        cameraController?.InjectCameraLocker(this);
        allowReload = true;
    }

    protected override void OnDestroyed() => cleanupOnDestroy();

    /// <summary>Enters the state of this type, or refreshes it when it is the current one.</summary>
    /// <returns>Whether it was entered.</returns>
    protected virtual bool setNewState<V>() where V : GameplayControllerState_core<T, VC>, new()
    {
        if (currentStateBase?.GetType() == typeof(V))
        {
            currentStateBase.RefreshState();
            return false;
        }
        if (currentStateBase != null)
        {
            currentStateBase.Exit();
            currentStateBase.OnDecideNewState -= decideCurrentState;
        }
        var state = new V();
        state.SetReferences(this, viewControllersManager_core!, gameModel_core!);
        currentStateBase = state;
        state.OnDecideNewState += decideCurrentState;
        setEvents(state);
        state.Enter();
        return true;
    }

    protected virtual void cleanupOnDestroy()
    {
        if (currentStateBase == null)
            return;
        currentStateBase.CleanUpOnDestroy();
        currentStateBase.OnDecideNewState -= decideCurrentState;
    }

    protected virtual void setEvents(GameplayControllerState_core<T, VC> state) { }

    protected abstract void decideCurrentState();
    protected abstract void setupViews();

    // ---- what not every game has: moves that can be taken back, and buttons and windows that look different from state to state

    /// <returns>Whether there was a move to take back.</returns>
    public virtual bool UndoMove(int playerId) => false;
    public virtual bool UndoMoveInGameModel(int playerId) => false;
    public virtual void RefreshVisibleViews() { }
    public virtual void RefreshBackAndConfirmButtonsInteractability() { }
    public virtual void RefreshConfirmButtonIconType() { }
    public virtual void RefreshSkipButtonVisibility() { }

    public void RefreshMainButtons()
    {
        RefreshSkipButtonVisibility();
        RefreshBackAndConfirmButtonsInteractability();
        RefreshConfirmButtonIconType();
    }
}
