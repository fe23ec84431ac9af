using System.Numerics;

namespace Movra.Runtime;

/// <summary>Collects triangles for a mesh. Each is turned so that it is seen from the side its normals point to.</summary>
public sealed class MeshBuilder
{
    readonly List<MeshVertex> _vertices = [];
    readonly List<ushort> _indices = [];
    readonly Dictionary<MeshVertex, ushort> _known = [];

    public MeshBuilder Triangle(MeshVertex a, MeshVertex b, MeshVertex c)
    {
        var seenFromBehind = Vector3.Dot(Vector3.Cross(b.Position - a.Position, c.Position - a.Position), a.Normal + b.Normal + c.Normal) > 0;
        foreach (var vertex in (ReadOnlySpan<MeshVertex>)(seenFromBehind ? [a, c, b] : [a, b, c]))
        {
            if (!_known.TryGetValue(vertex, out var index))
            {
                _known[vertex] = index = (ushort)_vertices.Count;
                _vertices.Add(vertex);
            }
            _indices.Add(index);
        }
        return this;
    }

    public MeshBuilder Quad(MeshVertex a, MeshVertex b, MeshVertex c, MeshVertex d) => Triangle(a, b, c).Triangle(a, c, d);

    /// <summary>A patch of a curved surface; <paramref name="point"/> gives it from 0..1 in two directions.</summary>
    public MeshBuilder Patch(int columns, int rows, Func<float, float, MeshVertex> point) => Patch(Steps(columns), Steps(rows), point);

    /// <summary>The same with steps of one's own, from 0 to 1.</summary>
    public MeshBuilder Patch(float[] columns, float[] rows, Func<float, float, MeshVertex> point)
    {
        for (var row = 1; row < rows.Length; row++)
            for (var column = 1; column < columns.Length; column++)
                Quad(At(column - 1, row - 1), At(column, row - 1), At(column, row), At(column - 1, row));
        return this;

        MeshVertex At(int column, int row) => point(columns[column], rows[row]);
    }

    public int Build() => Devices.Graphics.CreateMesh(_vertices.ToArray(), _indices.ToArray());

    /// <summary>A ball of radius 1.</summary>
    public static MeshBuilder Ball(int columns = 14, int rows = 8) => new MeshBuilder().Patch(columns, rows, (u, v) =>
    {
        var (round, up) = (u * MathF.Tau, v * MathF.PI);
        var normal = new Vector3(MathF.Sin(up) * MathF.Cos(round), MathF.Cos(up), MathF.Sin(up) * MathF.Sin(round));
        return new MeshVertex(normal, normal, new Vector2(u, v));
    });

    /// <summary>Lies flat, seen from above, from the middle outwards.</summary>
    public static MeshBuilder Ground(float width, float depth) => new MeshBuilder().Patch(1, 1, (u, v) =>
        new MeshVertex(new Vector3((u - 0.5f) * width, 0, (v - 0.5f) * depth), Vector3.UnitY, new Vector2(u, 1 - v)));

    /// <summary>Stands on the ground and is seen from the front, that is from -z. What is pointed is drawn faster with a narrow top.</summary>
    public static MeshBuilder Standing(float width, float height, float top = 1) => new MeshBuilder().Patch(1, 1, (u, v) =>
    {
        var across = (u - 0.5f) * (1 + (top - 1) * v);
        return new MeshVertex(new Vector3(across * width, v * height, 0), -Vector3.UnitZ, new Vector2(across + 0.5f, 1 - v));
    });

    static float[] Steps(int count) => [.. Enumerable.Range(0, count + 1).Select(step => (float)step / count)];
}
