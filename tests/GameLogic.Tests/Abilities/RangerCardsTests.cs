/*
 * Tries the Ranger's five cards on a Skirmish, whose faceUp argument decides how much of the line
 * can be seen. Cards are played with Use and Choose or with UseOn, and the result is read from the
 * line, the graveyard, the dice or the status of a refusal. Where a card starts something that
 * takes further steps, PlayTo carries the game on before the check.
 */
using static Movra.Tests.Skirmish;

namespace Movra.Tests;

public class RangerCardsTests
{
    [Fact]
    public void Elf_senses_show_more_of_the_line_and_block_the_next_reveal_power()
    {
        // goblins jump to the front when they are revealed
        var table = new Skirmish(AbilityCardType.Ranger_01_ElfSenses, [Foe(1), Foe(2, CreaturePowerType.Goblins)], faceUp: 1);
        table.UseOn();

        Assert.True(table.Creature(2).IsRevealed);
        Assert.Equal([1, 2], table.Line);
        table.Card.IsExhausted = false;
        // Nothing is left face down, so even a fit card has nothing to show.
        Assert.Equal(ActionStatus.CardHasNoEffect, table.Use());
    }

    [Fact]
    public void A_long_shot_defeats_what_lies_face_down()
    {
        // Creature 2 falls despite its 99 health, while 1 is refused because it lies face up.
        var table = new Skirmish(AbilityCardType.Ranger_02_LongShot, [Foe(1), Foe(2, health: 99)], faceUp: 1);
        table.Use();

        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(1));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(2));
        Assert.Equal([2], table.Graveyard);
    }

    [Fact]
    public void A_long_shot_at_a_summon_card_defeats_what_it_brings()
    {
        var table = new Skirmish(AbilityCardType.Ranger_02_LongShot, [Foe(1), Summon], faceUp: 1);
        // Noted before the shot, because the creature leaves this pile when it is summoned.
        var durodadodi = table.Pile(PileType.Durodadodi)[0];
        table.UseOn(200);
        table.Game.PlayTo<VirtualWatchPhaseEAD>();

        Assert.Equal([1], table.Line);
        Assert.Contains(durodadodi, table.Graveyard);
    }

    [Fact]
    public void Far_sight_lengthens_everyones_reach_for_a_round()
    {
        var table = new Skirmish(AbilityCardType.Ranger_03_FarSight, [Foe(1)]);
        // ToList reads the ranges now. A lazy query would be evaluated after the card is used and
        // compare the new ranges with themselves plus one.
        var before = table.Game.Adventurers.Select(adventurer => adventurer.Range).ToList();
        table.UseOn();
        Assert.Equal(before.Select(range => range + 1), table.Game.Adventurers.Select(adventurer => adventurer.Range));

        // Upkeep ends the longer reach but does not make the exhausted card fit again.
        table.Owner.EndRoundUpkeep();
        Assert.Equal(before[0], table.Owner.Range);
        Assert.Equal(ActionStatus.CantTriggerExhaustedAbilityCard, table.Use());
    }

    [Fact]
    public void Slumber_sends_a_creature_face_down_to_the_end()
    {
        var table = new Skirmish(AbilityCardType.Ranger_04_Slumber, [Foe(1), Foe(2), Foe(3)]);
        table.Use();
        // Creature 3 is already last and holds no die, so slumber would have nothing to send back.
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(3));
        table.Choose(1);

        Assert.Equal([2, 3, 1], table.Line);
        // The creature lies face down, yet its power counts as active.
        Assert.Equal((false, true), (table.Creature(1).IsRevealed, table.Creature(1).IsPowerActive));
    }

    [Fact]
    public void Slumber_brings_back_a_stolen_die_even_from_the_last_creature()
    {
        var table = new Skirmish(AbilityCardType.Ranger_04_Slumber, [Foe(1), Foe(2)]);
        var stolen = table.Owner.ActiveDices[1];
        table.Game.StealDice(stolen.Id, new(2));
        Assert.False(table.Owner.IsDiceActive(stolen.Id));
        table.Use();
        // The last creature is a valid target here because it holds a stolen die; its place stays
        // the same.
        table.Choose(2);

        Assert.True(table.Owner.IsDiceActive(stolen.Id));
        Assert.Empty(table.Creature(2).Dices);
        Assert.Equal([1, 2], table.Line);
        // The timeline must also record which die came back and from which creature.
        var regained = table.Game.Timeline.GetLastDoneTimelineElement()!.GetFirstResultOfType<RegainDiceRAD>()!;
        Assert.Equal((stolen.Id, new AdversityCardId(2)), (regained.DiceId, regained.AdversityCardId));
    }

    [Fact]
    public void The_sharpshooter_uses_a_spent_die_again_once_a_round()
    {
        // The creature has 99 health so that it outlives both attacks, which spend two dice; one
        // comes back and one stays spent.
        var table = new Skirmish(AbilityCardType.Ranger_05_Sharpshooter, [Foe(1, health: 99)]);
        Assert.Equal(ActionStatus.NoDicesUsedForDirectAttack, table.Refusal);
        table.Attack(table.Owner, 1);
        table.Attack(table.Owner, 1);
        var spent = table.Owner.UsedForDirectAttack[0];
        table.UseOn();

        Assert.True(table.Owner.IsDiceActive(spent.Id));
        Assert.Single(table.Owner.UsedForDirectAttack);
        // A spent die is still there to regain, so the refusal comes from the limit of once a
        // round. The card has no note to show then, and upkeep lifts the limit.
        Assert.Equal(ActionStatus.AbilityCardAlreadyUsed, table.Use());
        Assert.Null(table.Card.GetNote(table.Game));
        table.Card.EndRoundUpkeep();
        Assert.Equal(ActionStatus_core.Ok, table.Use());
    }
}
