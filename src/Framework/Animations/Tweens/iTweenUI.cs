/*
 * Moves alpha, colour, volume, scale, angles, size and place towards a target in two ways. The
 * extension methods start a tween at once and return it, while the routines do nothing until they
 * are run and then pass through Change. That method fetches the animator of the property, ends the
 * older tween, starts a new one and waits its time out. Tweens are registered under a component,
 * and for alpha, colour and volume both ways use the same one, so either can end the other.
 */
using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Changes one property of an object over time: fades that begin at once, and routines that end when it is done.</summary>
/// <remarks>The last one that is asked for counts: it ends an older one of the same property, and goes on from where that was.</remarks>
public static class iTweenUI
{
    /// <summary>
    /// Compared with a squared distance, so it stands for a difference of 0.00001: going from 0.5
    /// to 0.500001 gives about 1e-12 and counts as being there already.
    /// </summary>
    const float SameValue = 1e-10f;

    public static Tween FadeTo(this CanvasGroup group, float alpha, float duration)
    {
        // The group is also the last argument of the new tween, and this key is how the next fade
        // finds and ends it. iTweenUICanvasGroupAlphaAnimator gives the same key, so a running
        // routine's tween is ended too.
        Tweens.Kill(group);
        return Tween.To(() => group.Alpha, value => group.Alpha = value, alpha, duration, group);
    }

    /// <summary>For windows, which come and go also while the game's clock stands still.</summary>
    public static Tween FadeWindowTo(this CanvasGroup group, float alpha, float duration)
    {
        var fade = group.FadeTo(alpha, duration).Ease(Eases.Linear);
        fade.Real = true;
        return fade;
    }

    /// <summary>A picture or a text alone, without what is below it.</summary>
    public static Tween FadeTo(this Graphic graphic, float alpha, float duration)
    {
        Tweens.Kill(graphic);
        return Tween.To(() => graphic.Alpha, value => graphic.Alpha = value, alpha, duration, graphic);
    }

    /// <summary>Becomes louder or softer, on the clock on which it sounds: the real one.</summary>
    public static Tween FadeTo(this SoundSource source, float volume, float duration)
    {
        Tweens.Kill(source);
        var fade = Tween.To(() => source.Volume, value => source.Volume = value, volume, duration, source).Ease(Eases.Linear);
        fade.Real = true;
        return fade;
    }

    /// <summary>
    /// Only X carries the alpha. The zeros match those that the animator's getter returns, so the
    /// other components add nothing to the distance that Change measures.
    /// </summary>
    public static IEnumerator FadeCanvasGroupToAlpha(CanvasGroup? group, float alpha, float duration, Ease? ease = null, float delay = 0,
        Action? onFinished = null) =>
        Change<iTweenUICanvasGroupAlphaAnimator>(group, _ => new(alpha, 0, 0, 0), duration, ease ?? Eases.Linear, delay, onFinished);

    public static IEnumerator FadeInCanvasGroup(CanvasGroup? group, float duration, Ease? ease = null) =>
        FadeCanvasGroupToAlpha(group, 1, duration, ease);

    public static IEnumerator FadeOutCanvasGroup(CanvasGroup? group, float duration, Ease? ease = null) =>
        FadeCanvasGroupToAlpha(group, 0, duration, ease);

    public static IEnumerator ChangeImageColorToColor(Image? image, Vector4 colour, float duration, Ease? ease = null, float delay = 0,
        Action? onFinished = null) =>
        Change<iTweenUIColorAnimator>(image, _ => colour, duration, ease ?? Eases.Linear, delay, onFinished);

    public static IEnumerator ChangeTextColorToColor(Label? text, Vector4 colour, float duration, Ease? ease = null) =>
        Change<iTweenUIColorAnimator>(text, _ => colour, duration, ease ?? Eases.Linear);

    /// <summary>
    /// Replaces W alone and keeps the red, green and blue found when the routine begins, so a
    /// colour change that was ended halfway leaves its halfway colour.
    /// </summary>
    public static IEnumerator FadeImageToAlpha(Image? image, float alpha, float duration, Ease? ease = null, float delay = 0) =>
        Change<iTweenUIColorAnimator>(image, colour => colour with { W = alpha }, duration, ease ?? Eases.Linear, delay);

    public static IEnumerator FadeTextToAlpha(Label? text, float alpha, float duration, Ease? ease = null) =>
        Change<iTweenUIColorAnimator>(text, colour => colour with { W = alpha }, duration, ease ?? Eases.Linear);

    public static IEnumerator FadeInImage(Image? image, float duration, Ease? ease = null) => FadeImageToAlpha(image, 1, duration, ease);
    public static IEnumerator FadeOutImage(Image? image, float duration, Ease? ease = null) => FadeImageToAlpha(image, 0, duration, ease);

    /// <summary>A picture or a text that stands on the board.</summary>
    public static IEnumerator ChangeSpriteColorToColor(Graphic? sprite, Vector4 colour, float duration, float delay = 0,
        Action? onFinished = null) =>
        Change<iTweenUIColorAnimator>(sprite, _ => colour, duration, Eases.Default, delay, onFinished);

    public static IEnumerator ChangeSpriteAlpha(Graphic? sprite, float alpha, float duration, float delay = 0, Action? onFinished = null) =>
        Change<iTweenUIColorAnimator>(sprite, colour => colour with { W = alpha }, duration, Eases.Default, delay, onFinished);

    public static IEnumerator ChangeTextMeshColorToColor(Label? text, Vector4 colour, float duration, float delay = 0) =>
        ChangeSpriteColorToColor(text, colour, duration, delay);

    /// <summary>Everything that is seen below an object.</summary>
    public static IEnumerator ChangeSpriteGroupColorToColor(SceneObject? parent, Vector4 colour, float duration, Ease? ease = null,
        float delay = 0) => ChangeGroup(parent, _ => colour, duration, ease, delay);

    public static IEnumerator ChangeSpriteGroupAlpha(SceneObject? parent, float alpha, float duration, Ease? ease = null,
        float delay = 0) => ChangeGroup(parent, colour => colour with { W = alpha }, duration, ease, delay);

    /// <summary>
    /// Differs from ScaleTo only in its default ease, which is linear here and InOutCubic there.
    /// </summary>
    public static IEnumerator ChangeImageScale(Image? image, Vector3 scale, float duration, Ease? ease = null, float delay = 0) =>
        ScaleTo(image, scale, duration, ease ?? Eases.Linear, delay);

    public static IEnumerator ScaleTo(Component? thing, Vector3 scale, float duration, Ease? ease = null, float delay = 0,
        Action? onFinished = null) =>
        Change<iTweenUIScaleAnimator>(thing, _ => new(scale, 0), duration, ease ?? Eases.InOutCubic, delay, onFinished);

    /// <summary>Turns the shorter way about each axis.</summary>
    /// <param name="angles">Degrees, as seen from the parent.</param>
    public static IEnumerator RotateTransform(Component? thing, Vector3 angles, float duration, Ease? ease = null, float delay = 0,
        Action? onFinished = null)
    {
        return Change<iTweenUIRotationAnimator>(thing, now => new(Near(now.X, angles.X), Near(now.Y, angles.Y), Near(now.Z, angles.Z), 0),
            duration, ease ?? Eases.InOutCubic, delay, onFinished);

        // The remainder lies between -180 and 180, which gives the shorter turn. From 350 to 10
        // the difference is -340, the remainder 20 and the target 370; from 10 to 350 it is -20
        // and the target -10. Targets may therefore lie outside 0 to 360.
        static float Near(float now, float angle) => now + MathF.IEEERemainder(angle - now, 360);
    }

    /// <summary>
    /// Unlike the other routines, this one waits 0.2 seconds first unless the caller gives another
    /// delay.
    /// </summary>
    public static IEnumerator ChangeRectTransformSize(Component? thing, Vector2 size, float duration, Ease? ease = null, float delay = 0.2f,
        Action? onFinished = null) =>
        Change<ITweenUISizeAnimator>(thing, _ => new(size, 0, 0), duration, ease ?? Eases.InOutCubic, delay, onFinished);

    public static IEnumerator MoveRectTransformToLocalPosition(Component? thing, Vector3 position, float duration, Ease? ease = null,
        float delay = 0, Action? onFinished = null) =>
        Change<iTweenUIPositionAnimator>(thing, _ => new(position, 0), duration, ease ?? Eases.InOutCubic, delay, onFinished);

    /// <summary>
    /// The world position is turned into the parent's space once, when the routine begins, so a
    /// parent that moves later isn't followed. Without a parent the position is used as it is.
    /// Change asks for the target only after its check that the thing exists.
    /// </summary>
    public static IEnumerator MoveRectTransformToWorldPosition(Component? thing, Vector3 position, float duration, Ease? ease = null,
        float delay = 0, Action? onFinished = null) => Change<iTweenUIPositionAnimator>(thing,
            _ => new(thing!.Transform.Parent?.ToLocal(position) ?? position, 0), duration, ease ?? Eases.InOutCubic, delay, onFinished);

    /// <summary>It is done only when the thing has rested for as long as it was on its way: what slides in is to be seen.</summary>
    public static IEnumerator MoveRectTransformToAnchoredPosition(Component? thing, Vector2 position, float duration, Ease? ease = null,
        float delay = 0, Action? onFinished = null)
    {
        if (!thing.Exists())
            yield break;
        // onFinished isn't handed to Change, because it has to come after the rest that follows.
        // With a delay of 0.1 and a duration of 0.3 the move takes 0.4 seconds and the rest
        // another 0.4. A thing that is already in place skips the first wait but not the second.
        yield return Change<iTweenUIAnchoredPositionAnimator>(thing, _ => new(position, 0, 0), duration, ease ?? Eases.InOutCubic, delay);
        yield return Wait.Seconds(delay + duration);
        onFinished?.Invoke();
    }

    public static IEnumerator ChangeLayoutElementPreferredSizeToSize(LayoutElement? element, Vector2 size, float duration,
        Ease? ease = null) => Change<iTweenUILayoutElementPrefferedSizeAnimator>(element, _ => new(size, 0, 0), duration, ease ?? Eases.InOutCubic);

    public static IEnumerator ChangeLayoutElementMinSizeToSize(LayoutElement? element, Vector2 size, float duration) =>
        Change<iTweenUILayoutElementMinSizeAnimator>(element, _ => new(size, 0, 0), duration, Eases.Default);

    /// <summary>Begins at a volume of its own, whatever is heard now.</summary>
    public static IEnumerator FadeSoundVolume(SoundSource? source, float from, float to, float duration, float delay = 0, Ease? ease = null)
    {
        // Set before Change runs, because Change reads the present volume as its start. If both
        // volumes are the same, no tween is made and the routine ends without waiting.
        source?.Volume = from;
        yield return Change<iTweenUISoundVolumeAnimator>(source, _ => new(to, 0, 0, 0), duration, ease ?? Eases.Linear, delay);
    }

    /// <summary>
    /// Shifts the local position by the difference between the anchored positions and keeps Z. With
    /// a local X of 10 and an anchored X of 50, a wanted 80 gives 10 + 30 = 40.
    /// </summary>
    public static Vector3 GetTransformLocalPositionFromAnchoredPosition(RectTransform? rect, Vector2 position) =>
        rect == null ? Vector3.Zero : rect.LocalPosition + new Vector3(position - rect.AnchoredPosition, 0);

    static IEnumerator ChangeGroup(SceneObject? parent, Func<Vector4, Vector4> target, float duration, Ease? ease, float delay)
    {
        if (!parent.Exists())
            yield break;
        // All routines are started before the first is waited for, so they run side by side and
        // the group takes as long as one change. The target is worked out for each graphic from
        // its own colour, which lets an alpha change keep their different colours.
        var changes = parent.GetAllInChildren<Graphic>()
            .ConvertAll(graphic => Routines.Run(Change<iTweenUIColorAnimator>(graphic, target, duration, ease ?? Eases.Linear, delay)));
        foreach (var change in changes)
            yield return change;
    }

    /// <param name="target">Where the property goes, told what it is now.</param>
    static IEnumerator Change<T>(Component? thing, Func<Vector4, Vector4> target, float duration, Ease ease, float delay = 0,
        Action? onFinished = null) where T : iTweenUIAnimator, new()
    {
        // Something null or gone ends the routine here, without calling onFinished.
        if (!thing.Exists())
            yield break;
        var animator = thing.Owner.GetOrAdd<T>();
        var changed = animator.Changed;
        // Done before the comparison, so that a request for the value that is there now still
        // stops an older tween from carrying the property away.
        Tweens.Kill(changed);
        var to = target(animator.Value);
        // When nothing has to change, the delay and the waits are skipped and onFinished is called
        // at once.
        if (Vector4.DistanceSquared(animator.Value, to) >= SameValue)
        {
            Tween.To(() => animator.Value, value => animator.Value = value, to, duration, changed).Delay(delay).Ease(ease);
            // Waits by time and not for the tween itself. A routine whose tween was ended by a
            // newer one still waits to its end and then calls onFinished.
            yield return Wait.Seconds(delay + duration);
            yield return Wait.EndOfFrame;
        }
        onFinished?.Invoke();
    }
}
