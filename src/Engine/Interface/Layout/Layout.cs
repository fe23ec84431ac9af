namespace Movra.Runtime;

/// <summary>Settles all layout groups once a frame: first every width from the top down, then every height.</summary>
/// <remarks>Nothing is measured while nothing changes.</remarks>
public static class Layout
{
    /// <summary>A change of size may ask for another layout; what still moves after this many rounds waits for the next frame.</summary>
    const int MostRounds = 4;

    static readonly List<Transform> Dirty = [];
    static readonly List<RectTransform> Resized = [];
    static Transform? _arranging;

    /// <summary>Lays the groups around this place out again before the frame is drawn.</summary>
    public static void MarkDirty(Transform place)
    {
        if (TopGroup(place) is { } top && top != _arranging && !Dirty.Contains(top))
            Dirty.Add(top);
    }

    /// <summary>Lays everything below this place out now, so that sizes can be read in the next line.</summary>
    public static void RebuildNow(RectTransform place)
    {
        var top = TopGroup(place) ?? place;
        var before = _arranging;
        _arranging = top;
        try
        {
            Arrange(top, Axis.Horizontal);
            Arrange(top, Axis.Vertical);
        }
        finally
        {
            _arranging = before;
        }
        Dirty.Remove(top);
    }

    public static float MinSize(Transform place, Axis axis) => Math.Max(0, Ask(place, axis, static (item, axis) => item.MinSize(axis)));

    public static float PreferredSize(Transform place, Axis axis) =>
        Math.Max(MinSize(place, axis), Ask(place, axis, static (item, axis) => item.PreferredSize(axis)));

    public static float FlexibleSize(Transform place, Axis axis) =>
        Math.Max(0, Ask(place, axis, static (item, axis) => item.FlexibleSize(axis)));

    internal static void CheckSize(RectTransform place)
    {
        if (Resized.Count == 0 || Resized[^1] != place)
            Resized.Add(place);
    }

    internal static void Settle()
    {
        for (var round = 0; round < MostRounds && (Dirty.Count > 0 || Resized.Count > 0); round++)
        {
            // Laying one out may settle others as well.
            for (var due = Dirty.Count; due > 0 && Dirty.Count > 0; due--)
            {
                var top = Dirty[0];
                Dirty.RemoveAt(0);
                if (top.Owner is { Destroyed: false, ActiveInHierarchy: true })
                    RebuildNow((RectTransform)top);
            }
            for (var due = Resized.Count; due > 0; due--)
            {
                var place = Resized[^1];
                Resized.RemoveAt(Resized.Count - 1);
                if (place.Owner.Exists())
                    place.TellSize();
            }
        }
    }

    internal static void Clear()
    {
        Dirty.Clear();
        Resized.Clear();
    }

    /// <summary>The highest group whose size or places may depend on this one.</summary>
    static Transform? TopGroup(Transform place)
    {
        var top = IsGroup(place) ? place : null;
        for (var above = place.Parent; above is RectTransform && IsGroup(above); above = above.Parent)
            top = above;
        return top;
    }

    static bool IsGroup(Transform place) => place.Owner.Get<ILayoutController>() is Component { Enabled: true };

    static void Arrange(Transform place, Axis axis)
    {
        if (!place.Owner.ActiveSelf)
            return;
        Arrange(place, axis, ownSize: true);
        Arrange(place, axis, ownSize: false);
        for (var i = 0; i < place.Children.Count; i++)
            if (place.Children[i] is RectTransform child)
                Arrange(child, axis);
    }

    static void Arrange(Transform place, Axis axis, bool ownSize)
    {
        foreach (var component in place.Owner.Components)
            if (component is ILayoutController controller && controller.SetsOwnSize == ownSize && component.Enabled)
                controller.Arrange(axis);
    }

    static float Ask(Transform place, Axis axis, Func<ILayoutItem, Axis, float> question)
    {
        var (answer, priority) = (-1f, int.MinValue);
        foreach (var component in place.Owner.Components)
        {
            if (component is not ILayoutItem item || !component.Enabled || item.LayoutPriority < priority)
                continue;
            var size = question(item, axis);
            if (size < 0)
                continue;
            answer = item.LayoutPriority > priority ? size : Math.Max(answer, size);
            priority = item.LayoutPriority;
        }
        return answer;
    }
}
