using System.Buffers;

namespace Movra.Runtime;

/// <summary>A piece of a texture, in shares of it from the upper left corner.</summary>
public readonly record struct TexturePart(int Texture, Area Part);

/// <summary>Large textures that many small painted pictures share, so that a whole canvas is drawn in a few steps.</summary>
static class TexturePages
{
    const int PageSize = 2048, LargestShared = 1024;

    /// <summary>Heights are rounded up to this, so that a place that becomes free fits the next text.</summary>
    const int ShelfStep = 8;

    sealed record Place(Page? Page, int Texture, int X, int Y, int Width, int Height);

    sealed class Shelf(int y, int height)
    {
        public int Y => y;
        public int Height => height;
        public int Used { get; set; }
        public List<Place> Free { get; } = [];
    }

    sealed class Page
    {
        public readonly int Texture = Devices.Graphics.CreateTexture(PageSize, PageSize, []);
        readonly List<Shelf> _shelves = [];
        int _used;

        public Place? Take(int width, int height)
        {
            height = (height + ShelfStep - 1) / ShelfStep * ShelfStep;
            foreach (var shelf in _shelves)
                if (shelf.Height == height && Take(shelf, width) is { } place)
                    return place;
            if (_used + height > PageSize)
                return null;
            var added = new Shelf(_used, height);
            _shelves.Add(added);
            _used += height;
            return Take(added, width);
        }

        public void Release(Place place) => _shelves.Find(shelf => shelf.Y == place.Y)!.Free.Add(place);

        Place? Take(Shelf shelf, int width)
        {
            // A free place that is much wider would be wasted.
            var index = shelf.Free.FindIndex(free => free.Width >= width && free.Width <= width * 3 / 2 + ShelfStep);
            if (index >= 0)
            {
                var free = shelf.Free[index];
                shelf.Free.RemoveAt(index);
                return free;
            }
            if (shelf.Used + width > PageSize)
                return null;
            shelf.Used += width;
            return new Place(this, Texture, shelf.Used - width, shelf.Y, width, shelf.Height);
        }
    }

    static readonly List<Page> Pages = [];
    static readonly Dictionary<TexturePart, Place> Taken = [];

    static TexturePart? _white;

    /// <summary>A plain white spot, for shapes of one colour.</summary>
    public static TexturePart White => _white ??= Add(3, 3, [.. Enumerable.Repeat((byte)255, 3 * 3 * 4)], spot: true);

    /// <summary>Keeps a picture until it is removed.</summary>
    public static TexturePart Add(int width, int height, ReadOnlySpan<byte> rgba, bool spot = false)
    {
        // A picture that lies between two pixels is smoothed with what stands beside it: that is a clear edge.
        var place = Find(width + 1, height + 1);
        if (place.Page != null)
            PutWithClearEdge(place, width, height, rgba);
        else
            place = place with { Texture = Devices.Graphics.CreateTexture(width, height, rgba) };
        var (pageWidth, pageHeight) = place.Page != null ? (PageSize, PageSize) : (width, height);
        var part = spot
            ? new Area((place.X + 1.5f) / pageWidth, (place.Y + 1.5f) / pageHeight, 0, 0)
            : new Area((float)place.X / pageWidth, (float)place.Y / pageHeight, (float)width / pageWidth, (float)height / pageHeight);
        var result = new TexturePart(place.Texture, part);
        Taken[result] = place;
        return result;
    }

    public static void Remove(TexturePart part)
    {
        if (!Taken.Remove(part, out var place))
            return;
        if (place.Page != null)
            place.Page.Release(place);
        else
            Devices.Graphics.DeleteTexture(place.Texture);
    }

    static void PutWithClearEdge(Place place, int width, int height, ReadOnlySpan<byte> rgba)
    {
        var (row, wider) = (width * 4, (width + 1) * 4);
        var size = wider * (height + 1);
        var buffer = ArrayPool<byte>.Shared.Rent(size);
        var pixels = buffer.AsSpan(0, size);
        pixels.Clear();
        for (var y = 0; y < height; y++)
            rgba.Slice(y * row, row).CopyTo(pixels[(y * wider)..]);
        Devices.Graphics.UpdateTexture(place.Texture, place.X, place.Y, width + 1, height + 1, pixels);
        ArrayPool<byte>.Shared.Return(buffer);
    }

    static Place Find(int width, int height)
    {
        if (width > LargestShared || height > LargestShared)
            return new Place(null, 0, 0, 0, width, height);
        foreach (var page in Pages)
            if (page.Take(width, height) is { } place)
                return place;
        Pages.Add(new Page());
        return Pages[^1].Take(width, height)!;
    }
}
