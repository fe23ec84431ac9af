namespace Movra.Online.Statistics;

/// <summary>Knows what the server calls a statistic.</summary>
public sealed class StatIdToServerKeyConverter_core(Dictionary<int, string> keys)
{
    readonly Dictionary<int, string> _keys = new(keys);

    /// <summary>Empty for what the server doesn't count.</summary>
    public string GetServerKey(int statId) => _keys.GetValueOrDefault(statId, "");
}
