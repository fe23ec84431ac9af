using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class FireBosses
{
    static readonly Cut Skin = new() { Lift = .28f, Solid = .62f, Rim = 1.5f };

    [Boss]
    static void Pyromancer(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 200, 178);

        // hair of fire
        Burn(p, Shape.Closed("""
            300,250 200,250 170,190 140,150 150,90* 180,120 190,60 170,10* 230,50 250,20 250,-20* 300,30 320,10 330,-30*
            370,40 390,50 420,0* 424,70 420,110 450,80* 456,160 430,200 400,250
            """), 300, 240);

        p.Part(p.Whole("-10,440* 70,460 170,480 240,560 260,700* -10,700*"),
            new Cut { Gain = .8f, Solid = 1, Rim = 1.8f, Crease = "230,490 250,570 250,690 | 370,490 350,570 350,690" });
        p.Limb("300,400,48 300,500,56", Skin with { Gain = .8f });

        // bald head, thrown back with laughter; heavy rings in her ears
        p.BothSides(() => p.Part(Shape.Ring(126, 344, 34, 20), new Cut { Lift = .3f, Halo = 6 }));
        p.BothSides(() => p.Part("96,236* 120,222 128,250 112,306* 96,300", Skin));
        p.Part(p.Whole("-10,106* 60,112 102,160 110,226 100,300 66,390 26,440 -10,446*"),
            Skin with { Lift = .34f, Crease = "204,300 236,346 250,404 | 396,300 364,346 350,404", CreaseWidth = 8 });
        p.BothSides(() =>
        {
            p.Flat("12,246* 36,216 74,204 100,216* 76,246 42,256", Ink);
            p.Flat("26,243* 42,224 72,215 88,219* 68,238 44,246", BossEyes);
            p.Flat(Shape.Circle(56, 230, 8), Ink);
            p.Ink("2,224 40,190 112,170", 15);
        });
        p.Flat("300,240* 324,286 316,302 300,304*", Ink);
        p.Ink("280,296 290,308 304,304", 8);
        const string mouth = "-10,338* 36,334 78,312* 72,360 40,404 -10,414*";
        p.Flat(p.Whole(mouth), Mouth, 3);
        p.Flat(Shape.Teeth("226,318 264,338 300,342 336,338 374,318", 8, 27, .9f, 3, .35f, fangs: true), p.Inks.Light);
        p.Flat("266,404 300,378 334,404 320,410 300,414 280,410", Tongue);

        p.BothSides(() => BurningHand(p));
    }

    static void BurningHand(Print p)
    {
        p.Flame(228, 384, 1.16f);
        p.Limb("250,700,46 240,560,40 226,440,30", new Cut { Gain = .8f, Solid = 1, Rim = 2 });
        var finger = Skin with { Halo = 5, Period = 11 };
        foreach (var points in new[] { "200,400,16 176,370,14 168,334,10", "216,390,16 206,350,14 204,312,10",
            "236,390,16 242,350,14 246,314,10", "254,400,16 276,370,14 284,336,10" })
            p.Limb(points, finger);
        p.Part("186,390 226,378 266,390 270,430 246,460 206,460 184,430", finger with { Bevel = 20 });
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
