namespace Movra.Online.Statistics;

/// <summary>The ids of the statistics that the server counts for every game.</summary>
public sealed record CustomLocalGameStatisticsConfig_core(int GamesPlayedID, int GamesAbandonedID, int GamesFinished);
