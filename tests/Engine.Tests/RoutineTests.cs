/*
 * Checks the timing of routines, awaited code, tweens and sequences. Nothing moves on by itself: a
 * test starts its work, runs a number of frames with Frames and then compares what was noted. A
 * frame lasts 0.02 seconds unless a test gives another length, which the expected values are
 * worked out from. Say builds most of the routines, and its lines gather in _lines in the order in
 * which they ran.
 */
using System.Collections;
using System.Numerics;

namespace Movra.Tests;

public class RoutineTests : EngineTest
{
    sealed class Host : Component;

    readonly List<string> _lines = [];

    /// <summary>
    /// Strings are noted and run on without a pause; whatever else is in the row is yielded as a
    /// wait, with null for one frame. A routine or another Say can stand in the row too, and is
    /// then waited for.
    /// </summary>
    IEnumerator Say(params object?[] linesAndWaits)
    {
        foreach (var item in linesAndWaits)
            if (item is string line)
                _lines.Add(line);
            else
                yield return item;
    }

    [Fact]
    public void The_first_step_runs_inside_the_start_call()
    {
        // "a" is noted before Run returns. A wait of zero seconds still costs a frame, so "c"
        // comes one frame after "b".
        Routines.Run(Say("a", null, "b", Wait.Seconds(0), "c"));
        Assert.Equal(["a"], _lines);
        Frames(1);
        Assert.Equal(["a", "b"], _lines);
        Frames(1);
        Assert.Equal(["a", "b", "c"], _lines);
    }

    [Fact]
    public void A_routine_started_in_a_frame_waits_for_the_next()
    {
        Routines.Run(Say(null, "outer", null));
        // The inner routine starts in the middle of the first frame. Its first step runs at once,
        // but its null must not be used up by the same frame, or "next" would come too early.
        Routines.After(0, () => Routines.Run(Say("start", null, "next")));
        Frames(1);
        Assert.Equal(["outer", "start"], _lines);
        Frames(1);
        Assert.Equal("next", _lines[^1]);
    }

    [Fact]
    public void Routines_end_with_their_object()
    {
        var host = new SceneObject("host").Add<Host>();
        var routine = host.Run(Say(Wait.Seconds(0.1f), "never"));
        Routines.Run(Say(routine, "went on"));
        // Switching the host off ends its routine before the 0.1 seconds are over. Whoever waits
        // for that routine must be let go, or it would hang for ever.
        host.Owner.SetActive(false);
        Frames(10);
        Assert.Equal(["went on"], _lines);
    }

    [Fact]
    public void An_inactive_object_hosts_no_routine()
    {
        var host = new SceneObject("host").Add<Host>();
        host.Owner.SetActive(false);
        // Run still hands back a routine, already ended, so callers can wait for it without asking
        // for null.
        var routine = host.Run(Say(null, "never"));
        Frames(2);
        Assert.True(routine.Ended);
        Assert.Empty(_lines);
    }

    [Fact]
    public void Inner_routines_and_conditions_go_on_at_once_when_over()
    {
        var open = true;
        // The inner routine has no wait and the condition holds already, so the whole row runs
        // inside Run, without a frame.
        Routines.Run(Say(Say("inner"), Wait.Until(() => open), "outer"));
        Assert.Equal(["inner", "outer"], _lines);
    }

    [Fact]
    public void A_long_frame_holds_many_short_waits_of_fixed_steps()
    {
        // The waits add up to 0.06 seconds and fit into one frame of 0.09, because the routine is
        // moved on by fixed steps and not once a frame.
        Routines.Run(Say(Wait.Seconds(0.02f), "a", Wait.Seconds(0.02f), "b", Wait.Seconds(0.02f), "c"), RoutineSegment.FixedStep);
        Frames(1, seconds: 0.09f);
        Assert.Equal(["a", "b", "c"], _lines);
        Assert.Equal(0.09, Time.Now, 5);
    }

    [Fact]
    public void Code_after_an_await_goes_on_between_frames()
    {
        // MainThread.Enter changes the context of the thread the test runs on, which is put back
        // at the end so that other tests do not inherit it.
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
            // After the join the work is certainly done. The thread is still 0, because the rest
            // of Load was handed to the main thread and not run by the worker.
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

    [Theory]
    [InlineData(0.01f)]
    [InlineData(0.016f)]
    [InlineData(0.09f)]
    public void All_parts_of_a_sequence_complete_in_every_round(float frame)
    {
        // One round takes 0.06 + 0.01 + 0.02 + 0 = 0.09 seconds, so three need 0.27. The longest
        // frame covers a whole round, and even then the parts must complete in order, the one
        // without length included.
        var said = "";
        Tween Part(string name, float seconds) => Tween.Value(0, 1, seconds, _ => { }).OnComplete(() => said += name);
        new TweenSequence()
            .Append(new TweenSequence().Append(Part("a", 0.06f)).Append(Part("b", 0.02f).Delay(0.01f)))
            .Append(Part("c", 0))
            .Loop(3).OnComplete(() => said += "!");
        Frames(40, frame);
        Assert.Equal("abcabcabc!", said);
    }

    [Fact]
    public void Sequences_loop_and_start_again()
    {
        var values = new List<int>();
        var sequence = new TweenSequence().Call(() => values.Add(1)).Pause(0.05f).Call(() => values.Add(2)).Pause(0.05f);
        sequence.Loop(2);
        Frames(20);
        Assert.Equal([1, 2, 1, 2], values);
        Assert.False(sequence.IsPlaying);

        // The sequence has run out after two rounds of 0.1 seconds. Restart begins again with the
        // first call, and one frame is too short to reach the second.
        sequence.Restart();
        Frames(1);
        Assert.Equal([1, 2, 1, 2, 1], values);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0)]
    public void A_way_there_and_back_ends_where_it_began(int ways, float end)
    {
        // Starts outside the range of 0 to 1, so a tween that never reports a value is noticed. A
        // way is one direction: one ends at 1, two end back at 0.
        var place = -1f;
        Tween.Value(0, 1, 0.1f, value => place = value).Loop(ways, backAndForth: true);
        Frames(20);
        Assert.Equal(end, place);
    }

    [Fact]
    public void A_tween_that_is_killed_in_its_last_step_does_not_complete()
    {
        var completed = false;
        Tween tween = null!;
        // The tween lasts a single frame, so its first value is also its last. The callback uses
        // the variable it is assigned to, which works because values come in frames and not during
        // creation.
        tween = Tween.Value(0, 1, 0.02f, value => tween.Kill()).OnComplete(() => completed = true);
        Frames(3);
        Assert.False(completed);
    }

    [Fact]
    public void A_path_runs_through_its_points_at_an_even_speed()
    {
        var corner = new Vector3(4, 0, 0);
        var path = new SmoothPath([Vector3.Zero, corner, new Vector3(4, 4, 0)]);
        // Both halves of the path are equally long, so the corner lies at 0.5. A path of one point
        // gives that point for any position.
        Assert.True(Vector3.Distance(corner, path.At(0.5f)) < 0.01f);
        Assert.Equal(new Vector3(4, 4, 0), path.At(1));
        var steps = Enumerable.Range(0, 10).Select(i => Vector3.Distance(path.At(i / 10f), path.At((i + 1) / 10f))).ToList();
        Assert.InRange(steps.Max() - steps.Min(), 0, 0.06f);
        Assert.Equal(corner, new SmoothPath([corner]).At(0.3f));
    }

    [Fact]
    public void Tweens_delay_loop_sequence_and_end_with_their_target()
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
        // Three frames make 0.06 seconds: first at 0.6, second not begun. After seven, 0.14
        // seconds, second is at 0.4; after twelve both are over and the call has run. The lost
        // tween never reports, as its target goes during the delay.
        Frames(3);
        Assert.Equal((0.6f, 0f, 0f), (MathF.Round(first, 3), second, lost));
        Frames(4);
        Assert.Equal((1f, 0.4f), (first, MathF.Round(second, 3)));
        Frames(5);
        Assert.Equal((1f, 1), (second, ended));
    }
}
