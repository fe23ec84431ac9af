using Movra.Platform;

namespace Movra.Online.Nakama;

/// <summary>Where the game server is, and what it wants to hear from a client: "Configuration Data/NakamaConnectionData.json".</summary>
public sealed class ScriptableConnectionData
{
    const string AssetPath = "Configuration Data/NakamaConnectionData";

    [Saved] readonly string serverConnectionScheme = "http";
    [Saved] readonly string serverIPAdress = "";
    [Saved] readonly int port;
    [Saved] readonly string serverKey = "plainsrvxk";
    [Saved] readonly string httpKey = "plainrpcaccess";

    public ScriptableConnectionData() { }

    /// <summary>The same keys for a server elsewhere.</summary>
    public ScriptableConnectionData(ScriptableConnectionData keys, string scheme, string host, int port)
        : this(scheme, host, port, keys.serverKey, keys.httpKey) { }

    public ScriptableConnectionData(string scheme, string host, int port, string serverKey, string httpKey)
    {
        (serverConnectionScheme, serverIPAdress, this.port) = (scheme, host, port);
        (this.serverKey, this.httpKey) = (serverKey, httpKey);
    }

    public string ServerConnectionScheme => serverConnectionScheme;
    public string ServerIPAdress => serverIPAdress;
    public int Port => port;
    public string ServerKey => serverKey;

    /// <summary>Opens the functions that a player may call before signing in.</summary>
    public string HttpKey => httpKey;

    public static ScriptableConnectionData? Load() => Assets.Load<ScriptableConnectionData>(AssetPath);
}
