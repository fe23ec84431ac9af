/*
 * Carves a rock with a spyglass on three legs and the steps that lead up to it. The steps are made
 * from Dice, so each die rests on top of its own step.
 */
using System.Numerics;

namespace Movra.Game.View;

/// <summary>Scout ahead: steps in the rock lead up to a spyglass.</summary>
static class Lookout
{
    const int Steps = 3;
    const float StepWidth = 0.72f, FirstStep = 0.1f, Rise = 0.17f;

    /// <summary>Above the rock.</summary>
    static readonly Vector3 Spyglass = new(0.95f, 1.05f, 0.4f);

    /// <summary>
    /// The steps climb to the right: x -0.85, -0.13 and 0.59 at heights of 0.1, 0.27 and 0.44.
    /// </summary>
    public static readonly Vector3[] Dice =
        [.. Enumerable.Range(0, Steps).Select(step => new Vector3(-0.85f + step * StepWidth, FirstStep + step * Rise, -0.25f))];

    public static void Carve(Carving it)
    {
        it.Lump(Tone.Stone, new(0.95f, 0, 0.45f), new(1.3f, 0.8f, 1.1f));
        it.Lump(Tone.Stone, new(0.1f, 0, 0.65f), new(1f, 0.62f, 0.8f), turn: 40);
        foreach (var step in Dice)
            it.Turned(Tone.Stone, Tone.Stone, step with { Y = 0 }, 8, new(0.4f, 0), new(0.37f, step.Y));
        foreach (var leg in (ReadOnlySpan<Vector3>)[new(-0.28f, -0.45f, -0.12f), new(0.3f, -0.45f, -0.12f), new(0, -0.45f, 0.25f)])
            it.Log(Tone.Wood, Tone.Wood, Spyglass + leg, Spyglass, 0.035f, sides: 5);
        // Holds until the method ends, so the legs, given in the place's own coordinates, must
        // come before it.
        using var _ = it.Place(Spyglass, new(0, 0, 18));
        it.Log(Tone.Gold, Tone.Gold, new(-0.55f, 0, 0), new(-0.15f, 0, 0), 0.07f);
        // Overlaps both neighbours by 0.02, so no gap shows in the tube.
        it.Log(Tone.Hide, Tone.Hide, new(-0.17f, 0, 0), new(0.3f, 0, 0), 0.1f);
        it.Log(Tone.Gold, Tone.PaleCold, new(0.28f, 0, 0), new(0.62f, 0, 0), 0.12f, 0.15f);
    }
}
