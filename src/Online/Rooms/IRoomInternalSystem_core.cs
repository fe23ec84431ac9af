using Movra.Online.Events.Lobby;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama;

/// <summary>The room as the other online systems see it.</summary>
public interface IRoomInternalSystem_core : IRoomSystem_core, IActorsCustomDataOperator_core
{
    /// <summary>Matched players come to decide whether to play.</summary>
    event OnRoomJoinedEvent_core? OnSilentJoinedToMMRoom;

    /// <summary>Null outside of rooms.</summary>
    RoomState? RoomState { get; set; }

    /// <summary>Whether there is a save, and no newer one on its way.</summary>
    bool IsSaveFilled();

    void UpdateGameSaveFromResponse(string convertedStateUTF8);
    void ClearRoomData();
    string ServerErrorKeyToLocalizationKey(string serverError);

    /// <returns>Whether the request went out. The data changes when the room answers.</returns>
    bool UpdateRoomPublicCustomData(RoomPublicCustomData_Core? roomPublicCustomData);
}

/// <summary>What a game decides about the data of its seats and rooms.</summary>
public interface IActorsCustomDataOperator_core
{
    /// <summary>Brings the list of rooms up to date with who sits in this one.</summary>
    bool UpdateRoomPublicCustomData();

    bool CheckIfActorCustomDataIsLegalToJoin(ActorCustomData_Core actorCustomData);
}
