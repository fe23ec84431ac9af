using Movra.DeveloperTools;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Whether pictures can still be told apart without their colours.</summary>
static class GreyCopies
{
    static readonly string[] Pictures = ["Creature/Wolf", "Creature/StormWyvern", "Adventurer/RangerImage", "Achievements/ic_A_01"];

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Grey copies", 1040);
        var (before, after) = (Ui.Row(window, spacing: 24), Ui.Row(window, spacing: 24));
        foreach (var path in Pictures)
        {
            Add(before, path);
            var copy = Add(after, path);
            copy.Owner.Add<Testing_TextureToMonochromatic_Core>(it => it.image = copy).desaturate();
        }
    }

    static Image Add(SceneObject row, string path)
    {
        var picture = Ui.Picture(row, path);
        picture.KeepAspect = true;
        picture.Owner.Sized(height: 230).Growing();
        return picture;
    }
}
