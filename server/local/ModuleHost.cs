using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using System.Text.Unicode;
using Jint;
using Jint.Native.Object;

namespace Movra.Server;

/// <summary>Runs the server module in a JavaScript engine and answers what it asks for.</summary>
public sealed class ModuleHost
{
    static readonly Assembly Resources = typeof(ModuleHost).Assembly;
    static readonly string[] InDatabase = ["storage", "account", "users", "friends", "leaderboard"];

    readonly World world;
    readonly Engine engine = new(options => options.CatchClrExceptions());
    readonly ObjectInstance host;

    public ModuleHost(World world, IReadOnlyDictionary<string, string> environment)
    {
        this.world = world;
        engine.SetValue("callHost", (string name, string arguments) =>
            Answer(name, JsonNode.Parse(arguments)!.AsArray())?.ToJsonString() ?? "null");
        engine.SetValue("broadcast", Broadcast);
        engine.SetValue("writeLog", (string level, string text) => Console.WriteLine($"[{level}] {text}"));
        engine.Execute(string.Concat(Resources.GetManifestResourceNames().Where(name => name.StartsWith("module/")).Select(Read)),
            "emberline.js");
        if (world.Options.Parts > 0)
            engine.Execute($"SAVE_PART_LENGTH = {world.Options.Parts}");
        host = engine.Evaluate(Read("host.js"), "host.js").AsObject();
        engine.Invoke(host["start"], new JsonObject(environment.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value)))
            .ToJsonString());
    }

    static string Read(string resource)
    {
        using var text = new StreamReader(Resources.GetManifestResourceStream(resource)!);
        return text.ReadToEnd();
    }

    // ---------------------------------------------------------------------------------------------- calls to the module

    public string Rpc(string id, User? caller, string payload) =>
        (string?)Call("callRpc", id.ToLowerInvariant(), Context(caller), payload) ?? "";

    public JsonNode? Hook(string name, User? caller, params JsonNode?[] arguments) =>
        Call("callHook", name, Context(caller), new JsonArray(arguments).ToJsonString());

    /// <summary>Why somebody may not enter, or nothing.</summary>
    public string JoinAttempt(Match match, Connection who, JsonNode? metadata) =>
        (string?)Call("joinAttempt", match.Id, who.Presence().ToJsonString(), metadata?.ToJsonString() ?? "{}") ?? "";

    public void Joined(Match match, Connection who) =>
        Call("presencesChanged", match.Id, "matchJoin", new JsonArray(who.Presence()).ToJsonString());

    public void Left(Match match, Connection who) =>
        Call("presencesChanged", match.Id, "matchLeave", new JsonArray(who.Presence()).ToJsonString());

    public void Receive(Match match, Connection sender, long code, byte[] data) =>
        Call("receive", match.Id, sender.Presence().ToJsonString(), code, Utf8.IsValid(data) ? Encoding.UTF8.GetString(data) : null);

    public void Tick() => Call("tick");

    public void Advance(TimeSpan time) => Call("advance", time.TotalMilliseconds);

    JsonNode? Call(string function, params object?[] arguments)
    {
        var answer = JsonNode.Parse(engine.Invoke(host[function], arguments).AsString())!;
        if (answer["error"] is not { } error)
            return answer["value"];
        var code = (int)answer["code"]!;
        if (code == ApiError.Internal)
            Console.WriteLine($"[error] {function} {string.Join(' ', arguments)}: {error}");
        throw new ApiError(code, (string)error!);
    }

    static string Context(User? caller) =>
        caller is null ? "{}" : new JsonObject { ["userId"] = caller.Id, ["username"] = caller.Username }.ToJsonString();

    // ---------------------------------------------------------------------------------------------- calls of the module

    void Broadcast(string matchId, double code, string data, string? sessions)
    {
        var receivers = world.Matches[matchId].Members.Where(member => sessions is null || sessions.Contains(member.SessionId));
        World.Send(receivers, "match_data", new JsonObject
        {
            ["match_id"] = matchId, ["op_code"] = ((long)code).ToString(), ["data"] = Convert.ToBase64String(Encoding.UTF8.GetBytes(data)),
        });
    }

    JsonNode? Answer(string name, JsonArray given)
    {
        string Text(int i) => (string)given[i]!;
        JsonNode? Entry(int i) => i < given.Count ? given[i] : null;
        if (world.IsDatabaseAway && InDatabase.Any(name.StartsWith))
            throw new IOException("The database is away.");
        switch (name)
        {
            case "uuidv4":
                return Guid.NewGuid().ToString();
            case "sha256Hash":
                return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Text(0))));

            case "newMatchId":
                var id = $"{Guid.NewGuid()}.local";
                world.Matches.Add(id, new Match(id));
                return id;
            case "matchLabelUpdate":
                world.Matches[Text(0)].Label = Text(1);
                return null;
            case "matchEnded":
                world.Matches.Remove(Text(0));
                return null;
            case "matchKick":
                foreach (var presence in Entry(1)!.AsArray())
                    world.Matches[Text(0)].Members.RemoveAll(member => member.SessionId == (string)presence!["sessionId"]!);
                return null;
            case "matchGet":
                return world.Matches.TryGetValue(Text(0), out var match) ? Describe(match) : null;
            case "matchList":
                return List(world.Matches.Values.Where(entry => Query.Matches(Text(5), JsonNode.Parse(entry.Label)!.AsObject()))
                    .Take((int)given[0]!).Select(Describe));

            case "storageRead":
                return List(given[0]!.AsArray()
                    .Select(key => world.Storage.Read((string)key!["collection"]!, (string)key["key"]!, (string?)key["userId"]))
                    .OfType<StoredObject>().Select(Describe));
            case "storageList":
                var stored = world.Storage.List(Text(1), Text(0)).Take((int?)Entry(2) ?? 100);
                return new JsonObject { ["objects"] = List(stored.Select(Describe)) };
            case "storageWrite" when given[0]!.AsArray().Any(entry => !Exists((string?)entry!["userId"])):
                throw new InvalidOperationException("Storage write rejected - there is no such user.");
            case "storageWrite":
                foreach (var entry in given[0]!.AsArray())
                    world.Storage.Write((string)entry!["collection"]!, (string)entry["key"]!, (string?)entry["userId"],
                        entry["value"]!.ToJsonString(), (string?)entry["version"], (int?)entry["permissionRead"] ?? 1);
                return null;
            case "storageDelete":
                foreach (var key in given[0]!.AsArray())
                    world.Storage.Delete((string)key!["collection"]!, (string)key["key"]!, (string?)key["userId"]);
                return null;

            case "accountGetId":
                return new JsonObject { ["email"] = world.Accounts.Find(Text(0))!.Email };
            case "usersGetId":
                return List(given[0]!.AsArray().Select(userId => world.Accounts.Find((string)userId!)).OfType<User>().Select(Describe));
            case "usersGetUsername":
                return List(given[0]!.AsArray().Select(username => world.Accounts.FindByName((string)username!)).OfType<User>()
                    .Select(Describe));
            case "friendsList":
                var state = (int?)Entry(2);
                return new JsonObject
                {
                    ["friends"] = List(world.Accounts.Find(Text(0))!.Friends.Where(friend => state is null || friend.Value == state)
                        .Select(friend => new JsonObject
                        {
                            ["state"] = friend.Value, ["user"] = Describe(world.Accounts.Find(friend.Key)!),
                        })),
                };

            case "notificationsSend":
                foreach (var note in given[0]!.AsArray())
                    World.Send(world.Connections.Where(connection => connection.User.Id == (string)note!["userId"]!), "notifications", new JsonObject
                    {
                        ["notifications"] = new JsonArray(new JsonObject
                        {
                            ["id"] = Guid.NewGuid().ToString(), ["subject"] = (string)note!["subject"]!, ["code"] = (int)note["code"]!,
                            ["content"] = note["content"]!.ToJsonString(),
                        }),
                    });
                return null;

            case "leaderboardCreate" when (bool?)Entry(6) != true:
                throw new NotSupportedException("The local server has no leaderboards without ranks.");
            case "leaderboardCreate":
                world.Leaderboards.Create(Text(0));
                return null;
            case "leaderboardRecordWrite" when !Guid.TryParse(Text(1), out _):
                throw new InvalidOperationException("expects owner ID to be a valid identifier");
            case "leaderboardRecordWrite":
                world.Leaderboards.Write(Text(0), Text(1), (string?)Entry(2) ?? "", (long)(double)given[3]!, (long?)(double?)Entry(4) ?? 0,
                    Entry(5)?.ToJsonString() ?? "{}");
                return Describe(Text(0), world.Leaderboards.All(Text(0)).First(entry => entry.Score.Owner == Text(1)));
            case "leaderboardRecordsList":
                var all = world.Leaderboards.All(Text(0));
                var owners = (Entry(1) as JsonArray)?.Select(owner => (string)owner!).ToHashSet() ?? [];
                var start = int.Parse((string?)Entry(3) ?? "0");
                var limit = (int?)Entry(2) ?? all.Count;
                return new JsonObject
                {
                    ["records"] = List(all.Skip(start).Take(limit).Select(entry => Describe(Text(0), entry))),
                    ["ownerRecords"] = List(all.Where(entry => owners.Contains(entry.Score.Owner))
                        .Select(entry => Describe(Text(0), entry))),
                    ["nextCursor"] = start + limit < all.Count ? (start + limit).ToString() : null,
                };

            default:
                throw new NotSupportedException($"The local server has no {name}.");
        }
    }

    bool Exists(string? userId) => userId is null or Storage.SystemUser || world.Accounts.Find(userId) is not null;

    static JsonArray List(IEnumerable<JsonNode?> entries) => new(entries.ToArray());

    static JsonObject Describe(Match match) =>
        new() { ["matchId"] = match.Id, ["label"] = match.Label, ["size"] = match.Members.Count, ["authoritative"] = true };

    static JsonObject Describe(StoredObject entry) => new()
    {
        ["collection"] = entry.Collection, ["key"] = entry.Key, ["userId"] = entry.Owner, ["value"] = JsonNode.Parse(entry.Value),
        ["version"] = entry.Version,
    };

    JsonObject Describe(User user) => new()
    {
        ["userId"] = user.Id, ["username"] = user.Username, ["displayName"] = user.DisplayName, ["online"] = world.IsOnline(user.Id),
        ["createTime"] = user.Created.ToUnixTimeSeconds(), ["updateTime"] = user.Updated.ToUnixTimeSeconds(),
    };

    static JsonObject Describe(string board, (int Rank, Score Score) entry) => new()
    {
        ["leaderboardId"] = board, ["ownerId"] = entry.Score.Owner, ["username"] = entry.Score.Username, ["score"] = entry.Score.Points,
        ["subscore"] = entry.Score.SubPoints, ["rank"] = entry.Rank, ["numScore"] = entry.Score.Writes,
        ["metadata"] = JsonNode.Parse(entry.Score.Metadata),
    };
}
