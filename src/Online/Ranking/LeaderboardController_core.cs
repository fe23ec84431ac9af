/*
 * Reads a season's data, leagues and records from the server and hands them out through events and
 * cached getters. Load goes through the season, economy, leagues, local player and friends in this
 * order and then raises OnControllerInitialized; the Request methods start single parts. attempt
 * gives a read the current session and turns its exceptions into a failure event. The parameter
 * season is shared state: loadSeason fills or replaces it, and a changed id makes it forget the
 * old records and load again.
 */
using Movra.Logic;
using Movra.Online.Data.Leaderboards;
using Movra.Online.Events;
using Movra.Online.Events.Leaderboards;
using Movra.Runtime;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Leaderboards;

/// <summary>Reads the ranking of one season, whose id is that of the season, and keeps what it has read.</summary>
/// <param name="season">A past one; without it the server is asked for the current one.</param>
public partial class LeaderboardController_core(
    LeaderboardDataProvider_core leaderboardDataProvider, ISessionProvider_core sessionProvider, IProfanitySystem_core? profanitySystem,
    LeaderboardControllerDepthLevel depthLevel, SeasonData? season) : OnlineSystem_core, ILeaderboardController_core
{
    const int friendsLimit = 50;

    /// <summary>Seconds until a server that was too busy to say which season it is hears the question again.</summary>
    const float patience = 4;

    /// <summary>
    /// Taken from the constructor's argument, because season itself is filled in later for the
    /// current season too.
    /// </summary>
    readonly bool isPast = season != null;
    Routine? nextTry;
    bool isInitialized;
    /// <summary>
    /// Stays null for a past season, as loadEconomy doesn't read it then.
    /// </summary>
    SeasonPointsEconomy? seasonPointsEconomy;
    List<LeagueDefinition_core> leagues = [];
    ILeaderboardRecord_core? cachedLocalPlayerRecord;
    readonly Dictionary<string, ILeaderboardRecord_core> cachedFriendsLeaderboardRecordsDict = [];

    public event OnLeaderboardFriendsRecordsEvent_core? OnLeaderboardFriendsRecordsRefreshed;
    public event SimpleOnlineFailureEvent_core? OnLeaderboardFriendsRecordsRefreshFailed;
    public event OnLeaderboardLocalRecordEvent_core? OnLeaderboardLocalPlayerRecordRefreshed;
    public event SimpleOnlineFailureEvent_core? OnLeaderboardLocalPlayerRecordRefreshFailed;
    public event OnLeaderboardRecordsOfUserIdsEvent_core? OnLeaderboardRecordsOfUserIdsRefreshed;
    public event SimpleOnlineFailureEvent_core? OnLeaderboardRecordsOfUserIdsRefreshFailed;
    public event OnLeaderboardRecordsAroundUserEvent_core? OnLeaderboardRecordsAroundUserReceived;
    public event SimpleOnlineFailureEvent_core? OnLeaderboardRecordsAroundUserFailed;
    public event OnLeaderboardDataEvent_core? OnLeaderboardDataRefreshed;
    public event SimpleOnlineFailureEvent_core? OnLeaderboardDataRefreshFailed;
    public event SimpleOnlineEvent_core? OnControllerInitialized;

    /// <summary>
    /// Empty until the season is known.
    /// </summary>
    public string GetControlledLeaderboardId() => season?.seasonId ?? "";
    public bool IsControllerInitializedAndReady() => isInitialized;
    public ISeasonBasicEconomyInfo_core? GetSeasonBasicEconomyInfo() => seasonPointsEconomy?.currentSeasonPointsEconomyDefinition;
    public ILeaderboardRecord_core? GetCachedLocalLeaderboardRecord() => cachedLocalPlayerRecord?.GetCopy();

    public Dictionary<string, ILeaderboardRecord_core> GetCachedLeaderboardRecordsOfFriends() =>
        cachedFriendsLeaderboardRecordsDict.ToDictionary(entry => entry.Key, entry => entry.Value.GetCopy());

    /// <summary>
    /// The keys are positions in the sorted list, counted from 0, and not the keys the server sent.
    /// </summary>
    public Dictionary<int, ILeagueDefinition_core> GetSeasonLeaguesDefinitions() =>
        leagues.Index().ToDictionary(entry => entry.Index, ILeagueDefinition_core (entry) => entry.Item.GetCopy());

    public ILeaderboardData_core? GetCachedLeaderboardData()
    {
        if (season == null)
            return null;
        var now = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        // For a season from 100 to 200 the times 99, 150 and 201 give Next, Current and Previous;
        // only exactly 100 or 200 gives Invalid.
        var status = now < season.startTimestamp ? SeasonStatus.Next : now > season.endTimestamp ? SeasonStatus.Previous
            : now == season.startTimestamp || now == season.endTimestamp ? SeasonStatus.Invalid : SeasonStatus.Current;
        return new LeaderboardData_core(status, season.startTimestamp, season.endTimestamp, null, season.seasonNameLKey);
    }

    /// <summary>Reads everything anew, as far as the player is connected.</summary>
    public void Load() => start(load());

    /// <summary>Forgets the player and their friends, until it is loaded for somebody else.</summary>
    public void Forget()
    {
        // Clearing the flag lets the next load raise OnControllerInitialized again. The season,
        // leagues and pages are kept.
        isInitialized = false;
        cachedLocalPlayerRecord = null;
        cachedFriendsLeaderboardRecordsDict.Clear();
    }

    public LeaderboardControllerInteractionResult RequestLoadOrRefreshLeaderboardData() =>
        startForCurrentSeason(loadSeason, LeaderboardControllerInteractionResult.Unknown);
    public LeaderboardControllerInteractionResult RequestLoadOrRefreshFriendsRecords() =>
        startForCurrentSeason(loadFriends, LeaderboardControllerInteractionResult.Unknown);

    public LeaderboardControllerInteractionResult RequestRefreshLocalPlayerData() =>
        depthLevel == LeaderboardControllerDepthLevel.Full && sessionProvider.Session == null
            ? LeaderboardControllerInteractionResult.Failed : startForCurrentSeason(loadLocalPlayer, LeaderboardControllerInteractionResult.Ok);

    public LeaderboardControllerInteractionResult RequestLoadOrRefreshRecordsForUsersOfIds(List<string>? userIds)
    {
        if (userIds is not { Count: > 0 })
            return LeaderboardControllerInteractionResult.NullOrInvalidParams;
        // Duplicates have to go, since loadPlayers builds a dictionary with the ids as keys and
        // would throw on the second.
        start(loadPlayers([.. userIds.Distinct()]));
        return LeaderboardControllerInteractionResult.Ok;
    }

    public LeaderboardControllerInteractionResult RequestLoadRecordsAroundUserOfId(string userId, int recordsLimit)
    {
        if (string.IsNullOrEmpty(userId) || recordsLimit <= 0)
            return LeaderboardControllerInteractionResult.NullOrInvalidParams;
        start(loadAround(userId, recordsLimit));
        return LeaderboardControllerInteractionResult.Ok;
    }

    /// <summary>Past seasons don't change any more.</summary>
    LeaderboardControllerInteractionResult startForCurrentSeason(Func<Task> load, LeaderboardControllerInteractionResult answer)
    {
        if (depthLevel != LeaderboardControllerDepthLevel.Full)
            return LeaderboardControllerInteractionResult.RequestNotSupportedForThisDepthLevel;
        // Here load is the parameter. It runs up to its first real wait before this method
        // returns, so a failure event, such as for nobody being signed in, can come before the
        // answer.
        start(load());
        return answer;
    }

    async Task load()
    {
        if (!isConnected() || sessionProvider.Session is not { } session)
            return;
        // Only a failed read with no season known from before leads to a retry; with a season at
        // hand the rest is read for that one.
        if (!await loadSeason() && season == null)
        {
            // Another load can fail while a retry waits; stopping the old one keeps a single one
            // pending.
            nextTry?.Stop();
            nextTry = Routines.After(patience, Load);
            return;
        }
        await attempt(loadEconomy, null);
        // The single & doesn't short-circuit, so the player and the friends are read even if the
        // leagues failed. A failure of the economy doesn't count.
        var isRead = await attempt(loadLeagues, null) & await loadLocalPlayer() & await loadFriends();
        // A past season is read only once, so what is missing has to come with the next connection.
        if (isInitialized || (isPast && !isRead) || !sessionProvider.IsStillSignedIn(session))
            return;
        // Later loads refresh the data without the event, until Forget resets the flag. For the
        // current season this is reached even if some parts failed.
        isInitialized = true;
        OnControllerInitialized?.Invoke();
    }

    /// <summary>Does it for who is signed in; a failure keeps what was read before.</summary>
    /// <returns>Whether it worked.</returns>
    async Task<bool> attempt(Func<ISession, Task> load, Action<string>? onFailure)
    {
        if (client == null || sessionProvider.Session is not { } session)
        {
            onFailure?.Invoke("Nobody is signed in.");
            return false;
        }
        try
        {
            // Handlers that load calls run inside this try too, so an exception of theirs is
            // logged and reported as a failure to read.
            await load(session);
            return true;
        }
        catch (Exception error)
        {
            DebugLogger_core.LogWarning($"The ranking {GetControlledLeaderboardId()} can't be read: {error.Message}");
            onFailure?.Invoke(error.Message);
            return false;
        }
    }

    Task<bool> loadSeason() => attempt(async session =>
    {
        // If nothing is stored, the season known so far stays.
        if (!isPast && await readStored<SeasonData>(session, ServerConsts.CurrentSeasonDataCollectionKeyParamKey) is { } current)
        {
            var isNext = season != null && current.seasonId != season.seasonId;
            season = current;
            if (isNext)
            {
                forgetPages();
                Forget();
                // The new load normally finds the same id and so doesn't repeat this. Forget comes
                // first, so that the load raises OnControllerInitialized again.
                Load();
            }
        }
        if (season != null)
            OnLeaderboardDataRefreshed?.Invoke(leaderboardDataProvider.GetLeaderboardData(season));
    }, error => OnLeaderboardDataRefreshFailed?.Invoke(error));

    async Task loadEconomy(ISession session)
    {
        // An economy that isn't stored leaves the one read before.
        if (!isPast)
            seasonPointsEconomy = await readStored<SeasonPointsEconomy>(session, ServerConsts.PointsEconomyCollectionKeyParamKey) ?? seasonPointsEconomy;
    }

    async Task<T?> readStored<T>(ISession session, string key) where T : class
    {
        var answer = await client!.ReadStorageObjectsAsync(
            session, [new StorageObjectId { Collection = ServerConsts.CurrentSeasonStorageCollectionParamKey, Key = key }]);
        return LeaderboardDataProvider_core.Read<T>(answer.Objects.FirstOrDefault()?.Value);
    }

    async Task loadLeagues(ISession session)
    {
        var payload = serializeObject(new Dictionary<string, string> { ["seasonId"] = GetControlledLeaderboardId() });
        var answer = await socket!.RpcAsync("get_season_definitions", payload);
        // Sorted by key, because GetSeasonLeaguesDefinitions numbers them by position; an answer
        // without definitions leaves the old leagues.
        if (JsonConvert.DeserializeObject<SeasonLeaderboardMetadata_core>(answer.Payload)?.leagueDefinitions is { } definitions)
            leagues = [.. definitions.OrderBy(entry => entry.Key).Select(entry => entry.Value)];
    }

    Task<bool> loadLocalPlayer() => attempt(async session =>
    {
        var records = await recordsOf(session, [session.UserId]);
        // Somebody else may have signed in during the wait, and must not get this player's record.
        if (!sessionProvider.IsStillSignedIn(session))
            return;
        // Null, also for the handlers, if the player has no record in this season.
        cachedLocalPlayerRecord = records.GetValueOrDefault(session.UserId);
        OnLeaderboardLocalPlayerRecordRefreshed?.Invoke(GetCachedLocalLeaderboardRecord());
    }, error => OnLeaderboardLocalPlayerRecordRefreshFailed?.Invoke(error));

    Task<bool> loadFriends() => attempt(async session =>
    {
        // Without a state the list isn't limited to accepted friends, so IsFriend has to pick them
        // afterwards.
        var friends = (await client!.ListFriendsAsync(session, state: null, friendsLimit)).Friends;
        var ids = friends.Where(friend => friend.IsFriend()).Select(friend => friend.User.Id).ToList();
        var records = ids.Count == 0 ? [] : await recordsOf(session, ids);
        if (!sessionProvider.IsStillSignedIn(session))
            return;
        // Cleared only once the answer is here, so a failed request keeps the old records.
        cachedFriendsLeaderboardRecordsDict.Clear();
        foreach (var (id, record) in records)
            cachedFriendsLeaderboardRecordsDict[id] = record;
        OnLeaderboardFriendsRecordsRefreshed?.Invoke(GetCachedLeaderboardRecordsOfFriends());
    }, error => OnLeaderboardFriendsRecordsRefreshFailed?.Invoke(error));

    Task loadPlayers(List<string> userIds) => attempt(async session =>
    {
        var records = await recordsOf(session, userIds);
        // Each id asked for gets an entry, null for who has no record.
        OnLeaderboardRecordsOfUserIdsRefreshed?.Invoke(userIds.ToDictionary(id => id, records.GetValueOrDefault));
    }, error => OnLeaderboardRecordsOfUserIdsRefreshFailed?.Invoke(error));

    Task loadAround(string userId, int limit) => attempt(async session =>
    {
        // A single request without paging, so a limit of 250 brings at most 100 records.
        var answer = await client!.ListLeaderboardRecordsAroundOwnerAsync(
            session, GetControlledLeaderboardId(), userId, expiry: null, Math.Min(limit, serverLimit));
        var records = new Dictionary<int, ILeaderboardRecord_core>();
        foreach (var record in await recordsFrom(answer.Records))
            records[record.GetRank()] = record;
        OnLeaderboardRecordsAroundUserReceived?.Invoke(userId, records);
    }, error => OnLeaderboardRecordsAroundUserFailed?.Invoke(error));

    /// <summary>By the player's id; who hasn't played yet has none.</summary>
    async Task<Dictionary<string, ILeaderboardRecord_core>> recordsOf(ISession session, List<string> userIds)
    {
        // Windows ask as soon as the player is signed in, and only the server knows which season it is.
        if (season == null)
            await loadSeason();
        // A season that is still unknown gives an empty answer, so callers report no records
        // instead of a failure.
        if (season == null)
            return [];
        // Kept to notice a change of season during the request; the records of the old one are
        // then dropped and asked for anew.
        var asked = GetControlledLeaderboardId();
        // The records of the asked players come in OwnerRecords; the limit concerns the ranking's
        // general list, which isn't used here.
        var answer = await client!.ListLeaderboardRecordsAsync(session, asked, userIds, expiry: null, limit: 1);
        var records = await recordsFrom(answer.OwnerRecords);
        // The next season may have begun meanwhile.
        return asked != GetControlledLeaderboardId()
            ? await recordsOf(session, userIds) : records.ToDictionary(record => record.GetOwnerId());
    }

    async Task<List<ILeaderboardRecord_core>> recordsFrom(IEnumerable<IApiLeaderboardRecord> apiRecords)
    {
        var records = apiRecords.Select(leaderboardDataProvider.GetLeaderboardRecordFromIApiElement).ToList();
        // Done before the records are returned, so callers cache and announce them already masked.
        foreach (var record in records.OfType<IProfanityElement_core>())
            await record.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, profanitySystem);
        return records;
    }
}
