using Movra.Managers;

namespace Movra.Tests;

public sealed class SceneLoaderTests : EngineTest
{
    readonly PlayerFiles _files = new();
    int _menus;

    public SceneLoaderTests()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Scenes.Register("Surroundings", () => { });
        Scenes.Register("Menu", () => _menus++);
        Scenes.Register("Gameplay", () => throw new InvalidOperationException("The scene is broken"));
        PlatformSceneManager_core.SurroundingsSceneName = "Surroundings";
        Scenes.LoadAdditive("Surroundings", active: false);
        Frames(1);
    }

    public override void Dispose()
    {
        PlatformSceneManager_core.SurroundingsSceneName = null;
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void The_menu_is_loaded_once_behind_a_view_that_goes_away()
    {
        var surroundings = Scenes.Loaded[0];
        SceneLoader_core.Instance.LoadMainMenu(makeAutosave: false);
        SceneLoader_core.Instance.LoadMainMenu(makeAutosave: false);
        Frames(10);
        Assert.True(SceneLoader_core.Instance.IsLoadingScreenVisible);
        Assert.Equal(0, _menus);
        Frames(80);
        Assert.False(SceneLoader_core.Instance.IsLoadingScreenVisible);
        Assert.False(SceneLoader_core.Instance.IsSceneLoading);
        Assert.Equal(1, _menus);
        Assert.Equal([surroundings.Name, "Menu"], Scenes.Loaded.Select(scene => scene.Name));
        Assert.Same(surroundings, Scenes.Loaded[0]);

        SceneLoader_core.Instance.ReloadMainMenu();
        Frames(90);
        Assert.Equal((2, 2), (_menus, Scenes.Loaded.Count));
    }

    [Fact]
    public void A_scene_that_fails_leaves_no_view_behind()
    {
        Engine.KeepGoing = true;
        SceneLoader_core.Instance.LoadNextGame();
        Frames(150);
        Assert.False(SceneLoader_core.Instance.IsLoadingScreenVisible);
        Assert.False(SceneLoader_core.Instance.IsSceneLoading);
    }
}
