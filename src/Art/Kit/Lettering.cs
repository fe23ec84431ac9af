namespace Movra.Art.Kit;

/// <summary>Titles and numbers that are cut like the pictures.</summary>
public static class Lettering
{
    static readonly SKTypeface Face = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "content", "fonts", "Domitian-Bold.otf"));

    /// <summary>A word that stands on the line y.</summary>
    /// <param name="widest">The word is squeezed to this width.</param>
    /// <param name="align">0: it begins at x, .5: it is centred there, 1: it ends there.</param>
    /// <param name="rough">How unsteady its edges are; at most .4 below 30 px, 0 = clean type.</param>
    /// <param name="spacing">Between letters, as a share of the size.</param>
    public static SKPath Word(string text, float x, float y, float size, float widest = float.MaxValue, float align = .5f, float rough = 1,
        float spacing = 0)
    {
        using var font = new SKFont(Face, size) { LinearMetrics = true };
        float width = 0;
        var word = Shape.Build(path =>
        {
            foreach (var letter in text.EnumerateRunes().Select(rune => rune.ToString()))
            {
                using var shape = font.GetTextPath(letter, new SKPoint(width, 0));
                if (shape != null)
                    path.AddPath(shape);
                width += font.MeasureText(letter) + spacing * size;
            }
        });
        width -= spacing * size;
        var squeeze = MathF.Min(1, widest / width);
        word = word.Stretched(squeeze, MathF.Max(squeeze, .86f)).Moved(x - width * squeeze * align, y);
        if (rough <= 0)
            return word;

        using var unsteady = SKPathEffect.CreateDiscrete(size * .16f, size * .012f * rough, 5);
        using var paint = new SKPaint { PathEffect = unsteady, Style = SKPaintStyle.Fill };
        return paint.GetFillPath(word) ?? word;
    }
}
