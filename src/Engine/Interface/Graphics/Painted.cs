using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>A graphic that paints itself.</summary>
/// <remarks>The painting is kept at the size of the window's pixels and made anew only when it changes.</remarks>
public abstract class Painted : Graphic
{
    /// <summary>A clear edge round the painting, so that its neighbours on the texture never show.</summary>
    const int Edge = 1;

    const int LargestSide = 4096;

    /// <summary>
    /// After so many milliseconds of painting in one frame, the rest waits for the next: a window full of texts would hold it up.
    /// Where frames are long anyway, more is painted in each, or the texts would come late.
    /// </summary>
    static double MostPerFrame => Math.Clamp(Time.RealDelta * 250, 8, 25);

    static int _frame;
    static double _spent;

    TexturePart? _painting;
    Vector2 _paintedSize, _pixels;
    float _density, _wantedDensity;
    bool _stale = true;

    /// <summary>What is painted, in the object's own space; it may be larger than the rectangle.</summary>
    protected abstract Area PaintedArea { get; }

    /// <summary>Paints in units of the canvas from the upper left corner of the painted area, y down.</summary>
    protected abstract void Paint(SKCanvas canvas);

    /// <summary>Multiplied with the painting.</summary>
    protected virtual Vector4 DrawnColour => Colour;

    protected void Repaint()
    {
        _stale = true;
        MarkDirty();
    }

    /// <summary>The same while the canvas is being drawn anyway.</summary>
    protected void MarkStale() => _stale = true;

    /// <summary>Whether nothing of it can be shown yet, because others were painted in this frame.</summary>
    protected bool Waits => _painting == null && _frame == Time.Frame && _spent > MostPerFrame;

    protected internal override void Draw(CanvasMesh mesh)
    {
        if (Waits)
        {
            DrawLater();
            return;
        }
        var start = Stopwatch.GetTimestamp();
        var area = PaintedArea;
        if (area.IsEmpty)
            return;
        if (_stale || _wantedDensity != mesh.Density || Vector2.DistanceSquared(_paintedSize, area.Size) > 1e-4f)
            PaintInTime(area.Size, mesh.Density, start);
        if (_painting is not { } painting)
            return;
        var size = _pixels / _density;
        var corner = mesh.Snap(new Vector2(area.X, area.Y + area.Height)) + new Vector2(-Edge, Edge) / _density;
        mesh.AddQuad(painting.Texture, new Area(corner.X, corner.Y - size.Y, size.X, size.Y), painting.Part, DrawnColour);
    }

    protected internal override void OnDestroyed() => Forget();

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Forget();
    }

    void PaintInTime(Vector2 size, float density, long start)
    {
        if (_frame != Time.Frame)
            (_frame, _spent) = (Time.Frame, 0);
        if (_spent > MostPerFrame)
        {
            DrawLater();
            return;
        }
        Paint(size, density);
        _spent += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    void Paint(Vector2 size, float density)
    {
        Forget();
        _wantedDensity = density;
        _density = Math.Min(density, (LargestSide - 2 * Edge) / Math.Max(size.X, size.Y));
        (_paintedSize, _stale) = (size, false);
        var (width, height) = ((int)MathF.Ceiling(size.X * _density) + 2 * Edge, (int)MathF.Ceiling(size.Y * _density) + 2 * Edge);
        _pixels = new Vector2(width, height);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Translate(Edge, Edge);
            canvas.Scale(_density);
            Paint(canvas);
        }
        _painting = TexturePages.Add(width, height, bitmap.GetPixelSpan());
    }

    void Forget()
    {
        if (_painting is { } painting)
            TexturePages.Remove(painting);
        _painting = null;
        _stale = true;
    }
}
