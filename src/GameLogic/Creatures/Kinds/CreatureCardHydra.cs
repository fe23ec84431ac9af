namespace Movra.Logic.Cards;

/// <summary>Falls for good only when it stands alone.</summary>
public class CreatureCardHydra(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override bool HasDefeatedPower => false;
    public override bool GoToEndOfLineIfNotAlone => IsPowerActive;
}
