using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class UndeadBosses
{
    static readonly Cut Cloth = new() { Bevel = 60, Bend = .4f, Solid = 1.1f, Rim = 1.8f, Gain = .8f };

    [Boss]
    static void Lich(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 186, 180);
        p.Part(p.Whole("-10,420* 90,430 180,480 270,560 300,720* -10,720*"),
            Cloth with { Crease = "170,500 140,580 100,690 | 430,500 460,580 500,690" });

        // a collar as high as his ears
        p.BothSides(() => p.Part("60,470* 130,400 170,310 226,230* 230,330 216,430 170,500 100,540*",
            Cloth with { Fill = Mouth, Light = p.Inks.Accent, Glow = p.Inks.Accent, Gain = 1, Halo = 6 }));

        p.Skull(300, 304, .96f, sparks: false);
        foreach (var (x, top) in new[] { (204, 124), (396, 124), (252, 96), (348, 96), (300, 74) })
            Candle(p, x, top);
        foreach (var x in new[] { 246, 350 })
        {
            p.Flat(Shape.Circle(x, 306, 24), p.Inks.Accent);
            p.Flat(Shape.Circle(x, 306, 14), BossEyes);
        }
        Crown(p);
        p.Ink("196,270 236,262 290,304 | 404,270 364,262 310,304", 16);
        BookOfBones(p);
    }

    static void Candle(Print p, float x, float top)
    {
        using var _ = p.Place(x, top);
        p.Part("-18,2* 16,-4* 20,116* -20,116*", new Cut { Lift = .5f, Solid = .5f, Rim = 0, Halo = 6 });
        p.Flame(0, 2, .42f);
    }

    static void Crown(Print p) => p.Part("""
        162,150* 190,190* 204,200 228,158* 252,204 276,160* 300,206 324,160* 348,204 372,158* 396,200 410,190* 438,150*
        428,244 364,266 300,272 236,266 172,244*
        """, new Cut { Lift = .2f, Rim = 1.8f, Solid = .8f, Halo = 7, Bevel = 20 });

    static void BookOfBones(Print p)
    {
        const string cover = "300,534* 236,492 90,506* 70,700* 530,700* 510,506* 364,492";
        p.Inked(cover, Blood, 6);
        var page = new Cut { Lift = .5f, Solid = .5f, Bevel = 24, Halo = 4, Rim = 0 };
        p.Part("300,556* 240,512 114,526* 100,700* 300,700*", page);
        p.Part("300,556* 360,512 486,526* 500,700* 300,700*", page);

        // what it says
        p.Flat("206,540 236,550 238,574 226,584 224,602 188,602 186,584 174,574 176,550", Ink);
        p.Flat(Shape.Join(Shape.Circle(192, 568, 8), Shape.Circle(220, 568, 8)), Light);
        p.Ink("340,566 380,552 440,556 | 340,588 390,576 440,580 | 340,610 380,600 440,604", 11);
    }

    /// <summary>A crown that still sits where a head was.</summary>
    [Boss]
    static void WraithLord(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 196, 178);

        // a torn cloak that the wind holds up
        p.BothSides(mirror => p.Part("""
            40,420* 130,340 190,250 228,150 262,50* 276,130 268,200* 310,150* 304,250 286,320* 340,300* 340,720* 40,720*
            """, Cloth with { Bevel = 50, Gain = .7f, Rim = mirror ? 1 : 2.6f, Crease = "250,90 236,260 180,420 | 300,190 280,330 230,480" }));

        // a coat of plates that nobody wears
        p.Part(p.Whole("-10,470* 60,470 130,440 200,480 240,560 250,720* -10,720*"),
            Cloth with { Gain = .9f, Halo = 7, Crease = "300,480 300,700" });
        p.Flat(p.Whole("-10,150* 90,170 124,250 116,350 84,430 40,490 -10,500*"), Ink, 6);
        p.BothSides(mirror => WhiteHair(p, mirror));
        p.BothSides(() =>
        {
            p.Flat("10,334* 50,300 84,276 122,226* 112,290 90,320 54,338", Inks.Undead.Accent);
            p.Flat("26,328* 56,307 86,288 106,262* 98,294 80,314 52,328", Inks.Undead.Light);
        });
        BrokenCrown(p);
    }

    /// <summary>All that is left of him.</summary>
    static void WhiteHair(Print p, bool mirror)
    {
        var hair = Shape.Closed("60,200* 126,200 158,270 168,360 196,450 190,560* 160,510 140,590* 122,500 96,540* 100,440 118,350 112,270");
        p.Part(hair, new Cut
        {
            Light = Inks.Undead.Light, Glow = Inks.Undead.Accent, Accent = Inks.Undead.Accent, Angle = 84, Bend = .25f,
            Solid = 1, Lift = mirror ? .3f : .2f, Rim = 2, Halo = 6, Period = 14,
        });
    }

    /// <summary>One of its points has been struck off.</summary>
    static void BrokenCrown(Print p)
    {
        var iron = new Cut { Lift = .16f, Solid = .75f, Rim = 2, Halo = 7, Bevel = 20 };
        p.Part("""
            176,210* 130,50* 190,130* 206,150* 214,120* 208,10* 246,120* 262,140* 272,110* 300,-40* 328,110* 338,140* 354,122*
            366,80* 374,96* 384,72* 392,120* 396,150* 412,130* 470,50* 424,210* 366,238 300,246 234,238
            """, iron);
        p.Part("170,186* 234,214 300,222 366,214 430,186* 424,224* 366,250 300,258 234,250 176,224*",
            iron with { Bevel = 10, Lift = .4f });
    }
}
