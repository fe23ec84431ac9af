using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>All gallery scenes, with a list to walk through them.</summary>
public static class GalleryScenes
{
    const string SceneName = "Gallery";
    const float ListWidth = 210;

    static SceneObject? _stage;

    public static IReadOnlyList<GalleryScene> All { get; } =
    [
        new("Buttons", Buttons.Build),
        new("Toggles", Toggles.Build),
        new("Sliders", Sliders.Build),
        new("Fields", Fields.Build),
        new("Lists", Lists.Build),
        new("Texts", Texts.Build),
        new("Languages", Languages.Build),
        new("Images", Images.Build),
        new("Layouts", Layouts.Build),
        new("Groups", Groups.Build),
        new("Dragging", Dragging.Build),
        new("Window", NewNight.Build),
        new("World", InWorld.Build),
    ];

    /// <summary>Opens the gallery at a scene; false when there is none of that name.</summary>
    public static bool Open(string? name = null)
    {
        var first = All.FirstOrDefault(scene => name == null || scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (first == null)
        {
            DevConsole.LogError($"The gallery has no scene \"{name}\", only: {string.Join(", ", All.Select(scene => scene.Name))}.");
            return false;
        }
        Scenes.Register(SceneName, () => Build(first));
        Scenes.LoadAlone(SceneName);
        return true;
    }

    static void Build(GalleryScene first)
    {
        var screen = Ui.Screen("Screen");
        var side = Ui.Plate(screen, "Panel");
        side.Rect.Fill(0, 0, 0, 1, -8, -8, -ListWidth, -8);
        var list = Ui.ScrollView(side.Owner);
        list.Rect.Fill(24, 24, 14, 24);
        var names = new ToggleGroup[1];
        list.Content.Owner.Add<ToggleGroup>(group => names[0] = group);
        list.Content.Owner.Get<VerticalGroup>()!.Spacing = 8;
        foreach (var scene in All)
            Ui.Choice(list.Content.Owner, scene.Name, names[0], scene == first, height: 36).ValueChanged.Bind(isOn =>
            {
                if (isOn)
                    Show(scene, screen);
            });
        Show(first, screen);
    }

    static void Show(GalleryScene scene, SceneObject screen)
    {
        if (_stage.Exists())
            _stage.DestroyNow();
        _stage = Builders.Build(() =>
        {
            var stage = Ui.Node(screen, scene.Name);
            stage.Rect.Fill(ListWidth, 0, 0, 0);
            stage.Transform.SetAsFirstSibling();
            scene.Build(stage);
            return stage;
        });
    }
}
