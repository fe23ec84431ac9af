using System.Numerics;

namespace Movra.Logic.Players;

/// <summary>Reckons what it takes to bring a creature down with the dice that reach it.</summary>
static class KillPrice
{
    /// <summary>What a creature that the dice can't bring down counts for beyond its health.</summary>
    const double OutOfReach = 3;

    /// <summary>The highest sum of dice that is told apart.</summary>
    const int HighestSum = 62;

    /// <summary>The pips for that much health, without the one die that is needed elsewhere.</summary>
    public static double Of(GameModel game, CreatureCard creature, int health, DiceId without) =>
        health <= 0 ? 0 : WithDice(game, creature, health, without) ?? health + OutOfReach;

    /// <summary>None when the dice don't suffice.</summary>
    /// <param name="spent">What is already sure to hit; its die is to be left out then.</param>
    public static int? WithDice(GameModel game, CreatureCard creature, int health, DiceId without, int spent = 0)
    {
        health = Math.Min(WithHelp(game.CreatureLineHolder, health), HighestSum);
        // Bit n of the sums tells that some of the dice show n together.
        var sums = 1UL << spent;
        var isNothingWasted = false;
        foreach (var adventurer in game.Adventurers)
        {
            if (!adventurer.IsOnWatch || adventurer.IsDead || !game.CanAdventurerDirectAttackCreature(adventurer, creature, out _))
                continue;
            isNothingWasted |= adventurer.HasPerk(PerkType.RecoverDiceValueAboveLimit) && adventurer.HasAnyActiveDice;
            foreach (var dice in adventurer.ActiveDices)
                if (dice.Id != without)
                    sums |= sums << dice.Value;
        }
        var killing = sums >> health;
        if (killing == 0)
            return null;
        return health + (isNothingWasted ? 0 : BitOperations.TrailingZeroCount(killing));
    }

    /// <summary>What a poisoned attack deals beyond its die.</summary>
    public static int PoisonDamage(ICreatureLineHolder line) => 2 * line.RevealedCardsCount;

    /// <summary>Abilities used before can make the dice count for more.</summary>
    static int WithHelp(ICreatureLineHolder line, int health)
    {
        if (line.HasPerk(PerkType.IncreaseDirectDamageBy2PerRevealedCreature1))
            health -= PoisonDamage(line);
        if (line.HasPerk(PerkType.IncreaseDirectDamageBy2PerRevealedCreature2))
            health -= PoisonDamage(line);
        if (line.HasPerk(PerkType.DoubleAllDicesUsedForCreaturesWith10PlusHealth) && health >= AbilityCardWarrior02.ActivationThreshold)
            health = health * 2 / 3; // not half, since much of a doubled die is wasted
        return Math.Max(1, health);
    }
}
