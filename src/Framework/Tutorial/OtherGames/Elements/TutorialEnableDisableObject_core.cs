/*
 * Switches an object on or off for a tutorial, through AnimationHelper_core if it has a
 * LayoutAnimation and directly by SetActive if not.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows and hides an object. One with a layout animation fades.</summary>
public sealed class TutorialEnableDisableObject_core : ATutorialVisualElement_core
{
    const float FadeDuration = 0.4f;

    public SceneObject objectToDisable { get; set; } = null!;

    public override void Enable(bool animated)
    {
        // Lets the fade start from nothing; an object already in view drops to 0 first as well.
        if (animated)
            objectToDisable.Get<LayoutAnimation>()?.GroupAlpha = 0;
        Show(true, animated);
    }

    public override void Disable(bool animated) => Show(false, animated);

    void Show(bool visible, bool animated)
    {
        // Without a layout, animated has no effect.
        if (objectToDisable.Get<LayoutAnimation>() is { } layout)
            AnimationHelper_core.FadeCanvasGroupSLayout(layout, FadeDuration, visible, animating: animated);
        else
            objectToDisable.SetActive(visible);
    }
}
