/*
 * Lets a rectangle's edges be set one at a time, or its layout be copied from another rectangle,
 * by writing only the values concerned.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public static class RectTransformExtensions_core
{
    // Distances from the anchors inwards; the other edges stay where they are.
    public static void SetLeft(this RectTransform rect, float left) => rect.OffsetMin = rect.OffsetMin with { X = left };
    /// <summary>
    /// Offsets grow to the right and upwards, so an inset from the right turns negative:
    /// SetRight(10) stores -10.
    /// </summary>
    public static void SetRight(this RectTransform rect, float right) => rect.OffsetMax = rect.OffsetMax with { X = -right };
    public static void SetTop(this RectTransform rect, float top) => rect.OffsetMax = rect.OffsetMax with { Y = -top };
    public static void SetBottom(this RectTransform rect, float bottom) => rect.OffsetMin = rect.OffsetMin with { Y = bottom };

    public static void CopyRectTransformValues(this RectTransform rect, RectTransform? source)
    {
        // No source leaves the rectangle as it is.
        if (source == null)
            return;
        (rect.Pivot, rect.AnchorMin, rect.AnchorMax) = (source.Pivot, source.AnchorMin, source.AnchorMax);
        (rect.AnchoredPosition, rect.SizeDelta, rect.LocalScale) = (source.AnchoredPosition, source.SizeDelta, source.LocalScale);
    }
}
