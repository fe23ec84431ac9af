using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Where a rectangle lies in one layout of a screen.</summary>
public readonly record struct BreakPointSave(Vector2 position, Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 size)
{
    public static BreakPointSave Of(RectTransform rect) =>
        new(rect.AnchoredPosition, rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta);

    public void Restore(RectTransform rect)
    {
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (anchorMin, anchorMax, pivot);
        (rect.AnchoredPosition, rect.SizeDelta) = (position, size);
    }
}

/// <summary>Lays many rectangles out anew at once.</summary>
public sealed class BreakpointSaveController_core : ReactOnScreenBreakpointChange_core
{
    public List<RectTransform> rectsToSave { get; set; } = [];

    /// <summary>One for each rectangle, in their order.</summary>
    public List<BreakPointSave> smallBreakPointSaves { get; set; } = [];
    public List<BreakPointSave> regularBreakPointSaves { get; set; } = [];

    /// <summary>What is only seen where there is little room, and only where there is more.</summary>
    public SceneObject?[] smallSizeGameObjects { get; set; } = [];
    public SceneObject?[] regularSizeGameObjects { get; set; } = [];

    /// <summary>Forgets the rectangles that are gone, with their places.</summary>
    public void CleanFromMissingElements()
    {
        for (var i = rectsToSave.Count - 1; i >= 0; i--)
        {
            if (rectsToSave[i].Owner.Exists())
                continue;
            foreach (var saves in (List<BreakPointSave>[])[smallBreakPointSaves, regularBreakPointSaves])
                if (i < saves.Count)
                    saves.RemoveAt(i);
            rectsToSave.RemoveAt(i);
        }
    }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        SwitchGameObjectOnBreakpoint_core.Show(screenSizeType, smallSizeGameObjects, regularSizeGameObjects);
        foreach (var (rect, save) in rectsToSave.Zip(Choose(screenSizeType, smallBreakPointSaves, regularBreakPointSaves) ?? []))
            if (rect.Owner.Exists())
                save.Restore(rect);
    }
}

/// <summary>Takes its object out of the layout group above where there is too much or too little room for one.</summary>
public sealed class BreakpointLayoutElementDynamicPercentageAdjuster_core : ReactOnScreenBreakpointChange_core
{
    LineGroup? parentLayout;
    bool isPercentageLayoutElementEnabled;

    public bool disableDynamicLayouterOnRegularBreakpoint { get; set; }
    public bool disableDynamicLayouterOnSmallBreakpoint { get; set; }

    /// <summary>Where the object lies without the group.</summary>
    public BreakPointSave breakPointSave { get; set; }

    public void SaveBreakPoint() => breakPointSave = BreakPointSave.Of(Rect);

    public void EnablePercentageLayoutElement() => SetStatePercentageLayoutElement(true);
    public void DisablePercentageLayoutElement() => SetStatePercentageLayoutElement(false);

    public void SetStatePercentageLayoutElement(bool on)
    {
        if (on == isPercentageLayoutElementEnabled || parentLayout == null)
            return;
        parentLayout.Enabled = isPercentageLayoutElementEnabled = on;
        if (!on)
            breakPointSave.Restore(Rect);
    }

    protected override void OnCreated()
    {
        parentLayout = Owner.GetInParents<LineGroup>();
        isPercentageLayoutElementEnabled = parentLayout is { Enabled: true };
        base.OnCreated();
    }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        if (screenSizeType != ScreenSizeType.Unknown)
            SetStatePercentageLayoutElement(
                !Choose(screenSizeType, disableDynamicLayouterOnSmallBreakpoint, disableDynamicLayouterOnRegularBreakpoint));
    }
}
