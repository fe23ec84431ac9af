namespace Movra.Runtime;

public enum GamepadAxis { LeftX, LeftY, RightX, RightY, LeftTrigger, RightTrigger }

/// <summary>One thing on a device that drives an action. Exactly one of the sources is set.</summary>
/// <param name="Scale">What it adds to the action's axis when fully pressed: -1 for the left arrow.</param>
public sealed record Binding(string Action, float Scale = 1, Key? Key = null, MouseButton? Mouse = null,
    GamepadButton? Button = null, GamepadAxis? Axis = null)
{
    /// <summary>From which share of the way an axis counts as pressed.</summary>
    internal const float Pressed = 0.5f;

    /// <summary>How far it is pressed, now or in the last frame. Of several gamepads the one pressed furthest counts.</summary>
    internal float Value(bool before)
    {
        if (Key is { } key)
            return (before ? Input.WasDown(key) : Input.IsDown(key)) ? Scale : 0;
        if (Mouse is { } mouse)
            return (before ? Input.WasDown(mouse) : Input.IsDown(mouse)) ? Scale : 0;
        var furthest = 0f;
        foreach (var gamepad in Input.AllGamepads(before))
            if (Read(gamepad) is var value && MathF.Abs(value) > MathF.Abs(furthest))
                furthest = value;
        return furthest * Scale;
    }

    float Read(in GamepadState gamepad) => Button is { } button ? gamepad.IsDown(button) ? 1 : 0 : Axis switch
    {
        GamepadAxis.LeftX => gamepad.LeftStick.X,
        GamepadAxis.LeftY => gamepad.LeftStick.Y,
        GamepadAxis.RightX => gamepad.RightStick.X,
        GamepadAxis.RightY => gamepad.RightStick.Y,
        GamepadAxis.LeftTrigger => gamepad.LeftTrigger,
        GamepadAxis.RightTrigger => gamepad.RightTrigger,
        _ => 0,
    };
}
