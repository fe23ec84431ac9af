using System.Net;
using System.Runtime.ExceptionServices;
using Movra.Logic;

namespace Movra.Online.Nakama;

/// <summary>Makes what all systems talk to the game server with.</summary>
public static class SocketAndClientInstaller
{
    /// <param name="settings">Without a server's address every call fails.</param>
    public static (IClient Client, ISocket Socket) Create(ScriptableConnectionData? settings)
    {
        var adapter = new MainThreadSocketAdapter();
        if (settings is not { ServerIPAdress: not "" })
            return (new Client("", "", -1, ""), new Socket(adapter));
        if (settings.ServerConnectionScheme == "http" && !IsThisMachine(settings.ServerIPAdress))
            DebugLogger_core.LogWarning($"Passwords travel to {settings.ServerIPAdress} unprotected: its scheme should be https.");
        var client = new Client(settings.ServerConnectionScheme, settings.ServerIPAdress, settings.Port, settings.ServerKey);
        var socket = Socket.From(client, adapter);
        socket.ReceivedError += error =>
        {
            // What the game stumbles over in a message would be kept silent here. A line that broke is told of elsewhere.
            if (socket.IsConnected)
                ExceptionDispatchInfo.Throw(error);
        };
        return (client, socket);
    }

    static bool IsThisMachine(string host) =>
        host == "localhost" || (IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address));
}
