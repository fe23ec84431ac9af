using Movra.Game;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>Whole games at the table, with every animation.</summary>
public class WholeGameTests : EngineTest
{
    const float FrameLength = 0.1f;
    const int LongestWait = 200;

    readonly string _files = Directory.CreateTempSubdirectory("emberline").FullName;
    readonly List<string> _errors = [];

    public WholeGameTests()
    {
        DataFolder.Path = _files;
        DevConsole.Logged += KeepErrors;
    }

    public override void Dispose()
    {
        base.Dispose();
        DevConsole.Logged -= KeepErrors;
        Directory.Delete(_files, recursive: true);
    }

    [Theory]
    [InlineData(1, DifficultyLevel.Easy)]
    [InlineData(2, DifficultyLevel.Normal)]
    [InlineData(5, DifficultyLevel.Normal)]
    [InlineData(8, DifficultyLevel.Hard)]
    [InlineData(12, DifficultyLevel.Insane)]
    public void A_game_is_played_to_its_end(int seed, DifficultyLevel difficulty)
    {
        var model = new GameModel(new NewGameData(new Simulation(GameData.Regular, difficulty).DataOf(seed)));
        model.StartGame();
        GameplayScene.Open(model);
        Frames(2, FrameLength);
        var player = new TablePlayer(new SensiblePlayer());

        var (done, waited) = (0, 0);
        while (!player.IsOver)
        {
            player.Act();
            Frames(1, FrameLength);
            waited = model.Timeline.DoneActions.Count == done ? waited + 1 : 0;
            done = model.Timeline.DoneActions.Count;
            Assert.True(waited < LongestWait, $"Nothing happens any more in round {model.RoundNumber}: {model.GetFirstExpected()}");
        }
        Frames(50, FrameLength);
        Assert.NotNull(Scenes.FindAll<GameplayController>()[0].CurrentState<GameOverGCS>());
        Assert.Empty(_errors);
    }

    void KeepErrors(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            _errors.Add(text);
    }
}
