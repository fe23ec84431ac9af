/*
 * Turns each message from the room into changes of the local RoomState, into events, or into a
 * call to the gameplay, actors or chat system. ProcessReceivedMatchState is the entry: it picks a
 * handler by the code, and the handler reads the text through read and returns early if that gives
 * nothing usable. Handlers change the state before they raise events, so listeners see the new
 * state. Subclasses override handlers or the entry itself to give a kind of room its own rules.
 * The state object belongs to the room system and is replaced whole when GET_ROOM_STATE arrives.
 */
using Movra.Logic;
using Movra.Online.Data.Actors;
using Movra.Online.Events;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama;

/// <summary>The systems to which a room's messages go.</summary>
public record OperatedSystems(
    IRoomInternalSystem_core Room, ILobbySystem_core Lobby, IGameplayInternalSystem_core Gameplay, IActorsInternalSystem_core Actors,
    IChatInternalSystem_core? Chat, IProfanitySystem_core Profanity, ISessionProvider_core SessionProvider, JsonConverter_core JsonConverter);

/// <summary>
/// Does what the room says: changes this client's copy of its state and tells of it. The room says how it stands before it
/// says anything else, so there is always a state to change.
/// </summary>
public abstract partial class MatchStateOperator_core(OperatedSystems systems)
{
    protected readonly OperatedSystems systems = systems;

    public event OnUserChangedEvent_core? OnRoomOwnerChanged;
    public event OnUserChangedEvent_core? OnMasterClientChanged;
    public event OnOtherUserJoinedRoomEvent_core? OnOtherUserJoined;
    public event OnOtherUserLeftRoomEvent_core? OnOtherUserLeft;
    public event OnOtherActorJoinedRoomEvent_core? OnOtherActorJoined;
    public event OnOtherActorLeftRoomEvent_core? OnOtherActorLeft;

    /// <summary>With the key of a text, or nothing.</summary>
    public event SimpleOnlineFailureEvent_core? OnErrorOccured;

    protected IRoomInternalSystem_core room => systems.Room;
    /// <summary>
    /// Looked up at each use, because updateRoomStateFromResponse puts a new object in its place; a
    /// reference kept in a field would go on changing the old one.
    /// </summary>
    protected RoomState state => systems.Room.RoomState!;
    protected OrderedDictionary<int, ActorData> actors => state.actorsData.actors;

    public virtual void ProcessReceivedMatchState(long code, string text)
    {
        switch ((RoomOpCode)code)
        {
            case RoomOpCode.GET_ROOM_STATE:
                updateRoomStateFromResponse(text);
                break;
            case RoomOpCode.GET_GAME_SAVE:
                updateGameSaveFromResponse(text);
                break;
            case RoomOpCode.USER_JOINED_ROOM:
                onOtherUserJoinedRoom(text);
                break;
            case RoomOpCode.USER_LEFT_ROOM:
                onOtherUserLeftRoom(text);
                break;
            case RoomOpCode.ROOM_OWNER_CHANGED:
                onRoomOwnerChanged(text);
                break;
            case RoomOpCode.ROOM_MASTER_CLIENT_CHANGED:
                onRoomMasterChanged(text);
                break;
            case RoomOpCode.INVITE_PLAYER:
                onPlayerInvited(text);
                break;
            case RoomOpCode.UPDATE_CUSTOM_PUBLIC_ROOM_DATA:
                onCustomPublicRoomDataUpdated(text);
                break;
            case RoomOpCode.UPDATE_CUSTOM_ROOM_DATA:
                onRoomCustomDataUpdated(text);
                break;
            case RoomOpCode.OP_FAILURE:
                onFailure(text);
                break;

            case RoomOpCode.JOIN_GAME:
                onJoinedGame(text);
                break;
            case RoomOpCode.START_GAME:
                onGameStarted(text);
                break;
            case RoomOpCode.UPDATE_ACTORS_IN_GAME_ORDER:
                onActorsOrderUpdated(text);
                break;
            case RoomOpCode.ABANDON_GAME:
                onAbandonedGame(text);
                break;
            case RoomOpCode.NEW_GAME_RESULT_ESTABLISHED:
                onNewGameResultEstablished(text);
                break;
            case RoomOpCode.GAME_RESULT_ACKNOWLEDGMENT:
                onGameResultAcknowledgment(text);
                break;
            // The guard splits this code in two: before the game starts the kick is handled here,
            // afterwards it falls to the case below and goes to the gameplay system.
            case RoomOpCode.ACTOR_KICKED when !room.IsGameStartedInRoomProps():
                onActorKicked(text);
                break;

            case RoomOpCode.END_GAME:
                // Set before the event is passed on, so the gameplay system already finds the game
                // ended. A start still waiting for its save stops at this state too.
                state.label.lobbyState = RoomLobbyState.GameEnded;
                passEventToGameplaySystem(code, text);
                break;
            case RoomOpCode.SAVE_GAME or RoomOpCode.MOVE_INFO or RoomOpCode.ACTOR_KICKED or RoomOpCode.UPDATE_AI_ACTORS_LIST
                or RoomOpCode.TIME_LIMIT_WARNING:
                passEventToGameplaySystem(code, text);
                break;
            case RoomOpCode.ADD_AI_ACTOR or RoomOpCode.UPDATE_AI_ACTOR or RoomOpCode.REMOVE_AI_ACTOR or RoomOpCode.UPDATE_ACTOR_PROPERTIES:
                passEventToActorsSystem(code, text);
                // Runs after the actors system has handled the message, as that may have brought
                // in new names. The values are copied to an array, because the filter may still be
                // waiting when seats change.
                replaceProfanityInNames([.. actors.Values]);
                break;
            case RoomOpCode.CHAT_MESSAGE:
                passEventToChatSystem(code, text);
                break;
            // Known but with nothing to do here; without this case it would be logged as an
            // unknown type.
            case RoomOpCode.SUBMIT_STATISTICS:
                break;
            default:
                DebugLogger_core.LogError(
                    $"Nieznany typ wiadomości z serwera ({(RoomOpCode)code}). Nawet jak ta klasa ma nieobsługiwać jakiegoś typu powinno to być wyraźnie wskazane.");
                break;
        }
    }

    /// <returns>Null, and a line in the log, for what isn't such a message. It changes nothing then.</returns>
    protected T? read<T>(string text) where T : class => systems.JsonConverter.DeserializeRoomMessage<T>(text);

    /// <summary>
    /// Without the null check a message with no user would count as local while there is no
    /// session, since null equals null.
    /// </summary>
    protected bool isLocal(string? userId) => userId != null && userId == systems.SessionProvider.Session?.UserId;

    protected virtual void passEventToGameplaySystem(long code, string text) => systems.Gameplay.OnMatchStateReceived(code, text);
    protected virtual void passEventToActorsSystem(long code, string text) => systems.Actors.OnMatchStateReceived(code, text);
    /// <summary>
    /// Where a game has no chat system, the message is dropped.
    /// </summary>
    protected virtual void passEventToChatSystem(long code, string text) => systems.Chat?.OnMatchStateReceived(code, text);

    protected virtual void updateGameSaveFromResponse(string text) => room.UpdateGameSaveFromResponse(text);

    protected virtual void updateRoomStateFromResponse(string text)
    {
        // An unreadable answer leaves the present state in place.
        if (read<GetRoomStateOpData_Response>(text)?.state is not { } received)
            return;
        // The save comes separately, by GET_GAME_SAVE, so the one already held is carried over.
        // This must happen before the next line replaces the state; otherwise a refresh would lose
        // the save. With no earlier state it starts empty.
        received.save = room.RoomState?.save ?? "";
        room.RoomState = received;
        replaceProfanityInName(received.label);
        // Here actors already means the seats of the new state, so this has to follow the
        // assignment.
        replaceProfanityInNames([.. actors.Values]);
    }

    /// <summary>
    /// The caller doesn't wait for this, so the label may show the raw name until the filter
    /// answers. It writes to the label it was given: an answer that comes after the state was
    /// replaced can't touch the newer label.
    /// </summary>
    async void replaceProfanityInName(RoomLabel label)
    {
        if (label.name is { } name)
            label.name = (await systems.Profanity.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, name)).Result;
    }

    /// <summary>
    /// Asks for one name after another and changes each actor in place. It needs an array of its
    /// own, because adding or removing a seat during a wait would break a loop over the live
    /// collection.
    /// </summary>
    async void replaceProfanityInNames(ActorData[] named)
    {
        foreach (var actor in named)
            if (actor.actorName is { } name)
                actor.actorName = (await systems.Profanity.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, name)).Result;
    }

    /// <summary>Before the game only matched players lose their seats.</summary>
    protected virtual void onActorKicked(string text) { }

    /// <summary>
    /// The raw text is logged first, so it is kept even when it can't be read and no event follows.
    /// A failure without an error still raises the event, with whatever text the room system gives
    /// for an empty key.
    /// </summary>
    protected virtual void onFailure(string text)
    {
        DebugLogger_core.LogError($"OP_FAILURE: {text}");
        if (read<OpDataFailureResponse>(text) is { } failure)
            OnErrorOccured?.Invoke(room.ServerErrorKeyToLocalizationKey(failure.error ?? ""));
    }

    protected virtual void onOtherUserJoinedRoom(string text)
    {
        if (read<UserJoinRoom_Response>(text) is not { userPresence: { userId: { } userId } user } joined)
            return;
        // Entering again under the same user id replaces the earlier presence.
        state.presences[userId] = user;
        OnOtherUserJoined?.Invoke(user.username ?? "");
        if (actors.GetValueOrDefault(joined.actorId ?? -1) is { } actor)
            OnOtherActorJoined?.Invoke(new ActorData_core(actor));
        else
            OnOtherUserJoined?.Invoke("");
    }

    /// <summary>The seat stays theirs.</summary>
    protected virtual void onOtherUserLeftRoom(string text)
    {
        if (read<UserLeftRoom_Response>(text) is not { userPresence: { userId: { } userId } user } left)
            return;
        // The player has entered at another device.
        if (isLocal(userId))
        {
            // For the local user this client leaves the room itself; presences stay untouched and
            // no event is raised here.
            systems.Lobby.LeaveRoom(systems.Lobby.CurrentRoomID);
            return;
        }
        state.presences.Remove(userId);
        OnOtherUserLeft?.Invoke(user.username ?? "");
        // A missing actorId is looked up as -1. When a seat is found, listeners are told twice: of
        // the user by name and of the actor.
        if (actors.GetValueOrDefault(left.actorId ?? -1) is { } actor)
            OnOtherActorLeft?.Invoke(new ActorData_core(actor));
    }

    protected virtual void onRoomOwnerChanged(string text)
    {
        // A message without an owner keeps the one already known.
        if (read<RoomOwnerChanged_Response>(text)?.roomOwner is not { } owner)
            return;
        state.roomOwner = owner;
        OnRoomOwnerChanged?.Invoke(owner);
    }

    protected virtual void onRoomMasterChanged(string text)
    {
        if (read<MasterClientChanged_Response>(text)?.masterClient is not { } master)
            return;
        state.masterClient = master;
        OnMasterClientChanged?.Invoke(master);
    }

    protected virtual void onPlayerInvited(string text)
    {
        // Builds a new array instead of changing the old one, so whoever still holds the earlier
        // array sees no change.
        if (read<SendInvitationOpData_Response>(text) is { userId: { Length: > 0 } userId })
            state.invitationsData.players =
                [.. state.invitationsData.players, new() { userId = userId, currentInvitationStatus = InvitationStatus.Sent }];
    }

    protected virtual void onRoomCustomDataUpdated(string text)
    {
        // Replaces the data as a whole, without merging; an update that carries none clears it.
        if (read<UpdateCustomRoomDataOpData>(text) is { } update)
            state.customData = update.customData;
    }

    protected virtual void onCustomPublicRoomDataUpdated(string text)
    {
        // As with the room's own data, the whole is replaced. Matched rooms override this, as the
        // update is their sign to start.
        if (read<UpdateCustomPublicRoomDataOpData>(text) is { } update)
            state.label.customData = update.customData;
    }
}
