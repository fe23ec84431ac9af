using Movra.ControllersAndViews;
using Movra.Desktop;
using Movra.Desktop.Gallery;
using Movra.Game;
using Movra.Game.DebugTools;
using Movra.Game.Gallery;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Logic.Tutorial;
using Movra.Managers;
using Movra.Online.Nakama.Testing;
using Movra.Platform;
using Movra.Runtime;

WindowsTerminal.Join();
if (args.Contains("--help"))
{
    Console.WriteLine(Options.Help);
    return 0;
}
if (Options.Read(args, out var mistake) is not { } options)
{
    Console.Error.WriteLine(mistake);
    return 2;
}
if (!options.Log)
    DevConsole.Output = null;
if (options.Simulate > 0)
    return SimulationMode.Run(options);
if ((options.Online || options.OnlineTrial > 0) && !OnlineMode.HasServer(options))
{
    Console.Error.WriteLine("Only a game that runs among its sources can start a server. Name one: --online HOST:PORT");
    return 2;
}
if (options.IsBlindPlayer)
    return OnlineMode.PlayBlind(options.Server!);
if (options.OnlineTrial > 0)
    return OnlineMode.Try(options);
if (Display.FindWhatIsMissing() is { } missing)
{
    Console.Error.WriteLine($"Emberline needs {missing}.");
    return 1;
}

var isAtOwnServer = options is { Online: true, Server: null } && OnlineMode.OwnServer != null;
if (isAtOwnServer)
    DataFolder.Path = DataFolder.File(OnlineMode.Folder);
using var players = options.IsForDevelopers && !isAtOwnServer ? null : FolderLock.TryTake(DataFolder.Path);
if (players == null)
    DataFolder.UseCopy();
using var window = new GameWindow(options.Size);
GameWindow.LimitFrames(GlobalPrefs_core.Instance.Force60FPS);
GlobalPrefs_core.Instance.OnForce60FPSPrefsChanged += GameWindow.LimitFrames;
SystemLanguage.UseUnlessChosen();
BugsnagHelper_core.StartMonitoringIfAllowed();
MachineMemory.Watch();
AnalyticsHelper_core.Instance.LogAppOpen();
Lettering.FollowLanguage();
if (options.Services is { } services)
    ServicesSettings.Current = ServicesSettings.Current with { Address = services };
if (ServicesSettings.Current.Address.Length > 0)
    _ = GameVersionManager.Instance; // asks whether there is a newer one
_ = LocalizationDownloader.Instance; // looks for newer texts
if (options.Autoplay > 0)
    return new Autoplay(options).Run(window);
if (options.Developer)
    DeveloperOverlay.Build();
if (options.Gallery)
{
    GalleryScenes.All.AddRange(OnlineScenes.All);
    if (!GalleryScenes.Open(options.GalleryName))
        return 2;
}
else if (options.Online)
{
    OnlineMode.Open(options.Server);
}
else if (options.RoomsTester is { } settings)
{
    OnlineMode.TestRooms(RoomsTesterSettings.Load(settings));
}
else if (options.Board)
{
    var game = new GameModel(new NewGameData(new Simulation(GameData.Regular, options.Difficulty).DataOf(options.Seed)));
    game.StartGame();
    Simulation.Play(game, new SensiblePlayer(), options.Moves);
    Scenes.Register(SceneHelper.MainMenuSceneName, MenuScene.Build);
    GameplayScene.Open(game);
}
else if (options.Tutorial is { } chapter)
{
    TestSettings.TutorialChapter = chapter;
    Scenes.Register(SceneHelper.MainMenuSceneName, MenuScene.Build);
    GameplayScene.Open(TutorialChapters.Open(chapter, GameData.Tutorial));
}
else if (options.Feedback)
{
    FeedbackSavesScene.Open();
}
else if (players == null && !options.IsForDevelopers)
{
    OtherCopy.Open();
}
else
{
    EnviroSceneLoader.Begin();
}
var saved = true;
if (options.Benchmark)
    GameWindow.RunFree();
var benchmark = options.Benchmark ? new Benchmark() : null;
window.Run(() =>
{
    if (benchmark != null)
        return benchmark.Step();
    // On a busy machine the time is over before everything has found its place.
    if (options.Screenshot == null || Time.RealNow < options.After || Time.Frame < 10 || !Graphic.AreAllShown)
        return true;
    saved = Screenshot.Save(options.Screenshot);
    return false;
});
return saved ? 0 : 1;
