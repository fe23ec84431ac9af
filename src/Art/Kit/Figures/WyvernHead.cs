/*
 * Prints a beaked head in profile: the mouth's two halves, the lower beak with its teeth, the
 * upper teeth, then the upper head, horn and eye over them. Lower parts pass through Jaw and so
 * open together; the rest stays fixed.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Kit;

public static class WyvernHeadFigure
{
    static readonly Cut Hide = new() { Solid = .8f, Rim = 1.6f };

    /// <summary>A wyvern's beaked head that looks left, about 300 long. Its neck joins at (x, y).</summary>
    /// <param name="open">How far the beak opens, in degrees.</param>
    public static void WyvernHead(this Print p, float x, float y, float scale = 1, float turn = 0, float open = 24)
    {
        using var _ = p.Place(x, y, scale, turn);
        // Turns about the hinge at (0, 20). With open at 24 the lower tip goes from (-220, 30) to
        // about (-197, 119).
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
        p.Part("-70,-104* 0,-140 70,-140 140,-176* 120,-114 70,-80 -10,-58*", Hide with { Lift = .14f, Bend = 1.1f });
        // Eye places itself within the head's frame, and as it looks left by itself it needs no
        // mirroring.
        p.Eye(EyeKind.Slit, -96, -56, .78f, -4);
        p.Ink("-244,-24 -226,-34 -208,-28", 10);
    }
}
