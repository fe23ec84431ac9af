/*
 * Checks how animation sequences order, delay, repeat and stop their elements. A test builds a
 * sequence, attaches listeners that write into the shared list _heard, plays it, and steps time
 * with Frames. Since a sequence is itself an element, Listen serves both. Elements without
 * duration can finish inside Play itself, so listeners have to be attached before it. The speed of
 * animations is a global preference and is put back to 1 after each test.
 */
using System.Collections;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Logic;

namespace Movra.Tests;

public sealed class AnimationSequenceTests : EngineTest
{
    /// <summary>
    /// Length of one frame in seconds, on which the frame counts and expected times below rest.
    /// </summary>
    const float Step = 0.02f;

    readonly PlayerFiles _files = new();
    readonly List<string> _heard = [];

    public override void Dispose()
    {
        GlobalPrefs_core.Instance.AnimationTimeScale = 1;
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void Instant_steps_pass_within_the_call()
    {
        var sequence = new AnimationSequence_core(Named("first"));
        sequence.AddAfterPreviousASEOnFinished(null);
        sequence.AddAfterPreviousASEOnFinished(Named("second"));
        Listen(sequence, "all");
        sequence.Play();
        // The sequence announces its start only after it has set its elements going. As these
        // finish at once, its own finish is heard first. The null element is skipped without
        // breaking the chain.
        Assert.Equal(["first starts", "first finishes", "second starts", "second finishes", "all finishes", "all starts"], _heard);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0.5)]
    [InlineData(0, 1)]
    [InlineData(-3, 1)]
    public void Delays_and_tweens_follow_the_speed_of_animations(float speed, double expected)
    {
        GlobalPrefs_core.Instance.AnimationTimeScale = speed;
        var sequence = new AnimationSequence_core(new EmptyASE_core());
        sequence.AddAfterPreviousASEOnFinished(new EmptyASE_core(), 0.4f);
        sequence.AddAfterPreviousASEOnFinished(ASECreator_core.Create(() => Tween.Play(0.4f, _ => { })), 0.2f);
        // At speed 1 the delays and the tween add up to 0.4 + 0.2 + 0.4 = 1 s, and speed 2 halves
        // that. Zero and negative speeds count as 1.
        Assert.Equal(expected, TimeOf(sequence), tolerance: 0.07);
    }

    [Fact]
    public void Whatever_is_added_during_play_is_played_too()
    {
        var sequence = new AnimationSequence_core();
        sequence.AddAfterPreviousASEOnFinished(new EmptyASE_core(_ =>
        {
            for (var die = 0; die < 3; die++)
            {
                sequence.AddAfterPreviousASEOnAnimationStart(new EmptyASE_core(), 0.1f);
                sequence.AddAfterPreviousASEOnAnimationStart(ASECreator_core.Create(Frames));
            }
        }), 0.4f);
        // The three pairs hang on each other's starts, so only their delays add up: the last
        // routine starts at 0.4 + 0.3 = 0.7 s and runs ten frames, to 0.9 s.
        Assert.Equal(0.4 + 3 * 0.1 + 10 * Step, TimeOf(sequence), tolerance: 0.09);

        static IEnumerator Frames()
        {
            for (var frame = 0; frame < 10; frame++)
                yield return null;
        }
    }

    [Fact]
    public void An_element_whose_condition_fails_is_passed_over()
    {
        var sequence = new AnimationSequence_core();
        var id = sequence.AddAfterPreviousASEOnFinished(Named("left out"));
        sequence.AddAfterPreviousASEOnFinished(Named("next"));
        // The condition is attached through the id that adding the element returned. Failing it
        // skips this element only; the one behind it still starts.
        sequence.AddStartCondition(id, _ => false);
        Listen(sequence, "all");
        sequence.Play(Step);
        Frames(3);
        Assert.Contains("next starts", _heard);
        Assert.Contains("all finishes", _heard);
        Assert.DoesNotContain("left out starts", _heard);
    }

    [Fact]
    public void What_follows_may_start_when_an_overlap_is_allowed()
    {
        var sequence = new AnimationSequence_core(ASECreator_core.Create(() => Tween.Play(1, _ => { }), onOverlapAllowedDelay: 0.2f));
        sequence.AddAfterPreviousASEOnOverlapAllowed(Named("overlapping"));
        sequence.AddOnOverlapAllowedDefinition(new(_ => _heard.Add("overlap"), EventType.OnFinished, 1, delay: 0.2f));
        sequence.Play();
        Frames(13);
        Assert.Equal(["overlapping starts", "overlapping finishes"], _heard);
        Frames(13);
        // Heard within 26 frames, or 0.52 s, while the tween of one second still runs, so the
        // finish it waits for cannot be that of the tween.
        Assert.Equal("overlap", _heard[^1]);
        Assert.True(sequence.IsAnimating);

        var refused = new AnimationSequence_core(ASECreator_core.Create(() => Tween.Play(1, _ => { })));
        // The tween was created without an overlap delay, so nothing can be hung on that event,
        // and -1 is returned instead of an id.
        Assert.Equal(-1, refused.AddAfterPreviousASEOnOverlapAllowed(new EmptyASE_core()));
    }

    [Fact]
    public void A_killed_sequence_is_silent_and_can_be_played_again()
    {
        var moved = 0f;
        var sequence = new AnimationSequence_core(Named("pause"));
        sequence.AddAfterPreviousASEOnFinished(ASECreator_core.Create(Tween.Value(0, 5, 0.2f, value => moved = value)), 0.2f);
        Listen(sequence, "all");
        sequence.Play(0.2f);
        // At 0.3 s the pause has passed and the tween is waiting out its delay until 0.4 s.
        // Killing has to cancel that pending start, not just what is already moving.
        Frames(15);
        sequence.Kill();
        _heard.Clear();
        Frames(50);
        Assert.Equal(0, moved);
        Assert.Empty(_heard);

        sequence.Play();
        Frames(30);
        Assert.Equal(5, moved);
        // Listeners survive the kill and hear the second play.
        Assert.Contains("all finishes", _heard);
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped()
    {
        var runs = 0;
        var sequence = new AnimationSequence_core(ASECreator_core.Create(() => Tween.Play(0.1f, _ => { })));
        sequence.OnAnimationSequenceFinished += _ => runs++;
        sequence.PlayInLoop(0, loopDelay: 0.1f);
        Frames(55);
        // One round is 0.1 s of tween and 0.1 s of delay, or ten frames, so 55 frames hold about
        // five.
        Assert.InRange(runs, 4, 6);
        sequence.Finish();
        // Read after Finish, so that a finish event raised by that call is not mistaken for
        // another round.
        var whenStopped = runs;
        Frames(50);
        Assert.Equal(whenStopped, runs);
    }

    [Fact]
    public void Delays_end_with_the_scene_in_which_they_began()
    {
        Scenes.Register("Surroundings", () => { });
        Scenes.Register("Gameplay", () => { });
        Scenes.LoadAdditive("Surroundings", active: false);
        Scenes.LoadAdditive("Gameplay");
        Frames(1);
        new MecDelay_core(0.2f).Start(() => _heard.Add("old game"));
        new EmptyASE_core(_ => _heard.Add("old game")).Play(0.2f);
        ASECreator_core.CreateWaitWhileASE(() => !_heard.Remove("never")).Play(0.2f);
        new MecDelay_core(0.2f, killOnSceneChange: false).Start(() => _heard.Add("program"));

        Scenes.Unload("Gameplay");
        // The scene comes back under the same name before the delays run out, so they must be tied
        // to the scene as it was loaded and not to its name. Only the delay told to outlive scenes
        // is heard from before.
        Scenes.LoadAdditive("Gameplay");
        Frames(1);
        new MecDelay_core(0.2f).Start(() => _heard.Add("new game"));
        Frames(20);
        Assert.Equal(["program", "new game"], _heard);
    }

    [Fact]
    public void A_routine_has_finished_when_its_condition_no_longer_holds()
    {
        var isWaiting = true;
        var element = ASECreator_core.CreateWaitWhileASE(() => isWaiting);
        Listen(element, "wait");
        element.Play(0);
        Frames(5);
        Assert.True(element.IsAnimating);
        isWaiting = false;
        Frames(2);
        Assert.Equal(["wait starts", "wait finishes"], _heard);
        Assert.False(element.IsAnimating);
        element.Play(0);
        // The condition is already false, so the routine ends within Play, without a frame.
        Assert.False(element.IsAnimating);
    }

    [Fact]
    public void Developers_can_read_where_a_sequence_stands()
    {
        var sequence = new AnimationSequence_core { Name = "X" };
        // A sequence created without arguments already counts one element, ASE_0, which is still
        // to be played.
        Assert.Equal("[AnimationSequence: X] [IsLooping: False] [LoopDelay: 0] [AnimationScaleType: DefaultScale]"
            + " [SequenceElementsCount: 1]\n[Done: ][Running: ][Expected: ASE_0]", sequence.GetDebugString());
    }

    EmptyASE_core Named(string name)
    {
        var element = new EmptyASE_core { Name = name };
        Listen(element, name);
        return element;
    }

    void Listen(IAnimationSequenceElement_core element, string name)
    {
        element.OnASEStart += _ => _heard.Add($"{name} starts");
        element.OnASEFinished += _ => _heard.Add($"{name} finishes");
    }

    static double TimeOf(AnimationSequence_core sequence)
    {
        var (start, finished) = (Time.Now, false);
        sequence.OnAnimationSequenceFinished += _ => finished = true;
        sequence.Play();
        // The limit of 500 frames, or 10 s, lets a sequence that never finishes fail the
        // comparison instead of hanging the test. Time advances in whole frames, hence the
        // tolerances of the callers.
        for (var frame = 0; !finished && frame < 500; frame++)
            Frames(1);
        return Time.Now - start;
    }
}
