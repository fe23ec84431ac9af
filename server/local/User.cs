namespace Movra.Server;

/// <summary>Somebody with an account.</summary>
public sealed class User
{
    public required string Id { get; init; }
    public required string Username { get; set; }
    public string Email { get; set; } = "";

    /// <summary>How another company knows them, for who signs in with an account there.</summary>
    public string OutsideToken { get; init; } = "";
    public byte[] PasswordHash { get; set; } = [];
    public string DisplayName { get; set; } = "";
    public DateTimeOffset Created { get; } = DateTimeOffset.UtcNow;
    public DateTimeOffset Updated { get; set; } = DateTimeOffset.UtcNow;

    /// <summary>Friends by id: 0 both want it, 1 asked for, 2 asked by the other, 3 blocked.</summary>
    public Dictionary<string, int> Friends { get; } = [];
}
