/*
 * Turns the input of each frame into camera movement, for which subclasses supply the drag, fling,
 * pinch and zoom steps. OnUpdate records where new touches began, stops if the camera is locked or
 * no input manager is active, and otherwise follows the pointer, the keys or the gamepad. The
 * pointer path is a state machine over CurrentCameraState; the other two reset that state to None.
 * The touch records and the cached answer about the mouse are static, so controllers share them.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>How mouse, fingers, keyboard and gamepad move the camera.</summary>
public abstract partial class CameraControllerBase_core
{
    /// <summary>The share of the window at each edge where a resting pointer moves the board.</summary>
    const float MouseEdge = 0.01f, CursorEdge = 0.2f;

    static readonly (Key Letter, Key Arrow, Vector2 Way)[] Keys =
    [
        (Key.A, Key.Left, -Vector2.UnitX), (Key.D, Key.Right, Vector2.UnitX),
        (Key.S, Key.Down, -Vector2.UnitY), (Key.W, Key.Up, Vector2.UnitY),
    ];

    static readonly CameraMouseOverGUIHelper_core mouseOverGUIHelper = new();

    /// <summary>Which fingers came down on the interface. They belong to it until they are lifted.</summary>
    static readonly Dictionary<int, bool> touchesStartedOverGUI = [];

    /// <summary>
    /// Where the present drag began, in pixels. Drag measures from here to tell a drag from a mere
    /// press.
    /// </summary>
    Vector2 _pressedAt;

    /// <summary>How much faster than usual the camera moves.</summary>
    public float moveAnalogSensitivityFactor { get; set; } = 1;
    public float moveKeyboardSensitivityFactor { get; set; } = 1;

    /// <summary>A note that a game's own views can leave for each other; the camera doesn't read it.</summary>
    public static bool IsMouseOverSpecialGUI { get; set; }

    public bool IsMouseOverGameWindow => Input.PointerPosition is { X: >= 0, Y: >= 0 } pointer
        && pointer.X <= Devices.Graphics.Size.Width && pointer.Y <= Devices.Graphics.Size.Height;

    public static bool IsMouserOverUI => mouseOverGUIHelper.IsMouseOverUI();

    /// <summary>
    /// A touch counts if it began on the interface, even after sliding off it, or if it is over it
    /// now, even when it began on the board.
    /// </summary>
    public static bool IsPointerOverGUI => IsMouserOverUI
        || Input.Touches.Any(touch => touchesStartedOverGUI.GetValueOrDefault(touch.Id) || IsOverGUI(touch));

    /// <summary>Whether it went down in this frame, and not on the interface.</summary>
    public virtual bool MouseButtonIsDown(MouseButton button) => Input.WentDown(button) && !IsMouserOverUI;

    public virtual bool CanDragBoard() => !IsPointerOverGUI;
    public virtual bool IsKeyboardLocked() => false;

    protected abstract void startDrag();
    protected abstract void drag();

    /// <summary>Whether the camera flies on after a drag.</summary>
    protected abstract bool startFling();

    /// <summary>One frame of it; false at the end.</summary>
    protected abstract bool fling();

    /// <summary>One frame of two fingers that move the board, and stretch or shrink it between them.</summary>
    protected abstract void pinch(Touch first, Touch second);

    /// <param name="steps">As the mouse wheel has them, towards the board.</param>
    protected abstract void zoomByWheel(float steps);

    /// <param name="push">From -1 to 1, towards the board.</param>
    protected abstract void zoomByTriggers(float push);

    protected override void OnUpdate()
    {
        // Comes before the lock check, so that a finger that lands while the camera is locked is
        // still judged by where it came down.
        registerTouches();
        if (IsCameraLocked() || !RewiredMovraInputManager.IsInputManagerInstanceActive)
        {
            // Without this a drag or fling cut off by the lock would go on when the lock opens.
            CurrentCameraState = CameraState.None;
            return;
        }
        var input = RewiredMovraInputManager.Instance;
        if (input.CurrentControllType == ControllType.MOUSE_OR_TOUCH)
        {
            FollowPointer();
            return;
        }
        CurrentCameraState = CameraState.None;
        if (input.CurrentControllType == ControllType.KEYBOARD)
            FollowKeys();
        else
            FollowGamepad(input);
    }

    protected override void OnLateUpdate() => mouseOverGUIHelper.ClearValues();
    /// <summary>
    /// Fingers that are still down are registered again by the next OnUpdate, by where they are
    /// then.
    /// </summary>
    protected override void OnPauseChanged() => touchesStartedOverGUI.Clear();

    void FollowPointer()
    {
        // A pinch has to begin clear of the interface, but once begun it goes on even when a
        // finger slides over it.
        if (Input.Touches is [var first, var second, ..] && (CurrentCameraState == CameraState.PinchZoom || !IsPointerOverGUI))
        {
            (CurrentCameraState, WasDragged) = (CameraState.PinchZoom, false);
            pinch(first, second);
        }
        else if (CurrentCameraState == CameraState.PinchZoom && Input.Touches.Count == 0)
            CurrentCameraState = CameraState.None;
        else if (CurrentCameraState == CameraState.PinchZoom
            || (MouseButtonIsDown(MouseButton.Left) || MouseButtonIsDown(MouseButton.Middle)) && CanDragBoard())
        {
            (CurrentCameraState, WasDragged, _pressedAt) = (CameraState.Draging, false, Input.PointerPosition);
            // A fresh press leads here, and so does a pinch that is down to one finger. The drag
            // then starts from the present pointer position, so the board doesn't jump.
            startDrag();
        }
        else if (CurrentCameraState == CameraState.None)
            ScrollAtScreenEdge(Input.PointerPosition, MouseEdge);
        else if (CurrentCameraState == CameraState.InertiaDrag)
            CurrentCameraState = fling() ? CameraState.InertiaDrag : CameraState.None;
        else if (Input.IsDown(MouseButton.Left) || Input.IsDown(MouseButton.Middle))
            Drag();
        else
        {
            // startFling may read WasDragged, so the flag is cleared only afterwards.
            CurrentCameraState = startFling() ? CameraState.InertiaDrag : CameraState.None;
            WasDragged = false;
        }
        if (Input.Wheel.Y != 0 && !IsPointerOverGUI)
            zoomByWheel(Input.Wheel.Y);
    }

    void Drag()
    {
        // Both sides are squared: a factor of 36 means 6 pixels. The threshold decides only about
        // the flag and the event; the board follows the pointer from the first pixel.
        if (Vector2.DistanceSquared(Input.PointerPosition, _pressedAt) >= sensitiveDragDetecionFactor)
        {
            WasDragged = true;
            OnCameraDragged?.Invoke(this);
        }
        drag();
    }

    void FollowKeys()
    {
        var way = Vector2.Zero;
        foreach (var (letter, arrow, direction) in Keys)
            if (Input.IsDown(letter) || Input.IsDown(arrow))
                way += direction;
        // Opposite keys add up to zero, and normalizing zero would give a direction that is not a
        // number.
        if (way == Vector2.Zero || IsKeyboardLocked())
            return;
        // Two keys such as W and D give (1, 1), which becomes about (0.71, 0.71), so that
        // diagonals are no faster.
        MoveCameraInDirection(Vector2.Normalize(way), animating: true, moveKeyboardSensitivityFactor);
        OnCameraDragged?.Invoke(this);
    }

    void FollowGamepad(RewiredMovraInputManager input)
    {
        if (input.TriggersAsAxis != 0)
            zoomByTriggers(input.TriggersAsAxis);
        if (input.RightStick == Vector2.Zero)
        {
            // With the stick at rest, the gamepad's own cursor can scroll the board, from a much
            // wider edge than the mouse.
            if (input.GamepadMapCursorController is { } cursor && cursor.Exists() && cursor.IsCursorActive())
                ScrollAtScreenEdge(cursor.GetCursorScreenPosition(), CursorEdge);
            return;
        }
        // The direction is normalized and the length goes into the magnitude, so a stick pushed
        // half way moves the camera at half speed.
        MoveCameraInDirection(Vector2.Normalize(input.RightStick), animating: false,
            moveAnalogSensitivityFactor * input.RightStick.Length());
        OnCameraDragged?.Invoke(this);
    }

    void ScrollAtScreenEdge(Vector2 pointer, float edge)
    {
        if (Devices.Display.IsHandheld || !GlobalPrefs_core.Instance.MapBorderScrolling
            || TestSettings_core.DisableAutoScroll == DisableAutoScroll.TRUE)
            return;
        var window = new Vector2(Devices.Graphics.Size.Width, Devices.Graphics.Size.Height);
        // The camera heads from the middle of the window towards the pointer. In a window 1920
        // wide, an edge of 0.01 is about 19 pixels; at the left edge, half way up, the way is (-1,
        // 0).
        if (IsAtEdge(pointer / window, edge))
            MoveCameraInDirection(Vector2.Normalize(pointer - window / 2), animating: true, moveAnalogSensitivityFactor);
    }

    static void registerTouches()
    {
        // Forgets lifted fingers, so that a later touch with the same id is judged afresh. Except
        // is lazy, so entries go while Keys is being enumerated; Dictionary allows that for
        // Remove, but not for adding.
        foreach (var lifted in touchesStartedOverGUI.Keys.Except(Input.Touches.Select(touch => touch.Id)))
            touchesStartedOverGUI.Remove(lifted);
        foreach (var touch in Input.Touches)
            if (!touchesStartedOverGUI.ContainsKey(touch.Id))
                touchesStartedOverGUI[touch.Id] = IsOverGUI(touch);
    }

    static bool IsOverGUI(Touch touch)
    {
        var hits = new List<PointerHit>();
        Hits.At(touch.Position, hits);
        return CameraMouseOverGUIHelper_core.IsOverUI(hits);
    }

    /// <param name="place">As shares of the window; beyond it the pointer is somebody else's.</param>
    static bool IsAtEdge(Vector2 place, float edge) => place is { X: >= 0 and <= 1, Y: >= 0 and <= 1 }
        && (MathF.Min(place.X, place.Y) <= edge || MathF.Max(place.X, place.Y) >= 1 - edge);
}
