using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The same with a mask that leaves room for the arrows that are seen.</summary>
public class ScrollbarScrollingIndicatorsWithMaskController_core : ScrollbarScrollingIndicatorsController_core
{
    const int paddingValueOnMaskEnabled = 40, paddingValueToDisableMask = -300;

    public RectMask? mask { get; set; }

    protected override void adjustScrollArrowsVisibility(float size, float value)
    {
        base.adjustScrollArrowsVisibility(size, value);
        mask?.Owner.SetActive(true);
        mask?.Padding = mask.Padding with { Left = PaddingFor(scrollbarLeftIndicator), Right = PaddingFor(scrollbarRightIndicator) };
    }

    static int PaddingFor(Image? arrow) =>
        arrow is { Owner.ActiveInHierarchy: true } ? paddingValueOnMaskEnabled : paddingValueToDisableMask;
}
