using System.Collections;
using Movra.Platform;

namespace Movra.Logic;

/// <summary>The ordered list of the model's objects. Whoever isn't the model reads it; a copy shares no element that can change.</summary>
public class MovraList_core<T> : IEnumerable<T>
{
    [Saved] protected internal List<T> List;

    public MovraList_core() => List = [];

    /// <summary>A list of <paramref name="maxValues"/> default elements.</summary>
    public MovraList_core(int maxValues) => List = [.. new T[Math.Max(0, maxValues)]];

    public MovraList_core(T[]? elements) => List = [.. elements ?? []];

    public MovraList_core(List<T>? elements) => List = [.. elements ?? []];

    public MovraList_core(MovraList_core<T>? objToCopy) => List = objToCopy?.GetDeepCopyAsList() ?? [];

    public int Count => List.Count;

    public T this[int i] => List[i];

    public int IndexOf(T element) => List.IndexOf(element);

    public int CountWithPredicate(Func<T, bool> predicate) => List.Count(predicate);

    public virtual IEnumerator<T> GetEnumerator() => List.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public virtual MovraList_core<T> GetCopy() => new(this);

    /// <summary>A plain list with the same elements.</summary>
    public List<T> ToList() => [.. List];

    /// <summary>A plain list with a copy of every element that can copy itself.</summary>
    public List<T> GetDeepCopyAsList() => ElementCopy<T>.Exists
        ? Extensions.GetNotNullCopyOfListOfCustomObjects(List)
        : Extensions.GetNotNullShallowCopyOfListOfSimpleObjects(List);
}
