using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// Carves things from simple solid forms: each has a colour, cuts across its grain and an ink line round it. However many forms a thing has,
/// it becomes one mesh and is drawn at once. Measures are those of the board; y = 0 is the ground.
/// </summary>
sealed class Carving
{
    const float InkLine = 0.024f, Roughness = 0.012f;
    const float CutsPerUnit = 15;

    readonly MeshBuilder _mesh = new();
    Matrix4x4 _place = Matrix4x4.Identity;
    int _forms;
    float _size;

    /// <summary>An object made of whatever is carved, with its foot at the origin.</summary>
    public static SceneObject Make(string name, Material material, Action<Carving> carve, SceneObject? parent = null)
    {
        var thing = new SceneObject(name, parent);
        var carving = new Carving();
        carve(carving);
        thing.Add<Carved>(it => (it.Mesh, it.Material, it.Size) = (carving._mesh.Build(), material, carving._size));
        return thing;
    }

    /// <summary>Carves what follows, up to the end of the "using", at another place, turned (degrees as for a transform) and in another size.</summary>
    public IDisposable Place(Vector3 place, Vector3 turn = default, float scale = 1)
    {
        var before = _place;
        _place = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Angles.FromEuler(turn)) * Matrix4x4.CreateTranslation(place) * before;
        return new Placed(() => _place = before);
    }

    /// <summary>A board, beam or block; its place is the middle of its foot.</summary>
    public void Box(Tone tone, Vector3 foot, Vector3 size, Vector3 turn = default, float taper = 1)
    {
        using var _ = Place(foot, turn);
        var (x, z) = (size.X / 2, size.Z / 2);
        Vector3[] Ring(float y, float share) =>
            [new(-x * share, y, -z * share), new(x * share, y, -z * share), new(x * share, y, z * share), new(-x * share, y, z * share)];
        Solid([Ring(0, 1), Ring(size.Y, taper)], tone, tone, new Vector3(0.55f, 0.7f, 0.45f), round: false);
    }

    /// <summary>A round piece of wood, a pole or a rope, from one end to the other.</summary>
    public void Log(Tone bark, Tone ends, Vector3 from, Vector3 to, float radius, float endRadius = -1, int sides = 8)
    {
        var along = Vector3.Normalize(to - from);
        var (right, up) = Across(along);
        Solid([Circle(from, right, up, radius, sides), Circle(to, right, up, endRadius < 0 ? radius : endRadius, sides)], bark, ends, along, round: true);
    }

    /// <summary>Something turned on a wheel, such as a pot: "radius, height" from the foot up.</summary>
    public void Turned(Tone tone, Tone top, Vector3 foot, int sides, params Vector2[] profile) => Solid(
        [.. profile.Select(ring => Circle(foot + Vector3.UnitY * ring.Y, Vector3.UnitX, Vector3.UnitZ, ring.X, sides))], tone, top, Vector3.UnitY, round: true);

    /// <summary>A boulder or a sack; its place is the middle of its foot.</summary>
    public void Lump(Tone tone, Vector3 foot, Vector3 size, float turn = 0)
    {
        using var _ = Place(foot, new Vector3(0, turn, 0));
        Vector2[] profile = [new(0.62f, 0), new(0.98f, 0.28f), new(0.92f, 0.62f), new(0.58f, 0.9f), new(0.2f, 1)];
        Solid([.. profile.Select(ring => Circle(Vector3.UnitY * ring.Y * size.Y, Vector3.UnitX * size.X / 2, Vector3.UnitZ * size.Z / 2, ring.X, 7))],
            tone, tone, new Vector3(0.8f, 0.2f, 0.55f), round: true, roughness: 0.05f * size.Y);
    }

    /// <summary>
    /// A flat piece cut along an outline, which is seen from the front and whose middle sees all of its corners: a blade, a shield, a
    /// gravestone. Its place is where the outline's (0, 0) lies.
    /// </summary>
    public void Plate(Tone tone, Vector3 place, Vector3 turn, float thickness, params Vector2[] outline)
    {
        using var _ = Place(place, turn);
        Solid([[.. outline.Select(point => new Vector3(point, -thickness / 2))], [.. outline.Select(point => new Vector3(point, thickness / 2))]],
            tone, tone, new Vector3(0.75f, 0.65f, 0), round: false);
    }

    /// <summary>A straight cut of the gouge that ends in points, without an ink line. It lies flat: "normal" tells which way it is seen.</summary>
    public void Gouge(Tone tone, Vector3 from, Vector3 to, float width, Vector3 normal) =>
        Gouge(tone, [from, Vector3.Lerp(from, to, 0.3f), Vector3.Lerp(from, to, 0.75f), to], width, normal);

    /// <summary>The same along a line that bends.</summary>
    public void Gouge(Tone tone, Vector3[] line, float width, Vector3 normal)
    {
        var (left, right) = (line[0], line[0]);
        for (var i = 1; i < line.Length; i++)
        {
            var share = (float)i / (line.Length - 1);
            var half = width / 2 * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(2 * share - 0.9f) / 1.1f, 2)));
            var side = Vector3.Normalize(Vector3.Cross(line[i] - line[i - 1], normal)) * half;
            Face(tone, normal, left, line[i] - side, line[i] + side, right);
            (left, right) = (line[i] - side, line[i] + side);
        }
    }

    /// <summary>A flat face without an ink line.</summary>
    public void Face(Tone tone, Vector3 normal, params ReadOnlySpan<Vector3> corners)
    {
        for (var i = 2; i < corners.Length; i++)
            _mesh.Triangle(At(corners[0]), At(corners[i - 1]), At(corners[i]));

        MeshVertex At(Vector3 corner) => Vertex(tone, corner, normal, new Vector3(0.7f, 0, 0.7f));
    }

    /// <summary>A closed form through rings of corners, all with the same count.</summary>
    /// <param name="grain">The direction in which the cuts follow each other.</param>
    void Solid(Vector3[][] rings, Tone side, Tone ends, Vector3 grain, bool round, float roughness = Roughness)
    {
        // No knife cuts quite straight.
        var random = new Random(++_forms);
        foreach (var ring in rings)
            for (var i = 0; i < ring.Length; i++)
                ring[i] += (new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) - new Vector3(0.5f)) * 2 * roughness;

        var middle = MiddleOf([.. rings.SelectMany(ring => ring)]);
        var normals = rings.Select(ring => new Vector3[ring.Length]).ToArray();
        ForEachSide((a, b, c, d) => AddNormal(NormalOf(a, b, c, d), a, b, c, d));
        var sideNormals = normals.Select(ring => ring.Select(Vector3.Normalize).ToArray()).ToArray();
        foreach (var end in (ReadOnlySpan<int>)[0, rings.Length - 1])
            for (var i = 0; i < rings[end].Length; i++)
                normals[end][i] = Vector3.Normalize(normals[end][i]) * 1.4f + EndNormal(end);

        ForEachSide((a, b, c, d) =>
        {
            var flat = NormalOf(a, b, c, d);
            MeshVertex Side((int Ring, int Corner) at) =>
                Vertex(side, rings[at.Ring][at.Corner], round ? sideNormals[at.Ring][at.Corner] : flat, grain);
            _mesh.Quad(Side(a), Side(b), Side(c), Side(d));
            _mesh.Quad(Inked(a), Inked(b), Inked(c), Inked(d));
        });
        foreach (var end in (ReadOnlySpan<int>)[0, rings.Length - 1])
        {
            var normal = EndNormal(end);
            var centre = MiddleOf(rings[end]);
            var across = Across(normal).Right;
            for (var i = 0; i < rings[end].Length; i++)
            {
                var next = (i + 1) % rings[end].Length;
                _mesh.Triangle(Vertex(ends, centre, normal, across), Vertex(ends, rings[end][i], normal, across), Vertex(ends, rings[end][next], normal, across));
                _mesh.Triangle(Vertex(Tone.Ink, centre + normal * InkLine, -normal, default), Inked((end, i)), Inked((end, next)));
            }
        }

        void ForEachSide(Action<(int, int), (int, int), (int, int), (int, int)> visit)
        {
            for (var ring = 0; ring < rings.Length - 1; ring++)
                for (var i = 0; i < rings[ring].Length; i++)
                {
                    var next = (i + 1) % rings[ring].Length;
                    visit((ring, i), (ring, next), (ring + 1, next), (ring + 1, i));
                }
        }

        Vector3 NormalOf((int Ring, int Corner) a, (int Ring, int Corner) b, (int Ring, int Corner) c, (int Ring, int Corner) d)
        {
            var (from, to) = (rings[a.Ring][a.Corner], rings[c.Ring][c.Corner]);
            var normal = Vector3.Normalize(Vector3.Cross(to - from, rings[d.Ring][d.Corner] - rings[b.Ring][b.Corner]));
            var outwards = (from + to) / 2 - middle;
            return Vector3.Dot(normal, outwards) < 0 ? -normal : normal;
        }

        void AddNormal(Vector3 normal, params ReadOnlySpan<(int Ring, int Corner)> corners)
        {
            foreach (var (ring, corner) in corners)
                normals[ring][corner] += normal;
        }

        Vector3 EndNormal(int end)
        {
            var ring = rings[end];
            var normal = Vector3.Normalize(Vector3.Cross(ring[1] - ring[0], ring[2] - ring[1]));
            return Vector3.Dot(normal, MiddleOf(ring) - middle) < 0 ? -normal : normal;
        }

        // The ink line is the form itself, a little larger and turned inside out.
        MeshVertex Inked((int Ring, int Corner) at)
        {
            var outwards = Vector3.Normalize(normals[at.Ring][at.Corner]);
            return Vertex(Tone.Ink, rings[at.Ring][at.Corner] + outwards * InkLine * 1.3f, -outwards, default);
        }
    }

    MeshVertex Vertex(Tone tone, Vector3 point, Vector3 normal, Vector3 grain)
    {
        var place = Vector3.Transform(point, _place);
        _size = MathF.Max(_size, place.Length());
        return new MeshVertex(place, Vector3.Normalize(Vector3.TransformNormal(normal, _place)),
            new Vector2(tone.Code, Vector3.Dot(point, grain) * CutsPerUnit));
    }

    static Vector3 MiddleOf(Vector3[] points) => points.Aggregate(Vector3.Add) / points.Length;

    static Vector3[] Circle(Vector3 middle, Vector3 right, Vector3 up, float radius, int sides) =>
        [.. Enumerable.Range(0, sides).Select(i => (i + 0.5f) * MathF.Tau / sides)
            .Select(round => middle + (right * MathF.Cos(round) + up * MathF.Sin(round)) * radius)];

    static (Vector3 Right, Vector3 Up) Across(Vector3 along)
    {
        var right = Vector3.Normalize(Vector3.Cross(MathF.Abs(along.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, along));
        return (right, Vector3.Cross(along, right));
    }

    sealed record Placed(Action Undo) : IDisposable
    {
        public void Dispose() => Undo();
    }
}
