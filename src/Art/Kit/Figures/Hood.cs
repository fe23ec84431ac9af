namespace Movra.Art.Kit;

public static class HoodFigure
{
    /// <summary>
    /// A hood from the front with a dark opening, about 280 wide and 360 high, its opening round (x, y). Set eyes or a face into it
    /// afterwards.
    /// </summary>
    /// <param name="ragged">Torn cloth, for the dead.</param>
    public static void Hood(this Print p, float x, float y, float scale = 1, float turn = 0, bool mirror = false, bool ragged = false)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        var cloth = Shape.Closed("""
            14,-190* 60,-160 116,-90 138,-6 140,90 124,168 60,190 -4,196 -70,188 -124,164
            -140,84 -136,-10 -110,-96 -50,-160
            """);
        if (ragged)
            cloth = Shape.Fur(cloth, 26, 34, 80, 4, at => at.Y > 100 ? 1 : .25f);
        p.Part(cloth, new Cut
        {
            Bend = .4f, Solid = 1.1f, Rim = 1.7f, Gain = .9f, Period = 14, Crease = "14,-180 -70,-90 -110,40 | 20,-176 84,-80 112,50",
        });
        p.Flat("6,-112* 54,-70 82,0 78,84 40,142 0,158 -44,140 -80,82 -82,0 -50,-70", p.Inks.Ink);
        // the rim of the opening catches the light from below
        p.Part("""
            6,-134* 70,-84 104,0 98,96 50,160 0,178 -54,158 -100,94 -104,0 -64,-86*
            -46,-62 -78,4 -74,80 -40,132 0,146 36,134 72,80 76,4 46,-62 6,-104*
            """, new Cut { Bend = .4f, Lift = .1f, Solid = .9f, Rim = 1.4f, Period = 12, Halo = 3 });
    }
}
