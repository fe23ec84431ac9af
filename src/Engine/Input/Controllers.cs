namespace Movra.Runtime;

/// <summary>Everything one can play with: the keyboard, the mouse, and the gamepads as they come and go.</summary>
public static class Controllers
{
    /// <summary>Far from the numbers of the gamepads.</summary>
    const int KeyboardId = 100, MouseId = 101;

    static readonly List<Controller> Known =
        [new(ControllerKind.Keyboard, KeyboardId, "Keyboard"), new(ControllerKind.Mouse, MouseId, "Mouse")];

    /// <summary>Raised with the gamepad's id, before any event of the frame in which it came or went.</summary>
    public static event Action<int>? Connected;
    public static event Action<int>? Disconnected;

    public static IReadOnlyList<Controller> All => Known;

    internal static void Step()
    {
        for (var i = Known.Count - 1; i >= 0; i--)
            if (Known[i] is { Kind: ControllerKind.Joystick } gone && Input.Gamepad(gone.Id).Name == null)
            {
                Known.RemoveAt(i);
                Disconnected?.Invoke(gone.Id);
            }
        foreach (var gamepad in Input.Gamepads)
            if (!IsKnown(gamepad.Id))
            {
                Known.Add(new Controller(ControllerKind.Joystick, gamepad.Id, gamepad.Name));
                Connected?.Invoke(gamepad.Id);
            }
    }

    internal static void Clear()
    {
        Known.RemoveAll(controller => controller.Kind == ControllerKind.Joystick);
        (Connected, Disconnected) = (null, null);
    }

    static bool IsKnown(int id)
    {
        foreach (var controller in Known)
            if (controller.Id == id)
                return true;
        return false;
    }
}
