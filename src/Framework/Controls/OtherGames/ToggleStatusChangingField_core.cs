/*
 * Flips the controlled toggle as soon as the pointer goes down, by setting IsOn and not through
 * the toggle's click methods. A toggle that isn't Interactable stays as it is.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>An area whose press flips a toggle that lies elsewhere.</summary>
public class ToggleStatusChangingField_core : Component, IPointerDown
{
    public Toggle? controlledToggle { get; set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (controlledToggle == null)
            DebugLogger_core.LogWarning($"{Owner} has no toggle to flip");
        else if (controlledToggle.Interactable)
            controlledToggle.IsOn = !controlledToggle.IsOn;
    }
}
