/*
 * Shows a card about one player beside that player's row, or in the middle of the window, with
 * buttons to befriend, block or report. Show stores the player, setup fills the card for a status,
 * and setPosition places it; OnUpdate then follows the row and closes the card once the row is out
 * of sight. Clicks send requests to the users system, and its events bring the outcome back
 * through Refresh, which fills the card anew when the status has changed. Closing clears the
 * player and the row, so later events find nobody to tell about.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Movra.Core.ControllersAndViews.Menu.Reports;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Users;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;

/// <summary>Tells who another player is, and what can be done about them.</summary>
public abstract class UserDetailsPanel_core : MultiplayerUserInfoPanelTemplate_core
{
    /// <summary>
    /// Invalid is what the status holds before the first setup. CantBefriend comes from a refused
    /// request, not from GetUserStatus, so the next Refresh by way of GetUserStatus replaces it.
    /// </summary>
    public enum SelectedUserStatus { Invalid, ItsYou, Friend, Blocked, Normal, CantBefriend }

    const float Width = 330, Margin = 20, Inner = Width - 2 * Margin, FaceSize = 84, ButtonHeight = 42;

    /// <summary>How far the card keeps from the row it tells about, and from the edges of its window.</summary>
    const float marginFromTargetTransform = 30, disapeatMargin = 15;

    RectTransform mainWindowTransform = null!, arrow = null!;
    /// <summary>
    /// The row the card stands beside; null puts the card in the middle.
    /// </summary>
    UserListElement_core? target;
    /// <summary>
    /// Where the focus was before the card took it; Close goes back there if the row is gone.
    /// </summary>
    SelectableComponent? _focusBefore;
    SelectedUserStatus _status;
    /// <summary>
    /// Taken once in Show; a player who comes or goes while the card is open doesn't change it.
    /// </summary>
    bool _isOnline;

    /// <summary>Whom it told about last: its buttons can be pressed until it has faded.</summary>
    IOnlineUser_core userInfo = null!;

    /// <summary>The player has a new row, which gets its place only with this frame.</summary>
    bool _isRowNew;

    [Inject] ISystemsProvider_core systemsProvider { get; set; } = null!;
    [Inject(Optional = true)] IReportsSender_core? reportsSender { get; set; }

    /// <summary>The focus can't go back to where it was.</summary>
    public event Action? RequestSelectDefaultSelectable;

    /// <summary>Whom the card tells about; nobody while it is closed.</summary>
    public IOnlineUser_core? multiplayerUserInfo { get; private set; }

    protected abstract Vector4 onlineColor { get; }
    protected abstract Vector4 offlineColor { get; }

    protected IUsersSystem_core usersSystem => systemsProvider.UsersSystem!;

    /// <param name="free">What stays clickable at the left of the window while the card is open.</param>
    public static T Build<T>(SceneObject window, float free) where T : UserDetailsPanel_core, new()
    {
        var layer = Ui.Node(window, "Player's card");
        var content = Ui.Node(layer, "Content");
        var behind = Ui.Node(content, "Behind");
        behind.Rect.Fill(free, 0, 0, 0);
        behind.Add<Image>(image => image.Colour = Colours.Clear);
        var card = Ui.Node(content, "Card").OnPlate("Card");
        var tip = Ui.Picture(content, "UI/CardTip");
        // The content and the click detector must be set by the time OnCreated runs, as it
        // switches the content off and subscribes to the detector.
        return layer.Add<T>(it =>
        {
            (it.content, it.mainWindowTransform, it.arrow) = (content, card.Rect, tip.Rect);
            it.backgroundClickDetector = behind.Add<UIOnClickEventDetector>();
        });
    }

    /// <summary>Beside a row; in the middle without one. The same row once more closes it.</summary>
    public virtual void Show(IOnlineUser_core user, UserListElement_core? row)
    {
        // A null row doesn't count as the same row, so a centred card opens anew. Another row
        // refills and moves the open card without closing it first.
        if (isVisible && row != null && row == target)
        {
            if (!isJustOpened)
                Close();
            return;
        }
        multiplayerUserInfo = userInfo = user;
        (target, _isOnline) = (row, row?.IsOnline ?? user.GetIsOnline());
        // setup reads the player stored above, and setPosition needs the height setup gives the
        // card. In the other order the card would also end up in the middle, where setup puts it.
        setup(GetUserStatus(user));
        setPosition();
        // A focus inside the card isn't remembered, as its buttons go with the next filling. When
        // the card passes from one row to another, the earlier place is kept.
        if (!HasFocus)
            _focusBefore = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        Open();
        FxSingleton_core.Instance.PlayFx("SOUND_POPUP_SHOW");
        selectDefaultSelectable();
    }

    public void ShowCentered(IOnlineUser_core user) => Show(user, null);

    public override void Close()
    {
        if (!isVisible)
            return;
        // Asked before anything closes, since it decides whether the focus has to be taken back at
        // all. A focus that is elsewhere is left alone.
        var hadFocus = HasFocus;
        base.Close();
        // While it fades it is no place to go to any more.
        foreach (var node in content.GetAllInChildren<SelectableComponent>())
            node.IgnoreOnAutomaticTransitions = true;
        FxSingleton_core.Instance.PlayFx("SOUND_POPUP_HIDE");
        // The row is the nearest place to go back to. If it has been destroyed, the place from
        // before is tried, and if that can't be entered either, the event asks the window to
        // choose.
        var back = target.Exists() ? target.Owner.Get<SelectableComponent>() : _focusBefore;
        if (hadFocus && !(back.Exists() && back.Enter(NavigationDirection.DOWN, true)))
            RequestSelectDefaultSelectable?.Invoke();
        (target, multiplayerUserInfo) = (null, null);
    }

    /// <summary>
    /// Neither sound nor change of focus. The base calls it from OnCreated too, before any player
    /// has been shown.
    /// </summary>
    public override void CloseAtOnce()
    {
        base.CloseAtOnce();
        (target, multiplayerUserInfo) = (null, null);
    }

    /// <summary>After the list has changed. Without a row the card stays, in the middle.</summary>
    public virtual void UpdatePositionInNeeded(List<UserListElement_core> rows)
    {
        // Nothing is done if the row is still in the list. A card without a row stays centred,
        // even if the player gets one later.
        if (!isVisible || target == null || multiplayerUserInfo is not { } user || rows.Contains(target))
            return;
        // Find gives null if the player has left the list, and setPosition then centres the card.
        target = rows.Find(row => row.UserId == user.GetUserID());
        _isRowNew = true;
        setPosition();
    }

    /// <summary>
    /// The order decides: a friend who is blocked counts as blocked, and oneself comes before both.
    /// </summary>
    public SelectedUserStatus GetUserStatus(IOnlineUser_core user) =>
        user.GetUserID() == systemsProvider.AuthorizationSystem!.UserID ? SelectedUserStatus.ItsYou
        : usersSystem.IsUserBlocked(user.GetUserID()) ? SelectedUserStatus.Blocked
        : user.GetIsFriendOfLocal() ? SelectedUserStatus.Friend
        : SelectedUserStatus.Normal;

    protected override void OnEnabled()
    {
        usersSystem.OnFriendsListReceived += OnFriendsChanged;
        usersSystem.OnBlockedUsersListReceived += OnBlockedChanged;
        usersSystem.OnCantAddFriendOfId += OnCantAddFriendOfId;
    }

    protected override void OnDisabled()
    {
        usersSystem.OnFriendsListReceived -= OnFriendsChanged;
        usersSystem.OnBlockedUsersListReceived -= OnBlockedChanged;
        usersSystem.OnCantAddFriendOfId -= OnCantAddFriendOfId;
    }

    protected override void OnUpdate()
    {
        // The flag holds for one update. That one neither moves nor closes the card; from the next
        // on the new row is followed.
        var isPlaced = !_isRowNew;
        _isRowNew = false;
        if (!isVisible || target == null || !isPlaced)
            return;
        // Placing it at each update lets the card follow a list that scrolls.
        if (target.Exists() && IsInSight(target))
            setPosition();
        else
            Close();
    }

    // ------------------------------------------------------------------------------------------------------ how the two stand

    // The lists tell what has come about, whoever's card is open by then.

    void OnFriendsChanged(List<IOnlineUser_core> friends)
    {
        if (multiplayerUserInfo is not { } user)
            return;
        var isFriend = friends.Exists(friend => friend.GetUserID() == user.GetUserID());
        if (isFriend == user.GetIsFriendOfLocal())
            return;
        // Must come before the hooks, because GetUserStatus reads it. With a new friend it turns
        // from false to true, and the status from Normal to Friend.
        user.SetIsFriend(isFriend);
        if (isFriend)
            onFriendAdded();
        else
            onFriendDeleted();
    }

    protected virtual void onFriendAdded() => Refresh(GetUserStatus(multiplayerUserInfo!));
    protected virtual void onFriendDeleted() => Refresh(GetUserStatus(multiplayerUserInfo!));

    /// <summary>
    /// The list serves as a signal here; GetUserStatus asks the users system itself.
    /// </summary>
    void OnBlockedChanged(List<IOnlineUser_core> blocked)
    {
        if (multiplayerUserInfo is { } user)
            Refresh(GetUserStatus(user));
    }

    void OnCantAddFriendOfId(string userId)
    {
        // A refusal that comes after another player's card has been opened is passed over.
        if (multiplayerUserInfo?.GetUserID() == userId)
            Refresh(SelectedUserStatus.CantBefriend);
    }

    void Refresh(SelectedUserStatus status)
    {
        // Lists may arrive without changing anything for this player; the card and its focus then
        // stay untouched.
        if (status == _status)
            return;
        // setup removes the buttons, and the focus with them, so this must be asked first.
        var hadFocus = HasFocus;
        setup(status);
        if (hadFocus)
            selectDefaultSelectable();
    }

    /// <summary>
    /// The card doesn't change with the click; it does when the friends list arrives.
    /// </summary>
    protected virtual void OnAddFriendButtonClicked() => usersSystem.AddFriend(userInfo.GetUserID());
    protected virtual void OnDeleteButtonClicked() => usersSystem.DeleteFriend(userInfo.GetUserID());

    void OnBlockButtonClicked(IOnlineUser_core user)
    {
        // Asked at the click, not taken from the button's label. Unblocking needs no question and
        // leaves the card open, to be refreshed by the list.
        if (usersSystem.IsUserBlocked(user.GetUserID()))
        {
            Require(usersSystem.UnblockUser(user.GetUserID()));
            return;
        }
        var question = LanguageManager.GetLocalized("LKey_Core_AreYouSureYouWantToBlock").Replace("{0}", Text.AsTyped(NameOf(user)));
        Close();
        var popUp = PopUpWindowWithMessage_core.Instance;
        // A no makes the first half true, so nothing is sent and no message comes. A yes calls
        // BlockUser, and its false brings the message about the connection.
        popUp.Show($"{question}\n{Texts.Core.YouWontBeAbleToSeeMessages}", isSure => Require(!isSure || usersSystem.BlockUser(user.GetUserID())),
            new Hashtable
            {
                [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true,
                [PopUpWindowWithMessage_core.ConfirmButtonColorParamKey] = popUp.NegativeConfrimButtonColor,
                [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = "LKey_Core_Block",
            });
    }

    void OnReportButtonClicked(IOnlineUser_core user)
    {
        // Without a sender the click does no more than close the card.
        Close();
        if (reportsSender == null)
            return;
        if (!FeedbackForm.HasReceiver)
        {
            PopUpWindowWithMessage_core.ShowNowhereToSendPopUp();
            return;
        }
        ReportWindow_core.Instance.InjectSystems(systemsProvider);
        ReportWindow_core.Instance.OpenWindow(reportsSender, user.GetDisplayName(), user.GetUserID());
    }

    static void Require(bool isSent)
    {
        if (!isSent)
            PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();
    }

    // ---------------------------------------------------------------------------------------------------------------- its look

    bool HasFocus => RewiredMovraInputManager.Instance.CurrentSelectedComponent is { } focused && Owner.Contains(focused.Owner);

    protected virtual void selectDefaultSelectable()
    {
        // With mouse or touch no button is marked; with other controls the first one in the card
        // is entered.
        if (RewiredMovraInputManager.Instance.CurrentControllType != ControllType.MOUSE_OR_TOUCH)
            mainWindowTransform.Owner.GetInChildren<SelectableComponentUI>()?.Enter(NavigationDirection.DOWN, true);
    }

    /// <summary>Fills the card anew.</summary>
    protected virtual void setup(SelectedUserStatus status)
    {
        // (290 - 12) / 2 = 139, so the two buttons reach from 20 to 159 and from 171 to 310, which
        // leaves the margin of 20 at the right.
        const float half = (Inner - 12) / 2;
        _status = status;
        var (user, card) = (multiplayerUserInfo!, mainWindowTransform.Owner);
        // New buttons are also free of the mark by which Close takes the old ones out of the
        // navigation.
        card.Empty();
        ShowWho(card, user, status);
        // The top of the next row, 20 + 84 + 16 = 120 at first. Each row adds its height and a
        // gap, so the card grows with its content.
        var top = Margin + FaceSize + 16;
        switch (status)
        {
            case SelectedUserStatus.Normal:
                AddWide(Texts.Core.AddFriend, PlateSet.Amber, "Invite", OnAddFriendButtonClicked);
                break;
            case SelectedUserStatus.Friend:
                AddWide(Texts.Core.RemoveFriend, PlateSet.Outline, "Unfriend", OnDeleteButtonClicked);
                break;
            case SelectedUserStatus.Blocked:
                Say(Texts.Core.BlockedPlayerInfo);
                break;
            case SelectedUserStatus.CantBefriend:
                Say(Texts.Core.CantBefriend);
                break;
            default:
                Say(Texts.Core.ThatsYou);
                break;
        }
        if (status != SelectedUserStatus.ItsYou)
        {
            var isBlocked = status == SelectedUserStatus.Blocked;
            Ui.Button(card, isBlocked ? Texts.Core.Unblock : Texts.Core.Block, () => OnBlockButtonClicked(user),
                isBlocked ? PlateSet.Paper : PlateSet.Outline, height: ButtonHeight).At(Margin, top, half, ButtonHeight);
            Ui.Button(card, Texts.Core.Report, () => OnReportButtonClicked(user), PlateSet.Outline, height: ButtonHeight)
                .At(Margin + half + 12, top, half, ButtonHeight);
            top += ButtonHeight + 8;
        }
        // It covers 280 to 318. The name beside the portrait ends at 120 + 156 = 276, just before
        // it.
        Ui.Button(card, "", Close, PlateSet.Outline, "Close", 34).At(Width - 50, 12, 38, 34);
        // The 8 takes back the gap below the last row. For Normal, top is 120 + 52 + 50 = 222 and
        // the height 234, which is 20 below the buttons' end at 214.
        mainWindowTransform.Place(0.5f, 0.5f, 0, 0, Width, top + Margin - 8);
        // The window has to learn of the new buttons in place of the removed ones.
        Owner.GetInParents<MenuWindowBase>()?.RefreshSelectables();

        void AddWide(Text text, PlateSet plates, string sign, Action clicked)
        {
            Ui.Button(card, text, clicked, plates, sign, ButtonHeight).At(Margin, top, Inner, ButtonHeight);
            top += ButtonHeight + 10;
        }

        void Say(Text text)
        {
            Ui.Text(card, text, 18).Shrinking(14, wrap: true).At(Margin, top, Inner, 46);
            top += 54;
        }
    }

    void ShowWho(SceneObject card, IOnlineUser_core user, SelectedUserStatus status)
    {
        const float left = Margin + FaceSize + 16, width = Inner - FaceSize - 16;
        var isBlocked = status == SelectedUserStatus.Blocked;
        // For a blocked player null is passed, so the portrait gets no online state, and the line
        // below the name stays empty. The sign of 52 sits in the middle of the face: (84 - 52) / 2
        // = 16.
        Ui.Portrait(card, Faces.PortraitOf(user.GetUserID()), FaceSize, isBlocked ? null : _isOnline).At(Margin, Margin, FaceSize, FaceSize);
        if (isBlocked)
            Ui.Sign(card, "Blocked", Colours.Danger, 52).At(Margin + 16, Margin + 16, 52, 52);
        Ui.Text(card, NameOf(user), new TextStyle { Size = 24, Bold = true, Roughness = 0.4f, Rich = false }).Shrinking(16, wrap: true)
            .At(left, Margin, width - 34, 56);
        var state = Ui.Text(card, isBlocked ? "" : _isOnline ? Texts.Core.Online : LastSeen(user), 18).Shrinking(14);
        state.At(left, Margin + 56, width, 28);
        state.Colour = _isOnline ? onlineColor : offlineColor;
    }

    static string NameOf(IOnlineUser_core user) => PlayerText.Tidy(user.GetDisplayName(), PlayerText.LongestName);

    static Text LastSeen(IOnlineUser_core user)
    {
        // No login, or one from before 2000, counts as unknown. The time is made local first,
        // because it is compared with the local date below.
        if (user.GetLastLogin()?.ToLocalTime() is not { } time || time.Year < 2000)
            return Texts.Core.Offline;
        // A login of today is told by its time, an earlier one by its date, even if it was only
        // last night.
        return Texts.Core.LastSeen(time.ToString(time.Date == DateTime.Today ? "t" : "d", CultureInfo.CurrentCulture));
    }

    /// <summary>Beside the row, as far as the window reaches. The tip always is where the row is.</summary>
    protected virtual void setPosition()
    {
        arrow.Owner.SetActive(target != null);
        if (target == null)
        {
            mainWindowTransform.AnchoredPosition = Vector2.Zero;
            return;
        }
        var layer = Rect;
        // The middle of the row's right edge, measured from the middle of the layer.
        var place = layer.ToLocal(target.Rect.ToWorld(1, 0.5f));
        // How far the card's middle may move up or down. With a layer of 800 and a card of 234 it
        // is 400 - 117 - 15 = 268, so for a row at 350 the card stops at 268 while the tip stays
        // at 350. The layer must be at least 30 higher than the card, since Math.Clamp throws if
        // its bounds cross.
        var reach = layer.Height / 2 - mainWindowTransform.Height / 2 - disapeatMargin;
        var x = place.X + marginFromTargetTransform;
        mainWindowTransform.AnchoredPosition = new Vector2(x + Width / 2, Math.Clamp(place.Y, -reach, reach));
        // The tip is 24 wide around x - 9, so it reaches 3 into the card and no gap shows.
        arrow.Place(0.5f, 0.5f, x - 9, place.Y, 24, 34);
    }

    static bool IsInSight(UserListElement_core row)
    {
        // A row outside a ScrollView counts as out of sight, which closes the card, so rows given
        // to Show need one above them.
        if (!row.Owner.ActiveInHierarchy || row.Owner.GetInParents<ScrollView>()?.Viewport is not { } view)
            return false;
        // The row's middle counts: a row half scrolled away keeps its card until the middle passes
        // the edge.
        var y = view.ToLocal(row.Rect.ToWorld(0.5f, 0.5f)).Y;
        return y > view.Area.Y && y < view.Area.Max.Y;
    }
}
