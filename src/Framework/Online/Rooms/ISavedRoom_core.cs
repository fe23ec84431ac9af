namespace Movra.Online;

/// <summary>A room in which the player has a seat.</summary>
public interface ISavedRoom_core : IRoomLabel_core
{
    int GetActorId();

    /// <summary>Those whose turn it is.</summary>
    List<(int ActorId, string? Name)>? GetCurrentActors();

    long GetTimestampOfLastMove();
    bool IsActorCurrentActor(int actorId);
}
