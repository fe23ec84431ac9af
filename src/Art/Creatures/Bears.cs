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

    [Creature]
    static void CaveBear(Print p)
    {
        p.Backdrop(Inks.Beast, 370, 186, 176);

        var hump = Shape.Closed("290,420 310,260 350,140 410,60 480,34 550,60 620,140 700,300 700,720* 230,720* 250,580 280,500");
        p.Part(Shape.Fur(hump, 46, 44, -50, 5, at => at.Y < 420 ? 1 : .4f),
            new Cut { Gain = .7f, Solid = 1.1f, Rim = 1.8f, Period = 15, Crease = "500,260 480,420 400,560" });

        p.Place(6, 22, .88f);
        // mouth, lower jaw, teeth
        p.Flat("70,350* 200,360 290,390 340,440* 300,510 130,470*", Mouth);
        p.Part("330,480 290,452 230,450 170,462 150,478 200,500 270,510", new Cut { Fill = Tongue, Halo = 2, Gain = .5f });
        var jaw = Shape.Closed("92,470* 108,448 170,478 230,494 290,486 330,430* 440,470 440,580 350,600 260,584 170,548 112,512");
        p.Part(Shape.Fur(jaw, 36, 34, 60, 9, at => at.X > 240 && at.Y > 540 ? 1 : 0), new Cut { Solid = .8f });
        p.Flat("104,462* 104,424 92,388* 126,424 138,470* | 170,480* 180,452 194,486* | 200,488* 212,456 228,494*", p.Inks.Light);

        p.Part(Shape.Circle(346, 124, 46), new Cut { Lift = .12f, Rim = 1.6f });
        p.Flat(Shape.Circle(338, 132, 22), Ink);
        // a short deep muzzle under a high forehead
        var head = Shape.Closed("""
            42,320 40,262 70,236 130,238 176,232 196,190 226,148 280,122 340,126 398,170 440,250 450,350 420,450 360,490*
            326,440 290,400 220,376 150,370 84,372 54,352
            """);
        p.Part(Shape.Fur(head, 44, 38, 50, 4, at => at.X > 380 && at.Y > 240 ? 1 : 0),
            new Cut { Solid = .85f, Rim = 1.5f, Crease = "90,344 170,342 240,350 | 320,410 330,350 290,300" });
        p.Flat("62,360* 68,398 86,440* 108,400 112,368* | 160,372* 170,404 186,374* | 200,376* 212,412 232,382*", p.Inks.Light);
        p.Part("30,316 28,262 58,234 98,244 104,286 76,316 54,330", new Cut { Halo = 4, Gain = .5f, Period = 10 });

        p.Flat(Shape.Gouges("128,246,180,346,13 166,236,218,340,14 206,236,256,336,12"), Tongue);
        p.Eye(EyeKind.Round, 256, 206, .6f);
        p.Part("200,206* 236,164 290,170 312,206* 276,196 240,204", new Cut { Halo = 3, Lift = .12f, Period = 10 });
    }
}
