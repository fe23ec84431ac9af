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

    /// <summary>A horned idol, older than the wood. The bosses gather round it.</summary>
    [Sprite("Board", 300, 420)]
    static void Idol(Print p)
    {
        p.Inks = Inks.Boss;
        p.Fire = new(-160, 520);
        var stone = new Cut { Lift = .08f, Solid = .9f, Rim = 1.8f, Period = 13 };
        p.Limb("104,150,26 52,120,22 26,64,15 44,10,0", stone);
        p.Limb("196,150,26 248,120,22 274,64,15 256,10,0", stone);
        p.Part("84,412* 92,300 72,200 96,130 150,108 204,130 228,200 208,300 218,412*",
            stone with { Bevel = 60, Crease = "92,290 150,312 210,290" });
        p.Part("84,190 108,150 150,138 192,150 216,190 194,250 176,292 150,300 124,292 106,250", stone with { Lift = .22f, Solid = .75f });
        p.Flat("100,192* 136,210 130,228 108,222 | 200,192* 164,210 170,228 192,222", Ink, 5);
        p.Flat("104,196* 134,212 128,224 110,218 | 196,196* 166,212 172,224 190,218", BossEyes);
        p.Flat("112,256* 150,246 188,256* 178,284 150,290 122,284", Ink);
        p.Flat(Shape.Teeth("114,258 150,248 186,258", 7, 17, .8f, 3, .2f), p.Inks.Light);
        p.Ink("118,340 150,372 182,340 | 150,334 150,396", 11, Blood);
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
