/*
 * Caches the open rooms, the player's own rooms and the rooms from invitations, and renews them
 * while the loop runs. Loop calls RefreshLobbyLoop every 12 seconds, which starts refreshOpenRooms
 * and refreshUserRooms independently, each guarded by its own status. A refresh fetches entries,
 * converts them with roomDataProvider, passes the names through the profanity filter in read,
 * replaces the cache and raises its event. If the user changed meanwhile, the lists are dropped
 * and asked for anew.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Movra.Online.Events.Lobby;
using Movra.Runtime;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Lobby;

/// <summary>Asks every few seconds which rooms there are.</summary>
public partial class LobbySystem_core
{
    const float lobbyLoopRefreshInSeconds = 12;
    const int savedRoomsRequestLimit = ServerConsts.maxUserRooms;

    /// <summary>
    /// Each serves as switch and lock: only Idle lets a refresh start, ProceedingNewBroadcast keeps
    /// a second one from overlapping it, and TurnedOff holds refreshes back until the loops are
    /// started again.
    /// </summary>
    OnlineSystemLoopStatus loopStatus, userGamesLoopStatus;
    List<IRoomLabel_core> cachedOpenRooms = [];
    List<ISavedRoom_core> cachedUserRooms = [];
    List<IRoomLabel_core> cachedRoomsFromInvites = [];
    bool afterInitialBroadcast, afterUserRoomsInitialBroadcast;
    Routine? lobbySystemLoopHandle;

    public event OnLobbyRoomsInfoReceivedEvent_core? OnRoomListsRecived;
    public event OnLobbyUserRoomsInfoReceivedEvent_core? OnUserRoomListReceived;

    public bool IsInitialBroadcastCompleted() => afterInitialBroadcast;
    public bool IsUserRoomsInitialBroadcastCompleted() => afterUserRoomsInitialBroadcast;
    public int GetUserRoomsCount() => cachedUserRooms.Count;
    public List<IRoomLabel_core> GetCachedLobbyRoomsList() => [.. roomsOfOthers.Select(room => room.GetCopy())];
    /// <summary>
    /// GetCopy is declared to return a room label, so OfType brings the copies back to saved rooms.
    /// </summary>
    public List<ISavedRoom_core> GetCachedUserRoomsList() => [.. cachedUserRooms.Select(room => room.GetCopy()).OfType<ISavedRoom_core>()];

    public bool IsRoomWithIdUserRoom(string? roomId, [NotNullWhen(true)] out IRoomLabel_core? roomLabel) =>
        (roomLabel = Find(cachedUserRooms, roomId)) != null;

    /// <summary>
    /// False for the player's own rooms even when they are listed as open, since roomsOfOthers
    /// leaves them out.
    /// </summary>
    public bool DoesRoomWithIdExistAndIsOpenGame(string? roomId, [NotNullWhen(true)] out IRoomLabel_core? roomLabel) =>
        (roomLabel = Find(roomsOfOthers, roomId)) != null;

    /// <summary>
    /// A game that has ended counts as started too. An unknown room gives null and so false.
    /// </summary>
    public bool IsGameStartedInRoomProps(string? roomId) =>
        GetRoomWithIDFromCachedRooms(roomId)?.GetLobbyState() is RoomLobbyState.GameStarted or RoomLobbyState.GameEnded;

    public bool IsGameEndedInRoomProps(string? roomId) =>
        GetRoomWithIDFromCachedRooms(roomId)?.GetLobbyState() == RoomLobbyState.GameEnded;

    public bool HasGameBeenRestarted(string? roomId) => false;

    public OnlineSystemLoopStatus RequestStartSystemLoops()
    {
        // The handle stays set after a stop, so the statuses have to tell whether the loop still
        // runs. If it does, it is left alone.
        if (lobbySystemLoopHandle != null && loopStatus != OnlineSystemLoopStatus.TurnedOff && userGamesLoopStatus != OnlineSystemLoopStatus.TurnedOff)
            return OnlineSystemLoopStatus.Idle;
        lobbySystemLoopHandle?.Stop();
        loopStatus = userGamesLoopStatus = OnlineSystemLoopStatus.Idle;
        lobbySystemLoopHandle = Routines.Run(Loop());
        return loopStatus == OnlineSystemLoopStatus.Idle && userGamesLoopStatus == OnlineSystemLoopStatus.Idle
            ? OnlineSystemLoopStatus.Idle : OnlineSystemLoopStatus.Invalid;
    }

    public OnlineSystemLoopStatus RequestStopSystemLoops()
    {
        if (loopStatus == OnlineSystemLoopStatus.TurnedOff && userGamesLoopStatus != OnlineSystemLoopStatus.Idle)
            return OnlineSystemLoopStatus.TurnedOff;
        lobbySystemLoopHandle?.Stop();
        loopStatus = userGamesLoopStatus = OnlineSystemLoopStatus.TurnedOff;
        return OnlineSystemLoopStatus.Invalid;
    }

    /// <summary>
    /// A call during a refresh isn't queued: the list being read is skipped, and the next turn of
    /// the loop asks for it again.
    /// </summary>
    public void RefreshLobbyLoop()
    {
        if (loopStatus == OnlineSystemLoopStatus.Idle)
            refreshOpenRooms();
        if (userGamesLoopStatus == OnlineSystemLoopStatus.Idle)
            refreshUserRooms();
    }

    /// <summary>The player's own games stand in a list of their own, which may come later.</summary>
    IEnumerable<IRoomLabel_core> roomsOfOthers =>
        cachedOpenRooms.Where(room => !cachedUserRooms.Exists(own => own.GetRoomId() == room.GetRoomId()));

    /// <summary>
    /// The flags go back as well, so that the next user counts as still waiting for the first
    /// lists.
    /// </summary>
    void forgetLists()
    {
        (cachedOpenRooms, cachedUserRooms, cachedRoomsFromInvites) = ([], [], []);
        afterInitialBroadcast = afterUserRoomsInitialBroadcast = false;
    }

    IEnumerator Loop()
    {
        while (true)
        {
            // Refreshing comes before waiting, so the lists are asked for as soon as the loop
            // begins, then after about 12 and 24 seconds.
            RefreshLobbyLoop();
            yield return Wait.Seconds(lobbyLoopRefreshInSeconds);
        }
    }

    async void refreshOpenRooms()
    {
        // Leaves before the status changes, so it stays Idle and a later turn can try again.
        if (socket is not { IsConnected: true } || roomDataProvider == null || userId == "")
            return;
        loopStatus = OnlineSystemLoopStatus.ProceedingNewBroadcast;
        // Kept to compare after the awaits, during which somebody else may sign in.
        var user = userId;
        var isListed = await isDone(listOpenRooms());
        // Its outcome isn't used: when only the invitations fail, the open rooms are still
        // announced.
        await isDone(listRoomsFromInvites());
        // Has to come before the check of the user, because that may call RefreshLobbyLoop, which
        // does nothing for a status that isn't Idle.
        endRefresh(ref loopStatus);
        if (wasForSomebodyElse(user) || !isListed)
            return;
        afterInitialBroadcast = true;
        OnRoomListsRecived?.Invoke(GetCachedLobbyRoomsList());
    }

    async Task listOpenRooms()
    {
        var answer = await socket!.RpcAsync("get_lobby_matches", "{}");
        // Maps room ids to their data as text; a payload of JSON null counts as no rooms.
        var listed = JsonConvert.DeserializeObject<Dictionary<string, string>>(answer.Payload) ?? [];
        // Assigned only once read has gone through all the names, so until then, or if something
        // throws, the former list stays.
        cachedOpenRooms = await read(listed.Select(room => roomDataProvider!.GetRoomDataLabelFromLobbyCastedRoom((room.Key, room.Value))));
    }

    async Task listRoomsFromInvites() =>
        cachedRoomsFromInvites = await read((await listStored(ServerConsts.InvitationsCollectionStorageName))
            .Select(room => roomDataProvider!.GetRoomDataLabelFromLobbyCastedRoom((room.Key, room.Value))));

    async void refreshUserRooms()
    {
        if (socket is not { IsConnected: true } || roomDataProvider == null || userId == "")
            return;
        userGamesLoopStatus = OnlineSystemLoopStatus.ProceedingNewBroadcast;
        var user = userId;
        var isListed = await isDone(listUserRooms());
        endRefresh(ref userGamesLoopStatus);
        if (wasForSomebodyElse(user))
            return;
        // Set even when the request failed, so nobody waits forever for the first list; the event
        // then carries an empty list while the cached rooms stay as they were. The flag for the
        // lobby is set too, whether or not the open rooms have come.
        afterInitialBroadcast = afterUserRoomsInitialBroadcast = true;
        OnUserRoomListReceived?.Invoke(isListed ? GetCachedUserRoomsList() : []);
    }

    async Task listUserRooms() =>
        cachedUserRooms = await read((await listStored(ServerConsts.UserGamesCollectionStorageName))
            .Select(room => roomDataProvider!.GetSavedRoomDataFromCastedRoom((room.Key, room.Value))));

    /// <summary>Who signs in now doesn't get the lists of who has just signed out.</summary>
    bool wasForSomebodyElse(string user)
    {
        if (user == userId)
            return false;
        // Asks again at once instead of leaving the new user to wait for the loop. If nobody is
        // signed in, the new refresh returns at its first check.
        forgetLists();
        RefreshLobbyLoop();
        return true;
    }

    /// <summary>Unless the loops were turned off meanwhile.</summary>
    static void endRefresh(ref OnlineSystemLoopStatus status)
    {
        if (status == OnlineSystemLoopStatus.ProceedingNewBroadcast)
            status = OnlineSystemLoopStatus.Idle;
    }

    /// <summary>
    /// Nothing for who has signed out while the lists before this one were read. Games that are over stand beside those that go on, so
    /// there may be more than are read at once.
    /// </summary>
    async Task<IEnumerable<IApiStorageObject>> listStored(string collection)
    {
        var stored = new List<IApiStorageObject>();
        if (sessionProvider?.Session is not { } session)
            return stored;
        IApiStorageObjectList? page = null;
        do
        {
            // The first round has no cursor, and each later one goes on from the page before until
            // the cursor is empty. With a limit of 10, 25 stored games would come as 10, 10 and 5.
            // The session is taken once, so all pages belong to the same user.
            page = await client!.ListUsersStorageObjectsAsync(session, collection, session.UserId, savedRoomsRequestLimit, page?.Cursor);
            stored.AddRange(page.Objects);
        }
        while (!string.IsNullOrEmpty(page.Cursor));
        return stored;
    }

    async Task<List<T>> read<T>(IEnumerable<T?> listed) where T : class, IRoomLabel_core
    {
        // OfType drops the nulls that stand for unreadable entries. ToList runs the conversion
        // once; without it each pass would make new rooms, and the replaced names would be lost
        // with the old ones.
        var rooms = listed.OfType<T>().ToList();
        foreach (var room in rooms)
            if (room is IProfanityElement_core element && !string.IsNullOrEmpty(room.GetRoomName()))
                await element.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, profanitySystem);
        return rooms;
    }

    /// <summary>
    /// The player's own rooms come first, so a room in both lists is answered from the saved one.
    /// </summary>
    IRoomLabel_core? GetRoomWithIDFromCachedRooms(string? roomID) => Find(cachedUserRooms, roomID) ?? Find(cachedOpenRooms, roomID);

    /// <summary>
    /// Gives the copy of the first match, so callers don't get the cached object itself; null for
    /// an empty id or no match.
    /// </summary>
    static IRoomLabel_core? Find(IEnumerable<IRoomLabel_core> rooms, string? roomId) =>
        string.IsNullOrEmpty(roomId) ? null : rooms.FirstOrDefault(room => room.GetRoomId() == roomId)?.GetCopy();
}
