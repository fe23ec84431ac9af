using System.Numerics;

namespace Movra.Runtime;

/// <summary>The devices as they are at this moment. The desktop program reads the real ones, tests set <see cref="FakeInput"/>.</summary>
public interface IInputSource
{
    /// <summary>In pixels from the lower left corner of the window.</summary>
    Vector2 PointerPosition { get; }
    Vector2 Wheel { get; }

    /// <summary>Whether the mouse is seen. A hidden one still moves.</summary>
    bool ShowsPointer { get; set; }

    /// <summary>What was typed since the last frame, ready to be inserted into a text.</summary>
    string TypedText { get; }
    bool IsDown(MouseButton button);
    bool IsDown(Key key);
    IReadOnlyList<GamepadState> Gamepads { get; }

    /// <summary>The fingers on the screen, in the order in which they came.</summary>
    IReadOnlyList<Touch> Touches { get; }
    void Vibrate(int gamepad, float strength, float seconds);

    /// <summary>The text that was copied last, also in other programs.</summary>
    string Clipboard { get; set; }
}

public enum MouseButton { Left, Right, Middle }

public enum Key
{
    None,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Space, Enter, KeypadEnter, Escape, Tab, Backspace, Delete, Insert, Home, End, PageUp, PageDown, PrintScreen,
    Left, Right, Up, Down,
    LeftShift, RightShift, LeftControl, RightControl, LeftAlt, RightAlt,
    Minus, Equal, Comma, Period, Slash, Semicolon, Apostrophe, LeftBracket, RightBracket, Backslash, Grave,
}

public enum GamepadButton
{
    South, East, West, North, Up, Down, Left, Right,
    LeftShoulder, RightShoulder, LeftTrigger, RightTrigger, LeftStick, RightStick, Start, Select,
}

/// <summary>One connected gamepad. Sticks are -1..1 with y up, triggers 0..1.</summary>
public readonly record struct GamepadState(int Id, string Name, Vector2 LeftStick, Vector2 RightStick,
    float LeftTrigger, float RightTrigger, uint Buttons)
{
    public bool IsDown(GamepadButton button) => (Buttons & 1u << (int)button) != 0;
}
