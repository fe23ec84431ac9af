using System.Collections;
using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

/// <summary>Makes the elements of sequences. Without the thing to animate there is no element, and a sequence goes on without it.</summary>
public static class ASECreator_core
{
    const AnimationScaleType Default = AnimationScaleType.DefaultScale;

    public static IAnimationSequenceElement_core? Create(
        Tween? tween, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        tween == null ? null : new DOTweenASE_core(tween, onOverlapAllowedDelay, animationScaleType);

    public static IAnimationSequenceElement_core? Create(
        DOTweenASEDelegate? maker, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        maker == null ? null : new DOTweenASE_core(maker, onOverlapAllowedDelay, animationScaleType);

    public static IAnimationSequenceElement_core? Create(
        EnumeratorDelegate? maker, float onOverlapAllowedDelay = 0, AnimationScaleType animationScaleType = Default) =>
        maker == null ? null : new MecASE_core(maker, onOverlapAllowedDelay, animationScaleType);

    public static IAnimationSequenceElement_core CreateWaitWhileASE(Func<bool> condition)
    {
        return new MecASE_core(WaitWhile, 0, Default);

        IEnumerator WaitWhile()
        {
            while (condition())
                yield return null;
        }
    }
}
