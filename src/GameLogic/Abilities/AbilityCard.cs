namespace Movra.Logic.Cards;

public delegate void AbilityCardStateChangedAction(AbilityCard card);

/// <summary>What a player should know before using an ability, such as that there is no die for it.</summary>
/// <param name="Name">That of its text in Game.csv, without "LKey_".</param>
/// <param name="IsWarning">Whether it speaks against using the ability now.</param>
public readonly record struct AbilityNote(string Name, bool IsWarning);

/// <summary>
/// An adventurer's ability. As it stands it defeats one revealed creature of the player's choice; the cards of the game differ from
/// that in what they ask for and what they do.
/// </summary>
public abstract class AbilityCard(AbilityCardId id, AbilityCardType type)
{
    [field: Saved] public event AbilityCardStateChangedAction? EventStateChanged;

    public readonly AbilityCardId Id = id;
    public readonly AbilityCardType Type = type;

    [Saved] bool _isExhausted;
    [Saved] Dice? _dice;

    /// <summary>The die put on the card this round.</summary>
    public Dice? Dice => _dice;

    public bool HasDice => _dice != null;

    public bool IsExhausted
    {
        get => _isExhausted;
        set
        {
            _isExhausted = value;
            EventStateChanged?.Invoke(this);
        }
    }

    /// <summary>The perk that the owner holds while the card is equipped and not exhausted.</summary>
    public virtual PerkType PassivePerk => PerkType.NoType;

    /// <summary>Whether the player pays for the card with a die or by exhausting it.</summary>
    public virtual bool RequireDiceOrExhaustionToTrigger => true;

    public virtual int PossibleUsageCountPerRound => 1;
    public virtual int PossibleUsageCountLeft => 0;

    /// <summary>The first of two creatures, while the second is still to be chosen.</summary>
    public virtual CreatureCard? ChosenCreature => null;

    /// <summary>What the card itself has to say as things stand, whether or not it can be used.</summary>
    public virtual AbilityNote? GetNote(IGameModel gameModel) => null;

    public virtual bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        Require(creature.IsRevealed, ActionStatus.UnrevealedCreatureCanNotBeTarget, out status)
        && Require(!gameModel.CreatureLineHolder.IsShieldedForAbilityCard(creature),
            ActionStatus.CantUseAbilityOnShieldedCreatureCard, out status);

    public virtual bool CanSummonCardBeTarget(SummonCard summonCard, IGameModel gameModel, out ActionStatus_core status)
    {
        status = ActionStatus_core.Unknown;
        return false;
    }

    public virtual bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) => IsNotExhausted(out status)
        && Require(gameModel.AbilityCardsManager.HasCardAnyTarget(Id), ActionStatus.NoValidTargetForAbilityCard, out status);

    public virtual void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        AskForCreature(timeline, gameModel);
        gameModel.AbilityCardsManager.ActiveCard = this;
    }

    public virtual void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel) =>
        DefeatCreatureCardAtLine(creature, gameModel);

    public virtual void PerformAfterSummonSelection(SummonCard summonCard, IGameModel gameModel) { }

    public virtual void EndRoundUpkeep() => RemoveDice();

    public Adventurer GetOwner(IGameModel gameModel) => gameModel.AdventurerManager.GetAdventurerById(Id.AdventurerId)!;

    public bool CanBeTarget(IAdversityCard? card, IGameModel gameModel, out ActionStatus_core status)
    {
        switch (card)
        {
            case CreatureCard creature: return CanCreatureBeTarget(creature, gameModel, out status);
            case SummonCard summonCard: return CanSummonCardBeTarget(summonCard, gameModel, out status);
            default:
                status = ActionStatus_core.Unknown;
                return false;
        }
    }

    /// <summary>Whether the ability can be triggered, with the reason that tells a player most.</summary>
    public bool CanBeUsed(IGameModel gameModel, out ActionStatus_core status)
    {
        if (CanTriggerAbility(gameModel, out status))
            return true;
        if (status != ActionStatus.NoValidTargetForAbilityCard)
            return false;
        // What keeps the card from every target says more than that there is none.
        foreach (var target in gameModel.CreatureLineHolder.Cards)
            if (!CanBeTarget(target, gameModel, out var reason)
                && (reason == ActionStatus.TamedCreaturesLimitReached || reason == ActionStatus.AbilityCardAlreadyUsed))
                status = reason;
        return false;
    }

    public void PutDice(Dice dice)
    {
        if (HasDice)
            DebugLogger_core.LogError("AbilityCard.PutDice dice already put");
        else
            _dice = dice;
    }

    public void RemoveDice() => _dice = null;

    public void DefeatCreatureCardAtLine(CreatureCard creature, IGameModel gameModel) =>
        gameModel.CreatureCardsManager.DefeatCreatureCardAtLine(creature.Id, GetOwner(gameModel), Id);

    public bool CanCreatureBeTamed(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        Require(creature.HasTag(TagType.Forest), ActionStatus.OnlyForestCreaturesCouldBeTamed, out status)
        && Require(GetOwner(gameModel).CanTameMoreCreatures, ActionStatus.TamedCreaturesLimitReached, out status);

    /// <summary>Takes a creature from the graveyard or the line to the owner's side.</summary>
    public void TameCreature(CreatureCard creature, IGameModel gameModel)
    {
        var creatures = gameModel.CreatureCardsManager;
        if (creatures.CanMoveCardToPile(PileType.Graveyard, PileType.Tamed, creature) == ActionStatus_core.Ok)
            creatures.MoveCardToPile(PileType.Graveyard, PileType.Tamed, creature, PileSide.Top);
        else if (creatures.TryGetCreatureCardAtLine(creature.Id, out _))
        {
            creatures.RemoveCreatureCardFromLine(creature.Id);
            creatures.GetCardsPile(PileType.Tamed)!.AddCreatureCard(creature);
        }
        else
        {
            DebugLogger_core.LogError("Card to tame didn't found in Graveyard nor Line");
            return;
        }
        GetOwner(gameModel).Tame(creature);
    }

    /// <summary>The creatures of the line that the ability may now be used on.</summary>
    public List<CreatureCard> PossibleTargets(IGameModel gameModel)
    {
        var targets = new List<CreatureCard>();
        foreach (var card in gameModel.CreatureLineHolder.Cards)
            if (card is CreatureCard creature && CanCreatureBeTarget(creature, gameModel, out _))
                targets.Add(creature);
        return targets;
    }

    // ---- for the rules of the cards

    /// <summary>Ok when the condition holds, else the given reason.</summary>
    protected static bool Require(bool condition, ActionStatus_core otherwise, out ActionStatus_core status)
    {
        status = condition ? ActionStatus_core.Ok : otherwise;
        return condition;
    }

    protected bool IsNotExhausted(out ActionStatus_core status) =>
        Require(!_isExhausted, ActionStatus.CantTriggerExhaustedAbilityCard, out status);

    protected static bool IsAnyCardFaceDown(IGameModel gameModel, ActionStatus_core otherwise, out ActionStatus_core status) =>
        Require(gameModel.CreatureLineHolder.TryGetFirstUnrevealedCard(out _), otherwise, out status);

    /// <summary>The player's next choice is a card of the line for this ability.</summary>
    protected void AskForCreature(Timeline_core timeline, IGameModel gameModel) =>
        timeline.AddEAD(new SelectCreatureCardEAD(gameModel.TurnOwnerPlayerId, Id));
}
