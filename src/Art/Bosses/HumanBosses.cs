using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class HumanBosses
{
    static readonly Cut Cloth = new() { Bend = .4f, Solid = 1.1f, Rim = 2, Gain = .8f };
    static readonly Cut Skin = new() { Lift = .26f, Solid = .65f, Rim = 1.6f };

    [Boss]
    static void Warlord(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 214, 180);

        // horns
        var horn = new Cut { Bend = 1, Period = 15, Solid = .9f };
        p.Limb("236,214,36 150,212,34 92,160,26 84,92,16 118,22,0", horn);
        p.Limb("364,214,36 450,212,34 508,160,26 516,92,16 482,22,0", horn with { Lift = .1f, Rim = 2 });

        // fur mantle
        p.Part(Shape.Fur(Shape.Closed("20,700* 30,560 90,470 190,420 300,440 410,420 510,470 570,560 580,700*"), 54, 40, 80, 4),
            new Cut { Gain = .6f, Rim = 1.5f, Solid = 1.1f, Crease = "250,450 240,560 220,680 | 350,450 360,560 380,680" });

        // helmet
        p.Part("300,62 356,78 400,130 412,206 404,250* 300,236* 196,250* 188,206 200,130 244,78", new Cut { Rim = 1.8f, Solid = .8f });
        BeardedFace(p);

        // brow band, nose guard, rivets, crest
        p.Part("180,186* 240,212 300,230 360,212 420,186* 426,226 364,258 300,290* 236,258 174,226*",
            new Cut { Halo = 5, Lift = .15f, Rim = 1.5f });
        p.Part("286,196* 300,180* 314,196* 322,300 312,362* 300,376* 288,362* 278,300", new Cut { Halo = 5, Lift = .15f, Rim = 1.4f });
        foreach (var (x, y) in new[] { (196, 212), (244, 236), (356, 236), (404, 212) })
            p.Flat(Shape.Circle(x, y, 6), Ink);
        p.Part("288,190* 282,110 292,40 300,18* 308,40 318,110 312,190*", new Cut { Rim = 1.4f });

        // shoulder plates with spikes
        var plate = new Cut { Rim = 1.8f, Lift = .12f, Solid = .9f };
        p.Part("36,520* -2,420 6,392* 86,462*", plate);
        p.Part("92,470* 92,384 104,356* 150,452*", plate);
        p.Part("564,520* 602,420 594,392* 514,462*", plate);
        p.Part("508,470* 508,384 496,356* 450,452*", plate);
        p.Part("10,660* 18,540 76,462 164,444 218,486 226,560 206,660*",
            new Cut { Rim = 1.6f, Gain = .95f, Solid = 1, Bend = .5f, Crease = "20,560 100,520 224,540" });
        p.Part("590,660* 582,540 524,462 436,444 382,486 374,560 394,660*",
            new Cut { Rim = 2.2f, Gain = .9f, Lift = .04f, Solid = 1, Bend = .5f, Crease = "580,560 500,520 376,540" });
    }

    /// <summary>It looks out of the night under the brow of its helmet.</summary>
    static void BeardedFace(Print p)
    {
        p.Part(p.Whole("-10,220* 108,232* 114,320 96,390 -10,420*"), Skin with { Rim = 0 });
        p.Flat("200,240* 300,226 400,240* 398,290 350,318 316,300* 284,300* 250,318 202,290", Ink);
        p.BothSides(() => p.Flat("20,304* 46,284 90,262* 80,294 52,308", BossEyes));

        // a beard in two braids
        var beard = p.Whole("-10,392* 44,372 84,380 116,300* 130,390 112,450 96,520 70,590* 46,530 24,480 -10,470*");
        p.Part(Shape.Fur(beard, 22, 26, 88, 4, at => at.Y > 400 ? 1 : 0),
            new Cut { Angle = 86, Bend = .35f, Lift = .2f, Solid = 1.1f, Rim = 1.6f, Halo = 6 });
        p.Flat("250,412* 300,396 350,412* 330,430 300,424 270,430", Mouth, 5);
        p.Part(p.Whole("-10,366* 40,366 84,400 96,440* 50,416 -10,400*"), new Cut { Angle = 30, Lift = .3f, Solid = .9f, Halo = 5, Rim = 1.4f });
    }

    [Boss]
    static void Necromancer(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 176, 180);

        // wide sleeves fall from raised arms
        p.BothSides(mirror => p.Part("""
            20,400* 90,340 160,250 186,160* 250,160* 262,250 300,380 320,520* 220,470 160,560 120,720* 0,720*
            """, Cloth with { Bevel = 50, Halo = 6, Crease = "206,170 180,290 120,420 | 232,170 240,300 260,440", Rim = mirror ? 1.4f : 2.4f }));

        // a hood whose peak breaks out of the moon
        p.Part(p.Whole("-10,-30* 14,16 64,60 112,120 134,210 138,310 110,390 50,430 -10,436*"),
            Cloth with { Gain = .9f, Halo = 7, Crease = "292,0 224,130 190,280 | 308,0 376,130 410,280" });
        p.Flat(p.Whole("-10,66* 44,96 88,170 98,260 88,340 50,400 -10,414*"), Ink);

        // what he calls out of the ground is cold, and so is the light on him
        p.Inks = Inks.Undead;
        GauntFace(p);
        p.FireHeight = .74f;
        p.BothSides(() => p.Hand(HandPose.Open, 208, 180, .7f, 2));
        p.FireHeight = .42f;
        p.Skull(186, 446, .44f, -10);
        p.Skull(414, 446, .44f, 10);
        p.Skull(300, 496, .62f);
    }

    static void GauntFace(Print p)
    {
        p.Part(p.Whole("-10,120* 50,130 78,180 76,244 60,300 42,350 20,400* -10,410*"), new Cut
        {
            Angle = 60, Lift = .3f, Solid = .6f, Rim = 1.3f, Halo = 0, Crease = "230,250 252,290 258,340 | 370,250 348,290 342,340", CreaseWidth = 9,
        });

        // the hood shades his brow, the nose its far side
        p.Flat("210,100* 390,100* 390,214 352,196* 304,226* 296,226* 248,196* 210,214", Ink);
        p.Flat("302,210* 330,270 338,292 318,306* 302,304*", Ink);
        p.Ink("276,296 286,308 302,304", 8);
        p.BothSides(() =>
        {
            p.Flat("14,226* 38,198 80,190* 74,226 50,242 26,240", Ink);
            p.Flat("24,226* 42,210 68,204* 60,222 42,230", BossEyes);
        });
        p.Ink("252,348 276,334 300,338 324,334 348,348", 13);
    }
}
