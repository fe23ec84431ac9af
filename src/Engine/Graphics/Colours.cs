using System.Numerics;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>Colours as red, green, blue and how much they cover, each from 0 to 1.</summary>
public static class Colours
{
    public static readonly Vector4 Black = new(0, 0, 0, 1);
    public static readonly Vector4 White = Vector4.One;
    public static readonly Vector4 Clear = Vector4.Zero;

    public static Vector4 FromHex(uint rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public static Vector4 Fade(this Vector4 colour, float alpha) => colour with { W = colour.W * alpha };

    public static Vector4 Dark(this Vector4 colour, float share) => new(colour.X * share, colour.Y * share, colour.Z * share, colour.W);

    internal static SKColor ToSkia(this Vector4 colour)
    {
        static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
        return new SKColor(Byte(colour.X), Byte(colour.Y), Byte(colour.Z), Byte(colour.W));
    }
}
