/*
 * Turns requests to sign in, create an account or sign out into a session and a socket connection.
 * Sign-ins by email and by provider meet in connect, which authenticates, stores the session,
 * tells the listeners, closes a line that is still open and has connectSocket open a new one. Runs
 * can overlap, so each takes a number from latestRun and, after waiting, gives up if a newer one
 * exists. Outcomes reach the callers through events, not return values. A password is kept in no
 * field, only passed on through OnConnectUser.
 */
using Movra.Logic;
using Movra.Online.Events;

namespace Movra.Online.Nakama.V1.Authorization;

/// <summary>Signs in and out, and holds the session for all others.</summary>
public class AuthorizationSystem_core(OutsideServices outsideServices) : OnlineSystem_core, IAuthorizationSystem_core, ISessionProvider_core
{
    const int connectTimeoutInSeconds = 30;
    const string notAvailableKey = "LKey_Core_Not Implemented";

    /// <summary>The server knows nobody by these words, so they are of no use a second time.</summary>
    internal const string RefusedKey = "LKey_Core_Invalid email or password";

    /// <summary>Only the player's last wish counts. An answer to an earlier one comes too late.</summary>
    int latestRun;

    /// <summary>
    /// Raised when the session is set but before the new line is open; OnEstablishConnection
    /// follows for that.
    /// </summary>
    public event SimpleOnlineEvent_core? OnSignIn;
    public event SimpleOnlineEvent_core? OnCreateAccount;
    public event SimpleOnlineEvent_core? OnSignOut;
    public event SimpleOnlineFailureEvent_core? OnSignInFailed;
    public event SimpleOnlineFailureEvent_core? OnSignOutFailed;
    public event SimpleOnlineFailureEvent_core? OnCreateAccountFailed;
    public event SimpleOnlineEvent_core? OnEstablishConnection;
    public event SimpleOnlineFailureEvent_core? OnEstablishConnectionFailed;
    public event Action? OnUserChanged;

    // For the renewal of the session alone: nobody else gets to see a password.
    internal event OnConnectUserEvent_core? OnConnectUser;
    internal event OnConnectUserWithAuthorizationProviderEvent_core? OnConnectUserWithAuthorizationProvider;
    /// <summary>
    /// False before a sign-out begins, true again if the server refuses it.
    /// </summary>
    internal event Action<bool>? RequestSetNextRenewSessionFlag;

    /// <summary>
    /// Changed only through setSession, which also tells of a new user. It stays when the socket
    /// fails to connect, so a session doesn't prove a connection.
    /// </summary>
    public ISession? Session { get; private set; }
    public string UserID => Session?.UserId ?? "";
    public bool IsConnectedAndSignedIn => isConnected() && Session != null;

    public string GetLocalUsername() => Session?.Username ?? "";

    /// <summary>
    /// The missing display name is what marks this as a sign-in and not a new account.
    /// </summary>
    public void SignIn(string email, string password, string username) =>
        start(connectByEmail(email, password, username, displayName: null));

    public void CreateAccount(string email, string password, string username, string displayname) =>
        start(connectByEmail(email, password, username, displayname));

    public void SignIn(AuthorizationProvider authorizationProvider) =>
        start(connectByProvider(authorizationProvider, createAccount: false));

    public void CreateAccount(AuthorizationProvider authorizationProvider) =>
        start(connectByProvider(authorizationProvider, createAccount: true));

    public void SignOut() => start(signOut());

    /// <param name="displayName">Only for a new account.</param>
    async Task connectByEmail(string email, string password, string username, string? displayName)
    {
        if (client == null)
            return;
        var createAccount = displayName != null;
        // The server would make an account with a name of its own, and then refuse this one.
        if (createAccount && string.IsNullOrWhiteSpace(username))
        {
            tellFailure(createAccount, "LKey_Core_EmptyName");
            return;
        }
        email = email.ToLowerInvariant();
        await connect(createAccount, () => OnConnectUser?.Invoke(email, password, username), async () =>
        {
            var session = await client.AuthenticateEmailAsync(email, password, username, createAccount);
            // Done with the fresh session before connect stores it, so listeners to
            // OnCreateAccount come after the display name is set.
            if (createAccount)
                await client.UpdateAccountAsync(session, username, displayName);
            return session;
        });
    }

    async Task connectByProvider(AuthorizationProvider provider, bool createAccount)
    {
        if (client == null)
            return;
        // Any provider but Facebook yields an empty token and so ends as not available, without
        // asking the server.
        var token = provider == AuthorizationProvider.Facebook ? tokenOf(outsideServices.Facebook) : "";
        if (token == "")
        {
            tellFailure(createAccount, notAvailableKey);
            return;
        }
        await connect(createAccount, () => OnConnectUserWithAuthorizationProvider?.Invoke(provider),
            () => client.AuthenticateFacebookAsync(token, create: createAccount));
    }

    /// <returns>Empty for a player who isn't signed in there.</returns>
    static string tokenOf(IFacebookAuthorizationProvider facebook)
    {
        // The result of Login isn't used; the state is asked again below, and a player who is
        // still not logged in gives an empty token.
        if (!facebook.IsLoggedInByFacebook())
            facebook.Login();
        return facebook.IsFacebookAuthorizationAvailable() && facebook.IsLoggedInByFacebook() ? facebook.GetAccesToken() : "";
    }

    /// <param name="remember">Says as whom the player comes back after a loss. Who is connected stays who they are until the server agrees.</param>
    async Task connect(bool createAccount, Action remember, Func<Task<ISession>> authenticate)
    {
        // If run 1 is waiting when the player tries again, latestRun becomes 2 and run 1 ends
        // quietly, whether it succeeded or failed.
        var run = ++latestRun;
        // With nobody connected there is no identity to protect, so it is remembered even if the
        // server can't be reached. Otherwise this waits for success below.
        if (!IsConnectedAndSignedIn)
            remember();
        ISession session;
        try
        {
            session = await authenticate();
        }
        catch (Exception error)
        {
            if (run != latestRun)
                return;
            DebugLogger_core.LogWarning($"Wyjątek podczas nawiązywania połączenia z serwerem. Message: {error.Message}");
            tellFailure(createAccount, GetLocalizationKeyForError(error, createAccount));
            return;
        }
        if (run != latestRun)
            return;
        remember();
        // Must come before the event, whose listeners may read Session.
        setSession(session);
        (createAccount ? OnCreateAccount : OnSignIn)?.Invoke();
        // For the server the room and the talk of all end with the old line, so the other systems have to hear of its end.
        if (run == latestRun && isConnected())
            await socket!.CloseAsync();
        // Asked again because a listener or the wait for the close may have let a newer run begin,
        // which then opens its own line.
        if (run == latestRun)
            await connectSocket(session, run);
    }

    /// <summary>
    /// A failure here leaves the session in place: the player is signed in without a line, and only
    /// OnEstablishConnectionFailed tells of it.
    /// </summary>
    async Task connectSocket(ISession session, int run)
    {
        if (socket == null)
            return;
        try
        {
            await socket.ConnectAsync(session, appearOnline: false, connectTimeoutInSeconds, "en");
        }
        catch (Exception error)
        {
            if (run != latestRun)
                return;
            DebugLogger_core.LogError($"Wyjątek podczas nawiązywania połączenia z serwerem. Message: {error.Message}");
            OnEstablishConnectionFailed?.Invoke("");
            return;
        }
        if (run != latestRun)
            return;
        OnEstablishConnection?.Invoke();
        // Needs the open line. Neither this nor the language is awaited, so connecting doesn't
        // wait for them.
        start(socket.UpdateStatusAsync(ServerConsts.UserNakamaStatusConnected));
        start(socket.RpcAsync("set_user_language", serializeObject(new SelectedLanguageData((int)GlobalPrefs_core.Instance.Language))));
    }

    async Task signOut()
    {
        if (client == null || socket == null || Session is not { } session)
            return;
        // Also outdates a sign-in that is still waiting for its answer.
        var run = ++latestRun;
        // Has to precede the close below, so that the flag is already off when the line ends.
        RequestSetNextRenewSessionFlag?.Invoke(false);
        var isLoggedOut = true;
        try
        {
            await client.SessionLogoutAsync(session);
        }
        catch (Exception error)
        {
            DebugLogger_core.LogWarning($"The server didn't sign the player out: {error.Message}");
            isLoggedOut = false;
        }
        // Closed even if the server refused the sign-out; in that case the session is kept.
        await socket.CloseAsync();
        // A sign-in begun meanwhile owns the session now, and clearing it would sign out the wrong
        // one.
        if (run != latestRun)
            return;
        if (!isLoggedOut)
        {
            RequestSetNextRenewSessionFlag?.Invoke(true);
            OnSignOutFailed?.Invoke("Sign Out Failed");
            return;
        }
        setSession(null);
        OnSignOut?.Invoke();
    }

    void setSession(ISession? session)
    {
        // Compared before the old session is overwritten. The same player with a new session
        // raises nothing; going from a player to null does.
        var isSameUser = session?.UserId == Session?.UserId;
        Session = session;
        if (!isSameUser)
            OnUserChanged?.Invoke();
    }

    void tellFailure(bool createAccount, string key) => (createAccount ? OnCreateAccountFailed : OnSignInFailed)?.Invoke(key);

    /// <summary>
    /// The first matching arm wins, so an unreachable server is recognised before any text is read.
    /// The texts must match exactly; others get the general error. "Invalid credentials." means a
    /// taken address when creating an account, but a wrong email or password when signing in.
    /// </summary>
    internal static string GetLocalizationKeyForError(Exception error, bool createAccount) => error.Message switch
    {
        _ when isUnreachable(error) => couldNotConnectKey,
        "Password must be at least 8 characters long." => "LKey_Core_PasswordMustBeAtLeast8ChatactersLong",
        "Invalid email address format." or "Invalid email address, no spaces or control characters allowed." => "LKey_Core_InvalidEmail",
        "Username invalid, must be 1-128 bytes." => "LKey_Core_EmptyName",
        "Username is already in use." => "LKey_Core_UserNameTaken",
        "Email is already in use." => "LKey_Core_EmailAddressNotAvailable",
        "Invalid credentials." => createAccount ? "LKey_Core_EmailAddressNotAvailable" : RefusedKey,
        "User account not found." => RefusedKey,
        _ => "LKey_Core_ErrorOccured",
    };

    record SelectedLanguageData(int language);
}
