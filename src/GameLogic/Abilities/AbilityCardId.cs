namespace Movra.Logic.Cards;

/// <summary>One ability card: its owner and its place 0..4 in the owner's list of cards.</summary>
public readonly record struct AbilityCardId(AdventurerId AdventurerId, int Index)
{
    public static readonly AbilityCardId NoId = new(AdventurerId.NoId, -1);

    public readonly AdventurerId AdventurerId = AdventurerId;
    public readonly int Index = Index;

    public override int GetHashCode() => Index ^ (AdventurerId.Index * 397);
    public override string ToString() => $"[{AdventurerId}:{Index}]";
}
