using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A group fades and locks everything in it; what lies behind can be reached when it lets the pointer through.</summary>
static class Groups
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Groups", 780);
        var box = Ui.Column(window, "Box", spacing: 14, new Padding(24)).OnPlate("Panel");
        var group = box.Add<CanvasGroup>();
        Ui.Text(box, "All of this belongs to one group.", align: TextAlign.Centre);
        var row = Ui.Row(box, spacing: 40);
        Ui.Button(row, "A button").Owner.Growing();
        Ui.Slider(row, 0, 1, 0.5f).Owner.Growing();

        var alpha = Ui.Row(window, spacing: 20);
        Ui.Heading(alpha, "Alpha").Owner.Sized(width: 130);
        Ui.Slider(alpha, 0, 1, 1, value => group.Alpha = value).Owner.Growing();
        Ui.CheckBox(window, "It can be used", isOn: true, on => group.Interactable = on);
        Ui.CheckBox(window, "It stops the pointer", isOn: true, on => group.BlocksPointer = on);
    }
}
