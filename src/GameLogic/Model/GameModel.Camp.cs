/*
 * Checks and carries out what dice do at the camp. An isActionLegal method answers with a status,
 * and the performAction method of the same name relies on it having been Ok. Most actions first
 * place the die, which records the move, and then act at once or queue a request that a later
 * action answers: CheckMap leads to SelectNextLocationCard, and ScoutAhead to SelectCardsForScout.
 * Between the two scouting steps the cards lie in the Revealed pile, and answering puts them back
 * into Remaining.
 */
namespace Movra.Logic;

// What the resting adventurer's dice do at the camp.
public partial class GameModel
{
    internal ActionStatus_core isActionLegal_ChopWoodPAD(ChopWoodPAD action) =>
        GameModelHelper.IsMovingDicesToCampLegal(this, action.DiceId, CampPlaceType.ChopWood, action.campPlaceId);

    /// <summary>
    /// The action names its place, as there can be more than one for chopping. The fire grows by 2,
    /// or by 3 with the boost perk.
    /// </summary>
    internal ActionStatus_core performAction_ChopWoodPAD(ChopWoodPAD action)
    {
        MoveDiceToCamp(action.DiceId, CampPlaceType.ChopWood, action.campPlaceId);
        _firewood.ChopWood();
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// The lack of exhausted cards is reported before the die is looked at, since healing would
    /// then queue a request nobody can answer.
    /// </summary>
    internal ActionStatus_core isActionLegal_CampHealPAD(CampHealPAD action) => _adventurerManager.ExhaustedAbilityCardsCount() == 0
        ? ActionStatus.NoCardsToHeal
        : GameModelHelper.IsMovingDicesToCampLegal(this, action.DiceId, CampPlaceType.Heal, 0);

    internal ActionStatus_core performAction_CampHealPAD(CampHealPAD action)
    {
        MoveDiceToCamp(action.DiceId, CampPlaceType.Heal, 0);
        return Queue(new SelectAbilityCardToHealEAD(action.OwnerPlayerId, AdventuresStatusType.All, 1));
    }

    /// <summary>
    /// When one card is left on the map it is the final one, and swapping it out would leave the
    /// game without its last location.
    /// </summary>
    internal ActionStatus_core isActionLegal_CheckMapPAD(CheckMapPAD action) => _locationCardsManager.IsNextCardIsFinalCard()
        ? ActionStatus.LastLocationCardCannotBeChanged
        : GameModelHelper.IsMovingDicesToCampLegal(this, action.DiceId, CampPlaceType.CheckMap, 0);

    internal ActionStatus_core performAction_CheckMapPAD(CheckMapPAD action)
    {
        MoveDiceToCamp(action.DiceId, CampPlaceType.CheckMap, 0);
        // Offers the top card of each deck without removing it. An empty unused deck leaves a
        // choice of one.
        List<LocationCardId> choice = [];
        if (_locationCardsManager.GetTopLocationFromMapDeck() is { } next)
            choice.Add(next.Id);
        if (_locationCardsManager.GetTopLocationFromUnusedDeck() is { } other)
            choice.Add(other.Id);
        return Queue(new SelectNextLocationCardEAD(action.OwnerPlayerId, new(choice)));
    }

    internal ActionStatus_core isActionLegal_SelectNextLocationCardPAD(SelectNextLocationCardPAD action) =>
        OkIf(Expected<SelectNextLocationCardEAD>().CardsToSelect.IndexOf(action.selectedCardId) >= 0,
            ActionStatus.SelectedInvalidLocationCard);

    internal ActionStatus_core performAction_SelectNextLocationCardPAD(SelectNextLocationCardPAD action)
    {
        // The map keeps its size, as one card goes on top and the other leaves or stays out. With
        // A, B, F on the map and C, D unused, choosing C gives C, B, F and D, A.
        foreach (var id in Answered<SelectNextLocationCardEAD>().CardsToSelect)
        {
            var card = _locationCardsManager.GetCardWithId(id)!;
            if (id == action.selectedCardId)
                _locationCardsManager.MoveCardToTopOfMapDeck(card);
            else
                _locationCardsManager.MoveCardToBottomOfUnusedDeck(card);
        }
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_ScoutAheadPAD(ScoutAheadPAD action) =>
        GameModelHelper.IsMovingDicesToCampLegal(this, action.DiceId, CampPlaceType.ScoutAhead, action.CampPlaceId);

    internal ActionStatus_core performAction_ScoutAheadPAD(ScoutAheadPAD action)
    {
        MoveDiceToCamp(action.DiceId, CampPlaceType.ScoutAhead, action.CampPlaceId);
        for (var i = 0; i < 2; i++)
            _creatureCardsManager.DrawCreatureAndReveal();
        // Lists what the Revealed pile really holds instead of assuming two cards.
        var scouted = Pile(PileType.Revealed).Cards.Select(card => card.Id).ToList();
        return Queue(new SelectCardsForScoutEAD(action.OwnerPlayerId, new(scouted)));
    }

    internal ActionStatus_core isActionLegal_SelectCardsForScoutPAD(SelectCardsForScoutPAD action)
    {
        var available = Expected<SelectCardsForScoutEAD>().availableCards;
        // Both lists are checked as one, so each offered card must be placed exactly once, on top
        // or at the bottom.
        List<AdversityCardId> sorted = [.. action.cardsToTop, .. action.cardsToBottom];
        if (sorted.Count != available.Count)
            return ActionStatus.InvalidCardsCount;
        foreach (var id in sorted)
        {
            if (available.IndexOf(id) < 0 || Pile(PileType.Revealed).FindCardWithID(id) == null)
                return ActionStatus.CardIsIllegal;
            // With A and B offered, A on top and A at the bottom has the right count but is
            // refused here; without this B would stay revealed.
            if (sorted.IndexOf(id) != sorted.LastIndexOf(id))
                return ActionStatus.CardDuplicateDetected;
        }
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_SelectCardsForScoutPAD(SelectCardsForScoutPAD action)
    {
        ReturnScoutedToTop(action.cardsToTop.ToList());
        // Moved in the listed order, so a later card ends below an earlier one.
        foreach (var id in action.cardsToBottom)
            ReturnScouted(id, PileSide.Bottom);
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// Compares with the Revealed pile directly. Equal counts and every revealed card being named
    /// rule out repeats as well: for A and B, the answer A, A lacks B.
    /// </summary>
    internal ActionStatus_core isActionLegal_ElvenScoutPAD(ElvenScoutPAD action)
    {
        var scouted = Pile(PileType.Revealed).Cards;
        if (action.Cards.Count != scouted.Count)
            return ActionStatus.InvalidCardsCount;
        return OkIf(scouted.All(card => action.Cards.Contains(card.Id)), ActionStatus.CardIsIllegal);
    }

    internal ActionStatus_core performAction_ElvenScoutPAD(ElvenScoutPAD action)
    {
        ReturnScoutedToTop(action.Cards);
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// The dice must still be active with their owners before the rune places judge whether the
    /// values fit.
    /// </summary>
    internal ActionStatus_core isActionLegal_TriggerRunesPAD(TriggerRunesPAD action)
    {
        foreach (var data in action.SetDicesData)
            if (!Owner(data.dice.Id).IsDiceActive(data.dice.Id))
                return ActionStatus.DiceAlreadyUsed;
        return _campManager.GetCampPlace(CampPlaceType.Runes)!.IsDicesAssignLegal(OwnDices(action));
    }

    internal ActionStatus_core performAction_TriggerRunesPAD(TriggerRunesPAD action)
    {
        GameModelHelper.MoveDicesToCamp(this, OwnDices(action), CampPlaceType.Runes, out var moves);
        foreach (var move in moves)
            Record(move);
        _campManager.MarkRunesAsActivated();

        // The effects are queued together, in the order vanquish, bolster, seal. The list stays
        // empty if no rune was triggered.
        List<ExpectedActionData_core> effects = [];
        if (WasTriggered(RuneType.Vanquish))
            effects.Add(new VanquishEAD(action.OwnerPlayerId));
        if (WasTriggered(RuneType.Bolster))
            effects.Add(new BolsterEAD(action.OwnerPlayerId));
        if (WasTriggered(RuneType.Seal))
            effects.Add(new SelectDurodadodiToSealEAD(action.OwnerPlayerId));
        return Queue(effects);

        // A rune counts if this action put a die on one of its places and the camp manager also
        // reports an effect for it.
        bool WasTriggered(RuneType rune) =>
            action.SetDicesData.Any(data => CampEnums.ToRuneType(data.placeIndex) == rune) && _campManager.HasRuneAnyEffect(rune);
    }

    internal ActionStatus_core performAction_VanquishPAD(VanquishPAD action)
    {
        // An empty horde has no last card to index, so this guard avoids an exception; the action
        // still succeeds and nothing is removed.
        if (Horde.CardsCount == 0)
            DebugLogger_core.LogWarning("There is nobody in the horde to vanquish");
        else
            _creatureCardsManager.MoveCardToPile(PileType.Horde, PileType.RemovedFromGame, Horde.Cards[^1], PileSide.Top);
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// Only dice of adventurers who are not resting may be rerolled. An empty list is legal and
    /// rerolls nothing.
    /// </summary>
    internal ActionStatus_core isActionLegal_BolsterPAD(BolsterPAD action) =>
        OkIf(!action.DicesToReroll.Any(id => Owner(id).IsResting), ActionStatus.CantChooseRestingAdventurer);

    internal ActionStatus_core performAction_BolsterPAD(BolsterPAD action)
    {
        foreach (var id in action.DicesToReroll)
            _adventurerManager.GetDiceById(id).RollAgain();
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SelectDurodadodiToSealPAD(SelectDurodadodiToSealPAD action)
    {
        // The pattern also refuses an id that finds no card, as null is no CreatureCard.
        if (_creatureCardsManager.GetCardById(action.DurodadodiCardId) is not CreatureCard creature)
            return ActionStatus.CardIsIllegal;
        if (!creature.IsDurodadodi)
            return ActionStatus.CardIsNotDurodadodi;
        // Being a Durodadodi is not enough: the card must lie in the graveyard at this moment.
        return OkIf(Graveyard.FindCardWithID(creature.Id) != null, ActionStatus.CardIsIllegal);
    }

    internal ActionStatus_core performAction_SelectDurodadodiToSealPAD(SelectDurodadodiToSealPAD action)
    {
        _creatureCardsManager.SealDurodadodi(Creature(action.DurodadodiCardId));
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// The order of the checks decides which reason the player gets: the place already taken, then
    /// the adventurer not resting, then the die used, then its value.
    /// </summary>
    internal ActionStatus_core isActionLegal_CampAdventurerSpecialActionPAD(CampAdventurerSpecialActionPAD action)
    {
        var adventurer = Adventurer(action.AdventurerId);
        var place = adventurer.SpecialActionPlace!;
        if (place.GetDiceAtPlace(0) != null)
            return ActionStatus.ActionAlreadyUsed;
        if (!adventurer.IsResting)
            return ActionStatus.CantTriggerCampActionIfAdventurerIsNotResting;
        if (adventurer.GetActiveDice(action.DiceId) is not { } dice)
            return ActionStatus.DiceAlreadyUsed;
        if (place.IsDicesAssignLegal([new(dice, 0)]) != ActionStatus_core.Ok)
            return ActionStatus.InvaldDiceValue;
        // Two kinds need something to act on: teleport a location before the final one, heal an
        // exhausted card. Other kinds pass with a fitting die.
        return adventurer.SpecialActionType switch
        {
            CampAdventurerSpecialActionType.Teleport when _locationCardsManager.IsNextCardIsFinalCard() =>
                ActionStatus.LastLocationCardCannotBeChanged,
            CampAdventurerSpecialActionType.Heal when _adventurerManager.ExhaustedAbilityCardsCount() == 0 => ActionStatus.NoCardsToHeal,
            _ => ActionStatus_core.Ok,
        };
    }

    internal ActionStatus_core performAction_CampAdventurerSpecialActionPAD(CampAdventurerSpecialActionPAD action)
    {
        var adventurer = Adventurer(action.AdventurerId);
        // The die leaves the active ones before it is placed, so it can't be used a second time.
        var dice = adventurer.PullOutFromActive(action.DiceId, wasUsedForDirectAttack: false)!;
        // Slot 0 is now taken, which makes the legality check refuse a second use while the die
        // lies there.
        adventurer.SpecialActionPlace!.AssignDices([new(dice, 0)]);
        // A place that changes the game state does so itself; its results are recorded here in the
        // order it returns them.
        if (adventurer.SpecialActionPlace is IGameStateChanger changer)
        {
            changer.ChangeState(this, out var results);
            foreach (var result in results)
                Record(result);
        }
        return ActionStatus_core.Ok;
    }

    /// <summary>The move may name the dice of another copy of the game.</summary>
    List<SetDiceToPlaceData> OwnDices(TriggerRunesPAD action) =>
        [.. action.SetDicesData.Select(data => new SetDiceToPlaceData(_adventurerManager.GetDiceById(data.dice.Id), data.placeIndex))];

    /// <summary>
    /// Shared by the actions that place a single die, so that each such move is also recorded.
    /// </summary>
    void MoveDiceToCamp(DiceId dice, CampPlaceType place, int slot)
    {
        GameModelHelper.MoveDiceToCamp(this, dice, place, slot, out var move);
        Record(move);
    }

    /// <summary>The first listed card ends on top.</summary>
    void ReturnScoutedToTop(List<AdversityCardId> cards)
    {
        // Runs backwards because each card goes on top of the one before: for A, B it places B
        // first and then A above it.
        for (var i = cards.Count - 1; i >= 0; i--)
            ReturnScouted(cards[i], PileSide.Top);
    }

    /// <summary>
    /// Expects an id that exists; the callers pass ids the legality checks have matched with
    /// revealed cards.
    /// </summary>
    void ReturnScouted(AdversityCardId id, PileSide side) =>
        _creatureCardsManager.MoveCardToPile(PileType.Revealed, PileType.Remaining, _creatureCardsManager.GetCardById(id)!, side);
}
