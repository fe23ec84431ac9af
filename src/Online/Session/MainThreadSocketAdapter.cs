using System.Net.WebSockets;
using Movra.Runtime;

namespace Movra.Online.Nakama;

/// <summary>The line to the game server. Whatever happens on it arrives between frames, in its order.</summary>
sealed class MainThreadSocketAdapter : ISocketAdapter
{
    /// <summary>A line that broke without a word is noticed after twice this time.</summary>
    static readonly TimeSpan SignOfLife = TimeSpan.FromSeconds(8);

    /// <summary>Tells a loss of the line from a refusal by the server, which is a <see cref="WebSocketException"/> as well.</summary>
    public const WebSocketError Broken = WebSocketError.ConnectionClosedPrematurely;

    readonly MainThread mainThread = new();
    Line? line;

    public event Action? Connected;
    public event Action<string>? Closed;
    public event Action<Exception>? ReceivedError;
    public event Action<ArraySegment<byte>>? Received;

    public bool IsConnected { get; private set; }
    public bool IsConnecting { get; private set; }

    /// <summary>A new line takes the place of the old one, which ends without a word.</summary>
    public async Task ConnectAsync(Uri uri, int timeout)
    {
        End();
        var opened = line = new Line();
        IsConnecting = true;
        try
        {
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(timeout));
            await opened.Socket.ConnectAsync(uri, patience.Token).ConfigureAwait(false);
            Tell(opened, () =>
            {
                (IsConnected, IsConnecting) = (true, false);
                Connected?.Invoke();
            });
            _ = Task.Run(() => Listen(opened));
        }
        catch
        {
            Tell(opened, End);
            throw;
        }
    }

    public async Task CloseAsync()
    {
        if (line is not { } closing)
            return;
        var wasConnected = IsConnected;
        (line, IsConnected, IsConnecting) = (null, false, false);
        await closing.Close();
        if (wasConnected)
            Closed?.Invoke("");
    }

    public async Task SendAsync(ArraySegment<byte> buffer, bool reliable = true, CancellationToken canceller = default)
    {
        if (!IsConnected || line is not { } used)
            throw new WebSocketException(Broken, "Not connected");
        await used.Send(buffer, canceller);
    }

    async Task Listen(Line heard)
    {
        Exception? breakdown = null;
        try
        {
            while (await heard.Receive() is { } message)
                Tell(heard, () => Received?.Invoke(message));
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or ObjectDisposedException or IOException)
        {
            breakdown = error;
        }
        await heard.Close().ConfigureAwait(false);
        Tell(heard, () =>
        {
            End();
            if (breakdown != null)
                ReceivedError?.Invoke(breakdown);
            Closed?.Invoke(breakdown?.Message ?? "");
        });
    }

    void End()
    {
        line?.Socket.Abort();
        (line, IsConnected, IsConnecting) = (null, false, false);
    }

    /// <summary>What comes from a line that was given up is of no interest any more.</summary>
    void Tell(Line teller, Action news) => mainThread.Post(_ =>
    {
        if (teller == line)
            news();
    }, null);

    sealed class Line
    {
        const int LongestMessage = 16 * 1024 * 1024;
        static readonly TimeSpan PatienceAtTheEnd = TimeSpan.FromSeconds(2);

        readonly SemaphoreSlim sending = new(1);
        readonly byte[] buffer = new byte[64 * 1024];

        public ClientWebSocket Socket { get; } = new()
        {
            Options = { KeepAliveInterval = SignOfLife, KeepAliveTimeout = SignOfLife },
        };

        /// <summary>One message after the other, however many want to send.</summary>
        public async Task Send(ArraySegment<byte> message, CancellationToken canceller)
        {
            await sending.WaitAsync(canceller).ConfigureAwait(false);
            try
            {
                await Socket.SendAsync(message, WebSocketMessageType.Text, endOfMessage: true, canceller).ConfigureAwait(false);
            }
            catch (Exception error) when (error is WebSocketException or ObjectDisposedException or IOException)
            {
                throw new WebSocketException(Broken, "The line broke", error);
            }
            finally
            {
                sending.Release();
            }
        }

        /// <returns>Null when the server has closed the line.</returns>
        public async Task<byte[]?> Receive()
        {
            using var message = new MemoryStream();
            while (true)
            {
                var part = await Socket.ReceiveAsync(buffer, CancellationToken.None).ConfigureAwait(false);
                if (part.MessageType == WebSocketMessageType.Close)
                    return null;
                message.Write(buffer, 0, part.Count);
                if (message.Length > LongestMessage)
                    throw new IOException("The message is too long");
                if (part.EndOfMessage)
                    return message.ToArray();
            }
        }

        /// <summary>Politely, if the server still listens.</summary>
        public async Task Close()
        {
            try
            {
                using var patience = new CancellationTokenSource(PatienceAtTheEnd);
                await Socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, "", patience.Token).ConfigureAwait(false);
            }
            catch (Exception error) when (error is WebSocketException or OperationCanceledException or InvalidOperationException or IOException)
            {
                // It is closed already.
            }
            Socket.Dispose();
        }
    }
}
