namespace Movra.Art.Kit;

/// <summary>Faces that look straight at the player: both halves are drawn with the same strokes.</summary>
public static class Symmetry
{
    /// <summary>Draws the left side, mirrored, and then the right one as it is given. x = 0 is the middle of the picture.</summary>
    public static void BothSides(this Print p, Action draw) => p.BothSides(_ => draw());

    /// <param name="draw">Is told whether it draws the mirrored side.</param>
    public static void BothSides(this Print p, Action<bool> draw) => p.BothSides(p.Middle, 0, draw);

    /// <summary>The same with (0, 0) set at (x, y).</summary>
    public static void BothSides(this Print p, float x, float y, Action<bool> draw)
    {
        foreach (var mirror in new[] { true, false })
        {
            using var _ = p.Place(x, y, mirror: mirror);
            draw(mirror);
        }
    }

    /// <summary>An outline of which only the right half is given; x = 0 is the middle, which it should overlap.</summary>
    public static SKPath Whole(this Print p, string rightHalf)
    {
        var half = Shape.Closed(rightHalf);
        return half.With(half.Stretched(-1, 1)).Moved(p.Middle, 0);
    }
}
