// Seasons, leagues, points and statistics.

var LIFETIME_BOARD = "LifetimeRankedStatistics";

/**
 * The keys must go up together with minScore, because leagueOf walks them in order and keeps the
 * last league that was reached. Each bitmaskId is a bit of its own and grows with the league, so a
 * higher league is also a higher number, which rankForLife needs for bestLeague.
 */
var LEAGUE_DEFINITIONS = {
  "0": { leagueNameLKey: "LKey_League_Bronze", minScore: 0, bitmaskId: 1, decay: null },
  "1": { leagueNameLKey: "LKey_League_Silver", minScore: 1100, bitmaskId: 2, decay: null },
  "2": { leagueNameLKey: "LKey_League_Gold", minScore: 1250, bitmaskId: 4, decay: null },
  "3": { leagueNameLKey: "LKey_League_Platinum", minScore: 1400, bitmaskId: 8, decay: null },
  "4": { leagueNameLKey: "LKey_League_Diamond", minScore: 1600, bitmaskId: 16, decay: null }
};

/**
 * The scoring below uses startEloScore for players without a record and minEloScore as the floor
 * of a new score. The whole object is also stored with each new season.
 */
var POINTS = {
  minEloScore: 100, startEloScore: 1000, minEloScoreToBeDecayed: 1400, targetAveragePointsPerPlayer: 1000,
  pointsDistributionDefinition: {
    maxScoreTierForAdditionalDistribution: 0, minScoreTierForAdditionalDistribution: 0,
    maxAdditionalPointsDistribution: 0, basePointDistributionTiers: []
  }
};

// A season is a quarter of a year. Its id follows from the date alone, so two calls at the same time do the same.
function seasonOf(time) {
  // All parts are taken in UTC, so the server's time zone doesn't matter. A day in May 2024 has
  // month 4 and quarter 1: the season is "2024_04_01_a" and ends where July begins. In the last
  // quarter the end month is 12, which Date.UTC turns into January of the next year.
  var date = new Date(time);
  var quarter = Math.floor(date.getUTCMonth() / 3);
  var start = new Date(Date.UTC(date.getUTCFullYear(), quarter * 3, 1));
  return {
    seasonId: start.getUTCFullYear() + "_" + ("0" + (quarter * 3 + 1)).slice(-2) + "_01_a",
    seasonNameLKey: "LKey_Season_" + ["Winter", "Spring", "Summer", "Autumn"][quarter],
    startTimestamp: start.getTime(),
    endTimestamp: Date.UTC(date.getUTCFullYear(), quarter * 3 + 3, 1)
  };
}

// Only the module writes scores. Without the last argument everybody's rank is 0.
function createBoard(nk, id) {
  // With "set" a new score replaces the old one even when it is lower. Whoever wants to keep a
  // best score must work it out before writing, as rankForLife does.
  nk.leaderboardCreate(id, true, "desc", "set", null, null, true);
}

/**
 * Answers the current season and, on the first call after a quarter has turned, also opens it.
 * Later calls find the stored id equal and write nothing.
 */
function openSeason(nk) {
  var season = seasonOf(Date.now());
  var last = readOne(nk, "CurrentSeason", "CurrentSeasonData", SYSTEM_USER);
  if (last && last.seasonId === season.seasonId) {
    return season;
  }
  // The boards come before the stored season. If creating one fails, the old season stays stored
  // and the next call tries again; the other way round, a season could be current without a board.
  createBoard(nk, season.seasonId);
  createBoard(nk, LIFETIME_BOARD);
  var writes = [
    stored("CurrentSeason", "CurrentSeasonData", SYSTEM_USER, season, 2),
    stored("CurrentSeason", "PointsEconomy", SYSTEM_USER,
      { currentSeasonPointsEconomyDefinition: POINTS, currentNumberOfPlayers: 0, currentPointsOwnedByPlayers: 0 }, 2)
  ];
  // The season that ends is filed under its own id. On the very first run there is none to file.
  if (last) {
    writes.push(stored("PastSeasons", last.seasonId, SYSTEM_USER, last, 2));
  }
  nk.storageWrite(writes);
  return season;
}

function rpcGetSeasonDefinitions(ctx, logger, nk, payload) {
  var leagues = Object.keys(LEAGUE_DEFINITIONS).map(function (key) { return LEAGUE_DEFINITIONS[key]; });
  return JSON.stringify({
    leagueDefinitions: LEAGUE_DEFINITIONS,
    statisticDefinitions: {},
    leagueMinScoreMap: {
      minScoreMap: leagues.map(function (league) { return { minScore: league.minScore, bitmaskId: league.bitmaskId }; })
    }
  });
}

function leagueOf(score) {
  // Answers the bitmaskId, not the key: 1300 passes 0, 1100 and 1250 but not 1400, so the result
  // is 4. A score below all limits stays at 1.
  return Object.keys(LEAGUE_DEFINITIONS).reduce(function (league, key) {
    return score >= LEAGUE_DEFINITIONS[key].minScore ? LEAGUE_DEFINITIONS[key].bitmaskId : league;
  }, 1);
}

/**
 * Answers a map from user id to record. Players who have no record on the board are missing from
 * it, and callers take that as a first game.
 */
function recordsOf(nk, board, userIds) {
  var records = {};
  (nk.leaderboardRecordsList(board, userIds, userIds.length).ownerRecords || []).forEach(function (record) {
    records[record.ownerId] = record;
  });
  return records;
}

function usernames(nk, userIds) {
  var names = {};
  nk.usersGetId(userIds).forEach(function (user) { names[user.userId] = user.username; });
  return names;
}

function scoreOf(record) {
  return record ? Number(record.score) : POINTS.startEloScore;
}

// The listing can only be read from a cursor that an earlier page gave, so ask for all places above the wanted one.
function rpcGetRankCursorAboveScore(ctx, logger, nk, payload) {
  var query = readPayload(payload);
  if (!isText(query.leaderboardId, 255) || !isCount(query.targetScore) || !isCount(query.offset)) {
    fail("Invalid input parameters.");
  }
  var above = 0;
  var cursor = null;
  do {
    var page = nk.leaderboardRecordsList(query.leaderboardId, null, 100, cursor);
    // Scores fall from page to page, so only a page with 100 better records can be followed by
    // more. With 230 better ones the pages give 100, 100 and 30, and the loop ends there.
    var better = page.records.filter(function (record) { return record.score > query.targetScore; }).length;
    above += better;
    cursor = better === 100 ? page.nextCursor : null;
  } while (cursor);
  // The offset moves the start up by that many places: 230 above with an offset of 10 asks for 220
  // records and takes the cursor behind them. At 0 the listing starts at the top, and the answer
  // is an empty text.
  var start = Math.max(0, above - query.offset);
  return JSON.stringify((start > 0 && nk.leaderboardRecordsList(query.leaderboardId, null, start).nextCursor) || "");
}

/**
 * Where no pass phrase is configured, the test calls are refused to everybody.
 */
function requirePassPhrase(ctx, query) {
  if (!ctx.env.DEV_PASS_PHRASE || query.a_dev !== ctx.env.DEV_PASS_PHRASE) {
    fail("Not allowed.");
  }
}

function rpcSubmitTestScore(ctx, logger, nk, payload) {
  var query = readPayload(payload);
  requirePassPhrase(ctx, query);
  // The empty metadata replaces the player's statistics on that board; writeScore then counts from
  // zero again.
  nk.leaderboardRecordWrite(query.leaderboardId, query.userId, query.username, Math.floor(query.score), 0, {});
  return "{}";
}

function rpcCreateTestLeaderboard(ctx, logger, nk, payload) {
  var query = readPayload(payload);
  requirePassPhrase(ctx, query);
  createBoard(nk, query.leaderboardId);
  return "{}";
}

// What each player wins or loses: as if everybody had played a game of two against everybody else.
function eloChanges(players) {
  // Every player needs score and place before this runs; a lower place is better and equal places
  // count as half a win. At 1200 against 1000 the stronger one is expected to reach about 0.76, so
  // a win brings 8 points and a defeat costs 24.
  return players.map(function (player) {
    var sum = 0;
    players.forEach(function (other) {
      if (other !== player) {
        var expected = 1 / (1 + Math.pow(10, (other.score - player.score) / 400));
        var reached = player.place < other.place ? 1 : player.place > other.place ? 0 : 0.5;
        sum += reached - expected;
      }
    });
    // Dividing by the number of opponents keeps a change within 32 points, however many play. A
    // single player has nobody to compare with and gets 0.
    return players.length > 1 ? Math.round(32 * sum / (players.length - 1)) : 0;
  });
}

// Notes what the players had before the game. A try that fails halfway is then written once more, and not counted twice.
function noteStandings(nk, due) {
  // The results are put into due itself: each player gets username, both records, score and
  // change. The season is kept there too, so that a later try writes to the same board even if a
  // new quarter has begun.
  var season = openSeason(nk);
  var userIds = due.players.map(function (player) { return player.userId; });
  var records = recordsOf(nk, season.seasonId, userIds);
  var lifetimeRecords = recordsOf(nk, LIFETIME_BOARD, userIds);
  var names = usernames(nk, userIds);
  due.players.forEach(function (player) {
    player.username = names[player.userId];
    player.record = records[player.userId];
    player.lifetimeRecord = lifetimeRecords[player.userId];
    player.score = scoreOf(player.record);
  });
  // This needs the scores of all players, so it can't be part of the loop above.
  var changes = eloChanges(due.players);
  due.players.forEach(function (player, i) { player.change = changes[i]; });
  due.season = season;
}

// Writes the new scores and answers the entries of the game's result. Nobody's rank is known before all scores are written.
function rankPlayers(nk, season, players, abandoned) {
  // Expects players that noteStandings has filled in. The records are read again after the writes,
  // because each write can still move the ranks of the others.
  players.forEach(function (player) { writeScore(nk, season, player, abandoned); });
  var records = recordsOf(nk, season.seasonId, players.map(function (player) { return player.userId; }));
  return players.map(function (player) {
    var rank = Number(records[player.userId].rank);
    var score = scoreOf(records[player.userId]);
    rankForLife(nk, season, player, score, rank, isWinner(player, abandoned), abandoned);
    // A negative deltaRank means the player climbed; without an earlier record it is 0. deltaScore
    // is what really changed: 105 points with a change of -16 end at the floor of 100, so it is
    // -5.
    return {
      place: player.place, rankAfterGame: rank, scoreAfterGame: score,
      deltaRank: player.record ? rank - Number(player.record.rank) : 0, deltaScore: score - player.score,
      humanActorGameResultType: RESULT_TYPE.FINAL
    };
  });
}

/**
 * An abandoned game has no winner, not even the player in first place.
 */
function isWinner(player, abandoned) {
  return player.place === 1 && !abandoned;
}

function writeScore(nk, season, player, abandoned) {
  var won = isWinner(player, abandoned);
  // The old numbers come from the record noted before the game, not from the board. Writing twice
  // therefore gives the same totals instead of counting the game again.
  var old = (player.record && player.record.metadata && player.record.metadata.seasonPlayerStatistics) || {};
  var streak = won ? (old.currentWinstreak || 0) + 1 : 0;
  // Score and metadata are replaced as a whole, so all statistics must be written each time,
  // including those that didn't change.
  nk.leaderboardRecordWrite(season.seasonId, player.userId, player.username, Math.max(POINTS.minEloScore, player.score + player.change), 0, {
    playerDecayData: null,
    seasonPlayerStatistics: {
      gamesPlayed: (old.gamesPlayed || 0) + 1, gamesWon: (old.gamesWon || 0) + (won ? 1 : 0),
      bestWinstreak: Math.max(old.bestWinstreak || 0, streak),
      gamesFinished: (old.gamesFinished || 0) + (abandoned ? 0 : 1),
      gamesAbandoned: (old.gamesAbandoned || 0) + (abandoned ? 1 : 0), currentWinstreak: streak, customStatistics: null
    }
  });
}

function rankForLife(nk, season, player, score, rank, won, abandoned) {
  var old = (player.lifetimeRecord && player.lifetimeRecord.metadata.lifetimePlayerRankedStatistics) || {};
  // Keeps the earlier best on a tie, together with its season and time. The caller says what is
  // better, since a rank improves downwards while scores and leagues improve upwards.
  function best(kept, value, better) {
    return kept && !better(value, kept.value) ? kept : { value: value, seasonId: season.seasonId, lastUpdateTimestamp: Date.now() };
  }
  function higher(a, b) { return a > b; }
  function lower(a, b) { return a < b; }
  var bestScore = best(old.bestScore, score, higher);
  // This board's score is the best season score so far, not the latest one. A bad game changes the
  // counts but not the score.
  nk.leaderboardRecordWrite(LIFETIME_BOARD, player.userId, player.username, bestScore.value, 0, {
    lifetimePlayerRankedStatistics: {
      gamesPlayed: (old.gamesPlayed || 0) + 1, gamesWon: (old.gamesWon || 0) + (won ? 1 : 0),
      gamesFinished: (old.gamesFinished || 0) + (abandoned ? 0 : 1),
      gamesAbandoned: (old.gamesAbandoned || 0) + (abandoned ? 1 : 0),
      bestRank: best(old.bestRank, rank, lower), bestScore: bestScore, bestLeague: best(old.bestLeague, leagueOf(score), higher),
      customStatistics: null
    }
  });
}

// Adds up what a client counted: a map from a statistic's key to a list of amounts.
function addStatistics(sums, added) {
  // Changes sums in place. The input comes from a client, so at most 100 keys and 100 amounts for
  // each are looked at, and amounts that isCount refuses are skipped. {a: 2} with {a: [1, 3]}
  // added becomes {a: 6}.
  Object.keys(isObject(added) ? added : {}).slice(0, 100).forEach(function (key) {
    if (key.length <= MAX_TEXT && Array.isArray(added[key])) {
      added[key].slice(0, 100).filter(isCount).forEach(function (amount) { sums[key] = (sums[key] || 0) + amount; });
    }
  });
  return sums;
}

function rpcUpdateOfflineStatistics(ctx, logger, nk, payload) {
  var played = readPayload(payload);
  // The stored totals are copied before they are added to, and a player without any starts from
  // zeros.
  var old = copy(readOne(nk, "UserData", "OfflineStatistics", requireSignIn(ctx)) ||
    { gamesPlayed: 0, gamesAbandoned: 0, gamesFinished: 0, stats: {} });
  old.gamesPlayed += isCount(played.gamesPlayed) ? played.gamesPlayed : 0;
  old.gamesAbandoned += isCount(played.gamesAbandoned) ? played.gamesAbandoned : 0;
  // Finished games arrive as a list, unlike the two counts above, and only its length is used.
  old.gamesFinished += Array.isArray(played.gamesFinished) ? played.gamesFinished.length : 0;
  addStatistics(old.stats, played.customStatistics && played.customStatistics.stats);
  nk.storageWrite([stored("UserData", "OfflineStatistics", ctx.userId, old, 1)]);
  return "{}";
}
