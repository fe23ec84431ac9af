/*
 * Plays whole games with players of different skill and looks at how they end, how often they are
 * won and whether they can be repeated. Simulation creates a game from a seed and plays it,
 * LegalMoves lists the choices, and a player picks one. Tell turns a finished game into lines of
 * text, so that two games can be compared move by move.
 */
using Movra.Logic.Players;

namespace Movra.Tests;

public class WholeGameTests
{
    [Theory]
    [InlineData(DifficultyLevel.Easy)]
    [InlineData(DifficultyLevel.Insane)]
    public void Every_game_ends(DifficultyLevel difficulty)
    {
        // The random player gets a seed of its own for each game, while the sensible one needs
        // none.
        var random = new Simulation(TestGame.Data, difficulty).Run(100, seed: 1, seed => new RandomPlayer(seed));
        var sensible = new Simulation(TestGame.Data, difficulty).Run(20, seed: 1, _ => new SensiblePlayer());

        Assert.Equal((0, 0), (random.Stuck, sensible.Stuck));
        Assert.True(sensible.MeanRoundsSurvived > random.MeanRoundsSurvived);
    }

    [Theory]
    [InlineData(DifficultyLevel.Easy, 40, 75)]
    [InlineData(DifficultyLevel.Hard, 3, 25)]
    public void People_who_play_by_rules_of_thumb_win_a_fair_part(DifficultyLevel difficulty, int least, int most)
    {
        var report = new Simulation(GameData.Regular, difficulty).Run(100, seed: 1, seed => new CasualPlayer(seed));

        Assert.Equal(0, report.Stuck);
        // Out of 100 games the victories read as a percentage. The seeds are fixed, so the number
        // changes only when the rules, the data or the player do.
        Assert.InRange(report.Victories, least, most);
    }

    [Fact]
    public void The_same_seed_and_moves_give_the_same_game()
    {
        Assert.Equal(Story(seed: 7), Story(seed: 7));
        Assert.NotEqual(Story(seed: 7), Story(seed: 7 + 7 * 15));
    }

    [Fact]
    public void A_copy_goes_on_like_the_game_itself()
    {
        var simulation = new Simulation(TestGame.Data, DifficultyLevel.Normal);
        var (straight, copied) = (simulation.Create(seed: 3), simulation.Create(seed: 3));
        var player = new SensiblePlayer();
        for (var move = 0; LegalMoves.Find(straight) is { Count: > 0 } moves; move++)
        {
            straight.Do(player.Choose(straight, moves));
            // Replaces the copy by a copy of itself at move 0, 10, 20 and so on, so anything
            // GetCopy loses shows in the moves after it.
            if (move % 10 == 0)
            {
                copied = (GameModel)copied.GetCopy();
                copied.InitializeAfterLoadFromSave();
            }
            // The player chooses again from the copy's own state and moves, so a difference in
            // either one leads the stories apart.
            copied.Do(player.Choose(copied, LegalMoves.Find(copied)));
        }
        Assert.Equal(Tell(straight), Tell(copied));
    }

    /// <summary>Every action of a game with what it brought about.</summary>
    static List<string> Story(int seed)
    {
        var game = new Simulation(TestGame.Data, DifficultyLevel.Normal).Create(seed);
        Simulation.Play(game, new SensiblePlayer());
        return Tell(game);
    }

    static List<string> Tell(GameModel game) =>
        game.Timeline.DoneActions.Select(element => $"{element.PAD} {string.Join(" ", element.Results.Select(Tell))}").ToList();

    /// <summary>
    /// Creatures and damage are told with their numbers, other results by their type name alone.
    /// </summary>
    static string Tell(ResultActionData_core result) => result switch
    {
        NewCreatureAppearedRAD appeared => appeared.CardId.ToString(),
        CreatureCardHealthChangedRAD hit => $"{hit.CardId} -{hit.HealthDifference}",
        _ => result.GetType().Name,
    };
}
