namespace Movra.Logic;

/// <summary>An exhausted card that comes back, and the card that goes exhausted in its place.</summary>
public readonly record struct AbilityCardSwapData(AbilityCardId CardToHeal, AbilityCardId CardToExhaust)
{
    public readonly AbilityCardId CardToHeal = CardToHeal;
    public readonly AbilityCardId CardToExhaust = CardToExhaust;
}
