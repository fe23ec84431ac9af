using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

static class ListRows
{
    /// <summary>
    /// Brings the rows of a list up to date. Who or what is still there keeps its row, and with it the choice, the focus and whatever is
    /// under way.
    /// </summary>
    public static void Match<TRow, TItem>(
        this List<TRow> rows, IReadOnlyList<TItem> items, Func<TRow, TItem, bool> isFor, Func<TRow> create, Action<TRow, TItem> setUp)
        where TRow : Component
    {
        var old = rows.ToList();
        rows.Clear();
        foreach (var item in items)
        {
            var row = old.Find(row => isFor(row, item));
            if (row != null)
                old.Remove(row);
            row ??= create();
            row.Transform.SetAsLastSibling();
            setUp(row, item);
            rows.Add(row);
        }
        foreach (var row in old)
        {
            row.Owner.SetActive(false);
            row.Owner.Destroy();
        }
    }
}
