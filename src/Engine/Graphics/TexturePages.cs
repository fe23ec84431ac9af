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

    /// <summary>A picture that lies between two pixels is smoothed with what stands beside it: that is a clear edge.</summary>
    const int Edge = 1;

    sealed record Place(Page? Page, int Texture, int X, int Y, int Width, int Height);

    /// <summary>Things beside each other in a row of a given length. What goes leaves a gap for others.</summary>
    sealed class Row<T>
    {
        readonly List<(int Start, int Length, T Thing)> _taken = [];

        public IEnumerable<T> Things => _taken.Select(it => it.Thing);
        public bool IsEmpty => _taken.Count == 0;

        /// <summary>Puts a thing into the first gap that is long enough.</summary>
        public bool TryAdd(int length, Func<int, T> create, out T? thing)
        {
            var (start, index) = (0, 0);
            for (; index < _taken.Count && _taken[index].Start - start < length; index++)
                start = _taken[index].Start + _taken[index].Length;
            thing = default;
            if (start + length > PageSize)
                return false;
            thing = create(start);
            _taken.Insert(index, (start, length, thing));
            return true;
        }

        public void RemoveAt(int start) => _taken.RemoveAt(_taken.FindIndex(it => it.Start == start));
    }

    /// <summary>Shelves below each other, each with places of its height.</summary>
    sealed class Page
    {
        sealed record Shelf(int Y, int Height)
        {
            public Row<Place> Places { get; } = new();
        }

        readonly int _texture = Devices.Graphics.CreateTexture(PageSize, PageSize, []);
        readonly Row<Shelf> _shelves = new();

        public Place? Take(int width, int height)
        {
            height = (height + ShelfStep - 1) / ShelfStep * ShelfStep;
            foreach (var shelf in _shelves.Things)
                if (shelf.Height == height && TakeFrom(shelf, width) is { } place)
                    return place;
            return _shelves.TryAdd(height, y => new Shelf(y, height), out var added) ? TakeFrom(added!, width) : null;
        }

        public void Release(Place place)
        {
            var shelf = _shelves.Things.First(shelf => shelf.Y == place.Y);
            shelf.Places.RemoveAt(place.X);
            if (shelf.Places.IsEmpty)
                _shelves.RemoveAt(shelf.Y);
        }

        Place? TakeFrom(Shelf shelf, int width)
        {
            shelf.Places.TryAdd(width, x => new Place(this, _texture, x, shelf.Y, width, shelf.Height), out var place);
            return place;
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
        var place = Find(width + 2 * Edge, height + 2 * Edge);
        if (place.Page != null)
            PutWithClearEdge(place, width, height, rgba);
        else
            place = place with { Texture = Devices.Graphics.CreateTexture(width, height, rgba) };
        var (x, y, pageWidth, pageHeight) = place.Page != null ? (place.X + Edge, place.Y + Edge, PageSize, PageSize) : (0, 0, width, height);
        var part = spot
            ? new Area((x + 1.5f) / pageWidth, (y + 1.5f) / pageHeight, 0, 0)
            : new Area((float)x / pageWidth, (float)y / pageHeight, (float)width / pageWidth, (float)height / pageHeight);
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
        var (row, wider) = (width * 4, (width + 2 * Edge) * 4);
        var size = wider * (height + 2 * Edge);
        var buffer = ArrayPool<byte>.Shared.Rent(size);
        var pixels = buffer.AsSpan(0, size);
        pixels.Clear();
        for (var y = 0; y < height; y++)
            rgba.Slice(y * row, row).CopyTo(pixels[((y + Edge) * wider + Edge * 4)..]);
        Devices.Graphics.UpdateTexture(place.Texture, place.X, place.Y, width + 2 * Edge, height + 2 * Edge, pixels);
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
