namespace Movra.Runtime;

/// <summary>Loads and unloads scenes by name. Each is a builder function registered once.</summary>
/// <remarks>
/// Both take effect between frames, in the order asked for: so when a scene is unloaded and loaded under the same name,
/// the old one is gone before the new one is built.
/// </remarks>
public static class Scenes
{
    /// <summary>After these, what a new scene builds only in its first frame stands as well.</summary>
    const int FramesToSettle = 3;

    static readonly Dictionary<string, Action> Registered = [];
    static readonly List<Scene> Open = [];
    static readonly Queue<Action> Waiting = [];
    static readonly HashSet<string> OnTheWay = [];
    static int _frameOfNewest = -FramesToSettle;

    internal static Scene? BeingBuilt { get; private set; }

    /// <summary>The newest scene that may be active; new objects without a parent go there.</summary>
    public static Scene? Active { get; set; }

    public static IReadOnlyList<Scene> Loaded => Open;

    /// <summary>Whether this is the frame for work that a new scene saves itself later.</summary>
    internal static bool HasJustSettled => Time.Frame == _frameOfNewest + FramesToSettle;

    /// <summary>Raised when a scene stands and its objects are awake.</summary>
    public static event Action<Scene>? SceneLoaded;

    public static void Register(string name, Action builder) => Registered[name] = builder;

    public static bool IsRegistered(string name) => Registered.ContainsKey(name);

    /// <summary>True also while the scene is on its way.</summary>
    public static bool IsLoaded(string name) => IsOnTheWay(name) || Open.Any(scene => scene.Name == name);

    public static bool IsOnTheWay(string name) => OnTheWay.Contains(name);

    /// <summary>Builds a scene beside the others before the next frame.</summary>
    /// <param name="active">Whether it becomes the active scene; surroundings don't.</param>
    public static SceneOperation LoadAdditive(string name, bool active = true)
    {
        if (!Registered.TryGetValue(name, out var builder))
            throw new ArgumentException($"There is no scene \"{name}\"");
        var operation = new SceneOperation();
        OnTheWay.Add(name);
        Enqueue(operation, () =>
        {
            OnTheWay.Remove(name);
            operation.Scene = Build(name, builder, active);
        });
        return operation;
    }

    /// <summary>Removes every scene and then builds this one.</summary>
    public static SceneOperation LoadAlone(string name)
    {
        Waiting.Enqueue(() =>
        {
            while (Open.Count > 0)
                Close(Open[^1]);
        });
        return LoadAdditive(name);
    }

    /// <summary>Removes the oldest scene of this name before the next frame; none is fine.</summary>
    public static SceneOperation Unload(string name)
    {
        var operation = new SceneOperation();
        Enqueue(operation, () =>
        {
            if (Open.Find(scene => scene.Name == name) is { } scene)
                Close(scene);
        });
        return operation;
    }

    public static List<T> FindAll<T>(bool inactive = false) where T : class =>
        [.. Open.Append(Scene.Persistent).SelectMany(scene => scene.FindAll<T>(inactive))];

    internal static void Step()
    {
        if (Waiting.Count == 0)
            return;
        Scene[] before = [.. Open];
        for (var due = Waiting.Count; due > 0; due--)
            Engine.Guard(Waiting.Dequeue(), static step => step());
        if (Open.Except(before).Any())
            _frameOfNewest = Time.Frame;
        if (!before.Except(Open).Any())
            return;
        Input.ForgetPresses();
        // Only now it shows which pictures the next scene needs as well.
        Sprites.ReleaseUnused();
    }

    internal static void Clear()
    {
        Waiting.Clear();
        OnTheWay.Clear();
        while (Open.Count > 0)
            Close(Open[^1]);
        Scene.Persistent.DestroyAll();
        SceneLoaded = null;
        _frameOfNewest = -FramesToSettle;
    }

    /// <summary>The operation is done also when it fails: nobody waits for ever.</summary>
    static void Enqueue(SceneOperation operation, Action work) => Waiting.Enqueue(() =>
    {
        try
        {
            work();
        }
        finally
        {
            operation.Done = true;
        }
    });

    static Scene Build(string name, Action builder, bool active)
    {
        var scene = new Scene(name) { MayBeActive = active };
        Open.Add(scene);
        if (active)
            Active = scene;
        BeingBuilt = scene;
        try
        {
            Builders.Build(builder);
        }
        catch
        {
            Close(scene);
            throw;
        }
        finally
        {
            BeingBuilt = null;
        }
        scene.Loaded = true;
        SceneLoaded?.Invoke(scene);
        return scene;
    }

    static void Close(Scene scene)
    {
        scene.DestroyAll();
        Open.Remove(scene);
        if (Active == scene)
            Active = Open.LastOrDefault(other => other.MayBeActive);
    }
}

/// <summary>A load or unload on its way; routines can wait for it.</summary>
public sealed class SceneOperation
{
    public bool Done { get; internal set; }

    /// <summary>What was loaded; null until then, and when its builder failed.</summary>
    public Scene? Scene { get; internal set; }
}
