using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

/// <summary>Makes a sequence of tweens when it is played, from what holds then.</summary>
public delegate TweenSequence? DOTweenSequenceDelegate();

/// <summary>Plays several tweens on one time line.</summary>
public sealed class DOTweenSequenceASE_core : DOTweenASE_core
{
    public DOTweenSequenceASE_core(TweenSequence sequence, float onOverlapAllowedDelay, AnimationScaleType scale)
        : base(sequence, onOverlapAllowedDelay, scale)
    {
    }

    public DOTweenSequenceASE_core(DOTweenSequenceDelegate maker, float onOverlapAllowedDelay, AnimationScaleType scale)
        : base(() => maker(), onOverlapAllowedDelay, scale)
    {
    }

    protected override string MissingMessage => "Sekwencja DOTween ktora probujesz odpalic jest nullem";
}
