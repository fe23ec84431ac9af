// Notes for players who are away, and where they want to get them.

function listNotifications(nk, userId) {
  // The list is sorted as a copy, newest first. Both calls below work on this result: one cuts it
  // at a length, the other searches it for keys.
  var objects = nk.storageList(userId, "Notifications", 100).objects || [];
  return objects.slice().sort(function (a, b) { return b.value.creationTime - a.value.creationTime; });
}

function rpcGetNotifications(ctx, logger, nk, payload) {
  var all = listNotifications(nk, requireSignIn(ctx));
  // Since the newest come first, everything from position MAX_NOTIFICATIONS on is the oldest part.
  // Reading the notes is therefore also what clears out old ones.
  var tooOld = all.slice(MAX_NOTIFICATIONS).map(function (object) {
    return { collection: "Notifications", key: object.key, userId: ctx.userId };
  });
  if (tooOld.length > 0) {
    nk.storageDelete(tooOld);
  }
  var answer = {};
  all.slice(0, MAX_NOTIFICATIONS).forEach(function (object) { answer[object.key] = object.value; });
  return JSON.stringify(answer);
}

function rpcMarkNotificationsAsSeen(ctx, logger, nk, payload) {
  var ids = readJson(readPayload(payload).notifications_to_mark);
  if (!Array.isArray(ids)) {
    fail("Invalid input parameters.");
  }
  // Only the caller's own notes are searched, so unknown or foreign ids simply match nothing and
  // the answer is still a success.
  var seen = listNotifications(nk, requireSignIn(ctx))
    .filter(function (object) { return ids.indexOf(object.key) >= 0; })
    .map(function (object) {
      var value = copy(object.value);
      value.inGameState = 2;
      return stored("Notifications", object.key, ctx.userId, value, 1);
    });
  if (seen.length > 0) {
    nk.storageWrite(seen);
  }
  return JSON.stringify({ Success: true, Message: "" });
}

// States are flags: 1 set up, 2 game notes on, 4 game news on, 8 other news on. A way that isn't listed isn't offered to players:
// e-mails (2) would have to be sent first.
function notificationPlatforms(ctx, nk) {
  // Until something is stored, a player has way 1 with state 3, that is 1 + 2: set up, with game
  // notes on.
  return readOne(nk, "UserData", "notificationPlatform", requireSignIn(ctx)) ||
    { "1": { state: 3, platformType: 1 } };
}

function rpcGetNotificationPlatforms(ctx, logger, nk, payload) {
  return JSON.stringify(notificationPlatforms(ctx, nk));
}

function rpcChangeNotificationPlatforms(ctx, logger, nk, payload) {
  var changes = readObject(readPayload(payload).stringified_notif_platforms_change) || {};
  var platforms = copy(notificationPlatforms(ctx, nk));
  Object.keys(changes).forEach(function (type) {
    // Changes map a way to flags and flags to a boolean. With state 3, {"1": {"12": true}} gives 3
    // | 12 = 15, and false then takes it back to 3.
    Object.keys(changes[type] || {}).forEach(function (flags) {
      if (platforms[type]) {
        // The mask keeps flag 1 out of reach: "5" changes only 4. The key is text, which & turns
        // into a number.
        var changed = flags & (2 | 4 | 8); // a client sets both kinds of news at once
        platforms[type].state = changes[type][flags] === true ? platforms[type].state | changed : platforms[type].state & ~changed;
      }
    });
  });
  nk.storageWrite([stored("UserData", "notificationPlatform", ctx.userId, platforms, 1)]);
  return "{}";
}

function rpcRegisterForPush(ctx, logger, nk, payload) {
  var device = readPayload(payload);
  if (!isText(device.clientType, MAX_TEXT) || !isText(device.deviceToken, 4096)) {
    fail("Invalid input parameters.");
  }
  var type = device.clientType.toLowerCase().indexOf("ios") >= 0 ? 3 : 4;
  var platforms = copy(notificationPlatforms(ctx, nk));
  // An entry that exists is kept, so registering a device again doesn't undo the player's choices.
  platforms[type] = platforms[type] || { state: 3, platformType: type };
  nk.storageWrite([
    stored("UserData", "notificationPlatform", ctx.userId, platforms, 1),
    stored("UserData", "pushDevice", ctx.userId, { clientType: device.clientType, deviceToken: device.deviceToken }, 0)
  ]);
  return JSON.stringify({ Success: true, Message: "" });
}
