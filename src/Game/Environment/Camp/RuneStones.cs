using System.Numerics;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Three standing stones in a triangle. Where two runes are in use, light runs between them.</summary>
static class RuneStones
{
    const float Height = 1.35f;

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

    public static void Carve(Carving it)
    {
        for (var i = 0; i < Stones.Length; i++)
        {
            using var _ = it.Place(Stones[i], new(5, (i - 1) * 8, (i - 1) * -4));
            it.Plate(Tone.Stone, new(0, 0, 0.3f), default, 0.4f,
                new(-0.42f, 0), new(0.44f, 0), new(0.4f, 0.8f), new(0.28f, Height), new(-0.12f, Height * 1.06f), new(-0.36f, 0.95f));
            foreach (var (fromX, fromY, toX, toY) in Signs[i])
                it.Gouge(Tone.PaleCold, OnFace(fromX, fromY), OnFace(toX, toY), 0.09f, -Vector3.UnitZ);
        }

        static Vector3 OnFace(float x, float y) => new((x - 0.5f) * 0.46f, 0.5f + y * 0.62f, 0.08f);
    }

    /// <summary>Adds the three links, named by their runes and dark until they are activated.</summary>
    public static void AddLinks(SceneObject stones, Material material)
    {
        Add(RuneType.Bolster, RuneType.Vanquish);
        Add(RuneType.Bolster, RuneType.Seal);
        Add(RuneType.Seal, RuneType.Vanquish);

        void Add(RuneType one, RuneType other)
        {
            var link = new SceneObject($"{one}-{other}", stones);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                Carving.Make("Light", material, it => CarveLink(it, DieOf(one), DieOf(other), side), link);
            link.Add<Crackling>();
            link.SetActive(false);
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
