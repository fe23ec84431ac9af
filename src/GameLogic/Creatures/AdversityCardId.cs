/*
 * Wraps a card's number as its identity; two ids are equal when their Index is.
 */
namespace Movra.Logic.Cards;

/// <summary>A card of the adversity deck; summon cards count from 200.</summary>
public readonly record struct AdversityCardId(int Index)
{
    /// <summary>
    /// Differs from the default value of the struct, whose Index is 0, so an unset id does not
    /// equal NoId.
    /// </summary>
    public static readonly AdversityCardId NoId = new(-1);
    public static readonly AdversityCardId BanditId = new(2);
    public static readonly AdversityCardId Bear2Id = new(5);
    public static readonly AdversityCardId GoblinId = new(18);
    public static readonly AdversityCardId WolfId = new(32);
    public static readonly AdversityCardId Warlord = new(105);

    public readonly int Index = Index;

    public override int GetHashCode() => Index;
    public override string ToString() => $"C-card[{Index}]";
}
