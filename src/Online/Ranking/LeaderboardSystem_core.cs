/*
 * Keeps one controller for the current season, one for each past season, and a cache of lifetime
 * statistics by player id. InjectDependencies has to come first: it ties init to the connection,
 * which reloads controllers and fetches the past seasons, and forget to a change of user. Lifetime
 * statistics take another way: a request loads them into the cache, and the refresh event then
 * hands out what the data provider makes of them.
 */
using System.Text.RegularExpressions;
using Movra.Online.Data.Leaderboards;
using Movra.Online.Events;
using Movra.Online.Events.Leaderboards;

namespace Movra.Online.Nakama.V1.Leaderboards;

/// <summary>Has a reader for the ranking of each season, and knows what players have reached in all of them.</summary>
public partial class LeaderboardSystem_core(LeaderboardDataProvider_core leaderboardDataProvider) : OnlineSystem_core, ILeaderboardSystem_core
{
    ISessionProvider_core sessionProvider = null!;
    IProfanitySystem_core? profanitySystem;
    LeaderboardController_core? currentSeason;
    /// <summary>
    /// Ordered from the latest start to the earliest, which is what rangeDepth counts along.
    /// </summary>
    List<LeaderboardController_core> pastSeasons = [];

    /// <summary>By the player's id. Null for those who have never played a ranked game.</summary>
    readonly Dictionary<string, LifetimePlayerRankedStatistics_core?> cachedPlayersLeaderboardLifetimeStatsDict = [];

    public event SimpleOnlineEvent_core? OnSystemInitialized;
    public event OnPlayerLifetimeLeaderboardStatsEvent_core? OnPlayersLifetimeLeaderboardStatsRefreshed;

    public bool IsInitialized { get; private set; }
    public bool DoPastSeasonsExist => pastSeasons.Count > 0;

    /// <summary>
    /// Meant to be called once, since each call would add the two handlers again and every
    /// connection would then load twice.
    /// </summary>
    public void InjectDependencies(
        IAuthorizationSystem_core authorizationSystem, ISessionProvider_core sessionProvider, IProfanitySystem_core? profanitySystem)
    {
        this.sessionProvider = sessionProvider;
        this.profanitySystem = profanitySystem;
        sessionProvider.OnUserChanged += forget;
        authorizationSystem.OnEstablishConnection += () => start(init());
    }

    /// <summary>
    /// The list has exactly one entry, null for another kind of season or a rangeDepth outside the
    /// past ones. The current season's controller is made when first asked for and then kept. A
    /// rangeDepth of 0 gives the past season that started last, 1 the one before it.
    /// </summary>
    public List<ILeaderboardController_core?> GetLeaderboardController(ExpectedSeason expectedSeason, int rangeDepth) =>
    [
        expectedSeason switch
        {
            ExpectedSeason.Current => currentSeason ??= newController(LeaderboardControllerDepthLevel.Full, season: null),
            ExpectedSeason.Previous => pastSeasons.ElementAtOrDefault(rangeDepth),
            _ => null,
        },
    ];

    /// <summary>
    /// Ids never loaded and ids loaded without statistics are both left out, so the result can be
    /// smaller than the list asked for.
    /// </summary>
    public Dictionary<string, ILifetimePlayerRankedStatistics_core> GetCachedLifetimeLeaderboardStatsForPlayersOfIds(List<string> playerIds)
    {
        var found = new Dictionary<string, ILifetimePlayerRankedStatistics_core>();
        foreach (var id in playerIds)
            if (cachedPlayersLeaderboardLifetimeStatsDict.GetValueOrDefault(id) is { } statistics)
                found[id] = leaderboardDataProvider.GetPlayerLifetimeLeaderboardDataStats(statistics);
        return found;
    }

    /// <summary>
    /// True means that loading was started, not that it succeeded; the result comes with
    /// OnPlayersLifetimeLeaderboardStatsRefreshed. Repeated ids are asked for once: a, b, a loads a
    /// and b.
    /// </summary>
    public bool RequestRefreshLifetimeLeaderboardStatsForPlayersOfIds(List<string>? playerIds)
    {
        if (playerIds is not { Count: > 0 })
            return false;
        start(loadLifetimeStatistics([.. playerIds.Distinct()]));
        return true;
    }

    /// <summary>The readers know friends and the place of the one who was signed in.</summary>
    void forget()
    {
        currentSeason?.Forget();
        pastSeasons.ForEach(season => season.Forget());
    }

    /// <summary>A season may have ended since the player was connected last.</summary>
    async Task init()
    {
        currentSeason?.Load();
        // The past ones don't change, but each player has another place in them.
        pastSeasons.FindAll(season => !season.IsControllerInitializedAndReady()).ForEach(season => season.Load());
        // Not awaited yet, so OnSystemInitialized needn't wait for the server, and its handlers
        // may still find DoPastSeasonsExist false. The await at the end passes on a failure of the
        // loading.
        var loading = loadPastSeasons();
        if (!IsInitialized)
        {
            IsInitialized = true;
            OnSystemInitialized?.Invoke();
        }
        await loading;
    }

    async Task loadPastSeasons()
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        var answer = await client.ListUsersStorageObjectsAsync(
            session, ServerConsts.PastSeasonsStorageCollectionParamKey, ServerConsts.GlobalDataUserID, ServerConsts.ServerStoredPastSeasonsLimit);
        // Objects with another kind of key or an unreadable value drop out. The order makes
        // seasons[0] below the latest past season.
        var seasons = answer.Objects.Where(stored => SeasonId().IsMatch(stored.Key))
            .Select(stored => LeaderboardDataProvider_core.Read<SeasonData>(stored.Value)).OfType<SeasonData>()
            .OrderByDescending(season => season.startTimestamp).ToList();
        // A controller known by its season id is kept with what it has loaded, so only new seasons
        // get one. The lambda still searches the old list, because the field is assigned after the
        // whole conversion.
        pastSeasons = seasons.ConvertAll(season =>
            pastSeasons.Find(known => known.GetControlledLeaderboardId() == season.seasonId)
            ?? newController(season == seasons[0] ? LeaderboardControllerDepthLevel.Deep : LeaderboardControllerDepthLevel.Shallow, season));
    }

    /// <summary>
    /// Hands over the client and socket this system holds now, before Load, so that the loading
    /// finds them in place.
    /// </summary>
    LeaderboardController_core newController(LeaderboardControllerDepthLevel depthLevel, SeasonData? season)
    {
        var controller = new LeaderboardController_core(leaderboardDataProvider, sessionProvider, profanitySystem, depthLevel, season);
        controller.initClient(client);
        controller.initSocket(socket);
        controller.Load();
        return controller;
    }

    async Task loadLifetimeStatistics(List<string> playerIds)
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        // The wanted entries come in OwnerRecords, chosen by playerIds. The limit concerns the
        // general list of records, which isn't used here, so 1 keeps it short.
        var answer = await client.ListLeaderboardRecordsAsync(
            session, ServerConsts.LifeBestRankedStatisticsLeaderboardId, playerIds, expiry: null, limit: 1);
        var records = answer.OwnerRecords.ToDictionary(record => record.OwnerId, record => record.Metadata);
        // Players without a record get null too, replacing whatever was cached, and are then
        // missing from the event's dictionary.
        foreach (var id in playerIds)
            cachedPlayersLeaderboardLifetimeStatsDict[id] =
                LeaderboardDataProvider_core.Read<LifetimeStatsProxy>(records.GetValueOrDefault(id))?.lifetimePlayerRankedStatistics;
        OnPlayersLifetimeLeaderboardStatsRefreshed?.Invoke(GetCachedLifetimeLeaderboardStatsForPlayersOfIds(playerIds));
    }

    [GeneratedRegex($"{ServerConsts.SeasonIdRegexPattern}|LastSeasonData")]
    private static partial Regex SeasonId();
}
