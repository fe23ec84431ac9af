using System.Collections.Immutable;

namespace Movra.Runtime;

/// <summary>Everything one can play with: the keyboard, the mouse, and the gamepads as they come and go.</summary>
public static class Controllers
{
    /// <summary>Far from the numbers of the gamepads.</summary>
    const int KeyboardId = 100, MouseId = 101;

    static readonly ImmutableArray<Controller> Always =
        [new(ControllerKind.Keyboard, KeyboardId, "Keyboard"), new(ControllerKind.Mouse, MouseId, "Mouse")];

    /// <summary>Raised with the gamepad's id, before any event of the frame in which it came or went.</summary>
    public static event Action<int>? Connected;
    public static event Action<int>? Disconnected;

    public static ImmutableArray<Controller> All { get; private set; } = Always;

    internal static void Step()
    {
        foreach (var controller in All)
            if (controller.Kind == ControllerKind.Joystick && Input.Gamepad(controller.Id).Name == null)
            {
                All = All.Remove(controller);
                Disconnected?.Invoke(controller.Id);
            }
        foreach (var gamepad in Input.AllGamepads(before: false))
            if (!IsKnown(gamepad.Id))
            {
                All = All.Add(new Controller(ControllerKind.Joystick, gamepad.Id, gamepad.Name));
                Connected?.Invoke(gamepad.Id);
            }
    }

    internal static void Clear()
    {
        (All, Connected, Disconnected) = (Always, null, null);
    }

    static bool IsKnown(int id)
    {
        foreach (var controller in All)
            if (controller.Id == id)
                return true;
        return false;
    }
}
