using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Boxes to tick, and choices of which one holds.</summary>
static class Toggles
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Toggles", 780);
        Ui.Heading(window, "Difficulty");
        var row = Ui.Row(window, spacing: 40);
        ToggleGroup group = row.Add<ToggleGroup>();
        foreach (var name in (string[])["Easy", "Normal", "Hard", "Insane"])
            Ui.Choice(row, name, group, isOn: name == "Normal").Owner.Growing();

        Ui.Heading(window, "Camp rules");
        Ui.CheckBox(window, "The fire burns down overnight", isOn: true);
        Ui.CheckBox(window, "Creatures fear the light");
        Ui.CheckBox(window, "Nobody sleeps (not in this game)").Interactable = false;
    }
}
