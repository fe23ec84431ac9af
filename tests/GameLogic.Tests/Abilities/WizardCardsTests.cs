/*
 * Checks the wizard's ability cards, which mostly ask for one or two targets after they are
 * triggered. A test triggers the card on a Skirmish, offers wrong targets first and the right one
 * last, and then compares the line and the graveyard. This order works because a rejected choice
 * leaves the card waiting for another one. Both lists are compared in order, so they also show
 * where a card ends up.
 */
using static Movra.Tests.Skirmish;

namespace Movra.Tests;

public class WizardCardsTests
{
    [Fact]
    public void A_curse_defeats_a_creature_that_was_attacked()
    {
        // Health 99 lets creature 1 survive the attack, so that its defeat below can come from the
        // curse alone.
        var table = new Skirmish(AbilityCardType.Wizard_01_Curse, [Foe(1, 99), Foe(2, 99)]);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
        table.Attack(table.Owner, 1);
        table.Use();

        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(2));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(1));
        Assert.Equal([2], table.Line);
    }

    [Fact]
    public void The_shockbolt_defeats_up_to_health_8()
    {
        var table = new Skirmish(AbilityCardType.Wizard_02_Shockbolt, [Foe(1, 9), Foe(2, 8)]);
        table.Use();
        // Health 9 is just above the limit, 8 just on it.
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(1));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(2));
        Assert.Equal([1], table.Line);
    }

    [Fact]
    public void Polymorph_swaps_a_creature_with_a_buried_one()
    {
        var table = new Skirmish(AbilityCardType.Wizard_03_Polymorph, [Foe(1), Foe(2), Foe(3, 5, TagType.Forest)],
            deck: [Foe(11), Foe(12, CreaturePowerType.Werewolf), Foe(13)]);
        Assert.Equal(ActionStatus.NoCardAtGraveyard, table.Refusal);
        table.Bury(11).Bury(12).Bury(13);
        // The power is switched off before the swap, so that the last check can show that
        // returning to the line restores it.
        table.Creature(12).DisablePower(table.Game);
        table.Use();
        table.Choose(2);

        // Creature 3 exists but stands in the line, not in the graveyard.
        Assert.Equal(ActionStatus.InvalidTarget, table.ChooseFromGraveyard(3));
        Assert.Equal(ActionStatus_core.Ok, table.ChooseFromGraveyard(12));
        // The two cards trade places exactly: 12 stands where 2 stood, and 2 lies where 12 lay.
        Assert.Equal([1, 12, 3], table.Line);
        Assert.Equal([11, 2, 13], table.Graveyard);

        // what comes back works again: a werewolf makes the forest stronger
        Assert.Equal(10, table.Creature(3).Health);
    }

    [Fact]
    public void Chaos_blast_defeats_two_neighbours_and_draws_another()
    {
        var table = new Skirmish(AbilityCardType.Wizard_04_ChaosBlast, [Foe(1), Foe(2), Foe(3), Foe(4)], faceUp: 3, deck: [Foe(11)]);
        table.Use();
        table.Choose(3);

        // After 3 the second target must be a revealed neighbour: 1 is too far away, 3 is already
        // chosen, and 4 is beside it but covered.
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(1));
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(3));
        Assert.Equal(ActionStatus.UnrevealedCreatureCanNotBeTarget, table.Choose(4));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(2));
        Assert.Equal([1, 4, 11], table.Line);
        Assert.Equal([2, 3], table.Graveyard);
    }

    [Fact]
    public void Chaos_blast_begins_only_where_it_can_end()
    {
        var table = new Skirmish(AbilityCardType.Wizard_04_ChaosBlast, [Foe(1), Foe(2), Foe(3), Foe(4)]);
        table.Creature(3).Cover();
        table.Use();
        // The only neighbour of 4 is the covered 3, so a blast begun there would find no second
        // target. Creature 1 has the revealed 2 beside it.
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(4));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(1));

        table = new Skirmish(AbilityCardType.Wizard_04_ChaosBlast, [Foe(1), Summon, Foe(3)]);
        // All three cards are face up, but the summon card parts the two creatures, so no pair of
        // neighbours is left.
        Assert.Equal(ActionStatus.NeedAtLeastTwoRevealedCards, table.Refusal);
    }

    [Fact]
    public void Illuminating_reveals_a_card_for_some_firewood_three_times_a_round()
    {
        var table = new Skirmish(AbilityCardType.Wizard_05_Illuminate, [Foe(1), Foe(2), Foe(3), Foe(4), Foe(5)], faceUp: 1);
        for (var left = 2; left >= 0; left--)
        {
            // No target is chosen; the first covered card from the front is revealed.
            table.UseOn();
            Assert.Equal(left, table.Card.PossibleUsageCountLeft);
        }

        // Skirmish starts with 5 firewood, and each of the three uses burns 1.
        Assert.Equal(5 - 3, table.Game.Firewood.Level);
        Assert.Equal([true, true, true, true, false], table.CreatureLine.Cards.Select(card => card!.IsRevealed));
        Assert.Equal(ActionStatus.AbilityCardAlreadyUsed, table.Refusal);

        table.Card.EndRoundUpkeep();
        // A new round gives the uses back; this one reveals the fifth card, after which nothing is
        // covered.
        table.UseOn();
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
    }
}
