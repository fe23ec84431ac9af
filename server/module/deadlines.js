// Everything in a room that happens by the clock.

// Each deadline is a time and what happens then.
function deadlines(room) {
  var data = room.data;
  var all = [];
  var decision = openDecision(room);
  if (decision) {
    all.push({ at: decision.endVoteTimestamp, then: function () { endVoting(room, decision); } });
  }
  if (data.createdBy === CREATED_BY.MATCHMAKER && !isStarted(room) && missingPlayers(room).length > 0) {
    all.push({ at: data.created + MATCHED_PLAYERS_MAY_TAKE, then: function () { giveUpMatch(room); } });
  }
  if (isRunning(room) && data.moveLimit > 0) {
    if (!data.warned) {
      all.push({ at: data.moveLimit - data.label.timeLimit / 5, then: function () { warnOfTimeLimit(room); } });
    }
    var patience = waitsForMaster(room) ? MASTER_MAY_BE_SILENT : 0;
    all.push({ at: data.moveLimit + patience, then: function () { endTimeLimit(room); } });
  }
  if (!isStarted(room) && data.ownerAwaySince > 0 && Object.keys(data.presences).length > 0) {
    all.push({ at: data.ownerAwaySince + OWNER_MAY_BE_AWAY, then: function () { handOverOwner(room); } });
  }
  return all;
}

function checkDeadlines(room, now) {
  deadlines(room).forEach(function (deadline) {
    if (deadline.at <= now) {
      deadline.then();
    }
  });
}

function nextDeadline(room) {
  var times = deadlines(room).map(function (deadline) { return deadline.at; });
  if (room.data.emptySince > 0) {
    times.push(closesAt(room), sleepsAt(room));
  }
  return Math.floor(Math.min.apply(null, times.concat(Date.now() + DAY)));
}

function warnOfTimeLimit(room) {
  var slow = currentActors(room);
  room.data.warned = true;
  send(room, OP.TIME_LIMIT_WARNING, {
    actorIds: slow.map(function (actor) { return actor.actorId; }), moveLimitTimestamp: room.data.moveLimit
  });
  tell(room, NOTE.TIME_ALMOST_OVER, slow.map(function (actor) { return actor.userId; }));
}

// Somebody has moved in time, but it is still his turn until the master client says otherwise.
function waitsForMaster(room) {
  return currentActors(room).some(function (actor) { return hasMoved(room, actor); });
}

function hasMoved(room, actor) {
  return room.data.movesSinceSave.some(function (move) { return move.actorId === actor.actorId; });
}

// Where nobody is left to say otherwise, whoever has moved in time keeps the seat until somebody comes.
function endTimeLimit(room) {
  var slow = currentActors(room).filter(function (actor) { return room.data.master !== "" || !hasMoved(room, actor); });
  if (slow.length === 0) {
    restartTimeLimit(room);
    return;
  }
  tell(room, NOTE.TIME_OVER, slow.map(function (actor) { return actor.userId; }));
  kick(room, slow.map(function (actor) { return actor.actorId; }), KICKED_FOR.TIME_LIMIT);
}

// A room without anybody in it waits for its players to come back: before the game as long as a move may take. Nobody has to
// be waited for once all have given up their seats.
function closesAt(room) {
  var data = room.data;
  if (data.createdBy === CREATED_BY.MATCHMAKER && !isStarted(room)) {
    return data.emptySince + MATCHED_PLAYERS_MAY_TAKE;
  }
  if (data.label.lobbyState === LOBBY.ENDED) { // somebody's connection may have broken with the last move
    return data.listedFor.length === 0 ? data.emptySince + END_IS_KNOWN_AFTER : data.ended + ENDED_GAME_STAYS;
  }
  if (isRunning(room)) {
    return data.emptySince + IDLE_GAME_STAYS;
  }
  if (humans(room).length > 0) {
    return data.emptySince + Math.max(EMPTY_ROOM_STAYS, data.label.timeLimit);
  }
  return data.emptySince + (data.nextActorId === 0 ? EMPTY_ROOM_STAYS : 0);
}

function isOver(room, now) {
  return room.data.emptySince > 0 && now >= closesAt(room);
}

// A running match takes two megabytes. A game that waits for nothing but its players is only kept in the storage; one
// with a time limit has to watch the clock.
function sleepsAt(room) {
  var waits = isStarted(room) && room.data.emptySince > 0 && room.data.moveLimit === 0;
  return waits ? room.state.wokenAt + GAME_FALLS_ASLEEP : Infinity;
}
