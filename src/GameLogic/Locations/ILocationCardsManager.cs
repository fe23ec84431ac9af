/*
 * Contract for the location decks. SetupDecks comes first, then DrawNewLocation takes the top of
 * the map deck as the current location. The GetTop methods leave the card in its deck, while the
 * PullOutTop methods remove it; an empty deck gives null.
 */
namespace Movra.Logic.Cards;

/// <summary>The locations: the map ahead, those left out, and where the party is now.</summary>
public interface ILocationCardsManager
{
    LocationCard? CurrentLocation { get; }
    void SetupDecks(Randomizer_core randomizer, bool shouldShuffle);
    void DrawNewLocation();
    LocationCard? GetCardWithId(LocationCardId id);
    LocationCard? GetTopLocationFromUnusedDeck();
    LocationCard? GetTopLocationFromMapDeck();
    LocationCard? PullOutTopLocationFromUnusedDeck();
    LocationCard? PullOutTopLocationFromMapDeck();
    void MoveCardToTopOfMapDeck(LocationCard card);
    void MoveCardToBottomOfUnusedDeck(LocationCard card);
    bool IsNextCardIsFinalCard();
    ActionStatus_core IsCorrectlyInitialized(bool isTutorial);
    LocationCard? GetCard(LocationCardId id);
}
