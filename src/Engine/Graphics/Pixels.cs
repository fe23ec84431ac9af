using System.Runtime.InteropServices;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>A picture ready for the graphics card, followed by smaller copies, each half as large as the last, down to one pixel.</summary>
/// <remarks>They are megabytes that are needed for a moment, so they don't wait for the garbage collector.</remarks>
sealed record Pixels(int Width, int Height, SKData Levels) : IDisposable
{
    /// <summary>How much of the picture on each side doesn't belong to its middle.</summary>
    public const float Edge = 1 / 12f;

    /// <summary>Whether nothing shines through the middle, or everything does.</summary>
    public bool IsSolid { get; } = HasMiddle(Width, Height, Levels.Span, alpha: byte.MaxValue);
    public bool IsHollow { get; } = HasMiddle(Width, Height, Levels.Span, alpha: 0);

    public void Dispose() => Levels.Dispose();

    /// <summary>The sizes of a picture and its smaller copies, each with its first pixel.</summary>
    public static IEnumerable<(int Width, int Height, int Start)> LevelsOf(int width, int height)
    {
        var start = 0;
        yield return (width, height, start);
        while (width > 1 || height > 1)
        {
            start += width * height;
            (width, height) = Half(width, height);
            yield return (width, height, start);
        }
    }

    /// <summary>Unpacks a picture right into its place; null when the file holds none.</summary>
    public static Pixels? Read(SKCodec codec)
    {
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var levels = MakeRoom(info.Width, info.Height);
        if (codec.GetPixels(info, levels.Data) is SKCodecResult.Success or SKCodecResult.IncompleteInput)
            return Finish(info.Width, info.Height, levels);
        levels.Dispose();
        return null;
    }

    public static Pixels From(SKBitmap bitmap)
    {
        var levels = MakeRoom(bitmap.Width, bitmap.Height);
        bitmap.GetPixelSpan().CopyTo(levels.Span);
        return Finish(bitmap.Width, bitmap.Height, levels);
    }

    /// <summary>For the picture and all its smaller copies.</summary>
    static SKData MakeRoom(int width, int height) =>
        SKData.Create(LevelsOf(width, height).Sum(level => level.Width * level.Height) * 4);

    /// <summary>Adds the smaller copies behind the picture.</summary>
    static Pixels Finish(int width, int height, SKData levels)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(levels.Span);
        for (var (w, h) = (width, height); w > 1 || h > 1; (w, h) = Half(w, h))
        {
            var (smallWidth, smallHeight) = Half(w, h);
            Shrink(pixels, w, h, pixels[(w * h)..], smallWidth, smallHeight);
            pixels = pixels[(w * h)..];
        }
        return new Pixels(width, height, levels);
    }

    static bool HasMiddle(int width, int height, ReadOnlySpan<byte> pixels, byte alpha)
    {
        var (left, top) = ((int)(width * Edge), (int)(height * Edge));
        for (var y = top; y < height - top; y++)
            for (var x = left; x < width - left; x++)
                if (pixels[(y * width + x) * 4 + 3] != alpha)
                    return false;
        return true;
    }

    static (int Width, int Height) Half(int width, int height) => (Math.Max(1, width / 2), Math.Max(1, height / 2));

    /// <summary>Each pixel becomes the middle of four.</summary>
    static void Shrink(ReadOnlySpan<uint> from, int width, int height, Span<uint> to, int smallWidth, int smallHeight)
    {
        var (right, below) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        for (var y = 0; y < smallHeight; y++)
        {
            var row = from[(y * 2 * width)..];
            for (var x = 0; x < smallWidth; x++)
            {
                var at = x * 2;
                to[y * smallWidth + x] = Middle(row[at], row[at + right], row[at + below], row[at + right + below]);
            }
        }
    }

    /// <summary>Two of the four channels fit beside each other into one sum.</summary>
    static uint Middle(uint a, uint b, uint c, uint d)
    {
        const uint everyOther = 0x00FF00FF, half = 0x00020002;
        var even = (a & everyOther) + (b & everyOther) + (c & everyOther) + (d & everyOther) + half;
        var odd = (a >> 8 & everyOther) + (b >> 8 & everyOther) + (c >> 8 & everyOther) + (d >> 8 & everyOther) + half;
        return even >> 2 & everyOther | (odd >> 2 & everyOther) << 8;
    }
}
