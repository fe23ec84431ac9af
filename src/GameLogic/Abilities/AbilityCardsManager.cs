namespace Movra.Logic;

public class AbilityCardsManager : IAbilityCardsManager
{
    [Saved] AbilityCard? _activeCard;
    [Saved] IGameModel _gameModel = null!;
    [Saved] readonly List<AbilityCard> _allCards = [];

    public IReadOnlyList<AbilityCard> AllCards => _allCards;

    public AbilityCard? ActiveCard { get => _activeCard; set => _activeCard = value; }

    /// <summary>Makes and deals the cards of a party that was made from the same data in the same order.</summary>
    public void Initialize(IReadOnlyList<Adventurer> adventurers, AdventurerDataSet dataSet, IGameModel gameModel, bool shouldShuffle,
        Randomizer_core randomizer)
    {
        _gameModel = gameModel;
        var set = dataSet.Set;
        for (var i = 0; i < set.Count; i++)
        {
            var cards = CreateCards(adventurers[i], set[i].AbilityCardTypes);
            adventurers[i].InitializeAbilityCards(shouldShuffle ? randomizer.Shuffle(cards, 0) : cards);
        }
    }

    public AbilityCard? GetCardById(AbilityCardId id)
    {
        foreach (var card in _allCards)
            if (card.Id == id)
                return card;
        return null;
    }

    public AbilityCard? GetCardByType(AbilityCardType type) => _allCards.Find(card => card.Type == type);

    public bool HasCardAnyTarget(AbilityCardId id)
    {
        if (GetCardById(id) is { } ability)
            foreach (var card in _gameModel.CreatureLineHolder.Cards)
                if (ability.CanBeTarget(card, _gameModel, out _))
                    return true;
        return false;
    }

    public bool CanBeTarget(AbilityCardId id, AdversityCardId target, out ActionStatus_core status)
    {
        status = ActionStatus.NoCreatureAtLine;
        return _gameModel.CreatureLineHolder.TryGetCardAtLine(target, out var card)
            && GetCardById(id) is { } ability
            && ability.CanBeTarget(card, _gameModel, out status);
    }

    List<AbilityCard> CreateCards(Adventurer owner, IReadOnlyList<AbilityCardType> types)
    {
        var cards = new List<AbilityCard>(types.Count);
        for (var index = 0; index < types.Count; index++)
        {
            var card = AbilityCardFactory.Create(new AbilityCardId(owner.Id, index), types[index]);
            card.EventStateChanged += owner.OnAbilityCardStateChanged;
            cards.Add(card);
        }
        _allCards.AddRange(cards);
        return cards;
    }
}
