/*
 * Shows the player's account and carries out changes to it: display name, notifications, password
 * letter, completion and signing out. OnCreated wires the controls, while OnEnabled and OnDisabled
 * attach and detach the same set of answers from the account, authorization and room systems.
 * Name, password and sign-out requests run under a loading pop-up that the handler of the answer
 * closes. Ticks have none: Set sends the choice, and ShowNotifications redraws them from what the
 * account system holds.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;
using Movra.Logic;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.AccountSettings;

/// <summary>The player's own account: its name, what the server may tell by itself, and the way out. Ticks count at once.</summary>
public partial class OnlineAccountSettingsWindow_core : MultiplayerWindowTemplate_core
{
    /// <summary>
    /// These are combined as bit flags. News joins GameNews with a second marketing flag, so the
    /// news tick writes both at once.
    /// </summary>
    const NotificationPlatformState Games = NotificationPlatformState.GameNotificationsOn,
        GameNews = NotificationPlatformState.GameMarketingNotificationsOn,
        News = GameNews | NotificationPlatformState.MovraMarketingNotificationsOn;

    /// <summary>In the order in which the server is asked.</summary>
    static readonly NotificationPlatformType[] Devices = [NotificationPlatformType.IOSPush, NotificationPlatformType.AndroidPush],
        Everywhere = [.. Devices, NotificationPlatformType.Email];

    /// <summary>
    /// Where the button for completing an account leads; while this is null a click on it does
    /// nothing.
    /// </summary>
    public MenuWindowBase? multiplayerSetupAccountPanel { get; set; }

    IAuthorizationSystem_core? authorizationSystem => systemsProvider?.AuthorizationSystem;
    IAccountManagementSystem_core? accountManagementSystem => systemsProvider?.AccountManagementSystem;

    protected override void OnCreated()
    {
        base.OnCreated();
        displayNameInput.Submitted.Add(_ => OnConfirmChangeDisplayNameButtonClicked());
        confirmChangeDisplayNameButton.Clicked.Add(OnConfirmChangeDisplayNameButtonClicked);
        // Only changes that notify get here. ShowNotifications sets the ticks without notifying,
        // so a redraw sends nothing.
        emailNotificationToggleNew.ValueChanged.Add(isOn => Set([NotificationPlatformType.Email], Games, isOn));
        pushNotificationToggleNew.ValueChanged.Add(isOn => Set(Devices, Games, isOn));
        informAboutNewsToggleNew.ValueChanged.Add(isOn => Set(Everywhere, News, isOn));
        setupAccountButton.Clicked.Add(OnSetupAccountButtonClicked);
        resetPasswordButton.Clicked.Add(OnResetPasswordButtonClicked);
        signOutButton.Clicked.Add(OnSignOutButtonClicked);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        FollowSession();
        // Both systems are needed: if either is missing, nothing is attached or filled in, and
        // OnDisabled leaves by the same test.
        if (accountManagementSystem is not { } account || authorizationSystem is not { } authorization)
            return;
        account.OnAccountLoaded += initializeWindow;
        account.OnDisplayNameChanged += OnChangeDisplayName;
        account.OnChangeDisplayNameFailure += OnRequestFailed;
        account.OnSendAccountRecoveryEmailSuccess += OnSendAccountRecoveryEmailResult;
        account.OnSendAccountRecoveryEmailFailure += OnRequestFailed;
        account.OnNotificationPrefsUpdated += ShowNotifications;
        account.OnDevicePushRegistrationFinished += account.ForcePreferencesUpdate;
        authorization.OnSignOut += OnSignedOut;
        authorization.OnSignOutFailed += OnSignOutFailed;
        // Whoever came here from a room is awaited at the table now.
        if (systemsProvider!.RoomSystem is { } room)
            room.OnGameHasStarted += BackToPreviousWindow;
        // Somebody else may have been signed in when the window was open last.
        displayNameInput.Text = "";
        updateDisplayNameInputValue();
        initializeWindow();
        // Comes after the subscriptions, so that an event raised even during this call finds its
        // handler.
        account.ForceRegisterForPush();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (accountManagementSystem is not { } account || authorizationSystem is not { } authorization)
            return;
        account.OnAccountLoaded -= initializeWindow;
        account.OnDisplayNameChanged -= OnChangeDisplayName;
        account.OnChangeDisplayNameFailure -= OnRequestFailed;
        account.OnSendAccountRecoveryEmailSuccess -= OnSendAccountRecoveryEmailResult;
        account.OnSendAccountRecoveryEmailFailure -= OnRequestFailed;
        account.OnNotificationPrefsUpdated -= ShowNotifications;
        // A delegate made from the same object and method equals the one added, so this removes it
        // without the delegate having been kept.
        account.OnDevicePushRegistrationFinished -= account.ForcePreferencesUpdate;
        authorization.OnSignOut -= OnSignedOut;
        authorization.OnSignOutFailed -= OnSignOutFailed;
        if (systemsProvider!.RoomSystem is { } room)
            room.OnGameHasStarted -= BackToPreviousWindow;
    }

    /// <summary>An account without an e-mail address was made in passing, and can be completed.</summary>
    protected virtual void initializeWindow()
    {
        // Whoever calls this must know that both systems exist; OnEnabled has tested it before it
        // attaches or calls this method.
        var (account, authorization) = (accountManagementSystem!, authorizationSystem!);
        var email = account.GetLocalEmail();
        _face.Show(authorization.UserID, isOnline: true);
        usernameLabel.Text = authorization.GetLocalUsername();
        emailLabel.Words = email == "" ? Texts.Online.QuickAccount : email;
        resetPasswordButton.Owner.SetActive(email != "");
        setupAccountButton.Owner.SetActive(email == "");
        // This method also runs on OnAccountLoaded, perhaps while the player is typing. Only an
        // empty field takes the stored name, so an edit isn't overwritten.
        if (displayNameInput.Text == "")
            updateDisplayNameInputValue();
        ShowNotifications();
    }

    protected virtual void updateDisplayNameInputValue()
    {
        // An empty stored name leaves the field as it is.
        if (accountManagementSystem!.GetLocalDisplayName() is not "" and var name)
            displayNameInput.Text = name;
    }

    // --------------------------------------------------------------------------------------------------------- notifications

    /// <summary>Offers only what the server can do.</summary>
    void ShowNotifications()
    {
        // Heights are dealt out in order. If only e-mail is missing, push goes to 310 and news to
        // 356; the hidden tick uses up no step.
        var top = TicksTop;
        Offer(emailNotificationToggleNew, IsConfigured(NotificationPlatformType.Email));
        Offer(pushNotificationToggleNew, Devices.Any(IsConfigured));
        Offer(informAboutNewsToggleNew, Everywhere.Any(IsConfigured));
        // Notifying would run Set and send back to the server what has just been read.
        emailNotificationToggleNew.SetIsOnWithoutNotify(IsOn([NotificationPlatformType.Email], Games));
        pushNotificationToggleNew.SetIsOnWithoutNotify(IsOn(Devices, Games));
        // Written with News but read with GameNews, so the game marketing flag alone decides
        // whether this tick is on.
        informAboutNewsToggleNew.SetIsOnWithoutNotify(IsOn(Everywhere, GameNews));

        // What is missing leaves no gap.
        void Offer(Toggle tick, bool isPossible)
        {
            tick.Owner.SetActive(isPossible);
            tick.Rect.AnchoredPosition = new(tick.Rect.AnchoredPosition.X, -top);
            if (isPossible)
                top += TickStep;
        }
    }

    bool IsConfigured(NotificationPlatformType platform) => accountManagementSystem!.IsNotificationPlatformConfigured(platform);

    /// <summary>
    /// One configured platform is enough: with iOS on and Android off, the push tick is on.
    /// </summary>
    bool IsOn(NotificationPlatformType[] platforms, NotificationPlatformState state) =>
        platforms.Any(platform => IsConfigured(platform) && accountManagementSystem!.GetNotificationsState(platform).HasFlag(state));

    /// <summary>What can't be sent is taken back. The server's answer sets all ticks again.</summary>
    void Set(NotificationPlatformType[] platforms, NotificationPlatformState state, bool isOn)
    {
        // The |= operator doesn't stop at the first success, so each configured platform is asked,
        // and one accepted request counts as sent. With no platform configured it stays false and
        // the pop-up appears.
        var isSent = false;
        foreach (var platform in platforms.Where(IsConfigured))
            isSent |= accountManagementSystem!.SetNotificationsPlatformState(platform, state, isOn);
        if (isSent)
            return;
        ShowInternetConnectionProblemPopUp();
        ShowNotifications();
    }

    // --------------------------------------------------------------------------------------------------------------- requests

    protected virtual void OnConfirmChangeDisplayNameButtonClicked()
    {
        // Enter in the name field arrives here too, whatever the button's state, so that is tested
        // again.
        if (confirmChangeDisplayNameButton.Interactable)
            ShowLoadingOrInternetConnectionProblemPopUp(accountManagementSystem!.SendChangeDisplayNameRequest(displayNameInput.Text));
    }

    protected virtual void OnChangeDisplayName()
    {
        CloseLoadingPopUpWindow();
        // Puts the name the account system now holds in place of what was typed, unless it is
        // empty.
        updateDisplayNameInputValue();
    }

    /// <summary>
    /// Passes null where the reset window passes a typed address. The button is shown only for an
    /// account that has an e-mail address.
    /// </summary>
    protected virtual void OnResetPasswordButtonClicked() =>
        ShowLoadingOrInternetConnectionProblemPopUp(accountManagementSystem!.SendPasswordResetRequest(null));

    protected virtual void OnSendAccountRecoveryEmailResult()
    {
        CloseLoadingPopUpWindow();
        ShowRecoveryEmailSentPopUp();
    }

    void OnRequestFailed(string error)
    {
        CloseLoadingPopUpWindow();
        ShowOperationFailedPopUpWithServerErrorMessage(error);
    }

    protected virtual void OnSetupAccountButtonClicked()
    {
        if (multiplayerSetupAccountPanel != null)
            switchToWindow(multiplayerSetupAccountPanel, new Dictionary<string, object>
            {
                [RegistrationWindow_core.RegisterTypeParamKey] = RegistrationWindow_core.RegisterType.SetupMovraAccount,
            });
    }

    /// <summary>Nothing of what the player signs in with stays on this device.</summary>
    protected virtual void OnSignOutButtonClicked()
    {
        // Set before the request, so it holds however the request ends; neither answer handler
        // turns it on again.
        GlobalPrefs_core.Instance.AutoLogin = false;
        // Whoever leaves before the answer has no lobby to go back to.
        SetPreviousWindow(null);
        // Shown before the request: if the answer came during the call, a pop-up opened afterwards
        // would have nobody left to close it.
        ShowLoadingPopUpWindow();
        authorizationSystem!.SignOut();
    }

    void OnSignedOut()
    {
        CloseLoadingPopUpWindow();
        backToMainMenu();
    }

    /// <param name="error">For the log; the player reads their own language.</param>
    void OnSignOutFailed(string error)
    {
        // Closes the loading pop-up as well, and passes a localization key in place of the error
        // received.
        OnRequestFailed("LKey_Core_ErrorOccured");
        backToMainMenu();
    }
}
