/*
 * Works through the card manager: the reveal power only passes the draw on, while the front power
 * itself moves one card between two piles. The graveyard is looked up once, at construction, and
 * the deck at each use.
 */
namespace Movra.Logic.Cards;

/// <summary>Calls creatures to the horde, and a buried summon card back into the deck.</summary>
public class CreatureCardAcolyte(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder,
    ICreatureCardsManager creatureCardsManager)
    : CreatureCard(id, data, creatureLineHolder)
{
    [Saved] readonly ICreatureCardsManager _creatureCardsManager = creatureCardsManager;
    [Saved] readonly ICardsPile _graveyard = creatureCardsManager.GetCardsPile(PileType.Graveyard)!;

    public override void TriggerRevealPower(IGameModel gameModel) => _creatureCardsManager.DrawCreatureAndAddToHorde();

    public override void Trigger1stPositionPower(IGameModel gameModel)
    {
        // Takes the first summon card found; with none buried, nothing happens.
        if (_graveyard.FindSummonCards() is not [var summonCard, ..])
            return;
        var deck = _creatureCardsManager.GetCardsPile(PileType.Remaining)!;
        _graveyard.RemoveCreatureCard(summonCard);
        // An empty deck takes index 0 without asking the randomizer, whose range would otherwise
        // be 0 to 0.
        deck.InsertCreatureCard(deck.CardsCount == 0 ? 0 : gameModel.Randomizer.RandomValueInRange(0, deck.CardsCount, 0), summonCard);
    }
}
