/*
 * Keeps the cards in order, index 0 at the front, and answers questions about places, neighbours
 * and shields. The manager fills and empties the row through Insert, Add, Clear and
 * RemoveAdversityCard, while creatures found dead in it are handled by the refresh steps, which
 * work on the same fields. Perks and health modifiers are kept beside the row until they are
 * removed by name or together with the creature that carries them. The manager listens to
 * EventCardDefeated to bury the fallen.
 */
using System.Diagnostics.CodeAnalysis;

namespace Movra.Logic.Cards;

public delegate void CardDefeatedAction(CreatureCard card, Adventurer? whoDefeated);
public delegate void CardInsertedAction(IAdversityCard card);

/// <summary>The row of cards that the watch faces, with all that lasts on it: perks, health modifiers, the trap.</summary>
/// <remarks>What happens by itself happens in refresh steps, one thing at a time, so that each can be seen.</remarks>
public partial class CreatureCardsLine(GameModel gameModel) : ICreatureLineHolder
{
    public event CardDefeatedAction? EventCardDefeated;
    public event CardInsertedAction? EventCardInserted;

    /// <summary>
    /// An entry is null from the step that defeats a creature to the step that closes the hole, so
    /// a search must cope with null.
    /// </summary>
    [Saved] readonly List<IAdversityCard?> _line = [];
    [Saved] AdversityCardId _lastTriggeredFrom1stPositionCardId = AdversityCardId.NoId;
    [Saved] readonly GameModel _gameModel = gameModel;
    [Saved] readonly List<PerkType> _perks = [];
    [Saved] readonly List<CreatureCardsHealthModifier> _healthModifiers = [];
    [Saved] Dice? _diceForTrap;
    [Saved] readonly List<IAdversityCard> _cardsToReveal = [];

    public IReadOnlyList<IAdversityCard?> Cards => _line;
    /// <summary>
    /// Holes count as well until they are closed.
    /// </summary>
    public int CardsCount => _line.Count;
    public IReadOnlyList<PerkType> Perks => _perks;
    public IReadOnlyList<CreatureCardsHealthModifier> HealthModifiers => _healthModifiers;

    /// <summary>How many positions, from the front, the fire lights.</summary>
    public int FireRange => _gameModel.Firewood.Range;

    public int RevealedCardsCount => Count(card => card is CreatureCard { IsRevealed: true });
    public int SummonCardsCount => Count(card => card is SummonCard);
    public bool IsSummonRevealedAtLine => _line.Exists(card => card is SummonCard { IsRevealed: true });

    public bool TryGetFirstUnrevealedCard([NotNullWhen(true)] out IAdversityCard? card)
    {
        card = _line.Find(card => card is { IsRevealed: false });
        return card != null;
    }

    public bool TryGetCardPositionIndex(IAdversityCard card, out int index)
    {
        index = _line.IndexOf(card);
        return index >= 0;
    }

    /// <summary>
    /// Looks towards the back and skips holes and summon cards: in the row creature, hole, summon
    /// card, creature, index 0 finds the one at 3. The test of index in the loop makes -1, the
    /// answer for a card not found, give false instead of the first creature.
    /// </summary>
    public bool TryGetCardNextToCard(int index, [NotNullWhen(true)] out CreatureCard? creature)
    {
        creature = null;
        for (var i = index + 1; index >= 0 && i < _line.Count && creature == null; i++)
            creature = _line[i] as CreatureCard;
        return creature != null;
    }

    /// <summary>
    /// The same towards the front. Index 0 and -1 both give false, and index may not exceed
    /// CardsCount.
    /// </summary>
    public bool TryGetCardPrevToCard(int index, [NotNullWhen(true)] out CreatureCard? creature)
    {
        creature = null;
        for (var i = index - 1; i >= 0 && creature == null; i--)
            creature = _line[i] as CreatureCard;
        return creature != null;
    }

    public bool TryGetCardAtLine(AdversityCardId id, [NotNullWhen(true)] out IAdversityCard? card)
    {
        var index = IndexOf(id);
        card = index < 0 ? null : _line[index];
        return card != null;
    }

    public bool TryGetCreatureCardAtLine(AdversityCardId id, [NotNullWhen(true)] out CreatureCard? creature)
    {
        TryGetCardAtLine(id, out var card);
        creature = card as CreatureCard;
        return creature != null;
    }

    /// <summary>
    /// A shield covers the places behind it, so index 0 is never shielded and a shield doesn't
    /// cover itself.
    /// </summary>
    public bool IsShieldedForDirectAttack(int index)
    {
        for (var i = 0; i < index && i < _line.Count; i++)
            if (_line[i] is CreatureCard { IsShieldForDirectAttack: true })
                return true;
        return false;
    }

    /// <summary>
    /// The walk stops at the card itself. For a card that isn't in the line it goes through the
    /// whole row.
    /// </summary>
    public bool IsShieldedForAbilityCard(IAdversityCard card)
    {
        for (var i = 0; i < _line.Count && _line[i] != card; i++)
            if (_line[i] is CreatureCard { IsShieldForCardAbilities: true })
                return true;
        return false;
    }

    /// <summary>
    /// The index runs from 0 to CardsCount; List.Insert throws outside that. The event comes after
    /// the insertion, so a listener finds the card in place.
    /// </summary>
    public void Insert(int index, IAdversityCard card)
    {
        _line.Insert(index, card);
        EventCardInserted?.Invoke(card);
    }

    public void Add(IAdversityCard card) => Insert(_line.Count, card);

    /// <summary>The card will be revealed wherever it stands.</summary>
    public void MarkToReveal(IAdversityCard card) => _cardsToReveal.Add(card);

    /// <summary>
    /// Only the row goes. Perks, health modifiers, trap and marks stay, and the manager's
    /// CreateNewLine still reads a perk after this call.
    /// </summary>
    public void Clear() => _line.Clear();

    public void MoveCreatureToTheBeginningOfLine(AdversityCardId id) => Move(id, toEnd: false);
    public void MoveCreatureToTheEndOfLine(AdversityCardId id) => Move(id, toEnd: true);

    /// <summary>Takes the card out, together with the perk and the health modifier it has put on the line.</summary>
    public void RemoveAdversityCard(IAdversityCard card)
    {
        // Closes the gap at once and raises no event, unlike a defeat in a refresh step.
        _line.Remove(card);
        RemoveOngoingPowerOf(card);
    }

    public void SetTrap(Dice dice) => _diceForTrap = dice;

    /// <summary>The same perk may lie on the line more than once.</summary>
    public void AddPerk(PerkType perk) => _perks.Add(perk);

    /// <summary>
    /// Takes off one copy, so the same perk put on by something else stays.
    /// </summary>
    public void RemovePerk(PerkType perk) => _perks.Remove(perk);
    public bool HasPerk(PerkType perk) => _perks.Contains(perk);

    public void AddModifier(CreatureCardsHealthModifier modifier)
    {
        if (!HasModifier(modifier))
            _healthModifiers.Add(modifier);
    }

    public void RemoveModifier(string id)
    {
        // Backwards, because RemoveAt shifts the later entries down and a forward loop would skip
        // one.
        for (var i = _healthModifiers.Count - 1; i >= 0; i--)
            if (_healthModifiers[i].Id == id)
                _healthModifiers.RemoveAt(i);
    }

    /// <summary>By name: a loaded game holds copies of the modifiers.</summary>
    public bool HasModifier(CreatureCardsHealthModifier modifier)
    {
        foreach (var held in _healthModifiers)
            if (held.Id == modifier.Id)
                return true;
        return false;
    }

    int IndexOf(AdversityCardId id)
    {
        for (var i = 0; i < _line.Count; i++)
            if (_line[i] is { } card && card.Id == id)
                return i;
        return -1;
    }

    int Count(Func<IAdversityCard?, bool> test)
    {
        var count = 0;
        foreach (var card in _line)
            if (test(card))
                count++;
        return count;
    }

    void Move(AdversityCardId id, bool toEnd)
    {
        var index = IndexOf(id);
        if (index < 0)
            return;
        var card = _line[index];
        _line.RemoveAt(index);
        // Count is read after the removal: with three cards it is 2, which puts the card last. A
        // move raises no insertion event.
        _line.Insert(toEnd ? _line.Count : 0, card);
    }

    void RemoveOngoingPowerOf(IAdversityCard card)
    {
        if (card is not CreatureCard creature)
            return;
        if (creature.OngoingPerk != PerkType.NoType)
            RemovePerk(creature.OngoingPerk);
        if (creature.OngoingHealthModifier is { } modifier)
            RemoveModifier(modifier.Id);
    }
}
