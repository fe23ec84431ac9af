/*
 * Declares the signatures through which leaderboard data reaches its listeners. Sets of records
 * come as dictionaries, so a handler looks a record up by key and shouldn't count on an order.
 */
using Movra.Online.Data.Leaderboards;

namespace Movra.Online.Events.Leaderboards;

/// <param name="recordsRange">The first and the last rank.</param>
public delegate void OnLeaderboardRecordsEvent_core(
    Dictionary<int, ILeaderboardRecord_core> leaderboardRecordsDict, (int First, int Last) recordsRange);
/// <summary>
/// Values are declared non-null here, unlike in the event for user ids below.
/// </summary>
public delegate void OnLeaderboardFriendsRecordsEvent_core(Dictionary<string, ILeaderboardRecord_core> friendsRecordsDict);

/// <param name="recordsDict">Players without a record have none here either.</param>
public delegate void OnLeaderboardRecordsOfUserIdsEvent_core(Dictionary<string, ILeaderboardRecord_core?> recordsDict);
public delegate void OnLeaderboardDataEvent_core(ILeaderboardData_core leaderboardData);
/// <summary>
/// The record can be null, so a handler checks it before reading.
/// </summary>
public delegate void OnLeaderboardLocalRecordEvent_core(ILeaderboardRecord_core? leaderboardRecord);
public delegate void OnLeaderboardRecordsAroundUserEvent_core(
    string targetUserId, Dictionary<int, ILeaderboardRecord_core> leaderboardRecordsDict);
public delegate void OnPlayerLifetimeLeaderboardStatsEvent_core(
    Dictionary<string, ILifetimePlayerRankedStatistics_core> playerLifetimeLeaderboardStatsDict);
