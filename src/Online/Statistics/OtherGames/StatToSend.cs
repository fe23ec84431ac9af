using Movra.Managers;

namespace Movra.Online.Statistics;

/// <summary>By how much a statistic of the player's own records has changed.</summary>
public interface IStatToSend
{
    /// <summary>Its name at the server.</summary>
    string StatID { get; }
    int ValueDelta { get; }

    /// <summary>-1 and 9999 are the game itself.</summary>
    int InGamePlayerOwnerID { get; }
}

public sealed class StatToSend(StatisticStruct statistic, float valueDelta, int inGamePlayerOwnerID) : IStatToSend
{
    public string StatID => statistic.statKeyName;
    public int ValueDelta => (int)valueDelta;
    public int InGamePlayerOwnerID => inGamePlayerOwnerID;
}
