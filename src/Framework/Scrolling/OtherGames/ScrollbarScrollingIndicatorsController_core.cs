using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Arrows that show where there is more to see, and scroll there while they are held.</summary>
public class ScrollbarScrollingIndicatorsController_core : Component
{
    public float scrollbarLeftIndicatorLimit { get; set; } = 0.05f;
    public float scrollbarRightIndicatorLimit { get; set; } = 0.98f;

    /// <summary>Without arrows when more than this share is seen anyway.</summary>
    public float minScrollbarSizeToShowIndicators { get; set; } = 0.9f;

    public Scrollbar? scrollbar { get; set; }
    public Image? scrollbarLeftIndicator { get; set; }
    public Image? scrollbarRightIndicator { get; set; }
    public ContinuousPressButton_core? scrollbarLeftButton { get; set; }
    public ContinuousPressButton_core? scrollbarRightButton { get; set; }

    /// <summary>Shares of the whole way in a second.</summary>
    public float scrollingSpeed { get; set; } = 0.5f;

    /// <summary>The view moves its scrollbar without a word, so the arrows look for themselves.</summary>
    protected override void OnUpdate()
    {
        if (scrollbar == null)
            return;
        if (IsHeld(scrollbarLeftButton))
            scrollbar.Value -= Time.UnscaledDelta * scrollingSpeed;
        if (IsHeld(scrollbarRightButton))
            scrollbar.Value += Time.UnscaledDelta * scrollingSpeed;
        adjustScrollArrowsVisibility(scrollbar.Size, scrollbar.Value);
    }

    protected virtual void adjustScrollArrowsVisibility(float size, float value)
    {
        var isNeeded = size <= minScrollbarSizeToShowIndicators;
        scrollbarLeftIndicator?.Owner.SetActive(isNeeded && value > scrollbarLeftIndicatorLimit);
        scrollbarRightIndicator?.Owner.SetActive(isNeeded && value <= scrollbarRightIndicatorLimit);
    }

    static bool IsHeld(ContinuousPressButton_core? button) =>
        button is { PressStatus: ContinuousPressButton_core.ContinuousPressStatus.ContinuousPress };
}
