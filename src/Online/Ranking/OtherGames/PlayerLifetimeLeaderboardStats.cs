using Movra.Online.Data.Leaderboards;

namespace Movra.Online.Nakama;

/// <summary>What a player has reached in all seasons, without the times at which they did.</summary>
public class PlayerLifetimeLeaderboardStats
{
    public string? playerId;
    public int gamesFinished;
    public int gamesResigned;
    public int victories;
    public int bestRankId;
    public float bestScore;
    public PlayerLifetimeLeaderboardCustomStats_core? customStats;
}
