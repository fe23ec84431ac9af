/*
 * Describes a game that the player can come back to: a room label plus the player's own actor id,
 * the actors whose turn data is listed and the time of the last move. Questions about the room go
 * to the wrapped label, and ReplaceProfanity cleans the label first and the actors' names after
 * it.
 */
namespace Movra.Online.Data.Room;

public class SavedRoom_core(
    RoomLabel_core roomLabel, int actorId, List<(int ActorId, string? Name)>? currentActors, long moveLimitTimestamp)
    : ISavedRoom_core, IProfanityElement_core
{
    readonly RoomLabel_core roomLabel = roomLabel;

    /// <summary>
    /// The label is copied, but the list of actors is shared. That works because ReplaceProfanity
    /// puts a new list in place of the old one instead of changing it.
    /// </summary>
    public SavedRoom_core(SavedRoom_core objectToCopy) : this(
        (RoomLabel_core)objectToCopy.roomLabel.GetCopy(), objectToCopy.GetActorId(), objectToCopy.GetCurrentActors(),
        objectToCopy.GetTimestampOfLastMove())
    { }

    /// <summary>Always false: each refresh of the list checks the name again.</summary>
    public bool ProfanityChecked => false;

    public virtual int GetActorId() => actorId;
    public virtual List<(int ActorId, string? Name)>? GetCurrentActors() => currentActors;
    public virtual long GetTimestampOfLastMove() => moveLimitTimestamp;
    /// <summary>
    /// A missing list gives false.
    /// </summary>
    public virtual bool IsActorCurrentActor(int actorId) => currentActors?.Any(actor => actor.ActorId == actorId) == true;

    public virtual string? GetRoomId() => roomLabel.GetRoomId();
    public virtual string? GetRoomName() => roomLabel.GetRoomName();
    public virtual RoomPublicCustomData_Core? GetRoomPublicCustomData() => roomLabel.GetRoomPublicCustomData();
    public virtual RoomLobbyState GetLobbyState() => roomLabel.GetLobbyState();
    public virtual bool IsPasswordProtected() => roomLabel.IsPasswordProtected();
    public virtual int GetMaxPlayers() => roomLabel.GetMaxPlayers();
    public virtual int GetActorsCount() => roomLabel.GetActorsCount();
    public virtual TimeLimit GetTimeLimit() => roomLabel.GetTimeLimit();
    public virtual MatchType_core GetRoomType() => roomLabel.GetRoomType();
    public virtual IRoomLabel_core GetCopy() => new SavedRoom_core(this);

    public virtual async Task<bool> ReplaceProfanity(ProfanityCheckMode_core mode, IProfanitySystem_core? profanitySystem)
    {
        var isNameReplaced = await roomLabel.ReplaceProfanity(mode, profanitySystem);
        if (profanitySystem == null || currentActors == null)
            return isNameReplaced;
        var names = await profanitySystem.ReplaceProfanity(mode, [.. currentActors.Select(actor => actor.Name ?? "")]);
        // Names belong to actors by position alone: for (3, "A") and (7, null) the texts "A" and
        // "" are sent, and the second result goes to actor 7.
        currentActors = [.. currentActors.Zip(names.Result, (actor, name) => (actor.ActorId, name))];
        return isNameReplaced || names.AnythingChanged;
    }
}
