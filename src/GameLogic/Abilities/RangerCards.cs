namespace Movra.Logic.Cards;

/// <summary>Elf Senses: the fire reaches further this round, and the next reveal power is blocked.</summary>
public class AbilityCardRanger01(AbilityCardId id, AbilityCardType type) : AbilityCardWithoutTarget(id, type)
{
    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotExhausted(out status) && IsAnyCardFaceDown(gameModel, ActionStatus.CardHasNoEffect, out status);

    /// <summary>Unless the next card that the fire reaches still lies face down, the ability only helps later, if at all.</summary>
    public override AbilityNote? GetNote(IGameModel gameModel) =>
        gameModel.CreatureLineHolder.Cards is { Count: > 0 } line
        && line.ElementAtOrDefault(gameModel.Firewood.Range) is not { IsRevealed: false }
            ? new("NothingRevealed", IsWarning: true) : null;

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        gameModel.Firewood.AddPerk(PerkType.IncreaseFireRangeUntilEndOfRound);
        gameModel.CreatureLineHolder.AddPerk(PerkType.BlockNextRevealCreaturePower);
    }
}

/// <summary>Long Shot: defeats a card that still lies face down.</summary>
public class AbilityCardRanger02(AbilityCardId id, AbilityCardType type) : AbilityCardForFaceDownCards(id, type)
{
    public override void PerformAfterSummonSelection(SummonCard summonCard, IGameModel gameModel)
    {
        summonCard.MarkAsTargetOfLongShot();
        summonCard.Reveal(gameModel);
        gameModel.AbilityCardsManager.ActiveCard = null;
    }
}

/// <summary>Far Sight: everyone's attacks reach one position further this round.</summary>
public class AbilityCardRanger03(AbilityCardId id, AbilityCardType type) : AbilityCardWithoutTarget(id, type)
{
    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) => IsNotExhausted(out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        foreach (var adventurer in gameModel.Adventurers)
            adventurer.AddPerk(PerkType.IncreaseRangeUntilEndOfRound);
    }
}

/// <summary>Slumber: a creature goes face down to the end of the line and gives back a stolen die.</summary>
public class AbilityCardRanger04(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        base.CanCreatureBeTarget(creature, gameModel, out status)
        && Require(creature.Dices.Count > 0 || !IsLast(creature, gameModel), ActionStatus.InvalidTarget, out status);

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        creature.DisablePower(gameModel);
        creature.Cover();
        gameModel.CreatureLineHolder.MoveCreatureToTheEndOfLine(creature.Id);
        if (creature.Dices.Count > 0)
            RegainDice(creature.Dices[0], creature, gameModel);
    }

    static bool IsLast(CreatureCard creature, IGameModel gameModel) =>
        gameModel.CreatureLineHolder.Cards is [.., var last] && last == creature;

    static void RegainDice(Dice dice, CreatureCard creature, IGameModel gameModel)
    {
        gameModel.CreatureCardsManager.RemoveDiceFromCreatureCardAtLine(creature.Id, dice);
        gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId)!.MoveFromUsedToActive(dice);
        gameModel.Timeline.AddRADToCurrentAction(new RegainDiceRAD(dice.Id, creature.Id));
    }
}

/// <summary>Sharpshooter: once a round, a die spent on a direct attack is rolled again and can be used again.</summary>
public class AbilityCardRanger05(AbilityCardId id, AbilityCardType type) : OncePerRoundAbilityCard(id, type)
{
    public static bool HasTargetDice(Adventurer adventurer) => adventurer.UsedForDirectAttack.Count > 0;

    public override AbilityNote? GetNote(IGameModel gameModel) => PossibleUsageCountLeft == 0 ? null
        : HasTargetDice(GetOwner(gameModel)) ? new("DiceAvailable", IsWarning: false) : new("NoDiceAvailable", IsWarning: true);

    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        Require(false, ActionStatus.InvalidTarget, out status);

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotUsed(out status)
        && IsNotExhausted(out status)
        && Require(HasTargetDice(GetOwner(gameModel)), ActionStatus.NoDicesUsedForDirectAttack, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        var owner = GetOwner(gameModel);
        var dice = owner.UsedForDirectAttack[0];
        dice.RollAgain();
        owner.MoveFromUsedToActive(dice);
        MarkAsUsed();
    }
}
