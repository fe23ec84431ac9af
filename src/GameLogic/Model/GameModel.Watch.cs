/*
 * Resolves the fight of the watch, where dice, tamed creatures and ability cards are used against
 * the creature line until it strikes back. Actions come in pairs: the isActionLegal method returns
 * Ok or the reason for a refusal, and the performAction method changes the state without repeating
 * those checks, so it must run only after an Ok. Both kinds of attack go through CanAttack and
 * then GameModelHelper.DirectAttackCreature, and both ways to trigger a card end in CanTrigger and
 * TriggerAbility. The player's moves put a refresh of the line on the timeline, while a taken
 * attack queues the next one until the line is empty.
 */
namespace Movra.Logic;

// The fight against the creature line.
public partial class GameModel
{
    /// <summary>
    /// The first rule that fails decides the status, so a creature outside the line is refused
    /// before its position is used. Positions count from 0 and must be below the range: range 2
    /// reaches positions 0 and 1, and position 2 gives CreatureNotInRange.
    /// </summary>
    public bool CanAdventurerDirectAttackCreature(Adventurer adventurer, CreatureCard creature, out ActionStatus_core status)
    {
        if (!CreatureLineHolder.TryGetCardPositionIndex(creature, out var position))
            status = ActionStatus.NoCardWithId;
        else if (!creature.IsRevealed)
            status = ActionStatus.CantAttackUnrevealedCreatureCard;
        else if (CreatureLineHolder.IsShieldedForDirectAttack(position))
            status = ActionStatus.CantDirectAttackShieldedCreatureCard;
        else
            status = OkIf(position < adventurer.Range, ActionStatus.CreatureNotInRange);
        return status == ActionStatus_core.Ok;
    }

    /// <summary>Lets the creature line take its next step before anything else happens.</summary>
    public void AddTriggerRefreshCreaturesLinePAD() => Timeline.AddEAD(new TriggerRefreshCreaturesLineEAD(TurnOwnerPlayerId));

    public void StealDice(DiceId dice, AdversityCardId creature)
    {
        _creatureCardsManager.PutDiceAtCreatureCardAtLine(creature, _adventurerManager.GetDiceById(dice));
        _adventurerManager.PullOutFromActive(dice);
        Record(new StealDiceRAD(dice, creature));
    }

    /// <summary>
    /// The target is judged before the die, so when both are wrong the player hears about the
    /// creature.
    /// </summary>
    internal ActionStatus_core isActionLegal_DirectAttackPAD(DirectAttackPAD action)
    {
        var attacker = Owner(action.DiceId);
        return CanAttack(attacker, action.AdversityCardId, out var refusal)
            ? OkIf(attacker.IsDiceActive(action.DiceId), ActionStatus.DiceAlreadyUsed)
            : refusal;
    }

    internal ActionStatus_core performAction_DirectAttackPAD(DirectAttackPAD action)
    {
        var attacker = Owner(action.DiceId);
        var dice = attacker.GetDiceById(action.DiceId);
        var creature = Creature(action.AdversityCardId);
        // Health is read before the strike because the lines below need it to see how much of the
        // die was used up.
        var health = creature.CurrentHealth;
        GameModelHelper.DirectAttackCreature(this, dice.Value, creature, attacker);
        // The bare die value is compared, without the bonuses that DirectAttackCreature may add.
        // With the perk, a die of 6 that takes a creature from health 4 to 0 loses 4 and stays
        // active with 2. A die of 4 against health 4 has nothing left over and is pulled out like
        // any other.
        if (attacker.HasPerk(PerkType.RecoverDiceValueAboveLimit) && dice.Value > health)
            dice.DecreaseValue(health - creature.CurrentHealth);
        else
            attacker.PullOutFromActive(dice.Id, wasUsedForDirectAttack: true);
        AddTriggerRefreshCreaturesLinePAD();
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_TamedCreatureAttackPAD(TamedCreatureAttackPAD action)
    {
        var attacker = Adventurer(action.AdventurerId);
        return CanAttack(attacker, action.AdversityCardId, out var refusal)
            ? OkIf(Tamer(action.TamedCardId) == attacker, ActionStatus.AdventurerDoNotHaveThisTamedCreature)
            : refusal;
    }

    internal ActionStatus_core performAction_TamedCreatureAttackPAD(TamedCreatureAttackPAD action)
    {
        var adventurer = Adventurer(action.AdventurerId);
        var tamed = Creature(action.TamedCardId);
        // A tamed creature hits with its base health, whatever damage it has, and the perks of the
        // line change that value as they do a die's. With base health 5, one direct damage charge
        // and 2 revealed cards, the strike is 5 + 2 * 2 = 9.
        GameModelHelper.DirectAttackCreature(this, tamed.BaseHealth, Creature(action.AdversityCardId), adventurer);
        // The attack uses the tamed creature up: it leaves its adventurer here and the tamed pile
        // below, and both must happen for the two records to agree.
        adventurer.RemoveFromTamed(tamed);
        // before the burial, which can ask for a card to feed the fire
        AddTriggerRefreshCreaturesLinePAD();
        _creatureCardsManager.MoveCardToPile(PileType.Tamed, PileType.Graveyard, tamed, PileSide.Top);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_TakeAttackFromCreaturePAD(TakeAttackFromCreaturePAD action) =>
        OkIf(CreatureLineHolder.CardsCount > 0, ActionStatus.NoCreaturesLeft);

    /// <summary>The first creature strikes and joins the horde; after it all the others do, one after the other.</summary>
    internal ActionStatus_core performAction_TakeAttackFromCreaturePAD(TakeAttackFromCreaturePAD action)
    {
        // The legality check guarantees a card at index 0. It is taken out before CardsCount is
        // read below, so that count covers only the cards still waiting to strike.
        var attacker = CreatureLineHolder.Cards[0]!;
        CreatureLineHolder.RemoveAdversityCard(attacker);
        CreatureLineHolder.RemovePerk(PerkType.HealExtra2AbilitiesAtEndOfWatchPhase);
        _creatureCardsManager.AddToHorde(attacker);
        _canPlayerMakeWatchActions = false;

        // A card that is no creature deals 0. The cap keeps the selection from asking for more
        // cards than can be exhausted: attack 3 against 2 unexhausted cards asks for 2.
        var damage = Math.Min((attacker as CreatureCard)?.Attack ?? 0, UnexhaustedCardsOnWatch());
        List<ExpectedActionData_core> queue =
            [new SelectAbilityCardToExhaustEAD(PlayerId, damage, ExhaustAbilitySourceType.Damage, attacker.Id)];
        // With cards left, the line is refreshed before the next one strikes, since the refresh
        // may change who stands first. That next attack runs this method again, and the chain ends
        // when the last card is gone.
        if (CreatureLineHolder.CardsCount > 0)
            queue.AddRange([new TriggerRefreshCreaturesLineEAD(PlayerId), new TakeAttackFromCreatureEAD(PlayerId)]);
        return Queue(queue);
    }

    /// <summary>
    /// Checks of the card come before those of the die, and CanTrigger comes last with the
    /// adventurer's own rules for this card. The die must belong to the card's adventurer and still
    /// be active.
    /// </summary>
    internal ActionStatus_core isActionLegal_TriggerAbilityCardWithDicePAD(TriggerAbilityCardWithDicePAD action)
    {
        var card = Card(action.AbilityCardId);
        if (card.IsExhausted)
            return ActionStatus.CantTriggerExhaustedAbilityCard;
        if (card.HasDice)
            return ActionStatus.AbilityCardAlreadyTriggeredByDice;
        if (!card.RequireDiceOrExhaustionToTrigger)
            return ActionStatus.PassiveAbilityCardsDoNotRequireDice;
        if (action.DiceId.AdventurerId != card.Id.AdventurerId)
            return ActionStatus.ItIsNotDiceOfProperAdventurer;
        if (!Owner(action.DiceId).IsDiceActive(action.DiceId))
            return ActionStatus.DiceAlreadyUsed;
        return CanTrigger(card);
    }

    /// <summary>The refresh waits behind whatever the ability asks for.</summary>
    internal ActionStatus_core performAction_TriggerAbilityCardWithDicePAD(TriggerAbilityCardWithDicePAD action)
    {
        var card = Card(action.AbilityCardId);
        // PullOutFromActive hands back the die it removes, so one call both spends it and supplies
        // it to the card. It can return null, which the earlier IsDiceActive check rules out.
        card.PutDice(_adventurerManager.PullOutFromActive(action.DiceId)!);
        AddTriggerRefreshCreaturesLinePAD();
        card.TriggerAbility(Timeline, this);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_TriggerAbilityCardWithoutDicePAD(TriggerAbilityCardWithoutDicePAD action) =>
        Card(action.AbilityCardId).IsExhausted ? ActionStatus.CantTriggerExhaustedAbilityCard : CanTrigger(Card(action.AbilityCardId));

    internal ActionStatus_core performAction_TriggerAbilityCardWithoutDicePAD(TriggerAbilityCardWithoutDicePAD action)
    {
        var card = Card(action.AbilityCardId);
        // Without a die, a card that needs payment pays by becoming exhausted, while a passive
        // card triggers for free and stays ready. The payment is made before the ability runs, so
        // the ability already sees the card as exhausted.
        if (card.RequireDiceOrExhaustionToTrigger)
            card.IsExhausted = true;
        AddTriggerRefreshCreaturesLinePAD();
        card.TriggerAbility(Timeline, this);
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// The returned bool is dropped because the status alone carries the answer, Ok included.
    /// </summary>
    ActionStatus_core CanTrigger(AbilityCard card)
    {
        Adventurer(card.Id.AdventurerId).CanTriggerAbilityCard(card.Id, this, out var status);
        return status;
    }

    bool CanAttack(Adventurer attacker, AdversityCardId target, out ActionStatus_core status)
    {
        // This status stands when the id leads to no creature card, for instance to a summons;
        // otherwise the call below overwrites it.
        status = ActionStatus.CardIsIllegal;
        return _creatureCardsManager.GetCardById(target) is CreatureCard creature
            && CanAdventurerDirectAttackCreature(attacker, creature, out status);
    }
}
