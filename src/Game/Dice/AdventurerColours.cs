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

    static readonly Vector4 Nobodys = Colours.FromHex(0x766C70);

    public static Vector4 Of(AdventurerId adventurer) => Of(adventurer.Index);

    public static Vector4 Of(int index) => index >= 0 && index < All.Length ? All[index] : Nobodys;
}
