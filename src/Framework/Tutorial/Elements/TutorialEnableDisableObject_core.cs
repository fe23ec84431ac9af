using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows and hides an object. One with a layout animation fades.</summary>
public sealed class TutorialEnableDisableObject_core : ATutorialVisualElement_core
{
    const float FadeDuration = 0.4f;

    public SceneObject objectToDisable { get; set; } = null!;

    public override void Enable(bool animated)
    {
        var layout = StopFading(alpha: animated ? 0 : 1);
        objectToDisable.SetActive(true);
        if (animated && layout != null)
            layout.Animate(FadeDuration, delay: 0, progress => layout.GroupAlpha = progress);
    }

    public override void Disable(bool animated)
    {
        var layout = StopFading(alpha: animated ? null : 0);
        if (animated && layout is { GroupAlpha: > 0 and var alpha })
            layout.Animate(FadeDuration, delay: 0, progress => layout.GroupAlpha = alpha * (1 - progress), Hide);
        else
            Hide();
    }

    void Hide() => objectToDisable.SetActive(false);

    /// <param name="alpha">How much of the object shows from now on; null leaves it as it is.</param>
    LayoutAnimation? StopFading(float? alpha)
    {
        var layout = objectToDisable.Get<LayoutAnimation>();
        layout?.Cancel();
        if (layout != null && alpha != null)
            layout.GroupAlpha = alpha.Value;
        return layout;
    }
}
