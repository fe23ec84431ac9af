using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

/// <summary>Plays a movement of a puppet on one of its tracks.</summary>
public sealed class SpineASE_core(
    Puppet animationState, int trackId, string animationName, float onOverlapAllowedDelay = 0,
    AnimationScaleType scale = AnimationScaleType.DefaultScale) : AnimationElement(onOverlapAllowedDelay, scale)
{
    Routine? startDelay;

    /// <summary>Whether the puppet stands still once the element is killed.</summary>
    public bool SetEmptyAnimationOnKill { get; set; } = true;

    public override bool IsAnimating => animationState.On(trackId) is { IsOver: false } track && track.Move.Name == animationName;

    /// <param name="delay">In plain seconds, whatever the speed of animations.</param>
    public override void Play(float delay)
    {
        animationState.Completed -= OnCompleted;
        animationState.Completed += OnCompleted;
        if (delay > 0)
            startDelay = Routines.After(delay, Begin, linkedTo: animationState.Owner);
        else
            Begin();
        overlapDelay?.Start(RaiseOverlapAllowed);
    }

    public override void Kill()
    {
        startDelay?.Stop();
        animationState.Completed -= OnCompleted;
        overlapDelay?.Kill();
        if (SetEmptyAnimationOnKill)
            animationState.Clear(trackId);
    }

    void Begin()
    {
        animationState.Speed = AnimationScaleType.Speed();
        if (animationState.Find(animationName) is { } move)
            animationState.Play(trackId, move);
        RaiseStart();
    }

    /// <summary>Whatever comes to its end: the puppet moves as one.</summary>
    void OnCompleted(PuppetTrack track)
    {
        animationState.Completed -= OnCompleted;
        RaiseFinished();
    }
}
