/*
 * Leads matched players from their seats to the start of the game. When a seat is taken, the
 * master client asks for a vote; the server's start message shows the timer, and votes or the end
 * of the decision lead to CheckIfShouldProceedFurtherAfterVoting. Once all approve, the master
 * client sends the agreed custom data, and its return as a public data update makes it start the
 * game. Messages not about the vote go on to the base class.
 */
using Movra.Logic;
using Movra.Online.Data.Matchmaking;
using Movra.Online.Events;
using Movra.Online.Events.Matchmaking;
using Movra.Online.Events.Room;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama;

/// <summary>For matched players, until their game starts: all must agree to play.</summary>
public class MatchmakingMatchStateOperator_core(
    OperatedSystems systems, IMatchmakingInternalSystem_core matchmakingSystem, IMatchmakingQueryDataInterpreter_core interpreter)
    : MatchStateOperator_core(systems)
{
    public event OnMMTimerToAcceptStartedEvent_core? OnMMTimerToAcceptStarted;
    public event OnPlayerVotedForDecisionEvent? OnPlayerVotedForDecision;
    public event OnMMVotingForMatchEndedEvent_core? OnMMVotingForMatchEnded;
    public event SimpleOnlineEvent_core? OnPlayerLeftMMRoom;

    public override void ProcessReceivedMatchState(long code, string text)
    {
        switch ((RoomOpCode)code)
        {
            case RoomOpCode.START_DECISION_PROCESS_WITH_TIMELIMIT:
                onStartDecisionProcessWithTimelimit(text);
                break;
            case RoomOpCode.VOTE_ON_DECISION:
                onVoteOnDecision(text);
                break;
            case RoomOpCode.END_DECISION_PROCESS_WITH_TIMELIMIT when read<EndDecisionProcessOpData>(text) is { } end:
                endDecision(end.decisionId, DecisionState.DecisionProcessEnded);
                break;
            case RoomOpCode.DECISION_TIME_RUN_OUT when read<DecisionTimeHasRunOutOpData>(text) is { } end:
                endDecision(end.decisionId, DecisionState.TimeForDecisionHasRunOut);
                break;
            // Catches the two codes when their text couldn't be read, so they don't reach the base
            // class and get logged as unknown.
            case RoomOpCode.END_DECISION_PROCESS_WITH_TIMELIMIT or RoomOpCode.DECISION_TIME_RUN_OUT:
                break;
            default:
                base.ProcessReceivedMatchState(code, text);
                break;
        }
    }

    /// <summary>Whoever comes back has missed something, and the others may wait for just that.</summary>
    protected override void updateRoomStateFromResponse(string text)
    {
        // Comes first, as the checks below need the state that was just received.
        base.updateRoomStateFromResponse(text);
        if (room.IsGameStartedInRoomProps())
            return;
        // Three cases: with no decision yet the master client asks for one; with one still open
        // and no vote from this user the timer is shown; otherwise the votes are judged as they
        // stand.
        if (state.decisions.Current is not { } decision)
            askForVote();
        else if (decision.decisionState == DecisionState.AwaitingUsersVotes && !decision.votes.Keys.Any(isLocal))
            OnMMTimerToAcceptStarted?.Invoke(decision.endVoteTimestamp, decision.decisionDefinition?.customData);
        else
            CheckIfShouldProceedFurtherAfterVoting();
    }

    protected override void onJoinedGame(string text)
    {
        if (takeSeat(text))
            askForVote();
    }

    /// <summary>The server begins it when the last of the matched players sits.</summary>
    void askForVote()
    {
        // Every client sees the seat taken, but one request is enough, so the master client makes
        // it. Without any readable wishes there is nothing to vote on.
        if (!room.IsLocalPlayerMasterClient() || readWishes() is not { Count: > 0 } wishes)
            return;
        if (interpreter.GetDecisionCustomData(wishes) is { } customData)
            matchmakingSystem.RequestStartMMTimer(ServerConsts.TimeToAcceptMatchmakingMatchInMs, customData);
        else
            DebugLogger_core.LogError("DecisionCustomData was null!");
    }

    protected override void onActorKicked(string text)
    {
        if (read<ActorKickedOpData_Response>(text) is not { } kick)
            return;
        // Just seats of expected players are given up here. The Kicked mark outlives the seat and
        // makes later checks refuse the match.
        foreach (var actorId in kick.actorIds ?? [])
            if (actors.GetValueOrDefault(actorId)?.userId is { } userId && state.expectedActors.TryGetValue(userId, out var expected))
            {
                expected.actorState = ExpectedActorState.Kicked;
                actors.Remove(actorId);
            }
        if (kick.reason == ActorKickReason.LeftRoomAsExpectedBeforeGameStarted)
            OnPlayerLeftMMRoom?.Invoke();
    }

    void onStartDecisionProcessWithTimelimit(string text)
    {
        if (read<StartDecisionProcessOpData_Response>(text)?.decision is not { } decision)
            return;
        // A decision already known is kept together with its votes; the timer is still announced
        // with the data of this message.
        state.decisions.decisions.TryAdd(decision.decisionId, decision);
        state.decisions.nextDecisionId = decision.decisionId;
        OnMMTimerToAcceptStarted?.Invoke(decision.endVoteTimestamp, decision.decisionDefinition?.customData);
    }

    void onVoteOnDecision(string text)
    {
        if (read<VoteOnDecisionOpData_Response>(text) is not { userId: { } userId, vote: { } vote } cast
            || !state.decisions.decisions.TryGetValue(cast.decisionId, out var decision))
            return;
        // A second vote by the same user counts if the decision permits changes at any time;
        // otherwise it is dropped without an event.
        var mayChange = decision.decisionDefinition?.changeVotePermit == DecisionChangeVotePermit.Always;
        if (decision.votes.ContainsKey(userId) && !mayChange)
            return;
        decision.votes[userId] = vote;
        OnPlayerVotedForDecision?.Invoke(userId, cast.decisionId, vote, cast.actorId);
        CheckIfShouldProceedFurtherAfterVoting();
    }

    void endDecision(int decisionId, DecisionState end)
    {
        if (!state.decisions.decisions.TryGetValue(decisionId, out var decision))
            return;
        // Must be set before the check, which reads the end from the state.
        decision.decisionState = end;
        CheckIfShouldProceedFurtherAfterVoting();
    }

    void CheckIfShouldProceedFurtherAfterVoting()
    {
        // A decision that has ended counts as refused here, even if all approved; isAccepted then
        // settles it, since that is the value the event carries.
        var isRefused = CheckIfAnyExpectedPlayerGotKicked()
            || state.decisions.Current?.decisionState is DecisionState.TimeForDecisionHasRunOut or DecisionState.DecisionProcessEnded;
        // With three expected players, two approvals make neither flag true and the vote goes on.
        // If the third refuses, it still goes on, until the decision ends or its time runs out.
        var isAccepted = !CheckIfAnyExpectedPlayerGotKicked() && CheckIfAllPlayersAgreedOnMatchVoting();
        if (!isRefused && !isAccepted)
            return;
        OnMMVotingForMatchEnded?.Invoke(isAccepted);
        if (isAccepted && room.IsLocalPlayerMasterClient())
            setupRoomDataForMatchmaking();
    }

    bool CheckIfAnyExpectedPlayerGotKicked() =>
        state.expectedActors.Values.Any(player => player.actorState == ExpectedActorState.Kicked);

    /// <summary>
    /// Needs as many votes as expected players. The check for more than zero matters because All is
    /// true for an empty list, so with nobody expected and no votes the match would count as
    /// agreed.
    /// </summary>
    bool CheckIfAllPlayersAgreedOnMatchVoting() =>
        state.decisions.Current is { votes: { Count: > 0 } votes } && votes.Count == state.expectedActors.Count
        && votes.Values.All(vote => vote.voteType == DecisionVoteType.Approve);

    void setupRoomDataForMatchmaking()
    {
        // If the wishes give no custom data, nothing is sent, and the start that hangs on that
        // update doesn't follow from here.
        if (readWishes() is { Count: > 0 } wishes
            && interpreter.DecideCustomDataFromExpectedPlayersQueries(wishes, state.label.customData) is { } customData)
            room.UpdateRoomPublicCustomData(customData);
    }

    /// <summary>The game starts with the data on which the wishes of all have agreed.</summary>
    protected override void onCustomPublicRoomDataUpdated(string text)
    {
        // The label must hold the agreed data before the game starts. Updates that arrive before
        // all have approved change the label and no more.
        base.onCustomPublicRoomDataUpdated(text);
        if (room.IsLocalPlayerMasterClient() && CheckIfAllPlayersAgreedOnMatchVoting())
            systems.Gameplay.StartGame();
    }

    /// <summary>
    /// Players without properties, or whose properties the interpreter can't turn into a query, are
    /// left out, so the list may be shorter than the number expected.
    /// </summary>
    List<MatchmakingQueryData_core> readWishes() =>
        [.. state.expectedActors.Values.Select(player => player.matchMakerPreferenceProperties).OfType<Dictionary<string, string>>()
            .Select(interpreter.GetMatchmakingQueryDataFromProperties).OfType<MatchmakingQueryData_core>()];
}
