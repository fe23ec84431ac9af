using System.Numerics;
using System.Text;
using Movra.Runtime;
using Raylib_cs;
using GamepadAxis = Raylib_cs.GamepadAxis;

namespace Movra.Desktop;

/// <summary>Keyboard, mouse and gamepads as raylib reports them after each frame.</summary>
sealed class RaylibInput : IInputSource
{
    const int MostGamepads = 4;
    const float TriggerPressed = 0.5f;

    static readonly KeyboardKey[] Keys = [.. Enum.GetValues<Key>().Select(Translate)];

    static readonly Raylib_cs.GamepadButton[] PadButtons =
    [
        Raylib_cs.GamepadButton.RightFaceDown, Raylib_cs.GamepadButton.RightFaceRight,
        Raylib_cs.GamepadButton.RightFaceLeft, Raylib_cs.GamepadButton.RightFaceUp,
        Raylib_cs.GamepadButton.LeftFaceUp, Raylib_cs.GamepadButton.LeftFaceDown,
        Raylib_cs.GamepadButton.LeftFaceLeft, Raylib_cs.GamepadButton.LeftFaceRight,
        Raylib_cs.GamepadButton.LeftTrigger1, Raylib_cs.GamepadButton.RightTrigger1,
        Raylib_cs.GamepadButton.LeftTrigger2, Raylib_cs.GamepadButton.RightTrigger2,
        Raylib_cs.GamepadButton.LeftThumb, Raylib_cs.GamepadButton.RightThumb,
        Raylib_cs.GamepadButton.MiddleRight, Raylib_cs.GamepadButton.MiddleLeft,
    ];

    readonly List<GamepadState> _gamepads = [];
    readonly List<Touch> _touches = [];
    readonly StringBuilder _typed = new();

    /// <summary>Keys that went down since the last frame, also those that are up again.</summary>
    readonly HashSet<KeyboardKey> _pressed = [];

    public Vector2 PointerPosition { get; private set; }
    public Vector2 Wheel { get; private set; }
    public string TypedText { get; private set; } = "";
    public IReadOnlyList<GamepadState> Gamepads => _gamepads;
    public IReadOnlyList<Touch> Touches => _touches;

    public bool ShowsPointer
    {
        get => !Raylib.IsCursorHidden();
        set
        {
            if (value)
                Raylib.ShowCursor();
            else
                Raylib.HideCursor();
        }
    }

    public string Clipboard
    {
        get => Raylib.GetClipboardText_() ?? "";
        set => Raylib.SetClipboardText(value);
    }

    /// <summary>F11 or Alt+Enter; the game hears nothing of it.</summary>
    public bool AsksForFullScreen { get; private set; }

    public bool IsDown(Runtime.MouseButton button) => Mouse.IsDown((Raylib_cs.MouseButton)(int)button);
    public bool IsDown(Key key) => key != Key.None && (Raylib.IsKeyDown(Keys[(int)key]) || _pressed.Contains(Keys[(int)key]))
        && !(key == Key.Enter && IsAltDown);

    public void Vibrate(int gamepad, float strength, float seconds) =>
        Rumble.Shake(_gamepads.FindIndex(pad => pad.Id == gamepad), strength, seconds);

    bool IsAltDown => IsDown(Key.LeftAlt) || IsDown(Key.RightAlt);

    /// <summary>Reads what happened since the last frame.</summary>
    public void Step()
    {
        Mouse.LookAhead();
        Raylib.PollInputEvents();
        Mouse.Step();
        // Raylib counts in window units from the top; the engine in pixels from the bottom.
        var scale = (float)Raylib.GetRenderHeight() / Math.Max(1, Raylib.GetScreenHeight());
        Vector2 Pixel(Vector2 place) => new(place.X * scale, Raylib.GetRenderHeight() - place.Y * scale);
        PointerPosition = Raylib.IsCursorOnScreen() || Mouse.AnyIsDown ? Pixel(Mouse.Position) : Input.Away;
        TouchScreen.Read(Mouse.Window, _touches);
        for (var i = 0; i < _touches.Count; i++)
            _touches[i] = _touches[i] with { Position = Pixel(_touches[i].Position) };
        Wheel = Mouse.Wheel;
        ReadKeys();
        ReadText();
        ReadGamepads();
        Rumble.Step();
    }

    void ReadKeys()
    {
        _pressed.Clear();
        while (Raylib.GetKeyPressed() is var key and not 0)
            _pressed.Add((KeyboardKey)key);
        AsksForFullScreen = _pressed.Contains(KeyboardKey.F11) || IsAltDown && _pressed.Contains(KeyboardKey.Enter);
    }

    void ReadText()
    {
        _typed.Clear();
        while (Raylib.GetCharPressed() is var letter and > 0)
            _typed.Append(char.ConvertFromUtf32(letter));
        TypedText = _typed.Length == 0 ? "" : _typed.ToString();
    }

    void ReadGamepads()
    {
        _gamepads.Clear();
        for (var pad = 0; pad < MostGamepads; pad++)
            if (Raylib.IsGamepadAvailable(pad))
                _gamepads.Add(Read(pad));
    }

    static GamepadState Read(int pad)
    {
        float Axis(GamepadAxis axis) => Raylib.GetGamepadAxisMovement(pad, axis);
        var buttons = 0u;
        for (var i = 0; i < PadButtons.Length; i++)
            if (Raylib.IsGamepadButtonDown(pad, PadButtons[i]))
                buttons |= 1u << i;
        var (left, right) = ((Axis(GamepadAxis.LeftTrigger) + 1) / 2, (Axis(GamepadAxis.RightTrigger) + 1) / 2);
        if (left > TriggerPressed)
            buttons |= 1u << (int)Runtime.GamepadButton.LeftTrigger;
        if (right > TriggerPressed)
            buttons |= 1u << (int)Runtime.GamepadButton.RightTrigger;
        return new GamepadState(pad, Raylib.GetGamepadName_(pad), new Vector2(Axis(GamepadAxis.LeftX), -Axis(GamepadAxis.LeftY)),
            new Vector2(Axis(GamepadAxis.RightX), -Axis(GamepadAxis.RightY)), left, right, buttons);
    }

    static KeyboardKey Translate(Key key) => key switch
    {
        Key.None => KeyboardKey.Null,
        >= Key.A and <= Key.Z => KeyboardKey.A + (key - Key.A),
        >= Key.D0 and <= Key.D9 => KeyboardKey.Zero + (key - Key.D0),
        Key.KeypadEnter => KeyboardKey.KpEnter,
        _ => Enum.Parse<KeyboardKey>(key.ToString()),
    };
}
