namespace Movra.Online.Nakama.V1.ClientState;

/// <summary>Whether the player is connected, and whether in a room.</summary>
public class ClientStateSystem_core(ILobbySystem_core lobbySystem) : OnlineSystem_core, IClientStateSystem_core
{
    public ClientState_core GetClientState() => lobbySystem.IsInRoom ? ClientState_core.InRoom : ClientState_core.InLobby;
    public bool IsConnected() => isConnected();
    public bool IsConnectedAndInRoom() => isConnected() && lobbySystem.IsInRoom;
    public bool IsConnectedAndInLobby() => isConnected() && !lobbySystem.IsInRoom;
    public bool IsAbleToJoinRoom() => true;

    /// <summary>A program on the desktop always has time for its connection.</summary>
    public void SetBackgroundService(bool isOn) { }
}
