using System.Collections;
using Movra.Runtime;

namespace Movra.Game;

public static class AnimationsHelper
{
    /// <summary>Lets an element of a layout grow or shrink.</summary>
    public static void AnimateHeight(LayoutElement element, float startValue, float endValue, float duration, Action? onComplete = null) =>
        Routines.Run(ChangeHeightOfLayoutElement(element, startValue, endValue, duration, onComplete));

    static IEnumerator ChangeHeightOfLayoutElement(
        LayoutElement element, float startValue, float endValue, float duration, Action? onComplete)
    {
        for (var elapsed = 0f; elapsed < duration; elapsed += Time.Delta)
        {
            element.PreferredHeight = startValue + (endValue - startValue) * elapsed / duration;
            yield return null;
        }
        element.PreferredHeight = endValue;
        onComplete?.Invoke();
    }
}
