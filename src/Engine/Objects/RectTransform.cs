using System.Numerics;

namespace Movra.Runtime;

public enum Axis { Horizontal, Vertical }

/// <summary>The place of a flat object: a rectangle held by anchors inside its parent's rectangle, y up.</summary>
/// <remarks>
/// Anchors are shares of the parent's rectangle. Pivot, anchored position and size delta are one way to say where the
/// rectangle lies between them, the two offsets of its corners another; both read and write the same state.
/// </remarks>
public sealed class RectTransform(SceneObject owner) : Transform(owner)
{
    const float SameSize = 1e-6f;
    static readonly Vector2 Middle = new(0.5f);

    Vector2 _anchorMin = Middle, _anchorMax = Middle, _pivot = Middle, _anchoredPosition, _sizeDelta = new(100), _size;
    float _depth;
    bool _sizeKnown;

    /// <summary>Components that want to hear when the size changes, and the size they know.</summary>
    readonly List<Component> _followers = [];
    Vector2 _followedSize;

    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value); }

    /// <summary>The point of the rectangle, as a share of it, that is its position and the centre of its turns.</summary>
    public Vector2 Pivot { get => _pivot; set => Set(ref _pivot, value); }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition { get => _anchoredPosition; set => Set(ref _anchoredPosition, value); }

    /// <summary>How much larger the rectangle is than the space between its anchors.</summary>
    public Vector2 SizeDelta { get => _sizeDelta; set => Set(ref _sizeDelta, value); }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => _anchoredPosition - _sizeDelta * _pivot;
        set
        {
            var moved = value - OffsetMin;
            _anchoredPosition += moved * (Vector2.One - _pivot);
            SizeDelta -= moved;
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => _anchoredPosition + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var moved = value - OffsetMax;
            _anchoredPosition += moved * _pivot;
            SizeDelta += moved;
        }
    }

    public Vector2 Size
    {
        get
        {
            if (!_sizeKnown)
                (_size, _sizeKnown) = (_sizeDelta + (_anchorMax - _anchorMin) * ParentArea.Size, true);
            return _size;
        }
    }

    public float Width => Size.X;
    public float Height => Size.Y;

    /// <summary>The rectangle in its own space, where the pivot is the origin.</summary>
    public Area Area => new(-_pivot.X * Size.X, -_pivot.Y * Size.Y, Size.X, Size.Y);

    public override Vector3 LocalPosition
    {
        get => new(Anchor + _anchoredPosition, _depth);
        set
        {
            if (LocalPosition == value)
                return;
            (_anchoredPosition, _depth) = (new Vector2(value.X, value.Y) - Anchor, value.Z);
            MarkMoved();
        }
    }

    /// <summary>In the world: lower left, upper left, upper right, lower right.</summary>
    public Vector3[] WorldCorners => [ToWorld(0, 0), ToWorld(0, 1), ToWorld(1, 1), ToWorld(1, 0)];

    internal Canvas? Canvas { get; set; }

    /// <summary>The world's place of a point given as shares of width and height.</summary>
    public Vector3 ToWorld(float x, float y) => ToWorld(new Vector3(Area.At(x, y), 0));

    /// <summary>The point of the rectangle's own space that appears at a pixel; null when it is turned away from the camera.</summary>
    public Vector2? FromScreen(Vector2 pixel, Camera? camera = null)
    {
        var world = new Vector3(pixel, 0);
        if ((camera ?? Canvas.Of(this)?.Viewer) is { } viewer)
        {
            var (origin, direction) = viewer.ScreenToRay(pixel);
            if (Hits.MeetPlane(this, origin, direction) is not { } distance)
                return null;
            world = origin + direction * distance;
        }
        var local = ToLocal(world);
        return new Vector2(local.X, local.Y);
    }

    public bool ContainsScreenPoint(Vector2 pixel, Camera? camera = null) =>
        FromScreen(pixel, camera) is { } point && Area.Contains(point);

    /// <summary>Gives the rectangle a size and leaves its anchors where they are.</summary>
    public void SetSize(Axis axis, float size)
    {
        var between = (_anchorMax - _anchorMin) * ParentArea.Size;
        SizeDelta = axis == Axis.Horizontal ? _sizeDelta with { X = size - between.X } : _sizeDelta with { Y = size - between.Y };
    }

    public void SetSize(Vector2 size) => SizeDelta = size - (_anchorMax - _anchorMin) * ParentArea.Size;

    /// <summary>Fixes the rectangle by one point: (0, 1) holds its upper left corner at the parent's upper left corner.</summary>
    public RectTransform Place(float anchorX, float anchorY, float x, float y, float width, float height)
    {
        _anchorMin = _anchorMax = _pivot = new Vector2(anchorX, anchorY);
        _sizeDelta = new Vector2(width, height);
        _anchoredPosition = new Vector2(x, y);
        MarkMoved();
        return this;
    }

    /// <summary>Stretches the rectangle over its parent, with margins.</summary>
    public RectTransform Fill(float left = 0, float bottom = 0, float right = 0, float top = 0) =>
        Fill(0, 0, 1, 1, left, bottom, right, top);

    /// <summary>Stretches the rectangle between two anchors, with margins.</summary>
    public RectTransform Fill(float minX, float minY, float maxX, float maxY, float left, float bottom, float right, float top)
    {
        (_anchorMin, _anchorMax) = (new Vector2(minX, minY), new Vector2(maxX, maxY));
        _sizeDelta = new Vector2(-left - right, -bottom - top);
        _anchoredPosition = new Vector2(left, bottom) + _sizeDelta * _pivot;
        MarkMoved();
        return this;
    }

    internal void Follow(Component component)
    {
        if (_followers.Count == 0)
            _followedSize = Size;
        _followers.Add(component);
    }

    internal void Unfollow(Component component) => _followers.Remove(component);

    /// <summary>Tells the followers when the size is not the one they know.</summary>
    internal void TellSize()
    {
        if (_followers.Count == 0 || Vector2.DistanceSquared(_followedSize, Size) < SameSize)
            return;
        _followedSize = Size;
        foreach (var follower in _followers.ToArray())
            Engine.Guard(follower, static component => component.OnRectChanged());
    }

    protected override void OnMoved()
    {
        _sizeKnown = false;
        Canvas.MarkDirty(this);
        if (_followers.Count > 0)
            Layout.CheckSize(this);
    }

    protected override void OnTreeChanged()
    {
        Canvas.MarkDirty(this);
        Layout.MarkDirty(this);
    }

    protected internal override void OnActiveChanged()
    {
        Canvas.MarkDirty(this);
        Layout.MarkDirty(this);
    }

    Area ParentArea => Parent is RectTransform parent ? parent.Area : default;

    /// <summary>The point between the anchors that the pivot is measured from, in the parent's space.</summary>
    Vector2 Anchor => ParentArea.Min + ParentArea.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot);

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        MarkMoved();
    }
}
