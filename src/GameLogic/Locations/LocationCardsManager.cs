/*
 * Builds the location cards, deals them into a map deck and an unused deck, and tracks where the
 * party is. Initialize must run before SetupDecks, which reads the cards and the number of rounds;
 * DrawNewLocation then takes the next card from the map. Index 0 is the top of a deck. A drawn
 * card leaves its deck but stays in _allCards, so it can still be found by id.
 */
namespace Movra.Logic.Cards;

/// <summary>The locations of the game. The map deck holds one for each round to come, the last of them final.</summary>
public class LocationCardsManager : ILocationCardsManager, ICreatureToDrawCountProvider
{
    [Saved] readonly List<LocationCard> _allCards = [];
    [Saved] readonly List<LocationCard> _mapDeck = [];
    [Saved] readonly List<LocationCard> _unusedLocationsDeck = [];
    [Saved] IGameModel _gameModel = null!;
    [Saved] LocationCard? _currentLocation;

    public LocationCard? CurrentLocation => _currentLocation;
    public int CreaturesToDrawCount => _currentLocation?.CreatureCount ?? 0;

    public void Initialize(LocationCardDataSet data, IGameModel gameModel)
    {
        _gameModel = gameModel;
        foreach (var entry in data.Set)
            _allCards.Add(LocationCardFactory.Create(new LocationCardId(entry.Id), entry, gameModel.Firewood));
    }

    /// <summary>
    /// Appends to the decks without clearing them, so they must be empty. With 6 rounds the map
    /// gets 5 regular cards and a final one; the remaining regular cards and the respites form the
    /// unused deck.
    /// </summary>
    public void SetupDecks(Randomizer_core randomizer, bool shouldShuffle)
    {
        var regular = CardsAt(LocationPositionType.Regular);
        if (shouldShuffle)
            regular = randomizer.Shuffle(regular, 0);
        var regularOnMap = _gameModel.RoundsCount - 1;
        _mapDeck.AddRange(regular.Take(regularOnMap));

        List<LocationCard> unused = [.. regular.Skip(regularOnMap), .. CardsAt(LocationPositionType.Respite)];
        _unusedLocationsDeck.AddRange(shouldShuffle ? randomizer.Shuffle(unused, 0) : unused);
        // Added last so that it lies at the bottom. The final card is drawn at random even when
        // shouldShuffle is false.
        _mapDeck.AddRange(randomizer.Shuffle(CardsAt(LocationPositionType.Final), 0).Take(1));
    }

    public void DrawNewLocation() => _currentLocation = PullOutTopLocationFromMapDeck();

    public LocationCard? GetCardWithId(LocationCardId id) => _allCards.Find(card => card.Id == id);
    public LocationCard? GetCard(LocationCardId id) => GetCardWithId(id);
    public LocationCard? GetTopLocationFromMapDeck() => _mapDeck is [var top, ..] ? top : null;
    public LocationCard? GetTopLocationFromUnusedDeck() => _unusedLocationsDeck is [var top, ..] ? top : null;
    public LocationCard? PullOutTopLocationFromMapDeck() => PullOutTop(_mapDeck);
    public LocationCard? PullOutTopLocationFromUnusedDeck() => PullOutTop(_unusedLocationsDeck);

    /// <summary>
    /// Taking the card out of both decks first keeps it from lying in two places, wherever it came
    /// from.
    /// </summary>
    public void MoveCardToTopOfMapDeck(LocationCard card)
    {
        RemoveFromDecks(card);
        _mapDeck.Insert(0, card);
    }

    public void MoveCardToBottomOfUnusedDeck(LocationCard card)
    {
        RemoveFromDecks(card);
        _unusedLocationsDeck.Add(card);
    }

    /// <summary>
    /// Relies on the final card staying at the bottom of the map deck.
    /// </summary>
    public bool IsNextCardIsFinalCard() => _mapDeck.Count == 1;

    public ActionStatus_core IsCorrectlyInitialized(bool isTutorial)
    {
        if (_allCards.Count == 0)
            return ActionStatus.CardsManagerNotInitialized;
        if (isTutorial)
            return ActionStatus_core.Ok;
        if (CardsAt(LocationPositionType.Final).Count == 0)
            return ActionStatus.FinalLocationNotFound;
        // The map takes one regular card fewer than there are rounds, so this demands one to spare
        // for the unused deck.
        return CardsAt(LocationPositionType.Regular).Count < _gameModel.RoundsCount
            ? ActionStatus.NotEnoughRegularLocations
            : ActionStatus_core.Ok;
    }

    List<LocationCard> CardsAt(LocationPositionType position) => _allCards.FindAll(card => card.PositionType == position);

    void RemoveFromDecks(LocationCard card)
    {
        _mapDeck.Remove(card);
        _unusedLocationsDeck.Remove(card);
    }

    static LocationCard? PullOutTop(List<LocationCard> deck)
    {
        if (deck.Count == 0)
            return null;
        var top = deck[0];
        deck.RemoveAt(0);
        return top;
    }
}
