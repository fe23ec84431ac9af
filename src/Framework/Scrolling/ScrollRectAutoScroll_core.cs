using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lets a long text run by itself. Whoever scrolls takes over, and after a pause it runs on.</summary>
public sealed class ScrollRectAutoScroll_core : Component
{
    public enum CurrentAutoScrollState { Invalid = 0, AutoScrolling = 1, ScrollingByUser = 2, WaitingInDelayPeriod = 3, ScrolledToEnd = 4 }

    float delayTimer;

    public ScrollView? scrollRect { get; set; }

    /// <summary>Shares of the whole way in a second.</summary>
    public float scrollSpeed { get; set; } = 1;
    public float DefaultDelay { get; set; } = 1;
    public CurrentAutoScrollState currentAutoScrollState { get; private set; }

    protected override void OnEnabled()
    {
        scrollRect?.VerticalNormalizedPosition = 1;
        BeginDelay();
    }

    protected override void OnUpdate()
    {
        if (Input.IsDown(MouseButton.Left) || Input.Wheel != Vector2.Zero)
            currentAutoScrollState = CurrentAutoScrollState.ScrollingByUser;
        else if (currentAutoScrollState == CurrentAutoScrollState.ScrollingByUser)
            BeginDelay();
        if (!scrollRect.Exists())
            return;
        if (scrollRect.VerticalNormalizedPosition <= 0)
            currentAutoScrollState = CurrentAutoScrollState.ScrolledToEnd;
        else if (currentAutoScrollState == CurrentAutoScrollState.AutoScrolling)
            scrollRect.VerticalNormalizedPosition = MathF.Max(0, scrollRect.VerticalNormalizedPosition - scrollSpeed * Time.UnscaledDelta);
        else if (currentAutoScrollState == CurrentAutoScrollState.WaitingInDelayPeriod && (delayTimer -= Time.UnscaledDelta) <= 0)
            currentAutoScrollState = CurrentAutoScrollState.AutoScrolling;
    }

    void BeginDelay() => (currentAutoScrollState, delayTimer) = (CurrentAutoScrollState.WaitingInDelayPeriod, DefaultDelay);
}
