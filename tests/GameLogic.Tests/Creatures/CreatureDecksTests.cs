/*
 * Checks how the creature piles are filled at the start of a game and how cards move between them
 * afterwards. The first tests build whole games from plain numbered cards through NewGame and
 * compare ids, because there the order of the deck is the result. The later ones lay out a
 * CardTable and follow single cards through drawing, a new line and defeat. Those that read
 * PreviouslyDefeatedCreatureInfo call NextActionUpkeep first.
 */
namespace Movra.Tests;

public class CreatureDecksTests
{
    static readonly int[] NoCards = [];

    /// <summary>
    /// Positions are indices in the finished deck, summon cards included. With two of them, 7
    /// creatures come first, then a summon card at 7, 15 creatures, the second at 23, and 8
    /// creatures: 30 + 2 cards.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 15 })]
    [InlineData(2, new[] { 7, 23 })]
    [InlineData(3, new[] { 5, 16, 27 })]
    [InlineData(4, new[] { 4, 13, 22, 31 })]
    public void Summon_cards_are_spread_over_the_deck(int count, int[] positions)
    {
        var deck = NewGame(alwaysPresent: Ids(0, 12), set: Ids(12, 40), summonCards: count).CreatureCardsManager
            .GetCardsPile(PileType.Remaining)!.Cards;

        Assert.Equal(30 + count, deck.Count);
        // The 52 cards offered are cut to 30: the 12 that are always present, then the first 18 of
        // the set, ids 12 to 29.
        Assert.Equal(Ids(0, 30), deck.OfType<CreatureCard>().Select(card => card.Id.Index));
        Assert.Equal(positions, Enumerable.Range(0, deck.Count).Where(i => deck[i] is SummonCard));
        Assert.Equal(Ids(200, count), deck.OfType<SummonCard>().Select(card => card.Id.Index));
    }

    [Fact]
    public void Shuffled_decks_hold_the_same_cards_in_another_order()
    {
        var deck = NewGame(Ids(0, 12), Ids(12, 40), summonCards: 4, shuffle: true).CreatureCardsManager
            .GetCardsPile(PileType.Remaining)!.Cards;

        // 30 creatures and 4 summon cards with no id twice, so shuffling neither loses nor doubles
        // a card.
        Assert.Equal(34, deck.Select(card => card.Id).Distinct().Count());
        // The first argument is the superset: the twelve that are always present must be in the
        // deck wherever they land.
        Assert.Subset(deck.Select(card => card.Id.Index).ToHashSet(), Ids(0, 12).ToHashSet());
        Assert.NotEqual(Ids(0, 12), deck.Select(card => card.Id.Index).Take(12));
    }

    [Fact]
    public void Placeholders_give_way_to_summon_cards_where_they_lie()
    {
        // An id of -2 marks the place of a summon card. The two at indices 3 and 9 become 200 and
        // 201 although summonCards is 0, and the deck keeps its length of 11.
        var deck = NewGame([0, 1, 2, -2, 4, 5, 6, 7, 8, -2, 10], NoCards, summonCards: 0).CreatureCardsManager
            .GetCardsPile(PileType.Remaining)!.Cards;
        Assert.Equal([0, 1, 2, 200, 4, 5, 6, 7, 8, 201, 10], deck.Select(card => card.Id.Index));
    }

    [Fact]
    public void One_Durodadodi_waits_in_the_horde_and_seven_are_kept()
    {
        var game = NewGame(Ids(0, 30), NoCards, summonCards: 1, durodadodi: 10);
        // Of ids 100 to 109 the first goes to the horde and the last seven form the pile; 101 and
        // 102 are in neither.
        Assert.Equal([100], game.Horde.Cards.Select(card => card.Id.Index));
        Assert.Equal(Ids(103, 7), game.Durodadodi.Cards.Select(card => card.Id.Index));
    }

    [Fact]
    public void An_empty_deck_takes_the_graveyard_back_and_an_empty_game_draws_nothing()
    {
        var table = new CardTable();
        // With both deck and graveyard empty, the three ways of drawing must pass quietly, so they
        // run before anything is buried.
        table.Creatures.DrawCreatureAndAddToLine();
        table.Creatures.DrawCreatureAndAddToHorde();
        table.Creatures.DrawCreatureAndReveal();
        Assert.Empty(table.Line.Cards);

        var buried = table.Card();
        buried.Reveal(null);
        table.Bury(buried, table.Card(), table.Card(), table.Card());
        table.Creatures.DrawCreatureAndAddToLine();
        // Four graves return to the deck and one is drawn at once, which leaves three.
        Assert.Equal((1, 3, 0), (table.Line.CardsCount, table.Deck.CardsCount, table.Graveyard.CardsCount));
        Assert.False(table.Line.Cards[0]!.IsRevealed);
    }

    [Fact]
    public void A_new_line_begins_with_skeletons_and_ends_with_the_strongest_dead_and_the_horde()
    {
        var table = new CardTable();
        var (skeletons, strongest, hunter) = (table.Card(CreaturePowerType.Skeletons), table.Card(health: 9), table.Card());
        // Two skeletons are buried but only the newest grave of the two opens the line. The plain
        // card with health 5 loses to the one with 9.
        table.Bury(table.Card(CreaturePowerType.Skeletons), strongest, table.Card(), skeletons);
        table.Creatures.AddToHorde(hunter);
        // The perk has to take effect while the line is built and be gone afterwards, as the empty
        // list of perks shows.
        table.Line.AddPerk(PerkType.RespawnStrongestCreature);

        table.Creatures.CreateNewLine(isLastRound: true);

        Assert.Equal([skeletons, strongest, hunter], table.Line.Cards);
        Assert.Empty(table.Line.Perks);
        Assert.IsType<TriggerRefreshCreaturesLineEAD>(table.Expected);
    }

    [Theory]
    [InlineData(PileType.Graveyard, false, false)]
    [InlineData(PileType.Remaining, true, false)]
    [InlineData(PileType.RemovedFromGame, false, true)]
    public void A_defeated_creature_goes_where_the_perks_send_it(PileType pile, bool undeadReturn, bool staysDead)
    {
        var table = new CardTable();
        var ranger = table.Game.Adventurers[0];
        if (undeadReturn)
            table.Line.AddPerk(PerkType.UndeadCreaturesGoesToCreaturesDeck);
        if (staysDead)
            ranger.AddPerk(PerkType.RemoveDefeatedCreatures);
        var (wolf, ghoul, bear) = (table.Card(), table.Card(health: 5, tags: TagType.Undead), table.Card());
        table.LineUp(wolf, ghoul, bear);

        table.Hit(ghoul, 6, ranger.Id);
        // One step is enough to carry out the defeat. The creature between wolf and bear is hit so
        // that both neighbours can be checked.
        table.Line.TryExecuteRefreshStep(out _);
        table.Creatures.NextActionUpkeep();

        Assert.Equal([ghoul], table.Creatures.GetCardsPile(pile)!.Cards);
        // The health remembered is the 5 it had, not the 6 points of damage dealt.
        Assert.Equal(new DefeatedCreatureInfo(5, wolf, bear, ranger), table.Creatures.PreviouslyDefeatedCreatureInfo);
        // Damage is wiped when the creature leaves the line, but the mark of a direct attack
        // stays.
        Assert.Equal((0, true), (ghoul.Damage, ghoul.WasAttackedDirectly));
    }

    [Fact]
    public void An_ability_defeats_at_once_and_remembers_the_neighbours()
    {
        var table = new CardTable();
        var (wolf, treant, bear) = (table.Card(), table.Card(CreaturePowerType.Treant, health: 7), table.Card());
        table.LineUp(wolf, treant, bear);

        table.Creatures.DefeatCreatureCardAtLine(treant.Id, table.Game.Adventurers[0], AbilityCardId.NoId);
        table.Creatures.NextActionUpkeep();

        // No refresh is run here: the card is gone from the line as soon as the ability has
        // worked, and the treant's fall has raised the fire from 7 to 9.
        Assert.Equal([wolf, bear], table.Line.Cards);
        Assert.Equal(9, table.Game.Firewood.Level);
        Assert.Equal(new DefeatedCreatureInfo(7, wolf, bear, table.Game.Adventurers[0]), table.Creatures.PreviouslyDefeatedCreatureInfo);
    }

    [Fact]
    public void A_giant_that_an_ability_defeats_is_remembered_with_the_health_it_had_in_the_line()
    {
        var table = new CardTable();
        var (giant, bear) = (table.Card(CreaturePowerType.ForestGiant, health: 5), table.Card(health: 4));
        table.LineUp(giant, bear);
        table.Refresh();

        table.Creatures.DefeatCreatureCardAtLine(giant.Id, table.Game.Adventurers[0], AbilityCardId.NoId);
        table.Creatures.NextActionUpkeep();

        // 5 of its own and 4 from the bear behind it. The sum must be taken before the giant
        // leaves the line, where it still has a neighbour.
        Assert.Equal(9, table.Creatures.PreviouslyDefeatedCreatureInfo?.DefeatedCreatureHealthAtMomentOfDeath);
    }

    /// <summary>
    /// The second number is a count, not an end: Ids(12, 40) runs from 12 to 51.
    /// </summary>
    static int[] Ids(int first, int count) => [.. Enumerable.Range(first, count)];

    static GameModel NewGame(int[] alwaysPresent, int[] set, int summonCards, int durodadodi = 8, bool shuffle = false)
    {
        // The data set takes the set first and the always present cards second, the reverse of
        // this method's own parameters.
        var data = CreatureCardDataSet.CreateInstance([.. set.Select(Plain)], [.. alwaysPresent.Select(Plain)],
            [.. Ids(100, durodadodi).Select(Plain)]);
        var setup = GameSetupData.CreateInstance(seed: 1, false, shuffle, false, summonCards, firewoodLevel: 7, isTutorial: false);
        return new GameModel(new NewGameData(DataCollection.CreateInstance(data, new LocationCardDataSet(), new AdventurerDataSet(), setup,
            new DiceResultPresetData())));

        static CreatureCardData Plain(int id) => new() { Id = id, BaseHealth = 5 };
    }
}
