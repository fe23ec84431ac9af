namespace Movra.Online;

/// <summary>The room in which an online game is played.</summary>
public interface IRoomSystem_core
{
    /// <summary>Null outside of games.</summary>
    IGameplaySystem_core? GameplaySystem { get; }

    /// <summary>Whether this device acts for the players that are no people.</summary>
    bool IsLocalPlayerMasterClient();
}
