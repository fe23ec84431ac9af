/*
 * Draws two scenes by the sea: a watch house whose lamp lights the water, and a fortress chained
 * to a wreck. Both set the background with p.Land and add pieces from far to near. The helpers
 * work in fixed coordinates that are tuned to each other, such as the windows to their towers, so
 * parts should be moved together. Waves is shared by three rows that differ in size, seed and
 * gain.
 */
using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

static class Coast
{
    /// <summary>A watch house on a needle of rock, whose lamp reaches far over the sea.</summary>
    [Location]
    static void CliffWatch(Print p)
    {
        const float horizon = 490;
        p.Land(Inks.Land with { Accent = Inks.Beast.Accent }, -60, 270, 150, horizon);
        var sea = Below($"{-Edge},{horizon}* {Edge},{horizon}*");
        p.Flat(sea, Ink, 3);
        p.Level(sea, p.Inks.Ground, (x, y) => .5f);
        // The light is strongest below the lamp at x = -60 and spreads towards the viewer: it
        // falls to zero 63 units to either side at the horizon, and 108 units 100 further down.
        p.Level(sea, p.Inks.Accent, (x, y) => .9f - MathF.Abs(x + 60) / (70 + (y - horizon) * .5f));

        // The beam starts at the lamp, which WatchHouse puts at (-62, 206).
        p.Inked($"-60,206* {Edge},120* {Edge},420*", Lamplight, 6);
        Ship(p, 196, 500);

        // Shared by the needle and the smaller rocks; the needle adds creases to a copy.
        var rock = new Cut { Solid = .95f, Period = 15, Bend = .5f };
        p.Part("-250,680* -210,580 -176,500* -160,440 -130,380* -136,320 -120,270* -10,270* -4,330 -20,380* 4,450 30,500* 50,590 100,680*",
            rock with { Crease = "-70,280 -84,440 -100,660" });
        p.Part("420,700* 440,600 470,540* 500,600 540,700* | -520,700* -490,590 -460,560* -420,620 -400,700*", rock);
        WatchHouse(p);
        p.Bird(-210, 330);
        p.Bird(-236, 366, .7f);
    }

    /// <summary>Far out, in the light of the lamp.</summary>
    static void Ship(Print p, float x, float y)
    {
        using var _ = p.Place(x, y);
        p.Flat("-66,-30* 60,-34* 40,4* -46,4*", Ink);
        p.Flat(Shape.Tube("0,-20,4 0,-176,3"), Ink);
        p.Flat("6,-168* 50,-120 58,-46* 6,-50* | -6,-150* -44,-100 -52,-46* -6,-50*", Ink);
    }

    /// <summary>
    /// The walls end at 272, just below the top of the rock at 270, and the platform drawn after
    /// them hides the seam. The roof overlaps the walls by 4.
    /// </summary>
    static void WatchHouse(Print p)
    {
        p.Part("-118,272* -108,160* -22,160* -12,272*", new Cut { Angle = 86, Solid = 1 });
        p.Part("-146,284* -146,254* 16,254* 16,284*", new Cut { Lift = .1f });
        p.Part("-150,164* -65,66* 20,164*", new Cut { Solid = 1, Rim = 1.8f });
        p.Shine("-24,24* -24,-22* 24,-22* 24,24*", -62, 206);
    }

    /// <summary>A fortress in the surf, chained to the ship that it sank.</summary>
    [Location]
    static void SeaFortress(Print p)
    {
        p.Land(Moods.Storm, 70, 190, 150, 460);
        Waves(p, 400, 120, 26, 2, .3f);
        // The block ends the shift by 44 before the wreck is drawn, which has its own place.
        using (p.Place(44, 0))
            Fortress(p);
        // Between the rows of waves, so that the two nearer ones wash over the hull.
        Wreck(p);
        Waves(p, 470, 170, 46, 5, .6f);
        Waves(p, 560, 230, 70, 9, 1);
    }

    static void Fortress(Print p)
    {
        var stone = new Cut { Angle = 8, Solid = 1, Bend = .6f };
        // The rock comes first and the towers stand in front of it, each later one covering its
        // neighbours where they overlap.
        p.Part("-90,520* -60,440 -30,380* 210,372* 240,440 290,520*", new Cut { Solid = .95f });
        p.Part(Tower(176, 400, 60, 170), stone);
        p.Part(Tower(100, 400, 84, 270), stone);
        p.Part(Tower(40, 400, 110, 140), stone);
        p.Part(Tower(-10, 410, 56, 200), stone);
        p.Window(100, 190, 1.2f);
        p.Window(-10, 262);
        p.Window(176, 290);
        p.Shine("-18,30* -18,-8 0,-24 18,-8 18,30*", 50, 370);
    }

    /// <summary>A round tower with battlements that stands on its foot at (x, y).</summary>
    static SKPath Tower(float x, float y, float width, float height)
    {
        // For a width of 60 the crown reaches 38 to each side and a merlon is 12 wide. The four
        // start 21.3 apart from -38, so the last ends exactly at 38. They sink 6 into the crown to
        // join it, and rise 14 above the given height.
        float half = width / 2, crown = half + 8, top = y - height, merlon = width * .2f;
        var merlons = Enumerable.Range(0, 4).Select(i => Shape.Box(x - crown + i * (crown * 2 - merlon) / 3, top - 14, merlon, 20));
        return Shape.Join([Shape.Box(x - half, top, width, height), Shape.Box(x - crown, top, crown * 2, 24), .. merlons]);
    }

    static void Wreck(Print p)
    {
        // The links of the chain, in the coordinates of the picture, as the ship is placed
        // afterwards. The square makes them sag: from y = 345 down to 401 at the fifth and up to
        // 393 at the last.
        for (var i = 0; i < 7; i++)
            p.Flat(Shape.Ring(-118 + i * 24, 372 + i * 8 - MathF.Pow(i - 3, 2) * 3, 15, 7), Ink);
        using var _ = p.Place(-176, 470, 1, -20);
        p.Part("-80,90* -66,0 -96,-100* 10,-56 70,-60* 60,90*", new Cut { Angle = 84, Solid = 1, Lift = .1f });
        p.Flat(Shape.Tube("0,0,9 4,-120,8 10,-290,5"), Ink);
        p.Flat(Shape.Tube("-60,-200,5 78,-194,5"), Ink);
        p.Flat("-50,-196* 10,-190 70,-190* 58,-130 30,-100* 22,-140 -6,-76* -14,-130 -40,-116*", Ink);
    }

    /// <summary>A row of breaking waves that lean left.</summary>
    static void Waves(Print p, float y, float length, float height, int seed, float gain)
    {
        var random = new Random(seed);
        var crests = "";
        // Begins up to one wave beyond the left edge, so the row does not start at the same point
        // for every seed. Waves follow at .8 to 1.2 of the length.
        for (var x = -Edge - length * random.NextSingle(); x < Edge; x += length * (.8f + .4f * random.NextSingle()))
        {
            var tall = height * (.7f + .5f * random.NextSingle());
            // Foot, rising front and a sharp tip that lies left of the foot, which makes the wave
            // lean. The space at the end keeps the next point a separate word.
            crests += $"{x},{y} {x + length * .1f},{y - tall * .7f} {x - length * .06f},{y - tall}* ";
            crests += $"{x + length * .24f},{y - tall * 1.05f} {x + length * .5f},{y - tall * .3f} ";
        }
        // The lower corners lie 300 beyond the edges, which keeps the sides of the outline out of
        // view.
        p.Part(Shape.Closed($"{-Edge - 300},760* {crests} {Edge + 300},760*"),
            new Cut { Light = Inks.Undead.Light, Glow = Inks.Undead.Accent, Solid = 1, Lift = .16f, Rim = 1.5f, Bevel = 80, Gain = gain });
    }
}
