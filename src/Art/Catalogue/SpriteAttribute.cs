using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>
/// A piece of the interface or the board. It is measured in units of a screen 720 high and drawn three times as large, sharp enough for one
/// of 2160.
/// </summary>
public sealed class SpriteAttribute(string atlas, float width, float height, string? name = null, float scale = 3)
    : PictureAttribute(atlas, name)
{
    public override IEnumerable<Drawing> DrawingsOf(MethodInfo method) =>
        [Drawing(method, (int)width, () => Pull(method, new Print(width, height, scale), .5f, specks: .4f))];
}
