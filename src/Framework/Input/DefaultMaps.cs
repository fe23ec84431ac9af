/*
 * Builds the two maps that tie actions to the keyboard and to the gamepad. A binding names its
 * action by the text of the ActionType member, and the helpers at the end turn short lists into
 * such bindings. One key or button may serve several actions, and one action several keys, so a
 * single press can mean more than one thing. Both maps have the same category and differ in their
 * kind.
 */
using Movra.Runtime;
using static Movra.ControllersAndViews.ActionType;

namespace Movra.ControllersAndViews;

/// <summary>What keys and buttons do until the player changes it. Where actions share a button, each window hears those it knows.</summary>
static class DefaultMaps
{
    const string Category = "Default";

    /// <summary>
    /// Pairs of keys stand in for the sticks: A is the -1 end of LeftStickHorizontal and D the 1
    /// end. J and L are bound twice, as the ends of RightStickHorizontal and as RightStickLeft and
    /// RightStickRight.
    /// </summary>
    public static readonly ControllerMap Keyboard = new(ControllerKind.Keyboard, Category,
    [
        .. Axis(LeftStickHorizontal, Key.Left, Key.Right), .. Axis(LeftStickHorizontal, Key.A, Key.D),
        .. Axis(LeftStickVertical, Key.Down, Key.Up), .. Axis(LeftStickVertical, Key.S, Key.W),
        .. Axis(RightStickHorizontal, Key.J, Key.L), .. Axis(RightStickVertical, Key.PageDown, Key.PageUp), .. Axis(RightStickVertical, Key.K, Key.I),
        .. Keys(Confirm, Key.Enter, Key.KeypadEnter, Key.Space),
        .. Keys(Back, Key.Escape, Key.Backspace), .. Keys(CloseWindow, Key.Escape, Key.Backspace),
        .. Keys(Next, Key.F), .. Keys(SpecialAction01, Key.F), .. Keys(StartGame, Key.F),
        .. Keys(SpecialAction02, Key.R), .. Keys(ActionType.Delete, Key.Delete), .. Keys(Hold, Key.G),
        .. Keys(NextTab, Key.E), .. Keys(AdditionalNavigationRight, Key.E),
        .. Keys(PrevTab, Key.Q), .. Keys(AdditionalNavigationLeft, Key.Q),
        .. Keys(SwitchFocus, Key.Tab), .. Keys(Help, Key.H, Key.F1), .. Keys(Info, Key.T), .. Keys(Achievements, Key.O),
        .. Keys(Settings, Key.P), .. Keys(PauseMenu, Key.P),
        .. Keys(NavigationLeft, Key.D1), .. Keys(NavigationRight, Key.D2), .. Keys(NavigationUp, Key.D3), .. Keys(NavigationDown, Key.D4),
        .. Keys(LeftTrigger, Key.Z), .. Keys(RightTrigger, Key.C), .. Keys(LeftStickPressed, Key.X), .. Keys(RightStickPressed, Key.U),
        .. Keys(RightStickLeft, Key.J), .. Keys(RightStickRight, Key.L),
    ]);

    /// <summary>
    /// Actions with keys of their own on the keyboard may share a button here. Delete and
    /// SpecialAction02 are both on North, so a window that hears both would get both from one
    /// press.
    /// </summary>
    public static readonly ControllerMap Gamepad = new(ControllerKind.Joystick, Category,
    [
        Axis(LeftStickHorizontal, GamepadAxis.LeftX), Axis(LeftStickVertical, GamepadAxis.LeftY),
        Axis(RightStickHorizontal, GamepadAxis.RightX), Axis(RightStickVertical, GamepadAxis.RightY),
        Axis(RightStickLeft, GamepadAxis.RightX, -1), Axis(RightStickRight, GamepadAxis.RightX),
        Axis(LeftTrigger, GamepadAxis.LeftTrigger), Axis(RightTrigger, GamepadAxis.RightTrigger),
        .. Buttons(GamepadButton.South, Confirm, Hold),
        .. Buttons(GamepadButton.East, Back, CloseWindow),
        .. Buttons(GamepadButton.West, Next, SpecialAction01, StartGame),
        .. Buttons(GamepadButton.North, ActionType.Delete, SpecialAction02),
        .. Buttons(GamepadButton.Left, NavigationLeft), .. Buttons(GamepadButton.Right, NavigationRight),
        .. Buttons(GamepadButton.Up, NavigationUp), .. Buttons(GamepadButton.Down, NavigationDown),
        .. Buttons(GamepadButton.RightShoulder, NextTab, AdditionalNavigationRight),
        .. Buttons(GamepadButton.LeftShoulder, PrevTab, AdditionalNavigationLeft),
        .. Buttons(GamepadButton.Start, Settings, PauseMenu), .. Buttons(GamepadButton.Select, Help),
        .. Buttons(GamepadButton.LeftStick, LeftStickPressed, SwitchFocus),
        .. Buttons(GamepadButton.RightStick, RightStickPressed, Info, Achievements),
    ]);

    /// <summary>
    /// The name comes from the enum member, so renaming one also changes these bindings; whatever
    /// looks an action up by its old name has to follow.
    /// </summary>
    static IEnumerable<Binding> Keys(ActionType action, params Key[] keys) => keys.Select(key => new Binding($"{action}", Key: key));

    /// <summary>
    /// Gives two bindings, one for each end, and is therefore spread into the map; the overload for
    /// a real axis gives just one.
    /// </summary>
    static Binding[] Axis(ActionType action, Key negative, Key positive) =>
        [new($"{action}", -1, negative), new($"{action}", 1, positive)];

    /// <summary>
    /// A scale of -1 turns the axis round, so that a push to the left counts as positive for
    /// RightStickLeft.
    /// </summary>
    static Binding Axis(ActionType action, GamepadAxis axis, float scale = 1) => new($"{action}", scale, Axis: axis);

    /// <summary>
    /// The reverse of Keys: one button for many actions, so East with Back and CloseWindow gives
    /// two bindings.
    /// </summary>
    static IEnumerable<Binding> Buttons(GamepadButton button, params ActionType[] actions) =>
        actions.Select(action => new Binding($"{action}", Button: button));
}
