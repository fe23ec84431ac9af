using Movra.AchievementsAndStatistics;

namespace Movra.Online.Statistics;

public static class SendersUtils_core
{
    /// <summary>By the player's id in the game, then by the statistic's name at the server. What belongs to the game itself is left out.</summary>
    public static Dictionary<int, Dictionary<string, List<float>>> GetPlayersStats(
        List<IStatChange_core>? changes, Func<int, string>? getStatIdName)
    {
        var players = new Dictionary<int, Dictionary<string, List<float>>>();
        if (getStatIdName == null)
            return players;
        foreach (var change in changes ?? [])
        {
            if (Owner.IsGame(change.ownerId))
                continue;
            if (!players.TryGetValue(change.ownerId, out var stats))
                players[change.ownerId] = stats = [];
            Add(stats, getStatIdName(change.statId), change.deltaValue);
        }
        return players;
    }

    internal static void Add(Dictionary<string, List<float>> stats, string key, float delta)
    {
        if (key.Length == 0)
            return;
        if (!stats.TryGetValue(key, out var deltas))
            stats[key] = deltas = [];
        deltas.Add(delta);
    }
}
