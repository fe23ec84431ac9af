using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class FireBosses
{
    static readonly Cut Skin = new() { Lift = .28f, Solid = .62f, Rim = 1.5f };
    static readonly Cut Hide = new() { Bend = .8f, Rim = 2, Solid = .85f };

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
        p.Inked(p.Whole(mouth), Mouth, 5);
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
        p.Limb("190,440,17 168,410,15 164,370,10 | 268,440,17 288,410,15 290,366,10", finger);
        p.Flame(228, 440, 1.26f);
        p.Limb("208,450,17 196,416,16 200,380,10 | 248,450,17 258,416,16 254,380,10", finger);
        p.Part("172,434 200,452 228,456 256,452 284,434 280,480 252,512 204,512 178,480", finger with { Bevel = 24 });
    }

    /// <summary>Fire in three colours, each smaller, that burns up from (x, foot).</summary>
    static void Burn(Print p, SKPath shape, float x, float foot)
    {
        p.Inked(shape, Blood, 7);
        p.Flat(shape.Scaled(.8f, x, foot), Amber);
        p.Flat(shape.Scaled(.54f, x, foot), Light);
    }

    [Boss]
    static void CinderDemon(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 190, 178);
        p.Part(p.Whole("-10,400* 100,400 210,420 290,500 310,720* -10,720*"), Hide with { Gain = .7f, Crease = "300,460 300,700" });

        // horns of a goat
        p.BothSides(() =>
        {
            p.Limb("46,150,38 70,74,37 140,30,32 204,66,25 214,140,16 178,190,0", Hide with { Period = 15, Lift = .12f, Halo = 5 });
            p.Part("84,220* 150,190 236,176* 190,226 130,256 84,262*", Hide with { Lift = .1f });
        });
        p.Part(p.Whole("-10,110* 66,124 108,180 112,240 90,300 80,380 56,440 -10,460*"), Hide with { Lift = .1f, Halo = 6 });

        RoaringMouth(p);
        SnoutAndEyes(p);
        Whip(p);

        // embers under the skin
        p.BothSides(() => p.Ink("170,440 140,470 150,510 120,560 | 140,470 94,476 74,520", 13, Amber));

        // he stands in flames
        p.Inked(Flames(1), Blood, 7);
        p.Flat(Flames(.56f), Amber);

        static SKPath Flames(float height) => Shape.Fur(
            Shape.Closed("-60,760* -60,560 60,590 180,640 300,660 420,640 540,590 660,560 660,760*"),
            150 * height, 84, -86, 9, at => at.Y < 700 ? 1 : 0);
    }

    /// <summary>Fire burns behind its teeth.</summary>
    static void RoaringMouth(Print p)
    {
        p.Flat(p.Whole("-10,380* 50,372 84,350* 84,420 50,478 -10,490*"), Ink, 4);
        p.Flat(p.Whole("-10,390* 44,384 74,366* 70,420 40,462 -10,472*"), Blood);
        p.Flat(p.Whole("-10,410* 36,408 50,420 30,450 -10,460*"), Amber);
        p.Part(Shape.Fur(p.Whole("-10,474* 40,462 80,400* 86,450 60,510 20,560 -10,580*"), 26, 24, 90, 3, at => at.Y > 500 ? 1 : 0),
            Hide with { Lift = .2f, Angle = 84, Bend = .4f, Halo = 5 });
        p.Flat(Shape.Teeth("362,440 332,472 300,480 268,472 238,440", 5, 28, .6f, 3, fangs: true), p.Inks.Light);
    }

    static void SnoutAndEyes(Print p)
    {
        p.Part(p.Whole("-10,220* 24,240 46,300 76,340 80,366* 50,386 -10,392*"), Hide with { Lift = .34f, Halo = 6, Solid = .7f });
        p.Flat(Shape.Teeth("226,368 252,384 300,392 348,384 374,368", 6, 32, .66f, 4, fangs: true), p.Inks.Light);
        p.BothSides(() =>
        {
            p.Flat("10,356* 26,326 54,334 52,354 30,364", Ink);
            p.Ink("22,300 44,306 60,294", 8);
            p.Flat("14,262* 40,214 96,196 118,204* 106,242 72,264 36,272", Ink);
            p.Flat("32,256* 52,222 92,208 106,212* 96,236 66,250", BossEyes);
            p.Flat(Shape.Oval(72, 231, 18, 6).Turned(-24, 72, 231), Ink);
            p.Part("6,236* 30,180 90,156 130,160* 110,190 66,198 30,250*", Hide with { Lift = .2f, Halo = 4 });
        });
    }

    /// <summary>A burning lash, and the fist that holds it.</summary>
    static void Whip(Print p)
    {
        var lash = Shape.Tube("536,430,15 566,350,14 520,270,13 572,180,11 540,90,9 570,10,0");
        p.Inked(Shape.Fur(lash, 46, 36, 270, 4), Blood, 6);
        p.Flat(lash, Amber);
        p.Part("496,410 520,390 560,394 580,420 576,700* 480,700* 490,460",
            Hide with { Lift = .1f, Halo = 7, Crease = "490,430 530,424 580,436 | 490,460 530,454 580,466" });
    }
}
