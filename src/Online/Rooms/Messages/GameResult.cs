/*
 * Holds the outcome of a game for its actors and hands it out as copies, so that callers can't
 * change the stored numbers. GetActorsResults keys them by actor id, ByPlayer by the id that the
 * caller's function gives. Both return an empty dictionary when there are no results.
 */
namespace Movra.Online.Nakama.Messages;

/// <summary>What a game, or somebody's early end of it, did to the ranking.</summary>
public class GameResult : IGameResult_core
{
    public int resultId;
    public long creationTime;
    public GameResultCreationReason creationReason;
    public Dictionary<int, ActorGameResult>? actorsResults;

    /// <summary>When each user saw it.</summary>
    public Dictionary<string, long>? acknowledgements;

    /// <summary>
    /// Json.NET creates the record through this one. The other constructor needs a finished result
    /// to copy from.
    /// </summary>
    public GameResult() { }

    /// <summary>The copy shares the results of the actors, and nobody has seen it.</summary>
    public GameResult(GameResult objectToCopy, int id)
    {
        resultId = id;
        creationTime = objectToCopy.creationTime;
        creationReason = objectToCopy.creationReason;
        actorsResults = objectToCopy.actorsResults;
    }

    public int GetID() => resultId;
    public GameResultCreationReason GetCreationReason() => creationReason;
    public GameResult GetCopy(int id) => new(this, id);

    /// <summary>Copies, by the id of the player in the game.</summary>
    public Dictionary<int, IPlayerLeaderboardScoringChange_core> ByPlayer(Func<int, int> getActorInGameID)
    {
        // Two actors with the same id in the game leave one entry: if 4 and 7 both give 1, the one
        // read later stays.
        var changes = new Dictionary<int, IPlayerLeaderboardScoringChange_core>();
        foreach (var (actorId, result) in actorsResults ?? [])
            changes[getActorInGameID(actorId)] = result.GetCopy();
        return changes;
    }

    public Dictionary<int, IPlayerLeaderboardScoringChange_core> GetActorsResults() =>
        actorsResults?.ToDictionary(result => result.Key, IPlayerLeaderboardScoringChange_core (result) => result.Value.GetCopy()) ?? [];
}

public class ActorGameResult : IPlayerLeaderboardScoringChange_core
{
    public int place;
    public int rankAfterGame;
    public int scoreAfterGame;
    public int deltaRank;
    public int deltaScore;
    public HumanActorGameResultType humanActorGameResultType;

    public int GetPlace() => place;
    public int GetRankAfterGame() => rankAfterGame;
    public int GetScoreAfterGame() => scoreAfterGame;
    public int GetDeltaRank() => deltaRank;
    public int GetDeltaScore() => deltaScore;
    public HumanActorGameResultType GetHumanActorGameResultType() => humanActorGameResultType;
    /// <summary>
    /// A shallow copy is enough to keep changes to its numbers away from the stored result.
    /// </summary>
    public ActorGameResult GetCopy() => (ActorGameResult)MemberwiseClone();
}

/// <summary>
/// Names the actor beside the result, since ActorGameResult itself doesn't say whose it is.
/// </summary>
public class EndGameActorResultForMessage
{
    public int actorId;
    public ActorGameResult? actorResult;
}
