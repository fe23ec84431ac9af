using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Woodland
{
    static readonly Cut Thorn = new() { Rim = 1.8f, Gain = .85f, Solid = .9f, Halo = 5 };

    [Creature]
    static void ThornBoar(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 190, 180);

        // a mane of thorns, the far ones first
        foreach (var (turn, length) in new[] { (74, .8f), (50, .95f), (25, 1.05f), (-74, .8f), (-50, .95f), (-25, 1.05f), (0, 1.12f) })
        {
            using var _ = p.Place(300, 290, length, turn);
            p.Part("-34,0* -30,-90 -62,-150* -20,-140 -8,-190 14,-256* 20,-180 54,-186* 30,-130 34,0*", Thorn);
        }

        var shoulders = Shape.Closed("40,700* 60,500 120,360 210,270 390,270 480,360 540,500 560,700*");
        p.Part(Shape.Fur(shoulders, 50, 36, -90, 4, at => at.Y < 480 ? 1 : .3f), new Cut { Gain = .5f, Rim = 1.8f, Solid = 1.1f });

        p.BoarHead(300, 300);
    }

    [Creature]
    static void OldTreant(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 190, 180);
        using (p.Place(600, 10, 1, 0, mirror: true)) Branches(p, new Cut { Rim = 2, Solid = .9f, Gain = .6f });
        Branches(p, new Cut { Rim = 1.2f, Solid = .9f });

        var bark = new Cut { Angle = 84, Bend = .7f, Period = 15, Solid = 1, Lift = .12f, Rim = 1.8f, Halo = 5 };
        // the trunk is split from its top down to the brow
        p.Part("""
            40,700* 100,590 124,470 116,370 136,270 186,206* 240,236 276,290 300,344* 330,290 366,240 420,196*
            464,270 484,370 476,470 500,590 560,700*
            """, bark with { Crease = "176,470 160,560 120,690 | 430,470 440,560 470,690", CreaseWidth = 8 });
        OldFace(p);
    }

    /// <summary>The left one of two branches raised like antlers.</summary>
    static void Branches(Print p, Cut cut)
    {
        foreach (var branch in new[]
        {
            "176,240,20 110,232,14 64,200,10 20,214,0", "112,130,16 62,134,11 12,88,0", "150,176,20 196,116,14 184,60,10 214,10,0",
            "84,66,11 124,40,8 130,2,0", "236,330,60 184,250,38 150,180,27 98,118,20 86,60,13 52,6,0",
        }) p.Limb(branch, cut);
    }

    static void OldFace(Print p)
    {
        var wood = new Cut { Lift = .26f, Solid = .85f, Rim = 1.5f, Halo = 5 };
        p.Flat("170,350* 200,326 256,340 284,372* 256,404 210,404 180,386", Ink);
        p.Flat("430,350* 400,326 344,340 316,372* 344,404 390,404 420,386", Ink);
        p.Eye(EyeKind.Glow, 230, 370, .84f, 4, mirror: true, colour: Eyes);
        p.Eye(EyeKind.Glow, 370, 370, .84f, -4, colour: Eyes);

        // a beard of moss hides the mouth
        var beard = Shape.Closed("300,430* 350,424 420,450 436,520 400,610 350,700 250,700 200,610 164,520 180,450 250,424");
        p.Part(Shape.Fur(beard, 50, 40, 90, 6, at => at.Y > 470 ? 1 : .2f),
            new Cut { Angle = 86, Bend = .4f, Lift = .2f, Solid = 1.1f, Period = 15, Rim = 1.6f, Halo = 6,
                Crease = "300,470 296,560 300,690" });
        p.Flat("232,476* 270,462 300,474 330,462 368,476* 330,500 300,506 270,500", Ink);

        p.Part("140,340* 168,292 236,300 292,372* 240,348 190,340", wood);
        p.Part("460,340* 432,292 364,300 308,372* 360,348 410,340", wood with { Lift = .12f });
        p.Part("284,352* 318,352* 322,400 344,440 326,464 296,470 262,462 250,436 274,400", wood);
    }

    [Creature]
    static void HollowStag(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 170, 178);
        Antler(p, mirror: true);
        Antler(p, mirror: false);

        // an empty chest, lit from within
        var ruff = Shape.Closed("40,720* 90,560 170,440 250,380 350,380 430,440 510,560 560,720*");
        p.Part(Shape.Fur(ruff, 50, 40, -80, 5, at => at.Y < 620 ? 1 : 0), new Cut { Gain = .5f, Rim = 1.8f, Solid = 1.1f });
        p.Flat("300,470 390,500 420,570 420,700 180,700 180,570 210,500", Blood, 3);
        p.Flat("300,490 366,520 390,580 390,700 210,700 210,580 234,520", Amber);
        p.Flat("300,516 340,544 352,590 340,700 260,700 248,590 260,544", Light);
        Ribs(p);

        // ears that have begun to rot, the skull between them
        p.Part("240,190* 190,210 140,250 84,252* 110,214 84,196* 130,170 190,150 236,150*", new Cut { Lift = .14f });
        p.Part("360,190* 410,210 460,250 516,252* 490,214 516,196* 470,170 410,150 364,150*", new Cut { Rim = 2 });
        p.Part("""
            300,106 346,112 384,150 404,206 400,250 370,284 352,330 348,390 356,440 336,480 312,490* 300,462* 288,490* 264,480
            244,440 252,390 248,330 230,284 200,250 196,206 216,150 254,112
            """, new Cut { Lift = .34f, Solid = .7f, Rim = 1.6f, Halo = 6, Crease = "300,130 302,200 300,280" });
        p.Flat("206,214* 236,190 276,216* 276,250 250,272 218,254 | 394,214* 364,190 324,216* 324,250 350,272 382,254", Ink);
        p.Flat(Shape.Circle(246, 234, 15).With(Shape.Circle(354, 234, 15)), Eyes);
        p.Flat("296,360* 290,440* 268,430 266,396 | 304,360* 310,440* 332,430 334,396", Ink);
    }

    static void Ribs(Print p)
    {
        var bone = new Cut { Lift = .16f, Halo = 6, Period = 11 };
        foreach (int side in new[] { -1, 1 })
            foreach (int y in new[] { 500, 556, 612 })
                p.Limb($"{300 + side * 8},{y + 10},13 {300 + side * 60},{y - 10},15 {300 + side * 116},{y + 16},14 {300 + side * 130},{y + 56},6", bone);
        p.Limb("300,470,15 300,700,15", bone);
    }

    /// <summary>It spreads wider than the moon before it rises.</summary>
    static void Antler(Print p, bool mirror)
    {
        using var _ = p.Place(300, 16, .9f, 0, mirror);
        var horn = new Cut { Rim = mirror ? 1.4f : 2.2f, Lift = mirror ? .16f : .06f, Halo = 5, Bend = 1 };
        p.Limb("110,128,15 120,80,12 104,20,0", horn);
        p.Limb("180,114,16 196,60,12 176,-4,0", horn);
        p.Limb("240,70,13 276,50,9 296,16,0", horn);
        p.Limb("30,140,24 80,136,22 150,130,21 220,100,18 250,50,14 240,-10,10 220,-50,0", horn);
    }

    [Creature]
    static void GallowsCrows(Print p)
    {
        p.Backdrop(Inks.Beast, 210, 190, 184);

        var timber = new Cut { Bevel = 24, Solid = 1, Rim = 1.8f };
        p.Part("20,720* 24,440* 84,440* 88,720*", timber with { Angle = 88, Lift = .1f });
        p.Part("80,560* 190,470* 230,480* 90,620*", timber);
        using (p.Place(36, 440, .42f, 0, mirror: true)) Crow(p, ring: false);
        using (p.Place(146, 436, .5f, 0, mirror: true)) Crow(p, ring: false);
        p.Part("-20,428* 620,412* 620,476* -20,490*", timber with { Angle = 2, Lift = .14f, Halo = 6 });
        using (p.Place(400, 430, 1.16f)) Crow(p, ring: true);
        Noose(p, 280);
    }

    static void Noose(Print p, float x)
    {
        var rope = new Cut { Lift = .3f, Period = 11, Halo = 5 };
        p.Limb($"{x},410,12 {x},520,12", rope);
        p.Limb($"{x},520,11 {x - 40},570,12 {x - 36},630,12 {x},650,12", rope);
        p.Limb($"{x},520,11 {x + 40},570,12 {x + 36},630,12 {x},650,12", rope);
        p.Limb($"{x},484,17 {x},534,17", rope);
    }

    /// <summary>A crow that looks left, about 330 high, its feet at (0, 0).</summary>
    /// <param name="ring">It has found one, and calls.</param>
    static void Crow(Print p, bool ring)
    {
        var feather = new Cut { Gain = .8f, Solid = .9f, Rim = 2, Halo = 5 };
        var beak = new Cut { Lift = .2f, Solid = .7f, Halo = 5, Rim = 1.6f };

        p.Part("60,-60* 130,20 170,120 176,190* 120,140 60,40 20,-20*", feather with { Gain = .5f });
        var body = Shape.Closed("-30,-310 30,-280 80,-200 120,-90 110,0 50,24 -30,10 -84,-50 -100,-130 -90,-220");
        p.Part(Shape.Fur(body, 30, 26, 110, 4, at => at.X < -40 && at.Y > -230 ? 1 : 0), feather);

        // folded wing, long feathers below
        p.Part("30,-110* 100,-40 150,60 190,160* 110,90 50,10", feather);
        p.Part("-10,-210* 60,-210 120,-130 146,-30 160,90* 90,40 20,-30 -24,-110", feather with { Crease = "10,-160 70,-90 130,30 | 50,-190 110,-110 150,40" });

        using (p.Place(-40, -262, 1, ring ? 6 : 0))
        {
            p.Part(ring ? "-30,20* -90,40 -150,76* -90,74 -16,56*" : "-30,14* -90,20 -150,22* -90,36 -16,44*", beak);
            if (ring)
            {
                p.Flat(Shape.Ring(-128, 104, 40, 16), Ink);
                p.Flat(Shape.Ring(-128, 104, 34, 22), Amber);
            }
            p.Part("-40,-36* -110,-32 -170,-2 -192,36* -140,16 -36,18*", beak with { Crease = "-50,-4 -110,-6" });
            var head = Shape.Closed("-50,-40 -10,-66 44,-52 74,0 60,56 10,76 -36,50 -56,10");
            p.Part(Shape.Fur(head, 22, 20, 60, 6, at => at.Y > 30 ? 1 : 0), feather);
            p.Flat(Shape.Circle(-14, -10, 20), Ink);
            p.Flat(Shape.Circle(-14, -10, 13), Eyes);
            p.Flat(Shape.Circle(-18, -9, 5), Ink);
        }
    }
}
