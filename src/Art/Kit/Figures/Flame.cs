using static Movra.Art.Kit.Palette;

namespace Movra.Art.Kit;

public static class FlameFigure
{
    /// <summary>A single flame, 100 wide and 200 high, that stands on its foot at (x, y). Turn it to let the wind have it.</summary>
    public static void Flame(this Print p, float x, float y, float scale = 1, float turn = 0)
    {
        using var _ = p.Place(x, y, scale, turn);
        var flame = Shape.Closed("0,6 -38,-10 -52,-52 -34,-96 -10,-130 -16,-200* 30,-150 34,-110 52,-64 40,-12");
        p.Flat(flame, Ink, 7);
        foreach (var (size, colour) in new[] { (1f, Blood), (.74f, Amber), (.44f, Light) })
            p.Flat(flame.Scaled(size), colour);
    }
}
