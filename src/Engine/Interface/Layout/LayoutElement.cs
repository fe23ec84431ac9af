namespace Movra.Runtime;

/// <summary>Sizes for an object in a layout group that go before those of its picture or text. -1 leaves them alone.</summary>
public class LayoutElement : Component, ILayoutItem
{
    float _minWidth = -1, _minHeight = -1, _preferredWidth = -1, _preferredHeight = -1, _flexibleWidth = -1, _flexibleHeight = -1;
    bool _ignore;

    /// <summary>Leaves the object where it is, as if it were not in the group.</summary>
    public bool IgnoreLayout { get => _ignore; set => Set(ref _ignore, value); }

    public float MinWidth { get => _minWidth; set => Set(ref _minWidth, value); }
    public float MinHeight { get => _minHeight; set => Set(ref _minHeight, value); }
    public float PreferredWidth { get => _preferredWidth; set => Set(ref _preferredWidth, value); }
    public float PreferredHeight { get => _preferredHeight; set => Set(ref _preferredHeight, value); }
    public float FlexibleWidth { get => _flexibleWidth; set => Set(ref _flexibleWidth, value); }
    public float FlexibleHeight { get => _flexibleHeight; set => Set(ref _flexibleHeight, value); }
    public int LayoutPriority { get; set; } = 1;

    public float MinSize(Axis axis) => axis == Axis.Horizontal ? _minWidth : _minHeight;
    public float PreferredSize(Axis axis) => axis == Axis.Horizontal ? _preferredWidth : _preferredHeight;
    public float FlexibleSize(Axis axis) => axis == Axis.Horizontal ? _flexibleWidth : _flexibleHeight;

    protected internal override void OnEnabled() => Layout.MarkDirty(Rect);
    protected internal override void OnDisabled() => Layout.MarkDirty(Rect);

    void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Layout.MarkDirty(Transform);
    }
}
