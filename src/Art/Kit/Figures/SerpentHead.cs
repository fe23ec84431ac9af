/*
 * Prints a serpent's head in profile from back to front: far horn and frill, mouth and tongue,
 * lower jaw and teeth, then the upper head, near horn and eye. The shapes of the lower jaw are
 * outlined nearly shut and pass through Jaw, which opens them all by the same angle, while the
 * upper head stays still. The order matters, since the upper head covers the roots of the upper
 * teeth.
 */
namespace Movra.Art.Kit;

public static class SerpentHeadFigure
{
    /// <summary>A serpent's head that looks left, about 220 wide. Its neck joins at (x, y).</summary>
    /// <param name="open">How far the jaw drops, in degrees.</param>
    /// <param name="gain">Strength of the firelight.</param>
    public static void SerpentHead(this Print p, float x, float y, float scale = 1, float turn = 0, float open = 18, float gain = 1,
        bool mirror = false)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        var throat = Palette.Rgb(0x6A151A);
        // Turns about the hinge at (0, 14); the minus sign sends the left end down. With open at
        // 18 the jaw's tip goes from (-166, 20) to about (-156, 71).
        SKPath Jaw(SKPath shape) => shape.Turned(-open, 0, 14);

        // far horn, frill
        p.Part("-30,-74* -4,-110 30,-142 60,-190* 48,-138 24,-100 4,-66*", new Cut { Angle = 20, Halo = 3, Gain = .5f });
        p.Part("0,-50* 46,-70 72,-56* 50,-34 78,-12* 48,2 68,32* 32,34 0,50", new Cut { Angle = 0, Gain = .7f * gain, Period = 11 });

        // mouth, tongue
        p.Flat(Jaw(Shape.Closed("-160,28* -90,6 0,-10 16,22* -40,34")), throat);
        p.Flat("-170,-4* -80,-6 6,2 10,28* -70,28", throat);
        var tongue = Shape.Closed("-20,10 -70,16 -120,10 -160,-6 -198,-2* -176,-12 -194,-24* -160,-16 -114,0 -70,6 -18,2");
        p.Flat(Jaw(tongue), Palette.Rgb(0xC23A2A));

        // lower jaw, teeth of both
        var hide = new Cut { Halo = 3, Gain = gain, Period = 11 };
        p.Part(Jaw(Shape.Closed("8,2* 32,22 24,52 -14,64 -70,56 -124,44 -162,32 -166,20* -120,22 -64,26 -22,22")),
            hide with { Angle = 15 });
        p.Flat(Jaw(Shape.Teeth("-22,22 -64,26 -120,22 -164,20", 7, 15, .6f, 3)), p.Inks.Light);
        // The upper teeth don't go through Jaw, and they are printed before the upper head so that
        // its lip hides their roots.
        p.Flat(Shape.Teeth("-178,0 -130,-4 -80,0 -30,12", 8, 15, .62f, 5), p.Inks.Light);
        p.Flat("-168,-2* -162,22 -152,40* -146,16 -146,-2*", p.Inks.Light);

        // upper head, near horn
        p.Part("""
            -192,-18 -186,-40 -156,-54 -112,-60 -86,-82 -50,-92 -6,-82 26,-50 34,-6 14,26*
            -26,14 -78,2 -130,-2 -178,2*
            """, hide with { Angle = 30 });
        p.Part("-50,-86* -12,-116 40,-134 106,-136* 48,-114 14,-90 -14,-72*", hide with { Angle = 60 });

        // eye, brow, nostril
        p.Flat("-102,-44* -78,-60 -50,-56* -68,-40 -86,-36", p.Inks.Ink);
        // Spans -94 to -54 inside the ink shape's -102 to -50, which leaves a dark rim; the slit
        // goes on top.
        p.Flat("-94,-45* -77,-55 -56,-54* -70,-43 -84,-40", Palette.Eyes);
        p.Flat("-76,-56* -71,-48 -75,-40* -80,-48", p.Inks.Ink);
        p.Ink("-110,-54 -82,-70 -44,-66", 8);
        p.Ink("-176,-32 -166,-38 -156,-34", 6);
    }
}
