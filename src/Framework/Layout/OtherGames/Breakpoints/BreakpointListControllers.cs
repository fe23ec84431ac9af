using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Has a record for each breakpoint; the first that fits is applied.</summary>
public abstract class BreakpointListController<T> : ReactOnScreenBreakpointChange_core
{
    public List<(ScreenSizeType screenSizeType, T data)> Records { get; set; } = [];

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        var index = screenSizeType == ScreenSizeType.Unknown ? -1 : Records.FindIndex(record => record.screenSizeType == screenSizeType);
        if (index >= 0)
            Apply(Records[index].data);
    }

    protected abstract void Apply(T data);
}

/// <summary>The size of the letters.</summary>
public sealed class SwitchFontSizeOnBreakpoint_core : BreakpointListController<int>
{
    protected override void Apply(int fontSize) => Owner.Get<Label>()?.Size = fontSize;
}

public readonly record struct ContentSizeFitterData(Fit horizontalFit, Fit verticalFit);

public sealed class ContentSizeFitterBreakpointController_core : BreakpointListController<ContentSizeFitterData>
{
    protected override void Apply(ContentSizeFitterData data)
    {
        if (Owner.Get<ContentFitter>() is { } fitter)
            (fitter.Horizontal, fitter.Vertical) = (data.horizontalFit, data.verticalFit);
    }
}

public readonly record struct HorizontalOrVerticalLayoutData(int Left, int Right, int Top, int Bottom, int Spacing);

public sealed class HorizontalOrVerticalLayoutGroupBreakpointController_Core : BreakpointListController<HorizontalOrVerticalLayoutData>
{
    protected override void Apply(HorizontalOrVerticalLayoutData data)
    {
        if (Owner.Get<LineGroup>() is { } group)
            (group.Padding, group.Spacing) = (new Padding(data.Left, data.Right, data.Top, data.Bottom), data.Spacing);
    }
}

/// <summary>What is null stays as it is.</summary>
public readonly record struct LayoutElementData(bool ignoreLayout, float? minWidth = null, float? minHeight = null,
    float? preferredWidth = null, float? preferredHeight = null, float? flexibleWidth = null, float? flexibleHeight = null,
    int? layoutPriority = null);

public sealed class LayoutElementBreakpointController_core : BreakpointListController<LayoutElementData>
{
    protected override void Apply(LayoutElementData data)
    {
        if (Owner.Get<LayoutElement>() is not { } element)
            return;
        element.IgnoreLayout = data.ignoreLayout;
        (element.MinWidth, element.MinHeight) = (data.minWidth ?? element.MinWidth, data.minHeight ?? element.MinHeight);
        element.PreferredWidth = data.preferredWidth ?? element.PreferredWidth;
        element.PreferredHeight = data.preferredHeight ?? element.PreferredHeight;
        (element.FlexibleWidth, element.FlexibleHeight) =
            (data.flexibleWidth ?? element.FlexibleWidth, data.flexibleHeight ?? element.FlexibleHeight);
        element.LayoutPriority = data.layoutPriority ?? element.LayoutPriority;
    }
}
