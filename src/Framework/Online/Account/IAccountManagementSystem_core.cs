using Movra.Online.Events;
using Movra.Online.Nakama;

namespace Movra.Online;

/// <summary>The account of the player who is signed in, and how the server may reach them.</summary>
public interface IAccountManagementSystem_core
{
    /// <summary>What the account holds is known now.</summary>
    event SimpleOnlineEvent_core? OnAccountLoaded;
    event SimpleOnlineEvent_core? OnDisplayNameChanged;

    /// <summary>Says what the server says.</summary>
    event SimpleOnlineFailureEvent_core? OnChangeDisplayNameFailure;
    event SimpleOnlineEvent_core? OnAccountCompleted;

    /// <summary>Says the key of a text.</summary>
    event SimpleOnlineFailureEvent_core? OnCompleteAccountFailed;
    event SimpleOnlineEvent_core? OnSendAccountRecoveryEmailSuccess;

    /// <inheritdoc cref="OnChangeDisplayNameFailure"/>
    event SimpleOnlineFailureEvent_core? OnSendAccountRecoveryEmailFailure;
    event SimpleOnlineEvent_core? OnNotificationPrefsUpdated;
    event SimpleOnlineEvent_core? OnDevicePushRegistrationFinished;

    /// <summary>Empty until the account is loaded, which the call starts.</summary>
    string GetLocalEmail();

    /// <inheritdoc cref="GetLocalEmail"/>
    string GetLocalDisplayName();

    /// <param name="email">Without one it goes to the account's own.</param>
    bool SendPasswordResetRequest(string? email);

    bool SendChangeDisplayNameRequest(string newDisplayName);

    /// <summary>Gives an account that was made in passing what the player can sign in with anywhere.</summary>
    void CompleteAccount(string email, string password, string username);
    bool IsNotificationPlatformConfigured(NotificationPlatformType platformType);
    NotificationPlatformState GetNotificationsState(NotificationPlatformType platformType);

    /// <returns>Whether the change is on its way.</returns>
    bool SetNotificationsPlatformState(
        NotificationPlatformType platformType, NotificationPlatformState platformState, bool notificationsActive);

    void ForcePreferencesUpdate();
    void ForceRegisterForPush();
}
