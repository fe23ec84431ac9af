using System.Numerics;

namespace Movra.Game.View;

/// <summary>Weapons and tools that lie about in several places.</summary>
static class Weapons
{
    /// <summary>A handle that ends at the place with a blade in the wood.</summary>
    public static void Axe(this Carving it, Vector3 place, Vector3 turn, float scale)
    {
        using var _ = it.Place(place, turn, scale);
        it.Log(Tone.Wood, Tone.Wood, new(0, 0.08f, 0), new(0.04f, 1.05f, 0), 0.042f, 0.05f, sides: 6);
        it.Plate(Tone.Iron, new(0, 0.12f, 0), default, 0.07f,
            new(0.1f, 0.12f), new(-0.1f, 0.1f), new(-0.3f, 0.2f), new(-0.36f, 0), new(-0.3f, -0.2f), new(-0.1f, -0.08f), new(0.1f, -0.1f));
    }

    /// <summary>A sword that stands on its point.</summary>
    public static void Sword(this Carving it, Vector3 place, Vector3 turn, float scale)
    {
        using var _ = it.Place(place, turn, scale);
        it.Plate(Tone.Iron, default, default, 0.04f,
            new(0, 0), new(0.07f, 0.12f), new(0.075f, 0.74f), new(-0.075f, 0.74f), new(-0.07f, 0.12f));
        it.Box(Tone.Gold, new(0, 0.74f, 0), new(0.36f, 0.06f, 0.07f));
        it.Log(Tone.Hide, Tone.Gold, new(0, 0.8f, 0), new(0, 1, 0), 0.035f, sides: 6);
        it.Lump(Tone.Gold, new(0, 0.98f, 0), new(0.1f, 0.1f, 0.1f));
    }
}
