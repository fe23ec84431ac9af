using System.Collections;
using Movra.Core.Scripts.Managers.SceneLoader.OnlineRoomTransition;
using Movra.Logic;
using Movra.Online;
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

    public override IEnumerator LoadNewGame<T>(
        NewGameData_core newGameData, ISystemsProvider_core? provider, Action? onLoaded, bool tutorialGame)
    {
        refreshLocalizationFile();
        setBackgroundService(provider, isOn: true);
        yield return loadingSceneView.ShowLoadingScreen();
        // Else the first one of an evening would be saved over the game in the first slot.
        SavedGamesManager_core.Instance?.ResetCurrentOpenedId();
        yield return LoadWithCleanup(gameplaySceneName, tutorialGame ? null : (T?)Activator.CreateInstance(typeof(T), newGameData));
        setBackgroundService(provider, isOn: false);
        onLoaded?.Invoke();
        GlobalPrefs_core.Instance.IncreaseStartedGamesCounter();
        AnalyticsHelper_core.Instance.LogStartGame(newGameData);
        yield return loadingSceneView.HideLoadingScreen();
        LeavingMenuOnlineCleaningProcedure(provider);
    }

    public override IEnumerator LoadNextGame(ISystemsProvider_core? provider)
    {
        refreshLocalizationFile();
        yield return loadingSceneView.ShowLoadingScreen();
        yield return LoadWithCleanup(gameplaySceneName, GameModelBase_core.Instance);
        yield return loadingSceneView.HideLoadingScreen();
        LeavingMenuOnlineCleaningProcedure(provider);
    }

    public override IEnumerator LoadAutoSaveGame(ISystemsProvider_core? provider) =>
        LoadSaved(() => SavedGamesManager_core.Instance.GetLastLocalSavedGameModel(), provider);

    public override IEnumerator LoadSavedGame(int slot, ISystemsProvider_core? provider) =>
        LoadSaved(() => SavedGamesManager_core.Instance.GetLocalSavedGameModel(slot), provider);

    /// <summary>A room without a game leads back to the menu.</summary>
    public override IEnumerator LoadMultiplayerGame(ISystemsProvider_core? provider)
    {
        yield return Wait.EndOfFrame;
        yield return loadingSceneView.ShowLoadingScreen();
        var game = provider?.RoomSystem?.GameplaySystem;
        game?.LoadGameModelFromServer();
        var model = game?.OnlineGameModelManager.GetOnlineGameModelCopy();
        if (model == null)
        {
            yield return ReloadMainMenu(provider);
            yield break;
        }
        Save(() => SavedGamesManager_core.Instance.SaveMultiGameModel(model));
        yield return LoadGameplaySceneWithGameModel(model, provider);
    }

    /// <summary>Without a game nothing is loaded.</summary>
    public override IEnumerator LoadGameplaySceneWithGameModel(GameModelBase_core? model, ISystemsProvider_core? provider)
    {
        if (model == null)
            yield break;
        refreshLocalizationFile();
        setBackgroundService(provider, isOn: true);
        if (!IsLoadingScreenVisible)
            yield return loadingSceneView.ShowLoadingScreen();
        yield return LoadWithCleanup(gameplaySceneName, model);
        setBackgroundService(provider, isOn: false);
        yield return loadingSceneView.HideLoadingScreen();
        AnalyticsHelper_core.Instance.LogLoadGame(model);
        LeavingMenuOnlineCleaningProcedure(provider);
    }

    public override IEnumerator LoadMainMenu(bool makeAutosave, ISystemsProvider_core? provider, int windowToOpen)
    {
        refreshLocalizationFile();
        yield return loadingSceneView.ShowLoadingScreen();
        yield return LoadWithCleanup(mainMenuSceneName, model: null, makeAutosave);
        EnteringMenuOnlineInitializingProcedure(provider);
        RaiseMenuReady(windowToOpen);
        yield return BackgroundsFilled;
        yield return loadingSceneView.HideLoadingScreen();
    }

    public override IEnumerator ReloadMainMenu(ISystemsProvider_core? provider) => LoadMainMenu(makeAutosave: false, provider, MainMenu);

    /// <summary>Without a game the one that was saved last goes on. The whole scene is new, whether something was wrong or not.</summary>
    public override IEnumerator ReloadGameplayScene(
        GameModelBase_core? model, ISystemsProvider_core? provider, bool multiplayerGame, bool withError) =>
        multiplayerGame ? LoadMultiplayerGame(provider)
        : model == null ? LoadAutoSaveGame(provider)
        : LoadGameplaySceneWithGameModel(model, provider);

    /// <summary>The loading view stays until the player is in the room.</summary>
    public override IEnumerator LoadIntermediarySceneWithParams(
        bool makeAutosave, IReadOnlyDictionary<string, object> parameters, ISystemsProvider_core? provider)
    {
        refreshLocalizationFile();
        yield return loadingSceneView.ShowLoadingScreen();
        if (makeAutosave)
            SaveAndClose();
        yield return Load(multiplayerIntermediaryScene);
        LeavingMenuOnlineCleaningProcedure(provider);
        yield return newRoomTransition(provider).ProceedJoinToRoom(parameters);
    }

    /// <summary>A game whose rooms are entered in another way makes its own.</summary>
    protected virtual IGameplayToOnlineRoomTransitionController_core newRoomTransition(ISystemsProvider_core? provider) =>
        new DefaultGameplayToOnlineRoomTransitionController_core(provider, this);

    public override IEnumerator LoadRoomTesterScene(bool errorOccurred, string errorText)
    {
        yield return loadingSceneView.ShowLoadingScreen();
        yield return Load(roomTesterSceneName);
        yield return BackgroundsFilled;
        yield return loadingSceneView.HideLoadingScreen();
    }

    /// <summary>The new scene stands, but hasn't started yet.</summary>
    protected virtual void SceneCleanup(Scene scene)
    {
        if (scene.Name == SurroundingsSceneName)
            return;
        DevConsole.Log("Scene Cleanup");
        Scenes.SceneLoaded -= SceneCleanup;
        if (autosaveFlag && GameModelBase_core.Instance != null)
            SaveAndClose();
        GameModelBase_core.CleanInstance();
        if (newGameModel is not { } model)
        {
            // Else the next new game would be saved over the one that was left.
            SavedGamesManager_core.Instance?.ResetCurrentOpenedId();
            return;
        }
        model.SetThisInstanceAsCurrent();
        RaiseModelReady(model);
    }

    /// <summary>Until then the edges of the window may be seen beside them.</summary>
    static Wait BackgroundsFilled => Wait.While(() =>
        Scenes.FindAll<ScaleToFillParentCanvas>().Exists(background => background.Enabled && !background.InitialFillIsDone));

    /// <summary>A game that can't be read leads back to the menu.</summary>
    IEnumerator LoadSaved(Func<GameModelBase_core?> read, ISystemsProvider_core? provider)
    {
        yield return loadingSceneView.ShowLoadingScreen();
        if (read() is { } model)
        {
            yield return LoadGameplaySceneWithGameModel(model, provider);
            yield break;
        }
        DebugLogger_core.Log("campaignModel is null");
        sendLogWhenLoadingFailed();
        yield return ReloadMainMenu(provider);
    }

    /// <summary>Replaces all scenes. The model is the current one when the new scene begins.</summary>
    protected IEnumerator LoadWithCleanup(string scene, GameModelBase_core? model, bool makeAutosave = false)
    {
        var loading = Load(scene);
        (newGameModel, autosaveFlag) = (model, makeAutosave);
        Scenes.SceneLoaded -= SceneCleanup;
        Scenes.SceneLoaded += SceneCleanup;
        return loading;
    }

    /// <summary>Replaces all scenes, and leaves the current model as it is.</summary>
    protected IEnumerator Load(string scene)
    {
        SpritesManager_core.UnloadUnusedAssets();
        return loadingSceneView.FillLoadingPercentage(Replace(scene));
    }

    /// <summary>Removes all scenes but the surroundings, which are loaded if they are missing.</summary>
    static SceneOperation Replace(string scene)
    {
        if (!Scenes.IsRegistered(scene))
            throw new ArgumentException($"There is no scene \"{scene}\"");
        foreach (var open in Scenes.Loaded.Where(open => open.Name != SurroundingsSceneName))
            Scenes.Unload(open.Name);
        if (SurroundingsSceneName is { } surroundings && !Scenes.IsLoaded(surroundings))
            Scenes.LoadAdditive(surroundings, active: false);
        return Scenes.LoadAdditive(scene);
    }

    static void SaveAndClose()
    {
        Save(GameDataManager_core.Instance.MakeAutoSaveSync);
        SavedGamesManager_core.Instance.ResetCurrentOpenedId();
    }

    /// <summary>Nobody waits before the loading view because the disk is full.</summary>
    static void Save(Action save)
    {
        try
        {
            save();
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"The game can't be saved: {error.Message}");
        }
    }
}
