using Movra.Game;
using Movra.Game.View;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Tests;

public class ChoiceTests : TableTest
{
    bool IsConfirmDark => Views.ConfirmEndPhaseView.NeedToSelectSthBeforeConfirm;

    [Fact]
    public void The_dice_are_rolled_once_and_not_before_the_table_is_free()
    {
        Open(TestGame.Start().PlayTo<RollAllDicesEAD>());
        Table.AnimationsController.IsAnimating = true;
        Views.RollDicesView.Tell("EventClicked");
        Assert.True(Views.RollDicesView.Owner.ActiveSelf);
        Table.AnimationsController.IsAnimating = false;

        Views.RollDicesView.Tell("EventClicked");
        Confirm();
        Assert.False(Views.RollDicesView.Owner.ActiveSelf);
        Assert.Single(Game.Timeline.DoneActions, done => done.PAD is RollAllDicesPAD);
        FramesUntil(() => State is SelectAdventurerGCS);
    }

    [Fact]
    public void Who_has_rested_twice_can_be_looked_at_but_not_sent_to_rest()
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        game.Get(TestGame.Warrior).SendToRest();
        game.Get(TestGame.Warrior).SendToRest();
        Open(game);
        Assert.Equal([TestGame.Cleric, TestGame.Ranger, TestGame.Rogue],
            Game.Adventurers.Where(Master.IsAdventurerActive).Select(adventurer => adventurer.Id));
        Confirm();
        Click(Game.Get(TestGame.Warrior));
        Assert.Same(Game.Get(TestGame.Warrior), Table.VisibleElementsData.SelectedAdventurer);
        Assert.True(IsConfirmDark);
        Confirm();
        Assert.Equal([ActionStatus.AdventurerNotSelected, ActionStatus.RestCountReached, ActionStatus.RestCountReached], Refusals);
        Confirm();
        Assert.Equal(ActionStatus.AdventurerNotSelected, Refusals[^1]);

        Click(Game.Get(TestGame.Cleric).Dices[0]); // it stands for its owner
        Assert.False(IsConfirmDark);
        Confirm();
        Assert.True(Game.Get(TestGame.Cleric).IsResting);
    }

    [Fact]
    public void Directions_reach_everybody_in_the_party()
    {
        Open(TestGame.Start().PlayTo<SelectAdventurerToRestEAD>());
        List<Adventurer?> chosen = [];
        for (var press = 0; press < 5; press++)
        {
            if (press == 0)
                State.OnNavigationUp();
            else
                State.OnNavigationDown();
            chosen.Add(Table.VisibleElementsData.SelectedAdventurer);
        }
        Assert.Equal([.. Game.Adventurers, Game.Adventurers[^1]], chosen);
    }

    /// <summary>Each row presses cards of the watch by their number, and tells which stay chosen.</summary>
    [Theory]
    [InlineData(1, new[] { 0, 1 }, new[] { 1 })]
    [InlineData(1, new[] { 0, 0 }, new int[0])]
    [InlineData(2, new[] { 0, 1, 2 }, new[] { 0, 2 })]
    [InlineData(2, new[] { 0, 1, 0 }, new[] { 1 })]
    public void Ability_cards_are_chosen_for_a_strike(int attack, int[] presses, int[] chosen)
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9, attack), TestGame.Creature(202, health: 9)]).ToWatch(TestGame.Rogue);
        game.Do(new TakeAttackFromCreaturePAD(TestGame.Player));
        Open(game);
        var cards = Cards(exhausted: false, game.NotRestingAdventurers);
        foreach (var card in presses)
            Click(cards[card]);
        Assert.Equal(chosen.Select(card => cards[card]), MarkedCards);
        Assert.Equal(chosen.Length != attack, IsConfirmDark);

        Click(Cards(exhausted: true, game.NotRestingAdventurers)[0]);
        Assert.Equal([ActionStatus.CardAlreadyExhausted], Refusals);
    }

    [Fact]
    public void Whoever_strikes_is_seen_until_the_player_looks_at_the_board()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9, attack: 2), TestGame.Creature(202, health: 9)]).ToWatch(TestGame.Rogue);
        game.Do(new TakeAttackFromCreaturePAD(TestGame.Player));
        Open(game);
        Assert.Equal(((SelectAbilityCardToExhaustEAD)Game.GetFirstExpected()!).AdversityCardId, Striker()?.Card!.Id);
        Master.IsShowWorldModeOn = true;
        Frames(10, FrameLength);
        Assert.Null(Striker());

        AdversityCardView? Striker() => Scenes.FindAll<StrikingCardView>()[0].Owner.GetInChildren<AdversityCardView>();
    }

    [Fact]
    public void The_boss_that_a_backstab_calls_is_seen_while_its_summons_costs_a_card()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9), TestGame.Creature(202, health: 9), TestGame.Creature(-2, health: 0)])
            .ToWatch(TestGame.Cleric);
        var backstab = game.AbilityCardsManager.GetCardByType(AbilityCardType.Rogue_03_Backstab)!;
        backstab.IsExhausted = false;
        game.Do(new TriggerAbilityCardWithDicePAD(TestGame.Player, game.Get(TestGame.Rogue).ActiveDices[0].Id, backstab.Id));
        Open(game);
        Click(Game.CreatureLineHolder.Cards.OfType<SummonCard>().Single());
        Settle();
        Confirm();
        Assert.IsType<SelectAbilityCardToExhaustGCS>(State);
        Frames(20, FrameLength); // until it has come
        var boss = Game.CreatureLineHolder.Cards.OfType<CreatureCard>().Single(card => card.IsDurodadodi);
        Assert.True(Views.CreatureCardViewsManager.GetCardViewById(boss.Id)!.Body.ActiveInHierarchy);
    }

    [Fact]
    public void The_choice_of_a_boss_makes_room_for_its_arrival()
    {
        Open(TestGame.Start([TestGame.Creature(-2, health: 0)], location: LocationPowerType.AncientCrypt)
            .PlayTo<SelectDurodadodiToSummonEAD>());
        new TellingHand(Table, Views).ClickBoss(Game.Durodadodi.Cards[0].Id);
        Views.ConfirmEndPhaseView.Tell("EventEndPhaseClicked");
        Assert.True(Table.AnimationsController.IsAnimating);
        Assert.False(Views.SelectDurodadodiView.View.ActiveSelf);

        // Nothing is left to be confirmed.
        Frames(1, FrameLength);
        Assert.False(IsStepButtonLit);
    }

    [Fact]
    public void A_strike_never_asks_for_more_cards_than_the_watch_holds()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9, attack: 5)]).ToWatch(TestGame.Rogue);
        foreach (var card in Cards(exhausted: false, game.NotRestingAdventurers).Skip(2))
            card.IsExhausted = true;
        game.Do(new TakeAttackFromCreaturePAD(TestGame.Player));
        Open(game);
        Assert.Equal(2, MarkedCards.Count);
        Assert.False(IsConfirmDark);
        Confirm();
        Assert.IsType<GameOverGCS>(State);
    }

    [Fact]
    public void A_single_card_to_heal_is_exchanged_never_left_out()
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        var cards = game.Get(TestGame.Warrior).EquippedAbilityCards;
        cards[1].IsExhausted = true;
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Warrior));
        Open(game);
        Assert.True(IsConfirmDark);
        Click(cards[1]);
        Click(cards[2]);
        Click(cards[2]);
        Assert.Equal([cards[2]], MarkedCards);
        Click(cards[0]);
        Assert.Equal([ActionStatus.CardNotExhausted], Refusals);
        Confirm();
        Assert.False(cards[2].IsExhausted);
        Assert.IsType<CampActionGCS>(State);
    }

    [Fact]
    public void What_replaces_an_exhausted_card_is_seen_to_be_exhausted_instead()
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Warrior));
        game.PlayTo<VirtualCampPhaseEAD>();
        var warrior = game.Get(TestGame.Warrior);
        var (fresh, exhausted, other) = (warrior.EquippedAbilityCards[0], warrior.EquippedAbilityCards[1], warrior.NotEquippedAbilityCards[0]);
        (fresh.IsExhausted, exhausted.IsExhausted) = (false, true);
        game.Do(new CampEquipPAD(TestGame.Player, warrior.Dices[0].Id));
        Open(game);
        Assert.Equal((false, true, false), (HasSign(fresh), HasSign(exhausted), HasSign(other)));
        Click(exhausted);
        Frames(1, FrameLength);
        Assert.True(HasSign(other));
        Views.ConfirmEndPhaseView.Tell("EventEndPhaseClicked");
        Frames(3, FrameLength);
        Assert.True(Table.AnimationsController.IsAnimating);
        Assert.Equal((false, true), (HasSign(exhausted), HasSign(other)));

        bool HasSign(AbilityCard card) => Scenes.FindAll<AbilityCardDetailsView>().Single(view => view.AbilityCard == card)
            .Owner.GetAllInChildren<Image>().Any(image => image.Owner.ActiveSelf && image.Sprite == Sprites.Get("UI/Exhausted"));
    }

    [Fact]
    public void At_the_monolith_each_adventurer_swaps_one_pair()
    {
        var game = TestGame.Start(location: LocationPowerType.TheWhiteMonolith);
        Open(game.PlayTo<SwapExhaustedAbilityCardsEAD>());
        Assert.Equal(8, MarkedCards.Count);
        Confirm();
        Assert.IsType<SwapExhaustedAbilityCardsGCS>(State);

        Frames(15, 0.1f);
        Assert.False(IsConfirmDark);
        var cards = game.Get(TestGame.Warrior).EquippedAbilityCards;
        Click(cards[0]);
        Click(cards[1]);
        Assert.Equal([cards[2], cards[1]], MarkedCards.Where(card => card.Id.AdventurerId == TestGame.Warrior));
        Confirm();
        Assert.Equal([false, true, false], cards.Select(card => card.IsExhausted));
        Assert.Empty(Refusals);
    }

    [Fact]
    public void At_the_monolith_whoever_has_nothing_to_exhaust_is_told_so()
    {
        var game = TestGame.Start(location: LocationPowerType.TheWhiteMonolith).PlayTo<SwapExhaustedAbilityCardsEAD>();
        var cards = game.Get(TestGame.Rogue).EquippedAbilityCards;
        foreach (var card in cards)
            card.IsExhausted = true;
        Open(game);
        Click(cards[0]);
        Assert.Equal([ActionStatus.NoCardsToExhaust], Refusals);
    }

    [Fact]
    public void A_table_that_is_left_while_the_choice_is_locked_stays_quiet()
    {
        Open(TestGame.Start(location: LocationPowerType.TheWhiteMonolith).PlayTo<SwapExhaustedAbilityCardsEAD>());
        Scenes.Unload(SceneHelper.GameplaySceneName);
        Frames(30, 0.1f);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_choice_that_is_left_unlocks_nothing_later()
    {
        Open(TestGame.Start(location: LocationPowerType.TheWhiteMonolith).PlayTo<SwapExhaustedAbilityCardsEAD>());
        Table.SetNewState<SelectAdventurerGCS>();
        Frames(15, FrameLength);
        Assert.True(IsConfirmDark);
    }

    [Fact]
    public void Dice_can_be_rolled_again_and_the_roll_skipped()
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Warrior));
        game.PlayTo<VirtualCampPhaseEAD>();
        foreach (var dice in game.AdventurerManager.GetAllDices())
            dice.Show(2);
        var (first, second) = (game.Get(TestGame.Cleric).Dices[0], game.Get(TestGame.Rogue).Dices[1]);
        first.Show(1);
        var resting = game.Get(TestGame.Warrior).Dices;
        game.Do(new TriggerRunesPAD(TestGame.Player, [new(resting[0], 2), new(resting[1], 0)]));
        Open(game.PlayTo<BolsterEAD>());

        Click(resting[2]);
        Assert.Equal([first], MarkedDices);
        Click(second);
        Click(first);
        Click(first);
        Assert.Equal([second, first], MarkedDices);
        Confirm();
        Click(first);
        Assert.Empty(MarkedDices);
        Assert.IsType<BolsterGCS>(State);
        Frames(1, FrameLength);
        Assert.False(IsStepButtonLit);
        Confirm();
        Assert.IsType<CampActionGCS>(State);
        Assert.Equal([second.Id, first.Id], game.Timeline.DoneActions.Select(done => done.PAD).OfType<BolsterPAD>().Single().DicesToReroll);
    }

    [Fact]
    public void A_backstab_keeps_the_first_choice_and_the_newest()
    {
        var game = TestGame.Start(firewood: 1, creaturesInLine: 6).ToWatch(TestGame.Warrior);
        var backstab = game.AbilityCardsManager.GetCardByType(AbilityCardType.Rogue_03_Backstab)!;
        backstab.IsExhausted = false;
        game.Do(new TriggerAbilityCardWithDicePAD(TestGame.Player, game.Get(TestGame.Rogue).ActiveDices[0].Id, backstab.Id));
        Open(game);
        var line = Game.CreatureLineHolder.Cards;
        for (var i = 2; i < 5; i++)
            Click(line[i]!);
        Click(line[0]!);
        Assert.Equal([ActionStatus.InvalidTarget], Refusals);
        Assert.Equal([2, 4], Enumerable.Range(0, 6).Where(i => Views.CreatureCardsLineView.ShouldCardBeSelected(line[i]!)));
        var chosen = new[] { line[2]!, line[4]! };
        Confirm();
        Assert.All(chosen, card => Assert.True(card.IsRevealed));
        Assert.IsNotType<PerformBackstabAbilityGCS>(State);
        Assert.Null(Views.CreatureCardsLineView.CreatureCardStateProvider);
    }

    static List<AbilityCard> Cards(bool exhausted, IEnumerable<Adventurer> adventurers) =>
        [.. adventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards).Where(card => card.IsExhausted == exhausted)];
}
