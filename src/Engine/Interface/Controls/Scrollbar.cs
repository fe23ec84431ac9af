/*
 * Turns a position between 0 and 1 into a handle's anchors, and a pointer on the track back into a
 * position. Pressing stores in _grab where the handle is held, and dragging relies on that to
 * compute each new value. Presses, drags and keys go through Value and raise ValueChanged, while
 * ScrollView writes its own position back silently, so that its update does not call its own
 * ScrollTo.
 */
using System.Numerics;

namespace Movra.Runtime;

/// <summary>Shows which part of something is seen, and moves it.</summary>
public class Scrollbar : Selectable, IDrag, IInitializeDrag
{
    const float SmallestHandle = 0.06f, KeyStep = 0.1f;

    float _value, _size = 0.2f, _grab;

    public ControlEvent<float> ValueChanged { get; } = new();
    public Axis Axis { get; set; } = Axis.Vertical;

    /// <summary>Stretched over the part that is seen, inside its parent.</summary>
    public RectTransform? HandleRect { get; set; }

    /// <summary>0 is the left or the bottom.</summary>
    public float Value { get => _value; set => Set(value, notify: true); }

    /// <summary>The share that is seen.</summary>
    public float Size
    {
        get => _size;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_size == value)
                return;
            _size = value;
            ShowValue();
        }
    }

    public void SetValueWithoutNotify(float value) => Set(value, notify: false);

    public void OnInitializePotentialDrag(PointerEvent pointer) => pointer.UseDragThreshold = false;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button != MouseButton.Left || !IsUsable || ShareAt(pointer) is not { } share)
            return;
        // Beside the handle, its middle jumps to the pointer; on it, it stays under the pointer.
        var start = _value * (1 - ShownSize);
        // With value 0.5 and size 0.2 the handle covers 0.4 to 0.6: a press at 0.45 keeps a grab
        // of 0.05, one at 0.9 takes 0.1 and gives the value 1.
        _grab = share >= start && share <= start + ShownSize ? share - start : ShownSize / 2;
        MoveTo(share);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left && IsUsable && ShareAt(pointer) is { } share)
            MoveTo(share);
    }

    public override void OnMove(PointerEvent pointer)
    {
        // A direction across the axis gives 0 and goes on to the neighbouring control.
        var way = pointer.Direction.Along(Axis);
        if (way == 0 || !IsUsable)
            base.OnMove(pointer);
        else
            Value += way * KeyStep;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowValue();
    }

    /// <summary>
    /// Size itself keeps the true share; reading and drawing the handle must both use this one, or
    /// it would slip from the pointer.
    /// </summary>
    float ShownSize => Math.Max(_size, SmallestHandle);

    float? ShareAt(PointerEvent pointer)
    {
        // Anchors are shares of the parent, so the pointer is measured there too.
        var track = HandleRect?.Parent as RectTransform ?? Rect;
        if (track.FromScreen(pointer.Position) is not { } point)
            return null;
        var share = (point - track.Area.Min) / Vector2.Max(track.Size, new Vector2(1e-3f));
        return Axis == Axis.Horizontal ? share.X : share.Y;
    }

    void MoveTo(float share)
    {
        // A handle that fills the track has no way to go, and the division would be by zero.
        if (ShownSize < 1)
            Value = (share - _grab) / (1 - ShownSize);
    }

    void Set(float value, bool notify)
    {
        value = Math.Clamp(value, 0, 1);
        if (_value == value)
            return;
        _value = value;
        ShowValue();
        if (notify)
            ValueChanged.Raise(value);
    }

    void ShowValue()
    {
        if (HandleRect is not { } handle)
            return;
        var start = _value * (1 - ShownSize);
        handle.AnchorMin = Axis == Axis.Horizontal ? new Vector2(start, 0) : new Vector2(0, start);
        handle.AnchorMax = Axis == Axis.Horizontal ? new Vector2(start + ShownSize, 1) : new Vector2(1, start + ShownSize);
    }
}
