using Movra.Game.View;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Lets the menu and the table take turns beside the camp, which stays for as long as the program runs.</summary>
public static class SceneHelper
{
    public const string MainMenuSceneName = "MenuScene";
    public const string FeedbackSceneName = "LoadSavesFromFeedbackScene_Game";
    public const string GameplaySceneName = "Gameplay";
    public const string EnviroSceneName = NightCamp.Scene;

    /// <summary>Lets the scene loader change between the same scenes, and hands its games to the table.</summary>
    public static void ServeSceneLoader()
    {
        PlatformSceneManager_core.DefaultMainMenuSceneName = MainMenuSceneName;
        PlatformSceneManager_core.SurroundingsSceneName = EnviroSceneName;
        PlatformSceneManager_core.ModelReady -= CacheModel;
        PlatformSceneManager_core.ModelReady += CacheModel;
        PlatformSceneManager_core.MenuReady -= OpenWindow;
        PlatformSceneManager_core.MenuReady += OpenWindow;
    }

    /// <summary>The first wish counts: with two devices, somebody may press two buttons in the same frame.</summary>
    public static void ReloadScene(string previousSceneName, string nextSceneName)
    {
        if (Scenes.IsOnTheWay(MainMenuSceneName) || Scenes.IsOnTheWay(GameplaySceneName))
            return;
        Scenes.Unload(previousSceneName);
        Scenes.LoadAdditive(nextSceneName);
    }

    public static void ReturnToMenuScene() => ReloadScene(GameplaySceneName, MainMenuSceneName);
    public static void ReLoadGameplayScene() => ReloadScene(GameplaySceneName, GameplaySceneName);

    /// <param name="unloadMenu">Whether the game comes from the menu, not from a player's feedback.</param>
    public static void LoadGameplayScene(bool unloadMenu) =>
        ReloadScene(unloadMenu ? MainMenuSceneName : FeedbackSceneName, GameplaySceneName);

    public static void LoadEnviroScene()
    {
        if (!Scenes.IsLoaded(EnviroSceneName))
            Scenes.LoadAdditive(EnviroSceneName, active: false);
    }

    public static void LoadMenuScene()
    {
        if (!Scenes.IsLoaded(MainMenuSceneName))
            Scenes.LoadAdditive(MainMenuSceneName);
    }

    static void CacheModel(GameModelBase_core model) => GameModelCreator.CacheGameModel((GameModel)model);

    static void OpenWindow(int window)
    {
        foreach (var navigator in Scenes.FindAll<MainMenuNavigator>())
            navigator.SwitchToWindow((MainMenuNavigator.WindowType)window, source: null, parameters: null);
    }
}
