/*
 * Checks that a loader swaps boards only for a known name, counting its onBoardLoaded calls, and
 * how ResizeArray treats a longer and a shorter length.
 */
using Movra.ControllersAndViews;
using Movra.Extensions;

namespace Movra.Tests;

public sealed class BoardLoaderTests : EngineTest
{
    enum Map { Forest, Coast }

    sealed class Board : Component;

    sealed class Loader : BoardLoader_core
    {
        public int Loaded { get; private set; }

        protected override string boardsPath => "Boards/";
        protected override string boardNameFormat => "Board {0}";
        protected override Type boardControllerType => typeof(Board);
        protected override void onBoardLoaded() => Loaded++;
    }

    [Fact]
    public void A_board_gives_way_only_to_another_one()
    {
        foreach (var map in Enum.GetNames<Map>())
            Templates.Register($"Boards/Board {map}", () => new SceneObject(map).Add<Board>().Owner);
        var loader = new SceneObject("Loader").Add<Loader>();
        loader.LoadBoard(Map.Forest);
        var forest = loader.LoadedBoardController;
        // An unknown name and an empty one are passed over without an error and leave Forest
        // standing, while a plain number is refused with an exception.
        loader.LoadBoard("Desert");
        loader.LoadBoard("");
        Assert.Throws<ArgumentException>(() => loader.LoadBoard(1));
        Assert.Same(forest, loader.LoadedBoardController);
        loader.LoadBoard(Map.Coast);
        // Gives the replaced board a frame to go before the boards are counted.
        Frames(1);
        Assert.Equal((2, "Coast"), (loader.Loaded, Assert.Single(loader.Owner.GetAllInChildren<Board>()).Owner.Name));
    }

    [Fact]
    public void A_list_of_players_only_grows()
    {
        Assert.Equal([1, 2, 0], new[] { 1, 2 }.ResizeArray(3)!);
        // A shorter length gives null and not a cut array.
        Assert.Null(new[] { 1, 2 }.ResizeArray(1));
    }
}
