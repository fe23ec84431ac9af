/*
 * Identifies a location by its number, which is also its hash; -1 means none.
 */
namespace Movra.Logic.Cards;

public readonly record struct LocationCardId(int Index)
{
    public static readonly LocationCardId NoId = new(-1);

    public readonly int Index = Index;

    public override int GetHashCode() => Index;
    public override string ToString() => $"L-card[{Index}]";
}
