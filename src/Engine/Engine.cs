using Movra.Platform;

namespace Movra.Runtime;

/// <summary>Moves the whole game forward, with a window or without one.</summary>
public static class Engine
{
    /// <summary>A long frame counts as this much, so that nothing jumps after a pause.</summary>
    const float LongestFrame = 0.1f;

    static readonly List<SceneObject> Doomed = [];
    static float _fixedRest;

    /// <summary>Whether a failing callback is reported and the game goes on. Tests turn it off to see the failure.</summary>
    public static bool KeepGoing { get; set; } = true;

    /// <summary>True once the game has asked to end; the program then closes its window.</summary>
    public static bool HasQuit { get; private set; }

    /// <summary>Whether the player looks at another program. The game goes on all the same.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>Asked when the player closes the window. False keeps it open, so that the game can ask whether that is meant.</summary>
    public static Func<bool>? MayClose { get; set; }

    public static void Quit() => HasQuit = true;

    /// <summary>The player closes the window.</summary>
    public static void Close()
    {
        if (MayClose?.Invoke() != false)
            Quit();
    }

    /// <summary>Tells everyone that the program ends. To be called once, after the last frame.</summary>
    public static void End() => Callbacks.Quit();

    /// <summary>Plays one frame.</summary>
    public static void Step(float seconds)
    {
        Time.Frame++;
        Time.RealDelta = seconds;
        Time.RealNow += seconds;
        Time.UnscaledDelta = Math.Min(seconds, LongestFrame);
        Time.Delta = Time.UnscaledDelta * Time.Scale;

        MainThread.Step();
        Sprites.Step();
        Scenes.Step();
        CheckPause();
        Input.Step();
        EventSystem.Step();
        FixedSteps();
        Callbacks.Update();
        Routines.Step(RoutineSegment.Update);
        Tweens.Step();
        Callbacks.LateUpdate();
        Routines.Step(RoutineSegment.LateUpdate);
        Guard("Layout", static _ => Canvas.UpdateAll());
        Guard("Drawing", static _ => Renderer.Draw());
        Routines.EndFrame();
        DestroyDoomed();
        if (Scenes.HasJustSettled)
            CountAllAsOld();
    }

    /// <summary>Removes every scene, routine, tween and service, as if the program had just started.</summary>
    public static void Reset()
    {
        Scenes.Clear();
        Routines.Clear();
        Tweens.Clear();
        Callbacks.Clear();
        Layout.Clear();
        Material.Reset();
        Lighting.Reset();
        ColourPass.Reset();
        Input.Clear();
        EventSystem.Clear();
        Doomed.Clear();
        HasQuit = IsPaused = false;
        MayClose = null;
        (Time.Now, Time.RealNow, Time.Frame, Time.FixedSteps, Time.Scale, _fixedRest) = (0, 0, 0, 0, 1, 0);
    }

    internal static void DestroyAtFrameEnd(SceneObject thing) => Doomed.Add(thing);

    /// <summary>Calls into the game; its failures are reported and don't end the program.</summary>
    internal static void Guard<T>(T subject, Action<T> call)
    {
        if (!KeepGoing)
        {
            call(subject);
            return;
        }
        try
        {
            call(subject);
        }
        catch (Exception error)
        {
            DevConsole.LogError($"{subject}: {error}");
        }
    }

    static void CheckPause()
    {
        if (IsPaused != Devices.Display.HasFocus)
            return;
        IsPaused = !IsPaused;
        Callbacks.PauseChanged();
    }

    /// <summary>Plays the steps that fit into the frame, each at its own time, and moves the clock on to the end of the frame.</summary>
    static void FixedSteps()
    {
        var (length, end) = (Time.Delta, Time.Now + Time.Delta);
        _fixedRest += length;
        Time.Delta = Time.FixedDelta;
        while (_fixedRest >= Time.FixedDelta)
        {
            _fixedRest -= Time.FixedDelta;
            Time.Now = end - _fixedRest;
            Time.FixedSteps++;
            Callbacks.FixedStep();
            Routines.Step(RoutineSegment.FixedStep);
        }
        (Time.Delta, Time.Now) = (length, end);
    }

    /// <summary>What a new scene has made stays for long. If the garbage collector found that out by itself, it would hold up two later frames.</summary>
    static void CountAllAsOld()
    {
        GC.Collect(1);
        GC.Collect(1);
    }

    static void DestroyDoomed()
    {
        for (var i = 0; i < Doomed.Count; i++)
            Doomed[i].DestroyNow();
        Doomed.Clear();
    }
}
