/*
 * Draws a forest at night with a path and many pairs of eyes. The scene is layered from far to
 * near: sky, thin trunks, three thickets, ground and path, large trees, the closest watchers and
 * grass. After the sky, the origin is moved to the middle, so x runs from -side to side and the
 * layers adapt to the width. Thicket and GnarledTree build their shapes as one path, and seeds
 * keep the picture the same each time.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Locations;

static class DarkWoodsPicture
{
    [Location]
    static void DarkWoods(Print p)
    {
        var inks = Moods.Wood;
        // Drawn before the origin moves, so its centre at p.Middle - 10 is x = -10 for all that
        // follows.
        p.Sky(inks, p.Middle - 10, 236, 128, 430);
        using var _ = p.Place(p.Middle, 0);
        var side = p.Middle;

        // distant trunks, leaving the moon free
        var random = new Random(11);
        for (var x = -side; x < side; x += 30)
        {
            // All three numbers are drawn before the test, so a trunk that is left out does not
            // change the others.
            float at = x + 16 * random.NextSingle(), width = 5 + 8 * random.NextSingle(), lean = 8 * random.NextSingle();
            if (MathF.Abs(at + 10) > 118)
                p.Flat(Shape.Tube($"{at},-20,{width * .7f} {at + lean},240,{width} {at - 4},500,{width * 1.3f}"), Rgb(0x14262F));
        }

        // thickets, each nearer and blacker than the last, and who lives in them
        Thicket(p, 330, 90, Rgb(0x14262F), 34, .42f, 3);
        // From one thicket to the next the watchers become larger and stand further apart.
        Thicket(p, 376, 84, Rgb(0x101B24), 54, .64f, 5);
        Thicket(p, 426, 90, Ink, 62, 1, 8);

        // ground and path
        var ground = Shape.Closed($"{-side - 20},700* {-side - 20},500* {side + 20},500* {side + 20},700*");
        p.Flat(ground, Ink);
        var path = Shape.Closed("""
            -190,700* -110,610 -10,566 44,528 20,496 -16,470 -10,448* 14,448* 30,468 84,500 112,532 70,572 60,620 150,700*
            """);
        p.Flat(path, Ink, 5);
        // The second function rises from .38 at y = 450 to 1.14 at 700. The colour is the glow
        // down to 480, the light from 600 on, and halfway between them at 540.
        p.Lines(path, (x, y) => y * 1.1f + 8 * MathF.Sin(x * .03f) - .0006f * (x - side) * (x - side), (_, y) => .38f + (y - 450) / 330, 14,
            (_, y, _) => inks.Glow.Towards(inks.Light, Math.Clamp((y - 480) / 120, 0, 1)), .3f, .95f);

        // gnarled trees to both sides
        for (float x = -150; x > -side - 60; x -= 190)
            GnarledTree(p, x - 90, .78f, .8f);
        // Goes outwards until just past the edge, so a wider picture gets more trees. Those on the
        // right are mirrored to reach towards the middle as well.
        for (float x = 150; x < side + 60; x += 190)
            GnarledTree(p, x + 100, .8f, .9f, mirror: true);
        GnarledTree(p, -250, 1.06f, 1);
        GnarledTree(p, 272, 1.1f, 1, mirror: true);

        // the boldest have come quite near
        foreach (var (x, y, size) in new[] { (-150, 556, 2.8f), (166, 520, 2.3f), (-250, 430, 1.8f), (-390, 548, 2.3f), (420, 560, 2.5f) })
            Watcher(p, x, y, size);

        // grass in front
        var grass = Shape.Closed($"{-side - 40},720* {-side - 40},626 -100,640 90,642 {side + 40},622 {side + 40},720*");
        // The function gives 1 above y = 660 and more than 150 from the middle, so the lower edge
        // and the foot of the path get no blades.
        p.Flat(Shape.Fur(grass, 60, 20, -80, 7, at => at.Y < 660 && MathF.Abs(at.X) > 150 ? 1 : 0), Ink);
    }

    /// <summary>A row of firs with somebody between them every so often.</summary>
    static void Thicket(Print p, float top, float height, SKColor colour, float apart, float size, int seed)
    {
        // One sequence serves firs and watchers. The number of firs depends on the width, so
        // another width also moves the watchers.
        var random = new Random(seed);
        var side = p.Middle;
        // The box closes the gaps between the firs from .6 of the height downwards.
        var firs = new List<SKPath> { Shape.Box(-side - 20, top + height * .6f, side * 2 + 40, 300) };
        for (var x = -side; x < side + 30; x += height * .4f)
            firs.Add(Trees.Pine(x, top + height, height * (.8f + .5f * random.NextSingle()), random.Next()));
        p.Flat(Shape.Join(firs), colour);

        for (var x = -side; x < side; x += apart)
        {
            // The shift is at most .6 of the spacing, which keeps neighbours at least .4 of it
            // apart. For the nearest thicket y lies between 480 and 543.
            float at = x + apart * .6f * random.NextSingle(), y = top + height * (.6f + .7f * random.NextSingle());
            var onPath = y > 450 && MathF.Abs(at - 10) < 60;
            if (!onPath)
                Watcher(p, at, y, size);
        }
    }

    /// <summary>
    /// The right eye is the left one mirrored, 13 * size from x on either side. The almond is
    /// stretched before it is moved, because stretching works from (0, 0) and would otherwise shift
    /// it.
    /// </summary>
    static void Watcher(Print p, float x, float y, float size)
    {
        foreach (var eye in new[] { -1, 1 })
        {
            var almond = Shape.Closed("-11,-5* 2,-4 9,4* -3,5").Stretched(-eye * size, size).Moved(x + eye * 13 * size, y);
            p.Inked(almond, Eyes, 3.5f);
        }
    }

    /// <summary>A trunk that leaves the picture at its top, with branches that reach right.</summary>
    static void GnarledTree(Print p, float x, float scale, float gain, bool mirror = false)
    {
        // The origin is the foot of the tree at y = 640. Even at the smallest scale, .78, the
        // trunk ends at about -187, well above the top.
        using var _ = p.Place(x, 640, scale, mirror: mirror);
        // The first tube is the trunk; roots and branches begin or end on it or on another branch,
        // so that they merge into one outline. A last radius of 0 makes a pointed twig.
        var tree = Shape.Tube("""
            0,60,64 -6,-40,44 10,-160,34 -8,-300,32 6,-440,30 -10,-600,34 -30,-800,40 -20,-1060,44 | -60,50,26 -36,0,26 -6,-60,30 |
            80,50,20 50,0,22 14,-50,30 | 0,-310,26 60,-370,17 120,-384,13 170,-440,8 196,-510,0 |
            118,-384,11 176,-378,8 226,-400,5 262,-390,0 | 60,-372,12 84,-440,9 78,-500,5 100,-550,0 |
            0,-480,24 70,-560,16 140,-580,11 210,-570,6 250,-530,0 | 140,-580,10 180,-630,7 240,-660,4 |
            -10,-220,20 50,-240,9 84,-224,5 110,-240,0
            """);
        p.Part(tree, new Cut { Angle = 8, Bend = 1, Gain = gain, Period = 15, Solid = .95f, Rim = 1.2f, Accent = Rgb(0x5F8F86) });
    }
}
