using System.Numerics;

namespace Movra.Runtime;

/// <summary>A number that is set by moving a handle.</summary>
public class Slider : Selectable, IDrag, IInitializeDrag
{
    /// <summary>Steps from one end to the other with keyboard or gamepad.</summary>
    const float KeySteps = 10;

    float _value, _min, _max = 1;
    bool _wholeNumbers;

    /// <summary>Raised only when the value changes.</summary>
    public ControlEvent<float> ValueChanged { get; } = new();

    public Axis Axis { get; set; }

    /// <summary>Stretched from the beginning up to the value.</summary>
    public RectTransform? FillRect { get; set; }

    /// <summary>Moved to the value inside its parent.</summary>
    public RectTransform? HandleRect { get; set; }

    public float MinValue { get => _min; set => SetRange(value, _max); }
    public float MaxValue { get => _max; set => SetRange(_min, value); }
    public bool WholeNumbers
    {
        get => _wholeNumbers;
        set
        {
            _wholeNumbers = value;
            Value = _value;
        }
    }

    public float Value { get => _value; set => Set(value, notify: true); }

    /// <summary>The value as a share of the range.</summary>
    public float NormalizedValue
    {
        get => _max > _min ? (_value - _min) / (_max - _min) : 0;
        set => Value = _min + (_max - _min) * value;
    }

    public void SetValueWithoutNotify(float value) => Set(value, notify: false);

    public void OnInitializePotentialDrag(PointerEvent pointer) => pointer.UseDragThreshold = false;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        MoveTo(pointer);
    }

    public void OnDrag(PointerEvent pointer) => MoveTo(pointer);

    public override void OnMove(PointerEvent pointer)
    {
        var way = pointer.Direction.Along(Axis);
        if (way == 0 || !IsUsable)
            base.OnMove(pointer);
        else
            Value += way * (_wholeNumbers ? Math.Max(1, MathF.Round((_max - _min) / KeySteps)) : (_max - _min) / KeySteps);
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowValue();
    }

    void MoveTo(PointerEvent pointer)
    {
        var track = HandleRect?.Parent as RectTransform ?? Rect;
        if (pointer.Button != MouseButton.Left || !IsUsable || track.FromScreen(pointer.Position) is not { } point)
            return;
        var (area, along) = (track.Area, Axis == Axis.Horizontal ? Vector2.UnitX : Vector2.UnitY);
        var length = Vector2.Dot(area.Size, along);
        if (length > 0)
            NormalizedValue = Math.Clamp(Vector2.Dot(point - area.Min, along) / length, 0, 1);
    }

    void SetRange(float min, float max)
    {
        (_min, _max) = (min, max);
        Value = _value;
        ShowValue();
    }

    void Set(float value, bool notify)
    {
        value = Math.Clamp(_wholeNumbers ? MathF.Round(value) : value, _min, Math.Max(_min, _max));
        if (_value == value)
            return;
        _value = value;
        ShowValue();
        if (notify)
            ValueChanged.Raise(value);
    }

    void ShowValue()
    {
        var share = NormalizedValue;
        FillRect?.AnchorMax = Axis == Axis.Horizontal ? FillRect.AnchorMax with { X = share } : FillRect.AnchorMax with { Y = share };
        if (HandleRect is not { } handle)
            return;
        handle.AnchorMin = Axis == Axis.Horizontal ? handle.AnchorMin with { X = share } : handle.AnchorMin with { Y = share };
        handle.AnchorMax = Axis == Axis.Horizontal ? handle.AnchorMax with { X = share } : handle.AnchorMax with { Y = share };
    }
}
