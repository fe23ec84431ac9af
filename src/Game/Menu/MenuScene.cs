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
        var navigator = screen.Add<MainMenuNavigator>(it => it.menuContext = MenuContext.MainMenu);
        navigator.mainMenuOverlay = overlay.Add<CanvasGroup>(group => group.Alpha = 0);
        overlay.SetActive(false);

        var loadingView = LoadingView.Build();
        navigator.mainMenu = MainMenuController.Build(screen, navigator, loadingView);
        navigator.localGameSettingsWindow = LocalGameSettingsWindow.Build(screen).Closed();
        navigator.localGameSelectAdventurersWindow = LocalGameSelectAdventurersWindow.Build(screen, camp).Closed();
        navigator.localGameSummaryWindow = LocalGameSummary.Build(screen, loadingView).Closed();
        navigator.settingsWindow = SettingsWindow.Build(screen).Closed();
        navigator.helpWindow = navigator.rulebookWindow = RulebookWindow.Build(screen).Closed();
        navigator.creditsWindow = CreditsWindow.Build(screen).Closed();
        navigator.feedbackWindow = FeedbackWindow.Build(screen).Closed();
        TextTooltip.Build();
    }
}
