namespace Movra.Logic.Players;

public partial class SensiblePlayer
{
    // Worth in pips: what an action saves or wastes. The steps between the kinds keep them in order whatever the pips say.
    const double OnlyForCards = -1000;
    const double TakingTheAttack = -2000;
    const double Senseless = -3000;

    /// <summary>Only attacks that lead to a kill are good. The wound of a creature that lives is gone with the night.</summary>
    static double WorthOfAttack(GameModel game, DirectAttackPAD attack)
    {
        var creature = (CreatureCard)game.CreatureCardsManager.GetCardById(attack.AdversityCardId)!;
        var value = game.AdventurerManager.GetDiceById(attack.DiceId).Value;
        var waste = WasteOfKilling(game, creature, attack.DiceId, value);
        return waste == null ? Senseless : 0.5 * creature.Attack - waste.Value + 0.01 * value;
    }

    /// <summary>How many pips are lost when this die strikes first and the best of the others finish; none if they can't.</summary>
    static double? WasteOfKilling(GameModel game, CreatureCard creature, DiceId first, int value)
    {
        // Bit n of the sums tells that some of the dice show n together.
        var sums = 1UL << Math.Min(value, 63);
        foreach (var adventurer in game.Adventurers)
        {
            if (adventurer.IsResting || adventurer.IsDead || !game.CanAdventurerDirectAttackCreature(adventurer, creature, out _))
                continue;
            foreach (var dice in adventurer.ActiveDices)
                if (dice.Id != first)
                    sums |= sums << dice.Value;
        }
        var killing = sums >> Math.Min(creature.CurrentHealth, 63);
        return killing == 0 ? null : System.Numerics.BitOperations.TrailingZeroCount(killing);
    }

    static double WorthOfTamedAttack(GameModel game, TamedCreatureAttackPAD attack)
    {
        var tamed = (CreatureCard)game.CreatureCardsManager.GetCardById(attack.TamedCardId)!;
        var creature = (CreatureCard)game.CreatureCardsManager.GetCardById(attack.AdversityCardId)!;
        return tamed.BaseHealth >= creature.CurrentHealth ? creature.CurrentHealth - 0.5 * tamed.BaseHealth : Senseless;
    }

    /// <summary>A die on a card plays no part with its value, so the lowest is the best.</summary>
    static double WorthOfAbility(GameModel game, TriggerAbilityCardWithDicePAD trigger) =>
        AbilityWorth.Now(game, game.AbilityCardsManager.GetCardById(trigger.AbilityCardId)!) is > 0 and var worth
            ? worth - game.AdventurerManager.GetDiceById(trigger.DiceId).Value
            : Senseless;

    /// <summary>Cards are given up only when the dice can't help any more, and only for a creature that would cost more.</summary>
    static double WorthOfAbility(GameModel game, TriggerAbilityCardWithoutDicePAD trigger)
    {
        var card = game.AbilityCardsManager.GetCardById(trigger.AbilityCardId)!;
        var worth = AbilityWorth.Now(game, card);
        if (worth <= 0)
            return Senseless;
        if (!card.RequireDiceOrExhaustionToTrigger)
            return worth;
        var isWorthACard = worth > AbilityWorth.OfExhausting && game.AdventurerManager.AdventurersNotRestingAliveCount() > 1;
        return isWorthACard ? OnlyForCards + worth : Senseless;
    }

    static double WorthOfTarget(GameModel game, SelectCreatureCardPAD choice) =>
        game.CreatureCardsManager.GetCardById(choice.AdversityCardId) is CreatureCard { IsRevealed: true } creature
            ? Strength(creature)
            : AbilityWorth.Unseen;

    /// <summary>A tamed creature should be strong, one that comes back into the line weak.</summary>
    static double WorthFromGraveyard(GameModel game, SelectCreatureCardFromGraveyardPAD choice)
    {
        var isTamed = game.AbilityCardsManager.GetCardById(choice.SourceCardId)!.Type == AbilityCardType.BeastMaster_04_Hunt;
        return isTamed ? Strength(game, choice.AdversityCardId) : -Strength(game, choice.AdversityCardId);
    }
}
