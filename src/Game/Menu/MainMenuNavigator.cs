using Movra.ControllersAndViews;

namespace Movra.Game;

/// <summary>Knows the windows of the game's menu.</summary>
public sealed class MainMenuNavigator : MenuNavigatorBase
{
    public enum WindowType { MainMenu, LocalGameSettings, LocalGameSelectAdventurers, LocalGameSummary }

    public MainMenuWindowTemplate? rulebookWindow { get; set; }
    public MainMenuWindowTemplate? localGameSettingsWindow { get; set; }
    public MainMenuWindowTemplate? localGameSelectAdventurersWindow { get; set; }
    public MainMenuWindowTemplate? localGameSummaryWindow { get; set; }

    public void SwitchToWindow(WindowType type, MenuWindowBase? source, IReadOnlyDictionary<string, object>? parameters) =>
        switchToWindow(type switch
        {
            WindowType.MainMenu => mainMenu,
            WindowType.LocalGameSettings => localGameSettingsWindow,
            WindowType.LocalGameSelectAdventurers => localGameSelectAdventurersWindow,
            WindowType.LocalGameSummary => localGameSummaryWindow,
            _ => null,
        }, source, parameters);

    public void SwitchToRulebook(MenuWindowBase? source) => switchToWindow(rulebookWindow, source, null);
}
