using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The focus node of a slider: pushes to the sides move its handle.</summary>
public class SelectableSlider_core : SelectableComponentUI
{
    /// <summary>The share of the whole way that one push moves it.</summary>
    const float incrementationStep = 0.02f;

    Slider slider => field ??= Owner.Get<Slider>()!;

    /// <summary>One that was turned off while it has the focus lets it go on.</summary>
    public override bool TakesDirection(NavigationDirection direction) =>
        slider.IsUsable && direction is (NavigationDirection.LEFT or NavigationDirection.RIGHT) || base.TakesDirection(direction);

    public override void OnDirectionSelected(NavigationDirection direction)
    {
        onLeftStickMoved(direction);
        base.OnDirectionSelected(direction);
    }

    void onLeftStickMoved(NavigationDirection direction)
    {
        if (!slider.IsUsable)
            return;
        var step = slider.WholeNumbers ? 1 : (slider.MaxValue - slider.MinValue) * incrementationStep;
        if (direction == NavigationDirection.RIGHT)
            slider.Value += step;
        else if (direction == NavigationDirection.LEFT)
            slider.Value -= step;
    }
}
