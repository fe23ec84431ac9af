using Movra.Logic.ObjectCore;
using Movra.Online.Data.Actors;
using Movra.Online.Nakama.Messages;
using Movra.Online.Nakama.V1.Gameplay;

namespace Movra.Online.Sample;

sealed class SampleActorsSystem : ActorsSystem_core
{
    /// <summary>Computer players always are.</summary>
    public override bool IsPlayerReady(int actorId) =>
        currentRoomState?.actorsData.actors.GetValueOrDefault(actorId) is { } actor
        && (actor.playerType.IsAI() || actor.actorCustomData is SampleActorCustomData { isReady: true });
}

/// <summary>What this game adds to a seat.</summary>
public sealed class SampleActorCustomData : ActorCustomData_Core
{
    public bool isReady;
}

sealed class SampleActorDataProvider : IActorDataProvider_core
{
    public ActorCustomData_Core? GetActorData(ActorData actorData) => actorData.actorCustomData;

    /// <summary>Who is matched with others came to play.</summary>
    public ActorCustomData_Core GetRandomActorCustomData(PlayerType playerType) => new SampleActorCustomData { isReady = true };
}
