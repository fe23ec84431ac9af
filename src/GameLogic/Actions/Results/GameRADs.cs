namespace Movra.Logic;

/// <summary>Base of what an action brought about in the game.</summary>
public abstract class GameRAD : ResultActionData_core
{
    public override ResultActionData_core GetCopy() => (ResultActionData_core)Clone();
}

public class CreatureCardDefeatedRAD(AdversityCardId cardId, AdventurerId whoDefeated, AbilityCardId abilityCardId) : GameRAD
{
    public readonly AdversityCardId CardId = cardId;
    public readonly AdventurerId WhoDefeated = whoDefeated;
    public readonly AbilityCardId AbilityCardId = abilityCardId;
}

public class CreatureCardHealthChangedRAD(AdversityCardId cardId, int healthDifference) : GameRAD
{
    public readonly AdversityCardId CardId = cardId;
    public readonly int HealthDifference = healthDifference;
}

public class CreatureCardPowerTriggeredRAD(AdversityCardId cardId, PowerTiming powerTiming) : GameRAD
{
    public readonly AdversityCardId CardId = cardId;
    public readonly PowerTiming PowerTiming = powerTiming;
}

public class FirewoodChangedRAD(int valueBefore, int valueAfter) : GameRAD
{
    public readonly int ValueBefore = valueBefore;
    public readonly int ValueAfter = valueAfter;

    public int ValueChange => ValueAfter - ValueBefore;
}

public class MoveDiceToCampPlaceRAD(DiceId diceId, CampPlaceType campPlaceType, int campPlaceIndex) : GameRAD
{
    [Saved] public DiceId DiceId { get; set; } = diceId;
    [Saved] public CampPlaceType CampPlaceType { get; set; } = campPlaceType;
    [Saved] public int CampPlaceIndex { get; set; } = campPlaceIndex;
}

public class NewCreatureAppearedRAD(AdversityCardId cardId) : GameRAD
{
    public readonly AdversityCardId CardId = cardId;
}

public class RegainDiceRAD(DiceId diceId, AdversityCardId adversityCardId) : GameRAD
{
    public readonly DiceId DiceId = diceId;
    public readonly AdversityCardId AdversityCardId = adversityCardId;
}

public class SpawnHordeRAD(List<IAdversityCard> cards) : GameRAD
{
    [Saved] public IReadOnlyList<IAdversityCard> Cards { get; set; } = cards;

    public int HordeSize => Cards.Count;
}

public class StealDiceRAD(DiceId diceId, AdversityCardId adversityCardId) : GameRAD
{
    [Saved] public DiceId DiceId { get; set; } = diceId;
    [Saved] public AdversityCardId AdversityCardId { get; set; } = adversityCardId;
}
