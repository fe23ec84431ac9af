/*
 * Shows a frame that keeps to the safe area of a screen, over a background that fills all of it. A
 * check box sets the static device in SafeAreaHelper through Phone.Pretend, which then restarts
 * the frame so that it is measured again. Phone also sits on the frame itself, so that the device
 * is reset when the scene goes.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>What a phone leaves free between its notch and its round corners. Backgrounds go on below them.</summary>
static class SafeArea
{
    const float BarHeight = 64;

    public static void Build(SceneObject stage)
    {
        var ground = Ui.Picture(stage, "Location/DarkWoods_Wide");
        ground.Rect.Place(0.5f, 0.5f, 0, 0, ground.Sprite!.Size.X, ground.Sprite.Size.Y);
        ground.Owner.Add<ScaleToFillParentCanvas>();

        var safe = Ui.Node(stage, "Safe area");
        safe.Add<SafeAreaHelper>(it => (it.mainCanvasManager, it.safeAreaTransform) = (stage.GetInParents<MainCanvasManager>(), safe.Rect));
        safe.Add<Phone>();

        var bar = Ui.Node(safe, "Bar");
        // Hangs from the upper edge of the safe area over its full width, with its foot 64 below
        // that edge.
        bar.Rect.Fill(0, 1, 1, 1, 0, -BarHeight, 0, 0);
        var dark = Ui.Node(bar, "Dark");
        dark.Add<Image>(it => (it.Colour, it.CatchesPointer) = (Colours.Ink.Fade(0.85f), false));
        // Each side needs its own component. The bottom is left out, so the dark ends at the foot
        // of the bar.
        foreach (var side in (StretchAligment[])[StretchAligment.TOP, StretchAligment.LEFT, StretchAligment.RIGHT])
            dark.Add<StretchToScreenEdge>(it => it.stretchAligment = side);
        Ui.Text(bar, "What is read or pressed stays in the frame; the dark behind this line reaches the edges.", align: TextAlign.Centre);
        Ui.Plate(safe, "FrameChosen");

        var choice = Ui.Row(safe, "Choice", padding: new Padding(24, 14)).OnPlate("Panel").Fitted();
        choice.Rect.Place(0.5f, 0.5f, 0, 0, 0, 0);
        var notch = Ui.CheckBox(choice, "A phone with a notch", changed: isOn => Phone.Pretend(safe, isOn));
        // Both checks look at the left edge of the frame, which lies at exactly 0 without a phone
        // and must move beyond 10 for the notch.
        Steps.On(safe)
            .Do("take a phone", () => notch.IsOn = true)
            .Until("the frame makes room for the notch", () => safe.Rect.ToWorld(0, 0).X > 10)
            .Do("put it away", () => notch.IsOn = false)
            .Until("the frame fills the window", () => safe.Rect.ToWorld(0, 0).X == 0);
    }

    /// <summary>Gives the other scenes the real screen back.</summary>
    sealed class Phone : Component
    {
        public static void Pretend(SceneObject safe, bool isPhone)
        {
            SafeAreaHelper.Sim = isPhone ? SafeAreaHelper.SimDevice.iPhoneX : SafeAreaHelper.SimDevice.None;
            // Setting the device alone changes nothing on the screen; turning the frame off and on
            // makes its components start again with the new one.
            safe.SetActive(false);
            safe.SetActive(true);
        }

        protected override void OnDestroyed() => SafeAreaHelper.Sim = SafeAreaHelper.SimDevice.None;
    }
}
