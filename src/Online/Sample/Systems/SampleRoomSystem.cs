using Movra.Online.Nakama.V1.Room;

namespace Movra.Online.Sample;

sealed class SampleRoomSystem : RoomSystem_core
{
    public override bool CheckIfActorCustomDataIsLegalToJoin(ActorCustomData_Core actorCustomData) => actorCustomData is SampleActorCustomData;

    /// <summary>Whoever looks for a game sees with whom it would be.</summary>
    public override bool UpdateRoomPublicCustomData() => UpdateRoomPublicCustomData(new SamplePublicRoomData
    {
        players = string.Join(", ", ActorsSystem.GetActorsDataList().Select(actor => actor.ActorName)),
    });

    /// <summary>The game begins by itself when every seat is taken and everybody is ready.</summary>
    public override bool CanGameBeStarted() =>
        base.CanGameBeStarted() && GetNumberOfPlayersInRoom() == GetMaxNumberOfPlayersInRoom() && ActorsSystem.AreAllPlayersReadyToPlay();
}

public sealed class SamplePublicRoomData : RoomPublicCustomData_Core
{
    public string? players;
}

public sealed class SampleRoomData : RoomCustomData_Core;
