using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Movra.Tests;

/// <summary>Lies between a player and the server, and can be pulled out.</summary>
sealed class Cable : IDisposable
{
    readonly TcpListener _end = new(IPAddress.Loopback, 0);
    readonly ConcurrentBag<TcpClient> _players = [], _servers = [];
    readonly int _server;
    volatile bool _isMute;

    public Cable(int server)
    {
        _server = server;
        _end.Start();
        _ = Task.Run(Listen);
    }

    public int Port => ((IPEndPoint)_end.LocalEndpoint).Port;

    /// <summary>While it is out nobody gets through.</summary>
    public bool IsOut { get; private set; }

    /// <summary>How many calls the server is still too busy to answer.</summary>
    public int Refusals { get; set; }

    /// <summary>What a web server before it answers then, with a page for people.</summary>
    public string Refusal { get; set; } = "503 Service Unavailable";

    /// <summary>Until it is pulled out, the server hears the player, but its answers stay away.</summary>
    public void HoldAnswers() => _isMute = true;

    /// <summary>Whether also the server hears that it was pulled out. Else it goes on talking to nobody.</summary>
    public bool IsLossNoticed { get; set; } = true;

    public void PullOut()
    {
        IsOut = true;
        foreach (var connection in IsLossNoticed ? _players.Concat(_servers) : _players)
            connection.Close();
        _isMute = false;
    }

    public void PlugIn() => IsOut = false;

    public void Dispose()
    {
        IsLossNoticed = true;
        PullOut();
        _end.Stop();
    }

    async Task Listen()
    {
        try
        {
            while (true)
            {
                var player = await _end.AcceptTcpClientAsync();
                if (Refusals > 0)
                    await Refuse(player);
                else if (IsOut)
                    player.Close();
                else
                    _ = Connect(player);
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    async Task Refuse(TcpClient player)
    {
        Refusals--;
        using (player)
        {
            await player.GetStream().ReadAtLeastAsync(new byte[4096], 1);
            await player.GetStream().WriteAsync(Encoding.ASCII.GetBytes(
                $"HTTP/1.1 {Refusal}\r\nContent-Type: text/html\r\nContent-Length: 13\r\nConnection: close\r\n\r\n<html></html>"));
        }
    }

    async Task Connect(TcpClient player)
    {
        var server = new TcpClient();
        _players.Add(player);
        _servers.Add(server);
        try
        {
            await server.ConnectAsync(IPAddress.Loopback, _server);
            await Task.WhenAny(player.GetStream().CopyToAsync(server.GetStream()), Answer(server.GetStream(), player.GetStream()));
        }
        catch (Exception error) when (error is IOException or SocketException or ObjectDisposedException or InvalidOperationException)
        {
            // One of them has hung up.
        }
        player.Close();
        if (IsLossNoticed)
            server.Close();
    }

    async Task Answer(NetworkStream server, NetworkStream player)
    {
        var part = new byte[4096];
        for (int length; (length = await server.ReadAsync(part)) > 0;)
            if (!_isMute)
                await player.WriteAsync(part.AsMemory(0, length));
    }
}
