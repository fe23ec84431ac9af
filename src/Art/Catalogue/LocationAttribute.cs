using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>
/// A location, drawn twice by the same method: for its card and, with the ending "_Wide", for the whole screen. Measure x from the middle,
/// which is <see cref="Print.Middle"/>.
/// </summary>
public sealed class LocationAttribute(string? name = null) : PictureAttribute("Location", name)
{
    const float Height = 640;

    public override IEnumerable<Drawing> DrawingsOf(MethodInfo method) =>
    [
        Drawing(method, 150, () => Pull(method, NewPrint(600, 1))),
        Drawing(method, 320, () => Pull(method, NewPrint(1140, 1.8f)), "_Wide"),
    ];

    static Print NewPrint(float width, float scale) => new(width, Height, scale) { Fire = new(width / 2 - 420, 760), Reach = 1100 };
}
