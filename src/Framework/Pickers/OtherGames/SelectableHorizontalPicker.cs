namespace Movra.ControllersAndViews;

/// <summary>The focus node of a picker: pushes to the sides bring another element to the middle.</summary>
public class SelectableHorizontalPicker : SelectableComponentUI
{
    HorizontalPicker horizontalPicker => field ??= Owner.Get<HorizontalPicker>()!;

    public override bool TakesDirection(NavigationDirection direction) =>
        direction is NavigationDirection.LEFT or NavigationDirection.RIGHT || base.TakesDirection(direction);

    public override void OnDirectionSelected(NavigationDirection direction)
    {
        if (direction is NavigationDirection.LEFT or NavigationDirection.RIGHT)
            onRightStickDirectionSelected(direction);
        else
            base.OnDirectionSelected(direction);
    }

    /// <summary>A window may lead the right stick here as well.</summary>
    public void onRightStickDirectionSelected(NavigationDirection direction)
    {
        if (direction == NavigationDirection.LEFT)
            swtichToLeft();
        else if (direction == NavigationDirection.RIGHT)
            switchToRight();
    }

    public void swtichToLeft() => SwitchBy(-1, NavigationDirection.LEFT);
    public void switchToRight() => SwitchBy(1, NavigationDirection.RIGHT);

    /// <summary>An element that can have the focus gets it.</summary>
    void SwitchBy(int way, NavigationDirection direction)
    {
        horizontalPicker.SwitchPickerToElement(horizontalPicker.CurrentElementID + way, animated: true);
        horizontalPicker.CurrentElement?.Owner.Get<SelectableComponentUI>()?.Enter(direction, true);
    }
}
