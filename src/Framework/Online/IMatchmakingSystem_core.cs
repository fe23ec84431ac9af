using Movra.Online.Data.Matchmaking;
using Movra.Online.Events.Matchmaking;

namespace Movra.Online;

/// <summary>Finds opponents for a player who doesn't look for a room.</summary>
public interface IMatchmakingSystem_core
{
    event OnMatchmakingTicketCreatedEventHandler_core? OnMatchmakingTicketCreated;

    bool RequestCreateMatchmakingTicket(MatchmakingQueryData_core? queryData);
    bool RequestCancelMatchmakingTicket(IMatchmakingTicketHook_core? matchmakingTicketHook);
    bool RequestCancelAllMatchmakingTickets();
    bool RequestLeaveCurrentMatchmakingRoom();
}
