/*
 * Keeps a rectangle as its lower left corner and size, and works out its other corner and centre
 * from these.
 */
using System.Numerics;

namespace Movra.Runtime;

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    /// <summary>
    /// Finite, since infinite corners would make Max NaN.
    /// </summary>
    public static readonly Area Everything = FromCorners(new Vector2(-1e9f), new Vector2(1e9f));

    public Vector2 Min => new(X, Y);
    public Vector2 Max => new(X + Width, Y + Height);
    public Vector2 Size => new(Width, Height);
    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);
    public bool IsEmpty => Width <= 0 || Height <= 0;

    public static Area FromCorners(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);

    /// <summary>
    /// The right and top edges lie outside, so a point on the edge between two neighbours belongs
    /// to one.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < X + Width && point.Y < Y + Height;

    /// <summary>
    /// Areas that lie apart give a negative size, which IsEmpty reports: X from 0 to 2 with 5 to 6
    /// gives Width -3.
    /// </summary>
    public Area Intersect(in Area other) => FromCorners(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>The point at a share of width and height.</summary>
    public Vector2 At(float x, float y) => new(X + Width * x, Y + Height * y);

    public Area Grown(float left, float bottom, float right, float top) =>
        new(X - left, Y - bottom, Width + left + right, Height + bottom + top);
}
