using System.Numerics;

namespace Movra.Runtime;

public enum ScrollMovement
{
    Unrestricted,
    /// <summary>Gives way beyond its ends and comes back.</summary>
    Elastic,
    Clamped,
}

/// <summary>Moves content that is larger than its window: by dragging, wheel or scrollbars.</summary>
public class ScrollView : Component, IInitializeDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    const float SlowestSpeed = 1, ElasticSeconds = 0.1f, Stretch = 0.55f;

    /// <summary>What is left of the speed after a second without a push.</summary>
    const float Deceleration = 0.135f;

    Vector2 _velocity, _before, _grabbedContent, _grabbedPoint, _told = new(-1);
    bool _dragging;

    public RectTransform Content { get; set; } = null!;

    /// <summary>The window on the content; without one, this object's own rectangle.</summary>
    public RectTransform? Viewport { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public ScrollMovement Movement { get; set; } = ScrollMovement.Elastic;

    /// <summary>Whether the content goes on moving when it is let go.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Units for one step of the wheel.</summary>
    public float Sensitivity { get; set; } = 48;

    /// <summary>Whether a scrollbar is only seen while there is something to scroll.</summary>
    public bool HideIdleScrollbars { get; set; } = true;

    public Scrollbar? HorizontalScrollbar { get; set; }
    public Scrollbar? VerticalScrollbar { get; set; }

    /// <summary>Raised with the normalized position when the content has moved.</summary>
    public ControlEvent<Vector2> ValueChanged { get; } = new();

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get => _velocity; set => _velocity = value; }

    /// <summary>Which part is seen: 0 is the left and the bottom, 1 the right and the top.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalNormalizedPosition, VerticalNormalizedPosition);
        set => (HorizontalNormalizedPosition, VerticalNormalizedPosition) = (value.X, value.Y);
    }

    public float HorizontalNormalizedPosition
    {
        get => Hidden.X > 0 ? (Window.X - Bounds.X) / Hidden.X : 0;
        set => MoveBy(new Vector2(Window.X - value * Hidden.X - Bounds.X, 0));
    }

    public float VerticalNormalizedPosition
    {
        get => Hidden.Y > 0 ? (Window.Y - Bounds.Y) / Hidden.Y : 1;
        set => MoveBy(new Vector2(0, Window.Y - value * Hidden.Y - Bounds.Y));
    }

    /// <summary>Moves the content no further than it takes to show a whole item.</summary>
    public void Reveal(RectTransform item)
    {
        static float Missing(float low, float high, float from, float to) =>
            low < from ? from - low : high > to ? Math.Max(to - high, from - low) : 0;
        var (min, max) = (View.ToLocal(item.ToWorld(0, 0)), View.ToLocal(item.ToWorld(1, 1)));
        StopMovement();
        MoveBy(Allowed(new Vector2(Missing(min.X, max.X, Window.X, Window.Max.X), Missing(min.Y, max.Y, Window.Y, Window.Max.Y))));
    }

    public void StopMovement() => _velocity = Vector2.Zero;

    public void OnInitializePotentialDrag(PointerEvent pointer) => StopMovement();

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left || View.FromScreen(pointer.Position) is not { } point)
            return;
        (_dragging, _grabbedPoint, _grabbedContent) = (true, point, Content.AnchoredPosition);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!_dragging || View.FromScreen(pointer.Position) is not { } point)
            return;
        MoveBy(Allowed(_grabbedContent + point - _grabbedPoint - Content.AnchoredPosition));
        var beyond = Beyond;
        if (Movement == ScrollMovement.Clamped)
            MoveBy(beyond);
        else if (Movement == ScrollMovement.Elastic)
            MoveBy(beyond - new Vector2(Soften(beyond.X, Window.Width), Soften(beyond.Y, Window.Height)));
    }

    public void OnEndDrag(PointerEvent pointer) => _dragging &= pointer.Button != MouseButton.Left;

    public void OnScroll(PointerEvent pointer)
    {
        var way = new Vector2(pointer.Scroll.X, -pointer.Scroll.Y);
        // A list that only runs sideways is moved by the usual wheel.
        if (!Vertical && way.X == 0)
            way.X = way.Y;
        StopMovement();
        MoveBy(Allowed(way * Sensitivity));
        if (Movement != ScrollMovement.Unrestricted)
            MoveBy(Beyond);
    }

    protected internal override void OnEnabled()
    {
        HorizontalScrollbar?.ValueChanged.Add(ScrollTo);
        VerticalScrollbar?.ValueChanged.Add(ScrollTo);
        _before = Content.AnchoredPosition;
    }

    protected internal override void OnDisabled()
    {
        HorizontalScrollbar?.ValueChanged.Remove(ScrollTo);
        VerticalScrollbar?.ValueChanged.Remove(ScrollTo);
        _dragging = false;
        StopMovement();
    }

    protected internal override void OnLateUpdate()
    {
        var seconds = Time.RealDelta;
        if (_dragging)
        {
            if (Inertia && seconds > 0)
                _velocity = Vector2.Lerp(_velocity, (Content.AnchoredPosition - _before) / seconds, Math.Min(1, seconds * 10));
        }
        else if (_velocity != Vector2.Zero || Movement != ScrollMovement.Unrestricted && Beyond != Vector2.Zero)
            Glide(seconds);
        _before = Content.AnchoredPosition;
        Tell();
    }

    RectTransform View => Viewport ?? Rect;
    Area Window => View.Area;

    /// <summary>The content in the space of the window.</summary>
    Area Bounds
    {
        get
        {
            var scale = new Vector2(Content.LocalScale.X, Content.LocalScale.Y);
            var corner = new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y) + Content.Area.Min * scale;
            return Area.FromCorners(corner, corner + Content.Size * scale);
        }
    }

    Vector2 Hidden => Vector2.Max(Bounds.Size - Window.Size, Vector2.Zero);

    /// <summary>How the content must move so that it leaves no gap; content that is smaller stays at the upper left.</summary>
    Vector2 Beyond
    {
        get
        {
            var (content, window) = (Bounds, Window);
            var x = content.X > window.X ? window.X - content.X
                : content.Max.X < window.Max.X ? Math.Min(window.Max.X - content.Max.X, window.X - content.X) : 0;
            var y = content.Max.Y < window.Max.Y ? window.Max.Y - content.Max.Y
                : content.Y > window.Y ? Math.Max(window.Y - content.Y, window.Max.Y - content.Max.Y) : 0;
            return Allowed(new Vector2(x, y));
        }
    }

    Vector2 Allowed(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    void MoveBy(Vector2 way) => Content.AnchoredPosition += way;

    /// <summary>The further one pulls, the less it gives way.</summary>
    static float Soften(float beyond, float length) =>
        length <= 0 ? 0 : (1 - 1 / (MathF.Abs(beyond) * Stretch / length + 1)) * length * MathF.Sign(beyond);

    void Glide(float seconds)
    {
        _velocity *= Inertia ? MathF.Pow(Deceleration, seconds) : 0;
        if (_velocity.Length() < SlowestSpeed)
            StopMovement();
        MoveBy(Allowed(_velocity * seconds));
        if (Movement == ScrollMovement.Unrestricted || Beyond is var beyond && beyond == Vector2.Zero)
            return;
        if (Movement == ScrollMovement.Clamped || beyond.Length() < 0.5f)
        {
            MoveBy(beyond);
            StopMovement();
            return;
        }
        MoveBy(beyond * (1 - MathF.Exp(-seconds / ElasticSeconds)));
        _velocity *= MathF.Exp(-seconds / ElasticSeconds);
    }

    void ScrollTo(float _)
    {
        StopMovement();
        if (HorizontalScrollbar != null)
            HorizontalNormalizedPosition = HorizontalScrollbar.Value;
        if (VerticalScrollbar != null)
            VerticalNormalizedPosition = VerticalScrollbar.Value;
    }

    void Tell()
    {
        var position = NormalizedPosition;
        Show(HorizontalScrollbar, position.X, Window.Width, Bounds.Width);
        Show(VerticalScrollbar, position.Y, Window.Height, Bounds.Height);
        if (position == _told)
            return;
        var first = _told.X < 0;
        _told = position;
        if (!first)
            ValueChanged.Raise(position);
    }

    void Show(Scrollbar? bar, float position, float seen, float whole)
    {
        if (bar == null)
            return;
        bar.Size = whole > 0 ? seen / whole : 1;
        bar.SetValueWithoutNotify(position);
        bar.Owner.SetActive(!HideIdleScrollbars || bar.Size < 1);
    }
}
