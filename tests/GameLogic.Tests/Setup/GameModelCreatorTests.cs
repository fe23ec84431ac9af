/*
 * Checks how GameModelCreator turns cached data or a cached game into the current
 * GameModelBase_core.Instance. Cache and instance are static and outlive a test, so each test
 * caches what it needs itself.
 */
namespace Movra.Tests;

public class GameModelCreatorTests
{
    static readonly DataCollection Data = TestGame.Data;

    [Fact]
    public void Data_becomes_a_running_game_once()
    {
        GameModelCreator.CacheGameModel(TestGame.Start());
        // Cached after the game, the data wins and a new game is made. In the other order, the
        // ready game is kept.
        GameModelCreator.CacheDataCollection(Data);
        GameModelCreator.SetupModelFromCachedData();
        var made = (GameModel)GameModelBase_core.Instance!;
        Assert.Equal((1, false), (made.RoundNumber, GameModelCreator.IsDataCached));

        // The first call used up the cache, so this one has nothing to build from and leaves the
        // instance alone.
        GameModelCreator.SetupModelFromCachedData();
        Assert.Same(made, GameModelBase_core.Instance);
    }

    [Fact]
    public void A_ready_game_goes_on_as_it_is()
    {
        var ready = TestGame.Start();
        GameModelCreator.CacheDataCollection(Data);
        GameModelCreator.CacheGameModel(ready);
        GameModelCreator.SetupModelFromCachedData();
        Assert.Same(ready, GameModelBase_core.Instance);
    }

    [Fact]
    public void A_game_remembers_what_it_was_made_from() =>
        Assert.Same(Data, ((NewGameData)new GameModel(new NewGameData(Data)).GameData!).DataCollection);
}
