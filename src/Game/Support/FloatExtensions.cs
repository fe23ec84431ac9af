namespace Movra.Game;

public static class FloatExtensions
{
    public static bool IsAlmostEqual(this float value, float otherValue) => value.IsAlmostEqual(otherValue, float.Epsilon);

    public static bool IsAlmostEqual(this float value, float otherValue, float acceptableDifference) =>
        otherValue >= value - acceptableDifference && otherValue <= value + acceptableDifference;
}
