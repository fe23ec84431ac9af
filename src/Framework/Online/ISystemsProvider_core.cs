namespace Movra.Online;

/// <summary>The one way to the online systems. A system that isn't there is null.</summary>
public interface ISystemsProvider_core
{
    IClientStateSystem_core? ClientStateSystem { get; }
    ILobbySystem_core? LobbySystem { get; }
    IRoomSystem_core? RoomSystem { get; }
}
