using System.Numerics;

namespace Movra.Game.View;

/// <summary>Scout ahead: steps in the rock lead up to a spyglass.</summary>
static class Lookout
{
    public static readonly Vector3[] Dice = [new(-0.85f, 0.1f, -0.25f), new(-0.13f, 0.27f, -0.25f), new(0.59f, 0.44f, -0.25f)];

    public static void Carve(Carving it)
    {
        it.Lump(Tone.Stone, new(0.95f, 0, 0.45f), new(1.3f, 1.05f, 1.1f));
        it.Lump(Tone.Stone, new(0.1f, 0, 0.65f), new(1f, 0.62f, 0.8f), 40);
        for (var i = 0; i < 3; i++)
            it.Turned(Tone.Stone, Tone.Stone, new(-0.85f + i * 0.72f, 0, -0.25f), 8, new(0.4f, 0), new(0.37f, 0.1f + i * 0.17f));
        foreach (var foot in (ReadOnlySpan<Vector3>)[new(-0.28f, 0, -0.12f), new(0.3f, 0, -0.12f), new(0, 0, 0.25f)])
            it.Log(Tone.Wood, Tone.Wood, new Vector3(0.95f, 0.8f, 0.4f) + foot, new(0.95f, 1.3f, 0.4f), 0.035f, sides: 5);
        using (it.Place(new(0.95f, 1.35f, 0.4f), new(0, 0, 24)))
        {
            it.Log(Tone.Gold, Tone.Gold, new(-0.55f, 0, 0), new(-0.15f, 0, 0), 0.07f);
            it.Log(Tone.Hide, Tone.Hide, new(-0.17f, 0, 0), new(0.3f, 0, 0), 0.1f);
            it.Log(Tone.Gold, Tone.PaleCold, new(0.28f, 0, 0), new(0.62f, 0, 0), 0.12f, 0.15f);
        }
    }
}
