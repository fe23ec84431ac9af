using Movra.Logic.ObjectCore;

namespace Movra.Online;

/// <summary>A seat of the game, and who or what plays there.</summary>
public interface IActorData_core
{
    int ActorID { get; }
    string? ActorName { get; }
    PlayerType PlayerType { get; }

    /// <summary>Which player of the game it is.</summary>
    int ActorInGameID { get; }

    ActorCustomData_Core? ActorCustomData { get; }
}
