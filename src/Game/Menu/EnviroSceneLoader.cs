using Movra.Runtime;

namespace Movra.Game;

/// <summary>Where the program begins: the camp, and the menu before it.</summary>
public sealed class EnviroSceneLoader : Component
{
    /// <summary>Opens the game as a player finds it.</summary>
    public static void Begin()
    {
        GameplayScene.Register();
        Scenes.Register(SceneHelper.MainMenuSceneName, MenuScene.Build);
        new SceneObject("Start").Add<EnviroSceneLoader>();
    }

    protected override void OnStarted()
    {
        SceneHelper.LoadEnviroScene();
        SceneHelper.LoadMenuScene();
    }
}
