using System.Numerics;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Three standing stones in a triangle. Where two runes are in use, light runs between them.</summary>
static class RuneStones
{
    const float Height = 1.5f, CircleRadius = 1.7f;

    static readonly Vector3 Circle = new(0, 0, -0.6f);

    /// <summary>In the order of the dice: Vanquish, Seal, Bolster.</summary>
    static readonly Vector3[] Stones = [new(-1.7f, 0, 0.1f), new(0, 0, 1.7f), new(1.7f, 0, 0.1f)];

    public static readonly Vector3[] Dice = [.. Stones.Select(stone => stone - Vector3.UnitZ * 0.6f)];

    /// <summary>The signs as single cuts "from x, y, to x, y", 0 to 1 over the face of a stone.</summary>
    static readonly (float FromX, float FromY, float ToX, float ToY)[][] Signs =
    [
        [(0.1f, 0.95f, 0.9f, 0.1f), (0.9f, 0.95f, 0.1f, 0.1f), (0.5f, 1, 0.5f, 0.55f)],
        [(0.5f, 1, 0.05f, 0.55f), (0.5f, 1, 0.95f, 0.55f), (0.05f, 0.62f, 0.5f, 0.1f),
            (0.95f, 0.62f, 0.5f, 0.1f), (0.5f, 0.8f, 0.5f, 0.3f)],
        [(0.05f, 0.55f, 0.5f, 1), (0.95f, 0.55f, 0.5f, 1), (0.05f, 0.2f, 0.5f, 0.65f), (0.95f, 0.2f, 0.5f, 0.65f)],
    ];

    /// <summary>The signs shine on what stands round them.</summary>
    public static Lamp Light(Vector3 place) => Lamp.Cold(place + Circle + Vector3.UnitY, 1.4f);

    public static void Carve(Carving it)
    {
        for (var i = 0; i < Stones.Length; i++)
        {
            using var _ = it.Place(Stones[i], new(5, (i - 1) * 8, (i - 1) * -4));
            it.Plate(Tone.Stone, new(0, 0, 0.3f), default, 0.42f,
                new(-0.5f, 0), new(0.52f, 0), new(0.5f, 0.5f), new(0.42f, 1.05f), new(0.24f, Height), new(-0.1f, Height * 1.07f),
                new(-0.36f, Height * 0.92f), new(-0.46f, 0.7f));
            it.Lump(Tone.Stone, new(0.52f, -0.04f, 0.1f), new(0.34f, 0.24f, 0.3f), 30 * i);
            it.Lump(Tone.Stone, new(-0.55f, -0.04f, 0.22f), new(0.26f, 0.18f, 0.3f), 50 * i);
            foreach (var (fromX, fromY, toX, toY) in Signs[i])
                it.Gouge(Tone.PaleCold, OnFace(fromX, fromY), OnFace(toX, toY), 0.12f, -Vector3.UnitZ);
        }
        it.Turned(Tone.Stone, Tone.Stone, Circle - Vector3.UnitY * 0.03f, 11, new(0.66f, 0), new(0.62f, 0.045f));
        CarveCircle(it);

        static Vector3 OnFace(float x, float y) => new((x - 0.5f) * 0.56f, 0.56f + y * 0.68f, 0.06f);
    }

    /// <summary>A circle through all three dice, cut into the ground.</summary>
    static void CarveCircle(Carving it)
    {
        const int arcs = 15, steps = 8;
        for (var arc = 0; arc < arcs; arc++)
        {
            it.Gouge(Tone.Cold, [.. Enumerable.Range(0, steps + 1).Select(step => At(arc + step * 0.94f / steps, 1))], 0.1f, Vector3.UnitY);
            it.Gouge(Tone.Cold, At(arc, 0.8f), At(arc, 0.92f), 0.08f, Vector3.UnitY);
        }

        static Vector3 At(float arc, float share)
        {
            var (sin, cos) = MathF.SinCos(arc * MathF.Tau / arcs);
            return Circle + new Vector3(cos * share * CircleRadius, 0.01f, sin * share * CircleRadius);
        }
    }

    /// <summary>Adds the three links, named by their runes and dark until they are activated.</summary>
    public static void AddLinks(SceneObject stones, Material material)
    {
        stones.Add<RunesVFXService>(it =>
        {
            it.BolsterVanquishVFX = Add(RuneType.Bolster, RuneType.Vanquish);
            it.BolsterSealVFX = Add(RuneType.Bolster, RuneType.Seal);
            it.SealVanquishVFX = Add(RuneType.Seal, RuneType.Vanquish);
        });

        SceneObject Add(RuneType one, RuneType other)
        {
            var link = new SceneObject($"{one}-{other}", stones);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                Carving.Make("Light", material, it => CarveLink(it, DieOf(one), DieOf(other), side), link);
            link.Add<Crackling>();
            link.SetActive(false);
            return link;
        }
    }

    static Vector3 DieOf(RuneType rune) => Dice[CampEnums.ToPlaceId(rune)];

    /// <summary>A jagged line along the ground, which begins with a bend to one side or the other.</summary>
    static void CarveLink(Carving it, Vector3 from, Vector3 to, int side)
    {
        const int bends = 7;
        const float gap = 0.42f, swing = 0.12f, overlap = 0.05f;
        var along = Vector3.Normalize(to - from);
        var (start, end, across) = (from + along * gap, to - along * gap, Vector3.Cross(along, Vector3.UnitY) * swing * side);
        var last = start;
        for (var i = 1; i <= bends; i++)
        {
            var next = Vector3.Lerp(start, end, (float)i / bends) + (i == bends ? default : i % 2 == 0 ? across : -across);
            var longer = Vector3.Normalize(next - last) * overlap;
            it.Gouge(Tone.Ember, last - longer + Vector3.UnitY * 0.03f, next + longer + Vector3.UnitY * 0.03f, 0.2f, Vector3.UnitY);
            it.Gouge(Tone.PaleCold, last - longer + Vector3.UnitY * 0.04f, next + longer + Vector3.UnitY * 0.04f, 0.09f, Vector3.UnitY);
            last = next;
        }
    }

    /// <summary>Shows one child after the other.</summary>
    sealed class Crackling : Component
    {
        const float ChangesPerSecond = 9;

        protected override void OnUpdate()
        {
            var children = Transform.Children;
            for (var i = 0; i < children.Count; i++)
                children[i].Owner.SetActive(i == (int)(Time.Now * ChangesPerSecond) % children.Count);
        }
    }
}
