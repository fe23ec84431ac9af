/*
 * Trades places on reveal: the graveyard's last creature enters the line face down, and this card
 * goes to the bottom of the graveyard.
 */
namespace Movra.Logic.Cards;

/// <summary>Sends the creature buried last into the line and lies down in its grave.</summary>
public class CreatureCardGraveShifter(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder,
    ICardsPile graveyard)
    : CreatureCard(id, data, creatureLineHolder)
{
    [Saved] readonly ICardsPile _graveyard = graveyard;

    public override void TriggerRevealPower(IGameModel gameModel)
    {
        // Another grave shifter is refused, or the two could go on replacing each other.
        if (!_graveyard.TryGetLastCreatureOfPile(out var buried) || buried is CreatureCardGraveShifter
            || !Line.TryGetCardPositionIndex(this, out var position))
            return;
        buried.Upkeep();
        buried.Cover();
        // Goes in at this card's own index, which must be read while this card is still in the
        // line.
        Line.Insert(position, buried);
        _graveyard.RemoveCreatureCard(buried);
        Line.RemoveAdversityCard(this);
        _graveyard.AddCreatureCard(this);
    }
}
