namespace Movra.ControllersAndViews;

/// <summary>Keeps the focus off a control that something else presses for gamepad and keyboard.</summary>
public sealed class PassedOver : SelectableComponentUI
{
    public override bool IsActive() => false;
}
