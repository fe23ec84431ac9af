namespace Movra.Logic.Camp;

/// <summary>A die and the slot of a camp place it goes to.</summary>
public readonly record struct SetDiceToPlaceData(Dice dice, int placeIndex)
{
    public readonly Dice dice = dice;
    public readonly int placeIndex = placeIndex;
}
