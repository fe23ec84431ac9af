namespace Movra.Logic.Cards;

/// <summary>Tame Beast: a forest creature of the line comes to the owner's side.</summary>
public class AbilityCardBeastMaster01(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        base.CanCreatureBeTarget(creature, gameModel, out status) && CanCreatureBeTamed(creature, gameModel, out status);

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel) => TameCreature(creature, gameModel);
}

/// <summary>Set Snares: a creature goes back to the top of the creature deck.</summary>
public class AbilityCardBeastMaster02(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        gameModel.CreatureLineHolder.RemoveAdversityCard(creature);
        gameModel.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.InsertCreatureCard(0, creature);
    }
}

/// <summary>Animal Sentry: a tamed creature gives itself up to strike down the last card of the line.</summary>
public class AbilityCardBeastMaster03(AbilityCardId id, AbilityCardType type) : AbilityCardWithoutTarget(id, type)
{
    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotExhausted(out status)
        && Require(gameModel.CreatureLineHolder.CardsCount > 0 && GetOwner(gameModel).TamedCreatures.Count > 0,
            ActionStatus.NoValidTargetForAbilityCard, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        var owner = GetOwner(gameModel);
        if (owner.TamedCreatures.Count > 1)
        {
            timeline.AddEAD(new SelectTamedCreatureEAD(gameModel.TurnOwnerPlayerId));
            return;
        }
        var sentry = owner.TamedCreatures[0];
        owner.RemoveFromTamed(sentry);
        StrikeLastCard(gameModel);
        gameModel.CreatureCardsManager.MoveCardToPile(PileType.Tamed, PileType.Graveyard, sentry, PileSide.Bottom);
    }

    void StrikeLastCard(IGameModel gameModel)
    {
        var line = gameModel.CreatureLineHolder;
        switch (line.Cards[^1])
        {
            case CreatureCard creature:
                DefeatCreatureCardAtLine(creature, gameModel);
                break;
            case SummonCard summonCard:
                line.RemoveAdversityCard(summonCard);
                gameModel.Graveyard.AddCreatureCard(summonCard);
                summonCard.Upkeep();
                break;
        }
    }
}

/// <summary>Hunt: a forest creature of the graveyard comes to the owner's side.</summary>
public class AbilityCardBeastMaster04(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        Require(creature.HasTag(TagType.Forest) && gameModel.Graveyard.FindCardWithID(creature.Id) != null,
            ActionStatus.InvalidTarget, out status);

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotExhausted(out status)
        && Require(GetOwner(gameModel).CanTameMoreCreatures, ActionStatus.TamedCreaturesLimitReached, out status)
        && Require(gameModel.Graveyard.FindCreatureCardsWithTag(TagType.Forest).Count > 0,
            ActionStatus.NoValidTargetForAbilityCard, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        gameModel.AbilityCardsManager.ActiveCard = this;
        timeline.AddEAD(new SelectCreatureCardFromGraveyardEAD(gameModel.TurnOwnerPlayerId, Id, TagType.Forest));
    }

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel) => TameCreature(creature, gameModel);
}

/// <summary>Tracking: once a round, the first creature of the line comes to the owner's side if it is of the forest.</summary>
public class AbilityCardBeastMaster05(AbilityCardId id, AbilityCardType type) : OncePerRoundAbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        IsNotUsed(out status)
        && base.CanCreatureBeTarget(creature, gameModel, out status)
        && Require(creature == gameModel.CreatureLineHolder.Cards[0], ActionStatus.OnlyCreatureAtFirstPositionCanBeTarget, out status)
        && CanCreatureBeTamed(creature, gameModel, out status);

    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        TameCreature(creature, gameModel);
        MarkAsUsed();
    }
}
