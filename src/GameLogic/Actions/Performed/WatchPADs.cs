/*
 * Declares the answers given during the watch: attacks, ability card use and the choices that
 * follow from them. Each names its cards, dice and adventurers by id, so a handler has to look the
 * objects up in the game. Several also repeat the source from the expected action, which lets the
 * answer be understood by itself.
 */
namespace Movra.Logic;

public class DirectAttackPAD(int owner, DiceId diceId, AdversityCardId adversityCardId) : GamePAD(owner)
{
    public readonly DiceId DiceId = diceId;
    public readonly AdversityCardId AdversityCardId = adversityCardId;
}

/// <summary>
/// Two of the ids share a type and can be swapped unnoticed: the attacking tamed creature comes
/// before the card it attacks.
/// </summary>
public class TamedCreatureAttackPAD(int owner, AdventurerId adventurerId, AdversityCardId tamedCardId, AdversityCardId adversityCardId)
    : GamePAD(owner)
{
    public readonly AdventurerId AdventurerId = adventurerId;
    public readonly AdversityCardId TamedCardId = tamedCardId;
    public readonly AdversityCardId AdversityCardId = adversityCardId;
}

public class TakeAttackFromCreaturePAD(int owner) : GamePAD(owner);

public class TriggerAbilityCardWithDicePAD(int owner, DiceId diceId, AbilityCardId abilityCardId) : GamePAD(owner)
{
    public readonly DiceId DiceId = diceId;
    public readonly AbilityCardId AbilityCardId = abilityCardId;
}

public class TriggerAbilityCardWithoutDicePAD(int owner, AbilityCardId abilityCardId) : GamePAD(owner)
{
    public readonly AbilityCardId AbilityCardId = abilityCardId;
}

/// <summary>
/// The source is repeated from the expected action, but the count is not; how many cards were asked
/// for stands only in SelectAbilityCardToExhaustEAD.
/// </summary>
public class SelectAbilityCardToExhaustPAD(int owner, MovraList_core<AbilityCardId> abilityCardIds, ExhaustAbilitySourceType source)
    : GamePAD(owner)
{
    public readonly MovraList_core<AbilityCardId> AbilityCardIds = abilityCardIds;
    public readonly ExhaustAbilitySourceType Source = source;
}

public class SelectCreatureCardPAD(int owner, AdversityCardId adversityCardId, AbilityCardId sourceCardId) : GamePAD(owner)
{
    public readonly AdversityCardId AdversityCardId = adversityCardId;
    public readonly AbilityCardId SourceCardId = sourceCardId;
}

/// <summary>
/// The tag that limits the choice is not repeated here; it stays in
/// SelectCreatureCardFromGraveyardEAD.
/// </summary>
public class SelectCreatureCardFromGraveyardPAD(int owner, AdversityCardId adversityCardId, AbilityCardId sourceCardId) : GamePAD(owner)
{
    public readonly AdversityCardId AdversityCardId = adversityCardId;
    public readonly AbilityCardId SourceCardId = sourceCardId;
}

public class SelectTamedCreaturePAD(int owner, AdversityCardId cardToDiscard, AbilityCardId abilityCardId) : GamePAD(owner)
{
    public readonly AdversityCardId CardToDiscard = cardToDiscard;
    public readonly AbilityCardId AbilityCardId = abilityCardId;
}

public class PerformBackstabAbilityPAD(int owner, List<AdversityCardId> cardsToReveal) : GamePAD(owner)
{
    /// <summary>
    /// The constructor does not enforce this number, so a list of another length can be built. As a
    /// public constant it is copied into other assemblies when they are compiled, and they must be
    /// rebuilt if it changes.
    /// </summary>
    public const int SELECT_CARDS_COUNT = 2;

    public readonly List<AdversityCardId> CardsToReveal = cardsToReveal;
}

public class SelectDiceToStealPAD(int owner, DiceId selectedDiceId, AdversityCardId adversityCardId) : GamePAD(owner)
{
    public readonly DiceId SelectedDiceId = selectedDiceId;
    public readonly AdversityCardId AdversityCardId = adversityCardId;
}

public class SelectDurodadodiToSummonPAD(int owner, AdversityCardId durodadodiCardId) : GamePAD(owner)
{
    public readonly AdversityCardId DurodadodiCardId = durodadodiCardId;
}
