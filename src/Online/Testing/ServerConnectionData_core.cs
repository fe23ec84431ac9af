/*
 * Holds one account's client, session and socket for a server. Initialize must be completed before
 * the calls, which use these without a null check; SignOut clears them, after which Initialize
 * connects anew. Call goes over HTTP with the server's key, CallAsPlayer over the socket as the
 * signed-in account.
 */
using Movra.Logic;

namespace Movra.Online.Nakama.Testing;

/// <summary>A connection of the rooms tester's own, beside that of the game.</summary>
public sealed class ServerConnectionData_core(RoomsTesterSettings.Server settings)
{
    const int ConnectionSeconds = 30;

    Client? Client { get; set; }
    ISession? Session { get; set; }
    ISocket? Socket { get; set; }

    public string Email => settings.Email;
    public string Password => settings.Password;

    /// <summary>
    /// Empty before Initialize and after SignOut.
    /// </summary>
    public string GetUserID() => Session?.UserId ?? "";

    /// <summary>Makes the account when there is none.</summary>
    public async Task Initialize()
    {
        if (Socket is { IsConnected: true })
            return;
        // Each step needs the one before: the client signs in, and the socket connects with the
        // session that this gives.
        Client = new Client(settings.Scheme, settings.Host, settings.Port, settings.ServerKey);
        Session = await Client.AuthenticateEmailAsync(settings.Email, settings.Password);
        Socket = global::Nakama.Socket.From(Client, new MainThreadSocketAdapter());
        await Socket.ConnectAsync(Session, appearOnline: false, ConnectionSeconds, "en");
    }

    /// <summary>Whoever comes back meanwhile gets another connection.</summary>
    public async Task SignOut()
    {
        // The fields are emptied before the first await, so an Initialize that runs meanwhile sets
        // up new ones, and only the old connection is closed below.
        var (client, session, socket) = (Client, Session, Socket);
        (Client, Session, Socket) = (null, null, null);
        try
        {
            if (client != null && session != null)
                await client.SessionLogoutAsync(session);
            if (socket != null)
                await socket.CloseAsync();
        }
        catch (Exception error)
        {
            // Only logged, because RoomsTester_core doesn't wait for the result and wouldn't see
            // an exception.
            DebugLogger_core.LogError(error.Message);
        }
    }

    /// <summary>Calls a function that belongs to no player.</summary>
    public async Task<string> Call(string function, string payload) =>
        (await Client!.RpcAsync(settings.HttpKey, function, payload)).Payload;

    /// <summary>
    /// The server sees the account of the session here, so what the function creates is asked for
    /// by that player.
    /// </summary>
    public async Task<string> CallAsPlayer(string function, string payload) => (await Socket!.RpcAsync(function, payload)).Payload;

    public async Task<IEnumerable<IApiStorageObject>> List(string collection, string userId, int limit) =>
        (await Client!.ListUsersStorageObjectsAsync(Session!, collection, userId, limit)).Objects;
}
