namespace Movra.Runtime;

/// <summary>Things that are made again and again, each a builder function under a path.</summary>
public static class Templates
{
    static readonly Dictionary<string, Func<SceneObject>> Registered = [];

    public static void Register(string path, Func<SceneObject> builder) => Registered[path] = builder;

    /// <summary>Builds the thing; a path that nobody registered gives null.</summary>
    public static SceneObject? Create(string path, SceneObject? parent = null)
    {
        if (!Registered.TryGetValue(path, out var builder))
            return null;
        return Builders.Build(() =>
        {
            var made = builder();
            if (parent != null)
                made.Transform.SetParent(parent.Transform, keepWorld: false);
            return made;
        });
    }
}
