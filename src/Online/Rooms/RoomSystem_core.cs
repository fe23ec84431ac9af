/*
 * Keeps the state of the player's current room and connects the lobby, gameplay, actors and
 * matchmaking systems to it. After initSystem has wired them, ExpectRoom opens the way for a new
 * room, whose first state message makes its id the valid one. Later messages of that id go to one
 * of two operators, which raise events that are passed on from here. Meanwhile onJoinedMatch waits
 * until both state and save are there, then announces the room and starts a game that is due.
 * ClearRoomData ends all this when the room is left.
 */
using System.Collections;
using System.Text;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online.Data.Room;
using Movra.Online.Events;
using Movra.Online.Events.Lobby;
using Movra.Online.Events.Matchmaking;
using Movra.Online.Events.Room;
using Movra.Online.Nakama.Messages;
using Movra.Online.Nakama.V1.Lobby;
using Movra.Runtime;

namespace Movra.Online.Nakama.V1.Room;

/// <summary>The room in which the player is, as the server last told it.</summary>
public abstract partial class RoomSystem_core : OnlineSystem_core, IRoomInternalSystem_core
{
    const float EnterAgainDelay = 1;

    /// <summary>So long a room may take to tell how it stands.</summary>
    const float ArrivalPatience = 30;

    /// <summary>
    /// Null until initSystem has run, in spite of the type, so that call has to come first.
    /// </summary>
    IGameplayInternalSystem_core gameplaySystem = null!;
    IActorsInternalSystem_core actorsSystem = null!;
    LobbySystem_core? lobbySystem;
    IAuthorizationSystem_core authorizationSystem = null!;
    ISessionProvider_core? sessionProvider;
    IRoomDataProvider_core? roomDataProvider;
    MatchStateOperator_core standardMatchStateOperator = null!;
    /// <summary>
    /// Stays null if initSystem got no matchmaking system or no interpreter.
    /// </summary>
    MatchStateOperator_core? matchmakingMatchStateOperator;

    /// <summary>Which room the state is of. A room that was left may still talk.</summary>
    string? _roomIdOfState;

    /// <summary>
    /// Up from ExpectRoom until the arrival is complete or the room is cleared. Only in between may
    /// a state message switch to another room id.
    /// </summary>
    bool _isEntering;

    /// <summary>The room hasn't answered yet. It would refuse to be asked twice.</summary>
    bool _isAskingForSeat;

    /// <summary>
    /// The wait for a room's state and save, and the delayed entering after a failure. Both have to
    /// be stopped when the room is left.
    /// </summary>
    Routine? _arrival, _enteringAgain;

    public event OnRoomJoinedEvent_core? OnJoinedToRoom;
    public event OnRoomJoinedEvent_core? OnSilentJoinedToMMRoom;
    public event SimpleOnlineEvent_core? OnJoinedGame;
    public event SimpleOnlineEvent_core? OnGameHasStarted;
    public event OnUserChangedEvent_core? OnRoomOwnerChanged;
    public event OnUserChangedEvent_core? OnMasterClientChanged;
    public event OnOtherUserJoinedRoomEvent_core? OnOtherUserJoined;
    public event OnOtherUserLeftRoomEvent_core? OnOtherUserLeft;
    public event OnOtherActorJoinedRoomEvent_core? OnOtherActorJoined;
    public event OnOtherActorLeftRoomEvent_core? OnOtherActorLeft;
    public event OnOtherActorAbandonedEvent_core? OnOtherActorAbandoned;
    public event OnPlayersLeaderboardScoringChangesReceivedEventHandler_core? OnPlayersLeaderboardScoringChangesReceived;
    public event SimpleOnlineFailureEvent_core? OnErrorOccured;
    public event OnMMTimerToAcceptStartedEvent_core? OnMMTimerToAcceptStarted;
    public event OnPlayerVotedForDecisionEvent? OnPlayerVotedForDecision;
    public event OnMMVotingForMatchEndedEvent_core? OnMMVotingForMatchEnded;
    public event SimpleOnlineEvent_core? OnPlayerLeftMMRoom;

    public RoomState? RoomState { get; set; }
    public IGameplaySystem_core GameplaySystem => gameplaySystem;
    public IActorsSystem_core ActorsSystem => actorsSystem;

    /// <summary>
    /// The room as the lobby knows it. It can differ from _roomIdOfState while the player is
    /// entering.
    /// </summary>
    protected string currentRoomID => lobbySystem?.CurrentRoomID ?? "";
    protected virtual string alreadyInGameLocalizationKey => "LKey_AlreadInGame";

    /// <param name="matchmakingQueryDataInterpreter">Without it there are no rooms for matched players.</param>
    public void initSystem(
        IGameplayInternalSystem_core gameplaySystem, LobbySystem_core lobbySystem, IAuthorizationSystem_core authorizationSystem,
        IActorsInternalSystem_core actorsSystem, IChatInternalSystem_core? chatSystem, IRoomDataProvider_core? roomDataProvider,
        IProfanitySystem_core profanitySystem, ISessionProvider_core sessionProvider, IMatchmakingInternalSystem_core? matchmakingSystem,
        IMatchmakingQueryDataInterpreter_core? matchmakingQueryDataInterpreter)
    {
        // The fields come first, since the handlers and operators set up below work with them.
        this.gameplaySystem = gameplaySystem;
        this.lobbySystem = lobbySystem;
        this.authorizationSystem = authorizationSystem;
        this.actorsSystem = actorsSystem;
        this.roomDataProvider = roomDataProvider;
        this.sessionProvider = sessionProvider;

        // Nothing here takes these handlers off again, so a second call with the same systems
        // would run them twice for each event.
        lobbySystem.OnJoinedMatchAsync += onJoinedMatch;
        lobbySystem.OnRoomLeft += _ => ClearRoomData();
        actorsSystem.OnActorsInRoomDataChanged += onActorsChanged;
        gameplaySystem.Setup(this, actorsSystem);
        // Moves that can't be carried out mean that this game has drifted from the others, so the
        // room is entered anew.
        gameplaySystem.OnErrorDuringProceedingMoves += _ => enterAgain();
        // The former master client may have gone before its start reached the room, so the new one
        // tries again.
        OnMasterClientChanged += _ => startGameIfComplete();

        // Both operators get the same set of systems and thereby work on the same RoomState.
        var systems = new OperatedSystems(
            this, lobbySystem, gameplaySystem, actorsSystem, chatSystem, profanitySystem, sessionProvider, jsonConverter);
        standardMatchStateOperator = newStandardOperator(systems);
        passOnEventsOf(standardMatchStateOperator);
        // The standard operator is ready by now, so rooms made by users work without matchmaking.
        if (matchmakingQueryDataInterpreter == null || matchmakingSystem == null)
            return;
        var matchmaking = newMatchmakingOperator(systems, matchmakingSystem, matchmakingQueryDataInterpreter);
        matchmakingMatchStateOperator = matchmaking;
        passOnEventsOf(matchmaking);
        matchmaking.OnMMTimerToAcceptStarted += (end, customData) => OnMMTimerToAcceptStarted?.Invoke(end, customData);
        matchmaking.OnPlayerVotedForDecision += (user, decision, vote, actor) => OnPlayerVotedForDecision?.Invoke(user, decision, vote, actor);
        matchmaking.OnMMVotingForMatchEnded += isAccepted => OnMMVotingForMatchEnded?.Invoke(isAccepted);
        matchmaking.OnPlayerLeftMMRoom += () => OnPlayerLeftMMRoom?.Invoke();
    }

    /// <summary>A game that does something else with the room's messages makes its own.</summary>
    protected virtual StandardMatchStateOperator_core newStandardOperator(OperatedSystems systems) => new(systems);

    /// <inheritdoc cref="newStandardOperator"/>
    protected virtual MatchmakingMatchStateOperator_core newMatchmakingOperator(
        OperatedSystems systems, IMatchmakingInternalSystem_core matchmakingSystem, IMatchmakingQueryDataInterpreter_core interpreter) =>
        new(systems, matchmakingSystem, interpreter);

    /// <summary>Whether an actor with this data may take a seat in the current room.</summary>
    public abstract bool CheckIfActorCustomDataIsLegalToJoin(ActorCustomData_Core actorCustomData);

    /// <summary>
    /// Called by the master client's side whenever the actors change before the game starts.
    /// </summary>
    public abstract bool UpdateRoomPublicCustomData();

    /// <summary>The game starts by itself as soon as this is true after somebody has taken a seat.</summary>
    public virtual bool CanGameBeStarted() => isConnectedAndInRoom() && !IsGameStartedInRoomProps();

    /// <summary>Called right before the model of a new game is made.</summary>
    public virtual void SetupRoomBeforeGameStarts() { }

    /// <summary>What no other seat may have as well.</summary>
    public virtual Dictionary<int, int> GetUniqueValuesDict(ActorCustomData_Core? actorCustomData) => [];

    /// <summary>
    /// Public way to the protected method, which is the one that a game overrides.
    /// </summary>
    public string ServerErrorKeyToLocalizationKey(string serverError) => serverErrorKeyToLocalizationKey(serverError);

    /// <summary>
    /// Compares the whole text, so a message that differs by one character gives an empty key, like
    /// an unknown one.
    /// </summary>
    protected virtual string serverErrorKeyToLocalizationKey(string serverError) => serverError switch
    {
        "Player already joined." => alreadyInGameLocalizationKey,
        "Too many games." => LocalizationHelper_core.TooManyGamesKey,
        _ => "",
    };

    // A game can raise them too.
    protected virtual void invokeOnGameHasStarted() => OnGameHasStarted?.Invoke();
    protected void invokeOnRoomOwnerChanged(string userId) => OnRoomOwnerChanged?.Invoke(userId);
    protected void invokeOnMasterClientChanged(string userId) => OnMasterClientChanged?.Invoke(userId);
    protected void invokeOnOtherUserJoinedRoom(string userName) => OnOtherUserJoined?.Invoke(userName);
    protected void invokeOnOtherUserLeftRoom(string userName) => OnOtherUserLeft?.Invoke(userName);
    protected void invokeOnOtherActorJoinedRoom(IActorData_core actorData) => OnOtherActorJoined?.Invoke(actorData);
    protected void invokeOnOtherActorLeftRoom(IActorData_core actorData) => OnOtherActorLeft?.Invoke(actorData);
    protected void invokeOnOtherActorAbandoned(IActorData_core actorData, AbandonReason_core reason) =>
        OnOtherActorAbandoned?.Invoke(actorData, reason);

    /// <summary>Of matched players only the matchmaking hears, until their game starts.</summary>
    protected void invokeOnJoinedRoom(string roomId)
    {
        // A player who comes into a matched game that has already started gets the ordinary event.
        if (GetRoomCreationType() == RoomCreationType.Automatchmaking && !IsGameStartedInRoomProps())
            OnSilentJoinedToMMRoom?.Invoke(roomId);
        else
            OnJoinedToRoom?.Invoke(roomId);
    }

    void passOnEventsOf(MatchStateOperator_core matchStateOperator)
    {
        // The method is virtual, so a game's override runs here as well.
        matchStateOperator.OnGameHasStarted += invokeOnGameHasStarted;
        matchStateOperator.OnJoinedGame += () =>
        {
            // Lowered before the event, so that a handler can already ask for a seat again.
            _isAskingForSeat = false;
            OnJoinedGame?.Invoke();
        };
        matchStateOperator.OnRoomOwnerChanged += invokeOnRoomOwnerChanged;
        matchStateOperator.OnMasterClientChanged += invokeOnMasterClientChanged;
        matchStateOperator.OnOtherUserJoined += invokeOnOtherUserJoinedRoom;
        matchStateOperator.OnOtherUserLeft += invokeOnOtherUserLeftRoom;
        matchStateOperator.OnOtherActorJoined += invokeOnOtherActorJoinedRoom;
        matchStateOperator.OnOtherActorLeft += invokeOnOtherActorLeftRoom;
        matchStateOperator.OnOtherActorAbandoned += invokeOnOtherActorAbandoned;
        matchStateOperator.OnErrorOccured += error =>
        {
            // An error may be the room's refusal of a seat. Without this, JoinGame would go on
            // returning true without sending anything.
            _isAskingForSeat = false;
            OnErrorOccured?.Invoke(error);
        };
        matchStateOperator.OnPlayersLeaderboardScoringChangesReceived +=
            (changes, result) => OnPlayersLeaderboardScoringChangesReceived?.Invoke(changes, result);
    }

    // ------------------------------------------------------------------------------------------------------ coming and going

    /// <summary>The room will tell everything anew, perhaps before the server has said that the player is in.</summary>
    public void ExpectRoom()
    {
        (_isEntering, _isAskingForSeat) = (true, false);
        (saveParts, GameSaveReceivedAtLeastOnce) = (null, false);
    }

    void onJoinedMatch(string roomId)
    {
        // Only the latest arrival counts; an older wait would otherwise announce its room too.
        _arrival?.Stop();
        _arrival = Routines.Run(Arrive());

        IEnumerator Arrive()
        {
            var patience = Time.RealNow + ArrivalPatience;
            // Ends in two ways, so what was waited for is checked again below.
            yield return Wait.Until(() => HasArrived() || Time.RealNow > patience);
            if (!HasArrived())
            {
                // The state or the save didn't come in time. No joined event is raised for this
                // attempt.
                lobbySystem?.EnterCurrentRoomAgain();
                yield break;
            }
            // Lowered before the events, so that from now on a state message with another id can't
            // replace this room.
            _isEntering = false;
            invokeOnJoinedRoom(roomId);
            // Comes after the joined event, so listeners know the room before its game starts.
            startGameIfComplete();
        }

        // The state alone isn't enough, as the save comes in messages of its own. A room without a
        // save passes too, because its empty answer also raises the flag.
        bool HasArrived() => _roomIdOfState == roomId && GameSaveReceivedAtLeastOnce;
    }

    /// <summary>The start of a game can get lost with the connection of the one who asked for it.</summary>
    void startGameIfComplete()
    {
        // The master client check leaves the start to one player, and CanGameBeStarted is false
        // once the game runs, so calling this repeatedly doesn't start it twice. Matched rooms and
        // rooms without actors are left alone.
        if (RoomState is { creationType: RoomCreationType.CreatedByUser, actorsData.actors.Count: > 0 }
            && IsLocalPlayerMasterClient() && CanGameBeStarted())
            gameplaySystem.StartGame();
    }

    public void ClearRoomData()
    {
        // Both routines are stopped first: one could still announce a room that was left, the
        // other could bring the player back into it.
        _arrival?.Stop();
        _enteringAgain?.Stop();
        _isEntering = false;
        forgetRoom();
    }

    void forgetRoom()
    {
        (RoomState, _roomIdOfState) = (null, null);
        (saveParts, GameSaveReceivedAtLeastOnce) = (null, false);
        // Unlike ClearRoomData, this method lets _arrival run on, because it is also used when a
        // new room's state comes in, and the arrival may be waiting for just that.
        gameplaySystem.CleanupOnRoomLeft();
    }

    /// <summary>
    /// The game here is no longer the one of the others. Whoever enters gets the last save and all moves since; only the
    /// master client has a save of its own that is recent.
    /// </summary>
    void enterAgain()
    {
        // Several failed moves in a row lead to one new entry: while a routine is pending, further
        // calls do nothing. With none yet, or an ended one, a new one is made.
        if (_enteringAgain is not { Ended: false })
            _enteringAgain = Routines.After(EnterAgainDelay, () => lobbySystem?.EnterCurrentRoomAgain());
    }

    // ------------------------------------------------------------------------------------------------------ what the room tells

    protected override void onSocketInjected() => socket!.ReceivedMatchState += onMatchStateReceived;

    void onMatchStateReceived(IMatchState message)
    {
        var code = (RoomOpCode)message.OpCode;
        // A state under a new id begins a new room, so what is left of the old one goes first. If
        // the player enters again under the same id, the old state stays until the operator
        // handles the message.
        if (_isEntering && code == RoomOpCode.GET_ROOM_STATE && message.MatchId != _roomIdOfState)
        {
            forgetRoom();
            // Has to follow forgetRoom, which sets the id to null.
            _roomIdOfState = message.MatchId;
        }
        // Drops late messages of a room that was left, and whatever comes before the first state,
        // since the operators need a RoomState to work on.
        if (message.MatchId != _roomIdOfState || (RoomState == null && code != RoomOpCode.GET_ROOM_STATE))
            return;
        DebugLogger_core.Log($"RoomOpCode: {code}", DebugLogType.OnlineLogic);
        // Judged before the message is handled. A room's first state finds RoomState null and so
        // goes to the standard operator, even for matched players; the message that starts their
        // game still goes to the matchmaking one.
        var isWaitingForMatchedPlayers = RoomState is
        { creationType: RoomCreationType.Automatchmaking, label.lobbyState: not RoomLobbyState.GameStarted };
        var matchStateOperator = isWaitingForMatchedPlayers ? matchmakingMatchStateOperator : standardMatchStateOperator;
        if (matchStateOperator == null)
            DebugLogger_core.LogError("MatchStateOperator is null! Can't process recived Match State in RoomSystem_core!");
        else
            matchStateOperator.ProcessReceivedMatchState(message.OpCode, Encoding.UTF8.GetString(message.State ?? []));
    }

    void onActorsChanged()
    {
        // One client writes for all; without this check each player in the room would send the
        // same update.
        if (IsLocalPlayerMasterClient() && !IsGameStartedInRoomProps())
            UpdateRoomPublicCustomData();
    }

    // ------------------------------------------------------------------------------------------------------ how the room stands

    protected bool isConnectedAndInRoom() => isConnected() && lobbySystem is { IsInRoom: true };

    /// <summary>
    /// An ended game counts as started too, so CanGameBeStarted stays false after the end. Without
    /// a connection the answer is false, whatever the last state says.
    /// </summary>
    public bool IsGameStartedInRoomProps() =>
        isConnectedAndInRoom() && RoomState?.label.lobbyState is RoomLobbyState.GameStarted or RoomLobbyState.GameEnded;

    /// <summary>
    /// The pattern demands a user id, so a missing session and a missing master client don't count
    /// as equal.
    /// </summary>
    public bool IsLocalPlayerMasterClient() =>
        isConnectedAndInRoom() && sessionProvider?.Session?.UserId is { } userId && RoomState?.masterClient == userId;

    public bool IsLiveGame() => GetTimeLimitInRoom() == TimeLimit.FiveMinutes;
    /// <summary>
    /// This and the other counts give -1 when no state is known, which differs from 0 for a room
    /// without actors.
    /// </summary>
    public int GetNumberOfPlayersInRoom() => countActors(_ => true);
    public int GetNumberOfHumanPlayersInRoom() => countActors(actor => actor.playerType == PlayerType.Human);
    public int GetNumberOfAIPlayersInRoom() => countActors(actor => actor.playerType.IsAI());
    public int GetMaxNumberOfPlayersInRoom() => RoomState?.label.maxPlayers ?? -1;
    /// <summary>
    /// An unknown room counts as -1 and therefore gives false.
    /// </summary>
    public bool IsOnlyOneHumanLeft() => GetNumberOfHumanPlayersInRoom() == 1;
    public IRoomLabel_core? GetRoomLabel() => RoomState == null ? null : roomDataProvider?.GetIRoomLabelFromRoomLabel(currentRoomID, RoomState.label);
    public TimeLimit GetTimeLimitInRoom() => RoomState?.label.timeLimit ?? TimeLimit.NoLimit;
    public RoomCreationType GetRoomCreationType() => RoomState?.creationType ?? RoomCreationType.Invalid;
    public MatchType_core GetMatchType() => RoomState?.label.roomType ?? MatchType_core.Invalid;
    /// <summary>
    /// A new list each time, so a caller can reorder it without touching RoomState.
    /// </summary>
    public List<ActorInGameOrder> GetHumanActorsOrder() => [.. RoomState?.humanActorsOrder ?? []];
    public long GetLastDoneMoveTimestamp() => RoomState?.moveLimitTimestamp ?? 0;
    public DecisionData_core? GetCurrentDecisionData() => RoomState?.decisions.Current;
    /// <summary>
    /// Null while disconnected, although RoomState may still be there. The label getters above
    /// answer from the last state even then.
    /// </summary>
    public RoomPublicCustomData_Core? GetRoomPublicCustomData() => isConnectedAndInRoom() ? RoomState?.label.customData : null;
    public RoomCustomData_Core? GetRoomCustomData() => isConnectedAndInRoom() ? RoomState?.customData : null;
    /// <summary>
    /// Hands out the dictionary of RoomState itself, so a change to it changes the state.
    /// </summary>
    public OrderedDictionary<int, ActorData>? GetActorDataFromRoomProperties() => isConnectedAndInRoom() ? RoomState?.actorsData.actors : null;

    /// <summary>
    /// Maps the key of each seat to the actor's id in the game, in a new dictionary that is empty
    /// without a room.
    /// </summary>
    public Dictionary<int, int> GetInGameActorsIdsFromRoomProperties() =>
        RoomState?.actorsData.actors.ToDictionary(actor => actor.Key, actor => actor.Value.actorInGameID) ?? [];

    int countActors(Func<ActorData, bool> counts) => RoomState?.actorsData.actors.Values.Count(counts) ?? -1;
}
