using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

/// <summary>Small, but on fire inside.</summary>
static class Whelps
{
    static readonly Cut Hide = new() { Lift = .14f, Rim = 1.7f, Solid = .75f };

    [Creature]
    static void DrakeBrood(Print p)
    {
        p.Backdrop(Inks.Beast, 310, 190, 172);
        Hatchling(p, 440, 250, .95f, 10, true);
        Hatchling(p, 310, 160, 1.05f, 14, false);
        Hatchling(p, 170, 310, 1, 4, false);

        // the third still wears its egg
        p.Part("92,240* 104,170 166,124 236,156 266,244* 240,226 222,250* 196,226 172,254* 146,226 120,252*",
            new Cut { Lift = .44f, Halo = 6, Rim = 1.5f });

        // nest of bones
        p.Part("-20,700* 0,540 120,500 300,510 480,500 600,540 620,700*", new Cut { Gain = 0 });
        foreach (var (x, y, turn) in new[]
        {
            (90, 512, -8), (500, 506, 10), (300, 506, -3), (180, 570, 14), (430, 572, -14), (300, 606, 3),
        })
            p.Bone(x, y, .82f, turn);
    }

    static void Hatchling(Print p, float x, float y, float scale, float turn, bool mirror)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        p.Limb("40,30,40 70,120,42 70,220,50 60,340,60", Hide with { Bend = 1 });
        p.Part("30,-80* 60,-130 110,-150* 100,-100 80,-60*", Hide);
        p.Part("-110,50* -50,40 30,20 60,50 30,90 -30,100 -84,84*", Hide with { Lift = .24f });
        p.Flat("-120,-4* 20,0* 30,40* -104,54*", Mouth);
        p.Part("-60,40 -20,24 20,30 0,56 -50,60", new Cut { Fill = Tongue, Halo = 2 });
        p.Part("-136,-8 -132,-40 -90,-54 -60,-90 0,-110 60,-90 90,-30 80,30 30,44* 10,10 -60,4 -120,6", Hide with { Lift = .2f });
        p.Flat("-122,4* -112,26 -102,4* | -90,4* -82,20 -74,4*", p.Inks.Light);
        p.Part("0,-96* 20,-140 60,-170* 62,-120 44,-84*", Hide with { Lift = .2f });
        p.Eye(EyeKind.Round, -8, -46, .82f);
        p.Ink("-120,-28 -110,-34 -102,-28", 7);
    }

    [Creature]
    static void SootImp(Print p)
    {
        p.Backdrop(Inks.Beast, 350, 190, 172);

        // tail, body, log
        p.Limb("440,560,16 540,520,15 580,450,13 556,380,11", Hide with { Rim = 2.2f });
        p.Part("520,390* 550,306* 604,376* 562,374*", Hide with { Lift = .2f });
        p.Part("330,360 440,350 500,430 500,600 270,600 280,460", Hide with { Gain = .8f });
        p.Limb("-40,580,56 300,566,58 640,580,56", new Cut { Lift = .2f, Rim = 1.6f, Solid = 1 });
        p.Limb("350,440,24 310,500,22 300,560,20", Hide with { Halo = 5 });

        // ears and horns, a head as round as a ball
        p.Part("480,200* 530,140 630,130* 600,210 540,262 470,266*",
            Hide with { Lift = .16f, Rim = 2, Crease = "490,224 540,190 600,156", Halo = 6 });
        p.Part("250,170* 190,140 96,150* 130,210 200,236 260,220*", Hide with { Lift = .2f });
        p.Limb("300,130,34 262,96,28 236,50,17 250,4,0", Hide with { Lift = .36f, Halo = 5 });
        p.Limb("420,128,36 466,96,29 492,48,18 476,0,0", Hide with { Lift = .34f, Rim = 2, Halo = 5 });
        p.Part("360,70 450,96 504,170 514,270 470,360 380,404 290,396 214,340 196,240 220,150 280,90", Hide with { Lift = .06f });

        // a cheek full of air, and lips that blow
        p.Part("262,270* 226,276 186,292* 176,316 190,340* 230,356 270,360*", Hide with { Lift = .3f, Halo = 5 });
        p.Flat(Shape.Oval(186, 316, 11, 19), Ink);
        p.Part(Shape.Oval(346, 306, 104, 92), Hide with { Lift = .24f, Halo = 5 });
        p.Eye(EyeKind.Slit, 384, 176, 1.05f, -14);
        p.Eye(EyeKind.Slit, 254, 178, .9f, 14, mirror: true);

        // the flame leans away from its breath
        p.Flame(84, 534, 1.5f, -24);
        var breath = Shape.Gouges("160,300,66,284,13,-6 154,322,50,334,16,-5 160,344,70,388,13,-4");
        p.Flat(breath, Ink, 5);
        p.Flat(breath, p.Inks.Light);
    }
}
