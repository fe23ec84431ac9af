/*
 * Offers ready-made animations for windows, built in three ways. Fades go through LayoutAnimation
 * and moves through a Tween, which both keep their own time. Rotation, size and numbers share the
 * private Animate routine, which waits, passes the eased share from 0 to 1 to a callback each
 * frame and then calls the final action. The methods that return an IEnumerator only describe the
 * work: nothing moves until the caller runs it.
 */
using System.Collections;
using System.Numerics;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Fades, moves and counts that many windows need.</summary>
public static class AnimationHelper_core
{
    public enum EaseType { Linear = 0, EaseIn = 1, EaseOut = 2, EaseInOut = 3 }

    /// <summary>
    /// Halfway, at 0.5, EaseIn gives 0.25, EaseOut 0.75, and Linear and EaseInOut 0.5. Values
    /// outside 0 to 1 are logged and clamped, so 1.2 counts as 1.
    /// </summary>
    public static float EvaluateTime(float time, EaseType evaluationType = EaseType.Linear)
    {
        if (time is < 0 or > 1)
        {
            DevConsole.LogWarning($"EvaluateTime przyjmuje time tylko w zakresie [0,1]! Otrzymana wartość to: {time}");
            time = Math.Clamp(time, 0, 1);
        }
        return evaluationType switch
        {
            EaseType.EaseIn => time * time,
            EaseType.EaseOut => time * (2 - time),
            EaseType.EaseInOut => time * time * (3 - 2 * time),
            _ => time,
        };
    }

    /// <summary>Shows a thing, or hides it and switches it off.</summary>
    public static void FadeCanvasGroupSLayout(LayoutAnimation? layout, float duration, bool visible, Action? onFinish = null,
        float delay = 0, bool animating = true)
    {
        if (!layout.Exists())
            return;
        var alpha = visible ? 1 : 0;
        // A thing that is switched off has to be switched on before the fade, or nobody would see
        // it appear. Hiding switches it off only in Finish, after the fade.
        if (visible)
            layout.Owner.SetActive(true);
        // With the alpha already at its goal there is nothing to fade, so Finish runs at once and
        // the delay isn't waited for.
        if (animating && layout.GroupAlpha != alpha)
        {
            layout.Animate(duration, delay, () => layout.GroupAlpha = alpha, Finish);
            return;
        }
        layout.GroupAlpha = alpha;
        Finish();

        void Finish()
        {
            if (!visible)
                layout.Owner.SetActive(false);
            onFinish?.Invoke();
        }
    }

    /// <summary>
    /// Without a rect the answer is null and afterAnimationAction isn't called, so nothing vital
    /// may depend on it.
    /// </summary>
    public static Tween? MoveAnchoredPosition(RectTransform? rect, Vector2 target, float duration, float delay = 0,
        Action? afterAnimationAction = null, Ease? ease = null) => rect == null ? null
        : Tween.To(() => rect.AnchoredPosition, value => rect.AnchoredPosition = value, target, duration, rect)
            .Delay(delay).Ease(ease ?? Eases.Linear).OnComplete(() => afterAnimationAction?.Invoke());

    /// <summary>Turns the shorter way.</summary>
    public static IEnumerator AnimateRotation(RectTransform rect, float rotation, float duration, float delay = 0,
        EaseType ease = EaseType.Linear, Action? afterAnimationAction = null)
    {
        const float full = 360, half = 180;
        var euler = rect.LocalEuler;
        // Angles above 180 are written as negative ones: from 270 the turn starts at -90, and
        // reaching 0 takes 90 degrees instead of 270. The angle is read when the method is called,
        // before any delay.
        var start = euler.Z % full > half ? euler.Z % full - full : euler.Z % full;
        return Animate(duration, delay, ease, share => rect.LocalEuler = euler with { Z = float.Lerp(start, rotation, share) },
            afterAnimationAction);
    }

    public static IEnumerator ChangeSizeWithCurrentAnchors(RectTransform rect, Vector2 size, float duration, float delay = 0,
        EaseType ease = EaseType.Linear, Action? afterAnimationAction = null)
    {
        // Filled at the first step, so the change starts from the size the rect has after the
        // delay and not from the one at the call.
        Vector2? start = null;
        return Animate(duration, delay, ease, share => rect.SetSize(Vector2.Lerp(start ??= rect.Size, size, share)), afterAnimationAction);
    }

    /// <summary>Counts through the whole numbers.</summary>
    public static IEnumerator ChangeImageNumberValue(int startValue, int endValue, ImageNumber_Core number, float duration,
        EaseType ease = EaseType.Linear) =>
        Animate(duration, 0, ease, share => number.SetNumber((int)MathF.Round(float.Lerp(startValue, endValue, share))), null);

    /// <param name="delay">Seconds; -1 waits for the end of the frame.</param>
    public static IEnumerator InvokeDelayed(float delay, Action? action)
    {
        yield return delay == -1 ? Wait.EndOfFrame : Wait.Seconds(delay);
        action?.Invoke();
    }

    public static Routine WaitOneFrameAndExecute(Action? action)
    {
        return Routines.Run(Steps());

        IEnumerator Steps()
        {
            yield return null;
            action?.Invoke();
        }
    }

    /// <summary>The last step shows the end; what comes after it follows a frame later.</summary>
    static IEnumerator Animate(float duration, float delay, EaseType ease, Action<float> show, Action? onFinish)
    {
        if (delay > 0)
            yield return Wait.Seconds(delay);
        for (var time = 0f; time < duration;)
        {
            // The time is cut off at the duration, so the last share is exactly 1: with a duration
            // of 0.5, a step from 0.49 by 0.02 ends at 0.5.
            time = MathF.Min(time + Time.Delta, duration);
            show(EvaluateTime(time / duration, ease));
            yield return Wait.EndOfFrame;
        }
        onFinish?.Invoke();
    }
}
