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
        foreach (var (x, y) in new[] { (204, 231), (246, 242), (354, 242), (396, 231) })
            p.Flat(Shape.Circle(x, y, 6), Ink);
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
        p.Part(p.Whole("-10,380* 90,410 180,480 230,590 240,720* -10,720*"),
            Cloth with { Crease = "230,480 210,560 190,690 | 370,480 390,560 410,690" });

        // a hood that nobody looks into
        var hood = p.Whole("-10,10* 30,40 100,100 142,200 150,320 130,440 70,500 -10,510*");
        p.Part(Shape.Fur(hood, 40, 36, 80, 5, at => at.Y > 260 ? 1 : .1f), Cloth with { Gain = .9f, Crease = "290,60 220,180 190,330 | 310,60 380,180 410,330" });
        p.Flat(p.Whole("-10,120* 60,170 98,260 92,360 60,420 -10,440*"), Ink);

        // the fire reaches no higher than his mouth
        p.Part(p.Whole("-10,300* 40,310 84,290* 78,350 54,400 -10,420*"), Skin with { Lift = .4f, Halo = 0, Rim = 0 });
        p.BothSides(() => p.Flat("18,262* 38,236 84,214* 80,246 52,266 30,270", BossEyes));
        p.Part("286,276* 314,276* 322,318 330,344 300,358 270,344 278,318", Skin with { Halo = 4, Lift = .4f, Rim = 0 });
        var beard = p.Whole("-10,386* 50,372 84,330* 84,410 56,500 20,590 -10,630*");
        p.Part(Shape.Fur(beard, 24, 24, 88, 4, at => at.Y > 430 ? 1 : 0),
            new Cut { Angle = 88, Bend = .3f, Lift = .3f, Solid = 1, Halo = 6 });
        p.Flat("262,398* 300,386 338,398* 300,414", Ink);

        p.BothSides(() => Puppeteer(p));
    }

    /// <summary>A hand held high, and one of the dead who dances on its strings.</summary>
    static void Puppeteer(Print p)
    {
        p.Ink("196,130 160,220 152,330 | 214,140 204,200 204,260 | 234,140 250,220 256,330", 5, p.Inks.Glow);
        Marionette(p, 204, 290);
        p.Part("250,720* 262,420 284,230 290,110* 350,110* 350,720*", Cloth with { Halo = 6 });
        var finger = Skin with { Halo = 5, Period = 11, Lift = .24f };
        p.Limb("""
            280,60,19 236,54,16 204,86,14 194,136,7 | 280,80,19 246,82,16 222,106,14 212,148,7 |
            284,100,19 262,104,16 244,122,13 236,152,7
            """, finger);
        p.Part("256,56 290,30 330,50 330,130 290,136 262,110", finger with { Bevel = 22 });
    }

    /// <summary>A little skeleton, lifted by its wrists and its head at (x, y).</summary>
    static void Marionette(Print p, float x, float y)
    {
        using var _ = p.Place(x, y, 1, 7);
        var skull = Shape.Closed("0,-38 30,-30 38,0 26,22 20,46 0,50 -20,46 -26,22 -38,0 -30,-30");
        var bones = Shape.Tube("""
            0,50,7 2,100,7 -2,170,7 | 0,66,7 -34,68,7 -58,106,6 -52,44,6 -58,26,8 | 0,66,7 34,68,7 60,108,6 54,46,6 60,28,8 |
            -30,106,3 -22,88,6 0,84,7 22,88,6 30,106,3 | -28,130,3 -20,112,6 0,108,7 20,112,6 28,130,3 |
            -24,170,9 0,162,10 24,170,9 | -20,172,7 -30,220,7 -16,260,6 | 20,172,7 34,216,7 24,262,6
            """);
        foreach (var part in new[] { bones, skull })
        {
            p.Inked(part, p.Inks.Light, 6);
        }
        p.Flat("-28,2 -14,-10 -5,4 -16,16 | 28,2 14,-10 5,4 16,16 | 0,12* 6,24 -6,24", Ink);
        p.Ink("-16,34 0,38 16,34", 5);
    }
}
