namespace Movra.AIHelper;

/// <summary>Finds moves for the players that are no people.</summary>
public interface IAIHelper_core
{
    /// <summary>Raised with the sender, the player's id and the move.</summary>
    event Action<object, int, object>? OnAIPlayerTurnCalculationReady;

    event Action? OnAIExceededTimeLimitForMove;

    bool AiThreadRunning { get; }

    void RequestMoveInfoForPlayer(int playerId);
}
