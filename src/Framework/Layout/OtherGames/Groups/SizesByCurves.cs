using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Four paddings, each by a curve; a side without one stays as it is.</summary>
public sealed record PaddingCurves(Func<float, float>? Left = null, Func<float, float>? Right = null,
    Func<float, float>? Top = null, Func<float, float>? Bottom = null)
{
    public Padding Apply(Padding padding, float horizontal, float vertical) => new(
        At(Left, horizontal) ?? padding.Left, At(Right, horizontal) ?? padding.Right,
        At(Top, vertical) ?? padding.Top, At(Bottom, vertical) ?? padding.Bottom);

    static float? At(Func<float, float>? curve, float place) => curve == null ? null : MathF.Floor(curve(place));
}

/// <summary>Gives a layout group more padding on larger windows.</summary>
public sealed class PaddingBasedOnScreenSize_core : Component
{
    (int Width, int Height) cachedScreen = (-1, -1);

    public LayoutGroup layout { get; set; } = null!;

    /// <summary>By the pixels across and up.</summary>
    public PaddingCurves paddings { get; set; } = new();

    protected override void OnUpdate()
    {
        if (cachedScreen == Devices.Graphics.Size)
            return;
        cachedScreen = Devices.Graphics.Size;
        layout.Padding = paddings.Apply(layout.Padding, cachedScreen.Width, cachedScreen.Height);
    }
}

/// <summary>Sizes the children of a group by how many there are.</summary>
public sealed class SetLayoutElementsValuesByChildCount_core : Component
{
    public LineGroup? layoutGroup { get; set; }
    public Func<float, float>? minWidthCurve { get; set; }
    public Func<float, float>? minHeightCurve { get; set; }
    public Func<float, float>? prefferedWidthCurve { get; set; }
    public Func<float, float>? prefferedHeightCurve { get; set; }

    public void Refresh()
    {
        var elements = ChildCount.ElementsIn(layoutGroup);
        foreach (var element in elements)
        {
            element.MinWidth = minWidthCurve?.Invoke(elements.Count) ?? element.MinWidth;
            element.MinHeight = minHeightCurve?.Invoke(elements.Count) ?? element.MinHeight;
            element.PreferredWidth = prefferedWidthCurve?.Invoke(elements.Count) ?? element.PreferredWidth;
            element.PreferredHeight = prefferedHeightCurve?.Invoke(elements.Count) ?? element.PreferredHeight;
        }
    }

    protected override void OnEnabled() => Refresh();
}

/// <summary>Lets the children of a group stand closer the more there are.</summary>
public sealed class SetLayoutGroupSpacingAndPaddingByChildCount_core : Component
{
    public LineGroup? layoutGroup { get; set; }

    /// <summary>Otherwise every child that is seen counts.</summary>
    public bool includeOnlyActiveLayoutElements { get; set; } = true;
    public Func<float, float>? spacingCurve { get; set; }
    public PaddingCurves paddings { get; set; } = new();

    public void Refresh()
    {
        if (!layoutGroup.Exists())
            return;
        var count = includeOnlyActiveLayoutElements ? ChildCount.ElementsIn(layoutGroup).Count
            : layoutGroup.Transform.Children.Count(child => child.Owner.ActiveSelf);
        layoutGroup.Spacing = spacingCurve?.Invoke(count) ?? layoutGroup.Spacing;
        layoutGroup.Padding = paddings.Apply(layoutGroup.Padding, count, count);
    }

    protected override void OnEnabled() => Refresh();
}

static class ChildCount
{
    /// <summary>Those that take part in the layout, also while the group itself is just being switched on.</summary>
    public static List<LayoutElement> ElementsIn(LineGroup? group) => !group.Exists() ? [] : [.. group.Transform.Children
        .Where(child => child.Owner.ActiveSelf).Select(child => child.Owner.Get<LayoutElement>()).OfType<LayoutElement>()
        .Where(element => !element.IgnoreLayout)];
}
