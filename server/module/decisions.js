// Matched players vote on whether the game begins.

function openDecision(room) {
  var decision = room.data.decisions.decisions[room.data.decisions.nextDecisionId];
  return decision && decision.decisionState === DECISION.AWAITING_VOTES ? decision : null;
}

// The master client asks for the vote at every seat taken; it begins when the last of the matched players sits.
function onStartDecision(room, userId, request) {
  var expected = Object.keys(room.data.expected);
  var definition = request.decisionDefinition;
  if (!isMaster(room, userId) || isStarted(room) || !isObject(definition) || !isCount(definition.timeForVote)) {
    return "Not allowed.";
  }
  if (openDecision(room) || !expected.every(function (id) { return actorOf(room, id); })) {
    return "";
  }
  var id = Object.keys(room.data.decisions.decisions).length;
  var decision = {
    decisionId: id, decisionState: DECISION.AWAITING_VOTES, decisionDefinition: definition, votes: {},
    endVoteTimestamp: Date.now() + Math.min(definition.timeForVote, DAY)
  };
  room.data.decisions.nextDecisionId = id;
  room.data.decisions.decisions[id] = decision;
  send(room, OP.START_DECISION_PROCESS_WITH_TIMELIMIT, { decision: decision });
}

function onVote(room, userId, request) {
  var decision = openDecision(room);
  var actor = actorOf(room, userId);
  var vote = request.vote;
  if (!decision || decision.decisionId !== request.decisionId || !actor || !isObject(vote)) {
    return "Not allowed.";
  }
  if (decision.votes[userId] && decision.decisionDefinition.changeVotePermit !== 1) {
    return "Already voted.";
  }
  decision.votes[userId] = vote;
  send(room, OP.VOTE_ON_DECISION, { decisionId: decision.decisionId, vote: vote, userId: userId, actorId: actor.actorId });
  // When all approve, the clients see it from the votes and start. A closing message would make them start twice.
  if (vote.voteType !== VOTE.APPROVE) {
    decision.decisionState = DECISION.ENDED;
    send(room, OP.END_DECISION_PROCESS_WITH_TIMELIMIT, { decisionId: decision.decisionId, customData: null });
  } else if (Object.keys(decision.votes).length === Object.keys(room.data.expected).length) {
    decision.decisionState = DECISION.ENDED;
  }
}

function missingPlayers(room) {
  return values(room.data.expected).filter(function (player) {
    return player.actorState !== EXPECTED.KICKED && !actorOf(room, player.userId);
  });
}

// One who never came has no seat to lose; the reason alone tells the others to go.
function giveUpMatch(room) {
  missingPlayers(room).forEach(function (player) { player.actorState = EXPECTED.KICKED; });
  send(room, OP.ACTOR_KICKED, { actorIds: [], reason: KICKED_FOR.LEFT_BEFORE_START });
}

function endVoting(room, decision) {
  var silent = humans(room).filter(function (actor) { return !decision.votes[actor.userId]; });
  decision.decisionState = DECISION.TIME_RAN_OUT;
  if (decision.decisionDefinition.noVoteEffect === 2 && silent.length > 0) {
    kick(room, silent.map(function (actor) { return actor.actorId; }), KICKED_FOR.NO_VOTE);
  }
  send(room, OP.DECISION_TIME_RUN_OUT, { decisionId: decision.decisionId });
}
