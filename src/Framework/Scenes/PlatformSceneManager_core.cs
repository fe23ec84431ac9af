using System.Collections;
using Movra.Logic;
using Movra.Online;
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
    public static string DefaultMultiplayerToMultiplayerIntermediarySceneName { get; set; } = "MultiplayerIntermediary";

    /// <summary>Stays while other scenes come and go; none if all of them do.</summary>
    public static string? SurroundingsSceneName { get; set; }

    /// <summary>Told of the game that the next scene shows, before that scene starts.</summary>
    public static event Action<GameModelBase_core>? ModelReady;

    /// <summary>Opens a window of the menu once it stands; -1 is the menu itself.</summary>
    public static event Action<int>? MenuReady;

    public virtual string gameplaySceneName => DefaultGameplaySceneName;
    public virtual string mainMenuSceneName => DefaultMainMenuSceneName;
    public virtual string roomTesterSceneName => DefaultRoomTesterSceneName;
    public virtual string multiplayerIntermediaryScene => DefaultMultiplayerToMultiplayerIntermediarySceneName;
    public bool IsLoadingScreenVisible => loadingSceneView.Exists() && loadingSceneView.IsVisible;

    public abstract IEnumerator LoadNewGame<T>(
        NewGameData_core newGameData, ISystemsProvider_core? provider, Action? onLoaded, bool tutorialGame) where T : GameModelBase_core;
    public abstract IEnumerator LoadNextGame(ISystemsProvider_core? provider);
    public abstract IEnumerator LoadAutoSaveGame(ISystemsProvider_core? provider);
    public abstract IEnumerator LoadSavedGame(int slot, ISystemsProvider_core? provider);
    public abstract IEnumerator LoadMultiplayerGame(ISystemsProvider_core? provider);
    public abstract IEnumerator LoadGameplaySceneWithGameModel(GameModelBase_core? model, ISystemsProvider_core? provider);
    public abstract IEnumerator LoadMainMenu(bool makeAutosave, ISystemsProvider_core? provider, int windowToOpen);
    public abstract IEnumerator ReloadMainMenu(ISystemsProvider_core? provider);
    public abstract IEnumerator ReloadGameplayScene(
        GameModelBase_core? model, ISystemsProvider_core? provider, bool multiplayerGame, bool withError);
    public abstract IEnumerator LoadIntermediarySceneWithParams(
        bool makeAutosave, IReadOnlyDictionary<string, object> parameters, ISystemsProvider_core? provider);
    public abstract IEnumerator LoadRoomTesterScene(bool errorOccurred, string errorText);
    public virtual bool IsGameplaySceneActive() => Scenes.IsLoaded(gameplaySceneName);

    /// <summary>Nobody looks at the list of rooms during a game.</summary>
    public virtual bool LeavingMenuOnlineCleaningProcedure(ISystemsProvider_core? provider) =>
        provider?.LobbySystem?.RequestStopSystemLoops() == OnlineSystemLoopStatus.TurnedOff;

    public virtual bool EnteringMenuOnlineInitializingProcedure(ISystemsProvider_core? provider) =>
        provider?.LobbySystem?.RequestStartSystemLoops() == OnlineSystemLoopStatus.Idle;

    protected static void setBackgroundService(ISystemsProvider_core? provider, bool isOn)
    {
        if (provider?.ClientStateSystem is { } client && client.IsConnected())
            client.SetBackgroundService(isOn);
    }

    protected static void refreshLocalizationFile()
    {
        if (LocalizationDownloader.Instance.NewLocalizationFileDownloaded)
            Localization.Refresh();
    }

    /// <summary>A game that can't be read is sent to the makers, if the player agreed.</summary>
    protected static void sendLogWhenLoadingFailed()
    {
        if (GlobalPrefs_core.Instance.SendDiagnosticData)
            Scenes.FindAll<ILogsSender_core>().FirstOrDefault()?.SendLogToServer(
                "[Log wysłany automatycznie po nieudanym wczytaniu pliku]", FeedbackType.AutoLog, sendLastSave: true, userEmail: "",
                includeDiagnosticData: true);
    }

    protected static void RaiseModelReady(GameModelBase_core model) => ModelReady?.Invoke(model);
    protected static void RaiseMenuReady(int window) => MenuReady?.Invoke(window);
}
