/*
 * Keeps one state, CurrentState, and brings the drawer into line with it. Tabs, keys, gamepad and
 * a lost connection or room end in SwitchToState, which opens or closes the drawer, lets ShowTab
 * choose the list and then tells the listeners. OnUpdate first checks which states are still
 * possible and only then reads the keys. Words being written belong to a player and a room: they
 * outlive the window in a static field and are dropped once either is another.
 */
using System.Collections;
using System.Numerics;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Nakama;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

/// <summary>
/// Comes in from the right edge, beside whatever the player does: the talk of the room, that of everybody, and the news. It never opens by
/// itself.
/// </summary>
public partial class ChatAndNotificationsWindow_core : Component
{
    /// <summary>
    /// The glide and the fade share it, so that both end together.
    /// </summary>
    public const float FadeSeconds = 0.4f;

    /// <summary>
    /// Fill sets these controls. Panel is derived from windowCanvasGroup, so nothing may open the
    /// drawer before that.
    /// </summary>
    CanvasGroup windowCanvasGroup = null!;
    Toggle roomHeaderTab = null!, globalHeaderTab = null!, newsHeaderTab = null!;
    SceneObject notificationAlertBadge = null!, _everybodyBadge = null!;
    NotificationMessegesListView_core roomChatMessagesView = null!, globalChatMessagesView = null!, notificationsMessagesView = null!;
    InputField inputField = null!;
    /// <summary>
    /// What had the focus when the drawer opened. Close tries to give it back.
    /// </summary>
    SelectableComponent? _focusedBefore;
    /// <summary>
    /// The one fade that may run. Fade stops it before it starts the next.
    /// </summary>
    Routine? _fading;
    double _openedAt;

    /// <summary>Whose words stand in the field, and in which room they were written.</summary>
    (string Player, string Room) _writer;

    /// <summary>For the next window: whoever comes back to a table gets it built anew.</summary>
    static ((string, string) Writer, string Words) _leftBehind = (("", ""), "");

    [Inject] protected ISystemsProvider_core systemsProvider { get; set; } = null!;

    public event Action? OnChatAndNotificationsWindowStateChanged;
    public event Action? OnChatWindowFullyOpened;
    public event Action<string>? JoinToRoomFromChat;

    public ChatAndNotificationsWindowState CurrentState { get; private set; }
    public bool IsVisible => IsVisibleState(CurrentState);
    public bool IsKeyboardFocusedAtChat => inputField.IsEditing;

    /// <summary>For who has no window at hand: how the last one was left.</summary>
    public static bool IsVisibleStatic { get; private set; }

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    /// <summary>The second half of a double click that has opened it isn't meant for what lies there now.</summary>
    bool IsJustOpened => Time.RealNow - _openedAt < EventSystem.DoubleClick;

    bool IsInRoom => systemsProvider.ClientStateSystem!.IsConnectedAndInRoom();
    SceneObject Panel => windowCanvasGroup.Owner;

    /// <summary>
    /// Rests on the order of the enum: a state that shows a list has to stand after HIDDEN. A
    /// number that the enum doesn't define counts as hidden.
    /// </summary>
    public static bool IsVisibleState(ChatAndNotificationsWindowState state) =>
        Enum.IsDefined(state) && state > ChatAndNotificationsWindowState.HIDDEN;

    /// <summary>
    /// These states share the text field. They are also the ones that parental control refuses.
    /// </summary>
    public static bool IsStateRequiredInputFiled(ChatAndNotificationsWindowState state) =>
        state is ChatAndNotificationsWindowState.ROOM_CHAT or ChatAndNotificationsWindowState.GLOBAL_CHAT;

    /// <summary>Opens it at one of its lists, or closes it. Who is wished not to talk to strangers reads only the news.</summary>
    public virtual void SwitchToState(ChatAndNotificationsWindowState targetState)
    {
        // && binds before ||, so parental control holds back only the two chats, while the news
        // and HIDDEN still pass. A refused or repeated state raises no event.
        if (targetState == CurrentState || IsStateRequiredInputFiled(targetState) && PlatformHelper_core.Instance.CurrentPlatform.IsParentalControlEnabled())
            return;
        // IsVisible follows CurrentState, so it has to be read before the next line changes that.
        var wasVisible = IsVisible;
        CurrentState = targetState;
        IsVisibleStatic = IsVisible;
        if (IsVisible)
        {
            // From HIDDEN to a chat both Open and ShowTab run, from one tab to another only
            // ShowTab. Open comes first because it notes the focus, which ShowTab may then move.
            if (!wasVisible)
                Open();
            ShowTab();
        }
        else if (wasVisible)
        {
            Close();
        }
        // Comes last, so that listeners find the new state and the tabs already set.
        OnChatAndNotificationsWindowStateChanged?.Invoke();
    }

    public virtual void FocusAtFirstNewsFromRoomID(string roomId)
    {
        // Works only while the news are open. It doesn't switch to them, and a room without news
        // changes nothing.
        if (CurrentState == ChatAndNotificationsWindowState.NOTIFICATIONS && notificationsMessagesView.GetRoomNotificationIfExists(roomId) is { } row)
            notificationsMessagesView.Reveal(row);
    }

    protected override void OnEnabled()
    {
        (_writer, inputField.Text) = _leftBehind;
        // OnDisabled has to undo each of these, or the systems would go on calling a window that
        // is gone.
        systemsProvider.ChatSystem!.OnGlobalChatMessagesArrived += OnGlobalChatMessageArrived;
        systemsProvider.ChatSystem.OnWordsLost += TakeBack;
        systemsProvider.NotificationsSystem!.OnNewNotificationsArrived += OnNewNotificationsArrived;
        systemsProvider.NotificationsSystem.OnNotificationsReceived += OnNewNotificationsArrived;
        Manager.OnButtonDown += onControllerButtonDown;
    }

    protected override void OnDisabled()
    {
        // The words are kept together with their writer, so that ShowTab of the next window can
        // tell whether they still belong there.
        _leftBehind = (_writer, inputField.Text);
        systemsProvider.ChatSystem!.OnGlobalChatMessagesArrived -= OnGlobalChatMessageArrived;
        systemsProvider.ChatSystem.OnWordsLost -= TakeBack;
        systemsProvider.NotificationsSystem!.OnNewNotificationsArrived -= OnNewNotificationsArrived;
        systemsProvider.NotificationsSystem.OnNotificationsReceived -= OnNewNotificationsArrived;
        // At the end of the program the manager may be gone before the window.
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            Manager.OnButtonDown -= onControllerButtonDown;
    }

    protected override void OnUpdate()
    {
        // Runs also while the drawer is closed, which keeps the tab of the room up to date. It may
        // close the drawer, so the visibility is asked only afterwards.
        reconsiderStatesAvailability();
        if (!IsVisible || !Manager.CanControllerButtonsBeProceededInWindows(Panel))
            return;
        // Escape closes even while somebody writes. Backspace does so only when the field doesn't
        // take the keys, or deleting a letter would close the drawer.
        if (Input.WentDown(Key.Escape) || Input.WentDown(Key.Backspace) && !inputField.TakesKeys)
            SwitchToState(ChatAndNotificationsWindowState.HIDDEN);
        // Whoever writes has the arrow keys for the text.
        else if (Input.WentDown(Key.Tab))
            switchToNextTab();
    }

    // ------------------------------------------------------------------------------------------------------ what is open to whom

    /// <summary>A connection that is on its way back closes nothing: what was being written stays.</summary>
    protected virtual void reconsiderStatesAvailability()
    {
        if (systemsProvider.RenewSessionSystem!.IsTryingToRenewSession)
            return;
        if (!systemsProvider.ClientStateSystem!.IsConnected())
        {
            SwitchToState(ChatAndNotificationsWindowState.HIDDEN);
            return;
        }
        // This runs with each update, so the tab is touched only when something has changed.
        if (roomHeaderTab.Interactable != IsInRoom)
            roomHeaderTab.Interactable = IsInRoom;
        // The tab of a room that is gone can't stay open, so the talk of everybody takes its
        // place.
        if (!IsInRoom && CurrentState == ChatAndNotificationsWindowState.ROOM_CHAT)
            SwitchToState(ChatAndNotificationsWindowState.GLOBAL_CHAT);
    }

    void OnNewNotificationsArrived(List<OnlineNotification_core> notifications) => RefreshBadges();

    void OnGlobalChatMessageArrived(ChatMessageInfo_core message) => RefreshBadges();

    protected virtual void RefreshBadges()
    {
        // The open tab carries no badge. While the drawer is hidden both tabs may carry one, ready
        // for the next opening.
        notificationAlertBadge.SetActive(
            CurrentState != ChatAndNotificationsWindowState.NOTIFICATIONS && systemsProvider.NotificationsSystem!.HasAnyUnseenNotifications());
        _everybodyBadge.SetActive(
            CurrentState != ChatAndNotificationsWindowState.GLOBAL_CHAT && systemsProvider.ChatSystem!.HasAnyUnseenGlobalChatMessages());
    }

    // ------------------------------------------------------------------------------------------------------ opening and closing

    void Open()
    {
        (_focusedBefore, _openedAt) = (Manager.CurrentSelectedComponent, Time.RealNow);
        Panel.SetActive(true);
        Manager.Drawer = Panel;
        Panel.Rect.GlideFrom(new Vector2(40, 0), FadeSeconds);
        Fade(ShowAnimation());

        // The drawer takes input from the first step, not only after the fade. If Close comes
        // before the end, this routine is stopped and OnChatWindowFullyOpened isn't raised.
        IEnumerator ShowAnimation()
        {
            (windowCanvasGroup.Interactable, windowCanvasGroup.BlocksPointer) = (true, true);
            yield return windowCanvasGroup.FadeWindowTo(1, FadeSeconds);
            OnChatWindowFullyOpened?.Invoke();
        }
    }

    void Close()
    {
        // Focus that stands outside the drawer is left alone. If it stands inside, it goes back to
        // where it was before, provided that this control is still active and takes it; otherwise
        // it is cleared.
        if (Manager.CurrentSelectedComponent is { } focused && Panel.Contains(focused.Owner)
            && !(_focusedBefore is { Owner.ActiveInHierarchy: true } && _focusedBefore.Enter(NavigationDirection.DOWN, true)))
            Manager.SetCurrentSelected(null);
        // Nothing stays selected in the event system, the text field included.
        EventSystem.Select(null);
        Fade(HideAnimation());

        // Input ends at once, but the panel goes only after the fade, since an inactive one
        // couldn't be seen fading.
        IEnumerator HideAnimation()
        {
            (windowCanvasGroup.Interactable, windowCanvasGroup.BlocksPointer) = (false, false);
            yield return windowCanvasGroup.FadeWindowTo(0, FadeSeconds);
            Panel.SetActive(false);
        }
    }

    void Fade(IEnumerator steps)
    {
        // Without this, a drawer opened again during its fade out would still be set inactive by
        // the end of the old routine.
        _fading?.Stop();
        _fading = Run(steps);
    }

    void ShowTab()
    {
        var state = CurrentState;
        // What was meant for a party isn't said to everybody once the room is gone.
        var writer = (systemsProvider.AuthorizationSystem!.UserID, systemsProvider.LobbySystem!.CurrentRoomID);
        // Going between the tabs keeps the words, because player and room stay the same. Entering
        // or leaving a room empties the field. That holds also for words that OnEnabled took over
        // from an earlier window.
        if (_writer != writer)
            (_writer, inputField.Text) = (writer, "");
        foreach (var (tab, list, its) in Tabs)
        {
            // Without notice, because ValueChanged would lead through OnTabChanged back into this
            // method or SwitchToState.
            tab.SetIsOnWithoutNotify(its == state);
            // Activating a list makes it load its content and listen to the systems. The other two
            // stop doing so.
            list.Owner.SetActive(its == state);
        }
        inputField.Owner.SetActive(IsStateRequiredInputFiled(state));
        ((Label)inputField.Placeholder!).Words = state == ChatAndNotificationsWindowState.ROOM_CHAT ? Texts.Chat.SayToParty : Texts.Chat.SayToEverybody;
        RefreshBadges();
        if (IsStateRequiredInputFiled(state))
            Run(BeginToWrite());
        else
            EnterUnlessByMouse(newsHeaderTab);
    }

    /// <summary>
    /// Their order is also the order in which switchTab goes round.
    /// </summary>
    IEnumerable<(Toggle Tab, NotificationMessegesListView_core List, ChatAndNotificationsWindowState State)> Tabs =>
    [
        (roomHeaderTab, roomChatMessagesView, ChatAndNotificationsWindowState.ROOM_CHAT),
        (globalHeaderTab, globalChatMessagesView, ChatAndNotificationsWindowState.GLOBAL_CHAT),
        (newsHeaderTab, notificationsMessagesView, ChatAndNotificationsWindowState.NOTIFICATIONS),
    ];

    protected virtual void OnTabChanged(ChatAndNotificationsWindowState state, bool isOn)
    {
        // A tab that goes off is ignored, as the one that goes on does the work. Just after the
        // opening the click has already turned the toggle, so ShowTab sets it back to
        // CurrentState.
        if (isOn && IsJustOpened)
            ShowTab();
        else if (isOn)
            SwitchToState(state);
    }

    // ------------------------------------------------------------------------------------------------------ writing

    /// <summary>The key that led here isn't part of the text.</summary>
    IEnumerator BeginToWrite()
    {
        // One frame passes before the field takes keys.
        yield return null;
        // In that frame the drawer may have closed or gone to the news.
        if (!inputField.Owner.ActiveInHierarchy)
            yield break;
        EnterUnlessByMouse(inputField);
        inputField.Select();
        inputField.Activate();
        // What was written before goes on.
        inputField.CaretPosition = inputField.Text.Length;
    }

    protected virtual void OnInputFieldSubmitted(string text)
    {
        var chat = systemsProvider.ChatSystem!;
        // RequestSend tells whether the message was taken. If not, the words stay in the field, to
        // be sent again or changed.
        var isSent = CurrentState switch
        {
            ChatAndNotificationsWindowState.ROOM_CHAT => chat.RequestSendRoomChatMessage(text.Trim()),
            ChatAndNotificationsWindowState.GLOBAL_CHAT => chat.RequestSendGlobalChatMessage(text.Trim()),
            _ => false,
        };
        if (isSent)
        {
            inputField.Text = "";
            (CurrentState == ChatAndNotificationsWindowState.ROOM_CHAT ? roomChatMessagesView : globalChatMessagesView).ScrollToEnd();
        }
        // Submitting ends the writing, so it is begun again whether or not the message was sent.
        Run(BeginToWrite());
    }

    /// <summary>They stand before what has been written since.</summary>
    void TakeBack(string words)
    {
        // With "bye" in the field, a lost "hello" gives "hello bye". An empty field takes the
        // words without a space.
        inputField.Text = inputField.Text == "" ? words : $"{words} {inputField.Text}";
        inputField.CaretPosition = inputField.Text.Length;
    }

    /// <summary>
    /// Keys and gamepad need a focus to start from, a pointer doesn't. A control without a
    /// SelectableComponent is passed over.
    /// </summary>
    static void EnterUnlessByMouse(Component control)
    {
        if (Manager.CurrentControllType != ControllType.MOUSE_OR_TOUCH)
            control.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.DOWN, true);
    }

    // ------------------------------------------------------------------------------------------------------ gamepad

    protected virtual void onControllerButtonDown(ActionType button, int controllerId)
    {
        // The event comes from the manager whether the drawer is open or not, so the same
        // conditions as in OnUpdate are asked here.
        if (!IsVisible || Manager.CurrentControllType != ControllType.CONTROLLER || !Manager.CanControllerButtonsBeProceededInWindows(Panel))
            return;
        switch (button)
        {
            case ActionType.NavigationRight or ActionType.Back:
                SwitchToState(ChatAndNotificationsWindowState.HIDDEN);
                break;
            case ActionType.NextTab:
                switchToNextTab();
                break;
            case ActionType.PrevTab:
                switchToPrevTab();
                break;
        }
    }

    protected virtual void switchToNextTab() => switchTab(1);
    protected virtual void switchToPrevTab() => switchTab(-1);

    void switchTab(int way)
    {
        // Outside a room its tab can't be used, so only two states are left to go round.
        var open = Tabs.Where(tab => tab.Tab.Interactable).Select(tab => tab.State).ToList();
        // Adding the count keeps the index from going below zero: from the first of three tabs
        // backwards it is (0 - 1 + 3) % 3 = 2, the last one.
        SwitchToState(open[(open.IndexOf(CurrentState) + way + open.Count) % open.Count]);
    }
}
