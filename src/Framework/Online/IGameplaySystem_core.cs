using Movra.Online.Events;

namespace Movra.Online;

/// <summary>The game of a room: sends the moves of this player and makes those of the others.</summary>
public interface IGameplaySystem_core
{
    event OnOtherPlayerMadeMoveEvent_core? OnOtherPlayerMadeMove;
    event OnGameSavedEvent_core? OnGameSavedOnServer;
    event SimpleOnlineFailureEvent_core? OnErrorDuringProceedingMoves;
    event OnActorsKickedOutOfARoomEvent_core? OnActorsKickedOutOfARoom;
    event OnTimeLimitWarningReceivedEvent_core? OnTimeLimitWarningReceived;

    IOnlineGameModelManager_core OnlineGameModelManager { get; }

    /// <summary>Only the owner of the room can.</summary>
    void StartGameInCurrentRoom();

    /// <returns>Whether the move was legal and went out.</returns>
    bool SendMoveInfo(object? moveInfo);

    bool CanLocalPlayerMakeControllerMoveNow();

    /// <summary>Goes on from the last save of the room.</summary>
    void LoadGameModelFromServer();

    bool SaveGameModelToServerIfAllowed(ModelOperationResult_core result, Action? onSuccesfullyFinished);

    /// <summary>Makes the moves that arrived before the board was there to show them.</summary>
    void MakeAllCachedMoveInfosIfNeeded();

    /// <summary>Which player of the game a seat is; -1 for none.</summary>
    int GetActorInGameID(int actorId);
}
