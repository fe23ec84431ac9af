using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

/// <summary>Makes a sequence of tweens when it is played, from what holds then.</summary>
public delegate TweenSequence? DOTweenSequenceDelegate();

/// <summary>Plays several tweens on one time line.</summary>
public sealed class DOTweenSequenceASE_core : DOTweenASE_core
{
    public DOTweenSequenceASE_core(TweenSequence sequence, float onOverlapAllowedDelay = 0,
        AnimationScaleType scale = AnimationScaleType.DefaultScale) : base(sequence, onOverlapAllowedDelay, scale)
    {
    }

    public DOTweenSequenceASE_core(DOTweenSequenceDelegate maker, float onOverlapAllowedDelay = 0,
        AnimationScaleType scale = AnimationScaleType.DefaultScale) : base(() => maker(), onOverlapAllowedDelay, scale)
    {
    }

    /// <summary>Whoever waits for it goes on at once, and the tweens go on to their end.</summary>
    public override void Finish()
    {
        if (IsOverlapAllowedEventDefined)
            RaiseOverlapAllowed();
        RaiseFinished();
    }

    protected override string MissingMessage => "Sekwencja DOTween ktora probujesz odpalic jest nullem";
}
