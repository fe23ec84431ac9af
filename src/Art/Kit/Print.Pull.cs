/*
 * Turns the print's pixel buffer into a finished bitmap without changing the buffer, so pulling
 * again with the same arguments gives the same picture. For each output pixel, Pull asks Stray for
 * a shifted reading place, has Sample blend the buffer there, then adds Grain. Rows run in
 * parallel because each writes only its own line.
 */
using System.Numerics;

namespace Movra.Art.Kit;

public sealed partial class Print
{
    /// <summary>
    /// Pulls the print on paper: unsteady edges, specks where the ink did not take, grain of the wood.
    /// </summary>
    /// <param name="wobble">How far edges stray, in units: 1.3 for cards, .5 for pieces of the interface.</param>
    public SKBitmap Pull(float wobble = 1.3f, float specks = 1)
    {
        var opaque = Array.TrueForAll(_pixels, pixel => pixel.W > 254.5f);
        var alpha = opaque ? SKAlphaType.Opaque : SKAlphaType.Unpremul;
        var picture = new SKBitmap(new SKImageInfo(_columns, _rows, SKColorType.Rgba8888, alpha));
        Parallel.For(0, _rows, row =>
        {
            unsafe
            {
                var line = (byte*)picture.GetPixels() + row * picture.RowBytes;
                for (var column = 0; column < _columns; column++)
                {
                    float x = column / Scale, y = row / Scale;
                    // Shifting where we read, not where we write, leaves no holes.
                    var pixel = Sample(column + Stray(x, y, 11) * wobble * Scale, row + Stray(x, y, 13) * wobble * Scale);
                    var cover = pixel.W / 255;
                    // Unpremul wants full-strength colours, so the weakening by cover is undone;
                    // zero cover would divide by zero.
                    if (cover > 0)
                        pixel /= cover;
                    pixel += new Vector4(1, .9f, .8f, 0) * Grain(x, y) * specks;
                    line[column * 4] = (byte)Math.Clamp(pixel.X, 0, 255);
                    line[column * 4 + 1] = (byte)Math.Clamp(pixel.Y, 0, 255);
                    line[column * 4 + 2] = (byte)Math.Clamp(pixel.Z, 0, 255);
                    line[column * 4 + 3] = (byte)(cover * 255 + .5f);
                }
            }
        });
        return picture;
    }

    /// <summary>
    /// Between -1.5 and 1.5 units; it also uses layer + 1, so the callers' layers lie two apart.
    /// </summary>
    static float Stray(float x, float y, int layer) =>
        (Noise.At(x * .07f, y * .07f, layer) - .5f) * 2 + Noise.At(x * .25f, y * .25f, layer + 1) - .5f;

    static float Grain(float x, float y)
    {
        var grain = (Noise.At(x * .03f, y * .55f, 21) - .5f) * 7 + (Noise.At(x * .9f, y * .9f, 22) - .5f) * 9;
        var speck = Noise.At(x * .55f, y * .55f, 23) * .6f + Noise.At(x * .06f, y * .06f, 24) * .4f;
        // Only peaks above .83 become specks: .9 adds about 18, 1 about 44.
        return grain + MathF.Max(0, speck - .83f) * 260;
    }

    Vector4 Sample(float x, float y)
    {
        // Keeps the right and lower neighbours inside the buffer: with 100 columns x stops at
        // 98.99, blending 98 and 99.
        x = Math.Clamp(x, 0, _columns - 1.01f);
        y = Math.Clamp(y, 0, _rows - 1.01f);
        int column = (int)x, row = (int)y, i = row * _columns + column;
        float u = x - column, v = y - row;
        var above = Vector4.Lerp(_pixels[i], _pixels[i + 1], u);
        var below = Vector4.Lerp(_pixels[i + _columns], _pixels[i + _columns + 1], u);
        return Vector4.Lerp(above, below, v);
    }
}
