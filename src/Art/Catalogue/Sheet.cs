namespace Movra.Art.Catalogue;

/// <summary>Pictures side by side to judge them: each at full size and, below, as small as players see it.</summary>
static class Sheet
{
    const int Gap = 12, WidestRow = 1900;
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static SKBitmap Of(IReadOnlyList<Drawing> drawings)
    {
        var pictures = drawings.AsParallel().AsOrdered().Select(drawing => (Full: drawing.Draw(), drawing.Seen)).ToList();
        var places = new List<(SKBitmap Picture, SKRect At)>();
        float x = Gap, y = Gap, rowHeight = 0, width = 0;
        foreach (var (full, seen) in pictures)
        {
            float smallHeight = (float)seen * full.Height / full.Width;
            if (x > Gap && x + full.Width > WidestRow) (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
            places.Add((full, SKRect.Create(x, y, full.Width, full.Height)));
            places.Add((full, SKRect.Create(x, y + full.Height + Gap, seen, smallHeight)));
            x += Math.Max(full.Width, seen) + Gap;
            rowHeight = Math.Max(rowHeight, full.Height + Gap + smallHeight);
            width = Math.Max(width, x);
        }

        var sheet = new SKBitmap((int)width, (int)(y + rowHeight + Gap));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(Palette.Window);
        foreach (var (picture, at) in places) canvas.DrawImage(SKImage.FromBitmap(picture), at, Smooth);
        return sheet;
    }
}
