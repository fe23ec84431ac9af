/*
 * Lets game rules search, change and watch an ordered pile that mixes creatures and summon cards.
 * Searches for creatures return CreatureCard, the general ones the shared interface. Listeners to
 * the two events get both the card and the pile, so one handler can serve several piles.
 */
using System.Diagnostics.CodeAnalysis;

namespace Movra.Logic.Cards;

public delegate void CardAddedToPileAction(IAdversityCard card, ICardsPile pile);
public delegate void CardRemovedFromPileAction(IAdversityCard card, ICardsPile pile);

/// <summary>A pile of cards; position 0 is its top.</summary>
public interface ICardsPile
{
    event CardAddedToPileAction? EventCardAddedToPile;
    event CardRemovedFromPileAction? EventCardRemovedFromPile;

    IReadOnlyList<IAdversityCard> Cards { get; }
    int CardsCount { get; }

    IAdversityCard? FindCardWithID(AdversityCardId id);
    List<CreatureCard> FindCreatureCardsWithTag(TagType tag);
    List<CreatureCard> FindCreatureCardsWithPower(CreaturePowerType power);
    List<SummonCard> FindSummonCards();
    List<IAdversityCard> FindCardsWithPredicate(Predicate<IAdversityCard> test);

    /// <summary>
    /// Takes a summon card too, in spite of its name; the acolyte's power relies on that.
    /// </summary>
    void RemoveCreatureCard(IAdversityCard card);

    /// <summary>Puts the card at the bottom.</summary>
    void AddCreatureCard(IAdversityCard card);

    void InsertCreatureCard(int index, IAdversityCard card);
    bool TryGetFirstCreatureOfPile([NotNullWhen(true)] out CreatureCard? creature);
    /// <summary>
    /// AddCreatureCard puts cards at this end, so in the graveyard this finds the creature buried
    /// latest.
    /// </summary>
    bool TryGetLastCreatureOfPile([NotNullWhen(true)] out CreatureCard? creature);
    void Shuffle(Randomizer_core randomizer);
    bool TryGetPositionIndex(IAdversityCard card, out int index);
}
