/*
 * Builds the main menu or the pause menu in the camp's surroundings, each entry point choosing
 * which window opens first. The main menu variants share one private Build, which creates the
 * navigator, attaches the windows and only then switches to the chosen one. The pause variants
 * differ in whether the game counts as online. What would outlast the stage, such as the pause
 * window or a deleted language setting, is undone through EndsWithTheScene.
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The menu that any game can have, with all its windows.</summary>
static class AnyMenu
{
    /// <summary>
    /// The chosen window is null here, and that null goes on to switchToWindow.
    /// </summary>
    public static void Build(SceneObject stage) => Build(stage, _ => null);
    public static void BuildSettings(SceneObject stage) => Build(stage, menu => menu.settingsWindow);
    public static void BuildResolution(SceneObject stage) => Build(stage, menu => menu.resolutionSettingsWindow);
    public static void BuildLanguages(SceneObject stage) => Build(stage, menu => menu.selectLanguageWindow);

    public static void BuildOtherGames(SceneObject stage) => Build(stage, menu => menu.promotionWindow);

    /// <summary>The menu asks for a language before anything else while nobody has chosen one.</summary>
    public static void BuildFirstStart(SceneObject stage)
    {
        var prefs = GlobalPrefs_core.Instance;
        // Read before the key is deleted, since this copy is what the end of the scene puts back.
        var language = prefs.Language;
        Preferences.DeleteKey("languageNumber");
        stage.Add<EndsWithTheScene>(it => it.Ended = () =>
        {
            // A language picked during the visit stays; the old one returns only if none was
            // picked.
            if (!prefs.IsAnyLanguageSet)
                prefs.Language = language;
        });
        var menu = Build(stage, _ => null);
        // The detector knows no menu, so it gets its two windows as callbacks. They read the
        // window fields when called, and pass no main menu along.
        menu.Owner.Add<LanguageSettingsDetector_core>(it =>
        {
            it.openSelectLanguageWindow = () => menu.switchToWindow(menu.selectLanguageWindow, null, null);
            it.openResolutionSettingsWindow = () => menu.switchToWindow(menu.resolutionSettingsWindow, null, null);
        });
    }

    /// <summary>
    /// Returns the navigator before any window has been switched to, which lets BuildFirstStart
    /// still add its detector. The function for the first window takes the navigator because the
    /// windows exist only once this method has built them.
    /// </summary>
    static MainMenuNavigator_core Build(SceneObject stage, Func<MainMenuNavigator_core, MenuWindowBase?> first)
    {
        MenuCamp.BuildSurroundings();
        var overlay = Fireside.Shade(stage, 0);
        overlay.Owner.SetActive(false);
        // The windows find their way by the camera.
        var menu = OnTheBoard.Find<Camera>().Owner.Add<MainMenuNavigator_core>(it => (it.menuContext, it.mainMenuOverlay) = (MenuContext.MainMenu, overlay));
        var main = MainMenu_core.Build(stage, "Title/Logo");
        menu.mainMenu = main;
        menu.BuildSettings(stage);
        menu.promotionWindow = PromotionWindow_core.Build(stage).Closed();

        main.Add(Texts.MainMenu.Settings, "Settings", () => menu.SwitchToSettings(main));
        main.Add(Texts.MainMenu.Settings_Resolution, "Screen", () => menu.switchToWindow(menu.resolutionSettingsWindow, main, null));
        main.Add(Texts.MainMenu.Settings_Language, "Language", () => menu.switchToWindow(menu.selectLanguageWindow, main, null));
        main.Add(Texts.Core.OtherGames, "ic_buy", () => menu.switchToWindow(menu.promotionWindow, main, null));
        main.Add(Texts.Core.Exit, "Quit", main.AskToExit);
        // Deferred, so first(menu) is asked after the windows are assigned and the caller has
        // finished its own setup.
        Routines.After(0, () => menu.switchToWindow(first(menu), main, null));
        return menu;
    }

    public static void BuildPause(SceneObject stage) => BuildPause(stage, isOnline: false);
    public static void BuildPauseOnline(SceneObject stage) => BuildPause(stage, isOnline: true);

    /// <summary>
    /// The window is built once and shown as often as asked; its events only change the line of
    /// text, so each choice can be seen without a game behind it.
    /// </summary>
    static void BuildPause(SceneObject stage, bool isOnline)
    {
        MenuCamp.BuildSurroundings();
        var said = Ui.Text(stage, "", align: TextAlign.Centre).At(40, 660, 500, 30);
        var menu = PauseMenuWindow.Build();
        stage.Add<EndsWithTheScene>(it => it.Ended = menu.Owner.Destroy);
        menu.OnShowed += () => said.Text = "";
        menu.OnMenuClosed += () => said.Text = "The game goes on.";
        menu.OnSettingsClicked += () => said.Text = "The settings open here.";
        menu.OnExitClicked += () => said.Text = "The game ends here.";
        Ui.Button(stage, Texts.Game.Pause, Show).At(40, 600, 200, 48);
        // Opens the menu once unasked; after that the Pause button brings it back.
        Routines.After(0, Show);

        // Starting again is offered only offline, a replay in both cases.
        void Show() => menu.Show(isOnline, replayAvailable: true, startAgainAvailable: !isOnline);
    }

    /// <summary>Pop-ups lie on a canvas that outlives the scenes, and so does what the player has chosen.</summary>
    sealed class EndsWithTheScene : Component
    {
        /// <summary>
        /// Must be set while the component is being added, as both callers do, because OnDestroyed
        /// calls it without a check.
        /// </summary>
        public Action Ended { get; set; } = null!;

        protected override void OnDestroyed() => Ended();
    }
}
