/*
 * Joins a ButtonTab with the animations that make it larger and let it glow. A click only raises
 * OnTabClicked; the tab doesn't choose itself, but waits for its header to call SetSelected, which
 * also lets the header release the tab chosen before.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>One tab of a header; the chosen one is larger and glows.</summary>
public sealed class HeaderTab : Component
{
    public delegate void HeaderTabEventHandler(HeaderTab tab);

    public event HeaderTabEventHandler? OnTabClicked;

    public ButtonTab? button { get; set; }
    public LayoutAnimation? tabAnimatedLayout { get; set; }
    public LayoutAnimation? glowAnimatedLayout { get; set; }
    public bool expandWhenSelected { get; set; } = true;
    public bool IsSelected { get; private set; }

    public static HeaderTab Build(SceneObject row, Text text)
    {
        const float glowBeyond = 5;
        // Declared before it is built because the plate function captures it; until the assignment
        // it sees null and answers Outline.
        ButtonTab? button = null;
        button = Ui.Button<ButtonTab>(row, text, null, () => button is { IsSelected: true } ? PlateSet.Amber : PlateSet.Outline);
        var tab = button.Owner.Growing();
        var glow = Ui.Plate(tab, "FrameChosen");
        // Keeps the glow out of the row's layout, so that its negative margins can reach 5 beyond
        // the tab.
        glow.Owner.Add<LayoutElement>(it => it.IgnoreLayout = true);
        glow.Rect.Fill(-glowBeyond, -glowBeyond, -glowBeyond, -glowBeyond);
        (glow.CatchesPointer, glow.Alpha) = (false, 0);
        (button.tabAnimatedLayout, button.glowAnimatedLayout) = (tab.Add<LayoutAnimation>(), glow.Owner.Add<LayoutAnimation>());
        return tab.Add<HeaderTab>(it =>
            (it.button, it.tabAnimatedLayout, it.glowAnimatedLayout) = (button, button.tabAnimatedLayout, button.glowAnimatedLayout));
    }

    public void SetSelected(bool selected)
    {
        IsSelected = selected;
        // The button comes first: if it was selected, its setter starts a glide to rest on the
        // same two animations, which Show then cancels in favour of the final size and alpha.
        button?.IsSelected = selected;
        ButtonTab.Show(expandWhenSelected ? tabAnimatedLayout : null, selected ? ButtonTab.biggerSize : 1,
            glowAnimatedLayout, selected ? 1 : 0);
    }

    protected override void OnCreated() => button?.Clicked.Bind(() => OnTabClicked?.Invoke(this));
}
