namespace Movra.Online;

/// <summary>How this device is connected with the game server.</summary>
public interface IClientStateSystem_core
{
    ClientState_core GetClientState();
    bool IsConnected();
    bool IsConnectedAndInRoom();
    bool IsConnectedAndInLobby();
    bool IsAbleToJoinRoom();

    /// <summary>Keeps the connection while the program has no time for it.</summary>
    void SetBackgroundService(bool isOn);
}
