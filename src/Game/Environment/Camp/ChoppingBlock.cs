/*
 * Carves a pile of six logs beside a block with an axe in it, and lists where the three dice lie
 * in front of them.
 */
using System.Numerics;

namespace Movra.Game.View;

/// <summary>Chop wood: a pile of logs, a block, and an axe that waits in it.</summary>
static class ChoppingBlock
{
    public static readonly Vector3[] Dice = [new(-0.72f, 0, -0.75f), new(0, 0, -0.75f), new(0.72f, 0, -0.75f)];

    public static void Carve(Carving it)
    {
        const float log = 0.19f;
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 3 - row; i++)
            {
                // Each row moves half a step in, so its logs lie in the gaps below: the first row
                // starts at x -0.95, the second at about -0.76 and 0.33 higher.
                var middle = new Vector3(-0.95f + (i + row * 0.5f) * log * 2.05f, log + row * log * 1.75f, 0.35f);
                it.Log(Tone.Bark, Tone.Wood, middle - Vector3.UnitZ * 0.5f, middle + Vector3.UnitZ * 0.5f, log);
            }
        it.Log(Tone.Bark, Tone.Wood, new(0.62f, 0, 0.3f), new(0.62f, 0.5f, 0.3f), 0.4f, 0.36f, sides: 10);
        it.Axe(new(0.56f, 0.5f, 0.25f), new(0, 0, -38), 0.9f);
    }
}
