using Movra.Managers;

namespace Movra.Game;

/// <summary>Turns the place of the slider for the size of the interface into the scale of a canvas, and back.</summary>
public static class ScalingHelper
{
    const float uiScaleMaximumModifier = 2, uiScaleMinModifier = 0.1f;

    /// <summary>At 1 the interface is largest.</summary>
    public static float getUIScaleFromNormalizedValue(float value, MainCanvasManager? manager) => RangeOf(manager).At(value);

    public static float getUIScaleNormalizedValue(float scale, MainCanvasManager? manager) => RangeOf(manager).PositionOf(scale);

    static ScaleRange RangeOf(MainCanvasManager? manager)
    {
        if (manager == null)
            return new(uiScaleMaximumModifier, uiScaleMinModifier);
        var natural = manager.GetReferenceResolution(1, customHeight: false).Y;
        return new(manager.GetMaximalCustomHeight() / natural, manager.GetMinimalCustomHeight() / natural);
    }
}
