/*
 * Queues the requests for pages so that they run one after another, and keeps the records read so
 * far by their rank. A request only says whether it was accepted; the records or the failure come
 * later through the two events. open sets the pointer and starts the cache afresh, goDown and goUp
 * extend both, and show caches and announces the page. Extending or refreshing therefore needs an
 * open that has finished.
 */
using Movra.Online.Data.Leaderboards;
using Movra.Online.Events;
using Movra.Online.Events.Leaderboards;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Leaderboards;

/// <summary>Pages of the ranking: one is opened at a score, and then grows towards both ends.</summary>
public partial class LeaderboardController_core
{
    /// <summary>The server refuses to list more at once.</summary>
    const int serverLimit = 100;

    CurrentLeaderboardPointer? currentLeaderboardPointer;
    readonly Dictionary<int, ILeaderboardRecord_core> cachedLeaderboardRecordsDict = [];

    /// <summary>Each page continues the one before, so they are read in turn.</summary>
    Task latestPage = Task.CompletedTask;

    public event OnLeaderboardRecordsEvent_core? OnLeaderboardRecordsRefreshed;
    public event SimpleOnlineFailureEvent_core? OnLeaderboardRecordsRefreshFailed;

    public Dictionary<int, ILeaderboardRecord_core> GetAllCachedLeaderboardRecords() =>
        cachedLeaderboardRecordsDict.ToDictionary(entry => entry.Key, entry => entry.Value.GetCopy());

    /// <summary>
    /// The last page waits for those before it, so this covers the whole queue. It is still true
    /// while handlers of the page events run, since they are called from within the page's task.
    /// </summary>
    public bool AreRecordsOnTheirWay() => !latestPage.IsCompleted;

    public LeaderboardControllerInteractionResult RequestLoadOrRefreshRecordsFromScore(int score, int limit, int offset) =>
        score < 0 || limit <= 0 || offset < 0
            ? LeaderboardControllerInteractionResult.NullOrInvalidParams : startPage(session => open(session, score, limit, offset));

    /// <summary>
    /// Fails until an open has finished, even if one is already queued, because the pointer is
    /// checked now and not when the turn comes.
    /// </summary>
    public LeaderboardControllerInteractionResult RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse course, int limit) =>
        course == LoadingRecordsCourse.Invalid || limit <= 0 ? LeaderboardControllerInteractionResult.NullOrInvalidParams
        : currentLeaderboardPointer == null ? LeaderboardControllerInteractionResult.Failed
        : startPage(session => course == LoadingRecordsCourse.Next ? goDown(session, limit) : goUp(session, limit));

    public LeaderboardControllerInteractionResult RequestLoadOrRefreshRecordInRange((int First, int Last)? range) =>
        range is not var (first, last) || first < 0 || last < first
            ? LeaderboardControllerInteractionResult.NullOrInvalidParams
            : startPage(async session => await show(last == first ? [] : (await list(session, last - first, cursor: "")).Records));

    /// <summary>
    /// The lambda reads the pointer's counts in its turn, so pages queued before it that extend the
    /// same pointer are included.
    /// </summary>
    public LeaderboardControllerInteractionResult RequestRefreshAllCachedRecords() =>
        depthLevel != LeaderboardControllerDepthLevel.Full ? LeaderboardControllerInteractionResult.RequestNotSupportedForThisDepthLevel
        : currentLeaderboardPointer is { } pointer
            ? startPage(session => open(session, pointer.Score, pointer.Above + pointer.Below, pointer.Above))
            : LeaderboardControllerInteractionResult.Failed;

    LeaderboardControllerInteractionResult startPage(Func<ISession, Task> load)
    {
        start(latestPage = InTurn(latestPage));
        return LeaderboardControllerInteractionResult.Ok;

        async Task InTurn(Task before)
        {
            await Task.Yield(); // nobody hears the answer before they know that there will be one
            await Task.WhenAny(before); // whatever became of it
            await attempt(load, error => OnLeaderboardRecordsRefreshFailed?.Invoke(error));
        }
    }

    /// <summary>Those of a season that has ended have nothing to do with the next one.</summary>
    void forgetPages()
    {
        currentLeaderboardPointer = null;
        cachedLeaderboardRecordsDict.Clear();
    }

    async Task open(ISession session, int score, int limit, int offset)
    {
        // Both calls come before the cache is cleared, so a failure leaves the open pages as they
        // were. With limit 30 and offset 10 the page begins 10 places above the score, and the
        // pointer gets Above 10 and Below 20.
        var page = await list(session, limit, await cursorAbove(score, offset));
        cachedLeaderboardRecordsDict.Clear();
        currentLeaderboardPointer = new CurrentLeaderboardPointer(score) { Above = offset, Below = limit - offset, NextCursor = page.NextCursor };
        await show(page.Records);
    }

    async Task goDown(ISession session, int limit)
    {
        // Without a next cursor the bottom is reached; the empty page still raises the event, so
        // the request gets its answer.
        if (currentLeaderboardPointer is not { } pointer || string.IsNullOrEmpty(pointer.NextCursor))
        {
            await show([]);
            return;
        }
        var page = await list(session, limit, pointer.NextCursor);
        pointer.NextCursor = page.NextCursor;
        // Grows by what came, as the last page may be shorter than the limit.
        pointer.Below += page.Records.Count;
        await show(page.Records);
    }

    async Task goUp(ISession session, int limit)
    {
        // A cached rank 1 means that the top is open already.
        if (currentLeaderboardPointer is not { } pointer || cachedLeaderboardRecordsDict.ContainsKey(1))
        {
            await show([]);
            return;
        }
        // With Above at 10 and a limit of 20 the list starts 30 places above the score, and its 20
        // records end where the open ones begin, if there are so many.
        var page = await list(session, limit, await cursorAbove(pointer.Score, pointer.Above + limit));
        pointer.Above += limit;
        await show(page.Records);
    }

    async Task<(List<IApiLeaderboardRecord> Records, string? NextCursor)> list(ISession session, int limit, string? cursor)
    {
        var records = new List<IApiLeaderboardRecord>();
        do
        {
            // A limit of 250 is read as 100, 100 and 50, if the server fills each request; the
            // cursor left over leads on from there.
            var page = await client!.ListLeaderboardRecordsAsync(
                session, GetControlledLeaderboardId(), ownerIds: null, expiry: null, Math.Min(limit - records.Count, serverLimit), cursor);
            records.AddRange(page.Records);
            cursor = page.NextCursor;
        }
        while (records.Count < limit && !string.IsNullOrEmpty(cursor));
        return (records, cursor);
    }

    /// <returns>From where to list so that the page begins so many places above the score. Empty at the top.</returns>
    async Task<string> cursorAbove(int score, int offset)
    {
        var payload = serializeObject(new LeaderboardCursorData(GetControlledLeaderboardId(), score, offset));
        var answer = await socket!.RpcAsync("get_rank_cursor_above_score", payload);
        // The payload is itself a JSON string, so it has to be parsed to lose its quotes.
        return JsonConvert.DeserializeObject<string>(answer.Payload) ?? "";
    }

    async Task show(IEnumerable<IApiLeaderboardRecord> apiRecords)
    {
        var records = await recordsFrom(apiRecords);
        var shown = new Dictionary<int, ILeaderboardRecord_core>();
        // Whoever has played since then had another place before.
        var players = records.Select(record => record.GetOwnerId()).ToHashSet();
        // A player cached at rank 7 who now comes at rank 3 would otherwise be listed twice.
        // Dictionary allows Remove during its own enumeration.
        foreach (var (rank, known) in cachedLeaderboardRecordsDict)
            if (players.Contains(known.GetOwnerId()))
                cachedLeaderboardRecordsDict.Remove(rank);
        foreach (var record in records)
        {
            cachedLeaderboardRecordsDict[record.GetRank()] = record;
            shown[record.GetRank()] = record.GetCopy();
        }
        // An empty page reports the range (0, 0); otherwise the range relies on the records coming
        // in the order of their ranks.
        OnLeaderboardRecordsRefreshed?.Invoke(shown, records.Count == 0 ? (0, 0) : (records[0].GetRank(), records[^1].GetRank()));
    }

    /// <summary>What is open of the ranking: how many places above and below a score.</summary>
    class CurrentLeaderboardPointer(int score)
    {
        public int Score => score;
        public int Above { get; set; }
        public int Below { get; set; }
        public string? NextCursor { get; set; }
    }

    record LeaderboardCursorData(string leaderboardId, int targetScore, int offset);
}
