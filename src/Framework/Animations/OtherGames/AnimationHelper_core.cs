using System.Collections;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Fades, moves and counts that many windows need. What is missing is left alone.</summary>
public static partial class AnimationHelper_core
{
    public enum EaseType { Linear = 0, EaseIn = 1, EaseOut = 2, EaseInOut = 3 }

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

    /// <summary>Switches particles off when the last one that can be seen now has burnt out.</summary>
    public static IEnumerator DisableParticlesAfterAnimation(ParticleSource? particles)
    {
        if (!particles.Exists())
            yield break;
        yield return Wait.Seconds(particles.Lifetime);
        particles.Owner.SetActive(false);
    }
}
