using System.Collections;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>The ways from one scene to another. Each is a routine for the scene loader to run.</summary>
public abstract class PlatformSceneManager_core(Component requester, LoadingSceneView_core loadingSceneView)
{
    protected readonly Component requester = requester;
    protected readonly LoadingSceneView_core loadingSceneView = loadingSceneView;

    public static string DefaultGameplaySceneName { get; set; } = "Gameplay";
    public static string DefaultMainMenuSceneName { get; set; } = "Menu";
    public static string DefaultRoomTesterSceneName { get; set; } = "RoomsTester";

    /// <summary>Stays while other scenes come and go; none if all of them do.</summary>
    public static string? SurroundingsSceneName { get; set; }

    /// <summary>Told of the game that the next scene shows, before that scene starts.</summary>
    public static event Action<GameModelBase_core>? ModelReady;

    /// <summary>Opens a window of the menu once it stands; -1 is the menu itself.</summary>
    public static event Action<int>? MenuReady;

    public virtual string gameplaySceneName => DefaultGameplaySceneName;
    public virtual string mainMenuSceneName => DefaultMainMenuSceneName;
    public virtual string roomTesterSceneName => DefaultRoomTesterSceneName;
    public bool IsLoadingScreenVisible => loadingSceneView.Exists() && loadingSceneView.IsVisible;

    public abstract IEnumerator LoadNewGame<T>(NewGameData_core newGameData, Action? onLoaded, bool tutorialGame)
        where T : GameModelBase_core;
    public abstract IEnumerator LoadNextGame();
    public abstract IEnumerator LoadAutoSaveGame();
    public abstract IEnumerator LoadSavedGame(int slot);
    public abstract IEnumerator LoadGameplaySceneWithGameModel(GameModelBase_core? model);
    public abstract IEnumerator LoadMainMenu(bool makeAutosave, int windowToOpen);
    public abstract IEnumerator ReloadMainMenu();
    public abstract IEnumerator ReloadGameplayScene(GameModelBase_core? model);
    public abstract IEnumerator LoadRoomTesterScene(bool errorOccurred, string errorText);
    public virtual bool IsGameplaySceneActive() => Scenes.IsLoaded(gameplaySceneName);

    protected static void RaiseModelReady(GameModelBase_core model) => ModelReady?.Invoke(model);
    protected static void RaiseMenuReady(int window) => MenuReady?.Invoke(window);
}
