using System.Numerics;

namespace Movra.Runtime;

/// <summary>Moves the selection with arrow keys and gamepads, and confirms or leaves the selected control.</summary>
public static class Navigation
{
    const float Pushed = 0.5f, FirstPause = 0.35f, NextPause = 0.12f;

    static Direction _held;
    static double _nextMove;
    static SceneObject? _focus;

    /// <summary>A game with a navigation of its own turns this off, and says itself what has the focus and when it is in use.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>Whether keyboard or gamepad were used last, and not the pointer.</summary>
    public static bool IsInUse
    {
        get;
        set
        {
            field = value;
            EventSystem.UpdateHover();
        }
    }

    /// <summary>What keyboard and gamepad stand on. It looks as if the pointer were over it.</summary>
    public static SceneObject? Focus
    {
        get => Enabled ? EventSystem.Selected : _focus.Exists() ? _focus : null;
        set
        {
            _focus = value;
            EventSystem.UpdateHover();
        }
    }

    internal static void Step()
    {
        if (!_focus.Exists())
            _focus = null; // it would hold the whole scene that it stood in
        if (!Enabled)
            return;
        if (IsInUse && (Input.PointerDelta != Vector2.Zero || Input.Mouse.AnyWentDown))
            IsInUse = false;
        // Whoever writes needs the keys for the text.
        if (EventSystem.Selected?.Get<InputField>() is { IsEditing: true })
            return;
        var player = InterfaceInput.Player;
        var direction = Read(player);
        if (direction != Direction.None && (direction != _held || Time.RealNow >= _nextMove))
        {
            _nextMove = Time.RealNow + (direction == _held ? NextPause : FirstPause);
            Move(direction);
        }
        _held = direction;
        if (EventSystem.Selected is not { } selected)
            return;
        if (player.WentDown(InterfaceInput.Submit))
            EventSystem.Submit(selected);
        else if (player.WentDown(InterfaceInput.Cancel))
            EventSystem.SendUp<ICancel>(selected, new PointerEvent(), static (handler, pointer) => handler.OnCancel(pointer));
    }

    internal static void Clear() => (Enabled, IsInUse, _focus, _held) = (true, false, null, Direction.None);

    static Direction Read(InputPlayer player)
    {
        var (x, y) = (player.Axis(InterfaceInput.Horizontal), player.Axis(InterfaceInput.Vertical));
        if (Math.Max(MathF.Abs(x), MathF.Abs(y)) < Pushed)
            return Direction.None;
        if (MathF.Abs(x) > MathF.Abs(y))
            return x > 0 ? Direction.Right : Direction.Left;
        return y > 0 ? Direction.Up : Direction.Down;
    }

    static void Move(Direction direction)
    {
        IsInUse = true;
        if (EventSystem.Selected == null)
            EventSystem.Select(Selectable.First?.Owner);
        else
            EventSystem.Send<IMove>(EventSystem.Selected, new PointerEvent { Direction = direction },
                static (handler, pointer) => handler.OnMove(pointer));
    }
}
