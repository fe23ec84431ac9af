/*
 * Declares the answers to the expected camp actions and the choices that follow them. Each holds
 * the owner and just what was picked, such as a die, a camp place, a card or a list of them. The
 * constructors check nothing: most of the matching system classes in CampActionSystems name a
 * legality method of GameModel besides the one that performs the action, and the values are judged
 * there.
 */
namespace Movra.Logic;

public class CampAdventurerSpecialActionPAD(int owner, AdventurerId adventurerId, DiceId diceId) : GamePAD(owner)
{
    public readonly DiceId DiceId = diceId;
    public readonly AdventurerId AdventurerId = adventurerId;
}

public class ChopWoodPAD(int owner, DiceId diceId, int campPlaceId) : GamePAD(owner)
{
    public readonly DiceId DiceId = diceId;
    /// <summary>
    /// Field and parameter share one name; in the initializer it means the parameter, so the passed
    /// value is stored.
    /// </summary>
    public readonly int campPlaceId = campPlaceId;
}

public class CampHealPAD(int owner, DiceId diceId) : GamePAD(owner)
{
    public readonly DiceId DiceId = diceId;
}

public class CampEquipPAD(int owner, DiceId diceId) : GamePAD(owner)
{
    public readonly DiceId DiceId = diceId;
}

public class CheckMapPAD(int owner, DiceId diceId) : GamePAD(owner)
{
    public readonly DiceId DiceId = diceId;
}

public class ScoutAheadPAD(int owner, DiceId diceId, int campPlaceId) : GamePAD(owner)
{
    [Saved] public DiceId DiceId { get; private set; } = diceId;
    [Saved] public int CampPlaceId { get; private set; } = campPlaceId;
}

public class TriggerRunesPAD(int owner, IReadOnlyList<SetDiceToPlaceData> setDicesData) : GamePAD(owner)
{
    /// <summary>
    /// ToList makes a new list, so adding to or removing from the caller's collection later does
    /// not alter this record. An empty collection gives an empty list, and null throws.
    /// </summary>
    public readonly MovraList_core<SetDiceToPlaceData> SetDicesData = new(setDicesData.ToList());
}

/// <summary>
/// It has no field besides what the base holds, which is what lets the game create it from an owner
/// alone.
/// </summary>
public class VanquishPAD(int owner) : GamePAD(owner);

public class BolsterPAD(int owner, MovraList_core<DiceId> dicesToReroll) : GamePAD(owner)
{
    public readonly MovraList_core<DiceId> DicesToReroll = dicesToReroll;
}

public class SelectDurodadodiToSealPAD(int owner, AdversityCardId durodadodiCardId) : GamePAD(owner)
{
    public readonly AdversityCardId DurodadodiCardId = durodadodiCardId;
}

public class SelectNextLocationCardPAD(int owner, LocationCardId selectedCardId) : GamePAD(owner)
{
    public readonly LocationCardId selectedCardId = selectedCardId;
}

/// <summary>The scouted cards go back on the deck and under it, each list in its order from the top down.</summary>
public class SelectCardsForScoutPAD(int owner, MovraList_core<AdversityCardId> cardsToTop, MovraList_core<AdversityCardId> cardsToBottom)
    : GamePAD(owner)
{
    /// <summary>
    /// The constructor does not compare the two lists with the cards that were offered in
    /// SelectCardsForScoutEAD, nor with each other.
    /// </summary>
    [Saved] public MovraList_core<AdversityCardId> cardsToTop { get; private set; } = cardsToTop;
    [Saved] public MovraList_core<AdversityCardId> cardsToBottom { get; private set; } = cardsToBottom;
}

/// <summary>The scouted cards go back on the deck, the first listed on top.</summary>
public class ElvenScoutPAD(int owner, List<AdversityCardId> cards) : GamePAD(owner)
{
    public readonly List<AdversityCardId> Cards = cards;
}

public class SelectAdventurerToEquipPAD(int owner, AdventurerId adventurerId) : GamePAD(owner)
{
    public readonly AdventurerId AdventurerId = adventurerId;
}

/// <summary>
/// Both ids have the same type, so the compiler will not notice swapped arguments: the card to
/// activate comes first, the card to deactivate second.
/// </summary>
public class SelectAbilityCardsToEquipPAD(int owner, AbilityCardId cardToActivateId, AbilityCardId cardToDeactivateId) : GamePAD(owner)
{
    public readonly AbilityCardId CardToActivateId = cardToActivateId;
    public readonly AbilityCardId CardToDeactivateId = cardToDeactivateId;
}

public class SelectAbilityCardToHealPAD(int owner, MovraList_core<AbilityCardId> abilityCardIds) : GamePAD(owner)
{
    public readonly MovraList_core<AbilityCardId> AbilityCardIds = abilityCardIds;
}

public class SwapExhaustedAbilityCardsPAD(int owner, List<AbilityCardSwapData> swapData) : GamePAD(owner)
{
    public readonly List<AbilityCardSwapData> SwapData = swapData;
}
