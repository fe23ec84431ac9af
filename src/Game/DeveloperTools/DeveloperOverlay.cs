using Game.DebugTools;
using Movra.DeveloperTools;
using Movra.Game.View;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.DebugTools;

/// <summary>What developers want at hand while the game runs.</summary>
public static class DeveloperOverlay
{
    const int Order = 950;
    const float Width = 300, TabWidth = 84, TabHeight = 34;

    /// <summary>In windows.</summary>
    const int LargestPicture = 4;

    /// <summary>Lays everything over the game, for as long as the program runs.</summary>
    public static void Build()
    {
        DebugLoggerSettingsSO.Load();
        var screen = MainCanvasManager.BuildScreen("Developer tools", Order);
        var log = Builders.Build(() => BuildPanel(screen));
        screen.Persist();
        log.Owner.Persist();
    }

    /// <returns>The log, which the panel shows and hides.</returns>
    public static DevLogger_core BuildPanel(SceneObject screen)
    {
        // Reports go out from everywhere, also where nobody else needs the saved game.
        SaveControllerInstaller.Install();
        // Its button lies on that of the pause, so it comes when it is wanted.
        var log = DevLogger_core.CreateDevLogger();
        log.SwitchToState(DevLoggerViewState.Hidden);
        var details = Ui.Column(screen, "Details", spacing: 10, new Padding(18, 16)).OnPlate("Panel").Fitted(Fit.Unconstrained);
        details.Rect.Place(1, 0.5f, -TabWidth - 12, 0, Width, 0);
        var panel = screen.Add<DebugPanel>(it => it._detailsView = details);
        Ui.Button(screen, "Tools", panel.OnShowClose, PlateSet.Outline, height: TabHeight).Rect.Place(1, 0.5f, -6, 0, TabWidth, TabHeight);

        details.Add<FPSCounterView>(it => it._fpsLabel = Ui.Text(details, "", 18));
        details.Add<FPSCounter_core>(it => it.text = Ui.Text(details, "", 18));
        Ui.CheckBox(details, "Log", changed: isOn => log.SwitchToState(isOn ? DevLoggerViewState.DisplayingLogs : DevLoggerViewState.Hidden));
        AddActivity(details);
        AddPictures(details);
        details.Add<UIScaleSetterView>(it =>
        {
            it.slider = Ui.Slider(details, 0, 1, 0);
            it.confirmButton = Ui.Button(details, "Set size", height: TabHeight);
        });
        var sheet = BuildSheet(screen);
        Ui.Button(details, "All cards", () => sheet.SetActive(!sheet.ActiveSelf), height: TabHeight);
        details.Add<Feedback_Debug>(it =>
        {
            it.descriptionInputField = Ui.InputField(details, placeholder: "What is wrong?");
            it.sendButton = Ui.Button(details, "Report", height: TabHeight);
        });
        Ui.Button(details, "Crash in 10 seconds", () => new SceneObject("Crash").Add<CrashMaker>(), PlateSet.Blood, height: TabHeight);
        return log;
    }

    static void AddPictures(SceneObject details)
    {
        var taker = new SceneObject("Screenshots").Add<ScreenShotTaker_core>();
        var size = Ui.Text(details, "", 18);
        var slider = Ui.Slider(details, 1, LargestPicture, taker.superSize, times =>
        {
            taker.superSize = (int)times;
            Tell();
        });
        slider.WholeNumbers = true;
        Tell();

        void Tell() => size.Text = $"F12: {taker.superSize} x the window";
    }

    static void AddActivity(SceneObject details) => details.Add<GameModelActivityControllerView>(it =>
    {
        it._toggleWorld = Ui.CheckBox(details, "Living things", isOn: true, _ => it.OnCheckboxWorld());
        it._toggleAltarMain = Ui.CheckBox(details, "Altar", isOn: true, _ => it.OnCheckboxAltarMain());
        it._toggleAltarDetails = Ui.CheckBox(details, "Idol on the altar", isOn: true, _ => it.OnCheckboxAltarDetails());
        foreach (var scene in Scenes.Loaded)
            Take(scene);
        Scenes.SceneLoaded += Take;

        void Take(Scene scene)
        {
            if (scene.Name != NightCamp.Scene)
                return;
            Fill(it._worldObjects, scene.Roots.Where(root => root.Name == "Living things"));
            var altar = scene.Roots.Find(root => root.Name == "Boss place")!;
            Fill(it._altarMainObjects, [altar]);
            Fill(it._altarDetailsObjects, altar.Transform.Children.Select(child => child.Owner));
        }

        static void Fill(List<SceneObject> objects, IEnumerable<SceneObject> found)
        {
            objects.Clear();
            objects.AddRange(found);
        }
    });

    /// <summary>Lies under the panel, which takes it away again.</summary>
    static SceneObject BuildSheet(SceneObject screen)
    {
        var sheet = Ui.Node(screen, "Sheet");
        sheet.Transform.SetAsFirstSibling();
        sheet.Add<Image>(ground => ground.Colour = Colours.Off);
        TestingCardsGenerator.Build(sheet);
        sheet.SetActive(false);
        return sheet;
    }
}
