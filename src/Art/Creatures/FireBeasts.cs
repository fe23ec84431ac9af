using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class FireBeasts
{
    /// <summary>A body that glows from within.</summary>
    static readonly Cut Glowing = new() { Glow = Amber, Lift = .2f, Rim = 1.6f, Solid = .9f, Period = 17, Halo = 5 };

    [Creature]
    static void FireSerpent(Print p)
    {
        p.Backdrop(Inks.Beast, 330, 190, 182);
        p.Place(6, 34, .96f);

        const string body = "282,330,52 330,390,54 390,450,60 350,540,68 240,600,76 120,700,86 60,800,90";
        Flames(p, Shape.Tube(body), 70, 50, -70, at => at.Y < 560 ? 1 : .4f);
        p.Limb(body, Glowing with { Bend = 1.1f });

        // the hood is spread and burns along its edge
        var hood = Shape.Closed("270,70 330,84 400,130 436,200 420,270 370,330 330,390 230,390 190,330 130,270 108,200 140,130 210,84");
        Flames(p, hood, 104, 64, -90, at => at.Y < 200 && at.X < 380 ? 1 : 0);
        p.Part(hood,
            Glowing with { Along = "272,60 272,400", Crease = "210,150 190,250 240,370 | 334,150 354,250 300,370", CreaseWidth = 7 });

        // head and fangs
        p.Flat("214,250* 272,226 330,250* 322,330 272,366 222,330", Mouth);
        p.Flat("226,252* 234,296 246,332* 260,290 262,250* | 318,252* 310,296 298,332* 284,290 282,250*", Light);
        p.Part("272,96 326,112 360,170 352,236 334,272* 272,246 210,272* 192,236 184,170 218,112",
            new Cut { Solid = .8f, Rim = 1.6f, Halo = 6, Lift = .08f });
        p.Eye(EyeKind.Slit, 226, 190, .86f, 18, mirror: true);
        p.Eye(EyeKind.Slit, 318, 190, .86f, -18);
    }

    /// <summary>Flames that lick from an outline.</summary>
    static void Flames(Print p, SKPath outline, float length, float width, float lean, Func<SKPoint, float> where)
    {
        p.Flat(Shape.Fur(outline, length, width, lean, 5, where), Ink, 6);
        foreach (var (share, colour) in new[] { (1f, Blood), (.74f, Amber), (.4f, Light) })
            p.Flat(Shape.Fur(outline, length * share, width, lean, 5, where), colour);
    }

    [Creature]
    static void CinderHound(Print p)
    {
        p.Backdrop(Inks.Beast, 330, 190, 180);
        var hide = new Cut { Solid = .85f, Rim = 1.7f };

        p.Part("400,190* 410,100 450,30* 474,110 460,210*", hide with { Rim = 2 });
        p.Part("300,240* 450,190 500,290 560,420 640,600 660,720* 200,720* 280,560 330,440 330,340",
            hide with { Gain = .7f, Crease = "450,330 470,460 440,640" });

        p.Part("""
            58,286 60,256 90,242 150,236 210,216 254,180 310,156 380,160 440,200 462,270 440,350 380,390 320,380*
            250,352 180,336 110,330 72,322
            """, hide with { Crease = "84,304 160,306 240,312 | 360,370 370,310 330,250" });
        p.Part("310,190* 312,90 346,8* 390,80 404,190*", hide with { Crease = "350,180 352,110 350,50" });
        p.Part("48,290 50,254 78,244 100,258 94,290 70,304", hide with { Halo = 3, Gain = .5f, Period = 10 });
        p.Ink("84,322 180,318 270,340", 8);

        Cracks(p, "150,260 190,280* 230,270 | 270,200 300,230* 290,260* 330,290* 324,330 | 400,230 380,270* 410,300* 396,340", 16);
        Cracks(p, "330,500 370,540* 360,580* 410,620", 16);
        p.Eye(EyeKind.Slit, 246, 226, .8f, 0);
        BurningCollar(p);
    }

    static void Cracks(Print p, string lines, float width)
    {
        p.Ink(lines, width, Blood);
        p.Ink(lines, width * .6f, Amber);
    }

    static void BurningCollar(Print p)
    {
        var band = Shape.Closed("286,420* 390,424 500,374 580,330* 600,380* 520,434 400,476 290,470*");
        Flames(p, band, 120, 56, -80, at => at.Y < 440 && at.X > 292 ? 1 : 0);
        p.Part(band, new Cut { Lift = .16f, Halo = 5, Rim = 1.6f });
    }
}
