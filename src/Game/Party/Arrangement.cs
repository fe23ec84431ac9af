using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Moves the pieces of something between their places when it is closed and when it is open.</summary>
sealed class Arrangement
{
    readonly List<(RectTransform Piece, Area Closed, Area Open)> _pieces = [];
    readonly List<Graphic> _fading = [];

    /// <summary>Places as they are drawn, y down; the piece begins at the first.</summary>
    public void Add(RectTransform piece, Area closed, Area open)
    {
        _pieces.Add((piece, closed, open));
        Place(piece, closed, open, 0);
    }

    /// <summary>The same for a piece whose way leads across others: it isn't seen halfway.</summary>
    public void AddFading(Graphic piece, Area closed, Area open)
    {
        _fading.Add(piece);
        Add(piece.Rect, closed, open);
    }

    /// <param name="share">0 for closed, 1 for open.</param>
    public void Show(float share)
    {
        foreach (var piece in _fading)
            piece.Alpha = MathF.Abs(2 * share - 1);
        foreach (var (piece, closed, open) in _pieces)
            Place(piece, closed, open, share);
    }

    static void Place(RectTransform piece, in Area closed, in Area open, float share)
    {
        var (corner, size) = (System.Numerics.Vector2.Lerp(closed.Min, open.Min, share), System.Numerics.Vector2.Lerp(closed.Size, open.Size, share));
        piece.Place(0, 1, corner.X, -corner.Y, size.X, size.Y);
    }
}
