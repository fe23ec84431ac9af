using System.Numerics;

namespace Movra.Game;

public static class Vector3Extensions
{
    public static bool IsAlmostEqual(this Vector3 value, Vector3 otherValue) => Vector3.Distance(value, otherValue) <= float.Epsilon;
}
