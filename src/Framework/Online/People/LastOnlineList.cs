namespace Movra.Online.Nakama;

/// <summary>Who was online lately, as the server stores it.</summary>
public class LastOnlineList
{
    public LastOnline?[]? lastOnlineList;
}

public class LastOnline
{
    public string? userId;
    public long creationTime;
}
