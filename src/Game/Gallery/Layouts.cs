using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Groups share their room among what is in them, and follow it when it changes.</summary>
static class Layouts
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Layouts", 780);
        Ui.Text(window, "The middle grows and shrinks; its neighbours share the rest, one part to two.", align: TextAlign.Centre);
        var row = Ui.Row(window, spacing: 10);
        Ui.Plate(row, "Panel").Owner.Sized(height: 80).Growing(1);
        var middle = Ui.Plate(row, "Note").Owner.Sized(height: 80).Get<LayoutElement>()!;
        Ui.Plate(row, "Panel").Owner.Sized(height: 80).Growing(2);
        Tween.Value(60, 400, 2, width => middle.PreferredWidth = width, middle).Ease(Eases.InOutSine).Loop(backAndForth: true);

        Ui.Text(window, "A note is as large as what is written on it.", align: TextAlign.Centre);
        var notes = Ui.Row(window, spacing: 14);
        foreach (var text in (string[])["Short", "Somewhat longer", "With a sign <icon=UI/Defeated>"])
        {
            var note = Ui.Row(notes, text, padding: new Padding(18, 12)).OnPlate("Note");
            Ui.Text(note, text).Colour = Colours.Ink;
        }
    }
}
