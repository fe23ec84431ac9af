namespace Movra.Logic.Cards;

/// <summary>Shields all behind it from ability cards.</summary>
public class CreatureCardLich(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override bool IsShieldForCardAbilities => IsPowerActive;
}
