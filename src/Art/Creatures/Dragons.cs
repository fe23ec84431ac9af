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
        BeakedHead(p, 316, 290, 1.02f, 0, 24);
    }

    [Creature]
    static void StormWyvern(Print p)
    {
        p.Backdrop(Inks.Beast, 410, 196, 180);
        p.Flat(Shape.Gouges("""
            90,20,20,150,6 190,10,150,90,5 60,190,10,290,6 200,130,140,240,6 590,330,540,420,6 470,470,420,560,6 40,380,0,450,5
            """), p.Inks.Glow);

        // wings and tail swept back like a fork
        p.Limb("300,330,56 380,250,46 450,170,24 520,110,12 590,16,0", Hide with { Bend = 1.1f, Rim = 2 });
        DivingWing(p, new Cut { Bevel = 40, Solid = 1.1f, Rim = 1.6f });
        using (p.Place(602, 604, 1, 90, mirror: true)) DivingWing(p, new Cut { Bevel = 40, Solid = 1.1f, Rim = 2, Lift = .08f });

        BeakedHead(p, 250, 384, .8f, -38, 34);
    }

    /// <summary>The upper wing, folded back. Its long edge leads.</summary>
    static void DivingWing(Print p, Cut skin)
    {
        p.Part("""
            250,340* 170,230 156,120 210,50 340,4* 290,50 276,96* 306,96 336,120* 312,150 312,190* 346,196 366,226* 350,260 330,310*
            """, skin with { Crease = "176,110 230,84 276,96 | 176,130 250,140 312,190", CreaseWidth = 7 });
        p.Limb("172,108,11 230,78,8 336,120,0", Horn with { Halo = 2 });
        p.Limb("176,126,11 260,150,8 366,226,0", Horn with { Halo = 2 });
        p.Limb("280,340,24 190,240,20 164,130,16 220,50,11 334,2,0", Horn);
        p.Part("156,140* 120,120 100,70* 140,90 180,96*", Horn);
    }

    /// <summary>A wyvern's head that looks left, about 300 long. Its neck joins at (x, y).</summary>
    static void BeakedHead(Print p, float x, float y, float scale, float turn, float open)
    {
        using var _ = p.Place(x, y, scale, turn);
        SKPath Jaw(SKPath shape) => shape.Turned(-open, 0, 20);

        p.Flat(Jaw(Shape.Closed("-196,40* -100,-30 0,-40 20,30* -60,60")), Mouth);
        p.Flat("-230,0* -100,-10 10,4 10,60* -80,60", Mouth);
        p.Part(Jaw(Shape.Closed("20,6* 50,50 20,96 -50,92 -130,70 -220,30* -140,38 -70,36 -20,24")), Hide);
        p.Flat(Jaw(Shape.Teeth("-26,24 -70,38 -140,40 -190,34", 5, 24, .5f, 3)), p.Inks.Light);
        p.Flat(Shape.Teeth("-200,2 -130,2 -60,10 -20,16", 5, 24, .5f, 5), p.Inks.Light);

        p.Part("""
            -258,76* -284,20 -270,-30 -220,-62 -160,-78 -120,-112 -60,-124 0,-104 44,-60 60,0 30,60*
            -20,22 -90,8 -170,0 -226,10*
            """, Hide with { Crease = "-200,-20 -150,-30 -100,-10 -30,0" });
        p.Part("-70,-104* 0,-140 70,-140 140,-176* 120,-114 70,-80 -10,-58*", Horn);
        p.Eye(EyeKind.Slit, -96, -56, .78f, -4);
        p.Ink("-244,-24 -226,-34 -208,-28", 10);
    }

    [Creature]
    static void EmberDrake(Print p)
    {
        p.Backdrop(Inks.Beast, 350, 190, 180);
        Smoke(p, (120, 234, 14), (134, 200, 22), (168, 164, 32), (160, 112, 38), (206, 84, 34), (196, 36, 40), (244, 14, 30));
        Smoke(p, (66, 236, 14), (58, 200, 22), (76, 160, 30), (50, 116, 36), (84, 76, 34), (54, 30, 38));

        // a crest of coals from the brow to the back
        foreach (var (x, y, size, turn) in new[] { (590, 330, 1.1f, 70), (560, 230, 1.2f, 55), (500, 150, 1.3f, 38), (420, 100, 1.3f, 16), (336, 100, 1.1f, -4) })
            Coal(p, x, y, size, turn);

        p.Part("300,420* 420,130 500,170 570,260 640,420 660,700* 240,700* 270,560", Hide with { Gain = .7f, Solid = 1, Crease = "470,300 470,420 380,560" });

        // heavy jaws, fire along their seam
        p.Part("56,400* 120,390 240,400 360,410* 430,400 430,510 350,556 230,552 120,520 62,470", Hide with { Lift = .06f });
        p.Flat("50,396* 110,380 170,396 230,384 300,400 390,420* 300,430 230,414 170,428 110,412 60,424*", Amber);
        p.Flat("120,424* 138,366 152,336* 166,372 168,426* | 250,420* 262,370 276,346* 290,378 294,428*", p.Inks.Light);

        p.Part("""
            40,404* 24,340 32,280 70,240 130,232 180,244 220,200 280,136 350,116 430,140 480,220 480,340 460,440 410,490*
            400,440 360,410 300,396 230,378 170,392 110,374 64,400
            """, Hide with { Crease = "80,340 180,350 300,350 | 200,260 250,300 320,310 | 416,440 410,340 370,270" });
        p.Flat("62,398* 66,430 84,474* 98,430 102,378* | 182,392* 192,424 208,460* 222,420 224,380* | 312,398* 322,428 338,456* 350,430 354,408*", p.Inks.Light);

        p.Flat("64,290* 84,262 116,268* 104,292 84,302", Ink);
        p.Flat("74,288* 88,272 106,274* 98,288", Amber);
        p.Eye(EyeKind.Slit, 278, 230, 1, -6);
        p.Part("206,236* 236,170 310,150 370,180 400,230* 340,202 280,196", Horn);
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
