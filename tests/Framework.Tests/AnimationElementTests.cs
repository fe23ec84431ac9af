/*
 * Plays single animation elements, made by ASECreator_core from a layout change, a tween factory
 * or a puppet's move, and checks where things stand midway and at the end. The tests start an
 * element through Play, which also advances the frames, and may then step further with Frames.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;

namespace Movra.Tests;

public sealed class AnimationElementTests : InterfaceTest
{
    readonly PlayerFiles _files = new();

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void A_flat_thing_glides_to_how_it_was_left()
    {
        var box = Box("Box", 0, 0, 100, 100);
        var layout = box.Add<LayoutAnimation>();
        Play(ASECreator_core.Create(layout, () =>
        {
            box.Rect.AnchoredPosition = new Vector2(200, 0);
            layout.GroupAlpha = 0;
        }, duration: 0.4f), frames: 10, out var finished);
        // Ten frames of 0.02 s are half of the 0.4 s, so position and opacity are halfway; 22
        // frames are past the end.
        Assert.Equal((100, 0.5f), (MathF.Round(box.Rect.AnchoredPosition.X), MathF.Round(layout.GroupAlpha, 1)));
        Assert.False(finished());
        Frames(12);
        Assert.Equal((200, 0), (box.Rect.AnchoredPosition.X, layout.GroupAlpha));
        Assert.True(finished());
    }

    [Fact]
    public void A_sequence_of_tweens_is_made_anew_for_each_play()
    {
        var made = 0;
        var place = 0f;
        var element = ASECreator_core.Create(() =>
        {
            made++;
            return new TweenSequence().Append(Tween.Value(0, 1, 0.1f, value => place = value))
                .Append(Tween.Value(1, 3, 0.1f, value => place = value));
        });
        for (var i = 1; i <= 2; i++)
        {
            Play(element, frames: 12, out var finished);
            Assert.True(finished());
            // The count equals the number of plays, so the factory runs once for each play and not
            // when the element is created.
            Assert.Equal((i, 3), (made, place));
        }

        // Told that it is over, it still leaves everything where it belongs.
        Play(element, frames: 2, out _);
        element!.Finish();
        Frames(12);
        Assert.Equal(3, place);
    }

    [Fact]
    public void A_puppet_moves_by_name_in_both_directions()
    {
        var arm = 0f;
        var puppet = new SceneObject("Puppet").Add<Puppet>(it => it.Moves.Add(new PuppetMove("Wave", 1, time => arm = time)));
        var controller = puppet.Owner.Add<SpineAnimationController_core>();
        Play(ASECreator_core.Create(puppet, "Wave"), frames: 25, out var finished);
        Assert.Equal(0.5f, arm, tolerance: 0.03f);
        Frames(27);
        Assert.True(finished());
        controller.PlayAnimationReversed(0, "Wave", speed: 2);
        // The speed is given without a sign, yet the track keeps running backwards and reports -4.
        // Five frames then cover 5 * 0.02 * 4 = 0.4, taking the arm from 1 to 0.6.
        controller.SetAnimationTrackSpeed(0, 4);
        Assert.Equal(-4, controller.GetAnimationTrackSpeed(0));
        Frames(5);
        Assert.Equal(0.6f, arm, tolerance: 0.09f);
        Frames(20);
        Assert.Equal((0, false), (arm, controller.IsAnimationPlaying()));
        // A track on which nothing was played has no speed, which is told by NaN rather than 0.
        Assert.True(float.IsNaN(controller.GetAnimationTrackSpeed(3)));
    }

    static void Play(IAnimationSequenceElement_core? element, int frames, out Func<bool> finished)
    {
        // A lambda cannot capture an out parameter, so the flag is a local and the caller gets a
        // function that reads its current value. The handler is attached before Play, since an
        // element may finish within that call.
        var isFinished = false;
        element!.OnASEFinished += _ => isFinished = true;
        element.Play(0);
        Frames(frames);
        finished = () => isFinished;
    }
}
