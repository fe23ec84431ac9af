/*
 * Checks and carries out the target choices that abilities and creature powers ask for. A legality
 * method compares the answer with the action being expected, and its perform counterpart relies on
 * those checks when it looks up cards without testing for null. The backstab spans several
 * actions: cards are revealed, summon cards among them may bring in further creatures, and only
 * then is one target picked. Its candidates are gathered on the ability card itself, and the
 * request for a target is withdrawn once no candidate is left or on its way.
 */
namespace Movra.Logic;

// The choices that ability cards and creature powers ask for during the watch.
public partial class GameModel
{
    internal ActionStatus_core isActionLegal_SelectCreatureCardPAD(SelectCreatureCardPAD action)
    {
        if (action.SourceCardId != Expected<SelectCreatureCardEAD>().SourceCardId)
            return ActionStatus.CardIsIllegal;
        if (!CreatureLineHolder.TryGetCardAtLine(action.AdversityCardId, out _))
            return ActionStatus.NoCardWithId;
        // The returned bool is not needed, because status carries the verdict in either case.
        _abilityCardsManager.CanBeTarget(action.SourceCardId, action.AdversityCardId, out var status);
        return status;
    }

    internal ActionStatus_core performAction_SelectCreatureCardPAD(SelectCreatureCardPAD action)
    {
        var ability = Card(action.SourceCardId);
        CreatureLineHolder.TryGetCardAtLine(action.AdversityCardId, out var target);
        // A line holds creatures and summon cards, and the ability reacts to each in its own way.
        // Only a creature is marked as targeted, and that before the ability runs.
        if (target is CreatureCard creature)
        {
            creature.MarkAsTargetedByAbility();
            ability.PerformAfterCreatureSelection(creature, this);
        }
        else if (target is SummonCard summonCard)
            ability.PerformAfterSummonSelection(summonCard, this);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SelectCreatureCardFromGraveyardPAD(SelectCreatureCardFromGraveyardPAD action)
    {
        var expected = Expected<SelectCreatureCardFromGraveyardEAD>();
        if (action.SourceCardId != expected.SourceCardId)
            return ActionStatus.CardIsIllegal;
        if (_creatureCardsManager.GetCardById(action.AdversityCardId) is not { } card)
            return ActionStatus.NoCardWithId;
        // TagType.All accepts any creature, while another tag must be on the card. A card that is
        // no creature never fits.
        var fits = card is CreatureCard creature && (expected.Tag == TagType.All || creature.HasTag(expected.Tag));
        // The card was looked up among all that the manager knows, so it still has to be found in
        // the graveyard itself.
        return OkIf(fits && Graveyard.FindCardWithID(card.Id) != null, ActionStatus.InvalidTarget);
    }

    internal ActionStatus_core performAction_SelectCreatureCardFromGraveyardPAD(SelectCreatureCardFromGraveyardPAD action)
    {
        Card(action.SourceCardId).PerformAfterCreatureSelection(Creature(action.AdversityCardId), this);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SelectTamedCreaturePAD(SelectTamedCreaturePAD action) =>
        OkIf(Tamer(action.CardToDiscard) != null, ActionStatus.InvalidTarget);

    /// <summary>The tamed creature gives its life for a strike at the end of the line.</summary>
    internal ActionStatus_core performAction_SelectTamedCreaturePAD(SelectTamedCreaturePAD action)
    {
        var tamed = Creature(action.CardToDiscard);
        // The tamer must be found before the removal, since the search goes through the tamed
        // creatures. Afterwards it would return null.
        var tamer = Tamer(tamed.Id)!;
        tamer.RemoveFromTamed(tamed);
        // With an empty line the last card is null and neither case applies: nothing is struck,
        // yet the tamed creature still goes to the graveyard.
        switch (CreatureLineHolder.Cards.LastOrDefault())
        {
            case CreatureCard creature:
                _creatureCardsManager.DefeatCreatureCardAtLine(creature.Id, tamer, action.AbilityCardId);
                break;
            case SummonCard summonCard:
                summonCard.MarkAsTargetOfAnimalSentry();
                summonCard.Reveal(this);
                break;
        }
        _creatureCardsManager.MoveCardToPile(PileType.Tamed, PileType.Graveyard, tamed, PileSide.Bottom);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SelectDiceToStealPAD(SelectDiceToStealPAD action)
    {
        var expected = Expected<SelectDiceToStealEAD>();
        if (action.AdversityCardId != expected.SourceCardId)
            return ActionStatus.CardIsIllegal;
        // The minimum itself is enough: with a minimum of 3, a die showing 2 is refused and one
        // showing 3 passes.
        if (_adventurerManager.GetDiceById(action.SelectedDiceId).Value < expected.MinDiceValue)
            return ActionStatus.TooLowDiceValue;
        return OkIf(Owner(action.SelectedDiceId).IsDiceActive(action.SelectedDiceId), ActionStatus.DiceAlreadyUsed);
    }

    internal ActionStatus_core performAction_SelectDiceToStealPAD(SelectDiceToStealPAD action)
    {
        StealDice(action.SelectedDiceId, action.AdversityCardId);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_PerformBackstabAbilityPAD(PerformBackstabAbilityPAD action)
    {
        if (action.CardsToReveal.Count == 0)
            return ActionStatus.ListCantBeEmpty;
        if (action.CardsToReveal.Count > PerformBackstabAbilityPAD.SELECT_CARDS_COUNT)
            return ActionStatus.TooManyCardsSelected;
        var areAllFaceDown = action.CardsToReveal.All(id => CreatureLineHolder.TryGetCardAtLine(id, out var card) && !card.IsRevealed);
        // The distinct count catches a card that is named twice: two equal ids count as 1 against
        // 2 and are refused. Otherwise the same card would be revealed twice.
        return OkIf(areAllFaceDown && action.CardsToReveal.Distinct().Count() == action.CardsToReveal.Count, ActionStatus.InvalidTarget);
    }

    internal ActionStatus_core performAction_PerformBackstabAbilityPAD(PerformBackstabAbilityPAD action)
    {
        var backstab = (AbilityCardRogue03)Card(Answered<PerformBackstabAbilityEAD>().SourceCardId);
        // Drops the candidates of an earlier use, which would otherwise keep the target request
        // alive.
        backstab.ClearRevealedCards();
        // Queued before the cards are revealed, because DropBackstabWithoutTarget expects to find
        // such a request to remove.
        Queue(new SelectCreatureCardEAD(PlayerId, backstab.Id));

        List<CreatureCard> revealed = [];
        foreach (var id in action.CardsToReveal)
        {
            CreatureLineHolder.TryGetCardAtLine(id, out var card);
            card!.Reveal(this);
            if (card is CreatureCard creature)
                revealed.Add(creature);
            else if (card is SummonCard summonCard)
                SummonForBackstab(summonCard);
        }
        // Judged only after the whole selection is face up, not card by card. Summon cards are not
        // in this list; the creature each one brings is added later, when the summon is answered.
        revealed.RemoveAll(creature => !backstab.CanBeDefeated(_adventurerManager, creature));
        backstab.AddRevealedCards(revealed.ConvertAll(creature => creature.Id));
        DropBackstabWithoutTarget(backstab);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SelectDurodadodiToSummonPAD(SelectDurodadodiToSummonPAD action) =>
        OkIf(Durodadodi.FindCardWithID(action.DurodadodiCardId) is CreatureCard, ActionStatus.CardIsIllegal);

    internal ActionStatus_core performAction_SelectDurodadodiToSummonPAD(SelectDurodadodiToSummonPAD action)
    {
        var summon = Answered<SelectDurodadodiToSummonEAD>();
        var creature = Creature(action.DurodadodiCardId);
        // Leaves its pile before anything else, so that the count checked at the end already
        // reflects this summon.
        Durodadodi.RemoveCreatureCard(creature);
        if (summon.DefeatAfterSummon)
            Graveyard.AddCreatureCard(creature);
        else
        {
            CreatureLineHolder.Insert(summon.PlaceIndexToInsert, creature);
            creature.Reveal(this);
        }
        // Applies whether the creature joined the line or went straight to the graveyard.
        if (summon.WasTargetOfBlindingLight)
            creature.MarkRevealedPowerAsUsed();
        // Completes a backstab that was waiting for this creature. If it cannot be defeated it
        // does not become a candidate, and the target request may then be dropped.
        if (summon.WasTargetOfBackstab && _abilityCardsManager.ActiveCard is AbilityCardRogue03 backstab)
        {
            if (backstab.CanBeDefeated(_adventurerManager, creature))
                backstab.AddRevealedCard(creature.Id);
            DropBackstabWithoutTarget(backstab);
        }
        // With one card left and two summons expected, the first takes the card and the second can
        // no longer be answered, which loses the game. With two cards left both are served.
        if (Durodadodi.CardsCount == 0)
            LoseToUnansweredSummons();
        return ActionStatus_core.Ok;
    }

    /// <summary>Two summon cards seen at once may call when only one Durodadodi is left.</summary>
    void LoseToUnansweredSummons()
    {
        // The pattern fails for null as well as for an empty list, so an emptied pile alone does
        // not end the game. It counts on the summon being performed having already left the
        // expected actions.
        if (Timeline.GetExpectedTimelineElementOfExpectedType<SelectDurodadodiToSummonEAD>(PlayerId) is not [var unanswered, ..])
            return;
        Timeline.removeFromExpected(unanswered.Id);
        Timeline.AddEAD(new GameOverEAD(TurnOwnerPlayerId, isVictory: false));
    }

    /// <summary>Runs both stages of the card at once: it costs an ability card and brings its creature.</summary>
    void SummonForBackstab(SummonCard card)
    {
        // The mark is set before the power runs, so that the summon can be recognized as part of a
        // backstab when it is answered.
        card.MarkAsTargetOfBackstab();
        card.TryTriggerRevealPower(this);
        card.TryTriggerRevealPower(this);
    }

    /// <summary>Without a card that it can defeat a backstab asks for no target, unless a summoned creature is still to come.</summary>
    void DropBackstabWithoutTarget(AbilityCardRogue03 backstab)
    {
        var expected = Timeline.ExpectedActions;
        var isSummoning = expected.Any(element => element.EAD is SelectDurodadodiToSummonEAD { WasTargetOfBackstab: true });
        // First throws when no target request is expected, so call this only while the backstab's
        // request is still open. An open summon keeps the request, and the check is repeated once
        // that summon is answered.
        if (backstab.RevealedCards.Count == 0 && !isSummoning)
            Timeline.removeFromExpected(expected.First(element => element.EAD is SelectCreatureCardEAD).Id);
    }

    /// <summary>
    /// Null means that no adventurer holds this creature, which the legality check turns into a
    /// refusal.
    /// </summary>
    Adventurer? Tamer(AdversityCardId tamed) =>
        Adventurers.FirstOrDefault(adventurer => adventurer.TamedCreatures.Any(creature => creature.Id == tamed));
}
