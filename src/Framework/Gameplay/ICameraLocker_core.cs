namespace Movra.ControllersAndViews;

/// <summary>Is asked before the player may move the camera.</summary>
public interface ICameraLocker_core
{
    bool ShouldCameraBeLocked();
}

/// <summary>Marks a state of the game that may lock the camera.</summary>
public interface ICameraLockerForGameplayControllerState_core;
