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
            AnimationHelper_core.FadeSLayout(graphics[i], animationDuration, visible: i == index, animating: animating);
    }
}
