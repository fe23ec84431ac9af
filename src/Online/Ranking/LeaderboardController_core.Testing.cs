using Movra.Logic;
using Movra.Online.Events;

namespace Movra.Online.Nakama.V1.Leaderboards;

/// <summary>For developers: a ranking to try things on, and a look at what lies behind a cursor.</summary>
public partial class LeaderboardController_core
{
    public const string TestLeaderboardId = "LargerPopulationLeaderboardTest";

    const int recordsInLog = 10;

    /// <summary>The one that the server is set up with. It is never written to the log.</summary>
    public string DeveloperPassPhrase { private get; set; } = "";

    public event SimpleOnlineEvent_core? OnScoreSetSucceeded;

    public void RequestCreateLeaderboard(string leaderboardId)
    {
        if (!string.IsNullOrEmpty(leaderboardId))
            start(CreateLeaderboard(leaderboardId));
    }

    public void RequestSetScore(string playerId, string username, int score)
    {
        if (!string.IsNullOrEmpty(playerId) && score > 0)
            start(SetScore(new SetScoreData(TestLeaderboardId, score, playerId, username, DeveloperPassPhrase)));
    }

    /// <returns>Nothing: what it finds is written to the log.</returns>
    public string RequestGetLeaderboardCursorForScore(int score, int offset)
    {
        start(attempt(async session =>
        {
            var cursor = await cursorAbove(score, offset);
            DebugLogger_core.Log($"The cursor {offset} places above {score}: {cursor}", DebugLogType.OnlineLogic);
            foreach (var record in (await list(session, recordsInLog, cursor)).Records)
                DebugLogger_core.Log($"{record.Rank}. {record.Username} : {record.Score}", DebugLogType.OnlineLogic);
        }, null));
        return "";
    }

    async Task CreateLeaderboard(string leaderboardId)
    {
        var answer = await socket!.RpcAsync("create_test_leaderboard", serializeObject(new { leaderboardId, a_dev = DeveloperPassPhrase }));
        DebugLogger_core.Log($"CreateLeaderboard response: {answer.Payload}", DebugLogType.OnlineLogic);
    }

    async Task SetScore(SetScoreData data)
    {
        await socket!.RpcAsync("submit_test_score", serializeObject(data));
        OnScoreSetSucceeded?.Invoke();
    }

    record SetScoreData(string leaderboardId, int score, string userId, string username, string a_dev);
}
