// A running game: moves, saves, whose turn it is, its end, and players who do not finish it.

function isSave(text) {
  return isText(text, MAX_SAVE_LENGTH);
}

function onStartGame(room, userId, request) {
  var ids = isObject(request.actorsInGameId) ? request.actorsInGameId : {};
  var actors = values(room.data.actors);
  if (isStarted(room) || !(isMaster(room, userId) || isOwner(room, userId))) {
    return "Not allowed.";
  }
  if (humans(room).length === 0 || !isSave(request.save) || !actors.every(function (actor) { return isCount(ids[actor.actorId]); })) {
    return "Invalid input parameters.";
  }
  // Somebody has left just before, and the game would wait for them.
  if (Object.keys(ids).length > actors.length) {
    return "Not allowed.";
  }
  actors.forEach(function (actor) { actor.actorInGameID = ids[actor.actorId]; });
  room.state.save = request.save;
  room.data.label.lobbyState = LOBBY.STARTED;
  room.data.invitations.forEach(function (invitation) {
    if (invitation.currentInvitationStatus === INVITATION.SENT) {
      invitation.currentInvitationStatus = INVITATION.EXPIRED;
    }
  });
  room.changed = true;
  sendSave(room, null); // a client starts once it holds the save; the sender may have made another one since
  send(room, OP.START_GAME, { actorsInGameId: ids });
  tell(room, NOTE.GAME_STARTED, humans(room).map(function (actor) { return actor.userId; }));
}

// Whose turn it is only the clients know: the order that the room holds is behind by the time of a message. So they are
// told for whom the sender may move: for his own seat, and as master client also for the computer players.
//
// A client names its stay in the room. Whoever left and came back then knows which moves are his from before, and gets
// even one that the room reads only now.
function onMove(room, userId, request) {
  var actor = actorOf(room, userId);
  if (!isRunning(room) || !(actor || isMaster(room, userId))) {
    return "Not allowed.";
  }
  if (!isText(request.move, MAX_MOVE_LENGTH)) {
    return "Invalid input parameters.";
  }
  if (room.data.movesSinceSave.length >= MAX_UNSAVED_MOVES) {
    return "The master client does not save.";
  }
  var message = {
    move: request.move, moveId: room.data.nextMoveId++, actorId: actor ? actor.actorId : -1,
    byMasterClient: leadsGame(room, userId), stay: isText(request.stay, MAX_TEXT) ? request.stay : ""
  };
  room.data.movesSinceSave.push(message);
  room.changed = true; // the master client may never save it, and the server may stop before
  send(room, OP.MOVE_INFO, message, message.stay ? null : others(room, userId));
}

// Others may have moved while the save was on its way. It holds the master client's own moves of this stay and those that
// he had received until then; the rest is kept for who comes later.
function onSave(room, userId, request) {
  if (!leadsGame(room, userId) || !isRunning(room)) {
    return "Not allowed.";
  }
  if (!isSave(request.save)) {
    return "Invalid input parameters.";
  }
  room.state.save = request.save;
  room.data.movesSinceSave = room.data.movesSinceSave.filter(function (move) {
    return move.stay !== request.stay && move.moveId > request.lastMoveId;
  });
  room.changed = true;
  send(room, OP.SAVE_GAME, {}, others(room, userId));
}

function onOrder(room, userId, request) {
  if (!isMaster(room, userId) || !isRunning(room)) {
    return "Not allowed.";
  }
  var order = Array.isArray(request.humanActorsOrder) ? request.humanActorsOrder : [];
  room.data.order = order
    .filter(function (entry) { return isObject(entry) && knownActor(room, entry.actorId) && isCount(entry.order); })
    .map(function (entry) { return { actorId: entry.actorId, order: entry.order }; });
  if (request.updateTimeLimitTimestamp === true) {
    restartTimeLimit(room);
    tell(room, NOTE.TURN, currentActors(room).map(function (actor) { return actor.userId; }));
  }
  room.changed = true;
  sendOrder(room);
}

function sendOrder(room) {
  send(room, OP.UPDATE_ACTORS_IN_GAME_ORDER, { humanActorsOrder: room.data.order, moveLimitTimestamp: room.data.moveLimit });
}

function restartTimeLimit(room) {
  var limit = room.data.label.timeLimit;
  room.data.moveLimit = limit > 0 ? Date.now() + limit : 0;
  room.data.warned = false;
}

// The master client answers a list of new AI players with the list of all of them. It is not passed on: the others
// would answer it in turn.
function onAIList(room, userId, request) {
  if (!isMaster(room, userId) || !isRunning(room) || !Array.isArray(request.actorIds)) {
    return "Not allowed.";
  }
  room.data.toBecomeAI = room.data.toBecomeAI.filter(function (id) { return request.actorIds.indexOf(id) < 0; });
}

function onEndGame(room, userId, request) {
  var counts = room.data.label.roomType === ROOM_TYPE.RANKED && !room.data.isCopy;
  if (!isMaster(room, userId) || !isStarted(room) || (counts && !actorOf(room, userId))) {
    return "Not allowed.";
  }
  if (!isRunning(room)) {
    return ""; // two checks of the client can notice the same end
  }
  var places = {};
  (Array.isArray(request.endGameActorPlaces) ? request.endGameActorPlaces : []).forEach(function (entry) {
    if (isObject(entry) && isCount(entry.place)) {
      places[entry.actorId] = entry.place;
    }
  });
  endGame(room);
  establishResult(room, RESULT_OF.GAME_ENDED, humans(room), places);
  tell(room, NOTE.GAME_ENDED, humans(room).map(function (actor) { return actor.userId; }));
  var gone = justLeft(room.data).map(function (entry) { return entry.userId; }).filter(function (id) { return !isPresent(room, id); });
  if (gone.length > 0) {
    removeFromList(room, gone);
  }
}

function endGame(room) {
  room.data.label.lobbyState = LOBBY.ENDED;
  room.data.ended = Date.now();
  room.data.moveLimit = 0;
  room.changed = true;
  send(room, OP.END_GAME, { roomEndGameTimestamp: room.data.ended });
}

function onStatistics(room, userId, request) {
  if (!isMaster(room, userId) || !isObject(request.actorsStatistics)) {
    return "Not allowed.";
  }
  var counted = humans(room).filter(function (actor) { return request.actorsStatistics[actor.actorId]; });
  writeForPlayers(room.nk, counted.map(function (actor) {
    var sums = copy(readOne(room.nk, "UserData", "OnlineStatistics", actor.userId) || {});
    return stored("UserData", "OnlineStatistics", actor.userId, addStatistics(sums, request.actorsStatistics[actor.actorId]), 1);
  }));
}

function onAbandon(room, userId) {
  return abandon(room, userId) ? "" : "Not allowed.";
}

function abandon(room, userId) {
  var actor = actorOf(room, userId);
  if (!actor) {
    return false;
  }
  send(room, OP.ABANDON_GAME, { actorId: actor.actorId, userId: userId });
  if (isRunning(room)) {
    establishResult(room, RESULT_OF.ACTOR_ABANDONED, [actor], {});
    replaceByAI(room, [actor], ACTOR.LEFT_FOR_GOOD);
  } else if (!isStarted(room)) {
    removeActor(room, actor.actorId);
    if (isOwner(room, userId)) {
      handOverOwner(room);
    }
  } else {
    removeFromList(room, [userId]);
  }
  return true;
}

function handOverOwner(room) {
  var heir = isPresent(room, room.data.master) && room.data.master !== room.data.owner ? room.data.master
    : Object.keys(room.data.presences).filter(function (id) { return id !== room.data.owner; })[0];
  if (heir) {
    room.data.owner = heir;
    room.data.ownerAwaySince = 0;
    send(room, OP.ROOM_OWNER_CHANGED, { roomOwner: heir });
  }
}

function kick(room, actorIds, reason) {
  var actors = actorIds.map(function (id) { return room.data.actors[id]; });
  send(room, OP.ACTOR_KICKED, { actorIds: actorIds, reason: reason });
  if (isRunning(room)) {
    establishResult(room, RESULT_OF.ACTOR_KICKED, actors, {});
    replaceByAI(room, actors, ACTOR.CONVERTED_INTO_AI);
    return;
  }
  actors.forEach(function (actor) {
    if (room.data.expected[actor.userId]) {
      room.data.expected[actor.userId].actorState = EXPECTED.KICKED;
    }
    removeActor(room, actor.actorId);
  });
}

function replaceByAI(room, actors, state) {
  var ids = actors.map(function (actor) { return actor.actorId; });
  var expected = currentActors(room);
  actors.forEach(function (actor) {
    actor.kickedUserId = actor.userId;
    actor.userId = "";
    actor.playerType = PLAYER.AI_HARD;
    actor.actorState = state;
  });
  room.data.order = room.data.order.filter(function (entry) { return ids.indexOf(entry.actorId) < 0; });
  room.data.toBecomeAI = room.data.toBecomeAI.concat(ids);
  room.changed = true;
  if (humans(room).length === 0) {
    endGame(room);
    return;
  }
  restartTimeLimit(room);
  sendOrder(room);
  send(room, OP.UPDATE_AI_ACTORS_LIST, { actorIds: room.data.toBecomeAI });
  if (room.data.master === "") { // else the master client says whose turn it is now
    var next = currentActors(room).filter(function (actor) { return expected.indexOf(actor) < 0; });
    tell(room, NOTE.TURN, next.map(function (actor) { return actor.userId; }));
  }
}

// A result holds those whom it concerns. One who leaves a ranked game loses against all who play on.
function establishResult(room, reason, actors, places) {
  var playing = humans(room);
  var players = playing.map(function (actor) {
    var isConcerned = actors.indexOf(actor) >= 0;
    var place = !isConcerned ? 1 : places[actor.actorId] === undefined ? playing.length : places[actor.actorId];
    return { actorId: actor.actorId, userId: actor.userId, place: place, isConcerned: isConcerned };
  });
  room.data.dueResults = (room.data.dueResults || []).concat({ reason: reason, players: players });
  try {
    settleResults(room);
  } catch (e) { // the game goes on without the database; the result follows when the room is stored
    room.logger.error("The result of %s could not be ranked: %s", room.id, String(e));
  }
}

function settleResults(room) {
  var due = room.data.dueResults || [];
  while (due.length > 0) {
    settleResult(room, due[0]);
    due.shift();
  }
}

function settleResult(room, due) {
  var ranked = room.data.label.roomType === ROOM_TYPE.RANKED;
  if (ranked && !due.season) {
    noteStandings(room.nk, due);
  }
  var players = due.players.filter(function (player) { return player.isConcerned; });
  var results = ranked
    ? rankPlayers(room.nk, due.season, players, due.reason !== RESULT_OF.GAME_ENDED)
    : players.map(function (player) { return unrankedResult(player.place); });
  var result = {
    resultId: room.data.results.length, creationTime: Date.now(), creationReason: due.reason, actorsResults: {}, acknowledgements: {}
  };
  players.forEach(function (player, i) { result.actorsResults[player.actorId] = results[i]; });
  room.data.results.push(result);
  send(room, OP.NEW_GAME_RESULT_ESTABLISHED, { gameResultId: result.resultId, gameResult: result });
}

function unrankedResult(place) {
  return {
    place: place, rankAfterGame: 0, scoreAfterGame: 0, deltaRank: 0, deltaScore: 0,
    humanActorGameResultType: RESULT_TYPE.NOT_RANKED
  };
}

function onAcknowledgement(room, userId, request) {
  var result = isCount(request.gameResultId) ? room.data.results[request.gameResultId] : null;
  if (!result) {
    return "Invalid input parameters.";
  }
  var now = Date.now();
  result.acknowledgements[userId] = now;
  send(room, OP.GAME_RESULT_ACKNOWLEDGMENT, { gameResultId: result.resultId, userId: userId, ackTimestamp: now });
}
