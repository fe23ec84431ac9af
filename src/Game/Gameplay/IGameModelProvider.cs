using Movra.Logic;

namespace Movra.Game.Controllers;

public interface IGameModelProvider
{
    IGameModel GameModel { get; }
}
