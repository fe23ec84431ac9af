using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Columns;
using BenchmarkDotNet.Configs;
using Movra.Logic;
using Movra.Logic.Players;

namespace Movra.Benchmarks;

/// <summary>Complete games of the sensible player on one core; the column Op/s counts them.</summary>
[Config(typeof(GamesPerSecond))]
public class WholeGame
{
    readonly SensiblePlayer _player = new();
    Simulation _simulation = null!;
    int _seed;

    [Params(DifficultyLevel.Easy, DifficultyLevel.Insane)]
    public DifficultyLevel Difficulty;

    [GlobalSetup]
    public void Load() => _simulation = new(GameData.Regular, Difficulty);

    [Benchmark]
    public bool Play()
    {
        var game = _simulation.Create(++_seed);
        Simulation.Play(game, _player);
        return game.GetFirstExpected() is GameOverEAD;
    }

    class GamesPerSecond : ManualConfig
    {
        public GamesPerSecond() => AddColumn(StatisticColumn.OperationsPerSecond);
    }
}
