using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>
/// A sprite that moves. The method also gets how far the movement is, 0 up to 1, where it begins again; the pictures are called "Name1" and
/// so on.
/// </summary>
public sealed class FramesAttribute(int count, string atlas, float width, float height, float scale = 1) : PictureAttribute(atlas, null)
{
    public override IEnumerable<Drawing> DrawingsOf(MethodInfo method) => Enumerable.Range(0, count).Select(frame =>
        Drawing(method, (int)width / 2, () =>
        {
            var print = new Print(width, height, scale);
            method.CreateDelegate<Action<Print, float>>()(print, (float)frame / count);
            return print.Pull(.7f, specks: 0);
        }, $"{frame + 1}"));
}
