using Movra.Game;
using Movra.Logic;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>Whole games at the table, with every animation.</summary>
public class WholeGameTests : TableTest
{
    const int LongestWait = 200;

    [Theory]
    [InlineData(1, DifficultyLevel.Easy)]
    [InlineData(2, DifficultyLevel.Normal)]
    [InlineData(5, DifficultyLevel.Normal)]
    [InlineData(8, DifficultyLevel.Hard)]
    [InlineData(12, DifficultyLevel.Insane)]
    public void A_game_is_played_to_its_end(int seed, DifficultyLevel difficulty)
    {
        Open(seed, difficulty);
        Assert.True(File.Exists(Save));
        PlayToTheEnd();
    }

    /// <summary>However quickly or slowly everything is shown, nothing of it is lost.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(6, false)]
    [InlineData(0.2f, false)]
    public void Animations_have_any_speed(float speed, bool areSkipped)
    {
        var prefs = GlobalPrefs_core.Instance;
        (prefs.AnimationTimeScale, prefs.SkipOppnentsAnimations) = (speed, areSkipped);
        try
        {
            Open();
            PlayToTheEnd();
        }
        finally
        {
            (prefs.AnimationTimeScale, prefs.SkipOppnentsAnimations) = (1, false);
        }
    }

    [Fact]
    public void A_table_that_was_left_no_game_deals_one()
    {
        GameplayScene.Register();
        SceneHelper.LoadEnviroScene();
        SceneHelper.ReLoadGameplayScene();
        Sit();
        Assert.Equal(4, Game.Adventurers.Count);
        PlayTo<VirtualCampPhaseEAD>();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_game_goes_on_after_the_program_was_killed(bool hasNextNightBegun)
    {
        Open();
        PlayTo<EndWatchPhaseEAD>();
        if (hasNextNightBegun)
            PlayTo<ActivateLocationEAD>();
        var (round, phase) = (Game.RoundNumber, Game.CurrentPhase);
        Engine.Reset();
        var saved = SaveControllerInstaller.CreateSaveManager().LoadSave<GameModel>()!;
        saved.InitializeAfterLoadFromSave();
        Open(saved);
        Assert.Equal((round, phase), (Game.RoundNumber, Game.CurrentPhase));
        PlayToTheEnd();
    }

    void PlayToTheEnd()
    {
        var player = Player(new SensiblePlayer());
        var isNewQuestion = true;
        Table.EventGameStateChanged += _ => isNewQuestion = true;

        var (done, waited) = (0, 0);
        while (!player.IsOver)
        {
            if (player.IsAsked)
            {
                if (isNewQuestion)
                    Offers.AreHonest(Table, Views, player.FindMoves());
                isNewQuestion = false;
                player.Act();
            }
            Frames(1, FrameLength);
            waited = Game.Timeline.DoneActions.Count == done ? waited + 1 : 0;
            done = Game.Timeline.DoneActions.Count;
            Assert.True(waited < LongestWait, $"Nothing happens any more in round {Game.RoundNumber}: {Game.GetFirstExpected()}");
        }
        Frames(50, FrameLength);
        Assert.NotNull(Table.CurrentState<GameOverGCS>());
        Assert.False(File.Exists(Save));
        Assert.Empty(Refusals);
        Assert.Empty(Errors);
    }
}
