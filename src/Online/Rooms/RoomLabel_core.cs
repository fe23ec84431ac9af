/*
 * Holds what a list of rooms shows about one room: name, limits, seats, lobby state and custom
 * data. The getters answer from the values given at construction, and only ReplaceProfanity
 * changes anything afterwards. It swaps the name, lets the custom data clean itself and then sets
 * ProfanityChecked.
 */
namespace Movra.Online.Data.Room;

public class RoomLabel_core(
    string? roomId, string? roomName, RoomPublicCustomData_Core? roomPublicCustomData, TimeLimit timeLimit, int maxPlayers,
    int actorsCount, bool passwordProtected, RoomLobbyState roomLobbyState, MatchType_core roomType)
    : IRoomLabel_core, IProfanityElement_core
{
    /// <summary>
    /// Takes over the parameter's name, so the members below read this field and see the name that
    /// ReplaceProfanity puts in.
    /// </summary>
    string? roomName = roomName;

    /// <summary>The copy counts as not checked.</summary>
    public RoomLabel_core(RoomLabel_core? objectToCopy) : this(
        objectToCopy?.GetRoomId(), objectToCopy?.roomName, objectToCopy?.GetRoomPublicCustomData(), objectToCopy?.GetTimeLimit() ?? default,
        objectToCopy?.GetMaxPlayers() ?? 0, objectToCopy?.GetActorsCount() ?? 0, objectToCopy?.IsPasswordProtected() ?? false,
        objectToCopy?.GetLobbyState() ?? default, objectToCopy?.GetRoomType() ?? default)
    { }

    public bool ProfanityChecked { get; private set; }

    public virtual string? GetRoomId() => roomId;
    public virtual string? GetRoomName() => roomName;
    public virtual RoomPublicCustomData_Core? GetRoomPublicCustomData() => roomPublicCustomData;
    public virtual RoomLobbyState GetLobbyState() => roomLobbyState;
    public virtual bool IsPasswordProtected() => passwordProtected;
    public virtual int GetMaxPlayers() => maxPlayers;
    public virtual int GetActorsCount() => actorsCount;
    public virtual TimeLimit GetTimeLimit() => timeLimit;
    public virtual MatchType_core GetRoomType() => roomType;
    public virtual IRoomLabel_core GetCopy() => new RoomLabel_core(this);

    public virtual async Task<bool> ReplaceProfanity(ProfanityCheckMode_core mode, IProfanitySystem_core? profanitySystem)
    {
        // Without a system nothing is checked, so ProfanityChecked keeps its value.
        if (profanitySystem == null)
            return false;
        var name = await profanitySystem.ReplaceProfanity(mode, roomName ?? "");
        roomName = name.Result;
        // Awaited before the result is put together: inside the || below, a replaced name would
        // leave the custom data unchecked.
        var customDataReplaced = roomPublicCustomData is IProfanityElement_core element && await element.ReplaceProfanity(mode, profanitySystem);
        ProfanityChecked = true;
        return name.AnythingReplaced || customDataReplaced;
    }
}
