/*
 * Adapts the text, content fitter, layout group or layout element of an object to the size class
 * of the screen. Each component holds a list of settings by ScreenSizeType; its refresh method
 * looks up the entry for the size it is given and writes the values to the component beside it on
 * the same Owner. Where the entry or that component is missing, nothing changes, so the settings
 * of the size before stay in force.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

// Those with a record for each breakpoint. The first that fits is applied.

/// <summary>The size of the letters.</summary>
public sealed class SwitchFontSizeOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    /// <summary>
    /// A class, unlike the other pairs here, so a search without a match gives null and needs no
    /// check for Unknown.
    /// </summary>
    public sealed record ScreenTypeFontPair(ScreenSizeType ScreenSizeType, int FontSize);

    public List<ScreenTypeFontPair> fontSizes { get; set; } = [];

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        if (fontSizes.Find(pair => pair.ScreenSizeType == screenSizeType) is { } pair)
            Owner.Get<Label>()?.Size = pair.FontSize;
    }
}

public readonly record struct ContentSizeFitterData(Fit horizontalFit, Fit verticalFit);
public readonly record struct ContentSizeFitterForScreenTypePair(
    ScreenSizeType screenSizeType, ContentSizeFitterData contentSizeFitterData);

public sealed class ContentSizeFitterBreakpointController_core : ReactOnScreenBreakpointChange_core
{
    public List<ContentSizeFitterForScreenTypePair> contentSizeFitterDataForScreenTypePairList { get; set; } = [];

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // The pairs are structs, so Find gives a default pair and not null when nothing matches.
        // The check below relies on Unknown being the default of ScreenSizeType; an entry made for
        // Unknown is therefore passed over too.
        var (found, data) = contentSizeFitterDataForScreenTypePairList.Find(pair => pair.screenSizeType == screenSizeType);
        if (found != ScreenSizeType.Unknown && Owner.Get<ContentFitter>() is { } fitter)
            (fitter.Horizontal, fitter.Vertical) = (data.horizontalFit, data.verticalFit);
    }
}

public readonly record struct HorizontalOrVerticalLayoutData(int Left, int Right, int Top, int Bottom, int Spacing);
public readonly record struct LayoutDataForScreenTypePair(ScreenSizeType screenSizeType, HorizontalOrVerticalLayoutData layoutData);

public sealed class HorizontalOrVerticalLayoutGroupBreakpointController_Core : ReactOnScreenBreakpointChange_core
{
    public List<LayoutDataForScreenTypePair> layoutDataForScreenTypeList { get; set; } = [];

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // A default pair means no match here as well. Without the check for Unknown, its zeros
        // would wipe out the padding and spacing of the group.
        var (found, data) = layoutDataForScreenTypeList.Find(pair => pair.screenSizeType == screenSizeType);
        if (found != ScreenSizeType.Unknown && Owner.Get<LineGroup>() is { } group)
            (group.Padding, group.Spacing) = (new Padding(data.Left, data.Right, data.Top, data.Bottom), data.Spacing);
    }
}

/// <summary>What is null stays as it is.</summary>
public readonly record struct LayoutElementData(bool ignoreLayout, float? minWidth = null, float? minHeight = null,
    float? preferredWidth = null, float? preferredHeight = null, float? flexibleWidth = null, float? flexibleHeight = null,
    int? layoutPriority = null);

public readonly record struct LayoutElementDataForScreenTypePair(ScreenSizeType screenSizeType, LayoutElementData layoutElementData);

public sealed class LayoutElementBreakpointController_core : ReactOnScreenBreakpointChange_core
{
    public List<LayoutElementDataForScreenTypePair> layoutElementDataForScreenTypeList { get; set; } = [];

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Leaves early for a size without an entry; otherwise the default data would set
        // IgnoreLayout to false.
        var (found, data) = layoutElementDataForScreenTypeList.Find(pair => pair.screenSizeType == screenSizeType);
        if (found == ScreenSizeType.Unknown || Owner.Get<LayoutElement>() is not { } element)
            return;
        // The only value without a null to skip it, so each entry has to state it.
        element.IgnoreLayout = data.ignoreLayout;
        (element.MinWidth, element.MinHeight) = (data.minWidth ?? element.MinWidth, data.minHeight ?? element.MinHeight);
        // Null keeps what the element has now, which may come from another breakpoint: if Small
        // sets 200 and Regular has null, the width is still 200 after a change to Regular. An
        // entry that should undo a value has to name it.
        element.PreferredWidth = data.preferredWidth ?? element.PreferredWidth;
        element.PreferredHeight = data.preferredHeight ?? element.PreferredHeight;
        (element.FlexibleWidth, element.FlexibleHeight) =
            (data.flexibleWidth ?? element.FlexibleWidth, data.flexibleHeight ?? element.FlexibleHeight);
        element.LayoutPriority = data.layoutPriority ?? element.LayoutPriority;
    }
}
