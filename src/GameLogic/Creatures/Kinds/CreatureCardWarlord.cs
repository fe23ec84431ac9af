/*
 * Supplies a shared modifier, CreatureHealthIncreasedBy2, as its ongoing one; no health is worked
 * out here.
 */
namespace Movra.Logic.Cards;

/// <summary>Strengthens every other creature.</summary>
public class CreatureCardWarlord(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override CreatureCardsHealthModifier OngoingHealthModifier => CreatureCardsHealthModifier.CreatureHealthIncreasedBy2;
}
