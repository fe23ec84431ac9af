using System.Diagnostics;

namespace Movra.Logic.Players;

/// <summary>What came of many games.</summary>
public record SimulationReport(int Games, int Victories, int Defeats, int Stuck, double MeanRoundsSurvived, double GamesPerSecond);

/// <summary>Plays whole games without a table: every party and every starting fire in turn, each with a seed of its own.</summary>
public class Simulation(DataCollection data, DifficultyLevel difficulty)
{
    /// <summary>A long game takes about six hundred moves.</summary>
    const int AbsurdlyManyMoves = 5000;

    readonly List<List<AdventurerData>> _parties = data.AdventurerDataSet.Set.Choose(4).ToList();

    /// <param name="seed">Of the first game; the others count on from it.</param>
    /// <param name="player">Makes the player for a game with that seed.</param>
    public SimulationReport Run(int games, int seed, Func<int, IPlayer> player)
    {
        int victories = 0, defeats = 0, rounds = 0;
        var started = Stopwatch.GetTimestamp();
        for (var i = 0; i < games; i++)
        {
            var game = Create(seed + i);
            Play(game, player(seed + i));
            var ending = game.GetFirstExpected() as GameOverEAD;
            victories += ending is { IsVictory: true } ? 1 : 0;
            defeats += ending is { IsVictory: false } ? 1 : 0;
            rounds += ending is { IsVictory: true } ? game.RoundNumber : game.RoundNumber - 1;
        }
        return new(games, victories, defeats, games - victories - defeats, (double)rounds / games,
            games / Stopwatch.GetElapsedTime(started).TotalSeconds);
    }

    /// <summary>The game that belongs to a seed, ready for the first move.</summary>
    public GameModel Create(int seed)
    {
        var game = new GameModel(new NewGameData(DataOf(seed, firewoodLevel: 1 + seed % 7)));
        game.StartGame();
        return game;
    }

    /// <summary>What a game is made of that begins with so much firewood.</summary>
    public DataCollection DataOf(int seed, int firewoodLevel = Firewood.DEFAULT_LEVEL)
    {
        var party = AdventurerDataSet.CreateInstance(_parties[seed % _parties.Count]);
        var setup = GameSetupData.CreateInstance(seed, true, true, true, SummonCards, firewoodLevel, isTutorial: false);
        return DataCollection.CreateInstance(
            data.CreatureCardDataSet, data.LocationCardDataSet, party, setup, data.TutorialDiceResultPresetData);
    }

    /// <summary>Plays to the end, or until nothing can be done any more.</summary>
    public static void Play(GameModel game, IPlayer player, int mostMoves = AbsurdlyManyMoves)
    {
        for (var i = 0; i < mostMoves && LegalMoves.Find(game) is { Count: > 0 } moves; i++)
            if (game.PerformAction(player.Choose(game, moves)) != ActionStatus_core.Ok)
                return;
    }

    int SummonCards => difficulty - DifficultyLevel.Tutorial;
}
