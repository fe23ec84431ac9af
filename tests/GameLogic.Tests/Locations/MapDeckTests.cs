/*
 * Checks how location cards are split between the map deck and the unused deck, how cards move
 * between the two, and which sets are rejected. Shuffling is switched off, so the running ids
 * handed out by the Locations helper tell exactly where each card ended up.
 */
namespace Movra.Tests;

public class MapDeckTests
{
    [Fact]
    public void The_map_holds_a_location_for_each_round_and_the_last_is_final()
    {
        // Ids 1 to 12 are regular, 13 to 15 respite, 16 and 17 final. The map takes 1 to 8 and one
        // final card; 9 to 15 go unused, and the spare final card goes to neither deck.
        var locations = Locations(regular: 12, respite: 3, final: 2);
        locations.SetupDecks(new Randomizer_core(), shouldShuffle: false);

        for (var round = 1; round <= 8; round++)
        {
            locations.DrawNewLocation();
            Assert.Equal(round, locations.CurrentLocation!.Id.Index);
        }
        Assert.True(locations.IsNextCardIsFinalCard());
        locations.DrawNewLocation();
        Assert.Equal(LocationPositionType.Final, locations.CurrentLocation!.PositionType);

        for (var unused = 9; unused <= 15; unused++)
            Assert.Equal(unused, locations.PullOutTopLocationFromUnusedDeck()!.Id.Index);
        Assert.Null(locations.PullOutTopLocationFromUnusedDeck());
        Assert.Null(locations.PullOutTopLocationFromMapDeck());
    }

    [Fact]
    public void A_card_moves_from_one_deck_to_the_other()
    {
        var locations = Locations(regular: 10, respite: 0, final: 1);
        locations.SetupDecks(new Randomizer_core(), shouldShuffle: false);
        var (next, unused) = (locations.GetTopLocationFromMapDeck()!, locations.GetTopLocationFromUnusedDeck()!);

        // Card 9 goes on top of the map and card 1 under the unused deck. The map then gives 9 and
        // 2, the unused deck 10 and 1, so a move also removes the card from its old deck.
        locations.MoveCardToTopOfMapDeck(unused);
        locations.MoveCardToBottomOfUnusedDeck(next);

        Assert.Equal(unused, locations.PullOutTopLocationFromMapDeck());
        Assert.Equal(2, locations.PullOutTopLocationFromMapDeck()!.Id.Index);
        locations.PullOutTopLocationFromUnusedDeck();
        Assert.Equal(next, locations.PullOutTopLocationFromUnusedDeck());
    }

    [Theory]
    [InlineData(0, 0, 128)]
    [InlineData(9, 0, 129)]
    [InlineData(8, 1, 130)]
    [InlineData(9, 1, 2)]
    public void Too_few_locations_are_refused(int regular, int final, int status) =>
        Assert.Equal(status, Locations(regular, respite: 0, final).IsCorrectlyInitialized(isTutorial: false).statusCode);

    static LocationCardsManager Locations(int regular, int respite, int final)
    {
        // The counter is shared by the three Some calls, so their order decides which ids each
        // position gets.
        var id = 1;
        List<LocationCardData> Some(int count, LocationPositionType position) =>
            [.. Enumerable.Range(0, count).Select(_ => new LocationCardData { Id = id++, PositionType = position })];
        return (LocationCardsManager)new CardTable(locations:
            [.. Some(regular, LocationPositionType.Regular), .. Some(respite, LocationPositionType.Respite),
            .. Some(final, LocationPositionType.Final)]).Game.LocationCardsManager;
    }
}
