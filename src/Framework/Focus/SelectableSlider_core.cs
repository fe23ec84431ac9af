using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The focus node of a slider: pushes to the sides move its handle.</summary>
public class SelectableSlider_core : SelectableComponentUI
{
    /// <summary>The share of the whole way that one push moves it.</summary>
    const float incrementationStep = 0.02f;

    Slider slider => field ??= Owner.Get<Slider>()!;

    public override bool TakesDirection(NavigationDirection direction) =>
        direction is NavigationDirection.LEFT or NavigationDirection.RIGHT || base.TakesDirection(direction);

    public override void OnDirectionSelected(NavigationDirection direction)
    {
        onLeftStickMoved(direction);
        base.OnDirectionSelected(direction);
    }

    void onLeftStickMoved(NavigationDirection direction)
    {
        var step = slider.WholeNumbers ? 1 : (slider.MaxValue - slider.MinValue) * incrementationStep;
        if (direction == NavigationDirection.RIGHT)
            slider.Value += step;
        else if (direction == NavigationDirection.LEFT)
            slider.Value -= step;
    }
}
