function fail(message) {
  throw { message: message, code: 3 };
}

function readObject(text) {
  var value = readJson(text);
  return isObject(value) ? value : null;
}

function readJson(text) {
  try {
    return hasLetterZero(text) || isBottomless(text) ? null : JSON.parse(quoteLongNumbers(text));
  } catch (e) {
    return null;
  }
}

// With millions of levels JSON.parse ends the whole server, not just the call. Within texts brackets do no harm.
function isBottomless(json) {
  return hasManyBrackets(json) && hasManyBrackets(json.replace(/"(?:[^"\\]|\\.)*"/g, ""));
}

function hasManyBrackets(json) {
  return ["[", "{"].some(function (bracket) {
    var at = -1;
    for (var count = 0; count < MAX_BRACKETS; count++) {
      at = json.indexOf(bracket, at + 1);
      if (at < 0) {
        return false;
      }
    }
    return true;
  });
}

// A game's numbers may have 64 bits, those here have 53. As texts they reach the others unchanged.
function quoteLongNumbers(json) {
  return !/\d{16}/.test(json) ? json : json.replace(/"(?:[^"\\]|\\.)*"|-?\d+(?:\.\d+)?(?:[eE][+-]?\d+)?/g, function (part) {
    return /^-?\d{16,}$/.test(part) ? '"' + part + '"' : part;
  });
}

// The database refuses it, and with it everything that is written at the same time.
function hasLetterZero(json) {
  return json.indexOf("\\u0000") >= 0 && json.split("\\\\").join("").indexOf("\\u0000") >= 0;
}

function readPayload(payload) {
  return readObject(payload) || fail("Invalid input parameters.");
}

// Whoever calls with the HTTP key, which every copy of the game has, is nobody. The storage takes that for everybody.
function requireSignIn(ctx) {
  return ctx.userId || fail("Sign in first.");
}

function isObject(value) {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

function isDeeper(value, levels) {
  return typeof value === "object" && value !== null &&
    (levels === 0 || values(value).some(function (part) { return isDeeper(part, levels - 1); }));
}

function isText(value, longest) {
  return typeof value === "string" && value !== "" && value.length <= longest;
}

function isCount(value) {
  return typeof value === "number" && isFinite(value) && value >= 0 && value <= 1e9;
}

function isId(value) {
  return typeof value === "string" && /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/.test(value) && value !== SYSTEM_USER;
}

function utf8Length(text) {
  return encodeURIComponent(text).replace(/%../g, "x").length;
}

function copy(value) {
  return JSON.parse(JSON.stringify(value));
}

function values(map) {
  return Object.keys(map).map(function (key) { return map[key]; });
}

// The server lists at most 100 entries at a time.
function allPages(list, name) {
  var entries = [];
  var cursor = null;
  do {
    var page = list(cursor);
    entries = entries.concat(page[name] || []);
    cursor = page.cursor;
  } while (cursor);
  return entries;
}

function readOne(nk, collection, key, userId) {
  var found = nk.storageRead([{ collection: collection, key: key, userId: userId }]);
  return found.length > 0 ? found[0].value : null;
}

// who may read: 0 nobody but this module, 1 the owner, 2 everybody. Clients never write.
function stored(collection, key, userId, value, readers) {
  return { collection: collection, key: key, userId: userId, value: value, permissionRead: readers, permissionWrite: 0 };
}

// An account may have been deleted meanwhile. The database takes nothing for it, nor what is written at the same time.
function writeForPlayers(nk, entries) {
  var known = entries.length > 0 ? usernames(nk, entries.map(function (entry) { return entry.userId; })) : {};
  var writes = entries.filter(function (entry) { return entry.userId === SYSTEM_USER || known[entry.userId] !== undefined; });
  if (writes.length > 0) {
    nk.storageWrite(writes);
  }
}
