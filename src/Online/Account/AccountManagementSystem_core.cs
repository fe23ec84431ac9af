/*
 * Loads and changes the player's account and notification preferences on the server. InitSystems
 * must be called first: it brings the session provider and makes signing in or creating an account
 * load the account. Requests start an asynchronous task, and their outcome is told by the events.
 * The account and the preferences are cached until the user changes, when both are dropped.
 * Loading checks after its wait that the session is still the signed-in one before it writes to
 * the cache.
 */
using Movra.Logic;
using Movra.Online.Events;
using Movra.Online.Nakama.V1.Authorization;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.AccountManagement;

/// <summary>The player's own account.</summary>
/// <param name="httpKey">With it even who can't sign in may ask for a new password.</param>
public class AccountManagementSystem_core(string httpKey, OutsideServices outsideServices) : OnlineSystem_core, IAccountManagementSystem_core
{
    /// <summary>
    /// Null until InitSystems sets it, in spite of its type, so no request may be started before
    /// that.
    /// </summary>
    ISessionProvider_core sessionProvider = null!;
    IApiAccount? account;
    readonly Dictionary<NotificationPlatformType, NotificationPlatformState> cachedNotificationPlatformsPrefs = [];

    public event SimpleOnlineEvent_core? OnAccountLoaded;
    public event SimpleOnlineEvent_core? OnDisplayNameChanged;
    public event SimpleOnlineFailureEvent_core? OnChangeDisplayNameFailure;
    public event SimpleOnlineEvent_core? OnAccountCompleted;
    public event SimpleOnlineFailureEvent_core? OnCompleteAccountFailed;
    public event SimpleOnlineEvent_core? OnSendAccountRecoveryEmailSuccess;
    public event SimpleOnlineFailureEvent_core? OnSendAccountRecoveryEmailFailure;
    public event SimpleOnlineEvent_core? OnNotificationPrefsUpdated;
    public event SimpleOnlineEvent_core? OnDevicePushRegistrationFinished;

    public void InitSystems(IAuthorizationSystem_core authorizationSystem, ISessionProvider_core sessionProvider)
    {
        this.sessionProvider = sessionProvider;
        // Without this the next user would be shown the account and preferences of the one before.
        sessionProvider.OnUserChanged += forget;
        authorizationSystem.OnSignIn += () => start(loadAccount());
        authorizationSystem.OnCreateAccount += () => start(loadAccount());
    }

    /// <summary>
    /// Empty while no account is there. Reading it then starts a load, so it is worth asking again
    /// after OnAccountLoaded.
    /// </summary>
    public string GetLocalEmail() => loadedAccount?.Email ?? "";
    public string GetLocalDisplayName() => loadedAccount?.User.DisplayName ?? "";

    /// <summary>
    /// Without an email it takes the one of the cached account, or an empty text if there is none;
    /// it doesn't start a load for it. True says only that the request was started.
    /// </summary>
    public bool SendPasswordResetRequest(string? email)
    {
        start(sendPasswordReset(string.IsNullOrEmpty(email) ? account?.Email ?? "" : email));
        return true;
    }

    public bool SendChangeDisplayNameRequest(string newDisplayName)
    {
        start(changeDisplayName(newDisplayName));
        return true;
    }

    public void CompleteAccount(string email, string password, string username) => start(completeAccount(email, password, username));

    /// <summary>
    /// A push platform also counts as configured when this device has a token, whatever the cached
    /// preferences say. Other platforms go by the flag alone.
    /// </summary>
    public bool IsNotificationPlatformConfigured(NotificationPlatformType platformType) =>
        GetNotificationsState(platformType).HasFlag(NotificationPlatformState.Configured)
        || (platformType is NotificationPlatformType.IOSPush or NotificationPlatformType.AndroidPush
            && outsideServices.GetPushAddress().DeviceToken != "");

    /// <summary>
    /// A platform that isn't in the cache gives the enum's default value.
    /// </summary>
    public NotificationPlatformState GetNotificationsState(NotificationPlatformType platformType) =>
        cachedNotificationPlatformsPrefs.GetValueOrDefault(platformType);

    /// <summary>
    /// Only a platform that the cache knows can be changed, so the preferences must have been
    /// loaded before. False means that nothing was sent; true means that the change was started,
    /// not that the server took it.
    /// </summary>
    public bool SetNotificationsPlatformState(
        NotificationPlatformType platformType, NotificationPlatformState platformState, bool notificationsActive)
    {
        if (!cachedNotificationPlatformsPrefs.ContainsKey(platformType))
        {
            DebugLogger_core.Log($"The server has no notifications for {platformType}");
            return false;
        }
        if (platformState == NotificationPlatformState.Invalid || !isConnected())
            return false;
        start(changePreference(platformType, platformState, notificationsActive));
        return true;
    }

    public void ForcePreferencesUpdate() => start(loadPreferences());
    public void ForceRegisterForPush() => start(registerForPush());

    /// <summary>Asks for it when it isn't there yet.</summary>
    IApiAccount? loadedAccount
    {
        // Returns what is there at the moment, normally null when the load has only just been
        // started.
        get
        {
            if (account == null)
                start(loadAccount());
            return account;
        }
    }

    void forget()
    {
        account = null;
        cachedNotificationPlatformsPrefs.Clear();
    }

    async Task loadAccount()
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        var loaded = await client.GetAccountAsync(session);
        // The user may have changed during the wait, and an old answer must not fill the cache
        // that forget has cleared.
        if (!sessionProvider.IsStillSignedIn(session))
            return;
        account = loaded;
        OnAccountLoaded?.Invoke();
    }

    async Task changeDisplayName(string newDisplayName)
    {
        await Task.Yield(); // whoever asks begins to wait after that, and an answer may be there at once
        if (client == null || sessionProvider.Session is not { } session)
            return;
        try
        {
            await client.UpdateAccountAsync(session, session.Username, newDisplayName);
        }
        catch (Exception error)
        {
            OnChangeDisplayNameFailure?.Invoke(MessageOf(error));
            return;
        }
        // The server has the new name by now, so the event must come even if loading fails. The
        // account is loaded first so that listeners already read the new name, and an error from
        // loading still goes on after the event.
        try
        {
            await loadAccount();
        }
        finally
        {
            OnDisplayNameChanged?.Invoke();
        }
    }

    async Task completeAccount(string email, string password, string username)
    {
        try
        {
            // The email is linked only after the username was accepted. A missing client causes an
            // exception here, which the catch reports as a failure like any other.
            await client!.UpdateAccountAsync(sessionProvider.Session, username);
            await client.LinkEmailAsync(sessionProvider.Session, email.ToLowerInvariant(), password);
        }
        catch (Exception error)
        {
            OnCompleteAccountFailed?.Invoke(AuthorizationSystem_core.GetLocalizationKeyForError(error, createAccount: true));
            return;
        }
        OnAccountCompleted?.Invoke();
    }

    async Task sendPasswordReset(string email)
    {
        const string function = "send_password_reset";
        await Task.Yield(); // as above
        // Ends without either event, as nothing was sent.
        if (client == null)
            return;
        var payload = serializeObject(new Dictionary<string, string> { [ServerConsts.PASSWORD_RESET_EMAIL_PARAM] = email });
        try
        {
            // What is left of a session that ended badly may be unknown to the server.
            await (isConnected() && sessionProvider.Session is { } session
                ? client.RpcAsync(session, function, payload)
                : client.RpcAsync(httpKey, function, payload));
        }
        catch (Exception error)
        {
            OnSendAccountRecoveryEmailFailure?.Invoke(MessageOf(error));
            return;
        }
        OnSendAccountRecoveryEmailSuccess?.Invoke();
    }

    async Task loadPreferences()
    {
        if (!isConnected() || sessionProvider.Session is not { } session)
            return;
        var answer = await socket!.RpcAsync("get_notification_platforms_pref");
        var preferences = JsonConvert.DeserializeObject<Dictionary<NotificationPlatformType, NotificationPreferences>>(answer.Payload);
        // An answer without preferences, or one that comes after the user has changed, leaves the
        // cache alone and raises no event.
        if (preferences is not { Count: > 0 } || !sessionProvider.IsStillSignedIn(session))
            return;
        // Adds or overwrites the platforms in the answer; one that the answer leaves out keeps its
        // state until forget clears the cache.
        foreach (var (platformType, preference) in preferences)
            cachedNotificationPlatformsPrefs[platformType] = preference.state;
        OnNotificationPrefsUpdated?.Invoke();
    }

    async Task changePreference(NotificationPlatformType platformType, NotificationPlatformState platformState, bool isActive)
    {
        // The server wants the change as a text within the text.
        var change = new Dictionary<string, object> { [$"{platformType:D}"] = new Dictionary<string, bool> { [$"{platformState:D}"] = isActive } };
        // The format D writes an enum as its number. If the platform were 2 and the state 4, the
        // inner text would map "2" to a map from "4" to true or false, and that text becomes a
        // plain string under the key.
        var payload = new Dictionary<string, string> { [ServerConsts.NotificationsPreferencesChangeDictKey] = serializeObject(change) };
        try
        {
            await socket!.RpcAsync("change_notification_platforms_pref", serializeObject(payload));
        }
        catch
        {
            // All is as it was.
            OnNotificationPrefsUpdated?.Invoke();
            // Lets whoever runs the task see the error, after the listeners were told to read the
            // unchanged states again.
            throw;
        }
        // Reads the states back rather than setting them here, so that the cache shows what the
        // server holds. The event is raised in there.
        await loadPreferences();
    }

    async Task registerForPush()
    {
        var (clientType, deviceToken) = outsideServices.GetPushAddress();
        if (clientType != "" && deviceToken != "" && isConnected())
        {
            await socket!.RpcAsync("register_for_pushnotifications", serializeObject(new RegisterForPushData(clientType, deviceToken)));
            OnDevicePushRegistrationFinished?.Invoke();
        }
        // Also runs when there was no push address or connection to register with, but not when
        // the registration throws.
        await loadPreferences();
    }

    /// <summary>The server's words, or the key of a text when it can't say anything. A web server before it may have refused, too.</summary>
    static string MessageOf(Exception error) =>
        isUnreachable(error) ? couldNotConnectKey : error is ApiResponseException ? error.Message : "LKey_Core_ErrorOccured";

    /// <summary>
    /// Json.NET finds the value by this property name, so renaming it would lose the state in the
    /// server's answer.
    /// </summary>
    record NotificationPreferences(NotificationPlatformState state);
    record RegisterForPushData(string clientType, string deviceToken);
}
