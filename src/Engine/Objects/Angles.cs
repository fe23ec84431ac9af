using System.Numerics;

namespace Movra.Runtime;

/// <summary>Turns between rotations and degrees: first about z, then x, then y.</summary>
public static class Angles
{
    const float Degree = MathF.PI / 180;

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Degree, degrees.X * Degree, degrees.Z * Degree);

    public static Quaternion FromEuler(float x, float y, float z) => FromEuler(new Vector3(x, y, z));

    public static Vector3 ToEuler(Quaternion q)
    {
        var sinus = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        // Straight up or down, turning about y and z is the same: give it all to y.
        if (MathF.Abs(sinus) > 0.99999f)
            return new Vector3(90 * MathF.Sign(sinus), Wrap(2 * MathF.Atan2(q.Y, q.W) / Degree), 0);
        var y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
        var z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        return new Vector3(Wrap(MathF.Asin(sinus) / Degree), Wrap(y / Degree), Wrap(z / Degree));
    }

    /// <summary>The rotation whose forward points along a direction, upright.</summary>
    public static Quaternion Looking(Vector3 direction)
    {
        if (direction.LengthSquared() < 1e-12f)
            return Quaternion.Identity;
        var flat = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        return Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), -MathF.Atan2(direction.Y, flat), 0);
    }

    static float Wrap(float degrees) => degrees < 0 ? degrees + 360 : degrees;
}
