/*
 * Rasterises a shape into one coverage byte per pixel, kept only for the part of its bounds that
 * lies within the limits. The constructor does all the drawing; afterwards the indexer and ForEach
 * read the bytes by picture coordinates. A shape outside the limits leaves an empty area, and
 * ForEach then visits nothing.
 */
using System.Runtime.InteropServices;

namespace Movra.Art.Kit;

/// <summary>How much of each pixel a shape covers.</summary>
sealed class Mask
{
    readonly byte[] _cover;

    public Mask(Print print, SKPath shape, float grow = 0) : this(shape, print.ToPixels, print.Pixels, grow) { }

    /// <param name="place">From the shape's units to pixels.</param>
    public Mask(SKPath shape, SKMatrix place, SKRectI limits, float grow = 0)
    {
        var bounds = place.MapRect(SKRect.Inflate(shape.Bounds, grow, grow));
        Area = SKRectI.Intersect(limits, SKRectI.Ceiling(SKRect.Inflate(bounds, 2, 2), outwards: true));
        if (Area.Width <= 0 || Area.Height <= 0)
            Area = SKRectI.Empty;
        _cover = new byte[Area.Width * Area.Height];
        if (_cover.Length == 0)
            return;

        // A stroke lies half on each side of the outline, so a width of twice grow adds grow
        // outside.
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = grow > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
            StrokeWidth = grow * 2,
            StrokeJoin = SKStrokeJoin.Round,
        };
        // Skia writes straight into the array, so the collector must not move it until the surface
        // is gone.
        var pinned = GCHandle.Alloc(_cover, GCHandleType.Pinned);
        try
        {
            var info = new SKImageInfo(Area.Width, Area.Height, SKColorType.Alpha8, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, pinned.AddrOfPinnedObject(), Area.Width);
            // Applies place first, then shifts Area's corner to (0, 0).
            surface.Canvas.SetMatrix(SKMatrix.CreateTranslation(-Area.Left, -Area.Top).PreConcat(place));
            surface.Canvas.DrawPath(shape, paint);
        }
        finally
        {
            pinned.Free();
        }
    }

    /// <summary>The pixels that the shape may touch.</summary>
    public SKRectI Area { get; }

    /// <summary>
    /// The pixel must lie inside Area. With Left 10, Top 5 and width 20, (12, 6) reads byte 22.
    /// </summary>
    public float this[int x, int y] => _cover[(y - Area.Top) * Area.Width + x - Area.Left] / 255f;

    /// <summary>Visits every covered pixel; rows may run at the same time.</summary>
    public void ForEach(Action<int, int, float> visit) => Parallel.For(Area.Top, Area.Bottom, y =>
    {
        // One row stays on one thread, but visit must cope with calls from other rows meanwhile.
        for (var x = Area.Left; x < Area.Right; x++)
        {
            var cover = this[x, y];
            if (cover > 0)
                visit(x, y, cover);
        }
    });
}
