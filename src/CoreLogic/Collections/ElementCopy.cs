using System.Reflection;

namespace Movra.Logic;

/// <summary>The public GetCopy that the element type T declares or inherits, if any.</summary>
static class ElementCopy<T>
{
    static readonly MethodInfo? GetCopy = typeof(T).GetMethod("GetCopy", Type.EmptyTypes);

    public static bool Exists => GetCopy != null;

    /// <summary>The element's own class decides what the copy is.</summary>
    public static T Of(T element) => (T)GetCopy!.Invoke(element, BindingFlags.DoNotWrapExceptions, null, null, null)!;
}
