using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Thieves
{
    static readonly Cut Cloth = new() { Bend = .45f, Solid = 1.05f, Rim = 1.7f, Gain = .85f, Period = 14 };
    static readonly Cut RedCloth = Cloth with { Fill = Mouth, Light = Rgb(0xD8402E), Glow = Blood, Accent = Blood };
    static readonly Cut Skin = new() { Lift = .2f, Solid = .6f, Rim = 1.6f };
    static readonly Cut Finger = Skin with { Bend = .9f, Period = 12, Halo = 5 };

    [Creature]
    static void Bandit(Print p)
    {
        p.Backdrop(Inks.Goblin, 330, 190, 176);
        p.Part("120,700* 160,560 240,470 330,440 430,460 520,530 590,640 600,700*",
            Cloth with { Gain = .7f, Crease = "330,500 320,600 300,690 | 460,500 480,600 480,690" });

        // face over the scarf
        p.Part("340,180 420,190 448,260 440,340 380,400 300,400 246,350 236,270 262,200", Skin);
        p.Eye(EyeKind.Human, 288, 272, 1.15f, 10, mirror: true);
        p.Eye(EyeKind.Human, 394, 272, 1.15f, -10);
        p.Part("340,262* 358,310 350,340 322,340 322,306", Skin with { Halo = 3 });
        p.Part("222,326* 270,330 340,312 406,330 456,322* 470,380 440,440 480,500* 400,500 350,540* 300,500 230,480 236,420 216,360",
            RedCloth with { Crease = "240,340 320,370 450,330 | 250,410 340,430 440,400" });

        // a wide hat with a feather, drawn low
        p.Part("400,130* 440,60 500,20 572,20* 560,80 510,130 440,180*", RedCloth with { Crease = "410,160 470,90 560,28" });
        p.Part("214,216* 218,130 262,80 340,62 416,84 454,130 462,216*", Cloth with { Lift = .05f, Crease = "262,100 300,130 320,190" });
        p.Part("90,258* 140,216 220,190 340,176 460,186 540,210 598,262* 540,264 450,266 340,262 230,266 150,258",
            Cloth with { Lift = .12f, Rim = 2 });

        HandWithDie(p);
    }

    static void HandWithDie(Print p)
    {
        p.Limb("150,700,62 124,600,52 118,500,42 120,440,38", Cloth);
        p.Part("70,420 60,370 84,330 150,330 176,370 168,424 146,456 96,456", Skin with { Gain = .7f, Lift = .1f });
        Die(p, 114, 280);
        p.Limb("82,414,22 48,374,21 46,322,19 74,298,16", Finger);
        p.Limb("122,420,20 108,388,20 104,356,18 112,334,15", Finger);
        p.Limb("160,414,22 190,370,20 186,326,18 158,308,15", Finger);
    }

    static void Die(Print p, float x, float y)
    {
        using var _ = p.Place(x, y, 1.1f, -10);
        p.Flat(Shape.Closed("-56,-40* 6,-66* 60,-36* 58,34* -2,66* -56,34*"), Ink, 8);
        p.Flat("-56,-40* 6,-66* 60,-36* 0,-8*", Light);
        p.Flat("-56,-40* 0,-8* -2,66* -56,34*", Paper);
        p.Flat("0,-8* 60,-36* 58,34* -2,66*", WindowLine);
        p.Flat(Shape.Oval(2, -37, 13, 8), Ink);
        foreach (var (pipX, pipY) in new[] { (-41, -13), (-18, 30) }) p.Flat(Shape.Oval(pipX, pipY, 8, 11), Ink);
    }

    [Creature]
    static void Cutpurse(Print p)
    {
        p.Backdrop(Inks.Goblin, 372, 190, 176);

        // a sly face in profile
        p.Part("""
            330,130 290,160 270,200 262,222* 270,240 246,262 222,284 230,296 250,300* 238,312 244,324* 240,338
            252,350 254,372 276,392 330,390 400,340 420,220 390,140
            """, Skin with { Lift = .24f });
        p.Flat("276,246* 290,222 330,222 350,238* 326,256 292,258", Ink);
        p.Flat("284,246* 296,231 324,230 338,239* 322,249 296,251", Light);
        p.Flat(Shape.Oval(303, 240, 10, 11), Ink);
        p.Ink("272,218 296,202 344,212", 13);
        p.Ink("242,324 272,324 300,308", 8);
        p.Ink("234,298 248,292 256,282", 6);

        // a lock of hair, the hood with its long point
        p.Part("290,150* 340,140 370,190 352,250 366,320 340,400 380,380 400,300 410,200 380,130*",
            Cloth with { Angle = 82, Bend = .3f, Period = 11, Halo = 5 });
        p.Part("""
            272,196* 260,130 300,70 370,46 440,56 500,44 580,84* 520,96 500,150 524,250 516,360 470,440 390,470 300,440 262,396*
            330,380 380,320 392,240 372,180 326,156*
            """, Cloth with { Crease = "330,90 430,110 540,84 | 420,180 440,280 400,410" });

        // she looks back over her shoulder
        p.Part("150,700* 180,570 230,480 300,430 400,440 490,480 550,580 570,700*",
            Cloth with { Halo = 6, Crease = "300,450 270,560 250,690 | 440,480 460,580 450,690" });
        KnifeAndPurse(p);
    }

    /// <summary>The purse still hangs from the hand that cut it off.</summary>
    static void KnifeAndPurse(Print p)
    {
        p.Limb("440,700,70 340,560,54 230,410,42 158,300,32", Cloth with { Halo = 6, Gain = .8f });
        p.Part("98,196* 26,150 18,50 116,0* 82,64 96,118 158,186*",
            new Cut { Puff = .3f, Lift = .6f, Solid = .4f, Rim = 0, Halo = 6 });
        p.Ink("122,270 96,300 92,330", 11, p.Inks.Glow);
        p.Part("60,318* 124,322* 116,346 156,394 150,450 98,472 44,450 30,398 70,344", new Cut { Lift = .26f, Halo = 6,
            Crease = "92,346 90,380" });
        p.Flat(Shape.Ring(94, 410, 22, 13), Ink);
        p.Hand(HandPose.Fist, 128, 290, .92f);
    }
}
