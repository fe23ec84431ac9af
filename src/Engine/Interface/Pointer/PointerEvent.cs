using System.Numerics;

namespace Movra.Runtime;

/// <summary>One pointer from press to release, as every event of it sees it. Code may send events with a fresh one.</summary>
public sealed class PointerEvent
{
    public const int LeftMouse = -1, RightMouse = -2, MiddleMouse = -3;

    /// <summary>Below 0 for the buttons of the mouse, from 0 on for fingers.</summary>
    public int Id { get; internal set; } = LeftMouse;
    public MouseButton Button { get; init; }

    /// <summary>In pixels of the window, and how far it came since the last frame.</summary>
    public Vector2 Position { get; set; }
    public Vector2 Delta { get; set; }
    public Vector2 PressPosition { get; internal set; }
    public Vector2 Scroll { get; internal set; }

    /// <summary>What lies under the pointer.</summary>
    public PointerHit Hit { get; internal set; }

    /// <summary>The object that took the press, and the one that can be dragged by it.</summary>
    public SceneObject? Pressed { get; internal set; }
    public SceneObject? Dragged { get; internal set; }
    public bool IsDragging { get; internal set; }

    /// <summary>Whether a drag begins only after a few pixels.</summary>
    public bool UseDragThreshold { get; set; } = true;

    /// <summary>Where keyboard or gamepad want to go.</summary>
    public Direction Direction { get; init; }

    internal SceneObject? ClickTarget { get; set; }
}
