/*
 * Ties the chat window, the buttons that open it and the pop-up panel to the online systems. Build
 * sets the menu, the panel and the window, OnCreated listens to these, OnEnabled and OnDisabled
 * attach and detach the systems, and OnStarted collects the buttons of the scene. From then on
 * OnUpdate decides whether the buttons show, while events decide about the badge. The window's
 * state is what the rest turns on: it says what counts as seen, which pop-ups are needless and
 * whether the buttons are hidden.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.OnlineMultiplayer;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

/// <summary>
/// Brings the chat into a menu or to a table: its window, the buttons that open it, and the news that pop up. What these say is left to the
/// derived one.
/// </summary>
public abstract partial class ChatAndNotificationsController_core : Component
{
    /// <summary>
    /// Empty until OnStarted fills it. Events that come earlier change no button, which is why
    /// OnStarted works out the badge once more.
    /// </summary>
    List<ShowChatAndNotificationsButtonManager_core> _buttons = [];
    ChatAndNotificationsWindow_core chatAndNotificationsWindow = null!;
    PopUpNotificationsPanel_core popUpNotificationsPanel = null!;

    ListProfanityChecker_core<MultiplayerNotification_core> _newsChecker = null!;

    /// <summary>Where somebody has said what the player hasn't read. When the game begins there, another scene goes on with it.</summary>
    static string _roomThatHasSpoken = "";

    /// <summary>Whose news the player wants to see once the window is open.</summary>
    string targetedNotificationOfRoomID = "";

    /// <summary>
    /// Has to be there before OnEnabled, which subscribes to the systems behind it.
    /// </summary>
    [Inject] protected ISystemsProvider_core systemsProvider { get; set; } = null!;

    /// <summary>None at a table.</summary>
    OnlineMenu? mainMenuNavigator;

    /// <summary>
    /// These ask the provider anew at each use. The exclamation marks only quiet the compiler: a
    /// system that is missing shows itself as a null reference at its first use, for most of them
    /// in OnEnabled.
    /// </summary>
    IClientStateSystem_core clientStateSystem => systemsProvider.ClientStateSystem!;
    protected IRoomSystem_core roomSystem => systemsProvider.RoomSystem!;
    ILobbySystem_core lobbySystem => systemsProvider.LobbySystem!;
    IChatSystem_core chatSystem => systemsProvider.ChatSystem!;
    IRenewSessionSystem_core renewSessionSystem => systemsProvider.RenewSessionSystem!;
    IAuthorizationSystem_core authorizationSystem => systemsProvider.AuthorizationSystem!;
    INotificationsSystem_core notificationsSystem => systemsProvider.NotificationsSystem!;

    static bool IsParentalControlEnabled => PlatformHelper_core.Instance.CurrentPlatform.IsParentalControlEnabled();

    /// <summary>
    /// For a game content with the usual words. One with a controller of its own names its type in
    /// the generic version.
    /// </summary>
    public static ChatAndNotificationsController_core Build(OnlineMenu? menu = null) => Build<ChatAndNews>(menu);

    /// <summary>Lies over everything else in the scene that is being built.</summary>
    public static T Build<T>(OnlineMenu? menu = null) where T : ChatAndNotificationsController_core, new()
    {
        var stage = MainCanvasManager.BuildScreen("Chat and news", order: 1);
        return stage.Add<T>(it =>
        {
            // OnCreated reads all three of these, so they must be set before it runs. A null menu
            // stays null and marks a table.
            it.mainMenuNavigator = menu;
            it.popUpNotificationsPanel = it.AddPopUps(stage);
            it.chatAndNotificationsWindow = it.AddWindow(stage);
        });
    }

    // A game that talks in its own way has parts of its own.

    protected virtual ChatAndNotificationsWindow_core AddWindow(SceneObject stage) =>
        ChatAndNotificationsWindow_core.Build<ChatAndNotificationsWindow_core>(stage, AddList);

    protected virtual PopUpNotificationsPanel_core AddPopUps(SceneObject stage) =>
        PopUpNotificationsPanel_core.Build<PopUpNotificationsPanel_core>(stage);

    /// <summary>One of the three lists of the window.</summary>
    protected virtual NotificationMessegesListView_core AddList(SceneObject place) => place.Add<MessagesList>();

    /// <summary>
    /// These subscriptions are made once and aren't undone in OnDisabled, unlike those to the
    /// systems. Moved to OnEnabled without a counterpart, they would pile up and answer one click
    /// several times.
    /// </summary>
    protected override void OnCreated()
    {
        chatAndNotificationsWindow.OnChatAndNotificationsWindowStateChanged += OnChatAndNotificationsWindowStateChanged;
        chatAndNotificationsWindow.JoinToRoomFromChat += joinToRoom;
        chatAndNotificationsWindow.OnChatWindowFullyOpened += OnChatWindowFullyOpen;
        popUpNotificationsPanel.OnPopupNotificationClicked += OnPopupNotificationClicked;
        if (mainMenuNavigator != null)
            mainMenuNavigator.OnTransitionBetweenWindows += OnTransitionBetweenWindows;
    }

    protected override void OnEnabled()
    {
        // A new checker at each enabling begins with a single handler, so OnNewsChecked isn't
        // attached twice to the same one.
        _newsChecker = new(this, profanityDictionary: null); // each is told once
        _newsChecker.OnListChecked += OnNewsChecked;
        roomSystem.OnJoinedToRoom += OnJoinedToRoom;
        lobbySystem.OnRoomLeft += OnRoomLeft;
        lobbySystem.OnJoinedError += OnJoinedError;
        chatSystem.OnGlobalChatMessagesArrived += OnGlobalChatMessagesArrived;
        chatSystem.OnGlobalChatMessagesRefreshed += OnGlobalChatMessagesRefreshed;
        chatSystem.OnRoomChatMessageArrived += OnRoomChatMessageArrived;
        roomSystem.OnOtherActorJoined += OnOtherPlayerJoinedRoom;
        roomSystem.OnOtherActorLeft += OnOtherPlayerLeftRoom;
        roomSystem.OnOtherActorAbandoned += OnOtherPlayerAbandonedRoom;
        // Without a gameplay system there are no turns to warn of, and the subscription is left
        // out.
        if (roomSystem.GameplaySystem is { } game)
            game.OnTimeLimitWarningReceived += OnTimeLimitWarningReceived;
        notificationsSystem.OnNewNotificationsArrived += OnNewNotificationRecived;
        notificationsSystem.OnNotificationsReceived += OnNotificationsReceived;
        // Asked first because Instance can be null. Where no manager is active at this moment,
        // achievements bring no pop-up.
        if (PlayerStatisticsAndAchievementsManager_core.IsPlayerStatisticsAndAchievementManagerInstanceActive)
            PlayerStatisticsAndAchievementsManager_core.Instance!.OnAchievementUnlockedEvent += OnAchievementUnlocked;
        RewiredMovraInputManager.Instance.OnButtonDown += onControllerButtonDown;
    }

    /// <summary>
    /// A handler left on these systems would still be called while the component is disabled, and
    /// twice for each event after the next OnEnabled. Whoever subscribes to another system event
    /// there has to add its counterpart here.
    /// </summary>
    protected override void OnDisabled()
    {
        roomSystem.OnJoinedToRoom -= OnJoinedToRoom;
        lobbySystem.OnRoomLeft -= OnRoomLeft;
        lobbySystem.OnJoinedError -= OnJoinedError;
        chatSystem.OnGlobalChatMessagesArrived -= OnGlobalChatMessagesArrived;
        chatSystem.OnGlobalChatMessagesRefreshed -= OnGlobalChatMessagesRefreshed;
        chatSystem.OnRoomChatMessageArrived -= OnRoomChatMessageArrived;
        roomSystem.OnOtherActorJoined -= OnOtherPlayerJoinedRoom;
        roomSystem.OnOtherActorLeft -= OnOtherPlayerLeftRoom;
        roomSystem.OnOtherActorAbandoned -= OnOtherPlayerAbandonedRoom;
        if (roomSystem.GameplaySystem is { } game)
            game.OnTimeLimitWarningReceived -= OnTimeLimitWarningReceived;
        notificationsSystem.OnNewNotificationsArrived -= OnNewNotificationRecived;
        notificationsSystem.OnNotificationsReceived -= OnNotificationsReceived;
        if (PlayerStatisticsAndAchievementsManager_core.IsPlayerStatisticsAndAchievementManagerInstanceActive)
            PlayerStatisticsAndAchievementsManager_core.Instance!.OnAchievementUnlockedEvent -= OnAchievementUnlocked;
        // OnEnabled takes the input manager for granted, but here it may be gone already, for
        // instance when the scene is torn down.
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            RewiredMovraInputManager.Instance.OnButtonDown -= onControllerButtonDown;
    }

    /// <summary>By then all windows of the scene stand.</summary>
    protected override void OnStarted()
    {
        // Inactive ones are included, since a button in a closed window must have its handler and
        // badge by the time that window opens. The search is made once, so a button created later
        // isn't known here.
        _buttons = Scenes.FindAll<ShowChatAndNotificationsButtonManager_core>(inactive: true);
        _buttons.ForEach(button => button.OnShowChatAndNotificationsButtonClicked += OnShowChatAndNotificationsButtonClicked);
        // Catches up with what came before the buttons were known, including a message noted in
        // the scene before, as _roomThatHasSpoken is static.
        reconsiderBadgeVsibility();
    }

    /// <summary>
    /// Asked at every update, so a change of the connection, of the session or of the window
    /// reaches the buttons without an event of its own.
    /// </summary>
    protected override void OnUpdate() => reconsiderShowButtonState();

    // ------------------------------------------------------------------------------------------------------ the buttons

    protected virtual void reconsiderShowButtonState()
    {
        // When the connection drops while the window is closed, the buttons stay as long as the
        // session is being renewed and go only when that ends without a connection.
        var isVisible = !chatAndNotificationsWindow.IsVisible && (clientStateSystem.IsConnected() || renewSessionSystem.IsTryingToRenewSession);
        _buttons.ForEach(button => button.SwitchToState(isVisible
            ? ShowChatAndNotificationsButtonManager_core.ButtonContentState.VISIBLE
            : ShowChatAndNotificationsButtonManager_core.ButtonContentState.HIDDEN));
    }

    protected virtual void reconsiderBadgeVsibility()
    {
        // Any one of three things lights the badge. The room counts only while the player is in
        // it: if room A has spoken and the player is now in room B, A's message doesn't light it.
        var isNew = (lobbySystem.IsInRoom && _roomThatHasSpoken == lobbySystem.CurrentRoomID)
            || notificationsSystem.HasAnyUnseenNotifications() || chatSystem.HasAnyUnseenGlobalChatMessages();
        _buttons.ForEach(button => button.SetBadgeVisibility(isNew));
    }

    /// <summary>One button opens the chat and closes it.</summary>
    protected virtual void onControllerButtonDown(ActionType button, int controllerId)
    {
        var manager = RewiredMovraInputManager.Instance;
        // The press counts only while the controller is what the player is using.
        if (button != ActionType.RightStickPressed || manager.CurrentControllType != ControllType.CONTROLLER)
            return;
        // Closing is possible at any time. Opening needs the manager's consent and a button that
        // is active in the scene, so the stick can't open the chat where no button offers it.
        if (chatAndNotificationsWindow.IsVisible)
            chatAndNotificationsWindow.SwitchToState(ChatAndNotificationsWindowState.HIDDEN);
        else if (manager.CanControllerButtonsBeProceededInWindows() && _buttons.Exists(it => it.Owner.ActiveInHierarchy))
            OnShowChatAndNotificationsButtonClicked();
    }

    // ------------------------------------------------------------------------------------------------------ the window

    public bool IsKeyboardFocusedAtChat() => chatAndNotificationsWindow.IsKeyboardFocusedAtChat;

    public virtual void OnShowChatAndNotificationsButtonClicked() => showChatWithCertainStateOpen(
        clientStateSystem.IsConnectedAndInRoom() ? ChatAndNotificationsWindowState.ROOM_CHAT : ChatAndNotificationsWindowState.GLOBAL_CHAT);

    public virtual void showChatWithCertainStateOpen(ChatAndNotificationsWindowState chatState)
    {
        // Without a connection the request is dropped, even if a button is still visible during a
        // renewal. Under parental control whatever was asked for becomes the notifications, so
        // callers needn't check it themselves.
        if (clientStateSystem.IsConnected())
            chatAndNotificationsWindow.SwitchToState(IsParentalControlEnabled ? ChatAndNotificationsWindowState.NOTIFICATIONS : chatState);
    }

    protected virtual void OnChatAndNotificationsWindowStateChanged()
    {
        // Runs on closing too, which gives the panel its room back.
        popUpNotificationsPanel.MakeRoomForChat(chatAndNotificationsWindow.IsVisible);
        MarkAsSeen();
        reconsiderBadgeVsibility();
    }

    void MarkAsSeen()
    {
        // Only the list in view is marked. In other states, HIDDEN among them, nothing changes, so
        // this can be called whenever something arrives.
        if (chatAndNotificationsWindow.CurrentState == ChatAndNotificationsWindowState.NOTIFICATIONS)
            notificationsSystem.MarkAllNotificationsAsSeen();
        else if (chatAndNotificationsWindow.CurrentState == ChatAndNotificationsWindowState.GLOBAL_CHAT)
            chatSystem.SetGlobalChatHistoryAsSeen();
        else if (chatAndNotificationsWindow.CurrentState == ChatAndNotificationsWindowState.ROOM_CHAT)
            _roomThatHasSpoken = "";
    }

    /// <summary>
    /// Reached in two ways: by the window's event once it has opened, and directly from
    /// OnPopupNotificationClicked when it was open already.
    /// </summary>
    protected virtual void OnChatWindowFullyOpen()
    {
        if (targetedNotificationOfRoomID != "")
            chatAndNotificationsWindow.FocusAtFirstNewsFromRoomID(targetedNotificationOfRoomID);
        // Forgotten after one use, or the next ordinary opening would jump to the same room again.
        targetedNotificationOfRoomID = "";
    }

    /// <summary>Who goes back to the first window has done with it.</summary>
    void OnTransitionBetweenWindows()
    {
        if (mainMenuNavigator!.IsMainMenuCurrentlyOpened())
            chatAndNotificationsWindow.SwitchToState(ChatAndNotificationsWindowState.HIDDEN);
    }

    /// <summary>What somebody said is read in the talk of the room; what is about another game leads to its news, and from there to the game.</summary>
    protected virtual void OnPopupNotificationClicked(MessageParameters parameters)
    {
        // Other data, null included, leaves the click without effect here.
        if (parameters.CustomData is ChatMessageInfo_core)
        {
            showChatWithCertainStateOpen(ChatAndNotificationsWindowState.ROOM_CHAT);
        }
        else if (parameters.CustomData is MultiplayerNotification_core notification)
        {
            // Must be read before the switch below, which can itself make the window visible.
            var wasVisible = chatAndNotificationsWindow.IsVisible;
            // Set before the window is asked to open, because OnChatWindowFullyOpen reads it and
            // then clears it.
            targetedNotificationOfRoomID = notification.RoomID;
            showChatWithCertainStateOpen(ChatAndNotificationsWindowState.NOTIFICATIONS);
            // An open window has no opening to wait for, so the focus is set at once. One that is
            // only now opening gets it through OnChatWindowFullyOpened.
            if (wasVisible)
                OnChatWindowFullyOpen();
        }
    }
}
