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

        // far horn, head with its pointed nose and pursed lips, near horn, ear
        p.Limb("330,110,24 296,60,18 300,6,0", Hide);
        p.Part("""
            380,70 460,100 506,170 510,260 470,350 400,400 310,406 250,380 232,346 196,340 184,324 196,306 234,300
            232,276* 200,262 164,216* 220,226 250,216 252,160 300,96
            """, Hide with { Lift = .08f });
        p.Limb("400,112,30 400,56,22 440,6,0", Hide with { Lift = .2f });
        p.Part("420,230* 470,150 580,90* 570,190 500,280 440,290*", Hide with { Lift = .2f, Crease = "440,250 500,190 560,120", Halo = 6 });

        // a cheek full of air, an eye on the fire
        p.Part(Shape.Oval(324, 318, 92, 82), Hide with { Lift = .26f, Halo = 5 });
        p.Eye(EyeKind.Slit, 310, 190, 1.1f, 6);

        // the flame leans away from its breath
        p.Flame(104, 534, 1.4f, -16);
        var breath = Shape.Gouges("168,300,92,262,13,-6 160,324,74,310,15,-5 166,348,84,358,13,-4");
        p.Flat(breath, Ink, 5);
        p.Flat(breath, p.Inks.Light);
    }
}
