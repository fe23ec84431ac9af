/*
 * Plays the camp phase from the side of the resting adventurer, who spends dice on chopping,
 * healing, equipping, scouting, the map, runes and a special action. Each test first calls Rest,
 * which brings the shared game to the open camp and sets the dice to known values. Moves then go
 * through Do when they should succeed and through IsActionLegal when only the refusal matters.
 * Several actions open a follow-up question, which the test answers with a second move.
 */
namespace Movra.Tests;

public class CampTests
{
    const int Player = TestGame.Player;

    readonly GameModel _game = TestGame.Start(summonCards: 0);

    [Fact]
    public void The_camp_offers_its_actions_in_order_until_the_dice_are_used()
    {
        // While dice are left the camp keeps offering its actions. Once the third die is spent,
        // the end of the phase is the first thing expected.
        var dices = Rest(TestGame.Warrior, 1, 2, 3);

        Assert.Equal(["CampAdventurerSpecialActionEAD", "ChopWoodEAD", "CampHealEAD", "CampEquipEAD", "CheckMapEAD", "ScoutAheadEAD",
            "TriggerRunesEAD"], _game.GenerateExpectedActionsList(Player).Select(expected => expected.GetType().Name));
        for (var slot = 0; slot < 3; slot++)
            _game.Do(new ChopWoodPAD(Player, dices[slot].Id, slot));
        Assert.IsType<EndCampPhaseEAD>(_game.GetFirstExpected());
        Assert.Equal(13, _game.Firewood.Level);
    }

    [Fact]
    public void A_used_die_does_nothing_more()
    {
        var dices = Rest(TestGame.Warrior, 6, 6, 6);
        _game.Do(new ChopWoodPAD(Player, dices[0].Id, 0));

        // The die was spent on wood, so both healing and the special action must refuse it,
        // whatever it shows.
        Assert.Equal(ActionStatus.DiceAlreadyUsed, _game.IsActionLegal(new CampHealPAD(Player, dices[0].Id)));
        Assert.Equal(ActionStatus.DiceAlreadyUsed,
            _game.IsActionLegal(new CampAdventurerSpecialActionPAD(Player, TestGame.Warrior, dices[0].Id)));
    }

    [Fact]
    public void The_map_shows_the_next_location_and_another()
    {
        var dices = Rest(TestGame.Warrior, 4, 1, 1);
        var locations = _game.LocationCardsManager;
        var next = locations.GetTopLocationFromMapDeck()!;
        var other = locations.GetTopLocationFromUnusedDeck()!;
        _game.Do(new CheckMapPAD(Player, dices[0].Id));

        // Only the two locations on offer may be picked, and id 7 is neither of them.
        Assert.Equal(ActionStatus.SelectedInvalidLocationCard, _game.IsActionLegal(new SelectNextLocationCardPAD(Player, new(7))));
        _game.Do(new SelectNextLocationCardPAD(Player, other.Id));
        Assert.Same(other, locations.GetTopLocationFromMapDeck());
        // The location that was passed over must not lie on top of the unused deck, or the next
        // look at the map would offer it again.
        Assert.NotSame(next, locations.GetTopLocationFromUnusedDeck());
    }

    [Fact]
    public void A_map_without_another_location_shows_only_the_next()
    {
        var dices = Rest(TestGame.Warrior, 4, 1, 1);
        // Pulling returns null once the deck is empty, which ends the loop.
        while (_game.LocationCardsManager.PullOutTopLocationFromUnusedDeck() != null) { }
        _game.Do(new CheckMapPAD(Player, dices[0].Id));

        var choice = Assert.IsType<SelectNextLocationCardEAD>(_game.GetFirstExpected()).CardsToSelect;
        Assert.Equal([_game.LocationCardsManager.GetTopLocationFromMapDeck()!.Id], choice);
    }

    [Fact]
    public void The_last_location_stays()
    {
        var dices = Rest(TestGame.Warrior, 4, 1, 1);
        // Removes regular locations until the final one is next. From then on looking at the map
        // is refused outright, before any choice is offered.
        while (!_game.LocationCardsManager.IsNextCardIsFinalCard())
            _game.LocationCardsManager.PullOutTopLocationFromMapDeck();

        Assert.Equal(ActionStatus.LastLocationCardCannotBeChanged, _game.IsActionLegal(new CheckMapPAD(Player, dices[0].Id)));
    }

    [Fact]
    public void Scouted_creatures_go_back_on_and_under_the_deck()
    {
        var dices = Rest(TestGame.Warrior, 1, 1, 1);
        _game.Do(new ScoutAheadPAD(Player, dices[0].Id, 0));
        var cards = Assert.IsType<SelectCardsForScoutEAD>(_game.GetFirstExpected()).availableCards.ToList();

        // Both scouted cards have to be placed, each once, and only cards that were offered count.
        // The three refusals break one of these rules each.
        Assert.Equal(ActionStatus.InvalidCardsCount, Sort([cards[0]], []));
        Assert.Equal(ActionStatus.CardDuplicateDetected, Sort([cards[0]], [cards[0]]));
        Assert.Equal(ActionStatus.CardIsIllegal, Sort([cards[0]], [new(999)]));
        _game.Do(new SelectCardsForScoutPAD(Player, TestGame.ListOf(cards[1]), TestGame.ListOf(cards[0])));

        var deck = _game.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.Cards;
        // Index 0 is the top of the pile and the last index its bottom.
        Assert.Equal((cards[1], cards[0]), (deck[0].Id, deck[^1].Id));

        ActionStatus_core Sort(AdversityCardId[] top, AdversityCardId[] bottom) =>
            _game.IsActionLegal(new SelectCardsForScoutPAD(Player, new(top), new(bottom)));
    }

    [Fact]
    public void Runes_that_do_something_follow_in_a_fixed_order()
    {
        var dices = Rest(TestGame.Warrior, 5, 5, 5);
        var horde = _game.Horde.CardsCount;
        // The slots are given as 2, 0, 1 on purpose: the order of the follow-up actions must not
        // depend on the order in which the dice are named.
        _game.Do(new TriggerRunesPAD(Player, [new(dices[0], 2), new(dices[1], 0), new(dices[2], 1)]));

        // No summoned creature lies in the graveyard, so there is nothing to seal.
        Assert.Equal(["Bolster", "TriggerCampPhase"], _game.Expected()[..2]);
        Assert.Equal(horde - 1, _game.Horde.CardsCount);
        // Bolstering is for adventurers on watch, so the resting warrior's own die is refused.
        // Skipping then leads straight to the end of the camp, as all three dice lie on runes.
        var ownDie = new BolsterPAD(Player, TestGame.ListOf(dices[0].Id));
        Assert.Equal(ActionStatus.CantChooseRestingAdventurer, _game.IsActionLegal(ownDie));
        _game.Do(new SkipPAD_Core(Player));
        Assert.IsType<EndCampPhaseEAD>(_game.GetFirstExpected());
    }

    /// <summary>Moves are also played again on copies of a game.</summary>
    [Fact]
    public void Runes_take_this_games_dice_when_the_move_names_those_of_another()
    {
        var dices = Rest(TestGame.Warrior, 5, 5, 1);
        var others = ((GameModel)_game.GetCopy()).Get(TestGame.Warrior).Dices;
        // Only the copy's third die becomes a 5, while the one in this game still shows 1. The
        // move naming it must fail, because the values are compared with this game's dice.
        others[2].Show(5);

        Assert.Equal(ActionStatus.DiceValuesAreNotEqual,
            _game.IsActionLegal(new TriggerRunesPAD(Player, [new(others[0], 0), new(others[2], 1)])));
        _game.Do(new TriggerRunesPAD(Player, [new(others[0], 0), new(others[1], 1)]));
        // The place has to hold this game's own die object. Keeping the copy's die would leave the
        // two games sharing state.
        Assert.Same(dices[0], _game.CampManager.GetCampPlace(CampPlaceType.Runes)!.GetDiceAtPlace(0));
    }

    [Fact]
    public void A_special_action_is_the_resting_adventurers_alone_and_works_once()
    {
        var dices = Rest(TestGame.Warrior, 1, 2, 3);
        var onWatch = _game.Get(TestGame.Ranger).ActiveDices[0].Id;

        Assert.Equal(ActionStatus.CantTriggerCampActionIfAdventurerIsNotResting,
            _game.IsActionLegal(new CampAdventurerSpecialActionPAD(Player, TestGame.Ranger, onWatch)));
        _game.Do(new CampAdventurerSpecialActionPAD(Player, TestGame.Warrior, dices[0].Id));
        Assert.Equal(11, _game.Firewood.Level);
        // The second die is still unused, so the refusal comes from the action having been used
        // and not from the die.
        Assert.Equal(ActionStatus.ActionAlreadyUsed,
            _game.IsActionLegal(new CampAdventurerSpecialActionPAD(Player, TestGame.Warrior, dices[1].Id)));
    }

    [Fact]
    public void An_equipped_card_changes_places_with_another_of_its_owner()
    {
        var dices = Rest(TestGame.Warrior, 1, 2, 3);
        var (warrior, cleric) = (_game.Get(TestGame.Warrior), _game.Get(TestGame.Cleric));
        var (equipped, other) = (warrior.EquippedAbilityCards[0], warrior.NotEquippedAbilityCards[0]);
        _game.Do(new CampEquipPAD(Player, dices[0].Id));

        // The incoming card must not be equipped yet and the outgoing one must be. Naming one card
        // for both sides breaks one half of this each time.
        Assert.Equal(ActionStatus.CardNotExhausted, Swap(equipped, equipped));
        Assert.Equal(ActionStatus.CardAlreadyExhausted, Swap(other, other));
        // The cleric's card is a valid incoming card except for its owner, which isolates the
        // ownership rule.
        Assert.Equal(ActionStatus.InvalidTarget, Swap(cleric.NotEquippedAbilityCards[0], equipped));
        _game.Do(new SelectAbilityCardsToEquipPAD(Player, other.Id, equipped.Id));
        Assert.Contains(other, warrior.EquippedAbilityCards);

        ActionStatus_core Swap(AbilityCard inCard, AbilityCard outCard) =>
            _game.IsActionLegal(new SelectAbilityCardsToEquipPAD(Player, inCard.Id, outCard.Id));
    }

    /// <summary>Opens the camp with dice of the given values for the resting adventurer, whose cards are healed.</summary>
    IReadOnlyList<Dice> Rest(AdventurerId id, params int[] values)
    {
        // The dice are set only after the camp has opened, since the roll comes earlier in the
        // round and would overwrite them. The returned list holds the game's own dice, so tests
        // can pass their ids straight into moves.
        _game.PlayTo<SelectAdventurerToRestEAD>().Do(new SelectAdventurerToRestPAD(Player, id));
        _game.PlayTo<VirtualCampPhaseEAD>();
        var dices = _game.Get(id).Dices;
        for (var i = 0; i < values.Length; i++)
            dices[i].Show(values[i]);
        return dices;
    }
}
