/*
 * Checks what the rules of the watch allow and what its moves lead to, on small unshuffled games
 * whose creatures are written out in each test. TestGame.Start deals the line and ToWatch rests
 * the Cleric and plays on to the first watch, so the Warrior, the Ranger and the Rogue have dice.
 * From there a test asks IsActionLegal, which returns a status, or makes a move with Do, which
 * fails the test unless the move is legal. After a move a refresh of the line may be expected
 * first, and Settle or PlayTo works that off before the next check.
 */
namespace Movra.Tests;

public class WatchTests
{
    const int Player = TestGame.Player;

    [Fact]
    public void Attacks_need_a_revealed_creature_in_reach_and_an_unused_die()
    {
        var game = TestGame.Start([Enemy(1, 20), Enemy(2, 20), Enemy(3, 20)], summonCards: 0).ToWatch(TestGame.Cleric);
        var (warrior, ranger) = (game.Get(TestGame.Warrior), game.Get(TestGame.Ranger));
        // The id is kept because ActiveDices[0] is another die once this one has attacked.
        // Creature 2 has 20 health, so it is still there as a target afterwards.
        var used = ranger.ActiveDices[0].Id;
        game.Do(new DirectAttackPAD(Player, used, new(2)));
        game.Settle();

        Assert.Equal(ActionStatus_core.Ok, Attack(ranger.ActiveDices[0].Id, 2));
        Assert.Equal(ActionStatus.DiceAlreadyUsed, Attack(used, 2));
        Assert.Equal(ActionStatus.CreatureNotInRange, Attack(warrior.ActiveDices[0].Id, 2));
        Assert.Equal(ActionStatus.CantAttackUnrevealedCreatureCard, Attack(ranger.ActiveDices[0].Id, 3));
        // The number 260 is one of the filler creatures, 250 to 279, that TestGame.Start puts
        // under the given deck, while no card has the number 999. The two get different answers.
        Assert.Equal(ActionStatus.NoCardWithId, Attack(ranger.ActiveDices[0].Id, 260));
        Assert.Equal(ActionStatus.CardIsIllegal, Attack(ranger.ActiveDices[0].Id, 999));
        Assert.Equal(ActionStatus.AdventurerDoNotHaveThisTamedCreature,
            game.IsActionLegal(new TamedCreatureAttackPAD(Player, ranger.Id, new(3), new(2))));

        ActionStatus_core Attack(DiceId dice, int target) => game.IsActionLegal(new DirectAttackPAD(Player, dice, new(target)));
    }

    /// <summary>
    /// The die gives up only the health it had to take: 6 against 4 leaves 2. With 4 against 4
    /// nothing is left, the die is no longer active, and GetActiveDice gives null.
    /// </summary>
    [Theory]
    [InlineData(6, 4, 2)]
    [InlineData(4, 4, null)]
    public void Cleave_keeps_what_a_die_has_left_over(int dieValue, int health, int? left)
    {
        var game = TestGame.Start([Enemy(1, health), Enemy(2, 20)], summonCards: 0).ToWatch(TestGame.Cleric);
        var warrior = game.Get(TestGame.Warrior);
        warrior.AddPerk(PerkType.RecoverDiceValueAboveLimit);
        // The value is set before the attack, so the result does not hang on the roll.
        var die = warrior.ActiveDices[0].Show(dieValue);
        game.Do(new DirectAttackPAD(Player, die.Id, new(1)));
        game.Settle();

        Assert.Equal(left, warrior.GetActiveDice(die.Id)?.Value);
        Assert.Equal([new AdversityCardId(1)], game.Graveyard.Cards.Select(card => card.Id));
    }

    [Fact]
    public void After_the_first_attack_taken_every_creature_attacks_in_turn()
    {
        var game = TestGame.Start([Enemy(1, 20, attack: 2), Enemy(2, 20, attack: 1)], creaturesInLine: 2, summonCards: 0)
            .ToWatch(TestGame.Cleric);
        game.Do(new TakeAttackFromCreaturePAD(Player));

        // Expected cuts the ending EAD off the type names. Only the first three entries are
        // compared, as more may be waiting behind them.
        Assert.Equal(["SelectAbilityCardToExhaust", "TriggerRefreshCreaturesLine", "TakeAttackFromCreature"], game.Expected()[..3]);
        Assert.False(game.CanPlayerMakeWatchActions);
        // Counted after the first attack was taken, so the one card more is what the rest of the
        // watch adds.
        var horde = game.Horde.CardsCount;
        game.PlayTo<EndWatchPhaseEAD>();
        Assert.Equal(horde + 1, game.Horde.CardsCount);
        // The sum leaves out the Cleric, who rests.
        Assert.Equal(3, game.NotRestingAdventurers.Sum(adventurer => adventurer.NotExhaustedAbilityCardsCount));
    }

    /// <summary>The attacker takes the health it gave to the next creature along with it.</summary>
    [Fact]
    public void An_attack_expected_from_a_creature_that_dies_on_its_own_is_dropped()
    {
        List<CreatureCardData> deck = [Enemy(1, 9, 1, CreaturePowerType.Werewolf), Enemy(2, 3, 1, CreaturePowerType.Empty, TagType.Forest)];
        var game = TestGame.Start(deck, creaturesInLine: 2, summonCards: 0).ToWatch(TestGame.Cleric);
        // Creature 2 has 3 health of its own and takes 4 damage, so only the health given by
        // creature 1 keeps it alive. When creature 1 has attacked and left, creature 2 dies before
        // its own attack, and it alone lies in the graveyard.
        game.CreatureCardsManager.MakeDamageToCreatureCardAtLine(new(2), 4, false, game.Get(TestGame.Warrior));
        game.Do(new TakeAttackFromCreaturePAD(Player));

        game.PlayTo<EndWatchPhaseEAD>();
        Assert.Equal([new AdversityCardId(2)], game.Graveyard.Cards.Select(card => card.Id));
    }

    [Fact]
    public void A_die_on_an_ability_card_must_be_its_owners_and_unused()
    {
        var game = TestGame.Start([Enemy(1, 5), Enemy(2, 5)], summonCards: 0).ToWatch(TestGame.Cleric);
        var (warrior, ranger) = (game.Get(TestGame.Warrior), game.Get(TestGame.Ranger));
        var (throwAxe, cleave) = (warrior.EquippedAbilityCards[1].Id, warrior.EquippedAbilityCards[2]);
        var used = warrior.ActiveDices[0].Id;
        // Takes the die away without an attack, so the line and the cards stay as they were dealt.
        warrior.PullOutFromActive(used, wasUsedForDirectAttack: true);

        // Both the die and the card are spent here, and the card is what the answer names.
        Assert.Equal(ActionStatus.CantTriggerExhaustedAbilityCard, Trigger(used, cleave.Id));
        Assert.Equal(ActionStatus.ItIsNotDiceOfProperAdventurer, Trigger(ranger.ActiveDices[0].Id, throwAxe));
        Assert.Equal(ActionStatus.DiceAlreadyUsed, Trigger(used, throwAxe));
        game.Do(new TriggerAbilityCardWithDicePAD(Player, warrior.ActiveDices[0].Id, throwAxe));
        game.Settle();
        Assert.Equal([new AdversityCardId(2)], game.Graveyard.Cards.Select(card => card.Id));
        // ActiveDices[0] is now a third, unused die, so it is the card that is refused.
        Assert.Equal(ActionStatus.AbilityCardAlreadyTriggeredByDice, Trigger(warrior.ActiveDices[0].Id, throwAxe));

        ActionStatus_core Trigger(DiceId dice, AbilityCardId card) =>
            game.IsActionLegal(new TriggerAbilityCardWithDicePAD(Player, dice, card));
    }

    [Fact]
    public void A_backstab_that_can_defeat_nobody_asks_for_no_target()
    {
        var game = TestGame.Start([Enemy(1, 5), Enemy(2, 5), Enemy(3, 99), Enemy(4, 99)], summonCards: 0).ToWatch(TestGame.Cleric);
        // Both creatures named have 99 health, more than the die can take, so no choice of a
        // creature comes up and the refresh of the line is next.
        Backstab(game, 3, 4);

        Assert.IsType<TriggerRefreshCreaturesLineEAD>(game.GetFirstExpected());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_backstab_can_strike_the_creature_that_a_summon_card_brings(bool isChosenByThePlayer)
    {
        // The creature with the id -2 is dealt as a summon card, and the backstab names it as 200.
        // It lies third in the line, which is why the summoned creature is looked for at index 2.
        var game = TestGame.Start([Enemy(1, 5), Enemy(2, 5), Enemy(-2, 0), Enemy(4, 99)], creaturesInLine: 4).ToWatch(TestGame.Cleric);
        if (isChosenByThePlayer)
            game.CreatureLineHolder.AddPerk(PerkType.SelectDurodadodiIfSummonCard);
        // With 8 on each die of the Rogue, whichever one triggers the card is strong enough for
        // the creature that comes.
        foreach (var dice in game.Get(TestGame.Rogue).Dices)
            dice.Show(8);
        Backstab(game, 200, 4);
        // Takes the first legal move for whatever is asked before, which with the perk includes
        // the choice of the Durodadodi.
        game.PlayTo<SelectCreatureCardEAD>();

        var summoned = game.CreatureLineHolder.Cards[2]!;
        Assert.True(summoned is CreatureCard { IsDurodadodi: true });
        game.Do(new SelectCreatureCardPAD(Player, summoned.Id, Card(game, AbilityCardType.Rogue_03_Backstab).Id));
        Assert.Contains(summoned, game.Graveyard.Cards);
    }

    [Fact]
    public void Two_summon_cards_seen_at_once_are_fatal_when_one_Durodadodi_is_left()
    {
        var game = TestGame.Start([Enemy(1, 5), Enemy(2, 5), Enemy(-2, 0), Enemy(-2, 0)], creaturesInLine: 4, summonCards: 2)
            .ToWatch(TestGame.Cleric);
        game.CreatureLineHolder.AddPerk(PerkType.SelectDurodadodiIfSummonCard);
        // Leaves one Durodadodi for two summon cards, so the second card finds none and the game
        // is lost.
        while (game.Durodadodi.CardsCount > 1)
            game.Durodadodi.RemoveCreatureCard((CreatureCard)game.Durodadodi.Cards[0]);
        Backstab(game, 200, 201);

        game.PlayTo<GameOverEAD>();
        Assert.False(((GameOverEAD)game.GetFirstExpected()!).IsVictory);
    }

    [Fact]
    public void Only_creatures_of_the_graveyard_are_chosen_from_it()
    {
        var game = TestGame.Start([Enemy(1, 1), Enemy(2, 5)], summonCards: 0).ToWatch(TestGame.Cleric);
        // One health is within reach of whatever the die shows, so creature 1 is sure to lie in
        // the graveyard while creature 2 stays in the line.
        game.Do(new DirectAttackPAD(Player, game.Get(TestGame.Warrior).ActiveDices[0].Id, new(1)));
        game.Settle();
        var source = Card(game, AbilityCardType.Warrior_04_Berserker).Id;
        // The choice is put on the timeline by hand, so the Berserker card need not be triggered
        // and only gives its id as the source.
        game.Timeline.AddEAD(new SelectCreatureCardFromGraveyardEAD(Player, source, TagType.All));

        Assert.Equal(ActionStatus_core.Ok, Choose(1));
        Assert.Equal(ActionStatus.InvalidTarget, Choose(2));
        Assert.Equal(ActionStatus.NoCardWithId, Choose(999));

        ActionStatus_core Choose(int id) => game.IsActionLegal(new SelectCreatureCardFromGraveyardPAD(Player, new(id), source));
    }

    /// <summary>
    /// Triggers the card with the Rogue's first active die and then names the targets. Both moves
    /// must be legal, and the second is only an answer to the first.
    /// </summary>
    static void Backstab(GameModel game, params int[] targets)
    {
        var (rogue, backstab) = (game.Get(TestGame.Rogue), Card(game, AbilityCardType.Rogue_03_Backstab));
        // An exhausted card cannot be triggered, so it is made ready whatever state the game left
        // it in.
        backstab.IsExhausted = false;
        game.Do(new TriggerAbilityCardWithDicePAD(Player, rogue.ActiveDices[0].Id, backstab.Id));
        game.Do(new PerformBackstabAbilityPAD(Player, [.. targets.Select(id => new AdversityCardId(id))]));
    }

    static AbilityCard Card(GameModel game, AbilityCardType type) => game.AbilityCardsManager.GetCardByType(type)!;

    static CreatureCardData Enemy(
        int id, int health, int attack = 1, CreaturePowerType power = CreaturePowerType.Empty, params List<TagType> tags) =>
        TestGame.Creature(id, health, attack, power, tags);
}
