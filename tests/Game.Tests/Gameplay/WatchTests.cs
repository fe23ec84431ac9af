using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;

namespace Movra.Tests;

public class WatchTests : TableTest
{
    void Begin(params List<CreatureCardData> deck)
    {
        Open(TestGame.Start(deck).ToWatch(TestGame.Rogue));
        foreach (var dice in Game.NotRestingAdventurers.SelectMany(adventurer => adventurer.Dices))
            dice.Show(1);
    }

    void BeginWithBeastMaster(params List<CreatureCardData> deck)
    {
        var party = new[] { AdventurerId.BeastMasterId, TestGame.Warrior, TestGame.Ranger, TestGame.Rogue };
        Open(TestGame.Start(deck, party: [.. party.Select(id => TestGame.Data.AdventurerDataSet.GetAdventurerDataById(id.Index)!)])
            .ToWatch(TestGame.Rogue));
    }

    IAdversityCard Line(int position) => Game.CreatureLineHolder.Cards[position]!;

    [Fact]
    public void Whoever_falls_burns_where_it_stood()
    {
        Open(seed: 2);
        var (player, cards, burning) = (Player(new SensiblePlayer()), Views.CreatureCardViewsManager, new HashSet<AdversityCardId>());
        while (Game.RoundNumber == 1)
        {
            if (player.IsAsked)
                player.Act();
            Frames(1, FrameLength);
            foreach (var view in cards.CardViews.Where(view => view.Card.Firelight!.Burnt is > 0 and < 1))
            {
                burning.Add(view.Card.Card!.Id);
                Assert.True(cards.CreatureCardViewsAnimator.IsInLine(view), $"{view.Card.Card} has left before it was struck");
            }
        }
        Assert.True(burning.Count > 2);
    }

    [Fact]
    public void After_a_refusal_the_watch_goes_on()
    {
        Begin(TestGame.Creature(201, health: 9), TestGame.Creature(202, health: 9), TestGame.Creature(203, health: 9));
        var dice = Game.Get(TestGame.Warrior).Dices[0];

        Assert.False(Drop(dice, Line(1)));
        Assert.Equal([ActionStatus.CreatureNotInRange], Refusals);
        Settle();
        Assert.Empty(MarkedDices);
        Assert.True(State.IsDiceActive(dice));

        Assert.True(Drop(dice, Line(0)));
        Assert.False(State.IsDiceActive(dice));
        Settle();
        Assert.Equal(8, ((CreatureCard)Line(0)).CurrentHealth);
        Assert.IsType<WatchActionGCS>(State);
        Assert.True(State.IsDiceActive(Game.Get(TestGame.Warrior).Dices[1]));
    }

    [Fact]
    public void What_is_pressed_while_an_attack_is_still_shown_comes_after_it()
    {
        Begin(TestGame.Creature(201, health: 9));
        var dices = Game.Get(TestGame.Warrior).Dices;
        Drop(dices[0], Line(0));
        Click(dices[1]);
        Click(dices[2]);
        Assert.Equal([dices[2]], MarkedDices);
        Click(Line(0));
        Assert.Equal(8, ((CreatureCard)Line(0)).CurrentHealth);
        Settle();
        Frames(1, FrameLength);
        Settle();
        Assert.Equal(7, ((CreatureCard)Line(0)).CurrentHealth);
        Assert.True(State.IsDiceActive(dices[1]));
        Assert.Empty(MarkedDices);
        Assert.Empty(Refusals);
    }

    [Fact]
    public void A_die_that_waited_for_a_question_leaves_no_tile_of_the_camp_dark()
    {
        Begin(TestGame.Creature(201, health: 1), TestGame.Creature(202, health: 1, power: CreaturePowerType.Bandit));
        var dices = Game.Get(TestGame.Warrior).Dices;
        Drop(dices[0], Line(0));
        Click(dices[1]);
        Settle();
        Frames(2, FrameLength);
        Assert.IsType<SelectDiceToStealEAD>(Game.GetFirstExpected());
        var tile = Views.CampView.GetCampPlaceView(CampPlaceType.Heal)!.Owner.GetAllInChildren<Image>()[0];
        Assert.Equal(Sprites.Get("UI/ButtonPaper"), tile.Sprite);
    }

    [Fact]
    public void A_picked_die_shows_what_it_can_do()
    {
        Begin(TestGame.Creature(201, health: 9));
        var cleric = Game.Get(TestGame.Cleric);
        PickUp(cleric.Dices[0]);
        Assert.Equal([cleric.Dices[0]], MarkedDices);
        Assert.Same(cleric, Table.VisibleElementsData.SelectedAdventurer);
        Assert.Same(cleric.Dices[0], Views.CreatureCardsLineView.SelectedDice);
        foreach (var card in Game.NotRestingAdventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards))
        {
            var isLegal = Game.IsActionLegal(new TriggerAbilityCardWithDicePAD(0, cleric.Dices[0].Id, card.Id)) == ActionStatus_core.Ok;
            Assert.Equal(isLegal, State.IsAbilityCardActive(card) == InteractiveElementStateType.Active);
        }
        PickUp(cleric.Dices[0]);
        Assert.Empty(MarkedDices);
    }

    [Fact]
    public void Hidden_cards_don_t_tell_what_they_are()
    {
        static IEnumerable<IAdversityCard> Hidden(GameModel game) => game.CreatureLineHolder.Cards.Where(card => !card!.IsRevealed)!;
        Open(Enumerable.Range(1, 100)
            .Select(seed => TestGame.Start(firewood: 1, summonCards: 4, shuffle: true, seed: seed).ToWatch(TestGame.Rogue))
            .First(game => Hidden(game).Any(card => card is SummonCard) && Hidden(game).Any(card => card is CreatureCard)));
        Frames(20, FrameLength); // until the cards are dealt
        foreach (var card in Hidden(Game).ToList())
        {
            Refusals.Clear();
            Click(card);
            PickUp(Game.NotRestingAdventurers[0].ActiveDices[0]);
            Click(card);
            PickUp(Game.NotRestingAdventurers[0].ActiveDices[0]);
            var face = Views.CreatureCardViewsManager.GetCardViewById(card.Id)!.Card;
            Assert.False(face.DiceDropReciever.OnDieceDropped(Game.NotRestingAdventurers[0].ActiveDices[0]));
            Assert.Equal([ActionStatus.NoDiceSelected, ActionStatus.CantAttackUnrevealedCreatureCard,
                ActionStatus.CantAttackUnrevealedCreatureCard], Refusals);
        }

        Game.AbilityCardsManager.ActiveCard = Game.AbilityCardsManager.GetCardByType(AbilityCardType.Rogue_04_SmokeBomb);
        Game.Timeline.AddEAD(new SelectCreatureCardEAD(TestGame.Player, Game.AbilityCardsManager.ActiveCard!.Id));
        Table.SetNewState<SelectCreatureGCS>();
        Refusals.Clear();
        foreach (var card in Hidden(Game).ToList())
            Click(card);
        Assert.All(Refusals, reason => Assert.Equal(ActionStatus.UnrevealedCreatureCanNotBeTarget, reason));
        Assert.Equal(Hidden(Game).Count(), Refusals.Count);
    }

    [Fact]
    public void A_tamed_creature_reaches_as_far_as_its_master()
    {
        BeginWithBeastMaster(TestGame.Creature(201, health: 9), TestGame.Creature(202, health: 9), TestGame.Creature(203, health: 9));
        var master = Game.Get(AdventurerId.BeastMasterId);
        master.Tame((CreatureCard)Game.CreaturesDeck.AllCards.Last(card => card is CreatureCard));
        State.OnTamedCreatureClicked(master.TamedCreatures[0], master);
        Frames(1);
        foreach (var adventurer in Game.NotRestingAdventurers)
        {
            Click(adventurer);
            Assert.Same(master, Views.CreatureCardsLineView.SelectedAdventurerWithTamedCreature);
        }

        // The first one leaves from the player's hand; the other one takes its place at the master's side.
        master.Tame((CreatureCard)Game.CreaturesDeck.AllCards.First(card => card is CreatureCard));
        Refresh();
        var die = Views.AdventurersView.GetAdventurerView(master.Id)!.Owner.GetInChildren<TamedCreatureDiceOnBoard>()!.Container.Transform;
        die.LocalPosition = Vector3.One;
        master.RemoveFromTamed(master.TamedCreatures[0]);
        Refresh();
        Assert.Equal(Vector3.Zero, die.LocalPosition);

        void Refresh()
        {
            Views.AdventurersView.RequestedRefresh();
            Frames(1);
        }
    }

    [Fact]
    public void An_ability_tells_what_is_wrong_with_it_even_when_none_can_be_used()
    {
        Begin(TestGame.Creature(201, health: 9));
        foreach (var card in Game.Adventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards).Skip(1))
            card.IsExhausted = true;
        var warrior = Game.Get(TestGame.Warrior);
        var cards = warrior.EquippedAbilityCards;
        State.OnDiceDroppedOnAbilityCard(warrior.Dices[0], cards[1]);
        State.OnAbilityCardToExhaustClicked(cards[1]);
        Assert.Equal([ActionStatus.CantTriggerExhaustedAbilityCard, ActionStatus.CantTriggerExhaustedAbilityCard], Refusals);
    }

    [Fact]
    public void While_an_ability_strikes_it_is_not_said_to_lack_a_target()
    {
        Begin(TestGame.Creature(201, health: 9, tags: TagType.Undead), TestGame.Creature(202, health: 9));
        var cleric = Game.Get(TestGame.Cleric);
        var slot = Views.AdventurersView.Owner.GetAllInChildren<AbilityCardSlotView>(inactive: true)
            .Find(slot => slot.AbilityCard.Type == AbilityCardType.Cleric_02_CleanseUndead)!;
        State.OnDiceDroppedOnAbilityCard(cleric.Dices[0], slot.AbilityCard);
        Frames(2, FrameLength);
        Assert.True(slot.StatusText.IsEmpty);
        Settle();
        Frames(2, FrameLength);
        Assert.False(slot.StatusText.IsEmpty);
    }

    [Fact]
    public void Whoever_has_two_tamed_creatures_hears_that_there_can_be_no_third()
    {
        BeginWithBeastMaster(TestGame.Creature(201, health: 9, tags: TagType.Forest));
        var master = Game.Get(AdventurerId.BeastMasterId);
        foreach (var creature in Game.CreaturesDeck.AllCards.OfType<CreatureCard>().Take(2).ToList())
            master.Tame(creature);
        State.OnDiceDroppedOnAbilityCard(master.Dices[0], master.EquippedAbilityCards[0]);
        Assert.Equal([ActionStatus.TamedCreaturesLimitReached], Refusals);
    }

    [Fact]
    public void Picking_a_die_is_no_click_on_its_owner()
    {
        Begin(TestGame.Creature(201, health: 9));
        var (warrior, cleric) = (Game.Get(TestGame.Warrior), Game.Get(TestGame.Cleric));
        PickUp(warrior.Dices[0]);
        Click(cleric);
        Assert.Equal([warrior.Dices[0]], MarkedDices);
        Frames(1);
        Click(cleric);
        Assert.Empty(MarkedDices);
        Assert.Same(cleric, Table.VisibleElementsData.SelectedAdventurer);
    }

    [Fact]
    public void Ending_the_watch_with_dice_left_is_asked_first()
    {
        Begin(TestGame.Creature(201, health: 9));
        Confirm();
        Frames(10, FrameLength);
        PopUpWindow.GetFirstActivePopupInstance()!.OnCancelButtonClicked();
        Frames(10, FrameLength);
        Assert.IsType<WatchActionGCS>(State);
        Assert.True(State.IsDiceActive(Game.Get(TestGame.Warrior).Dices[0]));

        Confirm();
        Frames(10, FrameLength);
        PopUpWindow.GetFirstActivePopupInstance()!.OnConfirmButtonClicked();
        Settle();
        Assert.IsType<SelectAbilityCardToExhaustGCS>(State);
    }

    [Fact]
    public void The_watch_offers_its_end_once_the_last_die_has_struck()
    {
        Begin(TestGame.Creature(201, health: 1), TestGame.Creature(202, health: 9));
        var last = Game.Get(TestGame.Warrior).Dices[0];
        Game.NotRestingAdventurers.ForEach(adventurer => adventurer.MarkAllDicesAsUsed());
        Game.Get(TestGame.Warrior).MoveFromUsedToActive(last);
        Drop(last, Line(0));
        FramesUntil(() => IsStepButtonLit);
        Assert.False(Table.AnimationsController.IsAnimating);
        Assert.IsType<WatchActionGCS>(State);
    }

    [Fact]
    public void The_creatures_that_are_left_strike_one_after_the_other()
    {
        Begin(TestGame.Creature(201, health: 9), TestGame.Creature(202, health: 9, attack: 0), TestGame.Creature(203, health: 9));
        Game.NotRestingAdventurers.ForEach(adventurer => adventurer.MarkAllDicesAsUsed());
        Confirm();
        for (var strikes = 0; State is SelectAbilityCardToExhaustGCS; strikes++)
        {
            Assert.True(strikes < 3);
            Assert.True(Views.ConfirmEndPhaseView.NeedToSelectSthBeforeConfirm);
            Click(Game.NotRestingAdventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards).First(card => !card.IsExhausted));
            Confirm();
        }
        Assert.IsType<EndWatchPhaseGCS>(State);
        Assert.Empty(Refusals);
    }
}
