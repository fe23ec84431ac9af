/*
 * Declares the signatures for a created ticket and a started acceptance timer, whose decision data
 * may be null.
 */
namespace Movra.Online.Events.Matchmaking;

public delegate void OnMatchmakingTicketCreatedEventHandler_core(IMatchmakingTicketHook_core matchmakingTicketHook);
public delegate void OnMMTimerToAcceptStartedEvent_core(
    long endvoteTimestamp, DecisionInRoomDefinitionCustomData_core? decisionCustomData);
