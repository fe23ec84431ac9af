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
    public static readonly DieShape SixSided = new()
    {
        Directions = Unit([new(0, 1, 0), new(0, 0, -1), new(1, 0, 0), new(-1, 0, 0), new(0, 0, 1), new(0, -1, 0)]),
        Corners = [.. from x in Signs from y in Signs from z in Signs select new Vector3(x, y, z) * CubeHalf],
        RestingHeight = CubeHalf,
        Width = CubeHalf * 2,
        _rounding = 0.055f,
        _firstCell = 0,
        _markMiddle = 0.5f,
        _markScale = new Vector2(0.5f / CubeHalf),
        _inner = (point, rounding) => Vector3.Clamp(point, new Vector3(rounding - CubeHalf), new Vector3(CubeHalf - rounding)),
    };

    public static readonly DieShape EightSided = new()
    {
        Directions = Unit(
            [new(1, 1, -1), new(-1, 1, -1), new(1, 1, 1), new(-1, 1, 1), new(1, -1, -1), new(-1, -1, -1), new(1, -1, 1), new(-1, -1, 1)]),
        Corners = [.. from axis in Axes from sign in Signs select axis * sign * OctahedronHalf],
        RestingHeight = OctahedronHalf / MathF.Sqrt(3),
        Width = OctahedronHalf * MathF.Sqrt(2),
        _rounding = 0.045f,
        _firstCell = 6,
        _markMiddle = 0.393f,
        _markScale = new Vector2(0.65f, 0.69f) / OctahedronHalf,
        _inner = (point, rounding) => OntoOctahedron(point, OctahedronHalf - rounding * MathF.Sqrt(3)),
    };

    const float CubeHalf = 0.22f, OctahedronHalf = 0.36f;
    const int MarkColumns = 4;

    static float[] Signs => [-1, 1];
    static Vector3[] Axes => [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    /// <summary>How round the edges are, and the same body without its round skin.</summary>
    float _rounding;
    Func<Vector3, float, Vector3> _inner = null!;

    /// <summary>The cell of the 1 in the picture of all marks, and how a face lies in its cell.</summary>
    int _firstCell;
    float _markMiddle;
    Vector2 _markScale;
    int _mesh;

    /// <summary>Where each face looks, beginning with the value 1.</summary>
    public required IReadOnlyList<Vector3> Directions { get; init; }
    public required IReadOnlyList<Vector3> Corners { get; init; }

    /// <summary>How high the middle of a die lies over the table.</summary>
    public required float RestingHeight { get; init; }

    /// <summary>From side to side as it lies, seen from above.</summary>
    public required float Width { get; init; }

    public int Mesh => _mesh != 0 ? _mesh : _mesh = BuildMesh();

    public static DieShape For(int maxValue) => maxValue == 6 ? SixSided : EightSided;

    /// <summary>Every way to turn the face of a value to where the 1 is.</summary>
    public IEnumerable<Quaternion> TurnsToFirst(int value) =>
        QuarterTurns.Where(turn => Vector3.Distance(Vector3.Transform(Directions[value - 1], turn), Directions[0]) < 0.01f);

    /// <summary>Where the top of a face's numeral points: to one of its corners, or along an edge of the cube.</summary>
    public Vector3 UpOf(int value)
    {
        var normal = Directions[value - 1];
        var tip = MathF.Abs(normal.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY * (normal.Y < 0 ? -1 : 1);
        return Vector3.Normalize(tip - normal * Vector3.Dot(tip, normal));
    }

    /// <summary>The turn that lays the face of a value on top, its numeral upright for who looks north.</summary>
    public Quaternion TurnUp(int value)
    {
        var flat = Between(Directions[value - 1], Vector3.UnitY);
        var up = Vector3.Transform(UpOf(value), flat);
        return Quaternion.CreateFromAxisAngle(Vector3.UnitY, -MathF.Atan2(up.X, up.Z)) * flat;
    }

    int BuildMesh()
    {
        var mesh = new MeshBuilder();
        for (var value = 1; value <= Directions.Count; value++)
            AddFace(mesh, value);
        return mesh.Build();
    }

    /// <summary>A face is made of wedges, from each edge to the middle; they are finest where the surface bends.</summary>
    void AddFace(MeshBuilder mesh, int value)
    {
        float[] alongEdge = [0, 0.1f, 0.25f, 0.75f, 0.9f, 1], inwards = [0, 0.12f, 0.25f, 1];
        var (normal, up) = (Directions[value - 1], UpOf(value));
        var right = Vector3.Cross(normal, up);
        var corners = Corners.Where(corner => Vector3.Dot(corner, normal) > RestingHeight * 0.99f)
            .OrderBy(corner => MathF.Atan2(Vector3.Dot(corner, up), Vector3.Dot(corner, right))).ToArray();
        for (var i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            mesh.Patch(alongEdge, inwards, (along, inside) =>
                Point(Vector3.Lerp(Vector3.Lerp(from, to, along), normal * RestingHeight, inside)));
        }

        MeshVertex Point(Vector3 sharp)
        {
            var inner = _inner(sharp, _rounding);
            var outwards = Vector3.Normalize(sharp - inner);
            var mark = new Vector2(Vector3.Dot(sharp, right), Vector3.Dot(sharp, up)) * _markScale + new Vector2(0.5f, _markMiddle);
            var cell = _firstCell + value - 1;
            return new MeshVertex(inner + outwards * _rounding, outwards,
                new Vector2(cell % MarkColumns + mark.X, cell / MarkColumns + 1 - mark.Y) / MarkColumns);
        }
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

    static Quaternion Between(Vector3 from, Vector3 to) => Vector3.Dot(from, to) < -0.999f
        ? Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI)
        : Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to)));

    static Vector3[] Unit(Vector3[] directions) => [.. directions.Select(Vector3.Normalize)];
}
