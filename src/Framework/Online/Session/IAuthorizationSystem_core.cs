using Movra.Online.Events;

namespace Movra.Online;

/// <summary>Signs the player in and out. Every call returns at once; how it went is told by the events.</summary>
public interface IAuthorizationSystem_core
{
    /// <summary>The player is known to the server; <see cref="OnEstablishConnection"/> follows when they are also connected.</summary>
    event SimpleOnlineEvent_core? OnSignIn;
    event SimpleOnlineEvent_core? OnCreateAccount;
    event SimpleOnlineEvent_core? OnSignOut;

    /// <summary>Says the key of a text.</summary>
    event SimpleOnlineFailureEvent_core? OnSignInFailed;
    event SimpleOnlineFailureEvent_core? OnSignOutFailed;

    /// <inheritdoc cref="OnSignInFailed"/>
    event SimpleOnlineFailureEvent_core? OnCreateAccountFailed;
    event SimpleOnlineEvent_core? OnEstablishConnection;

    /// <summary>Says nothing. The program tries again by itself: see <see cref="IRenewSessionSystem_core"/>.</summary>
    event SimpleOnlineFailureEvent_core? OnEstablishConnectionFailed;

    /// <param name="email">Empty for who signs in with the user name.</param>
    void SignIn(string email, string password, string username);
    void SignIn(AuthorizationProvider authorizationProvider);
    void SignOut();
    void CreateAccount(string email, string password, string username, string displayname);
    void CreateAccount(AuthorizationProvider authorizationProvider);

    /// <summary>Empty for who isn't signed in.</summary>
    string GetLocalUsername();

    /// <inheritdoc cref="GetLocalUsername"/>
    string UserID { get; }

    bool IsConnectedAndSignedIn { get; }
}
