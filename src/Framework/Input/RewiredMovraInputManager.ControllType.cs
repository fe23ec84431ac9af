/*
 * Decides from the latest input whether mouse, keyboard or gamepad is in use, and adapts pointer,
 * selection and navigation to it. A check first finds the type and stops if it is the current one.
 * Otherwise it switches the state and only then raises the event, so listeners already see the new
 * type.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Which kind of control the player uses.</summary>
public partial class RewiredMovraInputManager
{
    /// <summary>Where the pointer was when the type was last decided: a nudge of the table is no use of the mouse.</summary>
    Vector2 prevMousePosition;

    void checkForControllerTypeChange(InputPlayer player)
    {
        var type = TypeInUse(player);
        if (type == CurrentControllType)
            return;
        // Moved only when another type was found, so small shifts of the pointer add up until they
        // exceed 1.
        prevMousePosition = Input.PointerPosition;
        if (GamepadIconsAlwaysVisible && type == ControllType.KEYBOARD)
            return;
        switchToControllerType(type);
        OnControllTypeChanged?.Invoke(type);
        DebugLogger_core.Log($"Controller type changed: {type}", DebugLogType.Controller);
    }

    ControllType TypeInUse(InputPlayer player)
    {
        var usesMouse = Input.WentDown(MouseButton.Left) || Input.WentDown(MouseButton.Right)
            || Vector2.Distance(Input.PointerPosition, prevMousePosition) > 1;
        if (CurrentControllType != ControllType.MOUSE_OR_TOUCH && usesMouse)
            return ControllType.MOUSE_OR_TOUCH;
        if (Input.Keyboard.AnyWentDown)
            return ControllType.KEYBOARD;
        // One that lies pressed under something would hide the pointer in every other frame.
        var isMouseResting = CurrentControllType == ControllType.MOUSE_OR_TOUCH && Input.PointerDelta == Vector2.Zero;
        // A gamepad has to be newly in use to take over, unless the mouse type is current and the
        // pointer stands still.
        var usesGamepad = player.Uses(ControllerKind.Joystick)
            && (isMouseResting || !player.Uses(ControllerKind.Joystick, before: true));
        return usesGamepad ? ControllType.CONTROLLER : CurrentControllType;
    }

    void switchToControllerType(ControllType type)
    {
        CurrentControllType = type;
        // A change to the gamepad holds directions back until the repeat clock frees them, so the
        // push that caused it needn't move the focus at once.
        canHandleDirectionalInput = type != ControllType.CONTROLLER;
        ShouldShowSelection = type == ControllType.CONTROLLER;
        // The keyboard has no branch: the pointer stays hidden if a gamepad hid it before.
        if (type == ControllType.CONTROLLER)
            Devices.Input.ShowsPointer = false;
        else if (type == ControllType.MOUSE_OR_TOUCH)
        {
            Devices.Input.ShowsPointer = true;
            if (TooltipsAlwaysVisible)
                SetTooltipsAlwaysVisible(false);
        }
        Navigation.IsInUse = type != ControllType.MOUSE_OR_TOUCH;
    }

    void SetTooltipsAlwaysVisible(bool visible)
    {
        TooltipsAlwaysVisible = visible;
        OnTooltipsToggleValueChanged?.Invoke(visible);
    }
}
