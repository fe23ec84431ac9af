using System.Numerics;

namespace Movra.Runtime;

/// <summary>Where an object is. The world is left-handed: x right, y up, z forward; angles are degrees.</summary>
public class Transform(SceneObject owner)
{
    readonly List<Transform> _children = [];
    Vector3 _position, _scale = Vector3.One;
    Quaternion _rotation = Quaternion.Identity;
    Matrix4x4 _world;
    bool _moved = true;

    public SceneObject Owner { get; } = owner;
    public Transform? Parent { get; private set; }
    public IReadOnlyList<Transform> Children => _children;

    /// <summary>Counts up whenever this place or one above it changes, so that followers know when to look again.</summary>
    public int Version { get; private set; }

    public virtual Vector3 LocalPosition { get => _position; set => Set(ref _position, value); }
    public Quaternion LocalRotation { get => _rotation; set => Set(ref _rotation, Quaternion.Normalize(value)); }
    public Vector3 LocalScale { get => _scale; set => Set(ref _scale, value); }

    public Vector3 LocalEuler { get => Angles.ToEuler(_rotation); set => LocalRotation = Angles.FromEuler(value); }
    public Vector3 Euler { get => Angles.ToEuler(Rotation); set => Rotation = Angles.FromEuler(value); }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent == null ? _rotation : Parent.Rotation * _rotation;
        set => LocalRotation = Parent == null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    /// <summary>The pixel where it is seen; far away when it lies behind the camera.</summary>
    /// <remarks>Flat things have one for each share of their width and height.</remarks>
    public Vector2 ToScreen(float x = 0.5f, float y = 0.5f)
    {
        var (place, viewer) = this is RectTransform rect ? (rect.ToWorld(x, y), Canvas.Of(rect)?.Viewer) : (Position, Camera.Main);
        var pixel = viewer?.WorldToScreen(place) ?? place;
        return viewer != null && pixel.Z < 0 ? new Vector2(float.PositiveInfinity) : new Vector2(pixel.X, pixel.Y);
    }

    /// <summary>How much larger than its own measures it stands in the world.</summary>
    public Vector3 WorldScale => Parent == null ? _scale : _scale * Parent.WorldScale;

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    /// <summary>From this object's own space to the world.</summary>
    public Matrix4x4 World
    {
        get
        {
            if (!_moved)
                return _world;
            _world = Matrix4x4.CreateScale(_scale) * Matrix4x4.CreateFromQuaternion(_rotation) * Matrix4x4.CreateTranslation(LocalPosition);
            if (Parent != null)
                _world *= Parent.World;
            _moved = false;
            return _world;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 ToLocal(Vector3 world) =>
        Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    public void LookAt(Vector3 target) => Rotation = Angles.Looking(target - Position);

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? Owner.Scene.Roots.IndexOf(Owner);
        set
        {
            if (Parent == null)
                return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
            Parent.OnTreeChanged();
        }
    }

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;
    public void SetAsFirstSibling() => SiblingIndex = 0;

    /// <summary>Moves the object below another one, or to the top of its scene.</summary>
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (parent == Parent)
            return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"{Owner} can't stand below itself");
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        var before = Parent;
        Parent?._children.Remove(this);
        Parent = parent;
        if (parent != null)
        {
            parent._children.Add(this);
            Owner.Scene.Roots.Remove(Owner);
            if (Owner.Scene != parent.Owner.Scene)
                Owner.MoveTo(parent.Owner.Scene);
        }
        else
            Owner.Scene.Roots.Add(Owner);
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            LocalScale = parent == null ? scale : scale / NotZero(parent.WorldScale);
        }
        MarkMoved();
        before?.OnTreeChanged();
        parent?.OnTreeChanged();
        OnTreeChanged();
        if (!Owner.Asleep)
            Owner.RefreshActive();
    }

    /// <summary>Called when this place or one above it changed; keep it short.</summary>
    protected virtual void OnMoved() { }
    protected internal virtual void OnActiveChanged() { }

    /// <summary>Called when it got another parent, or when its children came, went or changed places.</summary>
    protected virtual void OnTreeChanged() { }

    protected void MarkMoved()
    {
        Version++;
        _moved = true;
        OnMoved();
        foreach (var child in _children)
            child.MarkMoved();
    }

    /// <summary>Something folded to nothing can't pass a scale on; its child then keeps its measures.</summary>
    static Vector3 NotZero(Vector3 scale) =>
        new(scale.X == 0 ? 1 : scale.X, scale.Y == 0 ? 1 : scale.Y, scale.Z == 0 ? 1 : scale.Z);

    void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        MarkMoved();
    }
}
