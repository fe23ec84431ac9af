using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

public sealed partial class MainCanvasManager
{
    const float minimalInchesOnDiagonalOnMobile = 6, howManyPixelAddForInchOnDiagonalOnMobile = 70;
    const float minPixelAddForInchOnHeighlOnPC = 100, maxPixelAddForInchOnHeighlOnPC = 160;
    const float HeightWithoutInches = 1.3f;
    const int BigScreen = 1800;

    /// <summary>The smallest texts of the game still read when a unit is this part of a pixel.</summary>
    const float ReadableUnit = 0.9f;

    public int minimalCustomHeight { get; set; } = 700;
    public int maximalCustomHeight { get; set; } = 1080;
    public int maximalCustomHeightOnPC { get; set; } = 1350;

    /// <summary>Windows are laid out for so much width; 0 where every width will do.</summary>
    public int minimalCustomWidth { get; set; }

    /// <summary>However small the player wants the interface, a unit covers as many pixels; 0 sets no limit.</summary>
    public float smallestUnitInPixels { get; set; }

    public static bool IsBigPCScreen => !Devices.Display.IsHandheld && Devices.Graphics.Size.Width > BigScreen;

    /// <summary>Whether the interface is as large as the window allows until the player chooses a size.</summary>
    public bool isLargeAtFirst { get; set; }

    float ChosenScale =>
        isLargeAtFirst && !GlobalPrefs_core.Instance.IsUIScaleModiferSet ? 0 : GlobalPrefs_core.Instance.UIScaleModifer;

    /// <summary>The height at which the interface is largest.</summary>
    public int GetMinimalCustomHeight() => Math.Max(minimalCustomHeight, (int)MathF.Ceiling(minimalCustomWidth / Aspect));

    /// <summary>The height at which it is smallest.</summary>
    public int GetMaximalCustomHeight()
    {
        var most = Devices.Display.IsHandheld ? maximalCustomHeight : maximalCustomHeightOnPC;
        return Math.Max(GetMinimalCustomHeight(), (int)Math.Min(most, ReadableHeight));
    }

    /// <summary>What the canvas measures in this window.</summary>
    /// <param name="uiScaleModifer">More makes room for more, and everything smaller.</param>
    /// <param name="customHeight">Asks for the largest interface, whatever the scale.</param>
    public Vector2 GetReferenceResolution(float uiScaleModifer, bool customHeight)
    {
        var height = customHeight ? 0 : MathF.Min(NaturalHeight * uiScaleModifer, ReadableHeight);
        height = MathF.Max(height, GetMinimalCustomHeight());
        return new Vector2(Aspect * height, height);
    }

    /// <summary>How large the interface is with a scale, as a share of the largest that fits into this window.</summary>
    public float GetSize(float uiScaleModifer) => GetMinimalCustomHeight() / GetReferenceResolution(uiScaleModifer, customHeight: false).Y;

    static float Aspect => (float)Devices.Graphics.Size.Width / Devices.Graphics.Size.Height;

    float ReadableHeight => smallestUnitInPixels > 0 ? Devices.Graphics.Size.Height / smallestUnitInPixels : float.PositiveInfinity;

    /// <summary>Large screens have room for more; what counts are inches, where they are known.</summary>
    float NaturalHeight
    {
        get
        {
            var (width, height) = Devices.Graphics.Size;
            var (dotsPerInch, isHandheld) = (Devices.Display.DotsPerInch, Devices.Display.IsHandheld);
            if (dotsPerInch <= 0)
                return MathF.Min(isHandheld ? height : height * HeightWithoutInches, maximalCustomHeight);
            if (!isHandheld)
                return MathF.Min(maximalCustomHeightOnPC, height / dotsPerInch
                    * Math.Clamp(dotsPerInch, minPixelAddForInchOnHeighlOnPC, maxPixelAddForInchOnHeighlOnPC));
            var diagonal = new Vector2(width, height).Length() / dotsPerInch;
            return MathF.Min(maximalCustomHeight, minimalCustomHeight
                + MathF.Max(0, diagonal - minimalInchesOnDiagonalOnMobile) * howManyPixelAddForInchOnDiagonalOnMobile);
        }
    }
}
