namespace Movra.Logic.Cards;

/// <summary>Returns for the next watch when it was buried last.</summary>
public class CreatureCardSkeletons(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override bool HasDefeatedPower => false;
    public override bool ReturnFromGraveyardAtBeginningOfWatchPhase => true;
}
