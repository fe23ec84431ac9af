using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class Brutes
{
    static readonly Cut Fur = new() { Bend = .4f, Solid = .95f, Rim = 1.8f };

    [Boss]
    static void Werewolf(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 180, 184);

        // a man's shoulders that burst his shirt
        p.Part(p.Whole("-10,410* 120,420 230,440 300,510 330,720* -10,720*"),
            new Cut { Gain = .6f, Rim = 2, Solid = 1, Crease = "300,480 300,700" });

        // ears, ruff
        p.BothSides(mirror =>
        {
            p.Part("34,130* 70,50 122,-24* 150,60 142,190*", Fur with { Lift = .24f, Halo = 7, Rim = mirror ? 1 : 2.4f });
            p.Flat("72,130* 96,60 118,18* 126,80 112,150*", Ink);
        });
        p.Part(p.Whole("""
            -10,80* 70,84 124,130 160,190* 214,236* 174,260 220,320* 172,324 194,390* 140,390 140,460* 90,470 60,530* -10,560*
            """), Fur with { Gain = .9f, Lift = .06f, Halo = 7, Crease = "166,210 196,320 230,440 | 434,210 404,320 370,440" });

        // jaws wide open
        p.Part(p.Whole("-10,350* 92,330* 104,410 86,490 48,544 -10,556*"), Fur with { Halo = 6, Lift = .06f, Solid = .8f });
        p.Flat(p.Whole("-10,350* 80,340* 86,410 68,470 34,514 -10,520*"), Mouth);
        p.Part("300,440 328,452 332,494 300,512 268,494 272,452",
            new Cut { Fill = Tongue, Light = p.Inks.Glow, Glow = Blood, Rim = 0, Halo = 3 });
        p.BothSides(() => p.Flat("34,512* 48,444 64,474* | 40,370* 56,456 76,356* | 4,380* 11,402 18,380* | 20,380* 28,404 36,376*", p.Inks.Light));

        // skull, then the long muzzle with its wrinkles
        p.Part(p.Whole("-10,84* 50,92 104,134 132,196 116,256 84,310 -10,320*"), Fur with { Lift = .1f, Crease = "300,90 300,160" });
        p.Part(p.Whole("-10,130* 24,146 32,220 50,290 88,340* 86,374 56,388 24,378 -10,386*"),
            Fur with { Lift = .34f, Halo = 6, Solid = .66f, Crease = "226,350 250,320 264,270 | 374,350 350,320 336,270", CreaseWidth = 8 });
        p.Flat("250,308 300,292 350,308 342,342 318,364 300,368 282,364 258,342", Ink);
        p.Ink("268,314 288,306 304,306", 9, p.Inks.Light);
        p.Ink("300,364 300,376 300,388", 9);

        p.BothSides(() =>
        {
            p.Eye(EyeKind.Slit, 76, 194, 1, -22, colour: BossEyes);
            p.Part(Shape.Fur(Shape.Closed("14,200* 40,150 106,122 154,134* 120,162 70,168"), 16, 20, 0, 3),
                Fur with { Lift = .2f, Halo = 4 });
        });

        p.Place(0, 40);
        p.BothSides(() => Paw(p));
    }

    /// <summary>A raised hand that has nearly become a paw.</summary>
    static void Paw(Print p)
    {
        using var _ = p.Place(226, 470);
        var skin = new Cut { Lift = .22f, Rim = 1.8f, Halo = 7, Solid = .8f };
        foreach (var (x, y, toX, toY) in new[] { (-40, -40, -66, -100), (-4, -54, -12, -134), (36, -44, 52, -118) })
        {
            p.Part($"{toX - 15},{toY + 6}* {toX - 16},{toY - 30} {toX - 40},{toY - 76}* {toX + 8},{toY - 40} {toX + 15},{toY + 6}*",
                skin with { Lift = .6f, Rim = 0 });
            p.Limb($"{x},{y + 40},24 {x},{y},24 {toX},{toY},20", skin with { Lift = .1f });
        }
        var arm = Shape.Closed("-62,-20 -30,-56 10,-62 56,-44 66,0 54,60 100,240* -60,240* -42,60");
        p.Part(Shape.Fur(arm, 26, 30, 90, 4, at => at.Y > 40 ? 1 : 0), skin with { Bevel = 40, Lift = .08f });
    }

    [Boss]
    static void GoblinChief(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 190, 178);

        // the throne: shields of those who came before
        var hide = new Cut { Solid = .8f, Rim = 1.7f };
        foreach (var (x, y, radius) in new[] { (70, 400, 110), (530, 400, 110) })
            Shield(p, x, y, radius);

        p.Part(p.Whole("-10,380* 150,420 240,500 280,600 290,700* -10,700*"), hide with { Gain = .8f, Crease = "160,600 300,640 440,600" });
        p.BothSides(() => p.Part("90,190 180,160 296,60* 284,190 246,236* 226,232 216,262* 160,320 90,330",
            hide with { Lift = .1f, Crease = "110,270 180,230 270,110", CreaseWidth = 9 }));
        ForkCrown(p);

        // jowls, head, chins
        p.Part(p.Whole("-10,380* 160,360 176,420 120,490 -10,514*"), hide with { Lift = .12f });
        p.Part(p.Whole("-10,130* 70,138 112,180 126,250 166,320 172,390 120,440 -10,462*"), hide with { Lift = .14f });
        p.Flat(p.Whole("-10,360* 80,352 140,318* 128,378 70,416 -10,426*"), Mouth);
        p.Flat(Shape.Teeth("170,328 220,356 300,366 380,356 430,328", 10, 30, .84f, 4, .2f, fangs: true), p.Inks.Light);
        p.Flat(Shape.Teeth("416,384 360,414 300,424 240,414 184,384", 8, 22, .7f, 6, .2f), p.Inks.Light);
        p.BothSides(() => p.Eye(EyeKind.Slit, 66, 236, .84f, -14, colour: BossEyes));
        p.Part(p.Whole("-10,196* 40,206 110,190 136,214 120,230 60,224 20,250 -10,256*"), hide with { Lift = .2f });
        p.Part("276,240* 324,240* 340,300 356,340 330,366 300,372 270,366 244,340 260,300",
            hide with { Lift = .26f, Halo = 6, Solid = .7f });
    }

    static void Shield(Print p, float x, float y, float radius)
    {
        var wood = new Cut { Bevel = 24, Lift = .16f, Rim = 1.8f, Solid = .9f, Halo = 6 };
        p.Part(Shape.Circle(x, y, radius), wood);
        p.Part(Shape.Circle(x, y, radius * .8f), wood with { Fill = Blood, Glow = p.Inks.Glow });
        p.Part(Shape.Circle(x, y, radius * .3f), wood with { Bevel = 0 });
    }

    static void ForkCrown(Print p)
    {
        var iron = new Cut { Lift = .4f, Solid = .5f, Rim = 0, Halo = 6 };
        foreach (var (x, turn) in new[] { (222, -16), (378, 16), (300, 0) })
        {
            using var _ = p.Place(x, 150, 1, turn);
            p.Part("""
                -9,0* -8,-50 -32,-66 -34,-136* -22,-136* -18,-80* -7,-78* -6,-140* 6,-140*
                7,-78* 18,-80* 22,-136* 34,-136* 32,-66 8,-50 9,0*
                """, iron);
        }
    }

    [Boss]
    static void Colossus(Print p)
    {
        p.Backdrop(Inks.Boss, 376, 184, 180);
        var stone = new Cut { Bevel = 34, Lift = .16f, Rim = 2, Solid = .8f };
        Birds(p);

        Tower(p, 512, 400);
        p.Part("360,470* 420,396* 500,370* 560,390* 620,380* 640,700* 300,700*",
            stone with { Gain = .8f, Crease = "480,380 470,500 500,620" });

        // woods on its head
        for (var i = 0; i < 6; i++)
            p.Flat(Trees.Pine(170 + i * 36, 110 + Math.Abs(i - 3) * 8, 74 + i * 23 % 40, i), Ink, 3);

        // head: far side, forehead, cheeks, chin
        p.Part("250,100* 370,110* 424,180* 440,300* 416,420* 430,520* 380,620* 240,700*", stone with { Gain = .3f, Rim = 2.6f });
        p.Part("60,230* 84,150* 150,100* 330,96* 390,160* 408,236* 230,210*", stone);
        p.Part("50,340* 170,350* 210,430* 180,520* 110,600* 70,500* 84,430*", stone with { Lift = .26f });
        p.Part("110,590* 180,520* 330,530* 380,600* 340,700* 150,700*", stone with { Lift = .2f });
        p.Flat("66,270* 400,270* 410,350* 330,366* 140,366* 60,340*", Ink);
        foreach (var x in new[] { 138, 330 })
        {
            p.Flat(Shape.Circle(x, 322, 25), p.Inks.Accent);
            p.Flat(Shape.Circle(x, 322, 16), BossEyes);
        }
        p.Part("40,236* 130,204* 238,244* 350,200* 430,226* 424,280* 300,296* 236,290* 170,300* 48,296*",
            stone with { Bevel = 18, Lift = .26f, Halo = 7 });
        p.Part("204,250* 268,250* 290,380* 316,440* 280,476* 190,476* 168,440* 196,380*", stone with { Bevel = 22, Lift = .34f, Halo = 7 });
        p.Part("140,516* 240,496* 346,516* 350,540* 240,556* 136,542*", stone with { Bevel = 12, Lift = .3f, Halo = 6 });
        p.Ink("150,100 176,140 150,170 180,206 | 90,420 120,450 106,490 | 380,420 350,470 370,520", 11);
    }

    static void Birds(Print p)
    {
        foreach (var (x, y, size) in new[] { (430, 60, 1.1f), (484, 100, .9f), (520, 52, .8f) })
        {
            using var _ = p.Place(x, y, size);
            p.Flat("-34,-14* -16,-18 0,-4* 16,-18 34,-14* 14,-8 0,12 -14,-8", Ink);
        }
    }

    static void Tower(Print p, float x, float foot)
    {
        using var _ = p.Place(x, foot);
        p.Part("-50,10* -46,-220* -60,-226* -60,-262* -30,-262* -30,-244* -6,-244* -6,-270* 20,-240* 30,-200* 46,-180* 50,10*",
            new Cut { Bevel = 20, Lift = .14f, Rim = 1.8f, Solid = .9f });
        p.Flat("-14,-150* 0,-176 14,-150* 14,-116* -14,-116*", BossEyes);
    }
}
