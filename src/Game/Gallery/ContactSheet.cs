using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Many pictures side by side, to be judged at the size at which players see them and up to their full size.</summary>
static class ContactSheet
{
    const float Gap = 14, BarHeight = 40;

    /// <summary>Pictures of one size.</summary>
    public sealed record Section(string Name, Vector2 FullSize, IEnumerable<Action<SceneObject>> Pictures);

    /// <param name="seen">The share of their full size at which players see them.</param>
    /// <param name="sections">Is asked again whenever one of the other choices changes.</param>
    /// <param name="choices">What else can be chosen above the sheet.</param>
    public static void Build(SceneObject stage, float seen, Func<int, IEnumerable<Section>> sections, params string[] choices)
    {
        var (scale, choice) = (seen, 0);
        stage.Add<Image>(ground => ground.Colour = Colours.Off);
        var view = Ui.ScrollView(stage);
        view.Rect.Fill(16, 12, 12, BarHeight + 24);
        var bar = Ui.Row(stage, "Choices", spacing: 10);
        bar.Rect.Fill(0, 1, 1, 1, 16, -BarHeight - 12, 16, 12);
        AddChoices(["As in the game", "Larger", "Full size"], index =>
        {
            scale = index switch { 0 => seen, 1 => (seen + 1) / 2, _ => 1 };
            Show();
        });
        AddChoices(choices, index =>
        {
            choice = index;
            Show();
        });

        Show();

        void AddChoices(IReadOnlyList<string> names, Action<int> choose)
        {
            var group = Ui.Row(bar, spacing: 6).Growing(names.Count).Add<ToggleGroup>();
            for (var i = 0; i < names.Count; i++)
            {
                var index = i;
                var toggle = Ui.Choice(group.Owner, names[i], group, isOn: i == 0, height: BarHeight);
                toggle.Owner.Growing();
                toggle.ValueChanged.Bind(isOn =>
                {
                    if (isOn)
                        choose(index);
                });
            }
        }

        void Show()
        {
            var content = view.Content.Owner;
            foreach (var child in content.Transform.Children.ToList())
                child.Owner.Destroy();
            foreach (var section in sections(choice))
                AddSection(content, section, scale);
        }
    }

    static void AddSection(SceneObject content, Section section, float scale)
    {
        Ui.Heading(content, section.Name);
        var grid = Ui.Node(content, section.Name);
        grid.Add<GridGroup>(group => (group.CellSize, group.Spacing, group.Padding) = (section.FullSize * scale, new(Gap), new(0, Gap)));
        foreach (var add in section.Pictures)
        {
            var picture = Ui.Node(Ui.Node(grid, "Cell"), "Picture");
            picture.Rect.Place(0.5f, 0.5f, 0, 0, section.FullSize.X, section.FullSize.Y);
            picture.Transform.LocalScale = new Vector3(scale);
            add(picture);
        }
    }
}
