using System.Numerics;

namespace Movra.Runtime;

/// <summary>Places its children in rows of equal cells.</summary>
public class GridGroup : LayoutGroup
{
    Vector2 _cell = new(100), _spacing;
    int _columns;

    public Vector2 CellSize { get => _cell; set => Set(ref _cell, value); }
    public Vector2 Spacing { get => _spacing; set => Set(ref _spacing, value); }

    /// <summary>How many stand in a row; 0 is as many as fit.</summary>
    public int Columns { get => _columns; set => Set(ref _columns, value); }

    public override float MinSize(Axis axis) => axis == Axis.Horizontal ? Length(Math.Max(1, _columns), axis) : PreferredSize(axis);

    public override float PreferredSize(Axis axis)
    {
        var count = Items.Count;
        if (axis == Axis.Vertical)
            return Length((count + ColumnsThatFit - 1) / ColumnsThatFit, axis);
        return Length(_columns > 0 ? _columns : (int)MathF.Ceiling(MathF.Sqrt(count)), axis);
    }

    public override void Arrange(Axis axis)
    {
        var items = Items;
        var columns = ColumnsThatFit;
        var used = axis == Axis.Horizontal ? Math.Min(columns, items.Count) : (items.Count + columns - 1) / columns;
        var rest = Along(Rect.Size, axis) - Length(used, axis);
        for (var i = 0; i < items.Count; i++)
        {
            var index = axis == Axis.Horizontal ? i % columns : i / columns;
            var start = Padding.Before(axis) + rest * Along(Alignment, axis) + index * (Along(_cell, axis) + Along(_spacing, axis));
            Place(items[i], axis, start, Along(_cell, axis));
        }
    }

    int ColumnsThatFit
    {
        get
        {
            if (_columns > 0)
                return _columns;
            var room = Rect.Width - Padding.Along(Axis.Horizontal) + _spacing.X + 0.01f;
            return Math.Max(1, (int)(room / Math.Max(0.01f, _cell.X + _spacing.X)));
        }
    }

    float Length(int cells, Axis axis) =>
        Padding.Along(axis) + cells * Along(_cell, axis) + Math.Max(0, cells - 1) * Along(_spacing, axis);
}
