/*
 * Copies layout settings onto a group, layout element or foldable menu on the same object, chosen
 * by screen size type. The base class calls the refresh method on enabling and on breakpoint
 * changes, and each class looks up its target again at that moment. Grid and menu values are
 * stored here as numbers, while the row and the layout element read them from template components,
 * so an edited template takes effect at the next refresh.
 */
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public sealed class SwitchGridLayoutValuesOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    public Vector2 smallCellSize { get; set; }
    public Vector2 smallSpacing { get; set; }
    public Vector2 regularCellSize { get; set; }
    public Vector2 regularSpacing { get; set; }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Cell size and spacing are chosen as one pair, so they come from the same screen size.
        // Without a grid nothing happens.
        if (Owner.Get<GridGroup>() is { } grid)
            (grid.CellSize, grid.Spacing) = Choose(screenSizeType, (smallCellSize, smallSpacing), (regularCellSize, regularSpacing));
    }
}

/// <summary>Takes spacing and padding from one of two other rows.</summary>
public sealed class SwitchHorizontalLayoutOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    public HorizontalGroup? smallLayouter { get; set; }
    public HorizontalGroup? regularLayouter { get; set; }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Both templates must exist, even though one is used. Unknown makes Choose return null,
        // which leaves the group as it was.
        if (smallLayouter.Exists() && regularLayouter.Exists() && Owner.Get<HorizontalGroup>() is { } group
            && Choose(screenSizeType, smallLayouter, regularLayouter) is { } template)
            (group.Spacing, group.Padding) = (template.Spacing, template.Padding);
    }
}

/// <summary>
/// Copies sizes, priority and the ignore flag together, so values set on the element by other code
/// are overwritten at each refresh.
/// </summary>
public sealed class SwitchLayoutElementValuesOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    public LayoutElement? smallScreenTemplate { get; set; }
    public LayoutElement? regularScreenTemplate { get; set; }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Any missing piece leaves the element untouched: either template, the element itself, or
        // a choice while the size is Unknown. Past this check both element and template are set.
        if (!smallScreenTemplate.Exists() || !regularScreenTemplate.Exists() || Owner.Get<LayoutElement>() is not { } element
            || Choose(screenSizeType, smallScreenTemplate, regularScreenTemplate) is not { } template)
            return;
        (element.IgnoreLayout, element.LayoutPriority) = (template.IgnoreLayout, template.LayoutPriority);
        (element.MinWidth, element.MinHeight) = (template.MinWidth, template.MinHeight);
        (element.PreferredWidth, element.PreferredHeight) = (template.PreferredWidth, template.PreferredHeight);
        (element.FlexibleWidth, element.FlexibleHeight) = (template.FlexibleWidth, template.FlexibleHeight);
    }
}

/// <summary>The distances of a foldable menu: above, between and below its elements.</summary>
public sealed class SwitchFoldableMenuSpacingOnBreakpoint : ReactOnScreenBreakpointChange_core
{
    public float topSpacingSmall { get; set; }
    public float spacingSmall { get; set; }
    public float bottomSpacingSmall { get; set; }
    public float topSpacingRegular { get; set; }
    public float spacingRegular { get; set; }
    public float bottomSpacingRegular { get; set; }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Every type but Small, Unknown included, takes the regular distances. The menu is
        // optional, and without one the call is skipped.
        if (screenSizeType == ScreenSizeType.Small)
            Owner.Get<FoldableMenu>()?.SetSpacing(topSpacingSmall, spacingSmall, bottomSpacingSmall);
        else
            Owner.Get<FoldableMenu>()?.SetSpacing(topSpacingRegular, spacingRegular, bottomSpacingRegular);
    }
}
