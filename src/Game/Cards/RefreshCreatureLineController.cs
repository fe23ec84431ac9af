using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Gives the player time to follow what happens by itself in the line of creatures.</summary>
public sealed class RefreshCreatureLineController : Component
{
    /// <summary>The next step is due.</summary>
    public event Action? EventShouldRefreshCreatureLine;

    Routine? _executeNextStepAfterDelayCoroutine;
    ICreatureLineHolder? _lineHolder;

    public void Activate(ICreatureLineHolder lineHolder)
    {
        _lineHolder = lineHolder;
        StopStep();
    }

    public void Deactivate() => StopStep();

    /// <summary>Plans the next step, in place of one that is still waited for.</summary>
    public void ExecuteNextStep(bool useLongDelay)
    {
        StopStep();
        var delay = useLongDelay ? AnimationConsts.RefreshCreatureLineLongDelay
            : _lineHolder is { IsSummonRevealedAtLine: true } ? AnimationConsts.RefreshCreatureLineAfterSummonDelay
            : AnimationConsts.RefreshCreatureLineDelay;
        _executeNextStepAfterDelayCoroutine = Routines.After(delay, () => EventShouldRefreshCreatureLine?.Invoke(), linkedTo: Owner);
    }

    void StopStep() => _executeNextStepAfterDelayCoroutine?.Stop();
}
