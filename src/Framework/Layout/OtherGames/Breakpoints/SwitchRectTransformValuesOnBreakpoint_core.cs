/*
 * Gives a rectangle the values of one of two templates, on breakpoint changes, on enabling or when
 * notified. The base class does the choosing and checking, and Take decides what is copied:
 * everything CopyRectTransformValues covers, or the local position alone in the derived class.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lies where one of two other rectangles lies.</summary>
public class SwitchRectTransformValuesOnBreakpoint_core : RectTransformNotifier_core
{
    public RectTransform? smallRectTransform { get; set; }
    public RectTransform? regularRectTransform { get; set; }

    /// <summary>Holds from the next change on.</summary>
    public void SetNewRectTemplate(ScreenSizeType screenSizeType, RectTransform? template)
    {
        // Null keeps the present template, so this method can't clear one.
        if (template == null)
            return;
        if (screenSizeType == ScreenSizeType.Small)
            smallRectTransform = template;
        else if (screenSizeType == ScreenSizeType.Regular)
            regularRectTransform = template;
    }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Both templates must still exist, even though one is used. For Unknown, Choose returns
        // null and nothing moves.
        if (smallRectTransform?.Owner.Exists() == true && regularRectTransform?.Owner.Exists() == true
            && Choose(screenSizeType, smallRectTransform, regularRectTransform) is { } template)
            Take(template);
    }

    protected virtual void Take(RectTransform template) => Rect.CopyRectTransformValues(template);
}

/// <summary>Keeps its own size and anchors.</summary>
public sealed class SwitchRectPositionOnBreakpoint_core : SwitchRectTransformValuesOnBreakpoint_core
{
    protected override void Take(RectTransform template) => Rect.LocalPosition = template.LocalPosition;
}
