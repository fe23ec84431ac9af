using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The colour of each adventurer: dice, frames and moons.</summary>
public static class AdventurerColours
{
    /// <summary>In the order of the adventurers' ids.</summary>
    static readonly Vector4[] All =
        [Colours.BeastMaster, Colours.Cleric, Colours.Ranger, Colours.Rogue, Colours.Warrior, Colours.Wizard];

    /// <summary>Six that look different to everybody: they differ in brightness as well.</summary>
    static readonly Vector4[] ForColourBlind =
        [.. new uint[] { 0xE8E4DC, 0xF0E442, 0x009E73, 0xCC79A7, 0xD55E00, 0x56B4E9 }.Select(colour => Colours.FromHex(colour))];

    public static Vector4 Of(AdventurerId adventurer) => Of(adventurer.Index);

    public static Vector4 Of(int index) => index < 0 || index >= All.Length ? Colours.Stone
        : GlobalPrefs_core.Instance.ColorblindModeOn ? ForColourBlind[index]
        : All[index];
}
