/*
 * Plays, reverses, seeks and stops the moves of the Puppet on the same object, with tracks
 * addressed by number. The overloads that take a name look the move up through Find and hand it to
 * those that take a move, where null plays nothing. The other track methods act on what the track
 * holds at that moment, so a speed or progress set on an empty track is lost.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Plays the movements of a puppet by name, forwards and backwards, on several tracks.</summary>
public class SpineAnimationController_core : Component
{
    protected Puppet skeletonGraphic => field ??= Owner.Get<Puppet>()!;

    public Puppet GetAnimationState() => skeletonGraphic;

    public void PlayAnimation(int track, string animationName, bool loop = false, float speed = 1, float delay = 0) =>
        PlayAnimation(track, Find(animationName), loop, speed, delay);

    public void PlayAnimation(int track, PuppetMove? animation, bool loop = false, float speed = 1, float delay = 0)
    {
        if (animation != null)
            skeletonGraphic.Play(track, animation, loop, delay).Speed = speed;
    }

    public void PlayAnimationReversed(int track, string animationName, float speed = 1, float delay = 0) =>
        PlayAnimationReversed(track, Find(animationName), speed, delay);

    public void PlayAnimationReversed(int track, PuppetMove? animation, float speed = 1, float delay = 0)
    {
        if (animation == null)
            return;
        // The move starts at its end and runs with negated speed: 3 seconds at speed 2 go from 3
        // down to 0.
        var played = skeletonGraphic.Play(track, animation, delay: delay);
        (played.Time, played.Speed) = (animation.Duration, -speed);
    }

    /// <summary>The direction stays.</summary>
    public void SetAnimationTrackSpeed(int track, float speed)
    {
        // Only the sign of the present speed is kept: at -1, a call with 2 gives -2. Zero counts
        // as forwards.
        if (skeletonGraphic.On(track) is { } played)
            played.Speed = played.Speed >= 0 ? speed : -speed;
    }

    public void SetTrackSpeed(int track, float speed)
    {
        if (skeletonGraphic.On(track) is { } played)
            played.Speed = speed;
    }

    /// <summary>Not a number when nothing is played.</summary>
    public float GetAnimationTrackSpeed(int track) => skeletonGraphic.On(track)?.Speed ?? float.NaN;

    /// <summary>
    /// A reversed move is complete at 0. An empty track also yields 0 here, which SetTrackProgress
    /// then ignores.
    /// </summary>
    public void CompleteAnimation(int track) => SetTrackProgress(track, skeletonGraphic.On(track)?.Speed >= 0 ? 1 : 0);

    /// <param name="progress">From 0 to 1.</param>
    public void SetTrackProgress(int track, float progress)
    {
        if (skeletonGraphic.On(track) is { } played)
            played.Time = played.Move.Duration * progress;
    }

    public bool IsAnimationPlaying(int track = 0) => skeletonGraphic.On(track) is { IsOver: false };

    public void AbortAnimation(int track = 0)
    {
        if (!IsAnimationPlaying(track))
            return;
        skeletonGraphic.Clear(track);
        skeletonGraphic.RestPose?.Invoke();
    }

    public void ResetSkeleton()
    {
        skeletonGraphic.RestPose?.Invoke();
        // Subclasses come after the rest pose, so that it doesn't overwrite what they set.
        afterResetProcedures();
    }

    protected virtual void afterResetProcedures() { }

    PuppetMove? Find(string name)
    {
        var move = skeletonGraphic.Find(name);
        if (move == null)
            DebugLogger_core.LogWarning($"Animacja {name} na obiekcie {Owner.Name} nie została znaleziona");
        return move;
    }
}
