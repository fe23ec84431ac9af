using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The colour of a carved form, as its mesh holds it.</summary>
readonly struct Tone
{
    // Ink lines are never lit, so they count as shining.
    public static readonly Tone Ink = Shining(Colours.Ink);

    public static readonly Tone Bark = new(0x7A4A2C), Wood = new(0xD9A766), Hide = new(0x96603A);
    public static readonly Tone Stone = new(Colours.Stone), Iron = new(0xA9B4C4), Gold = new(0xE2BC6E);
    public static readonly Tone Leaf = new(0x6F8744), Night = new(0x3C5A86);
    public static readonly Tone Paper = new(Colours.Paper), Blood = new(Colours.Blood);

    public static readonly Tone Ember = Shining(Colours.Amber);
    public static readonly Tone Cold = Shining(Lamp.DarkCold), PaleCold = Shining(Lamp.PaleCold);

    public Tone(Vector4 colour)
    {
        colour *= 255;
        Code = (MathF.Round(colour.X) * 256 + MathF.Round(colour.Y)) * 256 + MathF.Round(colour.Z);
    }

    Tone(uint rgb) => Code = rgb;
    Tone(float code) => Code = code;

    /// <summary>Three bytes of colour; negative when it shines by itself.</summary>
    public float Code { get; }

    static Tone Shining(Vector4 colour) => new(-new Tone(colour).Code);
}
