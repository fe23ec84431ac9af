using System.Collections;
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Nakama.V1.Authorization;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture;

/// <summary>Where the lobby begins for who isn't signed in. What signing in and creating an account have in common.</summary>
public abstract class SigningInWindow : MultiplayerWindowTemplate_core
{
    protected const string acceptPrivacyPolicyFirstKey = "LKey_Core_AcceptPrivacyPolicyFirst";

    /// <summary>The lobby shows by itself that it waits.</summary>
    enum AfterLoginTargetWindow { Invalid, Lobby }

    AfterLoginTargetWindow afterloginTargetWindow;

    /// <summary>Whether the player waits for an answer. After a loss of the connection the game also tries to sign in by itself.</summary>
    bool _isWaiting;

    /// <summary>What the player last tried. When the answer comes they may be typing something else.</summary>
    (string Name, string Password) _tried = ("", "");

    /// <summary>The running attempt was begun by the game, with what the player once typed.</summary>
    protected bool autoLoginProceed;
    protected AuthorizationProvider logingWithAuthorizationProvider;

    protected InputField passwordInputField = null!;
    protected Toggle autoLogInToggle = null!;
    protected Toggle agreeToPrivacyPolicyToggle = null!;

    public MenuWindowBase? lobbyWindow { get; set; }

    /// <summary>Where the next sign-in leads instead of to the lobby.</summary>
    public virtual MenuWindowBase? TargetWindowAfterLogin { get; set; }

    protected static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    /// <summary>To the privacy policy. Where there is none, nobody has to say that they have read it.</summary>
    protected static bool HasAgreed => !HasPrivacyPolicy || Prefs.PrivacyPolicy;

    static bool HasPrivacyPolicy => ServicesSettings.Current.PrivacyPolicyAddress != "";

    protected IAuthorizationSystem_core? Authorization => systemsProvider?.AuthorizationSystem;

    /// <summary>All that can be written, in the order in which it is written. The first says who the player is.</summary>
    protected abstract IReadOnlyList<InputField> Fields { get; }

    protected override bool ClosesLoadingPopUpWindow => afterloginTargetWindow != AfterLoginTargetWindow.Lobby;

    public override void BackToPreviousWindow() => backToMainMenu();

    protected override void OnCreated()
    {
        base.OnCreated();
        autoLogInToggle.ValueChanged.Add(isOn => Prefs.AutoLogin = isOn);
        agreeToPrivacyPolicyToggle.ValueChanged.Add(OnAgreeToPrivacyPolicyValueChanged);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        (afterloginTargetWindow, _isWaiting) = (AfterLoginTargetWindow.Invalid, false);
        if (Authorization is { } authorization)
        {
            authorization.OnSignIn += OnSuccessfulSignIn;
            authorization.OnSignInFailed += OnSignInFailed;
        }
        updateToggles();
        // Else the way leads back to the main menu already.
        if (GameVersionManager.Instance.IsOnlinePlayAvailable)
            Run(EnableRoutine());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (Authorization is { } authorization)
        {
            authorization.OnSignIn -= OnSuccessfulSignIn;
            authorization.OnSignInFailed -= OnSignInFailed;
        }
        afterloginTargetWindow = AfterLoginTargetWindow.Invalid;
        passwordInputField.SetTextWithoutNotify("");
    }

    /// <summary>Goes on by itself when the player is signed in, or wants to be always.</summary>
    protected virtual IEnumerator EnableRoutine()
    {
        var platform = PlatformHelper_core.Instance.CurrentPlatform;
        if (platform.GetPermissionStateForOnlineFeature(OnlineFeatureType.Multiplayer) != OnlineFeaturePermissionState.Allowed)
        {
            ShowLoadingPopUpWindow();
            yield return platform.VerifyOnlineFeaturePermissionIfNeeded(OnlineFeatureType.Multiplayer, backgroundCall: false);
            CloseLoadingPopUpWindow();
            yield return Wait.While(() => LoadingPopUpWindow_core.IsAnyInstanceVisible);
        }
        if (platform.GetPermissionStateForOnlineFeature(OnlineFeatureType.Multiplayer) != OnlineFeaturePermissionState.Allowed)
            BackToPreviousWindow();
        else if (Authorization?.IsConnectedAndSignedIn == true)
            switchToTargetWindow();
        else if (!autoLogin())
            WriteWhereNothingIs();
    }

    protected override void ShowLoadingPopUpWindow()
    {
        _isWaiting = true;
        if (!autoLoginProceed)
            _tried = (Fields[0].Text, passwordInputField.Text);
        base.ShowLoadingPopUpWindow();
    }

    protected void WriteWhereNothingIs() => Write(Fields.FirstOrDefault(field => field.Text == "") ?? Fields[^1]);

    protected virtual void updateToggles()
    {
        autoLogInToggle.SetIsOnWithoutNotify(Prefs.AutoLogin);
        agreeToPrivacyPolicyToggle.SetIsOnWithoutNotify(Prefs.PrivacyPolicy);
        confirmButton!.CustomInteractable = HasAgreed;
    }

    protected virtual void OnAgreeToPrivacyPolicyValueChanged(bool isOn)
    {
        Prefs.PrivacyPolicy = isOn;
        updateToggles();
    }

    protected virtual void showAcceptPrivacyPolicyFirstPopUp() =>
        PopUpWindowWithMessage_core.Instance.Show(LanguageManager.GetLocalized(acceptPrivacyPolicyFirstKey),
            onClosed: () => agreeToPrivacyPolicyToggle.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.DOWN, true));

    protected static Toggle PrivacyPolicy(SceneObject window, float y)
    {
        var tick = Fireside.Tick(window, Texts.Core.AgreeToPrivacyPolicy, y, explain: HasPrivacyPolicy ? openPrivacyPolicyURL : null);
        tick.Owner.SetActive(HasPrivacyPolicy);
        return tick;
    }

    protected static void openPrivacyPolicyURL() => WebOpener.OpenURL(ServicesSettings.Current.PrivacyPolicyAddress);

    /// <returns>Whether an attempt was begun.</returns>
    protected virtual bool autoLogin()
    {
        var (name, password) = (Prefs.UsernameForAutologin, Prefs.PasswordForAutologin);
        if (!Prefs.AutoLogin || !HasAgreed || name == "" || password == "")
            return false;
        autoLoginProceed = true;
        return beginSignInProcess(name, password);
    }

    /// <param name="username">Or the e-mail address.</param>
    protected virtual bool beginSignInProcess(string username, string password)
    {
        if (Authorization is not { } authorization || !RegexValidation_core.ValidateForEmailOrNickname(username, out var email, out username))
            return false;
        logingWithAuthorizationProvider = AuthorizationProvider.NoType;
        ShowLoadingPopUpWindow();
        authorization.SignIn(email, password, username);
        return true;
    }

    protected virtual void OnSuccessfulSignIn() => OnUserLoginOperationResultRecived(success: true, "");

    protected virtual void OnSignInFailed(string error)
    {
        DebugLogger_core.Log("Sign in failed");
        if (!_isWaiting)
            return;
        // The game doesn't try again with what was refused.
        if (autoLoginProceed && error == AuthorizationSystem_core.RefusedKey)
            Prefs.UsernameForAutologin = Prefs.PasswordForAutologin = "";
        OnUserLoginOperationResultRecived(success: false, error == "" ? "" : LanguageManager.GetLocalized(error));
    }

    /// <summary>For everything that ends with the player signed in, or not.</summary>
    protected virtual void OnUserLoginOperationResultRecived(bool success, string errorMessage)
    {
        _isWaiting = false;
        CloseLoadingPopUpWindow();
        if (!success)
        {
            ShowOperationFailedPopUpWithServerErrorMessage(errorMessage, onClosed: onPopUpClose);
            return;
        }
        Prefs.SetUserAsLogedAtLeastOnce();
        if (!autoLoginProceed)
            saveAutoLoginData();
        // The next one here may be somebody else.
        foreach (var field in Fields)
            field.SetTextWithoutNotify("");
        switchToTargetWindow();
    }

    protected virtual void onPopUpClose()
    {
        if (IsActiveAndEnabled)
            Write(Fields[0]);
    }

    protected virtual void saveAutoLoginData()
    {
        Prefs.AutoLogin = autoLogInToggle.IsOn;
        Prefs.DefaultAuthorizationProviderId = (int)logingWithAuthorizationProvider;
        if (autoLogInToggle.IsOn && _tried.Name != "")
            (Prefs.UsernameForAutologin, Prefs.PasswordForAutologin) = _tried;
    }

    protected virtual void switchToTargetWindow()
    {
        var target = TargetWindowAfterLogin ?? lobbyWindow;
        TargetWindowAfterLogin = null;
        if (target == null)
        {
            backToMainMenu();
            return;
        }
        if (target == lobbyWindow)
            afterloginTargetWindow = AfterLoginTargetWindow.Lobby;
        var before = previousWindow;
        switchToWindow(target, null);
        target.SetPreviousWindow(before);
    }
}
