using System.Diagnostics.CodeAnalysis;

namespace Movra.Logic.Cards;

/// <summary>The row of cards that the watch faces; position 0 is the front.</summary>
public interface ICreatureLineHolder : IPerksHolder, ICreatureCardsHealthModifierHolder
{
    /// <summary>The cards in order. A defeated creature leaves a hole until the line closes up.</summary>
    IReadOnlyList<IAdversityCard?> Cards { get; }

    int CardsCount => Cards.Count;
    int RevealedCardsCount { get; }
    int UnRevealedCardsCount => CardsCount - RevealedCardsCount;
    int SummonCardsCount { get; }

    bool TryGetFirstUnrevealedCard([NotNullWhen(true)] out IAdversityCard? card);
    bool TryGetCardPositionIndex(IAdversityCard card, out int index);
    bool TryGetCardNextToCard(int index, [NotNullWhen(true)] out CreatureCard? creature);
    bool TryGetCardPrevToCard(int index, [NotNullWhen(true)] out CreatureCard? creature);
    bool TryGetCreatureCardAtLine(AdversityCardId id, [NotNullWhen(true)] out CreatureCard? creature);
    bool TryGetCardAtLine(AdversityCardId id, [NotNullWhen(true)] out IAdversityCard? card);

    bool IsRefreshExpected { get; }
    bool IsSummonRevealedAtLine { get; }
    bool IsShieldedForDirectAttack(int index);
    bool IsShieldedForAbilityCard(IAdversityCard card);

    /// <summary>Does the first thing that is due, and tells what happened; false when nothing is due.</summary>
    bool TryExecuteRefreshStep(out List<ResultActionData_core> results);

    void Insert(int index, IAdversityCard card);
    void MarkToReveal(IAdversityCard card);
    void Add(IAdversityCard card);
    void Clear();
    void MoveCreatureToTheBeginningOfLine(AdversityCardId id);
    void MoveCreatureToTheEndOfLine(AdversityCardId id);
    void RemoveAdversityCard(IAdversityCard card);
    void SetTrap(Dice dice);
}
