namespace Movra.Logic.Cards;

/// <summary>An ability that costs nothing but works only once a round.</summary>
public abstract class OncePerRoundAbilityCard(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    [Saved] bool _wasUsedThisRound;

    public override bool RequireDiceOrExhaustionToTrigger => false;
    public override int PossibleUsageCountLeft => _wasUsedThisRound ? 0 : 1;

    public override void EndRoundUpkeep()
    {
        base.EndRoundUpkeep();
        _wasUsedThisRound = false;
    }

    protected void MarkAsUsed() => _wasUsedThisRound = true;

    protected bool IsNotUsed(out ActionStatus_core status) =>
        Require(!_wasUsedThisRound, ActionStatus.AbilityCardAlreadyUsed, out status);
}
