using BenchmarkDotNet.Attributes;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Platform;
using Movra.Saves;

namespace Movra.Benchmarks;

/// <summary>The save of a game near its end, on disk and back.</summary>
public class SavedGame
{
    readonly SingleSlotSavesManager _manager = new("save_0", new DefaultStringSaver(), new GraphSerializer());
    GameModel _game = null!;

    /// <summary>The longest of many games: the more was done, the more there is to save.</summary>
    public static GameModel PlayLateGame()
    {
        var simulation = new Simulation(GameData.Regular, DifficultyLevel.Easy);
        return Enumerable.Range(0, 40).Select(seed =>
        {
            var game = simulation.Create(seed);
            Simulation.Play(game, new SensiblePlayer());
            return game;
        }).MaxBy(game => game.Timeline.DoneActions.Count)!;
    }

    [GlobalSetup]
    public void Prepare()
    {
        DataFolder.Path = TemporaryFolders.Create();
        _game = PlayLateGame();
        Save();
        Console.WriteLine($"{_game.Timeline.DoneActions.Count} actions take {new FileInfo(DataFolder.File("save_0")).Length / 1024} KB");
    }

    [GlobalCleanup]
    public void CleanUp() => Directory.Delete(DataFolder.Path, recursive: true);

    [Benchmark]
    public void Save() => _manager.MakeSave(_game);

    [Benchmark]
    public GameModel? Load() => _manager.LoadSave<GameModel>();
}
