namespace Movra.Logic.Cards;

/// <summary>Poison Blade: the next two direct attacks gain strength from every revealed creature.</summary>
public class AbilityCardRogue01(AbilityCardId id, AbilityCardType type) : AbilityCardWithoutTarget(id, type)
{
    const PerkType FirstCharge = PerkType.IncreaseDirectDamageBy2PerRevealedCreature1;
    const PerkType SecondCharge = PerkType.IncreaseDirectDamageBy2PerRevealedCreature2;

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status)
    {
        var line = gameModel.CreatureLineHolder;
        return IsNotExhausted(out status)
            && Require(!line.HasPerk(FirstCharge) || !line.HasPerk(SecondCharge), ActionStatus.CardHasNoEffect, out status);
    }

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        gameModel.CreatureLineHolder.AddPerkIfNotPresent(FirstCharge);
        gameModel.CreatureLineHolder.AddPerkIfNotPresent(SecondCharge);
    }
}

/// <summary>
/// Throwing Daggers: turns a card face up. The owner reaches further this round, and their lowest die shows its highest face.
/// </summary>
public class AbilityCardRogue02(AbilityCardId id, AbilityCardType type) : AbilityCardForFaceDownCards(id, type)
{
    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        creature.Reveal(gameModel);
        StrengthenOwner(gameModel);
    }

    public override void PerformAfterSummonSelection(SummonCard summonCard, IGameModel gameModel)
    {
        summonCard.Reveal(gameModel);
        gameModel.AbilityCardsManager.ActiveCard = null;
        StrengthenOwner(gameModel);
    }

    void StrengthenOwner(IGameModel gameModel)
    {
        var owner = GetOwner(gameModel);
        owner.AddPerk(PerkType.IncreaseDaggerRangeUntilEndOfRound);
        owner.GetLowestValueDice()?.SetToMaxValue();
    }
}

/// <summary>Backstab: looks at up to two cards and defeats one of them that the owner's dice together can match.</summary>
public class AbilityCardRogue03(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    /// <summary>The creatures that the backstab may now defeat.</summary>
    public readonly List<AdversityCardId> RevealedCards = [];

    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        Require(RevealedCards.Contains(creature.Id), ActionStatus.InvalidTarget, out status);

    public override bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) =>
        IsNotExhausted(out status) && IsAnyCardFaceDown(gameModel, ActionStatus.NoValidTargetForAbilityCard, out status);

    public override void TriggerAbility(Timeline_core timeline, IGameModel gameModel)
    {
        timeline.AddEAD(new PerformBackstabAbilityEAD(gameModel.TurnOwnerPlayerId, Id));
        gameModel.AbilityCardsManager.ActiveCard = this;
    }

    public override void EndRoundUpkeep()
    {
        base.EndRoundUpkeep();
        ClearRevealedCards();
    }

    public bool CanBeDefeated(IAdventurerManager adventurers, CreatureCard creature) =>
        adventurers.GetAdventurerById(Id.AdventurerId)!.TotalDicesValueSum >= creature.BaseHealth;

    public void ClearRevealedCards() => RevealedCards.Clear();
    public void AddRevealedCards(List<AdversityCardId> cards) => RevealedCards.AddRange(cards);
    public void AddRevealedCard(AdversityCardId card) => RevealedCards.Add(card);
}

/// <summary>Smoke Bomb: a creature loses its power; one that lives by its power alone is defeated.</summary>
public class AbilityCardRogue04(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel)
    {
        creature.DisablePower(gameModel);
        if (creature is CreatureCardShade or CreatureCardFireSerpent)
            DefeatCreatureCardAtLine(creature, gameModel);
    }
}

/// <summary>Stay Dead: creatures that the owner defeats leave the game.</summary>
public class AbilityCardRogue05(AbilityCardId id, AbilityCardType type) : PassiveAbilityCard(id, type)
{
    public override PerkType PassivePerk => PerkType.RemoveDefeatedCreatures;
}
