namespace Movra.Runtime;

/// <summary>A thing in a scene: a name, a place, children, and the components that give it behaviour.</summary>
/// <remarks>
/// An object made by a builder (<see cref="Builders"/>) wakes when the outermost builder ends, with all its fields set.
/// One made anywhere else wakes at once, and so does each component added to it.
/// </remarks>
public sealed class SceneObject
{
    readonly List<Component> _components = [];
    bool _activeSelf = true, _ending;

    public SceneObject(string name, SceneObject? parent = null, bool flat = false)
    {
        Name = name;
        Transform = flat ? new RectTransform(this) : new Transform(this);
        Scene = parent?.Scene ?? Scene.Current;
        Layer = parent?.Layer ?? 0;
        Asleep = Builders.Building;
        if (parent != null)
            Transform.SetParent(parent.Transform, keepWorld: false);
        else
            Scene.Roots.Add(this);
        if (Asleep)
            Builders.WakeLater(this);
        else
            RefreshActive();
    }

    public string Name { get; set; }
    public int Layer { get; set; }
    public Scene Scene { get; private set; }
    public Transform Transform { get; }
    public IReadOnlyList<Component> Components => _components;
    public bool Destroyed { get; private set; }

    /// <summary>The place of a flat object on its canvas.</summary>
    public RectTransform Rect => Transform as RectTransform ?? throw new InvalidOperationException($"{this} is no flat object");

    public SceneObject? Parent => Transform.Parent?.Owner;
    public bool ActiveSelf => _activeSelf;
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>True until the builder that makes the object has ended.</summary>
    internal bool Asleep { get; set; }

    /// <summary>Runs the created, enabled or disabled callbacks of the whole subtree before it returns.</summary>
    public void SetActive(bool active)
    {
        if (_activeSelf == active || Destroyed)
            return;
        _activeSelf = active;
        if (!Asleep)
            RefreshActive();
    }

    /// <summary>Adds a component; its fields are set by <paramref name="setUp"/> before any callback runs.</summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new()
    {
        var component = new T { Owner = this };
        _components.Add(component);
        setUp?.Invoke(component);
        if (ActiveInHierarchy)
        {
            Services.Inject(component);
            component.Wake();
        }
        return component;
    }

    /// <summary>For a type that is known only by name.</summary>
    public Component Add(Type type) =>
        (Component)GetType().GetMethod(nameof(Add), 1, [typeof(Action<>).MakeGenericType(Type.MakeGenericMethodParameter(0))])!
            .MakeGenericMethod(type).Invoke(this, [null])!;

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T match)
                return match;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    public T? GetInChildren<T>(bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInHierarchy)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Transform.Children)
            if (child.Owner.GetInChildren<T>(inactive) is { } found)
                return found;
        return null;
    }

    /// <summary>Every such component on this object and below it, in tree order.</summary>
    public List<T> GetAllInChildren<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, inactive);
        return found;
    }

    internal void Collect<T>(List<T> found, bool inactive) where T : class
    {
        if (!inactive && !ActiveInHierarchy)
            return;
        foreach (var component in _components)
            if (component is T match)
                found.Add(match);
        // This is called while drawing, and must leave nothing to be cleaned up.
        for (var i = 0; i < Transform.Children.Count; i++)
            Transform.Children[i].Owner.Collect(found, inactive);
    }

    /// <summary>The object at a path of names below this one, such as "Viewport/Content".</summary>
    public SceneObject? Find(string path)
    {
        var here = this;
        foreach (var name in path.Split('/'))
            if ((here = here.Transform.Children.FirstOrDefault(child => child.Owner.Name == name)?.Owner) == null)
                return null;
        return here;
    }

    /// <summary>Whether something is this object or lies below it.</summary>
    public bool Contains(SceneObject thing) => thing == this || thing.Parent is { } parent && Contains(parent);

    public void SetLayer(int layer, bool withChildren = true)
    {
        Layer = layer;
        if (withChildren)
            foreach (var child in Transform.Children)
                child.Owner.SetLayer(layer);
    }

    /// <summary>Removes the object and all below it at the end of the frame.</summary>
    public void Destroy()
    {
        if (!Destroyed)
            Engine.DestroyAtFrameEnd(this);
    }

    public void DestroyNow()
    {
        if (_ending || Destroyed)
            return;
        _ending = true;
        RefreshActive();
        Transform.SetParent(null, keepWorld: false);
        Scene.Roots.Remove(this);
        Bury();
    }

    public override string ToString() => Parent == null ? Name : $"{Parent}/{Name}";

    /// <summary>Keeps the object when its scene is unloaded.</summary>
    public void Persist()
    {
        Transform.SetParent(null, keepWorld: true);
        Scene.Roots.Remove(this);
        Scene.Persistent.Roots.Add(this);
        MoveTo(Scene.Persistent);
    }

    internal void MoveTo(Scene scene)
    {
        Scene = scene;
        foreach (var child in Transform.Children)
            child.Owner.MoveTo(scene);
    }

    /// <summary>Brings the subtree in line with its active flags, one component after the other.</summary>
    internal void RefreshActive()
    {
        var active = _activeSelf && !_ending && !Destroyed && (Parent?.ActiveInHierarchy ?? true);
        if (active == ActiveInHierarchy)
            return;
        ActiveInHierarchy = active;
        Transform.OnActiveChanged();
        // Callbacks may add, remove and move components and children, or turn the object off again.
        var components = _components.ToArray();
        if (active)
        {
            foreach (var component in components)
                Services.Inject(component);
            foreach (var component in components)
                if (ActiveInHierarchy && component.Exists())
                    component.Wake();
        }
        else
        {
            foreach (var component in components)
                if (!ActiveInHierarchy)
                    component.Rest();
            Routines.StopOf(this);
        }
        foreach (var child in Transform.Children.ToArray())
            child.Owner.RefreshActive();
    }

    void Bury()
    {
        foreach (var child in Transform.Children.ToArray())
            child.Owner.Bury();
        Destroyed = true;
        foreach (var component in _components)
            component.Bury();
    }
}
