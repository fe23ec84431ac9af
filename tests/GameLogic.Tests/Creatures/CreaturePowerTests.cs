/*
 * Checks what the special powers of creatures do when a card is revealed, reaches the front or is
 * defeated, and while it simply stands in the line. Most tests lay out a CardTable, refresh it
 * until nothing is due, and compare the line, the firewood and the next expected action. Effects
 * that need a decision leave a question on the timeline, which is read but not answered here.
 * Order in the line and in the graveyard matters throughout, so cards are compared by position.
 */
using static Movra.Logic.Cards.CreaturePowerType;

namespace Movra.Tests;

public class CreaturePowerTests
{
    [Fact]
    public void Powers_fire_when_their_cards_say()
    {
        var table = new CardTable();
        Assert.All(Enum.GetValues<CreaturePowerType>(), kind =>
        {
            var card = table.Card(kind);
            // Reflection finds the class that declares the method in use. If that is not
            // CreatureCard, the kind overrides the trigger, and the matching Has property must say
            // so. Going through the whole enum brings a newly added kind under the same check.
            bool Does(string trigger) => card.GetType().GetMethod(trigger)!.DeclaringType != typeof(CreatureCard);
            Assert.Equal(Does(nameof(card.TriggerRevealPower)), card.HasRevealPower);
            Assert.Equal(Does(nameof(card.Trigger1stPositionPower)), card.Has1stPositionPower);
            Assert.Equal(Does(nameof(card.TriggerDefeatedPower)), card.HasDefeatedPower);
        });
    }

    /// <summary>
    /// Starting from 7 logs, a fae burns 1 and a wyvern or ember drake 3, while a bandit leaves the
    /// fire alone. A null type means that no question is left waiting.
    /// </summary>
    [Theory]
    [InlineData(Fae, 6, null)]
    [InlineData(Wyvern, 4, typeof(TriggerRefreshCreaturesLineEAD))]
    [InlineData(EmberDrake, 4, typeof(SelectAbilityCardToExhaustEAD))]
    [InlineData(Bandit, 7, typeof(SelectDiceToStealEAD))]
    public void Comes_to_the_front(CreaturePowerType kind, int firewood, Type? asksFor)
    {
        var table = new CardTable();
        table.LineUp(table.Card(kind));
        table.Refresh();

        Assert.Equal(firewood, table.Game.Firewood.Level);
        Assert.Equal(asksFor, table.Expected?.GetType());
        // Single demands one trigger in all, so a power that fires twice or at another moment also
        // fails.
        Assert.Equal(PowerTiming.FirstPosition, table.Results.OfType<CreatureCardPowerTriggeredRAD>().Single().PowerTiming);
    }

    [Theory]
    [InlineData(Treant, 9, null)]
    [InlineData(WraithLord, 7, typeof(SelectAbilityCardToExhaustEAD))]
    public void Falls(CreaturePowerType kind, int firewood, Type? asksFor)
    {
        var table = new CardTable();
        var creature = table.Card(kind);
        table.LineUp(creature);
        // The damage equals the default health of 5, and it falls before the refresh, so the
        // defeat is handled before the creature could act from the front.
        table.Hit(creature, 5);
        table.Refresh();

        Assert.Equal(firewood, table.Game.Firewood.Level);
        Assert.Equal(asksFor, table.Expected?.GetType());
        Assert.Equal(PowerTiming.Defeated, table.Results.OfType<CreatureCardPowerTriggeredRAD>().Single().PowerTiming);
    }

    [Fact]
    public void Goblins_rush_to_the_front_and_a_pyromancer_to_the_back()
    {
        var table = new CardTable();
        var (wolf, goblins, pyromancer, bear) = (table.Card(), table.Card(Goblins), table.Card(Pyromancer), table.Card());
        table.LineUp(wolf, goblins);
        table.Refresh();
        Assert.Equal([goblins, wolf], table.Line.Cards);

        table.Line.RemoveAdversityCard(goblins);
        table.LineUp(pyromancer, bear);
        // The fire lights two places. When the pyromancer leaves the second, the bear moves up
        // into the light.
        table.Refresh();
        Assert.Equal([wolf, bear, pyromancer], table.Line.Cards);
    }

    [Fact]
    public void A_pyromancer_burns_wood_for_every_creature_buried_but_itself()
    {
        var table = new CardTable();
        var (pyromancer, wolf) = (table.Card(Pyromancer), table.Card());
        table.LineUp(pyromancer, wolf);
        table.Refresh();

        table.Hit(wolf, 5);
        table.Refresh();
        // The wolf's burial costs one log, 7 to 6.
        Assert.Equal(6, table.Game.Firewood.Level);

        // Neither a summon card nor the pyromancer's own burial burns wood, so the level holds at
        // 6.
        table.Bury(new SummonCard(new AdversityCardId(200)));
        table.Hit(pyromancer, 5);
        table.Refresh();
        Assert.Equal(6, table.Game.Firewood.Level);

        // With the pyromancer out of the line, a new grave must cost nothing; if it still reacted,
        // the level would drop to 5.
        table.Bury(table.Card());
        Assert.Equal(6, table.Game.Firewood.Level);
    }

    [Fact]
    public void A_fell_beast_calls_one_creature_a_round()
    {
        var table = new CardTable();
        var (beast, called, next) = (table.Card(FellBeast), table.Card(), table.Card());
        // Turned face up beforehand to show that a called creature is still announced as new,
        // exactly once.
        called.Reveal(table.Game);
        table.PutInDeck(called, next);
        table.LineUp(beast);
        table.Refresh();
        Assert.Equal([called, beast], table.Line.Cards);
        Assert.Single(table.Results.OfType<NewCreatureAppearedRAD>(), result => result.CardId == called.Id);

        table.Hit(called, 5);
        table.Refresh();
        // The place before the beast is free again and the deck still holds a card, but the call
        // is spent until EndRoundUpkeep.
        Assert.Equal([beast], table.Line.Cards);

        beast.EndRoundUpkeep();
        table.Refresh();
        Assert.Equal([next, beast], table.Line.Cards);
    }

    [Fact]
    public void A_vampire_takes_the_highest_die_and_lives_on_it()
    {
        var table = new CardTable();
        var (ranger, warrior) = (table.Game.Adventurers[0], table.Game.Adventurers[1]);
        // Leaves only the ranger's dice to steal from, so the highest can be worked out
        // beforehand. It has to be a lone highest, since equal dice lead to a question instead,
        // and the fixed seed keeps the roll the same.
        warrior.MarkAllDicesAsUsed();
        var highest = ranger.Dices.Max(dice => dice.Value);
        // Health 9 is more than a six-sided die can show, so its own health and the stolen value
        // cannot be confused.
        var vampire = table.Card(Vampire, health: 9);
        table.LineUp(vampire);

        table.Refresh();

        Assert.Equal(highest, vampire.Health);
        Assert.Equal(2, ranger.ActiveDices.Count);
        // The upkeep ends the hold of the die, and the vampire is back to its base health.
        vampire.Upkeep();
        Assert.Equal(9, vampire.Health);
    }

    [Fact]
    public void A_vampire_leaves_the_choice_between_equal_dice_to_the_player()
    {
        var table = new CardTable();
        foreach (var dice in table.Game.AdventurerManager.GetAllDices())
            dice.SetToMaxValue();
        var vampire = table.Card(Vampire);
        table.LineUp(vampire);

        table.Refresh();

        var choice = Assert.IsType<SelectDiceToStealEAD>(table.Expected);
        // With the dice at 6 there is no single highest, so the question sets 6 as the lowest
        // value that may be chosen.
        Assert.Equal((vampire.Id, 6), (choice.SourceCardId, choice.MinDiceValue));
    }

    [Fact]
    public void Golem_and_lich_shield_all_behind_them()
    {
        var table = new CardTable();
        var (wolf, golem, lich, bear) = (table.Card(), table.Card(MetalGolem), table.Card(Lich), table.Card());
        // No refresh follows: both shields work while the cards are still face down.
        table.LineUp(wolf, golem, lich, bear);

        // The golem at index 1 covers indices 2 and 3 against direct attacks. The lich at 2 covers
        // only 3 against ability cards. Neither covers itself.
        Assert.Equal([false, false, true, true], Enumerable.Range(0, 4).Select(table.Line.IsShieldedForDirectAttack));
        Assert.Equal([false, false, false, true], table.Line.Cards.Select(card => table.Line.IsShieldedForAbilityCard(card!)));

        golem.DisablePower(table.Game);
        lich.DisablePower(table.Game);
        Assert.False(table.Line.IsShieldedForDirectAttack(3));
        Assert.False(table.Line.IsShieldedForAbilityCard(bear));
    }

    [Fact]
    public void A_grave_shifter_trades_places_with_the_newest_grave()
    {
        var table = new CardTable();
        var (wolf, shifter, bear) = (table.Card(), table.Card(GraveShifter), table.Card());
        table.Bury(bear);
        table.LineUp(wolf, shifter);
        table.Refresh();
        // The bear takes the very place of the shifter, and the shifter goes to the graveyard in
        // exchange.
        Assert.Equal([wolf, bear], table.Line.Cards);
        Assert.Equal([shifter], table.Graveyard.Cards);

        var second = table.Card(GraveShifter);
        table.Line.RemoveAdversityCard(bear);
        table.LineUp(second);
        table.Refresh();
        // The newest grave is now the first shifter, and a shifter does not trade with its own
        // kind, so the second one stays.
        Assert.Equal([wolf, second], table.Line.Cards);
    }

    [Theory]
    [InlineData(GoblinChief, TagType.Goblin)]
    [InlineData(Necromancer, TagType.Undead)]
    public void The_strongest_followers_return_to_stand_before_their_leader(CreaturePowerType kind, TagType tag)
    {
        var table = new CardTable(firewood: 1);
        var weak = table.Card(health: 4, tags: tag);
        var (strong, alsoStrong) = (table.Card(health: 6, tags: tag), table.Card(health: 6, tags: tag));
        // The strongest card of all, with health 9, lacks the tag and must stay buried, as must
        // the weak follower.
        table.Bury(weak, strong, alsoStrong, table.Card(health: 9));
        var chief = table.Card(kind);
        table.LineUp(chief);

        table.Refresh();

        // Of two followers with equal health, the one buried later stands in front.
        Assert.Equal([alsoStrong, strong, chief], table.Line.Cards);
        // One log lights a single place, so the power itself must have revealed the others.
        Assert.All(table.Line.Cards, card => Assert.True(card!.IsRevealed));
    }

    [Fact]
    public void A_wyvern_rider_calls_every_wyvern()
    {
        var table = new CardTable(firewood: 15);
        var (rider, first, second, wolf) = (table.Card(WyvernRider), table.Card(Wyvern), table.Card(Wyvern), table.Card());
        table.Bury(first, second, table.Card(tags: TagType.Dragon));
        table.LineUp(rider, wolf);
        table.Refresh();
        // Wyverns are chosen by their power, not by the dragon tag, so the third grave stays. The
        // newest grave ends up next to the rider.
        Assert.Equal([rider, second, first, wolf], table.Line.Cards);
    }

    [Fact]
    public void An_acolyte_feeds_the_horde_and_returns_a_summon_card()
    {
        var table = new CardTable();
        var (drawn, left, summonCard) = (table.Card(), table.Card(), new SummonCard(new AdversityCardId(200)));
        table.PutInDeck(drawn, left);
        table.Bury(summonCard);
        table.LineUp(table.Card(Acolyte));

        table.Refresh();

        Assert.Equal(0, table.Graveyard.CardsCount);
        Assert.Equal(1, table.Game.Horde.CardsCount);
        // The card that goes to the horde may be the returned summon card itself, so both piles
        // are searched.
        Assert.Contains(summonCard, table.Deck.Cards.Concat(table.Game.Horde.Cards));
    }

    [Fact]
    public void A_hydra_falls_for_good_only_when_alone()
    {
        var table = new CardTable();
        var (hydra, wolf) = (table.Card(Hydra, health: 8), table.Card());
        table.LineUp(hydra, wolf);
        table.Refresh();

        table.Hit(hydra, 8);
        table.Refresh();
        // While the wolf lives, the hydra returns at the end of the line with its wounds healed.
        Assert.Equal([wolf, hydra], table.Line.Cards);
        Assert.Equal(8, hydra.CurrentHealth);

        // The wolf must go first: the hydra stays dead only if nobody else is left in the line.
        table.Creatures.DefeatCreatureCardAtLine(wolf.Id, null, AbilityCardId.NoId);
        table.Creatures.DefeatCreatureCardAtLine(hydra.Id, null, AbilityCardId.NoId);
        Assert.Empty(table.Line.Cards);
        Assert.Equal([wolf, hydra], table.Graveyard.Cards);
    }

    [Fact]
    public void A_hydra_without_health_of_its_own_does_not_rise_for_ever()
    {
        var table = new CardTable();
        table.LineUp(table.Card(Hydra, health: 2, tags: TagType.Dragon), table.Card());
        // 2 - 2 leaves it without health even when unhurt. If it rose it would die again at once,
        // and Refresh would run into its limit of steps.
        table.Line.AddModifier(CreatureCardsHealthModifier.DragonCreatureHealthDecreasedBy2);
        table.Refresh();
        Assert.Single(table.Line.Cards);
    }

    [Fact]
    public void A_blocked_reveal_power_is_spent_on_the_next_creature_whatever_its_kind()
    {
        var table = new CardTable();
        var (wolf, goblins) = (table.Card(), table.Card(Goblins));
        table.Line.AddPerk(PerkType.BlockNextRevealCreaturePower);
        // The same perk counts twice. The wolf uses one up although it has no reveal power, and
        // the second keeps the goblins from rushing forward.
        table.Line.AddPerk(PerkType.BlockNextRevealCreaturePower);
        table.LineUp(wolf, goblins);
        table.Refresh();
        Assert.Equal([wolf, goblins], table.Line.Cards);
        Assert.Empty(table.Line.Perks);
    }

    [Fact]
    public void An_unknown_power_makes_a_plain_creature() =>
        Assert.Equal(typeof(CreatureCard), new CardTable().Card((CreaturePowerType)30).GetType());
}
