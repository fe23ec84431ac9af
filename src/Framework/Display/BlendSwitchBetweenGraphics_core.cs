using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows one of several pictures, and fades from one to the next.</summary>
public sealed class BlendSwitchBetweenGraphics_core : Component
{
    public List<LayoutAnimation> graphics { get; set; } = [];
    public float animationDuration { get; set; } = 0.4f;

    public void SwitchTo(int index, bool animating = true)
    {
        if (index < 0 || index >= graphics.Count)
            return;
        for (var i = 0; i < graphics.Count; i++)
            if (graphics[i].Exists())
                Show(graphics[i], i == index, animating);
    }

    void Show(LayoutAnimation graphic, bool visible, bool animating)
    {
        // The last choice counts, also while an earlier one still fades.
        graphic.Cancel();
        if (visible)
            graphic.Owner.SetActive(true);
        if (animating && graphic.Owner.ActiveInHierarchy)
            graphic.Animate(animationDuration, 0, () => graphic.Alpha = visible ? 1 : 0, () => graphic.Owner.SetActive(visible));
        else
        {
            graphic.Alpha = visible ? 1 : 0;
            graphic.Owner.SetActive(visible);
        }
    }
}
