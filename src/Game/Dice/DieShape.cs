using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A kind of die: its faces, its mesh and the corners that hit the table.</summary>
/// <remarks>Cube and octahedron turn into themselves by the same 24 rotations, so any face can take the place of any other.</remarks>
public sealed class DieShape
{
    static readonly Quaternion[] QuarterTurns =
        [.. from x in Enumerable.Range(0, 4) from y in Enumerable.Range(0, 4) from z in Enumerable.Range(0, 4)
            select Angles.FromEuler(x * 90, y * 90, z * 90)];

    /// <summary>Opposite faces add up to one more than the highest value.</summary>
    public static readonly DieShape SixSided = new(
        [new(0, 1, 0), new(0, 0, -1), new(1, 0, 0), new(-1, 0, 0), new(0, 0, 1), new(0, -1, 0)],
        from x in Signs from y in Signs from z in Signs select new Vector3(x, y, z) * CubeHalf,
        CubeHalf, BuildCube);

    public static readonly DieShape EightSided = new(
        [new(1, 1, -1), new(-1, 1, -1), new(1, 1, 1), new(-1, 1, 1), new(1, -1, -1), new(-1, -1, -1), new(1, -1, 1), new(-1, -1, 1)],
        from axis in Axes from sign in Signs select axis * sign * OctahedronHalf,
        OctahedronHalf / MathF.Sqrt(3), BuildOctahedron);

    const float CubeHalf = 0.22f, OctahedronHalf = 0.36f;
    const float CubeRounding = 0.055f, OctahedronRounding = 0.035f;
    const int MarkColumns = 4;

    static float[] Signs => [-1, 1];
    static Vector3[] Axes => [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    readonly Func<DieShape, int> _build;
    readonly Quaternion[][] _turns;
    int _mesh;

    DieShape(Vector3[] directions, IEnumerable<Vector3> corners, float height, Func<DieShape, int> build)
    {
        Directions = [.. directions.Select(Vector3.Normalize)];
        Corners = [.. corners];
        RestingHeight = height;
        _build = build;
        _turns = [.. Directions.Select(face => QuarterTurns.Where(turn =>
            Vector3.Distance(Vector3.Transform(face, turn), Directions[0]) < 0.01f).ToArray())];
    }

    /// <summary>Where each face looks, beginning with the value 1.</summary>
    public IReadOnlyList<Vector3> Directions { get; }
    public IReadOnlyList<Vector3> Corners { get; }

    /// <summary>How high the middle of a die lies over the table.</summary>
    public float RestingHeight { get; }

    public int Mesh => _mesh != 0 ? _mesh : _mesh = _build(this);

    public static DieShape For(int maxValue) => maxValue == 6 ? SixSided : EightSided;

    /// <summary>Every way to turn the face of a value to where the 1 is.</summary>
    public IReadOnlyList<Quaternion> TurnsToFirst(int value) => _turns[value - 1];

    /// <summary>Where the top of a face's numeral points.</summary>
    public Vector3 UpOf(int value)
    {
        var normal = Directions[value - 1];
        var tip = Vector3.UnitY * (normal.Y < 0 ? -1 : 1);
        return MathF.Abs(normal.Y) > 0.9f ? Vector3.UnitZ : Vector3.Normalize(tip - normal * Vector3.Dot(tip, normal));
    }

    /// <summary>The pips lie in the marks' cells 0 to 5.</summary>
    static int BuildCube(DieShape shape)
    {
        const int steps = 6;
        var mesh = new MeshBuilder();
        for (var value = 1; value <= 6; value++)
        {
            var (cell, normal, up) = (value - 1, shape.Directions[value - 1], shape.UpOf(value));
            var right = Vector3.Cross(normal, up);
            mesh.Patch(steps, steps, (u, v) =>
            {
                var (x, y) = (Crowd(u), Crowd(v));
                var sharp = (normal + right * (x * 2 - 1) + up * (y * 2 - 1)) * CubeHalf;
                var inner = Vector3.Clamp(sharp, new Vector3(CubeRounding - CubeHalf), new Vector3(CubeHalf - CubeRounding));
                return Rounded(sharp, inner, CubeRounding, Mark(cell, x, y));
            });
        }
        return mesh.Build();
    }

    /// <summary>The numerals lie in the marks' cells 6 to 13 and stand towards the upper or lower tip.</summary>
    static int BuildOctahedron(DieShape shape)
    {
        const int steps = 6;
        var mesh = new MeshBuilder();
        for (var value = 1; value <= 8; value++)
        {
            var (cell, normal, up) = (value + 5, shape.Directions[value - 1], shape.UpOf(value));
            var tip = new Vector3(0, MathF.Sign(normal.Y), 0);
            var left = new Vector3(MathF.Sign(normal.X), 0, 0);
            var right = new Vector3(0, 0, MathF.Sign(normal.Z));
            if (Vector3.Dot(right - left, Vector3.Cross(normal, up)) < 0)
                (left, right) = (right, left);
            mesh.Patch(steps, steps, (u, v) =>
            {
                var (along, down) = (Crowd(u), Crowd(v));
                var sharp = Vector3.Lerp(tip, Vector3.Lerp(left, right, along), down) * OctahedronHalf;
                var inner = OntoOctahedron(sharp, OctahedronHalf - OctahedronRounding * MathF.Sqrt(3));
                return Rounded(sharp, inner, OctahedronRounding, Mark(cell, 0.5f + (along - 0.5f) * down * 0.92f, 0.96f - down * 0.85f));
            });
        }
        return mesh.Build();
    }

    /// <summary>A point of a body that is a smaller one with a thick skin.</summary>
    static MeshVertex Rounded(Vector3 sharp, Vector3 inner, float thickness, Vector2 mark)
    {
        var outwards = Vector3.Normalize(sharp - inner);
        return new MeshVertex(inner + outwards * thickness, outwards, mark);
    }

    /// <summary>The nearest point of an octahedron with this distance from its middle to its corners.</summary>
    static Vector3 OntoOctahedron(Vector3 point, float half)
    {
        float[] reach = [MathF.Abs(point.X), MathF.Abs(point.Y), MathF.Abs(point.Z)];
        var (sum, cut) = (0f, 0f);
        foreach (var (index, length) in reach.OrderDescending().Index())
        {
            sum += length;
            if ((sum - half) / (index + 1) is var shared && length > shared)
                cut = shared;
        }
        return new Vector3(Shorten(point.X), Shorten(point.Y), Shorten(point.Z));

        float Shorten(float value) => MathF.CopySign(MathF.Max(MathF.Abs(value) - cut, 0), value);
    }

    /// <summary>More steps near the edges, where the surface bends.</summary>
    static float Crowd(float t) => t < 0.5f ? MathF.Pow(t * 2, 2.2f) / 2 : 1 - MathF.Pow(2 - t * 2, 2.2f) / 2;

    static Vector2 Mark(int cell, float x, float y) => new((cell % MarkColumns + x) / MarkColumns, (cell / MarkColumns + 1 - y) / MarkColumns);
}
