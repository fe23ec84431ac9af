namespace Movra.Online.Nakama.Messages;

/// <summary>What the server keeps of each game for its players.</summary>
public class MatchDataInUserGames
{
    public RoomLabel? label;
    public int actorId;
    public List<ActorIdNamePair>? currentActors;
    public long moveLimitTimestamp;
}

public class ActorIdNamePair
{
    public int actorId;
    public string? actorName;

    public (int ActorId, string? Name) GetTuple() => (actorId, actorName);
}
