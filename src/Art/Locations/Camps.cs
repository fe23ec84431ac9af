using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

/// <summary>Where people or goblins have settled, for a while.</summary>
static class Camps
{
    /// <summary>A hill like a cheese, with a light in every hole and the washing out to dry.</summary>
    [Location]
    static void GoblinCaves(Print p)
    {
        p.Land(Moods.Harvest with { Accent = Inks.Goblin.Accent }, 110, 190, 140, 460);
        p.Part("""
            -620,700* -620,520 -480,440 -380,450 -300,350 -236,330 -190,240 -130,170 -50,140 30,160 90,230 130,250
            170,330 250,360 300,430 400,440 500,500 620,500 620,700*
            """, new Cut { Solid = .95f, Period = 16, Gain = .8f, Crease = "-130,170 -150,300 -260,520 | 90,230 60,360 120,600" });

        foreach (var (x, y, size) in new[]
        {
            (-54, 216, 34), (40, 292, 26), (-120, 318, 30), (-20, 390, 44), (122, 396, 30), (-206, 424, 28), (-112, 500, 34), (70, 520, 38),
            (206, 500, 32), (-330, 500, 30), (-460, 540, 26), (320, 540, 28), (450, 560, 24),
        })
            Hole(p, x, y, size);
        Resident(p, -20, 404, 1);
        Resident(p, -54, 226, .7f);
        Ladder(p, -86, 440, -58, 350);
        Ladder(p, 56, 480, 44, 322);
        Washing(p);
    }

    static void Hole(Print p, float x, float y, float radius)
    {
        p.Flat(Shape.Circle(x, y, radius), Ink, 8);
        p.Flat(Shape.Circle(x, y, radius), p.Inks.Glow);
        p.Flat(Shape.Circle(x + radius * .12f, y + radius * .16f, radius * .72f), Lamplight);
    }

    /// <summary>Head and ears of a goblin who looks out.</summary>
    static void Resident(Print p, float x, float y, float size) => p.Flat(Shape.Closed(
        "-40,-18* -18,-12 0,-24 18,-12 40,-18* 20,4 24,40* -24,40* -20,4").Scaled(size).Moved(x, y), Ink);

    static void Ladder(Print p, float footX, float footY, float topX, float topY)
    {
        p.Flat(Shape.Tube($"{footX - 13},{footY},4 {topX - 10},{topY},4"), p.Inks.Glow, 0);
        p.Flat(Shape.Tube($"{footX + 13},{footY},4 {topX + 10},{topY},4"), p.Inks.Glow, 0);
        for (float share = .1f; share < 1; share += .16f)
        {
            float x = footX + (topX - footX) * share, y = footY + (topY - footY) * share;
            p.Flat(Shape.Tube($"{x - 12},{y},3 {x + 12},{y},3"), p.Inks.Glow);
        }
    }

    static void Washing(Print p)
    {
        p.Flat(Shape.Tube("36,170,6 44,70,5"), Ink);
        p.Flat(Shape.Tube("220,360,6 226,200,5"), Ink);
        p.Ink("44,76 120,150 226,206", 6);
        p.Flat("""
            70,104* 100,132* 92,182* 60,160* | 116,146* 160,176* 176,200* 160,208* 154,232* 122,214* 124,186* 106,170*
            | 176,184* 208,200* 204,250* 192,222* 178,240*
            """, Ink);
    }

    /// <summary>A kettle still hangs before the fallen palisade.</summary>
    [Location]
    static void LostOutpost(Print p)
    {
        p.Land(Moods.Violet, 70, 200, 128, 500);
        p.Part(Below($"{-Edge},440* -300,420 0,450 300,424 {Edge},450*"), new Cut { Gain = 0, Rim = 1 });
        p.Flat(Shape.Tube("66,470,9 60,300,8 66,84,6"), Ink);
        p.Flat("64,92* 110,110 150,92 206,112* 170,130 190,150* 150,152 168,186* 110,168 66,190*", Ink);

        var random = new Random(8);
        for (int x = -594; x < 600; x += 38)
        {
            if (x is > -60 and < 90) continue;
            float lean = x is > 60 and < 200 ? 16 : 4 * random.NextSingle() - 2, height = 190 + 40 * random.NextSingle();
            Stake(p, x, 560, height, lean);
        }
        Stake(p, -40, 560, 150, -38);
        Stake(p, 40, 566, 120, 62);

        p.Firelit(Below($"{-Edge},540* -200,520 0,500 200,520 {Edge},540*"), -60, 560, 360);
        Kettle(p);
    }

    static void Stake(Print p, float x, float foot, float height, float lean)
    {
        using var _ = p.Place(x, foot, 1, lean);
        p.Part($"-17,20* -18,{-height + 34}* 0,{-height}* 18,{-height + 34}* 17,20*",
            new Cut { Angle = 10, Solid = 1, Halo = 3, Rim = 1.3f });
    }

    static void Kettle(Print p)
    {
        using var _ = p.Place(-60, 560, 1.1f);
        p.Flame(0, 6, .34f);
        p.Flame(-24, 8, .22f, -10);
        p.Flame(24, 8, .22f, 10);
        p.Flat(Shape.Tube("-110,20,7 0,-210,6 20,-240,0"), Ink, 1);
        p.Flat(Shape.Tube("110,20,7 0,-210,6 -20,-240,0"), Ink, 1);
        p.Flat(Shape.Tube("0,-200,4 0,-130,4"), Ink);
        p.Part("-46,-124* 46,-124* 58,-90 40,-60 0,-52 -40,-60 -58,-90", new Cut { Lift = .1f, Halo = 6 });
    }

    /// <summary>A kiln breathes out towards the moon; the axe rests.</summary>
    [Location]
    static void CharcoalCamp(Print p)
    {
        p.Land(Moods.Rust with { Accent = Amber }, -40, 190, 130, 480);
        Smoke(p, -390, 400, .7f, 3);
        Smoke(p, 440, 400, .7f, 4);
        Smoke(p, 30, 326, 1, 2);
        var ground = Below($"{-Edge},470* 0,460 {Edge},470*");
        p.Flat(ground, Ink, 4);
        p.Firelit(ground, 30, 560, 310);
        Kiln(p, -390, 500, .9f);
        Kiln(p, 440, 500, .9f);
        Kiln(p, 30, 530, 1.6f);
        Logs(p, 206, 604);
        Logs(p, -520, 604);
        ChoppingBlock(p);
    }

    static void Smoke(Print p, float x, float y, float size, int seed)
    {
        var random = new Random(seed);
        var billows = Enumerable.Range(0, (int)(y / size / 36) + 4).Select(i =>
            Shape.Circle(i * i * .9f + 14 * random.NextSingle(), -i * 36, 16 + MathF.Min(i, 12) * 5.5f + 12 * random.NextSingle()));
        using var _ = p.Place(x, y, size);
        p.Part(Shape.Join(billows), new Cut { Light = p.Inks.Glow, Glow = p.Inks.Ground, Solid = 1.1f, Rim = 0, Period = 16 });
    }

    static void Kiln(Print p, float x, float y, float size)
    {
        using var _ = p.Place(x, y, size);
        p.Part("-110,20* -96,-50 -50,-110 0,-126 50,-110 96,-50 110,20*", new Cut { Solid = .95f, Bend = 1 });
        p.Flat("-20,20* -18,-20 0,-36 18,-20 20,20*", Blood, 4);
        p.Flat("-13,20* -12,-10 0,-24 12,-10 13,20*", Amber);
    }

    /// <summary>Three felled trunks, seen from their ends.</summary>
    static void Logs(Print p, float x, float foot)
    {
        foreach (var (atX, atY) in new[] { (x - 42, foot - 40), (x + 42, foot - 40), (x, foot - 112) })
        {
            p.Flat(Shape.Circle(atX, atY, 44), Ink);
            p.Flat(Shape.Circle(atX, atY, 36), p.Inks.Glow);
            p.Flat(Shape.Ring(atX + 2, atY + 2, 22, 13), Ink);
        }
    }

    static void ChoppingBlock(Print p)
    {
        p.Part("-186,680* -174,540* -54,540* -40,680*", new Cut { Angle = 84, Solid = 1, Halo = 6 });
        p.Part(Shape.Oval(-114, 540, 61, 17), new Cut { Lift = .5f });
        p.Blade(BladeKind.Axe, -166, 418, .72f, 125, mirror: true);
    }
}
