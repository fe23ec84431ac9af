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
        p.Backdrop(Inks.Beast, 300, 170, 176);
        p.Place(18, 0, .94f);
        Antler(p, mirror: true);
        Antler(p, mirror: false);

        // a chest of empty ribs, lit from within
        p.Part("80,700* 120,530 200,410 400,410 480,530 520,700*", new Cut { Gain = .5f, Rim = 1.8f, Solid = 1.1f });
        p.Flat("300,440 390,470 430,560 430,700 170,700 170,560 210,470", Ink);
        p.Flat("300,456 376,490 400,560 380,640 300,670 220,640 200,560 224,490", Blood);
        p.Flat("300,476 354,504 370,560 354,620 300,644 246,620 230,560 246,504", Amber);
        p.Flat("300,510 330,530 336,566 322,600 300,612 278,600 264,566 270,530", Light);
        Ribs(p);

        // ears, long skull-like face
        p.Part("250,220* 190,230 130,200 96,150* 170,150 230,170 262,196*", new Cut { Lift = .12f });
        p.Part("350,220* 410,230 470,200 504,150* 430,150 370,170 338,196*", new Cut { Rim = 2 });
        p.Part("300,140 350,150 384,200 376,270 350,340 346,410 330,450 300,460 270,450 254,410 250,340 224,270 216,200 250,150",
            new Cut { Lift = .14f, Solid = .75f, Rim = 1.6f, Crease = "252,290 276,350 274,400 | 348,290 324,350 326,400" });
        p.Flat("258,400 300,390 342,400 330,436 300,450 270,436", Ink);
        p.Eye(EyeKind.Glow, 248, 244, .7f, 16, mirror: true, colour: Eyes);
        p.Eye(EyeKind.Glow, 352, 244, .7f, -16, colour: Eyes);
    }

    static void Ribs(Print p)
    {
        var bone = new Cut { Lift = .12f, Halo = 4, Period = 11 };
        foreach (int side in new[] { -1, 1 })
            foreach (int y in new[] { 486, 540, 594, 648 })
                p.Limb($"""
                    {300 + side * 150},{y + 30},7 {300 + side * 122},{y - 16},13
                    {300 + side * 60},{y - 10},12 {300 + side * 6},{y + 16},10
                    """, bone);
        p.Limb("300,450,15 300,560,13 300,690,12", bone);
    }

    static void Antler(Print p, bool mirror)
    {
        using var _ = p.Place(300, 0, 1, 0, mirror);
        var horn = new Cut { Lift = mirror ? .14f : .04f, Rim = mirror ? 1.2f : 2, Bend = 1, Solid = .8f };
        foreach (var tine in new[]
        {
            "80,160,14 70,110,12 84,60,0", "150,170,15 150,100,12 130,40,0", "214,130,14 200,70,10 176,16,0",
            "226,150,13 262,150,9 280,110,0",
            "30,170,20 90,176,20 170,174,18 226,134,15 246,70,11 230,6,0",
        }) p.Limb(tine, horn);
    }

    [Creature]
    static void GallowsCrows(Print p)
    {
        p.Backdrop(Inks.Beast, 360, 196, 180);

        var timber = new Cut { Bevel = 24, Solid = 1, Rim = 1.8f };
        p.Part("500,720* 504,360* 580,360* 584,720*", timber with { Angle = 88 });
        p.Part("510,560* 390,440* 420,420* 520,500*", timber);
        p.Part("20,404* 620,392* 620,450* 26,464*", timber with { Angle = 2, Lift = .1f, Halo = 6 });
        Noose(p, 286);

        FlyingCrow(p, 446, 118, .72f, -66);
        using (p.Place(462, 406, 1, 0, mirror: true)) Crow(p, 0, 0, .6f);
        Crow(p, 226, 410, 1, ring: true);
    }

    static void Noose(Print p, float x)
    {
        var rope = new Cut { Lift = .3f, Period = 11, Halo = 4 };
        p.Limb($"{x},400,11 {x},500,11", rope);
        p.Limb($"{x},508,10 {x - 34},560,11 {x - 28},612,11 {x + 4},630,11", rope);
        p.Limb($"{x},508,10 {x + 34},560,11 {x + 28},612,11 {x - 4},630,11", rope with { Halo = 0 });
        p.Limb($"{x},464,16 {x},524,16", rope);
    }

    /// <summary>A crow that looks left, its feet at (x, y).</summary>
    static void Crow(Print p, float x, float y, float scale, bool ring = false)
    {
        using var _ = p.Place(x, y, scale);
        var feather = new Cut { Gain = ring ? .74f : .5f, Solid = 1, Rim = 1.8f };

        var body = Shape.Closed("-20,-210* -70,-150 -84,-80 -60,-10 -10,16 40,14 120,90* 130,0 104,-90 60,-170 20,-214*");
        p.Part(Shape.Fur(body, 34, 24, 110, 4, at => at.X < -30 ? 1 : 0), feather);
        p.Part("10,-170* 70,-120 112,-30 136,100* 70,50 10,0 -16,-80", feather with { Crease = "30,-110 60,-40 110,60" });

        var beak = new Cut { Lift = .22f, Solid = .7f, Halo = 4 };
        p.Part("-60,-196* -120,-180 -164,-150* -110,-150 -50,-164*", beak);
        if (ring)
        {
            p.Flat(Shape.Ring(-146, -132, 34, 14), Ink);
            p.Flat(Shape.Ring(-146, -132, 29, 19), Amber);
        }
        p.Part("-56,-246* -130,-240 -190,-204 -206,-172* -160,-190 -60,-190*", beak);

        var head = Shape.Closed("-40,-262 10,-252 44,-210 40,-160 0,-130 -50,-150 -80,-190 -82,-236");
        p.Part(Shape.Fur(head, 26, 20, 60, 6, at => at.X > 20 || at.Y > -160 ? 1 : 0), feather);
        p.Eye(EyeKind.Glow, -36, -212, .5f, 14, colour: Eyes);
    }

    /// <summary>A crow in the air, about 280 wide, seen from below.</summary>
    static void FlyingCrow(Print p, float x, float y, float scale, float turn)
    {
        using var _ = p.Place(x, y, scale, turn);
        p.Part("""
            0,-96* 12,-70 22,-44 60,-66 104,-64 150,-30* 116,-30* 146,0* 108,-6* 126,26* 90,14* 92,40* 50,22 24,34 44,100* 16,84* 0,104*
            -16,84* -44,100* -24,34 -50,22 -92,40* -90,14* -126,26* -108,-6* -146,0* -116,-30* -150,-30* -104,-64 -60,-66 -22,-44 -12,-70
            """, new Cut { Gain = .5f, Solid = 1, Rim = 1.4f });
        p.Part("-22,-84* -12,-126 14,-166* 18,-126 22,-84*", new Cut { Lift = .3f, Solid = .7f });
        p.Part("0,-110 24,-100 30,-70 20,-40 -20,-40 -30,-70 -24,-100", new Cut { Gain = .5f, Solid = 1 });
    }
}
