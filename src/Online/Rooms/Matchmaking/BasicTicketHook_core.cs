/*
 * Stands for one matchmaking ticket: it starts as Active, CancelTicket turns it to Cancelled for
 * good, and SetQueryData replaces only the query held here, without telling the server.
 */
using Movra.Online.Data.Matchmaking;

namespace Movra.Online.Nakama.V1;

public class BasicTicketHook_core(string ticketId, MatchmakingQueryData_core matchmakingQueryData) : IMatchmakingTicketHook_core
{
    public MatchmakingTicketStatus_core TicketStatus { get; private set; } = MatchmakingTicketStatus_core.Active;
    public string TicketId => ticketId;
    public MatchmakingQueryData_core QueryData { get; private set; } = matchmakingQueryData;

    public void SetQueryData(MatchmakingQueryData_core queryData) => QueryData = queryData;
    public void CancelTicket() => TicketStatus = MatchmakingTicketStatus_core.Cancelled;
}
