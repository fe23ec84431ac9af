/*
 * Checks and carries out the choices players make about ability cards. An isActionLegal method
 * compares the action with the request the game is waiting for and answers with a status; the
 * performAction method of the same name then changes the cards and relies on that check. Some
 * actions only lead to the next question: choosing an adventurer, or placing a die to equip,
 * queues a request for the cards. Exhausting cards can also feed the fire or end the game.
 */
namespace Movra.Logic;

// Ability cards that are equipped, healed, swapped and exhausted, in whatever phase it is asked for.
public partial class GameModel
{
    internal ActionStatus_core isActionLegal_SelectAdventurerToEquipPAD(SelectAdventurerToEquipPAD action) =>
        OkIf(Expected<SelectAdventurerToEquipEAD>().Adventurers.Contains(action.AdventurerId), ActionStatus.CantChooseRestingAdventurer);

    internal ActionStatus_core performAction_SelectAdventurerToEquipPAD(SelectAdventurerToEquipPAD action) =>
        Queue(new SelectAbilityCardsToEquipEAD(PlayerId, action.AdventurerId));

    /// <summary>
    /// The owner of the die is the one who equips, so no adventurer has to be chosen first.
    /// </summary>
    internal ActionStatus_core performAction_CampEquipPAD(CampEquipPAD action)
    {
        MoveDiceToCamp(action.DiceId, CampPlaceType.Equip, 0);
        return Queue(new SelectAbilityCardsToEquipEAD(action.OwnerPlayerId, action.DiceId.AdventurerId));
    }

    internal ActionStatus_core isActionLegal_CampEquipPAD(CampEquipPAD action) =>
        GameModelHelper.IsMovingDicesToCampLegal(this, action.DiceId, CampPlaceType.Equip, 0);

    /// <summary>
    /// The adventurer comes from the awaited request and not from the action. A card of somebody
    /// else is refused, because it is in neither of that adventurer's two lists.
    /// </summary>
    internal ActionStatus_core isActionLegal_SelectAbilityCardsToEquipPAD(SelectAbilityCardsToEquipPAD action)
    {
        var adventurer = Adventurer(Expected<SelectAbilityCardsToEquipEAD>().AdventurerId);
        if (IsEquipped(action.CardToActivateId, adventurer))
            return ActionStatus.CardNotExhausted;
        if (!IsEquipped(action.CardToDeactivateId, adventurer))
            return ActionStatus.CardAlreadyExhausted;
        return OkIf(adventurer.NotEquippedAbilityCards.Any(card => card.Id == action.CardToActivateId), ActionStatus.InvalidTarget);
    }

    internal ActionStatus_core performAction_SelectAbilityCardsToEquipPAD(SelectAbilityCardsToEquipPAD action)
    {
        // The adventurer may be read from the card id here, since the legality check has shown
        // that the card belongs to the adventurer of the request.
        Adventurer(action.CardToActivateId.AdventurerId).Equip(Card(action.CardToActivateId), Card(action.CardToDeactivateId));
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SelectAbilityCardToHealPAD(SelectAbilityCardToHealPAD action)
    {
        var expected = Expected<SelectAbilityCardToHealEAD>();
        // The number must match exactly, and a repeated id would fill the count while healing
        // fewer cards.
        if (action.AbilityCardIds.Count != expected.Count || HasDuplicates(action.AbilityCardIds))
            return ActionStatus.InvalidCardsCount;
        foreach (var id in action.AbilityCardIds)
        {
            if (!Card(id).IsExhausted)
                return ActionStatus.CardNotExhausted;
            if (expected.TargetAdventurers == AdventuresStatusType.Resting && !Adventurer(id.AdventurerId).IsResting)
                return ActionStatus.CantChooseRestingAdventurer;
            if (expected.TargetAdventurers == AdventuresStatusType.NoResting && Adventurer(id.AdventurerId).IsResting)
                return ActionStatus.CantChooseNotRestingAdventurer;
        }
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_SelectAbilityCardToHealPAD(SelectAbilityCardToHealPAD action)
    {
        foreach (var id in action.AbilityCardIds)
        {
            Card(id).IsExhausted = false;
            // Comes after the card is healed, so that the owner's dead state is worked out from
            // the new state of the cards.
            Adventurer(id.AdventurerId).RefreshIsDead();
        }
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SwapExhaustedAbilityCardsPAD(SwapExhaustedAbilityCardsPAD action)
    {
        if (action.SwapData.Count == 0)
            return ActionStatus.ListCantBeEmpty;
        var areAllValid = action.SwapData.All(swap => Card(swap.CardToHeal).IsExhausted && CanBeExhausted(swap.CardToExhaust));
        // Both sides of the swaps are checked as one list. Otherwise two swaps could exhaust the
        // same card and heal two others for the price of one.
        var areAllDifferent = !HasDuplicates(action.SwapData.SelectMany(swap => new[] { swap.CardToHeal, swap.CardToExhaust }));
        return OkIf(areAllValid && areAllDifferent, ActionStatus.InvalidTarget);
    }

    /// <summary>
    /// Each swap heals one exhausted card and exhausts one that was not, so the total of exhausted
    /// cards stays the same.
    /// </summary>
    internal ActionStatus_core performAction_SwapExhaustedAbilityCardsPAD(SwapExhaustedAbilityCardsPAD action)
    {
        foreach (var swap in action.SwapData)
        {
            Card(swap.CardToHeal).IsExhausted = false;
            Card(swap.CardToExhaust).IsExhausted = true;
        }
        return ActionStatus_core.Ok;
    }

    /// <summary>How many cards the player has to give for the request: no more than the watch still holds.</summary>
    public int CardsToExhaust(SelectAbilityCardToExhaustEAD expected) => Math.Min(expected.Count, UnexhaustedCardsOnWatch());

    internal ActionStatus_core isActionLegal_SelectAbilityCardToExhaustPAD(SelectAbilityCardToExhaustPAD action)
    {
        var expected = Expected<SelectAbilityCardToExhaustEAD>();
        // The count is capped by what the watch holds: a request for 3 with 2 cards left takes
        // exactly 2. With none left the empty list is the legal answer, and performing it ends the
        // game.
        if (action.AbilityCardIds.Count != CardsToExhaust(expected) || HasDuplicates(action.AbilityCardIds))
            return ActionStatus.InvalidCardsCount;
        // The source must match the request, because performing the action reads it from the
        // action to decide whether the fire grows.
        if (action.Source != expected.Source)
            return ActionStatus_core.InvalidEnumValue;
        foreach (var id in action.AbilityCardIds)
        {
            if (!CanBeExhausted(id))
                return ActionStatus.CardAlreadyExhausted;
            if (Adventurer(id.AdventurerId).IsResting)
                return ActionStatus.CantChooseRestingAdventurer;
        }
        return ActionStatus_core.Ok;
    }

    /// <summary>The game is lost as soon as nobody on watch holds an unexhausted card, also when there was none left to give.</summary>
    internal ActionStatus_core performAction_SelectAbilityCardToExhaustPAD(SelectAbilityCardToExhaustPAD action)
    {
        foreach (var id in action.AbilityCardIds)
        {
            Card(id).IsExhausted = true;
            // Once nobody on watch is left alive, the remaining cards are not exhausted and the
            // last one does not feed the fire.
            if (_adventurerManager.AdventurersNotRestingAliveCount() == 0)
                break;
            // Feeds the fire card by card: three cards raise level 4 to 10, or to 13 with the
            // boost perk.
            if (action.Source == ExhaustAbilitySourceType.Firewood)
                _firewood.IncreaseAfterExhaustAbility();
        }
        // Asked again outside the loop, since an empty list never enters it.
        if (_adventurerManager.AdventurersNotRestingAliveCount() == 0)
            Queue(new GameOverEAD(PlayerId, isVictory: false));
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// Cards of adventurers who are not on watch don't count, so they never raise the number the
    /// player must give.
    /// </summary>
    int UnexhaustedCardsOnWatch()
    {
        var count = 0;
        foreach (var adventurer in Adventurers)
            if (adventurer.IsOnWatch)
                count += adventurer.NotExhaustedAbilityCardsCount;
        return count;
    }

    /// <summary>
    /// A card that is not equipped can't be given, even when it is unexhausted.
    /// </summary>
    bool CanBeExhausted(AbilityCardId id) => !Card(id).IsExhausted && IsEquipped(id, Adventurer(id.AdventurerId));

    static bool IsEquipped(AbilityCardId id, Adventurer adventurer) => adventurer.EquippedAbilityCards.Any(card => card.Id == id);

    static bool HasDuplicates(IEnumerable<AbilityCardId> ids)
    {
        // Add returns false for an id already in the set, so the check stops at the first repeat:
        // A, B, A counts as having duplicates.
        HashSet<AbilityCardId> seen = [];
        return !ids.All(seen.Add);
    }
}
