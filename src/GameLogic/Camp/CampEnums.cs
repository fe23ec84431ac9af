namespace Movra.Logic.Camp;

/// <summary>Which rune stands at which slot of the runes.</summary>
public static class CampEnums
{
    public static int ToPlaceId(RuneType rune) => rune is >= RuneType.Vanquish and <= RuneType.Bolster ? (int)rune - 1 : -1;

    public static RuneType ToRuneType(int slot) => slot is >= 0 and <= 2 ? (RuneType)(slot + 1) : RuneType.Invalid;
}
