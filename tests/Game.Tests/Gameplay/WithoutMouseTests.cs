/*
 * Plays the board through a fake keyboard or gamepad and checks where the focus lands, what gets
 * marked and which state the game reaches. A test typically builds a game, plays it to the moment
 * in question, opens it as a scene and then presses Key.X or the left stick, so that the focus is
 * in use before any navigation. Press feeds the input and runs the frames; Select and Next are
 * built on it. Where a test needs a question that the game is not asking yet, it adds that
 * question to the timeline and calls OnTutorialNextClicked on the current state to have it taken
 * up. Opening, settling and running frames are inherited from TableTest.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Players;
using Movra.Game.View;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.Players;
using Movra.Logic.Tutorial;

namespace Movra.Tests;

/// <summary>Real buttons and keys, with nothing else to play with.</summary>
public class WithoutMouseTests : TableTest
{
    /// <summary>
    /// The same object is handed to Devices.Input, so a change to its keys, gamepads or pointer
    /// position is what the game reads in its next frame.
    /// </summary>
    readonly FakeInput _player = new();

    /// <summary>
    /// xUnit creates the class anew for each test case, so a case starts with a fresh input that
    /// has no keys held and no gamepad connected by an earlier one.
    /// </summary>
    public WithoutMouseTests()
    {
        // The width of 1280 is also the right-hand limit in the test of the card at the end of the
        // line; change both together.
        Devices.Graphics = new NoGraphics(1280, 720);
        Devices.Input = _player;
    }

    /// <summary>
    /// Holds the input for one frame and then runs two frames without it, so that two presses of
    /// the same key in a row arrive as two presses and not as one long hold. Just one of key and
    /// button is used, depending on isGamepad, which is why callers with a fixed device pass
    /// default for the other.
    /// </summary>
    void Press(bool isGamepad, Key key, GamepadButton button)
    {
        // The button's enum value is a bit position, so a button with the value 3 becomes the mask
        // 8.
        if (isGamepad)
            Hold(1u << (int)button);
        else
            _player.Keys.Add(key);
        Frames(1, FrameLength);
        // Letting go on a gamepad means a state with an empty mask. The pad itself stays
        // connected, so the release does not look like unplugging it.
        if (isGamepad)
            Hold(0);
        _player.Keys.Clear();
        Frames(2, FrameLength);
    }

    /// <summary>
    /// Replaces the pad's state instead of adding to the list; without the Clear, each press would
    /// leave one more gamepad connected.
    /// </summary>
    void Hold(uint buttons)
    {
        _player.Gamepads.Clear();
        _player.Gamepads.Add(new GamepadState(0, "pad", default, default, 0, 0, buttons));
    }

    /// <summary>
    /// What this does depends on the focus: on a die it picks the die up, on a target it uses the
    /// marked die there, and in a popup it gives the focused answer.
    /// </summary>
    void Select(bool isGamepad) => Press(isGamepad, Key.Enter, GamepadButton.South);
    void Next(bool isGamepad) => Press(isGamepad, Key.F, GamepadButton.West);

    /// <summary>
    /// The creature starts with 9 health and loses the value of the die: a 4 must leave 5. The
    /// second half checks that asking to go on with dice left brings up a popup, and that its
    /// focused answer leads back to the watch.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_watch_is_fought(bool isGamepad)
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        // The first press only says what is played with.
        Press(isGamepad, Key.X, GamepadButton.LeftStick);
        // Kept before the attack, so that the health of this very card can be read afterwards even
        // if it has left the line.
        var first = (CreatureCard)Game.CreatureLineHolder.Cards[0]!;
        Select(isGamepad);
        // The first Select must mark exactly one die. It is kept because its value decides the
        // expected damage below; the second Select then spends it on the creature.
        var dice = Assert.Single(MarkedDices);
        Select(isGamepad);
        Settle();
        // Health does not fall below zero, so a die worth more than 9 would be expected to leave
        // 0.
        Assert.Equal(Math.Max(0, 9 - dice.Value), first.CurrentHealth);
        Assert.Empty(Refusals);

        Next(isGamepad);
        Frames(10, FrameLength);
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
        // This press may only answer the popup. If it also reached the board behind, a die would
        // be marked and the last assertion would fail.
        Select(isGamepad);
        Frames(10, FrameLength);
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible());
        Assert.IsType<WatchActionGCS>(State);
        Assert.Empty(MarkedDices);
    }

    /// <summary>
    /// Goes from choosing who rests to placing a die, with Select to choose and Next to confirm.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Somebody_is_sent_to_rest_and_a_die_to_work(bool isGamepad)
    {
        Open(TestGame.Start().PlayTo<SelectAdventurerToRestEAD>());
        Press(isGamepad, Key.X, GamepadButton.LeftStick);
        Select(isGamepad);
        Assert.NotNull(Table.VisibleElementsData.SelectedAdventurer);
        Next(isGamepad);
        Settle();
        Assert.Single(Game.RestingAdventurers);
        // The number of confirmations before the camp is not fixed, so Next is repeated until the
        // camp state is there. The limit of three keeps a stuck game from looping forever; the
        // assertions after the loop then fail.
        for (var press = 0; press < 3 && State is not CampActionGCS; press++)
        {
            Next(isGamepad);
            Settle();
        }
        Select(isGamepad);
        Assert.Single(MarkedDices);
        Select(isGamepad);
        Settle();
        // The die that was put to work no longer counts as active, which leaves two.
        Assert.Equal(2, Game.RestingAdventurers[0].ActiveDices.Count);
    }

    /// <summary>
    /// Follows the focus from the dice of one adventurer to those of another and on to the ability
    /// cards, then hands control back to the mouse.
    /// </summary>
    [Fact]
    public void Keys_show_where_they_stand_and_what_belongs_to_it()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        // The selected adventurer is read before any key is pressed, so that the later comparison
        // is with the one chosen at the start.
        var (party, chosen) = (Views.AdventurersView, Table.VisibleElementsData.SelectedAdventurer!);
        Press(isGamepad: false, Key.X, default);
        // Assert.Single fails on no visible frame as well as on two, so it also catches a frame
        // left behind at an earlier place.
        Assert.Single(Scenes.FindAll<CardFocusFrame>(), frame => frame.Frame.ActiveInHierarchy);

        Press(isGamepad: false, Key.Down, default);
        // The focused die names its owner by id; that is how the test learns whose cards should
        // now be shown, although nobody new has been selected.
        var other = Game.AdventurerManager.GetAdventurerById(party.GetDiceWithFocus()!.Id.AdventurerId)!;
        Assert.NotEqual(chosen, other);
        party.RefreshImmediately();
        Assert.True(AreShown(other));

        Press(isGamepad: false, Key.E, default);
        Assert.Equal(other.EquippedAbilityCards[0].Id, party.GetAbilityCardWithFocus());
        Assert.NotNull(party.Owner.GetInChildren<AbilityDetailsNote>());

        // D1 leads away to the graveyard and D2 back to the party, where a die must have the focus
        // again.
        Press(isGamepad: false, Key.D1, default);
        Press(isGamepad: false, Key.D2, default);
        Assert.NotNull(party.GetDiceWithFocus());
        Press(isGamepad: false, Key.Down, default);
        // Moving the pointer, here by 40 both across and up, counts as playing with the mouse. The
        // focus then no longer decides whose cards are shown, and those of the selected adventurer
        // must be visible again.
        _player.PointerPosition += new Vector2(40);
        Frames(2, FrameLength);
        Assert.True(AreShown(Table.VisibleElementsData.SelectedAdventurer!));

        // Judges by the first equipped card alone. A missing view throws here, so that case fails
        // the test instead of counting as hidden.
        bool AreShown(Adventurer adventurer) => party.GetAbilityDiceView(adventurer.EquippedAbilityCards[0].Id)!.Owner.ActiveInHierarchy;
    }

    /// <summary>
    /// The same button is read twice: with no die picked up it must offer to exhaust the card, and
    /// with one picked up to use it.
    /// </summary>
    [Fact]
    public void A_card_is_exhausted_only_when_no_die_in_the_hand_pays_for_it()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.X, default);
        Press(isGamepad: false, Key.E, default);
        Assert.Equal(Texts.Game.Exhaust.ToString(), Offer());

        // Q goes back from the cards to the dice, Select picks one up, and Down moves on to the
        // cards with that die in the hand.
        Press(isGamepad: false, Key.Q, default);
        Select(isGamepad: false);
        Press(isGamepad: false, Key.Down, default);
        Assert.Equal(Texts.Game.Use.ToString(), Offer());

        // Of the first card that helps against this line.
        string Offer()
        {
            // The owner of the note is fetched once and then searched again after each press, so
            // the test relies on one note object being kept while the focus moves from card to
            // card.
            var note = Views.AdventurersView.Owner.GetInChildren<AbilityDetailsNote>()!.Owner;
            // A card that cannot help here has no button, so the focus goes right, at most twice,
            // until one appears. This moves the focus for the caller too. If no button turns up,
            // the read below throws.
            for (var press = 0; press < 2 && note.GetInChildren<Button>() == null; press++)
                Press(isGamepad: false, Key.Right, default);
            return note.GetInChildren<Button>()!.Owner.GetInChildren<Label>()!.Text;
        }
    }

    /// <summary>
    /// The ward works without a die, so selecting it with a die in the hand must still trigger it.
    /// The proof is that another card, or none, is first in the line afterwards.
    /// </summary>
    [Fact]
    public void What_needs_no_die_is_used_although_one_is_in_the_hand()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue);
        var (cleric, ward) = (game.Get(TestGame.Cleric), game.AbilityCardsManager.GetCardByType(AbilityCardType.Cleric_05_ProtectiveWard)!);
        // The ward takes the place of the cleric's first card before the scene is opened, so the
        // views are built with it already equipped.
        cleric.Equip(ward, cleric.EquippedAbilityCards[0]);
        Open(game);
        Settle();
        Press(isGamepad: false, Key.X, default);
        Press(isGamepad: false, Key.Down, default);
        Select(isGamepad: false);
        var first = Game.CreatureLineHolder.Cards[0];
        Press(isGamepad: false, Key.Down, default);
        Assert.Equal(ward.Id, Views.AdventurersView.GetAbilityCardWithFocus());
        Select(isGamepad: false);
        Settle();
        Assert.NotEqual(first, Game.CreatureLineHolder.Cards[0]);
    }

    /// <summary>
    /// Eight creatures are in the line. With a die picked up the focus starts at index 0, and seven
    /// presses to the right bring it to index 7, the last.
    /// </summary>
    [Fact]
    public void A_card_at_the_end_of_the_line_is_seen_whole_while_it_has_the_focus()
    {
        Open(TestGame.Start([], firewood: 12, creaturesInLine: 8).ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.X, default);
        Select(isGamepad: false);
        for (var press = 0; press < 7; press++)
            Press(isGamepad: false, Key.Right, default);
        // The line needs time to move the focused card into view; measuring at once could catch it
        // halfway.
        Frames(60, FrameLength);
        var last = Views.CreatureCardViewsManager.CardViews.First(view => view.Card.Card == Views.CreatureCardsLineView.GetCreatureCardWithFocus());
        Assert.Equal(Game.CreatureLineHolder.Cards[^1], last.Card.Card);
        // Side 0 is the left edge of the card and side 1 the right one, both taken at half height.
        // Both must lie between 0 and 1280 on the screen, so a card that is partly cut off fails.
        Assert.All([0f, 1f], side => Assert.InRange(Camera.Main!.WorldToScreen(last.Card.Rect.ToWorld(side, 0.5f)).X, 0, 1280));
    }

    /// <summary>
    /// Checks the first two dice of the resting adventurer in order, then that the focus can get
    /// from there to the adventurer's special action.
    /// </summary>
    [Fact]
    public void The_focus_reaches_every_die_and_the_own_work_of_who_rests()
    {
        Open(TestGame.Start().PlayTo<SelectAdventurerToRestEAD>());
        PlayTo<VirtualCampPhaseEAD>();
        Press(isGamepad: false, Key.X, default);
        var dices = Game.RestingAdventurers[0].ActiveDices;
        Assert.Equal(dices[0], Views.AdventurersView.GetDiceWithFocus());
        Press(isGamepad: false, Key.Right, default);
        Assert.Equal(dices[1], Views.AdventurersView.GetDiceWithFocus());
        Select(isGamepad: false);
        for (var press = 0; press < 3; press++)
            Press(isGamepad: false, Key.Left, default);
        Assert.True(Views.AdventurersView.HasSpecialActionFocus);
    }

    /// <summary>
    /// The second card is the exhausted one, so a focus that simply began at the first card would
    /// fail. It is exhausted before the rest is chosen, because that choice brings up the question
    /// of what to heal.
    /// </summary>
    [Fact]
    public void The_focus_begins_at_a_card_that_can_be_healed()
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        var exhausted = game.Get(TestGame.Warrior).EquippedAbilityCards[1];
        exhausted.IsExhausted = true;
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Warrior));
        Open(game);
        Press(isGamepad: false, Key.X, default);
        Assert.Equal(exhausted.Id, Views.AdventurersView.GetAbilityDetailsViewWithFocus());
    }

    /// <summary>
    /// Backstab asks for a creature that is still face down, so the focus has to pass over the
    /// first in the line, which is face up.
    /// </summary>
    [Fact]
    public void The_focus_begins_at_a_creature_that_can_be_chosen()
    {
        var game = TestGame.Start().ToWatch(TestGame.Warrior);
        // Single throws unless the rogue has exactly one such card equipped, which guards the
        // set-up.
        var backstab = game.Get(TestGame.Rogue).EquippedAbilityCards.Single(card => card.Type == AbilityCardType.Rogue_03_Backstab);
        backstab.IsExhausted = false;
        game.Do(new TriggerAbilityCardWithoutDicePAD(TestGame.Player, backstab.Id));
        // A check of the set-up: were the first creature hidden too, the final assertion would
        // hold even for a focus that always begins at the first card.
        Assert.True(game.CreatureLineHolder.Cards[0]!.IsRevealed);
        Open(game);
        Settle();
        Press(isGamepad: false, Key.X, default);
        Assert.False(Views.CreatureCardsLineView.GetCreatureCardWithFocus()!.IsRevealed);
    }

    /// <summary>
    /// Runs the same walk to the map and back for four kinds of choice, and expects the very same
    /// component to have the focus afterwards.
    /// </summary>
    [Theory]
    [InlineData(typeof(PerformBackstabAbilityEAD))]
    [InlineData(typeof(SelectCreatureCardEAD))]
    [InlineData(typeof(SelectCreatureCardFromGraveyardEAD))]
    [InlineData(typeof(SelectDurodadodiToSummonEAD))]
    public void The_focus_is_at_the_choice_again_after_a_look_at_the_map(Type choice)
    {
        var game = TestGame.Start().ToWatch(TestGame.Cleric);
        var card = game.AbilityCardsManager.GetCardByType(AbilityCardType.Rogue_03_Backstab)!.Id;
        // Puts one creature into the graveyard, since the choice from the graveyard would
        // otherwise have nothing to offer.
        game.CreatureCardsManager.MoveCardToPile(
            PileType.Remaining, PileType.Graveyard, game.CreaturesDeck.AllCards.OfType<CreatureCard>().Last(), PileSide.Bottom);
        Open(game);
        Settle();
        Press(isGamepad: false, Key.X, default);
        // A Type cannot be matched as a constant, so the switch compares names. The last arm takes
        // whatever is left: a new InlineData type without an arm of its own would silently test
        // SelectDurodadodiToSummonEAD.
        Game.Timeline.AddEAD(choice.Name switch
        {
            nameof(PerformBackstabAbilityEAD) => new PerformBackstabAbilityEAD(TestGame.Player, card),
            nameof(SelectCreatureCardEAD) => new SelectCreatureCardEAD(TestGame.Player, card),
            nameof(SelectCreatureCardFromGraveyardEAD) => new SelectCreatureCardFromGraveyardEAD(TestGame.Player, card, TagType.All),
            _ => new SelectDurodadodiToSummonEAD(TestGame.Player, 0, false, false, false),
        });
        State.OnTutorialNextClicked();
        Frames(10, FrameLength);
        var first = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        var focus = Assert.Single(Scenes.FindAll<CardFocusFrame>(), frame => frame.Frame.ActiveInHierarchy).Frame;
        // Face down, nothing else tells it from the others that can be chosen.
        if (first!.Owner.Get<AdversityCardView>() is { } chosen)
            Assert.NotEqual(chosen.ActiveOutline.Get<Image>()!.Sprite, focus.Get<Image>()!.Sprite);

        // Down and Left are pressed while the map is shown, so that the focus has a chance to
        // wander off before Backspace leads back.
        Press(isGamepad: false, Key.H, default);
        Press(isGamepad: false, Key.Down, default);
        Press(isGamepad: false, Key.Left, default);
        Press(isGamepad: false, Key.Backspace, default);
        // Compared by reference: an equal card shown by another component would not do.
        Assert.Same(first, RewiredMovraInputManager.Instance.CurrentSelectedComponent);
    }

    /// <summary>
    /// With a die picked up, the place that gets the focus must be one that is active for it. The
    /// second round repeats this after the first die has been placed and the camp has changed.
    /// </summary>
    [Fact]
    public void The_focus_begins_at_a_place_where_the_die_can_work()
    {
        Open(TestGame.Start().PlayTo<SelectAdventurerToRestEAD>());
        PlayTo<VirtualCampPhaseEAD>();
        Press(isGamepad: false, Key.X, default);
        for (var die = 0; die < 2; die++)
        {
            Select(isGamepad: false);
            var place = Views.CampView.GetCampPlaceWithFocus(out var index);
            Assert.True(State.IsCampPlaceActive(place, index), $"{place} {index}");
            // The die is put to work somewhere other than where the focus began, so the next round
            // starts from a different camp.
            Press(isGamepad: false, Key.Down, default);
            Press(isGamepad: false, Key.Right, default);
            Select(isGamepad: false);
            Settle();
        }
    }

    /// <summary>
    /// Done by gamepad from start to end: two dice are placed and then Next wakes the runes,
    /// without a refusal on the way.
    /// </summary>
    [Fact]
    public void The_runes_are_woken_by_pressing_what_has_the_focus()
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Rogue));
        game.PlayTo<VirtualCampPhaseEAD>();
        // All of the rogue's dice are set to 6 before the scene opens, so the outcome does not
        // hang on a roll.
        foreach (var dice in game.Get(TestGame.Rogue).Dices)
            dice.Show(6);
        Open(game);
        Press(isGamepad: true, default, GamepadButton.LeftStick);
        Press(isGamepad: true, default, GamepadButton.Left);
        Settle();
        for (var die = 0; die < 2; die++)
        {
            // The first Select picks up a die and the second puts it down at the place that then
            // has the focus.
            Select(isGamepad: true);
            Select(isGamepad: true);
            Settle();
        }
        Next(isGamepad: true);
        Settle();
        Assert.True(Game.CampManager.WereRunesActivated);
        Assert.Empty(Refusals);
    }

    /// <summary>
    /// The camp action is carried out before the scene is opened, so the window of cards is already
    /// being asked for when the player first presses a key.
    /// </summary>
    [Theory]
    [InlineData(CampPlaceType.ScoutAhead)]
    [InlineData(CampPlaceType.CheckMap)]
    public void Keys_show_where_they_stand_among_the_cards_of_a_window(CampPlaceType place)
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Rogue));
        game.PlayTo<VirtualCampPhaseEAD>();
        // The first die is turned to 6 and put into slot 0 of the place, which gives the action
        // that opens the window.
        game.Do(game.CampManager.GetCampPlace(place)!.GetPAD(TestGame.Player, [new(game.Get(TestGame.Rogue).Dices[0].Show(6), 0)])!);
        Open(game);
        Frames(4, FrameLength); // nothing counts before the player has seen the board
        Press(isGamepad: false, Key.X, default);
        AssertFocusIsSeen();

        // The focus is elsewhere when the window is asked for while the player looks at the map.
        Press(isGamepad: false, Key.H, default);
        // Clearing the focus takes away what could be restored, so coming back has to find a place
        // in the window anew.
        RewiredMovraInputManager.Instance.SetCurrentSelected(null);
        Press(isGamepad: false, Key.Backspace, default);
        AssertFocusIsSeen();

        static void AssertFocusIsSeen() =>
            Assert.Single(Scenes.FindAll<CardFocusFrame>(), frame => frame.Frame.ActiveInHierarchy);
    }

    /// <summary>
    /// Select and Next must do nothing while the map is shown. The same Select marking a die after
    /// the return shows that the presses themselves work.
    /// </summary>
    [Fact]
    public void Nothing_is_chosen_while_the_player_looks_elsewhere()
    {
        Open(TestGame.Start().ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.X, default);
        Press(isGamepad: false, Key.H, default);
        Assert.False(Master.IsDefaultArea);
        Select(isGamepad: false);
        Next(isGamepad: false);
        Assert.Empty(MarkedDices);
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible());

        Press(isGamepad: false, Key.Backspace, default);
        Select(isGamepad: false);
        Assert.Single(MarkedDices);
    }

    /// <summary>
    /// While the party is shown, Select opens the cards of the focused adventurer instead of
    /// marking a die, which the empty MarkedDices confirms.
    /// </summary>
    [Fact]
    public void Keys_open_everybodys_cards_while_the_party_is_shown()
    {
        Open(TestGame.Start().ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.X, default);
        Master.SetNewPosition(WorldPositionType.HeroesView);
        Frames(10, FrameLength);
        // The test relies on the focus starting at the first adventurer and on Down following the
        // order of Game.Adventurers; otherwise the wrong cards would be looked up.
        foreach (var adventurer in Game.Adventurers)
        {
            Select(isGamepad: false);
            Frames(10, FrameLength);
            var cards = Views.AdventurersView.GetAdventurerView(adventurer.Id)!.EquippedSelectableComponentUIs;
            Assert.Contains(cards, card => card.Owner.ActiveInHierarchy);
            Press(isGamepad: false, Key.Down, default);
        }
        Assert.Empty(MarkedDices);
        Press(isGamepad: false, Key.Backspace, default);
        Assert.NotNull(Views.AdventurersView.GetDiceWithFocus());
    }

    [Fact]
    public void Whoever_only_looks_walks_from_grave_to_grave_and_back_into_the_game()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue);
        // ToList finishes the query before the first card is moved, so moving cards cannot disturb
        // the enumeration.
        foreach (var card in game.CreaturesDeck.AllCards.OfType<CreatureCard>().TakeLast(3).ToList())
            game.CreatureCardsManager.MoveCardToPile(PileType.Remaining, PileType.Graveyard, card, PileSide.Bottom);
        Open(game);
        Settle();
        Press(isGamepad: false, Key.X, default);
        var before = Views.AdventurersView.GetDiceWithFocus();
        Press(isGamepad: false, Key.D1, default);
        Frames(10, FrameLength);
        var newest = Views.GraveyardView.GetCreatureCardWithFocus();
        Press(isGamepad: false, Key.Right, default);
        // The pattern also demands that a card has the focus after the press, so losing the focus
        // does not pass as having moved.
        Assert.True(newest != null && Views.GraveyardView.GetCreatureCardWithFocus() is { } other && other != newest);
        Assert.Single(Scenes.FindAll<CardFocusFrame>(), frame => frame.Frame.ActiveInHierarchy);

        // Goes on from the graveyard to the party without returning first; a single Backspace must
        // still lead to the die that had the focus before both looks.
        Master.SetNewPosition(WorldPositionType.HeroesView);
        Press(isGamepad: false, Key.Backspace, default);
        Assert.Same(before, Views.AdventurersView.GetDiceWithFocus());
    }

    /// <summary>One press gives the die away.</summary>
    [Fact]
    public void After_a_look_at_the_graveyard_the_thief_still_gets_the_die_that_was_meant()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue);
        game.CreatureCardsManager.MoveCardToPile(
            PileType.Remaining, PileType.Graveyard, game.CreaturesDeck.AllCards.OfType<CreatureCard>().First(), PileSide.Bottom);
        Open(game);
        Settle();
        Press(isGamepad: false, Key.X, default);
        Game.Timeline.AddEAD(new SelectDiceToStealEAD(TestGame.Player, Game.CreatureLineHolder.Cards[0]!.Id, minDiceValue: 0));
        State.OnTutorialNextClicked();
        Frames(10, FrameLength);
        // Moves off the die where the focus began. If the return merely started afresh, it would
        // land on the first die and the test would notice.
        Press(isGamepad: false, Key.Right, default);
        var meant = Views.AdventurersView.GetDiceWithFocus();
        Press(isGamepad: false, Key.D1, default);
        Frames(10, FrameLength);
        Press(isGamepad: false, Key.Backspace, default);
        Assert.Same(meant, Views.AdventurersView.GetDiceWithFocus());
    }

    /// <summary>
    /// The button follows the device: seen with the mouse, hidden once a key is pressed, and seen
    /// again when the pointer moves.
    /// </summary>
    [Fact]
    public void Only_with_the_mouse_is_there_a_choice_to_confirm_when_a_die_is_stolen()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        Game.Timeline.AddEAD(new SelectDiceToStealEAD(TestGame.Player, Game.CreatureLineHolder.Cards[0]!.Id, minDiceValue: 0));
        State.OnTutorialNextClicked();
        Frames(10, FrameLength);
        Assert.True(IsStepButtonSeen());
        Press(isGamepad: false, Key.X, default);
        Assert.False(IsStepButtonSeen());
        Press(isGamepad: false, Key.D1, default);
        Frames(10, FrameLength);
        Assert.True(IsStepButtonSeen()); // it leads back
        Press(isGamepad: false, Key.Backspace, default);
        Assert.False(IsStepButtonSeen());
        _player.PointerPosition += new Vector2(30);
        Frames(2, FrameLength);
        Assert.True(IsStepButtonSeen());

        // The search includes inactive objects, so a hidden button is found and reported as not
        // seen, instead of coming back as null and throwing.
        bool IsStepButtonSeen() => Views.ConfirmEndPhaseView.Owner.GetInChildren<Button>(inactive: true)!.Owner.ActiveInHierarchy;
    }

    /// <summary>
    /// Covers both a die that merely has the focus and one already picked up. Right is pressed
    /// first so that the die differs from the one where the focus starts.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_looks_around_with_a_die_in_mind_finds_it_again(bool isPickedUp)
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.X, default);
        Press(isGamepad: false, Key.Right, default);
        var meant = Views.AdventurersView.GetDiceWithFocus();
        if (isPickedUp)
            Select(isGamepad: false);
        Press(isGamepad: false, Key.D1, default);
        Frames(10, FrameLength);
        Press(isGamepad: false, Key.Backspace, default);
        Assert.Same(meant, Views.AdventurersView.GetDiceWithFocus());
    }

    /// <summary>
    /// The first E goes to the cards of the current adventurer and the second to those of another.
    /// Q must then lead to the dice of the card's owner, not to where the walk began.
    /// </summary>
    [Fact]
    public void From_the_ability_cards_of_another_the_way_back_leads_to_their_dice()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.X, default);
        Press(isGamepad: false, Key.Right, default);
        Press(isGamepad: false, Key.E, default);
        Press(isGamepad: false, Key.E, default);
        var owner = Views.AdventurersView.GetAbilityCardWithFocus().AdventurerId;
        Press(isGamepad: false, Key.Q, default);
        Assert.Equal(owner, Views.AdventurersView.GetDiceWithFocus()?.Id.AdventurerId);
    }

    /// <summary>
    /// D3 leads from the camp to those on watch and Down to the second of them, index 1. One
    /// Backspace then returns to the resting adventurer's die.
    /// </summary>
    [Fact]
    public void From_the_camp_keys_reach_the_ability_cards_of_those_on_watch()
    {
        Open(TestGame.Start().PlayTo<SelectAdventurerToRestEAD>());
        PlayTo<VirtualCampPhaseEAD>();
        Press(isGamepad: false, Key.X, default);
        var before = Views.AdventurersView.GetDiceWithFocus();
        Press(isGamepad: false, Key.D3, default);
        Press(isGamepad: false, Key.Down, default);
        var owner = Game.NotRestingAdventurers[1];
        Assert.Contains(Views.AdventurersView.GetDiceWithFocus(), owner.Dices);
        Press(isGamepad: false, Key.E, default);
        Assert.Equal(owner.EquippedAbilityCards[0].Id, Views.AdventurersView.GetAbilityCardWithFocus());
        Press(isGamepad: false, Key.Backspace, default);
        Assert.Same(before, Views.AdventurersView.GetDiceWithFocus());
    }

    /// <summary>
    /// The attack is taken while the map is shown, so the question which card to exhaust comes up
    /// out of sight.
    /// </summary>
    [Fact]
    public void What_is_asked_meanwhile_has_the_focus_when_the_player_comes_back()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.X, default);
        Press(isGamepad: false, Key.H, default);
        Table.PerformAction(new TakeAttackFromCreaturePAD(TestGame.Player), canSendMoveInfo: false);
        Table.CurrentState<WatchActionGCS>()!.OnTutorialNextClicked();
        Settle();
        Assert.IsType<SelectAbilityCardToExhaustGCS>(State);
        Press(isGamepad: false, Key.Backspace, default);
        // That this marks a card shows that the focus went to the new question and not back to the
        // die it was on before.
        Select(isGamepad: false);
        Assert.Single(MarkedCards);
    }

    /// <summary>
    /// The attack is taken before opening, so the board starts with the choice of a card. Right
    /// moves off the first one, so a focus that began anew would be noticed.
    /// </summary>
    [Fact]
    public void After_a_look_around_the_focus_is_at_the_same_card()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue);
        game.Do(new TakeAttackFromCreaturePAD(TestGame.Player));
        Open(game);
        Settle();
        Press(isGamepad: false, Key.X, default);
        Press(isGamepad: false, Key.Right, default);
        var before = Views.AdventurersView.GetAbilityDetailsViewWithFocus();
        Master.IsShowWorldModeOn = true;
        Frames(10, FrameLength);
        Press(isGamepad: false, Key.Backspace, default);
        Assert.Equal(before, Views.AdventurersView.GetAbilityDetailsViewWithFocus());
    }

    /// <summary>
    /// Leaves a window after moving the focus and selecting something, and expects both the focus
    /// and the selection to be unchanged on return.
    /// </summary>
    [Theory]
    [InlineData(typeof(SelectCardsForScoutEAD))]
    [InlineData(typeof(ElvenScoutEAD))]
    [InlineData(typeof(SelectDurodadodiToSummonEAD))]
    public void After_a_look_around_a_window_of_cards_is_as_it_was_left(Type choice)
    {
        var game = TestGame.Start().ToWatch(TestGame.Cleric);
        // Copies the ids of the first three cards in the remaining pile; they are what the two
        // scouting choices show.
        var deck = game.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.Cards.Take(3).Select(card => card.Id).ToList();
        Open(game);
        Settle();
        Press(isGamepad: false, Key.X, default);
        Game.Timeline.AddEAD(choice.Name switch
        {
            nameof(SelectCardsForScoutEAD) => new SelectCardsForScoutEAD(TestGame.Player, new(deck)),
            nameof(ElvenScoutEAD) => new ElvenScoutEAD(TestGame.Player, deck),
            _ => new SelectDurodadodiToSummonEAD(TestGame.Player, 0, false, false, false),
        });
        State.OnTutorialNextClicked();
        Frames(10, FrameLength);
        Press(isGamepad: false, Key.Right, default);
        Select(isGamepad: false);
        var (focus, boss) = (RewiredMovraInputManager.Instance.CurrentSelectedComponent, Views.SelectDurodadodiView.SelectedCreatureCardId);
        // A creature is selected in that view for SelectDurodadodiToSummonEAD alone. For the
        // scouting choices the id stays NoId, so there the comparison below rests on the focus.
        Assert.Equal(choice == typeof(SelectDurodadodiToSummonEAD), boss != AdversityCardId.NoId);

        Master.IsShowWorldModeOn = true;
        Frames(10, FrameLength);
        Press(isGamepad: false, Key.Backspace, default);
        Frames(10, FrameLength);
        Assert.Equal((focus, boss),
            (RewiredMovraInputManager.Instance.CurrentSelectedComponent, Views.SelectDurodadodiView.SelectedCreatureCardId));
    }

    /// <summary>
    /// Compares the explanation beside a card seen near with the line of the hint, which must not
    /// overlap in height.
    /// </summary>
    [Fact]
    public void What_is_asked_in_the_graveyard_covers_nothing_of_a_card_seen_near()
    {
        var game = TestGame.Start().ToWatch(TestGame.Cleric);
        // Takes creatures with a reveal power, and more than one of them, because the focus moves
        // on to a neighbour below.
        foreach (var fallen in game.CreaturesDeck.AllCards.OfType<CreatureCard>().Where(card => card.HasRevealPower).Take(3).ToList())
            game.CreatureCardsManager.MoveCardToPile(PileType.Remaining, PileType.Graveyard, fallen, PileSide.Bottom);
        Open(game);
        Settle();
        Press(isGamepad: false, Key.X, default);
        Game.Timeline.AddEAD(new SelectCreatureCardFromGraveyardEAD(
            TestGame.Player, game.AbilityCardsManager.GetCardByType(AbilityCardType.Rogue_03_Backstab)!.Id, TagType.All));
        State.OnTutorialNextClicked();
        Frames(20, FrameLength);
        Press(isGamepad: false, Key.Right, default);
        Frames(5, FrameLength);
        // Both objects are looked up by name, so renaming them in the view breaks this test.
        var note = Scenes.FindAll<NearCardView>()[0].Card.Place.Owner.Find("What its signs mean")!;
        var line = Scenes.FindAll<HintView>()[0].Owner.Find("View/Room/Line")!;
        // Both have to be visible, since comparing the positions of hidden objects would prove
        // nothing.
        Assert.True(note.ActiveInHierarchy && line.ActiveInHierarchy);
        // Height 0 is the lower edge and 1 the upper one. With the note's lower edge at 300 and
        // the line's upper edge at 280 the test passes; touching is allowed.
        Assert.True(HeightOf(note.Rect, 0) >= HeightOf(line.Rect, 1));

        static float HeightOf(RectTransform thing, float height) => Camera.Main!.WorldToScreen(thing.ToWorld(0.5f, height)).Y;
    }

    /// <summary>Who only looks at the party stands where this is answered, too.</summary>
    [Fact]
    public void Who_rests_can_be_said_after_a_look_at_the_map_while_the_dice_rolled()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.X, default);
        Press(isGamepad: false, Key.H, default);
        // The question is added after the player has gone to the map, so the return has to lead to
        // it and not to the die that had the focus.
        Game.Timeline.AddEAD(new SelectAdventurerToRestEAD(TestGame.Player));
        State.OnTutorialNextClicked();
        Frames(10, FrameLength);
        Press(isGamepad: false, Key.Backspace, default);
        Assert.True(Views.AdventurersView.HasEntryFocus);
    }

    /// <summary>
    /// A question that comes up behind the settings must neither take the focus from them nor be
    /// forgotten when they close.
    /// </summary>
    [Fact]
    public void What_is_asked_behind_the_settings_has_the_focus_after_them()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        Settle();
        Press(isGamepad: false, Key.Escape, default);
        // The window is not open yet, so it is found only by searching inactive objects too.
        var settings = Scenes.FindAll<SettingsWindow>(inactive: true)[0].Owner;
        Scenes.FindAll<PauseMenuController>()[0].OnSettingsClicked();
        Frames(10, FrameLength);
        Game.Timeline.AddEAD(new SelectAdventurerToRestEAD(TestGame.Player));
        State.OnTutorialNextClicked();
        Frames(10, FrameLength);
        Assert.True(settings.Contains(RewiredMovraInputManager.Instance.CurrentSelectedComponent!.Owner));
        Press(isGamepad: false, Key.Escape, default);
        Assert.True(Views.AdventurersView.HasEntryFocus);
    }

    /// <summary>
    /// Plays to the point where the rogue's special action at the camp lets somebody on watch
    /// change a card, then chooses each of them in turn.
    /// </summary>
    [Fact]
    public void Whoever_is_to_change_a_card_can_be_anybody_on_watch()
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Rogue));
        game.PlayTo<VirtualCampPhaseEAD>();
        game.Do(new CampAdventurerSpecialActionPAD(TestGame.Player, TestGame.Rogue, game.Get(TestGame.Rogue).Dices[0].Id));
        Open(game.PlayTo<SelectAdventurerToEquipEAD>());
        Press(isGamepad: false, Key.X, default);
        List<Adventurer> chosen = [];
        for (var entry = 0; entry < 3; entry++)
        {
            Select(isGamepad: false);
            chosen.Add(Table.VisibleElementsData.SelectedAdventurer!);
            Press(isGamepad: false, Key.Down, default);
            Press(isGamepad: false, Key.Down, default);
        }
        // Compares the order as well: an adventurer who was skipped or chosen twice would fail the
        // test.
        Assert.Equal(Game.NotRestingAdventurers, chosen);
    }

    /// <summary>
    /// The presses that read through the dialogs must not choose an adventurer by the way; the
    /// first press after them must choose the warrior.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_reads_on_in_the_tutorial_has_chosen_nobody_yet(bool isGamepad)
    {
        TestSettings.TutorialChapter = TutorialChapterType.R2_Camp;
        GameplayScene.Open(TutorialChapters.Open(TutorialChapterType.R2_Camp, GameData.Tutorial));
        Sit();
        TestSettings.TutorialChapter = TutorialChapterType.NoTutorial;
        // Reaching the state is not enough, because a dialog with a next button may still lie over
        // it. The loop goes on until that is gone too, and gives up after 200 presses.
        for (var press = 0; press < 200 && (State is not TutorialSelectAdventurerGCS || Table.IsDialogWithNextButtonActive); press++)
        {
            Select(isGamepad);
            Settle();
        }
        Assert.IsType<TutorialSelectAdventurerGCS>(State);
        Assert.Null(Table.VisibleElementsData.SelectedAdventurer);
        Select(isGamepad);
        Assert.Equal(AdventurerId.WarriorId, Table.VisibleElementsData.SelectedAdventurer?.Id);
    }

    /// <summary>Without a die left there is nothing else to lead the focus to.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tamed_creature_is_given_up(bool hasDice)
    {
        // A party with the beast master is put together here, because the test needs two tamed
        // creatures and the sentry card.
        var party = new[] { AdventurerId.BeastMasterId, TestGame.Warrior, TestGame.Cleric, TestGame.Rogue };
        var game = TestGame.Start([TestGame.Creature(201, health: 9), TestGame.Creature(202, health: 9), TestGame.Creature(203, health: 9)],
            party: [.. party.Select(id => TestGame.Data.AdventurerDataSet.GetAdventurerDataById(id.Index)!)]).ToWatch(TestGame.Rogue);
        var master = game.Get(AdventurerId.BeastMasterId);
        var sentry = game.AbilityCardsManager.GetCardByType(AbilityCardType.BeastMaster_03_AnimalSentry)!;
        sentry.IsExhausted = false;
        foreach (var creature in game.CreaturesDeck.AllCards.OfType<CreatureCard>().Skip(20).Take(2))
            master.Tame(creature);
        // Marks the dice of all on watch as used, for the case in which there is no die that could
        // take the focus.
        if (!hasDice)
            game.NotRestingAdventurers.ForEach(adventurer => adventurer.MarkAllDicesAsUsed());
        game.Do(new TriggerAbilityCardWithoutDicePAD(TestGame.Player, sentry.Id));
        Open(game);
        Press(isGamepad: false, Key.X, default);
        Assert.Same(master.TamedCreatures[0], Views.AdventurersView.GetTamedCreatureWithFocus(out _));
        Press(isGamepad: false, Key.Left, default); // the second lies left of the first, and both left of the dice
        Assert.Same(master.TamedCreatures[1], Views.AdventurersView.GetTamedCreatureWithFocus(out _));
        Select(isGamepad: false);
        Settle();
        // Two were tamed and one was given up, so one is left.
        Assert.Single(Game.Get(AdventurerId.BeastMasterId).TamedCreatures);
    }

    /// <summary>While an answer is still being shown, the game knows already what it will ask next.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_looks_around_while_things_still_move_gets_on(bool isGamepad)
    {
        // Counted in passes of the loop without a new finished action, not in seconds.
        const int longestWait = 600;
        Open();
        var hand = new FocusHand(Views, _player, isGamepad);
        var player = new BoardPlayer(Table, new SensiblePlayer(), hand);
        var menu = Scenes.FindAll<PauseMenuController>()[0];
        // The fixed seed repeats the same draws in every run. For a look around, both a key and a
        // button are drawn whichever device is in use, so the device does not shift the sequence.
        var random = new Random(2);
        // The number of finished actions is stored after each pass, so the next pass can tell
        // whether anything has happened since.
        for (var (done, waited) = (0, 0); !player.IsOver; done = Game.Timeline.DoneActions.Count)
        {
            // The order matters: first come back from wherever the last press led, then answer
            // what is asked, and only otherwise wander off. When the hand is free, a pass opens
            // the menu with a chance of 1 in 10; failing that, it looks around with 1 in 5, which
            // is 18 in 100 overall.
            if (!hand.IsBusy && (menu.IsVisible || !Master.IsDefaultArea))
                Press(isGamepad, Key.Backspace, GamepadButton.East);
            else if (player.IsAsked)
                player.Act();
            else if (!hand.IsBusy && random.Next(10) == 0)
                Press(isGamepad, Key.Escape, GamepadButton.Start);
            else if (!hand.IsBusy && random.Next(5) == 0)
                Press(isGamepad, Key.D1 + random.Next(4), GamepadButton.Up + random.Next(4));
            Frames(1, FrameLength);
            // A single finished action sets the count back to zero, so a long game passes as long
            // as it keeps moving.
            waited = Game.Timeline.DoneActions.Count == done ? waited + 1 : 0;
            Assert.True(waited < longestWait && Errors.Count == 0,
                $"Nothing happens any more in round {Game.RoundNumber}: {State}, {Game.GetFirstExpected()}. {string.Join("; ", Errors)}");
        }
    }
}
