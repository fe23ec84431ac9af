/*
 * Opens the tutorial at a chosen chapter by starting a game and letting a SensiblePlayer make the
 * moves before it.
 */
using Movra.Logic.Players;

namespace Movra.Logic.Tutorial;

public static class TutorialChapters
{
    /// <summary>
    /// Ends the loop even if the chapter never begins, for instance when no legal move is left.
    /// </summary>
    const int MostMoves = 500;

    /// <summary>A tutorial in which the computer has played everything before a chapter.</summary>
    public static GameModel Open(TutorialChapterType chapter, DataCollection tutorial)
    {
        var (game, player) = (new GameModel(new NewGameData(tutorial)), new SensiblePlayer());
        game.StartGame();
        // Plays single moves so that the chapter's beginning is noticed right after the move that
        // brings it.
        for (var move = 0; move < MostMoves && !HasBegun(chapter, game); move++)
            Simulation.Play(game, player, mostMoves: 1);
        return game;
    }

    static bool HasBegun(TutorialChapterType chapter, GameModel game) => chapter switch
    {
        TutorialChapterType.R2_Camp => game.RoundNumber >= 2,
        TutorialChapterType.R2_Watch => game.RoundNumber > 2 || game is { RoundNumber: 2, CurrentPhase: GamePhaseType.Watch },
        TutorialChapterType.R3 => game.RoundNumber >= 3,
        _ => true,
    };
}
