namespace Movra.Online;

public interface IGameResult_core
{
    int GetID();
    GameResultCreationReason GetCreationReason();

    /// <summary>Copies, by the actor's id.</summary>
    Dictionary<int, IPlayerLeaderboardScoringChange_core> GetActorsResults();
}
