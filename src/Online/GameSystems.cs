using Movra.Online.Data.Actors;
using Movra.Online.Data.Room;
using Movra.Online.Nakama.V1.Room;

namespace Movra.Online.Nakama;

/// <summary>What a game brings along to be played online.</summary>
public record GameSystems(RoomSystem_core Room, IGameplayInternalSystem_core Gameplay, IActorsInternalSystem_core Actors)
{
    public IRoomDataProvider_core? RoomData { get; init; }
    public IRoomCustomDataProvider_core? RoomCustomData { get; init; }
    public IActorDataProvider_core? ActorData { get; init; }

    /// <summary>Without it nobody is matched with others.</summary>
    public IMatchmakingQueryDataInterpreter_core? MatchmakingQueryData { get; init; }
}
