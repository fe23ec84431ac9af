namespace Movra.Runtime;

/// <summary>Objects that are loaded and unloaded together.</summary>
public sealed class Scene(string name)
{
    /// <summary>Holds what outlives every scene: the single services of the program.</summary>
    public static Scene Persistent { get; internal set; } = new("Persistent");

    /// <summary>Where new objects without a parent go: the scene being built, else the active one.</summary>
    public static Scene Current => Scenes.BeingBuilt ?? Scenes.Active ?? Persistent;

    public string Name { get; } = name;
    public List<SceneObject> Roots { get; } = [];
    public bool Loaded { get; internal set; }

    /// <summary>False for surroundings, which stay while other scenes come and go.</summary>
    internal bool MayBeActive { get; init; }

    public List<T> FindAll<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots)
            root.Collect(found, inactive);
        return found;
    }

    internal void DestroyAll()
    {
        foreach (var root in Roots.ToArray())
            root.DestroyNow();
        Services.Release(this);
        Loaded = false;
    }
}
