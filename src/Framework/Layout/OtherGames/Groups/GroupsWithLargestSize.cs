using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A row that never asks for more than so much room; -1 sets no limit.</summary>
public sealed class HorizontalLayoutGroupMaxSize_core : HorizontalGroup
{
    public float m_maxWidth { get; set; } = -1;
    public float m_maxHeight { get; set; } = -1;

    public override float PreferredSize(Axis axis) => base.PreferredSize(axis).UpTo(axis == Axis.Horizontal ? m_maxWidth : m_maxHeight);
}

/// <summary>The same for a column.</summary>
public sealed class VerticalLayoutGroupMaxSize_core : VerticalGroup
{
    public float m_maxWidth { get; set; } = -1;
    public float m_maxHeight { get; set; } = -1;

    public override float PreferredSize(Axis axis) => base.PreferredSize(axis).UpTo(axis == Axis.Horizontal ? m_maxWidth : m_maxHeight);
}

static class LargestSize
{
    public static float UpTo(this float size, float most) => most < 0 ? size : MathF.Min(size, most);
}
