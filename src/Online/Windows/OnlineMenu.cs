/*
 * Builds the online main menu with its windows and sends the player from one to another. Build
 * creates the windows closed and fills the main menu's buttons; OnCreated then gives the windows
 * their links to each other, so the lobby and the room must be set between the two. PlayOnline
 * chooses the lobby or the sign-in window, SwitchToWindow turns a WindowToLoad into a window, and
 * SwitchFromWindowToWindow sets the network mode on the way to the lobby. While enabled, the menu
 * listens for the scene manager's first window and for the version check that refreshes the badge.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.FeedbackWindow;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.AccountSettings;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ResetPassword;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.SignIn;
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>The menu for playing online, and the way to each of its windows. The game brings the lobby and the room along.</summary>
public class OnlineMenu : MainMenuNavigator_core
{
    /// <summary>
    /// Its AuthorizationSystem may be null; IsSignedIn then is false, and PlayOnline leads to the
    /// sign-in window.
    /// </summary>
    [Inject] readonly ISystemsProvider_core _online = null!;

    OnlineMultiplayerIssueBadge _issue = null!;

    public MenuWindowBase? onlineRoomWindow { get; set; }
    public MenuWindowBase? registrationWindow { get; set; }

    bool IsSignedIn => _online.AuthorizationSystem?.IsConnectedAndSignedIn == true;

    /// <summary>Everything but <see cref="MainMenuNavigator_core.lobbyWindow"/> and <see cref="onlineRoomWindow"/>.</summary>
    public static OnlineMenu Build(SceneObject stage) => Build<OnlineMenu>(stage);

    /// <inheritdoc cref="Build(SceneObject)"/>
    public static T Build<T>(SceneObject stage) where T : OnlineMenu, new()
    {
        var overlay = Fireside.Shade(stage, 0);
        overlay.Owner.SetActive(false);
        var menu = stage.Add<T>(it => (it.menuContext, it.mainMenuOverlay) = (MenuContext.MainMenu, overlay));
        // The Add methods are called on the finished T, so a derived menu's overrides choose the
        // windows here.
        var main = menu.AddMainMenu(stage);
        menu.mainMenu = main;
        menu.BuildSettings(stage);
        menu.signInWindow = menu.AddSignInWindow(stage).Closed();
        menu.registrationWindow = menu.AddRegistrationWindow(stage).Closed();
        menu.resetPasswordWindow = MultiplayerResetPasswordWindow_core.Build(stage).Closed();
        menu.accountSettingsWindow = menu.AddAccountWindow(stage).Closed();
        menu.leaderboardWindow = SeasonRankingWindow.Build(stage).Closed();
        menu.feedbackWindow = menu.AddFeedbackWindow(stage).Closed();

        // OnEnabled hands out this badge's method, so the badge has to be there before the menu is
        // enabled.
        menu._issue = OnlineMultiplayerIssueBadge.Build(main.Owner);
        menu._issue.Owner.Rect.Place(1, 0.5f, -64, 150, 320, 44);
        main.Add(Texts.Online.PlayOnline, "Person", menu.PlayOnline);
        main.Add(Texts.MainMenu.Settings, "Settings", () => menu.SwitchToSettings(main));
        main.Add(Texts.MainMenu.Feedback, "Feedback", () => menu.SwitchToFeedbackWindow(main));
        main.Add(Texts.Core.Exit, "Quit", main.AskToExit);
        return menu;
    }

    // A game with a name of its own, or with more to ask, has windows of its own.

    protected virtual MainMenu_core AddMainMenu(SceneObject stage) => MainMenu_core.Build(stage, "Title/Logo");
    protected virtual SignInWindow_core AddSignInWindow(SceneObject stage) => SignInWindow_core.Build(stage);
    protected virtual RegistrationWindow_core AddRegistrationWindow(SceneObject stage) => RegistrationWindow_core.Build(stage);
    protected virtual OnlineAccountSettingsWindow_core AddAccountWindow(SceneObject stage) => OnlineAccountSettingsWindow_core.Build(stage);
    protected virtual FeedbackWindow_core AddFeedbackWindow(SceneObject stage) => FeedbackWindow_core.Build(stage);

    /// <summary>Whoever is signed in comes to the lobby at once.</summary>
    public void PlayOnline() => switchToWindow(IsSignedIn ? lobbyWindow : signInWindow, mainMenu, null);

    /// <summary>
    /// A value without a case, or a window that hasn't been set, gives a null target, which is
    /// passed on as it is.
    /// </summary>
    public void SwitchToWindow(WindowToLoad window, MenuWindowBase? source = null, IReadOnlyDictionary<string, object>? parameters = null) =>
        switchToWindow(window switch
        {
            WindowToLoad.Settings => settingsWindow,
            WindowToLoad.Lobby => lobbyWindow,
            WindowToLoad.Feedback => feedbackWindow,
            WindowToLoad.AccountSettings => accountSettingsWindow,
            WindowToLoad.Leaderboard => leaderboardWindow,
            WindowToLoad.OnlineRoomWindow => onlineRoomWindow,
            _ => null,
        }, source, parameters);

    /// <summary>Whatever is begun from the lobby is played online.</summary>
    public override void SwitchFromWindowToWindow(MenuWindowBase? source, MenuWindowBase? target, IReadOnlyDictionary<string, object>? parameters)
    {
        // Without the null check, a null target would equal a lobby that isn't set, and the mode
        // would turn to online with no lobby to go to. The mode is set before the base switches,
        // so it already holds when the lobby is shown.
        if (target != null && target == lobbyWindow)
            NewGameData_core.Instance.GameNetworkMode = GameNetworkMode.Online;
        base.SwitchFromWindowToWindow(source, target, parameters);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The windows were built closed, so the search has to take in inactive ones. A lobby or
        // room gets its navigator here if it lies under this owner by now.
        foreach (var window in Owner.GetAllInChildren<MainMenuWindowTemplate_core>(inactive: true))
        {
            window.mainMenuNavigator = this;
            if (window is MultiplayerWindowTemplate_core onlineWindow)
                onlineWindow.accountDetailsPanel = accountSettingsWindow;
        }
        // The links are copied once. A lobby or another window that is set later doesn't reach the
        // windows linked here. A window that is null or of another type is passed over.
        if (signInWindow is SignInWindow_core signIn)
            (signIn.registrationWindow, signIn.passwordResetWindow, signIn.lobbyWindow) = (registrationWindow, resetPasswordWindow, lobbyWindow);
        if (registrationWindow is RegistrationWindow_core registration)
            (registration.signInWindow, registration.lobbyWindow) = (signInWindow, lobbyWindow);
        // The account window gets the registration window as its panel for setting up an account.
        if (accountSettingsWindow is OnlineAccountSettingsWindow_core account)
            account.multiplayerSetupAccountPanel = registrationWindow;
    }

    protected override void OnEnabled()
    {
        PlatformSceneManager_core.MenuReady += OpenFirst;
        GameVersionManager.Instance.OnVersionDataCheckedWithServer += _issue.RefreshBadgeForCurrentOnlimeMultiplayerState;
        // A check that ended while the menu was disabled wasn't heard, so the badge is brought up
        // to date at once.
        _issue.RefreshBadgeForCurrentOnlimeMultiplayerState();
    }

    protected override void OnDisabled()
    {
        PlatformSceneManager_core.MenuReady -= OpenFirst;
        // When the menu is disabled the manager may be gone already, so its Instance is asked for
        // only while it is active.
        if (GameVersionManager.IsInstanceActive)
            GameVersionManager.Instance.OnVersionDataCheckedWithServer -= _issue.RefreshBadgeForCurrentOnlimeMultiplayerState;
    }

    /// <summary>
    /// The number is cast without a check; one that SwitchToWindow has no case for ends as a null
    /// target.
    /// </summary>
    void OpenFirst(int window) => SwitchToWindow((WindowToLoad)window);
}
