/*
 * Checks how adventurers hold their ability cards and dice, and how a direct attack adds up its
 * damage. The card tests work on the equipped and the laid aside list, between which Equip swaps
 * two cards. The dice test asks the whole party for its highest value, and the attack test calls
 * the damage helper directly on a game in the watch phase.
 */
namespace Movra.Tests;

public class AdventurerTests
{
    /// <summary>
    /// xUnit creates the class anew for each test, so changes to this game don't reach another
    /// test.
    /// </summary>
    readonly GameModel _game = TestGame.Start();

    [Fact]
    public void Three_cards_are_equipped_and_the_third_is_exhausted()
    {
        foreach (var adventurer in _game.Adventurers)
        {
            Assert.Equal([0, 1, 2], adventurer.EquippedAbilityCards.Select(card => card.Id.Index));
            Assert.Equal([3, 4], adventurer.NotEquippedAbilityCards.Select(card => card.Id.Index));
            Assert.Equal([false, false, true], adventurer.EquippedAbilityCards.Select(card => card.IsExhausted));
        }
    }

    [Fact]
    public void Each_adventurer_is_dealt_cards_of_their_own_luck()
    {
        // were the hands shuffled alike, all four would agree in every game
        var games = Enumerable.Range(1, 20).Select(seed => TestGame.Start(seed: seed, shuffle: true));
        // A hand is the ids of its equipped cards in order, such as "042". Ids run from 0 to 4 for
        // each adventurer, so the hands can be compared, and one distinct hand would mean that all
        // four are alike.
        Assert.DoesNotContain(games, game => game.Adventurers.Select(Hand).Distinct().Count() == 1);

        static string Hand(Adventurer adventurer) => string.Concat(adventurer.EquippedAbilityCards.Select(card => card.Id.Index));
    }

    [Fact]
    public void A_new_card_takes_the_place_and_the_state_of_the_old_one()
    {
        var ranger = _game.Get(TestGame.Ranger);
        // Taken before the swap, which changes what both lists hold at these positions.
        var (old, other) = (ranger.EquippedAbilityCards[2], ranger.NotEquippedAbilityCards[0]);
        ranger.Equip(other, old);

        Assert.Equal((other, old), (ranger.EquippedAbilityCards[2], ranger.NotEquippedAbilityCards[0]));
        // Exhaustion stays with the place: the new card in the third place takes it over, and the
        // old one becomes fit.
        Assert.Equal((true, false), (other.IsExhausted, old.IsExhausted));
    }

    [Fact]
    public void A_passive_card_helps_only_while_it_is_equipped_and_fit()
    {
        var warrior = _game.Get(TestGame.Warrior);
        var (cleave, other) = (warrior.EquippedAbilityCards[2], warrior.NotEquippedAbilityCards[0]);
        // The order matters: Helps() sees the card still exhausted, then Heal() makes it fit and
        // asks again.
        Assert.Equal([false, true], [Helps(), Heal()]);

        // laid aside it is fit, but doesn't help
        warrior.Equip(other, cleave);
        Assert.Equal((false, false), (cleave.IsExhausted, Helps()));
        warrior.Equip(cleave, other);
        Assert.True(Helps());

        bool Helps() => warrior.HasPerk(PerkType.RecoverDiceValueAboveLimit);

        bool Heal()
        {
            cleave.IsExhausted = false;
            return Helps();
        }
    }

    [Fact]
    public void The_highest_die_is_found_with_all_who_hold_its_value()
    {
        var party = _game.AdventurerManager;
        // Before the first roll there is no die to count, which gives zeros and NoId.
        Assert.Equal((0, 0, DiceId.NoId), Highest());

        party.RollAllDices();
        foreach (var dice in party.GetAllDices())
            dice.Show(1);
        var (warrior, ranger) = (_game.Get(TestGame.Warrior), _game.Get(TestGame.Ranger));
        warrior.Dices[1].UpgradeValue();
        ranger.Dices[0].UpgradeValue();
        ranger.Dices[2].UpgradeValue();
        // Three dice show 2, but the count is of adventurers, so it is 2. The id is that of the
        // first such die in party order.
        Assert.Equal((2, 2, warrior.Dices[1].Id), Highest());

        warrior.SendToRest();
        Assert.Equal((2, 1, ranger.Dices[0].Id), Highest());

        (int, int, DiceId) Highest() => (party.GetMaxDiceValue(includeResting: false, out var holders, out var id), holders, id);
    }

    [Fact]
    public void A_direct_attack_adds_what_the_line_gives_it()
    {
        List<CreatureCardData> foes = [.. new[] { 1, 2, 3 }.Select(id => TestGame.Creature(id, health: 12))];
        var game = TestGame.Start(foes, firewood: 12, creaturesInLine: 3, summonCards: 0).ToWatch(TestGame.Cleric);
        var line = game.CreatureLineHolder;
        line.AddPerk(PerkType.DoubleAllDicesUsedForCreaturesWith10PlusHealth);
        line.AddPerk(PerkType.IncreaseDirectDamageBy2PerRevealedCreature1);
        line.AddPerk(PerkType.IncreaseDirectDamageBy2PerRevealedCreature2);

        var (strong, weak) = ((CreatureCard)line.Cards[0]!, (CreatureCard)line.Cards[1]!);
        // Brings the health left from 12 to 9, below the 10 from which dice are doubled.
        weak.MakeDamage(3, isDirectAttack: false, null);
        GameModelHelper.DirectAttackCreature(game, 5, strong, game.Get(TestGame.Warrior));
        GameModelHelper.DirectAttackCreature(game, 1, weak, game.Get(TestGame.Warrior));
        GameModelHelper.DirectAttackCreature(game, 1, weak, game.Get(TestGame.Warrior));

        // Each of the two bonus perks serves one attack and adds 2 for each of three creatures,
        // after the doubling. The strong one takes 5 * 2 + 6 = 16. The weak one has 3 already,
        // takes 1 + 6 with the second perk, and then a bare 1, which makes 11.
        Assert.Equal((5 * 2 + 6, 3 + 1 + 6 + 1), (strong.Damage, weak.Damage));
    }
}
