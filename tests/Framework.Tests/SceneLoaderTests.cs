/*
 * Checks that scene changes run behind the loading view and end with it gone, also when a scene
 * fails, is missing or the connection is lost. The constructor registers scenes as factories: Menu
 * counts how often it is built in `_menus`, Gameplay throws. Tests start a change through
 * SceneLoader_core.Instance, run frames and then compare the counters and the loaded scenes.
 * Connection builds the online systems out of fakes, and `_keepsLobby` notes whether the lobby
 * loops were last switched on or off.
 */
using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Platform;

namespace Movra.Tests;

public sealed class SceneLoaderTests : EngineTest
{
    readonly PlayerFiles _files = new();
    int _menus;
    bool _keepsLobby;

    public SceneLoaderTests()
    {
        Time.Scale = 0; // the way may begin in a game that stands still
        Devices.Graphics = new NoGraphics(1280, 720);
        Scenes.Register("Surroundings", () => { });
        Scenes.Register("MultiplayerIntermediary", () => { });
        Scenes.Register("Menu", () =>
        {
            _menus++;
            Ui.Screen("Menu").Add<ScaleToFillParentCanvas>();
        });
        Scenes.Register("Gameplay", () => throw new InvalidOperationException("The scene is broken"));
        PlatformSceneManager_core.SurroundingsSceneName = "Surroundings";
        // Surroundings is loaded first and so stands at index 0 of Scenes.Loaded, where a test
        // later checks that the very same scene has survived.
        Scenes.LoadAdditive("Surroundings", active: false);
        Frames(1);
        Time.Scale = 0; // a game may stand still when the player leaves it
    }

    /// <summary>A connection with a room, perhaps, in which nobody plays.</summary>
    ISystemsProvider_core Connection(bool isInRoom)
    {
        var state = Fake.Of<IClientStateSystem_core>(
            (nameof(IClientStateSystem_core.IsConnected), () => true),
            (nameof(IClientStateSystem_core.IsConnectedAndInRoom), () => isInRoom));
        var lobby = Fake.Of<ILobbySystem_core>(
            (nameof(ILobbySystem_core.RequestStartSystemLoops), () => LobbyLoops(on: true)),
            (nameof(ILobbySystem_core.RequestStopSystemLoops), () => LobbyLoops(on: false)));
        // This room is given no answers at all, which makes it a room without players.
        var room = Fake.Of<IRoomSystem_core>();
        return Fake.Of<ISystemsProvider_core>(
            (nameof(ISystemsProvider_core.ClientStateSystem), () => state),
            (nameof(ISystemsProvider_core.LobbySystem), () => lobby),
            (nameof(ISystemsProvider_core.RoomSystem), () => room));

        // Notes the last request and answers with the status that fits it, so the caller sees
        // loops that obey at once.
        object LobbyLoops(bool on)
        {
            _keepsLobby = on;
            return on ? OnlineSystemLoopStatus.Idle : OnlineSystemLoopStatus.TurnedOff;
        }
    }

    /// <summary>A message without a look.</summary>
    sealed class Notice : PopUpWindowWithMessage_core
    {
        public List<string> Told { get; } = [];
        public override Vector4 DefaultConfrimButtonColor => default;
        public override Vector4 NegativeConfrimButtonColor => default;
        public override Vector4 PositiveConfrimButtonColor => default;

        /// <summary>
        /// The text is just written down. Neither callback is called, so to the caller the message
        /// stays unanswered.
        /// </summary>
        public override void Show(string message, OnCloseWindowWithConfirmOptionHandler? onAnswered = null, Hashtable? parameters = null,
            OnCloseWindowOptionHandler? onClosed = null) => Told.Add(message);
    }

    static string[] Open => [.. Scenes.Loaded.Select(scene => scene.Name)];

    public override void Dispose()
    {
        // The name is static, so it is cleared for tests that have no such scene.
        PlatformSceneManager_core.SurroundingsSceneName = null;
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void The_menu_is_loaded_once_behind_a_view_that_goes_away()
    {
        var surroundings = Scenes.Loaded[0];
        SceneLoader_core.Instance.LoadMainMenu(makeAutosave: false, provider: null);
        // A second request during the first must be ignored; otherwise the menu would be built
        // twice and the count below would be 2.
        SceneLoader_core.Instance.LoadMainMenu(makeAutosave: false, provider: null);
        // After ten frames the view is up but the menu is not built yet, which shows that the
        // scene waits until it is covered.
        Frames(10);
        Assert.True(SceneLoader_core.Instance.IsLoadingScreenVisible);
        Assert.Equal(0, _menus);
        Frames(80);
        AssertUncovered();
        Assert.Equal(1, _menus);
        Assert.Equal(["Surroundings", "Menu"], Open);
        Assert.Same(surroundings, Scenes.Loaded[0]);

        SceneLoader_core.Instance.ReloadMainMenu(provider: null);
        Frames(90);
        // The reload builds a second menu and removes the first: two builds, but still two open
        // scenes, Surroundings and Menu.
        Assert.Equal((2, 2), (_menus, Scenes.Loaded.Count));
    }

    [Fact]
    public void A_change_that_begins_while_another_ends_is_hidden_as_well()
    {
        var isHidden = false;
        // Replaces the empty factory from the constructor and notes, at the moment the scene is
        // built, whether the view covers it.
        Scenes.Register("MultiplayerIntermediary", () => isHidden = SceneLoader_core.Instance.IsLoadingScreenVisible);
        SceneLoader_core.Instance.ReloadMainMenu(provider: null);
        var view = Scenes.FindAll<LoadingSceneView_core>().Single().Owner.Get<CanvasGroup>()!;
        // Runs to the frame in which the view lets the pointer through again. The first change is
        // then just ending, and the next one has to cover the screen anew.
        while (view.BlocksPointer)
            Frames(1);
        SceneLoader_core.Instance.LoadMultiplayerIntermediaryScene(
            makeAutosave: false, new Dictionary<string, object>(), Connection(isInRoom: false));
        Frames(200);
        AssertUncovered();
        Assert.True(isHidden);
    }

    [Fact]
    public void Whoever_loses_the_connection_on_the_way_into_a_room_is_soon_back_in_the_menu_and_told_why()
    {
        // The loader's message is made from these two templates. The window is a Notice, so the
        // test can read afterwards what was told.
        Templates.Register($"{PopUpWindow.pathToPopUpPrefabs}Pop Up Canvas", () => new SceneObject("Pop-ups", flat: true));
        Templates.Register($"{PopUpWindow.pathToPopUpPrefabs}PopUp Window With Message", () => new SceneObject("Notice", flat: true).Add<Notice>().Owner);
        var isLeft = false;
        var state = Fake.Of<IClientStateSystem_core>((nameof(IClientStateSystem_core.IsConnected), () => true));
        // The renewal of the session goes on without end, so the loader has to give up by itself.
        // The lobby reports its room until LeaveRoom is called, which lets the test see that the
        // room was left.
        var renewal = Fake.Of<IRenewSessionSystem_core>((nameof(IRenewSessionSystem_core.IsTryingToRenewSession), () => true));
        var lobby = Fake.Of<ILobbySystem_core>(
            (nameof(ILobbySystem_core.CurrentRoomID), () => "a room"), (nameof(ILobbySystem_core.IsInRoom), () => !isLeft),
            (nameof(ILobbySystem_core.LeaveRoom), () => isLeft = true));
        var room = Fake.Of<IRoomSystem_core>();
        SceneLoader_core.Instance.LoadMultiplayerIntermediaryScene(
            makeAutosave: false, new Dictionary<string, object> { ["RoomId"] = "a room" }, Fake.Of<ISystemsProvider_core>(
                (nameof(ISystemsProvider_core.ClientStateSystem), () => state), (nameof(ISystemsProvider_core.RenewSessionSystem), () => renewal),
                (nameof(ISystemsProvider_core.LobbySystem), () => lobby), (nameof(ISystemsProvider_core.RoomSystem), () => room)));
        // A hundred frames of 0.2 seconds make 20 seconds of time, so a limit on waiting can pass
        // within few frames.
        Frames(100, seconds: 0.2f);
        AssertUncovered();
        Assert.Equal((1, true), (_menus, isLeft));
        Assert.Single(((Notice)PopUpWindowWithMessage_core.Instance).Told);
    }

    [Fact]
    public void A_scene_that_fails_leaves_no_view_behind()
    {
        // The Gameplay factory throws, and the frames have to go on afterwards for the view to be
        // taken away.
        Engine.KeepGoing = true;
        SceneLoader_core.Instance.LoadNextGame(provider: null);
        Frames(150);
        AssertUncovered();
    }

    [Fact]
    public void A_scene_that_there_is_not_leaves_the_present_one()
    {
        Engine.KeepGoing = true;
        SceneLoader_core.Instance.LoadMainMenu(makeAutosave: false, provider: null);
        Frames(90);
        // No scene is registered for this request, so it fails after the view has been asked for.
        // The menu must stay open, as nothing can take its place.
        SceneLoader_core.Instance.LoadRoomTesterScene(errorOccurred: false, "");
        Frames(90);
        AssertUncovered();
        Assert.Equal(["Surroundings", "Menu"], Open);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_console_lends_its_power_only_while_scenes_change(bool canGameBeMade)
    {
        Engine.KeepGoing = true;
        var told = new List<string>();
        void Hear(LogLevel level, string line) => told.Add(line);
        DevConsole.Logged += Hear;
        var loader = new SceneObject("Loader").Add<Camera>();
        var manager = new DefaultSwitchSceneManager_core(loader, LoadingSceneView_core.Build(loader.Owner));
        // Both ways have to give the power back: the one that makes a StepModel and the one in
        // which no game can be made from GameModelBase_core.
        loader.Run(canGameBeMade
            ? manager.LoadNewGame<StepModel>(new(), provider: null, onLoaded: null, tutorialGame: true)
            : manager.LoadNewGame<GameModelBase_core>(new(), provider: null, onLoaded: null, tutorialGame: false));
        Frames(10);
        Assert.Equal(["enabledBoostCount: 1"], Boosts());
        Frames(150);
        DevConsole.Logged -= Hear;
        // The second line may appear just once and after the first, so a boost is neither left on
        // nor ended twice.
        Assert.Equal(["enabledBoostCount: 1", "disableBoostCPU: 0"], Boosts());

        IEnumerable<string> Boosts() => told.Where(line => line.Contains("Boost"));
    }

    sealed class ConsoleLoader : SceneLoader_core
    {
        /// <summary>
        /// The cast holds because initPlatformSpecificSceneManager below puts a ManagerWithCredits
        /// in place. StartGuarded gets the method itself rather than a running enumerator.
        /// </summary>
        public void LoadCredits() => StartGuarded(((ManagerWithCredits)platformSpecificSceneManager).LoadCredits);

        protected override void initPlatformSpecificSceneManager() => platformSpecificSceneManager = new ManagerWithCredits(this, loadingSceneView);
    }

    sealed class ManagerWithCredits(Component requester, LoadingSceneView_core view) : DefaultSwitchSceneManager_core(requester, view)
    {
        /// <summary>
        /// Shows the view and loads, but does not hide the view. The test expects it hidden in the
        /// end, so that is left to the base classes.
        /// </summary>
        public IEnumerator LoadCredits()
        {
            yield return loadingSceneView.ShowLoadingScreen();
            yield return Load("Credits");
        }
    }

    [Fact]
    public void A_game_can_bring_a_loader_of_its_own()
    {
        var told = new List<string>();
        void Hear(LogLevel level, string line) => told.Add(line);
        // Has to happen before SceneLoader_core.Instance is first used here, since the loader is
        // built from this template.
        Templates.Register(SceneLoader_core.TemplatePath, SceneLoader_core.Build<ConsoleLoader>);
        DevConsole.Logged += Hear;
        SceneLoader_core.Instance.ReloadMainMenu(provider: null);
        Frames(120);
        DevConsole.Logged -= Hear;
        Scenes.Register("Credits", () => { });
        ((ConsoleLoader)SceneLoader_core.Instance).LoadCredits();
        Frames(120);
        Assert.Equal((true, false), (Scenes.IsLoaded("Credits"), SceneLoader_core.Instance.IsLoadingScreenVisible));
        // Templates outlive this loader, so the usual one is registered again for later use.
        Templates.Register(SceneLoader_core.TemplatePath, SceneLoader_core.Build<SceneLoader_core>);
        Assert.Contains("disableBoostCPU: 0", told);
        Assert.Equal(1, _menus);
    }

    [Fact]
    public void Only_a_room_leads_to_an_online_game_and_an_empty_one_back_to_the_menu()
    {
        // Without a provider, or with a connection outside a room, the request must be refused
        // before the view appears.
        SceneLoader_core.Instance.LoadMultiplayerGame(provider: null);
        SceneLoader_core.Instance.LoadMultiplayerGame(Connection(isInRoom: false));
        Frames(2);
        Assert.False(SceneLoader_core.Instance.IsLoadingScreenVisible);

        var connection = Connection(isInRoom: true);
        SceneLoader_core.Instance.LoadMultiplayerGame(connection);
        Frames(150);
        AssertUncovered();
        // The room has no players, so the way ends in the menu, with the lobby loops running
        // again.
        Assert.Equal((1, true), (_menus, _keepsLobby));

        SceneLoader_core.Instance.LoadMultiplayerIntermediaryScene(makeAutosave: false, new Dictionary<string, object>(), connection);
        Frames(150);
        AssertUncovered();
        // The intermediary scene with the same empty room leads to the menu a second time, so the
        // count rises from 1 to 2.
        Assert.Equal((2, true), (_menus, _keepsLobby));
    }

    [Fact]
    public void A_start_is_told_only_with_the_players_consent()
    {
        var told = new List<string>();
        void Hear(string name, IReadOnlyDictionary<string, object> parameters)
        {
            // Joins the values in the order in which the event carries them, so the check below
            // covers their order too.
            if (name == "Start_Game")
                told.Add(string.Join(" ", parameters.Values));
        }
        var analytics = AnalyticsHelper_core.Instance;
        GlobalPrefs_core.Instance.SendAnalyticsData = true;
        analytics.OnEvent += Hear;
        var data = new NewGameData_core { PlayersData = [new("Ann", Logic.ObjectCore.PlayerType.Human)] };
        analytics.LogStartGame(data, new Dictionary<string, object> { ["Players_Count"] = 7, ["Nights"] = 9 });
        // The consent to analytics is not touched here, yet the second start must go unheard: both
        // settings have to be on.
        GlobalPrefs_core.Instance.SendDiagnosticData = false;
        analytics.LogStartGame(data);
        analytics.OnEvent -= Hear;
        // The 7 given for Players_Count is missing, so a caller cannot replace a value the event
        // fills in itself. The 9 for Nights is new and comes last.
        Assert.Equal(["Local 1 1 0 0 0 9"], told);
    }

    static void AssertUncovered()
    {
        Assert.False(SceneLoader_core.Instance.IsLoadingScreenVisible);
        Assert.False(SceneLoader_core.Instance.IsSceneLoading);
    }
}
