/*
 * Declares the events by which input reaches the rest of the program, with a delegate type for
 * each shape of arguments. Listeners get either a bare direction or an action with the id of its
 * controller. Two events also work as switches: without a listener to OnButtonDown no polled
 * button is told, and without one to OnDirectionSelected no left-stick direction is.
 */
namespace Movra.ControllersAndViews;

public partial class RewiredMovraInputManager
{
    public delegate void RewiredInputManagerDirectionEventHandler(NavigationDirection navigationDirection);
    public delegate void RewiredInputManagerDirectionWithControllerIdEventHandler(NavigationDirection navigationDirection, int controllerId);
    public delegate void RewiredInputManagerButtonEventHandler(ActionType buttonType, int controllerId);
    public delegate void RewiredInputManagerControllersEventHandler();
    public delegate void RewiredInputControllersEventHandler(int controllerId);
    public delegate void RewiredInputManagerControllersTyepEventHandler(ControllType newControllType);
    public delegate void RewiredInputManagerTooltipsToggleValueChangedEventHandler(bool tooltipsVisible);

    /// <summary>The left stick, or what stands for it on the keyboard, is pushed; raised again while it is held.</summary>
    public event RewiredInputManagerDirectionEventHandler? OnDirectionSelected;
    /// <summary>
    /// Follows OnDirectionSelected for each direction, but only when gamepads are read one by one.
    /// A left half is told under the id of its right one.
    /// </summary>
    public event RewiredInputManagerDirectionWithControllerIdEventHandler? OnDirectionSelectedWithControllerId;

    /// <summary>Raised in every frame in which the right stick is pushed.</summary>
    public event RewiredInputManagerDirectionEventHandler? OnRightStickDirectionSelected;

    /// <summary>
    /// ForceButtonDown raises it too, without any button being pressed.
    /// </summary>
    public event RewiredInputManagerButtonEventHandler? OnButtonDown;
    public event RewiredInputManagerButtonEventHandler? OnButtonUp;

    /// <summary>Raised in every frame in which an action is held, also the first.</summary>
    public event RewiredInputManagerButtonEventHandler? OnButtonPressed;

    /// <summary>
    /// Meant for gamepads other than the current one and its left half; keys never arrive here, nor
    /// does anything while the current id is -1.
    /// </summary>
    public event RewiredInputManagerButtonEventHandler? OnNotCurrentControllerButtonDown;
    public event RewiredInputManagerButtonEventHandler? OnNotCurrentControllerButtonUp;
    public event RewiredInputManagerButtonEventHandler? OnNotCurrentControllerButtonPressed;

    /// <summary>
    /// Needs a player to exist and exactly one gamepad to be connected after the new one was added.
    /// </summary>
    public event RewiredInputManagerControllersEventHandler? OnFirstControllerConnected;
    public event RewiredInputManagerControllersEventHandler? OnLastControllerDisconnected;
    public event RewiredInputControllersEventHandler? OnControllerConnected;
    public event RewiredInputControllersEventHandler? OnControllerDisconnected;

    public event RewiredInputManagerControllersEventHandler? OnCurrentSelectableComponentChanged;
    public event RewiredInputManagerControllersTyepEventHandler? OnControllTypeChanged;
    public event RewiredInputManagerTooltipsToggleValueChangedEventHandler? OnTooltipsToggleValueChanged;
}
