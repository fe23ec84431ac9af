using System.Numerics;

namespace Movra.Runtime;

/// <summary>Keys, mouse, fingers and gamepads in this frame, compared with the last one.</summary>
/// <remarks>The first finger is the pointer as well, with its left button held, so that a touch works wherever a mouse does.</remarks>
public static class Input
{
    /// <summary>Where the pointer is while it points at nothing.</summary>
    public static readonly Vector2 Away = new(-10000);

    /// <summary>Seconds that a player needs to see what has come.</summary>
    const float TimeToSee = 0.3f;

    static readonly Key[] AllKeys = Enum.GetValues<Key>();
    static readonly MouseButton[] AllButtons = Enum.GetValues<MouseButton>();

    static readonly bool[] KeysNow = new bool[AllKeys.Length], KeysBefore = new bool[AllKeys.Length];
    static readonly bool[] ButtonsNow = new bool[AllButtons.Length], ButtonsBefore = new bool[AllButtons.Length];
    static readonly List<GamepadState> GamepadsNow = [], GamepadsBefore = [];
    static readonly List<Touch> TouchesNow = [], TouchesBefore = [];

    /// <summary>Where the mouse was, if it was the last to point.</summary>
    static Vector2? _mousePosition;

    /// <summary>For so long keys and buttons may go up, but not down.</summary>
    static float _secondsWithoutPresses;

    /// <summary>In pixels from the lower left corner of the window.</summary>
    public static Vector2 PointerPosition { get; private set; }
    public static Vector2 PointerDelta { get; private set; }
    public static Vector2 Wheel { get; private set; }
    public static string TypedText { get; private set; } = "";
    public static IReadOnlyList<Touch> Touches => TouchesNow;

    public static ButtonActivity Keyboard { get; private set; }
    public static ButtonActivity Mouse { get; private set; }

    public static bool IsDown(Key key) => KeysNow[(int)key];
    public static bool WentDown(Key key) => KeysNow[(int)key] && !KeysBefore[(int)key];

    public static bool IsDown(MouseButton button) => ButtonsNow[(int)button];
    public static bool WentDown(MouseButton button) => ButtonsNow[(int)button] && !ButtonsBefore[(int)button];
    public static bool WentUp(MouseButton button) => !ButtonsNow[(int)button] && ButtonsBefore[(int)button];

    /// <summary>A gamepad as it is, or as it was in the last frame; one that is not there has nothing pressed.</summary>
    public static GamepadState Gamepad(int id, bool before = false)
    {
        foreach (var gamepad in AllGamepads(before))
            if (gamepad.Id == id)
                return gamepad;
        return default;
    }

    internal static List<GamepadState> AllGamepads(bool before) => before ? GamepadsBefore : GamepadsNow;

    internal static bool WasDown(Key key) => KeysBefore[(int)key];
    internal static bool WasDown(MouseButton button) => ButtonsBefore[(int)button];

    internal static void Step()
    {
        var source = Devices.Input;
        KeysNow.CopyTo(KeysBefore, 0);
        ButtonsNow.CopyTo(ButtonsBefore, 0);
        for (var i = 0; i < AllKeys.Length; i++)
            KeysNow[i] = source.IsDown(AllKeys[i]);
        for (var i = 0; i < AllButtons.Length; i++)
            ButtonsNow[i] = source.IsDown(AllButtons[i]);
        ReadTouches(source.Touches);
        ButtonsNow[(int)MouseButton.Left] |= TouchesNow.Count > 0;
        GamepadsBefore.Clear();
        GamepadsBefore.AddRange(GamepadsNow);
        GamepadsNow.Clear();
        for (var i = 0; i < source.Gamepads.Count; i++)
            GamepadsNow.Add(source.Gamepads[i]);

        if (_secondsWithoutPresses > 0)
        {
            _secondsWithoutPresses -= Time.UnscaledDelta;
            TakePressesAsOld();
        }
        Keyboard = ButtonActivity.Between(KeysBefore, KeysNow);
        Mouse = ButtonActivity.Between(ButtonsBefore, ButtonsNow);
        var pointer = FindPointer(source.PointerPosition);
        PointerDelta = pointer - PointerPosition;
        (PointerPosition, Wheel, TypedText) = (pointer, source.Wheel, source.TypedText);
        Controllers.Step();
    }

    /// <summary>
    /// To be called when one scene gives way to another. What is pressed before the player can have seen the new one was meant for the old
    /// one: else the second half of a double click would hit whatever has come to that place.
    /// </summary>
    internal static void ForgetPresses() => _secondsWithoutPresses = TimeToSee;

    internal static void Clear()
    {
        _secondsWithoutPresses = 0;
        Array.Clear(KeysNow);
        Array.Clear(ButtonsNow);
        GamepadsNow.Clear();
        TouchesNow.Clear();
        (PointerPosition, _mousePosition) = (default, null);
        Controllers.Clear();
    }

    static void ReadTouches(IReadOnlyList<Touch> touches)
    {
        TouchesBefore.Clear();
        TouchesBefore.AddRange(TouchesNow);
        TouchesNow.Clear();
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            var before = TouchesBefore.FindIndex(other => other.Id == touch.Id);
            TouchesNow.Add(touch with { Delta = before < 0 ? default : touch.Position - TouchesBefore[before].Position });
        }
    }

    /// <summary>A finger is lifted where it was, and points at nothing afterwards, until the mouse moves.</summary>
    static Vector2 FindPointer(Vector2 mouse)
    {
        if (TouchesNow.Count > 0)
        {
            _mousePosition = mouse;
            return TouchesNow[0].Position;
        }
        if (TouchesBefore.Count > 0)
            return PointerPosition;
        if (_mousePosition == mouse)
            return Away;
        _mousePosition = null;
        return mouse;
    }

    static void TakePressesAsOld()
    {
        for (var i = 0; i < KeysNow.Length; i++)
            KeysBefore[i] |= KeysNow[i];
        for (var i = 0; i < ButtonsNow.Length; i++)
            ButtonsBefore[i] |= ButtonsNow[i];
        for (var i = 0; i < GamepadsBefore.Count; i++)
            GamepadsBefore[i] = GamepadsBefore[i] with { Buttons = GamepadsBefore[i].Buttons | Gamepad(GamepadsBefore[i].Id).Buttons };
    }
}
