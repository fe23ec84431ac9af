/*
 * Checks the health that creatures report once their own powers, modifiers on the line, neighbours
 * and graves are counted in. Health is worked out anew when asked for, so tests change one
 * influence and read the same card again. Powers that need the light are tested after a refresh;
 * the fire creatures and the zombie horde answer without standing in the line.
 */
using static Movra.Logic.Cards.CreaturePowerType;

namespace Movra.Tests;

public class CreatureHealthTests
{
    /// <summary>
    /// A shade has 16 less the firewood: 15 logs leave 1, none leaves 16. A fire serpent has as
    /// much health as there is firewood, but at least 1.
    /// </summary>
    [Theory]
    [InlineData(Shade, 15, 1)]
    [InlineData(Shade, 0, 16)]
    [InlineData(FireSerpent, 0, 1)]
    [InlineData(FireSerpent, 1, 1)]
    [InlineData(FireSerpent, 9, 9)]
    public void Some_creatures_live_on_the_fire(CreaturePowerType kind, int firewood, int health)
    {
        var table = new CardTable(firewood);
        var creature = table.Card(kind, health: 0);
        Assert.Equal(health, creature.Health);

        // Base health is 0, so without its power the creature has nothing to live on.
        creature.DisablePower(table.Game);
        Assert.True(creature.IsDead);
    }

    [Fact]
    public void Modifiers_apply_in_the_order_in_which_they_came_and_wounds_last()
    {
        var table = new CardTable();
        var bear = table.Card(health: 3, tags: TagType.Forest);
        table.LineUp(bear);

        table.Line.AddModifier(CreatureCardsHealthModifier.ForestCreatureHealthIncreasedBy1);
        table.Line.AddModifier(CreatureCardsHealthModifier.ForestCreatureHealthDoubled);
        table.Line.AddModifier(CreatureCardsHealthModifier.ForestCreatureHealthDoubled);
        // (3 + 1) * 2 = 8. The second doubling is the same modifier again and does not count, or
        // the result would be 16.
        Assert.Equal(8, bear.Health);

        table.Line.RemoveModifier(nameof(CreatureCardsHealthModifier.ForestCreatureHealthIncreasedBy1));
        table.Line.AddModifier(CreatureCardsHealthModifier.ForestCreatureHealthIncreasedBy1);
        // Taken away and added again, the increase now comes after the doubling: 3 * 2 + 1 = 7.
        Assert.Equal(7, bear.Health);

        bear.AddPerk(PerkType.Wounded);
        // Half of 7, rounded down. The wound lasts until the end of the round.
        Assert.Equal(3, bear.Health);
        bear.EndRoundUpkeep();
        Assert.Equal(7, bear.Health);
    }

    [Fact]
    public void The_frost_kills_a_weak_dragon_and_nobody_gets_the_credit()
    {
        var table = new CardTable();
        table.LineUp(table.Card(health: 2, tags: TagType.Dragon));
        // 2 - 2 leaves no health, so the refresh buries the dragon without a hit, and there is no
        // attacker to name.
        table.Line.AddModifier(CreatureCardsHealthModifier.DragonCreatureHealthDecreasedBy2);

        table.Refresh();

        Assert.Equal(AdventurerId.NoId, table.Results.OfType<CreatureCardDefeatedRAD>().Single().WhoDefeated);
        Assert.Equal(1, table.Graveyard.CardsCount);
    }

    [Fact]
    public void The_Warlord_strengthens_all_but_itself_until_it_falls()
    {
        var table = new CardTable();
        var warlord = table.Card(AdversityCardId.Warlord.Index, Warlord, health: 10);
        var wolf = table.Card(health: 3);
        table.LineUp(warlord, wolf);
        table.Refresh();
        // The wolf gains 2 while the Warlord keeps its 10.
        Assert.Equal((10, 5), (warlord.Health, wolf.Health));

        table.Hit(warlord, 10);
        table.Refresh();
        Assert.Equal(3, wolf.Health);
    }

    [Fact]
    public void The_Werewolf_doubles_the_forest()
    {
        var table = new CardTable();
        var wolf = table.Card(health: 3, tags: TagType.Forest);
        table.LineUp(table.Card(Werewolf, health: 6), wolf);
        table.Refresh();
        Assert.Equal(6, wolf.Health);
    }

    [Fact]
    public void A_forest_giant_drags_the_next_creature_into_the_light_and_leans_on_it()
    {
        // So little wood lights only the first place; the bear is revealed by the giant's power,
        // and the wolf shows that the power reaches no further.
        var table = new CardTable(firewood: 1);
        var (giant, bear, wolf) = (table.Card(ForestGiant, health: 5), table.Card(health: 4), table.Card(health: 3));
        table.LineUp(giant, bear, wolf);
        Assert.Equal(5, giant.Health);

        table.Refresh();

        Assert.True(bear.IsRevealed);
        Assert.False(wolf.IsRevealed);
        Assert.Equal(9, giant.Health);
    }

    [Fact]
    public void A_zombie_horde_adds_the_health_of_the_newest_grave()
    {
        var table = new CardTable();
        var horde = table.Card(ZombieHorde, health: 4);
        table.Bury(table.Card(health: 9), table.Card(health: 2));
        // 4 + 2: the last card buried counts, not the strongest. A summon card on top has no
        // health to lend, which brings the horde back to 4.
        Assert.Equal(6, horde.Health);

        table.Bury(new SummonCard(new AdversityCardId(200)));
        Assert.Equal(4, horde.Health);
    }
}
