using Movra.ControllersAndViews;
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

        Ui.Text(window, "The more come, the closer they stand.", align: TextAlign.Centre);
        AddCrowd(window);
    }

    static void AddCrowd(SceneObject window)
    {
        const int most = 12;
        const float size = 84, room = 490;
        var line = Ui.Row(window, "Line", spacing: 20);
        var crowd = Ui.Row(line, "Crowd").Sized(height: size).Growing();
        var closeness = crowd.Add<SetLayoutGroupSpacingAndPaddingByChildCount_core>(it =>
            (it.layoutGroup, it.spacingCurve) = (crowd.Get<HorizontalGroup>(), count => MathF.Min(12, (room - count * size) / (count - 1))));
        var buttons = Ui.Row(line, "Buttons", spacing: 28);
        Ui.Button(buttons, "+", () => Change(1), height: 44).Owner.Sized(width: 60);
        Ui.Button(buttons, "-", () => Change(-1), height: 44).Owner.Sized(width: 60);
        string[] party = ["Ranger", "Cleric", "Warrior", "Rogue", "Wizard", "BeastMaster"];
        for (var i = 0; i < most; i++)
            Ui.Picture(crowd, $"Adventurer/{party[i % party.Length]}Portrait").Owner.Sized(size, size).SetActive(i < 4);

        void Change(int more)
        {
            var count = Math.Clamp(crowd.Transform.Children.Count(child => child.Owner.ActiveSelf) + more, 2, most);
            for (var i = 0; i < most; i++)
                crowd.Transform.Children[i].Owner.SetActive(i < count);
            closeness.Refresh();
        }
    }
}
