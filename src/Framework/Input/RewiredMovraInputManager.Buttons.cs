/*
 * Turns the buttons of the player's controllers into events. One frame serves one controller: the
 * first of the kind in use that has a button held or just let go. Actions are asked of the player
 * by name, and Route then decides by the controller's id which listeners hear of them. One index
 * walks both allButtons and allButtonsStrings, so the two must match in order and length.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The buttons of gamepads, and the keys that stand for them.</summary>
public partial class RewiredMovraInputManager
{
    /// <summary>Tells an action as if the current controller had begun it.</summary>
    public void ForceButtonDown(ActionType actionType) => OnButtonDown?.Invoke(actionType, CurrentControllerId);

    void checkForButtonInput(InputPlayer player)
    {
        // Without a listener here, presses, releases, the choice of a master and the tooltip
        // switch all rest.
        if (OnButtonDown == null)
            return;
        // Mouse or touch falls under Joystick, so gamepad buttons are told under that type too.
        var kind = CurrentControllType == ControllType.KEYBOARD ? ControllerKind.Keyboard : ControllerKind.Joystick;
        foreach (var controller in player.Controllers)
        {
            if (controller.Kind != kind)
                continue;
            if (controller.Buttons.AnyIsDown)
                TellHeld(player, controller);
            else if (controller.Buttons.AnyWentUp)
                TellReleased(player, controller);
            else
                continue;
            return;
        }
    }

    void TellHeld(InputPlayer player, Controller controller)
    {
        for (var i = 0; i < allButtons.Length; i++)
        {
            var (action, name) = (allButtons[i], allButtonsStrings[i]);
            if (player.WentDown(name))
            {
                Route(controller, action, OnButtonDown, OnNotCurrentControllerButtonDown);
                setMasterControllerIdIfNeeded(controller.Id);
                if (action == tooltipToggleButton && CanChangeTooltipsVisabilityOnGamepad && controller.Kind == ControllerKind.Joystick)
                    ToggleTooltips();
            }
            if (player.IsDown(name))
                Route(controller, action, OnButtonPressed, OnNotCurrentControllerButtonPressed);
        }
    }

    void TellReleased(InputPlayer player, Controller controller)
    {
        for (var i = 0; i < allButtons.Length; i++)
            if (player.WentUp(allButtonsStrings[i]))
                Route(controller, allButtons[i], OnButtonUp, OnNotCurrentControllerButtonUp);
    }

    /// <summary>
    /// With 5 as the current id, gamepad 5 is told as 5, its left half 4 also as 5, and 7 goes to
    /// notCurrent. Keys go to current under whatever id is set, even -1.
    /// </summary>
    void Route(Controller controller, ActionType action,
        RewiredInputManagerButtonEventHandler? current, RewiredInputManagerButtonEventHandler? notCurrent)
    {
        if (controller.Kind == ControllerKind.Keyboard)
            current?.Invoke(action, CurrentControllerId);
        else if (CurrentControllerId == -1 || CurrentControllerId == controller.Id)
            current?.Invoke(action, controller.Id);
        else if (isLeftJoyCon(controller))
            current?.Invoke(action, controller.Id + 1);
        else
            notCurrent?.Invoke(action, controller.Id);
    }

    void ToggleTooltips()
    {
        DebugLogger_core.Log($"Tooltips are now {(TooltipsAlwaysVisible ? "not visible" : "visible")}");
        SetTooltipsAlwaysVisible(!TooltipsAlwaysVisible);
    }
}
