/*
 * Gathers the messages of one kind, turns them into rows and keeps these in step with the chat,
 * news, user and lobby systems. OnEnabled listens to the systems, loads what is known and starts a
 * slow refresh; OnDisabled stops listening. What arrives ends in ShowRows: chat messages come from
 * _said and are shown at once, while news first go through _newsChecker and come back in
 * OnNewsChecked. Derived classes supply the parameters and the empty rows. Build has to set
 * contentType and the views before the list is first enabled.
 */
using System.Collections;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Data.Users;
using Movra.Online.Nakama;
using Movra.OnlineMultiplayer;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

/// <summary>One of the lists of the chat: the talk of the room, that of all players, or the news. It keeps itself up to date while it is seen.</summary>
public abstract class NotificationMessegesListView_core : Component
{
    public enum ContentType { ROOM_CHAT = 0, GLOBAL_CHAT = 1, NOTIFICATIONS = 2 }

    /// <summary>Times and fires change by themselves.</summary>
    const float refreshLoopPeriod = 10;

    /// <summary>Nobody reads further back.</summary>
    const int MostRows = 100;

    /// <summary>How near to its end a list moves on with what is new.</summary>
    const float AtTheEnd = 40;

    ScrollView _view = null!;
    SceneObject _nothing = null!, _waiting = null!;
    /// <summary>
    /// The rows that are shown, in the order of the messages they were last matched with.
    /// </summary>
    readonly List<MessageBarView_core> messagesViewList = [];
    List<ChatMessageInfo_core> _said = [];

    /// <summary>What is said in a room and the names in the news go through the filter first, which takes a moment.</summary>
    bool _isRead;

    /// <summary>What was new when the player began to look stays marked until they look away.</summary>
    readonly HashSet<string> _new = [];

    /// <summary>
    /// Made once, so names that have been checked stay known from one opening to the next, unlike
    /// _newsChecker, which each opening makes anew.
    /// </summary>
    ProfanityCheckedStringsDictionary_core _roomNames = null!;
    ListProfanityChecker_core<MultiplayerNotification_core> _newsChecker = null!;

    [Inject] protected ISystemsProvider_core systemsProvider { get; set; } = null!;

    /// <summary>
    /// Chooses the source, the order and the scrolling. Build sets it once.
    /// </summary>
    protected ContentType contentType { get; private set; }

    /// <summary>Raised with the id of the room to which a row leads.</summary>
    public event Action<string>? JoinToRoomFromChatNewsRequest;

    IChatSystem_core chatSystem => systemsProvider.ChatSystem!;
    INotificationsSystem_core notificationsSystem => systemsProvider.NotificationsSystem!;
    IUsersSystem_core usersSystem => systemsProvider.UsersSystem!;
    ILobbySystem_core lobbySystem => systemsProvider.LobbySystem!;

    /// <param name="add">Makes the list, on the place that it gets.</param>
    public static NotificationMessegesListView_core Build(
        SceneObject window, ContentType type, string sign, Text nothing, Func<SceneObject, NotificationMessegesListView_core> add)
    {
        // The list, its scroll view and the two signs for waiting and for nothing share this
        // place, so that activating it shows or hides them together.
        var place = Ui.Node(window, $"{type}");
        var view = Ui.ScrollView(place);
        view.Content.Owner.Get<VerticalGroup>()!.Spacing = 12;
        ScrollViewByStick.AddTo(view);
        var empty = Ui.Nothing(place, sign, nothing);
        var waiting = Ui.Waiting(place, 90);
        waiting.Rect.Place(0.5f, 0.5f, 0, 0, 90, 90);
        // Has to come before add: on an active place OnEnabled would run before the fields below
        // are set.
        place.SetActive(false);
        var list = add(place);
        (list.contentType, list._view, list._nothing, list._waiting) = (type, view, empty, waiting);
        return list;
    }

    protected abstract MessageParameters GetNotificationSetupParametersForChatMessage(ChatMessageInfo_core message, bool senderIsOnline);

    /// <param name="isWayOpen">Whether the player can go to the game that it is about.</param>
    protected abstract MessageParameters GetChatNewsNotificationsParameters(MultiplayerNotification_core notification, bool isWayOpen);

    /// <summary>
    /// Makes a row without content. ShowRows fills it through Setup.
    /// </summary>
    protected abstract MessageBarView_core createNotoficationView(SceneObject list);

    /// <summary>The first news of a room, as far as it leads somewhere.</summary>
    public virtual MessageBarView_core? GetRoomNotificationIfExists(string roomId) =>
        messagesViewList.Find(row => row.Parameters!.CustomData is MultiplayerNotification_core news && news.RoomID == roomId);

    public void Reveal(MessageBarView_core row)
    {
        _view.Reveal(row.Rect);
        // Gives the focus to the first control of the row. News without a button have none, and
        // are only scrolled to.
        if (RewiredMovraInputManager.Instance.CurrentControllType != ControllType.MOUSE_OR_TOUCH)
            row.Owner.GetInChildren<SelectableComponent>()?.Enter(NavigationDirection.DOWN, true);
    }

    /// <summary>
    /// For news this means the upper end, where the newest stands.
    /// </summary>
    public void ScrollToEnd() => Run(waitForEndOfFrameAndResetScroll());

    protected override void OnCreated() => _roomNames = new(this, MostRows);

    protected override void OnEnabled()
    {
        // What an earlier one was checking ended when the list was closed.
        _newsChecker = new(this, _roomNames);
        _newsChecker.OnListChecked += OnNewsChecked;
        // The listening starts before refreshWholeContent, because the history of the room comes
        // back through OnRoomChatMessagesRefreshed. OnDisabled has to undo each of these.
        chatSystem.OnRoomChatMessageArrived += OnRoomChatMessageArrived;
        chatSystem.OnRoomChatMessagesRefreshed += OnRoomChatMessagesRefreshed;
        chatSystem.OnGlobalChatMessagesArrived += OnGlobalChatMessagesArrived;
        chatSystem.OnGlobalChatMessagesRefreshed += OnGlobalChatMessagesRefreshed;
        notificationsSystem.OnNewNotificationsArrived += OnNotificationsReceived;
        notificationsSystem.OnNotificationsReceived += OnNotificationsReceived;
        usersSystem.OnBlockedUsersListReceived += OnBlockedUsersChanged;
        lobbySystem.OnRoomListsRecived += OnRoomsChanged;
        lobbySystem.OnUserRoomListReceived += OnRoomsChanged;
        // The rows hold finished texts, so another language needs them set up again.
        Localization.TextsChanged += ShowRows;
        // Whether a piece of news gets its button depends on the lists of rooms, which the lobby
        // system brings.
        if (contentType == ContentType.NOTIFICATIONS)
            lobbySystem.RequestStartSystemLoops();
        refreshWholeContent();
        ScrollToEnd();
        // Started anew with each opening.
        Run(refreshLoop());
    }

    protected override void OnDisabled()
    {
        chatSystem.OnRoomChatMessageArrived -= OnRoomChatMessageArrived;
        chatSystem.OnRoomChatMessagesRefreshed -= OnRoomChatMessagesRefreshed;
        chatSystem.OnGlobalChatMessagesArrived -= OnGlobalChatMessagesArrived;
        chatSystem.OnGlobalChatMessagesRefreshed -= OnGlobalChatMessagesRefreshed;
        notificationsSystem.OnNewNotificationsArrived -= OnNotificationsReceived;
        notificationsSystem.OnNotificationsReceived -= OnNotificationsReceived;
        usersSystem.OnBlockedUsersListReceived -= OnBlockedUsersChanged;
        lobbySystem.OnRoomListsRecived -= OnRoomsChanged;
        lobbySystem.OnUserRoomListReceived -= OnRoomsChanged;
        Localization.TextsChanged -= ShowRows;
        // Beside a game only the news ask for other rooms.
        if (contentType == ContentType.NOTIFICATIONS && SceneLoader_core.IsInstanceActive && SceneLoader_core.Instance.IsInGameplayScene)
            lobbySystem.RequestStopSystemLoops();
        _new.Clear();
    }

    protected virtual void refreshWholeContent()
    {
        // Rows from an earlier opening stay in sight until the new ones are there. Only a list
        // without rows shows the sign for waiting.
        _isRead = false;
        ShowWhetherEmpty();
        if (contentType == ContentType.ROOM_CHAT)
        {
            // The history isn't taken from here. It arrives through the event, and Replace then
            // shows it.
            chatSystem.GetCachedRoomChatHistory();
            return;
        }
        // The list of news passes here too, but its ShowRows reads the notifications system and
        // not _said.
        _said = chatSystem.GetCachedGlobalChatHistory();
        ShowRows();
    }

    IEnumerator refreshLoop()
    {
        while (true)
        {
            yield return Wait.RealSeconds(refreshLoopPeriod);
            RefreshDynamicDependentControls();
        }
    }

    protected virtual void RefreshDynamicDependentControls()
    {
        // Before the first result this would show an empty list as if nobody had said anything.
        if (_isRead)
            ShowRows();
    }

    // ------------------------------------------------------------------------------------------------------ what has come

    protected virtual void OnRoomChatMessageArrived(ChatMessageInfo_core message) => Add(message, ContentType.ROOM_CHAT);
    protected virtual void OnGlobalChatMessagesArrived(ChatMessageInfo_core message) => Add(message, ContentType.GLOBAL_CHAT);

    void OnRoomChatMessagesRefreshed(List<ChatMessageInfo_core> messages) => Replace(messages, ContentType.ROOM_CHAT);
    void OnGlobalChatMessagesRefreshed(List<ChatMessageInfo_core> messages) => Replace(messages, ContentType.GLOBAL_CHAT);
    void OnBlockedUsersChanged(List<IOnlineUser_core> users) => ShowRows();

    /// <summary>
    /// New rooms matter to the news as well, since they may open or close the way to a game.
    /// </summary>
    void OnNotificationsReceived(List<OnlineNotification_core> news) => ShowNews();
    void OnRoomsChanged(List<IRoomLabel_core> rooms) => ShowNews();
    void OnRoomsChanged(List<ISavedRoom_core> rooms) => ShowNews();

    void ShowNews()
    {
        if (contentType == ContentType.NOTIFICATIONS)
            ShowRows();
    }

    void Add(ChatMessageInfo_core message, ContentType type)
    {
        // Each list hears both chats and takes only its own. A message that comes a second time is
        // dropped, or it would stand there twice.
        if (type != contentType || _said.Exists(said => IdOf(said) == IdOf(message)))
            return;
        _said.Add(message);
        ShowRows();
    }

    void Replace(List<ChatMessageInfo_core> messages, ContentType type)
    {
        if (type != contentType)
            return;
        // A copy, so that later calls of Add don't change the list of whoever raised the event.
        _said = [.. messages];
        ShowRows();
    }

    /// <summary>
    /// Compares by content, as the same message may come as another object. The same words said at
    /// two different times remain two messages.
    /// </summary>
    static (string, long, string) IdOf(ChatMessageInfo_core message) => (message.UserID, message.Time, message.Message);

    // ------------------------------------------------------------------------------------------------------ the rows

    void ShowRows()
    {
        // The news may appear later than this call, once their names are checked. Chat rows are in
        // place when it returns.
        if (contentType == ContentType.NOTIFICATIONS)
            _newsChecker.Check(GetNews());
        else
            ShowRows(GetMessages());
    }

    void OnNewsChecked(List<MultiplayerNotification_core> news, object? additionalData)
    {
        // Only names that have been checked to the end are remembered, so an unfinished one is
        // looked at again next time.
        foreach (var notification in news.Where(notification => notification.AreAllNamesChecked))
            _roomNames.AddCheckedString(notification.OriginalRoomDisplayName, notification.RoomDisplayName);
        ShowRows(news.ConvertAll(ParametersOf));
    }

    void ShowRows(List<MessageParameters> messages)
    {
        // Measured before the rows change. Position 0 is the lower end: with content of 900 in a
        // view of 500, 400 are hidden, and a position of 0.05 is 20 from the end, which counts as
        // near, while 0.2 is 80 and doesn't. Content that fits gives no positive distance and so
        // counts as being at the end.
        var hidden = _view.Content.Height - _view.Rect.Height;
        var isAtTheEnd = _view.VerticalNormalizedPosition * hidden < AtTheEnd;
        var count = messagesViewList.Count;
        // Rows are paired by Id and not by place, so a row that goes on being shown keeps its
        // object, and with it the focus that may stand on it.
        messagesViewList.Match(messages, (row, message) => row.Parameters!.Id == message.Id,
            () => createNotoficationView(_view.Content.Owner), (row, message) => row.Setup(message));
        _isRead = true;
        ShowWhetherEmpty();
        // Fill did this before there were any rows, so it is done again for the controls that have
        // come with them.
        if (Owner.GetInParents<SelectableComponentContainer>() is { } window)
            Focus.AddTo(window.Owner);
        // Whoever has scrolled up to read isn't pulled down by a new message.
        if (isAtTheEnd && contentType != ContentType.NOTIFICATIONS && messagesViewList.Count != count)
            ScrollToEnd();
        UpdateReadStateIfVisible();
    }

    /// <summary>The player sees these rows now.</summary>
    protected virtual void UpdateReadStateIfVisible() { }

    /// <summary>Nobody says that there is nothing before it is known.</summary>
    void ShowWhetherEmpty()
    {
        // The talk of the room counts as known with its first result. The other two also ask their
        // system, because an empty cache may only mean that the server hasn't answered.
        var isKnown = _isRead && contentType switch
        {
            ContentType.GLOBAL_CHAT => chatSystem.IsGlobalChatHistoryKnown,
            ContentType.NOTIFICATIONS => notificationsSystem.AreNotificationsKnown,
            _ => true,
        };
        // With rows there is neither sign; without them there is exactly one of the two.
        _waiting.SetActive(!isKnown && messagesViewList.Count == 0);
        _nothing.SetActive(isKnown && messagesViewList.Count == 0);
    }

    protected virtual void JoinRoomFromChatNews(string roomId)
    {
        // News that belong to no room lead nowhere.
        if (roomId != "")
            JoinToRoomFromChatNewsRequest?.Invoke(roomId);
    }

    /// <summary>
    /// Blocked users are taken out before the last 100 are counted, so their messages don't use up
    /// places.
    /// </summary>
    List<MessageParameters> GetMessages() =>
        [.. _said.Where(message => !usersSystem.IsUserBlocked(message.UserID)).TakeLast(MostRows)
            .Select(message => GetNotificationSetupParametersForChatMessage(message, IsThere(message)))];

    /// <summary>The newest comes first.</summary>
    List<MultiplayerNotification_core> GetNews() =>
        [.. notificationsSystem.GetAllPlayerNotifications().OrderByDescending(notification => notification.creationTime).Take(MostRows)
            .Select(notification => new MultiplayerNotification_core(notification))];

    MessageParameters ParametersOf(MultiplayerNotification_core notification)
    {
        // The room where the player already is never counts. Otherwise one reason is enough: it is
        // one of the player's own rooms, an open game without a password, or one with an
        // invitation.
        var isWayOpen = notification.RoomID != lobbySystem.CurrentRoomID && (lobbySystem.IsRoomWithIdUserRoom(notification.RoomID, out _)
            || lobbySystem.DoesRoomWithIdExistAndIsOpenGame(notification.RoomID, out var open) && !open.IsPasswordProtected()
            || systemsProvider.InvitationsSystem!.IsLocalPlayerInvitedToRoom(notification.RoomID));
        var parameters = GetChatNewsNotificationsParameters(notification, isWayOpen);
        // News that were unread at the first look have their Id noted here. When they are marked
        // as read later, IsNew of the parameters turns false, but the row keeps its mark until
        // OnDisabled clears the set.
        if (parameters.IsNew)
            _new.Add(parameters.Id);
        return parameters with { IsNew = _new.Contains(parameters.Id) };
    }

    /// <summary>
    /// The player's own messages count as online without asking. In a room the sender has to be
    /// among its actors, and without a room system nobody is; elsewhere being online is enough.
    /// </summary>
    bool IsThere(ChatMessageInfo_core message) => message.IsSenderLocal || (contentType == ContentType.ROOM_CHAT
        ? systemsProvider.RoomSystem?.ActorsSystem is { } actors && actors.IsActorInRoom(actors.GetActorIdForUserID(message.UserID))
        : usersSystem.IsUserOnline(message.UserID));

    /// <summary>The newest message stands at the lower end, the newest news at the upper one.</summary>
    IEnumerator waitForEndOfFrameAndResetScroll()
    {
        // Rows made in this frame get their height only with the layout, so the end isn't known
        // earlier.
        yield return Wait.EndOfFrame;
        // A list still gliding from a swipe would otherwise move away from the new position.
        _view.StopMovement();
        // Chat that fits into the view has nothing to scroll and is left as it is.
        if (contentType == ContentType.NOTIFICATIONS)
            _view.Content.AnchoredPosition = default;
        else if (_view.Content.Height > _view.Rect.Height)
            _view.VerticalNormalizedPosition = 0;
    }
}
