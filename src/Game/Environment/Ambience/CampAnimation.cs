using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A movement of the camp by itself. One that happens now and then ends after its duration; a looped one never does.</summary>
abstract class CampAnimation : OnBoardAnimation_core
{
    float _elapsed;

    protected abstract float Duration { get; }

    public override void Setup() => SwitchMainAnimationToState(AnimationState.Off);

    public override void SwitchMainAnimationToState(AnimationState state)
    {
        if (state == AnimationState.On && mainAnimationState != AnimationState.Paused)
            _elapsed = 0;
        mainAnimationState = state;
        Enabled = state == AnimationState.On;
        if (state == AnimationState.Off)
            Rest();
    }

    public override void PlayMainAnimationFromRandomMoment()
    {
        SwitchMainAnimationToState(AnimationState.On);
        _elapsed = random.NextSingle() * Duration;
    }

    protected override void OnUpdate()
    {
        _elapsed += Time.Delta;
        Move(_elapsed);
        if (animationType != AnimationType.Effect || _elapsed < Duration)
            return;
        SwitchMainAnimationToState(AnimationState.Off);
        RaiseMainAnimationCompleted();
    }

    protected virtual void Move(float seconds) { }

    /// <summary>Leaves the thing as it stands when nothing moves.</summary>
    protected abstract void Rest();
}
