using System.Numerics;

namespace Movra.Runtime;

/// <summary>Space kept free inside a rectangle.</summary>
public readonly record struct Padding(float Left, float Right, float Top, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }
    public Padding(float horizontal, float vertical) : this(horizontal, horizontal, vertical, vertical) { }

    public float Along(Axis axis) => axis == Axis.Horizontal ? Left + Right : Top + Bottom;

    /// <summary>Before the first child: at the left, or at the top.</summary>
    public float Before(Axis axis) => axis == Axis.Horizontal ? Left : Top;
}

/// <summary>Places the children of its object, in their order.</summary>
public abstract class LayoutGroup : Component, ILayoutItem, ILayoutController
{
    readonly List<RectTransform> _items = [];
    Padding _padding;
    Vector2 _alignment;

    public Padding Padding { get => _padding; set => Set(ref _padding, value); }

    /// <summary>Where the children stand in space they don't fill: (0, 0) is the upper left, (0.5, 0.5) the middle.</summary>
    public Vector2 Alignment { get => _alignment; set => Set(ref _alignment, value); }

    public virtual int LayoutPriority => 0;
    public abstract float MinSize(Axis axis);
    public abstract float PreferredSize(Axis axis);
    public virtual float FlexibleSize(Axis axis) => -1;

    bool ILayoutController.SetsOwnSize => false;
    public abstract void Arrange(Axis axis);

    /// <summary>The children that take part: active ones that don't ignore layout.</summary>
    protected List<RectTransform> Items
    {
        get
        {
            _items.Clear();
            for (var i = 0; i < Transform.Children.Count; i++)
                if (Transform.Children[i] is RectTransform { Owner: { ActiveSelf: true } owner } child && !Ignores(owner))
                    _items.Add(child);
            return _items;
        }
    }

    protected internal override void OnEnabled() => Layout.MarkDirty(Rect);
    protected internal override void OnRectChanged() => Layout.MarkDirty(Rect);

    /// <summary>Puts a child at a distance from the left or the top edge.</summary>
    protected void Place(RectTransform child, Axis axis, float start, float size)
    {
        // Anchored at the upper left corner, so that it stays where it is when the group grows.
        child.AnchorMin = child.AnchorMax = Vector2.UnitY;
        child.SetSize(axis, size);
        var at = child.AnchoredPosition;
        child.AnchoredPosition = axis == Axis.Horizontal
            ? at with { X = start + size * child.Pivot.X }
            : at with { Y = -start - size * (1 - child.Pivot.Y) };
    }

    protected static float Along(Vector2 vector, Axis axis) => axis == Axis.Horizontal ? vector.X : vector.Y;

    protected void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Layout.MarkDirty(Transform);
    }

    static bool Ignores(SceneObject child) => child.Get<LayoutElement>() is { IgnoreLayout: true, Enabled: true };
}
