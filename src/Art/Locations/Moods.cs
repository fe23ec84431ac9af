using static Movra.Art.Kit.Palette;

namespace Movra.Art.Locations;

/// <summary>Nights of different colours, so that no two places on the road feel the same.</summary>
static class Moods
{
    public static readonly Inks Clear = Inks.Land;
    public static readonly Inks Frost = Inks.Land with { Ground = Rgb(0x35587F), Accent = Inks.Undead.Light };
    public static readonly Inks Storm = Inks.Land with { Night = Rgb(0x111C26), Ground = Rgb(0x24505C), Accent = Inks.Undead.Light };
    public static readonly Inks Wood = Inks.Land with { Night = Rgb(0x111C26), Ground = Rgb(0x2A4A4C) };
    public static readonly Inks Mire = Inks.Land with { Night = Rgb(0x141C1E), Ground = Rgb(0x35472A), Accent = Inks.Ranger.Accent };
    public static readonly Inks Violet = Inks.Land with { Night = Rgb(0x1A172C), Ground = Rgb(0x3C3560) };
    public static readonly Inks Rose = Inks.Land with { Night = Rgb(0x1A172C), Ground = Rgb(0x5A2C46) };
    public static readonly Inks Harvest = Inks.Land with { Night = Inks.Goblin.Night, Ground = Inks.Goblin.Ground };
    public static readonly Inks Rust = Inks.Land with { Night = Inks.Beast.Night, Ground = Inks.Beast.Ground };
    public static readonly Inks Drought = Rust with { Accent = Inks.Beast.Accent };
    public static readonly Inks Doom = Inks.Land with { Night = Inks.Boss.Night, Ground = Inks.Boss.Ground, Accent = Inks.Boss.Accent };

    /// <summary>Hills so far off that they are only a shade of the night.</summary>
    public static readonly Cut Distant = new() { Fill = Rgb(0x1B2A45), Gain = 0, Rim = 0, Halo = 3 };

    /// <summary>Snow and ice, lit by whatever light there is.</summary>
    public static readonly Cut Snow = new()
    {
        Fill = Frost.Ground, Light = Inks.Undead.Light, Glow = Rgb(0x8FB2CC), Lift = .4f, Solid = .8f, Rim = 0, Bend = .6f, Period = 16,
    };
}
