using System.Collections;
using System.Net.WebSockets;
using Movra.Logic;
using Movra.Runtime;
using Newtonsoft.Json;

namespace Movra.Online.Nakama;

/// <summary>A part of online play: has the connection to the game server, which all systems share.</summary>
public abstract class OnlineSystem_core
{
    protected const string couldNotConnectKey = "LKey_Core_CouldNotConnect";

    protected ISocket? socket;
    protected IClient? client;
    protected JsonConverter_core jsonConverter = null!;

    public void initSocket(ISocket? socket)
    {
        this.socket = socket;
        if (socket == null)
            DebugLogger_core.Log("Socket Null", DebugLogType.OnlineLogic);
        else
            onSocketInjected();
    }

    public void initClient(IClient? client)
    {
        this.client = client;
        if (client == null)
            DebugLogger_core.Log("Client Null", DebugLogType.OnlineLogic);
        else
            onClientInjected();
    }

    public void initJsonConverter(JsonConverter_core jsonConverter) => this.jsonConverter = jsonConverter;

    /// <summary>The socket isn't connected yet, and the other systems may still be missing.</summary>
    protected virtual void onSocketInjected() { }

    /// <inheritdoc cref="onSocketInjected"/>
    protected virtual void onClientInjected() { }

    protected bool isConnected()
    {
        if (socket == null)
            DebugLogger_core.LogWarning("System's socket null.");
        return socket is { IsConnected: true };
    }

    /// <summary>Whether the server hasn't answered at all.</summary>
    protected static bool isUnreachable(Exception error) => error is HttpRequestException or OperationCanceledException or TimeoutException
        or WebSocketException { WebSocketErrorCode: MainThreadSocketAdapter.Broken };

    /// <summary>Lets it go on by itself. What nobody took care of is told in the log.</summary>
    protected static async void start(Task work)
    {
        try
        {
            await work;
        }
        catch (Exception error) when (error is ApiResponseException or WebSocketException or HttpRequestException or OperationCanceledException or TimeoutException)
        {
            DebugLogger_core.LogWarning($"The game server didn't answer as it should: {error.Message}");
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"Something went wrong online: {error}");
        }
    }

    /// <summary>Does it whenever the player has just been connected, and then every so many seconds.</summary>
    protected void repeatWhileSignedIn(ISessionProvider_core sessionProvider, float seconds, Func<Task> round)
    {
        Routines.Run(Steps());

        IEnumerator Steps()
        {
            while (true)
            {
                yield return Wait.Until(IsSignedIn);
                var now = round();
                start(now);
                yield return now;
                var next = Time.RealNow + seconds;
                yield return Wait.While(() => IsSignedIn() && Time.RealNow < next);
            }
        }

        bool IsSignedIn() => socket is { IsConnected: true } && sessionProvider.Session != null;
    }

    protected static string serializeObject(object? value) => JsonConvert.SerializeObject(value);

    protected static string serializeKeyValue(object? key, object? value) =>
        key == null || value == null ? "" : serializeObject(new KeyValuePair<string?, string?>(key.ToString(), value.ToString()));

    /// <returns>Null for what isn't such a message.</returns>
    protected T? deserializeRoomMessage<T>(string message) where T : class => jsonConverter.DeserializeRoomMessage<T>(message);
}
