using System.Numerics;
using Movra.Art.Kit;

namespace Movra.Runtime;

/// <summary>The few colours of the game, those of its drawings: ink, firelight, and what can be pressed.</summary>
public static class GameColours
{
    extension(Colours)
    {
        /// <summary>The block that everything is cut from; outlines, text on paper.</summary>
        public static Vector4 Ink => From(Palette.Ink);

        /// <summary>The hottest light: titles and text on ink.</summary>
        public static Vector4 Light => From(Palette.Light);

        /// <summary>Running text on ink.</summary>
        public static Vector4 Text => Colours.FromHex(0xD8C7A0);

        public static Vector4 Paper => From(Palette.Paper);
        public static Vector4 PaperEdge => From(Palette.PaperEdge);
        public static Vector4 Amber => From(Palette.Amber);
        public static Vector4 Blood => From(Palette.Blood);
        public static Vector4 Stone => Colours.FromHex(0x766C70);

        /// <summary>A number that may soon lose the game.</summary>
        public static Vector4 Danger => Colours.FromHex(0xFF4A3C);

        /// <summary>From the edge of a flame to its heart.</summary>
        public static Vector4[] Flames => [.. Palette.Flames.Select(From)];

        public static Vector4 QuietLine => From(Palette.QuietLine);
        public static Vector4 Off => From(Palette.Off);
        public static Vector4 OffText => From(Palette.OffText);

        // The adventurers' own, which their dice have as well.
        public static Vector4 BeastMaster => From(Inks.BeastMaster.Accent);
        public static Vector4 Cleric => From(Inks.Cleric.Accent);
        public static Vector4 Ranger => From(Inks.Ranger.Accent);
        public static Vector4 Rogue => From(Inks.Rogue.Accent);
        public static Vector4 Warrior => From(Inks.Warrior.Accent);
        public static Vector4 Wizard => From(Inks.Wizard.Accent);
    }

    static Vector4 From(SKColor colour) => new Vector4(colour.Red, colour.Green, colour.Blue, colour.Alpha) / 255;
}
