using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The colour of each adventurer: dice, frames and moons.</summary>
public static class AdventurerColours
{
    // Beast Master, Cleric, Ranger, Rogue, Warrior, Wizard
    static readonly uint[] Codes = [0xB9783C, 0xD9B24C, 0x7E9B47, 0x9A6BAE, 0xC4473A, 0x5B8FC9];
    const uint Nobodys = 0x766C70;

    public static Vector4 Of(AdventurerId adventurer) => Of(adventurer.Index);

    public static Vector4 Of(int index) => Colours.FromHex(index >= 0 && index < Codes.Length ? Codes[index] : Nobodys);
}
