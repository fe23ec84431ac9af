using System.Numerics;
using Movra.Logic;

namespace Movra.Game.View;

/// <summary>The colour of each adventurer: dice, frames and moons.</summary>
public static class AdventurerColours
{
    // Beast Master, Cleric, Ranger, Rogue, Warrior, Wizard
    static readonly uint[] Codes = [0xB9783C, 0xD9B24C, 0x7E9B47, 0x9A6BAE, 0xC4473A, 0x5B8FC9];

    public static Vector4 Of(AdventurerId adventurer) => Of(adventurer.Index);

    public static Vector4 Of(int index)
    {
        var code = index >= 0 && index < Codes.Length ? Codes[index] : 0x76_6C_70;
        return new Vector4((code >> 16 & 255) / 255f, (code >> 8 & 255) / 255f, (code & 255) / 255f, 1);
    }
}
