using Movra.Logic;
using Movra.Online.Data.Room;
using Movra.Online.Events;
using Movra.Online.Events.Lobby;
using Movra.Online.Nakama.Messages;
using Movra.Online.Nakama.V1.Room;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Lobby;

/// <summary>Knows in which room the player is, and leads into rooms and out of them.</summary>
public partial class LobbySystem_core : OnlineSystem_core, ILobbySystem_core, IInvitationsSystem_core
{
    IRoomDataProvider_core? roomDataProvider;
    IRoomCustomDataProvider_core? roomCustomDataProvider;
    IProfanitySystem_core profanitySystem = null!;
    ISessionProvider_core? sessionProvider;
    RoomSystem_core? roomSystem;

    /// <summary>Lets the player come back into a room after the connection was lost. Kept nowhere else.</summary>
    string? passwordOfCurrentRoom;

    /// <summary>Answers to earlier wishes to join a room come too late.</summary>
    Join? latestJoin;

    public event SimpleOnlineFailureEvent_core? OnJoinedError;
    public event OnMatchmakingRoomJoinedError_core? OnMatchmakingJoinedError;
    public event OnRoomCreatedEvent_core? OnRoomCreated;
    public event SimpleOnlineFailureEvent_core? OnRoomCreationFailed;
    public event OnRoomLeftEvent_core? OnRoomLeft;
    public event OnRoomAbandoned_core? OnRoomAbandoned;

    /// <summary>The server let the player in, but has not yet told how the room stands.</summary>
    public event OnJoinedMatchAsyncEvent_core? OnJoinedMatchAsync;

    public LobbySystem_core() => RequestStartSystemLoops();

    public JoinRoomTriggerType JoinRoomTriggerType { get; set; }
    public string CurrentRoomID { get; private set; } = "";
    public bool IsInRoom => CurrentRoomID != "";

    string userId => sessionProvider?.Session?.UserId ?? "";

    public void initSystem(
        IRoomDataProvider_core? roomDataProvider, IRoomCustomDataProvider_core? roomCustomDataProvider,
        IProfanitySystem_core profanitySystem, ISessionProvider_core sessionProvider, RoomSystem_core roomSystem)
    {
        this.roomDataProvider = roomDataProvider;
        this.roomCustomDataProvider = roomCustomDataProvider;
        this.profanitySystem = profanitySystem;
        this.sessionProvider = sessionProvider;
        this.roomSystem = roomSystem;
        sessionProvider.OnUserChanged += () =>
        {
            ForgetRoom();
            forgetLists();
        };
    }

    public void SetRoomID(string val) => CurrentRoomID = val;

    /// <summary>For a player who is no longer there to leave.</summary>
    public void ForgetRoom() => forgetRoom(next: null);

    void forgetRoom(Join? next)
    {
        var roomId = CurrentRoomID;
        (CurrentRoomID, passwordOfCurrentRoom, latestJoin) = ("", null, next);
        if (roomId != "")
            OnRoomLeft?.Invoke(roomId);
    }

    public bool RequestCreateRoom(RoomCreationData? roomCreationData, RoomPublicCustomData_Core? roomPublicCustomData)
    {
        if (roomCreationData == null || !isConnected())
            return false;
        createRoom(roomCreationData, roomPublicCustomData);
        return true;
    }

    public bool JoinToRoom(string? roomId, string? password, RoomCreationType roomCreationType)
    {
        if (string.IsNullOrWhiteSpace(roomId))
            return false;
        joinRoom(roomId, password, roomCreationType);
        return true;
    }

    public bool LeaveRoom(string? roomId)
    {
        // Who is still on the way there is let in by the server, and at once out again.
        if (!IsInRoom && latestJoin != null && latestJoin.RoomId == roomId)
        {
            latestJoin = null;
            roomSystem?.ClearRoomData();
            return true;
        }
        if (!IsInRoom || roomId != CurrentRoomID)
            return false;
        leaveRoom(roomId);
        return true;
    }

    public bool AbandonRoom(string? roomId)
    {
        if (string.IsNullOrWhiteSpace(roomId))
            return false;
        abandonRoom(roomId);
        return true;
    }

    /// <summary>Has the room tell everything anew. For all others in this program the player stays where they are.</summary>
    public async void EnterCurrentRoomAgain()
    {
        // Who has no connection comes back into the room with the next one.
        if (!IsInRoom || !isConnected())
            return;
        var roomId = CurrentRoomID;
        await isDone(socket!.LeaveMatchAsync(roomId));
        if (roomId == CurrentRoomID)
            joinRoom(roomId, passwordOfCurrentRoom, RoomCreationType.CreatedByUser);
    }

    async void createRoom(RoomCreationData creationData, RoomPublicCustomData_Core? publicCustomData)
    {
        // Who makes a room no longer wants to join another.
        latestJoin = null;
        string roomId;
        try
        {
            var name = await profanitySystem.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, creationData.displayName ?? "");
            creationData.displayName = name.Result;
            var wishes = wishesFor(creationData);
            roomCustomDataProvider?.SetCustomRoomCreationData(ref wishes, publicCustomData);
            roomId = (await socket!.RpcAsync("create_match", JsonConvert.SerializeObject(wishes))).Payload;
        }
        catch (Exception error)
        {
            var key = isUnreachable(error) ? couldNotConnectKey : roomSystem?.ServerErrorKeyToLocalizationKey(error.Message);
            OnRoomCreationFailed?.Invoke(
                string.IsNullOrEmpty(key) ? $"Something went wrong with room creation. Exception message: {error.Message}" : key);
            return;
        }
        DebugLogger_core.Log($"New match with id '{roomId}' created.", DebugLogType.OnlineLogic);
        OnRoomCreated?.Invoke(roomId);
    }

    static Dictionary<string, string> wishesFor(RoomCreationData data)
    {
        var wishes = new Dictionary<string, string>();
        if (!string.IsNullOrEmpty(data.displayName))
            wishes[ServerConsts.ROOM_DISPLAY_NAME] = data.displayName;
        wishes[ServerConsts.ROOM_PRIVATE_GAME] = $"{data.passwordProtected}";
        if (data.passwordProtected && !string.IsNullOrEmpty(data.password))
            wishes[ServerConsts.ROOM_PASSWORD] = data.password;
        wishes[ServerConsts.ROOM_TIME_LIMIT_FOR_MOVE] = $"{data.timeLimit:D}";
        if (data.league != League.None)
            wishes[ServerConsts.ROOM_LEAGUE_ALLOWED] = $"{data.league}";
        if (data.maxPlayers > 1)
            wishes[ServerConsts.ROOM_MAX_PLAYERS_COUNT] = $"{data.maxPlayers}";
        if (data.matchType_Core != MatchType_core.Invalid)
            wishes[ServerConsts.ROOM_TYPE] = $"{data.matchType_Core:D}";
        return wishes;
    }

    async void joinRoom(string roomId, string? password, RoomCreationType roomCreationType)
    {
        if (!isConnected())
            return;
        if (string.IsNullOrEmpty(password) && roomId == CurrentRoomID)
            password = passwordOfCurrentRoom;
        DebugLogger_core.Log($"Attempt to join match: {roomId} as {userId}", DebugLogType.OnlineLogic);
        var join = latestJoin = new Join(roomId);
        roomSystem?.ExpectRoom();
        IMatch match;
        try
        {
            match = await socket!.JoinMatchAsync(
                roomId, string.IsNullOrEmpty(password) ? null : new Dictionary<string, string> { [ServerConsts.ROOM_PASSWORD] = password });
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"Bład podczas dolaczania do pokoju {error}");
            var key = GetLocalizationKeyForError(error);
            // The server may have let the player in all the same, and would keep them there for the others.
            if (error is OperationCanceledException && isConnected() && roomId != CurrentRoomID
                && (join == latestJoin || latestJoin?.RoomId != roomId))
                _ = isDone(socket!.LeaveMatchAsync(roomId));
            if (join != latestJoin)
                return;
            if (roomCreationType == RoomCreationType.Automatchmaking)
                OnMatchmakingJoinedError?.Invoke(roomId, key);
            else
                OnJoinedError?.Invoke(key);
            return;
        }
        if (join != latestJoin)
        {
            if (latestJoin?.RoomId != roomId)
                await isDone(socket.LeaveMatchAsync(match));
            return;
        }
        // The others there have to hear that the player is gone.
        if (IsInRoom && CurrentRoomID != roomId)
            _ = isDone(socket.LeaveMatchAsync(CurrentRoomID));
        // A game that slept goes on under another id.
        CurrentRoomID = match.Id;
        passwordOfCurrentRoom = password;
        DebugLogger_core.Log($"Joined to match with id '{match.Id}'.", DebugLogType.OnlineLogic);
        OnJoinedMatchAsync?.Invoke(match.Id);
    }

    static string GetLocalizationKeyForError(Exception error) =>
        isUnreachable(error) ? couldNotConnectKey : error.Message == "LKey_Incorrect password" ? "LKey_Core_Incorrect_Password" : error.Message;

    /// <summary>Who has no connection is gone for the room already, and only mustn't be brought back.</summary>
    async void leaveRoom(string roomId)
    {
        var join = latestJoin;
        // The server lets everybody go. An answer that doesn't come in time keeps nobody either.
        if (isConnected())
            await isDone(socket!.LeaveMatchAsync(roomId));
        if (roomId != CurrentRoomID)
            return;
        DebugLogger_core.Log($"Left match with id '{roomId}' as {userId}.", DebugLogType.OnlineLogic);
        // The player may be on the way into another room already. Into this one only the program itself would bring them back.
        forgetRoom(next: latestJoin == join || latestJoin?.RoomId == roomId ? null : latestJoin);
        if (latestJoin != null)
            roomSystem?.ExpectRoom();
    }

    /// <summary>A room hears only those who are in it. Of the others the server itself tells it.</summary>
    async void abandonRoom(string roomId)
    {
        if (!isConnected())
            return;
        var request = roomId == CurrentRoomID
            ? socket!.SendToRoomAsync(roomId, RoomOpCode.ABANDON_GAME)
            : socket!.RpcAsync("abandon_match", JsonConvert.SerializeObject(new RoomRequest(roomId)));
        if (!await isDone(request))
            return;
        DebugLogger_core.Log($"Abandoned match with id '{roomId}'.", DebugLogType.OnlineLogic);
        // The next list comes later than the lobby, which would open with this game.
        cachedUserRooms.RemoveAll(room => room.GetRoomId() == roomId);
        OnRoomAbandoned?.Invoke(roomId);
    }

    static async Task<bool> isDone(Task request)
    {
        try
        {
            await request;
            return true;
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError(error.Message);
            return false;
        }
    }

    sealed class Join(string roomId)
    {
        public string RoomId => roomId;
    }

    /// <summary>What the server's functions for a single room ask for.</summary>
    record RoomRequest([property: JsonProperty("matchId")] string MatchId);
}
