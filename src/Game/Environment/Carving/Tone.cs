using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The colours of carved things. The last ones shine by themselves.</summary>
public enum Tone
{
    Ink, Bark, Wood, Stone, Iron, Hide, Paper, Leaf, Night, Gold, Blood,
    BeastMaster, Cleric, Ranger, Rogue, Warrior, Wizard,
    Ember, Cold, PaleCold,
}

static class Tones
{
    /// <summary>In the order of <see cref="Tone"/>; the fourth value tells how much a colour shines by itself.</summary>
    static readonly Vector4[] Colours =
    [
        Lit(0x0E0D16), Lit(0x7A4A2C), Lit(0xD9A766), Lit(0x766C70), Lit(0xA9B4C4), Lit(0x96603A), Lit(0xE9CC94), Lit(0x6F8744), Lit(0x3C5A86),
        Lit(0xE2BC6E), Lit(0xB3202A),
        .. Enumerable.Range(0, 6).Select(index => AdventurerColours.Of(index) with { W = 0 }),
        Shining(0xF0A040), Shining(0x4F8F86), Shining(0xB9E4CF),
    ];

    /// <summary>What the things round the campfire are drawn with.</summary>
    public static Material InFirelight() => new(Shaders.Get("carved"))
    {
        Arrays = { ["tones"] = Colours },
        Values = { ["heat"] = Runtime.Colours.Light with { W = 0 } },
    };

    /// <summary>The same for things that stand round a cold light.</summary>
    public static Material InColdLight(Vector3 light, float reach)
    {
        var material = InFirelight();
        material.Values["fire"] = new Vector4(light, reach);
        material.Values["heat"] = Colours[(int)Tone.PaleCold];
        return material;
    }

    static Vector4 Lit(uint rgb) => Runtime.Colours.FromHex(rgb, 0);
    static Vector4 Shining(uint rgb) => Runtime.Colours.FromHex(rgb, 1);
}
