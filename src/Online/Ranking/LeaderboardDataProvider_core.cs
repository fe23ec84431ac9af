/*
 * Turns what the ranking service answers into the records that the other online code reads.
 * GetLeaderboardRecordFromIApiElement parses the numbers and leaves the metadata to
 * GetLeaderboardRecordCustomDataFromJson, which a game can override to read a type of its own. The
 * static Read does the JSON work for it and for LeaderboardSystem_core.
 */
using System.Globalization;
using Movra.Online.Data.Leaderboards;
using Newtonsoft.Json;

namespace Movra.Online.Nakama;

/// <summary>A game whose rankings know more than the framework's derives its own.</summary>
public class LeaderboardDataProvider_core : ILeaderboardDataProvider_core
{
    public virtual ILeaderboardData_core GetLeaderboardData(SeasonData seasonData) =>
        new LeaderboardData_core(SeasonStatus.Current, seasonData.startTimestamp, seasonData.endTimestamp, null, seasonData.seasonNameLKey);

    public virtual ILifetimePlayerRankedStatistics_core GetPlayerLifetimeLeaderboardDataStats(LifetimePlayerRankedStatistics_core stats) =>
        stats.GetCopy();

    public virtual ILeaderboardRecord_core GetLeaderboardRecordFromIApiElement(IApiLeaderboardRecord apiRecord)
    {
        // A TryParse that fails leaves zero, so a record with a missing or malformed number still
        // comes back, with 0 in that place. The invariant culture reads "12.5" alike where
        // decimals are written with a comma.
        float.TryParse(apiRecord.Score, CultureInfo.InvariantCulture, out var score);
        long.TryParse(apiRecord.Subscore, CultureInfo.InvariantCulture, out var subscore);
        int.TryParse(apiRecord.Rank, CultureInfo.InvariantCulture, out var rank);
        return new LeaderboardRecord_core(
            apiRecord.LeaderboardId, apiRecord.Username ?? "", apiRecord.OwnerId, score, subscore, rank, apiRecord.NumScore,
            GetLeaderboardRecordCustomDataFromJson(apiRecord.Metadata));
    }

    protected virtual ILeaderboardCustomData_core? GetLeaderboardRecordCustomDataFromJson(string? json) =>
        Read<LeaderboardRecordCustomData_core>(json);

    /// <returns>Null for what isn't such a record.</returns>
    public static T? Read<T>(string? json) where T : class
    {
        try
        {
            return string.IsNullOrEmpty(json) ? null : JsonConvert.DeserializeObject<T>(json);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
