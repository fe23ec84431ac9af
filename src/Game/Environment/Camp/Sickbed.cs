using System.Numerics;

namespace Movra.Game.View;

/// <summary>Heal: a bed by the fire, and a kettle with herbs.</summary>
static class Sickbed
{
    const float TripodHeight = 1.4f, KettleHeight = 0.32f;

    /// <summary>The flames under the kettle, from left to right.</summary>
    static readonly float[] Flames = [0.2f, 0.32f, 0.26f, 0.17f];

    static readonly Vector3 Bed = new(-0.62f, 0, 0.25f), Fireplace = new(0.62f, 0, 0.35f);

    public static readonly Vector3[] Dice = [new(0.1f, 0, -0.75f)];

    public static void Carve(Carving it)
    {
        using (it.Place(Bed, new(0, -12, 0)))
            CarveBed(it);
        using (it.Place(Fireplace))
            CarveKettle(it);
    }

    /// <summary>Furs on two logs, a pillow, and a blanket that somebody has thrown back.</summary>
    static void CarveBed(Carving it)
    {
        foreach (var x in (ReadOnlySpan<float>)[-0.42f, 0.42f])
            it.Log(Tone.Bark, Tone.Wood, new(x, 0.1f, -0.82f), new(x, 0.1f, 0.8f), 0.1f);
        it.Box(Tone.Hide, new(0, 0.08f, 0), new(0.78f, 0.14f, 1.5f));
        it.Lump(Tone.Paper, new(0, 0.18f, 0.5f), new(0.72f, 0.24f, 0.42f));
        it.Box(Tone.Blood, new(0, 0.2f, -0.28f), new(0.92f, 0.13f, 0.98f), taper: 0.9f);
        it.Log(Tone.Paper, Tone.Paper, new(-0.44f, 0.32f, 0.2f), new(0.44f, 0.3f, 0.14f), 0.085f);
    }

    static void CarveKettle(Carving it)
    {
        var top = Vector3.UnitY * TripodHeight;
        foreach (var foot in (ReadOnlySpan<Vector3>)[new(-0.5f, 0, -0.2f), new(0.5f, 0, -0.2f), new(0.05f, 0, 0.45f)])
            it.Log(Tone.Bark, Tone.Wood, foot, top - foot * 0.12f, 0.05f, sides: 5);
        it.Log(Tone.Night, Tone.Night, top / 2, top, 0.02f, sides: 4);
        it.Turned(Tone.Night, Tone.Leaf, new(0, KettleHeight, 0), 10,
            new(0.16f, 0), new(0.3f, 0.1f), new(0.32f, 0.26f), new(0.25f, 0.4f), new(0.3f, 0.46f));
        it.Log(Tone.Bark, Tone.Wood, new(-0.3f, 0.04f, -0.12f), new(0.28f, 0.05f, -0.02f), 0.05f, sides: 6);
        foreach (var (i, height) in Flames.Index())
        {
            var x = (i - 1.4f) * 0.13f;
            it.Log(Tone.Ember, Tone.Ember, new(x, 0.06f, 0), new(x * 1.2f + 0.03f, 0.06f + height, 0), 0.085f, 0.004f, sides: 5);
        }
    }
}
