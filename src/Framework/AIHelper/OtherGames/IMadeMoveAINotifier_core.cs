using Movra.Logic.ObjectCore;

namespace Movra.AIHelper;

public interface IMadeMoveAINotifier_core
{
    /// <summary>To be called after every move in the game that is being played.</summary>
    void NotifyOnMadeMove(GameModel_core? mainModel);
}
