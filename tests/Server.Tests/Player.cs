using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Threading.Channels;
using Nakama;

namespace Movra.Tests;

/// <summary>One signed-in person with a socket, who remembers what the server sent.</summary>
sealed class Player
{
    public const string Password = "a good password";

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    readonly Channel<(long Code, JsonNode? Record)> inbox = Channel.CreateUnbounded<(long, JsonNode?)>();
    readonly List<(long Code, JsonNode? Record)> unread = [];

    Player(IClient client, ISession session, string email)
    {
        (Client, Session, Email) = (client, session, email);
        Socket = NewSocket();
    }

    public IClient Client { get; }
    public ISocket Socket { get; private set; }
    public ISession Session { get; private set; }
    public string Email { get; }
    public string Id => Session.UserId;
    public string Room { get; private set; } = "";

    public static async Task<Player> Register(IClient client, string name)
    {
        var email = $"{name}@example.com".ToLowerInvariant();
        var player = new Player(client, await client.AuthenticateEmailAsync(email, Password, name), email);
        await player.Connect();
        return player;
    }

    ISocket NewSocket()
    {
        var socket = Nakama.Socket.From(Client);
        socket.ReceivedMatchState += state =>
        {
            var text = Encoding.UTF8.GetString(state.State);
            inbox.Writer.TryWrite((state.OpCode, text == "" ? null : JsonNode.Parse(text)));
        };
        return socket;
    }

    Task Connect() => Socket.ConnectAsync(Session, connectTimeout: 30);

    /// <summary>Signs in anew and opens another socket, as after a lost connection.</summary>
    public async Task Reconnect()
    {
        Session = await Client.AuthenticateEmailAsync(Email, Password, create: false);
        Socket = NewSocket();
        await Connect();
    }

    public async Task<string> Call(string function, object? payload = null) =>
        (await Socket.RpcAsync(function, payload is null ? null : JsonSerializer.Serialize(payload))).Payload ?? "";

    public async Task<JsonNode> Ask(string function, object? payload = null) => JsonNode.Parse(await Call(function, payload))!;

    public async Task<IReadOnlyList<IApiStorageObject>> Stored(string collection) =>
        (await Client.ListUsersStorageObjectsAsync(Session, collection, Id, 100)).Objects.ToList();

    /// <summary>Answers the room's state, which comes first.</summary>
    public async Task<JsonNode> Join(string room, string? password = null)
    {
        var wish = password is null ? null : new Dictionary<string, string> { ["password"] = password };
        Room = (await Socket.JoinMatchAsync(room, wish)).Id;
        return (await Receive(RoomOp.RoomState))["state"]!;
    }

    public Task Leave() => Socket.LeaveMatchAsync(Room);

    public Task Send(long code, object? record = null) =>
        Socket.SendMatchStateAsync(Room, code, record is null ? "" : JsonSerializer.Serialize(record));

    /// <summary>The next message of a kind; others are kept for later.</summary>
    public async Task<JsonNode> Receive(long code)
    {
        var known = unread.FindIndex(message => message.Code == code);
        if (known >= 0)
        {
            var found = unread[known];
            unread.RemoveAt(known);
            return found.Record!;
        }
        using var patience = new CancellationTokenSource(Patience);
        try
        {
            while (true)
            {
                var message = await inbox.Reader.ReadAsync(patience.Token);
                if (message.Code == code)
                    return message.Record!;
                unread.Add(message);
            }
        }
        catch (OperationCanceledException)
        {
            throw new TimeoutException($"{Session.Username} waited in vain for {code}; came: {string.Join(", ", unread.Select(m => m.Code))}");
        }
    }

    /// <summary>What came of one kind until now. The room answers in order, so its refusal of a nonsense request closes the list.</summary>
    public async Task<int> Count(long code)
    {
        await Send(0);
        JsonNode refusal;
        do
            refusal = await Receive(RoomOp.Failure);
        while ((int)refusal["roomOpCode"]! != 0);
        return unread.Count(message => message.Code == code);
    }

    public async Task<(long Code, string Reason)> Refusal()
    {
        var refusal = await Receive(RoomOp.Failure);
        return ((long)refusal["roomOpCode"]!, (string)refusal["error"]!);
    }

    public void Forget()
    {
        while (inbox.Reader.TryRead(out _)) { }
        unread.Clear();
    }

    /// <summary>A save comes in parts, in any order.</summary>
    public async Task<string> ReceiveSave()
    {
        var parts = new SortedDictionary<int, string>();
        int count;
        do
        {
            var part = await Receive(RoomOp.SavePart);
            parts[(int)part["partId"]!] = (string)part["save"]!;
            count = (int)part["partsCount"]!;
        }
        while (parts.Count < count);
        return string.Concat(parts.Values);
    }
}
