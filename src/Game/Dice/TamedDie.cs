using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The die of a tamed creature, cut from bone. It isn't rolled: it always shows how healthy the creature was.</summary>
public static class TamedDie
{
    const int Sides = 10, MarkColumns = 4;
    const float Radius = 0.3f;
    public const float Width = 2 * Radius;

    static readonly Vector4 Bone = Colours.Paper;

    // The corners of the belt go up and down by so much that each side with its four corners is flat.
    static readonly float Tip = Radius, Belt = Tip * (1 - MathF.Cos(MathF.Tau / Sides)) / (1 + MathF.Cos(MathF.Tau / Sides));

    static int _mesh;

    /// <summary>Turns the side with each number upwards, its top to the north. The first is that of the 1; the tenth shows a paw.</summary>
    public static IReadOnlyList<Quaternion> Rotations { get; } = [.. Enumerable.Range(0, Sides).Select(side =>
    {
        var (right, up, outwards) = Frame(Corners(side));
        return Quaternion.Inverse(Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0, outwards.X, outwards.Y, outwards.Z, 0, up.X, up.Y, up.Z, 0, 0, 0, 0, 1)));
    })];

    public static IEnumerable<Vector3> AllCorners => Enumerable.Range(0, Sides).SelectMany(Corners);

    static int Mesh => _mesh != 0 ? _mesh : _mesh = BuildMesh();

    public static SceneObject Build(SceneObject parent, int baseHealth)
    {
        var die = DiceTable.BuildVisual(Mesh, "Board/TamedMarks", Bone, parent);
        die.Transform.LocalRotation = Rotations[Math.Clamp(baseHealth, 1, Sides) - 1];
        return die;
    }

    static int BuildMesh()
    {
        var mesh = new MeshBuilder();
        for (var side = 0; side < Sides; side++)
        {
            var corners = Corners(side);
            var (right, up, outwards) = Frame(corners);
            var height = Vector3.Dot(corners[0] - corners[2], up);
            var (column, row) = (side % MarkColumns, side / MarkColumns);
            mesh.Quad(At(0), At(1), At(2), At(3));

            MeshVertex At(int corner)
            {
                var fromTip = (corners[corner] - corners[0]) / height;
                var mark = new Vector2(0.5f + Vector3.Dot(fromTip, right), -Vector3.Dot(fromTip, up));
                return new MeshVertex(corners[corner], outwards, (new Vector2(column, row) + mark) / MarkColumns);
            }
        }
        return mesh.Build();
    }

    /// <summary>A side's tip and, round from there, its three corners on the belt. Odd numbers lie above it, even ones below.</summary>
    static Vector3[] Corners(int side)
    {
        var up = side % 2 == 0 ? 1 : -1;
        return [new(0, up * Tip, 0), OnBelt(side - 1, up), OnBelt(side, -up), OnBelt(side + 1, up)];

        static Vector3 OnBelt(int corner, int up)
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.Tau / Sides);
            return new Vector3(cos * Radius, up * Belt, sin * Radius);
        }
    }

    /// <summary>Directions as seen by someone who looks at the side with its tip above.</summary>
    static (Vector3 Right, Vector3 Up, Vector3 Outwards) Frame(Vector3[] corners)
    {
        var up = Vector3.Normalize(corners[0] - corners[2]);
        var across = Vector3.Normalize(corners[3] - corners[1]);
        var outwards = Vector3.Normalize(Vector3.Cross(up, across));
        if (Vector3.Dot(outwards, corners[2]) < 0)
            (across, outwards) = (-across, -outwards);
        return (across, up, outwards);
    }
}
