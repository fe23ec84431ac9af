/*
 * Carries moves between this client's model and the room. An own move is made on the model, then
 * sent, and once the room has taken it the master client stores a save. A received move waits
 * until the model is ready and a board listens. _waitingMoves holds the numbers and the model's
 * manager the moves themselves, so both have to be filled, emptied and cleared together.
 * _unconfirmedMoves and Stay tell own moves that come back from those of others, and decide
 * whether a refused move can be passed over.
 */
using Movra.Logic;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama.V1.Gameplay;

// How a move gets from one client to the others.
public abstract partial class GameplaySystem_core
{
    /// <summary>The numbers of the received moves that the model's manager has still to make.</summary>
    readonly Queue<int> _waitingMoves = [];

    /// <summary>Own moves that the room hasn't sent back yet. Until then others may know them in another order.</summary>
    int _unconfirmedMoves;

    /// <summary>
    /// Also moves on for a move that the model refused, since that one is dealt with too.
    /// </summary>
    public int LastMadeMoveId { get; private set; } = -1;
    public string Stay { get; private set; } = "";

    /// <summary>
    /// True means that the move is made on the model and handed to the room. Whether sending worked
    /// shows later, through OnErrorDuringProceedingMoves.
    /// </summary>
    public virtual bool SendMoveInfo(object? moveInfo)
    {
        if (moveInfo == null)
            return false;
        // What came first is made first, and shown.
        while (_waitingMoves.Count > 0)
            if (!OnlineEnums_core.IsOK(MakeNextMove()))
                return false;
        // Asked after the queue is empty, because a waiting move can change whose turn it is. The
        // master client may also move for a computer player or the controller.
        if (!OnlineGameModelManager.CanPlayerMakeMoveInGameModel(actorsSystem.GetLocalPlayerInGameId())
            && !CanLocalPlayerMakeAIMoveNow() && !CanLocalPlayerMakeControllerMoveNow())
            return Refuse("Lokalny gracz nie moze teraz zrobic zadnego ruchu na modelu online'owym");
        // The sender goes on using his own.
        var move = OnlineGameModelManager.GetMoveInfoCopy(moveInfo);
        var result = OnlineGameModelManager.MakeMoveOnModel(move);
        if (!OnlineEnums_core.IsOK(result))
            return Refuse("Błąd podczas wykonywania MoveInfo na lokalnym modelu online'owym");
        return sendMoveInfoToServerAndSaveGameModelIfAllowed(move, result, null, () => Fail("Błąd podczas wysyłania ruchu"));
    }

    /// <summary>
    /// The save waits until the room has the move, and onSuccesfullyFinished waits for the save. On
    /// a client that doesn't store the game the callback therefore isn't run.
    /// </summary>
    protected bool sendMoveInfoToServerAndSaveGameModelIfAllowed(
        object? moveInfo, ModelOperationResult_core result, Action? onSuccesfullyFinished, Action onFailed)
    {
        if (moveInfo == null)
            return false;
        var text = OnlineGameModelManager.GetMoveInfoStringFromMoveInfoObject(moveInfo);
        if (text == "")
        {
            DebugLogger_core.LogError("Błąd podczas konwersji ruchu na stringa.");
            return false;
        }
        // Counted before sending, so that the number is right however soon the room sends the move
        // back.
        _unconfirmedMoves++;
        roomSystem.SendMoveInfoToServer(text, () => SaveGameModelToServerIfAllowed(result, () =>
        {
            onSuccesfullyFinished?.Invoke();
            sendGameFinishedEventIfNeeded(moveInfo, null);
        }), onFailed);
        return true;
    }

    /// <summary>Only the master client stores the game.</summary>
    public virtual bool SaveGameModelToServerIfAllowed(ModelOperationResult_core result, Action? onSuccesfullyFinished)
    {
        if (result == ModelOperationResult_core.NoSaveToServerRequired || !roomSystem.IsLocalPlayerMasterClient()
            || OnlineGameModelManager.OnlineGameModel is not { GameNetworkMode: GameNetworkMode.Online } model)
            return false;
        if (!canNewGameModelBeSentToServer(model))
        {
            Fail("Błąd podczas zapisywania stanu gry na serwerze");
            return false;
        }
        // The text is taken from the model now, but the order of players is worked out when the
        // save has succeeded, from the model as it is then.
        roomSystem.SendNewSaveToServer(SaveText(), () =>
        {
            var order = getPlayersOrder(roomSystem.GetInGameActorsIdsFromRoomProperties());
            roomSystem.UpdatePlayersOrder(order, result == ModelOperationResult_core.UpdateTimeLimit);
            sendGameFinishedEventIfNeeded(null);
            onSaveSuccessfullySentToServer();
            onSuccesfullyFinished?.Invoke();
        });
        return true;
    }

    protected virtual bool canNewGameModelBeSentToServer(GameModelBase_core model) => true;

    protected virtual void onSaveSuccessfullySentToServer() => OnGameSavedOnServer?.Invoke(OnlineGameModelManager.GetModelString());

    /// <summary>
    /// Base64 lets the zipped bytes travel as text.
    /// </summary>
    string SaveText() => Convert.ToBase64String(StringZipper_core.Zip(OnlineGameModelManager.GetModelString()));

    // ----------------------------------------------------------------------------------------------------- what others have done

    public virtual void MakeAllCachedMoveInfosIfNeeded()
    {
        // Ends at the first result that isn't OK: no move left, no listener, a model that isn't
        // ready, or a refusal that needs the game anew.
        while (OnlineEnums_core.IsOK(MakeNextMove())) { }
        ActAsMasterClient(ModelOperationResult_core.NoUpdateTimeLimitRequired);
    }

    void Receive(string text)
    {
        if (text == "")
        {
            DebugLogger_core.LogError("Otrzymano pusty ruch.");
            return;
        }
        if (JsonConverter_core.DeserializeDirectly<MoveInfoOpData_Response>(text) is not { } message)
            return;
        // An own move was made on the model before it was sent. Making it again would do it twice,
        // so only the count goes down.
        if (message.stay == Stay)
        {
            _unconfirmedMoves--;
            return;
        }
        if (OnlineGameModelManager.ConvertReceivedStateStringFromServerToMoveInfoObject(text) is not { } move)
            return;
        // The master client also moves for the computer players.
        if (!message.byMasterClient && !OnlineGameModelManager.IsMoveOfOnly(GetActorInGameID(message.actorId), move))
        {
            DebugLogger_core.LogError($"Actor {message.actorId} has sent a move of somebody else.");
            return;
        }
        // One move for the manager and one number for the queue: MakeNextMove takes one of each.
        OnlineGameModelManager.AddNewMoveToMake(move);
        _waitingMoves.Enqueue(message.moveId);
        while (OnlineEnums_core.IsOK(MakeNextMove())) { }
    }

    ModelOperationResult_core MakeNextMove()
    {
        if (OnOtherPlayerMadeMove == null)
        {
            DebugLogger_core.LogWarning(
                "OnOtherPlayerMadeMove nie jest nigdzie podczepione - wykonanie ruchu nie ma teraz sensu, "
                + "bo nie zostanie odtworzone na lokalnym modelu. Prawdopodobnie gra jeszcze sie nie wczytala do konca");
            return ModelOperationResult_core.Invalid;
        }
        // Readiness is asked first, so that no number leaves the queue while its move has to stay
        // with the manager.
        if (!OnlineGameModelManager.IsReadyForMoves || !_waitingMoves.TryDequeue(out var moveId))
            return ModelOperationResult_core.Invalid;
        var result = OnlineGameModelManager.MakeNextMoveIfAvailable(out var move);
        DebugLogger_core.Log($"onOtherPlayerMoveReceived. Make move result: {result}");
        LastMadeMoveId = moveId;
        if (!OnlineEnums_core.IsOK(result))
        {
            // When all have made the same moves, all refuse it, and the game goes on as if nobody had sent it.
            if (_unconfirmedMoves == 0)
                return MakeNextMove();
            // Example: this client made and sent move A, but the room lists B of another player
            // before it. The others make B, then A; this model has A and now refuses B.
            // _unconfirmedMoves is 1, so the models may differ and the player is told.
            Refuse("Błąd podczas wykonywania ruchów gracza zdalnego na lokalnym modelu online'owym.");
            return result;
        }
        // The saved text is taken before the board hears of the move, so a listener that answers
        // with a move of its own can't get into this save.
        SaveGameModelToServerIfAllowed(result, () => sendGameFinishedEventIfNeeded(move, null));
        invokeOnOtherPlayerMadeMove(move!);
        return result;
    }

    protected virtual void invokeOnOtherPlayerMadeMove(object moveInfo)
    {
        DebugLogger_core.Log("invokeOnOtherPlayerMadeMove");
        OnOtherPlayerMadeMove?.Invoke(OnlineGameModelManager.GetPlayerIDThatMadeMoveFromMoveInfoObject(moveInfo), moveInfo);
    }

    /// <summary>The board allowed what the model doesn't: the player has to get the game anew.</summary>
    bool Refuse(string error)
    {
        DebugLogger_core.LogError(error);
        Fail(error);
        return false;
    }

    void Fail(string error) => OnErrorDuringProceedingMoves?.Invoke(error);

    /// <summary>The room sends with a save all moves that came after it.</summary>
    void ForgetMovesOfEarlierSave()
    {
        OnlineGameModelManager.ForgetWaitingMoves();
        _waitingMoves.Clear();
        (LastMadeMoveId, _unconfirmedMoves, _isEndSent) = (-1, 0, false);
        // With a new value, own moves sent earlier count as moves of others. The new save may lack
        // them, and the room sends them after it, so they must be made and not passed over.
        Stay = Guid.NewGuid().ToString("N");
    }
}
