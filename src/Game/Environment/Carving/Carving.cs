using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// Carves things from simple solid forms: each has a colour, cuts across its grain and an ink line round it. However many forms a thing
/// has, they become one mesh and are drawn at once, and so do their lines. Measures are those of the board; y = 0 is the ground.
/// </summary>
sealed class Carving
{
    const float InkLine = 0.024f, Roughness = 0.012f;
    const float CutsPerUnit = 15, RingsPerUnit = 24;

    /// <summary>How far flat faces bend towards their corners, like cushions: so their cuts swell and end in points.</summary>
    const float Cushion = 0.45f;

    readonly MeshBuilder _forms = new(), _ink = new();
    Matrix4x4 _place = Matrix4x4.Identity;
    int _count;
    float _size;
    Vector3 _low = new(float.MaxValue), _high = new(float.MinValue);

    /// <summary>For what stands in the light of the campfire.</summary>
    public static Material InFirelight() => new(Shaders.Get("carved")) { Values = { ["heat"] = Colours.Light with { W = 0 } } };

    /// <summary>An object made of whatever is carved, with its foot at the origin.</summary>
    public static SceneObject Make(string name, Material material, Action<Carving> carve, SceneObject? parent = null)
    {
        var thing = new SceneObject(name, parent);
        var carving = new Carving();
        carve(carving);
        thing.Add<Carved>(it =>
        {
            (it.Mesh, it.Material, it.Size) = (carving._forms.Build(), material, carving._size);
            (it.Low, it.High) = (carving._low, carving._high);
            it.Ink = carving._ink.Build();
        });
        return thing;
    }

    /// <summary>Carves what follows, up to the end of the "using", at another place, turned by degrees and in another size.</summary>
    public IDisposable Place(Vector3 place, Vector3 turn = default, float scale = 1)
    {
        var before = _place;
        _place = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Angles.FromEuler(turn)) * Matrix4x4.CreateTranslation(place)
            * before;
        return new Placed(() => _place = before);
    }

    /// <summary>A board, beam or block; its place is the middle of its foot.</summary>
    public void Box(Tone tone, Vector3 foot, Vector3 size, Vector3 turn = default, float taper = 1)
    {
        using var _ = Place(foot, turn);
        var (x, z) = (size.X / 2, size.Z / 2);
        Vector3[] Ring(float y, float share) =>
            [new(-x * share, y, -z * share), new(x * share, y, -z * share), new(x * share, y, z * share), new(-x * share, y, z * share)];
        Add([Ring(0, 1), Ring(size.Y, taper)], tone, tone, new Vector3(0.55f, 0.7f, 0.45f), round: false);
    }

    /// <summary>A round piece of wood, a pole or a rope, from one end to the other.</summary>
    public void Log(Tone bark, Tone ends, Vector3 from, Vector3 to, float radius, float endRadius = -1, int sides = 8)
    {
        var along = Vector3.Normalize(to - from);
        var (right, up) = Across(along);
        Add([Circle(from, right, up, radius, sides), Circle(to, right, up, endRadius < 0 ? radius : endRadius, sides)], bark, ends, along,
            round: true);
    }

    /// <summary>Something turned on a wheel, such as a pot: "radius, height" from the foot up.</summary>
    public void Turned(Tone tone, Tone top, Vector3 foot, int sides, params Vector2[] profile) =>
        Add([.. profile.Select(ring => Circle(foot + Vector3.UnitY * ring.Y, Vector3.UnitX, Vector3.UnitZ, ring.X, sides))], tone, top,
            Vector3.UnitY, round: true);

    /// <summary>A boulder or a sack; its place is the middle of its foot.</summary>
    public void Lump(Tone tone, Vector3 foot, Vector3 size, float turn = 0)
    {
        using var _ = Place(foot, new Vector3(0, turn, 0));
        Vector2[] profile = [new(0.62f, 0), new(0.98f, 0.28f), new(0.92f, 0.62f), new(0.58f, 0.9f), new(0.2f, 1)];
        var (right, forward) = (Vector3.UnitX * size.X / 2, Vector3.UnitZ * size.Z / 2);
        Add([.. profile.Select(ring => Circle(Vector3.UnitY * ring.Y * size.Y, right, forward, ring.X, sides: 7))], tone, tone,
            new Vector3(0.8f, 0.2f, 0.55f), round: true, roughness: 0.05f * size.Y);
    }

    /// <summary>
    /// A flat piece cut along an outline, which is seen from the front and whose middle sees all of its corners: a blade, a shield, a
    /// gravestone. Its place is where the outline's (0, 0) lies.
    /// </summary>
    public void Plate(Tone tone, Vector3 place, Vector3 turn, float thickness, params Vector2[] outline)
    {
        using var _ = Place(place, turn);
        Vector3[] Side(float z) => Array.ConvertAll(outline, point => new Vector3(point, z));
        Add([Side(-thickness / 2), Side(thickness / 2)], tone, tone, new Vector3(0.75f, 0.65f, 0), round: false);
    }

    /// <summary>A straight cut of the gouge that ends in points, without an ink line.</summary>
    /// <param name="normal">Where it is seen from.</param>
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
            _forms.Triangle(At(corners[0]), At(corners[i - 1]), At(corners[i]));

        MeshVertex At(Vector3 corner) => Vertex(tone, corner, normal, (corner.X + corner.Z) * 0.7f * CutsPerUnit);
    }

    /// <summary>Carves a form through rings of corners. The ends of round ones show rings, like those of a tree.</summary>
    /// <param name="grain">The direction in which the cuts follow each other.</param>
    void Add(Vector3[][] rings, Tone side, Tone ends, Vector3 grain, bool round, float roughness = Roughness)
    {
        // No knife cuts quite straight.
        var random = new Random(++_count);
        float Slip() => (random.NextSingle() * 2 - 1) * roughness;
        Vector3 Cut(Vector3 corner) => corner + new Vector3(Slip(), Slip(), Slip());
        var form = new Solid(Array.ConvertAll(rings, ring => Array.ConvertAll(ring, Cut)));
        var (smooth, outwards) = (form.Outwards(withEnds: false), form.Outwards(withEnds: true));

        foreach (var face in form.Faces)
        {
            var tone = face.IsEnd ? ends : side;
            var cuts = face.IsEnd ? Across(face.Normal).Right : grain;
            for (var i = 0; i < face.Corners.Length; i++)
            {
                var (here, next) = (face.Corners[i], face.Corners[(i + 1) % face.Corners.Length]);
                _forms.Triangle(Vertex(tone, face.Middle, face.Normal, CutAt(face.Middle)), Lit(here), Lit(next));
                _ink.Triangle(Vertex(Tone.Ink, face.Middle + face.Normal * InkLine, -face.Normal, default), Inked(here), Inked(next));
            }

            MeshVertex Lit(int corner) => Vertex(tone, form.Corners[corner],
                round && !face.IsEnd ? smooth[corner] : Vector3.Lerp(face.Normal, outwards[corner], Cushion),
                CutAt(form.Corners[corner]));

            float CutAt(Vector3 point) => round && face.IsEnd
                ? Vector3.Distance(point, face.Middle) * RingsPerUnit
                : Vector3.Dot(point, cuts) * CutsPerUnit;
        }

        // The ink line is the form itself, a little larger and turned inside out.
        MeshVertex Inked(int corner) =>
            Vertex(Tone.Ink, form.Corners[corner] + outwards[corner] * InkLine * 1.3f, -outwards[corner], default);
    }

    /// <param name="cut">Which cut runs here.</param>
    MeshVertex Vertex(Tone tone, Vector3 point, Vector3 normal, float cut)
    {
        var place = Vector3.Transform(point, _place);
        _size = MathF.Max(_size, place.Length());
        (_low, _high) = (Vector3.Min(_low, place), Vector3.Max(_high, place));
        return new MeshVertex(place, Vector3.Normalize(Vector3.TransformNormal(normal, _place)), new Vector2(tone.Code, cut));
    }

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
