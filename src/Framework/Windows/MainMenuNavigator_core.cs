using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Knows the windows that any game can have in its menu. Windows without a navigator look for it at the main camera.</summary>
public class MainMenuNavigator_core : MenuNavigatorBase
{
    public MenuWindowBase? accountSettingsWindow { get; set; }
    public MenuWindowBase? signInWindow { get; set; }
    public MenuWindowBase? promotionWindow { get; set; }
    public MenuWindowBase? resetPasswordWindow { get; set; }
    public MenuWindowBase? selectLanguageWindow { get; set; }
    public MenuWindowBase? hotkeysWindow { get; set; }
    public MenuWindowBase? resolutionSettingsWindow { get; set; }
    public MenuWindowBase? lobbyWindow { get; set; }
    public MenuWindowBase? leaderboardWindow { get; set; }
    public MenuWindowBase? seasonStatisticsWindow { get; set; }

    public MenuWindowBase? LeaderboardWindow => leaderboardWindow;
    public MenuWindowBase? AccountSettingsWindow => accountSettingsWindow;
    public MenuWindowBase? SignInWindow => signInWindow;

    /// <summary>Adds the windows of the settings, which lead to each other.</summary>
    public void BuildSettings(SceneObject stage)
    {
        var settings = AddSettingsWindow(stage).Closed();
        var resolution = ResolutionSettingsWindow_core.Build(stage).Closed();
        var languages = SelectLanguageWindow_core.Build(stage).Closed();
        (settingsWindow, resolutionSettingsWindow, selectLanguageWindow) = (settings, resolution, languages);
        (settings.resolutionSettingsWindow, settings.languageSelectionWindow) = (resolution, languages);
        resolution.languageSelectionWindow = languages;
    }

    /// <summary>A game with more to set has a window of its own.</summary>
    protected virtual SettingsWindow_core AddSettingsWindow(SceneObject stage) => SettingsWindow_core.Build(stage);

    /// <summary>Whether a window lies over the menu; the lobby counts as a menu of its own.</summary>
    public virtual bool IsAnyWindowVisible() =>
        new[]
        {
            settingsWindow, helpWindow, feedbackWindow, creditsWindow, signInWindow, accountSettingsWindow, leaderboardWindow,
            seasonStatisticsWindow, tutorialWindow,
        }.Any(window => window.Exists() && window.Owner.ActiveSelf);

    public void SwitchToAccountSettingsWindow(MenuWindowBase? source) => switchToWindow(accountSettingsWindow, source, null);
    public void SwitchToLeaderboardWindow(MenuWindowBase? source) => switchToWindow(leaderboardWindow, source, null);

    /// <summary>Whatever is begun from there is played online.</summary>
    public void SwitchToLobbyWindow(MenuWindowBase? source)
    {
        NewGameData_core.Instance.GameNetworkMode = GameNetworkMode.Online;
        switchToWindow(lobbyWindow, source, null);
    }
}
