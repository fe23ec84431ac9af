using Movra.Online.Data.Matchmaking;

namespace Movra.Online;

public enum MatchmakingTicketStatus_core { Invalid = 0, Active = 1, Cancelled = 2 }

/// <summary>A wish for opponents that waits at the server.</summary>
public interface IMatchmakingTicketHook_core
{
    MatchmakingTicketStatus_core TicketStatus { get; }
    string TicketId { get; }
    void SetQueryData(MatchmakingQueryData_core queryData);
    void CancelTicket();
}
