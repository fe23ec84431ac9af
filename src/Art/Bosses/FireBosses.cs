using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class FireBosses
{
    static readonly Cut Skin = new() { Lift = .28f, Solid = .62f, Rim = 1.5f };

    [Boss]
    static void Pyromancer(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 196, 178);

        // hair of fire
        Burn(p, Shape.Closed("""
            300,260 210,270 176,220 130,200 90,120* 140,140 150,90 120,20* 190,70 214,50 200,-30* 260,20 290,0 300,-60*
            336,0 356,20 400,-30* 390,60 430,70 480,10* 456,90 466,140 510,110* 474,200 430,220 390,270
            """), 300, 270);

        p.Part(p.Whole("-10,440* 80,452 180,480 250,570 270,720* -10,720*"),
            new Cut { Gain = .7f, Solid = 1, Rim = 2, Crease = "230,490 250,570 250,690 | 370,490 350,570 350,690" });
        p.Limb("300,390,46 300,480,50 300,560,40", Skin with { Gain = .8f });

        // a bald head, thrown back with laughter
        p.BothSides(() => p.Part(Shape.Ring(112, 338, 28, 17), new Cut { Lift = .4f, Halo = 6 }));
        p.BothSides(() => p.Part("90,220* 114,200 122,226 110,280 90,290*", Skin));
        p.Part(p.Whole("-10,90* 60,98 102,150 106,226 92,300 64,368 26,424 -10,436*"), Skin with { Lift = .36f, Halo = 7 });
        p.Flat("304,236* 330,286 322,306 304,310*", Ink);
        p.BothSides(() =>
        {
            p.Flat("12,236* 34,196 78,184 106,202* 90,232 50,246", Ink);
            p.Flat("26,230* 44,206 76,197 92,205* 80,224 50,235", BossEyes);
            p.Flat(Shape.Oval(58, 215, 7, 12), Ink);
            p.Ink("92,202 108,196 124,176 | 4,200 36,160 112,136", 12);
        });
        p.Part("290,220* 310,220* 312,262 326,290 300,302 274,290 288,262", Skin with { Halo = 4, Lift = .36f });
        const string mouth = "-10,334* 34,328 72,296* 66,340 34,382 -10,392*";
        p.Flat(p.Whole(mouth), Ink, 5);
        p.Flat(p.Whole(mouth), Mouth);
        p.Flat(Shape.Teeth("236,306 266,329 300,334 334,329 364,306", 8, 20, .92f, 3, .3f), p.Inks.Light);
        p.Flat("262,378 300,364 338,378 320,390 300,394 280,390", Tongue);
        p.Ink("210,284 212,320 236,358 | 390,284 388,320 364,358", 9);

        p.BothSides(() => BurningHand(p));
    }

    /// <summary>A hand that holds fire as others hold an apple.</summary>
    static void BurningHand(Print p)
    {
        var finger = Skin with { Halo = 6, Period = 11, Lift = .3f };
        p.Limb("262,730,56 248,600,46 232,490,34", new Cut { Gain = .8f, Solid = 1, Rim = 2, Halo = 7 });
        p.Limb("190,440,17 168,410,15 164,370,10", finger);
        p.Limb("268,440,17 288,410,15 290,366,10", finger);
        p.Flame(228, 440, 1.26f);
        p.Limb("208,450,17 196,416,16 200,380,10", finger);
        p.Limb("248,450,17 258,416,16 254,380,10", finger);
        p.Part("172,434 200,452 228,456 256,452 284,434 280,480 252,512 204,512 178,480", finger with { Bevel = 24 });
    }

    /// <summary>Fire in three colours, each smaller, that burns up from (x, foot).</summary>
    static void Burn(Print p, SKPath shape, float x, float foot)
    {
        p.Flat(shape, Ink, 7);
        p.Flat(shape, Blood);
        p.Flat(shape.Scaled(.8f, x, foot), Amber);
        p.Flat(shape.Scaled(.54f, x, foot), Light);
    }

    [Boss]
    static void CinderDemon(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 190, 178);

        var hide = new Cut { Bend = .8f, Rim = 1.8f, Solid = .9f };
        p.Part(p.Whole("-10,400* 100,410 200,430 280,520 300,700* -10,700*"), hide with { Gain = .7f, Crease = "300,460 300,700" });

        // horns of a goat
        p.BothSides(() =>
        {
            p.Limb("46,150,36 70,74,35 140,30,30 204,66,24 214,140,16 178,190,0", hide with { Period = 15, Lift = .1f, Halo = 5 });
            p.Part("84,210* 140,190 210,230* 150,262 90,260*", hide with { Lift = .1f });
        });
        p.Part(p.Whole("-10,120* 60,130 96,180 96,250 70,320 60,390 50,430 -10,450*"),
            hide with { Lift = .12f, Crease = "300,130 300,260" });
        p.Part(Shape.Fur(p.Whole("-10,430* 44,420 40,480 10,550* -10,550*"), 24, 24, 90, 3),
            hide with { Lift = .14f, Angle = 88, Bend = .3f });
        p.Part(p.Whole("-10,260* 36,280 58,350 56,410 30,436 -10,440*"), hide with { Lift = .26f, Halo = 5 });
        p.BothSides(() =>
        {
            p.Flat("14,372* 40,350 46,370 30,388", Ink);
            p.Eye(EyeKind.Glow, 64, 236, 1, -6);
            p.Flat(Shape.Oval(62, 237, 17, 7).Turned(-14, 62, 237), Ink);
        });
        p.Ink("250,412 300,400 350,412", 9);

        // whip, in a fist
        const string whip = "536,430,15 566,350,14 520,270,13 572,180,11 540,90,9 570,10,0";
        Lash(p, whip);
        p.Part("496,410 520,390 560,394 580,420 576,700* 480,700* 490,460",
            hide with { Lift = .1f, Halo = 7, Crease = "490,430 530,424 580,436 | 490,460 530,454 580,466" });

        // embers under the skin
        p.BothSides(() => p.Ink("170,440 140,470 150,510 120,560 | 140,470 94,476 74,520", 13, Amber));
        p.Ink("300,150 286,180 310,200 300,240", 13, Amber);

        // he stands in flames
        (float X, float Height, float Lean)[] tongues =
        [
            (30, 210, 8), (96, 130, -10), (160, 170, 8), (230, 90, -8), (300, 60, 4),
            (366, 96, 10), (434, 160, -8), (500, 120, 10), (572, 190, -10),
        ];
        Blaze(1.3f, Ink, 7);
        Blaze(1.3f, Blood, 0);
        Blaze(.8f, Amber, 0);

        void Blaze(float size, SKColor colour, float grow) =>
            p.Flat(Shape.Join(tongues.Select(at => Lick(at.Height * size, at.Lean).Moved(at.X, 650))), colour, grow);
    }

    static void Lash(Print p, string line)
    {
        var fire = Shape.Fur(Shape.Tube(line), 46, 36, 270, 4);
        p.Flat(fire, Ink, 6);
        p.Flat(fire, Blood);
        p.Flat(Shape.Tube(line), Amber);
    }

    /// <summary>One tongue of fire that burns up from 0, 0.</summary>
    static SKPath Lick(float height, float lean) => Shape.Closed($"""
        -50,40* -46,{-height * .3f} {-20 + lean},{-height * .62f} {lean * 2},{-height}*
        {18 + lean},{-height * .66f} 30,{-height * .4f} 50,40*
        """);
}
