using System.Diagnostics.CodeAnalysis;

namespace Movra.Logic.Cards;

/// <summary>Every card of the adversity deck, wherever it lies.</summary>
public interface ICreatureCardsManager
{
    /// <summary>The defeat that the player's previous action caused.</summary>
    DefeatedCreatureInfo? PreviouslyDefeatedCreatureInfo { get; }

    ICardsPile? GetCardsPile(PileType type);
    IAdversityCard? GetCardById(AdversityCardId id);
    bool TryGetCreatureCardAtLine(AdversityCardId id, [NotNullWhen(true)] out CreatureCard? creature);
    ActionStatus_core CanMoveCardToPile(PileType source, PileType destination, IAdversityCard card);
    void MoveCardToPile(PileType source, PileType destination, IAdversityCard card, PileSide side);

    /// <summary>Draws a card to the given position of the line, or to its end.</summary>
    void DrawCreatureAndAddToLine(int? position = null);

    void DrawCreatureAndAddToHorde();
    void CreateNewLine(bool isLastRound);
    void PutDiceAtCreatureCardAtLine(AdversityCardId id, Dice dice);
    void RemoveDiceFromCreatureCardAtLine(AdversityCardId id, Dice dice);
    void MakeDamageToCreatureCardAtLine(AdversityCardId id, int damage, bool isDirectAttack, Adventurer attacker);
    void DefeatCreatureCardAtLine(AdversityCardId id, Adventurer? whoDefeated, AbilityCardId abilityCardId);
    void RemoveCreatureCardFromLine(AdversityCardId id);
    void MoveCreatureToTheBeginningOfLine(AdversityCardId id);
    void MoveCreatureToTheEndOfLine(AdversityCardId id);
    void RestoreFromGraveyard(CreatureCard creature, int linePositionIndex);

    /// <summary>Ages the memory of the last defeat by one action of the player.</summary>
    void NextActionUpkeep();

    void SealDurodadodi(CreatureCard creature);
    void AddToHorde(IAdversityCard card);

    /// <summary>Draws a card into the scouted ones; it stays face down.</summary>
    void DrawCreatureAndReveal();

    void DiscardCardsForTutorial(int count);
}
