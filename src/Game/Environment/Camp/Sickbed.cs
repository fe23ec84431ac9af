using System.Numerics;

namespace Movra.Game.View;

/// <summary>Heal: a bed by the fire, and a kettle with herbs.</summary>
static class Sickbed
{
    public static readonly Vector3[] Dice = [new(-0.2f, 0, -0.85f)];

    public static void Carve(Carving it)
    {
        it.Box(Tone.Hide, new(-0.45f, 0, 0.1f), new(1.5f, 0.1f, 0.8f));
        it.Box(Tone.Night, new(-0.28f, 0.1f, 0.1f), new(1.1f, 0.1f, 0.84f));
        it.Box(Tone.Paper, new(0.1f, 0.15f, 0.1f), new(0.14f, 0.07f, 0.86f));
        it.Log(Tone.Paper, Tone.Blood, new(-1.05f, 0.24f, -0.3f), new(-1.05f, 0.24f, 0.5f), 0.16f);

        var (hook, middle) = (1.35f, new Vector3(0.85f, 0, 0.35f));
        foreach (var foot in (ReadOnlySpan<Vector3>)[new(-0.5f, 0, -0.2f), new(0.5f, 0, -0.2f), new(0.05f, 0, 0.45f)])
            it.Log(Tone.Bark, Tone.Wood, middle + foot, middle + Vector3.UnitY * hook - foot * 0.12f, 0.045f, sides: 5);
        it.Log(Tone.Iron, Tone.Iron, middle + Vector3.UnitY * 0.7f, middle + Vector3.UnitY * hook, 0.018f, sides: 4);
        it.Turned(Tone.Iron, Tone.Leaf, middle + Vector3.UnitY * 0.28f, 10, new(0.16f, 0), new(0.3f, 0.12f), new(0.29f, 0.32f), new(0.23f, 0.42f), new(0.27f, 0.46f));
        for (var i = 0; i < 5; i++)
            it.Log(Tone.Ember, Tone.Ember, middle + new Vector3(i * 0.1f - 0.2f, 0.05f, -0.05f), middle + new Vector3(i * 0.12f - 0.24f, 0.2f, 0), 0.05f, 0.005f, sides: 4);
    }
}
