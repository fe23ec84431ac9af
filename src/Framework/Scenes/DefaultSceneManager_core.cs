using System.Collections;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Changes scenes behind the loading view, and hands the next one its game.</summary>
public class DefaultSceneManager_core(Component requester, LoadingSceneView_core loadingSceneView)
    : PlatformSceneManager_core(requester, loadingSceneView)
{
    const int MainMenu = -1;

    /// <summary>The game of the next scene, and whether the present one is saved first.</summary>
    GameModelBase_core? newGameModel;
    bool autosaveFlag;

    public override IEnumerator LoadNewGame<T>(NewGameData_core newGameData, Action? onLoaded, bool tutorialGame)
    {
        refreshLocalizationFile();
        yield return loadingSceneView.ShowLoadingScreen();
        newGameModel = tutorialGame ? null : (T?)Activator.CreateInstance(typeof(T), newGameData);
        yield return Load(gameplaySceneName);
        onLoaded?.Invoke();
        GlobalPrefs_core.Instance.IncreaseStartedGamesCounter();
        yield return loadingSceneView.HideLoadingScreen();
    }

    public override IEnumerator LoadNextGame()
    {
        refreshLocalizationFile();
        yield return loadingSceneView.ShowLoadingScreen();
        newGameModel = GameModelBase_core.Instance;
        yield return Load(gameplaySceneName);
        yield return loadingSceneView.HideLoadingScreen();
    }

    public override IEnumerator LoadAutoSaveGame() => LoadSaved(() => SavedGamesManager_core.Instance.GetLastLocalSavedGameModel());
    public override IEnumerator LoadSavedGame(int slot) => LoadSaved(() => SavedGamesManager_core.Instance.GetLocalSavedGameModel(slot));

    /// <summary>Without a game nothing is loaded.</summary>
    public override IEnumerator LoadGameplaySceneWithGameModel(GameModelBase_core? model)
    {
        if (model == null)
            yield break;
        newGameModel = model;
        refreshLocalizationFile();
        if (!IsLoadingScreenVisible)
            yield return loadingSceneView.ShowLoadingScreen();
        yield return Load(gameplaySceneName);
        yield return loadingSceneView.HideLoadingScreen();
    }

    public override IEnumerator LoadMainMenu(bool makeAutosave, int windowToOpen)
    {
        refreshLocalizationFile();
        yield return loadingSceneView.ShowLoadingScreen();
        autosaveFlag = makeAutosave;
        yield return Load(mainMenuSceneName);
        RaiseMenuReady(windowToOpen);
        yield return loadingSceneView.HideLoadingScreen();
    }

    public override IEnumerator ReloadMainMenu() => LoadMainMenu(makeAutosave: false, MainMenu);

    /// <summary>Without a game the one that was saved last goes on.</summary>
    public override IEnumerator ReloadGameplayScene(GameModelBase_core? model) =>
        model == null ? LoadAutoSaveGame() : LoadGameplaySceneWithGameModel(model);

    public override IEnumerator LoadRoomTesterScene(bool errorOccurred, string errorText)
    {
        yield return loadingSceneView.ShowLoadingScreen();
        yield return loadingSceneView.FillLoadingPercentage(Replace(roomTesterSceneName));
        yield return loadingSceneView.HideLoadingScreen();
    }

    /// <summary>A game that can't be read leads back to the menu.</summary>
    IEnumerator LoadSaved(Func<GameModelBase_core?> read)
    {
        yield return loadingSceneView.ShowLoadingScreen();
        if (read() is { } model)
        {
            yield return LoadGameplaySceneWithGameModel(model);
            yield break;
        }
        DebugLogger_core.Log("campaignModel is null");
        yield return ReloadMainMenu();
    }

    IEnumerator Load(string scene)
    {
        SpritesManager_core.UnloadUnusedAssets();
        Scenes.SceneLoaded -= SceneCleanup;
        Scenes.SceneLoaded += SceneCleanup;
        return loadingSceneView.FillLoadingPercentage(Replace(scene));
    }

    /// <summary>Removes all scenes but the surroundings, which are loaded if they are missing.</summary>
    static SceneOperation Replace(string scene)
    {
        foreach (var open in Scenes.Loaded.Where(open => open.Name != SurroundingsSceneName))
            Scenes.Unload(open.Name);
        if (SurroundingsSceneName is { } surroundings && !Scenes.IsLoaded(surroundings))
            Scenes.LoadAdditive(surroundings, active: false);
        return Scenes.LoadAdditive(scene);
    }

    /// <summary>The new scene stands, but hasn't started yet.</summary>
    protected virtual void SceneCleanup(Scene scene)
    {
        if (scene.Name == SurroundingsSceneName)
            return;
        DevConsole.Log("Scene Cleanup");
        Scenes.SceneLoaded -= SceneCleanup;
        if (autosaveFlag && GameModelBase_core.Instance != null)
        {
            GameDataManager_core.Instance.MakeAutoSaveSync();
            SavedGamesManager_core.Instance.ResetCurrentOpenedId();
            autosaveFlag = false;
        }
        GameModelBase_core.CleanInstance();
        if (newGameModel is not { } model)
            return;
        newGameModel = null;
        model.SetThisInstanceAsCurrent();
        RaiseModelReady(model);
    }

    static void refreshLocalizationFile()
    {
        if (LocalizationDownloader.Instance.NewLocalizationFileDownloaded)
            Localization.Refresh();
    }
}
