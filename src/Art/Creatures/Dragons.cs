using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Dragons
{
    static readonly Cut Hide = new() { Solid = .8f, Rim = 1.6f };
    static readonly Cut Horn = Hide with { Lift = .14f, Bend = 1.1f };

    [Creature]
    static void Wyvern(Print p)
    {
        p.Backdrop(Inks.Beast, 400, 190, 180);
        p.Wing(WingKind.Leather, 330, 500, 1.32f, -8);

        const string neck = "330,300,52 316,380,56 330,460,66 380,540,84 430,640,104 450,740,120";
        p.Flat(Shape.Teeth(Shape.SideOf(neck, inset: 5), 9, -40, .9f, 3, .1f), Ink);
        p.Limb(neck, Hide with { Bend = 1.1f, Gain = .85f, Period = 15 });
        p.Part("260,190* 330,150 410,170* 360,196 330,240*", Horn);
        p.WyvernHead(316, 290, 1.02f);
    }

    [Creature]
    static void StormWyvern(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 180, 178);
        p.Flat(Shape.Gouges("""
            50,280,10,390,6 30,60,4,130,5 150,380,100,510,6 560,330,510,450,6
            590,60,566,130,5 480,440,430,560,6 220,20,190,110,6 400,30,366,130,6
            """), p.Inks.Glow);

        // wings and tail swept back like a fork
        p.Limb("300,300,50 310,190,30 288,100,15 306,10,0", Hide with { Rim = 2 });
        DivingWing(p, mirror: true);
        DivingWing(p, mirror: false);
        OpenBeak(p, 300, 316);
    }

    static void DivingWing(Print p, bool mirror)
    {
        using var _ = p.Place(300, 0, 1, 0, mirror);
        var bone = Horn with { Halo = 3 };
        p.Part("20,380* 120,390 200,330 250,200 256,4* 232,110 170,116* 172,200 92,196* 110,270 40,300*",
            new Cut { Bevel = 40, Solid = 1.05f, Rim = mirror ? 1.4f : 2, Lift = mirror ? 0 : .1f,
                Crease = "196,320 200,220 170,116 | 186,330 150,260 92,196", CreaseWidth = 7 });
        p.Limb("200,318,12 200,220,9 170,112,0", bone);
        p.Limb("194,328,12 154,264,9 90,190,0", bone);
        p.Limb("30,370,30 120,376,24 206,318,18 246,180,11 258,2,0", Horn);
        p.Part("196,340* 250,340 280,390* 236,376 190,366*", Horn);
    }

    /// <summary>A wyvern's head from the front, its beak wide open.</summary>
    static void OpenBeak(Print p, float x, float y)
    {
        using var _ = p.Place(x, y, 1.06f);
        p.Part("-96,30* 0,10 96,30* 104,100 70,170 0,226* -70,170 -104,100", Hide with { Lift = .1f });
        p.Flat("-82,40* 0,10 82,40* 86,100 56,156 0,200* -56,156 -86,100", Mouth);
        p.Flat("0,110 30,130 22,164 0,184* -22,164 -30,130", Tongue);
        p.Flat(Shape.Teeth("82,90 58,150 0,196 -58,150 -82,90", 8, 28, .55f, 3), p.Inks.Light);

        p.Part("0,-130 60,-112 104,-60 112,0 92,64* 50,40 0,44 -50,40 -92,64* -112,0 -104,-60 -60,-112",
            Hide with { Lift = .06f, Crease = "-70,20 -44,-10 -34,-60 | 70,20 44,-10 34,-60" });
        p.Flat(Shape.Teeth("-84,54 -48,40 -20,42", 3, 30, .6f, 5).With(Shape.Teeth("20,42 48,40 84,54", 3, 30, .6f, 5)), p.Inks.Light);
        p.Part("0,-50 30,-20 40,30 26,70 0,124* -26,70 -40,30 -30,-20", Hide with { Lift = .22f, Halo = 5 });

        p.Eye(EyeKind.Slit, -64, -22, .82f, 18, mirror: true);
        p.Eye(EyeKind.Slit, 64, -22, .82f, -18);
    }

    [Creature]
    static void EmberDrake(Print p)
    {
        p.Backdrop(Inks.Beast, 350, 190, 180);
        Smoke(p, (120, 234, 14), (134, 200, 22), (168, 164, 32), (160, 112, 38), (206, 84, 34), (196, 36, 40), (244, 14, 30));
        Smoke(p, (66, 236, 14), (58, 200, 22), (76, 160, 30), (50, 116, 36), (84, 76, 34), (54, 30, 38));

        // a crest of coals from the brow to the back
        foreach (var (x, y, size, turn) in new[]
        {
            (590, 330, 1.1f, 70), (560, 230, 1.2f, 55), (500, 150, 1.3f, 38), (420, 100, 1.3f, 16), (336, 100, 1.1f, -4),
        })
            Coal(p, x, y, size, turn);

        p.Part("300,420* 420,130 500,170 570,260 640,420 660,700* 240,700* 270,560",
            Hide with { Gain = .7f, Solid = 1, Crease = "470,300 470,420 380,560" });

        // heavy jaws, fire along their seam
        p.Part("36,400* 120,396 250,404 360,420* 450,400 460,470 420,540 330,556 210,530 100,500 44,460", Hide with { Lift = .06f });
        p.Flat("34,396* 90,388 190,404 260,390 330,400 436,440* 330,434 260,414 190,428 90,412 44,424*", Amber);
        p.Flat(Shape.Teeth("410,440 330,430 260,412 190,426 90,412 50,420", 6, 36, .5f, 4, .1f), p.Inks.Light);

        p.Part("""
            26,404* 14,340 16,280 36,226 80,204 124,214 180,236 250,220 296,170 350,140 420,146 480,190 510,260 510,340 480,420 430,466*
            400,430 330,404 260,388 190,402 90,386 50,412
            """, Hide with { Crease = "70,300 150,330 240,320 | 380,400 420,340 400,270" });
        p.Flat(Shape.Teeth("36,404 90,388 190,402 260,390 330,404 400,430", 7, 40, .5f, 7, .1f), p.Inks.Light);

        p.Flat("44,278* 62,246 98,250* 88,278 66,290", Ink);
        p.Flat("54,276* 68,256 88,258* 80,274", Amber);
        p.Eye(EyeKind.Slit, 330, 224, .94f, -2);
        p.Part("246,236* 286,170 350,140 420,160 470,210* 400,194 330,192", Horn);
    }

    static void Coal(Print p, float x, float y, float size, float turn)
    {
        using var _ = p.Place(x, y, size, turn);
        p.Flat(Shape.Closed("-44,40* -48,-20* -20,-50* 4,-84* 34,-40* 46,-10* 42,40*"), Ink, 6);
        p.Flat("-44,40* -48,-20* -20,-50* 4,-84* 34,-40* 46,-10* 42,40*", Blood);
        p.Flat("-38,40* -36,-14* -14,-34* 2,-60* 12,-20* 30,-4* 26,40*", Amber);
        p.Flat("-26,40* -24,-4* -6,-22* 2,6* 10,40*", Light);
    }

    static void Smoke(Print p, params (float X, float Y, float Radius)[] puffs) =>
        p.Part(Shape.Join(puffs.Select(puff => Shape.Circle(puff.X, puff.Y, puff.Radius))),
            new Cut { Fill = p.Inks.Ground, Light = p.Inks.Accent, Glow = p.Inks.Accent, Rim = 0, Lift = .1f });
}
