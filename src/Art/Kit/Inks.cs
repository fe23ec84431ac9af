using static Movra.Art.Kit.Palette;

namespace Movra.Art.Kit;

/// <summary>The inks of one picture.</summary>
/// <param name="Night">The air far from the fire.</param>
/// <param name="Ground">The air near the fire.</param>
/// <param name="Accent">The colour of the kind: moon and cold rim.</param>
/// <param name="Glow">The thin cuts, where the firelight fades.</param>
/// <param name="Light">The hottest cuts.</param>
public sealed record Inks(SKColor Night, SKColor Ground, SKColor Accent, SKColor Glow, SKColor Light)
{
    public SKColor Ink => Palette.Ink;

    /// <summary>Forest, Dragon, fire.</summary>
    public static readonly Inks Beast = new(Rgb(0x1A1B2C), Rgb(0x5C291D), Rgb(0xC0562C), Rgb(0xE8823A), Palette.Light);
    /// <summary>Goblin, Human, Giant, Golem, earth.</summary>
    public static readonly Inks Goblin = new(Rgb(0x1B1C2A), Rgb(0x5B4318), Rgb(0xC98F2C), Rgb(0xE39A36), Palette.Light);
    /// <summary>Undead, shadow, Fairy.</summary>
    public static readonly Inks Undead = new(Rgb(0x141C2B), Rgb(0x1E4742), Rgb(0x6DAE8C), Rgb(0x86C59A), Rgb(0xF3ECBC));
    /// <summary>Every boss, whatever its kind.</summary>
    public static readonly Inks Boss = new(Rgb(0x1A1526), Rgb(0x5E1326), Rgb(0xC2262F), Rgb(0xEE6A35), Palette.Light);
    public static readonly Inks Land = new(Rgb(0x141A30), Rgb(0x2B4465), Rgb(0xE2BC6E), Rgb(0xD98A45), Palette.Light);

    public static readonly Inks Ranger = Adventurer(0x7E9B47);
    public static readonly Inks Wizard = Adventurer(0x5B8FC9);
    public static readonly Inks Cleric = Adventurer(0xD9B24C);
    public static readonly Inks Rogue = Adventurer(0x9A6BAE);
    public static readonly Inks Warrior = Adventurer(0xC4473A);
    public static readonly Inks BeastMaster = Adventurer(0xB9783C);

    static Inks Adventurer(uint accent) => new(Rgb(0x151A2E), Rgb(0x263A5C), Rgb(accent), Rgb(0xEF9A45), Palette.Light);
}
