using System.Numerics;

namespace Movra.Runtime;

/// <summary>Keys, mouse and gamepads in this frame, compared with the last one.</summary>
public static class Input
{
    /// <summary>Seconds that a player needs to see what has come.</summary>
    const float TimeToSee = 0.3f;

    static readonly Key[] AllKeys = Enum.GetValues<Key>();
    static readonly MouseButton[] AllButtons = Enum.GetValues<MouseButton>();

    static readonly bool[] KeysNow = new bool[AllKeys.Length], KeysBefore = new bool[AllKeys.Length];
    static readonly bool[] ButtonsNow = new bool[AllButtons.Length], ButtonsBefore = new bool[AllButtons.Length];
    static readonly List<GamepadState> GamepadsNow = [], GamepadsBefore = [];

    /// <summary>For so long keys and buttons may go up, but not down.</summary>
    static float _secondsWithoutPresses;

    /// <summary>In pixels from the lower left corner of the window.</summary>
    public static Vector2 PointerPosition { get; private set; }
    public static Vector2 PointerDelta { get; private set; }
    public static Vector2 Wheel { get; private set; }
    public static string TypedText { get; private set; } = "";
    public static IReadOnlyList<GamepadState> Gamepads => GamepadsNow;

    public static ButtonActivity Keyboard { get; private set; }
    public static ButtonActivity Mouse { get; private set; }

    public static bool IsDown(Key key) => KeysNow[(int)key];
    public static bool WentDown(Key key) => KeysNow[(int)key] && !KeysBefore[(int)key];
    public static bool WentUp(Key key) => !KeysNow[(int)key] && KeysBefore[(int)key];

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
        GamepadsBefore.Clear();
        GamepadsBefore.AddRange(GamepadsNow);
        GamepadsNow.Clear();
        for (var i = 0; i < source.Gamepads.Count; i++)
            GamepadsNow.Add(source.Gamepads[i]);

        if (_secondsWithoutPresses > 0)
        {
            _secondsWithoutPresses -= Time.Delta;
            TakePressesAsOld();
        }
        Keyboard = ButtonActivity.Between(KeysBefore, KeysNow);
        Mouse = ButtonActivity.Between(ButtonsBefore, ButtonsNow);
        PointerDelta = source.PointerPosition - PointerPosition;
        (PointerPosition, Wheel, TypedText) = (source.PointerPosition, source.Wheel, source.TypedText);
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
        PointerPosition = default;
        Controllers.Clear();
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
