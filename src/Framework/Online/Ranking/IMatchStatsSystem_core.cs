using Movra.Online.Events;

namespace Movra.Online;

/// <summary>Marks what can be handed in as the statistics of an online game.</summary>
public interface ISubmitStatisticsOpData;

/// <summary>Hands in what players did in their games.</summary>
public interface IMatchStatsSystem_core
{
    event SimpleOnlineEvent_core? OnSumbitLocalStatisticsFailed;
    event SimpleOnlineEvent_core? OnSumbitLocalStatisticsSuccesfullyFinished;

    void SubmitOnlineGameStatistics(ISubmitStatisticsOpData? data, Action? onSuccesfullyFinished = null);
    void SubmitOfflineGameStatistics(CustomLocalGameStatistics? data);
}

/// <summary>What the player did in games on this device.</summary>
public class CustomLocalGameStatistics
{
    public CustomStatisticCollectionSubmitingByClient? customStatistics;
    public int gamesPlayed;
    public int gamesAbandoned;
    public List<int>? gamesFinished;
}

public class CustomStatisticCollectionSubmitingByClient
{
    /// <summary>By the statistic's name at the server.</summary>
    public Dictionary<string, List<float>>? stats;
}
