/*
 * Picks a move by a seeded random index, so the same seed and the same lists repeat the same
 * choices.
 */
namespace Movra.Logic.Players;

/// <summary>Does anything that is allowed.</summary>
public class RandomPlayer(int seed) : IPlayer
{
    readonly Random _random = new(seed);

    /// <summary>
    /// The list must not be empty, since index 0 would then throw.
    /// </summary>
    public PerformedActionData_core Choose(GameModel game, List<PerformedActionData_core> moves) => moves[_random.Next(moves.Count)];
}
