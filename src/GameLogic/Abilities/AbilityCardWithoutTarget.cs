namespace Movra.Logic.Cards;

/// <summary>An ability that works without a choice of a card.</summary>
public abstract class AbilityCardWithoutTarget(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        Require(false, ActionStatus.InvalidTarget, out status);
}

/// <summary>An ability that is never triggered: its owner holds its perk.</summary>
public abstract class PassiveAbilityCard(AbilityCardId id, AbilityCardType type) : AbilityCardWithoutTarget(id, type)
{
    public override bool RequireDiceOrExhaustionToTrigger => false;

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        Require(false, ActionStatus.CantTriggerPassiveAbilityCard, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel) { }
}
