/*
 * Sets up the label on the same object by screen size type, either with two stored sizes or with
 * the settings of two template labels. Without a label on the object, neither class does anything.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public sealed class SwitchTextSizeOnBreakpoint_core : RectTransformNotifier_core
{
    public float smallTextSize { get; set; } = 21;
    public float regularTextSize { get; set; } = 24;

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Unknown is left out because Choose would return 0 as the size. Size and MaxSize receive
        // the same number, so the upper limit moves along with it.
        if (screenSizeType != ScreenSizeType.Unknown && Owner.Get<Label>() is { } label)
            label.Size = label.MaxSize = Choose(screenSizeType, smallTextSize, regularTextSize);
    }
}

/// <summary>Takes over how another label is set, but for its words.</summary>
public sealed class SwitchTextParametersOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    public Label? smallScreenText { get; set; }
    public Label? regularScreenText { get; set; }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        if (!smallScreenText.Exists() || !regularScreenText.Exists() || Owner.Get<Label>() is not { } label)
            return;
        // Unknown takes the small template, unlike a choice made through Choose, which would give
        // null.
        var template = screenSizeType == ScreenSizeType.Regular ? regularScreenText : smallScreenText;
        (label.Style, label.Colour, label.VerticalAlignment) = (template.Style, template.Colour, template.VerticalAlignment);
        (label.Wrap, label.BestFit, label.MinSize, label.MaxSize) = (template.Wrap, template.BestFit, template.MinSize, template.MaxSize);
    }
}
