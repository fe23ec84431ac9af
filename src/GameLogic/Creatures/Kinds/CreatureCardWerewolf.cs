/*
 * Supplies the shared modifier ForestCreatureHealthDoubled as its ongoing one; no health is worked
 * out here.
 */
namespace Movra.Logic.Cards;

/// <summary>Doubles the health of the forest's creatures.</summary>
public class CreatureCardWerewolf(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override CreatureCardsHealthModifier OngoingHealthModifier => CreatureCardsHealthModifier.ForestCreatureHealthDoubled;
}
