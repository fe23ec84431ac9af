/*
 * Keeps adversity cards in order, index 0 first, and searches them by id, type, tag or power.
 * Adding goes through InsertCreatureCard, and adding and removing both raise their event after the
 * list has changed, so listeners see the new state. Shuffle reorders the cards without raising
 * either event.
 */
using System.Diagnostics.CodeAnalysis;

namespace Movra.Logic.Cards;

public class CardsPile : ICardsPile
{
    public event CardAddedToPileAction? EventCardAddedToPile;
    public event CardRemovedFromPileAction? EventCardRemovedFromPile;

    [Saved] readonly List<IAdversityCard> _cardsList = [];

    public IReadOnlyList<IAdversityCard> Cards => _cardsList;
    public int CardsCount => _cardsList.Count;

    public void AddCreatureCard(IAdversityCard card) => InsertCreatureCard(_cardsList.Count, card);

    public void InsertCreatureCard(int index, IAdversityCard card)
    {
        // The index may run from 0 to CardsCount; anything else throws before the event is raised.
        _cardsList.Insert(index, card);
        EventCardAddedToPile?.Invoke(card, this);
    }

    public void RemoveCreatureCard(IAdversityCard card)
    {
        // Goes backwards so that a removal does not shift entries still to be checked. Cards are
        // matched by id, not by object.
        for (var i = _cardsList.Count - 1; i >= 0; i--)
            if (_cardsList[i].Id == card.Id)
                _cardsList.RemoveAt(i);
        EventCardRemovedFromPile?.Invoke(card, this);
    }

    public IAdversityCard? FindCardWithID(AdversityCardId id)
    {
        foreach (var card in _cardsList)
            if (card.Id == id)
                return card;
        return null;
    }

    public List<IAdversityCard> FindCardsWithPredicate(Predicate<IAdversityCard> test) => _cardsList.FindAll(test);
    public List<CreatureCard> FindCreatureCardsWithTag(TagType tag) => Find<CreatureCard>(card => card.HasTag(tag));
    public List<CreatureCard> FindCreatureCardsWithPower(CreaturePowerType power) => Find<CreatureCard>(card => card.Power == power);
    public List<SummonCard> FindSummonCards() => Find<SummonCard>(_ => true);

    public bool TryGetFirstCreatureOfPile([NotNullWhen(true)] out CreatureCard? creature)
    {
        // Only the first card counts: when it is not a creature the result is false, even if
        // creatures follow.
        creature = _cardsList is [CreatureCard first, ..] ? first : null;
        return creature != null;
    }

    public bool TryGetLastCreatureOfPile([NotNullWhen(true)] out CreatureCard? creature)
    {
        creature = _cardsList is [.., CreatureCard last] ? last : null;
        return creature != null;
    }

    public bool TryGetPositionIndex(IAdversityCard card, out int index)
    {
        // The index is -1 when the card is not here, so use it only after a true result.
        index = _cardsList.IndexOf(card);
        return index >= 0;
    }

    public void Shuffle(Randomizer_core randomizer)
    {
        var shuffled = randomizer.Shuffle(_cardsList, 0);
        // Refills the same list instead of replacing it, so whoever holds Cards sees the new
        // order.
        _cardsList.Clear();
        _cardsList.AddRange(shuffled);
    }

    /// <summary>
    /// Builds a new list in pile order, empty when nothing matches, so a caller can change the pile
    /// while going through the result.
    /// </summary>
    List<T> Find<T>(Predicate<T> test) where T : class, IAdversityCard
    {
        var found = new List<T>();
        foreach (var card in _cardsList)
            if (card is T match && test(match))
                found.Add(match);
        return found;
    }
}
