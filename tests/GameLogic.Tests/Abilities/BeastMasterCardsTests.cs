/*
 * Tries the Beast Master's five cards, each on a Skirmish that lays out a line of creatures, a
 * deck and the one card. Tame and Bury prepare the table, Use or UseOn plays the card, and Choose
 * answers when it asks for a target. The outcome is read from the order of the line and piles, or
 * from the status of a refusal. Creatures go by the first number given to Foe, and the summon card
 * is 200.
 */
using static Movra.Tests.Skirmish;

namespace Movra.Tests;

public class BeastMasterCardsTests
{
    /// <summary>
    /// Tests that tame or bury 11 to 13 pass these as the deck. All bear the forest tag, without
    /// which a creature cannot be tamed.
    /// </summary>
    static readonly List<CreatureCardData> Beasts = [Foe(11, 5, TagType.Forest), Foe(12, 5, TagType.Forest), Foe(13, 5, TagType.Forest)];

    [Fact]
    public void A_beast_of_the_forest_can_be_tamed_while_there_are_fewer_than_two()
    {
        var table = new Skirmish(AbilityCardType.BeastMaster_01_TameBeast, [Foe(1), Foe(2, 5, TagType.Forest)], deck: Beasts).Tame(11);
        table.Use();
        // A refused choice leaves the card waiting, so the next one needs no second Use.
        Assert.Equal(ActionStatus.OnlyForestCreaturesCouldBeTamed, table.Choose(1));
        table.Choose(2);

        Assert.Equal([1], table.Line);
        Assert.Equal([11, 2], table.Owner.TamedCreatures.Select(creature => creature.Id.Index));
        Assert.Equal([11, 2], table.Pile(PileType.Tamed));

        // Beast 12 is of the forest too, so only the limit of two stands in its way.
        Assert.False(table.Card.CanCreatureBeTamed(table.Creature(12), table.Game, out var status));
        Assert.Equal(ActionStatus.TamedCreaturesLimitReached, status);
    }

    [Fact]
    public void A_snared_creature_is_the_next_to_be_drawn()
    {
        var table = new Skirmish(AbilityCardType.BeastMaster_02_SetSnares, [Foe(1), Foe(2)], faceUp: 1);
        table.Use();
        // Only the first card lies face up, so 2 cannot be snared.
        Assert.Equal(ActionStatus.UnrevealedCreatureCanNotBeTarget, table.Choose(2));
        table.Choose(1);
        Assert.Equal([2], table.Line);
        // The front of the remaining pile is drawn first.
        Assert.Equal(1, table.Pile(PileType.Remaining)[0]);
    }

    [Fact]
    public void A_sentry_falls_with_the_last_creature_of_the_line()
    {
        var table = new Skirmish(AbilityCardType.BeastMaster_03_AnimalSentry, [Foe(1), Foe(2, 99)], faceUp: 1, deck: Beasts);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
        table.Tame(11).UseOn();

        Assert.Equal([1], table.Line);
        // The creature that was struck is buried before the sentry, and its 99 health does not
        // save it.
        Assert.Equal([2, 11], table.Graveyard);
        Assert.Empty(table.Owner.TamedCreatures);
    }

    [Fact]
    public void A_summon_card_that_a_lone_sentry_strikes_brings_nothing()
    {
        var table = new Skirmish(AbilityCardType.BeastMaster_03_AnimalSentry, [Foe(1), Summon], faceUp: 1, deck: Beasts).Tame(11);
        table.UseOn();
        Assert.Equal([1], table.Line);
        // The summon card goes to the graveyard like a creature, and the line gains nobody.
        Assert.Equal([200, 11], table.Graveyard);
    }

    [Fact]
    public void With_two_tamed_creatures_the_player_chooses_the_sentry()
    {
        var table = new Skirmish(AbilityCardType.BeastMaster_03_AnimalSentry, [Foe(1), Foe(2)], deck: Beasts).Tame(11).Tame(12);
        table.Use();
        // With a single tamed creature there was nothing to choose; with two, the game waits for
        // this action.
        table.Game.Do(new SelectTamedCreaturePAD(TestGame.Player, new(12), table.Card.Id));

        Assert.Equal([2, 12], table.Graveyard);
        Assert.Equal([11], table.Owner.TamedCreatures.Select(creature => creature.Id.Index));
    }

    [Fact]
    public void A_hunt_brings_a_beast_back_from_the_graveyard()
    {
        // Creature 14 has no forest tag, so a graveyard with it alone offers no target.
        var table = new Skirmish(AbilityCardType.BeastMaster_04_Hunt, [Foe(1)], deck: [.. Beasts, Foe(14)]).Bury(14);
        Assert.Equal(ActionStatus.NoValidTargetForAbilityCard, table.Refusal);
        table.Bury(11).Bury(12).Use();
        Assert.Equal(ActionStatus.InvalidTarget, table.ChooseFromGraveyard(14));
        Assert.Equal(ActionStatus_core.Ok, table.ChooseFromGraveyard(12));

        Assert.Equal([14, 11], table.Graveyard);
        Assert.Equal([12], table.Pile(PileType.Tamed));
        // The card is made fit again and 11 still lies in the graveyard, so the refusal can only
        // come from 12 and 13 filling both places.
        table.Card.IsExhausted = false;
        table.Tame(13);
        Assert.Equal(ActionStatus.TamedCreaturesLimitReached, table.Refusal);
    }

    [Fact]
    public void Tracking_tames_the_beast_at_the_front_once_a_round()
    {
        var table = new Skirmish(AbilityCardType.BeastMaster_05_Tracking,
            [Foe(1, 5, TagType.Forest), Foe(2, 5, TagType.Forest), Foe(3, 5, TagType.Forest)]);
        table.Use();
        // All three are of the forest, so it is the position alone that rules out 2.
        Assert.Equal(ActionStatus.OnlyCreatureAtFirstPositionCanBeTarget, table.Choose(2));
        table.Choose(1);
        Assert.Equal([2, 3], table.Line);

        // Creature 2 has moved to the front and would qualify, but the card has done its work for
        // the round. Upkeep frees it again, and it was never exhausted.
        Assert.False(table.Card.CanBeTarget(table.Creature(2), table.Game, out var status));
        Assert.Equal(ActionStatus.AbilityCardAlreadyUsed, status);
        table.Card.EndRoundUpkeep();
        Assert.Equal((ActionStatus_core.Ok, false), (table.Refusal, table.Card.IsExhausted));
    }

    /// <summary>Burying the tamed creature puts the fire out, and the card given for it makes the fire burn further than before.</summary>
    [Fact]
    public void The_line_comes_to_rest_only_after_a_tamed_creatures_attack_is_paid_for()
    {
        var table = new Skirmish(AbilityCardType.BeastMaster_01_TameBeast,
            [Foe(1, 1), Foe(2, CreaturePowerType.Pyromancer), Foe(3)], faceUp: 2, deck: Beasts).Tame(11);
        // ModifyFirewood takes a difference, so this sets the level to 1 whatever it was: from 4
        // it would add -3.
        table.Game.Firewood.ModifyFirewood(1 - table.Game.Firewood.Level);
        table.Game.Firewood.AddPerk(PerkType.IncreaseFireRangeUntilEndOfRound);
        TestGame.Do(table.Game, new TamedCreatureAttackPAD(TestGame.Player, table.Owner.Id, new(11), new(1)));
        table.Game.PlayTo<VirtualWatchPhaseEAD>();

        Assert.Equal([2, 3], table.Line);
        // No refresh of the line may be outstanding once the watch phase is reached.
        Assert.False(table.CreatureLine.IsRefreshExpected);
    }
}
