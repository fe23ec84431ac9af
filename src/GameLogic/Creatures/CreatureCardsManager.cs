/*
 * Moves cards between the piles and the line, and passes on what is done to a creature by its id.
 * Index 0 of a pile is its top: DrawCard takes from there, and MoveCardToPile turns a side into an
 * index. Several changes to the line end with QueueRefresh, which hands the settling to the game
 * model. Initialize must have set the line and the game model before cards are drawn or moved in
 * the line. _allCards keeps the cards for lookup and round upkeep wherever they lie.
 */
using System.Diagnostics.CodeAnalysis;

namespace Movra.Logic.Cards;

/// <summary>Owns every creature and summon card of the game, the piles they lie in and the line the watch faces.</summary>
public partial class CreatureCardsManager : ICreatureCardsManager, ICreaturesDeck
{
    public const int REGULAR_CREATURES_CARDS_COUNT = 30;
    /// <summary>
    /// Summon cards take the ids 200, 201 and so on. Creature data must keep off these, because
    /// GetCardById returns the first match.
    /// </summary>
    public const int SUMMON_CARDS_START_INDEX = 200;
    /// <summary>
    /// Several cards may carry this id, one for each place in a prepared deck where a summon card
    /// is wanted.
    /// </summary>
    public const int SUMMON_CARDS_PLACEHOLDER_INDEX = -2;
    public const int START_DURODADODI_CARDS_AT_DECK_COUNT = 7;

    [Saved] ICreatureLineHolder _line = null!;
    [Saved] readonly List<IAdversityCard> _allCards = [];
    [Saved] readonly ICardsPile _remainingCreatures = new CardsPile();
    [Saved] readonly ICardsPile _graveyardCards = new CardsPile();
    [Saved] readonly ICardsPile _hordeCards = new CardsPile();
    [Saved] readonly ICardsPile _durodadodi = new CardsPile();
    [Saved] readonly ICardsPile _tamed = new CardsPile();
    [Saved] readonly ICardsPile _revealed = new CardsPile();
    [Saved] readonly ICardsPile _removedFromGame = new CardsPile();
    [Saved] GameModel _gameModel = null!;
    [Saved] ICreatureToDrawCountProvider _creatureToDrawCountProvider = null!;
    /// <summary>
    /// Filled by Bury during an action and moved to the field below by NextActionUpkeep.
    /// </summary>
    [Saved] DefeatedCreatureInfo? _justDefeatedCreatureInfo;
    [Saved] DefeatedCreatureInfo? _previouslyDefeatedCreatureInfo;

    public ICreatureLineHolder Line => _line;
    public IReadOnlyList<IAdversityCard> AllCards => _allCards;
    public int CreaturesLeftCount => _remainingCreatures.CardsCount;
    public DefeatedCreatureInfo? PreviouslyDefeatedCreatureInfo => _previouslyDefeatedCreatureInfo;

    /// <summary>
    /// Logs and returns null for a type without a pile; FindPile gives the same null silently, for
    /// callers that just want to ask.
    /// </summary>
    public ICardsPile? GetCardsPile(PileType type)
    {
        var pile = FindPile(type);
        if (pile == null)
            DebugLogger_core.LogError("Wrong card type: " + type);
        return pile;
    }

    public IAdversityCard? GetCardById(AdversityCardId id)
    {
        foreach (var card in _allCards)
            if (card.Id == id)
                return card;
        return null;
    }

    public bool TryGetCreatureCardAtLine(AdversityCardId id, [NotNullWhen(true)] out CreatureCard? creature) =>
        _line.TryGetCreatureCardAtLine(id, out creature);

    public bool TryGetCardAtLine(AdversityCardId id, [NotNullWhen(true)] out IAdversityCard? card) => _line.TryGetCardAtLine(id, out card);

    public ActionStatus_core CanMoveCardToPile(PileType source, PileType destination, IAdversityCard card)
    {
        // Both piles are checked before the card, so a wrong pile is reported as InvalidPile
        // whatever the card.
        if (FindPile(source) is not { } pile || FindPile(destination) == null)
            return ActionStatus.InvalidPile;
        return pile.FindCardWithID(card.Id) == null ? ActionStatus.CardIsIllegal : ActionStatus_core.Ok;
    }

    public void MoveCardToPile(PileType source, PileType destination, IAdversityCard card, PileSide side)
    {
        // Removed first, so the count below is right even when source and destination are the same
        // pile.
        GetCardsPile(source)!.RemoveCreatureCard(card);
        var pile = GetCardsPile(destination)!;
        pile.InsertCreatureCard(side == PileSide.Top ? 0 : pile.CardsCount, card);
    }

    public void InsertToPile(int index, IAdversityCard card) => _remainingCreatures.InsertCreatureCard(index, card);

    /// <summary>
    /// Without a position the card goes to the back. The refresh is queued even when no card was
    /// left to draw.
    /// </summary>
    public void DrawCreatureAndAddToLine(int? position = null)
    {
        if (DrawCard() is { } card)
        {
            Renew(card);
            _line.Insert(position ?? _line.CardsCount, card);
        }
        QueueRefresh();
    }

    public void DrawCreatureAndAddToHorde()
    {
        if (DrawCard() is { } card)
            AddToHorde(card);
    }

    public void AddToHorde(IAdversityCard card)
    {
        // Not covered here; SpawnHorde does that when the card enters the line.
        card.Upkeep();
        _hordeCards.AddCreatureCard(card);
    }

    public void DrawCreatureAndReveal()
    {
        if (DrawCard() is { } card)
            _revealed.AddCreatureCard(card);
    }

    public void PutDiceAtCreatureCardAtLine(AdversityCardId id, Dice dice)
    {
        if (TryGetCreatureCardAtLine(id, out var creature))
            creature.PutDice(dice);
    }

    public void RemoveDiceFromCreatureCardAtLine(AdversityCardId id, Dice dice)
    {
        if (TryGetCreatureCardAtLine(id, out var creature))
            creature.RemoveDice(dice);
    }

    public void MakeDamageToCreatureCardAtLine(AdversityCardId id, int damage, bool isDirectAttack, Adventurer attacker)
    {
        // An id that isn't a creature in the line is ignored. The damage doesn't take the creature
        // out: a refresh step finds it dead and buries it.
        if (TryGetCreatureCardAtLine(id, out var creature))
            creature.MakeDamage(damage, isDirectAttack, attacker);
    }

    public void RemoveCreatureCardFromLine(AdversityCardId id)
    {
        // Not a defeat: no defeated power is triggered, nothing is remembered, and the creature
        // isn't put on a pile here.
        if (TryGetCreatureCardAtLine(id, out var creature))
            _line.RemoveAdversityCard(creature);
        QueueRefresh();
    }

    public void MoveCreatureToTheBeginningOfLine(AdversityCardId id)
    {
        _line.MoveCreatureToTheBeginningOfLine(id);
        QueueRefresh();
    }

    public void MoveCreatureToTheEndOfLine(AdversityCardId id)
    {
        _line.MoveCreatureToTheEndOfLine(id);
        QueueRefresh();
    }

    /// <summary>The creature comes back healed and face down, and will be revealed wherever it stands.</summary>
    public void RestoreFromGraveyard(CreatureCard creature, int linePositionIndex)
    {
        _graveyardCards.RemoveCreatureCard(creature);
        Renew(creature);
        // The mark lets it be revealed beyond the fire: with a range of 2, position 4 could
        // otherwise stay covered.
        _line.MarkToReveal(creature);
        _line.Insert(linePositionIndex, creature);
    }

    public void NextActionUpkeep()
    {
        // After an action that defeated a creature the getter shows that defeat; after a following
        // action without one it shows null.
        _previouslyDefeatedCreatureInfo = _justDefeatedCreatureInfo;
        _justDefeatedCreatureInfo = null;
    }

    public void SealDurodadodi(CreatureCard creature)
    {
        Renew(creature);
        MoveCardToPile(PileType.Graveyard, PileType.Durodadodi, creature, PileSide.Bottom);
    }

    public void EndRoundUpkeep()
    {
        foreach (var card in _allCards)
            card.EndRoundUpkeep();
        // These three perks last until the end of the round; each call takes off one copy.
        _line.RemovePerk(PerkType.DoubleAllDicesUsedForCreaturesWith10PlusHealth);
        _line.RemovePerk(PerkType.IncreaseDirectDamageBy2PerRevealedCreature1);
        _line.RemovePerk(PerkType.IncreaseDirectDamageBy2PerRevealedCreature2);
    }

    public void DiscardCardsForTutorial(int count)
    {
        // Stops at an empty deck. Using DrawCard instead would bring the graveyard, and so these
        // very cards, back into the deck.
        for (var i = 0; i < count && _remainingCreatures.CardsCount > 0; i++)
        {
            var card = _remainingCreatures.Cards[0];
            card.Reveal(null);
            MoveCardToPile(PileType.Remaining, PileType.Graveyard, card, PileSide.Bottom);
        }
    }

    /// <summary>The top card of the deck. An empty deck takes the graveyard back first; none when that is empty too.</summary>
    IAdversityCard? DrawCard()
    {
        // The cards are not renewed on their way back into the deck; callers that put a drawn card
        // in the line do that first.
        if (_remainingCreatures.CardsCount == 0)
        {
            while (_graveyardCards.CardsCount > 0)
                MoveCardToPile(PileType.Graveyard, PileType.Remaining, _graveyardCards.Cards[0], PileSide.Top);
            _remainingCreatures.Shuffle(_gameModel.Randomizer);
        }
        if (_remainingCreatures.CardsCount == 0)
            return null;
        var card = _remainingCreatures.Cards[0];
        _remainingCreatures.RemoveCreatureCard(card);
        return card;
    }

    ICardsPile? FindPile(PileType type) => type switch
    {
        PileType.Remaining => _remainingCreatures,
        PileType.Graveyard => _graveyardCards,
        PileType.Durodadodi => _durodadodi,
        PileType.Revealed => _revealed,
        PileType.Horde => _hordeCards,
        PileType.Tamed => _tamed,
        PileType.RemovedFromGame => _removedFromGame,
        _ => null,
    };

    static void Renew(IAdversityCard card)
    {
        card.Upkeep();
        card.Cover();
    }

    void QueueRefresh() => _gameModel.AddTriggerRefreshCreaturesLinePAD();
}
