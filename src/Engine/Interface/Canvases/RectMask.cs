namespace Movra.Runtime;

/// <summary>Hides whatever its children show outside of its rectangle.</summary>
public sealed class RectMask : Component
{
    Padding _padding;

    /// <summary>Moves the edges inwards; negative values show more than the rectangle.</summary>
    public Padding Padding
    {
        get => _padding;
        set
        {
            if (_padding == value)
                return;
            _padding = value;
            Canvas.MarkDirty(Transform);
        }
    }

    internal Area Window => Rect.Area.Grown(-_padding.Left, -_padding.Bottom, -_padding.Right, -_padding.Top);

    protected internal override void OnEnabled() => Canvas.MarkDirty(Transform);
    protected internal override void OnDisabled() => Canvas.MarkDirty(Transform);
}
