/*
 * Builds the decks at the start of a game and hooks the manager to its line and graveyard.
 * Initialize picks the regular creatures, makes a card object for each entry, shuffles if asked,
 * works the summon cards in, then moves the start cards to graveyard and horde. The order matters:
 * the cards need the game model and the line when they are made, and start cards are searched for
 * in the finished decks. After a load, InitializeAfterLoadFromSave connects the events again and
 * does nothing else.
 */
namespace Movra.Logic.Cards;

public partial class CreatureCardsManager
{
    public void Initialize(CreatureCardDataSet data, GameModel gameModel, int summonCardsCount, bool shouldShuffle,
        Randomizer_core randomizer, ICreatureToDrawCountProvider creatureToDrawCountProvider,
        IReadOnlyList<CreatureCardData> cardsStartOnGraveyard, IReadOnlyList<CreatureCardData> cardsStartOnHorde)
    {
        _gameModel = gameModel;
        _creatureToDrawCountProvider = creatureToDrawCountProvider;
        _line = new CreatureCardsLine(gameModel);
        Subscribe();

        var regular = PickRegularCreatures(data, shouldShuffle, randomizer);
        SetupDecks(regular, data.GetListCopyOfDurodadodi, summonCardsCount, shouldShuffle, randomizer);
        PlaceStartCards(cardsStartOnGraveyard, _graveyardCards);
        PlaceStartCards(cardsStartOnHorde, _hordeCards);
        // Ten cards here would send one to the bottom of the horde, leave nine, and lose two more
        // to end at seven. Those taken out of the game this way remain in _allCards.
        if (_durodadodi.CardsCount > 0)
            MoveCardToPile(PileType.Durodadodi, PileType.Horde, _durodadodi.Cards[0], PileSide.Bottom);
        while (_durodadodi.CardsCount > START_DURODADODI_CARDS_AT_DECK_COUNT)
            _durodadodi.RemoveCreatureCard(_durodadodi.Cards[0]);
    }

    public void InitializeAfterLoadFromSave() => Subscribe();

    /// <summary>Never twice, whatever a load brought back.</summary>
    void Subscribe()
    {
        var line = (CreatureCardsLine)_line;
        // Removing a handler that isn't there does nothing, so this pair leaves one subscription
        // either way.
        line.EventCardDefeated -= OnCardDefeated;
        line.EventCardDefeated += OnCardDefeated;
        _graveyardCards.EventCardAddedToPile -= OnCardAddedToGraveyard;
        _graveyardCards.EventCardAddedToPile += OnCardAddedToGraveyard;
    }

    static List<CreatureCardData> PickRegularCreatures(CreatureCardDataSet data, bool shouldShuffle, Randomizer_core randomizer)
    {
        var picked = data.GetListCopyOfAlwaysPresent;
        var set = data.GetListCopyOfSet;
        if (shouldShuffle)
            set = randomizer.Shuffle(set, 0);
        // With 4 creatures that are always present, 26 come from the set. Take treats a negative
        // number as none and a short set as it is, so the result may differ from 30.
        picked.AddRange(set.Take(REGULAR_CREATURES_CARDS_COUNT - picked.Count));
        return shouldShuffle ? randomizer.Shuffle(picked, 0) : picked;
    }

    void SetupDecks(List<CreatureCardData> regular, List<CreatureCardData> durodadodi, int summonCardsCount, bool shouldShuffle,
        Randomizer_core randomizer)
    {
        CreateCards(regular, _remainingCreatures);
        CreateCards(durodadodi, _durodadodi);
        if (shouldShuffle)
        {
            _remainingCreatures.Shuffle(randomizer);
            _durodadodi.Shuffle(randomizer);
        }
        // Placeholders decide alone: if there are any, summonCardsCount is ignored. The test above
        // zero keeps InsertSummonCardsRandomly from dividing by zero.
        if (!TryReplacePlaceholders() && summonCardsCount > 0)
            InsertSummonCardsRandomly(summonCardsCount, shouldShuffle, randomizer);
    }

    void CreateCards(List<CreatureCardData> data, ICardsPile pile)
    {
        foreach (var entry in data)
        {
            var card = CreatureCardFactory.Create(new AdversityCardId(entry.Id), entry, _gameModel.Firewood, _line, this);
            _allCards.Add(card);
            pile.AddCreatureCard(card);
        }
    }

    /// <summary>Puts summon cards where a prepared deck asks for them.</summary>
    bool TryReplacePlaceholders()
    {
        var placeholder = new AdversityCardId(SUMMON_CARDS_PLACEHOLDER_INDEX);
        var positions = new List<int>();
        for (var i = 0; i < _remainingCreatures.CardsCount; i++)
            if (_remainingCreatures.Cards[i].Id == placeholder)
                positions.Add(i);
        if (positions.Count == 0)
            return false;

        _remainingCreatures.RemoveCreatureCard(_remainingCreatures.Cards[positions[0]]);
        _allCards.RemoveAll(card => card.Id == placeholder);
        for (var i = 0; i < positions.Count; i++)
            _remainingCreatures.InsertCreatureCard(positions[i], CreateSummonCard(i));
        return true;
    }

    /// <summary>One summon card into each equal section of the deck, the last section first, so that none shifts the next.</summary>
    void InsertSummonCardsRandomly(int count, bool shouldShuffle, Randomizer_core randomizer)
    {
        // Rounded to the nearest whole: 30 cards and 4 summon cards give 7.5, so 8. The sections
        // start at 24, 16, 8 and 0, and without shuffling the middles 28, 20, 12 and 4 are used.
        var section = (int)((float)_remainingCreatures.CardsCount / count + 0.5f);
        for (var n = count - 1; n >= 0; n--)
        {
            var start = section * n;
            var end = start + section;
            var position = shouldShuffle ? randomizer.RandomValueInRange(start, end, 0) : (start + end) / 2;
            // Rounding up can carry the last section past the deck: with 30 cards and sections of
            // 8, a position of 31 is taken back to 30, the end.
            InsertToPile(Math.Min(position, CreaturesLeftCount), CreateSummonCard(n));
        }
    }

    SummonCard CreateSummonCard(int number)
    {
        var card = new SummonCard(new AdversityCardId(SUMMON_CARDS_START_INDEX + number));
        _allCards.Add(card);
        return card;
    }

    void PlaceStartCards(IReadOnlyList<CreatureCardData> startCards, ICardsPile destination)
    {
        foreach (var data in startCards)
        {
            var id = new AdversityCardId(data.Id);
            // Searched in the regular deck first, then among the durodadodi. A card already at its
            // destination, such as one listed twice, passes without a warning; one that wasn't
            // picked for this game gets it.
            var source = _remainingCreatures.FindCardWithID(id) != null ? _remainingCreatures : _durodadodi;
            if (source.FindCardWithID(id) is { } card)
            {
                source.RemoveCreatureCard(card);
                card.Reveal(null);
                destination.AddCreatureCard(card);
            }
            else if (destination.FindCardWithID(id) == null)
                DebugLogger_core.LogWarning("Card not in game: " + data.Name);
        }
    }
}
