/*
 * Copies lists either element by element or as the same elements in a new list, depending on
 * whether the element type has a GetCopy. MovraList_core picks the matching method for its own
 * copies. Choosing the wrong one is reported in the log, not thrown.
 */
using System.Collections.ObjectModel;
using Movra.Platform;

namespace Movra.Logic;

public static partial class Extensions
{
    /// <summary>Copies every element with its own GetCopy. A missing list gives an empty one.</summary>
    public static List<T> GetNotNullCopyOfListOfCustomObjects<T>(this IReadOnlyList<T>? list)
    {
        var copies = new List<T>(list?.Count ?? 0);
        // With a missing list the comparison with null is false, so the loop doesn't run.
        for (var i = 0; i < list?.Count; i++)
        {
            // Without a GetCopy each element is logged and left out, so the result is empty. Null
            // elements of a copyable type stay null in their places.
            if (!ElementCopy<T>.Exists)
                DevConsole.LogError("klasa podanego typu nie implementuje GetCopy. nie korzystaj z funkcji " +
                    "GetNotNullCopyOfReadOnlyCollectionOfCustomObjects dla obiektów tego typu, tylko zrób za pomocą " +
                    "GetNotNullCopyOfReadOnlyCollectionOfCustomObjectsOfReanOnlyCollectionOfSimpleObject");
            else
                copies.Add(list[i] is { } element ? ElementCopy<T>.Of(element) : list[i]);
        }
        return copies;
    }

    /// <summary>A new list with the very same elements. A missing list gives an empty one.</summary>
    public static List<T> GetNotNullShallowCopyOfListOfSimpleObjects<T>(this IReadOnlyList<T>? list)
    {
        // Only logs: the result still shares its elements with the source.
        if (ElementCopy<T>.Exists && list?.Count > 0)
            DevConsole.LogError($"{typeof(T).Name} implementuje GetCopy, użyj GetNotNullCopyOfListOfCustomObjects");
        return [.. list ?? []];
    }

    /// <summary>
    /// The first parameter isn't used; it only lets the method be called on any object.
    /// </summary>
    public static ReadOnlyCollection<T> GetNotNullCopyOfReadOnlyCollectionOfCustomObjects<T>(
        this object? jakisObjekt, IReadOnlyList<T>? list) => list.GetNotNullCopyOfListOfCustomObjects().AsReadOnly();

    public static ReadOnlyCollection<T> GetNotNullShallowCopyOfReanOnlyCollectionOfSimpleObject<T>(
        this object? jakisObjekt, IReadOnlyList<T>? list) => list.GetNotNullShallowCopyOfListOfSimpleObjects().AsReadOnly();
}
