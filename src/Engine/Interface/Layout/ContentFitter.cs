namespace Movra.Runtime;

public enum Fit { Unconstrained, MinSize, PreferredSize }

/// <summary>Makes its object as large as what is in it.</summary>
public sealed class ContentFitter : Component, ILayoutController
{
    Fit _horizontal, _vertical;

    public Fit Horizontal { get => _horizontal; set => Set(ref _horizontal, value); }
    public Fit Vertical { get => _vertical; set => Set(ref _vertical, value); }

    bool ILayoutController.SetsOwnSize => true;

    void ILayoutController.Arrange(Axis axis)
    {
        var fit = axis == Axis.Horizontal ? _horizontal : _vertical;
        if (fit != Fit.Unconstrained)
            Rect.SetSize(axis, fit == Fit.MinSize ? Layout.MinSize(Transform, axis) : Layout.PreferredSize(Transform, axis));
    }

    protected internal override void OnEnabled() => Layout.MarkDirty(Rect);

    void Set(ref Fit field, Fit value)
    {
        field = value;
        Layout.MarkDirty(Transform);
    }
}
