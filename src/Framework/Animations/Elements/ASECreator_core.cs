/*
 * Turns tweens, routines, layouts and puppets into elements that a sequence can play, with one
 * overload of Create for each kind of source. A missing source gives null instead of an element
 * that could only log an error, so callers must be ready for null. Overloads that take a delegate
 * check only the delegate; what it makes is first seen when the element is played.
 */
using Movra.Extensions;
using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

/// <summary>Makes the elements of sequences. Without the thing to animate there is no element, and a sequence goes on without it.</summary>
public static class ASECreator_core
{
    const AnimationScaleType Default = AnimationScaleType.DefaultScale;

    public static IAnimationSequenceElement_core? Create(
        Tween? tween, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        tween == null ? null : new DOTweenASE_core(tween, onOverlapAllowedDelay, animationScaleType);

    /// <summary>
    /// The maker is called anew at each Play, so the tween can start from the state of that moment.
    /// If it returns null then, the element logs an error and raises no events.
    /// </summary>
    public static IAnimationSequenceElement_core? Create(
        DOTweenASEDelegate? maker, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        maker == null ? null : new DOTweenASE_core(maker, onOverlapAllowedDelay, animationScaleType);

    public static IAnimationSequenceElement_core? Create(
        EnumeratorDelegate? maker, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        maker == null ? null : new MecASE_core(maker, onOverlapAllowedDelay, animationScaleType);

    /// <summary>
    /// The compiler picks the overload by the declared type. A sequence held in a variable of type
    /// Tween gets the plain tween element, whose Finish kills the tween, while the element made
    /// here lets it run on.
    /// </summary>
    public static IAnimationSequenceElement_core? Create(
        TweenSequence? sequence, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        sequence == null ? null : new DOTweenSequenceASE_core(sequence, onOverlapAllowedDelay, animationScaleType);

    public static IAnimationSequenceElement_core? Create(
        DOTweenSequenceDelegate? maker, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        maker == null ? null : new DOTweenSequenceASE_core(maker, onOverlapAllowedDelay, animationScaleType);

    public static IAnimationSequenceElement_core? Create(LayoutAnimation? layout, Action? animation, float duration,
        float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) => layout == null || animation == null ? null
        : new SLayoutASE_core(layout, animation, duration, onOverlapAllowedDelay, animationScaleType);

    /// <summary>
    /// Here the action is called with the progress, whereas the overload with a plain Action
    /// expects it to set the final state.
    /// </summary>
    public static IAnimationSequenceElement_core? Create(LayoutAnimation? layout, Action<float>? animation, float duration,
        float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) => layout == null || animation == null ? null
        : new CustomSLayoutASE_core(layout, animation, duration, onOverlapAllowedDelay, animationScaleType);

    public static IAnimationSequenceElement_core? Create(
        Puppet? puppet, string animationName, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        Create(puppet, 0, animationName, onOverlapAllowedDelay, animationScaleType);

    public static IAnimationSequenceElement_core? Create(Puppet? puppet, int track, string animationName,
        float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        puppet == null ? null : new SpineASE_core(puppet, track, animationName, onOverlapAllowedDelay, animationScaleType);

    /// <summary>
    /// The routine is made inside the lambda, so each Play waits with a fresh one.
    /// </summary>
    public static IAnimationSequenceElement_core CreateWaitWhileASE(Func<bool> condition) =>
        new MecASE_core(() => MovraMECExtensions_core.WaitWhile(condition), 0, Default);
}
