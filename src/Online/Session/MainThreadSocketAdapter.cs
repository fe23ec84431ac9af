using Movra.Runtime;

namespace Movra.Online.Nakama;

/// <summary>Has everything that comes over the socket arrive between frames, in its order.</summary>
sealed class MainThreadSocketAdapter(ISocketAdapter adapter) : ISocketAdapter
{
    readonly MainThread mainThread = new();

    public event Action? Connected;
    public event Action<string>? Closed;
    public event Action<Exception>? ReceivedError;
    public event Action<ArraySegment<byte>>? Received;

    public static ISocketAdapter Create()
    {
        var inner = new WebSocketAdapter();
        var outer = new MainThreadSocketAdapter(inner);
        inner.Connected += () => outer.Post(() => outer.Connected?.Invoke());
        inner.Closed += reason => outer.Post(() => outer.Closed?.Invoke(reason));
        inner.ReceivedError += error => outer.Post(() => outer.ReceivedError?.Invoke(error));
        inner.Received += buffer =>
        {
            // The next message is read into the same buffer.
            var message = buffer.ToArray();
            outer.Post(() => outer.Received?.Invoke(message));
        };
        return outer;
    }

    public bool IsConnected => adapter.IsConnected;
    public bool IsConnecting => adapter.IsConnecting;
    public Task ConnectAsync(Uri uri, int timeout) => adapter.ConnectAsync(uri, timeout);
    public Task CloseAsync() => adapter.CloseAsync();

    public Task SendAsync(ArraySegment<byte> buffer, bool reliable = true, CancellationToken canceller = default) =>
        adapter.SendAsync(buffer, reliable, canceller);

    void Post(Action call) => mainThread.Post(_ => call(), null);
}
