// What players do before they are in a room: look for one, open one, decline or give up one.

function rpcGetLobbyMatches(ctx, logger, nk, payload) {
  requireSignIn(ctx);
  var answer = {};
  nk.matchList(100, true, null, null, null, "+label.listed:1").forEach(function (match) {
    answer[match.matchId] = match.label;
  });
  return JSON.stringify(answer);
}

function userGames(nk, userId) {
  return nk.storageList(userId, "UserGames", 100).objects || [];
}

// Games that are over only wait for the player to see how they ended.
function hasTooManyGames(nk, userId) {
  return userGames(nk, userId).filter(function (game) {
    return game.value.label.lobbyState !== LOBBY.ENDED;
  }).length >= MAX_USER_ROOMS;
}

function rpcCreateMatch(ctx, logger, nk, payload) {
  var wish = readPayload(payload);
  requireSignIn(ctx);
  if (wish.stringified_state) {
    requirePassPhrase(ctx, wish);
    return createCopy(nk, wish.stringified_state);
  }
  if (hasTooManyGames(nk, ctx.userId)) {
    fail("Too many games.");
  }
  var seats = wish.maxPlayers === undefined ? 4 : Number(wish.maxPlayers);
  var timeLimit = Number(wish.timeLimit || 0);
  var customData = wish.customData ? readObject(wish.customData) : null;
  if (!(seats >= 2 && seats <= MAX_SEATS && seats % 1 === 0) || TIME_LIMITS.indexOf(timeLimit) < 0 ||
      (wish.customData && !customData)) {
    fail("Invalid input parameters.");
  }
  var isLocked = String(wish.passwordProtected).toLowerCase() === "true";
  // Among friends, victories could be given away.
  var isRanked = !isLocked && Number(wish.roomType) === ROOM_TYPE.RANKED;
  var label = newLabel(isText(wish.name, MAX_TEXT) ? wish.name : ctx.username, seats, timeLimit,
    isRanked ? ROOM_TYPE.RANKED : ROOM_TYPE.NORMAL);
  label.league = leagueFlags(wish.league);
  label.passwordProtected = isLocked;
  label.customData = customData;
  var data = newRoom(label, CREATED_BY.USER, ctx.userId);
  data.password = label.passwordProtected ? String(wish.password || "") : "";
  if (utf8Length(listedLabel(data)) > MAX_LABEL_BYTES) {
    fail("Too much room data.");
  }
  return createListed(nk, ctx.userId, data);
}

// Rooms that wait for players count too, whether their owner sits in them or not. The new one only stays once it is written
// down, so that many calls at once get no further than one after the other.
function createListed(nk, userId, data) {
  var entry = nk.storageRead([{ collection: "OpenRooms", key: "list", userId: userId }])[0];
  var open = (entry ? entry.value.rooms : []).filter(function (id) {
    var match = nk.matchGet(id);
    return match && JSON.parse(match.label).lobbyState < LOBBY.STARTED;
  });
  if (open.length >= MAX_USER_ROOMS) {
    fail("Too many games.");
  }
  data.isDouble = true;
  var id = nk.matchCreate("room", { room: JSON.stringify(data), save: "" });
  var list = stored("OpenRooms", "list", userId, { rooms: open.concat(id) }, 0);
  list.version = entry ? entry.version : "*"; // there must be none yet
  nk.storageWrite([list]);
  nk.matchSignal(id, JSON.stringify({ what: "wake" }));
  return id;
}

function leagueFlags(names) {
  return String(names || "None").split(",").reduce(function (flags, name) { return flags | (LEAGUES[name.trim()] || 0); }, 0);
}

// A client can only send to a room that it is in. This reaches one that it only sees in its list of games.
function rpcAbandonMatch(ctx, logger, nk, payload) {
  return signalRoom(ctx, nk, readPayload(payload).matchId, "abandon");
}

function rpcRejectInvitation(ctx, logger, nk, payload) {
  return signalRoom(ctx, nk, readPayload(payload).matchId, "decline");
}

function signalRoom(ctx, nk, roomId, what) {
  requireSignIn(ctx);
  if (!isText(roomId, 128)) {
    fail("Invalid input parameters.");
  }
  var awake = wakeRoom(nk, roomId);
  if (awake) {
    nk.matchSignal(awake, JSON.stringify({ what: what, userId: ctx.userId }));
  }
  nk.storageDelete([{ collection: what === "abandon" ? "UserGames" : "Invitations", key: roomId, userId: ctx.userId }]);
  return "{}";
}

function matchmakerMatched(ctx, logger, nk, entries) {
  var first = entries[0].properties;
  var seats = Math.max(2, Math.min(MAX_SEATS, entries.length));
  var type = Number(first.roomType) === ROOM_TYPE.RANKED ? ROOM_TYPE.RANKED : ROOM_TYPE.NORMAL;
  var data = newRoom(newLabel("", seats, 5 * MINUTE, type), CREATED_BY.MATCHMAKER, entries[0].presence.userId);
  entries.forEach(function (entry) {
    var properties = {};
    Object.keys(entry.properties).forEach(function (key) { properties[key] = String(entry.properties[key]); });
    data.expected[entry.presence.userId] =
      { userId: entry.presence.userId, actorState: EXPECTED.EXPECTED, matchMakerPreferenceProperties: properties };
  });
  return nk.matchCreate("room", { room: JSON.stringify(data), save: "" });
}
