namespace Movra.Logic.Cards;

/// <summary>Rebuke: defeats an undead creature, or moves another one to the place of a second creature.</summary>
public class AbilityCardCleric01(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    [Saved] CreatureCard? _creatureCardToMove;

    public override CreatureCard? ChosenCreature => _creatureCardToMove;

    /// <summary>Whether the creature to move is chosen, and its new place is still to come.</summary>
    public bool IsCreatureSelected => _creatureCardToMove != null;

    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        IsCreatureSelected
            ? Require(creature != _creatureCardToMove, ActionStatus.InvalidTarget, out status)
            : base.CanCreatureBeTarget(creature, gameModel, out status)
                && Require(creature.HasTag(TagType.Undead) || IsAnotherCreatureInLine(creature, gameModel),
                    ActionStatus.InvalidTarget, out status);

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        if (IsCreatureSelected)
            MoveToPlaceOf(creature, gameModel);
        else if (creature.HasTag(TagType.Undead))
            DefeatCreatureCardAtLine(creature, gameModel);
        else
        {
            _creatureCardToMove = creature;
            AskForCreature(gameModel.Timeline, gameModel);
        }
    }

    public override void EndRoundUpkeep()
    {
        base.EndRoundUpkeep();
        _creatureCardToMove = null;
    }

    void MoveToPlaceOf(CreatureCard other, IGameModel gameModel)
    {
        var line = gameModel.CreatureLineHolder;
        var moved = _creatureCardToMove!;
        line.TryGetCardPositionIndex(other, out var index);
        line.RemoveAdversityCard(moved);
        line.Insert(index, moved);
        // leaving the line switched it off
        if (moved.IsPowerActive)
            moved.TurnOnOngoingPower(gameModel);
        _creatureCardToMove = null;
    }

    /// <summary>A creature can only be moved to the place of another.</summary>
    static bool IsAnotherCreatureInLine(CreatureCard creature, IGameModel gameModel)
    {
        foreach (var card in gameModel.CreatureLineHolder.Cards)
            if (card is CreatureCard && card != creature)
                return true;
        return false;
    }
}

/// <summary>Cleanse Undead: defeats every undead creature in sight.</summary>
public class AbilityCardCleric02(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        base.CanCreatureBeTarget(creature, gameModel, out status)
        && Require(creature.HasTag(TagType.Undead), ActionStatus.InvalidTarget, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        foreach (var target in PossibleTargets(gameModel))
            DefeatCreatureCardAtLine(target, gameModel);
    }
}

/// <summary>Banish: sends an undead or Durodadodi creature to the bottom of the creature deck.</summary>
public class AbilityCardCleric03(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        base.CanCreatureBeTarget(creature, gameModel, out status)
        && Require(creature.HasTag(TagType.Undead) || creature.IsDurodadodi, ActionStatus.CreatureIsNotUndeadOrDurodadodi, out status);

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        gameModel.CreatureLineHolder.RemoveAdversityCard(creature);
        creature.Upkeep();
        gameModel.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.AddCreatureCard(creature);
    }
}

/// <summary>Blinding Light: turns up to two cards face up; their reveal powers never fire.</summary>
public class AbilityCardCleric04(AbilityCardId id, AbilityCardType type) : AbilityCardForFaceDownCards(id, type)
{
    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        base.TriggerAbility(timeline, gameModel);
        if (CardsFaceDown(gameModel) > 1)
            AskForCreature(timeline, gameModel);
    }

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        creature.Reveal(gameModel);
        creature.MarkRevealedPowerAsUsed();
    }

    public override void PerformAfterSummonSelection(SummonCard summonCard, IGameModel gameModel)
    {
        summonCard.Reveal(gameModel);
        summonCard.MarkAsTargetOfBlindingLight();
    }

    static int CardsFaceDown(IGameModel gameModel)
    {
        var count = 0;
        foreach (var card in gameModel.CreatureLineHolder.Cards)
            if (card is { IsRevealed: false })
                count++;
        return count;
    }
}

/// <summary>Protective Ward: once a round, the first creature joins the horde instead of attacking.</summary>
public class AbilityCardCleric05(AbilityCardId id, AbilityCardType type) : OncePerRoundAbilityCard(id, type)
{
    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotUsed(out status)
        && base.CanTriggerAbility(gameModel, out status)
        && Require(gameModel.CreatureLineHolder.Cards is [CreatureCard { IsRevealed: true }, ..],
            ActionStatus.NoValidTargetForAbilityCard, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        var first = gameModel.CreatureLineHolder.Cards[0]!;
        gameModel.CreatureLineHolder.RemoveAdversityCard(first);
        gameModel.CreatureCardsManager.AddToHorde(first);
        MarkAsUsed();
    }
}
