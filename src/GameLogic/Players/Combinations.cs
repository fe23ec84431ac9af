namespace Movra.Logic.Players;

/// <summary>The ways to choose from a few things.</summary>
static class Combinations
{
    /// <summary>Every choice of that many elements, each in the order of the list.</summary>
    public static IEnumerable<List<T>> Choose<T>(this IReadOnlyList<T> elements, int count, int start = 0)
    {
        if (count == 0)
            yield return [];
        for (var i = start; count > 0 && i <= elements.Count - count; i++)
            foreach (var rest in elements.Choose(count - 1, i + 1))
                yield return [elements[i], .. rest];
    }

    /// <summary>Every order of the elements.</summary>
    public static IEnumerable<List<T>> Orders<T>(this IReadOnlyList<T> elements)
    {
        if (elements.Count == 0)
            yield return [];
        for (var i = 0; i < elements.Count; i++)
            foreach (var rest in elements.Where((_, index) => index != i).ToList().Orders())
                yield return [elements[i], .. rest];
    }
}
