namespace Movra.Logic;

/// <summary>Rules that several actions share.</summary>
public static partial class GameModelHelper
{
    /// <summary>Strikes a creature with the value of a die or of a tamed creature, as the perks of the line change it.</summary>
    public static void DirectAttackCreature(IGameModel gameModel, int baseAttackValue, CreatureCard creature, Adventurer attacker)
    {
        var value = baseAttackValue;
        var line = gameModel.CreatureLineHolder;
        if (line.HasPerk(PerkType.DoubleAllDicesUsedForCreaturesWith10PlusHealth)
            && creature.CurrentHealth >= AbilityCardWarrior02.ActivationThreshold)
            value *= 2;
        if (TakeCharge(line, PerkType.IncreaseDirectDamageBy2PerRevealedCreature1)
            || TakeCharge(line, PerkType.IncreaseDirectDamageBy2PerRevealedCreature2))
            value += 2 * line.RevealedCardsCount;

        gameModel.CreatureCardsManager.MakeDamageToCreatureCardAtLine(creature.Id, value, true, attacker);
        gameModel.Timeline.AddRADToCurrentAction(new CreatureCardHealthChangedRAD(creature.Id, value));
    }

    static bool TakeCharge(ICreatureLineHolder line, PerkType charge)
    {
        if (!line.HasPerk(charge))
            return false;
        line.RemovePerk(charge);
        return true;
    }
}
