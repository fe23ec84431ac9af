namespace Movra.Online.Statistics;

/// <summary>Knows what the server calls a statistic.</summary>
public interface IStatIdToServerKeyConverter_core
{
    /// <summary>Empty for what the server doesn't count.</summary>
    string GetServerKey(int statId);
}
