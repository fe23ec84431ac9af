// What players see of a room from outside, and how a game outlives its match.

// Leaves a note for those who are not in the room now, and wakes those who are online, so that they read it at once. The
// game does not wait for the storage.
function tell(room, type, userIds) {
  var notes = userIds.filter(function (id) { return !isPresent(room, id); }).map(function (id) {
    return stored("Notifications", room.nk.uuidv4(), id, {
      subject: "", message: "", inGameState: 1, creationTime: Date.now(), notificationType: type,
      additionalInfo: { rid: room.id, roomName: room.data.label.name }
    }, 1);
  });
  try {
    if (notes.length > 0) {
      writeForPlayers(room.nk, notes);
      room.nk.notificationsSend(notes.map(function (note) {
        return { userId: note.userId, subject: "note", content: {}, code: 1, persistent: false };
      }));
    }
  } catch (e) {
    room.logger.error("Notes of %s could not be stored: %s", room.id, String(e));
  }
}

// Brings the ranking, the lobby's list, the players' lists of games, the invitations and the stored room up to date.
function publish(room, stays) {
  var data = room.data;
  if (data.isCopy) {
    room.changed = false;
    return;
  }
  settleResults(room);
  var label = listedLabel(data);
  if (stays && label !== room.state.label) {
    room.state.label = label;
    room.dispatcher.matchLabelUpdate(label);
  }
  var players = !stays ? [] : humans(room).filter(function (actor) {
    return data.label.lobbyState !== LOBBY.ENDED || data.listedFor.indexOf(actor.userId) >= 0;
  });
  var now = currentActors(room).map(function (actor) { return { actorId: actor.actorId, actorName: actor.actorName }; });
  var writes = players.map(function (actor) {
    return stored("UserGames", room.id, actor.userId,
      { label: data.label, actorId: actor.actorId, currentActors: now, moveLimitTimestamp: data.moveLimit }, 1);
  });
  var invitedIds = !stays ? [] : data.invitations
    .filter(function (invitation) { return invitation.currentInvitationStatus === INVITATION.SENT; })
    .map(function (invitation) { return invitation.userId; });
  invitedIds.forEach(function (id) { writes.push(stored("Invitations", room.id, id, data.label, 1)); });

  var playerIds = players.map(function (actor) { return actor.userId; });
  var deletes = entriesOf(room.id, "UserGames", data.listedFor, playerIds)
    .concat(entriesOf(room.id, "Invitations", data.invitedIds, invitedIds))
    .concat(stays || !data.isStored ? [] : [room.id].concat(data.formerIds).map(function (id) {
      return { collection: "Rooms", key: id, userId: SYSTEM_USER };
    }));
  if (deletes.length > 0) {
    room.nk.storageDelete(deletes);
  }
  data.listedFor = playerIds;
  data.invitedIds = invitedIds;
  data.isStored = stays && isStarted(room);
  if (data.isStored) {
    writes.push(stored("Rooms", room.id, SYSTEM_USER, { room: JSON.stringify(data), save: room.state.save }, 0));
  }
  writeForPlayers(room.nk, writes);
  room.changed = false;
}

// The storage entries of those who had one and have none any more.
function entriesOf(roomId, collection, before, after) {
  return before.filter(function (id) { return after.indexOf(id) < 0; })
    .map(function (id) { return { collection: collection, key: roomId, userId: id }; });
}

// A stored game that is not running goes on in a new match. Its old id leads to the new one, so that a client finds it
// by either. Answers the id under which it runs now.
function wakeRoom(nk, id) {
  while (!nk.matchGet(id)) {
    var entry = nk.storageRead([{ collection: "Rooms", key: id, userId: SYSTEM_USER }])[0];
    if (!entry) {
      return null;
    }
    id = entry.value.movedTo || moveRoom(nk, id, entry);
  }
  return id;
}

// Two players may wake a game at the same time: the one who first writes down where it went has the true one. The game itself
// is written with that, so that it isn't lost with a server that stops here.
function moveRoom(nk, id, entry) {
  var data = JSON.parse(entry.value.room);
  var listed = entriesOf(id, "UserGames", data.listedFor, []);
  data.presences = {};
  data.master = "";
  data.emptySince = data.emptySince || Date.now();
  if (data.moveLimit > 0 && data.moveLimit < Date.now() + 2 * MINUTE) { // nobody could move while the server was away
    data.moveLimit = Date.now() + Math.max(2 * MINUTE, data.label.timeLimit / 5);
    data.warned = false;
  }
  data.formerIds.push(id);
  data.isDouble = true;
  var game = { room: JSON.stringify(data), save: entry.value.save };
  var newId = nk.matchCreate("room", game);
  var trace = stored("Rooms", id, SYSTEM_USER, { movedTo: newId }, 0);
  trace.version = entry.version;
  try {
    nk.storageWrite([trace, stored("Rooms", newId, SYSTEM_USER, game, 0)]);
  } catch (e) {
    var former = readOne(nk, "Rooms", id, SYSTEM_USER);
    if (former && former.movedTo) {
      return former.movedTo;
    }
    throw e;
  }
  nk.matchSignal(newId, JSON.stringify({ what: "wake" }));
  if (listed.length > 0) {
    nk.storageDelete(listed);
  }
  return newId;
}

function beforeMatchJoin(ctx, logger, nk, envelope) {
  var wanted = envelope.matchJoin;
  if (!wanted || !isText(wanted.matchId, 128)) {
    return envelope;
  }
  var awake = wakeRoom(nk, wanted.matchId);
  if (!awake) { // a room that went down with the server before its game began is still listed
    nk.storageDelete(entriesOf(wanted.matchId, "UserGames", [ctx.userId], []).concat(entriesOf(wanted.matchId, "Invitations", [ctx.userId], [])));
  }
  wanted.matchId = awake || wanted.matchId;
  return envelope;
}

// Games with a time limit must watch the clock again, and those that nobody came back to are closed. A game that cannot
// be read must not keep the server from starting.
function wakeRoomsAfterRestart(logger, nk) {
  allPages(function (cursor) { return nk.storageList(SYSTEM_USER, "Rooms", 100, cursor); }, "objects").forEach(function (entry) {
    try {
      var data = entry.value.room ? JSON.parse(entry.value.room) : null;
      var forgotten = data && data.emptySince > 0 && Date.now() > data.emptySince + IDLE_GAME_STAYS;
      if (data && (data.moveLimit > 0 || data.ended > 0 || forgotten)) {
        logger.info("Game %s goes on as %s", entry.key, wakeRoom(nk, entry.key));
      }
    } catch (e) {
      logger.error("Game %s cannot be woken: %s", entry.key, String(e));
    }
  });
}
