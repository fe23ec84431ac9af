/*
 * Runs special camp actions against a real game, played forward to the point where someone must
 * choose who rests. A test builds a place, changes its state, and reads the question left on the
 * timeline or the effect on firewood and the line. For the scout and the teleport it also answers
 * the question and checks the deck that the answer rearranges. xUnit makes a new instance for each
 * test, so no game is shared.
 */
namespace Movra.Tests;

public class SpecialActionPlaceTests
{
    readonly GameModel _game = TestGame.Start(summonCards: 0).PlayTo<SelectAdventurerToRestEAD>();

    [Fact]
    public void The_elven_scout_shows_four_creatures_to_be_put_back_in_any_order()
    {
        Use<ElvenScoutSpecialActionPlace>();
        var cards = ((ElvenScoutEAD)_game.GetFirstExpected()!).Cards;
        Assert.Equal(4, cards.Count);

        cards.Reverse();
        // Only the first four of the pile are compared, in sequence, so the order of the answer
        // must become the order of the pile.
        _game.Do(new ElvenScoutPAD(TestGame.Player, cards));
        Assert.Equal(cards, _game.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.Cards.Take(4).Select(card => card.Id));
    }

    [Fact]
    public void The_prepared_changes_a_card_and_lets_another_do_the_same()
    {
        _game.Get(TestGame.Rogue).SendToRest();
        Use<PreparedSpecialActionPlace>();
        Assert.Equal(TestGame.Rogue, ((SelectAbilityCardsToEquipEAD)_game.GetFirstExpected()!).AdventurerId);
        // The resting rogue has the first choice, so this question names just the other three.
        // Single also fails if it is asked twice.
        Assert.Equal([TestGame.Warrior, TestGame.Cleric, TestGame.Ranger],
            _game.Timeline.ExpectedActions.Select(element => element.EAD).OfType<SelectAdventurerToEquipEAD>().Single().Adventurers);
    }

    [Theory]
    [InlineData(9, 4, false)]
    [InlineData(2, 2, false)]
    [InlineData(0, 1, true)]
    public void A_teleport_offers_up_to_four_unused_locations(int unused, int offered, bool isFormerNext)
    {
        var locations = _game.LocationCardsManager;
        var aside = new List<LocationCard>();
        // Empties the unused deck, then borrows from the map deck until the wanted number can be
        // put back.
        while (locations.PullOutTopLocationFromUnusedDeck() is { } location)
            aside.Add(location);
        while (aside.Count < unused)
            aside.Add(locations.PullOutTopLocationFromMapDeck()!);
        foreach (var location in aside.Take(unused))
            locations.MoveCardToBottomOfUnusedDeck(location);
        // Read after the borrowing, which changes the top of the map deck. With 0 unused cards
        // this one is the sole offer; with 9 the offer stops at 4.
        var next = locations.GetTopLocationFromMapDeck()!;

        Use<TeleportSpecialActionPlace>();
        var cards = ((SelectNextLocationCardEAD)_game.GetFirstExpected()!).CardsToSelect;
        Assert.Equal((offered, isFormerNext), (cards.Count, cards.Contains(next.Id)));

        _game.Do(new SelectNextLocationCardPAD(TestGame.Player, cards[0]));
        Assert.Equal(cards[0], locations.GetTopLocationFromMapDeck()!.Id);
    }

    [Fact]
    public void The_wood_axe_feeds_the_fire_and_healing_asks_for_a_card()
    {
        Use<WoodAxeSpecialActionPlace>();
        Assert.Equal(7 + 4, _game.Firewood.Level);
        Use<HealSpecialActionPlace>();
        Assert.Equal(AdventuresStatusType.All, ((SelectAbilityCardToHealEAD)_game.GetFirstExpected()!).TargetAdventurers);
    }

    [Fact]
    public void A_trap_strikes_the_first_creature_that_shows_itself()
    {
        // Built by hand because the die must be assigned before the state changes, and Use leaves
        // no room for that.
        var place = new SetTrapSpecialActionPlace(_game.PlaceValidationStateProvider);
        var dice = _game.Get(TestGame.Warrior).Dices[0];
        place.AssignDices([new(dice, 0)]);
        place.ChangeState(_game, out _);
        _game.ToWatch(TestGame.Cleric);

        var first = (CreatureCard)_game.CreatureLineHolder.Cards[0]!;
        Assert.Equal((dice.Value, true), (first.Damage, first.WasAttackedDirectly));
    }

    void Use<T>() where T : SpecialActionPlace
    {
        var place = (T)Activator.CreateInstance(typeof(T), _game.PlaceValidationStateProvider)!;
        Assert.Equal(ActionStatus_core.Ok, place.ChangeState(_game, out _));
    }
}
