using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A kind of die: its faces, its mesh and the corners that hit the table.</summary>
/// <remarks>Cube and octahedron turn into themselves by the same 24 rotations, so any face can take the place of any other.</remarks>
public sealed class DieShape
{
    /// <summary>Opposite faces add up to one more than the highest value.</summary>
    public static readonly DieShape SixSided = new(
        [new(0, 1, 0), new(0, 0, -1), new(1, 0, 0), new(-1, 0, 0), new(0, 0, 1), new(0, -1, 0)],
        from x in Signs from y in Signs from z in Signs select new Vector3(x, y, z) * CubeHalf, BuildCube);

    public static readonly DieShape EightSided = new(
        [new(1, 1, -1), new(-1, 1, -1), new(1, 1, 1), new(-1, 1, 1), new(1, -1, -1), new(-1, -1, -1), new(1, -1, 1), new(-1, -1, 1)],
        from axis in Axes from sign in Signs select axis * sign * OctahedronHalf,
        BuildOctahedron);

    const float CubeHalf = 0.22f, Roundness = 0.26f, OctahedronHalf = 0.35f;
    const int MarkColumns = 4;

    static float[] Signs => [-1, 1];
    static Vector3[] Axes => [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    readonly Func<DieShape, int> _build;
    int _mesh;

    DieShape(Vector3[] directions, IEnumerable<Vector3> corners, Func<DieShape, int> build)
    {
        Directions = [.. directions.Select(Vector3.Normalize)];
        Corners = [.. corners];
        _build = build;
        RelativeRotations = [.. Directions.Select(direction => TurnOnto(direction, Directions[0]))];
        InverseRotations = [.. RelativeRotations.Select(Quaternion.Inverse)];
    }

    /// <summary>Where each face looks, beginning with the value 1.</summary>
    public IReadOnlyList<Vector3> Directions { get; }
    public IReadOnlyList<Vector3> Corners { get; }

    /// <summary>Turns the face of each value to where the 1 is; the inverse undoes it.</summary>
    public IReadOnlyList<Quaternion> RelativeRotations { get; }
    public IReadOnlyList<Quaternion> InverseRotations { get; }

    public int Mesh => _mesh != 0 ? _mesh : _mesh = _build(this);

    public static DieShape For(int maxValue) => maxValue == 6 ? SixSided : EightSided;

    static Quaternion TurnOnto(Vector3 face, Vector3 onto)
    {
        float[] quarters = [0, 90, 180, 270];
        return (from x in quarters from y in quarters from z in quarters
                select Angles.FromEuler(x, y, z) into turn
                where Vector3.Distance(Vector3.Transform(face, turn), onto) < 0.01f
                select turn).First();
    }

    /// <summary>A cube with rounded edges; the pips lie in the marks' cells 0 to 5.</summary>
    static int BuildCube(DieShape shape)
    {
        const int steps = 8;
        var mesh = new MeshBuilder();
        for (var value = 1; value <= 6; value++)
        {
            var cell = value - 1;
            var normal = shape.Directions[cell];
            var right = MathF.Abs(normal.Y) > 0.5f ? Vector3.UnitX : Vector3.Cross(Vector3.UnitY, normal);
            var up = Vector3.Cross(normal, right);
            mesh.Patch(steps, steps, (u, v) =>
            {
                var (x, y) = (Crowd(u), Crowd(v));
                var flat = normal + right * (x * 2 - 1) + up * (y * 2 - 1);
                var inner = Vector3.Clamp(flat, new Vector3(Roundness - 1), new Vector3(1 - Roundness));
                var outwards = Vector3.Normalize(flat - inner);
                return new MeshVertex((inner + outwards * Roundness) * CubeHalf, outwards, Mark(cell, x, y));
            });
        }
        return mesh.Build();

        // More steps near the edges, where the surface bends.
        static float Crowd(float t) => t < 0.5f ? MathF.Pow(t * 2, 1.6f) / 2 : 1 - MathF.Pow(2 - t * 2, 1.6f) / 2;
    }

    /// <summary>Eight triangles; the numerals lie in the marks' cells 6 to 13 and stand towards the upper or lower tip.</summary>
    static int BuildOctahedron(DieShape shape)
    {
        var mesh = new MeshBuilder();
        for (var value = 1; value <= 8; value++)
        {
            var normal = shape.Directions[value - 1];
            var tip = new Vector3(0, MathF.Sign(normal.Y), 0);
            var side = new Vector3(MathF.Sign(normal.X), 0, 0);
            var front = new Vector3(0, 0, MathF.Sign(normal.Z));
            // Seen from outside, with the tip above, the left corner comes first.
            if (Vector3.Dot(Vector3.Cross(side - tip, front - tip), normal) < 0)
                (side, front) = (front, side);
            mesh.Triangle(
                new MeshVertex(tip * OctahedronHalf, normal, Mark(value + 5, 0.5f, 0.96f)),
                new MeshVertex(side * OctahedronHalf, normal, Mark(value + 5, 0.04f, 0.11f)),
                new MeshVertex(front * OctahedronHalf, normal, Mark(value + 5, 0.96f, 0.11f)));
        }
        return mesh.Build();
    }

    static Vector2 Mark(int cell, float x, float y) => new((cell % MarkColumns + x) / MarkColumns, (cell / MarkColumns + 1 - y) / MarkColumns);
}
