namespace Movra.Art.Bosses;

/// <summary>Bosses look straight at the player: both halves of a picture are drawn with the same strokes.</summary>
static class Symmetry
{
    /// <summary>Draws twice, the second time mirrored. x = 0 is the middle of the picture, the right side comes first.</summary>
    public static void BothSides(this Print p, Action draw)
    {
        foreach (var mirror in new[] { false, true })
        {
            using var _ = p.Place(p.Middle, 0, mirror: mirror);
            draw();
        }
    }

    /// <summary>An outline of which only the right half is given; x = 0 is the middle, which it should overlap.</summary>
    public static SKPath Whole(this Print p, string rightHalf)
    {
        var half = Shape.Closed(rightHalf);
        return half.With(half.Stretched(-1, 1)).Moved(p.Middle, 0);
    }
}
