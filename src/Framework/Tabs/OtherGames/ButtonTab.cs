using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The button of a tab in a header: it grows and glows a little under the pointer, unless it is the chosen one.</summary>
public class ButtonTab : ButtonWithGraphicsContent
{
    internal const float biggerSize = 1.1f;
    const float hoverAlpha = 0.5f, animationTime = 0.2f;

    public LayoutAnimation? tabAnimatedLayout { get; set; }
    public LayoutAnimation? glowAnimatedLayout { get; set; }
    public bool expandOnHover { get; set; } = true;

    public bool IsSelected
    {
        get;
        set
        {
            var wasSelected = field;
            field = value;
            RefreshState(instant: false);
            // It was chosen while the pointer was over it.
            if (wasSelected)
                ShowRest();
        }
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        if (IsUsable)
            ShowHover(biggerSize, hoverAlpha);
    }

    public override void OnPointerExit(PointerEvent pointer) => ShowRest();

    /// <summary>Nobody tells that the pointer has left what is gone.</summary>
    protected override void OnDisabled()
    {
        ShowRest();
        base.OnDisabled();
    }

    /// <summary>Glides the tab to a size, and its glow to an alpha.</summary>
    internal static void Show(LayoutAnimation? tab, float size, LayoutAnimation? glow, float alpha)
    {
        tab?.Cancel();
        tab?.Animate(animationTime, 0, () => tab.Transform.LocalScale = new(size)).Real = true;
        glow?.Cancel();
        glow?.Animate(animationTime, 0, () => glow.Alpha = alpha).Real = true;
    }

    void ShowRest() => ShowHover(1, 0);

    void ShowHover(float size, float alpha)
    {
        if (!IsSelected)
            Show(expandOnHover ? tabAnimatedLayout : null, size, glowAnimatedLayout, alpha);
    }
}
