using System.Text.Json.Nodes;

namespace Movra.Server;

/// <summary>Chat rooms that everybody can enter by name, with what was said in them.</summary>
public sealed class Chat
{
    readonly Dictionary<string, List<JsonObject>> messages = [];

    public static string IdOf(string room) => $"2...{room}";

    public static string RoomOf(string channelId) => channelId[(channelId.LastIndexOf('.') + 1)..];

    public JsonObject Write(string channelId, User sender, string content)
    {
        var now = DateTimeOffset.UtcNow.ToString("yyyy-MM-ddTHH:mm:ssZ");
        var message = new JsonObject
        {
            ["channel_id"] = channelId, ["message_id"] = Guid.NewGuid().ToString(), ["code"] = 0, ["sender_id"] = sender.Id,
            ["username"] = sender.Username,
            ["content"] = content, ["create_time"] = now, ["update_time"] = now, ["persistent"] = true, ["room_name"] = RoomOf(channelId),
        };
        if (!messages.TryAdd(channelId, [message]))
            messages[channelId].Add(message);
        return message;
    }

    public JsonObject List(string channelId, int limit, bool forward)
    {
        var all = messages.GetValueOrDefault(channelId) ?? [];
        var page = (forward ? all : Enumerable.Reverse(all)).Take(limit).ToList();
        return new JsonObject
        {
            ["messages"] = new JsonArray(page.Select(message => message.DeepClone()).ToArray()),
            ["cacheable_cursor"] = page.Count > 0 ? (string)page[^1]["message_id"]! : "",
        };
    }
}
