/*
 * Declares the signatures for votes on a decision and for the scoring changes of a game result.
 */
namespace Movra.Online.Events.Room;

public delegate void OnSuccesfullyVotedForDecisionOfIDEvent_core(int decisionID, DecisionVote_core decisionVote);
/// <summary>
/// Also tells who voted, by user id and actor id, which the delegate above leaves out.
/// </summary>
public delegate void OnPlayerVotedForDecisionEvent(string userId, int decisionID, DecisionVote_core decisionVote, int actorId);
public delegate void OnMMVotingForMatchEndedEvent_core(bool matchAcceptedByAllPlayers);
public delegate void OnPlayersLeaderboardScoringChangesReceivedEventHandler_core(
    Dictionary<int, IPlayerLeaderboardScoringChange_core> playersScoringChanges, int gameResultId);
