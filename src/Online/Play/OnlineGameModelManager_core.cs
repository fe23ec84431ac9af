using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online.Data;
using Movra.Online.Events;
using Movra.Saves.ObjectGraph;

namespace Movra.Online.Nakama.V1.Gameplay;

/// <summary>Holds the game as all players of a room agree on it, and the moves that still wait to be made on it.</summary>
public abstract class OnlineGameModelManager_core : IOnlineGameModelManagerInternal_core
{
    /// <summary>Null outside of rooms: then moves have nowhere to wait.</summary>
    protected List<object>? playerTurnInfoListToProceed = [];

    /// <summary>With the model and the action.</summary>
    public event OnPerformedAction? OnPerformedAction;
    public event SimpleOnlineEvent_core? OnPerformActionFailed;

    public GameModelBase_core? OnlineGameModel { get; private set; }

    /// <summary>Until then moves of others wait.</summary>
    public virtual bool IsReadyForMoves => true;

    public virtual bool IsModelSet() => OnlineGameModel != null;
    public virtual GameModelBase_core? GetOnlineGameModelCopy() => OnlineGameModel?.GetCopy();

    public virtual string GetModelString() =>
        OnlineGameModel == null ? "" : SavedGamesManager_core.Instance.GetStringFromGameModel(OnlineGameModel);

    public virtual void SetGameModel(GameModelBase_core? model)
    {
        OnlineGameModel = model;
        resetAllFieldsInThisManagerBeforeNewModelIsSet();
        DebugLogger_core.Log("SET GAME MODEL");
        playerTurnInfoListToProceed ??= [];
        if (model != null)
            onNewGameModelSet();
    }

    public virtual bool SetGameModelFromString(string gameModelString)
    {
        if (string.IsNullOrEmpty(gameModelString))
            return false;
        SetGameModel(read(gameModelString));
        return true;
    }

    /// <returns>Null for what another player has damaged, or an earlier version has made.</returns>
    static GameModelBase_core? read(string gameModelString)
    {
        try
        {
            return SavedGamesManager_core.Instance.GetGameModelFromString(gameModelString);
        }
        catch (Exception error) when (error is FormatException or ObjectGraphException)
        {
            DebugLogger_core.LogError($"The game of the room can't be read: {error.Message}");
            return null;
        }
    }

    public void AddNewMoveToMake(object? move)
    {
        if (move != null)
            playerTurnInfoListToProceed?.Add(move);
    }

    /// <param name="moveCopy">The move as it was before it was made.</param>
    public ModelOperationResult_core MakeNextMoveIfAvailable(out object? moveCopy)
    {
        moveCopy = null;
        if (playerTurnInfoListToProceed is not [var next, ..])
            return ModelOperationResult_core.Invalid;
        moveCopy = GetMoveInfoCopy(next);
        return proceedMoves();
    }

    public ModelOperationResult_core MakeMoveOnModel(object? move)
    {
        AddNewMoveToMake(move);
        return MakeNextMoveIfAvailable(out _);
    }

    public void CleanupOnLeave() => playerTurnInfoListToProceed = null;

    /// <summary>For moves that a newer save holds already.</summary>
    public void ForgetWaitingMoves() => playerTurnInfoListToProceed?.Clear();

    protected void invokeOnPerformedAction(params object?[] arguments) => OnPerformedAction?.Invoke(arguments);
    protected void invokeOnPerformActionFailed() => OnPerformActionFailed?.Invoke();

    /// <returns>Null for what is no move.</returns>
    public abstract object? ConvertReceivedStateStringFromServerToMoveInfoObject(string convertedStateUTF8);
    public abstract int GetPlayerIDThatMadeMoveFromMoveInfoObject(object? move);

    /// <summary>Whether all that the move does is done by this player.</summary>
    public abstract bool IsMoveOfOnly(int playerInGameId, object move);
    public abstract string GetMoveInfoStringFromMoveInfoObject(object? move);
    public abstract object GetMoveInfoForConvertingPlayerType(List<int>? playerInGameIds, PlayerType playerType);
    public abstract object? GetMoveInfoCopy(object? move);
    public abstract List<EndGamePlacesData_core> GetEndGamePlaces();
    protected abstract void resetAllFieldsInThisManagerBeforeNewModelIsSet();
    protected abstract void onNewGameModelSet();

    /// <summary>Makes the first of the waiting moves.</summary>
    protected abstract ModelOperationResult_core proceedMoves();

    public abstract bool IsControllerActionExpected();
    public abstract bool IsAIActionExpected();
    public abstract List<PlayerOrder_core> GetPlayersIDInMoveOrder(bool getHumansOnly);
    public abstract bool IsGameStartedInGameModel();
    public abstract bool IsGameEndedInGameModel();
    public abstract int GetCurrentRoundNumberInGameModel();
    public abstract PlayerType GetPlayerTypeFromInGameId(int inGameId);
    public abstract TurnType_core GetCurrentTurnType();
    public abstract bool CanPlayerMakeMoveInGameModel(int inGameId);
}
