using System.Collections;
using System.Numerics;

namespace Movra.Tests;

public class RoutineTests : EngineTest
{
    sealed class Host : Component;

    readonly List<string> _lines = [];

    IEnumerator Say(params object?[] linesAndWaits)
    {
        foreach (var item in linesAndWaits)
            if (item is string line)
                _lines.Add(line);
            else
                yield return item;
    }

    [Fact]
    public void TheFirstStepRunsInsideTheStartCall()
    {
        Routines.Run(Say("a", null, "b", Wait.Seconds(0), "c"));
        Assert.Equal(["a"], _lines);
        Frames(1);
        Assert.Equal(["a", "b"], _lines);
        Frames(1);
        Assert.Equal(["a", "b", "c"], _lines);
    }

    [Fact]
    public void ARoutineStartedInAFrameWaitsForTheNext()
    {
        Routines.Run(Say(null, "outer", null));
        Routines.After(0, () => Routines.Run(Say("start", null, "next")));
        Frames(1);
        Assert.Equal(["outer", "start"], _lines);
        Frames(1);
        Assert.Equal("next", _lines[^1]);
    }

    [Fact]
    public void RoutinesEndWithTheirObject()
    {
        var host = new SceneObject("host").Add<Host>();
        var routine = host.Run(Say(Wait.Seconds(0.1f), "never"));
        Routines.Run(Say(routine, "went on"));
        host.Owner.SetActive(false);
        Frames(10);
        Assert.Equal(["went on"], _lines);
    }

    [Fact]
    public void AnInactiveObjectHostsNoRoutine()
    {
        var host = new SceneObject("host").Add<Host>();
        host.Owner.SetActive(false);
        var routine = host.Run(Say(null, "never"));
        Frames(2);
        Assert.True(routine.Ended);
        Assert.Empty(_lines);
    }

    [Fact]
    public void InnerRoutinesAndConditionsGoOnAtOnceWhenOver()
    {
        var open = true;
        Routines.Run(Say(Say("inner"), Wait.Until(() => open), "outer"));
        Assert.Equal(["inner", "outer"], _lines);
    }

    [Fact]
    public void ALongFrameHoldsManyShortWaitsOfFixedSteps()
    {
        Routines.Run(Say(Wait.Seconds(0.02f), "a", Wait.Seconds(0.02f), "b", Wait.Seconds(0.02f), "c"), RoutineSegment.FixedStep);
        Frames(1, seconds: 0.09f);
        Assert.Equal(["a", "b", "c"], _lines);
        Assert.Equal(0.09, Time.Now, 5);
    }

    [Fact]
    public void CodeAfterAnAwaitGoesOnBetweenFrames()
    {
        var before = SynchronizationContext.Current;
        MainThread.Enter();
        try
        {
            var thread = 0;
            var work = new TaskCompletionSource();
            async Task Load()
            {
                await work.Task;
                thread = Environment.CurrentManagedThreadId;
            }
            var loading = Load();
            var worker = new Thread(work.SetResult);
            worker.Start();
            worker.Join();
            Assert.Equal(0, thread);
            Frames(1);
            Assert.Equal(Environment.CurrentManagedThreadId, thread);
            Assert.True(loading.IsCompletedSuccessfully);
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(before);
        }
    }

    [Fact]
    public void SequencesLoopAndStartAgain()
    {
        var values = new List<int>();
        var sequence = new TweenSequence().Call(() => values.Add(1)).Pause(0.05f).Call(() => values.Add(2)).Pause(0.05f);
        sequence.Loop(2);
        Frames(20);
        Assert.Equal([1, 2, 1, 2], values);
        Assert.False(sequence.IsPlaying);

        sequence.Restart();
        Frames(1);
        Assert.Equal([1, 2, 1, 2, 1], values);
    }

    [Fact]
    public void ATweenThatIsKilledInItsLastStepDoesNotComplete()
    {
        var completed = false;
        Tween tween = null!;
        tween = Tween.Value(0, 1, 0.02f, value => tween.Kill()).OnComplete(() => completed = true);
        Frames(3);
        Assert.False(completed);
    }

    [Fact]
    public void APathRunsThroughItsPointsAtAnEvenSpeed()
    {
        var corner = new Vector3(4, 0, 0);
        var path = new SmoothPath([Vector3.Zero, corner, new Vector3(4, 4, 0)]);
        Assert.True(Vector3.Distance(corner, path.At(0.5f)) < 0.01f);
        Assert.Equal(new Vector3(4, 4, 0), path.At(1));
        var steps = Enumerable.Range(0, 10).Select(i => Vector3.Distance(path.At(i / 10f), path.At((i + 1) / 10f))).ToList();
        Assert.InRange(steps.Max() - steps.Min(), 0, 0.06f);
        Assert.Equal(corner, new SmoothPath([corner]).At(0.3f));
    }

    [Fact]
    public void TweensDelayLoopSequenceAndEndWithTheirTarget()
    {
        float first = 0, second = 0, lost = 0;
        var ended = 0;
        var thing = new SceneObject("thing");
        new TweenSequence()
            .Append(Tween.Value(0, 1, 0.1f, value => first = value).Ease(Eases.Linear))
            .Append(Tween.Value(0, 1, 0.1f, value => second = value).Ease(Eases.Linear))
            .Call(() => ended++);
        Tween.Value(0, 1, 0.1f, value => lost = value, thing).Delay(0.04f);
        thing.DestroyNow();
        Frames(3);
        Assert.Equal((0.6f, 0f, 0f), (MathF.Round(first, 3), second, lost));
        Frames(4);
        Assert.Equal((1f, 0.4f), (first, MathF.Round(second, 3)));
        Frames(5);
        Assert.Equal((1f, 1), (second, ended));
    }
}
