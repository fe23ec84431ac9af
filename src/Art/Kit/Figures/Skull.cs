namespace Movra.Art.Kit;

public static class SkullFigure
{
    /// <summary>A skull from the front, about 250 wide and 390 high, its eyes at the height of (x, y).</summary>
    /// <param name="sparks">A cold light burns in its sockets.</param>
    public static void Skull(this Print p, float x, float y, float scale = 1, float turn = 0, bool sparks = true)
    {
        using var _ = p.Place(x, y, scale, turn);
        // jaw with both rows of teeth
        p.Part("-88,80* -96,140 -60,196 -4,212 52,196 90,138 82,78* 30,130 -40,130", new Cut { Lift = .28f, Solid = .8f });
        p.Flat("-70,122* -4,138 64,120* 56,150 -4,168 -62,152", p.Inks.Ink);
        p.Flat(Shape.Teeth("-68,126 -4,140 62,124", 9, 19, .84f, 3, .3f), p.Inks.Light);
        p.Flat(Shape.Teeth("54,158 -4,174 -60,158", 8, 17, .82f, 5, .3f), p.Inks.Light);

        p.Part("""
            -2,-176 74,-158 118,-98 122,-26 98,32 88,80 62,118 -4,134
            -68,118 -92,80 -104,34 -128,-24 -122,-98 -78,-158
            """, new Cut
        {
            Angle = 55,
            Lift = .36f,
            Solid = .7f,
            Rim = 1.6f,
            Crease = "-114,26 -78,62 -74,106 | 110,26 74,62 70,106 | -10,-100 -4,-50 -6,-14",
        });

        // sockets, nose, crack
        p.Flat("-98,-24 -66,-44 -26,-28 -20,14 -48,40 -88,28 | 94,-26 62,-46 24,-30 18,12 44,38 84,26", p.Inks.Ink);
        foreach (var eye in sparks ? new[] { -56, 52 } : [])
        {
            p.Flat(Shape.Circle(eye, 0, 11), p.Inks.Accent, 3.5f);
            p.Flat(Shape.Circle(eye, 0, 11), p.Inks.Light);
        }
        p.Flat("-2,36* 20,80 8,92* -2,82* -12,92* -24,80", p.Inks.Ink);
        p.Ink("40,-170 30,-134 52,-110 42,-74", 8);
        p.Ink("52,-110 74,-100", 5);
    }
}
