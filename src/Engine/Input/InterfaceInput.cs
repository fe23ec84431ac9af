namespace Movra.Runtime;

/// <summary>How keyboard and gamepad move through the controls of a window.</summary>
public static class InterfaceInput
{
    public const string Horizontal = "Horizontal", Vertical = "Vertical", Submit = "Submit", Cancel = "Cancel";

    public static InputPlayer Player { get; } = new(
        new ControllerMap(ControllerKind.Keyboard, "Interface",
        [
            new(Horizontal, -1, Key.Left), new(Horizontal, 1, Key.Right), new(Vertical, -1, Key.Down), new(Vertical, 1, Key.Up),
            new(Submit, 1, Key.Enter), new(Submit, 1, Key.KeypadEnter), new(Submit, 1, Key.Space), new(Cancel, 1, Key.Escape),
        ]),
        new ControllerMap(ControllerKind.Joystick, "Interface",
        [
            new(Horizontal, Axis: GamepadAxis.LeftX), new(Vertical, Axis: GamepadAxis.LeftY),
            new(Horizontal, -1, Button: GamepadButton.Left), new(Horizontal, 1, Button: GamepadButton.Right),
            new(Vertical, -1, Button: GamepadButton.Down), new(Vertical, 1, Button: GamepadButton.Up),
            new(Submit, Button: GamepadButton.South), new(Cancel, Button: GamepadButton.East),
        ]));
}
