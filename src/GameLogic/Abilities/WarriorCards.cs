namespace Movra.Logic.Cards;

/// <summary>Wound: halves a creature's health this round.</summary>
public class AbilityCardWarrior01(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        creature.AddPerk(PerkType.Wounded);
        if (creature.IsDead)
            DefeatCreatureCardAtLine(creature, gameModel);
    }
}

/// <summary>Giant's Bane: direct attacks on strong creatures count twice this round.</summary>
public class AbilityCardWarrior02(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    /// <summary>The health from which a creature is strong.</summary>
    public const int ActivationThreshold = 10;

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotExhausted(out status)
        && Require(gameModel.AdventurerManager.HasAnyActiveDice(takeRestingIntoAccount: false),
            ActionStatus.NoValidTargetForAbilityCard, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel) =>
        gameModel.CreatureLineHolder.AddPerkIfNotPresent(PerkType.DoubleAllDicesUsedForCreaturesWith10PlusHealth);
}

/// <summary>Throw Axe: damages the creature at the second position.</summary>
public class AbilityCardWarrior03(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public const int DAMAGE_VALUE = 8;

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status)
    {
        if (!base.CanTriggerAbility(gameModel, out status))
            return false;
        var line = gameModel.CreatureLineHolder.Cards;
        return Require(line.Count >= 2, ActionStatus.InvalidTarget, out status)
            && Require(CanBeTarget(line[1], gameModel, out _), ActionStatus.NoValidTargetForAbilityCard, out status);
    }

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        var target = gameModel.CreatureLineHolder.Cards[1]!.Id;
        gameModel.CreatureCardsManager.MakeDamageToCreatureCardAtLine(target, DAMAGE_VALUE, false, GetOwner(gameModel));
        timeline.AddRADToCurrentAction(new CreatureCardHealthChangedRAD(target, DAMAGE_VALUE));
    }
}

/// <summary>Berserker: after a kill, also defeats a weaker creature that stood beside it.</summary>
public class AbilityCardWarrior04(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        base.CanCreatureBeTarget(creature, gameModel, out status)
        && Require(StoodBesideStrongerVictim(creature, gameModel), ActionStatus.InvalidTarget, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        if (PossibleTargets(gameModel) is [var onlyTarget])
            DefeatCreatureCardAtLine(onlyTarget, gameModel);
        else
            base.TriggerAbility(timeline, gameModel);
    }

    bool StoodBesideStrongerVictim(CreatureCard creature, IGameModel gameModel) =>
        gameModel.CreatureCardsManager.PreviouslyDefeatedCreatureInfo is { } defeat
        && (creature == defeat.PreviousAdjacentCreature || creature == defeat.NextAdjacentCreature)
        && defeat.Adventurer == GetOwner(gameModel)
        && creature.Health < defeat.DefeatedCreatureHealthAtMomentOfDeath;
}

/// <summary>Cleave: a die worth more than its victim's health keeps the rest.</summary>
public class AbilityCardWarrior05(AbilityCardId id, AbilityCardType type) : PassiveAbilityCard(id, type)
{
    public override PerkType PassivePerk => PerkType.RecoverDiceValueAboveLimit;
}
