/*
 * Fills a scroll view with buttons that come to 30 * 40 + 29 * 8 = 1432 in height against a window
 * of 340, and writes the chosen night above the list.
 */
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A list that is longer than its window.</summary>
static class Lists
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Lists", 780);
        var said = Ui.Text(window, "Thirty nights. Choose one.", align: TextAlign.Centre);
        var list = Ui.ScrollView(window, height: 340);
        list.Content.Owner.Get<VerticalGroup>()!.Spacing = 8;
        for (var night = 1; night <= 30; night++)
        {
            // Made inside the loop so that each button keeps its own text; the loop's counter is
            // shared by all the lambdas.
            var name = $"Night {night}";
            Ui.Button(list.Content.Owner, name, () => said.Text = $"{name} it is.", PlateSet.Outline, height: 40);
        }
    }
}
