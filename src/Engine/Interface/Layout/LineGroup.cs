namespace Movra.Runtime;

/// <summary>Places its children in one line. Each gets its smallest size, then its preferred one, then a share of the rest.</summary>
public abstract class LineGroup(Axis along) : LayoutGroup
{
    float _spacing;
    bool _controlWidth = true, _controlHeight = true, _expandWidth, _expandHeight, _reverse;

    public float Spacing { get => _spacing; set => Set(ref _spacing, value); }

    /// <summary>Whether the group sets the children's sizes; otherwise they keep their own.</summary>
    public bool ControlWidth { get => _controlWidth; set => Set(ref _controlWidth, value); }
    public bool ControlHeight { get => _controlHeight; set => Set(ref _controlHeight, value); }

    /// <summary>Whether the children share what is left over even if none asks for it.</summary>
    public bool ExpandWidth { get => _expandWidth; set => Set(ref _expandWidth, value); }
    public bool ExpandHeight { get => _expandHeight; set => Set(ref _expandHeight, value); }
    public bool Reverse { get => _reverse; set => Set(ref _reverse, value); }

    public override float MinSize(Axis axis) => Measure(axis, Min);
    public override float PreferredSize(Axis axis) => Measure(axis, Preferred);

    public override void Arrange(Axis axis)
    {
        var items = Items;
        if (axis == along)
            ArrangeAlong(items);
        else
            foreach (var item in items)
                ArrangeAcross(item, axis);
    }

    void ArrangeAlong(List<RectTransform> items)
    {
        var room = Along(Rect.Size, along) - Padding.Along(along) - _spacing * Math.Max(0, items.Count - 1);
        float min = 0, preferred = 0, flexible = 0;
        foreach (var item in items)
        {
            min += Min(item, along);
            preferred += Preferred(item, along);
            flexible += Flexible(item, along);
        }
        // Between the smallest and the preferred sizes all children grow by the same share of the way.
        var growth = preferred > min ? Math.Clamp((room - min) / (preferred - min), 0, 1) : 1;
        var rest = Math.Max(0, room - preferred);
        var at = Padding.Before(along) + (flexible > 0 ? 0 : rest * Along(Alignment, along));
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[_reverse ? items.Count - 1 - i : i];
            var (smallest, liked) = (Min(item, along), Preferred(item, along));
            var size = smallest + (liked - smallest) * growth + (flexible > 0 ? rest * Flexible(item, along) / flexible : 0);
            Place(item, along, at, size);
            at += size + _spacing;
        }
    }

    void ArrangeAcross(RectTransform item, Axis across)
    {
        var room = Along(Rect.Size, across) - Padding.Along(across);
        var size = Flexible(item, across) > 0 ? room : Math.Min(room, Preferred(item, across));
        size = Math.Max(size, Min(item, across));
        Place(item, across, Padding.Before(across) + (room - size) * Along(Alignment, across), size);
    }

    float Measure(Axis axis, Func<RectTransform, Axis, float> measure)
    {
        float sum = 0, largest = 0;
        var items = Items;
        foreach (var item in items)
        {
            var size = measure(item, axis);
            sum += size;
            largest = Math.Max(largest, size);
        }
        return Padding.Along(axis) + (axis == along ? sum + _spacing * Math.Max(0, items.Count - 1) : largest);
    }

    bool Controls(Axis axis) => axis == Axis.Horizontal ? _controlWidth : _controlHeight;
    bool Expands(Axis axis) => axis == Axis.Horizontal ? _expandWidth : _expandHeight;

    float Min(RectTransform item, Axis axis) => Controls(axis) ? Layout.MinSize(item, axis) : Along(item.Size, axis);
    float Preferred(RectTransform item, Axis axis) => Controls(axis) ? Layout.PreferredSize(item, axis) : Along(item.Size, axis);

    float Flexible(RectTransform item, Axis axis) =>
        !Controls(axis) ? 0 : Math.Max(Layout.FlexibleSize(item, axis), Expands(axis) ? 1 : 0);
}

public class HorizontalGroup() : LineGroup(Axis.Horizontal);

public class VerticalGroup() : LineGroup(Axis.Vertical);
