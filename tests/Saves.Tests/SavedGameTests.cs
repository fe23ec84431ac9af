using System.IO.Compression;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Saves.ObjectGraph;

namespace Movra.Tests;

public class SavedGameTests
{
    [Theory]
    [InlineData(DifficultyLevel.Tutorial, 1)]
    [InlineData(DifficultyLevel.Easy, 0)]
    [InlineData(DifficultyLevel.Normal, 19)]
    [InlineData(DifficultyLevel.Hard, 2)]
    [InlineData(DifficultyLevel.Insane, 7)]
    public void A_game_saved_at_any_moment_plays_on_like_one_never_saved(DifficultyLevel difficulty, int seed)
    {
        IPlayer player = seed % 2 == 0 ? new SensiblePlayer() : new RandomPlayer(seed);
        var (neverSaved, saved) = (Create(), Create());
        for (var move = 0; LegalMoves.Find(neverSaved) is { Count: > 0 } moves; move++)
        {
            if (move % 3 == 0)
                saved = SaveAndLoad(saved);
            var choice = moves.IndexOf(player.Choose(neverSaved, moves));
            Assert.Equal(neverSaved.PerformAction(moves[choice]), saved.PerformAction(LegalMoves.Find(saved)[choice]));
            // To the last byte: every card, die, pending choice and record, and who shares them.
            if (move % 20 == 0 && !ObjectGraphFormat.Write(neverSaved).AsSpan().SequenceEqual(ObjectGraphFormat.Write(saved)))
                Assert.Fail($"The games differ after move {move}");
        }
        Assert.Equal(ObjectGraphFormat.Write(neverSaved), ObjectGraphFormat.Write(saved));

        GameModel Create()
        {
            if (difficulty != DifficultyLevel.Tutorial)
                return new Simulation(GameData.Regular, difficulty).Create(seed);
            var tutorial = new GameModel(new NewGameData(GameData.Tutorial));
            tutorial.StartGame();
            return tutorial;
        }
    }

    /// <summary>Players' own saves, packed with gzip. Each release adds one, named after it: the file "save_0" of a late watch.</summary>
    public static TheoryData<string> Releases => new(Directory.GetFiles("Releases").Select(Path.GetFileNameWithoutExtension)!);

    [Theory]
    [MemberData(nameof(Releases))]
    public void Saves_of_earlier_releases_play_on(string release)
    {
        using var file = new StreamReader(new GZipStream(File.OpenRead($"Releases/{release}.gz"), CompressionMode.Decompress));
        var game = ObjectGraphFormat.ReadText<GameModel>(file.ReadToEnd());
        game.InitializeAfterLoadFromSave();

        Assert.InRange(game.RoundNumber, 5, 9);
        Assert.InRange(game.Firewood.Level, 1, 20);
        Assert.Equal(GamePhaseType.Watch, game.CurrentPhase);
        Simulation.Play(game, new SensiblePlayer());
        Assert.IsType<GameOverEAD>(game.GetFirstExpected());
    }

    static GameModel SaveAndLoad(GameModel game)
    {
        game = ObjectGraphFormat.Read<GameModel>(ObjectGraphFormat.Write(game));
        game.InitializeAfterLoadFromSave();
        return game;
    }
}
