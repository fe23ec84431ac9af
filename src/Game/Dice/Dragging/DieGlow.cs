using System.Numerics;
using Movra.Runtime;
using SkiaSharp;

namespace Movra.Game.View;

/// <summary>A thin edge of light round a die in a panel, painted behind it.</summary>
public sealed class DieGlow : Painted
{
    const float Ink = 2f, Margin = 10;

    /// <summary>Round the die, y up, in its own units, and how large these are in the panel.</summary>
    public IReadOnlyList<Vector2> Silhouette { set => Set(ref _silhouette, value); }
    public float Scale { set => Set(ref _scale, value); }

    public float Thickness { set => Set(ref _thickness, value); }

    IReadOnlyList<Vector2> _silhouette = [];
    float _thickness, _scale = 1;

    protected override Area PaintedArea => Rect.Area.Grown(Margin, Margin, Margin, Margin);

    protected override void Paint(SKCanvas canvas)
    {
        if (_silhouette.Count == 0)
            return;
        using var line = new SKPathBuilder();
        line.AddPoly([.. _silhouette.Select(point => new SKPoint(point.X * _scale, -point.Y * _scale))]);
        using var path = line.Detach();
        canvas.Translate(PaintedArea.Width / 2, PaintedArea.Height / 2);
        Fill(SKColors.White, Ink + _thickness);
        Fill(SKColors.Black, Ink);

        void Fill(SKColor colour, float edge)
        {
            using var paint = new SKPaint { Color = colour, StrokeWidth = 2 * edge, IsAntialias = true };
            (paint.Style, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, SKStrokeJoin.Round);
            canvas.DrawPath(path, paint);
        }
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Repaint();
    }
}
