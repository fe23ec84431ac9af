using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>What a label can do: tags, signs among the letters, outlines, sizes that fit.</summary>
static class Writing
{
    const string Rich = "Spend a <b>six</b> to <color=#F0A040>feed the fire</color> <icon=UI/Fire>, <i>or keep it</i> for the "
        + "<color=#B3202A>creature</color> <icon=UI/Creature> at the <size=140%>front</size> of the line.";

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Texts", 840);
        Ui.Text(window, Rich, size: 24);
        Ui.Text(window, "Tags that close nothing</b> are dropped, a < b and <nothing> stay, <i>and this one never ends.", size: 20);

        var living = Ui.Text<TextWithIcon_Core>(window, "", new TextStyle { Size = 20 });
        Templates.Register("Gallery/Flame", () => Flame(44));
        (living.Colour, living.prefabPath, living.forbidIconAtStartOfLine) = (Colours.Text, "Gallery/", true);
        living.Text = "Living things stand among the letters too, such as this flame <prefab=Flame> and this sign <icon=Creature>.";

        var row = Ui.Row(window, spacing: 20);
        Ui.Text(row, "Outlined").Owner.Growing().Add<TextStyleController_core>(it => it.style = new()
        {
            FontSize = 40, FontStyle = FontStyle.Bold, Color = Colours.Light, Outline = true, Thickness = 3, OutlineColor = Colours.Blood,
        });
        var name = Ui.Node(row, "Name").Sized(height: 40).Growing();
        var (whole, cut) = (Ui.Text(name, ""), Ui.Text(name, ""));
        whole.Alpha = 0;
        name.Add<TextWrapper_Core>(it => (it.basicText, it.wrappedText) = (whole, cut)).SetText("Names are cut off where their room ends");

        var boxes = Ui.Row(window, spacing: 20);
        foreach (var (text, align) in new[]
        {
            ("Long words find a size that fits the room they have.", TextAlign.Left),
            ("Short.", TextAlign.Centre),
            ("The fire shows you what is coming. Burn it low, and the dark keeps its secrets.", TextAlign.Right),
        })
        {
            var box = Ui.Plate(boxes, "Panel").Owner.Sized(height: 150).Growing();
            var label = Ui.Text(box, text, 20, align);
            label.Rect.Fill(16, 12, 16, 12);
            (label.BestFit, label.MinSize, label.MaxSize) = (true, 12, 48);
        }
    }

    static SceneObject Flame(float size)
    {
        var place = new SceneObject("Flame", flat: true);
        place.Rect.Place(0.5f, 0.5f, 0, 0, size, size);
        var flame = Ui.Sign(place, "Fire", Colours.Amber);
        Tween.Value(0.8f, 1.1f, 0.5f, height => flame.Transform.LocalScale = new(1, height, 1), flame)
            .Ease(Eases.InOutSine).Loop(backAndForth: true);
        return place;
    }
}
