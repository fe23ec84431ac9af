/*
 * Plays the first two nights of the tutorial game with fixed moves and checks after each step how
 * many dice are left. The test method holds the script, and the small methods below it turn its
 * steps into moves on the one game in _game. RefreshLine stands between the moves, as the watch
 * goes on only when the line has come to rest. Each step builds on the one before, so their order
 * cannot be changed.
 */
using static Movra.Tests.TestGame;

namespace Movra.Tests;

/// <summary>Plays the tutorial's moves. It tells its steps by the number of dice left, so the data must lead to these numbers.</summary>
public class TutorialScriptTests
{
    const int Player = TestGame.Player;

    /// <summary>
    /// Made from the tutorial data as it is, because its order of cards and its dice are what is
    /// under test.
    /// </summary>
    readonly GameModel _game = new(new NewGameData(GameData.Tutorial));

    [Fact]
    public void The_first_two_nights_go_as_told()
    {
        _game.StartGame();

        ExpectWatchWithDice(9);
        Attack(Warrior, 0, AdversityCardId.Bear2Id);
        ExpectWatchWithDice(8);
        Attack(Ranger, 0, AdversityCardId.BanditId);
        ExpectWatchWithDice(7);
        Attack(Warrior, 1, AdversityCardId.GoblinId);
        ExpectWatchWithDice(6);
        UseCard(AbilityCardType.Warrior_04_Berserker, 2);
        ExpectWatchWithDice(5);
        UseCard(AbilityCardType.Cleric_02_CleanseUndead, 2);
        // This card costs two dice of the count, from 5 to 3, though only one is named in the
        // move.
        ExpectWatchWithDice(3);
        AttackVampireWithAllDice();
        Assert.IsType<EndWatchPhaseEAD>(_game.GetFirstExpected());
        Assert.Equal(0, _game.AdventurerManager.ActiveDiceCount());

        _game.Do(new EndWatchPhasePAD(Player));
        _game.Do(new ActivateLocationPAD());
        _game.Do(new RollAllDicesPAD());
        // Must come before HealWarrior, which looks for the adventurer who is resting.
        _game.Do(new SelectAdventurerToRestPAD(Player, Warrior));
        HealWarrior();
        Assert.Equal(12, _game.AdventurerManager.ActiveDiceCount());
        _game.Do(new CampAdventurerSpecialActionPAD(Player, Warrior, new DiceId(Warrior, 2)));
        Assert.Equal(11, _game.AdventurerManager.ActiveDiceCount());
        _game.Do(new ChopWoodPAD(Player, new DiceId(Warrior, 0), 0));
        _game.Do(new ChopWoodPAD(Player, new DiceId(Warrior, 1), 1));
        _game.Do(new EndCampPhasePAD(Player));

        Assert.True(RefreshLine(), "No summon card shows itself on the second night.");
        // The camp used the three dice of the resting Warrior: 12 less 1 for the special action
        // and 2 for the wood leaves 9.
        ExpectWatchWithDice(9);
    }

    void Attack(AdventurerId adventurer, int dice, AdversityCardId creature) =>
        _game.Do(new DirectAttackPAD(Player, new DiceId(adventurer, dice), creature));

    void UseCard(AbilityCardType type, int dice)
    {
        var card = _game.AbilityCardsManager.GetCardByType(type)!;
        _game.Do(new TriggerAbilityCardWithDicePAD(Player, new DiceId(card.Id.AdventurerId, dice), card.Id));
    }

    void AttackVampireWithAllDice()
    {
        // Single makes sure that the vampire is alone in the line, so each die left has the same
        // target.
        var vampire = Assert.Single(_game.CreatureLineHolder.Cards)!;
        foreach (var dice in _game.AdventurerManager.GetAllDices())
            if (_game.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId)!.IsDiceActive(dice.Id))
            {
                Attack(dice.Id.AdventurerId, dice.Id.Index, vampire.Id);
                RefreshLine();
            }
    }

    void HealWarrior()
    {
        // Single fails unless exactly one card of the resting adventurer is exhausted at this
        // point.
        var exhausted = _game.AdventurerManager.GetRestingAdventurer()!.EquippedAbilityCards.Single(card => card.IsExhausted);
        _game.Do(new SelectAbilityCardToHealPAD(Player, ListOf(exhausted.Id)));
    }

    void ExpectWatchWithDice(int count)
    {
        // An attack leaves a refresh of the line to be done first, and the watch is expected again
        // only after it.
        RefreshLine();
        Assert.IsType<VirtualWatchPhaseEAD>(_game.GetFirstExpected());
        Assert.Equal(count, _game.AdventurerManager.ActiveDiceCount());
    }

    /// <summary>Lets the line come to rest, paying what summon cards ask for, and tells whether one was seen.</summary>
    bool RefreshLine()
    {
        var sawSummonCard = false;
        while (true)
        {
            // Looked at on each turn of the loop and kept once true, as a summon card seen now may
            // be gone from the line after the next move.
            sawSummonCard |= _game.CreatureLineHolder.IsSummonRevealedAtLine;
            if (_game.GetFirstExpected() is SelectAbilityCardToExhaustEAD price)
            {
                // One unexhausted card of the first adventurer who is awake pays for each demand.
                // First throws if that adventurer has none left.
                var paid = _game.NotRestingAdventurers[0].EquippedAbilityCards.First(card => !card.IsExhausted);
                _game.Do(new SelectAbilityCardToExhaustPAD(Player, ListOf(paid.Id), price.Source));
            }
            else if (_game.GetFirstExpected() is TriggerRefreshCreaturesLineEAD)
                _game.Do(new TriggerRefreshCreaturesLinePAD(Player));
            else
                return sawSummonCard;
        }
    }
}
