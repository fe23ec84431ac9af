using System.IO.Compression;
using System.Text;
using System.Text.Json.Nodes;

namespace Movra.Server;

/// <summary>The calls that the client library makes over plain HTTP.</summary>
public sealed class HttpApi(World world, string serverKey, string httpKey, Action<Action> oneAtATime)
{
    sealed record Request(HttpContext Http, JsonNode? Body)
    {
        public string Route(string name) => (string)Http.Request.RouteValues[name]!;
        public string? Query(string name) => Http.Request.Query[name].FirstOrDefault();
        public IEnumerable<string> All(string name) => Http.Request.Query[name].OfType<string>();
        public int Limit => int.TryParse(Query("limit"), out var limit) ? limit : 1;
        public string Authorization => Http.Request.Headers.Authorization.ToString();
        public string Token => Authorization.StartsWith("Bearer ") ? Authorization[7..] : "";
    }

    public void Map(WebApplication app)
    {
        void Add(string method, string path, Func<Request, JsonNode> answer) => app.MapMethods(path, [method], http => Serve(http, answer));
        void AddForUser(string method, string path, Func<Request, User, JsonNode> answer) =>
            Add(method, path, request => answer(request, world.Accounts.UserOf(request.Token)));

        Add("POST", "/v2/account/authenticate/email", SignIn);
        Add("POST", "/v2/account/authenticate/facebook", request =>
        {
            CheckServerKey(request);
            var (user, created) = world.Accounts.SignIn((string?)request.Body?["token"] ?? "", request.Query("create") != "false");
            return world.Accounts.OpenSession(user, created);
        });
        Add("POST", "/v2/account/session/refresh",
            request => world.Accounts.OpenSession(world.Accounts.UserOf((string)request.Body!["token"]!, refresh: true), false));
        AddForUser("POST", "/v2/session/logout", (request, _) =>
        {
            world.Accounts.CloseSession(request.Token);
            world.Accounts.CloseSession((string?)request.Body?["refresh_token"] ?? "");
            return new JsonObject();
        });
        AddForUser("GET", "/v2/account",
            (_, user) => new JsonObject { ["user"] = Describe(user), ["email"] = user.Email, ["wallet"] = "{}" });
        AddForUser("PUT", "/v2/account", UpdateAccount);
        AddForUser("DELETE", "/v2/account", (_, user) =>
        {
            world.Accounts.Delete(user);
            return new JsonObject();
        });
        AddForUser("POST", "/v2/account/link/email", (request, user) =>
        {
            world.Accounts.LinkEmail(user, (string?)request.Body?["email"] ?? "", (string?)request.Body?["password"] ?? "");
            world.Module.Hook("registerAfterLinkEmail", user, null, new JsonObject { ["email"] = user.Email });
            return new JsonObject();
        });
        AddForUser("GET", "/v2/user", (request, _) => new JsonObject
        {
            ["users"] = List(request.All("ids").Select(world.Accounts.Find)
                .Concat(request.All("usernames").Select(world.Accounts.FindByName)).OfType<User>().Select(Describe)),
        });

        AddForUser("GET", "/v2/friend", ListFriends);
        AddForUser("POST", "/v2/friend", (request, user) => ForEachOther(request, user, AddFriend));
        AddForUser("DELETE", "/v2/friend", (request, user) => ForEachOther(request, user, DeleteFriend));
        AddForUser("POST", "/v2/friend/block", (request, user) => ForEachOther(request, user, (me, other) =>
        {
            DeleteFriend(me, other);
            me.Friends[other.Id] = 3;
        }));

        Add("POST", "/v2/rpc/{id}", request =>
        {
            var caller = request.Query("http_key") is { } key
                ? key == httpKey ? null : throw new ApiError(ApiError.NotSignedIn, "HTTP key invalid")
                : world.Accounts.UserOf(request.Token);
            return new JsonObject { ["payload"] = world.Module.Rpc(request.Route("id"), caller, (string?)request.Body ?? "") };
        });

        AddForUser("GET", "/v2/storage/{collection}/{userId}", (request, user) =>
        {
            var all = world.Storage.List(request.Route("collection"), request.Route("userId")).Where(entry => MayRead(user, entry)).ToList();
            var start = int.TryParse(request.Query("cursor"), out var place) ? place : 0;
            var page = new JsonObject { ["objects"] = List(all.Skip(start).Take(request.Limit).Select(Describe)) };
            if (start + request.Limit < all.Count)
                page["cursor"] = $"{start + request.Limit}";
            return page;
        });
        AddForUser("POST", "/v2/storage", (request, user) => new JsonObject
        {
            ["objects"] = List(request.Body!["object_ids"]!.AsArray()
                .Select(id => world.Storage.Read((string)id!["collection"]!, (string)id["key"]!, (string?)id["user_id"]))
                .Where(entry => entry is not null && MayRead(user, entry)).Select(entry => Describe(entry!))),
        });

        AddForUser("GET", "/v2/leaderboard/{id}", ListRecords);
        AddForUser("GET", "/v2/leaderboard/{id}/owner/{owner}", (request, _) =>
        {
            CheckPage(request);
            var all = world.Leaderboards.All(request.Route("id"));
            var place = all.FindIndex(entry => entry.Score.Owner == request.Route("owner"));
            var start = Math.Clamp(place - request.Limit / 2, 0, Math.Max(0, all.Count - request.Limit));
            var records = all.Skip(start).Take(place < 0 ? 0 : request.Limit).Select(entry => Describe(request.Route("id"), entry));
            return new JsonObject { ["records"] = List(records) };
        });
        AddForUser("GET", "/v2/channel/{id}",
            (request, _) => world.Chat.List(request.Route("id"), request.Limit, request.Query("forward") != "false"));
    }

    async Task Serve(HttpContext http, Func<Request, JsonNode> answer)
    {
        JsonNode? result = null;
        try
        {
            var request = new Request(http, await ReadBody(http));
            oneAtATime(() =>
            {
                var fails = world.Chance.Next(100) < world.Options.Errors;
                if (!fails || world.Chance.Next(2) == 0)
                    result = answer(request);
                if (fails)
                    throw new ApiError(ApiError.Unavailable, "The server is busy.");
            });
        }
        catch (ApiError error)
        {
            http.Response.StatusCode = error.HttpStatus;
            result = new JsonObject { ["code"] = error.Code, ["message"] = error.Message };
        }
        http.Response.ContentType = "application/json";
        await http.Response.WriteAsync(World.Text(result!));
    }

    // The client library packs what it sends.
    static async Task<JsonNode?> ReadBody(HttpContext http)
    {
        var body = http.Request.Headers.ContentEncoding == "gzip"
            ? new GZipStream(http.Request.Body, CompressionMode.Decompress)
            : http.Request.Body;
        var text = await new StreamReader(body, Encoding.UTF8).ReadToEndAsync();
        return text == "" ? null : JsonNode.Parse(text);
    }

    void CheckServerKey(Request request)
    {
        if (request.Authorization != "Basic " + Convert.ToBase64String(Encoding.UTF8.GetBytes(serverKey + ":")))
            throw new ApiError(ApiError.NotSignedIn, "Server key invalid");
    }

    JsonNode SignIn(Request request)
    {
        CheckServerKey(request);
        var email = (string?)request.Body?["email"] ?? "";
        var (user, created) = world.Accounts.SignIn(email, (string?)request.Body?["password"] ?? "", request.Query("username") ?? "",
            request.Query("create") != "false");
        var session = world.Accounts.OpenSession(user, created);
        world.Module.Hook("registerAfterAuthenticateEmail", user, session.DeepClone(),
            new JsonObject { ["account"] = new JsonObject { ["email"] = email } });
        return session;
    }

    JsonNode UpdateAccount(Request request, User user)
    {
        var name = (string?)request.Body?["display_name"];
        world.Accounts.Rename(user, (string?)request.Body?["username"], name);
        world.Module.Hook("registerAfterUpdateAccount", user, null, new JsonObject { ["displayName"] = name });
        return new JsonObject();
    }

    JsonNode ListFriends(Request request, User user)
    {
        var state = request.Query("state");
        return new JsonObject
        {
            ["friends"] = List(user.Friends.Where(friend => state is null || friend.Value.ToString() == state).Take(request.Limit)
                .Select(friend => new JsonObject { ["state"] = friend.Value, ["user"] = Describe(world.Accounts.Find(friend.Key)!) })),
        };
    }

    JsonNode ForEachOther(Request request, User user, Action<User, User> action)
    {
        foreach (var other in request.All("ids").Select(world.Accounts.Find).OfType<User>().Where(other => other != user))
            action(user, other);
        return new JsonObject();
    }

    static void AddFriend(User user, User other)
    {
        if (other.Friends.GetValueOrDefault(user.Id, -1) == 3)
            return;
        var wasAsked = user.Friends.GetValueOrDefault(other.Id, -1) is 0 or 2;
        user.Friends[other.Id] = wasAsked ? 0 : 1;
        other.Friends[user.Id] = wasAsked ? 0 : 2;
    }

    static void DeleteFriend(User user, User other)
    {
        user.Friends.Remove(other.Id);
        if (other.Friends.GetValueOrDefault(user.Id) != 3)
            other.Friends.Remove(user.Id);
    }

    static void CheckPage(Request request)
    {
        if (request.Limit is < 1 or > 100)
            throw new ApiError(ApiError.Invalid, "Invalid limit - limit must be between 1 and 100.");
    }

    JsonNode ListRecords(Request request, User user)
    {
        CheckPage(request);
        var all = world.Leaderboards.All(request.Route("id"));
        var owners = request.All("owner_ids").ToHashSet();
        var start = int.TryParse(request.Query("cursor"), out var place) ? place : 0;
        var page = new JsonObject
        {
            ["records"] = List(all.Skip(start).Take(request.Limit).Select(entry => Describe(request.Route("id"), entry))),
            ["owner_records"] = List(all.Where(entry => owners.Contains(entry.Score.Owner))
                .Select(entry => Describe(request.Route("id"), entry))),
        };
        if (start + request.Limit < all.Count)
            page["next_cursor"] = (start + request.Limit).ToString();
        if (start > 0)
            page["prev_cursor"] = Math.Max(0, start - request.Limit).ToString();
        return page;
    }

    static bool MayRead(User user, StoredObject entry) => entry.Readers == 2 || (entry.Readers == 1 && entry.Owner == user.Id);

    static JsonArray List(IEnumerable<JsonNode?> entries) => new(entries.ToArray());

    static string Time(DateTimeOffset time) => time.ToString("yyyy-MM-ddTHH:mm:ssZ");

    JsonObject Describe(User user) => new()
    {
        ["id"] = user.Id, ["username"] = user.Username, ["display_name"] = user.DisplayName, ["lang_tag"] = "en", ["metadata"] = "{}",
        ["online"] = world.IsOnline(user.Id), ["create_time"] = Time(user.Created), ["update_time"] = Time(user.Updated),
    };

    static JsonObject Describe(StoredObject entry) => new()
    {
        ["collection"] = entry.Collection, ["key"] = entry.Key, ["user_id"] = entry.Owner, ["value"] = entry.Value,
        ["version"] = entry.Version,
        ["permission_read"] = entry.Readers, ["create_time"] = Time(entry.Created), ["update_time"] = Time(entry.Updated),
    };

    static JsonObject Describe(string board, (int Rank, Score Score) entry) => new()
    {
        ["leaderboard_id"] = board, ["owner_id"] = entry.Score.Owner, ["username"] = entry.Score.Username,
        ["score"] = entry.Score.Points.ToString(),
        ["subscore"] = entry.Score.SubPoints.ToString(), ["num_score"] = entry.Score.Writes, ["metadata"] = entry.Score.Metadata,
        ["rank"] = entry.Rank.ToString(),
        ["create_time"] = Time(entry.Score.Created), ["update_time"] = Time(entry.Score.Updated),
    };
}
