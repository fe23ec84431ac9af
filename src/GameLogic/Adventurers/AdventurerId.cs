/*
 * Identifies an adventurer by a number that alone decides equality, hash code and text.
 */
namespace Movra.Logic;

public readonly record struct AdventurerId(int Index)
{
    public static readonly AdventurerId BeastMasterId = new(0);
    public static readonly AdventurerId ClericId = new(1);
    public static readonly AdventurerId RangerId = new(2);
    public static readonly AdventurerId RogueId = new(3);
    public static readonly AdventurerId WarriorId = new(4);
    public static readonly AdventurerId WizardId = new(5);
    /// <summary>
    /// A default AdventurerId has Index 0 and equals BeastMasterId, so a missing adventurer must be
    /// set to NoId explicitly.
    /// </summary>
    public static readonly AdventurerId NoId = new(-1);

    public readonly int Index = Index;

    public override int GetHashCode() => Index;
    public override string ToString() => $"adv[{Index}]";
}
