using System.Runtime.InteropServices;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>A picture ready for the graphics card, followed by smaller copies, each half as large as the last, down to one pixel.</summary>
sealed record Pixels(int Width, int Height, byte[] Levels)
{
    /// <summary>How much of the picture on each side doesn't belong to its middle.</summary>
    public const float Edge = 1 / 12f;

    /// <summary>Whether nothing shines through the middle, or everything does.</summary>
    public bool IsSolid { get; } = HasMiddle(Width, Height, Levels, alpha: byte.MaxValue);
    public bool IsHollow { get; } = HasMiddle(Width, Height, Levels, alpha: 0);

    public static Pixels From(SKBitmap bitmap)
    {
        var (width, height) = (bitmap.Width, bitmap.Height);
        var size = 0;
        for (var (w, h) = (width, height); ; (w, h) = Half(w, h))
        {
            size += w * h;
            if (w == 1 && h == 1)
                break;
        }
        var levels = new byte[size * 4];
        bitmap.GetPixelSpan().CopyTo(levels);
        var pixels = MemoryMarshal.Cast<byte, uint>(levels.AsSpan());
        while (width > 1 || height > 1)
        {
            var (smallWidth, smallHeight) = Half(width, height);
            Shrink(pixels, width, height, pixels[(width * height)..], smallWidth, smallHeight);
            pixels = pixels[(width * height)..];
            (width, height) = (smallWidth, smallHeight);
        }
        return new Pixels(bitmap.Width, bitmap.Height, levels);
    }

    static bool HasMiddle(int width, int height, byte[] pixels, byte alpha)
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
