using Movra.Logic;
using Movra.Managers;
using Movra.Online;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

// The way from the news into a room: out of the one where the player is, and into its window or its game.
public sealed partial class ChatAndNotificationsController_core
{
    const int MostRooms = 10;
    const string RoomIdKey = "RoomId";

    string targetedRoomToJoin = "";

    /// <returns>False when the player needn't be told here.</returns>
    public delegate bool OnJoinErrorEventHandler(object sender, string message);

    public event OnJoinErrorEventHandler? OnJoinErrorEvent;

    MenuWindowBase? roomWindow => mainMenuNavigator?.onlineRoomWindow;

    public void joinToRoom(string roomId)
    {
        if (roomId == "" || roomId == lobbySystem.CurrentRoomID)
            return;
        var isOwn = lobbySystem.IsRoomWithIdUserRoom(roomId, out _);
        if (!isOwn && !lobbySystem.DoesRoomWithIdExistAndIsOpenGame(roomId, out _) && !systemsProvider.InvitationsSystem!.IsLocalPlayerInvitedToRoom(roomId))
            return;
        if (!isOwn && lobbySystem.GetUserRoomsCount() >= MostRooms)
        {
            ShowFailure("LKey_GameDoesNotExistKey");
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

    void OnRoomLeft(string roomId)
    {
        _hasRoomSpoken = false;
        reconsiderBadgeVsibility();
        if (lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Chat)
            return;
        CloseLoadingPopUpWindow();
        if (authorizationSystem.IsConnectedAndSignedIn)
            proceedJoinRoom(targetedRoomToJoin);
        else
            lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
    }

    void proceedJoinRoom(string roomId)
    {
        if (lobbySystem.JoinToRoom(roomId, password: null, RoomCreationType.CreatedByUser))
            LoadingPopUpWindow_core.Instance?.Show();
        else
            lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
    }

    void OnJoinedToRoom(string roomId)
    {
        if (lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Chat)
            return;
        lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
        CloseLoadingPopUpWindow();
        chatAndNotificationsWindow.SwitchToState(ChatAndNotificationsWindowState.HIDDEN);
        if (roomSystem.IsGameStartedInRoomProps())
            LoadRoom(roomId);
        else if (mainMenuNavigator != null && mainMenuNavigator.isCertainWindowCurrenltyOpened(roomWindow))
            mainMenuNavigator.RefreshCurrentlyOpenWindow(roomWindow, null);
        else if (mainMenuNavigator != null)
        {
            // The news can be read beside any window.
            mainMenuNavigator.CloseCurrentlyOpenedWindow();
            mainMenuNavigator.SwitchFromWindowToWindow(mainMenuNavigator.lobbyWindow, roomWindow, null);
        }
    }

    void OnJoinedError(string error)
    {
        if (lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Chat)
            return;
        lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
        CloseLoadingPopUpWindow();
        if (OnJoinErrorEvent?.Invoke(this, error) != false)
            ShowFailure(error);
    }

    /// <summary>To the game of the room, or to the window where it is awaited.</summary>
    void LoadRoom(string roomId) => SceneLoader_core.Instance.LoadMultiplayerIntermediaryScene(
        makeAutosave: false, new Dictionary<string, object> { [RoomIdKey] = roomId }, systemsProvider);

    static void CloseLoadingPopUpWindow()
    {
        if (LoadingPopUpWindow_core.IsAnyInstanceLive)
            LoadingPopUpWindow_core.Instance!.Close();
    }

    /// <param name="message">The key of a text, or what the server says.</param>
    static void ShowFailure(string message) => PopUpWindowWithMessage_core.Instance.Show(
        LocalizationHelper_core.ServerErrorMessageToLocalizedMessage(message) is { } text && text != message ? text : Localization.Get(message));
}
