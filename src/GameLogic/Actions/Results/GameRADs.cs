/*
 * Describes single changes that come out of an action, such as a creature defeated, firewood
 * gained or spent, or a die moved or stolen. The records hold plain values and mostly ids;
 * SpawnHordeRAD is the one that holds the cards themselves.
 */
namespace Movra.Logic;

public class CreatureCardDefeatedRAD(AdversityCardId cardId, AdventurerId whoDefeated, AbilityCardId abilityCardId) : ResultActionData_core
{
    public readonly AdversityCardId CardId = cardId;
    public readonly AdventurerId WhoDefeated = whoDefeated;
    public readonly AbilityCardId AbilityCardId = abilityCardId;
}

public class CreatureCardHealthChangedRAD(AdversityCardId cardId, int healthDifference) : ResultActionData_core
{
    public readonly AdversityCardId CardId = cardId;
    public readonly int HealthDifference = healthDifference;
}

/// <summary>
/// WasBlocked is not a constructor argument: it is false unless an object initializer sets it, and
/// it cannot be changed afterwards.
/// </summary>
public class CreatureCardPowerTriggeredRAD(AdversityCardId cardId, PowerTiming powerTiming) : ResultActionData_core
{
    public readonly AdversityCardId CardId = cardId;
    public readonly PowerTiming PowerTiming = powerTiming;

    /// <summary>Whether something kept the power from working.</summary>
    public bool WasBlocked { get; init; }
}

public class FirewoodChangedRAD(int valueBefore, int valueAfter) : ResultActionData_core
{
    public readonly int ValueBefore = valueBefore;
    public readonly int ValueAfter = valueAfter;

    /// <summary>
    /// Worked out on each read, positive for a gain and negative for a loss: from 5 to 3 gives -2.
    /// </summary>
    public int ValueChange => ValueAfter - ValueBefore;
}

public class MoveDiceToCampPlaceRAD(DiceId diceId, CampPlaceType campPlaceType, int campPlaceIndex) : ResultActionData_core
{
    [Saved] public DiceId DiceId { get; set; } = diceId;
    [Saved] public CampPlaceType CampPlaceType { get; set; } = campPlaceType;
    [Saved] public int CampPlaceIndex { get; set; } = campPlaceIndex;
}

public class NewCreatureAppearedRAD(AdversityCardId cardId) : ResultActionData_core
{
    public readonly AdversityCardId CardId = cardId;
}

public class RegainDiceRAD(DiceId diceId, AdversityCardId adversityCardId) : ResultActionData_core
{
    public readonly DiceId DiceId = diceId;
    public readonly AdversityCardId AdversityCardId = adversityCardId;
}

public class SpawnHordeRAD(List<IAdversityCard> cards) : ResultActionData_core
{
    /// <summary>
    /// The list is kept, not copied, so cards added to it later also appear here and raise
    /// HordeSize.
    /// </summary>
    [Saved] public IReadOnlyList<IAdversityCard> Cards { get; set; } = cards;

    /// <summary>
    /// Follows whatever Cards holds at the moment of reading, so three cards give 3 and an empty
    /// list gives 0.
    /// </summary>
    public int HordeSize => Cards.Count;
}

public class StealDiceRAD(DiceId diceId, AdversityCardId adversityCardId) : ResultActionData_core
{
    [Saved] public DiceId DiceId { get; set; } = diceId;
    [Saved] public AdversityCardId AdversityCardId { get; set; } = adversityCardId;
}
