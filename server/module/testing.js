// For developers, who look at rooms that went wrong and play copies of them on a server for tests. They need the pass phrase.

function rpcGetMatchesOfOtherUser(ctx, logger, nk, payload) {
  var query = readPayload(payload);
  requirePassPhrase(ctx, query);
  return JSON.stringify({ cursor: "", objects: userGames(nk, query.userId) });
}

function rpcGetRoomOfUser(ctx, logger, nk, payload) {
  var query = readPayload(payload);
  requirePassPhrase(ctx, query);
  return JSON.stringify(readOne(nk, "UserGames", query.matchId, query.userId) || fail("No such game."));
}

function rpcGetRoomState(ctx, logger, nk, payload) {
  var query = readPayload(payload);
  requirePassPhrase(ctx, query);
  var awake = wakeRoom(nk, query.matchId) || fail("No such game.");
  return nk.matchSignal(awake, JSON.stringify({ what: "tell" }));
}

// What the players said to each other and their password stay in their room.
function tellState(room) {
  var data = copy(room.data);
  data.chat = [];
  data.password = "";
  return JSON.stringify({ room: JSON.stringify(data), save: room.state.save });
}

// Nobody is in the copy yet, no list shows it, and it waits for moves as long as it takes. Its players are strangers here.
function createCopy(nk, text) {
  var state = readPayload(text);
  var data = readPayload(state.room);
  var fresh = newRoom(data.label, data.createdBy, data.owner);
  ["presences", "master", "moveLimit", "created", "emptySince", "listedFor", "invitedIds", "isStored", "formerIds", "isDouble"]
    .forEach(function (name) { data[name] = fresh[name]; });
  data.isCopy = true;
  return nk.matchCreate("room", { room: JSON.stringify(data), save: String(state.save || "") });
}

function rpcAddRoomToUserList(ctx, logger, nk, payload) {
  var query = readPayload(payload);
  requirePassPhrase(ctx, query);
  nk.storageWrite([stored("UserGames", query.matchId, query.userId, readPayload(query.stringified_matchDataInUserGames), 1)]);
  return "{}";
}
