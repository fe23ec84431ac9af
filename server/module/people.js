// Accounts: finding people, who was here lately, the talk of all, language and forgotten passwords.

function afterAuthenticateEmail(ctx, logger, nk, session, request) {
  var email = request.account && request.account.email;
  if (session.created && email) {
    rememberEmail(nk, ctx.userId, email);
  }
  openSeason(nk);
  rememberAsOnline(nk, ctx.userId);
}

function afterLinkEmail(ctx, logger, nk, answer, request) {
  rememberEmail(nk, ctx.userId, request.email);
}

function rememberEmail(nk, userId, email) {
  nk.storageWrite([stored("Emails", nk.sha256Hash(email.toLowerCase()), SYSTEM_USER, { userId: userId }, 0)]);
}

// Display names need not be unique: the first one who took a name and still has it is found by it.
function afterUpdateAccount(ctx, logger, nk, answer, request) {
  var name = request.displayName;
  if (!isText(name, 255)) {
    return;
  }
  var key = nk.sha256Hash(name.toLowerCase());
  if (!findByDisplayName(nk, name)) {
    nk.storageWrite([stored("DisplayNames", key, SYSTEM_USER, { userId: ctx.userId }, 0)]);
  }
}

function findByEmail(nk, email) {
  var entry = readOne(nk, "Emails", nk.sha256Hash(email.toLowerCase()), SYSTEM_USER);
  var user = entry ? nk.usersGetId([entry.userId])[0] : null;
  return user && hasEmail(nk, user.userId, email) ? user : null;
}

// An account may have got another address since.
function hasEmail(nk, userId, email) {
  return nk.accountGetId(userId).email === email.toLowerCase();
}

function findByDisplayName(nk, name) {
  var entry = readOne(nk, "DisplayNames", nk.sha256Hash(name.toLowerCase()), SYSTEM_USER);
  var user = entry ? nk.usersGetId([entry.userId])[0] : null;
  return user && (user.displayName || "").toLowerCase() === name.toLowerCase() ? user : null;
}

function rpcGetUserByNameOrEmail(ctx, logger, nk, payload) {
  requireSignIn(ctx);
  var query = readPayload(payload);
  var user = null;
  if (isText(query.userEmail, 255)) {
    user = findByEmail(nk, query.userEmail);
  }
  var name = query.userDisplayname || query.username;
  if (!user && isText(name, 255)) {
    user = findByDisplayName(nk, name) || nk.usersGetUsername([name])[0];
  }
  if (!user) {
    return "User not found.";
  }
  return JSON.stringify({
    userId: user.userId, username: user.username, displayName: user.displayName, avatarUrl: user.avatarUrl,
    langTag: user.langTag, location: user.location, timezone: user.timezone, online: user.online,
    edgeCount: user.edgeCount, createTime: user.createTime, updateTime: user.updateTime
  });
}

function rpcIsBlockedBy(ctx, logger, nk, payload) {
  var userId = readPayload(payload).userId;
  if (!isId(userId)) {
    fail("Invalid input parameters.");
  }
  return JSON.stringify(hasBlocked(nk, userId, ctx.userId));
}

function hasBlocked(nk, userId, otherId) {
  var blocked = allPages(function (cursor) { return nk.friendsList(userId, 100, 3, cursor); }, "friends");
  return blocked.some(function (friend) { return friend.user.userId === otherId; });
}

function rememberAsOnline(nk, userId) {
  var list = readOne(nk, "Last_Online", "list", SYSTEM_USER);
  var others = ((list && list.lastOnlineList) || []).filter(function (entry) { return entry.userId !== userId; });
  others.unshift({ userId: userId, creationTime: Date.now() });
  nk.storageWrite([stored("Last_Online", "list", SYSTEM_USER, { lastOnlineList: others.slice(0, MAX_LAST_ONLINE) }, 2)]);
}

function beforeChannelJoin(ctx, logger, nk, envelope) {
  return envelope.channelJoin.target === GLOBAL_CHAT ? envelope : fail("Not allowed.");
}

// Everybody loads the last messages with each sign-in. The content is the text within JSON.
function beforeChannelMessageSend(ctx, logger, nk, envelope) {
  return isText(envelope.channelMessageSend.content, 2 * MAX_CHAT_TEXT) ? envelope : fail("Invalid input parameters.");
}

function rpcSetUserLanguage(ctx, logger, nk, payload) {
  var language = readPayload(payload).language;
  if (!isCount(language)) {
    fail("Invalid input parameters.");
  }
  nk.storageWrite([stored("UserData", "Language", requireSignIn(ctx), { language: language }, 1)]);
  return "{}";
}

// A reset takes two steps, so that nobody can change the password of somebody else: the first sends a link to the
// address, the link's page (below) gives the account a new password and shows it.
function rpcSendPasswordReset(ctx, logger, nk, payload) {
  var email = readPayload(payload).email;
  if (!isText(email, 255)) {
    fail("Invalid email address format.");
  }
  if (!ctx.env.MAIL_URL || !ctx.env.PUBLIC_URL) {
    fail("This server sends no e-mails.");
  }
  var user = findByEmail(nk, email);
  var last = user && readOne(nk, "PasswordResets", "reset", user.userId);
  if (!user || (last && Date.now() < last.time + MINUTE)) {
    return "{}"; // the answer must not tell who has an account here
  }
  var code = nk.uuidv4();
  var link = ctx.env.PUBLIC_URL + "/v2/rpc/finish_password_reset?unwrap&http_key=" + encodeURIComponent(ctx.env.HTTP_KEY || "") +
    "&user=" + user.userId + "&code=" + code;
  var text = "Open this page within an hour to get a new password:\n" + link;
  if (!sendMail(ctx, logger, nk, email, "Emberline: your new password", text)) {
    fail("The e-mail could not be sent.");
  }
  nk.storageWrite([stored("PasswordResets", "reset", user.userId,
    { code: nk.sha256Hash(code), email: email.toLowerCase(), time: Date.now() }, 0)]);
  return "{}";
}

function sendMail(ctx, logger, nk, to, subject, text) {
  var headers = { "Content-Type": "application/json", "Authorization": "Bearer " + (ctx.env.MAIL_TOKEN || "") };
  try {
    var answer = nk.httpRequest(ctx.env.MAIL_URL, "post", headers, JSON.stringify({ to: to, subject: subject, text: text }));
    if (answer.code < 300) {
      return true;
    }
    logger.error("The mail service answered %s", String(answer.code));
  } catch (e) {
    logger.error("The mail service cannot be reached: %s", String(e));
  }
  return false;
}

function rpcFinishPasswordReset(ctx, logger, nk, payload) {
  var query = ctx.queryParams || {};
  var userId = query.user && query.user[0];
  var reset = isId(userId) ? readOne(nk, "PasswordResets", "reset", userId) : null;
  if (!reset || !query.code || nk.sha256Hash(query.code[0]) !== reset.code || Date.now() > reset.time + 60 * MINUTE ||
      !hasEmail(nk, userId, reset.email)) {
    fail("This link is no longer valid.");
  }
  var password = nk.uuidv4().replace(/-/g, "").slice(0, 12);
  nk.storageDelete([{ collection: "PasswordResets", key: "reset", userId: userId }]);
  nk.linkEmail(userId, reset.email, password); // of the same address it only changes the password
  signOutEverywhere(nk, userId);
  return "Your new password for Emberline: " + password;
}

// A socket outlives its sign-in. Each of a player's sockets is in the stream of his notifications, whose mode is 0.
function signOutEverywhere(nk, userId) {
  nk.sessionLogout(userId);
  nk.streamUserList({ mode: 0, subject: userId }).forEach(function (presence) { nk.sessionDisconnect(presence.sessionId); });
}
