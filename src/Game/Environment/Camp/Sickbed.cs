using System.Numerics;

namespace Movra.Game.View;

/// <summary>Heal: a bed by the fire, and a kettle with herbs.</summary>
static class Sickbed
{
    const float TripodHeight = 1.35f, KettleHeight = 0.28f;
    const int Embers = 5;

    static readonly Vector3 Fireplace = new(0.85f, 0, 0.35f);

    public static readonly Vector3[] Dice = [new(-0.2f, 0, -0.85f)];

    public static void Carve(Carving it)
    {
        it.Box(Tone.Hide, new(-0.45f, 0, 0.1f), new(1.5f, 0.1f, 0.8f));
        it.Box(Tone.Night, new(-0.28f, 0.1f, 0.1f), new(1.1f, 0.1f, 0.84f));
        it.Box(Tone.Paper, new(0.1f, 0.15f, 0.1f), new(0.14f, 0.07f, 0.86f));
        it.Log(Tone.Paper, Tone.Blood, new(-1.05f, 0.24f, -0.3f), new(-1.05f, 0.24f, 0.5f), 0.16f);
        using var _ = it.Place(Fireplace);
        CarveKettle(it);
    }

    static void CarveKettle(Carving it)
    {
        var top = Vector3.UnitY * TripodHeight;
        foreach (var foot in (ReadOnlySpan<Vector3>)[new(-0.5f, 0, -0.2f), new(0.5f, 0, -0.2f), new(0.05f, 0, 0.45f)])
            it.Log(Tone.Bark, Tone.Wood, foot, top - foot * 0.12f, 0.045f, sides: 5);
        it.Log(Tone.Iron, Tone.Iron, top / 2, top, 0.018f, sides: 4);
        it.Turned(Tone.Iron, Tone.Leaf, new(0, KettleHeight, 0), 10,
            new(0.16f, 0), new(0.3f, 0.12f), new(0.29f, 0.32f), new(0.23f, 0.42f), new(0.27f, 0.46f));
        for (var i = 0; i < Embers; i++)
        {
            var aside = i - Embers / 2;
            it.Log(Tone.Ember, Tone.Ember, new(aside * 0.1f, 0.05f, -0.05f), new(aside * 0.12f, 0.2f, 0), 0.05f, 0.005f, sides: 4);
        }
    }
}
