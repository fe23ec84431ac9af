/*
 * Holds the running tweens and moves them on with every Step. Tweens add themselves when created
 * or restarted, and a sequence releases those it takes over. Ended tweens stay listed until the
 * next Step removes them.
 */
namespace Movra.Runtime;

/// <summary>All tweens that run.</summary>
public static class Tweens
{
    static readonly List<Tween> Running = [];

    /// <summary>Ends every tween of a target where it is.</summary>
    public static void Kill(object target)
    {
        foreach (var tween in Running)
            tween.KillFor(target);
    }

    /// <summary>Jumps every tween of a target to its end.</summary>
    public static void Complete(object target)
    {
        // Works on a copy, since completion callbacks may start tweens and so change the list.
        foreach (var tween in Running.ToArray())
            if (ReferenceEquals(tween.Target, target))
                tween.Complete();
    }

    public static bool IsPlaying(object target) => Running.Exists(tween => tween.IsPlaying && ReferenceEquals(tween.Target, target));

    internal static void Add(Tween tween)
    {
        if (!Running.Contains(tween))
            Running.Add(tween);
    }

    internal static void Release(Tween tween) => Running.Remove(tween);
    internal static void Clear() => Running.Clear();

    internal static void Step()
    {
        // Tweens that callbacks add during the loop lie beyond this count and first move in the
        // next call.
        var count = Running.Count;
        for (var i = 0; i < count; i++)
            Engine.Guard(Running[i], static tween => tween.Step(tween.Real ? Time.UnscaledDelta : Time.Delta));
        Running.RemoveAll(static tween => !tween.IsPlaying);
    }
}
