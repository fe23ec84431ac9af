/*
 * Builds one sequence in which five signs hop one after another and then the whole row sways and
 * swells, with buttons to play, loop and finish it. Its start and finish events write into a text,
 * which the steps read to know when it is over. Apart from that, a routine covers the window with
 * the loading view for a moment. At normal speed the sequence takes 5 * 0.7 for the hops and 1.05
 * for the end, 4.55 in all.
 */
using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A sequence of animations, which can be looped and brought to its end; and the view between scenes.</summary>
static class Sequences
{
    const float HopTime = 0.35f, HopHeight = 60, LoadingTime = 1;

    static readonly string[] Signs = ["Dice", "Fire", "Night", "Health", "Creature"];

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Sequences", 760);
        var row = Ui.Row(window, "Signs", spacing: 40).Sized(height: 170);
        var sequence = new AnimationSequence_core { Name = "Hops" };
        foreach (var sign in Signs)
        {
            // The row arranges this node, not the picture in it, so the picture can hop without
            // the layout pulling it back.
            var place = Ui.Node(row, sign).Sized(90, 90);
            var picture = Ui.Sign(place, sign, Colours.Amber, 80);
            var layout = picture.Owner.Add<LayoutAnimation>();
            sequence.AddAfterPreviousASEOnFinished(
                ASECreator_core.Create(layout, () => layout.Rect.AnchoredPosition += new Vector2(0, HopHeight), HopTime));
            sequence.AddAfterPreviousASEOnFinished(
                ASECreator_core.Create(() => Tween.Value(HopHeight, 0, HopTime, y => layout.Rect.AnchoredPosition = new(0, y), layout)));
        }
        // At the end all sway together, and swell while they do.
        sequence.AddAfterPreviousASEOnFinished(ASECreator_core.Create(() => Sway(row.Transform)));
        // Starts with the swaying instead of after it, and lasts as long as its three turns. The
        // sine is 0 at both ends and 1 halfway, so the row grows to 1.15 and comes back to 1.
        sequence.AddAfterPreviousASEOnAnimationStart(ASECreator_core.Create(row.Add<LayoutAnimation>(),
            share => row.Transform.LocalScale = new Vector3(1 + 0.15f * MathF.Sin(share * MathF.PI)), 3 * HopTime));
        var finished = Ui.Text(window, "Ready");
        sequence.OnASEStart += _ => finished.Text = "Playing";
        sequence.OnASEFinished += _ => finished.Text = "Finished";

        var buttons = Ui.Row(window, "Buttons", spacing: 12);
        Ui.Button(buttons, "Play", () => sequence.Play());
        Ui.Button(buttons, "Loop", () => sequence.PlayInLoop());
        Ui.Button(buttons, "Finish", sequence.Finish);
        Ui.CheckBox(window, "Twice as fast", changed: isOn => GlobalPrefs_core.Instance.AnimationTimeScale = isOn ? 2 : 1);
        var view = LoadingSceneView_core.Build(new SceneObject("Cover"));
        Ui.Button(window, "Loading view", Cover);

        Steps.On(stage)
            .Do("play the signs", () => sequence.Play())
            .Until("all have hopped", () => finished.Text == "Finished")
            .Do("cover the window", Cover)
            .Until("it is seen again", () => !view.IsVisible);

        void Cover() => Routines.Run(Show(view), linkedTo: stage);
    }

    static TweenSequence Sway(Transform thing)
    {
        const float most = 5;
        // Each turn starts at the angle where the last one ended, so nothing jumps. The middle one
        // goes through 10 degrees in the time the others take for 5.
        return new TweenSequence(thing).Append(Turn(0, most)).Append(Turn(most, -most)).Append(Turn(-most, 0));

        Tween Turn(float from, float to) => Tween.Value(from, to, HopTime, angle => thing.LocalEuler = new Vector3(0, 0, angle));
    }

    /// <summary>
    /// Each yield waits for the one before: the view has come up fully before the pause begins, and
    /// only then is it taken away.
    /// </summary>
    static IEnumerator Show(LoadingSceneView_core view)
    {
        yield return view.ShowLoadingScreen();
        yield return Wait.Seconds(LoadingTime);
        yield return view.HideLoadingScreen();
    }
}
