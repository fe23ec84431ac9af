namespace Movra.Logic.Players;

public interface IPlayer
{
    /// <summary>Picks one of the legal moves.</summary>
    PerformedActionData_core Choose(GameModel game, List<PerformedActionData_core> moves);
}
