/*
 * Sends a matchmaking query to the server, keeps a hook for the ticket it gets, and joins the room
 * that a match names. A ticket passes from createTicket to onMatched and enter, then to takeSeat
 * once the room system reports the silent join. _matched links these steps and lets enterAgain
 * repeat the join after a reconnect. The public requests check their conditions and return at
 * once, while async void methods make the server calls and log what fails.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online.Data.Actors;
using Movra.Online.Data.Matchmaking;
using Movra.Online.Events.Matchmaking;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama.V1.Matchmaking;

/// <summary>Files the wish for opponents, and takes the player into the room that the server opens for them.</summary>
public class MatchmakingSystem_core : OnlineSystem_core, IMatchmakingInternalSystem_core
{
    /// <summary>
    /// By ticket id. Entries come from createTicket and go through forget, which also marks the
    /// hook as cancelled.
    /// </summary>
    readonly Dictionary<string, IMatchmakingTicketHook_core> cachedMatchmakingTicketHooksDict = [];

    /// <summary>Where the player is expected, until they are there or in another room.</summary>
    IMatchmakerMatched? _matched;

    ISystemsProvider_core? systemsProvider;
    IActorDataProvider_core? actorDataProvider;

    public event OnMatchmakingTicketCreatedEventHandler_core? OnMatchmakingTicketCreated;

    /// <param name="roomSystem">Tells when the player is in the room.</param>
    public void initSystems(
        ISystemsProvider_core systemsProvider, IRoomInternalSystem_core roomSystem, IActorDataProvider_core? actorDataProvider)
    {
        this.systemsProvider = systemsProvider;
        this.actorDataProvider = actorDataProvider;
        // Call this once, as a second call would subscribe the handlers again. The provider must
        // have its authorization system by now.
        roomSystem.OnSilentJoinedToMMRoom += takeSeat;
        roomSystem.OnJoinedToRoom += _ => _matched = null;
        systemsProvider.AuthorizationSystem!.OnEstablishConnection += enterAgain;
    }

    public bool RequestCreateMatchmakingTicket(MatchmakingQueryData_core? queryData)
    {
        // A null query fails here too. True means only that the request is on its way: the ticket
        // comes with OnMatchmakingTicketCreated, a failure just with a line in the log.
        if (queryData?.IsValid() != true || !isConnected())
            return false;
        createTicket(queryData);
        return true;
    }

    public bool RequestCancelMatchmakingTicket(IMatchmakingTicketHook_core? matchmakingTicketHook)
    {
        if (matchmakingTicketHook == null)
            return false;
        cancelTicket(matchmakingTicketHook);
        return true;
    }

    public bool RequestCancelAllMatchmakingTickets()
    {
        // Copied first, since cancelling removes entries: with two tickets the count stays 2 and
        // the answer is true, with none it is false.
        var waiting = cachedMatchmakingTicketHooksDict.Values.ToList();
        waiting.ForEach(cancelTicket);
        return waiting.Count > 0;
    }

    public bool RequestLeaveCurrentMatchmakingRoom()
    {
        // A room of another creation type is left alone, and the answer is true even then.
        if (systemsProvider is { LobbySystem: { IsInRoom: true } lobby, RoomSystem: { } room }
            && room.GetRoomCreationType() == RoomCreationType.Automatchmaking)
            lobby.LeaveRoom(lobby.CurrentRoomID);
        return true;
    }

    public void RequestStartMMTimer(long timeToVoteInMs, DecisionInRoomDefinitionCustomData_core decisionCustomData)
    {
        if (timeToVoteInMs > 0 && systemsProvider?.LobbySystem is { IsInRoom: true } lobby && isConnected())
            startTimer(lobby.CurrentRoomID, new()
            {
                timeForVote = timeToVoteInMs, customData = decisionCustomData, noVoteEffect = DecisionNoVoteEffect.KickNoVoteActors,
                decisionEndMaker = DecisionEndMaker.MasterClient, allowedToVote = DecisionVoters.AllActors,
                changeVotePermit = DecisionChangeVotePermit.Never,
            });
    }

    protected override void onSocketInjected()
    {
        socket!.ReceivedMatchmakerMatched += onMatched;
        // The server forgets the wishes of who is gone.
        socket.Closed += _ => cachedMatchmakingTicketHooksDict.Keys.ToList().ForEach(forget);
    }

    async void createTicket(MatchmakingQueryData_core queryData)
    {
        string ticket;
        try
        {
            ticket = (await socket!.AddMatchmakerAsync(
                queryData.ToQuery(), queryData.MinPlayers, queryData.MaxPlayers, queryData.ToStringProperties(),
                queryData.ToNumericProperties())).Ticket;
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"Error occurred while trying to create matchmaking ticket. Exception message: {error.Message}");
            return;
        }
        // Stored before the event, so that a listener that cancels all tickets finds this one too.
        var hook = cachedMatchmakingTicketHooksDict[ticket] = new BasicTicketHook_core(ticket, queryData);
        OnMatchmakingTicketCreated?.Invoke(hook);
    }

    async void cancelTicket(IMatchmakingTicketHook_core hook)
    {
        if (!isConnected())
            return;
        try
        {
            await socket!.RemoveMatchmakerAsync(hook.TicketId);
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"Error occurred while trying to cancel matchmaking ticket. Exception message: {error.Message}");
        }
        // Runs after a failed call as well. The hook is cancelled again below because forget
        // reaches only a stored one, and a closed socket may have emptied the dictionary.
        forget(hook.TicketId);
        hook.CancelTicket();
    }

    void forget(string ticket)
    {
        if (cachedMatchmakingTicketHooksDict.Remove(ticket, out var hook))
            hook.CancelTicket();
    }

    void onMatched(IMatchmakerMatched matched)
    {
        if (string.IsNullOrEmpty(matched.MatchId))
            return;
        // Set before the join: takeSeat compares the room with it, and enterAgain needs it if the
        // connection breaks meanwhile.
        _matched = matched;
        enter(matched);
    }

    void enter(IMatchmakerMatched matched) =>
        systemsProvider?.LobbySystem?.JoinToRoom(matched.MatchId, null, RoomCreationType.Automatchmaking);

    /// <summary>The connection can break just when the others are found. They wait for a while.</summary>
    void enterAgain()
    {
        // Another user may have signed in since, and the match was made for the earlier one.
        if (_matched is { } matched && systemsProvider is { LobbySystem.IsInRoom: false, AuthorizationSystem: { } authorization }
            && matched.Self.Presence.UserId == authorization.UserID)
            enter(matched);
        // One try for each match. takeSeat can still seat the player, as it needs _matched only to
        // drop the ticket.
        _matched = null;
    }

    /// <summary>After a short loss of the connection the seat may still be there.</summary>
    void takeSeat(string roomId)
    {
        if (_matched?.MatchId == roomId)
            forget(_matched.Ticket);
        _matched = null;
        // An actor for the local player means that the seat is taken already, so no second one is
        // asked for.
        if (systemsProvider is not { RoomSystem: { } room } || room.ActorsSystem?.GetLocalPlayerActorData() != null)
            return;
        room.JoinGame(
            systemsProvider.AccountManagementSystem?.GetLocalDisplayName(),
            actorDataProvider?.GetRandomActorCustomData(PlayerType.Human) ?? new ActorCustomData_Core());
    }

    async void startTimer(string roomId, DecisionInRoomDefinition_core definition)
    {
        try
        {
            await socket!.SendToRoomAsync(
                roomId, RoomOpCode.START_DECISION_PROCESS_WITH_TIMELIMIT, new StartDecisionProcessOpData { decisionDefinition = definition });
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"The vote on the match could not be started: {error.Message}");
        }
    }
}
