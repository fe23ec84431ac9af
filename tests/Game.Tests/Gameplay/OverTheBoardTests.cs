using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;

namespace Movra.Tests;

/// <summary>Menu, windows and questions that lie over the board, with real keys and buttons.</summary>
public class OverTheBoardTests : TableTest
{
    readonly FakeInput _player = new();

    public OverTheBoardTests()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Devices.Input = _player;
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
    }

    PauseMenuController Menu => Scenes.FindAll<PauseMenuController>()[0];
    WorldPositionType Camera => Services.Get<ICameraService>()!.CurrentWorldPosition;

    void Press(Key key)
    {
        _player.Keys.Add(key);
        Frames(1, FrameLength);
        _player.Keys.Clear();
        Frames(6, FrameLength);
    }

    void Press(GamepadButton button)
    {
        _player.Gamepads.Add(new GamepadState(0, "pad", default, default, 0, 0, 1u << (int)button));
        Frames(1, FrameLength);
        _player.Gamepads[0] = new GamepadState(0, "pad", default, default, 0, 0, 0);
        Frames(6, FrameLength);
        _player.Gamepads.Clear();
    }

    [Theory]
    [InlineData(true, Key.Escape)]
    [InlineData(true, Key.Backspace)]
    [InlineData(false, Key.Escape)]
    [InlineData(false, Key.Backspace)]
    public void Escape_and_Backspace_lead_from_a_window_back_to_the_board(bool isSettings, Key key)
    {
        Press(Key.Escape);
        if (isSettings)
            Menu.OnSettingsClicked();
        else
            Menu.OnRulebookClicked();
        Frames(6, FrameLength);
        Assert.Single(Scenes.FindAll<MainMenuWindowTemplate>());
        Press(key);
        Assert.Empty(Scenes.FindAll<MainMenuWindowTemplate>());
        Assert.Equal((false, WorldPositionType.Watch), (Menu.IsVisible, Camera));
    }

    /// <summary>What the buttons would do in the menu: begin the phase again, leave, open another window.</summary>
    [Theory]
    [InlineData(GamepadButton.South)]
    [InlineData(GamepadButton.West)]
    [InlineData(GamepadButton.Left)]
    [InlineData(GamepadButton.Down)]
    public void The_menu_behind_a_window_hears_no_buttons(GamepadButton button)
    {
        var game = Game;
        Press(GamepadButton.LeftStick); // only says what is played with
        Press(GamepadButton.Start);
        Press(GamepadButton.Right);
        var window = Assert.Single(Scenes.FindAll<MainMenuWindowTemplate>());
        Press(button);
        Assert.Equal([window], Scenes.FindAll<MainMenuWindowTemplate>());
        Assert.Same(game, Scenes.FindAll<GameplayController>()[0].GameModel);
        Press(GamepadButton.East);
        Assert.Empty(Scenes.FindAll<MainMenuWindowTemplate>());
        Assert.False(Menu.IsVisible);
    }

    [Fact]
    public void The_signs_in_the_menu_know_what_has_the_focus()
    {
        Press(GamepadButton.LeftStick);
        Press(GamepadButton.Start);
        var focused = RewiredMovraInputManager.Instance.CurrentSelectedComponent!;
        Assert.Same(focused, focused.Owner.GetInChildren<GamepadButtonIcon>()!.selectableComponent);
    }

    [Fact]
    public void Keys_go_through_the_menu_and_nothing_is_lost_by_a_quick_Enter()
    {
        var game = Game;
        Press(Key.Escape);
        State.RefreshState(); // the board goes on behind the menu
        Frames(1, FrameLength);
        Press(Key.F);
        Press(Key.Enter);
        Assert.False(Menu.IsVisible);
        Press(Key.Escape);
        Press(Key.Down);
        Press(Key.Down);
        Press(Key.Enter);
        Assert.IsType<RulebookWindow>(Assert.Single(Scenes.FindAll<MainMenuWindowTemplate>()));
        Assert.Same(game, Scenes.FindAll<GameplayController>()[0].GameModel);
    }

    /// <summary>On a full disk the save of an earlier game stays.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_phase_that_was_not_saved_goes_on(bool hasSaveOfOtherGame)
    {
        if (hasSaveOfOtherGame)
        {
            var other = File.ReadAllBytes(Save);
            Open(seed: 3);
            PlayTo<VirtualWatchPhaseEAD>();
            File.WriteAllBytes(Save, other);
        }
        var game = Game;
        Press(Key.Escape);
        if (!hasSaveOfOtherGame)
            File.Delete(Save);
        Menu.OnRepeatPhaseClicked();
        Frames(10, FrameLength);
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
        Assert.Same(game, Scenes.FindAll<GameplayController>()[0].GameModel);
        Press(Key.Escape);
        Assert.Equal((false, WorldPositionType.Watch), (Menu.IsVisible, Camera));
    }

    [Fact]
    public void The_board_explains_one_thing_at_a_time()
    {
        var (status, effects) = (Views.GameStatusView, Scenes.FindAll<PerksPanel>()[0]);
        Game.AddPerk(PerkType.IncreaseRange);
        effects.OnGameStateChanged(Game);
        status.OnRightStickDirectionSelected(NavigationDirection.UP);
        Assert.True(status.HasFocus);
        effects.OnClick();
        Assert.False(status.HasFocus);
        status.OnRightStickDirectionSelected(NavigationDirection.UP);
        Frames(5, FrameLength);
        Assert.True(status.HasFocus);
        Assert.Empty(Scenes.FindAll<PerksPanelDetailsView>());
    }

    [Fact]
    public void The_key_shown_beside_the_counters_opens_their_notes_and_closes_them()
    {
        var status = Views.GameStatusView;
        string Shown() => status.Owner.Find("RightStickVertical")!.GetInChildren<KeyCap>()!.Owner.GetInChildren<Label>()!.Text;
        Press(Key.PageUp);
        Assert.Equal((true, "PgDn"), (status.HasFocus, Shown()));
        Press(Key.PageDown);
        Assert.Equal((false, "PgUp"), (status.HasFocus, Shown()));
    }

    [Fact]
    public void What_lasting_effects_do_is_told_beside_the_party()
    {
        var effects = Scenes.FindAll<PerksPanel>()[0];
        Game.AddPerk(PerkType.ReturnSummonCardToCreatureDeck);
        effects.OnGameStateChanged(Game);
        Frames(2, FrameLength);
        _player.PointerPosition = effects.Transform.ToScreen(0.1f, 0.5f);
        Frames(60, FrameLength);
        var tooltip = TextTooltip.Instance!;
        Assert.Equal(TooltipBase.TooltipState.FullVisible, tooltip.State);
        var party = Scenes.FindAll<AdventurerView>();
        Assert.NotEmpty(party);
        Assert.All(party, adventurer => Assert.InRange(adventurer.Transform.ToScreen(1, 0).X, 0, tooltip.Transform.ToScreen(0, 0).X + 10));
    }

    [Fact]
    public void A_hint_leaves_the_warning_that_no_boss_is_left_to_be_read()
    {
        while (Game.Durodadodi.TryGetFirstCreatureOfPile(out var boss))
            Game.Durodadodi.RemoveCreatureCard(boss);
        Views.GameStatusView.OnGameStateChanged(Game);
        Views.HintView.ShowWarning(ActionStatus.NoDiceSelected);
        Frames(2, FrameLength);
        var warning = Views.GameStatusView.Owner.GetAllInChildren<Label>().Single(label => label.Text == $"{Texts.Game.NoBossLeft_Desc}");
        var hint = Views.HintView.Owner.Find("View/Room/Line")!;
        Assert.True(hint.Transform.ToScreen(0.5f, 1).Y <= warning.Transform.ToScreen(0.5f, 0).Y);
    }

    [Fact]
    public void Nothing_behind_the_menu_can_be_pressed()
    {
        var pressed = 0;
        Table.EventAnythingWasClicked += () => pressed++;
        Press(Key.Escape);
        ClickOnConfirm();
        Assert.Equal(0, pressed);
        Press(Key.Escape);
        ClickOnConfirm();
        Assert.Equal(1, pressed);
    }

    void ClickOnConfirm()
    {
        _player.PointerPosition = Views.ConfirmEndPhaseView.Owner.GetInChildren<Button>()!.Rect.ToScreen();
        Frames(1, FrameLength);
        _player.Buttons.Add(MouseButton.Left);
        Frames(1, FrameLength);
        _player.Buttons.Clear();
        Frames(1, FrameLength);
    }

    [Fact]
    public void The_camera_follows_the_game_when_the_menu_closes()
    {
        Press(Key.Escape);
        Master.SetNewPosition(WorldPositionType.Camp);
        Assert.Equal(WorldPositionType.MenuSecondary, Camera);
        Press(Key.Escape);
        Assert.Equal(WorldPositionType.Camp, Camera);
    }

    [Fact]
    public void The_menu_hides_the_end_of_a_game_and_brings_no_panels_back()
    {
        Views.GameOverView.Open(isVictory: true, Game);
        var end = Views.GameOverView.Owner.GetInParents<CanvasGroup>()!;
        Press(Key.Escape);
        Frames(10, FrameLength);
        Assert.Equal(0, end.Alpha);
        Press(Key.Escape);
        Frames(10, FrameLength);
        Assert.Equal(1, end.Alpha);
        Assert.All(Views.GameOverView.HUDFadeHelper!._canvasesToFace, canvas => Assert.Equal(0, canvas.Alpha));
    }

    [Fact]
    public void The_focus_waits_where_it_was_while_the_player_looks_elsewhere()
    {
        PlayTo<SelectAbilityCardToExhaustEAD>();
        Press(Key.X);
        var focused = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        Assert.NotNull(focused);
        Press(Key.R);
        Press(Key.D1);
        Press(Key.Escape);
        Press(Key.Escape);
        Press(Key.Backspace);
        Assert.True(Master.IsDefaultArea);
        Assert.Same(focused, RewiredMovraInputManager.Instance.CurrentSelectedComponent);
        Assert.True(focused.Enabled);
    }

    [Fact]
    public void Escape_answers_a_question_and_opens_nothing()
    {
        Confirm();
        Frames(10, FrameLength);
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
        Press(Key.Escape);
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible());
        Assert.False(Menu.IsVisible);
        Assert.IsType<WatchActionGCS>(State);
    }
}
