namespace Movra.Online;

/// <summary>How this device is connected with the game server.</summary>
public interface IClientStateSystem_core
{
    bool IsConnected();
    bool IsConnectedAndInRoom();

    /// <summary>Keeps the connection while the program has no time for it.</summary>
    void SetBackgroundService(bool isOn);
}
