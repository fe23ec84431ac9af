using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Core.Support;

public static class HashtableExtensions_core
{
    /// <summary>False also when the value is of another type.</summary>
    public static bool TryGetValue<T>(this Hashtable table, object key, [MaybeNullWhen(false)] out T value)
    {
        if (table[key] is T found)
        {
            value = found;
            return true;
        }
        value = default;
        return false;
    }
}
