/*
 * Checks the creature line as a machine that does one due thing per call to TryExecuteRefreshStep
 * and returns false once nothing is left. The first test reads the steps one by one; the others
 * let CardTable.Refresh run them to the end and look at the outcome. The last test covers the
 * search for neighbours, which needs no refresh at all.
 */
using static Movra.Logic.Cards.CreaturePowerType;

namespace Movra.Tests;

public class CreatureLineTests
{
    [Fact]
    public void Does_one_thing_at_a_time_in_a_fixed_order()
    {
        var table = new CardTable();
        var (goblins, fae, hidden) = (table.Card(Goblins), table.Card(Fae), table.Card());
        table.LineUp(goblins, fae, hidden);
        var steps = new List<string>();
        while (table.Line.TryExecuteRefreshStep(out var results))
            steps.Add(string.Join('+', results.Select(Describe)));

        // An empty string is a step that was carried out but reported nothing. The fire lights two
        // places, so the third card causes no step.
        Assert.Equal(["appears", "", "Reveal", "appears", ""], steps);
        Assert.False(hidden.IsRevealed);

        table.Hit(goblins, 5);
        table.Hit(fae, 5);
        steps.Clear();
        while (table.Line.TryExecuteRefreshStep(out var results))
            steps.Add(string.Join('+', results.Select(Describe)));
        // Both defeats come before anything else, so the fae, at the front once the goblins are
        // gone, falls without using its power. Only then does the hidden card appear.
        Assert.Equal(["falls", "falls", "", "appears", "", ""], steps);

        static string Describe(object result) => result switch
        {
            NewCreatureAppearedRAD => "appears",
            CreatureCardPowerTriggeredRAD power => power.PowerTiming.ToString(),
            CreatureCardDefeatedRAD => "falls",
            _ => result.GetType().Name,
        };
    }

    [Fact]
    public void Expects_nothing_when_empty()
    {
        var table = new CardTable();
        Assert.False(table.Line.IsRefreshExpected);
        Assert.False(table.Line.TryExecuteRefreshStep(out _));
    }

    /// <summary>
    /// The marked card at index 4 is revealed on top of the lit ones, and the cards between stay
    /// dark: with 7 logs, indices 0, 1 and 4.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(7, 2)]
    [InlineData(12, 3)]
    public void Shows_what_the_fire_lights_and_what_is_marked(int firewood, int lit)
    {
        var table = new CardTable(firewood);
        var cards = Enumerable.Range(0, 6).Select(_ => table.Card()).ToArray();
        table.LineUp(cards);
        table.Line.MarkToReveal(cards[4]);
        table.Refresh();
        Assert.Equal([.. cards[..lit], cards[4]], cards.Where(card => card.IsRevealed));
        Assert.Equal(lit + 1, table.Line.RevealedCardsCount);
    }

    [Fact]
    public void A_trap_springs_on_the_first_creature_before_its_power()
    {
        var table = new CardTable();
        var warrior = table.Game.Adventurers[1];
        // Health 1 means that the warrior's die is enough to kill. The goblins' reveal power would
        // follow if they lived.
        var goblins = table.Card(Goblins, health: 1);
        table.Line.SetTrap(warrior.Dices[0]);
        table.LineUp(goblins, table.Card());

        table.Refresh();

        Assert.Equal(warrior.Id, table.Results.OfType<CreatureCardDefeatedRAD>().Single().WhoDefeated);
        Assert.DoesNotContain(table.Results, result => result is CreatureCardPowerTriggeredRAD);
    }

    [Fact]
    public void The_swamp_takes_a_second_log_for_a_power_at_the_front()
    {
        var table = new CardTable();
        table.Line.AddPerk(PerkType.DecreaseFireIf1stPositionPowerIsTriggered);
        table.LineUp(table.Card(Fae));
        table.Refresh();
        // A fae at the front burns one log by itself, 7 to 6; the perk takes one more.
        Assert.Equal(5, table.Game.Firewood.Level);
    }

    [Fact]
    public void Neighbours_skip_summon_cards()
    {
        var table = new CardTable();
        var (wolf, bear) = (table.Card(), table.Card());
        table.LineUp(wolf, new SummonCard(new AdversityCardId(200)), bear);

        // These are indices, not cards: from 0 the search passes the summon card at 1 and finds
        // the bear at 2.
        Assert.True(table.Line.TryGetCardNextToCard(0, out var next));
        Assert.True(table.Line.TryGetCardPrevToCard(2, out var previous));
        Assert.Equal((bear, wolf), (next, previous));
        Assert.False(table.Line.TryGetCardNextToCard(2, out _));
        // An index of -1, such as a failed lookup gives, is answered with false and not with the
        // first card.
        Assert.False(table.Line.TryGetCardNextToCard(-1, out _));
        Assert.False(table.Line.TryGetCardPrevToCard(0, out _));
    }
}
