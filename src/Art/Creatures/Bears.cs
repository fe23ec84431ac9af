using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Bears
{
    static readonly Cut Claw = new() { Lift = .5f, Solid = .5f, Period = 10, Rim = 0, Halo = 5 };

    [Creature]
    static void BrownBear(Print p)
    {
        p.Backdrop(Inks.Beast, 356, 190, 180);

        var body = Shape.Closed("90,700* 130,540 200,400 270,330 450,330 520,400 600,500 640,700*");
        p.Part(Shape.Fur(body, 34, 38, 80, 3), new Cut { Gain = .5f, Rim = 1.6f, Solid = 1.1f, Crease = "440,440 460,560 440,690" });
        RoaringHead(p);
        RaisedPaw(p);
    }

    static void RoaringHead(Print p)
    {
        p.Part(Shape.Circle(252, 104, 50), new Cut { Lift = .14f });
        p.Flat(Shape.Circle(260, 114, 24), Ink);
        p.Part(Shape.Circle(466, 104, 50), new Cut { Rim = 2 });
        p.Flat(Shape.Circle(458, 114, 24), Ink);

        var head = Shape.Closed("""
            358,78 436,92 486,150 512,240 520,320 480,400 420,450 358,470
            296,450 236,400 198,320 206,240 232,150 282,92
            """);
        p.Part(Shape.Fur(head, 34, 36, 90, 5, at => at.Y > 230 && at.Y < 430 ? 1 : 0),
            new Cut { Solid = .85f, Rim = 1.6f, Crease = "232,300 272,330 284,400 | 358,90 358,150 358,210" });

        // open mouth between the lips
        p.Flat("284,316* 358,296 432,316* 438,370 410,432 358,448 306,432 278,370", Mouth);
        p.Flat("306,410 330,380 358,374 386,380 410,410 386,440 330,440", Tongue);
        p.Flat("290,318* 294,344 310,382* 326,346 326,314* | 390,314* 390,346 406,382* 422,344 426,318*", p.Inks.Light);
        p.Flat("298,424* 300,390 308,372* 324,400 326,434* | 390,434* 392,400 408,372* 416,390 418,424*", p.Inks.Light);
        p.Part("274,360* 300,420 358,438 416,420 442,360* 444,426 408,472 358,484 308,472 272,426", new Cut { Halo = 3, Lift = .1f });

        // a pale muzzle carries the great nose
        p.Part("358,186 408,200 436,256 448,320* 402,334 358,308 314,334 268,320* 280,256 308,200",
            new Cut { Lift = .34f, Solid = .7f, Rim = 1.4f, Crease = "316,270 300,296 304,326 | 400,270 416,296 412,326" });
        p.Flat("306,216 358,200 410,216 404,250 372,276 358,282 344,276 312,250", Ink);
        p.Ink("322,220 346,213 372,216", 11, p.Inks.Light);
        p.Ink("358,272 358,292 358,312", 10);

        Eye(p, 288, 190, mirror: false);
        Eye(p, 428, 190, mirror: true);
    }

    static void Eye(Print p, float x, float y, bool mirror)
    {
        using var _ = p.Place(x, y, 1, 0, mirror);
        p.Eye(EyeKind.Round, 0, 0, .62f);
        p.Part("-46,-24* -20,-46 24,-32 46,14* 18,-3 -14,-10", new Cut { Halo = 3, Lift = mirror ? 0 : .12f, Period = 10 });
    }

    static void RaisedPaw(Print p)
    {
        p.Place(14, 44, .94f);
        var arm = Shape.Tube("170,660,96 110,540,84 96,420,72 116,290,64");
        p.Part(Shape.Fur(arm, 30, 34, 100, 6, at => at.X < 120 ? 1 : .3f), new Cut { Gain = .8f, Solid = 1, Rim = 1.4f, Halo = 6 });
        foreach (var (x, y, turn) in new[] { (44, 206, -24), (78, 174, -12), (116, 162, 0), (154, 174, 12), (188, 208, 24) })
        {
            using var _ = p.Place(x, y, 1, turn);
            p.Part("-17,14* -22,-40 6,-124* 18,-44 17,14*", Claw);
        }
        foreach (var (x, y) in new[] { (188, 214), (44, 214), (154, 184), (78, 184), (116, 174) })
            p.Part(Shape.Circle(x, y, 27), new Cut { Halo = 4, Gain = .8f, Period = 10, Rim = 1.3f });
        p.Part("116,200 172,214 194,256 178,310 116,332 54,310 38,256 60,214", new Cut { Gain = .9f, Solid = .8f, Rim = 1.4f });
        p.Flat("116,236 150,250 160,280 138,304 116,296 94,304 72,280 82,250", Ink);
    }

    /// <summary>It has come home and finds somebody there: we look out of its cave.</summary>
    [Creature]
    static void CaveBear(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 190, 200);

        var body = Shape.Closed("10,720* 40,520 80,390 140,310 240,280 360,280 460,310 520,390 560,520 590,720*");
        p.Part(Shape.Fur(body, 30, 32, -80, 5, at => at.Y < 500 ? 1 : 0),
            new Cut { Gain = .6f, Solid = 1.1f, Rim = 2, Period = 15, Crease = "200,470 170,580 160,700 | 400,470 430,580 440,700" });
        using (p.Place(0, -36))
            HeavyHead(p);
        Cave(p);
    }

    static void HeavyHead(Print p)
    {
        foreach (var x in new[] { 184, 416 })
        {
            p.Part(Shape.Circle(x, 232, 48), new Cut { Lift = x < 300 ? .24f : 0, Rim = 2, Halo = 6 });
            p.Flat(Shape.Circle(x < 300 ? x + 8 : x - 8, 242, 22), Ink);
        }
        var head = Shape.Closed("300,206 360,214 410,250 436,320 424,396 390,450 350,510 300,530 250,510 210,450 176,396 164,320 190,250 240,214");
        p.Part(Shape.Fur(head, 30, 34, 90, 5, at => at.Y > 300 && at.Y < 460 ? 1 : 0),
            new Cut { Solid = .85f, Rim = 1.6f, Lift = .06f, Halo = 7, Crease = "300,210 300,270 300,320 | 190,330 226,370 232,440" });
        p.Part("300,334 342,344 376,400 380,462 350,510 300,526 250,510 220,462 224,400 258,344",
            new Cut { Lift = .34f, Solid = .7f, Rim = 1.4f, Halo = 5 });
        p.Flat("244,372 300,356 356,372 348,412 318,436 300,440 282,436 252,412", Ink);
        p.Ink("264,378 288,369 312,372", 11, p.Inks.Light);
        p.Ink("300,434 300,456 300,474 | 232,478 264,492 300,470 336,492 368,478", 11);
        Eye(p, 236, 316, mirror: false);
        Eye(p, 364, 316, mirror: true);
    }

    static void Cave(Print p)
    {
        var mouth = Shape.Closed("20,720* 44,560 30,420 60,300 44,180 90,90 160,40 300,20 440,36 520,100 556,200 544,320 574,440 560,580 584,720*");
        var stalactites = Shape.Closed("""
            50,200* 84,50* 130,60* 112,150 104,232* 86,160 | 130,60* 196,20* 176,90 168,146* 154,90 | 220,0* 276,0* 256,60 246,112* 236,60 |
            330,0* 392,0* 370,50 362,96* 350,50 | 410,10* 470,40* 450,120 442,180* 428,110 | 480,50* 560,130* 530,190 520,250* 504,150
            """);
        p.Part(Shape.Box(-40, -40, 680, 800).Without(mouth).With(stalactites),
            new Cut { Angle = 80, Bevel = 30, Solid = 1, Lift = .14f, Rim = 0, Halo = 0 });
    }
}
