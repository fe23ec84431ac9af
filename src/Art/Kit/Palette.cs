namespace Movra.Art.Kit;

/// <summary>The few colours of the game. Don't add one for a single picture.</summary>
public static class Palette
{
    /// <summary>The block of every print: figures, outlines, text on paper.</summary>
    public static readonly SKColor Ink = Rgb(0x0E0D16);
    /// <summary>The hottest cuts, titles and teeth.</summary>
    public static readonly SKColor Light = Rgb(0xFFE2A4);
    public static readonly SKColor Paper = Rgb(0xE9CC94);
    public static readonly SKColor PaperEdge = Rgb(0xC79A5C);
    /// <summary>Whatever is chosen, the main button, living fire.</summary>
    public static readonly SKColor Amber = Rgb(0xF0A040);
    /// <summary>From the edge of a flame to its heart.</summary>
    public static readonly SKColor[] Flames = [Rgb(0xC23A22), Rgb(0xF08A2C), Rgb(0xFFC65A), Rgb(0xFFF0C4)];
    /// <summary>Health and the edge of embers.</summary>
    public static readonly SKColor Blood = Rgb(0xB3202A);
    public static readonly SKColor Mouth = Rgb(0x5A1418);
    public static readonly SKColor Tongue = Rgb(0x8E2A22);

    public static readonly SKColor Eyes = Rgb(0xFFD24A);
    public static readonly SKColor BossEyes = Rgb(0xFFB23E);
    public static readonly SKColor VampireEyes = Rgb(0xFF6A3C);

    public static readonly SKColor Window = Rgb(0x14172A);
    public static readonly SKColor WindowLine = Rgb(0x8A6A43);
    public static readonly SKColor QuietLine = Rgb(0x34415F);
    public static readonly SKColor Off = Rgb(0x232840);
    public static readonly SKColor OffText = Rgb(0x79809A);

    public static SKColor Rgb(uint code) => new(0xFF000000u | code);

    /// <summary>This colour with a share (0 to 1) of another.</summary>
    public static SKColor Towards(this SKColor from, SKColor to, float share)
    {
        return new(Mix(from.Red, to.Red), Mix(from.Green, to.Green), Mix(from.Blue, to.Blue));
        byte Mix(byte a, byte b) => (byte)(a + (b - a) * share);
    }
}
