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
        foreach (var (x, top) in new[] { (204, 124), (396, 124), (252, 96), (348, 96), (300, 74) }) Candle(p, x, top);
        foreach (int x in new[] { 246, 350 })
        {
            p.Flat(Shape.Circle(x, 306, 24), p.Inks.Accent);
            p.Flat(Shape.Circle(x, 306, 14), BossEyes);
        }
        p.Ink("190,262 226,250 286,300 | 410,262 374,250 314,300", 17);
        Crown(p);
        BookOfBones(p);
    }

    static void Candle(Print p, float x, float top)
    {
        using var _ = p.Place(x, top);
        p.Part("-18,2* 16,-4* 20,160* -20,160*", new Cut { Lift = .5f, Solid = .5f, Rim = 0, Halo = 6 });
        p.Flame(0, 2, .42f);
    }

    static void Crown(Print p) => p.Part("""
        162,150* 190,190* 204,200 228,158* 252,204 276,160* 300,206 324,160* 348,204 372,158* 396,200 410,190* 438,150*
        428,244 364,266 300,272 236,266 172,244*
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

    /// <summary>A broken crown still rests on the hood that the wind has emptied.</summary>
    [Boss]
    static void WraithLord(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 206, 170);

        // the wind lifts his torn cloak to both sides
        p.BothSides(() => p.Part("""
            40,330* 130,300 210,230 320,90* 320,250* 284,200* 290,290 320,390* 262,340 236,290* 240,380 262,470* 206,420 180,350*
            176,440 190,540* 100,500
            """, Cloth with { Bevel = 30, Gain = .9f, Rim = 2.6f }));
        p.Part(p.Whole("-10,430* 90,440 160,500 220,600 240,700* -10,700*"), Cloth with { Crease = "230,500 200,690 | 370,500 400,690" });

        var hood = p.Whole("-10,190* 90,190* 132,270 142,350 116,440 50,500 -10,510*");
        p.Part(Shape.Fur(hood, 40, 44, 90, 4, at => at.Y > 420 ? 1 : 0), Cloth with { Bevel = 46, Gain = 1, Lift = .06f });
        Mist(p);
        BrokenCrown(p);
    }

    /// <summary>Where a face should be, cold mist drifts round two lights.</summary>
    static void Mist(Print p)
    {
        var (mist, pale) = (Inks.Undead.Accent, Inks.Undead.Light);
        var opening = p.Whole("-10,216* 60,226 96,280 98,350 72,420 0,466* -10,460*");
        p.Flat(opening, Ink, 4);
        p.Lines(opening, (x, y) => y + 26 * MathF.Sin(x * .03f + y * .02f) + (Noise.At(x * .014f, y * .03f, 5) - .5f) * 60,
            (_, y) => .2f + (y - 280) / 340, 16, (_, y, _) => mist.Towards(pale, (y - 330) / 160), .4f);
        p.Eye(EyeKind.Glow, 256, 332, .9f, mirror: true, colour: pale);
        p.Eye(EyeKind.Glow, 344, 332, .9f, colour: pale);
    }

    /// <summary>Taller than the face below it; one of its points has been struck off.</summary>
    static void BrokenCrown(Print p)
    {
        var iron = new Cut { Lift = .14f, Solid = .8f, Rim = 1.8f, Halo = 7, Bevel = 24 };
        p.Part("""
            180,256* 164,60* 204,150* 214,166* 226,140* 234,10* 262,130* 274,150* 284,130* 300,-30* 316,130* 326,150* 340,130*
            350,84* 362,96* 372,70* 380,140* 388,166* 398,150* 436,60* 420,256* 360,280 300,286 240,280
            """, iron);
        p.Part("170,222* 236,244 300,250 364,244 430,222* 426,258* 364,282 300,288 236,282 174,258*",
            iron with { Bevel = 10, Lift = .36f });
    }
}
