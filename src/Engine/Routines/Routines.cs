using System.Collections;

namespace Movra.Runtime;

/// <summary>Runs all routines. The first step of a routine runs inside the call that starts it.</summary>
public static class Routines
{
    static readonly List<Routine> Running = [];

    /// <summary>Starts a routine that ends when its host's object is deactivated or destroyed.</summary>
    public static Routine Run(IEnumerator steps, Component host) =>
        Start(new Routine(steps, RoutineSegment.Update) { Host = host, LinkedTo = host.Owner });

    /// <summary>Starts a routine that runs until its end or until it is stopped.</summary>
    /// <param name="linkedTo">Ends the routine when this object is destroyed or inactive.</param>
    public static Routine Run(IEnumerator steps, RoutineSegment segment = RoutineSegment.Update, SceneObject? linkedTo = null) =>
        Start(new Routine(steps, segment) { LinkedTo = linkedTo });

    /// <summary>Calls something after a time; stop the routine to call it off.</summary>
    public static Routine After(float seconds, Action action, RoutineSegment segment = RoutineSegment.Update, SceneObject? linkedTo = null)
    {
        return Run(Steps(), segment, linkedTo);

        IEnumerator Steps()
        {
            yield return Wait.Seconds(seconds);
            action();
        }
    }

    internal static void StopOf(Component host)
    {
        foreach (var routine in Running)
            if (routine.Host == host)
                routine.Stop();
    }

    internal static void StopOf(SceneObject owner)
    {
        foreach (var routine in Running)
            if (routine.Host?.Owner == owner)
                routine.Stop();
    }

    internal static void Step(RoutineSegment segment) =>
        Step(segment, static (routine, segment) => routine.Segment == segment && !routine.WaitsForFrameEnd);

    internal static void EndFrame() => Step(RoutineSegment.Update, static (routine, _) => routine.WaitsForFrameEnd);

    internal static void Clear() => Running.Clear();

    static Routine Start(Routine routine)
    {
        Running.Add(routine);
        Engine.Guard(routine, static started => started.Step());
        return routine;
    }

    static void Step(RoutineSegment segment, Func<Routine, RoutineSegment, bool> due)
    {
        var count = Running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = Running[i];
            if (routine.LinkedTo is { } link && !(link.Exists() && link.ActiveInHierarchy))
                routine.Stop();
            if (!routine.Ended && due(routine, segment))
                Engine.Guard(routine, static running => running.Step());
        }
        Running.RemoveAll(static routine => routine.Ended);
    }
}
