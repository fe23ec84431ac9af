namespace Movra.Online;

/// <summary>The one way to the online systems. A system that isn't there is null.</summary>
public interface ISystemsProvider_core
{
    IRoomSystem_core? RoomSystem { get; }
}
