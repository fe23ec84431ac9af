using Movra.Managers;

namespace Movra.Game;

/// <summary>Turns the place of the slider for the size of the interface into the scale of a canvas, and back.</summary>
public static class ScalingHelper
{
    const float uiScaleMaximumModifier = 2, uiScaleMinModifier = 0.1f;

    /// <summary>At 1 the interface is largest.</summary>
    public static float getUIScaleFromNormalizedValue(float value, MainCanvasManager? manager)
    {
        var (min, max) = BoundsOf(manager);
        return max + Math.Clamp(value, 0, 1) * (min - max);
    }

    public static float getUIScaleNormalizedValue(float scale, MainCanvasManager? manager)
    {
        var (min, max) = BoundsOf(manager);
        return min == max ? 0 : Math.Clamp((scale - max) / (min - max), 0, 1);
    }

    static (float Min, float Max) BoundsOf(MainCanvasManager? manager)
    {
        if (manager == null)
            return (uiScaleMinModifier, uiScaleMaximumModifier);
        var natural = manager.GetReferenceResolution(1, customHeight: false).Y;
        return (manager.GetMinimalCustomHeight() / natural, manager.GetMaximalCustomHeight() / natural);
    }
}
