using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Tells whether a control is held, for those that act all the while.</summary>
public class ContinuousPressButton_core : Component, IPointerDown, IPointerUp, IPointerExit
{
    public enum ContinuousPressStatus { Invalid, Idle, ContinuousPress }

    public ContinuousPressStatus PressStatus { get; private set; }

    public void OnPointerDown(PointerEvent pointer) => PressStatus = ContinuousPressStatus.ContinuousPress;
    public void OnPointerUp(PointerEvent pointer) => PressStatus = ContinuousPressStatus.Idle;
    public void OnPointerExit(PointerEvent pointer) => PressStatus = ContinuousPressStatus.Idle;

    protected override void OnEnabled() => PressStatus = ContinuousPressStatus.Idle;
    protected override void OnDisabled() => PressStatus = ContinuousPressStatus.Invalid;
}
