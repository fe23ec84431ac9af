using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>From the title to a game, with nothing but keys.</summary>
public class MenuTests : EngineTest
{
    readonly FakeInput _player = new();
    readonly string _files = TemporaryFolders.Create();

    public MenuTests()
    {
        DataFolder.Path = _files;
        Devices.Graphics = new NoGraphics(1280, 720);
        Devices.Input = _player;
        EnviroSceneLoader.Begin();
        Frames(20, 0.1f);
    }

    public override void Dispose()
    {
        base.Dispose();
        Preferences.Reload();
        Directory.Delete(_files, recursive: true);
    }

    [Fact]
    public void Keys_lead_to_the_windows_and_back()
    {
        Press(Key.Down);
        Press(Key.Enter);
        Assert.IsType<LocalGameSettingsWindow>(Open);
        Press(Key.Escape);
        Assert.IsType<MainMenuController>(Open);
        Press(Key.Down);
        Press(Key.Enter);
        Assert.IsType<RulebookWindow>(Open);
        Press(Key.Escape);
        Press(Key.Enter);
        Assert.IsType<RulebookWindow>(Open);
    }

    [Fact]
    public void Whatever_can_be_chosen_first_has_the_sign_of_a_gamepads_button() =>
        Assert.All(Open!.Owner.GetAllInChildren<Button>(), button => Assert.NotNull(button.Owner.GetInChildren<GamepadButtonIcon>()));

    [Fact]
    public void The_picture_behind_the_party_fills_a_window_of_any_shape()
    {
        Devices.Graphics = new NoGraphics(1280, 1000);
        Press(Key.Down);
        Press(Key.Enter);
        Press(Key.F);
        Press(Key.F);
        var picture = Assert.IsType<LocalGameSummary>(Open).Owner.Find("bg_difficulty_easy")!.Rect;
        Assert.InRange(Canvas.Of(picture)!.Root.Rect.Height, 1, picture.Height);
    }

    [Fact]
    public void Keys_scroll_the_rulebook()
    {
        Press(Key.Down);
        Press(Key.Down);
        Press(Key.Enter);
        var page = Open.Owner.GetInChildren<ScrollView>()!;
        Press(Key.PageDown);
        Assert.InRange(page.VerticalNormalizedPosition, 0, 0.95f);
        Press(Key.PageUp);
        Assert.Equal(1, page.VerticalNormalizedPosition, 3);
    }

    [Fact]
    public void The_focus_is_seen_after_somebody_has_left_the_party()
    {
        Press(Key.Down);
        Press(Key.Enter);
        Press(Key.F);
        Press(Key.Enter);
        Press(Key.Down);
        var place = RewiredMovraInputManager.Instance.CurrentSelectedComponent!.Owner.Get<SelectedAdventurerCard>();
        Assert.True(place!.IsAdventurerSet);
        Press(Key.Enter);
        Assert.False(place.IsAdventurerSet);
        Assert.True(RewiredMovraInputManager.Instance.CurrentSelectedComponent!.IsActive());
    }

    [Fact]
    public void It_is_told_which_window_opens_and_with_what()
    {
        var heard = new List<string>();
        void Hear(string name, IReadOnlyDictionary<string, object> parameters) => heard.Add($"{name} {string.Join(", ", parameters)}".Trim());
        GlobalPrefs_core.Instance.SendAnalyticsData = true;
        AnalyticsHelper_core.Instance.OnEvent += Hear;
        Press(Key.Down);
        Press(Key.Enter);
        Press(Key.F);
        Press(Key.F);
        AnalyticsHelper_core.Instance.OnEvent -= Hear;
        Assert.Equal(["Enter_New_game", "Enter_Party [DifficultyLevel, 2], [FirewoodLevel, 7]", "Enter_Summary [DifficultyLevel, 2], [FirewoodLevel, 7]"], heard);
    }

    [Fact]
    public void Of_two_windows_asked_for_at_once_the_last_one_opens()
    {
        Press(isGamepad: true, Key.None, GamepadButton.LeftStick);
        Hold(1u << (int)GamepadButton.Left);
        Frames(1, 0.05f);
        Hold(1u << (int)GamepadButton.Up);
        Frames(20, 0.05f);
        Assert.IsType<CreditsWindow>(Open);
        Press(isGamepad: true, Key.None, GamepadButton.East);
        Assert.IsType<MainMenuController>(Open);
    }

    [Fact]
    public void The_game_ends_only_when_the_player_says_so()
    {
        Press(Key.Escape);
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
        Press(Key.Enter);
        Frames(20, 0.1f);
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible() || Engine.HasQuit);
        Press(Key.Escape);
        Press(Key.Right);
        Press(Key.Enter);
        Assert.True(Engine.HasQuit);
    }

    [Fact]
    public void The_tutorial_takes_nothing_of_the_menu_along()
    {
        GameModelCreator.CacheDataCollection(GameData.Tutorial);
        SceneHelper.LoadGameplayScene(unloadMenu: true);
        Frames(60, 0.1f);
        Assert.Single(Scenes.FindAll<GameplayController>());
        Assert.Empty(Scenes.FindAll<LoadingView>(inactive: true));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_game_is_begun(bool isGamepad)
    {
        // The first press only says what is played with.
        Press(isGamepad, Key.X, GamepadButton.LeftStick);
        Press(isGamepad, Key.Enter, GamepadButton.South);
        Assert.IsType<LocalGameSettingsWindow>(Open);
        Next();
        Assert.IsType<LocalGameSelectAdventurersWindow>(Open);
        Next();
        Assert.IsType<LocalGameSummary>(Open);
        Next();
        Next();
        Frames(60, 0.1f);
        Assert.Single(Scenes.FindAll<GameplayController>());
        Assert.Empty(Scenes.FindAll<MainMenuWindowTemplate>());
        Assert.Empty(Scenes.FindAll<LoadingView>(inactive: true));

        void Next() => Press(isGamepad, Key.F, GamepadButton.West);
    }

    [Fact]
    public void A_double_click_brings_an_adventurer_into_the_party()
    {
        Press(Key.X);
        Press(Key.Enter);
        Press(Key.F);
        var last = Scenes.FindAll<AdventurerCardToSelectView>().Last(card => card.IsAdventurerSet);
        var head = last.Rect.ToWorld(0.5f, 0.8f);
        _player.PointerPosition = new(head.X, head.Y);
        for (var clicks = 0; clicks < 2; clicks++)
        {
            Assert.DoesNotContain(Scenes.FindAll<SelectedAdventurerCard>(), place => place.IsAdventurerSet);
            _player.Buttons.Add(MouseButton.Left);
            Frames(2);
            _player.Buttons.Clear();
            Frames(2);
        }
        Assert.Same(last.AdventurerVisualData, Scenes.FindAll<SelectedAdventurerCard>()[0].AdventurerVisualData);
    }

    [Fact]
    public void Whoever_goes_to_a_difficulty_with_keys_has_chosen_it()
    {
        Press(Key.Down);
        Press(Key.Enter);
        var window = (LocalGameSettingsWindow)Open;
        Press(Key.Right);
        Press(Key.Right);
        Assert.Equal(DifficultyLevel.Hard, window.GetDifficultyLevel());

        // The way back from the firewood may lead to another one.
        Press(Key.Down);
        Press(Key.Up);
        Assert.Equal(DifficultyLevel.Hard, window.GetDifficultyLevel());
    }

    [Theory]
    [InlineData(DifficultyLevel.Tutorial, 7)]
    [InlineData(DifficultyLevel.Insane, 5)]
    public void The_game_is_as_hard_as_it_was_chosen(DifficultyLevel level, int firewood)
    {
        Press(Key.Down);
        Press(Key.Enter);
        foreach (var button in (GamepadButton[])[GamepadButton.LeftStick, GamepadButton.LeftShoulder, GamepadButton.LeftShoulder])
            Press(isGamepad: true, Key.None, button);
        ((LocalGameSettingsWindow)Open).GetToggleByDifficultyLevel(level)!.IsOn = true;
        for (var window = 0; window < (level == DifficultyLevel.Tutorial ? 1 : 3); window++)
            Press(isGamepad: true, Key.None, GamepadButton.West);
        Frames(60, 0.1f);
        Assert.Equal((level, firewood), (Model.GetDifficultyLevel(), Model.StartFirewoodLevel));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_saved_game_goes_on_unless_it_is_damaged(bool isDamaged)
    {
        BeginGame();
        Frames(60, 0.1f);
        var left = Model;
        SceneHelper.ReturnToMenuScene();
        Frames(20, 0.1f);
        if (isDamaged)
            foreach (var file in Directory.GetFiles(_files, "save_0*"))
                File.WriteAllText(file, "ashes");
        Press(Key.Enter);
        Frames(60, 0.1f);
        Assert.Equal(isDamaged, PopUpWindow.IsAnyPopupInstanceVisible());
        Assert.Equal(isDamaged, Scenes.FindAll<GameplayController>().Count == 0);
        if (isDamaged)
            return;
        Assert.NotSame(left, Model);
        Assert.Equal(left.Adventurers.Select(adventurer => adventurer.Id), Model.Adventurers.Select(adventurer => adventurer.Id));
    }

    [Fact]
    public void A_new_game_takes_the_place_of_the_saved_one_only_when_the_player_agrees()
    {
        BeginGame();
        Frames(60, 0.1f);
        SceneHelper.ReturnToMenuScene();
        Frames(20, 0.1f);
        BeginGame();
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
        Press(Key.Enter);
        Frames(20, 0.1f);
        Assert.IsType<LocalGameSummary>(Open);
        Press(Key.F);
        Press(Key.Right);
        Press(Key.Enter);
        Frames(60, 0.1f);
        Assert.Single(Scenes.FindAll<GameplayController>());
    }

    [Fact]
    public void A_saved_game_that_cannot_be_read_now_is_not_lost_without_a_question()
    {
        using var held = new FileStream(Path.Combine(_files, "save_0"), FileMode.Create, FileAccess.Write, FileShare.None);
        held.WriteByte(1);
        held.Flush();
        Press(Key.Down);
        Press(Key.Enter);
        for (var window = 0; window < 3; window++)
            Press(Key.F);
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
    }

    static MainMenuWindowTemplate Open => Scenes.FindAll<MainMenuWindowTemplate>().Single();
    static GameModel Model => (GameModel)GameModelBase_core.Instance!;

    void BeginGame()
    {
        Press(Key.Down);
        Press(Key.Enter);
        for (var window = 0; window < 3; window++)
            Press(Key.F);
    }

    void Press(bool isGamepad, Key key, GamepadButton button)
    {
        if (!isGamepad)
        {
            Press(key);
            return;
        }
        Hold(1u << (int)button);
        Frames(1, 0.05f);
        Hold(0);
        Frames(20, 0.05f);
    }

    void Press(Key key)
    {
        _player.Keys.Add(key);
        Frames(1, 0.05f);
        _player.Keys.Clear();
        Frames(20, 0.05f);
    }

    void Hold(uint buttons)
    {
        _player.Gamepads.Clear();
        _player.Gamepads.Add(new GamepadState(0, "pad", default, default, 0, 0, buttons));
    }
}
