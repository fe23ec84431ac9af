/*
 * Keeps two caches of players, those who were online lately and those a caller asked to track, and
 * raises an event with copies when either changes. A refresh or a tracking request loads the
 * missing accounts through load(), stores them and then calls follow(), which brings the server's
 * subscriptions in line with both caches. From then on the socket's presence events flip the
 * online marks through setOnline(). After each wait for accounts the session is checked again, so
 * data of a former account isn't stored.
 */
using Movra.Online.Data.Users;
using Movra.Online.Events.Users;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Users;

/// <summary>Who was here lately, and who is here now.</summary>
public partial class UsersSystem_core
{
    Dictionary<string, MultiplayerUserInfo_core> cachedLastOnlineUsersDict = [];
    readonly Dictionary<string, MultiplayerUserInfo_core> cachedTrackedUsersForOnlineStatusDict = [];

    /// <summary>The players of whom the server tells when they come and go, by connection: after a new one it has forgotten them.</summary>
    readonly HashSet<string> followed = [];

    public event OnUsersListReceivedEventHandler? OnLastOnlineUsersListReceived;
    public event OnTrackedUsersOnlineStatusUpdateEventHandler_core? OnTrackedUsersOnlineStatusUpdateReceived;

    /// <summary>
    /// Turns true once a refresh has ended, even a failed one, and false again when the user
    /// changes.
    /// </summary>
    public bool IsInitialBroadcastCompleted { get; private set; }

    /// <summary>
    /// A tracked entry wins over one from the recent list. An id in neither cache counts as
    /// offline.
    /// </summary>
    public bool IsUserOnline(string userId) =>
        (cachedTrackedUsersForOnlineStatusDict.GetValueOrDefault(userId) ?? cachedLastOnlineUsersDict.GetValueOrDefault(userId))?.IsOnline == true;

    public List<IOnlineUser_core> GetCachedLastOnlineUsers() =>
        CopiesOf(cachedLastOnlineUsersDict.Values.OrderByDescending(user => user.GetLastLogin()));

    public bool RequestRefreshLastOnlineUsers()
    {
        if (isConnected() && sessionProvider.Session != null)
            start(refreshLastOnlineUsers());
        return true;
    }

    public bool RequestStartTrackingOnlineStatusUsersOfIds(List<string>? userIDsList)
    {
        if (userIDsList == null)
            return false;
        start(track(userIDsList));
        return true;
    }

    protected override void onSocketInjected()
    {
        // The marks are set before tellChange() runs, because the listeners get copies made at
        // that moment.
        socket!.ReceivedStatusPresence += changes =>
        {
            setOnline(IdsOf(changes.Joins), true);
            setOnline(IdsOf(changes.Leaves), false);
            tellChange(IdsOf(changes.Joins.Concat(changes.Leaves)));
        };
        // With the set empty, the next follow() takes everybody wanted as new and subscribes to
        // them again.
        socket.Closed += _ => followed.Clear();
    }

    /// <summary>
    /// The followed set stays, since it belongs to the connection and not to the account. The next
    /// follow() drops whoever is no longer wanted.
    /// </summary>
    void forgetOnlineUsers()
    {
        cachedLastOnlineUsersDict.Clear();
        cachedTrackedUsersForOnlineStatusDict.Clear();
        IsInitialBroadcastCompleted = false;
    }

    async Task refreshLastOnlineUsers()
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        try
        {
            var answer = await client.ListUsersStorageObjectsAsync(session, ServerConsts.GlobalUserLastOnlineCollectionStorageName, ServerConsts.GlobalDataUserID, 1);
            var list = answer.Objects.FirstOrDefault() is { } stored ? JsonConvert.DeserializeObject<LastOnlineList>(stored.Value) : null;
            // Null entries and ids are left out. Repeated ids must go too, because load() builds a
            // dictionary from them and would throw on a second one.
            var ids = (list?.lastOnlineList ?? []).Select(entry => entry?.userId).OfType<string>().Distinct().ToList();
            var users = await load(session, ids, cachedLastOnlineUsersDict);
            if (!sessionProvider.IsStillSignedIn(session))
                return;
            // An account only tells when it was changed last.
            foreach (var entry in list?.lastOnlineList ?? [])
                if (entry?.userId is { } id && users.TryGetValue(id, out var user))
                    user.LastLogin = DateTimeOffset.FromUnixTimeMilliseconds(entry.creationTime).UtcDateTime;
            // Has to come before follow(), which reads the wanted ids from this field.
            cachedLastOnlineUsersDict = users;
            await follow();
        }
        finally
        {
            // Runs after a failure as well, and listeners then get the list as it is cached. If
            // the account changed meanwhile, nobody is told.
            if (sessionProvider.IsStillSignedIn(session))
            {
                IsInitialBroadcastCompleted = true;
                OnLastOnlineUsersListReceived?.Invoke(GetCachedLastOnlineUsers());
            }
        }
    }

    /// <summary>
    /// The given ids replace the earlier tracked ones instead of adding to them. Without a
    /// connection or session the old set stays and is merely announced again.
    /// </summary>
    async Task track(List<string> userIds)
    {
        if (client != null && isConnected() && sessionProvider.Session is { } session)
        {
            var users = await load(session, [.. userIds.Distinct()], cachedTrackedUsersForOnlineStatusDict);
            if (!sessionProvider.IsStillSignedIn(session))
                return;
            cachedTrackedUsersForOnlineStatusDict.Clear();
            foreach (var (id, user) in users)
                cachedTrackedUsersForOnlineStatusDict[id] = user;
            await follow();
        }
        tellTracked();
    }

    /// <summary>Asks the server only for those who aren't known yet.</summary>
    async Task<Dictionary<string, MultiplayerUserInfo_core>> load(
        ISession session, List<string> ids, Dictionary<string, MultiplayerUserInfo_core> known)
    {
        // Known players keep their very objects, and with them their online marks. The ids must be
        // distinct. Ids for which the server returns no account are missing from the result.
        var users = ids.Where(known.ContainsKey).ToDictionary(id => id, id => known[id]);
        var unknown = ids.Where(id => !users.ContainsKey(id)).ToList();
        foreach (var some in unknown.Chunk(mostUsersInOneAddress))
            foreach (var user in (await client!.GetUsersAsync(session, some)).Users)
                users[user.Id] = await Masked(new MultiplayerUserInfo_core(user, IsFriend(user.Id)));
        return users;
    }

    /// <summary>Has the server tell of exactly those whom somebody looks at.</summary>
    async Task follow()
    {
        // With A and B followed and B and C wanted, A is dropped and C is added, while B costs no
        // request.
        var wanted = cachedLastOnlineUsersDict.Keys.Union(cachedTrackedUsersForOnlineStatusDict.Keys).ToList();
        var added = wanted.Except(followed).ToList();
        var dropped = followed.Except(wanted).ToList();
        if (dropped.Count > 0)
            await socket!.UnfollowUsersAsync(dropped);
        // Done after the request, so that a failed one leaves the set unchanged and the next call
        // tries again.
        followed.ExceptWith(dropped);
        if (added.Count == 0)
            return;
        var status = await socket!.FollowUsersAsync(added);
        followed.UnionWith(added);
        // The answer lists those who are present, so the new ones are first marked offline and
        // then the present ones online.
        setOnline(added, false);
        setOnline(IdsOf(status.Presences), true);
    }

    void setOnline(IEnumerable<string> userIds, bool isOnline)
    {
        foreach (var id in userIds)
            foreach (var cache in new[] { cachedLastOnlineUsersDict, cachedTrackedUsersForOnlineStatusDict })
                if (cache.TryGetValue(id, out var user))
                    user.IsOnline = isOnline;
    }

    static List<string> IdsOf(IEnumerable<IUserPresence> presences) => [.. presences.Select(presence => presence.UserId)];

    /// <summary>
    /// Each list is announced only if one of the changed players is in it.
    /// </summary>
    void tellChange(List<string> ids)
    {
        if (ids.Exists(cachedTrackedUsersForOnlineStatusDict.ContainsKey))
            tellTracked();
        if (ids.Exists(cachedLastOnlineUsersDict.ContainsKey))
            OnLastOnlineUsersListReceived?.Invoke(GetCachedLastOnlineUsers());
    }

    void tellTracked()
    {
        if (cachedTrackedUsersForOnlineStatusDict.Count > 0)
            OnTrackedUsersOnlineStatusUpdateReceived?.Invoke(
                cachedTrackedUsersForOnlineStatusDict.ToDictionary(entry => entry.Key, entry => entry.Value.GetCopy()));
    }
}
