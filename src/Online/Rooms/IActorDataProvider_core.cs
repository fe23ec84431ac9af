using Movra.Logic.ObjectCore;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Data.Actors;

/// <summary>What a game adds to the seats.</summary>
public interface IActorDataProvider_core
{
    ActorCustomData_Core? GetActorData(ActorData actorData);
    ActorCustomData_Core GetRandomActorCustomData(PlayerType playerType);
}
