using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class UndeadBosses
{
    static readonly Cut Cloth = new() { Bevel = 60, Bend = .4f, Solid = 1.1f, Rim = 1.8f, Gain = .8f };

    [Boss]
    static void Lich(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 196, 178);
        p.Part(p.Whole("-10,430* 90,440 180,480 270,560 300,700* -10,700*"),
            Cloth with { Crease = "170,500 140,580 100,690 | 430,500 460,580 500,690" });

        foreach (var (x, top) in new[] { (190, 108), (410, 108), (244, 98), (356, 98), (300, 90) }) Candle(p, x, top);
        p.Skull(300, 290, .9f, sparks: false);
        foreach (int x in new[] { 250, 347 })
        {
            p.Flat(Shape.Circle(x, 290, 23), p.Inks.Accent);
            p.Flat(Shape.Circle(x, 290, 14), BossEyes);
        }
        Crown(p);
        BookOfBones(p);
    }

    static void Candle(Print p, float x, float top)
    {
        using var _ = p.Place(x, top);
        p.Part("-20,4* 19,0* 22,150* -22,150*", new Cut { Lift = .5f, Solid = .5f, Rim = 0, Halo = 6 });
        p.Flame(0, 8, .48f);
    }

    static void Crown(Print p) => p.Part("""
        160,126* 190,138* 218,172* 244,140* 272,176* 300,136* 328,176* 356,140* 382,172* 410,138* 440,126*
        424,236* 300,270 176,236*
        """, new Cut { Lift = .2f, Rim = 1.8f, Solid = .8f, Halo = 7, Bevel = 20 });

    static void BookOfBones(Print p)
    {
        const string cover = "300,534* 236,492 90,506* 70,700* 530,700* 510,506* 364,492";
        p.Flat(cover, Ink, 6);
        p.Flat(cover, Blood);
        var page = new Cut { Lift = .5f, Solid = .5f, Bevel = 24, Halo = 4, Rim = 0 };
        p.Part("300,556* 240,512 114,526* 100,700* 300,700*", page);
        p.Part("300,556* 360,512 486,526* 500,700* 300,700*", page);

        // what it says
        p.Flat("206,540 236,550 238,574 226,584 224,602 188,602 186,584 174,574 176,550", Ink);
        p.Flat(Shape.Join(Shape.Circle(192, 568, 8), Shape.Circle(220, 568, 8)), Light);
        p.Ink("340,566 380,552 440,556 | 340,588 390,576 440,580 | 340,610 380,600 440,604", 11);
    }

    [Boss]
    static void WraithLord(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 196, 184);

        // the cloak rises like two torn wings
        p.BothSides(() => p.Part("""
            0,420* 70,400 140,350 200,270 300,150* 290,250 312,330* 280,390 306,480* 264,530 286,640* 250,700* 0,700*
            """, Cloth with { Gain = .35f, Rim = 2.6f, Crease = "60,430 170,360 270,240", CreaseWidth = 8 }));

        // horns wider than the moon, a helmet with nobody in it
        p.BothSides(() => p.Limb("70,180,34 150,170,34 216,116,27 230,44,17 200,-20,0",
            new Cut { Bend = 1, Period = 14, Solid = .8f, Rim = 1.8f, Lift = .2f }));
        p.Part(p.Whole("-10,60* 0,54* 60,80 112,150 122,250 108,360 66,450 0,510* -10,500*"),
            new Cut { Lift = .16f, Rim = 1.8f, Solid = .85f, Crease = "300,60 300,190" });
        Mist(p);
    }

    /// <summary>Nobody is in the helmet, only cold mist that drifts out of it.</summary>
    static void Mist(Print p)
    {
        var (mist, pale) = (Inks.Undead.Accent, Inks.Undead.Light);
        var face = p.Whole("-10,206* 0,200* 34,226 94,236* 90,340 60,420 0,478* -10,470*");
        p.Flat(face, Ink);
        p.Lines(face, (x, y) => y + MathF.Sin(x * .05f + y * .02f) * 9, (_, y) => (y - 290) / 200, 15,
            (_, y, _) => mist.Towards(pale, (y - 330) / 160), .5f);
        p.Eye(EyeKind.Glow, 254, 280, 1, mirror: true, colour: pale);
        p.Eye(EyeKind.Glow, 346, 280, 1, colour: pale);

        var flood = Shape.Closed("300,470* 340,500 440,500 520,560 560,700* 40,700* 80,560 160,500 260,480");
        p.Lines(flood, (x, y) => y + MathF.Sin(x * .03f + y * .02f) * 13,
            (x, y) => .62f - MathF.Abs(x - 300) / 420 - MathF.Abs(y - 540) / 700, 19,
            (_, _, tone) => mist.Towards(pale, (tone - .3f) * 2.4f), .5f);
    }
}
