using System.Numerics;

namespace Movra.Game.View;

/// <summary>Equip: a rack with sword, shield and bow.</summary>
static class WeaponRack
{
    const float Height = 1.5f, HalfWidth = 0.95f;

    public static readonly Vector3[] Dice = [new(0, 0, -0.6f)];

    public static void Carve(Carving it)
    {
        foreach (var x in (ReadOnlySpan<float>)[-HalfWidth, HalfWidth])
            it.Log(Tone.Bark, Tone.Wood, new(x, 0, 0.3f), new(x, Height, 0.3f), 0.075f, sides: 6);
        foreach (var y in (ReadOnlySpan<float>)[0.45f, 1.25f])
            it.Log(Tone.Bark, Tone.Wood, new(-1.1f, y, 0.28f), new(1.1f, y, 0.28f), 0.055f, sides: 6);
        it.Sword(new(-0.55f, 0.15f, 0.12f), new(6, 0, 0), 1.2f);
        Shield(it, new(0.08f, 0.72f, 0.1f), new(8, 0, 0), 0.42f);
        Bow(it, new(0.68f, 0.75f, 0.12f), 0.72f);
    }

    static void Shield(Carving it, Vector3 place, Vector3 turn, float radius)
    {
        using var _ = it.Place(place, turn);
        Vector2[] Round(float size) =>
            [.. Enumerable.Range(0, 12).Select(i => Vector2.Transform(new(size, 0), Matrix3x2.CreateRotation(i * MathF.Tau / 12)))];
        it.Plate(Tone.Wood, default, default, 0.06f, Round(radius));
        it.Plate(Tone.Blood, new(0, 0, -0.03f), default, 0.05f, Round(radius * 0.78f));
        it.Plate(Tone.Iron, new(0, 0, -0.08f), default, 0.08f, Round(radius * 0.26f));
    }

    static void Bow(Carving it, Vector3 middle, float half)
    {
        Vector3 At(float share) => middle + new Vector3(0.26f * (1 - share * share) - 0.1f, share * half, 0);
        for (var i = -3; i < 3; i++)
            it.Log(Tone.Wood, Tone.Wood, At(i / 3f), At((i + 1) / 3f), 0.04f, sides: 5);
        it.Log(Tone.Paper, Tone.Paper, At(-1), At(1), 0.01f, sides: 3);
    }
}
