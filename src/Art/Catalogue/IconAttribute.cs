using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>
/// Marks a static method without parameters that gives a sign as one solid shape in a box of 100 x 100. It becomes a white picture, so that
/// the game can give it any colour. A sign may have several marks, to serve under several names.
/// </summary>
/// <param name="colour">For the few signs that bring their own, such as those within texts.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class IconAttribute(string? name = null, string atlas = "UI", uint colour = 0xFFFFFF) : PictureAttribute(atlas, name)
{
    const float Margin = 6; // edges stray, and small copies need air

    public override IEnumerable<Drawing> DrawingsOf(MethodInfo method) => [Drawing(method, 24, () =>
    {
        var print = new Print(100 + Margin * 2, 100 + Margin * 2, 1.6f);
        print.Place(Margin, Margin);
        print.Flat(method.CreateDelegate<Func<SKPath>>()(), Palette.Rgb(colour));
        return print.Pull(.8f, specks: 0);
    })];
}
