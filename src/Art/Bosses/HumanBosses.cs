using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class HumanBosses
{
    static readonly Cut Cloth = new() { Bend = .4f, Solid = 1.1f, Rim = 2, Gain = .8f };
    static readonly Cut Skin = new() { Lift = .26f, Solid = .65f, Rim = 1.6f };

    [Boss]
    static void Warlord(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 214, 180);

        // horns
        var horn = new Cut { Bend = 1, Period = 15, Solid = .9f };
        p.Limb("236,214,36 150,212,34 92,160,26 84,92,16 118,22,0", horn);
        p.Limb("364,214,36 450,212,34 508,160,26 516,92,16 482,22,0", horn with { Lift = .1f, Rim = 2 });

        // fur mantle
        p.Part(Shape.Fur(Shape.Closed("20,700* 30,560 90,470 190,420 300,440 410,420 510,470 570,560 580,700*"), 54, 40, 80, 4),
            new Cut { Gain = .6f, Rim = 1.5f, Solid = 1.1f, Crease = "250,450 240,560 220,680 | 350,450 360,560 380,680" });

        // helmet: skull cap, face plate
        p.Part("300,62 356,78 400,130 412,206 404,250* 300,236* 196,250* 188,206 200,130 244,78", new Cut { Rim = 1.8f, Solid = .8f });
        p.Part("192,230* 250,244 300,222 350,244 408,230* 404,320 384,396 344,452 300,492* 256,452 216,396 196,320",
            new Cut { Bevel = 40, Rim = 1.5f, Lift = .08f, Solid = .8f, Crease = "300,330 300,400 300,490" });

        // eyes and breath slits
        p.Flat("212,268* 254,262 288,300* 252,308 222,298 | 388,268* 346,262 312,300* 348,308 378,298", Ink);
        p.Flat("228,280* 254,276 278,297* 250,300 | 372,280* 346,276 322,297* 350,300", BossEyes);
        p.Ink("240,350 246,390 262,426 | 262,344 266,392 276,440 | 360,350 354,390 338,426 | 338,344 334,392 324,440", 11);

        // brow band, nose guard, rivets, crest
        p.Part("180,210* 240,226 300,190* 360,226 420,210* 424,246 362,264 300,236 238,264 176,246*",
            new Cut { Halo = 5, Lift = .15f, Rim = 1.5f });
        p.Part("286,196* 300,180* 314,196* 322,300 312,362* 300,376* 288,362* 278,300", new Cut { Halo = 5, Lift = .15f, Rim = 1.4f });
        foreach (var (x, y) in new[] { (204, 231), (246, 242), (354, 242), (396, 231) }) p.Flat(Shape.Circle(x, y, 6), Ink);
        p.Part("288,190* 282,110 292,40 300,18* 308,40 318,110 312,190*", new Cut { Rim = 1.4f });

        // shoulder plates with spikes
        var plate = new Cut { Rim = 1.8f, Lift = .12f, Solid = .9f };
        p.Part("36,520* -2,420 6,392* 86,462*", plate);
        p.Part("92,470* 92,384 104,356* 150,452*", plate);
        p.Part("564,520* 602,420 594,392* 514,462*", plate);
        p.Part("508,470* 508,384 496,356* 450,452*", plate);
        p.Part("10,660* 18,540 76,462 164,444 218,486 226,560 206,660*",
            new Cut { Rim = 1.6f, Gain = .95f, Solid = 1, Bend = .5f, Crease = "20,560 100,520 224,540" });
        p.Part("590,660* 582,540 524,462 436,444 382,486 374,560 394,660*",
            new Cut { Rim = 2.2f, Gain = .9f, Lift = .04f, Solid = 1, Bend = .5f, Crease = "580,560 500,520 376,540" });
    }

    [Boss]
    static void Necromancer(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 190, 178);
        p.Part(p.Whole("-10,400* 90,430 190,500 250,600 270,700* -10,700*"),
            Cloth with { Crease = "230,480 210,560 190,690 | 370,480 390,560 410,690" });

        // feathered hood
        var hood = p.Whole("-10,60* 50,66 104,120 130,220 134,320 120,420 60,480 -10,490*");
        p.Part(Shape.Fur(hood, 44, 40, 75, 5, at => at.Y > 140 ? 1 : .2f), Cloth with { Gain = 1 });

        // hollow face, beard
        p.Part(p.Whole("-10,180* 70,190 88,250 74,330 46,390 -10,410*"),
            Skin with { Crease = "226,300 250,340 256,380 | 374,300 350,340 344,380", CreaseWidth = 8 });
        p.Part(Shape.Fur(p.Whole("-10,360* 40,356 56,400 40,460 20,520 -10,560*"), 22, 22, 88, 4),
            new Cut { Angle = 88, Bend = .25f, Lift = .24f, Solid = 1 });
        p.Ink("276,376 300,370 324,376", 10);
        p.Eye(EyeKind.Glow, 254, 290, .8f, mirror: true);
        p.Eye(EyeKind.Glow, 346, 290, .8f);
        p.Part("288,286* 312,286* 324,336 300,350 276,336", Skin with { Halo = 4 });

        // the raven's head above his brow
        p.Part(p.Whole("-10,50* 50,56 92,100 104,150 84,206* 40,190 -10,196*"), Cloth with { Gain = 1, Lift = .06f });
        p.Part(p.Whole("-10,120* 36,130 42,170 22,214 0,256* -10,240*"), new Cut { Lift = .5f, Halo = 6, Rim = 1.6f });
        p.BothSides(() => p.Eye(EyeKind.Round, 66, 130, .46f, colour: BossEyes));

        p.BothSides(() => Puppeteer(p));
    }

    /// <summary>A raised hand with drooping fingers, and the dead that hang on them.</summary>
    static void Puppeteer(Print p)
    {
        foreach (var (x, y, toX, toY) in new[] { (150, 230, 158, 320), (184, 244, 190, 300), (216, 236, 224, 320) })
            p.Ink($"{x},{y} {(x + toX) / 2},{(y + toY) / 2} {toX},{toY}", 5, p.Inks.Glow);
        p.Part("230,700* 236,420 240,260 252,150* 330,150* 330,700*", Cloth);
        var finger = Skin with { Halo = 5, Period = 11, Lift = .2f };
        p.Limb("238,130,17 196,140,14 160,180,12 150,232,8", finger);
        p.Limb("246,140,17 210,160,14 190,200,12 184,246,8", finger);
        p.Limb("258,150,17 232,170,14 220,200,12 216,240,8", finger);
        p.Part("226,110 260,90 300,110 300,170 250,176 224,150", finger with { Bevel = 22 });
        Skeleton(p, 190, 320);
    }

    static void Skeleton(Print p, float x, float y)
    {
        using var _ = p.Place(x, y);
        var skull = Shape.Closed("0,-34 28,-26 34,2 20,20 16,40 -16,40 -20,20 -34,2 -28,-26");
        var bones = Shape.Join(Shape.Tube("0,40,6 0,122,6"),
            Shape.Tube("0,56,5 -34,50,6 -48,86,6 -40,126,6"), Shape.Tube("0,56,5 34,50,6 48,86,6 56,60,6"),
            Shape.Tube("-20,82,4 0,76,6 20,82,4"), Shape.Tube("-18,102,4 0,96,6 18,102,4"));
        foreach (var part in new[] { bones, skull })
        {
            p.Flat(part, Ink, 6);
            p.Flat(part, p.Inks.Light);
        }
        p.Flat("-24,0 -12,-9 -4,4 -14,14 | 24,0 12,-9 4,4 14,14", Ink);
    }
}
