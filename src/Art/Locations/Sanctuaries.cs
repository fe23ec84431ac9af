/*
 * Paints a temple, a grove and a city, each from back to front, with Land called first so that x
 * counts from the middle. Symmetry comes in two ways: BothSides repeats a left half, while loops
 * over side -1 and 1 pass a signed x to helpers. Trees and domes are built by Birch and Dome from
 * a few measures, so their lists set both place and depth, and the order of the entries decides
 * what covers what.
 */
using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

/// <summary>Places of rest for whoever finds them.</summary>
static class Sanctuaries
{
    /// <summary>The moon is the halo of a seated statue that holds a lamp.</summary>
    [Location]
    static void HiddenTemple(Print p)
    {
        p.Land(Moods.Wood with { Ground = Inks.Undead.Ground }, 0, 190, 118, 460);
        p.Part("-120,440* -132,400* 132,400* 120,440*", new Cut { Lift = .1f });
        SeatedStatue(p);
        // The flight starts at 436, 4 above the lower edge of the slab, so no gap shows between
        // them.
        p.Steps(6, 436, 130, 20);
        p.BothSides(0, 0, right => Roots(p, right));
    }

    static void SeatedStatue(Print p)
    {
        var stone = new Cut { Solid = .9f, Lift = .06f };
        p.Part("-120,404* -128,376 -90,350 -40,352 40,352 90,350 128,376 120,404*", stone);
        p.Part("-58,362* -82,300 -74,252 -30,232 30,232 74,252 82,300 58,362*", stone);
        p.Limb("-70,266,18 -88,316,17 -60,352,15 -20,356,13 | 70,266,18 88,316,17 60,352,15 20,356,13", stone);
        StoneHead(p);
        p.Lantern(0, 340, 1.1f);
    }

    static void StoneHead(Print p)
    {
        using var _ = p.Place(0, 232, 1.16f);
        p.Flat("-44,-84* -58,-70 -58,-20 -44,-4 44,-4 58,-20 58,-70 44,-84*", Ink); // long ears
        p.Part("-48,-64* -46,-104 -22,-126 -22,-146 0,-160 22,-146 22,-126 46,-104 48,-64*",
            new Cut { Lift = .1f, Rim = 1.6f, Period = 11 });
        p.Flat("-42,-72* 0,-92 42,-72* 42,-34 24,0 0,10 -24,0 -42,-34", Ink, 3);
        // Only the left of the face is lit, up to a line down the nose; the ink face below remains
        // as the shadow side. The features that follow are ink, so they are drawn on the lit part.
        p.Flat("-42,-72* 0,-92 8,-90* 16,-56 12,-36* 16,-20 10,6* 0,10 -24,0 -42,-34", p.Inks.Light);
        p.Ink("-36,-58 -20,-68 -4,-58 -2,-30 -10,-24 | -34,-46 -22,-38 -10,-46 | -14,-10 0,-5 12,-10", 6);
    }

    static void Roots(Print p, bool right)
    {
        // The side changes nothing but the gain, .9 on the right and .8 on the left; the roots
        // themselves are written once, at negative x.
        var bark = new Cut { Solid = 1, Rim = 1.4f, Accent = Rgb(0x5F8F86), Gain = right ? .9f : .8f, Period = 15 };
        p.Limb("""
            -560,-60,80 -520,200,70 -560,460,80 -600,700,110 | -400,-60,50 -440,200,44 -400,420,50 -420,700,70 |
            -190,-60,40 -250,90,42 -226,260,34 -262,420,40 -250,560,50 -300,700,60 |
            -230,300,22 -180,400,20 -196,500,20 -150,580,16 -120,680,20 | -230,100,26 -150,60,18 -90,30,14 -30,-20,12
            """, bark);
    }

    /// <summary>Slender trees that grew into an arch over a pool.</summary>
    [Location]
    static void ElvenGrove(Print p)
    {
        p.Land(Moods.Violet with { Accent = Inks.Rogue.Accent }, 0, 250, 104, 440);
        var ground = Below($"{-Edge},450* 0,440 {Edge},450*");
        p.Flat(ground, Ink, 3);
        p.Level(ground, p.Inks.Ground, (x, y) => .5f);
        var pool = Shape.Oval(0, 530, 150, 56);
        p.Inked(pool, p.Inks.Ground, 8);
        // Brightest in the middle at .95 and nearly dark at the rim, where x is 150 and the tone
        // about .07.
        p.Level(pool, p.Inks.Accent, (x, y) => .95f - MathF.Abs(x) / 170, 13);

        // The calls go from foot 452 to 600 with ever thicker trunks, so nearer trees cover those
        // behind.
        foreach (var side in new[] { -1, 1 })
        {
            Birch(p, side * 112, 452, 176, 7);
            Birch(p, side * 174, 500, 110, 11);
            Birch(p, side * 430, 520, -60, 14);
            Birch(p, side * 250, 590, 34, 18);
            Birch(p, side * 540, 600, -120, 20);
        }
        foreach (var (x, y, size) in new[] { (0, 236, 1f), (-128, 250, 1.1f), (138, 300, 1.1f), (-340, 260, 1.1f), (346, 220, 1.1f) })
        {
            // The cord starts 28 above the lantern's centre at size 1, just under the handle's tip
            // at 30, so the two join.
            p.Flat(Shape.Tube($"{x},{y - 28 * size},2.5 {x},{y - 130},2.5"), Ink);
            p.Lantern(x, y, size);
        }
    }

    /// <summary>A pale slender tree that bends over until it meets its neighbour above the middle of the picture.</summary>
    static void Birch(Print p, float x, float foot, float top, float width)
    {
        // Eight points along the curve of At, from share 0 at the foot to 1 at the tip. There x is
        // 0 whatever it was at the foot, which is why a pair with opposite x meets in the middle.
        // For x 112, foot 452 and top 176, halfway gives x 96, y 257 and width 4.6: it climbs
        // first and bends late.
        var trunk = string.Join(' ', Enumerable.Range(0, 8).Select(i => At(i / 7f)).Select(at => $"{at.X},{at.Y},{at.Width}"));
        var pale = Inks.Undead.Light;
        p.Part(Shape.Tube(trunk), new Cut { Light = pale, Glow = pale, Lift = .5f, Solid = .6f, Rim = 0, Period = 11, Halo = 5 });

        // x is signed, so a pair gets different seeds, 564 and 340 for the first, and bark and
        // leaves do not mirror. Both loops draw from this one sequence, so other bark marks also
        // change the leaves.
        var random = new Random((int)(x + foot));
        for (var share = .04f; share < .9f; share += .05f + .04f * random.NextSingle())
        {
            var (atX, y, half) = At(share);
            p.Flat(Shape.Gouge(atX + half * 1.1f, y, atX - half * .5f, y + 3, half * .5f), Ink);
        }
        for (var share = .5f; share < 1; share += .022f)
        {
            var (atX, y, _) = At(share);
            // Leaves hang from .6 of the width above the trunk's line to twice the width below it.
            // Each is scaled and turned at the origin and moved last, so it turns about its own
            // stalk.
            float size = width / 16 + .3f * random.NextSingle(), away = width * (1 + 2.6f * random.NextSingle());
            var leaf = Shape.Closed("0,0* 9,14 0,34* -9,14").Scaled(size).Turned(60 * random.NextSingle() - 30, 0, 0)
                .Moved(atX, y + away - width * 1.6f);
            p.Inked(leaf, p.Inks.Accent, 3);
        }

        (float X, float Y, float Width) At(float share) =>
            (x * (1 - MathF.Pow(share, 2.8f)), foot - (foot - top) * MathF.Sin(share * MathF.PI / 2), width * (1 - .7f * share));
    }

    /// <summary>Domes and bell towers on a hill; pilgrims have lined the road with candles.</summary>
    [Location]
    static void SacredCity(Print p)
    {
        p.Land(Moods.Rose, 0, 236, 206, 520);
        // Sorted by foot from 380 to 460, so nearer buildings cover those behind. The hill is
        // painted after them and hides the lowest walls.
        foreach (var (x, foot, width, height) in new[]
        {
            (0, 380, 96, 210), (-84, 390, 44, 230), (86, 390, 44, 200),
            (-150, 410, 70, 120), (150, 410, 74, 130), (-40, 420, 60, 110), (46, 420, 70, 90),
            (-210, 430, 40, 150), (214, 430, 40, 120), (-110, 450, 80, 80), (110, 450, 80, 80), (0, 460, 90, 90),
        })
            Dome(p, x, foot, width, height);
        p.Part(Below($"{-Edge},560* -380,520 -250,430 -100,436 100,436 250,430 380,520 {Edge},560*"), new Cut { Gain = 0, Rim = 1 });

        for (var i = 0; i < 20; i++)
        {
            // Squaring crowds the far candles: the first step down is about half a unit, the last
            // nearly 20. The road begins at x 0, y 450 with 8 to each side and ends at x 77, y 640
            // with 52, while the flames grow from .4 to 1.5.
            float near = i / 19f, x = 90 * MathF.Sin(near * 7) * (.3f + near), y = 450 + 190 * near * near;
            foreach (var side in new[] { -1, 1 })
                p.Shine("-5,10* -5,-4 0,-16* 5,-4 5,10*", x + side * (8 + 44 * near), y, .4f + near * 1.1f);
        }
    }

    static void Dome(Print p, float x, float foot, float width, float height)
    {
        float half = width / 2, eaves = foot - height;
        // The wall goes 40 below foot so that its lower edge ends behind the hill or a nearer
        // building.
        p.Part(Wall(x, eaves, half, foot + 40, half), new Cut { Angle = 6, Solid = 1, Bend = .6f });
        // The outline is 100 wide at its base, so width / 100 fits it to the wall, and it bulges
        // to 1.2 times that. It rises above height: width 96 adds about 92 over the eaves.
        p.Part(Shape.Closed("-50,0* -60,-24 -25,-62 0,-96* 25,-62 60,-24 50,0*").Scaled(width / 100f).Moved(x, eaves),
            new Cut { Lift = .1f, Rim = 1.4f, Solid = .8f });
        p.Window(x, eaves + width * .4f, width / 70);
    }
}
