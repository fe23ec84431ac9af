using System.Collections;
using Movra.Runtime;

namespace Movra.Extensions;

public static class MovraMECExtensions_core
{
    /// <summary>Waits for as long as the condition holds. Without a condition there is nothing to wait for.</summary>
    public static IEnumerator WaitWhile(Func<bool>? condition, Action? onFinished = null)
    {
        while (condition?.Invoke() == true)
            yield return null;
        onFinished?.Invoke();
    }

    /// <summary>The same routine, but for its end when an object is gone.</summary>
    public static IEnumerator CancelIfNull(this IEnumerator routine, SceneObject? thing)
    {
        while (thing.Exists() && routine.MoveNext())
            yield return routine.Current;
    }
}
