namespace Movra.Logic;

/// <summary>One die: its owner and its place 0..2 among the owner's dice.</summary>
public readonly record struct DiceId(AdventurerId AdventurerId, int Index)
{
    public static readonly DiceId NoId = new(AdventurerId.NoId, -1);

    public readonly AdventurerId AdventurerId = AdventurerId;
    public readonly int Index = Index;

    public override int GetHashCode() => Index ^ (AdventurerId.Index * 397);
    public override string ToString() => $"dice[{Index}]";
}
