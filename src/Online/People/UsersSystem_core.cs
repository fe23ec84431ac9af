/*
 * Keeps the friends, the blocked players and the accounts looked up so far, and carries out
 * requests to change or search them. The public methods check their input and start a task, so a
 * result of true means that the request was accepted, and the outcome comes through an event or
 * callback. Changes to a friendship or block go to the server first, and the lists are then read
 * back from there. initSystem() must run before anything else, as the methods rely on the session
 * provider it stores. When the user changes, forget() empties the caches.
 */
using Movra.Logic;
using Movra.Online.Data.Users;
using Movra.Online.Events;
using Movra.Online.Events.Users;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Users;

/// <summary>Friends, blocked players and the search for others.</summary>
public partial class UsersSystem_core : OnlineSystem_core, IUsersSystem_core
{
    /// <summary>
    /// The first is the size of one page, the second the count at which refreshBlockedUsers() stops
    /// asking for further pages.
    /// </summary>
    const int friendsListRequestLimit = 99, blockedUsersListRequestLimit = 500;
    const float usersRefreshInSeconds = 20;

    /// <summary>The request names them in its address, which mustn't grow too long.</summary>
    const int mostUsersInOneAddress = 100;

    ISessionProvider_core sessionProvider = null!;
    IProfanitySystem_core? profanitySystem;
    List<MultiplayerUserInfo_core> cachedFriendsList = [];
    List<MultiplayerUserInfo_core> cachedBlockedUsersList = [];
    /// <summary>
    /// The parameter object of the latest search, compared by reference to tell whether an answer
    /// is still wanted.
    /// </summary>
    object? newestSearch;

    /// <summary>Everybody who was ever asked for, by id.</summary>
    readonly Dictionary<string, MultiplayerUserInfo_core> cachedUserInfosDict = [];

    public event OnUsersListReceivedEventHandler? OnBlockedUsersListReceived;
    public event OnUsersListReceivedEventHandler? OnFriendsListReceived;
    public event SimpleOnlineEvent_core? OnFriendAdded;
    public event OnUserOfIdEventHandler_core? OnCantAddFriendOfId;
    public event SimpleOnlineEvent_core? OnFriendDeleted;
    public event OnOnlineUserEvent_core? OnOnlineUserFoundByNameOrEmail;
    public event SimpleOnlineFailureEvent_core? OnFindUserByNameOrEmailFailed;

    /// <summary>
    /// Meant for one call per instance, since a second one would attach the event handlers again.
    /// </summary>
    public void initSystem(
        ISessionProvider_core sessionProvider, IProfanitySystem_core? profanitySystem, IAccountManagementSystem_core accountManagementSystem)
    {
        this.sessionProvider = sessionProvider;
        this.profanitySystem = profanitySystem;
        sessionProvider.OnUserChanged += forget;
        accountManagementSystem.OnDisplayNameChanged += () => start(updateLocalUser());
        repeatWhileSignedIn(sessionProvider, usersRefreshInSeconds, refreshBlockedUsers);
        repeatWhileSignedIn(sessionProvider, usersRefreshInSeconds, refreshLastOnlineUsers);
    }

    public List<IOnlineUser_core> GetCachedFriendList() => CopiesOf(cachedFriendsList);
    /// <summary>
    /// Goes by the cached list, so it is as fresh as the last refreshBlockedUsers().
    /// </summary>
    public bool IsUserBlocked(string userId) => cachedBlockedUsersList.Exists(user => user.GetUserID() == userId);

    /// <returns>Empty for somebody nobody has asked for yet.</returns>
    public string GetNameOfUser(string userId) => Known(userId)?.GetDisplayName() ?? "";

    public bool AddFriend(string userID) => startFor(userID, addFriend);
    public bool DeleteFriend(string userID) => startFor(userID, deleteFriend);
    /// <summary>
    /// The checks run from left to right: somebody already blocked, a missing connection or
    /// session, the player's own id and an empty id all give false, and nothing is sent.
    /// </summary>
    public bool BlockUser(string userId) => !IsUserBlocked(userId) && canChangeBlockOf(userId) && startFor(userId, block);
    public bool UnblockUser(string userId) => IsUserBlocked(userId) && canChangeBlockOf(userId) && startFor(userId, unblock);

    public bool RequestRefreshFriendList()
    {
        start(refreshFriends());
        return true;
    }

    public bool RequestInfoAboutUsersOfId(List<string>? usersId, Action<List<IOnlineUser_core>>? onUsersListReceived)
    {
        if (usersId == null)
            return false;
        start(tellAbout(usersId, onUsersListReceived));
        return true;
    }

    /// <summary>
    /// The connection is checked here because search() uses the socket without a check of its own.
    /// </summary>
    public bool RequestInfoAboutUserOfNameOrEmail(Dictionary<string, string>? parameterForUserSearch)
    {
        if (parameterForUserSearch is not { Count: > 0 } || !isConnected())
            return false;
        start(search(parameterForUserSearch));
        return true;
    }

    static bool startFor(string userId, Func<string, Task> change)
    {
        if (string.IsNullOrEmpty(userId))
            return false;
        start(change(userId));
        return true;
    }

    bool canChangeBlockOf(string userId) => isConnected() && sessionProvider.Session is { } session && userId != session.UserId;

    /// <summary>
    /// The caches belong to one account. IsUserBlocked() and IsFriend() would otherwise answer for
    /// the next user from the former one's lists.
    /// </summary>
    void forget()
    {
        cachedFriendsList = [];
        cachedBlockedUsersList = [];
        cachedUserInfosDict.Clear();
        forgetOnlineUsers();
    }

    /// <summary>
    /// The first cache that has the id wins: looked-up accounts, then recent players, then friends.
    /// </summary>
    MultiplayerUserInfo_core? Known(string userId) =>
        cachedUserInfosDict.GetValueOrDefault(userId) ?? cachedLastOnlineUsersDict.GetValueOrDefault(userId)
        ?? cachedFriendsList.Find(friend => friend.GetUserID() == userId);

    /// <summary>Of those who were here lately it is known when.</summary>
    MultiplayerUserInfo_core? WithLastLogin(string userId)
    {
        // Writes the time into the cached object itself, so later copies carry it too. Somebody
        // missing from cachedUserInfosDict gives null, even if the recent list has them.
        var user = cachedUserInfosDict.GetValueOrDefault(userId);
        if (cachedLastOnlineUsersDict.TryGetValue(userId, out var seen))
            user?.LastLogin = seen.LastLogin;
        return user;
    }

    bool IsFriend(string userId) => cachedFriendsList.Exists(friend => friend.GetUserID() == userId);

    static List<IOnlineUser_core> CopiesOf(IEnumerable<MultiplayerUserInfo_core> users) => [.. users.Select(user => user.GetCopy())];

    /// <summary>
    /// Returns the same object, so it can wrap a constructor call. Without a profanity system the
    /// name passes through unchanged.
    /// </summary>
    async Task<MultiplayerUserInfo_core> Masked(MultiplayerUserInfo_core user)
    {
        await user.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, profanitySystem);
        return user;
    }

    /// <summary>
    /// Asks for relations of every state and keeps those that IsFriend() accepts, so somebody with
    /// a pending invitation from this player is listed as a friend already.
    /// </summary>
    async Task refreshFriends()
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        var answer = await client.ListFriendsAsync(session, state: null, friendsListRequestLimit);
        var friends = new List<MultiplayerUserInfo_core>();
        foreach (var friend in answer.Friends.Where(friend => friend.IsFriend()))
            friends.Add(await Masked(new MultiplayerUserInfo_core(friend.User, isFriendOfLocalPlayer: true)));
        // The account may have changed during the requests, and its successor must not get these
        // friends.
        if (!sessionProvider.IsStillSignedIn(session))
            return;
        cachedFriendsList = friends;
        // One of them may have a new name, which their card should show too.
        foreach (var friend in friends)
            if (cachedUserInfosDict.ContainsKey(friend.GetUserID()))
                cachedUserInfosDict[friend.GetUserID()] = friend;
        OnFriendsListReceived?.Invoke(GetCachedFriendList());
    }

    async Task refreshBlockedUsers()
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        var users = new List<MultiplayerUserInfo_core>();
        IApiFriendList? page = null;
        // The count is checked after a page has been added, so the list can pass the limit: five
        // full pages make 495, which is below 500, and the sixth brings it to 594. An empty cursor
        // ends the loop earlier.
        do
        {
            page = await client.ListFriendsAsync(session, Friendship.Blocked, friendsListRequestLimit, page?.Cursor);
            users.AddRange(page.Friends.Select(other => new MultiplayerUserInfo_core(other.User, isFriendOfLocalPlayer: false)));
        }
        while (!string.IsNullOrEmpty(page.Cursor) && users.Count < blockedUsersListRequestLimit);
        if (!sessionProvider.IsStillSignedIn(session))
            return;
        // Compares ids as sets, so another order or a new name raises no event: A, B against B, A
        // counts as unchanged. The new list is stored either way, which keeps the names fresh.
        var isChanged = !users.Select(user => user.GetUserID()).ToHashSet().SetEquals(cachedBlockedUsersList.Select(user => user.GetUserID()));
        cachedBlockedUsersList = users;
        if (isChanged)
            OnBlockedUsersListReceived?.Invoke(CopiesOf(users));
    }

    /// <summary>
    /// First asks the server whether the other player blocks this one. Just the exact answer
    /// "false" lets the request go on, and anything else ends in OnCantAddFriendOfId.
    /// </summary>
    async Task addFriend(string userId)
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        var answer = await client.RpcAsync(
            session, "check_if_user_is_blocking_session_user", serializeObject(new Dictionary<string, string> { ["userId"] = userId }));
        if (answer.Payload != "false")
        {
            OnCantAddFriendOfId?.Invoke(userId);
            return;
        }
        await client.AddFriendsAsync(session, [userId]);
        // Raised before the list is read again, so a listener still finds the old cached friends.
        // The new ones follow with OnFriendsListReceived.
        OnFriendAdded?.Invoke();
        await refreshFriends();
    }

    async Task deleteFriend(string userId)
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        await client.DeleteFriendsAsync(session, [userId]);
        OnFriendDeleted?.Invoke();
        await refreshFriends();
    }

    async Task block(string userId)
    {
        await client!.BlockFriendsAsync(sessionProvider.Session, [userId]);
        await refreshBlockedUsers();
        // The server has ended a friendship with that.
        await refreshFriends();
    }

    /// <summary>
    /// A block is one state of the friend relation, so deleting the relation lifts it. No
    /// friendship comes back with that, which is why the friends aren't read again.
    /// </summary>
    async Task unblock(string userId)
    {
        await client!.DeleteFriendsAsync(sessionProvider.Session, [userId]);
        await refreshBlockedUsers();
    }

    /// <summary>
    /// Asks the server just for ids that aren't cached. A failed request is logged, and the
    /// callback still gets those who are known, in the order of the given ids. With nobody found it
    /// isn't called.
    /// </summary>
    async Task tellAbout(List<string> userIds, Action<List<IOnlineUser_core>>? onUsersListReceived)
    {
        var unknown = userIds.Where(id => !cachedUserInfosDict.ContainsKey(id)).Distinct().ToList();
        if (unknown.Count > 0 && client != null && sessionProvider.Session is { } session)
        {
            try
            {
                foreach (var some in unknown.Chunk(mostUsersInOneAddress))
                    foreach (var user in (await client.GetUsersAsync(session, some)).Users)
                        cachedUserInfosDict[user.Id] = await Masked(new MultiplayerUserInfo_core(user, IsFriend(user.Id)));
            }
            catch (Exception error)
            {
                DebugLogger_core.LogError($"Wystąpił błąd podczas próby załadowania informacji o użytkownikach. Wiadomość błędu: {error.Message}");
            }
        }
        var found = CopiesOf(userIds.Select(WithLastLogin).OfType<MultiplayerUserInfo_core>());
        // Somebody may have become a friend or ceased to be one since they were cached, so the
        // mark is worked out anew, on the copies.
        found.ForEach(user => user.SetIsFriend(IsFriend(user.GetUserID())));
        if (found.Count > 0)
            onUsersListReceived?.Invoke(found);
    }

    async Task search(Dictionary<string, string> parameterForUserSearch)
    {
        newestSearch = parameterForUserSearch;
        // If found stays null and failure stays empty, the server knew no such player. An
        // unreachable server puts couldNotConnectKey into failure.
        var (found, failure) = ((UserFromServer?)null, "");
        try
        {
            var answer = await socket!.RpcAsync("get_user_by_name_or_email", serializeObject(parameterForUserSearch));
            if (answer.Payload is not (null or "" or ServerConsts.FindUserNotSuccessful))
                found = JsonConvert.DeserializeObject<UserFromServer>(answer.Payload);
        }
        catch (Exception error)
        {
            DebugLogger_core.LogWarning($"The search for a player failed: {error.Message}");
            failure = isUnreachable(error) ? couldNotConnectKey : "";
        }
        MultiplayerUserInfo_core? user = null;
        // The id that owns the shared storage isn't shown as a player. The time here counts
        // seconds, while the entries of the recent list count milliseconds.
        if (found != null && found.userId != ServerConsts.GlobalDataUserID)
            cachedUserInfosDict[found.userId] = user = await Masked(new MultiplayerUserInfo_core(
                found.online, found.username, found.displayName, found.userId,
                DateTimeOffset.FromUnixTimeSeconds(found.updateTime).UtcDateTime, IsFriend(found.userId)));
        // An answer that comes after the next question is for nobody.
        if (newestSearch != parameterForUserSearch)
            return;
        // The player was stored in cachedUserInfosDict above with no wait in between, so the
        // lookup in WithLastLogin() finds them.
        if (user == null)
            OnFindUserByNameOrEmailFailed?.Invoke(failure);
        else
            OnOnlineUserFoundByNameOrEmail?.Invoke(WithLastLogin(user.NakamaUserID)!.GetCopy());
    }

    /// <summary>The player has a new name, which the lists should show too.</summary>
    async Task updateLocalUser()
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        var answer = await client.GetUsersAsync(session, [session.UserId]);
        var user = new MultiplayerUserInfo_core(answer.Users.First(), isFriendOfLocalPlayer: false);
        // Replaces entries that exist already and adds none, so the player doesn't turn up in the
        // recent list through a change of name.
        foreach (var cache in new[] { cachedUserInfosDict, cachedLastOnlineUsersDict })
            if (cache.ContainsKey(session.UserId))
                cache[session.UserId] = user;
    }

    /// <summary>
    /// The JSON fields are matched to these parameters by name, so renaming one here loses its
    /// value.
    /// </summary>
    record UserFromServer(string userId, string username, string? displayName, bool online, long updateTime);
}
