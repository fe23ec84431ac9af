/*
 * Looks up the server key for a statistic id in its own copy of the given table; an unknown id
 * gives an empty string.
 */
namespace Movra.Online.Statistics;

public sealed class StatIdToServerKeyConverter_core(Dictionary<int, string> keys) : IStatIdToServerKeyConverter_core
{
    readonly Dictionary<int, string> _keys = new(keys);

    public string GetServerKey(int statId) => _keys.GetValueOrDefault(statId, "");
}
