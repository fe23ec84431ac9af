using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Arrows that show to which sides a picker goes on.</summary>
public class ScrollbarScrollingIndicatorsControllerForHorizontalPicker_core : Component
{
    public HorizontalPicker? horizontalPicker { get; set; }
    public Image? scrollbarLeftIndicator { get; set; }
    public Image? scrollbarRightIndicator { get; set; }

    protected override void OnUpdate()
    {
        if (horizontalPicker != null)
            adjustScrollArrowsVisibility(horizontalPicker.CurrentElementID);
    }

    void adjustScrollArrowsVisibility(int currentElementId)
    {
        scrollbarLeftIndicator?.Owner.SetActive(currentElementId > 0);
        scrollbarRightIndicator?.Owner.SetActive(currentElementId < horizontalPicker!.ElementsCount - 1);
    }
}
