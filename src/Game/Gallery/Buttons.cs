/*
 * Shows the kinds of button in one window, with a line of text that reports the last press. Row
 * builds a usable button, one with a sign and one switched off for a given set of plates; the
 * small and the fading ones are made separately. All report through Press, which shares one
 * counter.
 */
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Every kind of button, usable and off.</summary>
static class Buttons
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Buttons", 780);
        var said = Ui.Text(window, "Nothing pressed yet.", align: TextAlign.Centre);
        var count = 0;
        // Counts presses over all buttons together, not for each name, and raises the count before
        // showing it, so the first press reads 1.
        void Press(string name) => said.Text = $"{name}, pressed <b>{++count}</b> times";

        Row("Paper", PlateSet.Paper);
        Row("Main step", PlateSet.Amber);
        Row("Possible", PlateSet.Outline);
        AddFading(Ui.Row(window), () => Press("Fading"));
        var small = Ui.Row(window, spacing: 28);
        Ui.Button(small, "Small", () => Press("Small"), height: 36).Owner.Growing();
        Ui.Button(small, "", () => Press("Menu"), PlateSet.Outline, sign: "Menu", height: 36);
        // The fixed width of 220 is what makes the name too long; with Growing it could take more
        // room.
        Ui.Button(small, "A name that is much too long for its plate", () => Press("Long"), height: 36).Owner.Sized(width: 220, height: 36);

        void Row(string name, PlateSet plates)
        {
            var row = Ui.Row(window, spacing: 40);
            Ui.Button(row, name, () => Press(name), plates).Owner.Growing();
            Ui.Button(row, "With sign", () => Press(name), plates, sign: "Fire").Owner.Growing();
            // It gets the same action as the others, but being not interactable it should leave
            // the counter as it is.
            Ui.Button(row, "Off", () => Press(name), plates).Interactable = false;
        }
    }

    /// <summary>Its frames and plates fade into each other.</summary>
    static void AddFading(SceneObject row, Action clicked)
    {
        var thing = Ui.Node(row, "Fading").OnPlate("ButtonPaper").Sized(height: 48).Growing();
        // The three plates are added before the text, so that the text is drawn over them.
        var (pressed, hover, selected) = (Ui.Plate(thing, "ButtonAmber"), Ui.Plate(thing, "FrameFocus"), Ui.Plate(thing, "FrameChosen"));
        Ui.Text(thing, "Fading", new TextStyle { Size = 24, Bold = true, Alignment = TextAlign.Centre }).Colour = Colours.Ink;
        // DefaultButton is handed its three state pictures and a canvas group, and Transition.None
        // turns off the button's ordinary transition, which would otherwise act beside the fading.
        thing.Add<DefaultButton>(it =>
        {
            (it._clickedImage, it._hoverImage, it._selectedImage) = (pressed, hover, selected);
            (it._mainCanvasGroup, it.Transition) = (thing.Add<CanvasGroup>(), Transition.None);
            it.Clicked.Add(clicked);
        });
    }
}
