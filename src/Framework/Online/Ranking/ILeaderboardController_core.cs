using Movra.Online.Data.Leaderboards;
using Movra.Online.Events;
using Movra.Online.Events.Leaderboards;
using Movra.Online.Nakama;

namespace Movra.Online;

public enum LeaderboardControllerInteractionResult
{
    Unknown = 0, Ok = 1, Failed = 2, RequestNotSupportedForThisDepthLevel = 3, RecordsRefreshed = 4, NewRecordsRequested = 5,
    NullOrInvalidParams = 6,
}

/// <summary>Towards worse or better ranks.</summary>
public enum LoadingRecordsCourse { Invalid = 0, Next = 1, Previous = 2 }

/// <summary>Reads the ranking of one season. Requests answer at once; what they find comes with the events.</summary>
public interface ILeaderboardController_core
{
    event OnLeaderboardFriendsRecordsEvent_core? OnLeaderboardFriendsRecordsRefreshed;
    event SimpleOnlineFailureEvent_core? OnLeaderboardFriendsRecordsRefreshFailed;
    event OnLeaderboardLocalRecordEvent_core? OnLeaderboardLocalPlayerRecordRefreshed;
    event SimpleOnlineFailureEvent_core? OnLeaderboardLocalPlayerRecordRefreshFailed;
    event OnLeaderboardRecordsOfUserIdsEvent_core? OnLeaderboardRecordsOfUserIdsRefreshed;
    event SimpleOnlineFailureEvent_core? OnLeaderboardRecordsOfUserIdsRefreshFailed;
    event OnLeaderboardRecordsAroundUserEvent_core? OnLeaderboardRecordsAroundUserReceived;
    event SimpleOnlineFailureEvent_core? OnLeaderboardRecordsAroundUserFailed;
    event OnLeaderboardRecordsEvent_core? OnLeaderboardRecordsRefreshed;
    event SimpleOnlineFailureEvent_core? OnLeaderboardRecordsRefreshFailed;
    event OnLeaderboardDataEvent_core? OnLeaderboardDataRefreshed;
    event SimpleOnlineFailureEvent_core? OnLeaderboardDataRefreshFailed;
    event SimpleOnlineEvent_core? OnControllerInitialized;

    /// <summary>Empty until the season is known.</summary>
    string GetControlledLeaderboardId();

    ISeasonBasicEconomyInfo_core? GetSeasonBasicEconomyInfo();
    LeaderboardControllerInteractionResult RequestRefreshAllCachedRecords();
    LeaderboardControllerInteractionResult RequestLoadOrRefreshRecordInRange((int First, int Last)? range);

    /// <summary>Opens a page at a score, from which <see cref="RequestLoadOrRefreshAdditionalRecords"/> goes on.</summary>
    /// <param name="offset">How many better ranks to show above it.</param>
    LeaderboardControllerInteractionResult RequestLoadOrRefreshRecordsFromScore(int score, int limit, int offset);

    LeaderboardControllerInteractionResult RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse course, int limit);
    LeaderboardControllerInteractionResult RequestLoadOrRefreshLeaderboardData();
    LeaderboardControllerInteractionResult RequestRefreshLocalPlayerData();
    LeaderboardControllerInteractionResult RequestLoadOrRefreshFriendsRecords();
    LeaderboardControllerInteractionResult RequestLoadOrRefreshRecordsForUsersOfIds(List<string>? userIds);
    LeaderboardControllerInteractionResult RequestLoadRecordsAroundUserOfId(string userId, int recordsLimit);

    /// <summary>By rank.</summary>
    Dictionary<int, ILeaderboardRecord_core> GetAllCachedLeaderboardRecords();

    /// <summary>Whether pages that somebody has asked for are still on their way.</summary>
    bool AreRecordsOnTheirWay();

    ILeaderboardRecord_core? GetCachedLocalLeaderboardRecord();

    /// <summary>By the friend's id.</summary>
    Dictionary<string, ILeaderboardRecord_core> GetCachedLeaderboardRecordsOfFriends();

    ILeaderboardData_core? GetCachedLeaderboardData();
    bool IsControllerInitializedAndReady();

    /// <summary>From the lowest league, which has the key 0, to the highest.</summary>
    Dictionary<int, ILeagueDefinition_core> GetSeasonLeaguesDefinitions();
}
