/*
 * Answers questions about the actors in the current room and sends requests to add, change or
 * remove them. The answers are read from the room system's state at each call, so nothing is
 * cached here and a new room state counts at once. A request checks the player's rights, builds a
 * message and passes it to Send(). The state changes later, when the room's message reaches
 * OnMatchStateReceived(). Before initSystem() the queries fall back to values such as -1, null or
 * an empty string.
 */
using Movra.Logic.ObjectCore;
using Movra.Online.Data.Actors;
using Movra.Online.Events;
using Movra.Online.Nakama.Messages;
using Movra.Online.Nakama.V1.Lobby;
using Movra.Online.Nakama.V1.Room;

namespace Movra.Online.Nakama.V1.Gameplay;

/// <summary>The seats of the room. What it asks for changes nothing here until the room answers.</summary>
public abstract partial class ActorsSystem_core : OnlineSystem_core, IActorsInternalSystem_core
{
    protected RoomSystem_core? roomSystem;
    protected LobbySystem_core? lobbySystem;
    protected IActorDataProvider_core? actorDataProvider;
    protected ISessionProvider_core? sessionProvider;

    public event SimpleOnlineEvent_core? OnActorsInRoomDataChanged;

    protected string currentRoomID => lobbySystem?.CurrentRoomID ?? "";
    protected RoomState? currentRoomState => roomSystem?.RoomState;

    /// <summary>
    /// Empty without a session. IsLocal() refuses empty ids, so an actor without a user is never
    /// taken for the local player.
    /// </summary>
    string UserId => sessionProvider?.Session?.UserId ?? "";
    OrderedDictionary<int, ActorData>? Actors => currentRoomState?.actorsData?.actors;
    /// <summary>
    /// The requests below rest on this check before they use the room system or the socket.
    /// </summary>
    bool IsConnectedAndInRoom => isConnected() && lobbySystem is { IsInRoom: true };
    ActorData? LocalActor => Actors?.Values.FirstOrDefault(actor => IsLocal(actor.userId));

    public void initSystem(
        RoomSystem_core roomSystem, LobbySystem_core lobbySystem, IActorDataProvider_core actorDataProvider,
        ISessionProvider_core sessionProvider) =>
        (this.roomSystem, this.lobbySystem, this.actorDataProvider, this.sessionProvider) =
        (roomSystem, lobbySystem, actorDataProvider, sessionProvider);

    /// <summary>
    /// Left to the subclass, and both readiness queries below are built on it.
    /// </summary>
    public abstract bool IsPlayerReady(int actorId);

    // ------------------------------------------------------------------------------------------------------------------- who sits

    public virtual bool IsLocalPlayerReadyToPlay() => LocalActor is { } actor && IsPlayerReady(actor.actorId);
    /// <summary>
    /// True without a room state, and also with no actors, since All() holds for an empty sequence.
    /// </summary>
    public virtual bool AreAllPlayersReadyToPlay() => Actors?.Keys.All(IsPlayerReady) ?? true;
    public virtual bool IsLocalPlayerRoomOwner() => IsConnectedAndInRoom && IsLocal(currentRoomState?.roomOwner);
    /// <summary>
    /// The actor's user id must not be empty, or an actor without a user would match a room whose
    /// owner is empty.
    /// </summary>
    public virtual bool IsRoomOwner(int actorId) =>
        Find(actorId) is { userId: { Length: > 0 } userId } && userId == currentRoomState?.roomOwner;
    public virtual bool IsPlayerWithIDLocal(int actorId) => IsLocal(Find(actorId)?.userId);
    /// <summary>
    /// Looks at who is present and not just at who has a seat: the actor's user id must be among
    /// the presences.
    /// </summary>
    public virtual bool IsActorInRoom(int actorId) => currentRoomState?.presences?.ContainsKey(GetUserNakamaIdForActorId(actorId)) == true;
    public string GetUserNakamaIdForActorId(int actorId) => Find(actorId)?.userId ?? "";
    /// <summary>
    /// -1 stands for no seat, outside a room as well as for a player without an actor.
    /// </summary>
    public virtual int GetLocalPlayerInGameId() => IsConnectedAndInRoom ? LocalActor?.actorInGameID ?? -1 : -1;
    public virtual int GetActorIdForInGameId(int inGameId) =>
        Actors?.Values.FirstOrDefault(actor => actor.actorInGameID == inGameId)?.actorId ?? -1;
    public virtual int GetActorIdForUserID(string userId) => Actors?.Values.FirstOrDefault(actor => actor.userId == userId)?.actorId ?? -1;
    public virtual IActorData_core? GetLocalPlayerActorData() => Describe(LocalActor);
    public virtual List<IActorData_core> GetActorsDataList() => [.. (Actors?.Values.Select(Describe) ?? []).OfType<IActorData_core>()];

    public virtual IActorData_core? GetRoomOwnerData() => currentRoomState?.roomOwner is { Length: > 0 } owner
        ? Describe(Actors?.Values.FirstOrDefault(actor => actor.userId == owner))
        : null;

    bool IsLocal(string? userId) => !string.IsNullOrEmpty(userId) && userId == UserId;
    ActorData? Find(int actorId) => Actors?.GetValueOrDefault(actorId);

    /// <summary>
    /// Makes a new object at each call. Null stays null, and GetActorsDataList() filters such
    /// results out.
    /// </summary>
    ActorData_core? Describe(ActorData? actor) => actor == null ? null : new(
        actor.actorId, actor.actorName, actor.playerType, actor.actorInGameID, actorDataProvider?.GetActorData(actor));

    // ------------------------------------------------------------------------------------------------------------ what is asked for

    public virtual bool AddAIPlayerToRoom(PlayerType playerType, string name, ActorCustomData_Core? actorCustomData)
    {
        // Passing this check also means that the room system is set, because the room owner is
        // read through it. Human player types are refused.
        if (!MayChangeComputerPlayers || !playerType.IsAI() || string.IsNullOrEmpty(name))
            return false;
        if (!string.IsNullOrWhiteSpace(name))
            Send(RoomOpCode.ADD_AI_ACTOR, new AddAIActorOpData
            {
                playerType = playerType, actorName = name, actorCustomData = actorCustomData,
                actorUniques = roomSystem!.GetUniqueValuesDict(actorCustomData),
            });
        return true;
    }

    public virtual bool ModifyAIPlayerInRoom(
        int actorId, string name, PlayerType playerType, ActorCustomData_Core? actorCustomData,
        bool changeName, bool changeType, bool changeCustomData)
    {
        if (!MayChangeComputerPlayers)
            return false;
        // A field left null means "don't change". With changeName and the name "Bot" but neither
        // other flag, just the name is sent. A type that isn't a computer player's is left out
        // too.
        var change = new UpdateAIActorOpData
        {
            actorId = actorId,
            actorName = changeName && !string.IsNullOrEmpty(name) ? name : null,
            playerType = changeType && playerType.IsAI() ? playerType : null,
            actorCustomData = changeCustomData ? actorCustomData : null,
        };
        // If no field is left to change, nothing is sent, and the call still counts as accepted.
        if (change is not { actorName: null, playerType: null, actorCustomData: null })
            Send(RoomOpCode.UPDATE_AI_ACTOR, change);
        return true;
    }

    public virtual bool DeleteAIPlayer(int actorId)
    {
        if (!MayChangeComputerPlayers)
            return false;
        Send(RoomOpCode.REMOVE_AI_ACTOR, new RemoveAIActorOpData { actorId = actorId });
        return true;
    }

    public bool ModifyHumanPlayerInRoom(int actorId, ActorCustomData_Core? actorCustomData, bool changeCustomData)
    {
        // The master client may change any actor here, everybody else just their own.
        if (!IsConnectedAndInRoom || !(roomSystem!.IsLocalPlayerMasterClient() || IsPlayerWithIDLocal(actorId)))
            return false;
        if (changeCustomData && actorCustomData != null)
            Send(RoomOpCode.UPDATE_ACTOR_PROPERTIES, new UpdateActorPropertiesOpData { actorId = actorId, actorCustomData = actorCustomData });
        return true;
    }

    /// <summary>
    /// The request methods for computer players ask this first. It needs both a joined room and the
    /// ownership of it.
    /// </summary>
    bool MayChangeComputerPlayers => IsConnectedAndInRoom && IsLocalPlayerRoomOwner();

    /// <summary>
    /// Expects that the caller has checked the connection and the room, since the socket is used
    /// without a check and the room id would be empty outside a room.
    /// </summary>
    void Send(RoomOpCode code, OpDataFromClient request) => start(socket!.SendToRoomAsync(currentRoomID, code, request));
}
