namespace Movra.Online.Data.Room;

public class SavedRoom_core(
    RoomLabel_core roomLabel, int actorId, List<(int ActorId, string? Name)>? currentActors, long moveLimitTimestamp)
    : ISavedRoom_core, IProfanityElement_core
{
    /// <summary>Always false: each refresh of the list checks the name again.</summary>
    public bool ProfanityChecked => false;

    public int GetActorId() => actorId;
    public List<(int ActorId, string? Name)>? GetCurrentActors() => currentActors;
    public long GetTimestampOfLastMove() => moveLimitTimestamp;
    public bool IsActorCurrentActor(int actorId) => currentActors?.Any(actor => actor.ActorId == actorId) == true;

    public string? GetRoomId() => roomLabel.GetRoomId();
    public string? GetRoomName() => roomLabel.GetRoomName();
    public RoomPublicCustomData_Core? GetRoomPublicCustomData() => roomLabel.GetRoomPublicCustomData();
    public RoomLobbyState GetLobbyState() => roomLabel.GetLobbyState();
    public bool IsPasswordProtected() => roomLabel.IsPasswordProtected();
    public int GetMaxPlayers() => roomLabel.GetMaxPlayers();
    public int GetActorsCount() => roomLabel.GetActorsCount();
    public TimeLimit GetTimeLimit() => roomLabel.GetTimeLimit();
    public MatchType_core GetRoomType() => roomLabel.GetRoomType();
    public IRoomLabel_core GetCopy() => new SavedRoom_core(new RoomLabel_core(roomLabel), actorId, currentActors, moveLimitTimestamp);

    public Task<bool> ReplaceProfanity(ProfanityCheckMode_core mode, IProfanitySystem_core? profanitySystem) =>
        roomLabel.ReplaceProfanity(mode, profanitySystem);
}
