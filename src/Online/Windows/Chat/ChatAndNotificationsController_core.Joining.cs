using Movra.Managers;
using Movra.Online;
using Movra.Online.Nakama;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

// The way from the news into a room: out of the one where the player is, and into its window or its game.
public abstract partial class ChatAndNotificationsController_core
{
    const string RoomIdKey = "RoomId";

    string targetedRoomToJoin = "";

    /// <returns>False when the player needn't be told here.</returns>
    public delegate bool OnJoinErrorEventHandler(object sender, string message);

    public event OnJoinErrorEventHandler? OnJoinErrorEvent;

    MenuWindowBase? roomWindow => mainMenuNavigator?.onlineRoomWindow;

    public virtual void joinToRoom(string roomId)
    {
        if (roomId == "" || roomId == lobbySystem.CurrentRoomID)
            return;
        var isOwn = lobbySystem.IsRoomWithIdUserRoom(roomId, out _);
        if (!isOwn && !lobbySystem.DoesRoomWithIdExistAndIsOpenGame(roomId, out _) && !systemsProvider.InvitationsSystem!.IsLocalPlayerInvitedToRoom(roomId))
            return;
        if (!isOwn && lobbySystem.GetUserRoomsCount() >= ServerConsts.maxUserRooms)
        {
            ShowOperationFailedPopUpWithServerErrorMessage("LKey_GameDoesNotExistKey");
            return;
        }
        if (!authorizationSystem.IsConnectedAndSignedIn)
        {
            PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();
            return;
        }
        if (SceneLoader_core.Instance.IsInGameplayScene)
        {
            LoadRoom(roomId);
            return;
        }
        (targetedRoomToJoin, lobbySystem.JoinRoomTriggerType) = (roomId, JoinRoomTriggerType.Chat);
        if (!lobbySystem.IsInRoom)
            proceedJoinRoom(roomId);
        else if (lobbySystem.LeaveRoom(lobbySystem.CurrentRoomID))
            LoadingPopUpWindow_core.Instance?.Show();
    }

    protected virtual void OnRoomLeft(string roomId)
    {
        _roomThatHasSpoken = "";
        reconsiderBadgeVsibility();
        if (lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Chat)
            return;
        CloseLoadingPopUpWindow();
        if (authorizationSystem.IsConnectedAndSignedIn)
        {
            proceedJoinRoom(targetedRoomToJoin);
            return;
        }
        lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
        PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();
    }

    protected virtual void proceedJoinRoom(string roomId)
    {
        if (lobbySystem.JoinToRoom(roomId, password: null, RoomCreationType.CreatedByUser))
            LoadingPopUpWindow_core.Instance?.Show();
        else
            lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
    }

    protected virtual void OnJoinedToRoom(string roomId)
    {
        if (lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Chat)
            return;
        lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
        CloseLoadingPopUpWindow();
        chatAndNotificationsWindow.SwitchToState(ChatAndNotificationsWindowState.HIDDEN);
        joinToRoomFromMenu(roomSystem.IsGameStartedInRoomProps());
    }

    /// <summary>To the game, or to the window where it is awaited.</summary>
    protected virtual void joinToRoomFromMenu(bool gameStarted)
    {
        if (gameStarted)
            LoadRoom(lobbySystem.CurrentRoomID);
        else if (mainMenuNavigator != null && mainMenuNavigator.isCertainWindowCurrenltyOpened(roomWindow))
            mainMenuNavigator.RefreshCurrentlyOpenWindow(roomWindow, null);
        else if (mainMenuNavigator != null)
            switchToRoomWindow();
    }

    /// <summary>The news can be read beside any window.</summary>
    protected virtual void switchToRoomWindow()
    {
        mainMenuNavigator!.CloseCurrentlyOpenedWindow();
        mainMenuNavigator.SwitchFromWindowToWindow(mainMenuNavigator.lobbyWindow, roomWindow, null);
    }

    protected virtual void OnJoinedError(string error)
    {
        if (lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Chat)
            return;
        lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
        CloseLoadingPopUpWindow();
        if (OnJoinErrorEvent?.Invoke(this, error) != false)
            ShowOperationFailedPopUpWithServerErrorMessage(error);
    }

    /// <summary>To the game of the room, or to the window where it is awaited. The game that is left for it is saved.</summary>
    void LoadRoom(string roomId) => SceneLoader_core.Instance.LoadMultiplayerIntermediaryScene(
        makeAutosave: SceneLoader_core.Instance.IsInGameplayScene, new Dictionary<string, object>(getJoiningRoomParameters()) { [RoomIdKey] = roomId }, systemsProvider);

    /// <summary>What else a game has to know on the way into a room.</summary>
    protected virtual Dictionary<string, object> getJoiningRoomParameters() => [];

    static void CloseLoadingPopUpWindow()
    {
        if (LoadingPopUpWindow_core.IsAnyInstanceLive)
            LoadingPopUpWindow_core.Instance!.Close();
    }

    /// <param name="message">The key of a text, or what the server says.</param>
    protected virtual void ShowOperationFailedPopUpWithServerErrorMessage(string message) => PopUpWindowWithMessage_core.ShowServerError(message);
}
