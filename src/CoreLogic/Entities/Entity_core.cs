using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>Anything the action engine handles. Its components are facts that are attached to it after it was made.</summary>
public abstract class Entity_core
{
    [Saved] protected MovraList_core<Component_core> components { get; private set; }

    protected Entity_core() => components = new();

    protected Entity_core(Entity_core? objectToCopy) => components = new(objectToCopy?.components);

    /// <summary>An object of the same class with the same members, but with components of its own.</summary>
    protected virtual Entity_core Clone()
    {
        var clone = (Entity_core)MemberwiseClone();
        clone.components = new(components);
        return clone;
    }

    public IEnumerable<Component_core> Components => components;

    public void AddComponent(Component_core? component)
    {
        if (component != null)
            components.List.Add(component);
    }

    public void AddComponents(List<Component_core>? newComponents) => components.List.AddRange(newComponents ?? []);

    /// <summary>Removes that very object, not an equal one.</summary>
    public void RemoveComponent(Component_core? component)
    {
        var index = components.List.FindIndex(other => ReferenceEquals(other, component));
        if (component != null && index >= 0)
            components.List.RemoveAt(index);
    }

    /// <summary>Whether a component's class is exactly T; the other look-ups also find classes derived from it.</summary>
    public bool HasComponentOfType<T>() where T : Component_core
    {
        foreach (var component in components.List)
            if (component?.GetType() == typeof(T))
                return true;
        return false;
    }

    public T? GetFirstComponentOfType<T>() where T : Component_core => GetFirstComponentOfInterfaceType<T>();

    public T? GetFirstComponentOfInterfaceType<T>()
    {
        foreach (var component in components.List)
            if (component is T match)
                return match;
        return default;
    }

    public List<T> GetComponentsOfType<T>() where T : Component_core => components.List.OfType<T>().ToList();

    public int GetCompomentsCount<T>() where T : Component_core => components.List.Count(component => component is T);
}
