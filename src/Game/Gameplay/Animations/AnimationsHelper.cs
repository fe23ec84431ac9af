using Movra.Runtime;

namespace Movra.Game;

public static class AnimationsHelper
{
    /// <summary>Lets an element of a layout grow or shrink. It gives up whatever it was growing to.</summary>
    public static void AnimateHeight(LayoutElement element, float startValue, float endValue, float duration, Action? onComplete = null)
    {
        Tweens.Kill(element);
        Tween.Value(startValue, endValue, duration, height => element.Owner.Sized(height: height), element).Ease(Eases.Linear)
            .OnComplete(() => onComplete?.Invoke());
    }
}
