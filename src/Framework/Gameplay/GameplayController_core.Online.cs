using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

// What a game needs that is played with others: its moves, a replay of theirs, and a way to begin the scene anew.
public abstract partial class GameplayController_core<T, VC>
{
    /// <summary>A scene is left once.</summary>
    protected bool allowReload;

    protected bool skipReplay;

    [Inject(Optional = true)] public ISystemsProvider_core? onlineSystemsProvider { get; set; }

    /// <summary>Carries who tells the makers of errors.</summary>
    public SceneObject? logsSenderObj { get; set; }

    /// <summary>Only in online games.</summary>
    public MoveInfoManager_core? MoveInfoManager { get; protected set; }

    public bool ProceedingReplay { get; protected set; }
    public static bool ReloadedWithError { get; protected set; }

    protected ILogsSender_core? logSender => logsSenderObj?.Get<ILogsSender_core>();

    protected bool IsRenewingSession => gameModel_core is { GameNetworkMode: GameNetworkMode.Online }
        && onlineSystemsProvider?.RenewSessionSystem is { IsTryingToRenewSession: true };

    /// <summary>Shows what the others did while the player was away.</summary>
    public virtual void PlayReplay() { }

    protected virtual void attachOnlineRelatedListenersIfNeeded()
    {
        if (MoveInfoManager != null)
            MoveInfoManager.OnErrorOccured += onErrorDuringMakingOnlineMovesOccured;
    }

    protected virtual void deattachOnlineRelatedListenersIfNeeded()
    {
        if (MoveInfoManager != null)
            MoveInfoManager.OnErrorOccured -= onErrorDuringMakingOnlineMovesOccured;
    }

    /// <summary>While the connection is being renewed there is nothing to reload yet.</summary>
    protected virtual void onErrorDuringMakingOnlineMovesOccured()
    {
        if (!IsRenewingSession)
            reloadSceneIfNeeded(withError: true, "błąd podczas odtwarzania ruchów na modelu online'owym.");
    }

    protected virtual void reloadSceneIfNeeded(bool withError, string message)
    {
        if (gameModel_core == null)
            return;
        if (RoomTesterState_core.IsAutomaticTestModeOn)
        {
            loadTestRoomScene(withError, message);
            return;
        }
        if (!allowReload)
            return;
        (allowReload, ReloadedWithError, skipReplay, ProceedingReplay) = (false, withError, false, false);
        DebugLogger_core.Log($"ReloadGameplayScene, reason: {message}");
        SceneLoader_core.Instance.ReloadGameplayScene(
            gameModel_core.GameNetworkMode == GameNetworkMode.Online, hardReload: true, onlineSystemsProvider);
    }

    /// <summary>Tells the test of rooms what came of this one.</summary>
    protected virtual void loadTestRoomScene(bool errorOccured, string returnDescription)
    {
        if (RoomTesterState_core.IsAutomaticTestModeOn)
        {
            var state = RoomTesterState_core.Instance!;
            (state.ErrorOccured, state.BackFromGameplay) = (errorOccured, true);
            state.AddMessage(returnDescription);
        }
        SceneLoader_core.Instance.LoadRoomTesterScene(errorOccured, returnDescription);
    }
}
