using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>The picture of an ability card. The fire burns at its lower right.</summary>
public sealed class AbilityAttribute(string? name = null) : PictureAttribute("Ability", name)
{
    public override IEnumerable<Drawing> DrawingsOf(MethodInfo method) =>
        [Drawing(method, 80, () => Pull(method, new Print(480, 400) { Fire = new(560, 440), Cold = new(-.8f, -.6f), Reach = 800 }))];
}
