/*
 * Moves, turns, resizes and fades things over time in two ways. The methods that return a Tween
 * leave the stepping to the tween engine. Those that return an IEnumerator do nothing until a
 * routine steps through them; they tell Animate how to read the starting value and how to show a
 * value in between. Animate does the waiting and timing for them and eases through EvaluateTime.
 */
using System.Collections;
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public static partial class AnimationHelper_core
{
    /// <summary>
    /// For a null rect afterAnimationAction is not called either, so a caller must not count on it
    /// in that case.
    /// </summary>
    public static Tween? MoveAnchoredPosition(RectTransform? rect, Vector2 target, float duration, float delay = 0,
        Action? afterAnimationAction = null, Ease? ease = null) => rect == null ? null
        : Tween.To(() => rect.AnchoredPosition, value => rect.AnchoredPosition = value, target, duration, rect)
            .Delay(delay).Ease(ease ?? Eases.Linear).OnComplete(() => afterAnimationAction?.Invoke());

    /// <summary>Turns a thing about the line towards whoever looks at it.</summary>
    public static Tween? AnimateRotation(RectTransform? rect, float rotation, float duration, float delay = 0, Ease? ease = null,
        Action? afterAnimationAction = null) => rect == null ? null
        : Tween.To(() => rect.LocalRotation, value => rect.LocalRotation = value, Angles.FromEuler(rect.LocalEuler with { Z = rotation }),
            duration, rect).Delay(delay).Ease(ease ?? Eases.InOutQuad).OnComplete(() => afterAnimationAction?.Invoke());

    /// <summary>The same as a routine. It turns the shorter way to what lies between -180 and 180.</summary>
    public static IEnumerator AnimateRotation(RectTransform rect, float rotation, float duration, float delay, EaseType ease,
        Action? afterAnimationAction = null) =>
        Animate(duration, delay, ease, () => MathF.IEEERemainder(rect.LocalEuler.Z, 360),
            (start, share) => rect.LocalEuler = rect.LocalEuler with { Z = float.Lerp(start, rotation, share) }, afterAnimationAction);

    public static IEnumerator ChangeSizeWithCurrentAnchors(RectTransform rect, Vector2 size, float duration, float delay = 0,
        EaseType ease = EaseType.Linear, Action? afterAnimationAction = null) => Animate(duration, delay, ease, () => rect.Size,
            (start, share) => rect.SetSize(Vector2.Lerp(start, size, share)), afterAnimationAction);

    public static IEnumerator ChangeSizeWithCurrentAnchors(RectTransform rect, Axis axis, float size, float duration, float delay = 0,
        Action? afterAnimationAction = null) =>
        Animate(duration, delay, EaseType.Linear, () => axis == Axis.Horizontal ? rect.Width : rect.Height,
            (start, share) => rect.SetSize(axis, float.Lerp(start, size, share)), afterAnimationAction);

    /// <param name="offset">That of the lower left corner, then that of the upper right one.</param>
    public static IEnumerator ChangeStretchOffset(RectTransform rect, Vector4 offset, float duration, float delay = 0,
        Action? afterAnimationAction = null) =>
        Animate(duration, delay, EaseType.Linear, () => new Vector4(rect.OffsetMin, rect.OffsetMax.X, rect.OffsetMax.Y), (start, share) =>
        {
            // The four offsets blend as one vector, so both corners move in step. From zero
            // offsets to (10, 20, -10, -20), a share of 0.5 gives (5, 10) for the lower left
            // corner and (-5, -10) for the upper right one.
            var now = Vector4.Lerp(start, offset, share);
            (rect.OffsetMin, rect.OffsetMax) = (new(now.X, now.Y), new(now.Z, now.W));
        }, afterAnimationAction);

    /// <summary>Of a picture that stands on the board.</summary>
    public static IEnumerator ChangeAlpha(Graphic sprite, float alpha, float duration, float delay = 0,
        Action? afterAnimationAction = null) =>
        Animate(duration, delay, EaseType.Linear, () => sprite.Alpha,
            (start, share) => ImageProcessing.ChangeSpriteRendererAlpha(sprite, float.Lerp(start, alpha, share)), afterAnimationAction);

    /// <summary>Counts through the whole numbers.</summary>
    public static IEnumerator ChangeImageNumberValue(int startValue, int endValue, ImageNumber_Core number, float duration,
        EaseType ease = EaseType.Linear) => Animate(duration, 0, ease, () => startValue,
            (start, share) => number.SetNumber((int)MathF.Round(float.Lerp(start, endValue, share))), null);

    /// <summary>The last step shows the end; what comes after it follows a frame later.</summary>
    /// <param name="begin">Tells where it starts, when the delay is over.</param>
    static IEnumerator Animate<T>(float duration, float delay, EaseType ease, Func<T> begin, Action<T, float> show, Action? onFinish)
    {
        // A delay of zero or less adds no wait, so the first step can be shown as soon as the
        // routine is first advanced.
        if (delay > 0)
            yield return Wait.Seconds(delay);
        // Read only now, so that a change made during the delay counts as the starting point.
        var start = begin();
        // A duration of zero or less skips the loop and the division in it: show is not called and
        // only onFinish runs.
        for (var time = 0f; time < duration;)
        {
            // The cap keeps the share in the range that EvaluateTime takes without a warning and
            // makes the last one exactly 1. With a duration of 0.5 and frames of 0.2, time goes
            // 0.2, 0.4, 0.5 and the share 0.4, 0.8, 1.
            time = MathF.Min(time + Time.Delta, duration);
            show(start, EvaluateTime(time / duration, ease));
            yield return Wait.EndOfFrame;
        }
        onFinish?.Invoke();
    }
}
