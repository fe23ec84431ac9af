using System.Collections;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Replaces all scenes behind a loading view. One change at a time: whoever asks meanwhile is ignored.</summary>
public class SceneLoader_core : Component
{
    static SceneLoader_core? instance;

    LoadingSceneView_core loadingSceneView = null!;
    PlatformSceneManager_core platformSpecificSceneManager = null!;

    public static SceneLoader_core Instance => CreateSceneLoaderIfNotExist();
    public static bool IsInstanceActive => instance.Exists();

    public bool IsLoadingScreenVisible => loadingSceneView.IsVisible;
    public bool IsInGameplayScene => platformSpecificSceneManager.IsGameplaySceneActive();
    public bool IsSceneLoading { get; set; }

    public static SceneLoader_core CreateSceneLoaderIfNotExist() => instance.Exists() ? instance : instance = Builders.Build(() =>
    {
        var loader = new SceneObject("Scene Loader Canvas");
        loader.Persist();
        return loader.Add<SceneLoader_core>(it =>
        {
            it.loadingSceneView = LoadingSceneView_core.Build(loader);
            it.initPlatformSpecificSceneManager();
        });
    });

    public void LoadNewGame<T>(NewGameData_core newGameData, Action? onLoaded = null) where T : GameModelBase_core =>
        StartGuarded(() => platformSpecificSceneManager.LoadNewGame<T>(newGameData, onLoaded, tutorialGame: false));

    public void LoadNextGame() => StartGuarded(platformSpecificSceneManager.LoadNextGame);
    public void LoadAutosavedGame() => StartGuarded(platformSpecificSceneManager.LoadAutoSaveGame);
    public void LoadSavedGame(int slot) => StartGuarded(() => platformSpecificSceneManager.LoadSavedGame(slot));

    /// <param name="windowToOpen">-1 for the menu itself.</param>
    public void LoadMainMenu(bool makeAutosave, int windowToOpen = -1) =>
        StartGuarded(() => platformSpecificSceneManager.LoadMainMenu(makeAutosave, windowToOpen));

    public void ReloadMainMenu() => StartGuarded(platformSpecificSceneManager.ReloadMainMenu);

    public void ReloadGameplayScene(GameModelBase_core? model)
    {
        DebugLogger_core.Log("Reload gameplay scene");
        if (model != null)
            Run(Proceed(() => platformSpecificSceneManager.ReloadGameplayScene(model)));
    }

    public void LoadRoomTesterScene(bool errorOccurred, string errorDescription) =>
        Run(Proceed(() => platformSpecificSceneManager.LoadRoomTesterScene(errorOccurred, errorDescription)));

    protected virtual void initPlatformSpecificSceneManager() =>
        platformSpecificSceneManager = new DefaultSceneManager_core(this, loadingSceneView);

    protected virtual void beforeNewSceneStartedLoading() => SaveDataHandler_core.SavePlayerPrefs();

    void StartGuarded(Func<IEnumerator> flow)
    {
        if (IsSceneLoading)
            return;
        IsSceneLoading = true;
        Run(ProceedGuarded(flow));
    }

    IEnumerator ProceedGuarded(Func<IEnumerator> flow)
    {
        yield return Run(Proceed(flow));
        IsSceneLoading = false;
    }

    /// <summary>However the change ends, the loading view doesn't stay.</summary>
    IEnumerator Proceed(Func<IEnumerator> flow)
    {
        beforeNewSceneStartedLoading();
        yield return Run(flow());
        if (IsLoadingScreenVisible)
            yield return loadingSceneView.HideLoadingScreen();
    }
}
