using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Movra.Server;

/// <summary>The people that this server knows, as long as it runs.</summary>
public sealed class Accounts(TimeSpan tokenLasts)
{
    static readonly TimeSpan RefreshLasts = TimeSpan.FromDays(1);

    readonly Dictionary<string, User> users = [];
    readonly Dictionary<string, (User User, DateTimeOffset Ends, bool Refresh)> tokens = [];

    public User? Find(string id) => users.GetValueOrDefault(id);

    public User? FindByName(string username) => users.Values.FirstOrDefault(user => user.Username == username);

    public (User User, bool Created) SignIn(string email, string password, string username, bool create)
    {
        // Like the real server: without an address the name tells who it is.
        if (email == "" && !create)
            email = FindByName(username)?.Email ?? throw new ApiError(ApiError.NotFound, "User account not found.");
        email = Checked(email, password);
        if (users.Values.FirstOrDefault(known => known.Email == email) is { } user)
        {
            return CryptographicOperations.FixedTimeEquals(user.PasswordHash, Hash(user.Id, password))
                ? (user, false)
                : throw new ApiError(ApiError.NotSignedIn, "Invalid credentials.");
        }
        if (!create)
            throw new ApiError(ApiError.NotFound, "User account not found.");

        var id = Guid.NewGuid().ToString();
        user = new User
        {
            Id = id, Username = FreeName(username == "" ? id[..8] : username), Email = email, PasswordHash = Hash(id, password),
        };
        users.Add(id, user);
        return (user, true);
    }

    /// <summary>The other company isn't asked.</summary>
    public (User User, bool Created) SignIn(string outsideToken, bool create)
    {
        if (outsideToken == "")
            throw new ApiError(ApiError.Invalid, "Access token is required.");
        if (users.Values.FirstOrDefault(known => known.OutsideToken == outsideToken) is { } user)
            return (user, false);
        if (!create)
            throw new ApiError(ApiError.NotFound, "User account not found.");
        var id = Guid.NewGuid().ToString();
        user = new User { Id = id, Username = FreeName(id[..8]), OutsideToken = outsideToken };
        users.Add(id, user);
        return (user, true);
    }

    public void LinkEmail(User user, string email, string password)
    {
        email = Checked(email, password);
        if (users.Values.Any(known => known != user && known.Email == email))
            throw new ApiError(ApiError.Taken, "Email is already in use.");
        (user.Email, user.PasswordHash) = (email, Hash(user.Id, password));
    }

    public void Delete(User user)
    {
        users.Remove(user.Id);
        foreach (var other in users.Values)
            other.Friends.Remove(user.Id);
    }

    static string Checked(string email, string password) =>
        !email.Contains('@') || email.Any(char.IsWhiteSpace) ? throw new ApiError(ApiError.Invalid, "Invalid email address format.")
        : password.Length < 8 ? throw new ApiError(ApiError.Invalid, "Password must be at least 8 characters long.")
        : email.ToLowerInvariant();

    public void Rename(User user, string? username, string? displayName)
    {
        if (username is not null && username != user.Username)
            user.Username = FreeName(username);
        user.DisplayName = displayName ?? user.DisplayName;
        user.Updated = DateTimeOffset.UtcNow;
    }

    string FreeName(string username) =>
        username.Length is < 1 or > 128 ? throw new ApiError(ApiError.Invalid, "Username invalid, must be 1-128 bytes.")
        : FindByName(username) is null ? username
        : throw new ApiError(ApiError.Taken, "Username is already in use.");

    static byte[] Hash(string salt, string password) =>
        Rfc2898DeriveBytes.Pbkdf2(password, Encoding.UTF8.GetBytes(salt), 1000, HashAlgorithmName.SHA256, 32);

    public JsonObject OpenSession(User user, bool created)
    {
        var session = new JsonObject
        {
            ["token"] = NewToken(user, tokenLasts, false), ["refresh_token"] = NewToken(user, RefreshLasts, true),
        };
        if (created)
            session["created"] = true;
        return session;
    }

    // The client reads the middle part. Nobody can guess the last one.
    string NewToken(User user, TimeSpan lasts, bool refresh)
    {
        var ends = DateTimeOffset.UtcNow + lasts;
        var content = new JsonObject { ["uid"] = user.Id, ["usn"] = user.Username, ["exp"] = ends.ToUnixTimeSeconds() };
        var token = $"local.{Base64(Encoding.UTF8.GetBytes(content.ToJsonString()))}.{Base64(RandomNumberGenerator.GetBytes(24))}";
        tokens.Add(token, (user, ends, refresh));
        return token;
    }

    static string Base64(byte[] bytes) => Convert.ToBase64String(bytes).TrimEnd('=').Replace('+', '-').Replace('/', '_');

    public User UserOf(string token, bool refresh = false) =>
        tokens.TryGetValue(token, out var known) && known.Refresh == refresh && known.Ends > DateTimeOffset.UtcNow
            ? known.User
            : throw new ApiError(ApiError.NotSignedIn, "Auth token invalid");

    public void CloseSession(string token) => tokens.Remove(token);
}
