/*
 * Paints two burning beasts on a Print, each built up from the backdrop to the eyes. Fire is made
 * by layering: Flames and Cracks draw the same shape several times, smaller or thinner and in a
 * brighter colour each time. Flames fills the outline as well as its tongues, so the callers draw
 * the solid body or collar straight afterwards to cover the middle and leave fire only at the
 * edge.
 */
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

        // Used for the flames and the body alike, so that the fire stays on the edge when the
        // serpent is reshaped.
        const string body = "282,330,52 330,390,54 390,450,60 350,540,68 240,600,76 120,700,86 60,800,90";
        // The fire burns at full weight down to y 560 and at .4 along the lower coils.
        Flames(p, Shape.Tube(body), 70, 50, -70, at => at.Y < 560 ? 1 : .4f);
        p.Limb(body, Glowing with { Bend = 1.1f });

        // the hood is spread and burns along its edge
        var hood = Shape.Closed("270,70 330,84 400,130 436,200 420,270 370,330 330,390 230,390 190,330 130,270 108,200 140,130 210,84");
        // Only the upper left edge burns, since both tests must hold: 140,130 does, 400,130 fails
        // on x and 108,200 fails on y, because 200 is not below 200.
        Flames(p, hood, 104, 64, -90, at => at.Y < 200 && at.X < 380 ? 1 : 0);
        p.Part(hood,
            Glowing with { Along = "272,60 272,400", Crease = "210,150 190,250 240,370 | 334,150 354,250 300,370", CreaseWidth = 7 });

        // head and fangs
        p.Flat("214,250* 272,226 330,250* 322,330 272,366 222,330", Mouth);
        p.Flat("226,252* 234,296 246,332* 260,290 262,250* | 318,252* 310,296 298,332* 284,290 282,250*", Light);
        // The head follows mouth and fangs, and its lower edge covers the roots of the fangs.
        p.Part("272,96 326,112 360,170 352,236 334,272* 272,246 210,272* 192,236 184,170 218,112",
            new Cut { Solid = .8f, Rim = 1.6f, Halo = 6, Lift = .08f });
        p.Eyes(EyeKind.Slit, 272, 190, 46, .86f, -18);
    }

    /// <summary>Flames that lick from an outline.</summary>
    static void Flames(Print p, SKPath outline, float length, float width, float lean, Func<SKPoint, float> where)
    {
        // A black rim at full length goes down first, then the colours. For a length of 70 the
        // tongues are 70, 51.8 and 28 long; the other arguments stay the same so that the passes
        // match.
        p.Flat(Shape.Fur(outline, length, width, lean, 5, where), Ink, 6);
        foreach (var (share, colour) in new[] { (1f, Blood), (.74f, Amber), (.4f, Light) })
            p.Flat(Shape.Fur(outline, length * share, width, lean, 5, where), colour);
    }

    [Creature]
    static void CinderHound(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 176, 178);
        // Enlarging by 1.1 would push the middle line from 300 to 330; the shift of -30 brings it
        // back to 300.
        p.Place(-30, 14, 1.1f);
        var hide = new Cut { Solid = .85f, Rim = 2, Halo = 6 };
        p.Part("20,720* 60,600 140,500 230,430 370,430 460,500 540,600 580,720*", hide with { Gain = .6f, Crease = "300,480 300,690" });

        // ears like knives
        p.Part("212,210* 170,110 180,-30* 250,50 292,150*", hide with { Crease = "226,170 206,90 190,10", CreaseWidth = 9 });
        // The second ear mirrors the first by hand, x becoming 600 - x, so 212 turns into 388. It
        // is written out because its rim differs.
        p.Part("388,210* 430,110 420,-30* 350,50 308,150*", hide with { Rim = 2.4f, Crease = "374,170 394,90 410,10", CreaseWidth = 9 });

        // the collar burns and does not burn away
        var collar = Shape.Closed("90,560* 190,520 300,510 410,520 510,560* 520,640 80,640");
        // Points above y 570 burn, which takes in the top edge of the collar and leaves out its
        // base at 640.
        Flames(p, collar, 150, 62, -90, at => at.Y < 570 ? 1 : 0);
        p.Part(collar, hide with { Gain = .5f });

        // lower jaw, embers in the throat
        p.Part("246,400* 250,470 270,510 300,520 330,510 350,470 354,400*", hide with { Lift = .1f });
        p.Flat("256,410* 344,410* 338,466 300,494 262,466", Blood);
        p.Flat("270,420* 330,420* 324,456 300,470 276,456", Amber);
        // This row runs from right to left and the upper one from left to right, so that the two
        // rows of teeth face each other.
        p.Flat(Shape.Teeth("338,462 300,490 262,462", 5, 26, .66f, 3, fangs: true), p.Inks.Light);

        // a lean head
        p.Part("""
            300,132 350,138 396,176 410,236 390,296 360,340 362,400 350,424* 300,414 250,424* 238,400 240,340 210,296 190,236
            204,176 250,138
            """, hide with { Lift = .06f, Crease = "300,140 300,230" });
        p.Part("300,250 332,276 350,330 360,396 346,420* 300,410 254,420* 240,396 250,330 268,276", hide with { Lift = .3f, Solid = .7f });
        p.Flat(Shape.Teeth("248,418 300,410 352,418", 6, 30, .62f, 5, fangs: true), p.Inks.Light);
        p.Flat("264,348 300,334 336,348 326,376 300,390 274,376", Ink);
        p.Ink("300,384 300,396 300,410", 7);
        p.Ink("276,350 290,344 304,344", 5, p.Inks.Light);

        // Cracks wait until skull and muzzle are finished, and the eyes are set over them.
        Cracks(p, "252,150 236,180* 250,200 | 350,146 370,176* 356,196 | 214,290 238,310* 230,340 | 386,290 362,310* 372,344", 14);
        Cracks(p, "300,150 288,180* 312,206* 300,240", 15);
        p.Eyes(EyeKind.Slit, 300, 250, 60, .88f, -18);
    }

    static void Cracks(Print p, string lines, float width)
    {
        p.Ink(lines, width, Blood);
        // Amber at .6 of the width lies on the Blood: a crack 14 wide gets a core of 8.4 and a
        // margin of 2.8 on either side.
        p.Ink(lines, width * .6f, Amber);
    }
}
