namespace Movra.Online;

/// <summary>What a game did to the rank and the score of one player.</summary>
public interface IPlayerLeaderboardScoringChange_core
{
    int GetPlace();
    int GetRankAfterGame();
    int GetScoreAfterGame();
    int GetDeltaRank();
    int GetDeltaScore();
    HumanActorGameResultType GetHumanActorGameResultType();
}
