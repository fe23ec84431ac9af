using System.Net.WebSockets;
using System.Text;
using System.Text.Json.Nodes;
using System.Threading.Channels;

namespace Movra.Server;

/// <summary>One client's socket: JSON texts, each an envelope with one message; "cid" links an answer to its question.</summary>
public sealed class Connection(World world, WebSocket socket, User user)
{
    readonly Channel<string> outgoing = Channel.CreateUnbounded<string>();
    readonly HashSet<string> followed = [], channels = [];

    public User User => user;
    public string SessionId { get; } = Guid.NewGuid().ToString();
    public string? Status { get; private set; }

    public void Send(string text) => outgoing.Writer.TryWrite(text);

    public JsonObject Presence() =>
        new() { ["userId"] = user.Id, ["sessionId"] = SessionId, ["username"] = user.Username, ["node"] = "local" };

    public JsonObject WirePresence() =>
        new() { ["user_id"] = user.Id, ["session_id"] = SessionId, ["username"] = user.Username, ["status"] = Status };

    // ------------------------------------------------------------------------------------------------------ the socket

    public async Task Run(Action<Action> oneAtATime, CancellationToken stop)
    {
        var sending = SendAll(stop);
        try
        {
            oneAtATime(() => world.Connections.Add(this));
            while (await Read(stop) is { } text)
            {
                var isBroken = false;
                oneAtATime(() =>
                {
                    Handle(JsonNode.Parse(text)!.AsObject());
                    isBroken = world.Chance.Next(1000) < world.Options.Drops;
                });
                if (isBroken)
                    Break();
            }
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException or ApiError)
        {
            // the client is gone without a word, or sent what nobody can read
        }
        finally
        {
            oneAtATime(Close);
            outgoing.Writer.Complete();
            await sending;
        }
    }

    async Task<string?> Read(CancellationToken stop)
    {
        var text = new MemoryStream();
        var buffer = new byte[16 * 1024];
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer, stop);
            if (part.MessageType == WebSocketMessageType.Close)
                return null;
            text.Write(buffer, 0, part.Count);
            if (part.EndOfMessage)
                return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
        }
    }

    async Task SendAll(CancellationToken stop)
    {
        try
        {
            await foreach (var text in outgoing.Reader.ReadAllAsync(stop))
                await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, stop);
            await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, stop);
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException)
        {
            // nobody listens any more
        }
    }

    void Close()
    {
        foreach (var match in world.Matches.Values.Where(match => match.Members.Contains(this)).ToList())
            Leave(match);
        world.Connections.Remove(this);
        world.Matchmaker.RemoveAll(this);
        TellStatus(null);
    }

    /// <summary>As if somebody had pulled the cable.</summary>
    public void Break() => socket.Abort();

    // ---------------------------------------------------------------------------------------------------- the messages

    void Handle(JsonObject envelope)
    {
        var cid = (string?)envelope["cid"];
        var (kind, message) = envelope.First(entry => entry.Key != "cid");
        try
        {
            if (Answer(kind, message as JsonObject ?? [], cid) is var (answerKind, answer) && cid is not null)
                Reply(cid, answerKind, answer);
        }
        catch (ApiError error)
        {
            Reply(cid, "error", new JsonObject { ["code"] = error.Code, ["message"] = error.Message });
        }
    }

    void Reply(string? cid, string kind, JsonObject answer)
    {
        var envelope = new JsonObject { [kind] = answer };
        if (cid is not null)
            envelope["cid"] = cid;
        SendAnswer(World.Text(envelope));
    }

    void SendAnswer(string text)
    {
        for (var times = world.Options.Twice ? 2 : 1; times > 0; times--)
            if (world.Options.Late == 0)
                Send(text);
            else
                Task.Delay(world.Chance.Next(world.Options.Late)).ContinueWith(_ => Send(text));
    }

    (string, JsonObject)? Answer(string kind, JsonObject message, string? cid)
    {
        switch (kind)
        {
            case "ping":
                return ("pong", []);
            case "rpc":
                var payload = world.Module.Rpc((string)message["id"]!, user, (string?)message["payload"] ?? "");
                return ("rpc", new JsonObject { ["id"] = (string)message["id"]!, ["payload"] = payload });

            case "match_join":
                Join(message, cid);
                return null;
            case "match_leave":
                if (world.Matches.TryGetValue((string)message["match_id"]!, out var left))
                    Leave(left);
                return ("match_leave", []);
            case "match_data_send":
                if (world.Matches.TryGetValue((string)message["match_id"]!, out var match) && match.Members.Contains(this))
                    Pass(match, message);
                return null;

            case "matchmaker_add":
                return ("matchmaker_ticket", new JsonObject { ["ticket"] = world.Matchmaker.Add(this, message) });
            case "matchmaker_remove":
                world.Matchmaker.Remove((string)message["ticket"]!);
                return ("matchmaker_remove", []);

            case "channel_join":
                var room = (string)message["target"]!;
                AskModule("channelJoin", message);
                channels.Add(Chat.IdOf(room));
                return ("channel", new JsonObject
                {
                    ["id"] = Chat.IdOf(room), ["room_name"] = room, ["presences"] = new JsonArray(), ["self"] = WirePresence(),
                });
            case "channel_message_send":
                AskModule("channelMessageSend", message);
                return ("channel_message_ack", Say((string)message["channel_id"]!, (string)message["content"]!));

            case "status_follow":
                foreach (var id in message["user_ids"]!.AsArray())
                    followed.Add((string)id!);
                var online = world.Connections.Where(other => other.Status is not null && followed.Contains(other.User.Id));
                return ("status", new JsonObject { ["presences"] = new JsonArray(online.Select(other => other.WirePresence()).ToArray()) });
            case "status_unfollow":
                foreach (var id in message["user_ids"]!.AsArray())
                    followed.Remove((string)id!);
                return ("status_unfollow", []);
            case "status_update":
                TellStatus((string?)message["status"]);
                return ("status_update", []);

            default:
                throw new ApiError(ApiError.Invalid, "Unrecognized message.");
        }
    }

    /// <summary>It throws when it objects.</summary>
    void AskModule(string kind, JsonObject message) =>
        world.Module.Hook($"registerRtBefore:{kind.ToLowerInvariant()}", user, new JsonObject { [kind] = message.DeepClone() });

    void Pass(Match match, JsonObject message)
    {
        var (code, data) = (long.Parse((string)message["op_code"]!), Convert.FromBase64String((string?)message["data"] ?? ""));
        world.Unread.Enqueue(() =>
        {
            if (world.Matches.ContainsKey(match.Id))
                world.Module.Receive(match, this, code, data);
        });
        if (!world.Options.Ticks)
            world.ReadMessages();
    }

    void Join(JsonObject message, string? cid)
    {
        var wanted = new JsonObject { ["matchId"] = (string)message["match_id"]!, ["metadata"] = message["metadata"]?.DeepClone() };
        var envelope = new JsonObject { ["matchJoin"] = wanted };
        var id = (string)(world.Module.Hook("registerRtBefore:matchjoin", user, envelope) ?? envelope)["matchJoin"]!["matchId"]!;
        if (!world.Matches.TryGetValue(id, out var match))
            throw new ApiError(4, "Match not found");
        if (world.Module.JoinAttempt(match, this, message["metadata"]) is { Length: > 0 } refusal)
            throw new ApiError(5, refusal);

        var isNew = !match.Members.Contains(this);
        var others = match.Members.Where(member => member != this).Select(member => member.WirePresence()).ToArray();
        Reply(cid, "match", new JsonObject
        {
            ["match_id"] = id, ["authoritative"] = true, ["label"] = match.Label, ["size"] = others.Length + 1,
            ["presences"] = new JsonArray(others), ["self"] = WirePresence(),
        });
        if (!isNew)
            return;
        match.Members.Add(this);
        world.Module.Joined(match, this);
    }

    void Leave(Match match)
    {
        if (match.Members.Remove(this))
            world.Module.Left(match, this);
    }

    JsonObject Say(string channelId, string content)
    {
        var message = world.Chat.Write(channelId, user, content);
        World.Send(world.Connections.Where(other => other.channels.Contains(channelId)), "channel_message",
            (JsonObject)message.DeepClone());
        return (JsonObject)message.DeepClone();
    }

    void TellStatus(string? status)
    {
        var followers = world.Connections.Where(other => other.followed.Contains(user.Id)).ToList();
        var change = new JsonObject();
        if (Status is not null)
            change["leaves"] = new JsonArray(WirePresence());
        Status = status;
        if (Status is not null)
            change["joins"] = new JsonArray(WirePresence());
        if (change.Count > 0)
            World.Send(followers, "status_presence_event", change);
    }
}
