/*
 * Plays the rogue's ability cards in a small game and checks what they do to the line, the piles
 * and the owner. A test builds a Skirmish from one card type and a chosen line, uses the card or
 * attacks with the owner, and reads the result back from the same table. A card that is to be used
 * again within a test has IsExhausted cleared first, because a use can be paid for with the card
 * itself.
 */
using static Movra.Tests.Skirmish;

namespace Movra.Tests;

public class RogueCardsTests
{
    [Fact]
    public void Poison_strengthens_two_attacks_by_the_creatures_in_sight()
    {
        var table = new Skirmish(AbilityCardType.Rogue_01_PoisonBlade, [Foe(1, 99), Foe(2), Foe(3)]);
        table.UseWithDie();
        table.Game.Settle();
        // With both strengthened attacks still pending a second use is refused; once one of them
        // is spent, the card can be used again.
        Assert.Equal(ActionStatus.CardHasNoEffect, table.Refusal);

        // Three creatures are revealed and each adds 2, so the bonus is 6.
        Assert.Equal(6, Bonus());
        Assert.Equal(ActionStatus_core.Ok, table.Refusal);
        Assert.Equal(6, Bonus());
        // The ability and two attacks have used up dice, so they are made active again for the
        // third attack.
        foreach (var dice in table.Owner.Dices)
            table.Owner.MoveFromUsedToActive(dice);
        Assert.Equal(0, Bonus());

        int Bonus()
        {
            var before = table.Creature(1).Damage;
            // Read before the attack, which spends this die and would leave another one in first
            // place.
            var value = table.Owner.ActiveDices[0].Value;
            table.Attack(table.Owner, 1);
            return table.Creature(1).Damage - before - value;
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(200)]
    public void Thrown_daggers_reveal_a_card_and_make_the_owner_stronger(int target)
    {
        var table = new Skirmish(AbilityCardType.Rogue_02_ThrowingDaggers, [Foe(1), Foe(2), Summon], faceUp: 1);
        // Both are taken before the use, because afterwards the lowest die has been raised to its
        // highest face.
        var (range, lowest) = (table.Owner.Range, table.Owner.GetLowestValueDice()!);
        table.Use();
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(1));
        table.Choose(target);

        // Creature() casts to CreatureCard; this lookup works for the summon card 200 without that
        // cast.
        Assert.True(table.Game.CreatureCardsManager.GetCardById(new(target))!.IsRevealed);
        Assert.Equal((range + 1, lowest.MaxValue), (table.Owner.Range, lowest.Value));
    }

    [Fact]
    public void A_backstab_defeats_one_of_two_uncovered_creatures_if_the_dice_can_match_it()
    {
        var table = new Skirmish(AbilityCardType.Rogue_03_Backstab, [Foe(1), Foe(2, 99), Foe(3, 3), Foe(4, 3)], faceUp: 1);
        table.Use();
        Assert.Equal(ActionStatus.InvalidTarget, Reveal(table, 1));
        Assert.Equal(ActionStatus.TooManyCardsSelected, Reveal(table, 2, 3, 4));
        Reveal(table, 2, 3);

        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(1));
        // Creature 2 was revealed by the backstab, but no die can match its health of 99.
        Assert.Equal(ActionStatus.InvalidTarget, table.Choose(2));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(3));
        Assert.Equal([1, 2, 4], table.Line);
    }

    [Fact]
    public void A_backstab_without_a_victim_is_over()
    {
        var table = new Skirmish(AbilityCardType.Rogue_03_Backstab, [Foe(1), Foe(2, 99)], faceUp: 1);
        table.Use();
        Reveal(table, 2);
        Assert.IsNotType<SelectCreatureCardEAD>(table.Game.GetFirstExpected());

        // Clears the exhaustion, so that the refusal comes from the line, where nothing is left to
        // uncover.
        table.Card.IsExhausted = false;
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
    }

    [Fact]
    public void Smoke_takes_a_creatures_power_and_the_life_of_those_who_live_by_it()
    {
        var table = new Skirmish(AbilityCardType.Rogue_04_SmokeBomb,
            [Foe(1, CreaturePowerType.MetalGolem), Foe(2, CreaturePowerType.Shade), Foe(3, CreaturePowerType.FireSerpent)]);
        foreach (var id in new[] { 2, 3, 1 })
        {
            table.Card.IsExhausted = false;
            table.UseOn(id);
        }

        Assert.Equal([1], table.Line);
        // Shade and fire serpent die with their power, while the metal golem lives on without its
        // shield.
        Assert.Equal([2, 3], table.Graveyard);
        Assert.False(table.Creature(1).IsShieldForDirectAttack);
    }

    [Fact]
    public void What_the_rogue_kills_stays_dead()
    {
        var table = new Skirmish(AbilityCardType.Rogue_05_StayDead, [Foe(1, 1), Foe(2, 1)]);
        table.Attack(table.Owner, 1);
        // The passive card works only while fit: the second kill goes to the graveyard as usual.
        table.Card.IsExhausted = true;
        table.Attack(table.Owner, 2);
        Assert.Equal([1], table.Pile(PileType.RemovedFromGame));
        Assert.Equal([2], table.Graveyard);
    }

    static ActionStatus_core Reveal(Skirmish table, params int[] ids) => table.Game.PerformAction(
        new PerformBackstabAbilityPAD(TestGame.Player, [.. ids.Select(id => new AdversityCardId(id))]));
}
