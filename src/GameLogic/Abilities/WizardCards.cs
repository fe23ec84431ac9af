namespace Movra.Logic.Cards;

/// <summary>Curse: defeats a creature that was attacked directly this round.</summary>
public class AbilityCardWizard01(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        base.CanCreatureBeTarget(creature, gameModel, out status)
        && Require(creature.WasAttackedDirectly, ActionStatus.InvalidTarget, out status);
}

/// <summary>Shockbolt: defeats a creature of low printed health.</summary>
public class AbilityCardWizard02(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    const int HighestHealth = 8;

    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        base.CanCreatureBeTarget(creature, gameModel, out status)
        && Require(creature.BaseHealth <= HighestHealth, ActionStatus.InvalidTarget, out status);
}

/// <summary>Polymorph: a creature of the line changes places with one of the graveyard.</summary>
public class AbilityCardWizard03(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    [Saved] CreatureCard? _creatureCardToSwap;

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        base.CanTriggerAbility(gameModel, out status)
        && Require(HasCreature(gameModel.Graveyard), ActionStatus.NoCardAtGraveyard, out status);

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        if (_creatureCardToSwap == null)
        {
            _creatureCardToSwap = creature;
            gameModel.Timeline.AddEAD(new SelectCreatureCardFromGraveyardEAD(gameModel.TurnOwnerPlayerId, Id, TagType.All));
            return;
        }
        Swap(_creatureCardToSwap, creature, gameModel);
        _creatureCardToSwap = null;
    }

    public override void EndRoundUpkeep()
    {
        base.EndRoundUpkeep();
        _creatureCardToSwap = null;
    }

    static void Swap(CreatureCard fromLine, CreatureCard fromGraveyard, IGameModel gameModel)
    {
        var line = gameModel.CreatureLineHolder;
        var graveyard = gameModel.Graveyard;

        graveyard.TryGetPositionIndex(fromGraveyard, out var graveyardIndex);
        graveyard.RemoveCreatureCard(fromGraveyard);
        graveyard.InsertCreatureCard(graveyardIndex, fromLine);

        fromGraveyard.Upkeep();
        line.TryGetCardPositionIndex(fromLine, out var lineIndex);
        line.Insert(lineIndex, fromGraveyard);
        line.RemoveAdversityCard(fromLine);
        // it lies face up already, so the line won't reveal it: its power works again, but nothing fires
        if (fromGraveyard.IsRevealed)
        {
            fromGraveyard.Cover();
            fromGraveyard.Reveal(gameModel);
            fromGraveyard.MarkRevealedPowerAsUsed();
        }
    }

    static bool HasCreature(ICardsPile pile)
    {
        foreach (var card in pile.Cards)
            if (card is CreatureCard)
                return true;
        return false;
    }
}

/// <summary>Chaos Blast: defeats two creatures that stand side by side; another one joins the end of the line.</summary>
public class AbilityCardWizard04(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    [Saved] CreatureCard? _selectedCreatureCard;

    public override CreatureCard? ChosenCreature => _selectedCreatureCard;

    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status)
    {
        if (!base.CanCreatureBeTarget(creature, gameModel, out status))
            return false;
        var line = gameModel.CreatureLineHolder;
        if (!line.TryGetCardPositionIndex(creature, out var index))
            return Require(false, ActionStatus.NoCreatureAtLine, out status);
        if (_selectedCreatureCard == null)
            return Require(IsPossibleAt(index - 1, gameModel) || IsPossibleAt(index + 1, gameModel),
                ActionStatus.InvalidTarget, out status);
        return Require(line.TryGetCardPositionIndex(_selectedCreatureCard, out var selected), ActionStatus.NoCreatureAtLine, out status)
            && Require(Math.Abs(index - selected) == 1, ActionStatus.InvalidTarget, out status);
    }

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotExhausted(out status)
        && Require(base.CanTriggerAbility(gameModel, out _), ActionStatus.NeedAtLeastTwoRevealedCards, out status);

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        if (_selectedCreatureCard == null)
        {
            _selectedCreatureCard = creature;
            AskForCreature(gameModel.Timeline, gameModel);
            return;
        }
        DefeatCreatureCardAtLine(creature, gameModel);
        DefeatCreatureCardAtLine(_selectedCreatureCard, gameModel);
        gameModel.CreatureCardsManager.DrawCreatureAndAddToLine();
        _selectedCreatureCard = null;
    }

    public override void EndRoundUpkeep()
    {
        base.EndRoundUpkeep();
        _selectedCreatureCard = null;
    }

    bool IsPossibleAt(int index, IGameModel gameModel)
    {
        var line = gameModel.CreatureLineHolder.Cards;
        return index >= 0 && index < line.Count && line[index] is CreatureCard creature
            && base.CanCreatureBeTarget(creature, gameModel, out _);
    }
}

/// <summary>Illuminate: three times a round, turns the next card face up at the cost of some firewood.</summary>
public class AbilityCardWizard05(AbilityCardId id, AbilityCardType type) : AbilityCardWithoutTarget(id, type)
{
    public const int FIREWOOD_LEVEL_DECREASE_AFTER_USAGE = -1;

    const int UsagesPerRound = 3;

    [Saved] int _usagesLeft = UsagesPerRound;

    public override bool RequireDiceOrExhaustionToTrigger => false;
    public override int PossibleUsageCountPerRound => UsagesPerRound;
    public override int PossibleUsageCountLeft => _usagesLeft;

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotExhausted(out status)
        && Require(_usagesLeft > 0, ActionStatus.AbilityCardAlreadyUsed, out status)
        && IsAnyCardFaceDown(gameModel, ActionStatus.NoValidTargetForAbilityCard, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        _usagesLeft--;
        if (gameModel.CreatureLineHolder.TryGetFirstUnrevealedCard(out var card))
            card.Reveal(gameModel);
        gameModel.Firewood.ModifyFirewood(FIREWOOD_LEVEL_DECREASE_AFTER_USAGE);
    }

    public override void EndRoundUpkeep()
    {
        base.EndRoundUpkeep();
        _usagesLeft = UsagesPerRound;
    }
}
