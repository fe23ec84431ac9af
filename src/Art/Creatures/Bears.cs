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
        p.Backdrop(Inks.Beast, 330, 176, 174);

        // the hump stands higher than the head
        var hump = Shape.Closed("290,330 360,230 420,130 500,90 570,110 640,200 720,460 700,720* 150,720* 170,600 220,520");
        p.Part(Shape.Fur(hump, 34, 40, -50, 5, at => at.Y < 420 ? 1 : .4f),
            new Cut { Gain = .5f, Solid = 1.2f, Rim = 2, Period = 15, Crease = "500,260 480,420 400,560" });
        p.Part(Shape.Circle(330, 196, 56), new Cut { Lift = .3f, Rim = 1.4f, Halo = 6 });
        p.Flat(Shape.Circle(326, 204, 26), Ink);

        // mouth, lower jaw, teeth
        p.Flat("92,420* 200,430 300,440 330,490* 200,516 112,496*", Mouth);
        var jaw = Shape.Closed("104,486* 130,474 200,500 280,494 330,440* 440,480 420,590 320,620 210,596 134,560 100,520");
        p.Part(Shape.Fur(jaw, 34, 34, 60, 9, at => at.X > 220 && at.Y > 560 ? 1 : 0), new Cut { Solid = 1.1f, Gain = .8f });
        p.Flat("150,494* 148,452 136,424* 172,456 180,500* | 206,504* 214,480* 228,504* | 240,502* 250,480* 264,500*", p.Inks.Light);

        // a short square muzzle under a high round forehead
        var head = Shape.Closed("""
            66,330 84,306 120,300 176,296 190,250 216,206 270,184 330,196 390,240 430,320 440,430 390,520*
            336,480 290,446 220,434 160,438 96,436 70,424 60,380
            """);
        p.Part(Shape.Fur(head, 40, 34, 50, 4, at => at.X > 380 && at.Y > 270 ? 1 : .12f),
            new Cut { Solid = .9f, Rim = 1.6f, Lift = .14f, Period = 14, Crease = "180,300 210,340 190,380" });
        p.Flat("92,432* 92,470 108,512* 126,474 130,434* | 206,434* 216,462* 228,436* | 242,438* 252,464* 264,442*", p.Inks.Light);
        p.Part("48,360 46,314 74,292 118,298 126,334 98,364 68,374", new Cut { Halo = 5, Gain = .5f, Period = 10 });
        p.Eye(EyeKind.Slit, 236, 290, .74f, -4);
    }
}
