/*
 * Builds the graveyard from carved meshes, all lit by one cold lantern. Build makes the lamp
 * first, because its material serves both the shadows and the carvings. The Carve methods only add
 * shapes to the carving they are given, in coordinates measured from Place. The shadows are a
 * carving of their own under the backdrop, while the stones, the grave, the lantern and the dead
 * trees belong to the graveyard object.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Builds the graveyard west of the clearing. Its cards stand before the stones, the newest over the open grave.</summary>
static class Graveyard
{
    /// <summary>
    /// Moving this moves everything, the row of cards included.
    /// </summary>
    static readonly Vector3 Place = new(-25, 0, 4.6f);

    /// <summary>Where the row of cards is measured from: a little above the ground, which would hide the edge of cards that can be chosen.</summary>
    public static Vector3 CardsPlace => Place + new Vector3(0, 0.1f, 0);

    /// <summary>
    /// Shared by the lamp and the carved lantern, whose glowing body starts 0.2 below this height,
    /// so that the light comes from within it.
    /// </summary>
    const float LanternHeight = 1.5f, LanternReach = 3.4f;

    // Everything else is measured from there.
    static readonly Vector3 Grave = new(0.4f, 0, -1.1f), Lantern = new(4.7f, 0, 0.2f);

    enum Shape { Round, Cross, Broken }

    /// <summary>
    /// Both the stones and their shadows are made from this table, so a stone added here gets its
    /// shadow as well.
    /// </summary>
    static readonly (Shape Shape, float X, float Z, float Lean, float Size)[] Stones =
    [
        (Shape.Round, -2.5f, 0.6f, 9, 1.1f), (Shape.Cross, -1.4f, 2.2f, -6, 1.25f), (Shape.Broken, 0.2f, 2.6f, 5, 1.1f),
        (Shape.Round, 1.7f, 2.4f, -8, 1.3f), (Shape.Cross, 3.3f, 2.7f, 7, 1.35f), (Shape.Round, 7f, 2f, 6, 1.1f),
        (Shape.Broken, -3.2f, -1.4f, -10, 0.9f), (Shape.Cross, 6.3f, -0.4f, -9, 1f),
    ];

    /// <param name="backdrop">Shows the lantern's light with the ground.</param>
    public static void Build(Backdrop backdrop)
    {
        // The lamp takes a place in the world, not one measured from Place: here (-20.3, 1.5,
        // 4.8).
        var light = Lamp.Cold(Place + Lantern + Vector3.UnitY * LanternHeight, LanternReach);
        light.LightGround(backdrop.Owner);
        var material = light.ForCarvings();
        var shadows = Carving.Make("Shadows", material, CarveShadows, backdrop.Owner);
        // The same position as the graveyard below, since both carvings use the same coordinates;
        // otherwise the shadows would slip from their stones.
        shadows.Transform.Position = Place;
        shadows.Get<Carved>()!.Order = -1;
        var graveyard = Carving.Make("Graveyard", material, Carve);
        graveyard.Transform.Position = Place;
        // The trees are children of the graveyard, so x and z count from Place as well. Each is
        // 1.31 times as high as it is wide.
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-4.4f, 3.4f, 4.2f), (7.4f, 3.6f, 3.6f)])
            NightCamp.Glowing(NightCamp.Stand("Board/DeadTree", size, size * 1.31f, new Vector3(x, 0, z), graveyard));
    }

    static void Carve(Carving it)
    {
        foreach (var (shape, x, z, lean, size) in Stones)
            using (it.Place(new Vector3(x, -0.05f, z), new Vector3(6, lean * 2, lean), size))
                CarveStone(it, shape);
        CarveGrave(it);
        CarveLantern(it);
    }

    static void CarveShadows(Carving it)
    {
        foreach (var (_, x, z, _, size) in Stones)
            CarveShadow(it, new Vector3(x, 0, z), 0.36f * size);
    }

    /// <summary>Straight away from the lantern.</summary>
    static void CarveShadow(Carving it, Vector3 foot, float halfWidth)
    {
        // Foot and lantern are both at height 0, so the direction is level and the shadow lies
        // flat. A foot must not stand on the lantern's own spot, where there is no direction. For
        // the stone at (1.7, 2.4) it is about (-0.81, 0, 0.59), and the shadow ends near (0.17,
        // 3.52).
        var away = Vector3.Normalize(foot - Lantern);
        var (side, end) = (new Vector3(away.Z, 0, -away.X) * halfWidth, foot + away * 1.9f);
        // The far end is 1.3 times as wide as the foot, as the shadow spreads away from the light.
        it.Face(Tone.Ink, Vector3.UnitY, foot - side, foot + side, end + side * 1.3f, end - side * 1.3f);
    }

    static void CarveStone(Carving it, Shape shape)
    {
        const float thickness = 0.2f;
        switch (shape)
        {
            case Shape.Round:
                it.Plate(Tone.Stone, default, default, thickness,
                    new(-0.38f, 0), new(0.38f, 0), new(0.37f, 0.75f), new(0.26f, 0.98f),
                    new(0, 1.08f), new(-0.26f, 0.98f), new(-0.37f, 0.75f));
                it.Gouge(Tone.Ink, new(-0.2f, 0.7f, -0.12f), new(0.2f, 0.72f, -0.12f), 0.06f, -Vector3.UnitZ);
                it.Gouge(Tone.Ink, new(-0.16f, 0.54f, -0.12f), new(0.18f, 0.55f, -0.12f), 0.06f, -Vector3.UnitZ);
                break;
            case Shape.Cross:
                it.Box(Tone.Stone, default, new(0.24f, 1.25f, thickness));
                // Slightly thinner than the post, so that their faces do not lie in one plane and
                // flicker where they cross.
                it.Box(Tone.Stone, new(0, 0.72f, 0), new(0.78f, 0.24f, thickness * 0.95f));
                break;
            default:
                it.Plate(Tone.Stone, default, default, thickness,
                    new(-0.4f, 0), new(0.4f, 0), new(0.38f, 0.5f), new(0.12f, 0.62f), new(-0.1f, 0.9f), new(-0.38f, 0.86f));
                break;
        }
    }

    /// <summary>A pit with its earth beside it and the spade still in the heap.</summary>
    static void CarveGrave(Carving it)
    {
        // Holds to the end of the method, so all that follows is measured from the grave, and the
        // spade's own place is nested in it.
        using var _ = it.Place(Grave, new(0, -4, 0));
        it.Lump(Tone.Hide, new(-1.3f, -0.05f, 0.1f), new(1f, 0.5f, 1.3f));
        it.Lump(Tone.Hide, new(-1.2f, -0.05f, -0.5f), new(0.8f, 0.34f, 0.8f), 50);
        // The far wall of the pit is painted on the ground, as it is seen from before the grave.
        var (left, right, far, near) = (-0.78f, 0.78f, 0.95f, -0.95f);
        it.Face(Tone.Ink, Vector3.UnitY, new(left, 0.02f, near), new(right, 0.02f, near), new(right, 0.02f, far), new(left, 0.02f, far));
        // Lies 0.01 above the dark pit so that it stays visible, and covers only the far part,
        // from z = 0.95 to 0.25. The face is flat but gets the slanted normal of a wall, so it is
        // lit like one that faces the viewer.
        it.Face(Tone.Hide, Vector3.Normalize(new(0, 0.6f, -1)),
            new(left, 0.03f, far), new(right, 0.03f, far), new(right - 0.1f, 0.03f, far - 0.7f), new(left + 0.1f, 0.03f, far - 0.7f));
        // Stones lie along the near edge only: farther back they would hide the foot of the newest card.
        (float X, float Z)[] stones =
            [(left, -0.6f), (left, near), (-0.47f, near), (-0.15f, near), (0.16f, near), (0.48f, near), (right, near), (right, -0.6f)];
        // The index varies the stones: their heights go round through 0.13, 0.17 and 0.21.
        foreach (var (i, (x, z)) in stones.Index())
            it.Lump(Tone.Stone, new(x, -0.04f, z), new(0.4f, 0.13f + 0.04f * (i % 3), 0.3f), i * 37);
        using (it.Place(new(-1.35f, 0.3f, 0.1f), new(0, 0, 14)))
        {
            it.Log(Tone.Wood, Tone.Wood, default, new(0, 1.1f, 0), 0.035f, sides: 5);
            it.Log(Tone.Wood, Tone.Wood, new(-0.14f, 1.1f, 0), new(0.14f, 1.1f, 0), 0.035f, sides: 5);
        }
    }

    static void CarveLantern(Carving it)
    {
        using var _ = it.Place(Lantern);
        // The post stands 0.5 to the side and its arm reaches back over the lantern's place, where
        // the hook, the glowing body and its iron base and cap hang in line.
        it.Log(Tone.Bark, Tone.Bark, new(0.5f, 0, 0.1f), new(0.42f, 2.1f, 0.1f), 0.07f, sides: 6);
        it.Log(Tone.Bark, Tone.Bark, new(0.5f, 2f, 0.1f), new(-0.12f, 2.05f, 0), 0.05f, sides: 5);
        it.Log(Tone.Iron, Tone.Iron, new(0, 1.75f, 0), new(0, 2.05f, 0), 0.015f, sides: 4);
        it.Turned(Tone.PaleCold, Tone.PaleCold, new(0, LanternHeight - 0.2f, 0), 6, new(0.11f, 0), new(0.14f, 0.2f), new(0.1f, 0.38f));
        it.Turned(Tone.Iron, Tone.Iron, new(0, LanternHeight - 0.26f, 0), 6, new(0.17f, 0), new(0.16f, 0.06f));
        it.Turned(Tone.Iron, Tone.Iron, new(0, LanternHeight + 0.17f, 0), 6, new(0.18f, 0), new(0.03f, 0.14f));
    }
}
