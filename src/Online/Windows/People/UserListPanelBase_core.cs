/*
 * Keeps lists of people in headed sections and handles what can be done with them: opening a card,
 * searching for a player, inviting into the room. A derived panel calls BuildPlayers once to lay
 * out its sections. While the panel is enabled, answers from the users system arrive as events and
 * go through updateUserList, which filters them and matches them to rows. Clicks come back from
 * the rows as events, and InvitationMode decides how rows are set up. The derived panel must also
 * supply userDetailsPanel, which is used without a null check.
 */
using Movra.Online;
using Movra.Online.Data.Users;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;

/// <summary>Friends, and the players who were here last. Their cards tell more; inside a room they can be invited.</summary>
public abstract class UserListPanelBase_core : Component
{
    public enum ListType { FRIENDS = 0, LAST_SEEN = 1, OPPONENTS = 2 }

    public const float Width = 304;

    protected const float Edge = 14, Gap = 10, ControlHeight = 42, Inner = Width - 2 * Edge;

    /// <summary>People below a heading, which is only there with them.</summary>
    protected sealed record Section(ListType Type, SceneObject Header, SceneObject Content)
    {
        public List<UserListElement_core> Rows { get; } = [];
    }

    Button findFriendButton = null!;
    /// <summary>
    /// The user whose card was asked for last. Answers for anybody else are dropped.
    /// </summary>
    string _wanted = "";

    [Inject] protected ISystemsProvider_core systemsProvider { get; set; } = null!;

    /// <summary>Whether the host may ask people into the room.</summary>
    public bool InvitationMode { get; private set; }

    public UserDetailsPanel_core userDetailsPanel { get; set; } = null!;

    protected List<Section> Sections { get; } = [];
    protected IUsersSystem_core usersSystem => systemsProvider.UsersSystem!;

    /// <summary>
    /// Runs through the sections anew at each use, in the order they were built. The same user can
    /// occur twice, for instance as friend and as opponent, so code that looks for a user has to
    /// expect several rows.
    /// </summary>
    IEnumerable<UserListElement_core> Rows => Sections.SelectMany(section => section.Rows);

    public virtual void AllowInviations() => SetInvitationMode(true);
    public virtual void HideInvitations() => SetInvitationMode(false);

    /// <summary>
    /// Places the search button at top and gives the list what is left of height. With top 14 the
    /// button ends at 56, the list begins at 66 and stops 10 above the given height. Each heading
    /// starts hidden until updateUserList finds people for it.
    /// </summary>
    protected void BuildPlayers(SceneObject panel, float top, float height, params (ListType Type, Text Name)[] sections)
    {
        findFriendButton = Ui.Button(panel, Texts.Core.FindPlayer, () => OnFindFriendButtonClicked(), PlateSet.Outline, "Search", ControlHeight)
            .At(Edge, top, Inner, ControlHeight);
        top += ControlHeight + Gap;
        var list = Ui.ScrollView(panel).At(Edge - 2, top, Width - Edge - 2, height - top - Gap);
        foreach (var (type, name) in sections)
        {
            var header = Ui.Row(list.Content.Owner, $"{name}", padding: new Padding(5, 0, 6, 0)).Sized(height: 38);
            Ui.Heading(header, name, 18).Shrinking(14);
            header.SetActive(false);
            Sections.Add(new(type, header, Ui.Column(list.Content.Owner, $"{type}", spacing: 4)));
        }
    }

    /// <summary>
    /// Handlers are added before anything is requested, so that no answer can come too early. The
    /// cached friends fill the panel until fresh lists arrive.
    /// </summary>
    protected override void OnEnabled()
    {
        usersSystem.OnFriendsListReceived += refreshFriends;
        usersSystem.OnLastOnlineUsersListReceived += OnLastOnlineUsersListReceived;
        systemsProvider.InvitationsSystem!.OnPlayerInvited += OnPlayerInvited;
        systemsProvider.RenewSessionSystem!.OnConnectionReestablished += RequestUsers;
        refreshFriends(usersSystem.GetCachedFriendList());
        RequestUsers();
    }

    /// <summary>
    /// Mirrors OnEnabled: each handler added there is removed here, or it would be called twice
    /// after the next enabling. The card and the search window belong to this panel's work and
    /// close with it.
    /// </summary>
    protected override void OnDisabled()
    {
        userDetailsPanel.CloseAtOnce();
        // Asked first, so that Instance isn't touched when no search window is live.
        if (SearchPlayerPopupWindow_core.IsAnyInstanceLive)
            SearchPlayerPopupWindow_core.Instance.Close();
        usersSystem.OnFriendsListReceived -= refreshFriends;
        usersSystem.OnLastOnlineUsersListReceived -= OnLastOnlineUsersListReceived;
        systemsProvider.InvitationsSystem!.OnPlayerInvited -= OnPlayerInvited;
        systemsProvider.RenewSessionSystem!.OnConnectionReestablished -= RequestUsers;
    }

    /// <summary>
    /// Runs at enabling and again after each restored connection. The friends follow once the
    /// answer is here, see OnLastOnlineUsersListReceived.
    /// </summary>
    protected virtual void RequestUsers() => usersSystem.RequestRefreshLastOnlineUsers();

    protected virtual void updateUserList(List<IOnlineUser_core> users, ListType listType)
    {
        // A panel may lack a section, as the plain room panel has none for opponents. Its list is
        // then ignored.
        if (Sections.Find(section => section.Type == listType) is not { } section)
            return;
        // Nobody stands here twice because they are a friend, too.
        var friends = listType == ListType.LAST_SEEN ? usersSystem.GetCachedFriendList().ConvertAll(friend => friend.GetUserID()) : [];
        // The local player is taken out of each list, friends just out of the last seen. With
        // friends A and B, a last seen list of A, C and the player leaves C.
        users = users.FindAll(user => user.GetUserID() != systemsProvider.AuthorizationSystem!.UserID && !friends.Contains(user.GetUserID()));
        // Rows are paired with users by id, and AddRow supplies new ones. The setup runs with the
        // current InvitationMode, so a row added inside a room gets its invite button at once.
        section.Rows.Match(users, (row, user) => row.UserId == user.GetUserID(), () => AddRow(section), (row, user) =>
        {
            if (InvitationMode)
                row.SetupInRoom(user, listType);
            else
                row.SetupInRoomList(user, listType);
        });
        section.Header.SetActive(users.Count > 0);
        section.Content.SetActive(users.Count > 0);
        // Rows may have come or gone, so the window has to collect anew what the focus can reach.
        Owner.GetInParents<MenuWindowBase>()?.RefreshSelectables();
        // Whoever is no friend any more gets a row among the others, which follow.
        if (listType != ListType.FRIENDS)
            userDetailsPanel.UpdatePositionInNeeded([.. Rows]);
    }

    /// <summary>
    /// The last seen are filtered by the friends, so a change of friends means going through them
    /// again, from the cache.
    /// </summary>
    protected virtual void refreshFriends(List<IOnlineUser_core> users)
    {
        updateUserList(users, ListType.FRIENDS);
        updateUserList(usersSystem.GetCachedLastOnlineUsers(), ListType.LAST_SEEN);
    }

    /// <summary>Comes again and again. Friends don't, so they are asked for in the same step.</summary>
    protected virtual void OnLastOnlineUsersListReceived(List<IOnlineUser_core> users)
    {
        // The section is rebuilt first, then the online state is carried over to rows of the same
        // users elsewhere. A row whose user isn't in the answer keeps its state.
        updateUserList(users, ListType.LAST_SEEN);
        // Whoever stands in another list as well has come or gone there, too.
        foreach (var row in Rows)
            if (users.Find(user => user.GetUserID() == row.UserId) is { } user)
                row.SetupOnlineStatusControls(user.GetIsOnline());
        usersSystem.RequestRefreshFriendList();
    }

    UserListElement_core AddRow(Section section)
    {
        // Handlers are attached here, once per row, and not in the setup, which runs again with
        // each new list.
        var row = createNewUserListElement(section.Content);
        row.OnUserButtonClicked += OnUserButtonClicked;
        row.AddPlayer += OnSendInvitationClicked;
        return row;
    }

    /// <summary>A game that tells more of people has rows of its own.</summary>
    protected virtual UserListElement_core createNewUserListElement(SceneObject list) =>
        UserListElement_core.Build<UserListElement_core>(list, systemsProvider);

    // ---------------------------------------------------------------------------------------------------------------- their cards

    protected virtual void OnUserButtonClicked(UserListElement_core row)
    {
        // Copied now, since the answer comes later and the row may have changed by then.
        var (userId, listType) = (row.UserId, row.ListType);
        _wanted = userId;
        // False means that the request could not be sent, and Show won't be relied on. The player
        // is told instead.
        if (!usersSystem.RequestInfoAboutUsersOfId([userId], Show))
            PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();

        // Meanwhile another row may have been clicked, and this one be gone.
        void Show(List<IOnlineUser_core> users)
        {
            // After clicks on A and then B, _wanted is B and A's late answer is dropped. The row
            // is looked up again by user and list, and may be null if it has gone in the meantime.
            if (_wanted == userId && this.Exists() && IsActiveAndEnabled && users.Find(user => user.GetUserID() == userId) is { } user)
                userDetailsPanel.Show(user, Rows.FirstOrDefault(row => row.UserId == userId && row.ListType == listType));
        }
    }

    protected virtual void OnFindFriendButtonClicked()
    {
        var search = SearchPlayerPopupWindow_core.Instance;
        search.InjectSystems(systemsProvider);
        search.Show(userDetailsPanel.ShowCentered, onSearchPopupClosed);
    }

    /// <summary>
    /// Gives the focus back to the button that opened the search.
    /// </summary>
    protected virtual void onSearchPopupClosed() => findFriendButton.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.DOWN, true);

    // ---------------------------------------------------------------------------------------------------------------- invitations

    void SetInvitationMode(bool isOn)
    {
        // Set before the rows are touched, and kept for those that updateUserList sets up later.
        InvitationMode = isOn;
        foreach (var row in Rows)
            if (isOn)
                row.RefreshInvitedState();
            else
                row.HideInvitation();
    }

    /// <summary>
    /// The waiting sign appears just when the request went out, and on each row of that user, so
    /// that a second list doesn't offer the same invitation again.
    /// </summary>
    protected virtual void OnSendInvitationClicked(UserListElement_core clicked)
    {
        if (!systemsProvider.InvitationsSystem!.RequestInvitePlayerToCurrentRoom(clicked.UserId))
            PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();
        else
            foreach (var row in Rows.Where(row => row.UserId == clicked.UserId))
                row.SetInvitationPending();
    }

    /// <summary>
    /// Now the room's invitation is known, so the refresh can replace the waiting sign by the
    /// confirm sign.
    /// </summary>
    protected virtual void OnPlayerInvited(string userId)
    {
        foreach (var row in Rows.Where(row => row.UserId == userId))
            row.RefreshInvitedState();
    }
}
