namespace Movra.Art.Kit;

public static class DieFigure
{
    static readonly Cut Face = new() { Bevel = 16, Halo = 0, Rim = 0, Period = 11 };

    /// <summary>A six-sided die seen from above one corner, about 200 wide and 220 high round (x, y).</summary>
    /// <param name="piece">What is left of it, in its own coordinates; left out, the whole die.</param>
    public static void Die(this Print p, float x, float y, float scale = 1, float turn = 0, SKPath? piece = null)
    {
        using var _ = p.Place(x, y, scale, turn);
        SKPath Left(SKPath shape) => piece == null ? shape : shape.Within(piece);

        p.Flat(Left(Shape.Closed("0,-112* 98,-58* 98,54* 0,112* -98,54* -98,-58*")), p.Inks.Ink, 9);
        p.Part(Left(Shape.Closed("0,-106* 88,-58* 0,-10* -88,-58*")), Face with { Fill = p.Inks.Accent, Gain = 0 });
        p.Part(Left(Shape.Closed("-92,-50* -5,-2* -5,102* -92,52*")), Face with { Gain = .5f, Lift = .2f, Solid = 1.2f });
        p.Part(Left(Shape.Closed("92,-50* 5,-2* 5,102* 92,52*")), Face with { Lift = .7f, Solid = .5f });

        // five above, three and two below
        foreach (var (pipX, pipY) in new[] { (0, -58), (-48, -58), (48, -58), (0, -84), (0, -32) })
            p.Flat(Left(Shape.Oval(pipX, pipY, 14, 9)), p.Inks.Ink);
        foreach (var (pipX, pipY) in new[] { (-72, -12), (-48, 26), (-24, 64) })
            p.Flat(Left(Shape.Oval(pipX, pipY, 9, 13)), p.Inks.Light);
        foreach (var (pipX, pipY) in new[] { (26, 14), (70, 38) })
            p.Flat(Left(Shape.Oval(pipX, pipY, 11, 16)), p.Inks.Ink);
    }
}
