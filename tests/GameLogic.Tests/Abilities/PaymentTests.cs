/*
 * Checks what using an ability costs. An active card takes a die, once a round, or is exhausted
 * itself; passive and free abilities refuse a die. Each test reads the status of an attempt, and
 * where it matters the dice left and the card's exhaustion.
 */
using static Movra.Tests.Skirmish;

namespace Movra.Tests;

public class PaymentTests
{
    [Fact]
    public void An_ability_costs_one_die_a_round_or_the_card_itself()
    {
        var table = new Skirmish(AbilityCardType.Wizard_02_Shockbolt, [Foe(1), Foe(2), Foe(3)]);

        Assert.Equal(ActionStatus_core.Ok, table.UseWithDie());
        table.Choose(1);
        table.Game.Settle();
        // The die is spent and the card stays fit. A second die is refused in the same round, but
        // exhausting the card still works and leaves the two dice alone.
        Assert.Equal((2, false), (table.Owner.ActiveDices.Count, table.Card.IsExhausted));
        Assert.Equal(ActionStatus.AbilityCardAlreadyTriggeredByDice, table.UseWithDie());

        table.UseOn(2);
        Assert.Equal((2, true), (table.Owner.ActiveDices.Count, table.Card.IsExhausted));
        Assert.Equal(ActionStatus.CantTriggerExhaustedAbilityCard, table.Use());
        Assert.Equal([3], table.Line);
    }

    [Theory]
    [InlineData(AbilityCardType.Warrior_05_Cleave, PerkType.RecoverDiceValueAboveLimit)]
    [InlineData(AbilityCardType.Rogue_05_StayDead, PerkType.RemoveDefeatedCreatures)]
    public void A_passive_ability_works_while_it_is_fit_and_never_by_itself(AbilityCardType type, PerkType perk)
    {
        var table = new Skirmish(type, [Foe(1), Foe(2)]);

        Assert.Equal(ActionStatus.PassiveAbilityCardsDoNotRequireDice, table.UseWithDie());
        Assert.Equal(ActionStatus.CantTriggerPassiveAbilityCard, table.Refusal);

        // The perk follows the card's state at once: it goes as soon as the card is exhausted,
        // with no upkeep between.
        Assert.True(table.Owner.HasPerk(perk));
        table.Card.IsExhausted = true;
        Assert.False(table.Owner.HasPerk(perk));
    }

    /// <summary>
    /// These abilities are not passive, yet they answer a die with the same status as passive ones.
    /// </summary>
    [Theory]
    [InlineData(AbilityCardType.Ranger_05_Sharpshooter)]
    [InlineData(AbilityCardType.Cleric_05_ProtectiveWard)]
    [InlineData(AbilityCardType.Wizard_05_Illuminate)]
    [InlineData(AbilityCardType.BeastMaster_05_Tracking)]
    public void A_free_ability_takes_no_die(AbilityCardType type) =>
        Assert.Equal(ActionStatus.PassiveAbilityCardsDoNotRequireDice, new Skirmish(type, [Foe(1)]).UseWithDie());
}
