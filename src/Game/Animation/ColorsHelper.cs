using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

public static class ColorsHelper
{
    /// <summary>A value above its usual one.</summary>
    public static readonly Vector4 UpgradedColor = new(0.19921875f, 0.8125f, 0.203125f, 1);

    /// <summary>A value below its usual one, or hurt.</summary>
    public static readonly Vector4 DowngradedColor = Colours.FromHex(0xFF6A3C);

    /// <summary>For titles within texts.</summary>
    public const string HighlightColorHEX = "#FFDE88";
}
