using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Players;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>A real pointer on the table.</summary>
public class WithMouseTests : TableTest
{
    readonly FakeInput _player = new();

    public WithMouseTests()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Devices.Input = _player;
    }

    void MoveTo(Component thing)
    {
        var pixel = Camera.Main!.WorldToScreen(thing.Rect.ToWorld(0.5f, 0.5f));
        _player.PointerPosition = new Vector2(pixel.X, pixel.Y);
        Frames(1, FrameLength);
    }

    void Press()
    {
        _player.Buttons.Add(MouseButton.Left);
        Frames(1, FrameLength);
    }

    void Release()
    {
        _player.Buttons.Clear();
        Frames(3, FrameLength);
    }

    void PressOn(Component thing)
    {
        MoveTo(thing);
        Press();
        Release();
    }

    [Fact]
    public void A_die_is_chosen_put_back_and_used_by_clicks_alone()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        var dice = Game.Get(TestGame.Warrior).Dices[0];
        dice.Show(1);
        var die = Views.AdventurersView.GetDiceView(dice.Id)!;
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        var card = Views.CreatureCardViewsManager.GetCardViewById(first.Id)!.Card;

        PressOn(die);
        Assert.Equal([dice], MarkedDices);
        PressOn(die);
        Assert.Empty(MarkedDices);
        PressOn(die);
        PressOn(card);
        Settle();
        Assert.Equal(8, first.CurrentHealth);
        Assert.Empty(Refusals);
    }

    [Fact]
    public void A_die_that_is_put_back_on_the_panel_doesnt_hit_the_creature_behind_it()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        Views.CreatureCardsLineView.ChangeProgress(0.7f);
        Settle();
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        var die = Views.AdventurersView.GetDiceView(Game.Get(TestGame.Cleric).Dices[2].Id)!;
        MoveTo(die);
        Press();
        MoveTo(Views.ConfirmEndPhaseView);
        MoveTo(die);
        Release();
        Settle();
        Assert.Equal(9, first.CurrentHealth);
        Assert.Empty(MarkedDices);
    }

    [Fact]
    public void A_die_that_is_let_go_beside_the_window_doesnt_hit_the_creature_beyond_its_edge()
    {
        Open(TestGame.Start(creaturesInLine: 9).ToWatch(TestGame.Rogue));
        Settle();
        Views.CreatureCardsLineView.ChangeProgress(3);
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        MoveTo(Views.AdventurersView.GetDiceView(Game.Get(TestGame.Warrior).Dices[0].Id)!);
        Press();
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(first.Id)!.Card);
        Frames(10, FrameLength);
        _player.PointerPosition = _player.PointerPosition with { X = -10 };
        Release();
        Settle();
        Assert.Equal(first.BaseHealth, first.CurrentHealth);
    }

    [Fact]
    public void A_press_on_the_die_that_a_creature_holds_means_the_creature()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        var (dice, stolen) = (Game.Get(TestGame.Warrior).Dices[0].Show(1), Game.Get(TestGame.Cleric).Dices[0]);
        first.PutDice(stolen);
        Settle();
        PressOn(Views.AdventurersView.GetDiceView(dice.Id)!);
        PressOn(Views.CreatureCardViewsManager.GetCardViewById(first.Id)!.Card.GetStolenDiceView());
        Settle();
        Assert.Equal(8, first.CurrentHealth);
    }

    [Fact]
    public void A_press_on_the_die_that_an_ability_card_has_used_chooses_the_card()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue);
        var card = game.Get(TestGame.Warrior).EquippedAbilityCards[0];
        card.PutDice(game.Get(TestGame.Warrior).Dices[0]);
        game.NotRestingAdventurers.ForEach(adventurer => adventurer.MarkAllDicesAsUsed());
        game.Do(new TakeAttackFromCreaturePAD(TestGame.Player));
        Open(game);
        Settle();
        Frames(10, FrameLength);
        PressOn(Scenes.FindAll<AbilityCardDetailsView>().Single(view => view.AbilityCard == card).Owner.GetInChildren<DiceOnBoard>()!);
        Assert.Equal([card], MarkedCards);
    }

    [Fact]
    public void A_press_on_a_card_that_cant_be_exhausted_doesnt_light_its_owner()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue);
        game.Do(new TakeAttackFromCreaturePAD(TestGame.Player));
        Open(game);
        Settle();
        Frames(10, FrameLength);
        var entry = Views.AdventurersView.GetAdventurerView(TestGame.Warrior)!;
        PressOn(entry.Owner.GetAllInChildren<AbilityCardDetailsView>().First(view => view.AbilityCard is { IsExhausted: true }));
        Frames(20, FrameLength);
        Assert.Equal([ActionStatus.CardAlreadyExhausted], Refusals);
        Assert.Equal(0, entry.Transform.Children.Single(thing => thing.Owner.Name == "FrameChosen").Owner.Get<Image>()!.Alpha);
    }

    [Fact]
    public void A_die_of_somebody_without_ability_cards_tells_why_it_does_nothing()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9)]);
        foreach (var card in game.Get(TestGame.Warrior).EquippedAbilityCards)
            card.IsExhausted = true;
        Open(game.ToWatch(TestGame.Rogue));
        Settle();
        PressOn(Views.AdventurersView.GetDiceView(Game.Get(TestGame.Warrior).Dices[0].Id)!);
        Assert.Equal([ActionStatus.AdventurerIsOutOfTheFight], Refusals);
        Assert.Empty(MarkedDices);
    }

    [Theory]
    [InlineData(500, 60)]
    [InlineData(100, 200)] // below the party
    public void A_press_beside_everything_closes_the_note_of_a_place(int x, int y)
    {
        Open();
        PlayTo<VirtualCampPhaseEAD>();
        Frames(20, FrameLength);
        var place = Scenes.FindAll<CampSlotDescription>().Single(it => it.Owner.Name == "Heal 1");
        PressOn(place.Owner.GetInChildren<Button>()!);
        Assert.Equal(CampPlaceType.Heal, State.SelectedCampPlaceType);
        _player.PointerPosition = new Vector2(x, y);
        Press();
        Release();
        Assert.Equal(CampPlaceType.Invalid, State.SelectedCampPlaceType);
    }

    [Fact]
    public void A_press_on_the_cards_of_who_rests_spends_no_die()
    {
        Open();
        PlayTo<VirtualCampPhaseEAD>();
        Frames(20, FrameLength);
        var dice = Game.RestingAdventurers[0].ActiveDices[0];
        PressOn(Views.AdventurersView.GetDiceView(dice.Id)!);
        PressOn(Scenes.FindAll<CampAbilitySlotView>().Single().Owner.GetInChildren<AbilityCardDetailsRowView>()!);
        Assert.Equal([dice], MarkedDices);
    }

    [Theory]
    [InlineData(0.6f, true)]
    [InlineData(1.2f, false)]
    public void A_finger_uses_a_die_in_the_camp_unless_it_rests_to_read_the_note(float seconds, bool isUsed)
    {
        Open();
        PlayTo<VirtualCampPhaseEAD>();
        Frames(20, FrameLength);
        var dice = Game.RestingAdventurers[0].ActiveDices[0];
        PressOn(Views.AdventurersView.GetDiceView(dice.Id)!);
        MoveTo(Scenes.FindAll<CampPlaceDiceView>().Single(it => it.Owner.Name == "ChopWood 1").Owner.GetInChildren<Image>()!);
        _player.Touches.Add(new(0, _player.PointerPosition));
        Frames((int)(seconds / FrameLength), FrameLength);
        _player.Touches.Clear();
        Frames(3, FrameLength);
        Assert.Equal(isUsed, !Game.RestingAdventurers[0].ActiveDices.Contains(dice));
    }

    [Fact]
    public void A_chosen_die_can_still_be_dragged()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        var dice = Game.Get(TestGame.Warrior).Dices[0];
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        PressOn(Views.AdventurersView.GetDiceView(dice.Id)!);
        Press();
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(first.Id)!.Card);
        Assert.Equal([dice], MarkedDices);
        Release();
        Settle();
        Assert.True(first.CurrentHealth < 9);
        Assert.Empty(Refusals);
    }

    [Fact]
    public void Another_button_leaves_the_die_in_the_hand()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        var dice = Game.Get(TestGame.Warrior).Dices[0];
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        MoveTo(Views.AdventurersView.GetDiceView(dice.Id)!);
        Press();
        PressOther(shake: 12);
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(first.Id)!.Card);
        PressOther(shake: 0);
        Assert.Equal([dice], MarkedDices);
        Assert.Equal(9, first.CurrentHealth);

        void PressOther(float shake)
        {
            _player.Buttons.Add(MouseButton.Right);
            Frames(1, FrameLength);
            _player.PointerPosition += new Vector2(shake, 0);
            Frames(1, FrameLength);
            _player.Buttons.Remove(MouseButton.Right);
            Frames(1, FrameLength);
        }
    }

    [Fact]
    public void The_menu_takes_the_die_out_of_the_hand()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        var die = Views.AdventurersView.GetDiceView(Game.Get(TestGame.Warrior).Dices[0].Id)!;
        MoveTo(die);
        Press();
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(first.Id)!.Card);
        Master.OnEscClicked();
        Frames(10, FrameLength);
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(first.Id)!.Card);
        Release();
        Assert.Equal(9, first.CurrentHealth);
        Assert.Empty(MarkedDices);
        Assert.True(die.DiceObjectTransform.LocalPosition.Length() < 0.01f);
    }

    [Fact]
    public void A_die_that_is_dropped_on_a_question_doesnt_hit_the_creature_behind_it()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        MoveTo(Views.AdventurersView.GetDiceView(Game.Get(TestGame.Warrior).Dices[0].Id)!);
        Press();
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(first.Id)!.Card);
        _player.Keys.Add(Key.F);
        Frames(3, FrameLength);
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
        Release();
        Assert.Equal(9, first.CurrentHealth);
        Assert.Empty(MarkedDices);
    }

    /// <summary>Some questions are rare: the games between them are played without a table.</summary>
    [Fact]
    public void Whatever_the_game_asks_can_be_answered_with_the_mouse()
    {
        const int games = 100;
        var (simulation, mind) = (new Simulation(GameData.Regular, DifficultyLevel.Normal), new SensiblePlayer());
        HashSet<Type> answered = [];
        for (var seed = 0; seed < games; seed++)
            for (var game = simulation.Create(seed); LegalMoves.Find(game) is { Count: > 0 } moves;)
                if (answered.Add(game.GetFirstExpected()!.GetType()))
                    Answer(game, mind);
                else
                    game.Do(mind.Choose(game, moves));
        Assert.Empty(Refusals);
        Assert.Empty(Errors);
    }

    void Answer(GameModel game, IPlayer mind)
    {
        const int longestWait = 300;
        Open(game);
        var (question, done) = (game.GetFirstExpected(), game.Timeline.DoneActions.Count);
        var player = new BoardPlayer(Table, mind, new MouseHand(Views, _player));
        for (var frame = 0; game.Timeline.DoneActions.Count == done; frame++)
        {
            Assert.True(frame < longestWait, $"There is no way to answer {question}");
            if (player.IsAsked)
                player.Act();
            Frames(1, FrameLength);
        }
    }

    [Theory]
    [InlineData(10, DifficultyLevel.Easy, true)]
    [InlineData(10, DifficultyLevel.Insane, true)]
    [InlineData(9, DifficultyLevel.Easy, false)]
    public void Games_are_played_one_after_the_other_with_a_mouse_or_with_keys(int seed, DifficultyLevel difficulty, bool hasMouse)
    {
        const int count = 2;
        var simulation = new Simulation(GameData.Regular, difficulty);
        var games = new TableGames(count, seed, simulation.Create, table => hasMouse
            ? new MouseHand(table, _player)
            : new FocusHand(table, _player, isGamepad: false));
        games.Begin();
        while (games.Step())
            Frames(1, FrameLength);
        Assert.Equal((count, 0, 0), (games.Victories + games.Defeats, games.Stuck, games.Refusals));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Where_cards_of_a_scrolled_line_overlap_the_pointer_meets_the_one_that_is_seen()
    {
        Open(TestGame.Start(creaturesInLine: 9).ToWatch(TestGame.Rogue));
        Settle();
        Views.CreatureCardsLineView.ChangeProgress(1.5f);
        Settle();
        var last = Views.CreatureCardViewsManager.GetCardViewById(Game.CreatureLineHolder.Cards[^1]!.Id)!.Card;
        var hits = new List<PointerHit>();
        Hits.At(last.Transform.ToScreen(0.9f, 0.5f), hits);
        var cards = hits.Select(hit => hit.Thing!.GetInParents<CreatureCardView3D>()).OfType<CreatureCardView3D>().Distinct().ToList();
        Assert.Equal(2, cards.Count);
        Assert.True(cards[0].Body.Get<Canvas>()!.SortOrder > cards[1].Body.Get<Canvas>()!.SortOrder);
    }

    [Fact]
    public void A_long_line_stays_where_it_is_scrolled_to_until_a_key_asks_for_the_focus()
    {
        Open(TestGame.Start(firewood: 7, creaturesInLine: 9).ToWatch(TestGame.Rogue));
        Settle();
        Frames(20, FrameLength);
        PressOn(Views.AdventurersView.GetDiceView(Game.Get(TestGame.Warrior).Dices[0].Id)!);
        Assert.Single(MarkedDices);

        var ends = Scenes.FindAll<RestOfLineView>()[0].Owner;
        PressOn(ends.Find("Beyond")!.Get<Button>()!);
        Frames(20, FrameLength);
        Assert.True(ends.Find("Before")!.ActiveSelf);

        _player.Keys.Add(Key.Left);
        Frames(1, FrameLength);
        _player.Keys.Clear();
        Frames(20, FrameLength);
        Assert.False(ends.Find("Before")!.ActiveSelf);
    }

    [Fact]
    public void The_wheel_scrolls_a_long_line_also_over_its_creatures()
    {
        Open(TestGame.Start(firewood: 7, creaturesInLine: 9).ToWatch(TestGame.Rogue));
        Settle();
        Frames(20, FrameLength);
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(Game.CreatureLineHolder.Cards[1]!.Id)!.Card);
        _player.Wheel = new(0, -1);
        Frames(12, FrameLength);
        Assert.True(Scenes.FindAll<RestOfLineView>()[0].Owner.Find("Before")!.ActiveInHierarchy);
    }

    [Fact]
    public void A_long_line_can_be_scrolled_by_the_creature_that_a_finger_has_brought_near()
    {
        Open(TestGame.Start(firewood: 7, creaturesInLine: 9).ToWatch(TestGame.Rogue));
        Settle();
        Frames(20, FrameLength);
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(Game.CreatureLineHolder.Cards[1]!.Id)!.Card);
        _player.Touches.Add(new(0, _player.PointerPosition));
        Frames(10, FrameLength);
        _player.Touches.Clear();
        Frames(3, FrameLength);
        Assert.True(Scenes.FindAll<NearCardView>()[0].Card.Owner.ActiveInHierarchy);
        for (var x = 0; x < 10; x++)
        {
            _player.Touches.Clear();
            _player.Touches.Add(new(0, _player.PointerPosition - new Vector2(20 * x, 0)));
            Frames(1, FrameLength);
        }
        Assert.True(Scenes.FindAll<RestOfLineView>()[0].Owner.Find("Before")!.ActiveInHierarchy);
    }

    [Fact]
    public void In_a_higher_window_the_hint_stays_below_the_die_that_it_speaks_of()
    {
        Devices.Graphics = new NoGraphics(1280, 800);
        Open(TestGame.Start().PlayTo<RollAllDicesEAD>());
        Frames(20, FrameLength);
        var (hint, die) = (Scenes.FindAll<HintView>()[0].Owner.Find("View/Room/Line")!.Rect, Views.RollDicesView.Owner.GetAllInChildren<Image>()[1].Rect);
        Assert.True(hint.ToWorld(0.5f, 1).Y < die.ToWorld(0.5f, 0).Y);
    }

    [Fact]
    public void The_cards_of_all_four_leave_no_half_of_the_firewood_below_them()
    {
        Devices.Graphics = new NoGraphics(1280, 800);
        var game = TestGame.Start([]);
        while (!game.IsLastRound || game.GetFirstExpected() is not VirtualWatchPhaseEAD)
            game.Do(LegalMoves.Find(game)[0]);
        game.Do(new TakeAttackFromCreaturePAD(TestGame.Player));
        Open(game);
        Settle();
        Frames(20, FrameLength);
        var panel = Views.AdventurersView.Panel;
        var ground = panel.Owner.GetInChildren<ScrollView>()!.Transform.Children[0];
        Assert.True(((RectTransform)ground).ToWorld(0.5f, 0).Y <= panel.ToWorld(0.5f, 0).Y);
    }

    [Fact]
    public void A_click_too_many_at_the_end_of_a_long_line_chooses_no_creature()
    {
        Open(TestGame.Start(firewood: 7, creaturesInLine: 9).ToWatch(TestGame.Rogue));
        Settle();
        Frames(20, FrameLength);
        var beyond = Scenes.FindAll<RestOfLineView>()[0].Owner.Find("Beyond")!;
        for (var click = 0; click < 9; click++)
        {
            PressOn(beyond.Get<Button>()!);
            Assert.True(beyond.ActiveInHierarchy);
        }
        PressOn(Views.AdventurersView.GetDiceView(Game.Get(TestGame.Warrior).Dices[0].Id)!);
        Assert.False(beyond.ActiveInHierarchy);
    }

    [Fact]
    public void The_note_of_a_tamed_creature_goes_on_about_the_one_that_takes_its_place()
    {
        var party = new[] { AdventurerId.BeastMasterId, TestGame.Warrior, TestGame.Cleric, TestGame.Rogue };
        Open(TestGame.Start(party: [.. party.Select(id => TestGame.Data.AdventurerDataSet.GetAdventurerDataById(id.Index)!)])
            .ToWatch(TestGame.Rogue));
        var master = Game.Get(AdventurerId.BeastMasterId);
        foreach (var creature in Game.CreaturesDeck.AllCards.OfType<CreatureCard>().DistinctBy(card => card.BaseHealth).Take(2))
            master.Tame(creature);
        Views.AdventurersView.RequestedRefresh();
        Settle();
        MoveTo(Views.AdventurersView.GetAdventurerView(master.Id)!.Owner.GetInChildren<TamedCreatureView>()!);
        Frames(60, FrameLength);
        Assert.Equal($"{Texts.Game.TamedCreature(master.TamedCreatures[0].BaseHealth)}", TextTooltip.Instance!.label.Text);

        master.RemoveFromTamed(master.TamedCreatures[0]);
        Views.AdventurersView.RequestedRefresh();
        Frames(1, FrameLength);
        Assert.Equal($"{Texts.Game.TamedCreature(master.TamedCreatures[0].BaseHealth)}", TextTooltip.Instance.label.Text);
    }

    [Fact]
    public void The_menu_opens_while_the_tutorial_speaks()
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        Frames(20, FrameLength);
        Assert.True(Table.IsDialogWithNextButtonActive);
        PressOn(Views.GameStatusView.PauseMenuButton);
        Assert.True(Scenes.FindAll<PauseMenuController>()[0].IsVisible);
    }

    [Fact]
    public void A_finger_that_rests_on_a_creature_while_the_tutorial_speaks_doesnt_read_on()
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        Frames(20, FrameLength);
        Views.TutorialDialogView.OnEventTutorialNextClicked();
        Frames(40, FrameLength);
        var read = 0;
        Views.TutorialDialogView.EventTutorialNextClicked += () => read++;
        MoveTo(Views.CreatureCardViewsManager.GetCardViewById(Game.CreatureLineHolder.Cards[0]!.Id)!.Card);
        _player.Touches.Add(new(0, _player.PointerPosition));
        Frames(10, FrameLength);
        _player.Touches.Clear();
        Frames(3, FrameLength);
        Assert.True(Scenes.FindAll<NearCardView>()[0].Card.Owner.ActiveInHierarchy);
        Assert.Equal(0, read);
    }
}
