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
        p.Eyes(EyeKind.Human, 341, 272, 53, 1.15f, -10);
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
        p.Part("70,420 60,370 84,330 150,330 176,370 168,424 146,456 96,456", Skin with { Gain = .6f, Lift = .02f });
        Die(p, 114, 280);
        var finger = Finger with { Lift = .02f };
        p.Limb("""
            76,420,24 38,380,22 34,322,19 62,290,14 | 112,424,23 88,392,22 84,356,19 98,332,14 |
            150,420,23 148,390,22 146,360,19 142,338,14 | 176,430,25 208,384,22 206,326,19 172,296,14
            """, finger);
    }

    static void Die(Print p, float x, float y)
    {
        using var _ = p.Place(x, y, 1.1f, -10);
        p.Flat(Shape.Closed("-56,-40* 6,-66* 60,-36* 58,34* -2,66* -56,34*"), Ink, 8);
        p.Flat("-56,-40* 6,-66* 60,-36* 0,-8*", Light);
        p.Flat("-56,-40* 0,-8* -2,66* -56,34*", Paper);
        p.Flat("0,-8* 60,-36* 58,34* -2,66*", WindowLine);
        p.Flat(Shape.Oval(2, -37, 13, 8), Ink);
        foreach (var (pipX, pipY) in new[] { (-41, -13), (-18, 30) })
            p.Flat(Shape.Oval(pipX, pipY, 8, 11), Ink);
    }

    [Creature]
    static void Cutpurse(Print p)
    {
        p.Backdrop(Inks.Goblin, 380, 186, 178);

        // the hood flies behind her
        p.Part("330,60 420,40 490,70 560,30* 550,100 590,150* 540,190 530,290 500,390 440,440 360,420 330,300",
            Cloth with { Crease = "470,120 520,100 550,60" });

        using (p.Place(338, 256, 1.36f, 4))
        {
            p.Profile(0, 0);
            p.Flat("-54,-38* -10,-46 50,-40 90,-34* 86,6 40,16 0,10 -30,8 -52,-2*", Ink);
            p.Flat("-46,-12* -26,-24 6,-22 22,-10* -4,-2 -32,-2", Light);
            p.Flat(Shape.Circle(-28, -13, 9), Ink);
            p.Ink("-46,-54 -20,-64 20,-54", 9);
            p.Ink("-56,69 -38,70 -12,52", 7);
        }
        p.Part("350,110* 400,170 396,260 410,340 380,430* 360,380 350,300 366,220 330,160",
            Cloth with { Angle = 80, Bend = .3f, Halo = 5 });
        p.Part("""
            258,170* 256,106 300,56 370,36 450,56 510,130 520,250 490,360 440,440 380,470 320,452 296,420*
            360,400 410,320 416,220 380,140 320,128
            """, Cloth with { Gain = .6f, Rim = 2.2f });

        // she looks back over her shoulder
        p.Part("190,720* 210,600 260,510 330,450 420,440 510,480 580,570 610,720*",
            Cloth with { Halo = 7, Crease = "330,480 310,580 320,690 | 460,480 490,580 500,690" });
        KnifeAndPurse(p);
    }

    /// <summary>The purse still hangs from the hand that cut it off.</summary>
    static void KnifeAndPurse(Print p)
    {
        using var _ = p.Place(2, 34, .88f);
        p.Ink("110,316 84,350 80,380", 12, p.Inks.Glow);
        p.Part("46,366* 112,366* 104,390 146,440 140,500 84,524 24,500 14,440 56,390", new Cut { Lift = .34f, Halo = 7, Solid = .7f });
        p.Part("110,250* 66,180 66,100 130,10* 122,90 138,160 176,236*",
            new Cut { Puff = .4f, Lift = .6f, Solid = .45f, Rim = 0, Halo = 7 });
        p.Part("90,230* 196,222* 200,246* 94,256*", new Cut { Lift = .3f, Halo = 5 });
        p.Limb("300,760,80 256,620,62 200,470,46 160,350,38", Cloth with { Halo = 7, Lift = .06f });
        p.Part("112,360* 206,320* 220,352* 128,396*", Cloth with { Halo = 6, Lift = .2f });
        p.Hand(HandPose.Fist, 152, 344, .92f, -10);
    }
}
