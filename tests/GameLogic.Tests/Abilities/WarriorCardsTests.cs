/*
 * Checks the warrior's ability cards: damage, doubled dice, follow-up kills and dice that outlast
 * an attack. A test sets up a Skirmish whose creature healths are picked to fall on one side or
 * the other of a card's limit, then acts and compares damage, line or graveyard. Refusal tells why
 * a card can't be used at that moment, so several tests read it between steps that change the
 * line. UseOn without ids is for cards that need no choice of target.
 */
using static Movra.Tests.Skirmish;

namespace Movra.Tests;

public class WarriorCardsTests
{
    /// <summary>
    /// Halving rounds down: 1 becomes 0 and the creature is defeated, 3 becomes 1 and 9 becomes 4.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    [InlineData(9, true)]
    public void A_wound_halves_a_creatures_health(int health, bool survives)
    {
        var table = new Skirmish(AbilityCardType.Warrior_01_Wound, [Foe(1, health)]);
        table.UseOn(1);

        Assert.Equal(survives, table.Line.Contains(1));
        if (survives)
            Assert.Equal(health / 2, table.Creature(1).CurrentHealth);
    }

    [Fact]
    public void Giants_bane_doubles_attacks_on_the_strong_this_round_only()
    {
        var table = new Skirmish(AbilityCardType.Warrior_02_GiantsBane, [Foe(1, health: 30)]);
        table.UseWithDie();
        table.Game.Settle();
        // The first use was paid for with a die, this one with the card itself. The attack below
        // still deals 2 * value and not 4 * value, so the doubling doesn't stack.
        table.UseOn();
        var value = table.Owner.ActiveDices[0].Value;
        table.Attack(table.Owner, 1);
        Assert.Equal(2 * value, table.Creature(1).Damage);

        // it was paid for twice and still ends with the round
        ((CreatureCardsManager)table.Game.CreatureCardsManager).EndRoundUpkeep();
        Assert.Empty(table.CreatureLine.Perks);

        // The creature is still strong enough, but without an active die in the party there is
        // nothing to double.
        foreach (var adventurer in table.Game.Adventurers)
            adventurer.MarkAllDicesAsUsed();
        table.Card.IsExhausted = false;
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
    }

    [Fact]
    public void The_axe_hits_the_second_creature()
    {
        var table = new Skirmish(AbilityCardType.Warrior_03_ThrowAxe, [Foe(1), Foe(2, health: 9)]);
        table.UseOn();

        // The axe deals 8 damage, so a health of 9 leaves the second creature alive with 1.
        Assert.Equal((0, 8), (table.Creature(1).Damage, table.Creature(2).Damage));
        Assert.False(table.Creature(2).WasAttackedDirectly);
    }

    [Fact]
    public void The_axe_needs_a_creature_in_sight_at_the_second_position()
    {
        // A line of one has no second position and gets a status of its own. The other cases have
        // a second card that can't be hit: it is covered, it is a summon card, or a lich stands in
        // front of it.
        Assert.Equal(ActionStatus.InvalidTarget, Axe([Foe(1)]).Refusal);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, Axe([Foe(1), Foe(2)], faceUp: 1).Refusal);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, Axe([Foe(1), Summon]).Refusal);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, Axe([Foe(1, CreaturePowerType.Lich), Foe(2)]).Refusal);

        static Skirmish Axe(List<CreatureCardData> line, int? faceUp = null) => new(AbilityCardType.Warrior_03_ThrowAxe, line, faceUp);
    }

    [Fact]
    public void The_berserker_needs_a_kill_of_the_owner_and_a_weaker_neighbour()
    {
        var table = new Skirmish(AbilityCardType.Warrior_04_Berserker, [Foe(1), Foe(2, health: 9), Foe(3), Foe(4)]);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
        // This kill belongs to another adventurer and doesn't count for the owner.
        Defeat(table, 4, table.Game.Adventurers[2]);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
        // Now the owner has killed, but the neighbour 2 has health 9 against the 5 of the victim.
        Defeat(table, 1, table.Owner);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);

        // 2 is stronger than 3, and the only creature beside it
        Defeat(table, 2, table.Owner);
        table.UseOn();
        Assert.Equal([4, 1, 2, 3], table.Graveyard);
    }

    [Fact]
    public void The_berserker_chooses_between_two_neighbours()
    {
        var table = new Skirmish(AbilityCardType.Warrior_04_Berserker, [Foe(1), Foe(2, health: 9), Foe(3), Foe(4)]);
        Defeat(table, 2, table.Owner);
        table.Use();

        // Creature 4 is as weak as the others but didn't stand beside 2; its neighbours were 1 and
        // 3.
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(4));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(3));
        Assert.Equal([1, 4], table.Line);
    }

    [Fact]
    public void Cleave_keeps_what_a_die_is_worth_above_the_creatures_health()
    {
        var table = new Skirmish(AbilityCardType.Warrior_05_Cleave, [Foe(1, health: 3), Foe(2, health: 5)]);
        var dice = table.Owner.ActiveDices[0];
        dice.SetToMaxValue();
        table.Attack(table.Owner, 1);
        // The highest face less the health of 3 leaves 5, so the warrior's die must go up to 8.
        Assert.Equal(5, table.Owner.GetActiveDice(dice.Id)!.Value);

        // A value of 5 against a health of 5 leaves nothing over, and the die is spent.
        table.Attack(table.Owner, 2);
        Assert.False(table.Owner.IsDiceActive(dice.Id));
    }

    /// <summary>As a move of the player, so that the next one can build on it.</summary>
    static void Defeat(Skirmish table, int id, Adventurer attacker)
    {
        // The manager defeats the creature directly, so neither health nor dice matter; the
        // attacker passed here decides whose kill it is.
        table.Game.CreatureCardsManager.DefeatCreatureCardAtLine(new(id), attacker, AbilityCardId.NoId);
        table.Game.Settle();
        table.Game.CreatureCardsManager.NextActionUpkeep();
    }
}
