namespace Movra.Runtime;

/// <summary>
/// Scenes and templates are functions that build objects. Inside one everything sleeps, so that fields, references and
/// services are complete before the first callback; the outermost builder wakes it all, parents before children.
/// </summary>
public static class Builders
{
    static readonly List<SceneObject> Asleep = [];
    static int _depth;

    internal static bool Building => _depth > 0;

    public static T Build<T>(Func<T> builder)
    {
        var first = Asleep.Count;
        _depth++;
        T result;
        try
        {
            result = builder();
        }
        catch
        {
            Asleep.RemoveRange(first, Asleep.Count - first);
            throw;
        }
        finally
        {
            _depth--;
        }
        if (_depth == 0)
            WakeAll();
        return result;
    }

    public static void Build(Action builder) => Build<object?>(() =>
    {
        builder();
        return null;
    });

    internal static void WakeLater(SceneObject thing) => Asleep.Add(thing);

    static void WakeAll()
    {
        var ready = Asleep.ToArray();
        Asleep.Clear();
        // Everything knows its services before the first callback, also what begins inactive.
        foreach (var thing in ready)
            for (var i = 0; i < thing.Components.Count; i++)
                Services.Inject(thing.Components[i], atLast: false);
        foreach (var thing in ready)
            thing.Asleep = false;
        // A child is brought up by its parent; what remains are the roots of what was built.
        foreach (var thing in ready)
            thing.RefreshActive();
    }
}
