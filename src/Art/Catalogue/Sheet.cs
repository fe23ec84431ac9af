namespace Movra.Art.Catalogue;

/// <summary>Pictures side by side to judge them: each at full size and, below, as small as players see it.</summary>
static class Sheet
{
    const int Gap = 12, WidestPicture = 1140, WidestRow = 1900;
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>What lies over the picture of a creature on its card: it must leave the telling shapes free.</summary>
    static readonly (string Sprite, float X, float Y)[] CardLayers =
        [("NameStrip", 0, 596), ("CardFrame", 0, 0), ("HealthBadge", -6, 450), ("AttackBadge", 424, 366)];

    public static SKBitmap Of(IReadOnlyList<Drawing> drawings)
    {
        var entries = drawings.AsParallel().AsOrdered().Select(drawing => (Full: drawing.Draw(), drawing)).ToList();
        var places = new List<(SKBitmap Picture, SKRect At)>();
        float x = Gap, y = Gap, rowHeight = 0, width = 0;
        foreach (var (full, drawing) in entries)
        {
            var small = drawing.Atlas is "Creature" or "Boss" ? OnCard(full) : full;
            var fullSize = Sized(full, Math.Min(full.Width, WidestPicture));
            var smallSize = Sized(small, drawing.Seen);
            var column = Math.Max(fullSize.Width, smallSize.Width);
            if (x > Gap && x + column > WidestRow)
                (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
            places.Add((full, SKRect.Create(new SKPoint(x, y), fullSize)));
            if (smallSize.Width < fullSize.Width)
                places.Add((small, SKRect.Create(new SKPoint(x, y + fullSize.Height + Gap), smallSize)));
            else
                smallSize.Height = 0;
            x += column + Gap;
            rowHeight = Math.Max(rowHeight, fullSize.Height + Gap + smallSize.Height);
            width = Math.Max(width, x);
        }

        var sheet = new SKBitmap((int)width, (int)(y + rowHeight + Gap));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(Palette.Window);
        foreach (var (picture, at) in places)
            canvas.DrawImage(SKImage.FromBitmap(picture), at, Smooth);
        return sheet;
    }

    static SKSize Sized(SKBitmap picture, float width) => new(width, width * picture.Height / picture.Width);

    static SKBitmap OnCard(SKBitmap art)
    {
        var card = new SKBitmap(600, 840);
        using var canvas = new SKCanvas(card);
        canvas.DrawBitmap(art, 0, 0, Smooth);
        foreach (var (name, x, y) in CardLayers)
        {
            using var layer = Drawing.All.Single(drawing => drawing.Atlas == "Gameplay" && drawing.Name == name).Draw();
            canvas.DrawImage(SKImage.FromBitmap(layer), SKRect.Create(x, y, layer.Width / 1.5f, layer.Height / 1.5f), Smooth);
        }
        return card;
    }
}
