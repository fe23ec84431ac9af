/*
 * Defines access to the shared game model: setting it, reading it as a copy or a string, and
 * asking whose turn it is. Performed and failed actions are reported by events.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online.Events;

namespace Movra.Online;

/// <summary>Holds the game as all players of a room agree on it.</summary>
public interface IOnlineGameModelManager_core
{
    event OnPerformedAction? OnPerformedAction;
    event SimpleOnlineEvent_core? OnPerformActionFailed;

    bool IsModelSet();
    /// <summary>
    /// Can return null, so check the result before use.
    /// </summary>
    GameModelBase_core? GetOnlineGameModelCopy();
    string GetModelString();
    /// <summary>
    /// Null is accepted, so the model isn't bound to exist after this call.
    /// </summary>
    void SetGameModel(GameModelBase_core? model);

    bool IsGameStartedInGameModel();
    bool IsGameEndedInGameModel();
    bool IsControllerActionExpected();
    bool IsAIActionExpected();
    bool CanPlayerMakeMoveInGameModel(int inGameId);
    List<PlayerOrder_core> GetPlayersIDInMoveOrder(bool getHumansOnly);
    TurnType_core GetCurrentTurnType();
    int GetCurrentRoundNumberInGameModel();
    PlayerType GetPlayerTypeFromInGameId(int inGameId);
}
