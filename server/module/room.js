// A room: its data, who comes and goes, and its messages.
//
// The data is kept as JSON text, not as objects: the server copies a match's state between calls and loses the order
// of keys on the way, and the clients need "$type" to stay the first key of an object.

function newLabel(name, seats, timeLimit, type) {
  return {
    lobbyState: LOBBY.OPEN, name: name, league: 0, passwordProtected: false, maxPlayers: seats, actorsCount: 0,
    timeLimit: timeLimit, spectatorsAllowed: false, customData: null, roomType: type
  };
}

function newRoom(label, createdBy, owner) {
  var now = Date.now();
  return {
    // what the clients know
    label: label, createdBy: createdBy, owner: owner, master: "", customData: null, presences: {}, nextActorId: 0, actors: {},
    order: [], moveLimit: 0, invitations: [], chat: [], expected: {}, decisions: { nextDecisionId: 0, decisions: {} }, results: [],
    // what only the room knows
    password: "", formerMaster: "", uniques: {}, nextMoveId: 0, movesSinceSave: [], toBecomeAI: [], dueResults: [], warned: false,
    created: now, emptySince: now, ownerAwaySince: 0, ended: 0, justLeft: [],
    // what the storage holds of it
    listedFor: [], invitedIds: [], isStored: false, formerIds: [], isDouble: false, isUnpublished: false
  };
}

// A room is listed once somebody has sat down in it. Until then nobody may know of it: the answer to its owner can come too late.
function listedLabel(data) {
  var label = copy(data.label);
  var isKnown = data.nextActorId > 0 && !data.isDouble;
  label.listed = label.lobbyState === LOBBY.OPEN && data.createdBy === CREATED_BY.USER && isKnown ? 1 : 0;
  return JSON.stringify(label);
}

function isStarted(room) {
  return room.data.label.lobbyState >= LOBBY.STARTED;
}

function isRunning(room) {
  return room.data.label.lobbyState === LOBBY.STARTED;
}

function isPresent(room, userId) {
  return room.data.presences[userId] !== undefined;
}

function actorOf(room, userId) {
  return values(room.data.actors).filter(function (actor) { return actor.userId === userId; })[0] || null;
}

function knownActor(room, actorId) {
  return isCount(actorId) ? room.data.actors[actorId] : undefined;
}

function isHuman(actor) {
  return actor.playerType === PLAYER.HUMAN;
}

function humans(room) {
  return values(room.data.actors).filter(isHuman);
}

// Those whose move the game waits for share the lowest place in the order.
function currentActors(room) {
  var places = room.data.order.map(function (entry) { return entry.order; });
  return room.data.order
    .filter(function (entry) { return entry.order === Math.min.apply(null, places) && room.data.actors[entry.actorId]; })
    .map(function (entry) { return room.data.actors[entry.actorId]; })
    .filter(isHuman);
}

function wirePresence(presence) {
  return { userId: presence.userId, sessionId: presence.sessionId, username: presence.username };
}

function roomState(room) {
  var data = room.data;
  var presences = {};
  Object.keys(data.presences).forEach(function (id) { presences[id] = wirePresence(data.presences[id]); });
  return {
    label: data.label, save: "", customData: data.customData, presences: presences,
    actorsData: { nextActorId: data.nextActorId, actors: data.actors }, roomOwner: data.owner, masterClient: data.master,
    invitationsData: { players: data.invitations }, humanActorsOrder: data.order, moveLimitTimestamp: data.moveLimit,
    chatMessageHistory: data.chat, expectedActors: data.expected, creationType: data.createdBy, decisions: data.decisions,
    gameResults: data.results
  };
}

function roomInit(ctx, logger, nk, params) {
  var data = JSON.parse(params.room);
  var state = {
    room: params.room, save: params.save || "", label: listedLabel(data), wakeAt: 0, wokenAt: Date.now(), guesses: "[]"
  };
  return { state: state, tickRate: TICKS_PER_SECOND, label: state.label };
}

function openRoom(ctx, logger, nk, dispatcher, state) {
  var data = JSON.parse(state.room);
  return { id: ctx.matchId, logger: logger, nk: nk, dispatcher: dispatcher, state: state, data: data, changed: data.isUnpublished };
}

// Puts the room's data back into the match's state. Answering no state ends the match.
function closeRoom(room) {
  if (isRunning(room) && !actorOf(room, room.data.master) && presentPlayers(room).length > 0) {
    handOverMaster(room);
  }
  var now = Date.now();
  var stays = !isOver(room, now) && (isStarted(room) || !room.state.isEnding);
  var sleeps = stays && now >= sleepsAt(room);
  room.data.isUnpublished = false;
  if (room.changed || room.state.isEnding || sleeps || !stays) {
    try {
      publish(room, stays);
    } catch (e) { // the room lives on without the database and tries again
      room.logger.error("Room %s could not be stored: %s", room.id, String(e));
      room.data.isUnpublished = true;
    }
  }
  var waits = room.data.isUnpublished;
  room.state.room = JSON.stringify(room.data);
  room.state.wakeAt = waits ? now + 5 * SECOND : nextDeadline(room);
  return waits || (stays && !sleeps) ? { state: room.state } : null;
}

function roomJoinAttempt(ctx, logger, nk, dispatcher, tick, state, presence, metadata) {
  var room = openRoom(ctx, logger, nk, dispatcher, state);
  var data = room.data;
  var belongs = presence.userId === data.owner || values(data.actors).some(function (actor) {
    return actor.userId === presence.userId || actor.kickedUserId === presence.userId;
  });
  var invited = data.invitations.some(function (invitation) {
    return invitation.userId === presence.userId && invitation.currentInvitationStatus !== INVITATION.DECLINED;
  });
  var refusal = "";
  if (data.createdBy === CREATED_BY.MATCHMAKER && !data.expected[presence.userId]) {
    refusal = "This room is for others.";
  } else if (!isStarted(room) && values(data.expected).some(function (player) { return player.actorState === EXPECTED.KICKED; })) {
    refusal = "The others have gone."; // once one of the matched players is missing, the game never begins
  } else if (!belongs && isStarted(room) && !data.label.spectatorsAllowed) {
    refusal = "The game has already started.";
  } else if (!belongs && !invited && data.label.passwordProtected) {
    refusal = checkPassword(state, presence.userId, metadata && metadata.password || "", data.password);
  }
  return refusal ? { state: state, accept: false, rejectMessage: refusal } : { state: state, accept: true };
}

// Whoever goes on guessing has to wait, twice as long after each guess. Where many guess, nobody has more than one to spare.
// But everybody's first is heard, and who is invited needs none: nobody can keep others out by guessing.
function checkPassword(state, userId, given, password) {
  var now = Date.now();
  var guesses = JSON.parse(state.guesses).filter(function (guess) { return now < guess.at + 60 * MINUTE; });
  var own = guesses.filter(function (guess) { return guess.userId === userId; });
  var tooMany = own.length - (guesses.length < MAX_ROOM_GUESSES ? MAX_GUESSES : 1);
  if (tooMany >= 0 && now < own[own.length - 1].at + MINUTE * Math.pow(2, tooMany)) {
    return "Too many wrong passwords.";
  }
  if (given !== "" && given !== password) {
    state.guesses = JSON.stringify(guesses.concat({ userId: userId, at: now }));
  }
  return given === password ? "" : "LKey_Incorrect password";
}

function roomJoin(ctx, logger, nk, dispatcher, tick, state, presences) {
  var room = openRoom(ctx, logger, nk, dispatcher, state);
  presences.forEach(function (presence) { enter(room, presence); });
  return closeRoom(room);
}

function enter(room, presence) {
  var data = room.data;
  var userId = presence.userId;
  var former = data.presences[userId];
  // He is back before his old connection was noticed to be gone, or at another device. The one before must not play on.
  if (former && former.sessionId !== presence.sessionId) {
    send(room, OP.USER_LEFT_ROOM, { userPresence: wirePresence(former), actorId: null }, [former]);
    room.dispatcher.matchKick([former]);
  }
  data.presences[userId] = { userId: userId, sessionId: presence.sessionId, username: presence.username, node: presence.node };
  data.emptySince = 0;
  data.formerMaster = data.formerMaster === userId ? "" : data.formerMaster;
  if (userId === data.owner) {
    data.ownerAwaySince = 0;
  }
  if (data.expected[userId] && data.expected[userId].actorState === EXPECTED.EXPECTED) {
    data.expected[userId].actorState = EXPECTED.ENTERED;
  }
  if (!isPresent(room, data.master)) {
    data.master = userId;
    send(room, OP.ROOM_MASTER_CLIENT_CHANGED, { masterClient: userId }, others(room, userId));
  }
  var actor = actorOf(room, userId);
  var news = { userPresence: wirePresence(presence), actorId: actor ? actor.actorId : null };
  send(room, OP.USER_JOINED_ROOM, news, others(room, userId));

  var him = [data.presences[userId]];
  send(room, OP.GET_ROOM_STATE, { state: roomState(room) }, him);
  sendSave(room, him);
  data.movesSinceSave.forEach(function (move) { send(room, OP.MOVE_INFO, move, him); });
  if (data.toBecomeAI.length > 0) {
    send(room, OP.UPDATE_AI_ACTORS_LIST, { actorIds: data.toBecomeAI }, him);
  }
}

function roomLeave(ctx, logger, nk, dispatcher, tick, state, presences) {
  var room = openRoom(ctx, logger, nk, dispatcher, state);
  presences.forEach(function (presence) {
    var known = room.data.presences[presence.userId];
    if (known && known.sessionId === presence.sessionId) {
      leave(room, known);
    }
  });
  return closeRoom(room);
}

function leave(room, presence) {
  var data = room.data;
  delete data.presences[presence.userId];
  var actor = actorOf(room, presence.userId);
  var news = { userPresence: wirePresence(presence), actorId: actor ? actor.actorId : null };
  send(room, OP.USER_LEFT_ROOM, news, others(room, presence.userId)); // he may be back before the room hears that he left
  var left = Object.keys(data.presences);
  if (left.length === 0) {
    data.emptySince = Date.now();
    room.state.wokenAt = data.emptySince;
  }
  if (presence.userId === data.master) {
    data.formerMaster = data.master;
    handOverMaster(room);
  }
  if (presence.userId === data.owner) {
    data.ownerAwaySince = Date.now();
  }
  if (data.createdBy === CREATED_BY.MATCHMAKER && !isStarted(room) && actor) {
    kick(room, [actor.actorId], KICKED_FOR.LEFT_BEFORE_START);
  }
  data.justLeft = justLeft(data).concat({ userId: presence.userId, at: Date.now() });
  if (data.label.lobbyState === LOBBY.ENDED) {
    removeFromList(room, [presence.userId]);
  }
}

// Rooms that were stored by an earlier version don't know it.
function justLeft(data) {
  return (data.justLeft || []).filter(function (entry) { return Date.now() < entry.at + END_IS_KNOWN_AFTER; });
}

// Whoever has seen the end keeps the game in his list no longer.
function removeFromList(room, userIds) {
  var data = room.data;
  try {
    room.nk.storageDelete(entriesOf(room.id, "UserGames", userIds, []));
  } catch (e) { // it stays there until his next visit
    room.logger.error("Room %s could not be taken off a list: %s", room.id, String(e));
    return;
  }
  room.changed = true;
  data.listedFor = data.listedFor.filter(function (id) { return userIds.indexOf(id) < 0; });
}

function presentPlayers(room) {
  return Object.keys(room.data.presences).filter(function (id) { return actorOf(room, id); });
}

// The master client writes the saves, so it should be one who plays.
function handOverMaster(room) {
  room.data.master = presentPlayers(room)[0] || Object.keys(room.data.presences)[0] || "";
  if (room.data.master) {
    send(room, OP.ROOM_MASTER_CLIENT_CHANGED, { masterClient: room.data.master });
  }
}

function roomLoop(ctx, logger, nk, dispatcher, tick, state, messages) {
  if (messages.length === 0 && Date.now() < state.wakeAt) {
    return { state: state };
  }
  var room = openRoom(ctx, logger, nk, dispatcher, state);
  if (room.data.isDouble) {
    return Date.now() < state.wokenAt + 10 * SECOND ? { state: state } : null;
  }
  messages.forEach(function (message) {
    // Somebody with a seat may have left since his last words.
    if (isPresent(room, message.sender.userId) || actorOf(room, message.sender.userId)) {
      receive(room, message.sender.userId, Number(message.opCode), message.data);
    }
  });
  checkDeadlines(room, Date.now());
  return closeRoom(room);
}

function roomSignal(ctx, logger, nk, dispatcher, tick, state, text) {
  var room = openRoom(ctx, logger, nk, dispatcher, state);
  var signal = JSON.parse(text);
  if (signal.what === "tell") {
    return { state: state, data: tellState(room) };
  }
  if (signal.what === "wake") {
    room.data.isDouble = false;
    room.changed = true;
  } else if (signal.what === "abandon") {
    abandon(room, signal.userId);
  } else if (signal.what === "decline") {
    decline(room, signal.userId);
  }
  var closed = closeRoom(room);
  return closed ? { state: closed.state, data: "" } : { state: state, data: "" };
}

// A game that hasn't begun ends with the server. A running one is stored after each message of its last seconds, and goes
// on when the server is back. What was woken twice must not be stored twice.
function roomTerminate(ctx, logger, nk, dispatcher, tick, state, graceSeconds) {
  var room = openRoom(ctx, logger, nk, dispatcher, state);
  state.isEnding = true;
  return room.data.isDouble ? null : closeRoom(room);
}

// Without receivers everybody gets it.
function send(room, code, record, receivers) {
  if (!receivers || receivers.length > 0) {
    room.dispatcher.broadcastMessage(code, JSON.stringify(record), receivers || null, null, true);
  }
}

function others(room, userId) {
  return values(room.data.presences).filter(function (presence) { return presence.userId !== userId; });
}

function refuse(room, userId, code, error) {
  if (isPresent(room, userId)) {
    send(room, OP.OP_FAILURE, { roomOpCode: code, error: error }, [room.data.presences[userId]]);
  }
}

function sendSave(room, receivers) {
  var save = room.state.save;
  var parts = Math.max(1, Math.ceil(save.length / SAVE_PART_LENGTH));
  for (var i = 0; i < parts; i++) {
    var part = save.substr(i * SAVE_PART_LENGTH, SAVE_PART_LENGTH);
    send(room, OP.GET_GAME_SAVE, { save: part, partId: i, partsCount: parts }, receivers);
  }
}

// Each handler answers a text when it refuses the request, and the sender is told.
var HANDLERS = {
  1001: onStartGame, 1002: onJoinGame, 1003: onAddAI, 1004: onUpdateAI, 1005: onRemoveAI, 1006: onInvite,
  2001: onSave, 2002: onEndGame, 2003: onMove, 2004: onOrder, 2006: onAIList, 2009: onStatistics,
  3001: onAbandon, 3002: onActorProperties, 3003: onChat, 3009: onPublicData, 3012: onRoomData,
  3013: onStartDecision, 3014: onVote, 3017: onAcknowledgement
};

// Saves and moves have limits of their own. Anything else that a room keeps is sent in one message to whoever comes.
function readRecord(nk, code, bytes) {
  var text = "";
  try {
    text = bytes ? nk.binaryToString(bytes) : "";
  } catch (e) { // they are no UTF-8
    return null;
  }
  var mayBeLong = [OP.START_GAME, OP.SAVE_GAME, OP.MOVE_INFO].indexOf(code) >= 0;
  var record = text === "" ? {} : mayBeLong || text.length <= MAX_RECORD_LENGTH ? readObject(text) : null;
  return isDeeper(record, MAX_RECORD_DEPTH) ? null : record;
}

function receive(room, userId, code, bytes) {
  var handler = HANDLERS[code];
  var record = readRecord(room.nk, code, bytes);
  var refusal = !handler ? "Unknown request." : !record ? "Invalid input parameters." : "";
  if (!refusal) {
    try {
      refusal = handler(room, userId, record);
    } catch (e) { // an error that leaves the match's loop would end the room for everybody
      room.logger.error("Request %s of %s in %s: %s", String(code), userId, room.id, String(e));
      refusal = "Something went wrong.";
    }
  }
  if (refusal) {
    refuse(room, userId, code, refusal);
  }
}

// The room may hear that somebody left before it hears what he said last.
function isMaster(room, userId) {
  return room.data.master === userId || (room.data.formerMaster === userId && !isPresent(room, userId));
}

// Once another one has taken over, only he saves and moves for the computer players: both may have done it at the same time.
function leadsGame(room, userId) {
  return room.data.master === userId || (room.data.master === "" && isMaster(room, userId));
}

function isOwner(room, userId) {
  return room.data.owner === userId;
}
