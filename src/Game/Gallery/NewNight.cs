/*
 * Lays out a window with a choice of difficulty and a firewood counter. The text of the number is
 * the only store of the amount: the buttons parse it, add or take one, and hand the result to
 * SetFirewood, which writes the text and the flames together.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A window of the game as it should feel, with everything in its place.</summary>
static class NewNight
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "A NEW NIGHT", 780);
        Ui.Heading(window, "Difficulty");
        var levels = Ui.Row(window, spacing: 18);
        var group = levels.Add<ToggleGroup>();
        foreach (var level in (string[])["Easy", "Normal", "Hard", "Insane"])
            Ui.Choice(levels, level, group, isOn: level == "Normal").Owner.Growing();

        Ui.Heading(window, "Firewood");
        var wood = Ui.Row(window, spacing: 4);
        var flames = Enumerable.Range(0, Firewood.MAX_LEVEL).Select(_ => Ui.Picture(wood, "UI/FlameUnlit")).ToList();
        var number = Ui.Text(wood, "", new TextStyle { Size = 44, Bold = true, Alignment = TextAlign.Right, Roughness = 0.6f });
        number.Owner.Growing();
        foreach (var flame in flames)
            flame.Owner.Sized(36, 44);
        // Has to run before a button is pressed, since the number starts as an empty text, which
        // int.Parse does not accept.
        SetFirewood(Firewood.DEFAULT_LEVEL);

        Ui.Text(window, "The fire shows you what is coming. Burn it low,\nand the dark keeps its secrets.", size: 22);
        var steps = Ui.Row(window, spacing: 44);
        Ui.Button(steps, "Less", () => SetFirewood(int.Parse(number.Text) - 1)).Owner.Growing();
        Ui.Button(steps, "Rules").Interactable = false;
        Ui.Button(steps, "More wood", () => SetFirewood(int.Parse(number.Text) + 1), PlateSet.Amber).Owner.Growing();

        void SetFirewood(int amount)
        {
            // Keeps the amount in range for both buttons: "Less" at 0 asks for -1 and gets 0
            // again.
            amount = Math.Clamp(amount, 0, Firewood.MAX_LEVEL);
            number.Text = amount.ToString();
            // An amount of 3 lights the flames 0, 1 and 2 and puts out the rest, so the same loop
            // serves for going up and down.
            for (var i = 0; i < flames.Count; i++)
                flames[i].Sprite = Sprites.Get(i < amount ? "UI/FlameLit" : "UI/FlameUnlit");
        }
    }
}
