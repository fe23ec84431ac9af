/*
 * Gives read-only collections the editing methods of a list, and adds swapping, shuffling and type
 * helpers. The edits of a ReadOnlyCollection run through Changed, which works on a copy, so the
 * caller must use the returned collection. Swap, TrySwapElements and Shuffle instead change the
 * given list in place.
 */
using System.Collections.ObjectModel;
using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Logic;

public static partial class Extensions
{
    /// <summary>
    /// Inside the lambda the copy is a List, so this calls the list's own Add and not this
    /// extension again.
    /// </summary>
    public static ReadOnlyCollection<T> Add<T>(this ReadOnlyCollection<T> list, T element) => list.Changed(copy => copy.Add(element));

    public static ReadOnlyCollection<T> AddRange<T>(this ReadOnlyCollection<T> list, List<T> elements) =>
        list.Changed(copy => copy.AddRange(elements));

    /// <summary>An index past the end changes nothing.</summary>
    public static ReadOnlyCollection<T> Insert<T>(this ReadOnlyCollection<T> list, int index, T element) =>
        list.InsertRange(index, [element]);

    /// <inheritdoc cref="Insert"/>
    public static ReadOnlyCollection<T> InsertRange<T>(this ReadOnlyCollection<T> list, int index, List<T> elements) =>
        index <= list.Count ? list.Changed(copy => copy.InsertRange(index, elements)) : list.Changed(_ => { });

    /// <summary>
    /// An index past the end removes nothing, because RemoveRangeAt cuts the range to what exists.
    /// With 5 elements, index 4 and count 3 remove one element; index 7 starts at 5 and removes
    /// none.
    /// </summary>
    public static ReadOnlyCollection<T> RemoveAt<T>(this ReadOnlyCollection<T> list, int index) => list.RemoveRangeAt(index, 1);

    /// <summary>Removes what there is of the range.</summary>
    public static ReadOnlyCollection<T> RemoveRangeAt<T>(this ReadOnlyCollection<T> list, int index, int count) =>
        list.Changed(copy => copy.RemoveRange(Math.Min(index, copy.Count), Math.Clamp(copy.Count - index, 0, count)));

    /// <summary>
    /// An index past the end changes nothing, but a negative one makes the list's indexer throw.
    /// </summary>
    public static ReadOnlyCollection<T> Replace<T>(this ReadOnlyCollection<T> list, int index, T element) => list.Changed(copy =>
    {
        if (index < copy.Count)
            copy[index] = element;
    });

    public static ReadOnlyCollection<T> Reverse<T>(this ReadOnlyCollection<T> list) => list.Changed(copy => copy.Reverse());

    public static ReadOnlyCollection<T> Sort<T>(this ReadOnlyCollection<T> list) => list.Changed(copy => copy.Sort());

    /// <summary>Without the element, <paramref name="result"/> is the list itself.</summary>
    public static bool Remove<T>(this ReadOnlyCollection<T> list, T element, out ReadOnlyCollection<T> result)
    {
        // Finds the first equal element, so later duplicates stay.
        var index = list.IndexOf(element);
        result = index >= 0 ? list.RemoveAt(index) : list;
        return index >= 0;
    }

    /// <summary>
    /// Null lists are logged and dropped, so later lists move up and positions may differ from the
    /// source. The inner lists are wrapped, not copied: later changes to them show through the
    /// result.
    /// </summary>
    public static ReadOnlyCollection<ReadOnlyCollection<T>> AsReadOnlyListOfList<T>(this List<List<T>?> lists)
    {
        if (lists.Contains(null))
            DevConsole.LogWarning("Napotkano Null zamiast listy!");
        return lists.OfType<List<T>>().Select(list => list.AsReadOnly()).ToList().AsReadOnly();
    }

    public static BetterList<T> ToBetterList<T>(this IEnumerable<T> elements)
    {
        var list = new BetterList<T>();
        foreach (var element in elements)
            list.Add(element);
        return list;
    }

    public static void Swap<T>(this IList<T> list, int i, int j) => (list[i], list[j]) = (list[j], list[i]);

    /// <summary>
    /// With duplicates the first equal element of each is swapped. If one is missing, the list
    /// stays as it was.
    /// </summary>
    public static bool TrySwapElements<T>(this IList<T> list, T element1, T element2)
    {
        var (i, j) = (list.IndexOf(element1), list.IndexOf(element2));
        if (i < 0 || j < 0)
            return false;
        list.Swap(i, j);
        return true;
    }

    public static void Shuffle<T>(this IList<T> list) => list.Shuffle(Random.Shared.Next);

    /// <summary>
    /// The same seed gives the same order for lists of equal length on the same runtime.
    /// </summary>
    public static void Shuffle<T>(this IList<T> list, int seed) => list.Shuffle(new Random(seed).Next);

    /// <summary>The same game gives the same order on every machine.</summary>
    public static void Shuffle<T>(this IList<T> list, Randomizer_core randomizer) =>
        list.Shuffle(count => randomizer.RandomValueInRange(0, count, randomizer.TimeSeed * (count - 1)));

    public static bool IsTypeOfOrDerivedFrom(this Type type, Type other) => type.IsAssignableTo(other);

    public static bool IsTypeOfOrDerivedFrom<T>(this Type type) => type.IsAssignableTo(typeof(T));

    public static List<T> GetEADOfType<T>(List<ExpectedActionData_core> expectedActions) where T : ExpectedActionData_core =>
        [.. expectedActions.OfType<T>()];

    /// <summary>
    /// Fills the list from its end: each round draws one of the first count places and swaps it
    /// into the last of them, which is then settled. below must return a value from 0 to count - 1.
    /// For [a, b, c], a draw of 0 at count 3 gives [c, b, a], and a stays last.
    /// </summary>
    static void Shuffle<T>(this IList<T> list, Func<int, int> below)
    {
        for (var count = list.Count; count > 0; count--)
            list.Swap(below(count), count - 1);
    }

    /// <summary>
    /// Even when the change does nothing, the result is a new collection, so it can't be compared
    /// by reference to detect a change.
    /// </summary>
    static ReadOnlyCollection<T> Changed<T>(this ReadOnlyCollection<T> list, Action<List<T>> change)
    {
        List<T> copy = [.. list];
        change(copy);
        return copy.AsReadOnly();
    }
}
