namespace Movra.Logic.Cards;

/// <summary>Shields all behind it from direct attacks.</summary>
public class CreatureCardMetalGolem(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override bool IsShieldForDirectAttack => IsPowerActive;
}
