using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class DragonBosses
{
    static readonly Cut Hide = new() { Bend = 1, Rim = 1.8f, Solid = .85f };
    static readonly Cut Horn = new() { Bend = 1, Period = 14, Solid = .8f, Rim = 1.8f, Lift = .1f, Halo = 5 };

    [Boss]
    static void AshDragon(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 176, 178);
        p.Part(p.Whole("-10,380* 130,400 200,480 250,600 260,720* -10,720*"), Hide with { Gain = .6f });

        // horns out of the moon, frill of the cheeks
        p.BothSides(() =>
        {
            p.Limb("70,140,48 150,150,44 226,110,34 256,40,20 230,-40,0", Horn);
            p.Limb("100,190,26 190,200,22 262,170,12 296,120,0", Horn with { Lift = .04f });
            p.Part("90,250* 180,230 276,246* 230,300 256,366* 200,360 206,430* 150,410 110,470*",
                new Cut
                {
                    Bevel = 40, Rim = 2, Lift = .12f, Solid = 1, CreaseWidth = 8,
                    Crease = "100,270 180,256 270,248 | 110,330 190,320 250,362",
                });
        });

        // the fire that is left to it
        p.Flat(p.Whole("-10,390* 70,400 124,440* 116,500 70,550 -10,566*"), Mouth, 5);
        p.Flat("190,520* 200,470* 226,490 240,440* 270,474 300,420* 330,474 360,440* 374,490 400,470* 410,520* 370,570 230,570", Blood);
        p.Flat("210,530* 226,498* 246,508 262,470* 284,496 300,456* 316,496 338,470* 354,508 374,498* 390,530* 360,570 240,570", Amber);
        p.Flat("250,550* 272,514* 286,526 300,494* 314,526 328,514* 350,550*", p.Inks.Light);
        p.Part(p.Whole("-10,548* 50,532 100,470* 128,440* 130,510 90,580 40,620 -10,626*"), Hide with { Lift = .16f, Halo = 6 });
        p.Flat(Shape.Teeth("402,480 372,532 300,556 228,532 198,480", 7, 34, .62f, 3), p.Inks.Light);

        // a long old head, lowered
        p.Part(p.Whole("-10,80* 56,88 112,140 136,210 126,290 130,360 -10,380*"), Hide with { Lift = .08f });
        p.Part(p.Whole("-10,170* 26,190 44,250 76,310 104,360 124,446* 80,424 36,408 -10,404*"),
            Hide with { Lift = .3f, Halo = 7, Solid = .7f });
        p.Flat(Shape.Teeth("186,436 226,424 270,408 300,404 330,408 374,424 414,436", 9, 36, .7f, 5, fangs: true), p.Inks.Light);
        p.Part(p.Whole("-10,60* 0,30* 18,90 20,160 0,230* -10,220*"), Horn);
        p.BothSides(() =>
        {
            p.Flat("26,360* 44,318 78,322 86,350 60,360", Ink);
            p.Ink("40,352 56,336 76,342", 9, Amber);
            p.Ink("20,290 44,300 60,284", 9);
            p.Eye(EyeKind.Slit, 84, 236, 1.02f, -22, colour: BossEyes);
            p.Part("10,220* 36,180 96,156 166,96* 158,170 96,198 40,250*", Horn with { Lift = .24f });
        });

        // ash
        p.Flat(Shape.Gouges("""
            116,520,90,550,14,4 156,470,134,504,12,-4 470,480,446,516,14,4 436,560,414,590,13,-4 60,420,40,446,11,3 540,440,520,470,12,4
            """), p.Inks.Light);
    }

    [Boss]
    static void WyvernRider(Print p)
    {
        p.Backdrop(Inks.Boss, 380, 176, 176);
        p.Wing(WingKind.Leather, 500, 470, 1.2f, 12);
        Rider(p);

        const string neck = "300,350,62 370,400,70 430,470,90 480,600,130 470,780,170";
        p.Flat(Shape.Teeth(Shape.SideOf(neck, inset: 6), 8, -36, .9f, 3, .1f), Ink);
        p.Limb(neck, Hide with { Bend = 1.1f, Gain = .85f, Period = 15, Halo = 7, Rim = .8f });
        p.WyvernHead(306, 350, 1.1f, 2);
    }

    /// <summary>Nobody has seen her without the mask.</summary>
    static void Rider(Print p)
    {
        var dark = new Cut { Gain = .5f, Solid = 1.1f, Rim = 2, Halo = 6, Period = 12 };
        p.Limb("296,92,7 470,326,7", dark with { Lift = .3f });
        p.Part("240,16* 322,92* 298,102* 282,116*", new Cut { Lift = .5f, Solid = .5f, Halo = 6 });
        p.Part("392,420* 384,300 400,226 440,206 486,226 530,330 560,430*", dark);
        p.Limb("426,240,20 386,226,17 366,164,14", dark);
        p.Part("400,190* 392,150 402,116 436,100 466,118 474,160 462,206*", dark);
        p.Part("410,120* 372,100 366,52* 398,84 430,104* | 450,106* 482,82 500,38* 500,92 466,126*", dark with { Lift = .1f });
        p.Flat("396,150* 420,142 428,154* 410,162", BossEyes);
    }

    [Boss]
    static void Hydra(Print p)
    {
        p.Backdrop(Inks.Boss, 290, 205, 172);
        Neck(p, "440,720,70 480,610,56 520,520,44 510,440,38 462,380,34 430,350,32", .55f, 24, 10);
        p.SerpentHead(430, 338, .78f, -6, 20, .8f, mirror: true);
        Neck(p, "300,720,60 280,620,50 214,560,42 170,500,36 176,440,33 190,420,32", .85f, 22, 9);
        p.SerpentHead(186, 412, .8f, -10, 20);
        Neck(p, "400,740,90 420,620,74 388,510,60 336,420,52 312,330,46 322,240,42 330,210,40", .9f, 32, 13);
        p.SerpentHead(328, 204, 1.1f, 4, 22);
    }

    /// <summary>A scaly neck with thorns on its back.</summary>
    static void Neck(Print p, string points, float gain, float thorn, int thorns)
    {
        p.Flat(Shape.Teeth(Shape.SideOf(points, inset: 5), thorns, -thorn, .9f, 3, .1f), p.Inks.Ink);
        p.Limb(points, new Cut { Bend = 1.1f, Period = 14, Gain = gain, Solid = .8f });
    }
}
