using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Builds the menu before the camp, where the party sits at the fire.</summary>
public static class MenuScene
{
    public static void Build()
    {
        SaveControllerInstaller.Install();
        var menu = new SceneObject("Menu");
        menu.Add<ManuMasterController>();
        Music.BuildForMenu(menu);
        var camp = MenuCamp.Build();

        var screen = MainCanvasManager.BuildScreen("Menu windows");
        var overlay = Ui.Node(screen, "Shade");
        overlay.Add<Image>(image => (image.Colour, image.CatchesPointer) = (Colours.Ink, false));
        var navigator = screen.Add<MainMenuNavigator>(it => it.menuContext = MainMenuNavigator.MenuContext.MainMenu);
        navigator.mainMenuOverlay = overlay.Add<CanvasGroup>(group => group.Alpha = 0);
        overlay.SetActive(false);

        var loadingView = LoadingView.Build();
        navigator.mainMenu = MainMenuController.Build(screen, navigator, loadingView);
        navigator.localGameSettingsWindow = Closed(LocalGameSettingsWindow.Build(screen));
        navigator.localGameSelectAdventurersWindow = Closed(LocalGameSelectAdventurersWindow.Build(screen, camp));
        navigator.localGameSummaryWindow = Closed(LocalGameSummary.Build(screen, loadingView));
        navigator.settingsWindow = Closed(SettingsWindow.Build(screen));
        navigator.rulebookWindow = navigator.helpWindow = Closed(RulebookWindow.Build(screen));
        navigator.creditsWindow = Closed(CreditsWindow.Build(screen));
        TextTooltip.Build();
    }

    /// <summary>Begins invisible and away, so that it can fade in.</summary>
    static T Closed<T>(T window) where T : MainMenuWindowTemplate
    {
        window.Owner.Add<CanvasGroup>(group => group.Alpha = 0);
        window.Owner.SetActive(false);
        return window;
    }
}
