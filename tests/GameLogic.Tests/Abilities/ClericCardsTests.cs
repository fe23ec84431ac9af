/*
 * Tries the Cleric's five cards on a Skirmish, which lays out the line and holds the card under
 * test. Cards are played with Use, UseOn or UseWithDie, and some need several choices before they
 * take effect. Tests then compare the order of the line and piles, or the status with which the
 * card refuses. Several set IsExhausted back to false, so that a later refusal is owed to the lack
 * of targets and not to the spent card.
 */
using static Movra.Tests.Skirmish;

namespace Movra.Tests;

public class ClericCardsTests
{
    [Fact]
    public void A_rebuke_defeats_the_undead()
    {
        // With 99 health, creature 2 falls because of its tag and not through damage.
        var table = new Skirmish(AbilityCardType.Cleric_01_Rebuke, [Foe(1), Foe(2, 99, TagType.Undead)]);
        table.UseOn(2);
        Assert.Equal([1], table.Line);
        Assert.Equal(ActionStatus.CantTriggerExhaustedAbilityCard, table.Refusal);
    }

    /// <summary>
    /// The moved creature takes the position of the other, and those between close up: 1 sent to
    /// the place of 3 turns 1, 2, 3 into 2, 3, 1.
    /// </summary>
    [Theory]
    [InlineData(1, 3, new[] { 2, 3, 1 })]
    [InlineData(3, 1, new[] { 3, 1, 2 })]
    public void A_rebuke_moves_another_creature_to_a_place_that_may_lie_in_the_dark(int moved, int place, int[] line)
    {
        var table = new Skirmish(AbilityCardType.Cleric_01_Rebuke, [Foe(1), Foe(2), Foe(3)]);
        table.Creature(place).Cover();
        table.Use();
        table.Choose(moved);

        // The card remembers the first choice until the second names the place. Choosing the same
        // creature again is refused and keeps the first choice, so the move can still be
        // completed.
        Assert.True(((AbilityCardCleric01)table.Card).IsCreatureSelected);
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(moved));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(place));
        Assert.Equal(line, table.Line);
        Assert.False(((AbilityCardCleric01)table.Card).IsCreatureSelected);
    }

    [Fact]
    public void A_rebuked_creature_keeps_its_ongoing_power()
    {
        var table = new Skirmish(AbilityCardType.Cleric_01_Rebuke, [Foe(1), Foe(2, CreaturePowerType.Werewolf), Foe(3, 5, TagType.Forest)]);
        table.UseOn(2, 1);
        // The forest creature starts with 5 health and has 10 while the werewolf's power lasts, so
        // a power lost in the move would show here.
        Assert.Equal(10, table.Creature(3).Health);
    }

    [Fact]
    public void A_creature_beside_no_other_can_only_be_rebuked_if_it_is_undead()
    {
        // A summon card does not count as a neighbour to change places with. The undead creature
        // needs none, since it is defeated and not moved.
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, Rebuke([Foe(1), Summon]).Refusal);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, Rebuke([Foe(1)]).Refusal);
        Assert.Equal(ActionStatus_core.Ok, Rebuke([Foe(1, 5, TagType.Undead)]).Refusal);

        static Skirmish Rebuke(List<CreatureCardData> line) => new(AbilityCardType.Cleric_01_Rebuke, line, faceUp: 1);
    }

    [Fact]
    public void Cleansing_defeats_all_undead_in_sight()
    {
        // Creature 4 is undead but lies face down, so it is spared, and afterwards it is no target
        // for a second use either.
        var table = new Skirmish(AbilityCardType.Cleric_02_CleanseUndead,
            [Foe(1, 99, TagType.Undead), Foe(2), Foe(3, 99, TagType.Undead), Foe(4, 5, TagType.Undead)], faceUp: 3);
        table.UseOn();
        Assert.Equal([1, 3], table.Graveyard);
        table.Card.IsExhausted = false;
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
    }

    [Fact]
    public void Banished_undead_and_durodadodi_go_under_the_deck_healed()
    {
        var table = new Skirmish(AbilityCardType.Cleric_03_Banish,
            [Foe(1, 9, TagType.Undead), Foe(2), Foe(3, 5, TagType.Durodadodi)]);
        // The wound is dealt first, so that the damage of 0 at the end proves the healing.
        table.Attack(table.Owner, 1);
        // Paid with a die, the card stays fit and can be used a second time for creature 3.
        table.UseWithDie();
        Assert.Equal(ActionStatus.CreatureIsNotUndeadOrDurodadodi, table.Choose(2));
        table.Choose(1);
        table.Game.Settle();
        table.UseOn(3);

        Assert.Equal([2], table.Line);
        // The deck is drawn from the front, so its last two places are the bottom, in the order of
        // banishing.
        Assert.Equal([1, 3], table.Pile(PileType.Remaining)[^2..]);
        Assert.Equal(0, table.Creature(1).Damage);
    }

    [Fact]
    public void Blinding_light_reveals_two_cards_without_their_reveal_powers()
    {
        var table = new Skirmish(AbilityCardType.Cleric_04_BlindingLight,
            [Foe(1), Foe(2), Foe(3, CreaturePowerType.Goblins), Foe(4, CreaturePowerType.Goblins)], faceUp: 1);
        table.Use();
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(1));
        table.Choose(3);
        table.Choose(4);
        table.Game.Settle();

        // Goblins jump to the front when their reveal power works, so an unchanged line shows that
        // it did not.
        Assert.Equal([1, 2, 3, 4], table.Line);
        Assert.Equal([true, false, true, true], table.CreatureLine.Cards.Select(card => card!.IsRevealed));
    }

    [Fact]
    public void Blinding_light_asks_for_no_more_cards_than_lie_in_the_dark()
    {
        // a revealed summon card doesn't count as one in the dark
        var table = new Skirmish(AbilityCardType.Cleric_04_BlindingLight, [Foe(1), Summon, Foe(3)], faceUp: 2);
        table.Use();
        // Only creature 3 is left in the dark, so this one choice completes the card instead of
        // the usual two.
        table.Choose(3);
        Assert.IsNotType<SelectCreatureCardEAD>(table.Game.GetFirstExpected());

        table.Card.IsExhausted = false;
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
    }

    [Fact]
    public void The_ward_sends_the_first_creature_to_the_horde_once_a_round()
    {
        var table = new Skirmish(AbilityCardType.Cleric_05_ProtectiveWard, [Foe(1), Foe(2), Foe(3)]);
        table.UseOn();

        Assert.Equal([2, 3], table.Line);
        // The creature is laid at the end of the horde pile.
        Assert.Equal(1, table.Pile(PileType.Horde)[^1]);
        // The ward is limited by rounds and not by exhaustion, so upkeep alone makes it usable
        // again.
        Assert.False(table.Card.IsExhausted);
        Assert.Equal(ActionStatus.AbilityCardAlreadyUsed, table.Refusal);
        table.Card.EndRoundUpkeep();
        Assert.Equal(ActionStatus_core.Ok, table.Refusal);
    }

    [Fact]
    public void The_ward_needs_a_creature_at_the_front()
    {
        var table = new Skirmish(AbilityCardType.Cleric_05_ProtectiveWard, [Foe(1), Summon]);
        // The summon card now holds the first place, and creature 1 behind it does not count as
        // the front.
        table.CreatureLine.MoveCreatureToTheBeginningOfLine(new(200));
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
    }
}
