// Taking seats, computer players, invitations, chat and the room's own data.

function seatTaken(room) {
  // Counts the actors anew instead of adding or subtracting one, so joining and leaving can share
  // it. With maxPlayers 4, a fourth actor makes the lobby FULL, and his removal brings 3 and OPEN
  // again. Once the game has started, the lobby state is left alone.
  var label = room.data.label;
  label.actorsCount = values(room.data.actors).length;
  if (!isStarted(room)) {
    label.lobbyState = label.actorsCount >= label.maxPlayers ? LOBBY.FULL : LOBBY.OPEN;
  }
  room.changed = true;
}

// Things of which each may be in a room only once, such as an adventurer: two actors must not share a value.
function hasFreeUniques(room, uniques) {
  // Values are compared strictly, key by key. An empty object passes, as there is nothing to
  // clash, and a key that another actor never set is free.
  return Object.keys(uniques).every(function (key) {
    return values(room.data.uniques).every(function (taken) { return taken[key] !== uniques[key]; });
  });
}

function addActor(room, actor, uniques) {
  // The id comes first because both maps use it as their key. The counter does not go back when an
  // actor leaves, so ids are not given out twice.
  actor.actorId = room.data.nextActorId++;
  room.data.actors[actor.actorId] = actor;
  room.data.uniques[actor.actorId] = uniques;
  seatTaken(room);
  return actor;
}

function removeActor(room, actorId) {
  // Both entries must go before seatTaken counts, or a full room would stay FULL. Dropping the
  // uniques lets another actor take those values.
  delete room.data.actors[actorId];
  delete room.data.uniques[actorId];
  seatTaken(room);
}

function newActor(name, type, customData, userId) {
  // The actorId of 0 holds until addActor gives the real one. Without a userId the actor counts as
  // made by the computer.
  return {
    userId: userId, actorId: 0, actorName: name, playerType: type, actorInGameID: 0, actorCustomData: customData || null,
    actorState: userId ? ACTOR.JOINED : ACTOR.CREATED_AS_AI, kickedUserId: ""
  };
}

function onJoinGame(room, userId, request) {
  // Every refusal returns its text before anything in the room is changed, so a failed join leaves
  // no trace; success returns nothing.
  var label = room.data.label;
  var uniques = isObject(request.actorUniques) ? request.actorUniques : {};
  if (actorOf(room, userId)) {
    return "Player already joined.";
  }
  if (label.lobbyState !== LOBBY.OPEN) {
    return "The room is full.";
  }
  if (!isText(request.actorName, MAX_TEXT)) {
    return "Invalid input parameters.";
  }
  if (!hasFreeUniques(room, uniques)) {
    return "Already taken.";
  }
  if (hasTooManyGames(room.nk, userId)) {
    return "Too many games.";
  }
  // The league is a bit mask, and 0 or All skips the look at the player's score. A mask of 6
  // admits league 4, since 4 & 6 is 4, but refuses league 1, since 1 & 6 is 0.
  if (label.league !== 0 && label.league !== LEAGUES.All) {
    var season = openSeason(room.nk);
    if ((leagueOf(scoreOf(recordsOf(room.nk, season.seasonId, [userId])[userId])) & label.league) === 0) {
      return "Not in your league.";
    }
  }
  // An accepted invitation is no longer SENT, so publish drops it from the player's stored
  // invitations. Whoever came uninvited has no entry, and nothing happens.
  answerInvitation(room, userId, INVITATION.ACCEPTED);
  var actor = addActor(room, newActor(request.actorName, PLAYER.HUMAN, request.actorCustomData, userId), uniques);
  send(room, OP.JOIN_GAME, { actorData: actor });
}

function isAIType(type) {
  // indexOf compares strictly, so the text "2" is not taken for the number 2.
  return [2, 4, PLAYER.AI_HARD, PLAYER.AI_TEST].indexOf(type) >= 0;
}

function onAddAI(room, userId, request) {
  var uniques = isObject(request.actorUniques) ? request.actorUniques : {};
  // A full room is refused here too, as seatTaken has then set its state to FULL.
  if (!isOwner(room, userId) || room.data.label.lobbyState !== LOBBY.OPEN) {
    return "Not allowed.";
  }
  if (!isText(request.actorName, MAX_TEXT) || !isAIType(request.playerType) || !hasFreeUniques(room, uniques)) {
    return "Invalid input parameters.";
  }
  var actor = addActor(room, newActor(request.actorName, request.playerType, request.actorCustomData, ""), uniques);
  send(room, OP.ADD_AI_ACTOR, { actorData: actor });
}

function aiActorToChange(room, userId, request) {
  var actor = knownActor(room, request.actorId);
  // The whole chain of conditions stands before the question mark, so whichever fails gives null.
  // Updating and removing rely on this one check.
  return isOwner(room, userId) && !isStarted(room) && actor && !isHuman(actor) ? actor : null;
}

function onUpdateAI(room, userId, request) {
  var actor = aiActorToChange(room, userId, request);
  if (!actor) {
    return "Not allowed.";
  }
  var change = changeActor(actor, request);
  // Null tells the others that the type stays. A request with type 4 and no name sends playerType
  // 4 and actorName null, and the actor keeps his name.
  change.playerType = isAIType(request.playerType) ? request.playerType : null;
  actor.playerType = change.playerType || actor.playerType;
  send(room, OP.UPDATE_AI_ACTOR, change);
}

// Answers what was taken over, for the others to take over too.
function changeActor(actor, request) {
  // Fields are judged one by one: a bad name becomes null and keeps the old one, while good custom
  // data beside it is still taken over. Custom data can be replaced this way, but not reset to
  // null.
  var change = {
    actorId: actor.actorId,
    actorName: isText(request.actorName, MAX_TEXT) ? request.actorName : null,
    actorCustomData: isObject(request.actorCustomData) ? request.actorCustomData : null
  };
  actor.actorName = change.actorName || actor.actorName;
  actor.actorCustomData = change.actorCustomData || actor.actorCustomData;
  return change;
}

function onRemoveAI(room, userId, request) {
  if (!aiActorToChange(room, userId, request)) {
    return "Not allowed.";
  }
  // Frees the seat and the uniques, and can turn a FULL lobby OPEN again.
  removeActor(room, request.actorId);
  send(room, OP.REMOVE_AI_ACTOR, { actorId: request.actorId });
}

function onActorProperties(room, userId, request) {
  var actor = knownActor(room, request.actorId);
  // The master may change any known actor, a player just his own. Unlike the changes to computer
  // players, this also works after the start.
  if (!actor || !(isMaster(room, userId) || actor.userId === userId)) {
    return "Not allowed.";
  }
  send(room, OP.UPDATE_ACTOR_PROPERTIES, changeActor(actor, request));
}

function onInvite(room, userId, request) {
  if (!isId(request.userId) || isStarted(room) || !(isOwner(room, userId) || actorOf(room, userId))) {
    return "Not allowed.";
  }
  if (isAsked(room, request.userId)) {
    return ""; // he knows
  }
  if (room.nk.usersGetId([request.userId]).length === 0 || hasBlocked(room.nk, request.userId, userId)) {
    return "Not allowed.";
  }
  // What is left here for this user was already answered, since a pending invitation ended the
  // call above. Removing it first keeps one entry per user: a DECLINED one gives way to the new
  // SENT.
  room.data.invitations = room.data.invitations.filter(function (invitation) { return invitation.userId !== request.userId; });
  room.data.invitations.push({ userId: request.userId, currentInvitationStatus: INVITATION.SENT });
  room.changed = true;
  // tell reaches for the invited player outside the room and catches its own storage errors, so
  // the message to the room still goes out.
  tell(room, NOTE.INVITATION, [request.userId]);
  send(room, OP.INVITE_PLAYER, { userId: request.userId });
}

function isAsked(room, userId) {
  return room.data.invitations.some(function (invitation) {
    return invitation.userId === userId && invitation.currentInvitationStatus === INVITATION.SENT;
  });
}

// No message tells of it but the state of the room.
function decline(room, userId) {
  // Without a pending invitation nothing is changed or sent, so an ACCEPTED one can't turn into
  // DECLINED.
  if (isAsked(room, userId)) {
    answerInvitation(room, userId, INVITATION.DECLINED);
    send(room, OP.GET_ROOM_STATE, { state: roomState(room) });
  }
}

function answerInvitation(room, userId, answer) {
  room.data.invitations.forEach(function (invitation) {
    if (invitation.userId === userId) {
      invitation.currentInvitationStatus = answer;
      room.changed = true;
    }
  });
}

function onChat(room, userId, request) {
  if (!isText(request.chatMessage, MAX_CHAT_TEXT)) {
    return "Invalid input parameters.";
  }
  var message = {
    userId: userId, chatMessage: request.chatMessage, creationTime: Date.now(), chatCustomData: request.chatCustomData || null
  };
  room.data.chat.push(message);
  // Keeps the newest messages: with a limit of 3, a, b, c, d becomes b, c, d. A shorter history
  // stays whole.
  room.data.chat = room.data.chat.slice(-MAX_CHAT_HISTORY);
  send(room, OP.CHAT_MESSAGE, message);
}

function onPublicData(room, userId, request) {
  if (!isMaster(room, userId) && !isOwner(room, userId)) {
    return "Not allowed.";
  }
  // The new data must be in the label before its listed form can be measured, so the former value
  // is kept to be put back if it is too long. The limit counts bytes, so an "é" weighs 2.
  var former = room.data.label.customData;
  room.data.label.customData = isObject(request.customData) ? request.customData : null;
  if (utf8Length(listedLabel(room.data)) > MAX_LABEL_BYTES) {
    room.data.label.customData = former;
    return "Too much room data.";
  }
  room.changed = true;
  send(room, OP.UPDATE_CUSTOM_PUBLIC_ROOM_DATA, { customData: room.data.label.customData });
}

function onRoomData(room, userId, request) {
  if (!isMaster(room, userId) && !isOwner(room, userId)) {
    return "Not allowed.";
  }
  // Anything but an object clears the data to null. The message goes to the others, not back to
  // the sender.
  room.data.customData = isObject(request.customData) ? request.customData : null;
  send(room, OP.UPDATE_CUSTOM_ROOM_DATA, { customData: room.data.customData }, others(room, userId));
}
