using System.Collections;
using Movra.AIHelper;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>A computer player at the table, who takes as long as people like to wait.</summary>
sealed class ThinkingOpponent : AIHelper_core
{
    const float TimeToThink = 0.6f;

    readonly SampleOpponent _mind = new();

    public SampleGameplayController Table { get; set; } = null!;

    protected override void proceedRequestMoveInfoForPlayer(int playerId) => Run(Think(playerId));

    /// <summary>Others may have moved meanwhile.</summary>
    IEnumerator Think(int playerId)
    {
        AiThreadRunning = true;
        yield return Wait.Seconds(TimeToThink);
        AiThreadRunning = false;
        if (Table.IsOursToMove(playerId))
            invokeOnAIPlayerTurnCalculationReady(this, playerId, _mind.Choose(Table.gameModel, playerId));
    }
}
