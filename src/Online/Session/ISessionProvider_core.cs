namespace Movra.Online.Nakama;

/// <summary>Knows who is signed in.</summary>
public interface ISessionProvider_core
{
    /// <summary>Somebody else is signed in, or nobody any more: what was known of the last one is to be forgotten.</summary>
    event Action? OnUserChanged;

    /// <summary>Null when nobody is signed in. The same player has another one after each new sign-in.</summary>
    ISession? Session { get; }

    /// <summary>Whether an answer from the server still concerns the one who asked.</summary>
    bool IsStillSignedIn(ISession session) => Session?.UserId == session.UserId;
}
