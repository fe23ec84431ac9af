namespace Movra.Online.Data.Statistics;

public enum TrackableOnlineStatType { Core = 1, Custom = 2 }

/// <summary>Names something that the server counts. Only the name tells two apart.</summary>
public readonly record struct OnlineStat_core
{
    /// <summary>The class in which a game names its own.</summary>
    public const string InGameClassName = "Movra.Online.Data.Statistics.OnlineStat";

    public static readonly OnlineStat_core Unknown = new("Unknown", TrackableOnlineStatType.Core);
    public static readonly OnlineStat_core GamesCompleted = new("GamesCompleted", TrackableOnlineStatType.Core);

    public OnlineStat_core(string? statId, TrackableOnlineStatType statType) => StatID = statId;

    public string? StatID { get; }
}
