using Movra.Online.Events;

namespace Movra.Online.Nakama;

/// <summary>Signs a player in with a Facebook account.</summary>
public interface IFacebookAuthorizationProvider
{
    /// <summary>
    /// For a player who takes longer than <see cref="Login"/> can wait: whoever listens signs them in to the game server then.
    /// </summary>
    event SimpleOnlineEvent_core? OnUserLoggedToFacebook;

    /// <summary>With it the game server can ask there who this is.</summary>
    string GetAccesToken();

    string GetFirstName();
    string GetEmail();
    bool IsFacebookAuthorizationAvailable();
    bool IsLoggedInByFacebook();

    /// <returns>Whether the player is logged in now.</returns>
    bool Login();
    bool Logout();
}
