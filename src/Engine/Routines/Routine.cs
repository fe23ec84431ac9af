using System.Collections;

namespace Movra.Runtime;

public enum RoutineSegment { Update, LateUpdate, FixedStep }

/// <summary>A method that runs in steps, from one wait to the next.</summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> _steps = [];
    object? _wait;
    int _waitingSince;
    bool _running;

    internal Routine(IEnumerator steps, RoutineSegment segment)
    {
        _steps.Push(steps);
        Segment = segment;
        _waitingSince = -1;
    }

    /// <summary>True when it came to its end or was stopped: whoever waits for it goes on in both cases.</summary>
    public bool Ended { get; private set; }

    internal RoutineSegment Segment { get; }
    internal Component? Host { get; init; }

    /// <summary>Ends the routine when it is destroyed or inactive.</summary>
    internal SceneObject? LinkedTo { get; init; }
    internal bool WaitsForFrameEnd => ReferenceEquals(_wait, Wait.EndOfFrame) && !Wait.EndOfFrameIsNextFrame;

    /// <summary>Ends the routine. A step that is just running still comes to its next wait.</summary>
    public void Stop() => Ended = true;

    internal void Step()
    {
        if (Ended || _running || !IsWaitOver)
            return;
        _running = true;
        try
        {
            Advance();
        }
        catch
        {
            Ended = true;
            throw;
        }
        finally
        {
            _running = false;
        }
    }

    int StepCount => Segment == RoutineSegment.FixedStep ? Time.FixedSteps : Time.Frame;

    bool IsWaitOver => _wait switch
    {
        Wait wait => StepCount > _waitingSince && wait.IsOver,
        Routine other => other.Ended,
        SceneOperation operation => operation.Done,
        Tween tween => !tween.IsPlaying,
        Task task => task.IsCompleted,
        _ when WaitsForFrameEnd => true,
        _ => StepCount > _waitingSince,
    };

    void Advance()
    {
        while (!Ended)
        {
            var current = _steps.Peek();
            if (!current.MoveNext())
            {
                _steps.Pop();
                if (_steps.Count > 0)
                    continue;
                Ended = true;
                return;
            }
            _wait = current.Current;
            _waitingSince = StepCount;
            if (_wait is IEnumerator inner)
                _steps.Push(inner);
            else if (_wait is not (Wait { MayBeSkipped: true, IsOver: true } or Routine { Ended: true }))
                return;
        }
    }
}
