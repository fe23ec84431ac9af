using System.Collections;
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture;

/// <summary>
/// A window of the online menu. It opens only while playing online is possible, says what it waits for and what went wrong, and stays
/// open while a lost connection comes back.
/// </summary>
/// <remarks>
/// A request that is on its way is covered by the loading pop-up until its answer closes that again:
/// <c>ShowLoadingOrInternetConnectionProblemPopUp(account.SendPasswordResetRequest(null))</c>.
/// </remarks>
public abstract class MultiplayerWindowTemplate_core : MainMenuWindowTemplate_core
{
    IRenewSessionSystem_core? _followedSession;

    /// <summary>Whether the window is of use without a connection, too.</summary>
    protected bool isAvailableWhenDisconected;

    /// <summary>Through it the window reaches the online systems.</summary>
    [Inject(Optional = true)]
    protected readonly ISystemsProvider_core? systemsProvider = null;

    public MenuWindowBase? accountDetailsPanel { get; set; }
    public bool IsAvailableWhenDisconected => isAvailableWhenDisconected;

    /// <summary>Whether nobody needs to know what this window waited for once it is left.</summary>
    protected virtual bool ClosesLoadingPopUpWindow => true;

    static PopUpWindowWithMessage_core Message => PopUpWindowWithMessage_core.Instance;

    public void SwitchToAccountDetails()
    {
        if (accountDetailsPanel != null)
            switchToWindow(accountDetailsPanel, null);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        multiplayerWindowTemplateOnEnable();
        GameVersionManager.Instance.CheckVersionWithServer();
        exitIfOnlinePlayIsNotAvailableDueToVersionData();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        OnDisableStopListeningEvents();
        if (ClosesLoadingPopUpWindow)
            CloseLoadingPopUpWindow();
    }

    protected virtual void multiplayerWindowTemplateOnEnable() =>
        GameVersionManager.Instance.OnVersionDataCheckedWithServer += exitIfOnlinePlayIsNotAvailableDueToVersionData;

    protected virtual void OnDisableStopListeningEvents()
    {
        if (GameVersionManager.IsInstanceActive)
            GameVersionManager.Instance.OnVersionDataCheckedWithServer -= exitIfOnlinePlayIsNotAvailableDueToVersionData;
        if (_followedSession is not { } session)
            return;
        session.OnDisconnected -= OnUserDisconnected;
        session.OnConnectionReestablished -= OnConnectionReestablished;
        session.OnConnectionReestablishFailed -= OnConnectionReestablishFailed;
        _followedSession = null;
    }

    /// <summary>For a window that is of no use without a session: it hears of the connection until it closes.</summary>
    protected void FollowSession()
    {
        if (_followedSession != null || systemsProvider?.RenewSessionSystem is not { } session)
            return;
        _followedSession = session;
        session.OnDisconnected += OnUserDisconnected;
        session.OnConnectionReestablished += OnConnectionReestablished;
        session.OnConnectionReestablishFailed += OnConnectionReestablishFailed;
    }

    protected void Write(InputField field) => Run(autofocusOnInputField(field));

    protected virtual void ShowLoadingPopUpWindow() => LoadingPopUpWindow_core.Instance?.Show();

    protected void CloseLoadingPopUpWindow()
    {
        if (LoadingPopUpWindow_core.IsAnyInstanceLive)
            LoadingPopUpWindow_core.Instance!.Close();
    }

    protected void ShowInternetConnectionProblemPopUp() => PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();

    protected void ShowUserDisconnectedPopup(PopUpWindow.OnCloseWindowOptionHandler? onClosed) =>
        PopUpWindowWithMessage_core.ShowUserDisconnectedPopup(onClosed);

    /// <param name="loading">Whether a request was sent.</param>
    protected void ShowLoadingOrInternetConnectionProblemPopUp(bool loading)
    {
        if (loading)
            ShowLoadingPopUpWindow();
        else
            ShowInternetConnectionProblemPopUp();
    }

    /// <param name="errorMessage">The server's words, or the key of a text.</param>
    protected virtual void ShowOperationFailedPopUpWithServerErrorMessage(string errorMessage,
        PopUpWindow.OnCloseWindowWithConfirmOptionHandler? onAnswered = null, PopUpWindow.OnCloseWindowOptionHandler? onClosed = null)
    {
        var text = LocalizationHelper_core.ServerErrorMessageToLocalizedMessage(errorMessage);
        if (text == errorMessage)
            text = Localization.Get(errorMessage);
        // A server that can't be reached says nothing.
        if (text != Localization.Get(PopUpWindowWithMessage_core.CouldNotConnectLocalizationKey))
            text = $"{Localization.Get("LKey_Core_MessageFromServer:")}{LocalizationHelper_core.Space}{text}";
        Message.Show(text, onAnswered, new Hashtable
        {
            [PopUpWindowWithMessage_core.TitleParamKey] = Localization.Get(PopUpWindowWithMessage_core.OperationFailedLocalizationKey),
        }, onClosed);
    }

    /// <summary>The player finds in it how to choose a new password.</summary>
    protected static void ShowRecoveryEmailSentPopUp() =>
        Message.Show(LanguageManager.GetLocalized("LKey_Core_RecoveryEmailSentMessage"), parameters: new()
        {
            [PopUpWindowWithMessage_core.TitleParamKey] = LanguageManager.GetLocalized("LKey_Core_AccountRecovery"),
        });

    protected virtual void exitIfOnlinePlayIsNotAvailableDueToVersionData()
    {
        var version = GameVersionManager.Instance;
        if (isAvailableWhenDisconected || version.IsOnlinePlayAvailable)
            return;
        switch (version.OnlineMultiplayerState)
        {
            case OnlineMultiplayerState.UpdateRequired:
                PopUpWindowWithMessage_core.ShowOnliePlayNotAvailablePopUp();
                break;
            case OnlineMultiplayerState.Breakdown:
                PopUpWindowWithMessage_core.ShowOnlineBreakdownPopUp();
                break;
            case OnlineMultiplayerState.UpdateInProgress:
                PopUpWindowWithMessage_core.ShowUpdateInProgressPopUp();
                break;
        }
        // Whoever is on the way out needn't hear it again.
        version.OnVersionDataCheckedWithServer -= exitIfOnlinePlayIsNotAvailableDueToVersionData;
        backToMainMenu();
    }

    /// <summary>While the connection is being brought back, nobody has to leave.</summary>
    protected virtual void OnUserDisconnected()
    {
        if (IsActiveAndEnabled && !isAvailableWhenDisconected && systemsProvider?.RenewSessionSystem?.IsTryingToRenewSession != true)
            ShowUserDisconnectedPopup(backToMainMenu);
    }

    protected virtual void OnConnectionReestablished()
    {
        if (IsActiveAndEnabled)
            CloseLoadingPopUpWindow();
    }

    protected virtual void OnConnectionReestablishFailed(string error)
    {
        if (!IsActiveAndEnabled)
            return;
        CloseLoadingPopUpWindow();
        ShowInternetConnectionProblemPopUp();
        backToMainMenu();
    }

    /// <param name="error">The key of a text, or the server's words when there is none.</param>
    protected virtual void onErrorOccured(string error)
    {
        CloseLoadingPopUpWindow();
        if (error != "")
            ShowOperationFailedPopUpWithServerErrorMessage(error);
    }
}
