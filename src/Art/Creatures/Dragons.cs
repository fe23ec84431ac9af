using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Dragons
{
    static readonly Cut Hide = new() { Solid = .8f, Rim = 1.6f };
    static readonly Cut Horn = Hide with { Lift = .14f, Bend = 1.1f };
    static readonly Cut Sail = new() { Bevel = 40, Solid = 1.05f, Rim = 1.6f, Lift = .06f };

    [Creature]
    static void Wyvern(Print p)
    {
        p.Backdrop(Inks.Beast, 360, 180, 180);
        p.Wing(WingKind.Leather, 300, 420, 1.34f, 14);

        const string neck = "330,300,52 316,380,56 330,460,66 380,540,84 430,640,104 450,740,120";
        p.Flat(Shape.Teeth(Shape.SideOf(neck, inset: 5), 9, -40, .9f, 3, .1f), Ink);
        p.Limb(neck, Hide with { Bend = 1.1f, Gain = .85f, Period = 15 });
        p.Part("260,190* 330,150 410,170* 360,196 330,240*", Horn);
        p.WyvernHead(316, 290, 1.02f);
    }

    [Creature]
    static void StormWyvern(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 190, 182);
        p.Inked("560,-10* 500,90* 534,96* 452,210* 474,118* 440,112* 500,-10* | 40,-10* 96,70* 66,80* 140,190* 116,96* 146,86* 100,-10*", Light, 7);

        // it rises against the storm: wings like a V, a neck like an S
        p.Wing(WingKind.Leather, 372, 480, 1.22f, 4, gain: .6f);
        p.Wing(WingKind.Leather, 228, 480, 1.22f, -4, mirror: true);
        p.Part("180,720* 200,560 250,470 350,470 400,560 430,720*", Hide with { Gain = .7f, Period = 15 });
        const string neck = "310,640,84 340,540,66 390,450,50 370,360,44 300,320,42 270,260,42 310,190,42";
        p.Flat(Shape.Teeth(Shape.SideOf(neck, inset: 5), 11, -30, .9f, 3, .1f), Ink);
        p.Limb(neck, Hide with { Bend = 1.1f, Period = 14, Halo = 7, Lift = .08f });
        p.WyvernHead(316, 178, .86f, 4, 34);
    }

    [Creature]
    static void EmberDrake(Print p)
    {
        p.Backdrop(Inks.Beast, 350, 180, 180);
        p.Place(4, 30, .95f);
        Smoke(p, "76,258,4 64,224,11 80,184,17 66,138,19 84,90,14 72,46,8 84,10,0");
        Smoke(p, "110,240,4 118,206,12 144,164,20 134,112,23 164,60,18 156,6,10 172,-34,0");

        // spines that glow like coals where they grow
        foreach (var (x, y, size, turn) in new[]
        {
            (560, 470, 1.2f, 74), (530, 370, 1.3f, 62), (494, 276, 1.35f, 46), (440, 196, 1.4f, 28), (364, 160, 1.3f, 8),
        })
            Spine(p, x, y, size, turn);
        p.Part("340,240* 420,190 476,250 516,340 544,460 560,700* 190,700* 250,580 330,500",
            Hide with { Gain = .75f, Solid = 1, Period = 15, Crease = "460,300 470,440 400,640" });

        // fire in the throat, lower jaw
        p.Flat("70,360* 220,380 420,370 400,470 240,470 100,440*", Mouth);
        p.Flat("180,404* 240,378 420,372 410,460 270,462", Blood);
        p.Flat("238,412* 290,392 420,380 410,452 300,444", Amber);
        p.Part("96,410* 112,446 180,462 250,462 310,448 370,400* 450,400 450,480 390,550 300,560 200,536 124,508 84,470",
            Hide with { Lift = .06f, Crease = "400,440 350,500 260,510" });
        p.Flat("104,446* 112,396 134,454* | 154,460* 168,422 184,464* | 200,464* 214,430 230,464* | 246,464* 262,432 278,460*",
            p.Inks.Light);

        // a short broad muzzle under a heavy brow
        p.Flat("""
            62,360* 78,430 100,370* | 112,370* 124,404 140,370* | 152,368* 168,410 186,372* | 200,376* 216,414 234,384* |
            250,390* 266,420 282,396*
            """, p.Inks.Light);
        p.Part("""
            52,366* 28,330 30,284 58,246 104,232 146,244 186,242 226,206 280,168 350,156 420,184 460,250 462,340 430,420 384,446*
            350,424 300,398 250,392 200,372 150,370 100,372
            """, Hide with
        {
            Crease = "50,324 110,326 170,300 210,270 | 150,352 210,330 290,350 | 384,430 400,360 360,310",
            CreaseWidth = 7,
        });
        p.Flat("58,296* 66,268 98,260* 92,284 76,294", Ink);
        p.Eye(EyeKind.Slit, 262, 256, 1.05f, -8);
        p.Part("196,252* 230,206 290,176 360,164 420,130 500,124* 450,180 390,220 320,226 250,226", Horn with { Halo = 5 });
        p.Part("370,330* 420,310 480,330 530,316* 500,370 440,390 384,380*", Horn);
    }

    /// <summary>A curved spine, black at its tip and white hot at its root.</summary>
    static void Spine(Print p, float x, float y, float size, float turn)
    {
        using var _ = p.Place(x, y, size, turn);
        var spine = Shape.Closed("-44,40* -36,-20 -8,-70 40,-124* 30,-70 40,-20 44,40*");
        p.Flat(spine, Ink, 5);
        foreach (var (share, colour) in new[] { (.84f, Blood), (.66f, Amber), (.42f, Light) })
            p.Flat(spine.Scaled(share, 0, 50), colour);
    }

    static void Smoke(Print p, string curl) => p.Limb(curl,
        new Cut { Fill = p.Inks.Ground, Light = p.Inks.Accent, Glow = p.Inks.Accent, Rim = 0 });
}
