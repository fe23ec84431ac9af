/*
 * Paints three dragon cards on a Print from back to front: later shapes cover earlier ones, so the
 * order of calls is part of each picture. The methods marked [Creature] are the entry points. They
 * start with Backdrop and lay outlines, written as strings of points, over it. EmberDrake hands
 * its repeated pieces to Spine and Smoke, which draw within the placement it has set. A Cut holds
 * the look of a surface, and a with expression copies it, so varying Hide for one part leaves the
 * shared one as it was.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Dragons
{
    static readonly Cut Hide = new() { Solid = .8f, Rim = 1.6f };
    /// <summary>
    /// Static fields are set from top to bottom, so Hide must stay above Horn, which copies its
    /// Solid and Rim.
    /// </summary>
    static readonly Cut Horn = Hide with { Lift = .14f, Bend = 1.1f };
    static readonly Cut Sail = new() { Bevel = 40, Solid = 1.05f, Rim = 1.6f, Lift = .06f };

    [Creature]
    static void Wyvern(Print p)
    {
        p.Backdrop(Inks.Beast, 360, 180, 180);
        p.Wing(WingKind.Leather, 300, 420, 1.34f, 14);

        // One list feeds both ridge and neck, so a moved point moves both. The third number is
        // thickness, from 52 under the head to 120 at the body.
        const string neck = "330,300,52 316,380,56 330,460,66 380,540,84 430,640,104 450,740,120";
        p.Flat(Shape.Teeth(Shape.SideOf(neck, inset: 5), 9, -40, .9f, 3, .1f), Ink);
        p.Limb(neck, Hide with { Bend = 1.1f, Gain = .85f, Period = 15 });
        p.Part("260,190* 330,150 410,170* 360,196 330,240*", Horn);
        p.WyvernHead(316, 290, 1.02f);
    }

    /// <summary>Seen from below, as black as a paper cut, for the length of a flash.</summary>
    [Creature]
    static void StormWyvern(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 190, 0);
        const string flash = """
            150,-20* 96,70* 140,64* 20,170* 74,176* -20,300* 60,296* 24,390* 120,360* 150,450* 206,400* 236,520* 196,514* 250,660*
            306,500* 264,508* 312,400* 380,460* 400,366* 500,420* 484,320* 620,330* 540,230* 600,214* 500,120* 552,104* 440,-20*
            """;
        // Widest first: spreads of 22, 14, 6 and none leave each colour showing as a band around
        // the next. In reverse order the Ink would bury the rest.
        p.Flat(flash, Ink, 22);
        p.Flat(flash, Blood, 14);
        p.Flat(flash, Amber, 6);
        p.Flat(flash, Light);

        // Placed only after the flash, which keeps card coordinates. From here to the end of the
        // method 0,0 lies at 300,292.
        p.Place(300, 292, .88f, -14);
        p.BothSides(0, 0, _ =>
        {
            // the skin lets a little of the flash through between the fingers
            p.Flat("""
                10,-70* 60,-92 110,-142 136,-186* 210,-178 270,-130 306,-40* 262,-58 232,-40 222,30*
                188,-6 156,0 138,74* 110,30 76,26 44,84* 10,100
                """, Ink);
            // These gaps are not holes but the flash's own Light painted over black skin, so they
            // must follow it.
            p.Flat(Shape.Gouges("150,-160,286,-66,9,10 142,-150,214,2,9,12 132,-144,142,44,9,10"), Light);
            p.Flat("122,-164* 108,-216 130,-244* 140,-206 150,-172*", Ink);
            p.Flat(Shape.Tube("18,110,17 52,140,14 40,178,10"), Ink);
            p.Flat("32,170* 14,214* 40,190* 42,224* 54,186* 72,206* 52,164*", Ink);
        });
        p.Flat(Shape.Tube("4,-190,20 -8,-150,22 6,-100,28 0,-40,42 0,40,40 0,110,26 16,180,17 4,250,11 -30,310,6"), Ink);
        p.Flat("-20,290* -70,316 -66,372* -28,346 6,360* -4,316*", Ink);

        // its head looks for somebody down here
        p.Flat("""
            40,-196* 84,-214 112,-250* 60,-252 30,-262 64,-300* 10,-288 -34,-262 -84,-246 -122,-206 -128,-172* -104,-190 -60,-200*
            -98,-164 -92,-150* -40,-160 10,-160
            """, Ink);
        p.Flat("-42,-222* -14,-242 16,-236* 6,-216 -18,-210", Eyes);
    }

    [Creature]
    static void EmberDrake(Print p)
    {
        p.Backdrop(Inks.Beast, 350, 180, 180);
        p.Place(4, 30, .95f);
        // Smoke rises before the head is drawn, so that the muzzle hides where both curls begin,
        // near 76,258 and 110,240.
        Smoke(p, "76,258,4 64,224,11 80,184,17 66,138,19 84,90,14 72,46,8 84,10,0");
        Smoke(p, "110,240,4 118,206,12 144,164,20 134,112,23 164,60,18 156,6,10 172,-34,0");

        // spines that glow like coals where they grow
        foreach (var (x, y, size, turn) in new[]
        {
            (560, 470, 1.2f, 74), (530, 370, 1.3f, 62), (494, 276, 1.35f, 46), (440, 196, 1.4f, 28), (364, 160, 1.3f, 8),
        })
            Spine(p, x, y, size, turn);
        // The neck comes after the spines and covers their roots.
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
        // The skull follows the upper teeth, and its lower edge hides their roots; the lower teeth
        // stand in front of their jaw instead.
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
        // Disposed when the method returns, so the next spine starts from the drake's placement
        // and not from this one.
        using var _ = p.Place(x, y, size, turn);
        var spine = Shape.Closed("-44,40* -36,-20 -8,-70 40,-124* 30,-70 40,-20 44,40*");
        p.Flat(spine, Ink, 5);
        // Shrinking towards 0,50, just below the root, pulls the tip down but hardly moves the
        // base. The tip at y -124 drops to about -96, -65 and -23, which leaves the black end
        // bare.
        foreach (var (share, colour) in new[] { (.84f, Blood), (.66f, Amber), (.42f, Light) })
            p.Flat(spine.Scaled(share, 0, 50), colour);
    }

    /// <summary>
    /// The Cut is built anew on each call because its colours come from the inks of the print at
    /// hand.
    /// </summary>
    static void Smoke(Print p, string curl) => p.Limb(curl,
        new Cut { Fill = p.Inks.Ground, Light = p.Inks.Accent, Glow = p.Inks.Accent, Rim = 0 });
}
