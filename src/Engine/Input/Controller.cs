using System.Numerics;

namespace Movra.Runtime;

public enum ControllerKind { Keyboard, Mouse, Joystick }

/// <summary>A device in a player's hands.</summary>
public sealed class Controller(ControllerKind kind, int id, string name)
{
    public ControllerKind Kind => kind;

    /// <summary>A joystick has the number of its gamepad.</summary>
    public int Id => id;
    public string Name => name;

    /// <summary>What is special about a half gamepad; null for all others.</summary>
    public JoyCon? JoyCon { get; } = JoyCon.Named(name);

    public ButtonActivity Buttons => kind switch
    {
        ControllerKind.Keyboard => Input.Keyboard,
        ControllerKind.Mouse => Input.Mouse,
        _ => ButtonActivity.Between(Input.Gamepad(id, before: true).Buttons, Input.Gamepad(id).Buttons),
    };

    /// <summary>0 is the left stick, 1 the right one.</summary>
    public Vector2 Stick(int index)
    {
        if (kind != ControllerKind.Joystick)
            return default;
        var stick = index == 0 ? Input.Gamepad(id).LeftStick : Input.Gamepad(id).RightStick;
        return JoyCon?.Turn(stick) ?? stick;
    }

    /// <summary>The left and the right trigger, 0 to 1.</summary>
    public (float Left, float Right) Triggers =>
        kind == ControllerKind.Joystick ? (Input.Gamepad(id).LeftTrigger, Input.Gamepad(id).RightTrigger) : default;

    public void Vibrate(float strength, float seconds)
    {
        if (kind == ControllerKind.Joystick)
            Devices.Input.Vibrate(id, Math.Clamp(strength, 0, 1), seconds);
    }
}
