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
        p.Backdrop(Inks.Beast, 300, 170, 180);
        var bark = new Cut { Angle = 84, Bend = .7f, Period = 15, Solid = .95f, Lift = .12f, Rim = 2, Halo = 6 };

        // two raised boughs with the last leaves
        using (p.Place(600, 16, 1, 0, mirror: true))
            Bough(p, bark);
        Bough(p, bark);

        // the trunk, with a beard of moss
        p.Part(p.Whole("-10,226* 40,250 90,226 150,200* 164,280 150,400 170,540 260,720* -10,720*"),
            bark with { Crease = "176,300 166,440 110,690 | 424,300 434,440 490,690", CreaseWidth = 9 });
        var moss = p.Whole("-10,440* 60,430 140,400* 150,480 120,560 70,640 -10,690*");
        p.Part(Shape.Fur(moss, 40, 30, 88, 4, at => at.Y > 440 ? 1 : 0), bark with { Bend = .3f, Lift = .3f, Solid = 1.1f, Rim = 1.4f });

        // a mouth that opened when the wood cracked
        p.Flat("206,548* 232,490 270,474 300,482 330,474 368,490 394,548* 346,538 300,546 254,538", Ink, 5);
        p.Flat("224,536* 246,500 300,492 354,500 376,536* 340,528 300,534 260,528", Mouth);
        p.Flat(Shape.Teeth("228,500 262,484 300,488 338,484 372,500", 5, 30, .5f, 3, .05f), p.Inks.Light);

        // knotholes under ridges of bark, a nose that was a branch once
        p.BothSides(mirror =>
        {
            p.Flat("24,350* 50,312 104,304 134,340* 116,382 66,392 34,376", Ink);
            p.Flat(Shape.Circle(78, 350, 27), Eyes);
            p.Flat(Shape.Circle(72, 354, 10), Ink);
            p.Part("8,366* 36,300 110,262 190,272* 160,318 104,340 50,346", bark with { Angle = mirror ? 20 : -20, Lift = mirror ? .34f : .14f });
        });
        p.Part("274,306* 300,290 326,306* 336,390 352,436 334,458 300,464 266,458 248,436 264,390",
            bark with { Lift = .36f, Solid = .7f, Halo = 7, Rim = 1.4f });
    }

    /// <summary>The left one of the two.</summary>
    static void Bough(Print p, Cut bark)
    {
        var wood = bark with { Angle = null, Bend = 1, Lift = .08f };
        p.Limb("""
            100,120,17 50,130,11 8,96,0 | 140,180,20 186,120,14 180,60,10 204,16,0 | 84,66,12 128,40,8 136,-6,0 |
            200,300,60 160,230,40 126,160,28 94,100,20 70,40,13 40,-10,0
            """, wood);
        foreach (var (x, y, turn) in new[] { (24, 96, 20), (56, 132, -10), (198, 40, -24), (184, 86, 16), (132, 14, -30), (52, 16, 40) })
        {
            var leaf = Shape.Closed("0,0* 16,24 14,48 0,72* -14,48 -16,24").Turned(turn, 0, 0).Moved(x, y);
            p.Inked(leaf, p.Inks.Glow, 5);
        }
    }

    [Creature]
    static void HollowStag(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 170, 178);
        p.BothSides(mirror => Antler(p, mirror));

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
        p.Flat("224,220* 248,224 270,246* 252,254 234,244 | 376,220* 352,224 330,246* 348,254 366,244", Eyes);
        p.Flat("296,360* 290,440* 268,430 266,396 | 304,360* 310,440* 332,430 334,396", Ink);
    }

    static void Ribs(Print p)
    {
        var bone = new Cut { Lift = .16f, Halo = 6, Period = 11 };
        foreach (var side in new[] { -1, 1 })
            foreach (var y in new[] { 500, 556, 612 })
                p.Limb($"""
                    {300 + side * 8},{y + 10},13 {300 + side * 60},{y - 10},15
                    {300 + side * 116},{y + 16},14 {300 + side * 130},{y + 56},6
                    """, bone);
        p.Limb("300,470,15 300,700,15", bone);
    }

    /// <summary>It spreads wider than the moon before it rises.</summary>
    static void Antler(Print p, bool mirror)
    {
        using var _ = p.Place(0, 16, .9f);
        var horn = new Cut { Rim = mirror ? 1.4f : 2.2f, Lift = mirror ? .16f : .06f, Halo = 5, Bend = 1 };
        p.Limb("""
            110,128,15 120,80,12 104,20,0 | 180,114,16 196,60,12 176,-4,0 | 240,70,13 276,50,9 296,16,0 |
            30,140,24 80,136,22 150,130,21 220,100,18 250,50,14 240,-10,10 220,-50,0
            """, horn);
    }

    [Creature]
    static void GallowsCrows(Print p)
    {
        p.Backdrop(Inks.Beast, 210, 190, 184);

        var timber = new Cut { Bevel = 24, Solid = 1, Rim = 1.8f };
        p.Part("20,720* 24,440* 84,440* 88,720*", timber with { Angle = 88, Lift = .1f });
        p.Part("80,560* 190,470* 230,480* 90,620*", timber);
        using (p.Place(36, 440, .42f, 0, mirror: true))
            Crow(p, ring: false);
        using (p.Place(146, 436, .5f, 0, mirror: true))
            Crow(p, ring: false);
        p.Part("-20,428* 620,412* 620,476* -20,490*", timber with { Angle = 2, Lift = .14f, Halo = 6 });
        using (p.Place(400, 430, 1.16f))
            Crow(p, ring: true);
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
        p.Part("-10,-210* 60,-210 120,-130 146,-30 160,90* 90,40 20,-30 -24,-110",
            feather with { Crease = "10,-160 70,-90 130,30 | 50,-190 110,-110 150,40" });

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
