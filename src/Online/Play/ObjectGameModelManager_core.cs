/*
 * Keeps a GameModel_core in step with the moves of a room: it answers what the model expects,
 * turns moves into text and back, and performs them. proceedMoves takes the first move from
 * playerTurnInfoListToProceed and lets Perform make its actions one by one; if one is refused, the
 * model from before the move is set again. The result tells the caller whether the time limit
 * starts anew. Without a fitting model the questions get answers such as 0, false or Invalid, and
 * proceedMoves fails.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online.Nakama.Messages;
using Movra.Saves.ObjectGraph;

namespace Movra.Online.Nakama.V1.Gameplay;

/// <summary>For games whose model is a <see cref="GameModel_core"/> and whose moves are lists of performed actions.</summary>
public abstract class ObjectGameModelManager_core : OnlineGameModelManager_core
{
    /// <summary>Half of what the server lets through.</summary>
    const int LongestMove = 64 * 1024;

    /// <summary>
    /// Null without a model and also for a model of another type, so whoever uses it needs an
    /// answer for null.
    /// </summary>
    GameModel_core? model => OnlineGameModel as GameModel_core;

    /// <summary>
    /// Belongs to the action that Perform tried last; after a refusal it holds the reason.
    /// </summary>
    public ActionStatus_core LastPerformedActionStatus { get; private set; } = ActionStatus_core.Ok;

    /// <summary>Whether an action brings everything with it that follows by itself. Otherwise the master client sends that too.</summary>
    protected virtual bool AutomaticActionsMadeInModel => false;
    protected virtual bool isGameModelInitialized => true;
    /// <summary>
    /// MakeNextMove asks this before it takes a number from its queue. proceedMoves checks the same
    /// flag and leaves the move in the list while it is false.
    /// </summary>
    public override bool IsReadyForMoves => isGameModelInitialized;

    /// <summary>Whether the time for a move starts again although it is still the same player's turn.</summary>
    protected virtual bool shouldTimeLimitBeUpdatedProceededMovesWise(MoveInfo_core move) => false;

    // ------------------------------------------------------------------------------------------------------ what is expected

    public override int GetCurrentRoundNumberInGameModel() => model?.CurrentRoundNumber ?? 0;
    public override TurnType_core GetCurrentTurnType() => model?.Timeline.CurrentTurnType ?? TurnType_core.Invalid;
    public override PlayerType GetPlayerTypeFromInGameId(int inGameId) => model?.GetPlayerType(inGameId) ?? PlayerType.Invalid;
    public override bool IsAIActionExpected() => model is { } game && game.GetPlayerType(game.GetFirstExpectedOwnerId()).IsAI();
    /// <summary>
    /// An ended game counts as started, even when it expects nothing more.
    /// </summary>
    public override bool IsGameStartedInGameModel() => model is { } game && (IsGameEndedInGameModel() || game.GetFirstExpected() != null);

    public override bool IsControllerActionExpected() =>
        model?.GetFirstExpectedOwnerId() == LogicConsts_core.ControllerActionPlayerID;

    /// <summary>
    /// Without a model the count is null, and null &gt; 0 is false.
    /// </summary>
    public override bool CanPlayerMakeMoveInGameModel(int inGameId) => model?.GenerateExpectedActionsList(inGameId).Count > 0;

    /// <summary>
    /// Needs a new MoveOrder for each call, because that keeps its counting in fields.
    /// </summary>
    public override List<PlayerOrder_core> GetPlayersIDInMoveOrder(bool getHumansOnly) =>
        model == null ? [] : new MoveOrder(model, getHumansOnly).Find();

    // ------------------------------------------------------------------------------------------------------------- the model

    protected override void resetAllFieldsInThisManagerBeforeNewModelIsSet() { }

    protected override void onNewGameModelSet()
    {
        DebugLogger_core.Log("onNewGameModelSet");
        model?.InitializeAfterLoadFromSave();
    }

    // ------------------------------------------------------------------------------------------------------------- the moves

    public override int GetPlayerIDThatMadeMoveFromMoveInfoObject(object? move) =>
        (move as MoveInfo_core)?.PlayerID ?? LogicConsts_core.InvalidId;

    /// <summary>
    /// One action of another owner is enough for false, and Receive then drops the whole move. A
    /// move without actions gives true, as TrueForAll does for an empty list.
    /// </summary>
    public override bool IsMoveOfOnly(int playerInGameId, object move) =>
        move is MoveInfo_core { Actions: var actions } && actions.TrueForAll(action => action.OwnerPlayerId == playerInGameId);

    public override object? GetMoveInfoCopy(object? move) => (move as MoveInfo_core)?.GetCopy();

    /// <summary>
    /// One action for each id, in the order given. Null ids or PlayerType.Invalid give a move
    /// without actions, not null.
    /// </summary>
    public override object GetMoveInfoForConvertingPlayerType(List<int>? playerInGameIds, PlayerType playerType)
    {
        var move = new MoveInfo_core();
        if (playerInGameIds != null && playerType != PlayerType.Invalid)
            move.Actions.AddRange(playerInGameIds.Select(id => new ChangePlayerTypePAD_core(id, playerType)));
        return move;
    }

    /// <summary>
    /// An empty text means failure: the caller that sends moves checks for it and sends nothing.
    /// </summary>
    public override string GetMoveInfoStringFromMoveInfoObject(object? move)
    {
        if (move is MoveInfo_core)
            return SaveDataHandler_core.SerializeToString(move);
        DebugLogger_core.LogError("Nieprawidłowy typ obiektu MoveInfo");
        return "";
    }

    /// <summary>The text comes from another player: whatever it holds, it does no harm.</summary>
    public override object? ConvertReceivedStateStringFromServerToMoveInfoObject(string convertedStateUTF8)
    {
        if (string.IsNullOrEmpty(convertedStateUTF8))
        {
            DebugLogger_core.LogError("Pusty string convertedStateUTF8");
            return null;
        }
        // The length is checked before the text is taken apart. 64 * 1024 is 65536 characters: a
        // text of just that length passes, a longer one gives null, and so does a message without
        // a move.
        if (JsonConverter_core.DeserializeDirectly<MoveInfoOpData>(convertedStateUTF8)?.move is not { Length: <= LongestMove } text)
        {
            DebugLogger_core.LogError("Nieprawidłowy format striga convertedStateUTF8");
            return null;
        }
        // A text that can't be read becomes null and a line in the log, so Receive drops this one
        // message and the game goes on.
        try
        {
            return SaveDataHandler_core.DeserializeFromString<MoveInfo_core>(text);
        }
        catch (Exception error) when (error is FormatException or ObjectGraphException)
        {
            DebugLogger_core.LogError($"Nieprawidłowy format striga convertedStateUTF8: {error.Message}");
            return null;
        }
    }

    protected override ModelOperationResult_core proceedMoves()
    {
        if (model is not { } game)
        {
            DebugLogger_core.Log("Online model jest nullem");
            return ModelOperationResult_core.Failed;
        }
        if (!isGameModelInitialized)
        {
            DebugLogger_core.LogWarning("Game model nie zostal jeszcze zainincjalizowany, a juz otrzymano ruchy do przetworzenia.");
            return ModelOperationResult_core.Failed;
        }
        // The pattern fails for null and for an empty list alike. Otherwise it names the first
        // move but leaves it in the list.
        if (playerTurnInfoListToProceed is not [var next, ..])
        {
            DebugLogger_core.Log("playerTurnInfoListToProceed jest nullem lub puste");
            return ModelOperationResult_core.Failed;
        }
        if (next is not MoveInfo_core move)
        {
            DebugLogger_core.LogError("Nieprawdiłowy typ obiektu MoveInfo");
            return ModelOperationResult_core.Failed;
        }
        move.DebugLog("Making moves on online game model. ");
        // Taken off before it is performed, so that a refused move isn't tried again by the next
        // call.
        playerTurnInfoListToProceed.RemoveAt(0);
        // Noted now, because performing the move can change both, and the result below compares
        // old with new.
        var (turnType, turnOwner) = (game.Timeline.CurrentTurnType, game.TurnOwnerPlayerId);
        // No board shows a move that is refused, so its first actions mustn't stay either.
        var before = move.Actions.Count > 1 ? game.GetCopy() : null;
        // If the third of three actions is refused, the first two have already changed the game,
        // and setting the copy takes them back. A single action has none before it, so no copy is
        // made for it.
        if (!Perform(game, move))
        {
            if (before != null)
                SetGameModel(before);
            return ModelOperationResult_core.Failed;
        }

        // Example without a parallel turn: player 0 has moved. If player 1 is expected next, the
        // time limit starts anew; if it is player 0 again, this check leaves it running. In a
        // parallel turn several players may be awaited at once, so another owner doesn't mean that
        // the turn has passed on.
        var isNextPlayersTurn = turnType != TurnType_core.Parallel && game.GetFirstExpected() is { } expected
            && expected.OwnerPlayerId != move.PlayerID;
        return turnType != game.Timeline.CurrentTurnType || turnOwner != game.TurnOwnerPlayerId || isNextPlayersTurn
            || shouldTimeLimitBeUpdatedProceededMovesWise(move)
            ? ModelOperationResult_core.UpdateTimeLimit
            : ModelOperationResult_core.NoUpdateTimeLimitRequired;
    }

    /// <summary>
    /// Stops at the first action that isn't Ok. The actions before it stay made, and proceedMoves
    /// has to take them back.
    /// </summary>
    bool Perform(GameModel_core game, MoveInfo_core move)
    {
        // A move without actions changes nothing, whatever became of the one before it.
        LastPerformedActionStatus = ActionStatus_core.Ok;
        foreach (var action in move.Actions)
        {
            LastPerformedActionStatus = AutomaticActionsMadeInModel
                ? game.PerformAction(action)
                : game.PerformAction(action, PerformType_Core.Automatically);
            if (LastPerformedActionStatus != ActionStatus_core.Ok)
            {
                // Logged before proceedMoves sets the copy, so the line shows what the game
                // expected when it refused.
                LogRefusal(game, move, action);
                invokeOnPerformActionFailed();
                return false;
            }
            // Raised after each action and not once for the move, so a listener finds the model as
            // that action left it.
            invokeOnPerformedAction(game, action);
        }
        return true;
    }

    void LogRefusal(GameModel_core game, MoveInfo_core move, PerformedActionData_core action)
    {
        // Sets what is expected of the action's owner beside what is expected first. If the two
        // differ, the action may have come out of turn.
        var (expected, first) = (game.GetExpected(action.OwnerPlayerId), game.GetFirstExpected());
        DebugLogger_core.LogError(
            $"Błąd podczas wykonywania akcji {action.GetType().Name}. ActionStatus: {LastPerformedActionStatus}. "
            + $"Expected {expected?.GetType().Name ?? "empty"}. First Expected {first?.GetType().Name ?? "empty"}. "
            + $"Player that tried to make a move: {action.OwnerPlayerId}. First expected owner: {first?.OwnerPlayerId ?? -1}");
    }
}
