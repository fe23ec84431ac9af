/*
 * Runs the game of a room: it creates the model's manager, starts games, answers the room's events
 * and reports the order of players and the end. Setup has to come first, as roomSystem,
 * actorsSystem and OnlineGameModelManager are null until then. A start builds a model and hands it
 * to the room as a save, together with seats and order; a received save makes the client forget
 * its waiting moves. Actor ids name those in the room and in game ids the players of the model,
 * and the methods here translate between the two.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online.Events;
using Movra.Online.Nakama.Messages;
using Movra.Online.Nakama.V1.Room;

namespace Movra.Online.Nakama.V1.Gameplay;

/// <summary>Plays the game of a room: every client makes every move on a model of its own, in the order in which the room has them.</summary>
public abstract partial class GameplaySystem_core : OnlineSystem_core, IGameplayInternalSystem_core
{
    protected RoomSystem_core roomSystem = null!;
    protected IActorsSystem_core actorsSystem = null!;

    /// <summary>To be shown by the board. While nobody listens, moves wait.</summary>
    public event OnOtherPlayerMadeMoveEvent_core? OnOtherPlayerMadeMove;

    /// <summary>With the text of the game if this client stored it, else with an empty one.</summary>
    public event OnGameSavedEvent_core? OnGameSavedOnServer;
    /// <summary>
    /// Raised through Fail: when the model refuses a move, when sending one fails, or when the
    /// model may not be saved.
    /// </summary>
    public event SimpleOnlineFailureEvent_core? OnErrorDuringProceedingMoves;
    public event OnActorsKickedOutOfARoomEvent_core? OnActorsKickedOutOfARoom;
    public event OnTimeLimitWarningReceivedEvent_core? OnTimeLimitWarningReceived;

    public OnlineGameModelManager_core OnlineGameModelManager { get; private set; } = null!;
    IOnlineGameModelManager_core IGameplaySystem_core.OnlineGameModelManager => OnlineGameModelManager;
    IOnlineGameModelManagerInternal_core IGameplayInternalSystem_core.OnlineGameModelManagerInternal => OnlineGameModelManager;

    /// <summary>
    /// An override has to return a type for which IsAI is true, because ConvertPlayersWhoLeft finds
    /// the seats to convert by that.
    /// </summary>
    protected virtual PlayerType PlayerTypeToConvertHumanPlayersTo => PlayerType.AIHard;

    public virtual void Setup(RoomSystem_core roomSystem, IActorsSystem_core actorsSystem)
    {
        (this.roomSystem, this.actorsSystem) = (roomSystem, actorsSystem);
        // Created before the handlers are attached, since all three of them reach for it.
        OnlineGameModelManager = createOnlineGameModelManager();
        roomSystem.OnGameSaveReceived += _ => ForgetMovesOfEarlierSave();
        roomSystem.OnMasterClientChanged += _ => ActAsMasterClient(ModelOperationResult_core.UpdateTimeLimit);
        roomSystem.OnGameHasStarted += TellFirstOrder;
    }

    /// <summary>
    /// Only the master client moves for the computer, so that one client and not each of them sends
    /// the move.
    /// </summary>
    public virtual bool CanLocalPlayerMakeAIMoveNow() => roomSystem.IsLocalPlayerMasterClient() && OnlineGameModelManager.IsAIActionExpected();

    public virtual bool CanLocalPlayerMakeControllerMoveNow() =>
        roomSystem.IsLocalPlayerMasterClient() && OnlineGameModelManager.IsControllerActionExpected();

    public virtual void LoadGameModelFromServer() => OnlineGameModelManager.SetGameModelFromString(roomSystem.GetRemoteSave());

    /// <summary>Also while the room already talks, but the server has not yet said that the player is in.</summary>
    public virtual int GetActorInGameID(int actorId) => roomSystem.RoomState?.actorsData.actors.GetValueOrDefault(actorId)?.actorInGameID ?? -1;

    /// <summary>
    /// Takes back what belongs to this room, so that the next one starts without its model, its
    /// waiting moves and its flags.
    /// </summary>
    public void CleanupOnRoomLeft()
    {
        // If it stayed set, TellFirstOrder would keep quiet in the next room, even when another
        // client starts the game there.
        _isStartedHere = false;
        OnlineGameModelManager.CleanupOnLeave();
        ForgetMovesOfEarlierSave();
    }

    // ------------------------------------------------------------------------------------------------------ the start of a game

    bool _isStartedHere;

    public virtual void StartGameInCurrentRoom()
    {
        if (actorsSystem.IsLocalPlayerRoomOwner())
            StartGame();
        else
            DebugLogger_core.LogError("Nie mozna wystartowac gry. Obecny gracz nie jest room ownerem.");
    }

    public virtual void StartGame()
    {
        if (!roomSystem.CanGameBeStarted())
        {
            DebugLogger_core.LogError("Nie można teraz wystartować obecnej gry");
            return;
        }
        // The order matters: the room is set up, the model is built from its properties, and only
        // then can the save and the order of players be read from that model.
        roomSystem.SetupRoomBeforeGameStarts();
        OnlineGameModelManager.SetGameModel(createNewGameModel(getNewGameDataFromRoomProperties()));
        // Example: if the room lists the actors 7, 3 and 9, they become the players 0, 1 and 2.
        var ids = getActorsInGameIdsDictionary();
        // Set before the room is asked to start, so that TellFirstOrder sees it and doesn't send
        // the order a second time.
        _isStartedHere = true;
        roomSystem.StartGameInCurrentRoom(SaveText(), ids, getPlayersOrder(ids), null);
    }

    /// <summary>A host who was away is no longer the master client. He starts the game, but can't start the time for its first move.</summary>
    void TellFirstOrder()
    {
        if (!_isStartedHere && roomSystem.IsLocalPlayerMasterClient())
            roomSystem.UpdatePlayersOrder(getPlayersOrder(roomSystem.GetInGameActorsIdsFromRoomProperties()), updateTimeLimitTimestamp: true);
    }

    protected abstract OnlineGameModelManager_core createOnlineGameModelManager();
    protected abstract NewGameData_core getNewGameDataFromRoomProperties();

    /// <returns>A game that has started, for the network mode Online.</returns>
    protected abstract GameModelBase_core createNewGameModel(NewGameData_core newGameData);

    /// <summary>Seats in the order in which the room lists them, as players 0, 1, 2 and so on.</summary>
    protected virtual Dictionary<int, int> getActorsInGameIdsDictionary() =>
        getActorDataFromRoomProperties()?.Keys.Index().ToDictionary(actor => actor.Item, actor => actor.Index) ?? [];

    /// <summary>
    /// Takes the human players in the model's move order and looks up the actor of each. Example:
    /// actor 7 is player 0, actor 3 is player 1, and the model puts player 1 first. The result is
    /// actor 3 with order 0, then actor 7 with order 1.
    /// </summary>
    protected virtual List<ActorInGameOrder> getPlayersOrder(Dictionary<int, int>? inGameIds)
    {
        var order = new List<ActorInGameOrder>();
        foreach (var player in OnlineGameModelManager.GetPlayersIDInMoveOrder(getHumansOnly: true))
        {
            // The cast to int? makes a missing seat null and not 0, which could pass for an actor
            // id. A null dictionary ends here too, and the list keeps the entries found so far.
            if (inGameIds?.Where(actor => actor.Value == player.PlayerID).Select(actor => (int?)actor.Key).FirstOrDefault() is not { } actorId)
            {
                DebugLogger_core.LogError("Błąd podczas wyznaczania kolejnosci graczy podczas startu gry.");
                break;
            }
            order.Add(new() { actorId = actorId, order = player.Order });
        }
        return order;
    }

    protected RoomPublicCustomData_Core? getRoomPublicCustomData() => roomSystem.GetRoomPublicCustomData();
    protected RoomCustomData_Core? getRoomCustomData() => roomSystem.GetRoomCustomData();
    protected OrderedDictionary<int, ActorData>? getActorDataFromRoomProperties() => roomSystem.GetActorDataFromRoomProperties();

    // ------------------------------------------------------------------------------------------------------ the end of a game

    /// <summary>Two checks may notice the same end.</summary>
    bool _isEndSent;

    protected abstract bool moveInfoContainsEndGameAction(object moveInfo);

    /// <summary>
    /// Looks for the end in the move. Every client makes the move, but only the master client
    /// reports the end.
    /// </summary>
    protected void sendGameFinishedEventIfNeeded(object? moveInfo, Action? onSuccesfullyFinished)
    {
        if (moveInfo == null)
            DebugLogger_core.LogError("MoveInfo podane w metodzie sendGameFinishedEventIfNeeded jest nullem.");
        else if (roomSystem.IsLocalPlayerMasterClient() && moveInfoContainsEndGameAction(moveInfo))
            sendGameFinishedEvent(onSuccesfullyFinished);
    }

    /// <summary>
    /// Looks for the end in the model. It doesn't ask for the master client itself;
    /// SaveGameModelToServerIfAllowed has done so before it calls this.
    /// </summary>
    protected virtual void sendGameFinishedEventIfNeeded(Action? onSuccesfullyFinished)
    {
        // A room without a label counts as not ended, so the model decides.
        if (roomSystem.GetRoomLabel()?.GetLobbyState() != RoomLobbyState.GameEnded && OnlineGameModelManager.IsGameEndedInGameModel())
            sendGameFinishedEvent(onSuccesfullyFinished);
    }

    protected virtual void sendGameFinishedEvent(Action? onSuccesfullyFinished)
    {
        // A second call returns without running its callback. ForgetMovesOfEarlierSave clears the
        // flag, so the end can be reported again after a new save.
        if (_isEndSent)
            return;
        _isEndSent = true;
        // The model gives places by in game id, but the room needs actor ids.
        var places = OnlineGameModelManager.GetEndGamePlaces()
            .ConvertAll(player => new EndGamePlace { actorId = actorsSystem.GetActorIdForInGameId(player.InGameId), place = player.Place });
        roomSystem.SendGameEndedEvent(places, onSuccesfullyFinished);
    }

    public void DebugLog()
    {
        // Numbers the seats anew from the room's list, just as StartGame does, and doesn't read
        // the ids stored in the room.
        var actors = getActorsInGameIdsDictionary();
        DebugLogger_core.Log(string.Join('\n',
        [
            "in game ids: ", .. actors.Select(actor => $"actor id: {actor.Key}, in game id: {actor.Value}"),
            "", "playersOrder", .. getPlayersOrder(actors).Select(entry => $"order: {entry.order}, actor id: {entry.actorId}"),
        ]));
    }
}
