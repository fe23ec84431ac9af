namespace Movra.Runtime;

/// <summary>What a routine can wait for. It may also yield null (the next frame), another routine, a tween, a scene operation or a task.</summary>
public abstract class Wait
{
    /// <summary>After drawing, when everything is laid out.</summary>
    public static readonly object EndOfFrame = new();

    /// <summary>Makes waits for the end of the frame wait for the next frame, for tests that never draw.</summary>
    public static bool EndOfFrameIsNextFrame { get; set; }

    public static Wait Seconds(float seconds) => new ForSeconds(seconds, () => Time.Now);
    public static Wait RealSeconds(float seconds) => new ForSeconds(seconds, () => Time.RealNow);
    public static Wait Until(Func<bool> condition) => new ForCondition(condition);
    public static Wait While(Func<bool> condition) => new ForCondition(() => !condition());

    internal abstract bool IsOver { get; }

    /// <summary>Whether the routine goes on at once when the wait is over from the start.</summary>
    internal virtual bool MayBeSkipped => false;

    sealed class ForSeconds(float seconds, Func<double> clock) : Wait
    {
        readonly double _end = clock() + seconds;
        internal override bool IsOver => clock() >= _end - 1e-6;
    }

    sealed class ForCondition(Func<bool> condition) : Wait
    {
        internal override bool IsOver => condition();
        internal override bool MayBeSkipped => true;
    }
}
