/*
 * Steps scene changes frame by frame and then asks which controllers and windows the scenes hold.
 * The constructor starts the loader and runs 20 frames before a test asks for anything, and xUnit
 * builds a new instance for each test case. The game instance and the service settings are static,
 * so Dispose clears them lest one test's game be met by the next.
 */
using Movra.Game;
using Movra.Game.Support;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>Changes the scenes of the game behind the loading view.</summary>
public sealed class SceneLoadingTests : EngineTest
{
    readonly PlayerFiles _files = new(withContent: true);

    public SceneLoadingTests()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        EnviroSceneLoader.Begin();
        Frames(20, 0.1f);
    }

    public override void Dispose()
    {
        GameModelBase_core.CleanInstance();
        ServicesSettings.Current = new();
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void A_game_comes_to_the_table_and_a_window_of_the_menu_follows()
    {
        var game = new GameModel(new NewGameData(GameData.Tutorial));
        game.StartGame();
        SceneLoader_core.Instance.ReloadGameplayScene(game, provider: null);
        // Loading is spread over frames, so nothing can be checked until enough of them have run.
        Frames(60, 0.1f);
        Assert.Single(Scenes.FindAll<GameplayController>());
        Assert.Same(game, GameModelBase_core.Instance);

        SceneLoader_core.Instance.LoadMainMenu(makeAutosave: true, provider: null, (int)MainMenuNavigator.WindowType.LocalGameSettings);
        Frames(60, 0.1f);
        Assert.IsType<LocalGameSettingsWindow>(Assert.Single(Scenes.FindAll<MainMenuWindowTemplate>()));
        // Going back to the menu must also let go of the static game instance.
        Assert.Null(GameModelBase_core.Instance);
    }

    /// <summary>With a mouse and a gamepad, two buttons can be pressed in the same frame.</summary>
    [Fact]
    public void Of_two_ways_that_are_chosen_at_once_only_the_first_is_taken()
    {
        GameModelCreator.CacheDataCollection(GameData.Tutorial);
        SceneHelper.LoadGameplayScene(unloadMenu: true);
        Frames(20, 0.1f);
        // No frame runs between the two requests, so the second arrives while the first is still
        // pending and must be dropped.
        SceneHelper.ReturnToMenuScene();
        SceneHelper.ReLoadGameplayScene();
        Frames(20, 0.1f);
        Assert.Empty(Scenes.FindAll<GameplayController>());
        Assert.Single(Scenes.FindAll<MainMenuController>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_save_that_cannot_be_read_leads_to_the_menu_and_is_told_with_consent(bool consents)
    {
        await using var service = new MakersService();
        ServicesSettings.Current = new() { Address = service.Address };
        GlobalPrefs_core.Instance.SendDiagnosticData = consents;
        SceneLoader_core.Instance.LoadSavedGame(0, provider: null);
        Frames(60, 0.1f);
        // The report travels outside the frames, so the forms are only complete once the sender
        // has no connection open.
        FramesUntil(() => !LogSender.Instance.InConnection);
        Assert.Equal(consents ? ["[AutoLog]"] : [], service.Forms.Select(form => form["title"]));
        Assert.Single(Scenes.FindAll<MainMenuController>());
        Assert.False(SceneLoader_core.Instance.IsSceneLoading);
    }
}
