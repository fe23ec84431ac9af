using System.Numerics;

namespace Movra.Runtime;

public enum Transition { None, ColourTint }

/// <summary>What all controls share: states, the ways they are shown, and the way to the next control.</summary>
public class Selectable : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, ISelect, IDeselect, IMove
{
    /// <summary>A control further to the side than this (the cosine of the angle) does not lie in a direction.</summary>
    const float StraightEnough = 0.5f;

    static readonly Vector2 Middle = new(0.5f);
    static readonly List<Selectable> Active = [];
    static readonly List<PointerHit> Over = [];

    bool _interactable = true, _inside, _pressed;

    /// <summary>The control's own flag. Groups above may forbid its use as well: see <see cref="IsUsable"/>.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value)
                return;
            _interactable = value;
            if (!value && EventSystem.Selected == Owner)
                EventSystem.Select(null);
            RefreshState(instant: false);
        }
    }

    public bool IsUsable => _interactable && CanvasGroup.Allows(Transform);

    public Graphic? TargetGraphic { get; set; }
    public Transition Transition { get; set; } = Transition.ColourTint;
    public ColourBlock ColourBlock { get; set; } = new();

    /// <summary>Shows the control in a state, and whether it has the focus. Builders of a style set it.</summary>
    public Action<SelectionState, bool>? Look { get; set; }

    /// <summary>Where the selection goes from here; without one, to the nearest control in that direction.</summary>
    public Selectable? Left { get; set; }
    public Selectable? Right { get; set; }
    public Selectable? Up { get; set; }
    public Selectable? Down { get; set; }

    /// <summary>Whether it should stand out as the one that is meant, by the pointer or by keyboard and gamepad.</summary>
    public bool HasFocus => IsUsable && _inside;

    public SelectionState State =>
        !IsUsable ? SelectionState.Disabled
        : _pressed && _inside ? SelectionState.Pressed
        : EventSystem.Selected == Owner ? SelectionState.Selected
        : _inside ? SelectionState.Highlighted
        : SelectionState.Normal;

    /// <summary>Where keyboard and gamepad begin.</summary>
    internal static Selectable? First => Active.Find(control => control is { IsUsable: true, IsInSight: true, IsCovered: false });

    /// <summary>Shows a state. An override may leave out this way of showing it.</summary>
    protected virtual void DoStateTransition(SelectionState state, bool instant)
    {
        if (Transition == Transition.ColourTint)
            TargetGraphic?.CrossFade(ColourBlock.For(state) * ColourBlock.Multiplier, instant ? 0 : ColourBlock.FadeDuration);
        Look?.Invoke(state, HasFocus);
    }

    public void RefreshState(bool instant)
    {
        if (IsActiveAndEnabled)
            DoStateTransition(State, instant);
    }

    public void Select() => EventSystem.Select(Owner);

    /// <summary>The control that the selection goes to in a direction.</summary>
    public Selectable? FindNext(Direction direction) => direction switch
    {
        Direction.Left => Left ?? FindNearest(-Vector2.UnitX),
        Direction.Right => Right ?? FindNearest(Vector2.UnitX),
        Direction.Up => Up ?? FindNearest(Vector2.UnitY),
        Direction.Down => Down ?? FindNearest(-Vector2.UnitY),
        _ => null,
    };

    public virtual void OnPointerEnter(PointerEvent pointer) => SetPointer(inside: true, _pressed);
    public virtual void OnPointerExit(PointerEvent pointer) => SetPointer(inside: false, _pressed);

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left)
            return;
        if (IsUsable)
            Select();
        SetPointer(_inside, pressed: true);
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left)
            SetPointer(_inside, pressed: false);
    }

    public virtual void OnSelect(PointerEvent pointer)
    {
        RefreshState(instant: false);
        if (Navigation.IsInUse && Transform is RectTransform)
            Owner.GetInParents<ScrollView>()?.Reveal(Rect);
    }

    public virtual void OnDeselect(PointerEvent pointer) => RefreshState(instant: false);

    public virtual void OnMove(PointerEvent pointer) => FindNext(pointer.Direction)?.Select();

    protected internal override void OnEnabled()
    {
        Active.Add(this);
        RefreshState(instant: true);
    }

    protected internal override void OnDisabled()
    {
        Active.Remove(this);
        (_inside, _pressed) = (false, false);
        EventSystem.ForgetHover(Owner);
        if (EventSystem.Selected == Owner)
            EventSystem.Select(null);
    }

    void SetPointer(bool inside, bool pressed)
    {
        (_inside, _pressed) = (inside, pressed);
        RefreshState(instant: false);
    }

    /// <summary>Of all controls in the window, on whatever canvas. Near and straight ahead is better than near to the side.</summary>
    Selectable? FindNearest(Vector2 direction)
    {
        var from = OnScreen(Middle + direction / 2);
        var (best, bestScore) = ((Selectable?)null, 0f);
        foreach (var other in Active)
        {
            if (other == this || !other.IsUsable || !other.IsInReachOf(this))
                continue;
            var way = other.OnScreen(Middle) - from;
            var (far, straight) = (Math.Max(1e-3f, way.Length()), Vector2.Dot(way, direction));
            var score = straight / (far * far);
            if (score > bestScore && straight > far * StraightEnough)
                (best, bestScore) = (other, score);
        }
        return best;
    }

    /// <summary>Whether the player sees it. Within a list the way also leads out of sight, and the list follows.</summary>
    public bool IsInReachOf(Selectable? from) => (IsInSight || from?.IsInListWith(this) == true) && !IsCovered;

    /// <summary>Whether its middle lies in the window and in all masks above it.</summary>
    bool IsInSight
    {
        get
        {
            var (pixel, (width, height)) = (OnScreen(Middle), Devices.Graphics.Size);
            if (!new Area(0, 0, width, height).Contains(pixel))
                return false;
            var middle = Transform is RectTransform rect ? rect.ToWorld(Middle.X, Middle.Y) : Transform.Position;
            for (var mask = Owner.GetInParents<RectMask>(); mask != null; mask = mask.Owner.Parent?.GetInParents<RectMask>())
                if (!mask.Window.Contains(mask.Transform.ToLocal(middle).AsVector2()))
                    return false;
            return true;
        }
    }

    bool IsInListWith(Selectable other) =>
        Owner.GetInParents<ScrollView>() is { } list && other.Owner.GetInParents<ScrollView>() == list;

    /// <summary>Whether something on another canvas lies over it.</summary>
    bool IsCovered
    {
        get
        {
            Hits.At(OnScreen(Middle), Over);
            return Over.Count > 0 && Over[0] is { IsInterface: true, Thing: { } above }
                && Canvas.Of(above.Transform)?.Root != Canvas.Of(Transform)?.Root;
        }
    }

    Vector2 OnScreen(Vector2 share) => Transform.ToScreen(share.X, share.Y);
}
