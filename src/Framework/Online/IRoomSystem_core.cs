using Movra.Online.Events;
using Movra.Online.Events.Lobby;
using Movra.Online.Events.Matchmaking;
using Movra.Online.Events.Room;

namespace Movra.Online;

/// <summary>The room in which an online game is played.</summary>
public interface IRoomSystem_core
{
    event OnRoomJoinedEvent_core? OnJoinedToRoom;
    event SimpleOnlineEvent_core? OnJoinedGame;
    event SimpleOnlineEvent_core? OnGameHasStarted;
    event OnGameSaveReceivedEvent_core? OnGameSaveReceived;
    event SimpleOnlineEvent_core? OnGameSaveSent;
    event OnUserChangedEvent_core? OnRoomOwnerChanged;
    event OnUserChangedEvent_core? OnMasterClientChanged;
    event OnOtherUserJoinedRoomEvent_core? OnOtherUserJoined;
    event OnOtherUserLeftRoomEvent_core? OnOtherUserLeft;
    event OnOtherActorJoinedRoomEvent_core? OnOtherActorJoined;
    event OnOtherActorLeftRoomEvent_core? OnOtherActorLeft;
    event OnOtherActorAbandonedEvent_core? OnOtherActorAbandoned;
    event OnPlayersLeaderboardScoringChangesReceivedEventHandler_core? OnPlayersLeaderboardScoringChangesReceived;

    /// <summary>With the key of a text, or nothing.</summary>
    event SimpleOnlineFailureEvent_core? OnErrorOccured;

    // While matched players decide whether to play.
    event OnMMTimerToAcceptStartedEvent_core? OnMMTimerToAcceptStarted;
    event OnPlayerVotedForDecisionEvent? OnPlayerVotedForDecision;
    event OnSuccesfullyVotedForDecisionOfIDEvent_core? OnSuccesfullyVotedForDecisionOfID;
    event OnMMVotingForMatchEndedEvent_core? OnMMVotingForMatchEnded;
    event SimpleOnlineEvent_core? OnPlayerLeftMMRoom;

    IGameplaySystem_core? GameplaySystem { get; }
    IActorsSystem_core? ActorsSystem { get; }

    /// <summary>Whether this device acts for the players that are no people.</summary>
    bool IsLocalPlayerMasterClient();

    /// <summary>Takes a seat.</summary>
    bool JoinGame(string? displayName, ActorCustomData_Core? actorCustomData);

    bool CanGameBeStarted();
    bool IsGameStartedInRoomProps();
    bool IsLiveGame();

    // -1 outside of rooms.
    int GetNumberOfPlayersInRoom();
    int GetMaxNumberOfPlayersInRoom();
    int GetNumberOfHumanPlayersInRoom();
    int GetNumberOfAIPlayersInRoom();

    bool IsOnlyOneHumanLeft();
    IRoomLabel_core? GetRoomLabel();
    TimeLimit GetTimeLimitInRoom();
    RoomCreationType GetRoomCreationType();
    MatchType_core GetMatchType();

    /// <summary>The people in the order in which they move.</summary>
    List<ActorInGameOrder> GetHumanActorsOrder();

    /// <summary>When the time for the present move is over.</summary>
    long GetLastDoneMoveTimestamp();

    /// <summary>The last save that the room keeps; an empty text if there is none.</summary>
    string GetRemoteSave();

    /// <summary>What is voted on now, if anything is.</summary>
    DecisionData_core? GetCurrentDecisionData();

    void RequestSendVoteForDecisionOfId(int decisionId, DecisionVote_core? decisionVote);

    /// <summary>By the id of the player in the game.</summary>
    Dictionary<int, IPlayerLeaderboardScoringChange_core> GetLatestScoringChanges(GameResultCreationReason reason);

    bool HasAnyUnseenGameResults();
    List<IGameResult_core> GetUnseenGameResults();
    IGameResult_core? GetGameResultOfId(int gameResultId);

    /// <summary>Tells the room that the player has seen it.</summary>
    bool RequestSendAcknowledgmentForGameResult(int gameResultId);
}
