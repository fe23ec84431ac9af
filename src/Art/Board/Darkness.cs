using static Movra.Art.Kit.Palette;

namespace Movra.Art.Board;

/// <summary>What waits beyond the firelight.</summary>
static class Darkness
{
    /// <summary>Eyes of the horde between the trees: a beast, something tall, something that squints.</summary>
    [Sprite("Board", 120, 60)] static void Watcher1(Print p) => Watcher(p, "-50,8* -28,-14 -8,4* -26,12", Eyes);
    [Sprite("Board", 120, 60)] static void Watcher2(Print p) => Watcher(p, "-44,0 -28,-15 -14,2 -28,15", Rgb(0xB9E4CF));
    [Sprite("Board", 120, 60)] static void Watcher3(Print p) => Watcher(p, "-54,-12* -28,-4 -6,10* -34,8", VampireEyes);

    static void Watcher(Print p, string left, SKColor colour)
    {
        var eye = Shape.Closed(left).Moved(60, 30);
        foreach (var side in new[] { eye, eye.Stretched(-1, 1, 60, 30) })
        {
            p.Flat(side, Ink, 4);
            p.Flat(side, colour);
        }
        p.Flat("29,22* 34,30 30,40* 26,30 | 91,22* 94,30 90,40* 86,30", Ink);
    }

    /// <summary>A horned idol, older than the wood and lit by the candles at its foot. The bosses gather round it.</summary>
    [Sprite("Board", 440, 560)]
    static void Idol(Print p)
    {
        p.Inks = Inks.Boss;
        p.Fire = new(p.Middle, 700);
        var disc = Shape.Circle(p.Middle, 178, 158);
        p.Flat(disc, Ink, 7);
        p.Flat(disc, p.Inks.Accent);
        p.Lines(disc, (x, y) => MathF.Atan2(y - 178, x - p.Middle) * 60,
            (x, y) => .1f + .5f * SKPoint.Distance(new(x, y), new(p.Middle, 178)) / 158, 13, (_, _, _) => p.Inks.Ground, .4f, .9f);

        var stone = new Cut { Lift = .1f, Solid = .9f, Rim = 1.6f, Period = 13 };
        p.Part(p.Whole("-10,300* 66,316 92,380 84,440 112,470 124,560* -10,560*"), stone with { Bevel = 60, Solid = 1.1f });
        p.BothSides(() => p.Limb("46,176,34 104,172,31 158,140,25 188,84,16 176,14,0", stone with { Lift = .2f, Halo = 6 }));
        p.Part(p.Whole("-10,112* 44,118 84,158 92,214 70,268 62,330 34,366 -10,372*"),
            stone with { Lift = .26f, Solid = .7f, Halo = 6, Crease = "220,120 220,220" });
        p.BothSides(() =>
        {
            p.Flat("12,232* 50,190 84,182* 78,222 46,242", Ink);
            p.Flat("22,229* 50,200 76,194* 70,218 46,232", BossEyes);
            p.Ink("8,222 44,184 88,166", 13);
            p.Flat("6,262* 18,284 4,288", Ink);
        });
        p.Flat(p.Whole("-10,306* 50,298* 42,334 20,352 -10,354*"), Ink);
        p.Flat(Shape.Teeth("174,303 220,308 266,303", 6, 22, .8f, 3, .2f), p.Inks.Light);
        p.BothSides(() => p.Ink("6,410 40,440 6,474 | 62,476 74,520", 12, Blood));
    }

    /// <summary>Nothing grows on it; the moon is behind.</summary>
    [Sprite("Board", 320, 420)]
    static void DeadTree(Print p)
    {
        p.Inks = Inks.Undead;
        p.Fire = new(360, 460);
        p.Cold = new(-.8f, -.6f);
        var bark = new Cut { Rim = 1.5f, Lift = .06f, Solid = 1.1f, Period = 11, Halo = 3 };
        p.Limb("150,250,13 96,196,10 70,130,7 30,96,0", bark);
        p.Limb("84,160,6 92,110,4 74,64,0", bark);
        p.Limb("160,190,12 216,150,9 236,92,6 286,56,0", bark);
        p.Limb("228,116,5 262,116,4 300,130,0", bark);
        p.Limb("150,418,34 140,330,22 156,240,19 160,150,13 140,80,8 156,14,0", bark);
        p.Limb("160,400,14 206,408,10 250,418,0", bark);
        p.Limb("140,404,14 92,408,9 50,418,0", bark);
    }
}
