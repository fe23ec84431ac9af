using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

static class Coast
{
    /// <summary>A watch house too wide for its needle of rock, and the rope bridge that leads there.</summary>
    [Location]
    static void CliffWatch(Print p)
    {
        const float horizon = 476;
        p.Land(Inks.Land with { Accent = Inks.Beast.Accent }, 40, 330, 104, horizon);
        var sea = Below($"{-Edge},{horizon}* {Edge},{horizon}*");
        p.Flat(sea, Ink, 3);
        p.Level(sea, p.Inks.Ground, (x, y) => .5f);
        p.Level(sea, p.Inks.Accent, (x, y) => .9f - MathF.Abs(x - 40) / (60 + (y - horizon) * .5f));

        var rock = new Cut { Solid = .95f, Period = 15, Bend = .5f };
        p.Part("-190,680* -166,560 -150,470 -134,400* -140,300 -124,226* -60,226* -54,300 -66,390* -40,470 -30,560 10,680*",
            rock with { Crease = "-100,240 -104,400 -110,620" });
        p.Part($"{Edge},680* 210,680* 190,590 150,520* 168,430 140,340* 150,270 {Edge},236*",
            rock with { Crease = "220,290 200,420 250,640 | 400,300 380,440 430,640" });

        p.Part("-420,500* -404,440 -390,380* -360,420 -340,500* | -500,496* -486,450* -460,496*", rock);
        RopeBridge(p);
        WatchHouse(p);
        p.Bird(-210, 330);
        p.Bird(-240, 366, .7f);
        p.Bird(70, 160, .8f);
    }

    static void RopeBridge(Print p)
    {
        p.Ink("-70,226 40,268 170,270", 11);
        p.Ink("-66,186 40,236 170,232", 6);
        for (int i = 0; i < 7; i++)
        {
            float x = -40 + i * 30, y = 200 + i * 7 - i * i * .5f;
            p.Flat(Shape.Tube($"{x},{y},2.5 {x},{y + 42},2.5"), Ink);
        }
    }

    static void WatchHouse(Print p)
    {
        p.Part("-134,222* -126,120* -54,120* -46,222*", new Cut { Angle = 86, Solid = 1 });
        p.Part("-156,226* -156,200* -26,200* -26,226*", new Cut { Lift = .1f });
        p.Part("-166,128* -92,46* -16,128*", new Cut { Solid = 1, Rim = 1.8f });
        p.Shine("-20,20* -20,-18* 20,-18* 20,20*", -90, 160);
    }

    /// <summary>A fortress in the surf, chained to the ship that it sank.</summary>
    [Location]
    static void SeaFortress(Print p)
    {
        p.Land(Moods.Storm, 70, 190, 150, 460);
        Waves(p, 400, 120, 26, 2, .3f);
        using (p.Place(44, 0)) Fortress(p);
        Wreck(p);
        Waves(p, 470, 170, 46, 5, .6f);
        Waves(p, 560, 230, 70, 9, 1);
    }

    static void Fortress(Print p)
    {
        var stone = new Cut { Angle = 8, Solid = 1, Bend = .6f };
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
        float half = width / 2, crown = half + 8, top = y - height, merlon = width * .2f;
        var merlons = Enumerable.Range(0, 4).Select(i => Shape.Box(x - crown + i * (crown * 2 - merlon) / 3, top - 14, merlon, 20));
        return Shape.Join([Shape.Box(x - half, top, width, height), Shape.Box(x - crown, top, crown * 2, 24), .. merlons]);
    }

    static void Wreck(Print p)
    {
        for (int i = 0; i < 7; i++) p.Flat(Shape.Ring(-118 + i * 24, 372 + i * 8 - MathF.Pow(i - 3, 2) * 3, 15, 7), Ink);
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
        for (float x = -Edge - length * random.NextSingle(); x < Edge; x += length * (.8f + .4f * random.NextSingle()))
        {
            float tall = height * (.7f + .5f * random.NextSingle());
            crests += $"{x},{y} {x + length * .1f},{y - tall * .7f} {x - length * .06f},{y - tall}* ";
            crests += $"{x + length * .24f},{y - tall * 1.05f} {x + length * .5f},{y - tall * .3f} ";
        }
        p.Part(Shape.Closed($"{-Edge - 300},760* {crests} {Edge + 300},760*"),
            new Cut { Light = Inks.Undead.Light, Glow = Inks.Undead.Accent, Solid = 1, Lift = .16f, Rim = 1.5f, Bevel = 80, Gain = gain });
    }
}
