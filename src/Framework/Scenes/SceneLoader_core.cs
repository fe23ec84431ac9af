using System.Collections;
using Movra.Logic;
using Movra.Online;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Replaces all scenes behind a loading view. One change at a time: whoever asks meanwhile is ignored.</summary>
public class SceneLoader_core : Component
{
    /// <summary>Where a game registers a loader of its own; see <see cref="Build{T}"/>.</summary>
    public const string TemplatePath = "Prefabs/Scene Loader Canvas";

    static SceneLoader_core? instance;

    Routine? _lastChange;

    protected LoadingSceneView_core loadingSceneView { get; private set; } = null!;
    protected PlatformSceneManager_core platformSpecificSceneManager { get; set; } = null!;

    public static SceneLoader_core Instance => CreateSceneLoaderIfNotExist();
    public static bool IsInstanceActive => instance.Exists();

    public bool IsLoadingScreenVisible => loadingSceneView.IsVisible;
    public bool IsInGameplayScene => platformSpecificSceneManager.IsGameplaySceneActive();
    public bool IsSceneLoading { get; set; }

    public static SceneLoader_core CreateSceneLoaderIfNotExist() => instance.Exists() ? instance
        : instance = (Templates.Create(TemplatePath) ?? Builders.Build(Build<SceneLoader_core>)).Get<SceneLoader_core>()!;

    /// <summary>The template: the loader with its loading view.</summary>
    public static SceneObject Build<T>() where T : SceneLoader_core, new()
    {
        var loader = new SceneObject("Scene Loader Canvas");
        loader.Persist();
        AnalyticsHelper_core.Instance.LogAppOpen();
        AnalyticsHelper_core.Instance.UpdateCurrentPlatform();
        loader.Add<T>(it =>
        {
            it.loadingSceneView = LoadingSceneView_core.Build(loader);
            it.initPlatformSpecificSceneManager();
        });
        return loader;
    }

    public void LoadNewGame<T>(NewGameData_core newGameData, ISystemsProvider_core? provider, Action? onLoaded = null)
        where T : GameModelBase_core =>
        StartGuarded(() => platformSpecificSceneManager.LoadNewGame<T>(newGameData, provider, onLoaded, tutorialGame: false));

    public void LoadNextGame(ISystemsProvider_core? provider) => StartGuarded(() => platformSpecificSceneManager.LoadNextGame(provider));

    public void LoadAutosavedGame(ISystemsProvider_core? provider) =>
        StartGuarded(() => platformSpecificSceneManager.LoadAutoSaveGame(provider));

    public void LoadSavedGame(int slot, ISystemsProvider_core? provider) =>
        StartGuarded(() => platformSpecificSceneManager.LoadSavedGame(slot, provider));

    /// <param name="windowToOpen">-1 for the menu itself.</param>
    public void LoadMainMenu(bool makeAutosave, ISystemsProvider_core? provider, int windowToOpen = -1) =>
        StartGuarded(() => platformSpecificSceneManager.LoadMainMenu(makeAutosave, provider, windowToOpen));

    public void ReloadMainMenu(ISystemsProvider_core? provider) => StartGuarded(() => platformSpecificSceneManager.ReloadMainMenu(provider));

    /// <summary>Shows the game as it was saved last, here or on the server.</summary>
    /// <param name="hardReload">Something went wrong in the scene.</param>
    public void ReloadGameplayScene(bool multiplayerGame, bool hardReload, ISystemsProvider_core? provider)
    {
        DebugLogger_core.Log("Reload gameplay scene");
        var saves = SavedGamesManager_core.Instance;
        var model = multiplayerGame ? null : saves.GetLocalSavedGameModel(saves.CurrentOpenedGameId);
        Start(() => platformSpecificSceneManager.ReloadGameplayScene(model, provider, multiplayerGame, hardReload));
    }

    public void ReloadGameplayScene(GameModelBase_core? model, ISystemsProvider_core? provider)
    {
        DebugLogger_core.Log("Reload gameplay scene");
        if (model != null)
            Start(() => platformSpecificSceneManager.ReloadGameplayScene(
                model, provider, multiplayerGame: model.GameNetworkMode == GameNetworkMode.Online, withError: true));
    }

    public void LoadMultiplayerGame(ISystemsProvider_core? provider)
    {
        if (provider?.ClientStateSystem?.IsConnectedAndInRoom() == true)
            Start(() => platformSpecificSceneManager.LoadMultiplayerGame(provider));
    }

    public void LoadMultiplayerIntermediaryScene(
        bool makeAutosave, IReadOnlyDictionary<string, object> parameters, ISystemsProvider_core? provider)
    {
        if (provider?.ClientStateSystem?.IsConnected() == true)
            Start(() => platformSpecificSceneManager.LoadIntermediarySceneWithParams(makeAutosave, parameters, provider));
    }

    public void LoadRoomTesterScene(bool errorOccurred, string errorDescription) =>
        Start(() => platformSpecificSceneManager.LoadRoomTesterScene(errorOccurred, errorDescription));

    protected virtual void initPlatformSpecificSceneManager() =>
        platformSpecificSceneManager = new DefaultSceneManager_core(this, loadingSceneView);

    protected virtual void beforeNewSceneStartedLoading() => SaveDataHandler_core.SavePlayerPrefs();

    Routine Start(Func<IEnumerator> flow) => _lastChange = Run(Proceed(flow, _lastChange));

    /// <summary>For a way to a scene that only this game has.</summary>
    protected void StartGuarded(Func<IEnumerator> flow)
    {
        if (IsSceneLoading)
            return;
        IsSceneLoading = true;
        Run(ProceedGuarded(flow));
    }

    IEnumerator ProceedGuarded(Func<IEnumerator> flow)
    {
        yield return Start(flow);
        IsSceneLoading = false;
    }

    /// <summary>However the change ends, the loading view doesn't stay. Only then comes the next one, which would lose the view.</summary>
    IEnumerator Proceed(Func<IEnumerator> flow, Routine? before)
    {
        if (before is { Ended: false })
            yield return before;
        beforeNewSceneStartedLoading();
        yield return Run(flow());
        if (IsLoadingScreenVisible)
            yield return loadingSceneView.HideLoadingScreen();
    }
}
