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
        p.Backdrop(Inks.Beast, 350, 186, 180);
        var hide = new Cut { Solid = .85f, Rim = 1.9f };

        // it burns along its back
        var back = Shape.Closed("400,240* 450,230 490,290 520,380 550,480 590,720* 200,720* 270,580 330,440 340,340");
        Flames(p, back, 130, 60, -70, at => at.X > 420 && at.Y < 560 ? 1 : 0);
        p.Part(back, hide with { Gain = .7f, Crease = "430,330 440,460 400,640" });
        p.Part("390,180* 420,90 474,10* 486,110 458,210*", hide with { Rim = 2.2f, Halo = 5 });

        // lean jaws, embers between the teeth
        p.Flat("80,320* 200,330 330,350* 330,410 190,400 96,376*", Blood);
        p.Flat("150,352* 240,346 340,356* 320,392 220,384", Amber);
        p.Part("92,360* 106,386 190,392 280,388 350,340* 420,350 410,420 340,446 250,436 160,416 100,396", hide with { Halo = 5, Lift = .06f });
        p.Flat(Shape.Teeth("300,386 200,392 104,384", 7, 24, .6f, 3, fangs: true), p.Inks.Light);
        p.Part("""
            50,300 46,262 76,240 140,238 200,214 246,170 304,140 380,146 446,190 470,264 450,350 400,396 350,390*
            320,352 250,334 180,334 110,332 66,326
            """, hide with { Crease = "80,306 160,300 230,270 | 350,380 372,320 330,260", CreaseWidth = 7 });
        p.Flat(Shape.Teeth("76,326 180,332 250,332 320,350", 8, 28, .6f, 5, fangs: true), p.Inks.Light);
        p.Part("300,180* 306,80 346,-10* 392,70 402,186*", hide with { Crease = "350,170 352,100 350,40", Halo = 5 });
        p.Part("40,294 42,258 70,246 94,258 90,292 64,308", hide with { Halo = 3, Gain = .5f, Period = 10 });

        Cracks(p, "300,170 330,210* 316,244* 356,280* 350,330 | 420,210 398,256* 430,290* 410,350 | 150,256 186,276* 220,262", 15);
        Cracks(p, "330,520 366,556* 352,596* 400,640 | 440,420 470,460* 454,500* 490,540", 15);
        p.Eye(EyeKind.Slit, 246, 222, .92f, -4);
    }

    static void Cracks(Print p, string lines, float width)
    {
        p.Ink(lines, width, Blood);
        p.Ink(lines, width * .6f, Amber);
    }
}
