using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public static partial class AnimationHelper_core
{
    /// <summary>Shows a thing, or hides it and switches it off.</summary>
    public static void FadeCanvasGroupSLayout(LayoutAnimation? layout, float duration, bool visible, Action? onFinish = null,
        float delay = 0, bool animating = true)
    {
        if (layout.Exists())
            FadeCanvasGroupUsingDoTween(layout.Owner.GetOrAdd<CanvasGroup>(), duration, visible, onFinish, delay, animating)?.Ease(Eases.InOutQuad);
    }

    /// <summary>The same for the thing alone, without what is below it.</summary>
    public static void FadeSLayout(LayoutAnimation? layout, float duration, bool visible, Action? onFinish = null, bool animating = true) =>
        FadeSLayoutWithAlpha(layout, duration, visible, alpha: 1, onFinish, animating);

    /// <param name="alpha">How much of it shows when it is visible.</param>
    public static void FadeSLayoutWithAlpha(LayoutAnimation? layout, float duration, bool visible, float alpha, Action? onFinish = null,
        bool animating = true)
    {
        if (layout.Exists())
            Paint(layout, duration, layout.Colour with { W = visible ? alpha : 0 }, Begin(layout, visible, onFinish), animating: animating);
    }

    public static void FadeSLayout(LayoutAnimation? layout, float duration, bool deactivateOnFinish, float targetAlpha,
        Action? onFinish = null, float delay = 0)
    {
        if (layout.Exists())
            Paint(layout, duration, layout.Colour with { W = targetAlpha }, Begin(layout, !deactivateOnFinish, onFinish), delay);
    }

    public static void ChangeSLayoutColour(LayoutAnimation? layout, float duration, Vector4 targetColour, Action? onFinish = null,
        bool animating = true)
    {
        if (layout.Exists())
            Paint(layout, duration, targetColour, onFinish, animating: animating);
    }

    /// <summary>Another picture that fades in. It is left to itself for a moment before anything else happens.</summary>
    public static void ChangeImageIconWithFade(LayoutAnimation? layout, Image? image, Sprite? newSprite, float duration,
        Action? onFinish = null)
    {
        const float moment = 1;
        if (!layout.Exists() || !image.Exists() || newSprite == null)
            return;
        (image.Sprite, layout.Alpha) = (newSprite, 0);
        Paint(layout, duration / 2, layout.Colour with { W = 1 },
            () => Routines.After(moment, () => onFinish?.Invoke(), linkedTo: layout.Owner));
    }

    /// <returns>None when there is nothing to wait for.</returns>
    public static Tween? FadeCanvasGroupUsingDoTween(CanvasGroup? group, float duration, bool visible, Action? onFinish = null,
        float delay = 0, bool animating = true)
    {
        if (!group.Exists())
            return null;
        // The last choice counts, also while an earlier one still fades.
        Tweens.Kill(group);
        var (alpha, finish) = (visible ? 1 : 0, Begin(group, visible, onFinish));
        if (animating && group.Alpha != alpha)
            return group.FadeTo(alpha, duration).Delay(delay).OnComplete(finish);
        group.Alpha = alpha;
        finish();
        return null;
    }

    /// <summary>The last colour that is asked for counts, also while an earlier one still comes. Whatever else moves goes on.</summary>
    static void Paint(LayoutAnimation layout, float duration, Vector4 colour, Action? onFinish, float delay = 0, bool animating = true)
    {
        var painted = layout.Owner.Get<Graphic>() ?? (Component)layout;
        Tweens.Kill(painted);
        if (animating)
        {
            Tween.To(() => layout.Colour, value => layout.Colour = value, colour, duration, painted)
                .Delay(delay).Ease(Eases.InOutQuad).OnComplete(() => onFinish?.Invoke());
            return;
        }
        layout.Colour = colour;
        onFinish?.Invoke();
    }

    /// <summary>Switches on what is to be seen; the returned action switches off what is not.</summary>
    static Action Begin(Component thing, bool visible, Action? onFinish)
    {
        if (visible)
            thing.Owner.SetActive(true);
        return () =>
        {
            if (!visible)
                thing.Owner.SetActive(false);
            onFinish?.Invoke();
        };
    }
}
