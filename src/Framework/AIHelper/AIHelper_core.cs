/*
 * Passes a request for a move to the derived class, which answers through the protected methods
 * that raise the events.
 */
using Movra.Runtime;

namespace Movra.AIHelper;

/// <summary>Calculates one move at a time, when it is asked for.</summary>
public abstract class AIHelper_core : Component, IAIHelper_core
{
    public event Action<object, int, object>? OnAIPlayerTurnCalculationReady;
    public event Action? OnAIExceededTimeLimitForMove;

    public bool AiThreadRunning { get; set; }

    public virtual void RequestMoveInfoForPlayer(int playerId)
    {
        // A request during a running search is dropped, not queued. Nothing here switches
        // AiThreadRunning, so that falls to other code.
        if (!AiThreadRunning)
            proceedRequestMoveInfoForPlayer(playerId);
    }

    protected abstract void proceedRequestMoveInfoForPlayer(int playerId);

    protected void invokeOnAIPlayerTurnCalculationReady(object sender, int playerId, object move) =>
        OnAIPlayerTurnCalculationReady?.Invoke(sender, playerId, move);

    protected void onAIExceededTimeLimitForMove() => OnAIExceededTimeLimitForMove?.Invoke();
}
