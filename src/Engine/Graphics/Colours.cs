using System.Numerics;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>The few colours of the game: ink, firelight, and what can be pressed.</summary>
public static class Colours
{
    /// <summary>The block that everything is cut from; outlines, text on paper.</summary>
    public static readonly Vector4 Ink = FromHex(0x0E0D16);

    /// <summary>The hottest light: titles and text on ink.</summary>
    public static readonly Vector4 Light = FromHex(0xFFE2A4);

    /// <summary>Running text on ink.</summary>
    public static readonly Vector4 Text = FromHex(0xD8C7A0);

    public static readonly Vector4 Paper = FromHex(0xE9CC94);
    public static readonly Vector4 PaperEdge = FromHex(0xC79A5C);
    public static readonly Vector4 Amber = FromHex(0xF0A040);
    public static readonly Vector4 Blood = FromHex(0xB3202A);

    public static readonly Vector4 Window = FromHex(0x14172A);
    public static readonly Vector4 WindowLine = FromHex(0x8A6A43);
    public static readonly Vector4 QuietLine = FromHex(0x34415F);
    public static readonly Vector4 Off = FromHex(0x232840);
    public static readonly Vector4 OffText = FromHex(0x79809A);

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
