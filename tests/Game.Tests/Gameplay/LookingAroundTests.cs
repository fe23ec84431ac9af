using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>The camera, the windows and the pause menu follow the game and the player.</summary>
public class LookingAroundTests : TableTest
{
    [Fact]
    public void The_camera_follows_the_game_but_not_within_an_area()
    {
        Open();
        PlayTo<VirtualCampPhaseEAD>();
        Assert.Equal(WorldPositionType.Camp, Master.CurrentWorldPosition);
        Master.SetNewPosition(WorldPositionType.Runes);
        Master.OnGameStateChanged(Game);
        Assert.Equal((WorldPositionType.Runes, true), (Master.CurrentWorldPosition, Master.IsDefaultArea));
        Master.SetNewPosition(WorldPositionType.Graveyard);
        Assert.False(Master.IsDefaultArea);
        PlayTo<VirtualWatchPhaseEAD>();
        Assert.Equal(WorldPositionType.Watch, Master.CurrentWorldPosition);
    }

    [Fact]
    public void Nothing_lies_in_the_camp_from_the_game_before()
    {
        Open();
        var place = Scenes.FindAll<SpecialPlace>()[0];
        place.Show(CampAdventurerSpecialActionType.WoodAxe);
        Open();
        Settle();
        Assert.Null(place.DiePlace);
    }

    [Fact]
    public void The_places_of_the_camp_have_their_names_when_the_player_looks_around()
    {
        Open();
        PlayTo<SelectAbilityCardToHealEAD>();
        Master.IsShowWorldModeOn = true;
        Frames(60, FrameLength);
        Assert.NotEmpty(Scenes.FindAll<CampSlotDescription>());
    }

    [Fact]
    public void A_game_continued_in_a_watch_shows_what_the_resting_adventurer_brought()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        Open(Game);
        Settle();
        Assert.NotNull(Scenes.FindAll<SpecialPlace>()[0].DiePlace);
    }

    [Fact]
    public void The_first_question_of_the_camp_is_asked_in_its_light()
    {
        Open();
        PlayTo<EndWatchPhaseEAD>();
        PlayTo<SelectAdventurerToRestEAD>();
        PlayTo<SelectAbilityCardToHealEAD>();
        Assert.Equal((GamePhaseType.Preparation, EnviroLightSetupType.CampPhase),
            (Game.CurrentPhase, Scenes.FindAll<EnviroLightService>()[0].CurrentLightSetup));
    }

    [Fact]
    public void The_key_beside_the_eye_leaves_it_whole()
    {
        Open(TestGame.Start().PlayTo<SelectAdventurerToRestEAD>());
        var button = Scenes.FindAll<ClosePanelPresenter>()[0].Owner.GetInChildren<Button>(inactive: true)!.Owner;
        var eye = button.GetAllInChildren<Image>(inactive: true).Single(image => image.Sprite == Sprites.Get("UI/Reveal")).Rect;
        Assert.True(button.GetInChildren<KeyCap>(inactive: true)!.Rect.ToWorld(0, 1).Y < eye.ToWorld(0, 0.25f).Y);
    }

    [Fact]
    public void Whoever_goes_ahead_plays_on_when_the_game_comes_there()
    {
        Open();
        PlayTo<EndCampPhaseEAD>();
        Master.SetNewPosition(WorldPositionType.Watch);
        State.OnConfirmButtonClicked();
        Settle();
        var dice = Game.NotRestingAdventurers.SelectMany(adventurer => adventurer.ActiveDices).First();
        PickUp(dice);
        Assert.Equal([dice], MarkedDices);
    }

    [Fact]
    public void Elsewhere_the_party_that_belongs_there_is_shown()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        Master.SetNewPosition(WorldPositionType.Camp);
        Assert.Equal(Game.RestingAdventurers, Master.VisibleElementsData.VisibleAdventurers);
        Master.SetNewPosition(WorldPositionType.HeroesView);
        Assert.Equal((4, true), (Master.VisibleElementsData.VisibleAdventurers.Count, Master.VisibleElementsData.ShowUnequippedCards));
    }

    [Fact]
    public void Looking_at_the_board_before_a_choice_and_going_back()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        Master.IsShowWorldModeOn = true;
        Assert.Equal((WorldPositionType.Watch, false), (Master.CurrentWorldPosition, Master.IsDefaultArea));
        Master.OnReturnToDefaultPositionClicked();
        Assert.Equal((false, true), (Master.IsShowWorldModeOn, Master.IsDefaultArea));
    }

    [Fact]
    public void Whoever_comes_back_to_a_line_that_was_scrolled_sees_its_beginning()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var line = Views.CreatureCardsLineView;
        var first = Views.CreatureCardViewsManager.GetCardViewById(line.FilteredCards[0].Id)!;
        var place = first.Transform.Position;
        line.ChangeProgress(1);
        Assert.NotEqual(place, first.Transform.Position);
        Master.SetNewPosition(WorldPositionType.Graveyard);
        Frames(20, FrameLength);
        Master.SetNewPosition(WorldPositionType.Watch);
        Frames(20, FrameLength);
        Assert.Equal(place, first.Transform.Position);
    }

    [Fact]
    public void The_picture_of_a_location_that_asks_for_something_covers_no_other_place()
    {
        var game = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(3);
        Simulation.Play(game, new SensiblePlayer(), mostMoves: 2);
        Assert.IsType<UpgradeLowestDiceEAD>(game.GetFirstExpected());
        Open(game);
        var picture = Scenes.FindAll<LocationSpecialActionPresenter>()[0].Transform.Children[0].Owner;
        Assert.True(picture.ActiveSelf);
        Master.SetNewPosition(WorldPositionType.Graveyard);
        Frames(6, FrameLength);
        Assert.False(picture.ActiveSelf);
        Master.OnReturnToDefaultPositionClicked();
        Assert.True(picture.ActiveSelf);
    }

    [Fact]
    public void No_die_flies_over_the_picture_of_the_location()
    {
        Open(TestGame.Start().PlayTo<RollAllDicesEAD>());
        Views.RollDicesView.Tell("EventClicked");
        Master.SetNewPosition(WorldPositionType.Map);
        FramesUntil(() =>
        {
            Assert.DoesNotContain(Scenes.FindAll<FlyingDie>(), die => die.IsFlying);
            return State is SelectAdventurerGCS;
        });
        Assert.IsType<SelectAdventurerGCS>(State);
    }

    [Fact]
    public void The_map_covers_the_board_also_from_the_choice_of_a_location()
    {
        Open();
        PlayTo<SelectNextLocationCardEAD>();
        var canvas = Views.MapView.Owner.GetInParents<Canvas>()!;
        var before = canvas.PlaneDistance;
        foreach (var place in (WorldPositionType[])[WorldPositionType.Map, WorldPositionType.Camp])
        {
            Master.SetNewPosition(place);
            Frames(60);
            Assert.Equal(before, canvas.PlaneDistance);
        }
        Master.SetNewPosition(WorldPositionType.Graveyard);
        Frames(60);
        Assert.NotEqual(before, canvas.PlaneDistance);
    }

    [Fact]
    public void Escape_opens_the_menu_and_closes_it_where_it_was_opened()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var (menu, camera) = (Scenes.FindAll<PauseMenuController>()[0], Services.Get<ICameraService>()!);
        Master.OnEscClicked();
        Assert.Equal((true, WorldPositionType.MenuSecondary), (menu.IsVisible, camera.CurrentWorldPosition));
        Master.OnEscClicked();
        Assert.Equal((false, WorldPositionType.Watch), (menu.IsVisible, camera.CurrentWorldPosition));
    }

    [Fact]
    public void Scrolling_the_rulebook_over_the_board_opens_no_note_behind_it()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var player = new FakeInput();
        Devices.Input = player;
        Master.OnEscClicked();
        Scenes.FindAll<PauseMenuController>()[0].OnRulebookClicked();
        Assert.False(PushStickUp());
        Master.OnEscClicked();
        Assert.True(PushStickUp());

        bool PushStickUp()
        {
            player.Gamepads.Add(new GamepadState(0, "pad", default, Vector2.UnitY, 0, 0, 0));
            Frames(5, FrameLength);
            player.Gamepads.Clear();
            Frames(5, FrameLength);
            return Views.GameStatusView.HasFocus;
        }
    }

    [Fact]
    public void A_phase_can_be_played_again()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var (left, dice) = (Game, string.Join(' ', Game.AdventurerManager.GetAllDices().Select(dice => dice.Value)));
        PlayTo<EndWatchPhaseEAD>();
        Master.OnEscClicked();
        Scenes.FindAll<PauseMenuController>()[0].OnRepeatPhaseClicked();
        PopUpWindowWithMessage_core.Instance.OnConfirmButtonClicked(); // what was done since will be lost
        Frames(8, FrameLength);
        Sit();
        Assert.NotSame(left, Game);
        Assert.Equal(dice, string.Join(' ', Game.AdventurerManager.GetAllDices().Select(dice => dice.Value)));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Closing_the_window_asks_first_if_moves_would_be_lost()
    {
        Open();
        PlayTo<EndWatchPhaseEAD>();
        Engine.Close();
        PopUpWindowWithMessage_core.Instance.OnCancelButtonClicked();
        Frames(8, FrameLength);
        Engine.Close();
        Assert.False(Engine.HasQuit);
        PopUpWindowWithMessage_core.Instance.OnConfirmButtonClicked();
        Frames(8, FrameLength);
        Assert.True(Engine.HasQuit);
    }

    [Fact]
    public void Before_the_camp_the_night_begins_again()
    {
        Open();
        PlayTo<SelectAdventurerToRestEAD>();
        Master.OnEscClicked();
        Assert.Contains(Scenes.FindAll<Label>(), label => label.Text == "Repeat this night");
        Engine.Close();
        Assert.Contains("when this night began", PopUpWindowWithMessage_core.Instance.MessageLabel!.Text);
    }

    [Fact]
    public void Closing_the_window_asks_nobody_who_has_left_the_table()
    {
        Open();
        PlayTo<EndWatchPhaseEAD>();
        Scenes.Unload(SceneHelper.GameplaySceneName);
        Frames(8, FrameLength);
        Engine.Close();
        Assert.True(Engine.HasQuit);
    }

    [Fact]
    public void While_an_action_is_shown_the_next_one_has_to_wait()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        Table.AnimationsController.IsAnimating = true;
        Assert.Equal(ActionStatus.NewPerformActionRequestedBeforePreviousEnded,
            Table.PerformAction(new TakeAttackFromCreaturePAD(Game.TurnOwnerPlayerId), canSendMoveInfo: false));
        Assert.Empty(Refusals);
        Assert.True(Game.CanPlayerMakeWatchActions);
    }
}
