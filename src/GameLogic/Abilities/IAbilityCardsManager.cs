namespace Movra.Logic;

/// <summary>All ability cards of the party.</summary>
public interface IAbilityCardsManager
{
    IReadOnlyList<AbilityCard> AllCards { get; }
    AbilityCard? GetCardById(AbilityCardId id);
    AbilityCard? GetCardByType(AbilityCardType type);

    /// <summary>The card whose effect is being resolved.</summary>
    AbilityCard? ActiveCard { get; set; }

    bool HasCardAnyTarget(AbilityCardId id);
    bool CanBeTarget(AbilityCardId id, AdversityCardId target, out ActionStatus_core status);
}
