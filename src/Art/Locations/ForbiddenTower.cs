/*
 * Paints one scene, a tower on a crag by moonlight, in layers from far to near: sky, mountains,
 * crag, tower, birds and at last the woods. The order matters, since each layer hides the feet or
 * edges of those behind it. The helpers measure x from the middle, so they work only while the
 * shift made in ForbiddenTower is in force.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Locations;

static class ForbiddenTowerPicture
{
    [Location]
    static void ForbiddenTower(Print p)
    {
        // Sky comes before the shift, so the moon is given in picture coordinates and p.Middle
        // must be added by hand.
        p.Sky(Inks.Land, p.Middle + 30, 214, 158, 470);
        using var _ = p.Place(p.Middle, 0);

        Mountains(p);
        Crag(p);
        Tower(p);
        foreach (var (x, y, size) in new[] { (-120, 120, 1), (-150, 160, .7f), (120, 90, .8f) })
            p.Bird(x, y, size);
        Woods(p);
    }

    static void Mountains(Print p)
    {
        p.Part("""
            -620,640* -620,420 -500,350* -430,400 -330,330* -240,410 -150,360* -60,430 40,390* 130,430
            220,350* 300,410 380,330* 470,400 620,360 620,640*
            """, new Cut { Fill = Rgb(0x1B2A45), Light = p.Inks.Ground, Glow = p.Inks.Ground, Rim = 0, Bevel = 40, Halo = 3, Period = 14 });
    }

    static void Crag(Print p)
    {
        // The summit lies between 340 and 352, and the shaft painted over it later reaches 360, so
        // no sky shows between them.
        p.Part("""
            -330,700* -250,560 -190,520* -150,440 -96,400* -70,352 10,340 80,350*
            110,420 160,450* 190,530 260,560* 330,700*
            """, new Cut
        {
            Lift = .06f,
            Solid = .95f,
            Bend = .5f,
            Period = 16,
            Crease = "-60,360 -80,450 -140,560 | 0,350 10,450 -20,600 | 70,360 90,480 120,620",
        });
    }

    static void Tower(Print p)
    {
        // shaft, turret and its roof, crown, spire
        var stone = new Cut { Angle = 8, Bend = .7f };
        p.Part("-44,360* -34,250 -36,150* 44,150* 40,250 52,360*", stone with { Lift = .06f, Solid = .95f });
        p.Part("40,230* 74,236* 70,340 76,372* 40,372*", stone);
        p.Part("57,150* 38,236* 80,236*", new Cut { Rim = 1.5f });
        p.Part("""
            -52,156* -58,112* -40,112* -40,126* -22,126* -22,112* -2,112* -2,126*
            16,126* 16,112* 34,112* 34,126* 50,126* 50,112* 66,112* 58,156*
            """, new Cut { Angle = 8, Lift = .1f });
        p.Part("4,26* -32,112* 40,112*", new Cut { Angle = 30, Rim = 1.8f });

        foreach (var (x, y, size) in new[] { (2, 190, 1), (8, 262, .8f), (-10, 320, .8f), (58, 280, .7f) })
            p.Window(x, y, size);
    }

    /// <summary>They grow lower towards the crag.</summary>
    static void Woods(Print p)
    {
        // The fixed seed gives the same wood at every drawing. Skipped trees draw no numbers, so a
        // wider or narrower gap also changes the trees to the right of it.
        var random = new Random(4);
        for (var x = -600; x < 600; x += 34)
        {
            var fromMiddle = Math.Abs(x);
            if (fromMiddle < 120)
                continue;
            // Half the distance counts, up to 200, times .6 to 1.1. At x -124 a pine is 127 to 158
            // high; from 400 outwards it is 210 to 310.
            var height = 90 + MathF.Min(200, fromMiddle * .5f) * (.6f + .5f * random.NextSingle());
            p.Part(Trees.Pine(x + 14 * random.NextSingle(), 670, height, x), new Cut
            {
                Gain = x is > 0 and < 300 ? .3f : .42f,
                Lift = -.06f,
                Period = 15,
                Halo = 3,
                Solid = 1.4f,
                Rim = 1.3f,
                Accent = Rgb(0x4A6C92),
            });
        }
    }
}
