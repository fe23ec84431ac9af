using Movra.Runtime;

namespace Movra.Core.Support;

/// <summary>Gives out objects that somebody has given back, and makes a new one only when all are in use.</summary>
/// <param name="template">Builds one below a parent.</param>
public sealed class ObjectPooler_Core<T>(Func<SceneObject, T> template, SceneObject parent) where T : Component
{
    readonly List<T> pool = [];

    public T Get()
    {
        // Somebody may have destroyed one, or its scene is gone.
        pool.RemoveAll(thing => !thing.Exists());
        var free = pool.Find(thing => !thing.Owner.ActiveSelf);
        if (free == null)
            pool.Add(free = template(parent));
        free.Owner.SetActive(true);
        return free;
    }

    public void Return(T thing) => thing.Owner.SetActive(false);
}
