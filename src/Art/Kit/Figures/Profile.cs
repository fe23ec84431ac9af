namespace Movra.Art.Kit;

public static class ProfileFigure
{
    /// <summary>
    /// A young face that looks left, about 160 wide and 240 high, its eye a little above (x, y). Set the eye into it; hair or a hood hide
    /// where it ends.
    /// </summary>
    public static void Profile(this Print p, float x, float y, float scale = 1, float turn = 0, bool mirror = false)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        p.Part("""
            66,-80 -10,-106 -44,-76 -50,-38 -46,-16 -62,14 -80,34 -72,46 -54,48* -64,60 -56,68* -62,78
            -54,92 -58,110 -44,128 -16,136 30,112 70,60 80,-10
            """, new Cut { Lift = .32f, Solid = .62f, Rim = 1.6f, Halo = 6 });
    }
}
