/*
 * Puts a wide painting on a standing mesh before a camera of its own and adds a row of choices
 * under it. Each choice passes its name to the Map component on the picture, which looks up
 * regions in the map file and moves to the one asked for.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A picture on the board that shows one of its regions at a time. A text names them.</summary>
static class Regions
{
    static readonly Vector2 Size = new(9.6f, 5.4f);

    public static void Build(SceneObject stage)
    {
        var camera = new SceneObject("Camera").Add<Camera>(it => (it.FieldOfView, it.Height) = (0, 9));
        camera.Transform.Position = new Vector3(-1.3f, 0.2f, -10);
        var picture = new SceneObject("Picture");
        // Half the height is taken off, 0.6 - 2.7 = -2.1, which brings the middle of a mesh that
        // stands on its origin to 0.6.
        picture.Transform.LocalPosition = new Vector3(0, 0.6f - Size.Y / 2, 0);
        var painting = Sprites.Get("Location/DarkWoods_Wide");
        painting.Await();
        picture.Add<MeshRenderer>(it => (it.Mesh, it.Material) = (MeshBuilder.Standing(Size.X, Size.Y).Build(),
            new Material(Shaders.Get("standing")) { Pictures = { ["image"] = painting }, Values = { ["tint"] = Vector4.One } }));
        var map = picture.Add<Map>(it => it.MapFile = "Game Data/Regions/DarkWoods");

        var row = Ui.Row(stage, "Regions", spacing: 12, new Padding(16)).OnPlate("Panel").Fitted();
        row.Rect.Place(0.5f, 0, 0, 60, 0, 0);
        var group = row.Add<ToggleGroup>();
        // Each name is both the label and the key given to the map, so a changed label also asks
        // for another region.
        foreach (var region in (string[])["All of it", "The moon", "The path", "The eyes"])
            Ui.Choice(row, region, group, isOn: region == "All of it").ValueChanged.Bind(isOn =>
            {
                // The choice that is left turns off and reports that too; it must not call its
                // region back.
                if (isOn)
                    map.changeOffset(region);
            });
    }

    sealed class Map : TextureAtlasMapper_core;
}
