using System.Numerics;

namespace Movra.Runtime;

/// <summary>Devices that do what they are told, for tests and for runs without a window.</summary>
public sealed class FakeInput : IInputSource
{
    public Vector2 PointerPosition { get; set; }
    public Vector2 Wheel { get; set; }
    public bool ShowsPointer { get; set; } = true;
    public string TypedText { get; set; } = "";
    public string Clipboard { get; set; } = "";
    public HashSet<MouseButton> Buttons { get; } = [];
    public HashSet<Key> Keys { get; } = [];
    public List<GamepadState> Gamepads { get; } = [];
    public List<Touch> Touches { get; } = [];

    IReadOnlyList<GamepadState> IInputSource.Gamepads => Gamepads;
    IReadOnlyList<Touch> IInputSource.Touches => Touches;
    bool IInputSource.IsDown(MouseButton button) => Buttons.Contains(button);
    bool IInputSource.IsDown(Key key) => Keys.Contains(key);
    void IInputSource.Vibrate(int gamepad, float strength, float seconds) { }
}
