/*
 * Works out how one lasting effect changes a creature's health. The shared instances pair a tag
 * with a kind of change; a creature can expose one as its ongoing modifier, and CreatureCardsLine
 * keeps those in force by Id. RecalculateHealth first asks IsTagValid whether the card is
 * concerned, then applies the change and returns the new number, leaving it to the caller to use
 * it.
 */
using Movra.Logic;

/// <summary>Changes the health of all creatures with one tag while it lies on the creature line.</summary>
public class CreatureCardsHealthModifier(string id, TagType creatureTag, CreatureCardsHealthModifier.HealthModifierType type)
{
    public enum HealthModifierType { HealthDoubled, IncreasedBy3, IncreasedBy2, IncreasedBy1, DecreasedBy2 }

    public static readonly CreatureCardsHealthModifier ForestCreatureHealthDoubled =
        new(nameof(ForestCreatureHealthDoubled), TagType.Forest, HealthModifierType.HealthDoubled);
    public static readonly CreatureCardsHealthModifier ForestCreatureHealthIncreasedBy1 =
        new(nameof(ForestCreatureHealthIncreasedBy1), TagType.Forest, HealthModifierType.IncreasedBy1);
    public static readonly CreatureCardsHealthModifier GoblinCreatureHealthIncreasedBy3 =
        new(nameof(GoblinCreatureHealthIncreasedBy3), TagType.Goblin, HealthModifierType.IncreasedBy3);
    public static readonly CreatureCardsHealthModifier CreatureHealthIncreasedBy2 =
        new(nameof(CreatureHealthIncreasedBy2), TagType.All, HealthModifierType.IncreasedBy2);
    public static readonly CreatureCardsHealthModifier DragonCreatureHealthDecreasedBy2 =
        new(nameof(DragonCreatureHealthDecreasedBy2), TagType.Dragon, HealthModifierType.DecreasedBy2);

    /// <summary>
    /// The line compares this instead of the reference, so two different modifiers must not share
    /// one.
    /// </summary>
    public readonly string Id = id;
    [Saved] readonly TagType _creatureTag = creatureTag;
    [Saved] readonly HealthModifierType _type = type;

    /// <summary>
    /// Returns the changed health with no lower limit: DecreasedBy2 turns 1 into -1. Order counts
    /// when several modifiers are chained: 4 doubled and then raised by 1 gives 9, the other way
    /// round 10.
    /// </summary>
    public int RecalculateHealth(CreatureCard card, int health)
    {
        if (!IsTagValid(card))
            return health;
        switch (_type)
        {
            case HealthModifierType.HealthDoubled: return health * 2;
            case HealthModifierType.IncreasedBy3: return health + 3;
            case HealthModifierType.IncreasedBy2: return health + 2;
            case HealthModifierType.IncreasedBy1: return health + 1;
            case HealthModifierType.DecreasedBy2: return health - 2;
            default:
                DebugLogger_core.LogError("missing case");
                return health;
        }
    }

    /// <summary>The Warlord strengthens all creatures but itself.</summary>
    public bool IsTagValid(CreatureCard card) =>
        _creatureTag == TagType.All && card.Id != AdversityCardId.Warlord || card.HasTag(_creatureTag);
}
